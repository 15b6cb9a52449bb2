import { useRef, useState } from 'react';
import { parmi } from '@/core/lecture';
import { ouvrir } from '@/core/liens';
import { useParametres } from '@/core/parametres';
import { useT } from '@/i18n/intl';
import { Erreur } from '@/ui/etats/Erreur';
import { EcranListe, type PoigneeListe } from '@/ui/page/EcranListe';
import { Rang } from '@/ui/Rang';
import { aRelancer, nomAlliance } from './alliance';
import { MessagePrive } from './bot/MessagePrive';
import { useEquipe } from './equipe/useEquipe';
import { useMembres } from './fiches/useMembres';
import { estJour } from './jours';
import { useKpi } from './kpi/useKpi';
import { type ContenuOnglet, type Ligne, ONGLETS, type Onglet } from './onglets';
import { Bouton } from './parts/Bouton';
import { OngletsGestion } from './parts/OngletsGestion';
import { RetourServeur } from './parts/RetourServeur';
import { usePointage } from './pointage/usePointage';
import { useRoles } from './roles/useRoles';
import type { Gestion } from './useGestion';

const SIGNES: Record<Onglet, string> = { membres: '👥', roles: '⚜️', pointage: '📋', kpi: '📊', equipe: '🏰' };

const rendreLigne = ({ item }: { item: Ligne }) => item.rendu();
const cleDeLigne = ({ cle }: Ligne) => cle;

/** The manager as the leadership team sees it: five tabs in one list, each of which keeps its state while hidden. */
export function Direction({ gestion }: { gestion: Gestion }) {
  const { t } = useT();
  const { rep, erreur } = gestion;
  const { discord, serveur } = rep.alliance;
  const parametres = useParametres();
  const demande = parmi(ONGLETS, parametres.onglet);
  const [choix, setChoix] = useState({ demande, onglet: demande ?? 'membres' });
  if (choix.demande !== demande) setChoix({ demande, onglet: demande ?? choix.onglet });
  const [tour, setTour] = useState(0);
  const [rafraichit, setRafraichit] = useState(false);
  const [message, setMessage] = useState(false);
  const liste = useRef<PoigneeListe>(null);

  const entrees = (onglet: Onglet) => ({ gestion, tour, actif: choix.onglet === onglet });
  const jourInitial = estJour(parametres.jour) ? parametres.jour : undefined;
  const pointage = usePointage({ ...entrees('pointage'), jourInitial, peutEcrire: true });
  const onglets = {
    membres: useMembres(entrees('membres')),
    roles: useRoles(entrees('roles')),
    pointage,
    kpi: useKpi({ ...entrees('kpi'), peutEcrire: true, pointage }),
    equipe: useEquipe(gestion, parametres['#'] === 'salons' ? liste : undefined),
  };
  const { avant, lignes, vide, apres, pied }: ContenuOnglet = onglets[choix.onglet];
  const badges: Partial<Record<Onglet, number>> = {
    membres: rep.membres.filter(({ statut }) => statut !== 'parti').length,
    kpi: aRelancer(rep).length,
    equipe: rep.equipe.length,
  };

  async function rafraichir() {
    setRafraichit(true);
    setTour(tour + 1);
    await gestion.recharger(true);
    setRafraichit(false);
  }

  return (
    <>
      <EcranListe
        ref={liste}
        title={nomAlliance(rep)}
        sous={t('gest.sous')}
        entete={
          <>
            <RetourServeur alliance={rep.alliance} />
            <Rang>
              <Bouton
                ton="contour"
                label={`⚔️ ${t('serveurs.onglet.plans')}`}
                onPress={() => ouvrir(`/serveurs/${serveur}?onglet=plans`)}
              />
              {discord && (
                <Bouton ton="discord" label={`📨 ${t('mp.site.bouton')}`} onPress={() => setMessage(true)} />
              )}
            </Rang>
            {!!erreur && <Erreur>{erreur}</Erreur>}
            <OngletsGestion
              actif={choix.onglet}
              options={ONGLETS.map((value) => ({
                value,
                emoji: SIGNES[value],
                label: t(`gest.onglet.${value}`),
                n: badges[value],
                alerte: value === 'kpi',
              }))}
              onChange={(onglet) => setChoix({ demande, onglet })}
            />
            {avant}
          </>
        }
        data={lignes}
        renderItem={rendreLigne}
        keyExtractor={cleDeLigne}
        vide={vide}
        fin={apres}
        pied={pied}
        gap={6}
        lot={10}
        fenetre={9}
        refreshing={rafraichit}
        onRefresh={rafraichir}
      />
      {onglets.membres.feuille}
      {onglets.equipe.feuille}
      {discord && <MessagePrive gestion={gestion} ouvert={message} onFermer={() => setMessage(false)} />}
    </>
  );
}
