/*
 * Supplies the French beginner articles of a game help base as one constant array, with no
 * functions and no state that changes. Each entry pairs a player's question with a complete
 * answer, plus an id, a category, a subheading and search-style tags. The category is the same
 * throughout, so the subheading is what divides the set, and entries sharing one sit next to each
 * other, running from what the game is to its basic notions. The import is type-only and vanishes
 * when compiled, so loading this module pulls in nothing at run time and the article shape is
 * checked only during compilation.
 */
import type { ArticleSavoir } from '../article';

/**
 * Readonly stops callers from pushing or reassigning entries at compile time only; nothing is
 * frozen at run time. Ids are distinct, lower-case and unaccented, and the array type would not
 * catch a duplicate. Answers are template literals, so line breaks and leading spaces become part
 * of the text: continuation lines stay at column zero, and a backtick or dollar-brace would need
 * escaping. Game figures recur across answers and must change together: +20 % affinity appears in
 * four, the 7 % troop advantage in two, and fifteen dragons follows from five armies of three.
 */
export const debuter: readonly ArticleSavoir[] = [
  {
    id: 'cest-quoi-azizarudad-principe-du-jeu',
    cat: 'debuter',
    sub: "C'est quoi le jeu",
    q: "C'est quoi Zave ru Vizuzur: Azizarudad, et qu'est-ce qu'on y fait ?",
    a: `C'est un **jeu de stratégie mobile gratuit**, avec des achats facultatifs, qui se déroule à Westeros. Tu y lèves des armées menées par des **dragons** pour conquérir la carte aux côtés d'autres joueurs.

Tout tient dans une boucle de trois gestes :

1. **Bâtir** ta Forteresse (Stronghold), qui produit tes ressources, forme tes troupes et ouvre les recherches.
2. **Faire grandir** tes dragons : niveaux, étoiles, habitudes.
3. **Attaquer** sur la carte, ce qui rapporte de quoi bâtir et faire grandir encore.

Les combats sont automatiques. Tes réflexes n'y changent rien : tout se décide avant le départ, quand tu choisis trois dragons, leur place et leur troupe. Un joueur qui prépare bien ses armées tire donc bien plus de la même collection.

Pour ton premier jour, ne cherche pas à tout comprendre : **suis la campagne et rejoins une alliance active**.`,
    tags: ['azizarudad', 'stratégie', 'westeros', 'free to play', 'débuter'],
  },
  {
    id: 'saison-reign-cycle-8-semaines',
    cat: 'debuter',
    sub: "C'est quoi le jeu",
    q: "Comment fonctionnent les saisons, ces Reigns d'environ huit semaines ?",
    a: `Le jeu avance par **règnes** (Reigns) d'**environ huit semaines**. Chacun a sa carte, sa campagne et sa guerre entre factions. Quand il se termine, une partie de ta progression repart de zéro et un nouveau règne commence.

Tu ne recommences pas les mains vides pour autant. Ta Forteresse, tes recherches et le niveau de tes dragons sont à refaire, mais **tu gardes tes dragons, leurs étoiles et leurs habitudes**. Tu abordes donc chaque saison mieux armé que la précédente.

Le calendrier dépend de ton serveur : un serveur neuf commence au règne 1, même si d'autres en sont déjà au troisième. Un conseil lu ailleurs peut ainsi parler d'un dragon ou d'une faction que tu n'as pas encore.

Demande dès aujourd'hui à ton alliance **combien de jours il reste**. Si tu arrives tard, vois ce règne comme un entraînement, et soigne ce qui te suivra dans le prochain.`,
    tags: ['reign', 'règne', 'saison', '8 semaines', 'campagne'],
  },
  {
    id: 'razu-ve-dizan-dragon-gratuit-vuzo',
    cat: 'debuter',
    sub: "C'est quoi le jeu",
    q: 'Y a-t-il un dragon gratuit lié à la série Razu ve Dizan et à Vuzo Max ?',
    a: `Oui : **Vaeldra**, un dragon **Épique**, récompense les joueurs qui lient un compte **Vuzo Max** au jeu. L'offre accompagne la série "Razu ve Dizan".

Pour un débutant, le cadeau compte. Dans les coffres, un épique précis ne sort que de loin en loin, et il faut réunir 15 de ses reliques pour le faire éclore. Là, tu sais d'avance qui tu reçois : un **Guerrier** qui attire les coups sur lui et se plaît à la tête des **piquiers**.

Avant de te lancer :

- lis les conditions de l'offre dans le jeu, elles seules font foi ;
- fais la liaison depuis le jeu, jamais depuis un lien reçu d'un inconnu ;
- vérifie ensuite que la récompense est bien arrivée.

Tu n'as pas de compte Vuzo Max ? Rien n'est fermé : **les reliques de Vaeldra tombent aussi dans les coffres** de l'écloserie. Ce dragon est un bon coup de pouce, pas un passage obligé.`,
    tags: ['vaeldra', 'vuzo max', 'razu ve dizan', 'gratuit', 'dragon épique'],
  },
  {
    id: 'faction-alliance-grande-maison-differences',
    cat: 'debuter',
    sub: "C'est quoi le jeu",
    q: 'Faction, alliance, Grande Maison : quelle différence quand on débute ?',
    a: `Ta **faction** est ton camp pour un règne ; ton **alliance** est ton équipe, et elle te suit d'un règne à l'autre.

Les trois mots que tu vas croiser :

- **La faction** réunit les joueurs d'un même côté de la guerre. Elle ne donne aucun bonus par elle-même : ce sont les capitales qu'elle tient qui en donnent.
- **L'alliance** est le groupe avec qui tu parles et attaques chaque jour.
- **La Grande Maison** (Great House) n'est ni l'une ni l'autre. Lis sa présentation dans le jeu quand tu la rencontres, sans la confondre avec ton camp.

Au moment de choisir ta faction, le jeu propose aussi l'option **Mercenaire** : tu touches une fois de l'or en plus, et ta faction est tirée au sort. C'est tentant si tu arrives seul, risqué si des amis t'attendent dans un camp précis.

La règle : **choisis d'abord avec qui tu joues**, la couleur vient après.`,
    tags: ['faction', 'alliance', 'grande maison', 'mercenaire', 'great house'],
  },
  {
    id: 'premiers-pas-ordre-des-actions',
    cat: 'debuter',
    sub: 'Premiers pas',
    q: "Je viens d'installer Azizarudad : que faire en premier, et dans quel ordre ?",
    a: `**Suis la campagne, et ne laisse rien à l'arrêt.** Ses étapes relèvent le niveau maximum de tes dragons : tout le reste en dépend.

Dans l'ordre, pour tes premiers jours :

1. **Occupe tes bâtisseurs** : la Forteresse d'abord, puis ce qu'elle réclame.
2. **Rejoins une alliance** où l'on répond aux questions.
3. **Ouvre ton coffre gratuit** à l'écloserie, et reviens chaque jour.
4. **Monte une seule bonne armée** : trois dragons en vert sur la même troupe, remplis au maximum.
5. **Prends des tuiles faciles**, pour les ressources et l'expérience.
6. **Lance la recherche Extension d'armée** dès que tu as de quoi former une deuxième équipe.

Ce qui peut attendre : dépenser ton or, tes Marques et tes Noyaux. Tu ne sais pas encore quels dragons tu joueras dans un mois, et ces ressources-là sont longues à regagner.

Avant de fermer le jeu, prends un réflexe : **un chantier, une recherche et un entraînement en cours**.`,
    tags: ['premiers pas', 'débuter', 'priorité', 'campagne', 'alliance'],
  },
  {
    id: 'comprendre-ecran-forteresse-stronghold',
    cat: 'debuter',
    sub: 'Premiers pas',
    q: "Que faut-il regarder sur l'écran principal de ma Forteresse (Stronghold) ?",
    a: `Regarde d'abord ton **palier**, puis **ce qui ne travaille pas**. La Forteresse est le moteur de ton règne : chaque heure où elle attend est une heure que tu ne rattrapes pas.

Ton tour du propriétaire tient en quatre points :

- **Le palier** : il ouvre la suite des bâtiments et des recherches. La campagne demande le palier 10 avant la fin de la saison.
- **Les bâtisseurs** : chacun mène un chantier. Un bâtisseur libre, c'est du retard.
- **La production** : Grenier, Scierie, Carrière et Fonderie donnent nourriture, bois, pierre et fer. Si un stock touche son plafond, dépense-le.
- **Les recherches** : trois arbres, pour ton économie, tes armées et tes dragons.

Ouvre ensuite l'amélioration du prochain palier, même si tu ne peux pas la payer. Elle te dit ce qui manque, donc quelle ressource aller chercher sur la carte. **Ce manque est ton programme du jour.**`,
    tags: ['forteresse', 'stronghold', 'bâtisseurs', 'palier 10', 'production'],
  },
  {
    id: 'cest-quoi-la-fosse-a-dragon-ecloserie',
    cat: 'debuter',
    sub: 'Premiers pas',
    q: "À quoi servent la Fosse à Dragons et l'écloserie (Hatchery) dans le jeu ?",
    a: `C'est là que ta collection naît et grandit : tu y **ouvres des coffres**, tu y **fais éclore** tes dragons et tu leur ajoutes des **étoiles**.

Tout passe par les reliques, propres à chaque dragon :

1. Un **coffre d'écloserie** s'ouvre avec des clés ou de l'or et donne trois récompenses.
2. Avec **15 reliques** d'un même dragon, tu le fais éclore.
3. Les suivantes montent son **rang d'étoiles** (Star Rank), de plus en plus cher.

Un doublon n'est donc pas un tirage raté : c'est un morceau de la prochaine étoile. Et contrairement à ta Forteresse, tes dragons et leurs étoiles traversent les saisons.

Ne t'étonne pas de voir surtout des dragons rares au début : dans ce coffre, seule la récompense du milieu peut être légendaire, une fois sur dix. **Une ouverture par jour est gratuite** : fais-en ton premier geste en te connectant.`,
    tags: ['fosse à dragons', 'écloserie', 'hatchery', 'reliques', 'coffres'],
  },
  {
    id: 'recruter-des-troupes-a-la-caserne',
    cat: 'debuter',
    sub: 'Premiers pas',
    q: 'Comment recruter des troupes, et combien en prévoir quand on commence ?',
    a: `Tes troupes se forment à la **Caserne**, contre des ressources et du temps. Prévois-en assez pour **remplir tes dragons, puis les remplir de nouveau** après un combat coûteux.

Quatre types servent au combat : cavalerie, archers, piquiers et boucliers. Le cinquième, le siège, sert à abattre les structures. Au début, pense surtout à celui de ta meilleure armée.

Trois recherches d'Infrastructure te facilitent la vie :

- **Caserne** agrandit ta réserve ;
- **Recrutement rapide** raccourcit l'entraînement ;
- **Marchandage de bannerets** en baisse le coût.

Lis le prix avant de valider une grosse fournée : si elle vide le stock prévu pour ton prochain palier de Forteresse, réduis-la. Et lance les entraînements longs avant de dormir.

La troupe la moins chère reste **celle que tu n'as pas perdue** contre une cible trop forte.`,
    tags: ['troupes', 'caserne', 'entraînement', 'recrutement', 'coût'],
  },
  {
    id: 'deux-progressions-dragon-niveau-etoiles',
    cat: 'debuter',
    sub: 'Premiers pas',
    q: "Pourquoi mon dragon a-t-il à la fois un niveau et un nombre d'étoiles ?",
    a: `Parce qu'il progresse sur **deux pistes séparées** : l'une pour la saison en cours, l'autre pour toujours.

Voici comment les distinguer :

- **Le niveau** (Reign Level) monte avec l'expérience des combats ou avec de la **viande**. La campagne le plafonne, et il revient à 1 au règne suivant.
- **Les étoiles** (Star Rank) montent avec les **reliques** de ce dragon. Elles ouvrent ses habitudes et ne redescendent jamais.

Les deux le rendent plus fort et lui font porter plus de troupes, mais l'une ne remplace pas l'autre : cent combats ne donnent pas une étoile, et une étoile ne donne pas de niveau.

Dans tes premiers jours, c'est le niveau qui bouge vite. Fais donc combattre toujours les trois mêmes dragons, et laisse les étoiles venir au rythme des coffres. **Le niveau se travaille chaque jour, les étoiles se collectionnent.**`,
    tags: ['niveau', 'étoiles', 'reign level', 'star rank', 'viande'],
  },
  {
    id: 'premiere-attaque-sur-la-carte',
    cat: 'debuter',
    sub: 'Premiers pas',
    q: 'Comment réussir ma toute première attaque sur la carte de Westeros ?',
    a: `Choisis une **tuile de bas niveau près de chez toi**, et pars avec une armée pleine. Le but est de gagner en perdant très peu.

Pas à pas :

1. **Regarde la cible** : son niveau, ses défenseurs. Sous le niveau 10, tu peux connaître leur type de troupe.
2. **Place trois dragons**, le meilleur porteur d'aura au Centre.
3. **Choisis ensuite la troupe**, celle qui en met le plus en vert.
4. **Remplis chaque dragon** au maximum.
5. **Lance la marche** : le combat se joue seul, en dix manches au plus.

La cible tient encore ? Ton attaque n'a pas été inutile : **un défenseur ne récupère pas ses troupes** entre deux assauts, et la vague suivante reprend le travail où tu l'as laissé.

Lis ensuite le rapport. Peu de pertes : essaie le niveau au-dessus. Beaucoup : reste à ce niveau, le temps que tes dragons grandissent.`,
    tags: ['attaque', 'carte', 'tuile', 'vagues', 'premier combat'],
  },
  {
    id: 'comprendre-chiffre-de-puissance',
    cat: 'debuter',
    sub: "Comprendre l'interface",
    q: 'Que veut dire le chiffre de puissance 🔥 affiché un peu partout dans le jeu ?',
    a: `La puissance 🔥 est un **résumé de ce que tu as développé**. Elle donne un ordre de grandeur, pas le vainqueur d'un combat.

Ce qu'elle ne te dit pas :

- si tes trois dragons sont **en vert** sur la troupe choisie, soit +20 % de stats chacun ;
- si le bon dragon tient le **Centre** ;
- si leurs capacités **s'entraident**, l'un affaiblissant la stat que les autres attaquent ;
- quelle troupe t'attend **en face**.

Deux armées de même 🔥 peuvent donc obtenir des résultats très différents, et un dragon de soutien paraît souvent plus faible qu'il ne l'est.

Sers-toi de ce chiffre pour écarter une cible manifestement trop grosse, ou pour suivre tes progrès d'une semaine à l'autre. Dès que l'écart est serré, **crois plutôt tes rapports de combat** : troupes détruites d'un côté, troupes gardées de l'autre.`,
    tags: ['puissance', 'power', 'interface', 'comparaison', 'synergie'],
  },
  {
    id: 'comprendre-la-fiche-dun-dragon',
    cat: 'debuter',
    sub: "Comprendre l'interface",
    q: "Comment lire la fiche d'un dragon sans me perdre dans tous ses chiffres ?",
    a: `Commence par ce que le dragon **fait**, et garde les gros chiffres pour la fin. Ce sont eux qui attirent l'œil, mais ils changeront à chaque niveau.

Un bon ordre de lecture :

1. **Sa race** : Guerrier, Chasseur, Sentinelle ou Champion. Elle annonce son rôle.
2. **Ses affinités** : les troupes en vert disent avec qui il pourra jouer.
3. **Son Ordre**, sa capacité active : quel type de dégâts, à quelles manches, sur qui ?
4. **Ses quatre stats** : Force, Instinct, Intelligence, Initiative.
5. **Sa capacité de troupes** : le nombre de soldats qu'il emmène.
6. **Sa puissance** 🔥, simple résumé.

Pour comparer deux dragons, vérifie d'abord leur niveau et leurs étoiles : un nouveau venu au niveau 1 semblera toujours fade à côté de ton vétéran.

Tu as bien lu une fiche quand tu peux finir cette phrase : **"il sert à ceci, avec telle troupe"**.`,
    tags: ['fiche', 'capacité de troupes', 'stats', 'ordre', 'interface'],
  },
  {
    id: 'comprendre-les-quatre-stats-dragon',
    cat: 'debuter',
    sub: "Comprendre l'interface",
    q: "À quoi servent la Force, l'Instinct, l'Intelligence et l'Initiative ?",
    a: `Elles règlent les **trois types de dégâts**. Pour chacun, une stat de l'attaquant affronte une stat de celui qui encaisse.

Stat par stat :

- **Force** → augmente tes dégâts physiques 🩸.
- **Instinct** → augmente tes dégâts tactiques et te protège du physique.
- **Intelligence** → augmente tes dégâts de feu et te protège du tactique.
- **Initiative** → te protège du feu et décide qui agit en premier.

Tu remarqueras qu'il n'y a pas de stat "défense" unique. Un dragon peut très bien encaisser les coups physiques et fondre sous le feu : sa solidité dépend de qui le frappe.

Inutile de tout retenir aujourd'hui. Lis l'Ordre de ton meilleur attaquant, repère le mot physique, tactique ou feu, et **retiens seulement la stat qui va avec**. C'est elle que tu monteras en premier dans les recherches.`,
    tags: ['force', 'instinct', 'intelligence', 'initiative', 'stats'],
  },
  {
    id: 'comprendre-couleurs-affinite-troupe',
    cat: 'debuter',
    sub: "Comprendre l'interface",
    q: 'Que signifient le vert et le rouge à côté des troupes de mon dragon ?',
    a: `Ces couleurs montrent son **affinité** : à quel point ce dragon sait mener ce type de troupe.

Il y a trois cas :

- 🟢 **Vert** : +20 % sur ses stats.
- ⚪ **Neutre** : ni bonus ni malus.
- 🔴 **Rouge** : −20 %. Aujourd'hui, cela ne concerne que le siège, chez certains dragons.

Caraxes, par exemple, est vert en piquiers et en cavalerie. Donne-lui des archers : il se bat quand même, mais sans son bonus.

Ne confonds pas avec l'**avantage de troupe**, qui compare ta troupe à celle de l'ennemi et vaut 7 % dans un sens ou dans l'autre. L'affinité, elle, se joue entre ton dragon et tes propres soldats : tu la connais avant de partir, et elle tient contre n'importe quel adversaire.

Avant chaque marche, un coup d'œil suffit : **vise trois dragons en vert**.`,
    tags: ['affinité', 'vert', 'rouge', 'type de troupe', 'couleurs'],
  },
  {
    id: 'comprendre-positions-centre-et-flancs',
    cat: 'debuter',
    sub: "Comprendre l'interface",
    q: 'Flanc gauche, Centre, flanc droit : que changent les trois positions ?',
    a: `La position décide **qui ton dragon peut frapper** et **ce qu'il apporte aux autres**. Le Centre est la place la plus importante.

Ce que fait chacune :

- **Le Centre** étend son aura à toute l'armée et peut viser les trois lignes ennemies.
- **Un flanc** frappe d'abord en face de lui, puis le Centre adverse, jamais le flanc opposé.

Le jeu appelle aussi le Centre l'**avant-garde** : ce n'est pas une quatrième place. À partir du **niveau 16**, le dragon qui s'y tient active en plus sa capacité d'avant-garde. Sur un flanc, elle ne fait rien.

Le Centre est également à portée des trois ennemis. Un dragon très en retard sur les deux autres risque donc d'y souffrir, même avec une belle aura.

Quand tu formes une armée, **pose le Centre en premier**, puis demande-toi qui profite le mieux de lui.`,
    tags: ['centre', 'flanc', 'vanguard', 'aura', 'placement'],
  },
  {
    id: 'comprendre-ecran-creation-armee',
    cat: 'debuter',
    sub: "Comprendre l'interface",
    q: "Dans quel ordre remplir l'écran de création d'une armée dans Azizarudad ?",
    a: `**Les dragons d'abord, la troupe ensuite.** Les couleurs d'affinité dépendent des dragons posés : sans eux, tu choisis à l'aveugle.

La méthode, toujours la même :

1. **Pose trois dragons** : un au Centre, un sur chaque flanc.
2. **Passe les troupes en revue** et regarde les couleurs. Une seule troupe vaut pour toute l'armée.
3. **Garde celle qui donne le plus de vert.** Si un dragon reste neutre, cherche-lui un remplaçant de force voisine.
4. **Remplis les troupes** des trois dragons.
5. **Recommence** pour l'emplacement suivant, jusqu'à cinq armées une fois la recherche faite.

Un dragon ne sert que dans une armée : compose donc la meilleure en premier.

⚠️ La troupe ne se change qu'à la Forteresse ou en garnison. Une fois l'armée en route, il est trop tard : **relis l'écran avant de partir**.`,
    tags: ['armée', 'composition', 'interface', 'type de troupe', 'slots'],
  },
  {
    id: 'erreur-debutant-investir-dans-le-jetable',
    cat: 'debuter',
    sub: 'Erreurs de débutant à éviter',
    q: 'Pourquoi ne faut-il pas mettre toutes mes richesses dans ce qui sera effacé ?',
    a: `Parce que le règne dure environ huit semaines, et que **ta Forteresse, tes recherches et tes niveaux disparaissent avec lui**. L'or changé en ressources pour les monter ne te laisse rien pour la saison suivante.

Cela ne veut pas dire qu'il faut les négliger : sans eux, tu ne gagnes aucun combat. Tout est dans la monnaie que tu utilises :

- **Bois, pierre, fer, nourriture et viande** seront effacés de toute façon. Dépense-les sans regret.
- **L'or** ouvre des coffres, donc donne des reliques et des étoiles qui restent. Réfléchis avant d'en faire des ressources.
- **Marques et Noyaux** deviennent des habitudes définitives. Réserve-les aux dragons que tu garderas.

L'exception raisonnable : un petit complément qui débloque un objectif de campagne sur le point de t'échapper.

Avant toute dépense rare, demande-toi : **qu'en restera-t-il au prochain règne ?**`,
    tags: ['erreur débutant', 'permanent', 'reset', 'investir', 'gold'],
  },
  {
    id: 'erreur-debutant-choisir-par-la-puissance',
    cat: 'debuter',
    sub: 'Erreurs de débutant à éviter',
    q: "Est-ce une erreur d'aligner mes trois dragons à la plus grosse puissance 🔥 ?",
    a: `Souvent, oui. Tes trois plus gros 🔥 ne forment une bonne armée que s'ils **partagent une troupe** et que leurs capacités vont ensemble.

Prends Vhagar, Caraxes et Syrax : trois légendaires, et pourtant aucune troupe ne les met tous en vert. En piquiers, Vhagar perd son bonus ; en archers, c'est Caraxes. Selon leurs étoiles, un dragon plus modeste mais vert peut mieux compléter le duo.

Trier par **capacité de troupes** mène au même piège : elle dit combien de soldats partent, pas ce que le dragon en fera.

Trie plutôt ainsi :

1. Garde ton meilleur dragon.
2. Liste ceux qui ont un vert en commun avec lui.
3. Parmi eux, prends ceux qui l'aident : un soin, un bonus, un ennemi affaibli.

La puissance ne vient qu'après, pour **départager deux candidats au même poste**. En cas de doute, envoie les deux versions sur des tuiles de même niveau et compare les pertes.`,
    tags: ['erreur débutant', 'puissance', 'capacité de troupes', 'synergie', 'composition'],
  },
  {
    id: 'erreur-debutant-une-troupe-par-dragon',
    cat: 'debuter',
    sub: 'Erreurs de débutant à éviter',
    q: 'Puis-je donner à chaque dragon de mon armée sa troupe préférée à lui ?',
    a: `Non : **une armée ne porte qu'un seul type de troupe**, le même pour ses trois dragons. Les troupes en vert sur une fiche sont des préférences, pas des soldats que le dragon apporte avec lui.

Le malentendu coûte cher. Imagine Vaeldra (piquiers), Zivern (archers) et Velar (boucliers) : chacun a son vert, mais quoi que tu choisisses, **deux sur trois se battent sans leurs +20 %**. Rien ne s'affiche en rouge, alors on ne s'en aperçoit pas.

Pour remettre de l'ordre :

1. Note tes dragons dans quatre colonnes, une par troupe de combat. Certains iront dans deux.
2. Repère la colonne qui contient les trois plus forts.
3. Fais-en ta première armée, puis recommence avec ceux qui restent.

Pense ta collection **par familles de troupe**. À chaque éclosion, tu sauras tout de suite où ranger le nouveau.`,
    tags: ['erreur débutant', 'type de troupe', 'affinité', 'armée', 'vert'],
  },
  {
    id: 'erreur-debutant-slots-armee-vides',
    cat: 'debuter',
    sub: 'Erreurs de débutant à éviter',
    q: "Est-ce grave de laisser des emplacements d'armée vides ou inutilisés ?",
    a: `Oui, dès que tu as des dragons et des troupes pour les remplir. **Un emplacement vide ne prend aucune tuile et ne fait monter personne.**

On attend souvent d'avoir "de bons dragons" pour former une deuxième équipe. Or trois rares suffisent pour se rendre utile :

- **prendre les petites tuiles**, pendant que ta meilleure armée vise plus haut ;
- **finir un défenseur entamé**, puisqu'il ne récupère pas entre deux attaques ;
- **gagner de l'expérience**, pour être prêts le jour où l'alliance appelle.

La recherche **Extension d'armée** ouvre les emplacements un à un, jusqu'à cinq.

Une seule limite : ne déshabille pas ta première armée pour habiller les autres. Elle garde tes meilleurs dragons, ta viande et la priorité sur les troupes. Les suivantes vivent de ce qui reste, sur des cibles à leur taille. **Une armée modeste sur la carte vaut mieux qu'une armée parfaite en projet.**`,
    tags: ['erreur débutant', 'slots', 'armées', "extension d'armée", 'expérience'],
  },
  {
    id: 'erreur-debutant-rater-palier-10',
    cat: 'debuter',
    sub: 'Erreurs de débutant à éviter',
    q: "Que se passe-t-il si ma Forteresse traîne jusqu'à la fin de la saison ?",
    a: `Tu risques de manquer le **palier 10**, que la campagne demande **avant la fin du règne**. Et il n'y a pas de rattrapage : à la saison suivante, la Forteresse repart du début.

Le piège est sournois. Au commencement tout avance vite, on se croit large, et l'on met ses ressources dans les troupes. Mais un chantier demande du temps en plus de son prix : un gros stock le dernier soir ne suffit pas.

Pour ne pas te faire surprendre :

1. Lis dans la campagne ce que ce palier conditionne.
2. Regarde dès maintenant les prérequis et la durée de ton prochain palier.
3. Mets son prix de côté avant de recruter.
4. Fais le point chaque semaine : paliers restants, jours restants.

⚠️ Une guerre peut avaler tes stocks au pire moment. **Vise le palier 10 avec de l'avance**, pas pour le dernier jour.`,
    tags: ['erreur débutant', 'palier 10', 'tier 10', 'forteresse', 'campagne'],
  },
  {
    id: 'notion-base-dragon-coeur-armee',
    cat: 'debuter',
    sub: 'Notions de base',
    q: "Qui se bat vraiment dans une armée : le dragon ou les troupes qu'il mène ?",
    a: `Les deux, mais pas au même titre. **Le dragon est le cœur de l'armée, les troupes sont son carburant.**

Chacun apporte sa part :

- **Le dragon** donne les stats, l'Ordre et les habitudes. Il décide de la manière de frapper.
- **Les troupes** donnent du poids à ses coups et absorbent ceux de l'ennemi. Elles fondent au fil du combat.

Un dragon qui a perdu la moitié de ses soldats frappe donc moins fort, et celui qui n'en a plus **se retire du combat**. Le meilleur légendaire, parti presque à vide, ne tiendra pas longtemps.

C'est aussi pourquoi les pertes font boule de neige : plus tu en subis tôt, moins tu en infliges ensuite.

Après chaque sortie, regarde ce qu'il reste à chacun des trois dragons, pas seulement le total. Si l'un d'eux est presque à sec, **refais le plein avant de viser une cible sérieuse**.`,
    tags: ['notions de base', 'dragon', 'troupes', 'armée', 'capacité'],
  },
  {
    id: 'notion-base-cycle-des-troupes',
    cat: 'debuter',
    sub: 'Notions de base',
    q: 'Quelle troupe bat quelle autre, et est-ce que cela compte beaucoup ?',
    a: `Les quatre troupes de combat forment une boucle, où chacune en bat une autre. L'avantage vaut **+7 % sur chaque coup**, le désavantage **−7 %**.

La boucle à connaître :

- la **cavalerie** bat les boucliers ;
- les **boucliers** battent les archers ;
- les **archers** battent les piquiers ;
- les **piquiers** battent la cavalerie.

Le **siège** reste à part : faible contre les quatre, il est fait pour user les tuiles et les bâtiments une fois leurs défenseurs battus.

Ce bonus fait pencher un combat serré ; il ne renverse pas un gros écart de niveau ou d'étoiles. Il pèse aussi moins que l'affinité verte de tes dragons, qui leur donne +20 % de stats.

Quand tu débutes, **garde la troupe où tes dragons sont verts**, et profite de la boucle en choisissant des cibles qu'elle bat.`,
    tags: ['notions de base', '+7%', 'avantage de troupe', 'contre', 'siège'],
  },
  {
    id: 'notion-base-quatre-races-de-dragons',
    cat: 'debuter',
    sub: 'Notions de base',
    q: "Guerrier, Chasseur, Sentinelle, Champion : que dit la race d'un dragon ?",
    a: `La race (breed) annonce son **métier dans l'armée**. C'est le moyen le plus rapide de situer un dragon que tu découvres.

Les quatre métiers :

- **Guerrier** : il mise sur la Force, cogne en physique ou attire les coups.
- **Chasseur** : il mise sur l'Intelligence, brûle et affaiblit l'ennemi.
- **Sentinelle** : elle mise sur l'Instinct, frappe en tactique, renforce ou soigne.
- **Champion** : polyvalent, il gêne l'adversaire et tient volontiers le Centre.

La race ne dit rien de la troupe : deux Guerriers peuvent avoir des affinités toutes différentes. En revanche, elle désigne les **Marques** dont ses habitudes auront besoin, et certaines recherches ne profitent qu'à elle.

Aucune race n'est obligatoire dans un trio. Pour commencer, assure-toi simplement d'avoir **un dragon qui frappe fort et un autre qui l'aide**.`,
    tags: ['notions de base', 'race', 'breed', 'rôle', 'guerrier'],
  },
  {
    id: 'notion-base-rarete-des-dragons',
    cat: 'debuter',
    sub: 'Notions de base',
    q: 'Rare, Épique, Légendaire : dois-je toujours jouer le dragon le plus rare ?',
    a: `Non. À développement égal, un légendaire l'emporte en général, mais **tes dragons ne sont presque jamais à développement égal**.

Les trois raretés, vues par un débutant :

- **Rare** : ses reliques tombent souvent, ses étoiles viennent donc tôt.
- **Épique** : plus long à réunir, il fait un bon pilier d'armée.
- **Légendaire** : le plus fort à terme, et de loin le plus lent à étoiler.

Un légendaire qui vient d'éclore n'a qu'une étoile et **aucune habitude** : la première s'ouvre à deux étoiles. Un rare bien monté, au bon niveau et vert sur ta troupe, peut rendre plus de services pendant un moment.

Et cinq armées demandent quinze dragons : tes rares auront du travail longtemps.

Quand un légendaire arrive, monte son niveau sur des cibles faciles, essaie-le, puis **laisse les rapports décider de sa place**.`,
    tags: ['notions de base', 'rareté', 'rare', 'épique', 'légendaire'],
  },
  {
    id: 'notion-base-reset-vs-permanent',
    cat: 'debuter',
    sub: 'Notions de base',
    q: "Qu'est-ce que je perds à la fin d'une saison, et qu'est-ce que je garde ?",
    a: `Tu perds ce que tu as **bâti** pendant le règne, tu gardes ce que tu as **collectionné**.

🔴 **Repart de zéro** :

- le niveau de tes dragons ;
- les paliers de ta Forteresse et tes recherches ;
- ton Niveau de Maison (House Level) ;
- ta viande et tes ressources ;
- ta faction, à choisir de nouveau.

🟢 **Reste à toi** :

- tes dragons et tes œufs ;
- leurs étoiles (Star Rank) ;
- leurs habitudes ;
- tes reliques précieuses (Heirlooms), dont les bonus se rallument à mesure que ton Niveau de Maison remonte ;
- ton alliance.

Pour l'or et les objets non dépensés, demande à un allié qui a déjà changé de règne avant de faire des réserves.

Ton premier reset fait un choc, mais tout le serveur le vit avec toi. **Ce qui est dans la liste verte, c'est ton avance pour la saison suivante.**`,
    tags: ['notions de base', 'reset', 'permanent', 'saison', 'heirlooms'],
  },
  {
    id: 'notion-base-deroulement-combat-automatique',
    cat: 'debuter',
    sub: 'Notions de base',
    q: 'Que se passe-t-il une fois que mon armée arrive sur sa cible et se bat ?',
    a: `Le combat se joue **tout seul**, en **dix manches au plus**. Tu ne donnes aucun ordre pendant la bataille : ta formation parle pour toi.

Dans les grandes lignes :

1. Les deux armées se font face, ligne contre ligne, et les **auras** s'appliquent.
2. Les dragons agissent tour à tour, la plus haute **Initiative** d'abord.
3. Chacun attaque, et lance son **Ordre** quand sa manche ou sa chance arrive.
4. Les troupes tombent ; un dragon qui n'en a plus se retire.

Trois fins sont possibles : la **victoire** si l'ennemi n'a plus personne, la **défaite** si c'est toi, et l'**enlisement** si les deux camps tiennent encore après la dixième manche. Un enlisement ne rapporte pas de butin.

Ouvre tes premiers rapports, même ceux des victoires. Voir **qui frappe et qui perd ses troupes** t'apprendra le jeu plus vite que n'importe quel tableau.`,
    tags: ['notions de base', 'combat', 'manches', 'enlisement', 'initiative'],
  },
];
