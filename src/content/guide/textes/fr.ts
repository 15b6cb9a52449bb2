/*
 * Supplies the French text of a game guide as one constant object, with no logic of its own.
 * Categories hold objectives, objectives hold levers, and two objectives add a question whose
 * options carry their own levers. Strings tie the parts together: a lever's source is a key of
 * SOURCE_META, an objective's terms are keys of GLOSSARY, and a situation's step points to a
 * category slug plus an objective slug. Place names and four recurring levers are constants
 * declared before the object, because its literal reads them while the module loads. The type-only
 * import disappears at build time, so the module needs nothing from '../guide' at run time.
 */
import type { GuideData, GuideLever } from '../guide';

/** The places of the game that several levers name. */
const OU = {
  armee: "Constructeur d'armée",
  centre: "Constructeur d'armée (position Centre)",
  tactiques: 'Forteresse › Tactiques de guerre',
  infrastructure: 'Forteresse › Infrastructure',
  soins: 'Forteresse › Soins de dragon',
  carte: 'Carte du monde',
  rappel: 'À retenir',
  precieuses: 'Reliques précieuses',
  reliques: 'Reliques du dragon',
  experience: 'Combat / viande',
  alliance: 'Alliance',
  habitudes: 'Habitudes du dragon',
  attaque: "Tactique d'attaque",
  achats: 'Coffres / Marché / Boutique',
  ecloserie: "Coffres d'écloserie / Marché",
  marche: 'Marché',
};

// the levers that serve several objectives
const ETOILES: GuideLever = {
  name: 'Gagner une étoile',
  source: 'etoiles',
  effect:
    "Chaque étoile augmente les quatre stats du dragon et les troupes qu'il emmène. Elle se paie avec ses propres reliques et te reste d'un règne à l'autre.",
  where: OU.reliques,
  kind: 'direct',
};
/**
 * Placed by reference in three objectives (frapper-plus-fort, frapper-en-premier and globalement),
 * so one edit here changes all three and the wording has to suit each of them. The level 16
 * threshold is also written by hand in the lever « Choisir le Centre en premier », in the third
 * step of the situation ecrase and in the glossary entry centre; a new threshold must be carried
 * to those places too. The plus-de-troupes objective has its own lever with the same source,
 * because there the text speaks only of troop capacity.
 */
const NIVEAU: GuideLever = {
  name: 'Monter le niveau du dragon',
  source: 'niveau',
  effect:
    "Le niveau fait grandir les stats et la capacité de troupes, et il se gagne en jouant. Amène d'abord ton dragon du Centre au niveau 16 : sa capacité d'avant-garde ne marche pas avant.",
  where: OU.experience,
  kind: 'direct',
};
/**
 * Shared by frapper-plus-fort and globalement. This is where the size of the bonus, +20 %, is
 * stated; the glossary entry affinite says only that red lowers stats by as much as green raises
 * them, so with this figure a stat of 100 reads as 120 in green and 80 in red. Changing the number
 * here therefore changes what that entry implies. Objectives that need a narrower message, such as
 * the tank in tenir-plus-longtemps or the dragon lists for each troop, write their own lever with
 * the same source instead of reusing this one.
 */
const AFFINITE: GuideLever = {
  name: 'Jouer en affinité VERTE',
  source: 'affinite',
  effect:
    'Un dragon qui mène une troupe verte pour lui gagne +20 % de stats, sans rien dépenser. Cherche la troupe qui met tes trois dragons en vert.',
  where: OU.armee,
  kind: 'direct',
};
/**
 * Shared by frapper-plus-fort, tenir-plus-longtemps and globalement, which is why the text names
 * damage, defence and stats together: cutting one would leave an objective without its reason for
 * listing it. Unlike the other three shared levers, its kind is 'bonus', matching the small gains
 * it describes. The promise that ranks last forever has a counterpart in the duree category: ranks
 * are kept, but the Niveau de Maison restarts with each reign, so a rank already bought waits
 * again until its group is reached. Keep those texts in agreement with this one.
 */
const PRECIEUSES: GuideLever = {
  name: 'Faire grandir tes reliques précieuses',
  source: 'heirloom',
  effect:
    "L'arbre Croissance de dragon ajoute de petits bonus de dégâts, de défense et de stats. Ses rangs sont acquis pour toujours, mais chacun attend que ton Niveau de Maison atteigne son groupe.",
  where: OU.precieuses,
  kind: 'bonus',
};

/**
 * Slugs and keys act as identifiers, while labels are display text. Renaming a slug means updating
 * each step that targets it: { cat: 'combats', obj: 'bonne-armee' } finds the category first, then
 * the objective inside it. Objective slugs may repeat a glossary or source key, as etoiles does,
 * since each is looked up in its own set. Some where texts quote a label, such as 'Voir « Frapper
 * plus fort »', and go stale if that label changes. Intros that announce a count, such as three
 * priorities, must match the levers below them. Double asterisks mark bold and appear only in
 * intros.
 */
