import { type AccesSalons, type CleSalon, salonsMarques } from '@/alliance/bot/salons';
import type { SalonVoulu } from '../chat/bot';
import { estLa, type Fiche } from './fiches';
import { type Gestion, type Lien, salonParmi } from './gestion';

// Who gets into the bot's own channels.

export const pointe = ({ pointeur, charges }: Fiche) => pointeur || charges.includes('pointeur');

/** The roles of the bot's channels that a member is owed. */
export const rolesDAcces = ({ acces }: Lien, fiche: Fiche) =>
  acces?.attribuer && estLa(fiche)
    ? [...acces.alliance, ...(fiche.rang === 'member' ? [] : acces.staff)]
    : [];

/** Beside its roles, a channel lets in by name those who check in, or whose duty may see the figures. */
export function salonVoulu(
  { alliance }: Gestion,
  acces: AccesSalons,
  cle: CleSalon,
  fiches: Fiche[],
): SalonVoulu {
  const { nom, voir, ecrit } = acces.salons[cle];
  const invite = (fiche: Fiche) =>
    cle === 'bilans'
      ? fiche.charges.some((charge) => alliance.kpi_charges.includes(charge))
      : cle === 'pointage' && pointe(fiche);
  const invites = fiches
    .filter((fiche) => estLa(fiche) && invite(fiche))
    .flatMap(({ usager }) => usager ?? []);
  return {
    nom,
    categorie: acces.categorie,
    lecteurs:
      voir === 'tous' ? null : [...(voir === 'alliance' ? acces.alliance : []), ...acces.staff, ...invites],
    auteurs: ecrit === 'staff' ? acces.staff : null,
  };
}

/** After a change of duties. It makes no channel. */
export async function tenirSalons(gestion: Gestion, lien: Lien, fiches: Fiche[]) {
  const { acces, bot, chat } = lien;
  if (!acces) return;
  for (const cle of salonsMarques(acces)) {
    const salon = salonParmi(lien, lien.salons[cle]);
    if (salon) await bot.poserSalon(chat.id, salonVoulu(gestion, acces, cle, fiches), salon.id);
  }
}
