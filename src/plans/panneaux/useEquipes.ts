import { useEffect, useMemo, useRef, useState } from 'react';
import { lireRolesDiscord, type RoleDiscord } from '@/alliance/bot/salons';
import { appel } from '@/core/api';
import { champs } from '@/core/lecture';
import { ajouterEquipe, basculerMembre, majEquipe, supprimerEquipe } from '../equipes';
import type { Lecture } from '../listes';
import { nouvelId } from '../modele';
import type { useEdition } from '../useEdition';

/** The chat roles of these alliances. Each is asked once: a failure leaves it without roles. */
function useRoles(alliances: number[]) {
  const [roles, setRoles] = useState<Record<number, RoleDiscord[]>>({});
  const demandees = useRef(new Set<number>());
  useEffect(() => {
    for (const id of alliances) {
      if (demandees.current.has(id)) continue;
      demandees.current.add(id);
      appel(`/api/discord/alliance?alliance=${id}`).then((reponse) => {
        const lus = lireRolesDiscord(champs(reponse).roles);
        setRoles((avant) => ({ ...avant, [id]: lus }));
      });
    }
  }, [alliances]);
  return roles;
}

export function useEquipes(
  { p, alliances, t }: Pick<Lecture, 'p' | 'alliances' | 't'>,
  { lier, edit, equipesOuvertes }: ReturnType<typeof useEdition>,
) {
  const [equipeNeuve, setEquipeNeuve] = useState<string | null>(null);
  const avecBot = alliances.filter(({ id, bot }) => bot && p.alliances.includes(id)).map(({ id }) => id);
  return {
    equipeNeuve,
    roles: useRoles(edit && equipesOuvertes ? avecBot : []),
    ajouterEquipe(al: number, attacher = false) {
      const id = nouvelId();
      if (lier(ajouterEquipe)({ id, al, alliances, t }, attacher)) setEquipeNeuve(id);
    },
    ...useMemo(
      () => ({
        majEquipe: lier(majEquipe),
        supprimerEquipe: lier(supprimerEquipe),
        basculerMembre: lier(basculerMembre),
      }),
      [lier],
    ),
  };
}
