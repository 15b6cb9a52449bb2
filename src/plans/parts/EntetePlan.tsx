import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { Button, Icon, Press, Txt, toast } from '@/ui';
import { Encart } from '@/ui/Encart';
import { Erreur } from '@/ui/etats/Erreur';
import { LienOr } from '@/ui/LienOr';
import { Rang } from '@/ui/Rang';
import { F, R, useTheme } from '@/ui/theme';
import { BLANC, ENCRE, OR } from '../carte/symboles';
import { heureUTC } from '../heureUTC';
import { titrePropre } from '../nettoyage';
import { echecDeSauvegarde, sauvegardeEnCours } from '../sauvegarde';
import { rebours } from '../temps';
import type { PropsPlan } from '../usePlan';
import { Conflit } from './Conflit';
import { Disque } from './Disque';
import { Fermer } from './Fermer';

export function EntetePlan({ ctl }: PropsPlan) {
  const { t, p, rep, edit, duplication } = ctl;
  const { openAuth } = useAuth();
  return (
    <View style={styles.entete}>
      <View style={styles.haut}>
        <LienOr
          label={`‹ ${t('serveurs.n', { n: p.serveur })} · ${t('serveurs.onglet.plans')}`}
          onPress={ctl.retourServeur}
        />
        <Enregistrement ctl={ctl} />
      </View>
      {edit ? (
        <ChampTitre ctl={ctl} />
      ) : (
        <Txt v="display" size={30} accessibilityRole="header">
          {p.title || t('plans.sansTitre')}
        </Txt>
      )}
      <Informations ctl={ctl} />
      {!!duplication.echec && <Erreur>{duplication.echec}</Erreur>}
      <Conflit ctl={ctl} />
      {ctl.erreur && (
        <Rang gap={10}>
          <Erreur>{t('plans.erreur')}</Erreur>
          <LienOr label={t('app.reessayer')} onPress={() => ctl.charger()} />
        </Rang>
      )}
      {!rep.connecte && (
        <Encart>
          <Txt v="small" c="gold">
            {t('plans.inviteCompte')}
          </Txt>
          <Button taille="s" label={t('plans.verrou.creer')} onPress={() => openAuth('signup')} />
        </Encart>
      )}
      {edit && ctl.guide && <Guide ctl={ctl} />}
    </View>
  );
}

/** Looks like the heading until it is touched. */
function ChampTitre({ ctl: { t, p, modifier } }: PropsPlan) {
  const theme = useTheme();
  const [actif, setActif] = useState(false);
  return (
    <View style={[styles.cadreTitre, { borderColor: actif ? theme.gold : 'transparent' }]}>
      {/* a browser's field doesn't grow with its lines: an unseen copy gives it its height */}
      <Txt aria-hidden style={[styles.titre, styles.gabarit]}>
        {p.title || t('plans.titrePlaceholder')}
      </Txt>
      <TextInput
        multiline
        scrollEnabled={false}
        // a browser knows only the older setting
        blurOnSubmit
        submitBehavior="blurAndSubmit"
        returnKeyType="done"
        onSubmitEditing={() => setActif(false)}
        value={p.title}
        placeholder={t('plans.titrePlaceholder')}
        accessibilityLabel={t('plans.titrePlaceholder')}
        placeholderTextColor={theme.inkFaint}
        selectionColor={theme.gold}
        keyboardAppearance={theme.mode}
        maxFontSizeMultiplier={1.25}
        onFocus={() => setActif(true)}
        onBlur={() => setActif(false)}
        onChangeText={(saisie) => modifier((plan) => ({ ...plan, title: titrePropre(saisie) }))}
        style={[StyleSheet.absoluteFill, styles.titre, styles.champTitre, { color: theme.ink }]}
      />
    </View>
  );
}

