/*
 * Holds the French wording of the strategy guides as a single constant object, with interface
 * labels in one branch and the articles in another. Sections are arrays, so their position carries
 * the reading order, and each combines a heading with whichever of paragraphs, list and trailing
 * paragraphs it needs. There are no functions and no state that changes here: the compiler
 * compares the literal with GuidesDict, then the default export passes it on. Because the type is
 * imported with import type, loading this module does not load longGuide.
 */
import type { GuidesDict } from '../longGuide';

/**
 * Strings with apostrophes use double quotes, so elisions such as d'avant-garde need no escaping;
 * switching them to single quotes would end the string early. The free-to-play key is quoted
 * because a hyphen is not legal in a bare property name. Thousands are written with a space, so a
 * search for 8185 misses the total shown here as 8 185. Some figures rest on others: three dragons
 * have 3 × 2 × 1 = 6 orders, times four troop types gives the twenty-four trials in the heading,
 * and habit n opens at 2n stars, so the fifth needs 10. Change such a figure wherever it is
 * repeated, FAQ answers included.
 */
const dict: GuidesDict = {
  ui: {
    eyebrow: 'Guide',
    hubTitle: 'Guides de Zave ru Vizuzur: Azizarudad',
    hubLead:
      'Les réponses aux questions que tout joueur se pose : où placer ses dragons, quelle troupe leur donner, quelles habitudes et quelles étoiles monter, comment progresser sans payer.',
    hubMetaTitle: 'Guides Azizarudad : dragons, troupes et progression',
    hubMetaDesc:
      'Cinq guides pour Zave ru Vizuzur: Azizarudad : placement, affinités, habitudes, étoiles et progression sans payer.',
    faq: 'Questions fréquentes',
    ctaTitle: "Laisse l'IA faire le calcul",
    ctaBody:
      'Le composeur joue les combats avec tes propres dragons (niveaux, étoiles, habitudes, reliques) et te rend tes 5 meilleures armées, placement et troupe compris.',
    ctaButton: 'Composer mes armées',
    others: 'Les autres guides',
    updated: 'Mis à jour le {date}',
  },
  guides: {
    placement: {
      title: 'Où placer ses dragons',
      metaTitle: 'Azizarudad : le placement des dragons',
      metaDesc:
        "Centre, flancs et capacité d'avant-garde : comment placer tes trois dragons dans Zave ru Vizuzur: Azizarudad.",
      lead: "Les mêmes trois dragons ne font pas la même armée selon leur ordre. Le placement ne coûte rien, et il décide de la capacité qui s'active et de qui frappe qui.",
      sections: [
        {
          h: 'Trois places, pas quatre',
          p: [
            "Une armée compte trois places : le flanc gauche, le centre et le flanc droit. Quand le jeu parle d'« avant-garde », il désigne le centre. Il n'y a pas de quatrième dragon à trouver, ni de place à débloquer devant les autres.",
            "Ces places ne se valent pas. Le dragon du centre étend son aura à toute l'armée, et lui seul utilise sa capacité d'avant-garde. Choisis-le donc en premier, pour ce qu'il apporte aux deux autres plutôt que pour son chiffre de puissance.",
          ],
        },
        {
          h: "La capacité d'avant-garde",
          p: [
            "Chaque dragon a une capacité d'avant-garde, qui ne marche qu'à deux conditions : être au centre, et être au moins de niveau 16. Sur un flanc, elle ne fait rien. Comme les niveaux repartent du début à chaque règne, tu la perds à chaque fois pour un temps.",
            "Cette capacité peut aussi donner un bonus à un flanc, et à un seul. C'est le flanc gauche quand le centre est un Guerrier ou une Sentinelle, le flanc droit quand c'est un Champion ou un Chasseur. Échanger tes deux flancs change donc le dragon qui le reçoit.",
          ],
          list: [
            'En début de règne, amène ton centre au niveau 16 avant les deux autres.',
            "Lis le bonus sur la fiche du dragon, puis mets de ce côté celui qui s'en servira le mieux.",
            'Si tu changes de centre, revois tes flancs : le côté aidé a peut-être changé.',
          ],
        },
        {
          h: 'Qui frappe qui',
          p: [
            "Chaque place fait face à une place ennemie : c'est sa ligne. Une capacité vise la « même ligne », une ligne voisine ou n'importe laquelle, et son texte le précise. Sauf mention contraire, un flanc frappe sa propre ligne, puis le centre, jamais le flanc opposé. Le centre, lui, peut atteindre toutes les lignes.",
            "Le placement décide donc de qui travaille ensemble. Un dragon qui affaiblit sa propre ligne n'aide que les alliés capables de frapper cette cible : placé à l'opposé de ton attaquant, il prépare un ennemi que celui-ci risque de ne jamais toucher. Lis les trois Ordres en te demandant où tombe chaque effet.",
          ],
        },
        {
          h: 'Vingt-quatre essais pour un seul trio',
          p: [
            "Trois dragons se placent de six façons, et chacune se joue avec quatre types de troupe : vingt-quatre combinaisons. Pour en comparer deux dans le jeu, ne change qu'une chose et attaque des cibles semblables. Refais l'essai, car certains Ordres se déclenchent au hasard et un seul rapport peut tromper.",
            "Tout essayer ainsi coûterait beaucoup de troupes. Le composeur de Korvane joue ces combinaisons en simulation, avec tes dragons tels qu'ils sont, et te donne le placement et la troupe qui s'en sortent le mieux. Il te reste à le confirmer dans un vrai rapport de combat.",
          ],
        },
      ],
      faq: [
        {
          q: "L'avant-garde est-elle une quatrième place ?",
          a: "Non. C'est le nom que le jeu donne au centre : une armée n'a que trois places.",
        },
        {
          q: "Pourquoi ma capacité d'avant-garde ne marche-t-elle pas ?",
          a: "Le dragon est sur un flanc, ou il n'a pas encore le niveau 16. Il faut les deux conditions à la fois, et le niveau est à regagner à chaque règne.",
        },
        {
          q: 'Le placement change-t-il vraiment le résultat ?',
          a: "Oui : il fixe l'aura de l'armée, la capacité d'avant-garde active, le flanc aidé et les cibles de chacun. Il ne comble pas un grand écart de niveau, mais il peut faire basculer un combat serré.",
        },
      ],
    },
    affinities: {
      title: 'Affinités : quelle troupe choisir',
      metaTitle: 'Azizarudad : affinités et types de troupe',
      metaDesc:
        "Affinité verte, contres et améliorations : comment choisir la troupe d'une armée dans Zave ru Vizuzur: Azizarudad.",
      lead: "La troupe d'une armée agit deux fois : sur les stats de tes dragons, et face à la troupe adverse. Le premier effet est le plus fort, et le seul qui ne dépend que de toi.",
      sections: [
        {
          h: 'Une armée, une seule troupe',
          p: [
            "Les trois dragons d'une armée mènent le même type de troupe. Quatre types servent à combattre : la cavalerie, les piquiers, les archers et les boucliers. Le siège est à part : faible contre tous les autres, il sert à user les bâtiments une fois leurs défenseurs battus.",
            "La troupe ne se change qu'à la forteresse ou dans une garnison. Une armée en marche garde celle avec laquelle elle est partie : regarde ta cible avant de l'envoyer, pas en chemin.",
          ],
        },
        {
          h: 'Vert, neutre ou rouge',
          p: [
            "Chaque dragon a une affinité avec chaque troupe, affichée en couleur quand tu composes l'armée. Verte, elle donne +20 % à ses stats ; rouge, −20 % ; neutre, rien. Elle se compte dragon par dragon : dans une même armée, l'un peut avoir le bonus et son voisin s'en passer.",
            "L'affinité de siège ne joue pas dans les combats de dragons. Or c'est aujourd'hui la seule qui soit parfois rouge. La perte à surveiller est donc plus discrète : un dragon neutre, à une place qu'un dragon vert aurait pu tenir.",
          ],
          list: [
            "Cherche d'abord la troupe qui met tes trois dragons en vert.",
            "Si aucune n'y arrive, garde le vert pour le dragon qui fait tes dégâts. Un neutre se justifie quand son Ordre fait marcher le trio.",
            'Ne copie pas la troupe « à la mode » sur ton serveur : elle vaut par les dragons de ceux qui la jouent.',
          ],
        },
        {
          h: 'Le triangle des troupes',
          p: [
            "Ce qu'on appelle le triangle est une boucle de quatre. La cavalerie bat les boucliers, les boucliers battent les archers, les archers battent les piquiers et les piquiers battent la cavalerie. La troupe avantagée gagne environ 7 % sur chaque coup, l'autre en perd autant.",
            "C'est utile, mais plus petit qu'une affinité verte. Quitter une troupe verte pour contrer revient le plus souvent à perdre plus qu'on ne gagne. Ne contre qu'une troupe que tu as vue ou espionnée, et de préférence avec une autre armée, déjà verte dans le bon type.",
          ],
        },
        {
          h: 'Ce qui pèse le plus',
          list: [
            'Les améliorations de ta troupe, en dégâts comme en défense. Elles comptent peu en début de règne, puis passent devant le reste à mesure que tu les montes.',
            "L'affinité verte : +20 % de stats pour chaque dragon concerné, gratuitement et dès le premier jour.",
            "Une capitale tenue par ta faction : certaines donnent +5 % à un type de troupe, tant qu'elles ne changent pas de mains.",
            "Le triangle : ±7 %, mais selon l'adversaire, donc tantôt pour toi et tantôt contre toi.",
          ],
          after: [
            'Ces quatre effets ne désignent pas toujours la même troupe. Le composeur les pèse ensemble, avec les améliorations et les capitales que tu lui indiques.',
          ],
        },
      ],
      faq: [
        {
          q: 'Que donne une affinité verte ?',
          a: "+20 % aux stats du dragon, tant que son armée mène cette troupe. Les deux autres dragons n'ont ce bonus que s'ils sont verts eux aussi.",
        },
        {
          q: 'Quelle troupe bat laquelle ?',
          a: "La cavalerie bat les boucliers, qui battent les archers, qui battent les piquiers, qui battent la cavalerie. L'avantage est d'environ 7 % par coup.",
        },
        {
          q: "L'affinité de siège compte-t-elle ?",
          a: "Pas dans les combats de dragons. N'écarte donc pas un dragon de tes armées de combat parce qu'il est rouge en siège.",
        },
      ],
    },
    habits: {
      title: 'Habitudes : lesquelles monter',
      metaTitle: 'Azizarudad : les habitudes des dragons',
      metaDesc:
        'Déblocage, Marques, Noyaux et priorités : comment monter les habitudes dans Zave ru Vizuzur: Azizarudad.',
      lead: "Les habitudes restent d'un règne à l'autre, et ce qui les fait monter est rare. Mieux vaut donc savoir où va chaque Noyau avant de le dépenser.",
      sections: [
        {
          h: 'Une habitude toutes les deux étoiles',
          p: [
            "Chaque dragon a cinq habitudes, qui s'ajoutent à son Ordre. Ce sont ses étoiles qui les ouvrent, pas son niveau, et toujours dans le même ordre :",
          ],
          list: [
            '2 étoiles : habitude 1',
            '4 étoiles : habitude 2',
            '6 étoiles : habitude 3',
            '8 étoiles : habitude 4',
            '10 étoiles : habitude 5',
          ],
        },
        {
          h: 'Monter une habitude',
          p: [
            "Une habitude ouverte monte du niveau 1 au niveau 5, et son effet grandit à chaque pas. Chaque pas se paie avec deux ressources : des Marques de la race du dragon, et des Noyaux de sa rareté. Un Noyau légendaire ne sert donc qu'aux légendaires.",
            "Cela te dit quels dragons sont en concurrence. Deux dragons de même race se disputent tes Marques, deux dragons de même rareté tes Noyaux. S'ils ne partagent ni l'une ni l'autre, tu peux monter les deux sans que l'un retarde l'autre.",
          ],
        },
        {
          h: "Lesquelles monter d'abord",
          list: [
            "Celles de ton armée principale. Elle livre tes combats les plus durs, et c'est là qu'un petit gain change une issue.",
            "Celles qui touchent plusieurs dragons. Renforcer les alliés ou affaiblir l'ennemi profite à tout le trio.",
            "Celles qui servent le rôle du dragon : ses dégâts pour un attaquant, sa survie pour un tank. Quand une habitude renforce l'Ordre, souvent la cinquième, regarde-la de près.",
            "Celles qui jouent à chaque combat, avant celles qui attendent une condition que ton trio remplit rarement. Le nom ne suffit pas : lis l'effet.",
          ],
          after: [
            "Ne dépense rien sur un dragon qui reste sur le banc, même légendaire. Ses habitudes ne font rien tant qu'il ne combat pas, et il sera toujours temps de les monter le jour où il aura une place.",
          ],
        },
        {
          h: "L'avant-garde n'est pas une habitude",
          p: [
            "La capacité d'avant-garde suit d'autres règles. Elle ne demande ni étoiles, ni Marques, ni Noyaux : elle s'active quand le dragon est au centre et qu'il a le niveau 16. Les habitudes, elles, ne dépendent pas de son niveau, et tu les retrouves telles quelles au début du règne suivant.",
          ],
        },
      ],
      faq: [
        {
          q: 'Quand se débloque la cinquième habitude ?',
          a: "À 10 étoiles, le rang maximum. C'est un objectif lointain : juge un dragon sur les habitudes que tu peux ouvrir bientôt.",
        },
        {
          q: 'Que faut-il pour monter une habitude ?',
          a: 'Des Marques de la race du dragon et des Noyaux de sa rareté. Le jeu affiche le coût de chaque niveau : lis-le avant de te lancer.',
        },
        {
          q: "La capacité d'avant-garde est-elle une habitude ?",
          a: 'Non. Elle ne compte pas parmi les cinq, et ne dépend que de la place du dragon et de son niveau.',
        },
      ],
    },
    stars: {
      title: 'Étoiles : où mettre ses reliques',
      metaTitle: 'Azizarudad : étoiles et coût en reliques',
      metaDesc:
        "Ce que donne une étoile, ce qu'elle coûte en reliques et quels dragons monter dans Zave ru Vizuzur: Azizarudad.",
      lead: "Une étoile renforce un dragon pour toujours, mais chacune coûte plus cher que la précédente. Tout l'art est de savoir à quel rang s'arrêter, et pour qui continuer.",
      sections: [
        {
          h: 'Ce que donne une étoile',
          list: [
            'Des stats : environ +20 % des stats de base du dragon à chaque rang.',
            'Des troupes : le dragon en emmène davantage, donc il frappe plus fort et tient plus longtemps.',
            "Des habitudes : une nouvelle à chaque rang pair. Chez certains dragons, l'Ordre gagne aussi un effet à un rang précis.",
          ],
          after: [
            "Surtout, les étoiles survivent à la saison, alors que les niveaux repartent du début. Au premier jour d'un règne, c'est avec elles que tu prends de l'avance.",
          ],
        },
        {
          h: 'Ce que coûte chaque rang',
          p: [
            "Les étoiles se paient avec les reliques du dragon lui-même : celles d'un autre ne comptent pas. Voici le prix de chaque rang pour un dragon épique ; pour une autre rareté, lis le coût affiché dans le jeu.",
          ],
          list: [
            '1★ (éclosion) : 15 reliques',
            '2★ : 40 · 3★ : 100 · 4★ : 180',
            '5★ : 300 · 6★ : 500 · 7★ : 800',
            '8★ : 1 250 · 9★ : 2 000 · 10★ : 3 000',
          ],
        },
        {
          h: 'Concentrer, et viser les rangs pairs',
          p: [
            "Tu ne choisis pas ce qui sort d'un coffre, mais tu choisis le coffre, l'événement et ce que tu prends au marché. Dirige tous ces choix vers les dragons de ton armée principale. Une étoile sur un dragon qui combat sert tous les jours ; sur un dragon de réserve, elle attend.",
            "Entre ces dragons, avance de rang pair en rang pair, car chacun ouvre une habitude. Un épique atteint 4★ avec 335 reliques en tout, et 6★ avec 1 135. Le dernier rang en demande à lui seul 3 000 : amène tout ton trio à un bon rang avant d'en pousser un seul au bout.",
          ],
        },
        {
          h: 'Que deviennent les reliques en trop ?',
          p: [
            "Quand un dragon est au maximum, ses nouvelles reliques deviennent de la poussière, qui s'échange au marché. Elles ne sont donc pas perdues, mais ce n'est pas une raison pour les chercher : garde tes clés pour un coffre dont les dragons ont encore des étoiles à gagner.",
          ],
        },
      ],
      faq: [
        {
          q: 'Perd-on ses étoiles à la nouvelle saison ?',
          a: 'Non, elles sont permanentes, comme les habitudes. Ce sont les niveaux, les améliorations et le niveau de maison qui repartent du début.',
        },
        {
          q: 'Combien de reliques faut-il pour 10 étoiles ?',
          a: 'Pour un dragon épique, 8 185 en tout, éclosion comprise. La 10e étoile en coûte 3 000 à elle seule.',
        },
        {
          q: 'Faut-il monter les étoiles de tous ses dragons ?',
          a: 'Prends les étoiles dont tu as déjà les reliques, puisque celles-ci ne servent à aucun autre dragon. Mais ne dépense ni or ni clés pour un dragon que tu ne joues pas.',
        },
      ],
    },
    'free-to-play': {
      title: 'Progresser sans payer',
      metaTitle: 'Azizarudad en F2P : les priorités',
      metaDesc:
        'Une armée, une troupe et les ressources gratuites de la saison : progresser sans payer dans Zave ru Vizuzur: Azizarudad.',
      lead: "Sans payer, tu auras moins de reliques et de Noyaux que d'autres. Ce qui reste entre tes mains, c'est de n'en gaspiller aucun et de prendre tout ce que la saison donne.",
      sections: [
        {
          h: 'Une armée à la fois',
          p: [
            "Le jeu permet cinq armées, soit quinze places à remplir, mais un combat n'oppose que trois dragons à trois autres. Des moyens étalés sur quinze dragons ne se retrouvent jamais ensemble dans le même combat. Consolide une armée, puis passe à la suivante ; d'ici là, les autres font les petites tâches avec ce que tu as.",
            'Le plus dur est de choisir ces trois dragons, car les plus rares ne forment pas toujours le meilleur trio. Renseigne ta fosse dans Korvane : le composeur cherche tes meilleures armées parmi les dragons que tu possèdes, et la première te dit lesquels monter.',
          ],
        },
        {
          h: 'Une seule troupe, la bonne',
          p: [
            "Les améliorations de dégâts et de défense se paient troupe par troupe, et se refont à chaque règne. En suivre quatre, c'est avancer lentement partout. Prends la troupe pour laquelle tes dragons principaux sont verts, et monte d'abord celle-là : tu cumules l'affinité et les améliorations. Si ta deuxième armée peut jouer la même, elle en profite sans rien coûter de plus.",
          ],
        },
        {
          h: 'Étoiles et habitudes pour ceux qui jouent',
          list: [
            "Reliques : quand tu as le choix, prends celles d'un dragon de ton armée, et garde tes clés d'événement pour le jour où l'un d'eux est en vedette.",
            'Marques : elles servent à toute une race. Celles que tu donnes à un remplaçant manqueront au titulaire de la même race.',
            'Noyaux : ils servent à toute une rareté. Ne les dépense pas sur un nouveau dragon avant de savoir quelle place il prendra.',
          ],
        },
        {
          h: 'Ce que la saison donne gratuitement',
          list: [
            "La viande donne des niveaux sans combat. Elle est perdue à la fin du règne : sers-t'en dès que ton armée principale peut monter.",
            'Les villes tenues rapportent sans que tu achètes quoi que ce soit. Lis ce que donne chacune, et sois là quand ton alliance en attaque une.',
            "Les escarmouches te font combattre les défenseurs de tes propres tuiles pour gagner de l'XP, une fois l'amélioration débloquée.",
            'Les quêtes quotidiennes donnent peu à la fois, mais elles reviennent chaque jour du règne. Fais-les en premier quand tu as peu de temps.',
            'Les sanctuaires tenus donnent des parchemins du Seigneur Dragon : une raison de plus de jouer dans une alliance active.',
          ],
        },
        {
          h: 'Savoir qui monter avant de dépenser',
          p: [
            "Ta meilleure armée d'aujourd'hui est souvent faite des dragons que tu as montés en premier, pas des meilleurs que tu possèdes. Dans le composeur, active « comme si tous mes dragons étaient niveau 50 » : l'écart de niveau s'efface, et tu vois les armées à viser. Si un dragon délaissé y prend une place, donne-lui de la viande d'abord, et tes Noyaux quand il a fait ses preuves.",
          ],
        },
      ],
      faq: [
        {
          q: 'Peut-on bien jouer à Azizarudad sans payer ?',
          a: "Oui, si tu acceptes d'avoir moins d'armées fortes qu'un gros acheteur, et moins d'étoiles. L'affinité, le placement et les attaques par vagues avec ton alliance ne s'achètent pas.",
        },
        {
          q: "Quelle est la priorité d'un joueur gratuit ?",
          a: 'Une armée de trois dragons verts pour la même troupe. Donne-lui ta viande, tes améliorations, tes Marques et tes Noyaux avant de renforcer les suivantes.',
        },
        {
          q: "La viande se garde-t-elle d'un règne à l'autre ?",
          a: "Non, elle disparaît à la fin du règne. Inutile d'en mettre de côté pour le suivant.",
        },
      ],
    },
  },
};

/**
 * Exports the finished object after the whole literal has been evaluated, so an importer sees a
 * complete dictionary without any setup call. The value keeps the declared GuidesDict type rather
 * than the narrower literal type, which means consumers are checked against the shared shape and
 * not against this particular French text. ES modules are evaluated once and cached, so repeated
 * imports return the same object, and any change made to it by one importer would be visible to
 * the others.
 */
export default dict;
