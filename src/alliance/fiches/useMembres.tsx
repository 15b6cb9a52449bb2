import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Objet } from '@/core/lecture';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { Erreur } from '@/ui/etats/Erreur';
import { dirige, langueDates } from '../alliance';
import { DiscordLiaison } from '../bot/DiscordLiaison';
import type { MembreAlliance, Statut } from '../membres';
import type { EntreesOnglet } from '../onglets';
import { useAction } from '../useAction';
import { FicheMembre } from './FicheMembre';
import { type Filtres, filtrer, groupesDe } from './fiches';
import { Ajout } from './parts/Ajout';
import { BarreFiltres } from './parts/BarreFiltres';
import { HAUTEUR_LIGNE, LigneMembre } from './parts/LigneMembre';

const REFUS = { pseudo: 'gest.pseudoPris', sansPseudo: 'gest.sansPseudo' } as const;

/** The members tab, and the sheet that its rows open. */
export function useMembres({ gestion, actif }: Pick<EntreesOnglet, 'gestion' | 'actif'>) {
  const { t, locale } = useT();
  const { height } = useWindowDimensions();
  const { rep, recharger } = gestion;
  const { alliance, membres, plansSuivis } = rep;
  const direction = dirige(rep.role);
  const [filtres, setFiltres] = useState<Filtres>({ recherche: '', statut: 'actif', rang: null });
  const [ajout, setAjout] = useState({ texte: '', autre: '', enListe: false });
  const [fiche, setFiche] = useState<{ m: MembreAlliance; ouverture: number; ouvert: boolean }>();
  /** What each member's last sheet left unsaved: a tap beside it closes it. */
  const [restes] = useState(() => new Map<number, { ouverture: number; champs: Partial<MembreAlliance> }>());

  // An open sheet shows any failure, since it covers messages; else only an add that failed has a line, by its field
  const ici = fiche?.ouvert
    ? { place: fiche.ouverture, sujet: fiche.m.pseudo }
    : { place: 0, sujet: `+ ${t('gest.ajouter')}` };
  const [presse, setPresse] = useState(ici);
  const devant = ici.place === presse.place;
  const { occupe, echec, oublier, ...action } = useAction(gestion, {
    refus: REFUS,
    relire: recharger,
    ouvert: actif && devant,
    sujet: ici.sujet,
  });
  const erreur = echec && !devant ? `${presse.sujet} · ${echec}` : echec;
  const [vue, setVue] = useState(ici.place);
  if (vue !== ici.place) {
    setVue(ici.place);
    oublier();
  }
  function agir(corps: Objet & { action: string }) {
    if (!occupe) setPresse(ici);
    return action.agir(corps);
  }

  const ouvrir = useCallback(
    (m: MembreAlliance) => setFiche((avant) => ({ m, ouverture: (avant?.ouverture ?? 0) + 1, ouvert: true })),
    [],
  );
  // A write may end when another sheet is open: it closes only its own
  function fermer(champs: Partial<MembreAlliance> = {}) {
    if (!fiche) return;
    const { m, ouverture } = fiche;
    if ((restes.get(m.id)?.ouverture ?? 0) <= ouverture) restes.set(m.id, { ouverture, champs });
    setFiche((f) => (f?.ouverture === ouverture ? { ...f, ouvert: false } : f));
  }
  const groupes = useMemo(() => groupesDe(membres), [membres]);
  const lignes = useMemo(
    () =>
      filtrer(membres, filtres, langueDates(locale)).map((m) => ({
        cle: `m-${m.id}`,
        rendu: () => <LigneMembre m={m} plansSuivis={plansSuivis} onOuvrir={ouvrir} />,
      })),
    [membres, filtres, locale, plansSuivis, ouvrir],
  );
  const compte = (statut: Statut) => membres.filter((m) => m.statut === statut).length;
  const resume = {
    n: membres.length,
    actifs: compte('actif'),
    pause: compte('pause'),
    partis: compte('parti'),
  };
  // While a filter shortens the list, the page keeps the height that holds the search field in its place
  const reserve = (Math.min(height / HAUTEUR_LIGNE, membres.length) - lignes.length) * HAUTEUR_LIGNE;

  return {
    avant: (
      <View style={styles.avant}>
        <Txt v="small" size={13} c="dim">
          {t('gest.resume', resume)}
        </Txt>
        <Ajout
          saisie={ajout}
          onChange={setAjout}
          occupe={occupe}
          onAjouter={(pseudos) => agir({ action: 'ajouter', pseudos })}
        />
        {!!echec && devant && !fiche?.ouvert && <Erreur>{echec}</Erreur>}
        {alliance.discord && <DiscordLiaison gestion={gestion} />}
        <BarreFiltres filtres={filtres} onChange={setFiltres} />
      </View>
    ),
    lignes,
    vide: (
      <Txt v="small" c="faint" center style={styles.vide}>
        {t(membres.length > 0 ? 'gest.aucunFiltre' : 'gest.vide')}
      </Txt>
    ),
    apres: reserve > 0 && <View style={{ height: reserve }} />,
    feuille: fiche && (
      <FicheMembre
        key={fiche.ouverture}
        ouvert={fiche.ouvert}
        m={fiche.m}
        reste={restes.get(fiche.m.id)?.champs}
        groupes={groupes}
        peutEcrire
        peutSupprimer={direction}
        peutPointeur={direction && rep.botDispo}
        envoi={occupe}
        erreur={erreur}
        onFermer={fermer}
        onEnregistrer={(champs) => agir({ action: 'modifier', id: fiche.m.id, ...champs })}
        onSupprimer={async () => (await agir({ action: 'supprimer', id: fiche.m.id })) && fermer()}
      />
    ),
  };
}

const styles = StyleSheet.create({ avant: { gap: 12 }, vide: { padding: 20 } });