const guide: GuideData = {
  GUIDE: [
    {
      slug: 'debuter',
      label: 'Je débute',
      icon: '🧭',
      blurb: 'Les bases, les priorités, les pièges.',
      accent: '#7C6A4E',
      objectives: [
        {
          slug: 'le-jeu',
          label: 'Comprendre la logique du jeu',
          intro:
            '**Pourquoi lire ceci :** presque toutes tes décisions découlent de trois idées. Un combat se gagne à la **préparation**, et un compte se bâtit sur ce qui est **permanent**.',
          terms: ['etoiles', 'attrition'],
          levers: [
            {
              name: 'Tout se décide AVANT le combat',
              source: 'base',
              effect:
                "Une armée, c'est 3 dragons et un seul type de troupe. Le combat se déroule tout seul, en 10 manches au plus : ton rôle est de choisir les dragons, leur place et leur troupe.",
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Les étoiles restent, les niveaux repartent',
              source: 'base',
              effect:
                "Un règne dure environ 8 semaines, puis les niveaux, les recherches et la Forteresse repartent du début. Tu gardes tes dragons, leurs étoiles et leurs habitudes : c'est là que ton compte grandit.",
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: "Un défenseur s'use",
              source: 'base',
              effect:
                'Un défenseur ne récupère pas ses troupes entre deux attaques. Une cible trop forte pour une armée peut donc tomber à la suivante. Contre un joueur, enchaîne vite : il peut appeler des renforts.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'par-ou-commencer',
          label: 'Savoir par où commencer',
          intro:
            "**Tes premiers jours** tiennent en trois priorités. Tant qu'elles avancent, le reste peut attendre.",
          levers: [
            {
              name: 'Suivre la campagne',
              source: 'base',
              effect:
                "Ses objectifs te disent quoi faire ensuite et te récompensent de l'avoir fait. C'est aussi elle qui relève le niveau maximum de tes dragons : la laisser de côté, c'est les bloquer.",
              where: 'Campagne',
              kind: 'direct',
            },
            {
              name: 'Bâtir UNE bonne armée',
              source: 'compo',
              effect:
                "Choisis trois dragons verts pour la même troupe et sers-les en premier : viande, troupes, recherches. Une armée solide prend des tuiles que trois armées moyennes paieraient très cher. Tes autres dragons peuvent déjà s'occuper des petites.",
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: "Ne jamais laisser la Forteresse à l'arrêt",
              source: 'amelioration',
              effect:
                'Ses paliers ouvrent les bâtiments et les recherches, et la campagne demande le palier 10 avant la fin du règne. Garde tes bâtisseurs occupés, et lance le chantier le plus long avant de te déconnecter.',
              where: 'Forteresse',
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'erreurs',
          label: 'Éviter les erreurs de débutant',
          intro: '**Trois pièges** coûtent des semaines aux nouveaux joueurs. Les éviter ne coûte rien.',
          levers: [
            {
              name: 'Ne pas monter tous tes dragons à la fois',
              source: 'base',
              effect:
                'Un dragon qui reste dans la fosse ne gagne aucun combat. Réserve ta viande, tes Marques et tes Noyaux à ceux qui ont une place dans une armée.',
              where: 'Fosse à Dragons',
              kind: 'direct',
            },
            {
              name: 'Ne pas te fier au seul chiffre de puissance',
              source: 'affinite',
              effect:
                "La puissance ne compte ni l'affinité, ni le placement, ni l'entente entre les dragons. Regarde les couleurs avant le chiffre : un dragon neutre laisse passer le bonus qu'un dragon vert aurait pris.",
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Ne rien dépenser sans savoir pour qui',
              source: 'base',
              effect:
                "Ouvrir un coffre reste un tirage au sort. Décide d'abord quel dragon tu veux renforcer, puis regarde quel coffre ou quelle offre contient ses reliques.",
              where: OU.achats,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'combats',
      label: 'Gagner mes combats',
      icon: '⚔️',
      blurb: 'Dégâts, survie, composition.',
      accent: '#A8503A',
      objectives: [
        {
          slug: 'frapper-plus-fort',
          label: 'Frapper plus fort',
          intro:
            "**Pourquoi :** sans vainqueur après 10 manches, le combat s'enlise et ne rapporte aucun butin. Tes dégâts viennent de tes dragons, mais aussi de leur **type de troupe** :",
          terms: ['affinite', 'force', 'intelligence', 'instinct', 'centre'],
          tags: ['dégâts', 'puissance', 'attaque', 'type de troupe', 'affinité'],
          levers: [
            {
              name: 'Améliorer les dégâts de TA troupe',
              source: 'amelioration',
              effect:
                "Chaque troupe a sa propre recherche de dégâts, qui sert à toutes les armées de ce type. Pousse à fond celle que tu joues plutôt qu'un peu des quatre.",
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Améliorer la stat qui frappe',
              source: 'amelioration',
              effect:
                "La Force porte les dégâts physiques, l'Instinct les dégâts tactiques, l'Intelligence le feu. Lis l'Ordre de ton meilleur attaquant, puis monte sa stat et les dégâts de sa race.",
              where: OU.soins,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
            AFFINITE,
            {
              name: 'Monter les habitudes offensives',
              source: 'habitudes',
              effect:
                "Commence par le dragon qui inflige le plus de dégâts dans tes rapports de combat. Lis l'effet avant de payer : un bonus de feu ne sert à rien à un dragon qui frappe en physique.",
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: "Viser l'habitude qui renforce l'Ordre",
              source: 'habitudes',
              effect:
                "L'habitude de set, souvent la cinquième, améliore l'Ordre du dragon. Celle de Nébula, par exemple, s'ouvre à 10★ : c'est un projet de long terme, à réserver à un dragon que tu garderas.",
              where: 'Habitudes + Ordre du dragon',
              kind: 'direct',
            },
            {
              name: 'Préférer les habitudes qui servent le trio',
              source: 'habitudes',
              effect:
                "Une habitude qui renforce les alliés ou affaiblit l'ennemi profite à plusieurs attaquants. Cherche-les sur tes trois dragons, à commencer par celui du Centre.",
              where: 'Habitudes des trois dragons',
              kind: 'direct',
            },
            PRECIEUSES,
            {
              name: 'Contrer une troupe que tu as VUE',
              source: 'tactique',
              effect:
                "La cavalerie bat les boucliers, qui battent les archers, qui battent les piquiers, qui battent la cavalerie. Le gain est plus petit que celui d'une affinité verte : ne sacrifie pas tes verts pour contrer.",
              where: "Espionnage + Constructeur d'armée",
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Quelle troupe joues-tu ?',
            options: [
              {
                slug: 'piquier',
                label: 'Piquiers',
                intro: 'Voici ce qui fait frapper plus fort une armée de **piquiers** :',
                levers: [
                  {
                    name: 'Améliorer les dégâts des piquiers',
                    source: 'amelioration',
                    effect:
                      "Monte « Dégâts des piquiers » avant les dégâts des autres troupes. Tes piquiers ont l'avantage sur la cavalerie et craignent les archers.",
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Aligner des dragons VERTS en piquiers',
                    source: 'affinite',
                    effect:
                      'Chez les légendaires, par exemple : Syrax, Caraxes, Grenat, Venator ou Vermithor. Chez les épiques : Rhysarion, Vaeldra ou Tessarion. Chez les rares : Jagadrix ou Bevlorin.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'arc',
                label: 'Archers',
                intro: "Voici ce qui fait frapper plus fort une armée d'**archers** :",
                levers: [
                  {
                    name: 'Améliorer les dégâts des archers',
                    source: 'amelioration',
                    effect:
                      "Monte « Dégâts des archers » avant les dégâts des autres troupes. Tes archers ont l'avantage sur les piquiers et craignent les boucliers.",
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Aligner des dragons VERTS en archers',
                    source: 'affinite',
                    effect:
                      'Chez les légendaires, par exemple : Vhagar, Syrax, Fumée-des-Mers, Grenat ou Danselune. Chez les épiques : Daemoros, Tashix ou Zivern. Chez les rares : Solstryker, Antarès ou Arrax.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'cavalerie',
                label: 'Cavalerie',
                intro: 'Voici ce qui fait frapper plus fort une armée de **cavalerie** :',
                levers: [
                  {
                    name: 'Améliorer les dégâts de la cavalerie',
                    source: 'amelioration',
                    effect:
                      "Monte « Dégâts de la cavalerie » avant les dégâts des autres troupes. Ta cavalerie a l'avantage sur les boucliers et craint les piquiers.",
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Aligner des dragons VERTS en cavalerie',
                    source: 'affinite',
                    effect:
                      'Chez les légendaires, par exemple : Caraxes, Kalspire, Malachite, Fumée-des-Mers ou Meleys. Chez les épiques : Vermax, Feskar ou Sonumbra. Chez les rares : Opale, Tonnerre ou Arulix.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bouclier',
                label: 'Boucliers',
                intro: 'Voici ce qui fait frapper plus fort une armée de **boucliers** :',
                levers: [
                  {
                    name: 'Améliorer les dégâts des boucliers',
                    source: 'amelioration',
                    effect:
                      "Monte « Dégâts des porteurs de bouclier » avant les dégâts des autres troupes. Tes boucliers ont l'avantage sur les archers et craignent la cavalerie.",
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Aligner des dragons VERTS en boucliers',
                    source: 'affinite',
                    effect:
                      'Chez les légendaires, par exemple : Vhagar, Kalspire, Malachite, Venator ou Vermithor. Chez les épiques : Vermax, Rhysarion ou Velar. Chez les rares : Fendombre, Vespérale ou Nyrena.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
            ],
          },
        },
        {
          slug: 'tenir-plus-longtemps',
          label: 'Tenir plus longtemps',
          intro:
            "**Pourquoi :** un dragon frappe avec les troupes qui lui restent, et se retire quand il n'en a plus. Mieux encaisser, c'est donc aussi frapper fort jusqu'au bout :",
          terms: ['instinct', 'intelligence', 'initiative', 'centre', 'aura'],
          tags: ['défense', 'survie', 'encaisser', 'réduction de dégâts', 'soin'],
          levers: [
            {
              name: 'Améliorer la défense de TA troupe',
              source: 'amelioration',
              effect:
                "Chaque troupe a sa recherche de défense, qui réduit les dégâts qu'elle subit. Monte celle de ton armée principale dès que sa rangée s'ouvre.",
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Améliorer la stat qui encaisse',
              source: 'amelioration',
              effect:
                "L'Instinct protège du physique, l'Intelligence du tactique, l'Initiative du feu. Repère dans tes rapports ce qui te fait le plus mal et monte la stat qui y répond.",
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Emmener un tank ou un soigneur',
              source: 'compo',
              effect:
                'Vhagar et Vaeldra attirent les attaques de base avec leur Provocation, ce qui épargne tes attaquants. Malachite et Bevlorin rendent des troupes à leurs alliés pendant le combat.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Choisir le Centre pour son aura',
              source: 'compo',
              effect:
                "L'aura du Centre couvre toute l'armée. Mets-y un dragon dont l'aura protège, et assez solide pour durer : les flancs ennemis se reportent sur lui quand leur ligne est vide.",
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Monter les habitudes défensives',
              source: 'habitudes',
              effect:
                "Cherche celles qui réduisent les dégâts subis ou rendent des troupes. Monte-les d'abord sur le dragon qui se retire le premier dans tes rapports.",
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Donner des étoiles au maillon faible',
              source: 'etoiles',
              effect:
                "Une étoile apporte à la fois des stats pour encaisser et des troupes pour durer. Les premières coûtent bien moins que les dernières : c'est sur un dragon en retard qu'une étoile revient le moins cher.",
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Mettre aussi ton tank en vert',
              source: 'affinite',
              effect:
                "L'affinité verte augmente aussi les stats qui défendent. Un tank neutre se prive de ce bonus alors que c'est lui qui prend les coups.",
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Partir avec des dragons pleins',
              source: 'compo',
              effect:
                'Les troupes sont la vie de ton armée. Remplis chaque dragon avant de partir, puis augmente sa capacité de troupes.',
              where: 'Voir « Agrandir mes armées »',
              kind: 'bonus',
            },
            {
              name: 'Perdre moins de troupes en PvE',
              source: 'amelioration',
              effect:
                '« Défense robuste » réduit les dégâts subis face aux ennemis du jeu (PvE). Elle économise des troupes chaque jour, mais ne fait rien contre un joueur.',
              where: OU.tactiques,
              kind: 'bonus',
            },
            {
              name: "Affaiblir l'ennemi avant son tour",
              source: 'tactique',
              effect:
                'Un ennemi qui a déjà perdu des troupes frappe moins fort. Agir avant lui réduit donc tes propres pertes.',
              where: 'Voir « Frapper en premier »',
              kind: 'bonus',
            },
            PRECIEUSES,
          ],
        },
        {
          slug: 'frapper-en-premier',
          label: 'Frapper en premier',
          intro:
            "**Pourquoi :** les dragons agissent par ordre d'Initiative, et cet ordre est recalculé à chaque manche. Celui qui passe devant entame l'ennemi avant d'en recevoir les coups.",
          terms: ['initiative'],
          tags: ['initiative', 'vitesse', 'premier'],
          levers: [
            {
              name: "Améliorer l'Initiative de tous tes dragons",
              source: 'amelioration',
              effect:
                "« Première flamme » augmente l'Initiative de chacun de tes dragons. Tu gagnes deux fois, car cette stat protège aussi du feu.",
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: "Jouer sur l'ordre du tour",
              source: 'compo',
              effect:
                "Certains Ordres donnent Frappe Initiale à un allié, d'autres ralentissent l'ennemi. Syrax peut ainsi faire passer Caraxes devant, et renforcer son feu du même coup.",
              where: "Constructeur d'armée + Ordre du dragon",
              kind: 'direct',
            },
            {
              name: "Repérer les habitudes d'Initiative",
              source: 'habitudes',
              effect:
                "Lis les habitudes de ton trio : celles qui augmentent ton Initiative ou baissent celle d'en face peuvent inverser l'ordre. Vérifie ensuite dans un rapport qui agit le premier.",
              where: OU.habitudes,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
          ],
        },
        {
          slug: 'bonne-armee',
          label: 'Composer une bonne armée',
          intro:
            "**Pourquoi :** trois dragons qui s'entendent valent souvent mieux que tes trois plus gros chiffres de puissance. Et changer de composition ne demande aucune ressource rare.",
          terms: ['centre', 'affinite'],
          tags: ['armée', 'composition', 'centre', 'type de troupe'],
          levers: [
            {
              name: 'Partir de ton meilleur attaquant',
              source: 'compo',
              effect:
                "Bâtis l'armée autour de lui, et choisis les deux autres parmi tes dragons verts sur la même troupe que lui : toute l'armée mène le MÊME type de troupe.",
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Choisir le Centre en premier',
              source: 'compo',
              effect:
                "Son aura touche toute l'armée, et lui seul utilise sa capacité d'avant-garde, à partir du niveau 16. Choisis-le pour ce qu'il apporte aux deux autres.",
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Faire se répondre habitudes et Ordres',
              source: 'habitudes',
              effect:
                "Un dragon prépare, un autre en profite. Baisser l'Instinct ennemi aide tes dégâts physiques, baisser son Initiative aide ton feu : réunis des dragons qui tirent dans le même sens.",
              where: 'Habitudes + Ordre du dragon',
              kind: 'direct',
            },
            {
              name: 'Occuper le flanc que le Centre aide',
              source: 'compo',
              effect:
                "La capacité d'avant-garde aide aussi un flanc : le gauche avec un Guerrier ou une Sentinelle au Centre, le droit avec un Champion ou un Chasseur. Places-y le dragon qui en profite le plus.",
              where: OU.centre,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'cible-difficile',
          label: 'Battre une cible plus forte que moi',
          intro:
            "**Pourquoi :** tu n'as pas besoin de gagner le premier combat. Ce qui compte, c'est le total des troupes que tes attaques retirent au défenseur.",
          terms: ['attrition'],
          tags: ['défaite', 'vagues', 'usure', 'tuile'],
          levers: [
            {
              name: 'Attaquer par vagues',
              source: 'tactique',
              effect:
                "Envoie tes armées l'une après l'autre, la plus forte d'abord : chacune trouve le défenseur là où la précédente l'a laissé. Lis le premier rapport avant d'insister, et renonce si tu l'as à peine entamé. Ne traîne pas contre les dragons sauvages de la saison 4 : leurs troupes reviennent avec le temps.",
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Appeler ton alliance',
              source: 'tactique',
              effect:
                "Les vagues de tes alliés s'ajoutent aux tiennes. Donnez-vous une heure d'arrivée, et dites avant de partir qui doit finir la cible.",
              where: OU.alliance,
              kind: 'bonus',
            },
            {
              name: 'Revenir plus fort',
              source: 'etoiles',
              effect:
                "Si chaque vague te coûte bien plus qu'elle ne retire, la cible est trop haute pour aujourd'hui. Quelques niveaux ou une étoile te coûteront moins qu'une caserne vidée.",
              where: 'Voir « Rendre un dragon plus fort »',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'dragon-fort',
      label: 'Rendre un dragon plus fort',
      icon: '',
      blurb: 'Niveau, étoiles, habitudes.',
      accent: '#B0832F',
      objectives: [
        {
          slug: 'globalement',
          label: 'Faire progresser un dragon',
          intro:
            "**Pourquoi :** un dragon grandit de plusieurs façons, qui n'utilisent pas les mêmes ressources. Quand l'une bloque, avance sur une autre :",
          terms: ['etoiles', 'habitudes', 'affinite'],
          tags: ['évolution', 'puissance', 'dragon'],
          levers: [
            ETOILES,
            NIVEAU,
            {
              name: 'Monter ses habitudes',
              source: 'habitudes',
              effect:
                "Une habitude s'ouvre toutes les deux étoiles et monte jusqu'au niveau 5. Ces niveaux sont permanents : mets-les sur un dragon que tu joueras encore au prochain règne.",
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Améliorer sa race et ses stats',
              source: 'amelioration',
              effect:
                'Les recherches de stats profitent à tous tes dragons, celles de dégâts et de défense à une seule race. Pour les dégâts, commence par la race qui en inflige le plus dans tes armées.',
              where: OU.soins,
              kind: 'direct',
            },
            AFFINITE,
            PRECIEUSES,
          ],
        },
        {
          slug: 'niveau',
          label: 'Monter de niveau plus vite',
          intro:
            '**Pourquoi :** chaque règne remet tes dragons au niveau 1. Remonter vite te donne plus de stats et de troupes au moment où la carte est encore à prendre.',
          terms: [],
          tags: ['niveau', 'xp', 'viande'],
          levers: [
            {
              name: 'Enchaîner les combats gagnables',
              source: 'carte',
              effect:
                "Les tuiles, les bêtes et les dragons sauvages donnent de l'XP. Vise des cibles que tu bats avec peu de pertes : tu repars aussitôt au lieu de refaire tes troupes.",
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Donner la viande à ton armée principale',
              source: 'base',
              effect:
                "La viande fait monter un dragon tout de suite, sans combat, et elle est perdue à la fin du règne. S'il ne monte plus, c'est le plafond de la campagne : avance-la d'abord.",
              where: 'Viande + campagne',
              kind: 'direct',
            },
            {
              name: "Gagner plus d'XP par combat",
              source: 'amelioration',
              effect:
                "« Entraînement au combat » augmente l'XP que tes dragons gagnent en se battant. Plus tu la montes tôt dans le règne, plus elle a de combats pour rapporter.",
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'etoiles',
          label: 'Gagner des étoiles',
          intro:
            '**Pourquoi :** une étoile donne des stats et des troupes, et les rangs pairs ouvrent une habitude. Aucun changement de règne ne te la reprend.',
          terms: ['etoiles'],
          tags: ['étoiles', 'reliques', 'star rank'],
          levers: [
            {
              name: 'Réunir les reliques de CE dragon',
              source: 'etoiles',
              effect:
                "Chaque dragon a ses propres reliques, qui viennent des coffres, des événements, de la campagne et du marché. Le coût grimpe à chaque rang : quand tu as le choix, vise le dragon le plus proche d'un rang pair.",
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Dépenser la poussière',
              source: 'etoiles',
              effect:
                "Les reliques d'un dragon déjà à 10★ deviennent de la poussière. Elle se dépense au marché : regarde ce qu'il propose pour les dragons que tu joues.",
              where: OU.marche,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'habitudes',
          label: 'Monter les habitudes',
          intro:
            "**Pourquoi :** à étoiles égales, ce sont les habitudes qui séparent deux exemplaires du même dragon. Elles restent d'un règne à l'autre, donc chaque choix compte longtemps.",
          terms: ['habitudes'],
          tags: ['habitudes', 'noyaux', 'marques'],
          levers: [
            {
              name: 'Dépenser Marques et Noyaux au bon endroit',
              source: 'habitudes',
              effect:
                "Un niveau d'habitude coûte des Marques de la race du dragon et des Noyaux de sa rareté. Sers d'abord ton armée principale, en commençant par les effets qui jouent à chaque combat.",
              where: 'Habitudes du dragon (Marques + Noyaux)',
              kind: 'direct',
            },
            {
              name: "Ouvrir l'habitude suivante",
              source: 'etoiles',
              effect:
                'Les cinq habitudes se débloquent à 2★, 4★, 6★, 8★ et 10★. Lis la prochaine avant de vider tes Noyaux : elle mérite peut-être que tu les gardes.',
              where: 'Étoiles du dragon',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'stats',
          label: 'Comprendre les quatre stats',
          intro:
            "**Pourquoi :** chaque type de dégâts oppose une stat de l'attaquant à une stat de sa cible. Connaître ces trois duels t'évite de monter une stat que ton dragon n'utilise pas.",
          terms: ['force', 'instinct', 'intelligence', 'initiative'],
          tags: ['force', 'instinct', 'intelligence', 'initiative', 'stats'],
          levers: [
            {
              name: 'Force',
              source: 'base',
              effect:
                "Elle porte les dégâts physiques, contre l'Instinct de la cible, et ne protège de rien. C'est la stat des Guerriers.",
              where: 'Recherche Puissance de Valyria + étoiles/niveau',
              kind: 'direct',
            },
            {
              name: 'Instinct',
              source: 'base',
              effect:
                "Il porte les dégâts tactiques, contre l'Intelligence de la cible, et protège du physique. C'est la stat des Sentinelles.",
              where: 'Recherche Instinct de Conquérant + étoiles/niveau',
              kind: 'direct',
            },
            {
              name: 'Intelligence',
              source: 'base',
              effect:
                "Elle porte les dégâts de feu, contre l'Initiative de la cible, et protège du tactique. C'est la stat des Chasseurs.",
              where: 'Recherche Sagesse de Valyria + étoiles/niveau',
              kind: 'direct',
            },
            {
              name: 'Initiative',
              source: 'base',
              effect:
                'Elle décide qui agit le premier et protège du feu. Elle ne porte aucun type de dégâts, mais sert à tous les dragons.',
              where: 'Recherche Première flamme + étoiles/niveau',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'armees',
      label: 'Agrandir mes armées',
      icon: '📊',
      blurb: "Plus de troupes, plus d'armées.",
      accent: '#6E763F',
      objectives: [
        {
          slug: 'plus-de-troupes',
          label: 'Emmener plus de troupes',
          intro:
            "**Pourquoi :** les troupes sont à la fois les dégâts et la vie d'un dragon. Sa capacité de troupes grandit de trois façons :",
          terms: ['etoiles'],
          tags: ['troupes', 'capacité', "taille d'armée"],
          levers: [
            {
              name: "Agrandir tous tes dragons d'un coup",
              source: 'amelioration',
              effect:
                "« Armée du dragon » ajoute des troupes à chaque dragon, donc trois fois par armée. Elle revient quatre fois dans l'arbre : prends-la dès qu'elle s'ouvre.",
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: "Monter les trois dragons de l'armée",
              source: 'niveau',
              effect:
                'La capacité de troupes grandit avec le niveau de chaque dragon. Un retardataire en emmène moins, et sa ligne risque de céder la première.',
              where: OU.experience,
              kind: 'direct',
            },
            {
              name: 'Ajouter des troupes qui restent',
              source: 'etoiles',
              effect:
                'Chaque étoile augmente la capacité de troupes du dragon. Contrairement au niveau et aux recherches, ce gain est encore là au premier jour du règne suivant.',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Avoir de quoi les remplir',
              source: 'amelioration',
              effect:
                '« Caserne » agrandit ta réserve de troupes. Un dragon plus grand ne sert à rien si tu ne peux pas le remplir : garde de quoi refaire ton armée principale après une défaite.',
              where: OU.infrastructure,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'plus-d-armees',
          label: "Déployer plus d'armées",
          intro:
            "**Pourquoi :** une armée de plus, c'est une cible de plus en même temps, ou une vague de plus sur la même. Tes dragons de réserve gagnent enfin de l'XP au combat.",
          tags: ['slots', 'armées', 'extension'],
          levers: [
            {
              name: "Débloquer un emplacement d'armée",
              source: 'amelioration',
              effect:
                "Chaque niveau de la recherche « Extension d'armée » ouvre un emplacement, jusqu'à 5 armées. Prends le suivant dès que tu as trois dragons et des troupes à y mettre.",
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Donner un rôle à chaque armée',
              source: 'tactique',
              effect:
                'Un dragon ne sert que dans une armée : ne démonte pas la meilleure pour équilibrer les autres. Laisse-lui les combats durs, et confie aux suivantes les petites tuiles et les cibles déjà usées.',
              where: "Constructeur d'armée + Carte du monde",
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'plus-dragons',
      label: 'Avoir plus de dragons',
      icon: '✨',
      blurb: 'Coffres, reliques, cadeaux.',
      accent: '#7E6488',
      objectives: [
        {
          slug: 'obtenir',
          label: 'Obtenir de nouveaux dragons',
          intro:
            "**Pourquoi :** cinq armées demandent quinze dragons, et un dragon obtenu l'est pour toujours. Voici par où ils arrivent :",
          tags: ['obtenir', 'dragons', 'coffres', 'reliques'],
          levers: [
            {
              name: 'Ouvrir le coffre gratuit chaque jour',
              source: 'etoiles',
              effect:
                "Le coffre d'écloserie offre une ouverture par jour. Garde tes clés de verredragon pour un coffre d'événement dont un dragon vedette t'intéresse : il y tombe bien plus souvent.",
              where: 'Écloserie',
              kind: 'direct',
            },
            {
              name: "Réunir les reliques de l'éclosion",
              source: 'etoiles',
              effect:
                "Il faut 15 reliques d'un dragon pour le faire éclore. Regarde lesquels en sont tout près : quelques reliques peuvent t'apporter le troisième vert qui te manque.",
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Réclamer ce que le jeu te donne',
              source: 'base',
              effect:
                "La campagne et les événements donnent aussi des reliques. Lis leurs récompenses avant de t'y mettre, et pense à les réclamer.",
              where: 'Campagne / événements',
              kind: 'direct',
            },
            {
              name: 'Acheter, en sachant quoi',
              source: 'boutique',
              effect:
                "Certaines offres vendent un dragon légendaire, ou une étoile pour un dragon précis, mais rien ne t'oblige à acheter. Avant de payer, vérifie que le contenu est garanti et que ce dragon a une place dans tes armées.",
              where: OU.achats,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'gratuits',
          label: 'Récupérer les dragons offerts',
          intro:
            "**Pourquoi :** deux dragons ont été offerts en dehors des coffres. Tous deux sont verts en piquiers, ce qui fait un début d'armée.",
          tags: ['gratuit', 'vaeldra', 'dawnseeker', 'vuzo'],
          levers: [
            {
              name: 'Vaeldra, en liant ton compte',
              source: 'base',
              effect:
                "Ce Guerrier épique récompense la liaison d'un compte Vuzo Max, où passe Razu ve Dizan. Vérifie dans le jeu que l'offre court toujours. Si tu n'as pas de compte à lier, ses reliques tombent aussi dans le coffre d'écloserie.",
              where: 'Compte ↔ Vuzo Max',
              kind: 'direct',
            },
            {
              name: "Questeuse de l'Aube, cadeau du lancement",
              source: 'base',
              effect:
                "Cette Sentinelle rare était offerte aux joueurs préinscrits. Si tu as commencé plus tard, ses reliques tombent dans le coffre d'écloserie.",
              where: 'Préinscription / Écloserie',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'ressources',
      label: 'Avoir plus de ressources',
      icon: '💰',
      blurb: 'Production, stockage, or.',
      accent: '#4E7A52',
      objectives: [
        {
          slug: 'produire',
          label: 'Produire plus de ressources',
          intro:
            '**Pourquoi :** chantiers, recherches et troupes puisent dans les mêmes stocks. Repère la ressource qui te manque toujours en premier, et attaque-toi à celle-là :',
          tags: ['production', 'ressources', 'nourriture', 'bois', 'pierre', 'fer', 'farm'],
          levers: [
            {
              name: 'Monter la production tôt',
              source: 'amelioration',
              effect:
                "Grenier, Scierie, Carrière et Fonderie augmentent ta production par heure. Un niveau pris en début de règne rapporte pendant des semaines ; pris à la fin, il n'a plus le temps de se rembourser.",
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Prendre de meilleures tuiles',
              source: 'carte',
              effect:
                "Chaque tuile de ressource a un niveau et des défenseurs. À mesure que ton armée grandit, vise le plus haut niveau qu'elle bat sans grosses pertes.",
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Faire de la place',
              source: 'amelioration',
              effect:
                "Produire plus ne sert à rien si ton stock est déjà au plafond. Si tu le retrouves plein à chaque connexion, c'est le stockage qu'il faut monter.",
              where: 'Voir « Stocker plus, perdre moins »',
              kind: 'bonus',
            },
            {
              name: 'Ajouter une production permanente',
              source: 'heirloom',
              effect:
                "L'arbre Expansion de royaume augmente la production de bois, de pierre et de fer à partir du Niveau de Maison 12. Le gain par rang est petit, mais tu le retrouves à chaque règne.",
              where: OU.precieuses,
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Quelle ressource te manque ?',
            options: [
              {
                slug: 'nourriture',
                label: 'Nourriture',
                levers: [
                  {
                    name: 'Monter le Grenier',
                    source: 'amelioration',
                    effect:
                      "Chaque niveau de « Grenier » ajoute de la nourriture par heure. Les reliques précieuses n'en produisent pas : cette recherche compte d'autant plus.",
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Prendre des tuiles de nourriture',
                    source: 'carte',
                    effect:
                      'Cherche-les près de ta Forteresse. Des trajets courts te laissent en prendre davantage dans la journée.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bois',
                label: 'Bois',
                levers: [
                  {
                    name: 'Monter la Scierie',
                    source: 'amelioration',
                    effect:
                      'Chaque niveau de « Scierie » ajoute du bois par heure. Il en faut pour les paliers de la Forteresse : lis le coût du prochain pour savoir combien.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Prendre des tuiles de bois',
                    source: 'carte',
                    effect:
                      'Prends-les avant de manquer, pas le jour où un chantier attend. Commence par celles que ta deuxième armée peut battre seule.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'pierre',
                label: 'Pierre',
                levers: [
                  {
                    name: 'Monter la Carrière',
                    source: 'amelioration',
                    effect:
                      "Chaque niveau de « Carrière » ajoute de la pierre par heure. Si c'est elle qui retarde ton prochain palier de Forteresse, fais-la passer devant les trois autres.",
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Prendre des tuiles de pierre',
                    source: 'carte',
                    effect:
                      'Compte celles que tu tiens déjà. Un manque qui revient sans cesse vient souvent de tuiles prises au hasard.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'fer',
                label: 'Fer',
                levers: [
                  {
                    name: 'Monter la Fonderie',
                    source: 'amelioration',
                    effect:
                      'Chaque niveau de « Fonderie » ajoute du fer par heure. Les paliers de la Forteresse en demandent : monte cette recherche avant que le fer ne les bloque.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Prendre des tuiles de fer',
                    source: 'carte',
                    effect:
                      'Repère les plus hautes autour de toi et espionne leurs défenseurs. Une tuile trop forte pour une armée peut tomber en deux vagues.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
            ],
          },
        },
        {
          slug: 'stocker',
          label: 'Stocker plus, perdre moins',
          intro:
            "**Pourquoi :** un stock a un plafond, et il peut être pillé. Ce que tu perds ainsi, tu l'as produit pour rien.",
          tags: ['stockage', 'entrepôt', 'pillage'],
          levers: [
            {
              name: "Agrandir l'Entrepôt",
              source: 'amelioration',
              effect:
                "« Entrepôt » relève ton plafond de stockage et protège des ressources contre le pillage : lis dans le jeu combien. Monte-le assez pour qu'une nuit de production y tienne.",
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Dépenser AVANT de te déconnecter',
              source: 'tactique',
              effect:
                'Une ressource dépensée ne se pille pas. Lance un chantier, une recherche et des troupes avant de partir, et pense au bouclier de paix si la guerre approche.',
              where: 'Forteresse + Caserne',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'or',
          label: "Avoir plus d'or",
          intro:
            "**Pourquoi :** l'or ouvre des coffres, donc il devient des reliques et des étoiles qui restent. En avoir plus, c'est d'abord en perdre moins en route.",
          tags: ['or', 'gold', 'mercenaire'],
          levers: [
            {
              name: 'Tout réclamer, puis épargner',
              source: 'base',
              effect:
                "Cherche l'or dans les récompenses des quêtes, de la campagne et des événements. Évite de l'échanger au marché contre des ressources de base : tu peux les produire, et le règne suivant les efface.",
              where: 'Quêtes / événements / Marché',
              kind: 'direct',
            },
            {
              name: "Peser l'option Mercenaire",
              source: 'base',
              effect:
                "Elle te verse une prime d'or, une seule fois, mais le jeu tire ta faction au sort. Parles-en d'abord à ton alliance : tu risques de passer le règne dans un autre camp.",
              where: 'Choix de la faction',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'vitesse',
      label: 'Aller plus vite, payer moins',
      icon: '⏱️',
      blurb: 'Marches, entraînement, coûts.',
      accent: '#3F767C',
      objectives: [
        {
          slug: 'marche',
          label: 'Accélérer mes marches',
          intro:
            "**Pourquoi :** une armée en route ne gagne rien. Raccourcir ses trajets, c'est plus de combats par jour et des renforts qui arrivent à temps.",
          tags: ['marche', 'vitesse'],
          levers: [
            {
              name: 'Accélérer toutes tes armées',
              source: 'amelioration',
              effect:
                '« Marche rapide » augmente la vitesse de marche de toutes tes armées. Si tes cibles restent loin, rapproche plutôt ta Forteresse : tu peux la relocaliser tous les deux jours.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Renforcer une garnison plus vite',
              source: 'amelioration',
              effect:
                "« Changement de position rapide » amène tes renforts plus vite dans une garnison. Monte-la si tu défends souvent avec ton alliance ; pour farmer, elle ne t'apporte rien.",
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'entrainer',
          label: 'Entraîner mes troupes plus vite et moins cher',
          intro:
            '**Pourquoi :** chaque combat te coûte des troupes, donc du temps et des ressources. Dans une guerre longue, celui qui refait ses armées le plus vite garde le terrain.',
          tags: ['entraînement', 'troupes', 'coût', 'efficacité'],
          levers: [
            {
              name: "Raccourcir l'entraînement",
              source: 'amelioration',
              effect:
                "« Recrutement rapide » réduit le temps d'entraînement. C'est ta priorité si tes dragons attendent leurs troupes alors que tes stocks sont pleins.",
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Payer tes troupes moins cher',
              source: 'amelioration',
              effect:
                "« Marchandage de bannerets » réduit le coût d'entraînement. C'est ta priorité si l'entraînement s'arrête faute de ressources.",
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: "L'efficacité rapporte de moins en moins",
              source: 'base',
              effect:
                'Elle réduit coûts et durées, mais chaque point fait gagner un peu moins que le précédent. Compare le chiffre affiché avant et après un niveau pour savoir quand passer à autre chose.',
              where: 'Recherches + reliques précieuses',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'territoire',
      label: 'Prendre du territoire',
      icon: '🗺️',
      blurb: 'Tuiles, sièges du pouvoir, farm.',
      accent: '#8A5C3A',
      objectives: [
        {
          slug: 'prendre-point',
          label: 'Prendre une tuile ou un point',
          intro:
            '**Pourquoi :** une prise se fait en deux temps : battre les défenseurs, puis user la durabilité du lieu. Sur une grosse cible, confie chaque étape à une armée différente.',
          terms: ['attrition'],
          tags: ['tuile', 'point', 'vagues', 'usure'],
          levers: [
            {
              name: "Les défenseurs d'abord, les troupes de siège ENSUITE",
              source: 'tactique',
              effect:
                "Envoie tes armées de combat, par vagues s'il le faut. La troupe de siège vient après : elle use un lieu trois fois plus vite, mais elle est faible contre toutes les autres.",
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: "Envoyer l'armée qui convient",
              source: 'compo',
              effect:
                'Sous le niveau 10, la troupe qui défend une tuile est connue. Si tu as plusieurs bonnes armées, choisis celle qui la contre.',
              where: 'Voir « Composer une bonne armée »',
              kind: 'direct',
            },
            {
              name: 'Partager le travail',
              source: 'tactique',
              effect:
                "Contre une structure, c'est le nombre de troupes qui compte, pas le niveau des dragons. Les plus forts de l'alliance battent les défenseurs, et tous les autres peuvent apporter des troupes de siège.",
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'sieges',
          label: 'Prendre un siège du pouvoir',
          intro:
            '**Pourquoi :** les sièges du pouvoir, du niveau 1 au niveau 5, font le classement de ta faction. Port-Réal est le plus gros prix de la carte.',
          tags: ['siège', 'port-réal', 'faction'],
          levers: [
            {
              name: "Préparer tes dégâts à l'avance",
              source: 'amelioration',
              effect:
                "Il faut d'abord battre les armées en défense : les dégâts de ta troupe passent en premier. « Précision de siège » accélère ensuite le travail sur la structure.",
              where: 'Voir « Frapper plus fort »',
              kind: 'direct',
            },
            {
              name: 'Y aller ensemble, et rester',
              source: 'tactique',
              effect:
                "Fixez une heure, rapprochez vos Forteresses et faites arriver les vagues groupées. Prévoyez la garnison avant l'assaut : un siège du pouvoir pris doit encore être tenu.",
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'farmer',
          label: 'Savoir où farmer',
          intro:
            '**Pourquoi :** toutes les cibles ne donnent pas la même chose. Pars de ce qui te manque, puis choisis la plus proche qui le donne.',
          tags: ['farm', 'xp', 'bêtes', 'chevaliers'],
          levers: [
            {
              name: "Bêtes et tuiles pour l'XP",
              source: 'carte',
              effect:
                "Les bêtes et les dragons sauvages font monter tes dragons ; les tuiles y ajoutent des ressources. Si tes combats s'enlisent, descends d'un niveau : un enlisement ne rapporte aucun butin.",
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Chevaliers errants pour les fragments runiques',
              source: 'carte',
              effect:
                'Eux seuls donnent ces fragments, qui paient des rangs de reliques précieuses. Ce que tu en tires te suit donc au règne suivant.',
              where: OU.carte,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'duree',
      label: 'Tenir dans la durée (saisons)',
      icon: '🗓️',
      blurb: 'Ce qui reste, où investir, avec qui jouer.',
      accent: '#5C6396',
      objectives: [
        {
          slug: 'reset',
          label: 'Préparer le changement de règne',
          intro:
            "**Pourquoi :** toutes les 8 semaines environ, une partie de ton compte repart du début. Savoir laquelle t'évite de payer cher ce qui va disparaître.",
          terms: ['etoiles'],
          tags: ['saison', 'reign', 'reset', 'permanent'],
          levers: [
            {
              name: 'Ce que tu GARDES',
              source: 'base',
              effect:
                "Tes dragons et tes œufs, leurs étoiles et leurs habitudes, les rangs de tes reliques précieuses et ton alliance. Pour l'or et les objets non dépensés, demande à un allié qui a déjà changé de règne.",
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Ce qui REPART du début',
              source: 'base',
              effect:
                "Le niveau des dragons, les recherches, les paliers de la Forteresse, le Niveau de Maison et ta faction. La viande et les ressources sont perdues : dépense-les tant qu'elles peuvent encore servir.",
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'investir',
          label: 'Investir pour les règnes suivants',
          intro:
            "**Pourquoi :** à chaque règne, tout le monde refait ses niveaux et ses recherches. L'écart durable entre deux comptes vient de ce qu'ils ont mis dans le permanent.",
          tags: ['investir', 'heirlooms', 'house level', 'priorité'],
          levers: [
            {
              name: 'Mettre le rare dans le permanent',
              source: 'base',
              effect:
                'Mets ton or, tes clés et tes Noyaux dans les étoiles et les habitudes de quelques dragons. Pour ce qui repart du début, contente-toi de ce que tu produis, surtout en fin de règne.',
              where: 'Étoiles + habitudes',
              kind: 'direct',
            },
            {
              name: 'Commencer par les premiers groupes',
              source: 'heirloom',
              effect:
                'Les rangs restent, mais leurs bonus attendent ton Niveau de Maison, qui repart du début. Un rang placé dans un groupe bas travaille donc plus longtemps à chaque règne.',
              where: OU.precieuses,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'factions',
          label: 'Choisir sa faction et son alliance',
          intro:
            '**Pourquoi :** ta faction change avec le règne, ton alliance te suit. Ce sont les joueurs autour de toi qui décident de ce que tu pourras prendre.',
          tags: ['faction', 'alliance', 'mercenaire'],
          levers: [
            {
              name: 'Choisir AVEC ton alliance',
              source: 'base',
              effect:
                "La faction se choisit au début du règne, et le jeu équilibre les camps. Mettez-vous d'accord avant, avec un second choix, et évitez l'option Mercenaire si vous voulez rester ensemble.",
              where: OU.alliance,
              kind: 'direct',
            },
            {
              name: 'Le bonus vient des capitales',
              source: 'base',
              effect:
                'Aucune faction ne donne de bonus par elle-même. Chaque capitale tenue en donne un, qui part avec elle : ne bâtis pas tes armées sur un bonus que tu peux perdre demain.',
              where: OU.rappel,
              kind: 'bonus',
            },
          ],
        },
      ],
    },
  ],
  SITUATIONS: [
    {
      slug: 'ecrase',
      label: 'Je me fais écraser en combat',
      icon: '😤',
      hook: 'Une série de défaites a souvent une cause simple. Vérifie dans cet ordre, du gratuit au plus coûteux :',
      steps: [
        {
          text: 'Reprends ta composition : trois dragons verts pour la même troupe, pleins de troupes, et un Centre choisi pour son aura.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Regarde ce que tu attaques. Une cible trop forte se prend en plusieurs vagues, ou plus tard.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
        {
          text: "Rattrape tes niveaux, en commençant par le Centre : sa capacité d'avant-garde attend le niveau 16.",
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
        {
          text: "Monte les habitudes déjà ouvertes de ces trois dragons, et d'aucun autre pour l'instant.",
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Concentre tes recherches sur les dégâts de la troupe que tu joues.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
      ],
      note: 'Change une seule chose à la fois et relis le rapport de combat. Tu sauras ce qui a marché.',
    },
    {
      slug: 'bloque',
      label: "Je n'avance plus…",
      icon: '🧱',
      hook: "Quand tout ralentit, c'est souvent qu'une seule chose retient le reste. Cherche laquelle :",
      steps: [
        {
          text: 'Ton armée est toujours en route ? Débloque une armée de plus pour mener deux choses de front.',
          to: { cat: 'armees', obj: 'plus-d-armees' },
        },
        {
          text: 'Tes chantiers attendent ? Trouve la ressource qui manque et renforce sa production.',
          to: { cat: 'ressources', obj: 'produire' },
        },
        {
          text: 'Les tuiles du niveau suivant te résistent ? Remets tous tes moyens sur tes trois meilleurs dragons.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
        {
          text: 'Tes dragons ne montent plus ? Ils sont sans doute au plafond : avance la campagne.',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
      ],
      note: "Certains objectifs de campagne dépendent de ton alliance ou de ta faction. Si c'est l'un d'eux qui bloque, demande où tes armées seraient utiles.",
    },
    {
      slug: 'rattraper',
      label: 'Rattraper les joueurs plus forts',
      icon: '📈',
      hook: 'Tu ne les rattraperas pas partout à la fois. Mais une armée bien choisie peut tenir son rang :',
      steps: [
        {
          text: 'Mets tes Marques et tes Noyaux sur trois dragons au lieu de quinze.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: "Spécialise-toi dans une troupe : tu n'as qu'une recherche de dégâts à pousser au lieu de quatre.",
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: "Garde ce qui est rare pour ce qui est permanent. C'est ainsi que l'écart se réduit d'un règne à l'autre.",
          to: { cat: 'duree', obj: 'investir' },
        },
        {
          text: 'En attendant, évite le duel : use les grosses armées par vagues, avec ton alliance.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
      ],
      note: 'Le prochain règne efface leur avance en niveaux et en recherches, pas en étoiles. Ses premiers jours sont ta meilleure occasion.',
    },
    {
      slug: 'quel-dragon',
      label: 'Quel dragon dois-je monter ?',
      icon: '',
      hook: "Le bon dragon est celui qui a une place dans ton armée. Pars donc de l'armée :",
      steps: [
        {
          text: 'Trouve la troupe pour laquelle tu as trois bons dragons verts, et choisis ton Centre parmi eux.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: "Il t'en manque un ? Choisis ta troupe sur la page ci-dessous : elle te cite des dragons verts de chaque rareté.",
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Dans ton trio, repère le dragon qui inflige le plus de dégâts, et la stat avec laquelle il frappe. Il passe en premier, avec le Centre.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: "Donne tes ressources à ce trio d'abord. Une deuxième armée peut déjà sortir avec les dragons qui restent.",
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
      ],
      note: "La rareté ne décide pas de tout : un épique bien étoilé peut faire mieux qu'un légendaire à peine éclos. Compare leurs stats et leurs troupes sur leurs fiches, dans le jeu.",
    },
    {
      slug: 'obtenir',
      label: 'Où trouver reliques, or et ressources ?',
      icon: '🎁',
      hook: 'Chaque chose a sa source, et toutes ont une voie gratuite. Va droit à celle qui te manque :',
      steps: [
        {
          text: 'Des reliques : les coffres, les événements, la campagne et le marché.',
          to: { cat: 'dragon-fort', obj: 'etoiles' },
        },
        {
          text: "Des dragons : leurs reliques les font éclore, et l'écloserie t'offre une ouverture par jour.",
          to: { cat: 'plus-dragons', obj: 'obtenir' },
        },
        {
          text: "De l'or : réclame toutes tes récompenses, et ne le dépense pas pour ce que tu peux produire.",
          to: { cat: 'ressources', obj: 'or' },
        },
        {
          text: 'De la nourriture, du bois, de la pierre, du fer : les recherches de production et les tuiles.',
          to: { cat: 'ressources', obj: 'produire' },
        },
      ],
    },
    {
      slug: 'comprendre',
      label: 'Je ne comprends pas le jeu',
      icon: '❓',
      hook: 'Le jeu montre beaucoup de chiffres, mais il repose sur peu de règles. Lis-les dans cet ordre :',
      steps: [
        {
          text: 'Commence par les trois idées qui expliquent presque tout.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Apprends quelle stat frappe et laquelle encaisse.',
          to: { cat: 'dragon-fort', obj: 'stats' },
        },
        {
          text: 'Vois comment trois dragons et une troupe font une armée.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: "Retiens ce qui reste à la fin d'un règne, avant de dépenser quoi que ce soit de rare.",
          to: { cat: 'duree', obj: 'reset' },
        },
        {
          text: "Un mot ou une règle t'échappe encore ? Cherche-le dans les réponses.",
          to: { href: '/savoir', label: 'Toutes les questions' },
        },
      ],
    },
    {
      slug: 'debute',
      label: 'Je débute',
      icon: '🆕',
      hook: 'Bienvenue à Westeros. Trois courtes lectures suffisent pour bien partir :',
      steps: [
        {
          text: "Comprends comment se gagne un combat, et ce que tu garderas d'un règne à l'autre.",
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Occupe-toi de trois choses : la campagne, une armée, ta Forteresse.',
          to: { cat: 'debuter', obj: 'par-ou-commencer' },
        },
        {
          text: 'Avant ta première grosse dépense, lis les pièges à éviter.',
          to: { cat: 'debuter', obj: 'erreurs' },
        },
      ],
    },
  ],
  GLOSSARY: {
    force: {
      term: 'La Force',
      what: "La stat des dégâts physiques. Elle se mesure à l'Instinct de la cible et ne sert qu'à attaquer.",
    },
    instinct: {
      term: "L'Instinct",
      what: "La stat des dégâts tactiques, mesurée à l'Intelligence de la cible. En défense, l'Instinct réduit les dégâts physiques.",
    },
    intelligence: {
      term: "L'Intelligence",
      what: "La stat des dégâts de feu, mesurée à l'Initiative de la cible. En défense, l'Intelligence réduit les dégâts tactiques.",
    },
    initiative: {
      term: "L'Initiative",
      what: "La stat qui fixe l'ordre d'action à chaque manche : la plus haute joue d'abord. Elle réduit aussi les dégâts de feu subis.",
    },
    affinite: {
      term: "L'affinité",
      what: "L'aisance d'un dragon avec un type de troupe, montrée en couleur quand tu composes l'armée. Verte, elle augmente ses stats ; rouge, elle les baisse d'autant ; neutre, elle ne change rien.",
    },
    etoiles: {
      term: 'Les étoiles (Star Rank)',
      what: "Le rang permanent d'un dragon, de 1 à 10, payé avec ses propres reliques. Chaque étoile ajoute des stats et des troupes, et une sur deux ouvre une habitude.",
    },
    habitudes: {
      term: 'Les habitudes',
      what: "Les cinq capacités qu'un dragon débloque avec ses étoiles, en plus de son Ordre. Chacune monte du niveau 1 au niveau 5 avec des Marques et des Noyaux, et ne redescend jamais.",
    },
    centre: {
      term: 'Le Centre',
      what: "La place du milieu, entre les deux flancs, que le jeu appelle « avant-garde ». Son dragon étend son aura à toute l'armée et, dès le niveau 16, active sa capacité d'avant-garde.",
    },
    aura: {
      term: 'Une aura',
      what: "Un effet qui se met en place à l'ouverture du combat, avant les premiers coups. Celle du dragon placé au Centre touche toute l'armée.",
    },
    attrition: {
      term: "L'usure (attrition)",
      what: "Les troupes qu'un défenseur perd ne reviennent pas entre deux attaques. Les « vagues » s'additionnent donc : une défaite peut préparer la victoire suivante.",
    },
  },
  SOURCE_META: {
    amelioration: { label: 'Améliorations', icon: '🔬' },
    etoiles: { label: 'Étoiles (reliques)', icon: '⭐' },
    habitudes: { label: 'Habitudes', icon: '🧬' },
    heirloom: { label: 'Reliques précieuses', icon: '🏛️' },
    affinite: { label: 'Affinité', icon: '🟢' },
    niveau: { label: 'Niveau', icon: '📈' },
    compo: { label: 'Composition', icon: '♟️' },
    carte: { label: 'Carte', icon: '🗺️' },
    boutique: { label: 'Boutique', icon: '🛒' },
    tactique: { label: 'Tactique', icon: '🎯' },
    base: { label: 'À retenir', icon: '📌' },
  },
};

/**
 * The default export is the only way into this module; the place names and shared levers stay
 * private and are reached through the object. A module is evaluated once, so importers receive the
 * same instance, and a shared lever is one object seen from several objectives: writing to ETOILES
 * through one list would alter it in the other two. Treat the data as read-only and copy a lever
 * before adapting it.
 */
export default guide;
