import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { Point } from '@/ui/Point';
import { Rang } from '@/ui/Rang';
import { Boite } from '../../parts/Boite';
import { Lien } from '../../parts/Lien';
import { PuceGestion } from '../../parts/PuceGestion';
import type { ConfigSalons, Groupe, Montage } from '../salons';

const ROLES_OFFERTS = 60;

type Props = {
  groupe: Groupe;
  config: ConfigSalons;
  montage: Montage;
  changer: (champs: Partial<Montage>) => void;
  ouvert: boolean;
  onBasculer: () => void;
};

/** The chat roles that stand for the alliance, or for its leadership. */
export function RolesDuGroupe({
  groupe,
  config: { roles, tag },
  montage,
  changer,
  ouvert,
  onBasculer,
}: Props) {
  const { t } = useT();
  const choisis = montage[groupe];
  const creer = montage.creerRoles[groupe];
  return (
    <Boite>
      <Txt v="smallB">{t(`sal.role.${groupe}`)}</Txt>
      <Txt v="caption" c="dim">
        {t(`sal.role.${groupe}Aide`)}
      </Txt>
      <Rang>
        <PuceGestion
          label={`${creer ? '✓' : '＋'} ${t('sal.creerRole', { nom: t(`sal.nouveauRole.${groupe}`, { tag }) })}`}
          on={creer}
          onPress={() => changer({ creerRoles: { ...montage.creerRoles, [groupe]: !creer } })}
        />
        {(ouvert ? roles.slice(0, ROLES_OFFERTS) : roles.filter(({ id }) => choisis.includes(id))).map(
          ({ id, nom, couleur }) => (
            <PuceGestion
              key={id}
              prudent={!ouvert}
              label={ouvert ? nom : `${nom} ✕`}
              on={choisis.includes(id)}
              avant={<Point couleur={couleur ?? '#99AAB5'} />}
              onPress={() =>
                changer({
                  [groupe]: choisis.includes(id) ? choisis.filter((autre) => autre !== id) : [...choisis, id],
                })
              }
            />
          ),
        )}
      </Rang>
      {roles.length > 0 && (
        <Lien
          label={ouvert ? t('sal.fermerRoles') : t('sal.choisirRoles', { n: roles.length })}
          onPress={onBasculer}
        />
      )}
    </Boite>
  );
}
