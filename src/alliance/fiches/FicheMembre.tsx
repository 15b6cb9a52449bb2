import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Objet } from '@/core/lecture';
import { douter } from '@/core/reporter';
import { useT } from '@/i18n/intl';
import { Button, Sheet, Txt } from '@/ui';
import { Erreur } from '@/ui/etats/Erreur';
import { langueDates } from '../alliance';
import { type MembreAlliance, RANG_EMOJI } from '../membres';
import { Bouton } from '../parts/Bouton';
import { champsDeFiche, copierFiche } from './fiches';
import { ChampsFiche } from './parts/ChampsFiche';

type Props = {
  ouvert: boolean;
  m: MembreAlliance;
  /** What was changed here before, and isn't saved. */
  reste?: Partial<MembreAlliance>;
  groupes: readonly string[];
  peutEcrire: boolean;
  peutSupprimer: boolean;
  peutPointeur: boolean;
  envoi: boolean;
  erreur: string;
  onFermer: () => void;
  /** What isn't saved yet, each time that it changes, and what is known of the member without it. */
  onReste: (reste: Partial<MembreAlliance>, lu: Partial<MembreAlliance>) => void;
  /** Null when it has failed. */
  onEnregistrer: (champs: Objet) => Promise<object | null>;
  onSupprimer: () => void;
};

/** Edits a copy of the member, taken when it is mounted: each opening needs a key of its own. */
export function FicheMembre(props: Props) {
  const { m, groupes, peutEcrire, peutPointeur, envoi, erreur } = props;
  const { t, locale } = useT();
  const [copie, setCopie] = useState(() => copierFiche({ ...m, ...props.reste }));
  const [reste] = useState<Objet>(props.reste ?? {});
  /** The member, as far as is known here. */
  const [lu, setLu] = useState(m);
  const changes = Object.entries(champsDeFiche(copie, lu));
  /** What an earlier opening has left, and nobody has touched since. */
  const reprises = changes.filter(([champ, valeur]) => reste[champ] === valeur);
  const [tenue, setTenue] = useState<Partial<MembreAlliance>>(m);
  const derniere = useRef(copie);
  useEffect(() => {
    derniere.current = copie;
  });
  const garder = useEffectEvent(() => props.onReste(champsDeFiche(copie, tenue), tenue));
  const [ouverte] = useState(copie);
  useEffect(() => {
    // A look changes nothing: this list may be older than what was typed
    if (copie !== ouverte) garder();
  }, [copie, ouverte]);
  const [confirme, setConfirme] = useState(false);
  const supprimer = `🗑 ${t('gest.supprimer')}`;
  const creation = t('gest.f.arrive', {
    date: new Date(m.arrive_le).toLocaleDateString(langueDates(locale)),
  });

  async function enregistrer() {
    const champs = champsDeFiche(copie, tenue);
    setTenue(douter(tenue, champs));
    if (!(await props.onEnregistrer(champs))) return;
    setLu((avant) => ({ ...avant, ...champs }));
    setTenue((avant) => ({ ...avant, ...champs }));
    // What was changed meanwhile is still to save
    if (derniere.current === copie) props.onFermer();
  }

  const pied = (
    <View style={styles.pied}>
      {!!erreur && <Erreur>{erreur}</Erreur>}
      {reprises.length > 0 && !confirme && (
        <View style={styles.reprises}>
          <Txt v="small" c="dim">
            {t('roles.aEnregistrer', { n: reprises.length })}
          </Txt>
          <Button
            prudent
            taille="s"
            variante="texte"
            label={t('plans.annuler')}
            disabled={envoi}
            onPress={() => {
              const depuis = changes.filter((change) => !reprises.includes(change));
              setCopie(copierFiche({ ...lu, ...Object.fromEntries(depuis) }));
            }}
          />
        </View>
      )}
      {confirme ? (
        <>
          <Txt v="small" c="dim">
            {t('gest.supprimerSur', { pseudo: m.pseudo })}
          </Txt>
          <Button
            bloc
            variante="danger"
            label={supprimer}
            occupe={envoi}
            onPress={() => props.onSupprimer()}
          />
          <Button
            bloc
            prudent
            variante="contour"
            label={t('plans.annuler')}
            onPress={() => setConfirme(false)}
          />
        </>
      ) : (
        <View style={styles.boutons}>
          <Button
            label={t('gest.enregistrer')}
            occupe={envoi}
            onPress={enregistrer}
            style={styles.enregistrer}
          />
          {props.peutSupprimer && (
            <Bouton
              ton="rouge"
              label={supprimer}
              onPress={() => setConfirme(true)}
              style={styles.supprimer}
            />
          )}
        </View>
      )}
    </View>
  );

  return (
    <Sheet
      ouvert={props.ouvert}
      onClose={props.onFermer}
      titre={`${RANG_EMOJI[copie.rang]} ${m.pseudo}`}
      pied={peutEcrire ? pied : undefined}
    >
      <ChampsFiche
        copie={copie}
        onChange={(suite) => setCopie((avant) => ({ ...avant, ...suite }))}
        groupes={groupes}
        peutEcrire={peutEcrire}
        peutPointeur={peutPointeur}
      />
      {m.activite && (
        <Txt v="small" c="dim">
          📊{' '}
          {t('gest.activite.ligne', { r: m.activite.reponses, p: m.activite.plans, ok: m.activite.presents })}
        </Txt>
      )}
      <Txt v="caption">{m.discord ? `${creation} · 🔗 ${t('gest.relieDiscord')}` : creation}</Txt>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  pied: { gap: 8 },
  reprises: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  boutons: { flexDirection: 'row', gap: 10 },
  enregistrer: { flex: 1 },
  supprimer: { minHeight: 46 },
});
