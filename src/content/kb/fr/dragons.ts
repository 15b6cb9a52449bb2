/*
 * Supplies the French question-and-answer entries about dragons as one constant array of literals,
 * with no functions, no interpolation and nothing computed at load. Each entry pairs a plain-text
 * question with a Markdown answer, and carries an id, a category, a sub-topic and search-style
 * tags as data beside the text. The import is type-only, so it is erased at build time and serves
 * just to check the entries' shape. The answers lean on one another's figures: the 15-relic
 * hatching cost, the level 16 threshold, the 20 % affinity and the 7 % troop advantage recur in
 * several entries, so a rule change must be carried through all of them.
 */
import type { ArticleSavoir } from '../article';

/**
 * Entries sharing a sub are not always adjacent: 'Ordre & Habitudes' returns at the very end, so
 * grouping has to compare the sub string, whose spelling must match exactly. Keep ids unique and
 * escape backticks inside answers, since a bare one ends the template literal. Blank lines there
 * separate Markdown paragraphs. Derived totals are typed by hand: 15 + 40 + 100 + 180 + 300 + 500
 * gives the 1 135 relics quoted for 6★, and adding 800, 1 250, 2 000 and 3 000 gives 8 185.
 * Likewise 12 + 13 + 13 dragons by rarity must equal 10 + 10 + 9 + 9 by breed, namely 38. The
 * readonly modifier blocks mutation only at compile time.
 */
