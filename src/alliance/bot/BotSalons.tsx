import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CHAT_URL } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { couper } from '@/core/texte';
import { useT } from '@/i18n/intl';
import { Card, Field, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Erreur } from '@/ui/etats/Erreur';
import { Rang } from '@/ui/Rang';
import { Boite } from '../parts/Boite';
import { Bouton } from '../parts/Bouton';
import { Interrupteur } from '../parts/Interrupteur';
import { Lien } from '../parts/Lien';
import type { Gestion } from '../useGestion';
import { BoiteSalon } from './parts/BoiteSalon';
import { CarteNonLue } from './parts/CarteNonLue';
import { RolesDuGroupe } from './parts/RolesDuGroupe';
import {
  CLES_SALON,
  GROUPES,
  type Groupe,
  NOM_SALON_MAX,
  nomDeSalon,
  roleManquant,
  salonsMarques,
} from './salons';
import { useSalons } from './useSalons';

type Props = {
  gestion: Gestion;
  onPret?: () => void;
  /** The channels have been made or changed. */
  onMonte?: () => void;
};

/** Has the bot build its own group of channels. */
export function BotSalons({ gestion, onPret, onMonte }: Props) {
  const { t } = useT();
  const { lecture, salons } = useSalons(gestion, onMonte);
  const [listeOuverte, setListeOuverte] = useState<Groupe | null>(null);
  const pret = salons !== null;
  const prevenir = useEffectEvent(() => onPret?.());
  useEffect(() => {
    if (pret) prevenir();
  }, [pret]);
  const sujet = `🏗️ ${t('sal.titre')}`;
  if (!salons) return lecture.echec && <CarteNonLue titre={sujet} de={lecture} />;

  const { config, montage, changer, resultat } = salons;
  const { relies, tag } = config;
  const marques = salonsMarques(montage);
  const neufs = marques.filter((cle) => !config.existants[cle]?.dansGroupe).length;
  const nomsDe = (groupe: Groupe) =>
    [
      ...(montage.creerRoles[groupe] ? [t(`sal.nouveauRole.${groupe}`, { tag })] : []),
      ...montage[groupe].map((role) => config.roles.find((r) => r.id === role)?.nom ?? '?'),
    ].join(', ') || '—';
  return (
    <Card style={styles.carte}>
      <Etiquette>{sujet}</Etiquette>
      <Txt v="small" c="dim">
        {t('sal.intro')}
      </Txt>
      {!config.droits && (
        <Boite ton="or">
          <Txt v="smallB">🔑 {t('sal.droitsTitre')}</Txt>
          <Txt v="small" c="dim">
            {t('sal.droitsTexte')}
          </Txt>
          <Rang>
            {!!config.reinviter && (
              <Bouton label={`🤖 ${t('sal.droitsBouton')}`} onPress={() => ouvrir(config.reinviter)} />
            )}
            <Bouton ton="contour" label={`↻ ${t('sal.droitsFait')}`} onPress={lecture.recharger} />
          </Rang>
        </Boite>
      )}
      <Txt v="bodyB">1 · {t('sal.etapeRoles')}</Txt>
      {GROUPES.map((groupe) => (
        <RolesDuGroupe
          key={groupe}
          groupe={groupe}
          config={config}
          montage={montage}
          changer={changer}
          ouvert={listeOuverte === groupe}
          onBasculer={() => setListeOuverte(listeOuverte === groupe ? null : groupe)}
        />
      ))}
      <Txt v="bodyB">2 · {t('sal.etapeSalons')}</Txt>
      <Field
        label={t('sal.groupe')}
        value={montage.categorie}
        onChangeText={(saisi) => changer({ categorie: couper(saisi, NOM_SALON_MAX) })}
      />
      {CLES_SALON.map((cle) => (
        <BoiteSalon
          key={cle}
          cle={cle}
          salon={montage.salons[cle]}
          config={config}
          changer={(champs) =>
            changer({ salons: { ...montage.salons, [cle]: { ...montage.salons[cle], ...champs } } })
          }
        />
      ))}
      <Interrupteur
        titre={t('sal.attribuer')}
        aide={t('sal.attribuerAide', { n: relies.tous, total: relies.membres, staff: relies.staff })}
        value={montage.attribuer}
        onChange={(attribuer) => changer({ attribuer })}
      />
      {marques.length > 0 && (
        <Boite>
          <Txt v="smallB">{montage.categorie}</Txt>
          {marques.map((cle) => {
            const { nom, voir, ecrit } = montage.salons[cle];
            return (
              <Txt key={cle} v="caption" c="dim">
                └ #{nomDeSalon(nom) || cle} · 👁️ {voir === 'tous' ? t('sal.voir.tous') : nomsDe(voir)} · ✍️{' '}
                {t(`sal.ecrit.${ecrit}Court`)}
              </Txt>
            );
          })}
        </Boite>
      )}
      {roleManquant(montage) && (
        <Txt v="smallB" c="gold">
          {t('sal.err.roles')}
        </Txt>
      )}
      <Bouton
        bloc
        label={neufs > 0 ? `🏗️ ${t('sal.creer', { n: neufs })}` : `↻ ${t('sal.mettreAJour')}`}
        disabled={marques.length === 0 || roleManquant(montage) || !config.droits}
        occupe={salons.occupe}
        onPress={salons.monter}
      />
      {!!salons.echec && <Erreur>{salons.echec}</Erreur>}
      {resultat && (
        <Boite ton="vert" style={styles.serre}>
          <Txt v="smallB">✅ {t('sal.fait')}</Txt>
          {resultat.salons.map(({ id: salon, nom, cree }) => (
            <Rang key={salon}>
              <Lien
                label={`#${nom}`}
                onPress={() => ouvrir(`${CHAT_URL}/channels/${config.guild}/${salon}`)}
              />
              <Txt v="caption" c="dim">
                · {t(cree ? 'sal.cree' : 'sal.misAJour')}
              </Txt>
            </Rang>
          ))}
          {resultat.attribues && (
            <Txt v="caption" c="dim">
              {t('sal.attribues', { ...resultat.attribues, n: resultat.attribues.donnes })}
            </Txt>
          )}
        </Boite>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ carte: { gap: 10 }, serre: { gap: 0 } });
