import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useChargement } from '@/core/useChargement';
import { useT } from '@/i18n/intl';
import { partagerFichier } from '@/platform/fichier';
import { Txt, toast } from '@/ui';
import { Rang } from '@/ui/Rang';
import { type AllianceGeree, langueDates } from '../alliance';
import { lireParametresBot, type ParametresBot } from '../bot/parametres';
import type { ContenuOnglet, EntreesOnglet, Ligne } from '../onglets';
import { Attente } from '../parts/Attente';
import { Bouton } from '../parts/Bouton';
import { Choix } from '../parts/Choix';
import { ChoixDate } from '../parts/ChoixDate';
import { PuceGestion } from '../parts/PuceGestion';
import { Resultat } from '../parts/Resultat';
import type { Journee } from '../pointage/useJournee';
import { charger } from '../requetes';
import { useAction } from '../useAction';
import { type BilanKpi, lireBilan, PERIODES, type Periode } from './bilan';
import { fichierDuBilan } from './export';
import { Chiffres } from './parts/Chiffres';
import { EnteteReponses } from './parts/EnteteReponses';
import { LigneActivite, LigneKpi } from './parts/Lignes';

type Entrees = EntreesOnglet & { peutEcrire: boolean; pointage: Pick<Journee, 'attendre'> };

function lignesDe(bilan: BilanKpi | undefined, rep: AllianceGeree, langue: string): Ligne[] {
  const { membres, plansSuivis } = rep;
  const { compare } = new Intl.Collator(langue);
  const interroges = membres
    .filter(({ statut }) => plansSuivis > 0 && statut !== 'parti')
    .sort((a, b) => (a.activite?.reponses ?? 0) - (b.activite?.reponses ?? 0) || compare(a.pseudo, b.pseudo));
  return [
    ...(bilan?.membres ?? []).map((m) => ({ cle: `kpi-${m.id}`, rendu: () => <LigneKpi m={m} /> })),
    { cle: 'reponses', rendu: () => <EnteteReponses rep={rep} /> },
    ...interroges.map((m) => ({
      cle: `act-${m.id}`,
      rendu: () => <LigneActivite m={m} plansSuivis={plansSuivis} />,
    })),
  ];
}

/** The figures tab. The service computes them; the tab chooses the period, and passes the report on. */
export function useKpi({ gestion, actif, tour, peutEcrire, pointage }: Entrees): ContenuOnglet {
  const { t, locale } = useT();
  const { rep } = gestion;
  const { id, discord } = rep.alliance;
  const [periode, setPeriode] = useState<Periode>('semaine');
  const [bornes, setBornes] = useState<{ debut: string; fin: string } | null>(null);
  const [salons, setSalons] = useState<ParametresBot['salons']>([]);
  const [salon, setSalon] = useState('');
  const { occupe, issue, oublier, agir } = useAction(gestion, {
    ouvert: actif,
    sujet: t('pt.partager'),
    refus: { salon: 'pt.ouPartager' },
  });

  const selecteur = `?kpi=${periode}${bornes ? `&debut=${bornes.debut}&fin=${bornes.fin}` : ''}`;
  const lecture = useChargement(actif ? `${id} ${tour} ${selecteur}` : null, () =>
    charger(id, selecteur, lireBilan),
  );
  const { valeur: bilan, recharger } = lecture;
  const { attendre } = pointage;
  // Opened while the attendance is being recorded, the figures would stay at what had arrived
  useEffect(() => {
    if (actif) attendre().then((attendu) => (attendu ? recharger() : undefined));
  }, [actif, attendre, recharger]);
  useChargement(actif && discord ? `${id}` : null, async (signal) => {
    const parametres = await charger(id, '?salons=1', lireParametresBot);
    if (signal.aborted) return;
    setSalons(parametres.salons);
    setSalon(parametres.kpi ?? parametres.gestion ?? '');
  });
  const lignes = useMemo(() => lignesDe(bilan, rep, langueDates(locale)), [bilan, rep, locale]);

  const partager = ({ debut, fin }: BilanKpi) =>
    agir({ action: 'partager', type: periode, debut, fin, salon: salon || null }, () => t('pt.site.partage'));

  function exporter(de: BilanKpi) {
    const fichier = fichierDuBilan(de, t);
    partagerFichier(fichier, fichier.nom).catch(() => toast(t('plans.erreur'), 'erreur'));
  }

  const { debut, fin } = bornes ?? bilan ?? {};
  const partageable = discord && peutEcrire;
  // Without a configured channel the field mustn't show the first one as if it were chosen
  const options = [
    ...(salon ? [] : [{ v: '', label: t('pt.ouPartager') }]),
    ...salons.map(({ id: v, nom }) => ({ v, label: `#${nom}` })),
  ];
  return {
    lignes,
    avant: (
      <View style={styles.avant}>
        <Rang>
          {PERIODES.map((genre) => (
            <PuceGestion
              key={genre}
              label={t(`pt.site.p.${genre}`)}
              on={genre === periode && !bornes}
              onPress={() => {
                oublier();
                setPeriode(genre);
                setBornes(null);
              }}
            />
          ))}
        </Rang>
        <Rang>
          <ChoixDate
            valeur={debut ?? null}
            onChange={(jour) => jour && setBornes({ debut: jour, fin: fin ?? jour })}
            style={styles.date}
          />
          <Txt c="dim">→</Txt>
          <ChoixDate
            valeur={fin ?? null}
            onChange={(jour) => jour && setBornes({ debut: debut ?? jour, fin: jour })}
            style={styles.date}
          />
        </Rang>
        {bilan ? (
          <>
            <Chiffres bilan={bilan} />
            {partageable && salons.length > 0 && (
              <Choix titre={t('pt.ouPartager')} valeur={salon} options={options} onChange={setSalon} />
            )}
            <Rang>
              {partageable && (
                <Bouton
                  ton="discord"
                  label={`📤 ${t('pt.partager')}`}
                  occupe={occupe}
                  onPress={() => partager(bilan)}
                />
              )}
              <Bouton
                prudent
                ton="contour"
                label={`⬇️ ${t('pt.site.exporter')}`}
                onPress={() => exporter(bilan)}
              />
            </Rang>
            <Resultat de={issue} />
          </>
        ) : (
          <Attente de={lecture} />
        )}
      </View>
    ),
  };
}

const styles = StyleSheet.create({ avant: { gap: 10 }, date: { flex: 1 } });
