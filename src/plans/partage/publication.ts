import { lignesDesEchecs, lireCompteRendu } from '@/alliance/bot/compteRendu';
import { tenter } from '@/core/api';
import { PATIENCE_ENVOI } from '@/core/delai';
import { champs } from '@/core/lecture';
import { couper } from '@/core/texte';
import { joindreFichier } from '@/platform/fichier';
import type { AllianceServeur } from '@/servers/alliances';
import type { Traduire } from '../ordres';
import { enFichier, type ImagePlan } from './images';
import { LIMITE_DISCORD } from './texteDiscord';

/** Where the bot sends: to the channel, to each member their orders, to the teams' leaders. */
export type Envoi = { salon: boolean; prives: boolean; chefs: boolean };

type Publication = {
  compte: string;
  alliance: AllianceServeur;
  texte: string;
  images: ImagePlan[];
  envoi: Envoi;
  /** Minutes before the battle, with commas; "0" for none. */
  rappels: string;
};

const DANS_LE_SALON = ['carte', 'ordres', 'equipes'] as const;

/** Through the alliance's bot when it has one, else to its webhook. Fails when a picture can't be attached. */
export async function envoyerPlan(code: string, publication: Publication) {
  const { compte, alliance, texte, images, envoi, rappels } = publication;
  const body = new FormData();
  body.append('alliance', String(alliance.id));
  body.append('content', couper(texte, LIMITE_DISCORD));
  const jointes = DANS_LE_SALON.flatMap((cle) => images.filter((image) => image.cle === cle));
  for (const [rang, image] of jointes.entries()) await joindreFichier(body, `f${rang + 1}`, enFichier(image));
  if (alliance.bot) {
    body.append('rappels', rappels);
    for (const [cible, voulue] of Object.entries(envoi)) body.append(cible, voulue ? '1' : '0');
  }
  return tenter(`/api/plans/${code}/${alliance.bot ? 'bot' : 'discord'}`, {
    body,
    compte,
    octets: jointes.reduce((total, { b64 }) => total + b64.length, 0),
    patience: PATIENCE_ENVOI,
  });
}

/** Whom the bot has reached privately and whom not, from its answer. */
export const compteRenduDe = (reponse: unknown, t: Traduire) =>
  Object.entries(champs(champs(reponse).cr))
    .map(([cible, valeur]) => {
      const cr = lireCompteRendu(valeur);
      const envoyes = t(cible === 'chefs' ? 'plans.bot.crChefs' : 'plans.bot.crMembres', {
        n: cr.envoyes.length,
      });
      return [`📨 ${envoyes}`, ...lignesDesEchecs(cr, t)].join('\n');
    })
    .join('\n\n');
