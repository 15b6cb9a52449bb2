import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Badge, Group, Row, Screen } from '@/ui';
import { useTheme } from '@/ui/theme';
import { ICONE_CHEMIN, MENU } from './menu';
import { RangeeReglages } from './parts/RangeeReglages';

/** The "more" tab: everything that the app holds. */
export function Plus() {
  const { t } = useT();
  const { gold } = useTheme();
  const { user, openAuth } = useAuth();
  return (
    <Screen title={t('tabbar.more')} gap={22}>
      {MENU.map(({ key, liens }) => (
        <Group key={key} titre={t(key)}>
          {liens.map((lien) => (
            <Row
              key={lien.href}
              icone={ICONE_CHEMIN[lien.href] ?? 'fleche'}
              titre={t(lien.key)}
              sous={t(lien.sub)}
              droite={
                lien.soon ? (
                  <Badge label={t('header.nav.soon')} ton="or" />
                ) : (
                  lien.nouveau && <Badge label={t('menu.nouveau')} ton="vert" />
                )
              }
              onPress={() => ouvrir(lien.href)}
            />
          ))}
        </Group>
      ))}
      <Group titre={t('app.plus.espace')}>
        <RangeeReglages />
        {!user && (
          <Row icone="moi" teinte={gold} titre={t('footer.link.login')} onPress={() => openAuth('login')} />
        )}
      </Group>
      <Group titre={t('app.plus.apropos')}>
        <Row icone="mail" titre={t('footer.link.contact')} onPress={() => ouvrir('/contact')} />
        <Row icone="document" titre={t('footer.legal.cgu')} onPress={() => ouvrir('/cgu')} />
        <Row icone="cadenas" titre={t('footer.legal.privacy')} onPress={() => ouvrir('/confidentialite')} />
        <Row icone="info" titre={t('footer.legal.mentions')} onPress={() => ouvrir('/mentions-legales')} />
      </Group>
    </Screen>
  );
}
