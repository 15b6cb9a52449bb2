import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { parentheses } from '@/i18n/typographie';
import { Card, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Rang } from '@/ui/Rang';
import { F } from '@/ui/theme';
import type { AllianceGeree, GestionnaireAlliance, Role } from '../alliance';
import { RANG_EMOJI } from '../membres';
import { Cadre } from '../parts/Cadre';
import { PuceGestion } from '../parts/PuceGestion';

type Commandes = {
  monRole: Role | null;
  occupe: boolean;
  onNommer: (user: string, role: Role | null) => void;
};

function Nommer({ user, place, occupe, onNommer }: Commandes & { user: string; place: Role }) {
  const { t } = useT();
  const label = `${RANG_EMOJI[place]} ${t(`gest.rang.${place}`)}`;
  return <PuceGestion prudent label={label} disabled={occupe} onPress={() => onNommer(user, place)} />;
}

type Props = Commandes & {
  entree: GestionnaireAlliance;
  /** Whoever only stands in for the leader can't hand over. */
  peutTransmettre: boolean;
  onTransmettre: (entree: GestionnaireAlliance) => void;
};

export function LigneEquipe({ entree, peutTransmettre, onTransmettre, ...commandes }: Props) {
  const { t, locale } = useT();
  const { user, pseudo, role, moi } = entree;
  const { monRole, occupe, onNommer } = commandes;
  const chef = monRole === 'leader';
  const sousMoi = !moi && role !== 'leader' && (chef || (monRole === 'coleader' && role === 'council'));
  return (
    <Cadre>
      <View style={styles.rangee}>
        <Txt>{RANG_EMOJI[role]}</Txt>
        <Txt v="smallB" size={14} numberOfLines={1} style={[styles.nom, styles.gras]}>
          {pseudo}
          {moi && (
            <Txt v="smallB" size={12} c="faint">
              {parentheses('', t('gest.equipe.toi'), locale)}
            </Txt>
          )}
        </Txt>
        <Txt v="smallB" size={12.5} c="dim">
          {t(`gest.rang.${role}`)}
        </Txt>
      </View>
      {sousMoi && (
        <Rang>
          {chef && <Nommer user={user} place={role === 'coleader' ? 'council' : 'coleader'} {...commandes} />}
          <PuceGestion
            prudent
            label={`✕ ${t('gest.equipe.retirer')}`}
            disabled={occupe}
            onPress={() => onNommer(user, null)}
          />
          {peutTransmettre && (
            <PuceGestion
              label={`👑 ${t('gest.equipe.transmettre')}`}
              disabled={occupe}
              onPress={() => onTransmettre(entree)}
            />
          )}
        </Rang>
      )}
    </Cadre>
  );
}

/** The accounts that could join the team. */
export function Candidats({ comptes, ...commandes }: Commandes & Pick<AllianceGeree, 'comptes'>) {
  const { t } = useT();
  return (
    <Card style={styles.carte}>
      <Etiquette>{t('gest.equipe.ajouter')}</Etiquette>
      {comptes.map(({ user, pseudo }) => (
        <Rang key={user}>
          <Txt v="label" size={14} numberOfLines={1} style={styles.nom}>
            {pseudo}
          </Txt>
          <Rang>
            {commandes.monRole === 'leader' && <Nommer user={user} place="coleader" {...commandes} />}
            <Nommer user={user} place="council" {...commandes} />
          </Rang>
        </Rang>
      ))}
      {comptes.length === 0 && (
        <Txt v="small" c="dim">
          {t('gest.equipe.aucunCompte')}
        </Txt>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 10 },
  rangee: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  nom: { flex: 1, minWidth: 90 },
  gras: { fontFamily: F.xb },
});
