import { champs, nombre, type Objet, objet, objets, parmi, texte, textes } from '@/core/lecture';
import { couper } from '@/core/texte';

export const CLES_SALON = ['guide', 'plans', 'pointage', 'bilans'] as const;
export type CleSalon = (typeof CLES_SALON)[number];

export const GROUPES = ['alliance', 'staff'] as const;
export type Groupe = (typeof GROUPES)[number];

export const LECTEURS = ['alliance', 'staff', 'tous'] as const;
export const AUTEURS = ['staff', 'voient'] as const;

export const NOM_SALON_MAX = 90;

export type AccesSalon = {
  creer: boolean;
  nom: string;
  voir: (typeof LECTEURS)[number];
  ecrit: (typeof AUTEURS)[number];
};

/** The bot's channels as a leader wants them; `alliance` and `staff` are ids of chat roles. */
export type AccesSalons = {
  categorie: string;
  salons: Record<CleSalon, AccesSalon>;
  alliance: string[];
  staff: string[];
  /** The bot gives these roles to the linked members. */
  attribuer: boolean;
};

/** The set-up being edited, as it is sent. */
export type Montage = AccesSalons & { creerRoles: Record<Groupe, boolean> };

export type RoleDiscord = { id: string; nom: string; couleur: string | null };

export type ConfigSalons = {
  relie: boolean;
  acces: AccesSalons;
  droits: boolean;
  reinviter: string;
  existants: Partial<Record<CleSalon, { dansGroupe: boolean; nom: string }>>;
  guild: string;
  relies: { membres: number; tous: number; staff: number; pointeurs: number };
  roles: RoleDiscord[];
  tag: string;
};

export type ResultatSalons = {
  salons: { id: string; nom: string; cree: boolean }[];
  attribues?: { donnes: number; deja: number; absents: number };
};

export const parSalon = <T>(de: (cle: CleSalon) => T) =>
  Object.fromEntries(CLES_SALON.map((cle) => [cle, de(cle)])) as Record<CleSalon, T>;

/** What can't be read gives the narrowest access. */
export const lireAcces = (acces: Objet): AccesSalons => ({
  categorie: couper(texte(acces.categorie), NOM_SALON_MAX),
  salons: parSalon((cle) => {
    const salon = champs(champs(acces.salons)[cle]);
    return {
      creer: salon.creer === true,
      nom: couper(texte(salon.nom), NOM_SALON_MAX),
      voir: parmi(LECTEURS, salon.voir) ?? 'staff',
      ecrit: parmi(AUTEURS, salon.ecrit) ?? 'staff',
    };
  }),
  alliance: textes(acces.alliance),
  staff: textes(acces.staff),
  attribuer: Boolean(acces.attribuer),
});

export const lireRolesDiscord = (roles: unknown): RoleDiscord[] =>
  objets(roles, (role) => ({
    id: texte(role.id),
    nom: texte(role.nom),
    couleur: texte(role.couleur) || null,
  }));

export function lireConfigSalons(d: unknown): ConfigSalons | null {
  if (!objet(d)) return null;
  const relies = champs(d.relies);
  return {
    relie: d.relie === true && objet(d.acces),
    acces: lireAcces(champs(d.acces)),
    droits: d.droits === true,
    reinviter: texte(d.reinviter),
    existants: parSalon((cle) => {
      const salon = champs(d.existants)[cle];
      return objet(salon) ? { dansGroupe: salon.dansGroupe === true, nom: texte(salon.nom) } : undefined;
    }),
    guild: texte(d.guild),
    relies: {
      membres: nombre(relies.membres),
      tous: nombre(relies.tous),
      staff: nombre(relies.staff),
      pointeurs: nombre(relies.pointeurs),
    },
    roles: lireRolesDiscord(d.roles),
    tag: texte(d.tag),
  };
}

export const lireResultatSalons = ({ salons, attribues }: Objet): ResultatSalons => ({
  salons: objets(salons, (salon) => ({
    id: texte(salon.id),
    nom: texte(salon.nom),
    cree: salon.cree === true,
  })),
  attribues: objet(attribues)
    ? { donnes: nombre(attribues.donnes), deja: nombre(attribues.deja), absents: nombre(attribues.absents) }
    : undefined,
});

/** A name as the chat service writes its channels. */
export const nomDeSalon = (nom: string) =>
  couper(
    nom
      .toLowerCase()
      .replace(/[^\p{L}\p{N}_ -]/gu, '')
      .trim()
      .replace(/[ _-]+/g, '-'),
    NOM_SALON_MAX,
  );

/** A group without a role gets one made. */
export const montageDe = (acces: AccesSalons): Montage => ({
  ...acces,
  creerRoles: { alliance: acces.alliance.length === 0, staff: acces.staff.length === 0 },
});

export const salonsMarques = ({ salons }: AccesSalons) => CLES_SALON.filter((cle) => salons[cle].creer);

/** Nobody would see a channel that is for the alliance. */
export const roleManquant = (montage: Montage) =>
  salonsMarques(montage).some((cle) => montage.salons[cle].voir === 'alliance') &&
  montage.alliance.length === 0 &&
  !montage.creerRoles.alliance;
