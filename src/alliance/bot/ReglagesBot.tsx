import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { creerEcritures } from '@/core/ecritures';
import { useChargementDuCompte } from '@/core/useChargement';
import { useRegarde } from '@/core/visibilite';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Card, Txt, useToast } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Rang } from '@/ui/Rang';
import { Choix } from '../parts/Choix';
import { ChoixDate } from '../parts/ChoixDate';
import { type Issue, Resultat } from '../parts/Resultat';
import { charger, refusDe } from '../requetes';
import type { Gestion } from '../useGestion';
import { lireParametresBot } from './parametres';
import { CarteNonLue } from './parts/CarteNonLue';

const LANGUES_BOT = Object.entries({
  en: 'English',
  fr: 'Français',
  es: 'Español',
  'es-419': 'Español (LatAm)',
  'pt-BR': 'Português (BR)',
  de: 'Deutsch',
  it: 'Italiano',
  ja: '日本語',
  ru: 'Русский',
  tr: 'Türkçe',
}).map(([v, label]) => ({ v, label }));

type Reglage = 'gestion' | 'kpi' | 'langue' | 'saisonDebut';

/** `relire` is for when the bot has made channels, which take over from those chosen here. */
export type PoigneeReglages = { relire(): void };

type Props = { gestion: Gestion; ref?: Ref<PoigneeReglages> };

/** Each change is saved at once, and put back when that fails. */
export function ReglagesBot({ gestion, ref }: Props) {
  const { t } = useT();
  const { alliance, botDispo } = gestion.rep;
  const { id, discord } = alliance;
  const toast = useToast();
  const regarde = useRegarde();
  const lecture = useChargementDuCompte(`salons ${id} ${discord}`, () =>
    charger(id, '?salons=1', lireParametresBot),
  );
  const { valeur: reglages, poser, recharger } = lecture;
  useImperativeHandle(ref, () => ({ relire: recharger }), [recharger]);
  const [ecritures] = useState(creerEcritures<string | null>);
  const [issue, setIssue] = useState<Issue | null>(null);
  const sujet = `🤖 ${t('pt.site.reglages')}`;
  if (!reglages) return lecture.echec && <CarteNonLue titre={sujet} de={lecture} />;

  const changer = async (cle: Reglage, apres: string | null) => {
    const remettre = (valeur: string | null) => poser((tenus) => ({ ...tenus, [cle]: valeur }));
    let refus = '';
    const envoyer = async () => {
      const corps = { action: 'reglages', [cle === 'saisonDebut' ? 'saison' : cle]: apres };
      const reponse = await gestion.poster(corps);
      refus = refusDe(reponse, t);
      return reponse.ok ? { tenue: apres } : null;
    };
    remettre(apres);
    const ok = (await ecritures.ecrire(cle, { avant: reglages[cle], envoyer, remettre })) !== null;
    setIssue({ ok, texte: ok ? '✓' : refus });
    if (ok) return;
    if (!regarde.current) toast(`${sujet} · ${refus}`, 'erreur');
    // Without an answer it may have been taken all the same. A read during another change would miss that one
    await ecritures.attendre();
    recharger();
  };
  const choix = (cle: Reglage, titre: Cle, options: typeof LANGUES_BOT) => (
    <>
      <Txt v="label">{t(titre)}</Txt>
      <Choix
        titre={t(titre)}
        valeur={reglages[cle] ?? ''}
        options={options}
        onChange={(v) => changer(cle, v || null)}
      />
    </>
  );
  const salons = reglages.salons.map(({ id: v, nom }) => ({ v, label: `#${nom}` }));
  return (
    <Card style={styles.carte}>
      <Etiquette>{sujet}</Etiquette>
      {discord ? (
        <>
          {choix('gestion', 'pt.site.salonGestion', [{ v: '', label: '—' }, ...salons])}
          {choix('kpi', 'pt.site.salonKpi', [{ v: '', label: t('pt.site.memeSalon') }, ...salons])}
          <Txt v="caption">{t('pt.site.aideSalons')}</Txt>
          {choix('langue', 'pt.site.langueBot', LANGUES_BOT)}
        </>
      ) : (
        <Txt v="small" c="dim">
          {t(botDispo ? 'gest.activite.relier' : 'bot.site.indisponible')}
        </Txt>
      )}
      <Txt v="label">{t('pt.site.saison')}</Txt>
      <Rang>
        <ChoixDate
          effacable
          titre={t('pt.site.saison')}
          valeur={reglages.saisonDebut}
          onChange={(jour) => changer('saisonDebut', jour)}
        />
        <Resultat de={issue} />
      </Rang>
    </Card>
  );
}

const styles = StyleSheet.create({ carte: { gap: 10 } });
