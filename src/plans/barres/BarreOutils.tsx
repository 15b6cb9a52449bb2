import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { TagAlliance } from '@/servers/widgets/TagAlliance';
import { Card, Press, Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { R, useTheme } from '@/ui/theme';
import { ACTIONS_OUTIL, OUTILS } from '../edition';
import { ChoixAction, ChoixCouleur, ChoixPorteurs } from '../fiche/choix';
import { ACTION_EMOJI, type Genre } from '../modele';
import { Symbole } from '../parts/Symbole';
import type { PropsPlan } from '../usePlan';

export function BarreOutils({ ctl, plein }: PropsPlan & { plein?: boolean }) {
  const { trait } = useTheme();
  const { edit, outil, retouche } = ctl;
  if (!edit) return null;
  const contenu = (
    <>
      <View style={styles.outils}>
        {OUTILS.map((id) => (
          <BoutonOutil key={id} ctl={ctl} id={id} />
        ))}
        <View style={[styles.separation, { backgroundColor: trait }]} />
        <BoutonOutil ctl={ctl} id="main" />
        {!plein && <BoutonAnnuler ctl={ctl} />}
      </View>
      {outil !== 'main' && !retouche && <Pinceau ctl={ctl} outil={outil} />}
    </>
  );
  return plein ? (
    <View style={styles.bande}>{contenu}</View>
  ) : (
    <Card plat pad={8} radius={R.row} style={styles.carte}>
      {contenu}
    </Card>
  );
}

function BoutonOutil({
  ctl: { t, outil, changerOutil },
  id,
}: PropsPlan & { id: (typeof OUTILS)[number] | 'main' }) {
  const { ink, bg } = useTheme();
  const actif = outil === id;
  return (
    <Press
      retour="selection"
      accessibilityLabel={t(`plans.outil.${id}`)}
      accessibilityHint={t(`plans.outilAide.${id}`)}
      accessibilityState={{ selected: actif }}
      onPress={() => changerOutil(id)}
      style={[styles.outil, actif && { backgroundColor: ink }]}
    >
      <Symbole nom={id} couleur={actif ? bg : ink} />
      <Txt
        v="label"
        size={11}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        color={actif ? bg : ink}
      >
        {t(`plans.outil.${id}`)}
      </Txt>
    </Press>
  );
}

export function BoutonAnnuler({ ctl: { t, historique, annuler } }: PropsPlan) {
  const { voile } = useTheme();
  return (
    <Press
      hitSlop={4}
      accessibilityLabel={t('plans.annulerAction')}
      disabled={historique.length === 0}
      onPress={() => annuler()}
      style={[styles.annuler, { backgroundColor: voile }]}
    >
      <Symbole nom="annuler" cote={18} />
    </Press>
  );
}

/** What the next order will be, and its settings when they are unfolded. */
function Pinceau({ ctl, outil }: PropsPlan & { outil: Genre }) {
  const { t, pinceau, reglages, setPinceau } = ctl;
  const { voile } = useTheme();
  const { height } = useWindowDimensions();
  return (
    <>
      <Press
        retour="selection"
        echelle={0.99}
        accessibilityState={{ expanded: reglages }}
        onPress={() => ctl.setReglages(!reglages)}
        style={[styles.resume, { backgroundColor: voile }]}
      >
        <Rang style={styles.large}>
          <Txt v="smallB">{`${ACTION_EMOJI[pinceau.act]} ${t(`plans.act.${pinceau.act}`)}`}</Txt>
          {pinceau.al
            .flatMap((id) => ctl.alParId.get(id) ?? [])
            .map((alliance) => (
              <TagAlliance key={alliance.id} a={alliance} petit />
            ))}
        </Rang>
        <Txt v="label" c="gold">
          {reglages ? '▴' : t('plans.changerReglages')}
        </Txt>
      </Press>
      {reglages && (
        // a server's many alliances must leave room for the map
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={{ maxHeight: 0.4 * height }}
          contentContainerStyle={styles.reglages}
        >
          <ChoixAction
            actions={ACTIONS_OUTIL[outil]}
            valeur={pinceau.act}
            onChange={(act) => setPinceau((avant) => ({ ...avant, act }))}
          />
          <ChoixPorteurs ctl={ctl} valeur={pinceau.al} onChange={ctl.choisirAlliances} />
          {outil === 'zone' && pinceau.act !== 'paix' && (
            <ChoixCouleur
              regne={ctl.p.regne}
              valeur={pinceau.c}
              onChange={(c) => setPinceau((avant) => ({ ...avant, c }))}
            />
          )}
        </ScrollView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 6 },
  bande: { gap: 6, paddingHorizontal: 8, paddingBottom: 6 },
  outils: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  outil: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: R.tuile,
  },
  separation: { width: 1, height: 28, marginHorizontal: 1 },
  annuler: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  resume: {
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: R.tuile,
  },
  large: { flex: 1 },
  reglages: { gap: 10, padding: 2 },
});
