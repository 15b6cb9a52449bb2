import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Objet } from '@/core/lecture';
import { douter, ecarts } from '@/core/reporter';
import { useBrouillon } from '@/core/useBrouillon';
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

/** What was changed on a member's sheet, and the member that it was changed on, but for what was sent and not answered. */
type Reste = { champs: Partial<MembreAlliance>; lu: Partial<MembreAlliance> };
const AUCUN: Record<string, Reste> = {};

/** What is still to save of it: a field that a colleague has changed since is theirs. */
const reprendre = ({ champs, lu }: Reste, m: MembreAlliance) => douter(champs, ecarts(lu, m));

const AJOUT = { texte: '', autre: '', enListe: false };

const REFUS = { pseudo: 'gest.pseudoPris', sansPseudo: 'gest.sansPseudo' } as const;

/** The members tab, and the sheet that its rows open. */
export function useMembres({ gestion, actif }: Pick<EntreesOnglet, 'gestion' | 'actif'>) {
  const { t, locale } = useT();
  const { height } = useWindowDimensions();
  const { rep, recharger } = gestion;
  const { alliance, membres, plansSuivis } = rep;
  const direction = dirige(rep.role);
  const [filtres, setFiltres] = useState<Filtres>({ recherche: '', statut: 'actif', rang: null });
  const [fiche, setFiche] = useState<{ m: MembreAlliance; ouverture: number; ouvert: boolean }>();
  // A phone ends the app while the leader looks names and numbers up in the game, and a tap beside a sheet closes it
  const [ajout, setAjout] = useBrouillon(`ajout_${alliance.id}`, AJOUT);
  const [restes, setRestes] = useBrouillon(`fiches_${alliance.id}`, AUCUN);
  const garder = (id: number, tri: (reste?: Reste) => Reste | undefined) =>
    setRestes(({ [id]: ancien, ...autres }) => {
      const reste = tri(ancien);
      return reste && Object.keys(reste.champs).length > 0 ? { ...autres, [id]: reste } : autres;
    });
  const reste = fiche && restes[fiche.m.id];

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
  const fermer = () => setFiche((f) => (f && f.ouverture === fiche?.ouverture ? { ...f, ouvert: false } : f));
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
        reste={reste && reprendre(reste, fiche.m)}
        groupes={groupes}
        peutEcrire
        peutSupprimer={direction}
        peutPointeur={direction && rep.botDispo}
        envoi={occupe}
        erreur={erreur}
        onFermer={fermer}
        onReste={(champs, lu) => garder(fiche.m.id, () => ({ champs, lu }))}
        onEnregistrer={async (champs) => {
          const fait = await agir({ action: 'modifier', id: fiche.m.id, ...champs });
          // What was changed meanwhile is still to save
          if (fait)
            garder(
              fiche.m.id,
              (reste) => reste && { champs: ecarts(reste.champs, champs), lu: { ...reste.lu, ...champs } },
            );
          return fait;
        }}
        onSupprimer={async () => {
          if (!(await agir({ action: 'supprimer', id: fiche.m.id }))) return;
          garder(fiche.m.id, () => undefined);
          fermer();
        }}
      />
    ),
  };
}

const styles = StyleSheet.create({ avant: { gap: 12 }, vide: { padding: 20 } });
