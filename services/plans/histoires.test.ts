import type { ReponseApi } from '@/core/api';
import { type CorpsPlan, creerDocument, type DocumentPlan } from '@/plans/document';
import { creerEditeur } from '@/plans/editeur';
import type { ContenuPlan } from '@/plans/modele';
import { nettoyerContenu } from '@/plans/nettoyage';
import { creerHorloge, plan, repondre } from '@/plans/plan.jest';
import { juger } from './version';

const HISTOIRES = 400;

function hasardDe(graine: number) {
  let etat = graine * 2654435761;
  return () => {
    etat = (Math.imul(etat, 1664525) + 1013904223) >>> 0;
    return etat / 2 ** 32;
  };
}

const ids = (contenu: ContenuPlan | null) => contenu?.els.map(({ id }) => id) ?? [];

/**
 * Editors draw on one plan while requests and answers are slow, get lost, or arrive after they were given up.
 * An order may only go by a player's choice in the conflict banner.
 */
async function jouer(graine: number, noms: string[]) {
  const hasard = hasardDe(graine);
  const horloge = creerHorloge();
  let stocke = plan();
  let tempete = true;
  const dessines = new Set<string>();
  const sacrifies = new Set<string>();
  /** Those who have chosen their own version and wait for the answer. */
  const imposent = new Set<string>();
  let conflits = 0;

  function enregistrer(nom: string, corps: CorpsPlan) {
    const contenu = nettoyerContenu(corps);
    const tampon = juger(stocke, contenu, corps, horloge.maintenant());
    if (tampon === 'conflit') return repondre(409, { par: stocke.parQui });
    if (tampon !== 'pareil') stocke = { ...stocke, ...contenu, updated: tampon.toISOString(), parQui: nom };
    return repondre(200, { updated: stocke.updated });
  }

  function trajet() {
    const sort = tempete ? hasard() : 1;
    return { perdu: sort < 0.15, duree: hasard() * (sort < 0.25 ? 40_000 : sort < 0.5 ? 4000 : 200) };
  }
  const reseau = (traiter: () => ReponseApi) =>
    new Promise<ReponseApi>((fini) => {
      const [aller, retour] = [trajet(), trajet()];
      horloge.differer(() => {
        const reponse = aller.perdu ? repondre(0) : traiter();
        horloge.differer(() => fini(retour.perdu ? repondre(0) : reponse), retour.duree);
      }, aller.duree);
    });

  const editeurs = noms.map((nom) => {
    const document: DocumentPlan = creerDocument({
      lire: () =>
        reseau(() => {
          if (imposent.has(nom))
            for (const id of ids(stocke)) if (!ids(document.lire().p).includes(id)) sacrifies.add(id);
          return repondre(200, { plan: stocke, peutModifier: true });
        }),
      ecrire: (corps) => reseau(() => enregistrer(nom, corps)),
      differer: horloge.differer,
    });
    const { operations } = creerEditeur(document, { geo: () => null, sentir() {} });
    document.montrer(true);
    document.charger();
    return { nom, document, operations };
  });

  function trancher({ nom, document }: (typeof editeurs)[number]) {
    conflits++;
    if (hasard() < 0.5) {
      imposent.add(nom);
      return void document.enregistrer(true).then(() => imposent.delete(nom));
    }
    // Only what the services don't hold is given up
    for (const id of ids(document.lire().p)) if (!ids(stocke).includes(id)) sacrifies.add(id);
    document.charger(true);
  }

  for (let tour = 0; tour < 40; tour++) {
    const editeur = editeurs[Math.floor(hasard() * editeurs.length)] as (typeof editeurs)[number];
    const { document, operations } = editeur;
    const geste = hasard();
    if (document.lire().conflit && geste < 0.6) trancher(editeur);
    else if (geste < 0.7) operations.toucher(1 + Math.floor(hasard() * 50));
    else if (geste < 0.9) document.montrer(hasard() < 0.6);
    else document.charger();
    for (const id of ids(document.lire().p)) dessines.add(id);
    await horloge.avancer(hasard() * (hasard() < 0.7 ? 2500 : 45_000));
  }

  tempete = false;
  for (const { document, operations } of editeurs) {
    operations.annulerTrace();
    document.montrer(true);
    if (!document.lire().p) document.charger();
  }
  for (let tour = 0; tour < 4; tour++) {
    await horloge.avancer(90_000);
    for (const editeur of editeurs) if (editeur.document.lire().conflit) trancher(editeur);
  }

  return {
    perdus: [...dessines].filter((id) => !ids(stocke).includes(id) && !sacrifies.has(id)),
    enRetard: editeurs.some(
      ({ document }) => document.nonEnvoye() || `${ids(document.lire().p)}` !== `${ids(stocke)}`,
    ),
    conflits,
    gardes: stocke.els.length,
  };
}

test('two editors on a bad network lose no order without choosing to, and end with the same plan', async () => {
  let [conflits, gardes] = [0, 0];
  for (let graine = 1; graine <= HISTOIRES; graine++) {
    const fin = await jouer(graine, ['Ana', 'Bob']);
    expect({ graine, ...fin }).toMatchObject({ graine, perdus: [], enRetard: false });
    conflits += fin.conflits;
    gardes += fin.gardes;
  }
  // The histories did something
  expect(Math.min(conflits, gardes)).toBeGreaterThan(HISTOIRES);
});

test('an editor alone is never in conflict with themselves', async () => {
  for (let graine = 1; graine <= HISTOIRES; graine++)
    expect({ graine, ...(await jouer(graine, ['Ana'])) }).toMatchObject({
      graine,
      perdus: [],
      enRetard: false,
      conflits: 0,
    });
});
