import { useT } from '@/i18n/intl';
import { Txt } from '../texte/Txt';

/** The title and the advice of a page that could not be fetched. Its owner spaces them and adds the retry. */
export function Injoignable({ titre }: { titre: 'h2' | 'h3' }) {
  const { t } = useT();
  return (
    <>
      <Txt v={titre} center>
        {t('app.site.erreur.titre')}
      </Txt>
      <Txt v="small" c="dim" center>
        {t('app.site.erreur.corps')}
      </Txt>
    </>
  );
}
