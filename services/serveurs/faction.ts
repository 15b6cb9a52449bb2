import { couper } from '@/core/texte';
import { type Demande, enregistrement, type Famille, json, type Services, texte } from '../echange';
import { egaux, hacher } from '../hosted/auth/jetons';
import { compter, tenirCadence } from './cadence';
import { refuser } from './droits';

// Four digits are soon guessed. Callers have no account and addresses are cheap, so all share one count; and a
// right code doesn't clear it, or an ally could go on guessing the members'.
const ESSAIS = { fois: 5, minutes: 15 };
const CANDIDATURES = { fois: 30, minutes: 60 };
const FAUX = 'code de faction';

type Verdict =
  | { ok: true; tier: 'member' | 'ally' }
  | { ok: false; remaining: number }
  | { ok: false; locked: true; wait: number };

function verifier({ corps }: Demande, { base, reglages }: Services) {
  const saisi = hacher(texte(enregistrement(corps).code));
  const est = (code: string | null) => egaux(saisi, code ?? '');
  const tier = est(reglages.codeMembre) ? 'member' : est(reglages.codeAllie) ? 'ally' : null;
  return base.transaction(async (sql): Promise<Verdict> => {
    if ((await compter(sql, FAUX)).fois < ESSAIS.fois) {
      if (tier) return { ok: true, tier };
      await tenirCadence(sql, FAUX, ESSAIS);
    }
    const { fois, attente } = await compter(sql, FAUX);
    return fois < ESSAIS.fois
      ? { ok: false, remaining: ESSAIS.fois - fois }
      : { ok: false, locked: true, wait: attente };
  });
}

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
    const corps = enregistrement(demande.corps);
    const pseudo = ligne(texte(corps.pseudo), 40);
    if (!pseudo) throw refuser(400, 'pseudo');
    await services.base.transaction((sql) => tenirCadence(sql, 'candidature de faction', CANDIDATURES));
    const champs = ['power', 'days', 'hoursLocal', 'tzOffset', 'hoursUtc', 'playstyles', 'note'];
    const parti = await services.courrier.envoyer({
      a: services.reglages.contact,
      sujet: `${pseudo} joins the faction's Discord as ${verdict.tier === 'ally' ? 'an ally' : 'a member'}`,
      texte:
        verdict.tier === 'ally'
          ? ''
          : champs.map((champ) => `${champ}: ${ligne(corps[champ], 300)}`).join('\n'),
    });
    if (!parti) throw refuser(502, 'courrier');
    return json({ link: services.reglages.invitation });
  },
};