function Enregistrement({ ctl }: PropsPlan) {
  const { t, edit, sauve } = ctl;
  const echec = echecDeSauvegarde(ctl);
  // This line is out of sight of most fields. Said once, and not at each new try
  const dit = useRef(false);
  useEffect(() => {
    if (sauve === 'ok') dit.current = false;
    if (!echec || dit.current) return;
    dit.current = true;
    toast(t(echec), 'erreur');
  }, [echec, sauve, t]);
  if (!edit && !echec) return null;
  const enCours = sauvegardeEnCours(ctl);
  const calme = enCours ? t('plans.enregistrement') : sauve === 'ok' ? `✓ ${t('plans.enregistre')}` : '';
  return (
    <Txt v="label" c={echec ? 'neg' : 'faint'} aria-live="polite" style={styles.enregistrement}>
      {echec ? t(echec) : calme}
    </Txt>
  );
}

function Informations({ ctl }: PropsPlan) {
  const { t, locale, p, rep, maj, edit } = ctl;
  const { trait, inkDim, orTexte } = useTheme();
  return (
    <Rang style={styles.informations}>
      {p.at && (
        <View style={[styles.heure, { borderColor: trait }]}>
          <Txt v="label" color={BLANC}>
            {`⏱ ${heureUTC(p.at, locale)} · `}
            <Txt v="label" color={OR}>
              {rebours(p.at, locale)}
            </Txt>
          </Txt>
        </View>
      )}
      <Txt v="small" c="dim">
        {rep.mien ? t('plans.deToi') : t('plans.par', { auteur: rep.plan.auteur })}
        {maj && (
          <Txt v="small" c="faint">
            {` · ${t('plans.majPar', { quand: rebours(maj.at, locale), qui: maj.par })}`}
          </Txt>
        )}
      </Txt>
      {(!edit || rep.mien) && (
        <Press hitSlop={12} disabled={ctl.duplication.occupe} onPress={ctl.dupliquer} style={styles.copie}>
          <Icon name="copier" size={14} color={edit ? inkDim : orTexte} />
          <Txt v="smallB" c={edit ? 'dim' : 'gold'} style={styles.lien}>
            {t('plans.dupliquer')}
          </Txt>
        </Press>
      )}
    </Rang>
  );
}

function Guide({ ctl: { t, fermerGuide } }: PropsPlan) {
  const { gold, orVoile } = useTheme();
  return (
    <View style={[styles.guide, { borderColor: gold, backgroundColor: orVoile }]}>
      <View style={styles.etape}>
        <Txt v="h3" style={styles.large}>
          {t('plans.guide.titre')}
        </Txt>
        <Fermer label={t('plans.fermer')} onPress={fermerGuide} />
      </View>
      {([1, 2, 3] as const).map((n) => (
        <View key={n} style={styles.etape}>
          <Disque texte={n} fond={gold} encre={BLANC} cote={24} />
          <Txt v="smallB" style={styles.large}>
            {t(`plans.guide.e${n}`)}
          </Txt>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  entete: { gap: 8 },
  haut: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: -8 },
  cadreTitre: { marginHorizontal: -7, borderWidth: 1, borderStyle: 'dashed', borderRadius: 10 },
  titre: {
    fontFamily: F.xb,
    fontSize: 28,
    lineHeight: 33,
    letterSpacing: -0.6,
    paddingHorizontal: 6,
    paddingVertical: 2,
  },
  gabarit: { opacity: 0 },
  champTitre: { textAlignVertical: 'top', overflow: 'hidden', outlineStyle: 'solid', outlineWidth: 0 },
  // beside the link: on a line of its own it would push the map down at the first save
  enregistrement: { flex: 1, textAlign: 'right' },
  copie: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  informations: { columnGap: 12 },
  heure: {
    maxWidth: '100%',
    paddingHorizontal: 11,
    paddingVertical: 6,
    borderRadius: 15,
    borderWidth: 1,
    backgroundColor: ENCRE,
  },
  lien: { textDecorationLine: 'underline' },
  guide: { gap: 8, padding: 14, paddingTop: 8, borderWidth: 2, borderRadius: R.card },
  etape: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  large: { flex: 1 },
});
