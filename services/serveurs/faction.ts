import { champs } from '@/core/lecture';
import { couper } from '@/core/texte';
import type { Sql } from '../base';
import { type Demande, type Famille, json, Refus, type Services, texteRogne } from '../echange';
import { egaux, hacher } from '../hosted/auth/jetons';
import { compter, empreinte, tenirCadence } from './cadence';
import { refuser } from './droits';

// Four digits are soon guessed. Each address has its own count, so that one caller can't lock the others out; and
// as addresses are cheap, all share a higher one. A right code clears neither, or an ally could go
// on guessing the members'.
const ESSAIS = { fois: 5, minutes: 15 };
const ESSAIS_DE_TOUS = { fois: 100, minutes: 60 };
const FAUX = 'code de faction';

type Rang = 'member' | 'ally';

type Verdict =
  { ok: true; tier: Rang } | { ok: false; remaining: number } | { ok: false; locked: true; wait: number };

/** What a wrong code is told: the tries that are left, or the wait once either count is full. */
async function refusPour(sql: Sql, cle: string): Promise<Verdict> {
  const [siens, tous] = [await compter(sql, cle), await compter(sql, FAUX)];
  const comptes = [
    { reste: ESSAIS.fois - siens.fois, attente: siens.attente },
    { reste: ESSAIS_DE_TOUS.fois - tous.fois, attente: tous.attente },
  ];
  const attentes = comptes.filter(({ reste }) => reste <= 0).map(({ attente }) => attente);
  return attentes.length > 0
    ? { ok: false, locked: true, wait: Math.max(...attentes) }
    : { ok: false, remaining: Math.min(...comptes.map(({ reste }) => reste)) };
}

function verifier({ corps, adresse }: Demande, { base, reglages, secret }: Services) {
  const saisi = hacher(texteRogne(champs(corps).code));
  const est = (code: string | null) => egaux(saisi, code ?? '');
  const tier = est(reglages.codeMembre) ? 'member' : est(reglages.codeAllie) ? 'ally' : null;
  // By address even with a token: each new account would bring new tries
  const cle = `${FAUX} ${empreinte(adresse, secret)}`;
  return base.transaction(async (sql): Promise<Verdict> => {
    const refus = await refusPour(sql, cle);
    if ('locked' in refus) return refus;
    if (tier) return { ok: true, tier };
    await tenirCadence(sql, cle, ESSAIS);
    await tenirCadence(sql, FAUX, ESSAIS_DE_TOUS);
    return refusPour(sql, cle);
  });
}

/** How many mails an hour applications make for each address, and in all. Allies' cost members none. */
const MAILS: Record<Rang, { fois: number; enTout: number }> = {
  member: { fois: 30, enTout: 100 },
  ally: { fois: 5, enTout: 30 },
};

/** Counts a mail about an application, or refuses when too many have gone. */
const tenirMails = (rang: Rang, { adresse }: Demande, { base, secret }: Services) =>
  base.transaction(async (sql) => {
    const { fois, enTout } = MAILS[rang];
    const cle = `candidature de faction ${rang}`;
    await tenirCadence(sql, `${cle} ${empreinte(adresse, secret)}`, { fois, minutes: 60 });
    await tenirCadence(sql, cle, { fois: enTout, minutes: 60 });
  });

/** A value or a list of the form, on one line of the mail. */
const ligne = (valeur: unknown, limite: number) =>
  couper(
    [valeur]
      .flat()
      .filter((v) => typeof v === 'string' || typeof v === 'number')
      .join(' ')
      .replace(/\s+/g, ' '),
    limite,
  );

/** The door to one faction's Discord. */
export const faction: Famille = {
  'POST /api/faction/unlock': async (demande, services) => json(await verifier(demande, services)),

  'POST /api/faction/join': async (demande, services) => {
    const verdict = await verifier(demande, services);
    if (!verdict.ok) throw 'locked' in verdict ? refuser(429, 'cadence') : refuser(403, 'code');
    const corps = champs(demande.corps);
    const pseudo = ligne(texteRogne(corps.pseudo), 40);
    if (!pseudo) throw refuser(400, 'pseudo');
    const lien = json({ link: services.reglages.invitation });
    try {
      await tenirMails(verdict.tier, demande, services);
    } catch (erreur) {
      // An ally's mail says only that they came. Without a member's, all that they wrote would be lost
      if (verdict.tier === 'ally' && erreur instanceof Refus) return lien;
      throw erreur;
    }
    const rubriques = ['power', 'days', 'hoursLocal', 'tzOffset', 'hoursUtc', 'playstyles', 'note'];
    const parti = await services.courrier.envoyer({
      a: services.reglages.contact,
      sujet: `${pseudo} joins the faction's Discord as ${verdict.tier === 'ally' ? 'an ally' : 'a member'}`,
      citation:
        verdict.tier === 'ally'
          ? ''
          : rubriques.map((champ) => `${champ}: ${ligne(corps[champ], 300)}`).join('\n'),
    });
    if (!parti) throw refuser(502, 'courrier');
    return lien;
  },
};
