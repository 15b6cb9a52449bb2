import { StyleSheet, View } from 'react-native';
import { VANGUARD_LEVEL, vanguardOf } from '@/data/avantGardes';
import { BREED_ICON, DRAGON_SPEED, findDragon, type VitesseDragon } from '@/data/dragons';
import { Etiquette } from '@/game/article';
import { BREEDS } from '@/game/images';
import { TEXTE_VITESSE } from '@/game/vitesses';
import { Txt } from '@/ui';
import { Image } from '@/ui/Image';
import { useTheme } from '@/ui/theme';
import { Encart } from '../../parts/Encart';
import type { CaseArmee } from '../protocole';
import type { Assistant } from '../useAssistant';
import { Affinites } from './Affinites';
import { Carte } from './Carte';
import { STAT_C, useCouleurs } from './couleurs';
import { forme } from './forme';
import { useMots } from './mots';
import { SousTitre } from './SousTitre';
import { Tete } from './Tete';
import { Tuile } from './Tuile';

/** For dragons that the catalogue's table doesn't rank yet. */
const VITESSES = new Map<string, VitesseDragon>([
  ['meleys', 'Très rapide'],
  ['smoketail', 'Moyenne'],
]);
const STATS = [
  ['force', 'inst'],
  ['intel', 'speed'],
] as const;
const STAT_SOMBRE = { force: '#F0905E', inst: '#B49AF0', intel: '#8FB0F0', speed: '#DBBE88' };
const RANGS = [1, 2, 3, 4, 5];

const Capacite = ({ nom, texte }: { nom: string; texte: string }) => (
  <Txt v="small" c="dim">
    <Txt v="smallB">{nom}</Txt> — {texte}
  </Txt>
);

