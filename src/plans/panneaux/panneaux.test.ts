import { type AllianceServeur, JOUEURS_MAX } from '@/servers/alliances';
import { DEPART, type Etabli } from '../edition';
import { basculerMembre, supprimerEquipe } from '../equipes';
import type { EquipePlan } from '../modele';
import { ordre, plan } from '../plan.jest';
import { aLHeure, auJour, decaler } from '../temps';
import { creerRegistre } from './joueurs';
import { grouperPresences } from './presences';

const equipe = (id: string, membres: string[], chef?: string): EquipePlan => ({
  id,
  al: 7,
  nom: id,
  joueurs: '',
  membres,
  chef,
});

describe('teams', () => {
  const etabli = (...equipes: EquipePlan[]): Etabli => ({
    ...DEPART,
    p: plan({ equipes, els: [ordre({ eq: ['a', 'b'] })] }),
    edit: true,
    geo: null,
  });

  test('a leader who is moved leaves their team without one', () => {
    const { p } = basculerMembre(
      etabli(equipe('a', ['Bob', 'Gil'], 'Bob'), equipe('b', ['Zed'])),
      'b',
      'Bob',
    );
    expect(p?.equipes).toEqual([equipe('a', ['Gil']), equipe('b', ['Zed', 'Bob'])]);
  });

  test('a full team takes nobody from another', () => {
    const pleine = equipe(
      'b',
      Array.from({ length: 60 }, (_, i) => `j${i}`),
    );
    expect(basculerMembre(etabli(equipe('a', ['Bob']), pleine), 'b', 'Bob')).toEqual({ limite: { n: 60 } });
  });

  test('a team that is removed leaves its orders', () => {
    const { p } = supprimerEquipe(etabli(equipe('a', []), equipe('b', [])), 'a');
    expect([p?.equipes.length, p?.els[0]?.eq]).toEqual([1, ['b']]);
  });
});

describe("an alliance's players", () => {
  function ouvrir(joueurs: string[]) {
    const service = { joueurs, lisible: true };
    const inscrire = creerRegistre({
      relire: async () => (service.lisible ? [{ id: 7, joueurs: service.joueurs } as AllianceServeur] : null),
      async ecrire(_, liste) {
        await new Promise(setImmediate);
        service.joueurs = liste;
        return 'pris';
      },
    });
    return {
      service,
      changer: (nom: string, entre = true) => inscrire({ alliance: 7, noms: nom.split(' '), entre }),
    };
  }

  test('quick changes are all made, to the list as others have left it', async () => {
    const { service, changer } = ouvrir(['Bob', 'Cleo']);
    await Promise.all([changer('Gil'), changer('Bob', false), changer('CLEO Zed')]);
    expect(service.joueurs).toEqual(['Cleo', 'Gil', 'Zed']);
  });

  test("a list that can't be read, or that is full, isn't written", async () => {
    const { service, changer } = ouvrir(Array.from({ length: JOUEURS_MAX }, (_, i) => `j${i}`));
    expect(await changer('Gil')).toBe('refuse');
    service.lisible = false;
    expect(await changer('j0', false)).toBe('perdu');
    expect(service.joueurs).toHaveLength(JOUEURS_MAX);
  });
});

test('an answer counts under the first team of its player, whatever the capitals or the word', () => {
  const presences = [
    { nom: 'BOB', statut: 'ok' },
    { nom: 'Gil', statut: 'maybe' },
    { nom: 'Zed', statut: 'non' },
  ];
  const equipes = [equipe('a', ['Ana', 'Bob', 'Cleo', 'Gil'], 'Cleo'), equipe('b', ['Bob']), equipe('c', [])];
  expect(grouperPresences(presences, equipes)).toEqual([
    { q: equipes[0], reponses: presences.slice(0, 2), muets: ['Cleo', 'Ana'] },
    { q: null, reponses: presences.slice(2), muets: [] },
  ]);
});

test("a plan's day and hour change each without the other", () => {
  const at = '2026-12-31T09:30:00.000Z';
  expect([decaler(at, 1), aLHeure(at, '18:45'), auJour(null, '2027-02-01')]).toEqual([
    '2027-01-01T09:30:00.000Z',
    '2026-12-31T18:45:00.000Z',
    '2027-02-01T20:00:00.000Z',
  ]);
});
