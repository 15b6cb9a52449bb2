import { norm } from '@/alliance/membres';
import { codeDuPointage, type PointageMembre, pointageDuCode } from '@/alliance/pointage/jour';
import { tenirCadence } from '../serveurs/cadence';
import { refuser } from '../serveurs/droits';
import { bilanDe, texteDuBilan } from './bilans';
import { estLa, exigerFiche, fichesDe } from './fiches';
import { type Corps, exigerJour, exigerLien, type Gestion, salonParmi } from './gestion';
import { aujourdhui, lireJours, lirePlan, lireReponses, plansProches, retenirReponses } from './journees';

/** Far more than a leader records in a day. Every day of any year can be recorded: one account could fill the database. */
const ECRITS = { fois: 10_000, minutes: 24 * 60 };

const limiter = ({ sql, compte }: Gestion) => tenirCadence(sql, `pointages ${compte}`, ECRITS);

export async function lirePointage(gestion: Gestion, { pointage: demande }: Corps) {
  const jour = exigerJour(demande || aujourdhui());
  const { journees, batailles } = await lireJours(gestion, jour, jour);
  const [journee] = journees;
  const bataille = batailles.get(jour) ?? { plan: null, jour };
  const reponses = await lireReponses(gestion, bataille);
  const { rows } = await gestion.sql.query<PointageMembre & { membre: number }>(
    `select membre, teleporte, participation, absence, par
     from site.pointages join site.membres on id = membre where alliance = $1 and jour = $2`,
    [gestion.alliance.id, jour],
  );
  const pointages = new Map(rows.map(({ membre, ...pointage }) => [membre, pointage]));
  const fiches = (await fichesDe(gestion)).filter((fiche) => estLa(fiche) || pointages.has(fiche.id));
  const noms = fiches.map(({ pseudo }) => norm(pseudo));
  return {
    jour,
    lignes: fiches.map(({ id, pseudo, groupe }) => ({
      id,
      pseudo,
      groupe,
      pointage: pointages.get(id) ?? null,
    })),
    plan: await lirePlan(gestion, bataille.plan),
    planChoisi: journee?.choisi ? (journee.plan ?? '-') : null,
    plansProches: await plansProches(gestion, jour),
    suggestions: Object.fromEntries(
      fiches.flatMap(({ id }, i) => {
        const nom = noms[i] ?? '';
        // Two names that read alike would share one answer
        const dit = reponses.get(id);
        return dit && noms.indexOf(nom) === noms.lastIndexOf(nom) ? [[nom, dit]] : [];
      }),
    ),
    formulaire: { valide_at: journee?.valide_at ?? null, valide_par: journee?.valide_par ?? null },
  };
}

/**
 * What a tap makes of a member's day: the leader's screen may have been read an hour ago. With `siVide` it fills only
 * what nobody has recorded. Once another leader has changed what its sender knew, `avant`, it changes only the part
 * that was touched. Without `avant` it gives the whole record.
 */
function apresTape(
  tenu: PointageMembre | null,
  voulu: PointageMembre | null,
  { avant, touche, siVide }: Corps,
): PointageMembre | null {
  const code = codeDuPointage(tenu);
  if (siVide === true && tenu) return tenu;
  if (typeof avant !== 'string' || avant === code) return voulu;
  if (!voulu) return touche === code ? null : tenu;
  if (touche === 'teleporte') return { ...voulu, participation: tenu?.participation ?? voulu.participation };
  if (touche === 'participation') return { ...voulu, teleporte: tenu?.teleporte ?? voulu.teleporte };
  return voulu;
}

export async function pointer(gestion: Gestion, corps: Corps) {
  const { jour, membre, valeur } = corps;
  const cle = [(await exigerFiche(gestion, membre)).id, exigerJour(jour)];
  const voulu = typeof valeur === 'string' ? pointageDuCode(valeur, gestion.pseudo) : null;
  if (!voulu && valeur !== '') throw refuser(400, 'valeur');
  const { rows } = await gestion.sql.query<PointageMembre>(
    'select teleporte, participation, absence, par from site.pointages where membre = $1 and jour = $2',
    cle,
  );
  const tenu = rows[0] ?? null;
  const pointage = apresTape(tenu, voulu, corps);
  if (pointage === tenu) return { pointage };
  await limiter(gestion);
  await gestion.sql.query('delete from site.pointages where membre = $1 and jour = $2', cle);
  if (pointage) {
    const { teleporte, participation, absence, par } = pointage;
    await gestion.sql.query('insert into site.pointages values ($1, $2, $3, $4, $5, $6)', [
      ...cle,
      teleporte,
      participation,
      absence,
      par,
    ]);
  }
  return { pointage };
}

export async function planPointage(gestion: Gestion, corps: Corps) {
  const { sql, alliance } = gestion;
  const jour = exigerJour(corps.jour);
  const code = typeof corps.plan === 'string' && corps.plan !== '-' ? corps.plan : null;
  const { rows } = await sql.query(
    'select from site.plans where id = $1 and $2 = any(alliances) and at is not null',
    [code, alliance.id],
  );
  if (code !== null && rows.length === 0) throw refuser(404, 'plan');
  await limiter(gestion);
  await sql.query(
    `insert into site.journees (alliance, jour, choisi, plan) values ($1, $2, $3, $4)
     on conflict (alliance, jour) do update set choisi = $3, plan = $4`,
    [alliance.id, jour, typeof corps.plan === 'string', code],
  );
}

/** From then on the day has the plan and the answers that it has now, until a leader links another or validates again. */
export async function valider(gestion: Gestion, corps: Corps) {
  const { sql, alliance, pseudo, lien } = gestion;
  const jour = exigerJour(corps.jour);
  await limiter(gestion);
  const plan = await retenirReponses(gestion, jour);
  await sql.query(
    `insert into site.journees as j (alliance, jour, valide_at, valide_par, choisi, plan)
     values ($1, $2, now(), $3, $4::text is not null, $4)
     on conflict (alliance, jour) do update set valide_at = now(), valide_par = $3,
       choisi = j.choisi or excluded.choisi, plan = excluded.plan`,
    [alliance.id, jour, pseudo, plan],
  );
  const salon = lien && salonParmi(lien, lien.salon_gestion);
  if (!salon) return { poste: false };
  const bilan = await bilanDe(gestion, { debut: jour, fin: jour });
  await lien.bot.poster(salon.id, { texte: texteDuBilan(gestion, bilan) });
}

/** Calls for the day's attendance, with the way to its form. */
export async function proposer(gestion: Gestion, corps: Corps) {
  const { alliance, origine, t } = gestion;
  const lien = exigerLien(gestion);
  const salon = salonParmi(lien, lien.salon_gestion, lien.salon_plans);
  if (!salon) throw refuser(409, 'salon');
  const { jour, lignes, plan } = await lirePointage(gestion, { pointage: corps.jour });
  const texte = [
    `📋 **[${alliance.tag}] ${t('gest.onglet.pointage')} · ${jour}**`,
    ...(plan ? [`🗺️ ${t('pt.planDuJour')} · ${plan.title || t('plans.sansTitre')}`] : []),
    `${lignes.filter(({ pointage }) => pointage).length}/${lignes.length} ${t('pt.pointes')}`,
    `${origine}/alliance/${alliance.id}?onglet=pointage&jour=${jour}`,
  ].join('\n');
  await lien.bot.poster(salon.id, { texte });
}
