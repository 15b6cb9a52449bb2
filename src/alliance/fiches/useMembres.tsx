import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Objet } from '@/core/lecture';
import { useT } from '@/i18n/intl';
import { Txt, useToast } from '@/ui';
import { dirige, langueDates } from '../alliance';
import { DiscordLiaison } from '../bot/DiscordLiaison';
import type { MembreAlliance, Statut } from '../membres';
import type { Gestion } from '../useGestion';
import { FicheMembre } from './FicheMembre';
import { type Filtres, filtrer, groupesDe } from './fiches';
import { Ajout } from './parts/Ajout';
import { BarreFiltres } from './parts/BarreFiltres';
import { HAUTEUR_LIGNE, LigneMembre } from './parts/LigneMembre';

/** The members tab, and the sheet that its rows open. */
export function useMembres({ rep, occupe, erreur, effacerErreur, montrer, agir }: Gestion) {
  const { t, locale } = useT();
  const toast = useToast();
  const { height } = useWindowDimensions();
  const { alliance, membres, plansSuivis } = rep;
  const direction = dirige(rep.role);
  const [filtres, setFiltres] = useState<Filtres>({ recherche: '', statut: 'actif', rang: null });
  const [ajout, setAjout] = useState({ texte: '', enListe: false });
  const [fiche, setFiche] = useState<{ m: MembreAlliance; ouverture: number; ouvert: boolean }>();

  const ouvrir = useCallback(
    (m: MembreAlliance) => {
      effacerErreur();
      setFiche((avant) => ({ m, ouverture: (avant?.ouverture ?? 0) + 1, ouvert: true }));
    },
    [effacerErreur],
  );
  // A write may end when another sheet is open: it closes only its own
  const fermer = () => setFiche((f) => (f && f.ouverture === fiche?.ouverture ? { ...f, ouvert: false } : f));
  // Likewise a failure shows where the player looks by then, and names what it was about
  const devant = useRef<typeof fiche>(undefined);
  useEffect(() => {
    devant.current = fiche?.ouvert ? fiche : undefined;
  });
  const agirPour = (sujet: string, corps: Objet & { action: string }, ouverture?: number) =>
    agir(corps, (refus) => {
      if (devant.current?.ouverture === ouverture) montrer(refus);
      else if (devant.current) montrer(`${sujet} · ${refus}`);
      else toast(`${sujet} · ${refus}`, 'erreur');
    });
  const agirSurFiche = ({ m, ouverture }: NonNullable<typeof fiche>, corps: Objet & { action: string }) =>
    agirPour(m.pseudo, { id: m.id, ...corps }, ouverture);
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
          onAjouter={(pseudos) => agirPour(`+ ${t('gest.ajouter')}`, { action: 'ajouter', pseudos })}
        />
        {alliance.discord && (
          <DiscordLiaison id={alliance.id} peutEcrire={direction} tag={alliance.tag} fiches={membres} />
        )}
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
        groupes={groupes}
        peutEcrire
        peutSupprimer={direction}
        peutPointeur={direction && rep.botDispo}
        envoi={occupe}
        erreur={erreur}
        onFermer={fermer}
        onEnregistrer={(champs) => agirSurFiche(fiche, { action: 'modifier', ...champs })}
        onSupprimer={async () => (await agirSurFiche(fiche, { action: 'supprimer' })) && fermer()}
      />
    ),
  };
}

const styles = StyleSheet.create({ avant: { gap: 12 }, vide: { padding: 20 } });
