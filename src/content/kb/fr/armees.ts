/*
 * Holds the French advice texts on building armies: picking three dragons and their places,
 * choosing a troop type, using affinity, filling slots, matching a line-up to a target, and common
 * mistakes. It is pure data with no logic or mutable variables, exposed as one exported array
 * whose records the imported type checks at compile time. Every record carries the same cat value,
 * while sub splits the list into six consecutive groups. The answers lean on one another, since
 * later groups apply the figures set out earlier, such as the 20% affinity bonus and the 7%
 * counter, so the texts have to agree on those numbers.
 */
import type { ArticleSavoir } from '../article';

/**
 * Figures here are linked across records. Three dragons times five armies gives the limit of
 * fifteen, and four research levels opening one slot each lead from one army to five. A stat of
 * 100 becomes 120 when green and 80 when red, per dragon and never summed to 60%. The
 * twelve-dragon example lists 5 + 4 + 4 + 4 = 17 greens, because five dragons appear twice (12 +
 * 5), and then places three per troop; changing one dragon's affinity means redoing both lists.
 * Strings containing an apostrophe use double quotes, while answers use backticks, so both quote
 * marks can appear there unescaped.
 */
export const armees: readonly ArticleSavoir[] = [
  {
    id: 'composer-une-armee-recette',
    cat: 'armees',
    sub: 'Composer une armée',
    q: 'Comment composer une bonne armée dans Zave ru Vizuzur Azizarudad ?',
    a: `Bâtis-la **autour d'un seul dragon**, ton meilleur attaquant, et choisis les deux autres pour lui. Une armée, c'est trois places (flanc gauche, Centre, flanc droit) et une seule troupe.

Une recette qui marche :
- **Un dragon qui frappe** : il fixe le type de dégâts et les troupes possibles.
- **Un dragon qui l'aide** : il le renforce, ou baisse la stat qui le freine.
- **Un dragon qui fait durer** : soin, protection ou Provocation.

Cherche ces trois rôles parmi les dragons **verts sur une même troupe**. En boucliers, par exemple : Kalspire frappe, Velar donne l'Avantage aux alliés, Malachite soigne. Un dragon peut tenir deux rôles, ce qui libère une place pour un second attaquant.

Termine cette armée avant de penser aux quatre autres. **Si tu ne sais pas dire à quoi sert l'un des trois, c'est lui qu'il faut remplacer.**`,
    tags: ['armée', 'composition', 'recette', 'centre', 'affinité'],
  },
  {
    id: 'choisir-le-centre-de-son-armee',
    cat: 'armees',
    sub: 'Composer une armée',
    q: 'Lequel de mes trois dragons dois-je mettre au Centre ?',
    a: `Par défaut, celui dont **l'aura et l'avant-garde aident le plus les deux autres**, à condition qu'il soit assez solide : les trois ennemis peuvent l'atteindre.

Procède par élimination :
- **Écarte ceux qui n'ont pas le niveau 16**, si un autre l'a : leur capacité d'avant-garde dort encore.
- **Écarte celui qui se retire toujours le premier** dans tes rapports.
- **Entre ceux qui restent**, lis ce que chacun donnerait depuis cette place.

Deux cas font exception. Pour un duel serré, préfère le dragon qui apporte de l'Initiative. Pour du burst sur de petites cibles, mets au milieu ton attaquant le plus précoce : il y atteint toutes les lignes, et le combat sera fini avant que la solidité compte.

Ce choix n'est pas définitif. **Pose-toi de nouveau la question à chaque nouvelle habitude débloquée.**`,
    tags: ['centre', 'aura', 'avant-garde', 'burst', 'initiative'],
  },
  {
    id: 'limites-dragons-armees-terrain',
    cat: 'armees',
    sub: 'Composer une armée',
    q: 'Combien de dragons puis-je aligner en tout dans Azizarudad ?',
    a: `**Quinze au maximum** : trois par armée, cinq armées. Un dragon n'occupe qu'une place à la fois, et c'est la recherche Extension d'armée qui ouvre les emplacements.

Plus de la moitié des dragons du jeu resteront donc au repos, même avec une collection complète. Cela change la façon de répartir ton roster :
- **Moins de six dragons** : une seule armée, la meilleure possible.
- **De six à quatorze** : des trios complets, du plus fort au plus faible.
- **Quinze et plus** : un nouveau venu doit prendre la place de quelqu'un pour mériter tes ressources.

Attention aux dragons que tout le monde réclame. Un soigneur comme Malachite améliore presque tous les trios, mais ne sert que dans un seul. **Donne-le à l'armée qui livre tes combats les plus durs**, et compose les autres comme s'il n'existait pas.`,
    tags: ['limites', 'slots', 'armées', 'army-expansion', 'roster'],
  },
  {
    id: 'remplir-les-deux-flancs',
    cat: 'armees',
    sub: 'Composer une armée',
    q: 'Comment choisir et placer les deux dragons des flancs ?',
    a: `Prends d'abord deux dragons **verts sur la troupe de l'armée**. Les flancs obéissent aux mêmes règles à gauche et à droite : ce qui compte en premier, c'est qui tu y mets.

Pour départager plusieurs candidats :
- **Garde celui qui baisse une stat clé de l'ennemi**, si tes deux autres dragons en profitent. Ses petits dégâts personnels ne disent pas sa valeur.
- **Préfère celui dont l'Ordre touche plusieurs lignes** : un flanc ne frappe pas de lui-même le flanc opposé.
- **Évite un gros écart de niveau** : un flanc qui cède expose ton Centre.

Le côté se décide en dernier, d'après le Centre. Sa capacité d'avant-garde aide la gauche s'il est Guerrier ou Sentinelle, la droite s'il est Champion ou Chasseur. Avec Kalspire au milieu, **le dragon à favoriser va donc à droite**.`,
    tags: ['flanc', 'placement', 'affinité', 'debuff', 'composition'],
  },
  {
    id: 'choisir-type-troupe-armee',
    cat: 'armees',
    sub: 'Type de troupe',
    q: "Comment choisir le type de troupe d'une armée dans Azizarudad ?",
    a: `Prends celui où tu as **le plus investi en recherche**, et laisse l'**affinité** trancher quand deux types sont proches. En début de règne, tout est à égalité : ce sont donc les verts qui décident.

Pour un trio donné, regarde dans l'ordre :
- **Tes recherches** de dégâts et de défense pour chaque troupe, dans Tactiques de guerre.
- **Le nombre de dragons verts**, et lesquels : celui de ton attaquant compte le plus.
- **Les capitales de ta faction** : certaines donnent +5% à une troupe.

Le but est que ces trois réponses désignent le même type. Si elles se contredisent, c'est que ta recherche est partie d'un côté et ta collection de l'autre : corrige l'une ou l'autre.

Une capitale peut tomber demain, tes dragons non. **Ne choisis jamais une troupe pour ce seul bonus.**`,
    tags: ['type-troupe', 'recherche', 'affinité', 'war-tactics', 'capitale'],
  },
  {
    id: '5-types-de-troupe-differences',
    cat: 'armees',
    sub: 'Type de troupe',
    q: 'Quels sont les cinq types de troupe, et lequel est le meilleur ?',
    a: `**Cavalerie, boucliers, archers, piquiers et siège.** Aucun des quatre premiers ne domine : chacun en bat un et perd contre un autre, pour ±7% par coup.

Ce qui les distingue pour toi, ce sont les dragons qui vont avec :
- **Cavalerie** : bat les boucliers ; 15 dragons verts.
- **Boucliers** : battent les archers ; 15 dragons verts.
- **Archers** : battent les piquiers ; 13 dragons verts.
- **Piquiers** : battent la cavalerie ; 13 dragons verts.

Le **siège** est un outil plutôt qu'un cinquième choix : mauvais contre toutes les armées, trois fois plus efficace contre les structures.

Quand une troupe devient à la mode sur ton serveur, c'est souvent qu'un trio célèbre la porte. Sans ces dragons, tu n'en copierais que la couleur. **La meilleure troupe est celle de tes trois meilleurs.**`,
    tags: ['type-troupe', '±7%', 'siège', 'cavalerie', 'contre'],
  },
  {
    id: 'type-troupe-peu-de-recherche',
    cat: 'armees',
    sub: 'Type de troupe',
    q: "Quelle troupe privilégier quand j'ai encore peu de recherches ?",
    a: `Celle qui se trouve **au croisement** de tes premières recherches et de tes dragons verts. Avec peu de niveaux investis, changer d'avis coûte encore peu : fais le bon choix maintenant.

Prenons un roster de six dragons : Vaeldra, Jagadrix, Rhysarion, Velar, Daemoros et Tonnerre. Le compte des verts donne :
- **Piquiers** : Vaeldra, Jagadrix, Rhysarion → un trio complet.
- **Boucliers** : Rhysarion, Velar → il en manque un.
- **Archers et cavalerie** : un seul dragon chacun.

Même avec un ou deux niveaux déjà mis dans les archers, ce joueur a intérêt à partir en piquiers, et à garder les boucliers comme deuxième piste.

Fais ce compte avec tes six meilleurs, sans y mettre ceux que tu espères obtenir. **La recherche suit les dragons que tu as.**`,
    tags: ['type-troupe', 'roster', 'début', 'recherche', 'affinité'],
  },
  {
    id: 'origine-des-troupes-caserne',
    cat: 'armees',
    sub: 'Type de troupe',
    q: "D'où viennent mes troupes, et lesquelles dois-je produire ?",
    a: `Elles sortent de ta **Caserne**. Ce sont des soldats génériques : ils n'appartiennent à aucun dragon, et toutes tes armées puisent dans la même réserve.

Consacre l'essentiel de ta production à **ta troupe principale**, celle de ta meilleure armée. C'est elle qui profite de tes recherches, elle qui sort le plus souvent, et donc elle qu'il faudra recompléter.

La réserve commune cache un piège : une armée secondaire qui perd beaucoup sur des cibles trop dures consomme les ressources et le temps d'entraînement dont la première aura besoin ce soir. Les mêmes soldats rendent bien plus sous tes meilleurs dragons.

Avant une guerre, additionne la capacité de tes armées de combat et compare-la à ta réserve. **Si tu ne peux pas toutes les remplir, sers-les dans l'ordre de leur force.**`,
    tags: ['troupes', 'caserne', 'production', 'type-troupe', 'réserve'],
  },
  {
    id: 'affinite-plus-20-pourcent-effet',
    cat: 'armees',
    sub: 'Affinité +20%',
    q: 'Que gagne vraiment mon armée avec une affinité verte ?',
    a: `**+20% de stats pour chaque dragon vert.** Le bonus ne se partage pas et ne s'additionne pas : trois verts, ce sont trois dragons à +20%, pas une armée à +60%.

Pour une stat qui vaudrait 100 :
- **Vert** → 120.
- **Neutre** → 100.
- **Rouge** → 80, soit -20%.

Comme toutes les stats montent, le dragon frappe plus fort, encaisse mieux et agit plus tôt. Et puisque c'est un pourcentage, le gain grandit avec lui : l'affinité ne devient jamais un détail.

L'écran de création d'armée te montre la couleur une fois les dragons posés et la troupe choisie. Elle dépend du dragon, pas de ton compte : un neutre se corrige en changeant de troupe ou de dragon.

Passe tes armées en revue et compte les verts. **Chaque vert manquant est un gain à prendre sans dépenser.**`,
    tags: ['affinité', '+20%', 'vert', 'neutre', 'stats'],
  },
  {
    id: 'trouver-ses-dragons-verts',
    cat: 'armees',
    sub: 'Affinité +20%',
    q: 'Comment trouver lesquels de mes dragons sont verts ensemble ?',
    a: `Relève les affinités sur la fiche de chacun, puis **range-les par troupe**. Dans Korvane, la page d'un dragon les donne aussi, même si tu ne l'as pas encore.

Voici le résultat pour un roster de douze dragons :
- **Piquiers** : Syrax, Caraxes, Vaeldra, Rhysarion, Jagadrix.
- **Archers** : Syrax, Vhagar, Daemoros, Zivern.
- **Cavalerie** : Caraxes, Vermax, Sonumbra, Tonnerre.
- **Boucliers** : Vhagar, Rhysarion, Vermax, Velar.

Cinq d'entre eux figurent sur deux lignes : ce sont tes jokers. Place d'abord ceux qui n'ont qu'un vert, puis bouche les trous avec les autres. Ici, Caraxes, Vaeldra et Jagadrix vont en piquiers ; Syrax, Daemoros et Zivern en archers ; Vermax, Sonumbra et Tonnerre en cavalerie ; Vhagar, Rhysarion et Velar en boucliers.

Douze verts sur douze, mais Syrax est séparé de Caraxes. **Si un duo renforce nettement ta première armée, il passe avant ce beau rangement.**`,
    tags: ['affinité', 'vert', 'roster', 'piquiers', 'boucliers'],
  },
  {
    id: 'affinite-siege-ne-compte-pas',
    cat: 'armees',
    sub: 'Affinité +20%',
    q: "L'affinité de siège compte-t-elle dans les combats de dragons ?",
    a: `**Non.** Verte ou rouge, l'affinité de siège ne joue pas quand deux armées s'affrontent. Tu peux l'ignorer en composant tes trios de combat.

Cela évite deux erreurs de lecture :
- **Un rouge en siège n'est pas un défaut.** Syrax, Malachite et Meleys en ont un, et figurent dans le haut de la tier list de Korvane.
- **Un vert en siège n'est pas une troupe de plus.** Vhagar affiche trois verts, mais n'en a que deux pour se battre : boucliers et archers.

Ne passe donc pas un trio en siège sous prétexte que tout s'allume en vert : tu lui donnerais une troupe faible contre toutes les autres, sans rien en échange.

Pour une armée destinée aux structures, le critère est ailleurs : les dégâts y dépendent du nombre de soldats. **Trie alors tes dragons libres par capacité de troupes.**`,
    tags: ['affinité', 'siège', 'rouge', 'structures', 'idée-reçue'],
  },
  {
    id: 'affinite-ou-recherche-leviers',
    cat: 'armees',
    sub: 'Affinité +20%',
    q: 'Affinité ou recherche : que suivre quand elles se contredisent ?',
    a: `**L'affinité en début de règne, la recherche quand elle a pris une vraie avance.** La première vaut +20% de stats dès le premier jour ; la seconde part de zéro et grandit pendant des semaines.

Une fois les arbres bien montés, l'ordre des leviers est : recherche de troupe > affinité verte > capitale (+5%) > contre (±7%, et seulement si tu vois l'ennemi).

Pour savoir où tu en es :
- **Compare tes bonus** de dégâts et de défense dans les deux troupes. Seul l'écart compte.
- **Compte les verts** que tu perdrais. Un soutien neutre se supporte ; trois neutres, rarement.

Si le doute reste, le composeur de Korvane essaie les quatre troupes avec les chiffres de ton compte. Et au prochain règne, évite le dilemme : **mets dès le départ tes recherches sur la troupe de tes verts**.`,
    tags: ['affinité', 'recherche', 'leviers', '+20%', 'priorité'],
  },
  {
    id: 'debloquer-slots-extension-armee',
    cat: 'armees',
    sub: "Slots & taille d'armée",
    q: "Comment débloquer un emplacement d'armée supplémentaire ?",
    a: `Avec la recherche **Extension d'armée**, à la première rangée de l'arbre Tactiques de guerre. Chacun de ses quatre niveaux ouvre un emplacement, jusqu'à cinq armées. Si le suivant est bloqué, lis dans le jeu ce qu'il demande.

Comme toutes les recherches, elle **repart de zéro à chaque Reign**. Tu retrouves tes quinze dragons au début d'une saison, mais pas les places pour les aligner.

Prépare chaque ouverture pendant que la recherche tourne :
- **trois dragons** libres, verts sur une même troupe si possible ;
- **des troupes** en réserve pour les remplir ;
- **des cibles faciles** à proximité, car ils commenceront petits.

Un vétéran à la collection fournie a intérêt à foncer. Avec sept dragons en tout, le troisième emplacement peut attendre : **ouvre au rythme où tu peux remplir**.`,
    tags: ['slots', 'army-expansion', 'extension', 'reset', 'armées'],
  },
  {
    id: 'taille-maximale-une-armee',
    cat: 'armees',
    sub: "Slots & taille d'armée",
    q: "Qu'est-ce qui fixe la taille maximale d'une armée dans Azizarudad ?",
    a: `La taille d'armée est la **somme des capacités de ses trois dragons**. Pour l'agrandir, il faut donc que chacun porte plus de troupes.

Quatre choses y contribuent :
- **Son niveau**, remis à 1 à chaque saison.
- **La recherche Armée du dragon**, remise à zéro elle aussi.
- **Ses étoiles**, qui restent.
- **Un commandant**, à partir de la saison 4 : jusqu'à +20% pour son armée.

La Caserne n'est pas dans la liste. Elle agrandit ta réserve, pas tes armées : tu peux avoir des soldats plein la Forteresse et des dragons qui n'en emmènent qu'une poignée.

Il est donc normal de repartir tout petit après un reset. Pour regrandir vite, regarde lequel de tes trois dragons a le niveau le plus bas, et **commence par lui** pendant que la recherche tourne.`,
    tags: ['taille-armée', 'capacité', 'reign-level', 'troupes', 'étoiles'],
  },
  {
    id: 'remplir-chaque-dragon-au-maximum',
    cat: 'armees',
    sub: "Slots & taille d'armée",
    q: 'Dois-je toujours remplir mes dragons au maximum de troupes ?',
    a: `**Oui, dès qu'il y a un combat.** Partir à moitié plein pour "économiser" produit l'effet inverse : tu frappes moins fort, l'ennemi vit plus longtemps, et il te frappe pendant plus de manches.

Une armée pleine abrège le combat, et un combat court coûte moins de soldats. Elle met aussi chaque dragon à l'abri d'une retraite précoce, qui te priverait de son Ordre.

Trois moments où l'on part incomplet sans le voir :
- **après un gain de niveau**, car la capacité vient de monter ;
- **après une recherche** Armée du dragon ;
- **après une série de petites victoires**, dont les pertes s'additionnent.

Ta réserve est trop courte pour tout le monde ? Laisse une armée à la maison. **Deux armées pleines valent mieux que trois entamées.**`,
    tags: ['troupes', 'capacité', 'pertes', 'reign-level', 'plein'],
  },
  {
    id: 'organiser-cinq-slots-set-fixe',
    cat: 'armees',
    sub: "Slots & taille d'armée",
    q: "Comment organiser mes cinq armées pour qu'elles servent toutes ?",
    a: `Donne à chacune **un métier**, et garde les mêmes trios d'un jour à l'autre. Un set fixe se relance en quelques gestes, et c'est ce qui fait que les cinq sortent vraiment.

Une répartition simple :
- **Armées 1 et 2** : les combats longs, joueurs et grosses cibles. Tes meilleurs dragons, avec du soin.
- **Armées 3 et 4** : le burst, pour les tuiles du quotidien et les défenseurs entamés.
- **Armée 5** : les dragons à faire monter, ou le siège les jours d'assaut.

Évite de répartir tes vedettes pour obtenir cinq armées moyennes : aucune ne prendrait les cibles qui comptent.

Note le plus haut niveau de tuile que chacune bat sans grosses pertes. À chaque connexion, tu sais où l'envoyer. **Ne retouche le set que lorsqu'un dragon éclôt ou gagne une habitude.**`,
    tags: ['set-fixe', 'slots', 'burst', 'armées', 'organisation'],
  },
  {
    id: 'compo-cible-connue-ou-cachee',
    cat: 'armees',
    sub: "Quelle compo selon l'objectif",
    q: 'Dois-je adapter ma compo à chaque cible dans Azizarudad ?',
    a: `Seulement quand tu **connais sa troupe**. Il y a deux sortes de cibles, et deux façons de les aborder.

Selon ce que tu vois :
- **Troupe connue**, comme sur une tuile sous le niveau 10 ou après un espionnage : vise le +7%.
- **Troupe cachée** : envoie ton armée la plus solide, telle quelle.

Même dans le premier cas, adapter veut rarement dire recomposer. Le plus économique est de **distribuer les cibles** : tes boucliers prennent la tuile gardée par des archers, ta cavalerie celle gardée par des boucliers. Personne ne rentre changer de troupe, personne ne perd son vert.

Avant une séance de farm, repère plusieurs tuiles d'un coup et attribue-les à tes armées. Sur un combat, le gain est mince ; **sur une semaine, ce sont des entraînements en moins**.`,
    tags: ['compo', 'scouting', '±7%', 'tuile', 'contre'],
  },
  {
    id: 'compo-robuste-cible-inconnue',
    cat: 'armees',
    sub: "Quelle compo selon l'objectif",
    q: "Quelle armée envoyer contre une cible dont j'ignore tout ?",
    a: `Une armée **sans point faible**, plutôt qu'une armée brillante contre un seul adversaire. Elle doit rester correcte même si elle tombe sur son contre.

Vérifie avant le départ :

1. **Trois dragons verts**, sur une troupe que tu as recherchée.
2. **Un Centre au niveau 16** ou plus, avec le bon allié sur le flanc qu'il favorise.
3. **Un moyen de survie** : soin, Résistance ou Provocation.
4. **Des dégâts qui ne dépendent pas d'un tirage**, au moins sur un dragon.
5. **Le plein de troupes** sur les trois lignes.

Laisse de côté les spécialistes, comme un dragon choisi pour freiner le feu : tu ne sais pas s'il y en aura.

Cette première attaque sert aussi de reconnaissance. **Garde une armée en réserve** jusqu'à la lecture du rapport.`,
    tags: ['compo', 'robuste', 'checklist', 'pvp', 'survie'],
  },
  {
    id: 'compo-plusieurs-vagues-grosse-cible',
    cat: 'armees',
    sub: "Quelle compo selon l'objectif",
    q: 'Dans quel ordre envoyer mes armées sur une grosse cible ?',
    a: `**La plus forte d'abord**, dans la plupart des cas. C'est la seule qui tienne assez longtemps devant un défenseur intact pour lancer tous ses Ordres ; une petite armée y fondrait presque sans l'entamer.

Un assaut bien rangé :
- **Ouverture** : ton armée de combat long, qui casse le gros des troupes.
- **Relais** : la deuxième, de préférence avec la troupe qui contre.
- **Finition** : une armée de burst, pour les restes.
- **Démolition** : le siège, s'il y a une structure, une fois la défense vidée.

Tu ne cherches pas la compo capable de tout faire seule, mais une file où chacune reçoit un ennemi à sa taille.

En alliance, la règle vaut entre joueurs : les gros comptes ouvrent, les petits finissent. **Fais fixer l'ordre d'arrivée avant le premier départ.**`,
    tags: ['compo', 'vagues', 'attrition', 'usure', 'siège'],
  },
  {
    id: 'compo-burst-petites-cibles',
    cat: 'armees',
    sub: "Quelle compo selon l'objectif",
    q: 'Quelle compo pour les petites cibles qui tombent en deux manches ?',
    a: `Une armée de **burst** : trois dragons qui font mal tout de suite. Dans un mini-combat d'une ou deux manches, tout ce qui arrive plus tard n'existe pas.

Lis le calendrier des Ordres :
- **À prendre** : ceux de la manche 1, comme Meleys, Daemoros, Grenat, Zivern ou Tonnerre.
- **À laisser** : les salves de la manche 3, comme celles de Caraxes ou de Tashix, et les effets qui se cumulent.
- **À rendre aux armées de guerre** : les soigneurs, qui n'auront presque rien à réparer.

En archers, Daemoros, Zivern et Grenat forment ainsi un trio tout vert qui frappe dès l'ouverture. L'Initiative compte beaucoup ici : un défenseur abattu avant son tour ne te coûte rien.

Si tes rapports passent à quatre ou cinq manches, la cible n'est plus petite. **Redescends, ou envoie une armée faite pour durer.**`,
    tags: ['compo', 'burst', 'farm', 'mini-combat', 'tuile'],
  },
  {
    id: 'compo-objectif-xp-leveling-dragon',
    cat: 'armees',
    sub: "Quelle compo selon l'objectif",
    q: 'Quelles cibles attaquer pour faire monter mes dragons de niveau ?',
    a: `Les **plus hautes que ton armée bat avec peu de pertes**, parmi les bêtes, les dragons sauvages et les tuiles. Compare l'XP dans tes rapports, et rapporte-la aux troupes perdues et au temps de marche.

Pour rattraper un retardataire, forme une armée école :
- **Deux dragons solides**, qui gagnent le combat à eux seuls.
- **L'élève sur un flanc**, moins exposé qu'au Centre.
- **La troupe des deux porteurs**, même si l'élève y est neutre.

Vise un cran plus bas que d'habitude, car le trio est affaibli, et vérifie après le premier combat ce que l'élève a réellement gagné.

La recherche Entraînement au combat augmente l'XP de chaque sortie. Dès que l'élève touche le plafond de la campagne, **donne sa place au suivant**.`,
    tags: ['xp', 'leveling', 'bêtes', 'tuile', 'niveau'],
  },
  {
    id: 'erreur-dragon-affinite-rouge',
    cat: 'armees',
    sub: 'Erreurs de compo',
    q: "Est-ce grave d'aligner un dragon rouge ou neutre sur ma troupe ?",
    a: `Le rouge coûte **-20% de stats**, mais tu ne le rencontreras pas dans une armée de combat : aujourd'hui, seuls certains dragons sont rouges, et uniquement en siège. **La vraie erreur, c'est le neutre**, parce que rien ne t'alerte.

Un neutre laisse sur la table les +20% qu'un vert aurait eus. Selon le dragon, cela se pardonne ou non :
- **Ton attaquant principal** : corrige tout de suite, toute l'armée en dépend.
- **Un soutien hors pair** : garde-le s'il apporte plus que son remplaçant vert.
- **Un bouche-trou** : remplace-le par un vert de niveau voisin.

L'erreur se glisse souvent après un échange : tu remplaces un dragon, et la troupe reste celle de l'ancien trio. **À chaque changement, regarde de nouveau les trois couleurs.**`,
    tags: ['erreur', 'affinité', 'rouge', 'neutre', 'vert'],
  },
  {
    id: 'erreur-disperser-types-de-troupe',
    cat: 'armees',
    sub: 'Erreurs de compo',
    q: 'Pourquoi éviter de donner une troupe différente à chaque armée ?',
    a: `Parce que **les recherches se paient troupe par troupe**. Chaque type a ses nœuds de dégâts et de défense : en suivre quatre, c'est payer quatre séries et n'en finir aucune avant le reset.

À l'inverse, deux armées de même troupe profitent des mêmes recherches. Chaque niveau acheté sert deux fois.

Un bon équilibre :
- **Une troupe principale**, pour ta meilleure armée, et la deuxième si tes verts le permettent.
- **Une troupe secondaire**, pour ne pas offrir le même contre partout.
- **Le reste au gré des affinités**, sans y mettre de recherche.

Il n'y a donc rien de mal à ce que ta cinquième armée porte une autre troupe, si ses dragons y sont verts. La faute est de vouloir la financer comme la première. **Varie les troupes si besoin, concentre la recherche toujours.**`,
    tags: ['erreur', 'type-troupe', 'recherche', 'mono-type', 'dispersion'],
  },
  {
    id: 'erreur-gaspiller-le-centre',
    cat: 'armees',
    sub: 'Erreurs de compo',
    q: 'Comment savoir si je gaspille la place du Centre de mon armée ?',
    a: `Pose-toi cette question : **que perdrait l'armée si ce dragon passait sur un flanc ?** Si la réponse est "rien", le Centre est gaspillé.

Les trois gaspillages courants :
- **La place d'honneur** : tu y as mis ton dragon préféré, sans lire ce qu'il donne aux autres.
- **La mauvaise aura** : un bonus de feu entre deux Guerriers, ou un atout de combat long sur des tuiles rasées en une manche.
- **Le mauvais côté** : l'avant-garde favorise un flanc, et le dragon qui en profiterait est sur l'autre.

Aucun ne se voit dans le chiffre de puissance, c'est pourquoi on peut les traîner tout un règne.

La correction ne demande ni ressource ni nouveau dragon. Relis ce soir les capacités de tes Centres, armée par armée, et **permute avant de dépenser**.`,
    tags: ['erreur', 'centre', 'aura', 'avant-garde', 'placement'],
  },
  {
    id: 'erreur-courir-apres-le-contre',
    cat: 'armees',
    sub: 'Erreurs de compo',
    q: 'Faut-il refaire mon armée pour tenter de contrer une cible cachée ?',
    a: `**Non.** Tu échangerais des avantages certains contre un +7% que tu n'as guère qu'une chance sur quatre de toucher.

Fais la liste de ce que coûte l'opération :
- **des verts**, donc +20% de stats sur un ou plusieurs dragons ;
- **tes recherches**, si la nouvelle troupe en a moins ;
- **une autre armée**, à laquelle tu empruntes des dragons ;
- **du temps**, puisqu'il faut être à la Forteresse ou en garnison pour changer de troupe.

La tentation vient surtout après une défaite : on a perdu contre des piquiers, alors on passe tout en archers. Mais la prochaine cible n'a aucune raison de ressembler à la dernière.

Si l'enjeu mérite un contre, il mérite un renseignement. **Espionne d'abord ; sans réponse, ne touche à rien.**`,
    tags: ['erreur', '±7%', 'contre', 'scouting', 'cible-cachée'],
  },
];
