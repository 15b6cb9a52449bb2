import { useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { borner } from '@/core/borner';
import { NomDePlace } from '@/game/NomDePlace';
import { NomSerre } from '@/game/NomSerre';
import { Press, Txt } from '@/ui';
import { Glissable } from '@/ui/Glissable';
import { R, useTheme } from '@/ui/theme';
import { CASES, type CaseArmee } from '../protocole';
import type { Assistant } from '../useAssistant';
import { Affinites } from './Affinites';
import { Rangee } from './Carte';
import { Etoiles } from './Etoiles';
import { forme } from './forme';
import { useMots } from './mots';
import { Pastille } from './Pastille';
import { Tete } from './Tete';

const ECART = 12;
const HALO = 4;
const ANNEAU = 3;

type Props = {
  assistant: Assistant;
  onChanger: (place: CaseArmee) => void;
};

/** The lineup's three slots. A portrait is tapped to follow it, and carried to another slot to swap the two. */
export function Grille({ assistant, onChanger }: Props) {
  const { t, place: libelle } = useMots();
  const { gold, orVoile } = useTheme();
  const { armee, nom } = assistant;
  const [largeur, setLargeur] = useState(300);
  const [portee, setPortee] = useState<CaseArmee | null>(null);
  const pas = Math.max(1, (largeur + ECART) / 3);
  const cote = borner(Math.floor(pas - ECART), 40, 150);

  function deposer(de: CaseArmee, dx: number) {
    const vers = CASES[Math.min(2, Math.max(0, Math.round(CASES.indexOf(de) + dx / pas)))] ?? de;
    setPortee(null);
    assistant.echanger(de, vers);
    return vers !== de;
  }

  return (
    <View style={forme.pile}>
      <View onLayout={({ nativeEvent }) => setLargeur(nativeEvent.layout.width)} style={styles.colonnes}>
        {CASES.map((place) => {
          const id = armee[place];
          const suivi = id !== null && assistant.suivis.includes(id);
          return (
            <View
              key={place}
              collapsable={false}
              style={[
                styles.colonne,
                portee && portee !== place && [styles.cible, { backgroundColor: orVoile }],
              ]}
            >
              <NomDePlace
                v="eyebrow"
                size={9.5}
                c={place === 'vanguard' ? 'gold' : 'faint'}
                style={styles.place}
              >
                {libelle(place)}
              </NomDePlace>
              {id ? (
                <>
                  <Glissable
                    label={`${nom(id)} — ${t('as.suivre')}`}
                    onPress={() => assistant.toucher(id)}
                    onDebut={() => setPortee(place)}
                    onDepot={(dx) => deposer(place, dx)}
                    style={styles.dessus}
                  >
                    <View style={[styles.halo, suivi && styles.haloSuivi]}>
                      <Tete id={id} taille={cote - 2 * (HALO + ANNEAU)} anneau={ANNEAU} />
                    </View>
                    {suivi && (
                      <View style={[styles.suivi, { backgroundColor: gold }]}>
                        <Txt v="eyebrow" size={9} c="surOr">
                          {t('as.suiviCourt')}
                        </Txt>
                      </View>
                    )}
                  </Glissable>
                  <NomSerre v="serif" size={14} largeur={9} center style={styles.nom}>
                    {nom(id)}
                  </NomSerre>
                  <Txt v="caption">{t('as.niveau', { n: assistant.niv(id) })}</Txt>
                  <Etoiles n={assistant.etat(id).stars} taille={11} />
                </>
              ) : (
                <Press
                  retour="selection"
                  accessibilityLabel={`${t('as.poserIci')} — ${libelle(place)}`}
                  onPress={() => onChanger(place)}
                  style={[styles.vide, { width: cote, height: cote }]}
                >
                  <Txt v="num" c="gold" size={26}>
                    +
                  </Txt>
                  <Txt v="caption" center>
                    {t('as.poserIci')}
                  </Txt>
                </Press>
              )}
            </View>
          );
        })}
      </View>
      {CASES.map((place) => {
        const id = armee[place];
        return (
          id && (
            <Rangee key={place}>
              <View style={forme.ligne}>
                <View style={forme.plein}>
                  <NomSerre v="serif" size={14}>
                    {nom(id)}
                  </NomSerre>
                  <Txt v="caption">{libelle(place)}</Txt>
                </View>
                <Pastille label={t('as.changer')} onPress={() => onChanger(place)} />
                <Pastille label={t('as.retirer')} onPress={() => assistant.poser(place, null)} />
              </View>
              <Affinites id={id} troupe={assistant.troupe} petit />
            </Rangee>
          )
        );
      })}
    </View>
  );
}

/**
 * The other columns sink below the carried portrait, whose own column must not change. On Android a `zIndex` would take
 * columns out of their parent and put them back, which ends the gesture in them. A height only orders the drawing, and
 * only a negative one does: a raised view is drawn over those before it, not over the next.
 */
const DERRIERE: ViewStyle = Platform.OS === 'web' ? { zIndex: -1 } : { elevation: -1 };

const styles = StyleSheet.create({
  colonnes: { flexDirection: 'row', gap: ECART, zIndex: 1 },
  colonne: { flex: 1, minWidth: 0, alignItems: 'center', gap: 2, paddingVertical: 6 },
  cible: { borderRadius: R.row, ...DERRIERE },
  dessus: { zIndex: 1 },
  place: { marginBottom: 4, letterSpacing: 0.8 },
  halo: { padding: HALO, borderRadius: R.pill },
  haloSuivi: { backgroundColor: 'rgba(184,134,47,.45)' },
  suivi: {
    position: 'absolute',
    bottom: -4,
    alignSelf: 'center',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: R.pill,
  },
  nom: { maxWidth: '100%', marginTop: 6 },
  vide: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: 'rgba(184,134,47,.4)',
    borderRadius: R.pill,
  },
});
