/*
 * Supplies the French help articles on Fortress tiers, builders and research trees as one constant
 * array, with no logic of its own. Each entry pairs a player's question with a complete answer
 * written in lightweight Markdown, plus an id, a category, a subsection and tags. The category is
 * the same throughout, so the subsection is what divides the set, and entries sharing one sit next
 * to each other. Answers often lean on game figures that other answers repeat, so a balance change
 * usually means editing several entries together. The import is type-only: it checks the shape of
 * the entries at compile time and leaves nothing to load at run time.
 */
import type { ArticleSavoir } from '../article';

/**
 * Answers are template literals, so line breaks and blank lines belong to the text; continuation
 * lines start at column zero because indentation would enter the string. A literal backtick must
 * be escaped, as in the efficiency formula, and a dollar sign followed by an opening brace would
 * start an interpolation. Keep ids unique and copy subsection labels exactly, since a differing
 * accent makes a different string. `readonly` blocks array changes in the type checker only,
 * without freezing it. Figures must agree across entries: one army plus the four levels of
 * Extension d'armée gives the five armies cited under Assaut impitoyable and Entraînement au
 * combat.
 */
export const recherches: readonly ArticleSavoir[] = [
  {
    id: 'forteresse-paliers-ce-quils-ouvrent',
    cat: 'recherches',
    sub: 'La Forteresse',
    q: 'À quoi servent les paliers de la Forteresse dans Azizarudad ?',
    a: `Ils **ouvrent la suite de ton développement** : bâtiments et recherches. Quand tout semble verrouillé à la fois, c'est en général le palier qu'il faut monter.

Un palier ne gagne pourtant aucun combat par lui-même. Il donne le droit de construire et de chercher ; la force vient de ce que tu en fais ensuite. Alterne donc : un palier, puis les deux ou trois améliorations qu'il rend possibles et qui te servent, puis le suivant.

Paliers et recherches **repartent de zéro à chaque règne**. Rien ne t'oblige à tout remplir : un bâtiment que personne ne réclame peut rester en retard.

➡️ Ouvre la recherche qui te fait envie, lis ce qu'elle exige, et **remonte la chaîne des prérequis** jusqu'à ton chantier du jour.`,
    tags: ['forteresse', 'paliers', 'stronghold', 'reign', 'reset'],
  },
  {
    id: 'forteresse-tier-10-avant-fin-reign',
    cat: 'recherches',
    sub: 'La Forteresse',
    q: 'Comment atteindre le palier 10 de la Forteresse avant la fin du règne ?',
    a: `En comptant **à rebours**. La campagne demande le palier 10, un règne dure environ huit semaines, et un palier inachevé ne se reporte pas sur le suivant.

Chaque semaine, cherche lequel de ces trois freins te retient :
- **Le temps** : tes stocks sont pleins, le chantier est long. Enchaîne sans trou.
- **Les ressources** : tes bâtisseurs attendent. Prends des tuiles de celle qui manque.
- **Un prérequis** : lance-le pendant que le palier précédent se construit.

Vérifie aussi que ton Entrepôt peut contenir le prix demandé, et n'estime pas les derniers paliers d'après la durée des premiers.

➡️ Demande à un allié plus avancé **les durées qu'il voit**, additionne-les, et garde plusieurs jours de marge.`,
    tags: ['forteresse', 'tier-10', 'campagne', 'planning', 'reign'],
  },
  {
    id: 'forteresse-batisseurs-files-de-construction',
    cat: 'recherches',
    sub: 'La Forteresse',
    q: 'Comment fonctionnent les bâtisseurs, et comment les garder occupés ?',
    a: `Chaque bâtisseur est une **file de construction** : il mène un chantier à la fois, en parallèle des autres. Le temps qu'il passe à attendre ne se récupère pas.

Donne-leur des rôles. L'un suit le **chemin de la Forteresse**, paliers et prérequis. L'autre prend le reste, production et stockage, sans vider la caisse du premier.

Accorde ensuite les durées à ta journée :
- **quand tu joues**, enchaîne les chantiers courts ;
- **avant de dormir ou de travailler**, lance les plus longs.

Un chantier de vingt minutes lancé au coucher, c'est une nuit perdue. Un minuteur de Korvane peut te prévenir de la fin des autres.

➡️ Avant de quitter le jeu, **prévois le chantier suivant et son prix**, pas seulement celui que tu lances.`,
    tags: ['forteresse', 'batisseurs', 'construction', 'files', 'minuteur'],
  },
  {
    id: 'forteresse-troisieme-batisseur-utile',
    cat: 'recherches',
    sub: 'La Forteresse',
    q: 'Le troisième bâtisseur permanent vaut-il son prix dans Azizarudad ?',
    a: `**Seulement si ce sont tes bâtisseurs qui te freinent.** Il ajoute une file de construction ; il ne raccourcit aucun chantier et ne fournit aucune ressource.

Observe-toi pendant trois jours :
- **Toutes tes files tournent et tes stocks débordent** : il te servira.
- **Une file attend souvent, faute de bois ou de pierre** : tu paierais pour un chômeur de plus.

Son atout est d'être **permanent**, alors que la Forteresse est à rebâtir à chaque règne. Plus tu comptes jouer de saisons, plus il sert. Il soulage aussi ceux qui se connectent peu, en lançant un chantier de plus par visite.

➡️ Lis le prix et les conditions dans la boutique, et vois-le comme un **achat de confort** : il ne rend aucun dragon plus fort.`,
    tags: ['forteresse', '3e-batisseur', 'boutique', 'permanent'],
  },
  {
    id: 'forteresse-construire-plus-vite',
    cat: 'recherches',
    sub: 'La Forteresse',
    q: 'Comment construire et améliorer ma Forteresse plus vite ?',
    a: `Supprime d'abord les **temps morts** : un chantier qui démarre trois heures en retard perd plus que ce qu'un petit bonus lui rendra.

Ensuite, ajoute ce qui raccourcit vraiment :
- **Les reliques précieuses** du premier groupe d'Expansion de royaume, qui optimisent le temps et les coûts de la Forteresse, à chaque règne.
- **La capitale de la construction**, +5 % de vitesse pour ta faction : Castral Roc aux règnes 1 et 2, Villevieille au règne 3.
- **Les tuiles** de bois, de pierre et de fer, pour ne jamais attendre le prix.

Si un événement d'amélioration de la Forteresse approche, lis ce qu'il compte et cale un gros chantier dessus, sans t'arrêter des jours pour lui.

➡️ **Réunis le prix du prochain palier pendant que celui-ci se construit.**`,
    tags: ['forteresse', 'construction', 'vitesse', 'heirlooms', 'capitale'],
  },
  {
    id: 'tactiques-extension-armee-slots',
    cat: 'recherches',
    sub: 'Arbre Tactiques de guerre',
    q: "Faut-il commencer l'arbre Tactiques de guerre par Extension d'armée ?",
    a: `**Oui.** C'est le premier nœud de l'arbre, et le seul qui te donne **une armée entière** par niveau là où les autres ajoutent un bonus. Il en compte quatre, pour arriver à cinq armées.

Son premier niveau double le nombre de tuiles que tu peux attaquer à la fois. Les suivants apportent proportionnellement moins, d'autant que tu y mets des dragons de plus en plus modestes. Le dernier peut donc passer après une bonne recherche de combat.

Ne le confonds pas avec deux noms voisins :
- **Armée du dragon** agrandit les armées que tu as déjà.
- **Siège du commandant** ouvre une place de commandant, pour la saison 4.

➡️ Prends les premiers niveaux **dès qu'ils sont accessibles**, et les derniers quand des dragons attendent au repos.`,
    tags: ['tactiques', 'extension-armee', 'slots', 'armees'],
  },
  {
    id: 'tactiques-degats-par-type-de-troupe',
    cat: 'recherches',
    sub: 'Arbre Tactiques de guerre',
    q: 'Que valent les recherches de dégâts par troupe (cavalerie/archers/piquiers/boucliers) ?',
    a: `**Peu au début, beaucoup à la fin.** Chaque troupe a son nœud de dégâts, en deux étages : cinq niveaux pour le I, à la troisième rangée de l'arbre, puis dix pour le II, à la septième.

Un niveau isolé se remarque à peine dans un rapport. C'est leur somme qui finit par faire de la recherche de troupe le premier levier d'une armée, contre les joueurs comme contre les tuiles.

Le bonus suit la **troupe**, pas le dragon. Dégâts des archers I profite à toutes tes armées d'archers, et cesse de servir à celle que tu passes en cavalerie. Le siège a son propre nœud.

Ne te laisse pas tenter par les quatre cases d'une même rangée sous prétexte qu'elles sont ouvertes.

➡️ **Termine l'étage I de ta troupe principale**, puis avance vers son étage II.`,
    tags: ['tactiques', 'degats', 'type-troupe', 'early-game'],
  },
  {
    id: 'tactiques-defense-par-type-de-troupe',
    cat: 'recherches',
    sub: 'Arbre Tactiques de guerre',
    q: "La recherche de défense d'une troupe vaut-elle celle de ses dégâts ?",
    a: `Elle répond à un autre problème. Les dégâts te font **gagner** un combat ; la défense te permet de **le recommencer**, en réduisant ce que subissent tes soldats.

Elle arrive plus tard dans l'arbre : cinq niveaux à la cinquième rangée, dix autres à la neuvième. Ton dernier rapport te dit si elle presse :
- **Tu gagnes, mais la Caserne ne suit plus** → défense.
- **Tu finis en enlisement avec beaucoup de troupes** → dégâts.
- **Tu perds de peu** → les deux aident, prends le niveau le moins cher.

Dans un long combat, elle attaque à sa manière : les soldats épargnés frappent encore à la manche suivante.

➡️ Monte-la sur **la même troupe que tes dégâts**, pour avoir une armée complète plutôt que deux moitiés.`,
    tags: ['tactiques', 'defense', 'degats-subis', 'type-troupe'],
  },
  {
    id: 'tactiques-assaut-impitoyable-pve',
    cat: 'recherches',
    sub: 'Arbre Tactiques de guerre',
    q: 'À quoi sert la recherche Assaut impitoyable dans Azizarudad ?',
    a: `À frapper plus fort les **ennemis tenus par le jeu** (PvE), quelles que soient ta troupe et la race de tes dragons. Elle est accessible dès la deuxième rangée de l'arbre et compte quinze niveaux.

C'est ce qui la rend si commode en début de règne. Tu ne combats presque que des défenseurs de tuiles, tes cinq armées en profitent ensemble, et tu n'as pas encore besoin d'avoir choisi ta troupe. Battre plus tôt le niveau de tuile supérieur accélère ensuite toute ton économie.

⚠️ Elle ne fait **rien contre un joueur**. Une armée qui écrase les tuiles grâce à elle peut décevoir à sa première vraie bataille.

➡️ Pousse-la tant que tu butes sur des tuiles, et **bascule vers les recherches de troupe** quand la guerre approche.`,
    tags: ['tactiques', 'assaut-impitoyable', 'pve', 'degats', 'farm'],
  },
  {
    id: 'tactiques-defense-robuste-pve',
    cat: 'recherches',
    sub: 'Arbre Tactiques de guerre',
    q: 'Défense robuste protège-t-elle ma Forteresse contre les autres joueurs ?',
    a: `**Non**, malgré son nom. Défense robuste réduit les dégâts que tu subis face aux **ennemis du jeu** (PvE). C'est une recherche de farm, pas un rempart contre les pillards.

Vois-la comme une économie. Chaque soldat qu'elle sauve sur une tuile est un soldat que tu n'as ni à payer ni à attendre, et ton armée enchaîne plus de cibles avant de rentrer. Plus tu attaques, plus ses quinze niveaux se remboursent.

Contre les joueurs, regarde ailleurs :
- **la défense de ta troupe**, dans le même arbre ;
- **la défense par race**, dans Soins de dragon ;
- **l'Entrepôt**, pour tes stocks.

➡️ Si tu gagnes tes combats de tuiles mais **manques toujours de troupes**, fais-la passer devant Assaut impitoyable.`,
    tags: ['tactiques', 'defense-robuste', 'pve', 'degats-subis', 'pertes'],
  },
  {
    id: 'tactiques-precision-de-siege',
    cat: 'recherches',
    sub: 'Arbre Tactiques de guerre',
    q: 'Quand faut-il monter la recherche Précision de siège ?',
    a: `Quand ton alliance commence à **attaquer des structures**, ou si la campagne te demande des dégâts de siège. Ses quinze niveaux augmentent ce que tu enlèves aux points et aux sièges du pouvoir.

Elle multiplie une base très inégale : **6** par soldat de siège, **2** par soldat d'un autre type. Le même niveau de recherche rapporte donc trois fois plus à celui qui amène la bonne troupe. Former une vraie armée de siège passe avant.

Elle ne t'aide pas à battre les défenseurs. Si tes assauts échouent avant d'entamer la durabilité, le problème est ailleurs.

C'est une bonne spécialité pour un compte modeste, car le niveau des dragons ne compte pas contre un mur.

➡️ Demande à ton alliance **la date du prochain assaut**, et lance-la quelques jours avant.`,
    tags: ['tactiques', 'siege', 'durability', 'structures', 'alliance'],
  },
  {
    id: 'tactiques-entrainement-au-combat-xp',
    cat: 'recherches',
    sub: 'Arbre Tactiques de guerre',
    q: 'La recherche Entraînement au combat fait-elle monter mes dragons plus vite ?',
    a: `Oui : ses dix niveaux augmentent l'**XP que tes dragons gagnent en combattant**. Elle n'a rien à voir avec l'entraînement des troupes, et son texte ne parle pas de la viande.

Sa valeur dépend de ce qu'il te reste à gagner :
- **Tôt dans le règne**, avec quinze dragons à monter, elle sert à chaque sortie.
- **Quand ta première armée attend au plafond** de la campagne, elle n'aide plus que les suivantes.
- **Dans les derniers jours**, elle arrive trop tard.

Elle récompense aussi l'activité. Un joueur qui lance deux combats par jour en tirera peu ; celui qui fait tourner cinq armées, beaucoup.

➡️ Si tes dragons sont **sous le plafond** et que tu joues souvent, prends-la dès que la quatrième rangée s'ouvre.`,
    tags: ['tactiques', 'xp', 'reign-level', 'entrainement-au-combat'],
  },
  {
    id: 'tactiques-autres-noeuds-demarche-reposition',
    cat: 'recherches',
    sub: 'Arbre Tactiques de guerre',
    q: 'À quoi servent Marche rapide et Changement de position rapide ?',
    a: `À **arriver à temps**. Aucun des deux ne change un combat, mais ils ne servent pas aux mêmes trajets :
- **Marche rapide** accélère toutes tes armées. Elle sert chaque jour, dès la deuxième rangée.
- **Changement de position rapide** fait rejoindre plus vite une garnison à tes renforts.

Deux nœuds complètent cette logistique. **Renforts rapides** ajoute jusqu'à 20 % de vitesse aux renforts, et **Renforts des ruines** une garnison par niveau dans les ruines.

La marche profite surtout à qui relance ses armées dès leur retour. Si les tiennes attendent des heures à la maison, quelques minutes gagnées ne changeront rien.

➡️ Prends Marche rapide pour toi, et les trois autres **si ton alliance compte sur toi en défense**.`,
    tags: ['tactiques', 'marche-rapide', 'renforts', 'garnison', 'ruines'],
  },
  {
    id: 'soins-dragon-contenu-de-larbre',
    cat: 'recherches',
    sub: 'Arbre Soins de dragon',
    q: "Que contient l'arbre de recherche Soins de dragon dans Azizarudad ?",
    a: `Tout ce qui **renforce les dragons eux-mêmes**. Malgré son nom (Dragon Care), tu n'y trouveras pas de soin : aucun de ses nœuds ne rend de troupes.

Ses dix rangées alternent trois familles :
- **Armée du dragon**, en quatre étages : plus de troupes par dragon.
- **Les quatre stats**, en deux étages : pour tous tes dragons.
- **Dégâts et défense par race**, en deux étages : pour une race à la fois.

Son grand mérite est de ne pas dépendre de la troupe. Tu peux passer des archers aux boucliers sans rien perdre de ce que tu y as mis. Comme les deux autres arbres, il repart de zéro à chaque règne.

➡️ Tant que tu hésites sur ta troupe principale, **investis ici** : les deux premières rangées servent à coup sûr.`,
    tags: ['soins-dragon', 'dragon-care', 'stats', 'breed', 'arbre'],
  },
  {
    id: 'soins-dragon-puissance-sagesse-valyria',
    cat: 'recherches',
    sub: 'Arbre Soins de dragon',
    q: 'Puissance de Valyria ou Sagesse de Valyria : que donnent ces recherches ?',
    a: `**Puissance de Valyria** monte la **Force** de tous tes dragons, **Sagesse de Valyria** leur **Intelligence**. Chacune a cinq niveaux à l'étage I, puis dix à l'étage II.

« Tous tes dragons » ne veut pas dire que tous en profitent autant :
- **La Force** nourrit les dégâts physiques et ne protège de rien. Elle va d'abord à tes Guerriers.
- **L'Intelligence** nourrit le feu et amortit les dégâts tactiques. Même un dragon sans feu y gagne un peu de solidité.

Ne te fie pas au mot « Puissance » : ce n'est pas un bonus général. Avec Caraxes et Grenat pour attaquants, c'est bien la Sagesse qui fait monter tes dégâts.

➡️ Ouvre un rapport, repère **le dragon qui frappe le plus**, et prends la recherche de son type de dégâts.`,
    tags: ['soins-dragon', 'force', 'intelligence', 'stats', 'valyria'],
  },
  {
    id: 'soins-dragon-instinct-premiere-flamme',
    cat: 'recherches',
    sub: 'Arbre Soins de dragon',
    q: "Que m'apportent Instinct de Conquérant et Première flamme ?",
    a: `Deux stats qui **protègent autant qu'elles aident à frapper**, pour tous tes dragons. Tu les trouves à la deuxième rangée, puis à la septième pour leur étage II.

Leur double emploi :
- **Instinct de Conquérant** → l'Instinct, qui amortit le physique et renforce tes dégâts tactiques.
- **Première flamme** → l'Initiative, qui amortit le feu et te fait agir plus tôt.

Le nom de la seconde induit en erreur : **elle n'augmente pas tes dégâts de feu**. Elle te défend contre ceux des autres.

Ce sont les recherches à choisir en regardant l'adversaire. Relis tes trois dernières défaites et note qui t'a fait le plus mal.

➡️ Battu par des Guerriers, monte l'**Instinct** ; battu par des Chasseurs, monte l'**Initiative**.`,
    tags: ['soins-dragon', 'instinct', 'initiative', 'stats', 'defense'],
  },
  {
    id: 'soins-dragon-quelle-stat-en-premier',
    cat: 'recherches',
    sub: 'Arbre Soins de dragon',
    q: 'Quelle stat rechercher en premier pour mon roster de dragons ?',
    a: `La **stat d'attaque de ta première armée**. Compte les dragons qui y font vraiment les dégâts, pas ceux de toute ta collection.

Trois exemples :
- **Vhagar, Venator et Malachite** : deux frappeurs physiques → Force.
- **Syrax, Caraxes et Grenat** : deux lanceurs de feu → Intelligence.
- **Kalspire, Malachite et Velar** : du tactique → Instinct.

Ton armée mêle les trois types ? Commence par l'Instinct ou l'Intelligence, qui servent aussi en défense. L'Initiative fait un bon deuxième choix pour tout le monde, puisque chaque dragon gagne à jouer tôt.

L'étage I ne compte que cinq niveaux par stat : une erreur à ce stade se rattrape.

➡️ **Réserve ta vraie décision à l'étage II**, deux fois plus long, quand ton trio sera fixé.`,
    tags: ['soins-dragon', 'stats', 'roster', 'priorite'],
  },
  {
    id: 'soins-dragon-armee-du-dragon-capacite',
    cat: 'recherches',
    sub: 'Arbre Soins de dragon',
    q: "La recherche Armée du dragon vaut-elle la peine d'être montée ?",
    a: `Oui, c'est l'une des plus sûres : elle augmente les **troupes portées par chaque dragon**, sans condition de race, de troupe ni d'adversaire.

Elle revient quatre fois dans l'arbre, avec cinq niveaux à chaque fois. Les étages I à IV annoncent **+250, +500, +1 000 et +250** troupes : le troisième est le gros morceau, et le quatrième n'est pas la suite que l'on imagine.

Le gain est un nombre de soldats, pas un pourcentage. Il pèse donc surtout sur les dragons qui en portent peu : tous en début de règne, puis ceux de tes dernières armées. Il compte aussi contre les structures, où seules les troupes font les dégâts.

⚠️ Une capacité vide ne se bat pas. **Lance un entraînement en même temps** que la recherche, pour remplir les nouvelles places.`,
    tags: ['soins-dragon', 'armee', 'capacite', 'troupes', 'siege'],
  },
  {
    id: 'soins-dragon-degats-par-race',
    cat: 'recherches',
    sub: 'Arbre Soins de dragon',
    q: 'Pour quelle race monter les recherches de dégâts de Soins de dragon ?',
    a: `Pour celle qui **inflige le plus de dégâts** dans tes armées, qui n'est pas toujours la plus nombreuse. Il existe un nœud par race : cinq niveaux à la quatrième rangée, dix à la neuvième.

Un bonus en pourcentage ne vaut que par ce qu'il multiplie. Si tu alignes deux Sentinelles de soutien autour d'un Chasseur qui fait presque tout le travail, **Dégâts des Chasseurs** l'emporte, à un dragon contre deux.

Ici, c'est la race qui compte et non le type de coup. Dégâts des Champions sert aussi bien le tactique de Kalspire que le feu de Tessarion. Et ce bonus vient en plus de celui de ta troupe.

➡️ Sur quelques rapports de tes deux meilleures armées, **additionne les dégâts par race**, et monte celle qui arrive en tête.`,
    tags: ['soins-dragon', 'breed', 'degats', 'champion-guerrier-sentinelle-chasseur'],
  },
  {
    id: 'soins-dragon-defense-par-race',
    cat: 'recherches',
    sub: 'Arbre Soins de dragon',
    q: 'La défense par race doit-elle suivre la même race que mes dégâts ?',
    a: `**Pas forcément.** Les dégâts vont à celui qui frappe, la défense à **celui qui reçoit**, et ce sont souvent deux dragons différents.

Regarde où tombent tes pertes :
- **Sur un provocateur**, Vhagar ou Vaeldra → Défense des Guerriers.
- **Sur ton Centre**, que les trois ennemis peuvent viser → la défense de sa race.
- **Sur un soigneur qui se retire trop tôt** → la sienne, car toute l'armée en pâtit.

Ces nœuds réduisent les dégâts subis sans distinguer physique, feu et tactique. Ils arrivent tard : l'étage I à la sixième rangée, l'étage II à la toute dernière. Tu auras donc des semaines de rapports pour choisir.

Si tes pertes sont bien réparties entre trois races, **la défense de ta troupe** les couvre toutes d'un coup.`,
    tags: ['soins-dragon', 'breed', 'defense', 'degats-subis', 'tank'],
  },
  {
    id: 'infrastructure-batiments-de-production',
    cat: 'recherches',
    sub: 'Infrastructure',
    q: 'Quel bâtiment de production monter pour quelle ressource dans Azizarudad ?',
    a: `Chaque ressource a le sien, et l'arbre Infrastructure augmente sa **production par heure** :
- **Grenier** → nourriture.
- **Scierie** → bois.
- **Carrière** → pierre.
- **Fonderie** → fer.

Chacun compte quinze niveaux, puis quinze autres à l'étage II. Ne les monte pas de front : suis **la ressource qui bloque ta prochaine amélioration**, et laisse celle qui déborde. La nourriture, au passage, n'est pas la viande de tes dragons.

Un niveau de production est un placement. Divise son prix par le gain horaire affiché : tu obtiens à peu près le nombre d'heures qu'il met à se rembourser.

➡️ Si ce délai dépasse **le temps qu'il reste au règne**, garde tes ressources et va plutôt prendre une tuile.`,
    tags: ['infrastructure', 'production', 'ressources', 'bois-pierre-fer-nourriture'],
  },
  {
    id: 'infrastructure-entrepot-stockage-pillage',
    cat: 'recherches',
    sub: 'Infrastructure',
    q: 'Quand dois-je améliorer mon Entrepôt dans Azizarudad ?',
    a: `Quand ton stock **touche le plafond**, ou qu'il attire les convoitises. L'Entrepôt (Storehouse) augmente ta capacité de stockage et protège des ressources contre le pillage.

Trois signes qu'il est temps :
- tu retrouves une ressource **pleine à ton réveil** ;
- ta prochaine amélioration **coûte plus que tu ne peux stocker** ;
- le front se rapproche et tu économises pour un gros chantier.

Il ne produit rien : hors de ces cas, ses niveaux peuvent attendre. Et ne suppose pas que tout ce qui y tient est à l'abri. Vérifie dans le jeu la part réellement protégée.

➡️ Avant une longue absence, **transforme ton surplus en chantier, en recherche ou en troupes**. Ce qui est déjà dépensé ne se pille pas.`,
    tags: ['infrastructure', 'entrepot', 'storehouse', 'stockage', 'pillage'],
  },
  {
    id: 'infrastructure-recrutement-temps-et-cout',
    cat: 'recherches',
    sub: 'Infrastructure',
    q: "Recrutement rapide ou Marchandage de bannerets : lequel monter d'abord ?",
    a: `Celui qui lève **ton** frein. **Recrutement rapide** réduit le temps d'entraînement des troupes, **Marchandage de bannerets** leur coût. Ils ont quinze niveaux chacun.

Regarde ta Caserne un jour de combats :
- **Elle tourne sans arrêt et tu as des stocks** → le temps.
- **Elle s'arrête faute de ressources** → le coût.
- **Elle s'arrête parce que la réserve est pleine** → ni l'un ni l'autre, mais Caserne I.

Attention, entraîner plus vite fait aussi dépenser plus vite. Si ton économie est déjà tendue, le premier ne fera que déplacer la panne.

Ces recherches se remboursent sur les troupes formées après elles, pas sur celles d'hier.

➡️ Monte-les **pendant le calme qui précède la guerre**, quand tu n'en sens pas encore le besoin.`,
    tags: ['infrastructure', 'recrutement', 'cout', 'troupes', 'caserne'],
  },
  {
    id: 'priorite-selon-troupe-principale',
    cat: 'recherches',
    sub: 'Quoi rechercher en priorité',
    q: 'Comment choisir la troupe sur laquelle concentrer mes recherches ce règne ?',
    a: `Choisis celle que tu joueras **dans six semaines**, quand les recherches pèseront vraiment. Ce n'est pas toujours celle de ton trio du premier jour.

Pose-toi trois questions :
1. Sur quelle troupe mes **trois dragons les plus étoilés** se retrouvent-ils en vert ?
2. Puis-je former une **deuxième armée** verte sur la même ?
3. Le dragon que je suis **sur le point d'obtenir** y est-il vert aussi ?

Deux ou trois réponses qui concordent suffisent. Suis alors sa colonne : dégâts I, défense I, dégâts II, défense II, en ne prenant ailleurs que les prérequis.

Si un légendaire d'une autre troupe éclôt en fin de saison, résiste à l'envie de tout reprendre. **Le reset t'offrira ce changement gratuitement.**`,
    tags: ['priorite', 'type-troupe', 'tactiques', 'affinite'],
  },
  {
    id: 'priorite-selon-race-dominante',
    cat: 'recherches',
    sub: 'Quoi rechercher en priorité',
    q: 'Vaut-il mieux rechercher pour ma troupe ou pour ma race de dragon dominante ?',
    a: `Prends le nœud qui **couvre le plus de tes attaquants**. Une recherche de troupe aide les trois dragons d'une armée ; une recherche de race aide ses membres dans toutes les armées.

Deux comptes, deux réponses :
- **Deux armées de boucliers, aux races mêlées** : la troupe touche six dragons, elle passe devant.
- **Trois troupes différentes, chacune portée par un Guerrier** : la race touche tes trois frappeurs d'un coup.

Le meilleur cas est celui où les deux se recoupent, comme Vhagar et Venator en boucliers : chaque nœud renforce les mêmes dragons.

À couverture égale, compare simplement le gain et le prix affichés du prochain niveau.

➡️ Écris **une troupe et une race** pour ce règne, et ne finance le reste qu'après elles.`,
    tags: ['priorite', 'breed', 'formation', 'type-troupe'],
  },
  {
    id: 'priorite-ce-qui-bat-la-recherche',
    cat: 'recherches',
    sub: 'Quoi rechercher en priorité',
    q: "Qu'est-ce qui compte plus que la recherche en début de règne ?",
    a: `Presque tout ce qui touche à **tes dragons et à leur rangement**. Les premiers jours, personne n'a plus de quelques niveaux de recherche : l'écart se fait ailleurs.

Ce qui pèse déjà de tout son poids :
- **l'affinité verte**, +20 % de stats sans rien attendre ;
- **les étoiles et les habitudes**, gardées du règne précédent ;
- **l'aura du Centre**, puis son avant-garde au niveau 16 ;
- **le niveau**, qui monte vite au début ;
- **le bon contre**, ±7 %, sur les petites tuiles dont tu vois la troupe.

Ce n'est pas une raison pour laisser les arbres à l'arrêt : l'avance de la sixième semaine se construit dès la première.

➡️ Si une tuile te résiste aujourd'hui, **revois ton armée avant d'attendre une recherche**.`,
    tags: ['priorite', 'early-game', 'affinite', 'aura', 'reign'],
  },
  {
    id: 'priorite-ordre-de-recherche-debut-reign',
    cat: 'recherches',
    sub: 'Quoi rechercher en priorité',
    q: "Dans quel ordre lancer mes recherches au début d'un règne d'Azizarudad ?",
    a: `D'abord ce qui **fait grandir tout le reste**, ensuite ce qui spécialise. Voici un ordre raisonnable, à suivre à mesure que les rangées s'ouvrent :

1. **Extension d'armée**, pour une deuxième puis une troisième équipe.
2. **Armée du dragon I**, qui les grossit toutes.
3. **La production** de la ressource qui te manque.
4. **Assaut impitoyable** et **Défense robuste**, pour les tuiles.
5. **La stat** de ton attaquant, puis **Entraînement au combat**.
6. **Les dégâts de ta troupe**, avant les premières guerres.

Inutile de finir une ligne pour passer à la suivante : prends les niveaux bon marché de chacune, puis refais un tour.

➡️ Un **objectif de campagne** passe toujours devant cette liste, car la campagne relève ton plafond de niveau.`,
    tags: ['priorite', 'ordre', 'debut-reign', 'early-game', 'plan'],
  },
  {
    id: 'efficiency-formule-rendement-decroissant',
    cat: 'recherches',
    sub: 'Efficiency',
    q: "Comment l'efficacité (Efficiency) réduit-elle les coûts et les durées ?",
    a: `Elle les **divise** au lieu d'en retrancher une part. Un bonus d'efficacité ne se lit donc pas comme une remise en pourcentage. Le principe :

\`coût ou durée de base ÷ un facteur qui grandit avec l'efficacité\`

Il en découle des **rendements décroissants**. Chaque point ajouté agit sur un total déjà réduit, et t'épargne un peu moins que le précédent. N'espère donc pas rendre un entraînement gratuit ou instantané en l'accumulant.

Les premiers niveaux d'une telle amélioration sont ainsi les plus rentables, et les derniers méritent un calcul.

➡️ Note le prix et la durée d'une même fournée de troupes **avant et après un niveau**. Quand l'économie ne rembourse plus l'amélioration d'ici la fin du règne, arrête-toi.`,
    tags: ['efficiency', 'efficacite', 'cout', 'temps', 'formule'],
  },
];