/** All that tells what a dragon is worth in its slot. */
export function Fiche({ id, place, assistant }: { id: string; place: CaseArmee; assistant: Assistant }) {
  const { t, tc, tag, chiffre, habitude, avantGarde } = useMots();
  const { gold, orTexte, trait, sombre, hx } = useTheme();
  const { victoires: bleu } = useCouleurs();
  const dragon = findDragon(id);
  if (!dragon) return null;
  const fiche = assistant.fiches[id];
  const { stars, habits } = assistant.etat(id);
  const niveau = assistant.niv(id);
  const vitesse = DRAGON_SPEED.get(id) ?? VITESSES.get(id);
  const sienne = vanguardOf(id);
  const chef = assistant.armee.vanguard ?? '';
  const recue = vanguardOf(chef);
  const { apports = [], besoins = [] } = fiche?.etats ?? {};
  return (
    <Carte>
      <View style={forme.ligne}>
        <Tete id={id} taille={44} anneau={2} />
        <View style={forme.plein}>
          <Txt v="serif" size={18} numberOfLines={1}>
            {assistant.nom(id)}
          </Txt>
          <View style={forme.flot}>
            <Image source={BREEDS[BREED_ICON[dragon.breed]]} style={styles.race} />
            <Txt v="caption">{`${t(`common.breed.${dragon.breed}`)} · ${vitesse ? t(TEXTE_VITESSE[vitesse]) : '—'}`}</Txt>
          </View>
        </View>
      </View>
      <View style={forme.tuiles}>
        <Tuile
          taille={16}
          label={t('as.puissance')}
          valeur={fiche ? chiffre(fiche.puissance) : '—'}
          couleur={orTexte}
        />
        <Tuile taille={16} label={t('as.troupes')} valeur={fiche ? chiffre(fiche.troupes) : '—'} />
        <Tuile taille={16} label={t('as.niveauCourt')} valeur={`${niveau} · ${stars}★`} />
      </View>
      {fiche &&
        STATS.map((paire) => (
          <View key={paire[0]} style={forme.tuiles}>
            {paire.map((stat) => {
              const { total, base, etoiles } = fiche.stats[stat];
              const annonce = `${t(`as.stat.${stat}`)} ${total} — ${t('cm.stat.base', { n: base })} · ${t('cm.stat.etoiles', { n: etoiles })}`;
              return (
                <Tuile
                  key={stat}
                  taille={18}
                  label={t(`cm.stat.${stat}`)}
                  valeur={chiffre(total)}
                  sous={`${base} + ${etoiles}★`}
                  couleur={(sombre ? STAT_SOMBRE : STAT_C)[stat]}
                  annonce={annonce}
                />
              );
            })}
          </View>
        ))}
      <SousTitre style={styles.titre}>{t('as.affinites')}</SousTitre>
      <Affinites id={id} troupe={assistant.troupe} />
      <SousTitre style={styles.titre}>{t('as.avantGarde')}</SousTitre>
      {sienne ? (
        <Capacite nom={avantGarde(sienne.key, 'name')} texte={avantGarde(sienne.key, 'text')} />
      ) : (
        <Txt v="caption">—</Txt>
      )}
      {sienne && niveau < VANGUARD_LEVEL && (
        <Txt v="caption">{t('as.vgInactive', { n: VANGUARD_LEVEL })}</Txt>
      )}
      {sienne && place === 'vanguard' && niveau >= VANGUARD_LEVEL && (
        <Txt v="caption" c="pos">
          {t('as.vgActif')}
        </Txt>
      )}
      {recue &&
        assistant.niv(chef) >= VANGUARD_LEVEL &&
        place === (recue.flank === 'gauche' ? 'left' : 'right') && (
          <Encart ton="vert" compact>
            <Txt v="small" color={hx('2E7D4F')}>
              {t('as.vgRecu', { nom: assistant.nom(chef), txt: avantGarde(recue.key, 'text') })}
            </Txt>
          </Encart>
        )}
      <SousTitre style={styles.titre}>{t('as.ordre')}</SousTitre>
      <Capacite
        nom={tc(`dragon.${id}.ordreName`, dragon.ordre.name)}
        texte={tc(`dragon.${id}.ordreText`, dragon.ordre.text)}
      />
      <SousTitre style={styles.titre}>{t('as.habitudes')}</SousTitre>
      {RANGS.map((numero) => {
        const ouverte = stars >= 2 * numero;
        const atteint = Math.max(1, habits[numero - 1] ?? 0);
        return (
          <View key={numero} style={[forme.ligne, !ouverte && styles.fermee]}>
            <Txt v="small" numberOfLines={1} style={forme.plein}>
              {habitude(id, numero - 1) || '—'}
            </Txt>
            {ouverte ? (
              <View style={styles.rangs}>
                {RANGS.map((rang) => (
                  <View
                    key={rang}
                    style={[styles.rang, { backgroundColor: rang <= atteint ? gold : trait }]}
                  />
                ))}
              </View>
            ) : (
              <Txt v="caption">{t('as.habVerrou', { n: 2 * numero })}</Txt>
            )}
          </View>
        );
      })}
      {apports.length + besoins.length > 0 && (
        <>
          <SousTitre style={styles.titre}>{t('as.etats')}</SousTitre>
          <View style={forme.flot}>
            {apports.map((etat) => (
              <Etiquette key={etat} plein couleur={hx('7A5A1C')} label={t('as.pose', { e: tag(etat) })} />
            ))}
            {besoins.map((etat) => (
              <Etiquette key={etat} plein couleur={bleu} label={t('as.besoin', { e: tag(etat) })} />
            ))}
          </View>
        </>
      )}
    </Carte>
  );
}

const styles = StyleSheet.create({
  race: { width: 16, height: 16 },
  titre: { marginTop: 6, marginBottom: -2 },
  fermee: { opacity: 0.45 },
  rangs: { flexDirection: 'row', gap: 3 },
  rang: { width: 12, height: 5, borderRadius: 2 },
});
