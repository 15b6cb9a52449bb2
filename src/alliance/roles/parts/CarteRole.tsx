import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { parmi } from '@/core/lecture';
import { useT } from '@/i18n/intl';
import { Field, Press, Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { alpha, F, R, useTheme } from '@/ui/theme';
import { Boite } from '../../parts/Boite';
import { Bouton } from '../../parts/Bouton';
import { Cadre } from '../../parts/Cadre';
import { Interrupteur } from '../../parts/Interrupteur';
import { Lien } from '../../parts/Lien';
import { PuceGestion } from '../../parts/PuceGestion';
import { avec, type Brouillon, confier, type Genre, regler } from '../brouillon';
import type { MembreRoles } from '../rolesAlliance';
import type { EditionRoles } from '../useEditionRoles';
import { CHARGES, type Charge, type Specialite } from '../vocabulaire';
import { Blason } from './Blason';

const CANDIDATS_MAX = 60;

/** Picks among those who don't hold the role. A pick outlasts the search that found it. */
function Recrutement({ libres, onAjouter }: { libres: MembreRoles[]; onAjouter: (ids: number[]) => void }) {
  const { t } = useT();
  const [recherche, setRecherche] = useState('');
  const [choisis, setChoisis] = useState<number[]>([]);
  const candidats = libres.filter(({ pseudo }) =>
    pseudo.toLowerCase().includes(recherche.trim().toLowerCase()),
  );
  const tous = choisis.length === candidats.length;
  return (
    <Boite>
      <Field
        value={recherche}
        placeholder={t('roles.chercher')}
        accessibilityLabel={t('roles.chercher')}
        autoCorrect={false}
        autoCapitalize="none"
        onChangeText={setRecherche}
      />
      <Txt v="caption">{t('roles.cocheAide')}</Txt>
      <Rang>
        {candidats.slice(0, CANDIDATS_MAX).map(({ id, pseudo }) => {
          const on = choisis.includes(id);
          return (
            <PuceGestion
              key={id}
              on={on}
              label={pseudo}
              avant={<Signe choisi={on} />}
              onPress={() => setChoisis(avec(choisis, id, !on))}
            />
          );
        })}
        {candidats.length === 0 && <Txt v="caption">{t('roles.aucun')}</Txt>}
      </Rang>
      <Rang style={styles.actions}>
        <Bouton
          label={t('roles.ajouterCoches', { n: choisis.length })}
          disabled={choisis.length === 0}
          onPress={() => onAjouter(choisis)}
        />
        {candidats.length > 1 && (
          <Lien
            label={t(tous ? 'roles.toutDecocher' : 'roles.toutCocher')}
            onPress={() => setChoisis(tous ? [] : candidats.map(({ id }) => id))}
          />
        )}
      </Rang>
    </Boite>
  );
}

/** Both signs take the same width, so that a pick moves no other chip. */
function Signe({ choisi }: { choisi: boolean }) {
  const { bg, inkDim } = useTheme();
  return (
    <Txt v="label" center color={choisi ? bg : inkDim} style={styles.signe}>
      {choisi ? '✓' : '＋'}
    </Txt>
  );
}

type Props = { genre: Genre; k: Charge | Specialite; brouillon: Brouillon; edition: EditionRoles };

/** A duty or a speciality, and who holds it. */
export function CarteRole({ genre, k, brouillon: { membres, reglages, lu }, edition }: Props) {
  const { t } = useT();
  const { rgb, sombre } = useTheme();
  const { modifier, setCarteOuverte } = edition;
  const ouverte = lu.peutModifier && edition.carteOuverte === k;
  const tient = (m: MembreRoles) => m[genre].some((cle) => cle === k);
  const titulaires = membres.filter(tient);
  const charge = parmi(CHARGES, k);
  return (
    <Cadre role="group" aria-label={t(`role.${k}`)}>
      <View style={styles.tete}>
        <Blason k={k} taille={30} />
        <View style={styles.textes}>
          <Txt v="smallB" size={14.5} style={styles.nom}>
            {t(`role.${k}`)}
          </Txt>
          <Txt v="small" size={12.5} c="dim">
            {t(`role.aide.${k}`)}
          </Txt>
        </View>
      </View>
      <Rang>
        {titulaires.map(({ id, pseudo }) => (
          <View key={id} style={[styles.pastille, { backgroundColor: alpha(rgb.ink, sombre ? 0.1 : 0.06) }]}>
            <Txt v="label" size={13}>
              {pseudo}
            </Txt>
            {lu.peutModifier && (
              <Press
                prudent
                accessibilityLabel={t('roles.retirer', { pseudo })}
                onPress={() => modifier((b) => confier(b, [id], genre, k, false))}
                style={styles.retirer}
              >
                <Txt v="label" c="dim">
                  ✕
                </Txt>
              </Press>
            )}
          </View>
        ))}
        {titulaires.length === 0 && <Txt v="caption">{t('roles.personne')}</Txt>}
        {lu.peutModifier && (
          <Press
            retour="selection"
            accessibilityState={{ expanded: ouverte }}
            onPress={() => setCarteOuverte(ouverte ? null : k)}
            style={[styles.pastille, styles.ajouter, { borderColor: alpha(rgb.ink, 0.2) }]}
          >
            <Txt v="label" c="dim">
              {ouverte ? t('roles.fermer') : `＋ ${t('roles.ajouter')}`}
            </Txt>
          </Press>
        )}
      </Rang>
      {ouverte && (
        <Recrutement
          libres={membres.filter((m) => !tient(m))}
          onAjouter={(ids) => {
            modifier((b) => confier(b, ids, genre, k, true));
            setCarteOuverte(null);
          }}
        />
      )}
      {lu.peutModifier && charge && charge !== 'pointeur' && (
        <Interrupteur
          signe="📊"
          titre={t('roles.voitKpi')}
          value={reglages.kpiCharges.includes(charge)}
          onChange={(voit) =>
            modifier((b) => regler(b, { kpiCharges: avec(b.reglages.kpiCharges, charge, voit) }))
          }
        />
      )}
    </Cadre>
  );
}

const styles = StyleSheet.create({
  tete: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  textes: { flex: 1 },
  nom: { fontFamily: F.xb },
  pastille: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 34,
    paddingHorizontal: 12,
    borderRadius: R.pill,
  },
  retirer: { alignItems: 'center', justifyContent: 'center', width: 30, height: 30, marginRight: -10 },
  ajouter: { borderWidth: 2, borderStyle: 'dashed' },
  signe: { width: 14 },
  actions: { columnGap: 14 },
});