export const dragons: readonly ArticleSavoir[] = [
  {
    id: 'raretes-rare-epique-legendaire',
    cat: 'dragons',
    sub: 'Rareté & Breed',
    q: "Que change la rareté d'un dragon dans Azizarudad ?",
    a: `Elle fixe la **puissance de ses habitudes**, ce que lui rapporte une étoile et le **Noyau** qu'il réclame. Plus il est rare, plus il ira loin, et plus la route sera longue.

- 🔵 **Rare** : 12 dragons, Noyaux bleus. Les coffres en donnent sans cesse.
- 🟣 **Épique** : 13 dragons, Noyaux violets.
- 🟡 **Légendaire** : 13 dragons, Noyaux or, les plus difficiles à trouver.

Chaque rareté a donc son propre budget : monter les habitudes d'un rare ne coûte aucun Noyau à tes légendaires. Seules les Marques, liées à la race, sont disputées entre eux.

Choisis **un dragon favori par rareté** parmi ceux que tu alignes. Tes trois couleurs de Noyaux travailleront en même temps, au lieu d'attendre le légendaire de tes rêves.`,
    tags: ['rareté', 'rare', 'épique', 'légendaire', 'noyaux'],
  },
  {
    id: 'quatre-breeds-roles-stats',
    cat: 'dragons',
    sub: 'Rareté & Breed',
    q: 'Quelles sont les quatre races (breeds) de dragons dans Azizarudad ?',
    a: `**Guerrier, Chasseur, Sentinelle et Champion.** Chacune a un rôle et une stat clé, qui oriente ses dégâts.

- **Guerrier** (Amplificateur) — Force, physique 🩸 : Vhagar, Venator, Meleys.
- **Chasseur** (Affaiblisseur) — Intelligence, feu 🔥 : Caraxès, Grenat, Sonumbra.
- **Sentinelle** (Soutien) — Instinct, tactique 💜 : Syrax, Malachite, Zivern.
- **Champion** (Suppresseur) — polyvalent : Kalspire, Vermithor, Rhysarion.

Le catalogue compte dix Guerriers, dix Champions, neuf Chasseurs et neuf Sentinelles. La race donne une tendance, **l'Ordre a le dernier mot** : Questeuse de l'Aube est une Sentinelle, et frappe pourtant avec du feu.

Compte les races de tes deux meilleures armées : la plus présente t'indique quelles Marques chercher.`,
    tags: ['breed', 'race', 'rôle', 'stat clé', 'dégâts'],
  },
  {
    id: 'role-champion-suppresseur',
    cat: 'dragons',
    sub: 'Rareté & Breed',
    q: 'À quoi sert un Champion (Suppresseur) dans Azizarudad ?',
    a: `À **tenir l'armée ensemble et gêner celle d'en face**. Le Champion n'a pas de stat clé unique : c'est la race polyvalente.

On le met volontiers au **Centre**, d'où son aura couvre ses deux alliés. À partir du niveau 16, sa capacité d'avant-garde favorise en plus le **flanc droit** : place là le dragon qui en profitera le mieux.

Deux Champions ne se remplacent pas pour autant. Feskar bride les dégâts physiques de l'ennemi, Rhysarion son feu, Kalspire le fait saigner et Vermithor se protège pour frapper plus fort.

Avant d'en choisir un, lis son Ordre et demande-toi **contre quoi il te défend**. Un frein au feu sert peu devant trois Guerriers.`,
    tags: ['champion', 'suppresseur', 'centre', 'aura', 'breed'],
  },
  {
    id: 'role-guerrier-amplificateur',
    cat: 'dragons',
    sub: 'Rareté & Breed',
    q: 'À quoi sert un Guerrier (Amplificateur) dans Azizarudad ?',
    a: `À **frapper en physique**, ou à **prendre les coups à la place des autres**. Sa stat clé est la Force, que l'ennemi contre avec son Instinct.

Il y a deux familles :
- **Les cogneurs**, comme Venator, Meleys ou Daemoros. Ils veulent un allié qui les soigne ou qui baisse l'Instinct adverse.
- **Les provocateurs**, comme Vhagar et Vaeldra. Ils attirent les attaques de base et laissent un allié fragile travailler.

La Force ne protège de rien : un Guerrier n'est pas solide par nature. Avant de lui confier le rôle de tank, regarde ses trois autres stats et ses troupes.

Au Centre, un Guerrier favorise le **flanc gauche** dès le niveau 16. Si tes Guerriers piétinent contre une cible, cherche des Sentinelles en face : leur Instinct amortit le physique.`,
    tags: ['guerrier', 'force', 'physique', 'tank', 'provocation'],
  },
  {
    id: 'role-chasseur-affaiblisseur',
    cat: 'dragons',
    sub: 'Rareté & Breed',
    q: 'À quoi sert un Chasseur (Affaiblisseur) dans Azizarudad ?',
    a: `À **ouvrir la garde de l'ennemi, puis à le brûler**. Le Chasseur vit de son Intelligence, qui nourrit les dégâts de feu.

Certains préparent le terrain : Jagadrix et Grenat baissent l'**Instinct** et l'**Initiative** adverses, les deux stats qui protègent du physique et du feu. D'autres en récoltent le bénéfice : Caraxès ou Sonumbra frappent plusieurs ennemis d'un coup.

Cela trompe à la lecture d'un rapport. Un Chasseur qui affaiblit affiche peu de dégâts, car **son travail apparaît dans ceux de ses alliés**. Juge-le sur le total de l'armée, avec et sans lui.

Beaucoup ont besoin de quelques manches pour donner leur mesure. Offre-leur un soigneur ou un provocateur, et place-les à **droite** si un autre Chasseur tient le Centre.`,
    tags: ['chasseur', 'intelligence', 'feu', 'affaiblisseur', 'debuff'],
  },
  {
    id: 'role-sentinelle-soutien',
    cat: 'dragons',
    sub: 'Rareté & Breed',
    q: 'À quoi sert une Sentinelle (Soutien) dans Azizarudad ?',
    a: `À **rendre ses alliés meilleurs et à les faire durer**. Sa stat clé, l'Instinct, travaille deux fois : elle augmente ses dégâts tactiques et la protège du physique.

Toutes ne soignent pas :
- **Malachite** rend des troupes à toute l'armée.
- **Syrax** prépare un allié de feu, et ne soigne qu'à partir de 6★.
- **Velar** et **Opale** renforcent leurs alliés.
- **Zivern** expose sa cible aux dégâts tactiques.

Une Sentinelle prend sa valeur quand le combat dure. Sur une petite tuile rasée en une manche, son soin n'a pas le temps de partir ; contre un joueur de ta force, chaque soldat rendu frappe encore aux manches suivantes.

Si tu gagnes mais rentres exsangue, **essaie une Sentinelle à la place de ton troisième attaquant**.`,
    tags: ['sentinelle', 'soutien', 'soin', 'instinct', 'récupération'],
  },
  {
    id: 'triangle-stats-choisir-ses-dragons',
    cat: 'dragons',
    sub: 'Rareté & Breed',
    q: 'Comment le triangle de stats aide-t-il à choisir ses dragons ?',
    a: `Il te dit **qui aide qui**. Chaque type de dégâts monte avec une stat de ton dragon et bute sur une stat de sa cible :

- **Physique** : Force contre Instinct.
- **Tactique** : Instinct contre Intelligence.
- **Feu** : Intelligence contre Initiative, la stat qui règle aussi l'ordre des tours.

Pars de ton meilleur attaquant et lis sa ligne. Son partenaire idéal **monte la stat de gauche** chez lui, ou **baisse celle de droite** chez l'ennemi. La seconde option a un atout : elle profite à tous tes dragons du même type.

Solstryker, qui réduit l'Instinct, prépare ainsi le terrain d'un Guerrier, mais n'ajoute rien au feu de Caraxès. Deux bons dragons ne font un bon duo que s'ils **parlent de la même stat**.`,
    tags: ['stats', 'triangle', 'force', 'instinct', 'intelligence', 'initiative'],
  },
  {
    id: 'obtenir-de-nouveaux-dragons',
    cat: 'dragons',
    sub: 'Obtenir des dragons',
    q: 'Comment obtenir de nouveaux dragons dans Azizarudad ?',
    a: `En réunissant leurs **reliques**, surtout dans les **coffres de l'écloserie**. Tu ne choisis pas ce qui tombe : la régularité compte plus que la chance d'un soir.

- **Les coffres** s'ouvrent avec des clés ou de l'or, et une ouverture par jour est offerte.
- **Les événements et la campagne** complètent la récolte.
- **Les cadeaux** : Vaeldra pour la liaison Vuzo Max, Questeuse de l'Aube pour les pré-inscrits du lancement.

Tous les dragons ne sont pas là d'emblée. Starshower et Vermithor entrent dans les coffres au règne 2, Meleys et Nébula au règne 3 : inutile de les y chercher plus tôt.

**Dragons et œufs sont permanents.** Même un dragon sans emploi aujourd'hui pourra compléter ta quatrième ou ta cinquième armée.`,
    tags: ['obtenir', 'dragons', 'coffres', 'reliques', 'œufs'],
  },
  {
    id: 'eclosion-15-reliques',
    cat: 'dragons',
    sub: 'Obtenir des dragons',
    q: 'Combien de reliques faut-il pour faire éclore un dragon ?',
    a: `**15 reliques du même dragon.** Il naît avec sa première étoile. Les reliques de deux dragons différents ne s'additionnent pas, même à rareté égale.

L'éclosion est la marche la plus basse. Pour un épique, la deuxième étoile demande **40** reliques, la troisième **100**, la quatrième **180**. Avoir un dragon et l'avoir prêt sont donc deux étapes : il n'ouvre sa première habitude qu'à 2★.

Les reliques viennent des coffres, où elles s'appellent aussi fragments, et des œufs. Aucune n'est perdue : celles d'un dragon déjà au maximum deviennent de la **poussière** (shard dust), à dépenser au marché.

Parcours ta collection et repère les dragons **proches de 15**. Si l'un d'eux est vert sur ta troupe principale, c'est lui qu'il faut guetter.`,
    tags: ['éclosion', 'reliques', '15 reliques', 'œufs', 'shard dust'],
  },
  {
    id: 'trois-cles-coffres-a-dragons',
    cat: 'dragons',
    sub: 'Obtenir des dragons',
    q: "À quoi servent les trois types de clés de l'écloserie ?",
    a: `À ouvrir des **coffres différents**. Il existe des clés d'**os de dragon**, de **verredragon** et de **feu draconique** ; chaque coffre affiche celle qu'il accepte.

- **Le coffre d'écloserie** donne trois récompenses, parmi tous les dragons de ton règne.
- **Les coffres d'événement** prennent les clés de verredragon et favorisent deux dragons vedettes.
- **Le Coffre du Conquérant** a ses propres clés et ne donne que de l'épique ou du légendaire.

Outre les dragons et leurs reliques, les coffres fournissent des Marques et des Noyaux pour les habitudes.

Les clés de verredragon sont celles qui récompensent la patience : les vedettes changent chaque semaine. **Regarde qui est à l'affiche avant d'ouvrir**, et passe ton tour si tu ne joues aucun des deux.`,
    tags: ['clés', 'coffres', 'verredragon', 'os de dragon', 'feu draconique'],
  },
  {
    id: 'questeuse-aube-dawnseeker-pre-enregistrement',
    cat: 'dragons',
    sub: 'Obtenir des dragons',
    q: "Comment obtenir Questeuse de l'Aube (Dawnseeker) dans Azizarudad ?",
    a: `Elle était offerte, avec **100 pièces d'or**, aux joueurs **pré-enregistrés** avant le lancement. Si tu es arrivé après, ses reliques tombent dans le **coffre d'écloserie**, comme celles des autres rares.

C'est une **Sentinelle Rare** 🔵, dont la stat clé est l'Instinct. Elle est verte 🟢 en **piquiers** et rouge en siège. Son Ordre, *Ailes Flamboyantes*, peut donner de la Résistance à un allié et lance du feu aux manches 3, 6 et 9, plus fort sur une cible en Panique. Sa cinquième habitude, *Première lumière*, attend 10★.

Elle rend service dans une première armée de piquiers, à côté de Vaeldra. Ne regrette rien si tu as manqué le cadeau : un rare précis sort dans **environ une ouverture sur cinq**, et ses étoiles viendront sans forcer.`,
    tags: ["questeuse de l'aube", 'dawnseeker', 'pré-enregistrement', 'gratuit', 'sentinelle'],
  },
  {
    id: 'vaeldra-vuzo-max',
    cat: 'dragons',
    sub: 'Obtenir des dragons',
    q: 'Comment obtenir Vaeldra (récompense Vuzo Max) dans Azizarudad ?',
    a: `En **liant un compte Vuzo Max** à ton compte de jeu. Passe par l'offre affichée dans le jeu, qui en précise les conditions, puis vérifie que le dragon a rejoint ta collection.

Tu reçois un **Guerrier Épique** 🟣, vert 🟢 en piquiers. Son Ordre, **Appât**, provoque les ennemis : c'est un tank, précieux quand tes autres dragons sont encore fragiles.

La liaison te donne le dragon, pas sa carrière. Ses étoiles demandent des reliques, qui tombent dans le coffre d'écloserie et dans le Coffre du Conquérant. C'est aussi par là que tu l'obtiendras **sans Vuzo Max**, une fois 15 reliques réunies.

Si tu as déjà un compte, fais la liaison **tôt dans le règne** : Vaeldra gagnera ses niveaux avec ta première armée au lieu de courir derrière.`,
    tags: ['vaeldra', 'vuzo max', 'gratuit', 'liaison', 'guerrier'],
  },
  {
    id: 'monter-star-rank-avec-reliques',
    cat: 'dragons',
    sub: 'Faire évoluer',
    q: "Combien de reliques coûte chaque étoile d'un dragon ?",
    a: `De **15** pour la première à **3 000** pour la dixième, dans le cas d'un dragon **épique**. Pour une autre rareté, lis le prix sur sa fiche.

- **1★ à 4★** : 15 · 40 · 100 · 180
- **5★ à 7★** : 300 · 500 · 800
- **8★ à 10★** : 1 250 · 2 000 · 3 000

Chaque rang fait grandir le dragon, ajoute environ **20 % de ses stats de base** et lui fait porter plus de troupes. Les rangs pairs ouvrent en plus une habitude.

Le gain reste du même ordre alors que le prix s'envole : atteindre 6★ demande 1 135 reliques en tout, atteindre 10★ en demande 8 185. La dernière étoile coûte à elle seule plus que les sept premières.

Fixe-toi donc **4★, puis 6★** comme étapes, et vois la suite comme un projet de plusieurs règnes.`,
    tags: ['étoiles', 'star rank', 'reliques', 'évolution', 'coût'],
  },
  {
    id: 'difference-niveau-et-star-rank',
    cat: 'dragons',
    sub: 'Faire évoluer',
    q: "Niveau ou étoiles : qu'est-ce qui manque à mon dragon ?",
    a: `Regarde d'abord son **niveau** : c'est le retard le plus rapide à combler. Il monte par les combats ou la viande, jusqu'au plafond de la campagne, et repart à 1 à chaque règne. Les **étoiles** se paient en reliques et restent pour toujours.

Le symptôme te dit lequel travailler :
- **Sa capacité d'avant-garde ne fait rien** → il lui faut le niveau 16, et le Centre.
- **Une habitude reste verrouillée** → il lui faut le prochain rang pair d'étoiles.
- **Il porte peu de troupes** → les deux comptent, commence par le niveau.
- **Il ne gagne plus de niveau** → avance dans la campagne.

Ne condamne jamais un dragon qui a dix niveaux de moins que ses voisins. **Mets-le à leur hauteur**, puis juge s'il lui manque vraiment des étoiles.`,
    tags: ['niveau', 'star rank', 'étoiles', 'reign level', 'reset'],
  },
  {
    id: 'nourrir-viande-monter-niveau',
    cat: 'dragons',
    sub: 'Faire évoluer',
    q: "Comment monter le niveau d'un dragon avec de la viande ?",
    a: `Nourris-le : la **viande** (meat) lui donne des niveaux **tout de suite, sans combat** et sans perdre un soldat. Elle fait partie des gains gratuits de la saison, alors réclame tes récompenses de quêtes et d'événements en regardant lesquelles en contiennent.

Deux pièges t'attendent :
- **Le plafond de la campagne.** La viande ne le franchit pas. Vérifie la marge du dragon avant de le servir.
- **La fin du règne.** La viande non mangée disparaît, et les niveaux aussi.

Elle rend le plus là où le combat est lent ou risqué : un dragon fraîchement éclos qui doit rejoindre ta première armée, ou un Centre à quelques pas du **niveau 16**.

Sers par petites portions, et seulement les dragons qui sortiront **cette semaine**.`,
    tags: ['viande', 'niveau', 'nourrir', 'meat', 'xp'],
  },
  {
    id: 'debloquer-et-ameliorer-une-habitude',
    cat: 'dragons',
    sub: 'Faire évoluer',
    q: 'Comment débloquer puis améliorer une habitude dans Azizarudad ?',
    a: `Les **étoiles** la débloquent, les **Marques** et les **Noyaux** l'améliorent. Une habitude passe par trois états :

1. **Verrouillée** : tu peux la lire, elle ne fait rien.
2. **Ouverte** : le dragon a atteint son seuil, soit 2★, 4★, 6★, 8★ ou 10★ selon sa place dans la liste.
3. **Améliorée** : tu la montes du niveau 1 au niveau 5, avec des Marques de sa race et des Noyaux de sa rareté.

Pour Vhagar, il faut donc des Marques de Guerrier et des Noyaux or ; pour Zivern, des Marques de Sentinelle et des Noyaux violets. Lis le prix de chaque cran avant de valider.

Lis aussi l'habitude **suivante**, encore fermée. Si elle est meilleure et que l'étoile approche, garde tes matériaux pour elle.`,
    tags: ['habitudes', 'marques', 'noyaux', 'débloquer', 'évolution'],
  },
  {
    id: 'habitudes-de-set-etoile',
    cat: 'dragons',
    sub: 'Faire évoluer',
    q: "C'est quoi une habitude de set (⭐) dans Azizarudad ?",
    a: `C'est une habitude marquée d'une **étoile** ⭐, qui **renforce l'Ordre** du dragon au lieu d'agir à côté. C'est le plus souvent la cinquième, celle de 10★.

Nébula en donne un bon exemple. Son Ordre lance du feu aux manches 2, 5 et 8. À 10★, *Fléau du champion* y ajoute une salve aux manches 3, 6 et 9 sur trois ennemis, **triplée sur les Champions**. Le dragon change presque de métier.

D'autres n'attendent pas si longtemps : l'Ordre de Meleys évolue dès 2★, ceux de Syrax, de Kalspire ou de Vermithor à 6★.

Le piège est de choisir un dragon pour un effet que tu ne verras pas avant des mois. Cherche le seuil sur sa fiche, compare-le à tes reliques, et **juge le dragon sur ce qu'il fait à ton rang actuel**.`,
    tags: ['habitude de set', 'set', 'ordre', 'habitudes', '10 étoiles'],
  },
  {
    id: 'echelles-habitudes-niveau-1-a-5',
    cat: 'dragons',
    sub: 'Faire évoluer',
    q: 'Combien gagne une habitude entre le niveau 1 et le niveau 5 ?',
    a: `Cela dépend de l'habitude : les effets suivent **deux échelles de progression** différentes, et leur puissance de départ varie avec la **rareté** du dragon. Deux crans au même prix ne se valent donc pas toujours.

Fais le calcul avec les valeurs de sa fiche. Le gain brut est \`valeur suivante − valeur actuelle\`. Si l'effet ne part qu'une fois de temps en temps, ramène-le à \`gain × chance de déclenchement\`.

Regarde enfin **sur qui** il agit. Un petit bonus donné à trois alliés pendant tout le combat peut dépasser un gros bonus sur un seul dragon pendant une manche.

La puissance 🔥 gagnée ne fait pas cette différence. Avant de dépenser un Noyau or, **compare deux ou trois crans possibles** de cette façon : cela prend une minute.`,
    tags: ['habitudes', 'échelle', 'pourcentage', 'niveau 5', 'rareté'],
  },
  {
    id: 'declenchement-ordre-actif-manches',
    cat: 'dragons',
    sub: 'Ordre & Habitudes',
    q: "Quand l'Ordre d'un dragon se déclenche-t-il en combat ?",
    a: `Tout seul, soit à des **manches fixes**, soit avec une **chance à chaque manche**. Beaucoup d'Ordres mêlent les deux.

Prends Syrax. Sa frappe tactique tombe aux manches **1, 4, 6 et 9**, quoi qu'il arrive. Son bonus à un allié de feu, lui, est tiré au sort à chaque manche : il peut venir trois fois de suite ou se faire attendre.

Or un combat dure dix manches au plus, et souvent **une ou deux** sur une petite cible. Dans ce cas, Syrax a frappé une fois, tandis que Caraxès, dont la salve commence à la manche 3, n'a rien lancé du tout.

Regarde combien de manches durent tes combats habituels, puis **compte les déclenchements qui tiennent dedans**. Un Ordre énorme qui arrive après la fin ne vaut rien.`,
    tags: ['ordre', 'manches', 'chance', 'capacité active', 'déclenchement'],
  },
  {
    id: 'un-ordre-et-cinq-habitudes',
    cat: 'dragons',
    sub: 'Ordre & Habitudes',
    q: 'Combien de capacités possède un dragon dans Azizarudad ?',
    a: `Toujours **un Ordre et cinq habitudes**, quelle que soit sa rareté. S'y ajoute sa capacité d'avant-garde, qui n'est pas une habitude et ne marche qu'au Centre, dès le niveau 16.

L'**Ordre** est sa capacité active, sa signature : il l'a dès l'éclosion. Les **habitudes** arrivent une par une, toutes les deux étoiles, et chacune compte **cinq niveaux**.

Voilà pourquoi deux joueurs peuvent dire l'inverse du même dragon. À 1★, il n'a que son Ordre ; à 6★, trois habitudes l'accompagnent ; à 10★, tout monté, il en a cinq au niveau 5, et sa puissance 🔥 n'a plus rien à voir.

Quand on te vante un dragon, pose donc une question : **à combien d'étoiles, et avec quelles habitudes ?** Compare ensuite avec le tien.`,
    tags: ['ordre', 'habitudes', 'avant-garde', 'capacités', 'puissance'],
  },
  {
    id: 'glossaire-effets-de-statut',
    cat: 'dragons',
    sub: 'Ordre & Habitudes',
    q: 'Que veulent dire les effets cités dans les Ordres des dragons ?',
    a: `Ce sont des **états** posés sur un allié ou un ennemi. Range-les par famille :

- **Saignement, Brûlure, Panique** — des dégâts sur la durée.
- **Avantage, Affaiblissement** — la cible inflige plus, ou moins.
- **Résistance, Vulnérabilité** — elle subit moins, ou plus.
- **Frappe Initiale, Ralentissement** — elle agit plus tôt, ou plus tard.
- **Provocation** — ses attaques de base vont sur le provocateur.
- **Étourdissement** — un contrôle, qui l'empêche d'agir.
- **Récupération** — des troupes lui reviennent.

La valeur et la durée se lisent sur la capacité qui pose l'effet. En saison 4, beaucoup de bonus et de malus **se cumulent par 5 %** au lieu d'agir d'un coup : regarde aussi combien de poses il leur faut.`,
    tags: ['effets', 'statut', 'glossaire', 'buff', 'debuff'],
  },
  {
    id: 'effets-de-controle-dragons',
    cat: 'dragons',
    sub: 'Ordre & Habitudes',
    q: 'Quels dragons posent un Contrôle, et lesquels en profitent ?',
    a: `**Tonnerre** peut étourdir avec son Ordre, **Grenat** aussi à 10★, et **Starshower** peut faire chanceler trois ennemis. À l'autre bout du combo, **Rhysarion** frappe ×1,5 sur une cible sous Contrôle, et **Voleur-de-Mouton** y gagne à 10★.

« Contrôle » désigne une famille de trois états : l'étourdissement, qui empêche d'agir, et deux variantes, dont l'une touche aux attaques. Leur description dans le jeu précise ce que chacun bloque. Un simple malus de stat n'en fait pas partie.

Le Contrôle rapporte alors deux fois : l'ennemi est gêné, et ton attaquant frappe plus fort. Encore faut-il que l'état soit **présent à la bonne manche, sur la bonne cible**.

⚠️ Vérifie les troupes : Tonnerre est vert en cavalerie, Rhysarion non. Un combo aléatoire paie rarement la perte d'un +20 % assuré.`,
    tags: ['contrôle', 'étourdissement', 'stun', 'rhysarion', 'combo'],
  },
  {
    id: 'combos-entre-dragons-duos',
    cat: 'dragons',
    sub: 'Ordre & Habitudes',
    q: "Quels duos de dragons se renforcent l'un l'autre dans Azizarudad ?",
    a: `Ceux où **l'un pose un état et l'autre en tire un bonus**. Ces quatre duos ont en plus une troupe verte en commun :

- **Syrax → Caraxès** (piquiers) : la Frappe Initiale gonfle la salve de feu.
- **Kalspire à 6★ → Sonumbra** (cavalerie) : la Panique double son feu.
- **Daemoros → Vhagar** (archers) : la Brûlure renforce sa Provocation.
- **Kalspire → Meleys à 2★** (cavalerie) : une cible qui saigne peut devenir vulnérable.

Pour en trouver d'autres, cherche le mot « si » dans l'Ordre de ton meilleur dragon, puis un allié qui fournit la condition.

La plupart de ces états dépendent d'un tirage. Ils finissent par tomber dans un long combat, rarement dans un court : **réserve tes duos aux cibles qui résistent**.`,
    tags: ['combo', 'synergie', 'duo', 'panique', 'brûlure'],
  },
  {
    id: 'affinite-verte-neutre-rouge',
    cat: 'dragons',
    sub: 'Affinités de troupe',
    q: "Comment marche l'affinité de troupe d'un dragon dans Azizarudad ?",
    a: `Chaque dragon a ses troupes de prédilection. Avec une troupe **verte** 🟢, il gagne **20 % de stats** ; avec une neutre, rien ; avec une **rouge** 🔴, il en perd 20 %.

Le bonus est personnel, mais la troupe est commune aux trois dragons de l'armée. Un dragon vaut donc aussi par **les compagnons qu'il peut avoir**. Tous les légendaires sont verts sur deux troupes de combat, alors que la plupart des épiques et des rares n'en ont qu'une.

Ne compte pas le siège parmi ces verts : son affinité ne joue pas dans les combats de dragons. C'est d'ailleurs la seule troupe où l'on trouve du rouge aujourd'hui.

Avant d'investir dans un dragon, **nomme les deux alliés verts sur la même troupe** qui joueront avec lui. Si tu n'en trouves pas, attends.`,
    tags: ['affinité', '+20%', 'vert', 'neutre', 'type de troupe'],
  },
  {
    id: 'liste-dragons-verts-par-troupe',
    cat: 'dragons',
    sub: 'Affinités de troupe',
    q: 'Quels dragons sont verts pour chaque type de troupe ?',
    a: `Les voici, **légendaires en tête** :

- **Piquiers (13)** : Syrax, Caraxès, Grenat, Venator, Vermithor, Feux-du-Soleyl, Rhysarion, Vaeldra, Tessarion, Nébula, Jagadrix, Bevlorin, Questeuse de l'Aube.
- **Archers (13)** : Voleur-de-Mouton, Syrax, Vhagar, Fumée-des-Mers, Grenat, Danselune, Meleys, Daemoros, Tashix, Zivern, Solstryker, Antarès, Arrax.
- **Cavalerie (15)** : Voleur-de-Mouton, Caraxès, Fumée-des-Mers, Kalspire, Malachite, Feux-du-Soleyl, Meleys, Vermax, Feskar, Sonumbra, Tairax, Tessarion, Opale, Tonnerre, Arulix.
- **Boucliers (15)** : Vhagar, Kalspire, Malachite, Venator, Vermithor, Danselune, Vermax, Rhysarion, Velar, Starshower, Tairax, Fendombre, Vespérale, Nyrena, Arrax.

Cherche la ligne qui réunit **tes trois meilleurs**.`,
    tags: ['affinité', 'piquiers', 'archers', 'cavalerie', 'boucliers'],
  },
  {
    id: 'cycle-des-contres-et-dragons',
    cat: 'dragons',
    sub: 'Affinités de troupe',
    q: 'Un dragon peut-il en contrer un autre grâce à sa troupe ?',
    a: `Oui, mais le contre vient de la **troupe**, pas du dragon : **7 %** de plus sur chaque coup avec l'avantage, 7 % de moins dans l'autre sens. Chaque troupe bat la suivante :

\`\`\`
Cavalerie → Boucliers → Archers → Piquiers → Cavalerie
\`\`\`

Les dragons à **deux verts** prennent ici leur valeur. Kalspire, Malachite et Vermax sont tous trois verts en cavalerie et en boucliers : ce trio prend la cavalerie contre des boucliers, les boucliers contre des archers, sans jamais perdre son affinité.

Un trio à un seul vert commun n'a pas cette liberté : changer de troupe lui coûterait 20 % de stats par dragon pour gagner 7 % sur les coups. Regarde si **ton armée a une seconde troupe de secours** ; sinon, change de cible plutôt que de troupe.`,
    tags: ['contre', '7%', 'cycle', 'avantage de troupe', 'affinité'],
  },
  {
    id: 'aura-de-race-et-position-centre',
    cat: 'dragons',
    sub: 'Affinités de troupe',
    q: 'Quel flanc mon dragon du Centre favorise-t-il selon sa race ?',
    a: `Le **gauche** si c'est un Guerrier ou une Sentinelle, le **droit** si c'est un Champion ou un Chasseur.

Du Centre, un dragon étend son **aura** à toute l'armée. À partir du **niveau 16**, sa capacité d'avant-garde s'y ajoute, avec un effet pour lui et un autre pour l'allié d'un seul flanc. Il en existe huit, deux par race : Vhagar porte *Résilience du guerrier*, Venator *Zèle du guerrier*.

L'affinité choisit donc tes trois dragons, et l'avant-garde les range. Lis l'effet destiné au flanc : un bonus de dégâts va à l'allié qui frappe avec le bon type, une protection à celui qui tombe en premier.

Chaque fois que tu changes de Centre, **vérifie s'il faut échanger les deux flancs**. C'est un gain qui ne coûte rien.`,
    tags: ['aura', 'centre', 'avant-garde', 'flanc', 'breed'],
  },
  {
    id: 'quels-dragons-monter-en-premier',
    cat: 'dragons',
    sub: 'Quel dragon monter en priorité',
    q: 'Quels dragons monter en priorité dans Azizarudad ?',
    a: `Ceux de ta **première armée**, en commençant par les légendaires que tu alignes vraiment. Si tu as le choix, voici la tête de la tier list de Korvane, une simulation à niveau et étoiles égaux :

1. **Kalspire** — il agit après chaque attaque et entre dans une foule de trios.
2. **Vermithor** — il encaisse et frappe, à partir du règne 2.
3. **Caraxès** — du feu sur toute l'armée adverse.
4. **Meleys** — de gros coups physiques, à partir du règne 3.

Malachite suit de près, et figure dans le meilleur trio de chacun des quatre.

Ton compte n'est pas à égalité, lui : un dragon à 6★ peut passer devant un mieux classé à 1★. Donne la viande à l'armée du moment, et les ressources durables à **trois ou quatre dragons** que tu garderas.`,
    tags: ['priorité', 'légendaire', 'tier list', 'investir', 'kalspire'],
  },
  {
    id: 'meilleur-noyau-armee-piquiers',
    cat: 'dragons',
    sub: 'Quel dragon monter en priorité',
    q: 'Quels dragons choisir pour une armée de piquiers ?',
    a: `Pars de **Syrax et Caraxès**, verts 🟢 tous les deux : l'un donne la Frappe Initiale dont l'autre a besoin. En troisième, **Grenat** ajoute du feu et baisse l'Initiative ennemie, ce qui sert les deux Chasseurs.

Sans ces légendaires, raisonne par poste :
- **Pour encaisser** : Vaeldra, ou Vermithor.
- **Pour frapper** : Tessarion, Nébula, Venator, Feux-du-Soleyl.
- **Pour aider** : Jagadrix, Rhysarion, Bevlorin, Questeuse de l'Aube.

Ce trio est cohérent, ce n'est pas pour autant le plus fort : à 6★, les simulations de Korvane préfèrent **Vermithor** avec Caraxès, et Syrax ou Grenat en troisième. Choisis les piquiers parce que **tes dragons les plus étoilés y sont verts**, et méfie-toi des archers, qui les contrent.`,
    tags: ['piquiers', 'composition', 'syrax', 'caraxès', 'grenat'],
  },
  {
    id: 'fiche-syrax',
    cat: 'dragons',
    sub: 'Fiches dragons',
    q: "À quoi sert Syrax dans une armée d'Azizarudad ?",
    a: `À **épauler un dragon de feu**, tout en frappant de son côté. Syrax est une **Sentinelle Légendaire** 🟡, dont la stat clé est l'Instinct.

Son Ordre, **Fureur Ardente**, inflige des dégâts tactiques aux manches 1, 4, 6 et 9. À chaque manche, il peut aussi donner un bonus de feu et la **Frappe Initiale** à un allié qui frappe au feu. À **6★**, il apporte en plus Récupération et Résistance : c'est le rang à viser, qui ouvre aussi l'habitude Renaissance stratégique.

Ses troupes vertes 🟢 sont les **piquiers** et les **archers**. Associe Syrax à Caraxès en piquiers, ou à Grenat dans l'une comme dans l'autre.

Sans allié de feu, une partie de son Ordre ne sert à personne : **choisis son partenaire avant de choisir sa place**.`,
    tags: ['syrax', 'sentinelle', 'frappe initiale', 'soutien', 'piquiers'],
  },
  {
    id: 'fiche-caraxes',
    cat: 'dragons',
    sub: 'Fiches dragons',
    q: 'À quoi sert Caraxès dans Azizarudad ?',
    a: `À **brûler toute l'armée adverse d'un coup**. Ce **Chasseur Légendaire** 🟡 vit de son Intelligence, et se classe troisième de la tier list de Korvane.

Son Ordre, **Salve Infernale**, frappe trois ennemis aux manches 3, 6 et 9, avec des dégâts **×1,5** s'il a la Frappe Initiale. Ses premières habitudes sont Effroi de combat, Flair du dragon et Flammes paralysantes.

Son défaut se lit dans ce calendrier : pas de salve avant la manche 3. Il brille peu sur les petites tuiles, et doit arriver à son heure avec des troupes.

Il est vert 🟢 en **piquiers**, où Syrax lui donne la Frappe Initiale, et en **cavalerie**, où Malachite et Kalspire forment son meilleur trio simulé. Dans les deux cas, **entoure-le de dragons qui le font durer**.`,
    tags: ['caraxès', 'caraxes', 'chasseur', 'feu', 'cavalerie'],
  },
  {
    id: 'fiche-fumee-des-mers-seasmoke',
    cat: 'dragons',
    sub: 'Fiches dragons',
    q: 'À quoi sert Fumée-des-Mers (Seasmoke) dans Azizarudad ?',
    a: `À **défaire les armées qui comptent sur leurs bonus et leurs soins**. C'est un **Champion Légendaire** 🟡, aux stats polyvalentes.

Son Ordre, **Rage Purificatrice**, inflige des dégâts tactiques aux manches 2, 4, 7 et 9 et retire des bonus à l'ennemi. À **6★**, Rage infectieuse s'en prend aux soins adverses.

⚠️ La saison 4 le modifie : à 6★, son Ordre n'enlève plus de bonus, il pose une **réduction de soins qui se cumule**. Relis sa fiche dans le jeu avant de compter sur l'un ou l'autre.

Vert 🟢 en **cavalerie** et en **archers**, il trouve son meilleur trio simulé avec Malachite et Kalspire, en cavalerie. Sors-le quand tes rapports montrent un adversaire qui **regagne ses troupes** aussi vite que tu les lui prends.`,
    tags: ['fumée-des-mers', 'seasmoke', 'champion', 'tactique', 'anti-soin'],
  },
  {
    id: 'fiche-grenat-crimson',
    cat: 'dragons',
    sub: 'Fiches dragons',
    q: 'À quoi sert Grenat (Crimson) dans Azizarudad ?',
    a: `À **frapper et affaiblir dans le même geste**. Grenat est un **Chasseur Légendaire** 🟡, porté par son Intelligence.

Son Ordre, **Terreur Sanglante**, part aux manches impaires, donc dès la première : du feu, et une baisse d'**Instinct** et d'**Initiative** sur deux ennemis. Tes alliés physiques profitent de la première, tes alliés de feu de la seconde. À **10★**, il peut aussi étourdir.

En saison 4, ses malus s'installent peu à peu, mais la part de ses dégâts qui vient de l'Intelligence double : la recherche Sagesse de Valyria lui va d'autant mieux.

Il est vert 🟢 en **piquiers** et en **archers**. Essaie-le avec Syrax et Caraxès d'un côté, avec Danselune ou Meleys de l'autre : **peu de dragons s'accordent avec autant d'attaquants**.`,
    tags: ['grenat', 'crimson', 'chasseur', 'feu', 'debuff'],
  },
  {
    id: 'fiche-jagadrix',
    cat: 'dragons',
    sub: 'Fiches dragons',
    q: 'À quoi sert Jagadrix dans Azizarudad ?',
    a: `À **faire frapper les autres plus fort**. Ce **Chasseur Rare** 🔵, dont la stat clé est l'Intelligence, ne paie pas de mine : son apport ne se voit pas dans sa puissance.

Son Ordre, **Murmures Sournois**, baisse l'Instinct et l'Initiative des **trois ennemis** aux manches impaires. Le physique et le feu de tes alliés passent mieux ; leurs dégâts tactiques, eux, n'y gagnent rien.

Il n'est vert 🟢 qu'en **piquiers**, où il peut servir Caraxès, Venator ou Vaeldra. Ses reliques tombent souvent, ce qui en fait un bon troisième en début de collection.

⚠️ Reste mesuré : à étoiles égales, la tier list de Korvane le classe avant-dernier, et la saison 4 ôte plus de la moitié de l'un de ses malus. **Joue-le tant qu'il dépanne**, sans lui sacrifier tes Marques.`,
    tags: ['jagadrix', 'chasseur', 'rare', 'amplificateur', 'debuff'],
  },
  {
    id: 'fiche-rhysarion',
    cat: 'dragons',
    sub: 'Fiches dragons',
    q: 'À quoi sert Rhysarion dans Azizarudad ?',
    a: `À **compléter une armée solide sans demander de Noyaux or**. Ce **Champion Épique** 🟣, polyvalent, est l'un des trois épiques de rang A dans la tier list de Korvane.

Son Ordre, **Chant de l'Aube**, frappe deux ennemis en tactique aux manches 2 et 6, **×1,5** s'ils sont sous Contrôle. À chaque manche, il peut aussi réduire le feu adverse, ce qui le rend utile contre les Chasseurs. En saison 4, l'un de ses malus monte par paliers et dure une manche de moins.

Il est vert 🟢 en **piquiers** et en **boucliers**. Son meilleur trio simulé le place à droite de Kalspire, avec Malachite, en boucliers.

N'attends pas d'avoir un poseur de Contrôle pour l'aligner : **le combo est un supplément**, pas sa raison d'être.`,
    tags: ['rhysarion', 'champion', 'contrôle', 'tactique', 'boucliers'],
  },
  {
    id: 'fiche-vaeldra',
    cat: 'dragons',
    sub: 'Fiches dragons',
    q: "À quoi sert Vaeldra dans une armée d'Azizarudad ?",
    a: `À **détourner les coups** de tes dragons fragiles. Vaeldra est un **Guerrier Épique** 🟣, dont la stat clé est la Force.

Son Ordre, **Appât**, a une chance à chaque manche de **provoquer** deux ennemis, et frappe en physique aux manches paires. La Provocation attire les attaques de base : ne compte pas sur elle pour arrêter un Ordre qui touche toute ton armée. Sa première habitude, Courage du dragon, s'ouvre à 2★.

Sa seule troupe verte 🟢 est celle des **piquiers**. Mets à ses côtés un attaquant qui a besoin de temps, comme Caraxès ou Tessarion, et si possible un soin, celui de Bevlorin par exemple.

Un tank perd plus de troupes que ses voisins, c'est son métier. **Garde son niveau à jour et refais son plein** après chaque sortie.`,
    tags: ['vaeldra', 'guerrier', 'tank', 'provocation', 'piquiers'],
  },
  {
    id: 'fiche-vhagar',
    cat: 'dragons',
    sub: 'Fiches dragons',
    q: "À quoi sert Vhagar dans une armée d'Azizarudad ?",
    a: `À **tenir le front tout en frappant lourd**. Ce **Guerrier Légendaire** 🟡 mise sur la Force et figure au rang S de la tier list de Korvane.

Son Ordre, **Liens Ardents**, peut provoquer **trois ennemis** à chaque manche, mieux encore s'ils brûlent, et porte un gros coup physique aux manches paires. Ses habitudes commencent par Bouclier ancestral et Chef de bataille. En saison 4, l'un de ses effets compte comme un malus, que l'ennemi peut donc dissiper.

Ses troupes vertes 🟢 de combat sont les **boucliers** et les **archers**. Pour la Brûlure, Tairax l'accompagne dans le premier cas, Daemoros dans le second.

Tu as Malachite et Venator ? Essaie son meilleur trio simulé : **Vhagar au Centre, Malachite à gauche, Venator à droite**, en boucliers.`,
    tags: ['vhagar', 'guerrier', 'tank', 'provocation', 'boucliers'],
  },
  {
    id: 'fiche-kalspire-malachite',
    cat: 'dragons',
    sub: 'Fiches dragons',
    q: 'À quoi servent Kalspire et Malachite dans Azizarudad ?',
    a: `À former le **socle d'une armée qui use l'ennemi sans s'user**. Ces deux **Légendaires** 🟡 sont verts 🟢 en **cavalerie** et en **boucliers**.

- **Kalspire**, Champion polyvalent : Frappe Tactique ajoute un coup tactique après chaque attaque de base, avec une chance de Saignement, et de Panique à 6★.
- **Malachite**, Sentinelle d'Instinct : Ralliement du Protecteur rend des troupes aux trois alliés aux manches 2, 5 et 8, et augmente les dégâts tactiques du plus fort.

L'un frappe sans pause, l'autre le renforce et répare. Avec Vermithor, en boucliers, c'est le **meilleur trio** des simulations de Korvane.

Mets Kalspire au Centre, Malachite à gauche, et à droite ton meilleur dragon vert : Danselune en boucliers, Caraxès en cavalerie.`,
    tags: ['kalspire', 'malachite', 'duo', 'soin', 'boucliers', 'cavalerie'],
  },
  {
    id: 'dragon-de-saison-ou-dragon-durable',
    cat: 'dragons',
    sub: 'Quel dragon monter en priorité',
    q: 'Faut-il investir dans un dragon que je remplacerai plus tard ?',
    a: `**En niveaux, oui ; en habitudes, avec retenue.** Le niveau repart à 1 à chaque règne, pour tous tes dragons : nourrir un remplaçant ne t'engage à rien. Les étoiles et les habitudes restent, et avec elles tes erreurs.

Classe donc tes dragons en deux groupes :
- **Les piliers**, que tu vois encore dans tes deux meilleures armées dans trois règnes. Ils reçoivent tout.
- **Les intérimaires**, qui tiennent une place en attendant mieux. Ils reçoivent de l'expérience, leurs propres reliques, et les matériaux dont aucun pilier n'a l'usage.

Un intérimaire ne finit d'ailleurs pas au rebut : il descend dans la troisième armée, puis dans la quatrième.

**Refais ce tri à chaque reset**, quand tout le monde est au niveau 1 et que changer ne coûte rien.`,
    tags: ['permanent', 'reset', 'investir', 'reign', 'priorité'],
  },
  {
    id: 'dragons-pour-attrition-plusieurs-vagues',
    cat: 'dragons',
    sub: 'Quel dragon monter en priorité',
    q: 'Quels dragons privilégier pour user une cible en plusieurs vagues ?',
    a: `Ceux qui **détruisent le plus avant de céder**. Le défenseur ne récupère pas ses troupes entre deux attaques : tout ce qu'une vague lui prend est acquis, même si elle perd.

Le bon profil dépend du temps que ton armée tient :
- **Elle tombe vite** : prends des Ordres qui partent dès la manche 1, comme ceux de Meleys, Grenat ou Daemoros.
- **Elle tient longtemps** : prends du soin et des effets qui s'accumulent, comme Malachite avec Kalspire.

Cette guerre d'usure récompense la **profondeur** de ta collection. Une fois ta première armée solide, monter trois dragons corrects pour la deuxième peut rapporter plus qu'un cran de plus sur ta vedette.

Exception en saison 4 : les dragons sauvages regagnent des troupes avec le temps. **Serre tes vagues.**`,
    tags: ['attrition', 'usure', 'vagues', 'soin', 'défenseur'],
  },
  {
    id: 'issue-du-combat-poids-des-ordres',
    cat: 'dragons',
    sub: 'Ordre & Habitudes',
    q: "Un bon Ordre suffit-il à décider de l'issue d'un combat ?",
    a: `Non. Un Ordre frappe avec les troupes qui restent à son dragon, et **un dragon sans troupes se retire**, emportant sa capacité. Quand tout un camp s'est retiré, c'est la victoire de l'autre ; si les deux tiennent après dix manches, c'est l'**enlisement**.

Ce qui porte l'Ordre compte donc autant que lui :
- la **recherche de troupe**, discrète au début du règne, lourde à la fin ;
- l'**affinité verte**, +20 % de stats dès le premier jour ;
- l'**aura du Centre**, qui profite aux trois ;
- l'**avantage de troupe**, ±7 %, pour départager.

Après une défaite, repère la manche où ton meilleur dragon s'est retiré. Si c'est avant son grand coup, ne change pas d'attaquant : **donne-lui de quoi tenir jusque-là**.`,
    tags: ['victoire', 'enlisement', 'défaite', 'retraite', 'leviers'],
  },
];
