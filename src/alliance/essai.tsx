// For the tests of the tabs only, which mock `@/core/api`'s `tenter`.
import { act } from '@testing-library/react';
import { Fragment } from 'react';
import { type ReponseApi, tenter } from '@/core/api';
import { type AllianceGeree, lireAllianceGeree } from './alliance';
import type { ContenuOnglet } from './onglets';
import { poster } from './requetes';
import type { Gestion } from './useGestion';

/** An alliance as its leader has read it. */
export const gestionDe = (alliance = {}): Gestion => ({
  rep: lireAllianceGeree({ alliance: { id: 7, ...alliance }, role: 'leader' }) as AllianceGeree,
  erreur: '',
  recharger: async () => {},
  poster: (corps) => poster(7, corps),
});

/** Holds every request back until the test answers it. */
export function retenirRequetes() {
  const requetes: { chemin: string; corps: unknown; finir(reponse: ReponseApi): void }[] = [];
  jest
    .mocked(tenter)
    .mockImplementation(
      (chemin, options) => new Promise((finir) => requetes.push({ chemin, corps: options?.body, finir })),
    );
  const finir = (n: number, reponse: ReponseApi) =>
    act(async () => {
      const requete = requetes[n];
      if (!requete) throw new Error(`request ${n} was not sent`);
      requete.finir(reponse);
    });
  return {
    requetes,
    repondre: (n: number, d: unknown = {}) => finir(n, { ok: true, statut: 200, d }),
    perdre: (n: number) => finir(n, { ok: false, statut: 0, d: null }),
  };
}

/** A tab with all of its rows. */
export const deplier = ({ avant, lignes, apres, pied }: ContenuOnglet) => (
  <>
    {avant}
    {lignes.map(({ cle, rendu }) => (
      <Fragment key={cle}>{rendu()}</Fragment>
    ))}
    {apres}
    {pied}
  </>
);
