import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Button, Glass, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import type { ContenuOnglet, EntreesOnglet } from '../onglets';
import { Attente } from '../parts/Attente';
import { Lien } from '../parts/Lien';
import { Resultat } from '../parts/Resultat';
import { CREDIT_BLASONS } from './blasons';
import { aEnregistrer, avec, donnerGrade } from './brouillon';
import { BoiteDiscord } from './parts/BoiteDiscord';
import { CarteRole } from './parts/CarteRole';
import { EnteteGrades } from './parts/EnteteGrades';
import { LigneGrade } from './parts/LigneGrade';
import { type EditionRoles, useEditionRoles } from './useEditionRoles';
import { CHARGES, type Grade, SPECIALITES } from './vocabulaire';

function Titre({ de }: { de: 'charges' | 'grades' | 'specialites' | 'discord' }) {
  const { t } = useT();
  return (
    <View style={styles.titre}>
      <Etiquette>{t(`roles.titre.${de}`)}</Etiquette>
      {de !== 'discord' && (
        <Txt v="small" size={12.5} c="dim">
          {t(`roles.aide.${de}`)}
        </Txt>
      )}
    </View>
  );
}

function AEnregistrer({ n, edition }: { n: number; edition: EditionRoles }) {
  const { t } = useT();
  return (
    <Glass modal radius={26} style={styles.pied}>
      <Txt v="smallB" size={12.5} numberOfLines={2} style={styles.compte}>
        {t('roles.aEnregistrer', { n })}
      </Txt>
      <Lien label={t('plans.annuler')} onPress={edition.annuler} style={styles.action} />
      <Button
        variante="encre"
        taille="s"
        label={`✓ ${t('roles.enregistrer')}`}
        occupe={edition.enCours === 'roles'}
        disabled={edition.occupe}
        onPress={edition.enregistrer}
        style={styles.action}
      />
    </Glass>
  );
}

/** The roles tab: duties, then a row per member for the grades, then specialities and the chat server. */
export function useRoles(entrees: EntreesOnglet): ContenuOnglet {
  const { t } = useT();
  const edition = useEditionRoles(entrees);
  const { brouillon, propositions, coches, setCoches, modifier } = edition;
  const membres = brouillon?.membres;
  const lecture = !brouillon?.lu.peutModifier;
  const cocher = useCallback(
    (id: number) => setCoches((ids) => avec(ids, id, !ids.includes(id))),
    [setCoches],
  );
  const grader = useCallback(
    (id: number, grade: Grade) => modifier((b) => donnerGrade(b, [id], grade)),
    [modifier],
  );
  const lignes = useMemo(
    () =>
      membres?.map((m) => ({
        cle: `grade-${m.id}`,
        rendu: () => (
          <LigneGrade
            m={m}
            p={propositions?.get(m.id)}
            coche={coches.includes(m.id)}
            lecture={lecture}
            onCocher={cocher}
            onGrade={grader}
          />
        ),
      })) ?? [],
    [membres, propositions, coches, lecture, cocher, grader],
  );
  if (!brouillon) return { lignes, avant: <Attente de={edition.lecture} /> };

  const n = aEnregistrer(brouillon);
  const carte = (genre: 'charges' | 'specialites', k: (typeof CHARGES | typeof SPECIALITES)[number]) => (
    <CarteRole key={k} genre={genre} k={k} brouillon={brouillon} edition={edition} />
  );
  return {
    lignes,
    avant: (
      <View style={styles.colonne}>
        <Txt v="small" c="dim">
          {t('roles.intro')}
        </Txt>
        <Titre de="charges" />
        {CHARGES.map((k) => carte('charges', k))}
        <Titre de="grades" />
        <EnteteGrades brouillon={brouillon} edition={edition} />
      </View>
    ),
    apres: (
      <View style={styles.colonne}>
        <Titre de="specialites" />
        {SPECIALITES.map((k) => carte('specialites', k))}
        <Titre de="discord" />
        <BoiteDiscord brouillon={brouillon} edition={edition} botDispo={entrees.gestion.rep.botDispo} />
        <Txt v="caption" size={11}>
          {t(CREDIT_BLASONS)}
        </Txt>
        <Resultat de={edition.issue} />
      </View>
    ),
    pied: !lecture && n > 0 && <AEnregistrer n={n} edition={edition} />,
  };
}

const styles = StyleSheet.create({
  colonne: { gap: 8 },
  titre: { gap: 4, marginTop: 12 },
  pied: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 56,
    paddingLeft: 16,
    paddingRight: 8,
  },
  compte: { flex: 1 },
  action: { alignSelf: 'center', minHeight: 40 },
});
