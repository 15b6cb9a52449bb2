/*
 * Supplies the French combat help as plain data: an array of question-and-answer entries, with no
 * functions and no work at load time beyond building the literals. Entries carry an id, a
 * category, a sub-heading, a question, a Markdown answer and search-style tags, and the category
 * is 'combat' throughout. Answers stand alone but restate the same rules, such as the ten-round
 * limit, the ±7% troop advantage, the level 16 threshold and the stat triangle, so changing one
 * rule means searching the other answers for it. The import is type-only and is erased when
 * compiled, leaving no runtime dependency on the article module.
 */
import type { ArticleSavoir } from '../article';

/**
 * The annotation checks every entry against ArticleSavoir, and readonly blocks push or
 * reassignment at compile time without freezing the array. Answers are template literals, so line
 * breaks and leading spaces become content: continuation lines start at column zero because a
 * four-space indent can turn Markdown into a code block, and a backtick or dollar-brace would need
 * escaping. The last entry returns to the first sub-heading, so equal sub values aren't all
 * adjacent. Keep worked figures consistent when editing: a ×2 active one time in four averages
 * 0.75 × 1 + 0.25 × 2 = 1.25, the quoted quarter more.
 */
export const combat: readonly ArticleSavoir[] = [
  {
    id: 'deroulement-combat-10-manches',
    cat: 'combat',
    sub: 'Comment marche un combat',
    q: 'Comment se déroule un combat dans Zave ru Vizuzur Azizarudad ?',
    a: `En **10 manches au plus**, sans aucune intervention de ta part. Le combat s'arrête plus tôt dès qu'un camp n'a plus de dragon en ligne.

Voici ce qui s'enchaîne :
1. **L'ouverture** : les auras et les effets de début de combat se mettent en place.
2. **L'ordre des tours** : les dragons des deux camps sont rangés par Initiative, à nouveau à chaque manche.
3. **Les actions** : chacun porte son attaque de base et lance son Ordre si c'est le moment.
4. **Les pertes** : les troupes tombent coup après coup, et un dragon qui n'en a plus se retire.
5. **La Récupération** : si une capacité soigne, des troupes reviennent quand elle se déclenche.

Comme un dragon frappe avec ce qui lui reste, les premières manches pèsent plus que les dernières : une petite avance prise tôt grandit toute seule.

Dans un rapport, ne saute donc pas au résultat. **Cherche la manche où l'écart se creuse**, et regarde quelle capacité vient de partir.`,
    tags: ['combat', 'manches', '10-manches', 'deroulement', 'rapport'],
  },
  {
    id: 'trois-dragons-une-seule-troupe',
    cat: 'combat',
    sub: 'Comment marche un combat',
    q: 'Pourquoi le type de troupe se choisit-il par armée dans Azizarudad ?',
    a: `Parce que le jeu traite l'armée comme **un seul corps** : trois dragons, mais une seule sorte de soldats. Chaque dragon a son propre effectif, qu'il perd à son rythme ; le type, lui, est commun.

Ce choix unique règle quatre choses à la fois pendant le combat :
- **l'affinité** de chacun des trois dragons, donc ses stats ;
- **les recherches** de dégâts et de défense qui s'appliquent ;
- **le bonus de capitale**, si ta faction en tient une pour cette troupe ;
- **l'avantage** sur la troupe d'en face, ±7% par coup.

Voilà pourquoi les trois mêmes dragons peuvent gagner en boucliers et perdre en archers. Tu n'as pas changé un détail : tu as touché à quatre réglages.

La règle vaut aussi pour l'ennemi. Si tu apprends sa troupe, tu la connais pour ses trois lignes. Et quand tu compares deux de tes rapports, **vérifie d'abord que la troupe était la même**.`,
    tags: ['armee', 'type-troupe', 'composition', 'affinite'],
  },
  {
    id: 'positions-qui-frappe-qui',
    cat: 'combat',
    sub: 'Comment marche un combat',
    q: 'Qui frappe qui selon la position des dragons dans Azizarudad ?',
    a: `Un **flanc** frappe d'abord la ligne d'en face, puis le Centre ennemi, et jamais le flanc opposé. Le **Centre** peut frapper les trois lignes.

Cela donne à chaque place son caractère. Un flanc livre un duel : s'il le gagne, il vient peser sur le Centre adverse ; s'il le perd, c'est ton Centre qui reçoit un ennemi de plus. Le Centre, lui, touche tout le monde et peut être touché par tout le monde.

Les capacités ajoutent leurs propres règles. Lis bien leur portée : la même ligne, une ligne voisine ou n'importe laquelle. Un bonus réservé à un voisin ne traverse pas l'armée d'un flanc à l'autre.

Un trio peut se ranger de **six façons**, et elles ne donnent pas le même combat. Si un flanc s'effondre toujours le premier contre un adversaire donné, **échange tes deux flancs** avant de changer de dragon : son duel sera peut-être meilleur de l'autre côté.`,
    tags: ['positions', 'centre', 'flanc', 'ligne', 'ciblage'],
  },
  {
    id: 'ordre-des-tours-initiative',
    cat: 'combat',
    sub: 'Comment marche un combat',
    q: "Quel dragon agit en premier pendant un combat d'Azizarudad ?",
    a: `Celui qui a la plus haute **Initiative**, tous camps confondus. Le classement est **recalculé à chaque manche** : un bonus ou un malus reçu en route peut le bouleverser.

Passer devant compte, car un ennemi frappé avant son tour répond avec moins de troupes. Et un allié qui affaiblit la cible sert davantage s'il joue avant ton attaquant.

Il n'y a pas d'ordre à programmer toi-même. Tu l'influences seulement par les stats et les états : le tirage d'un Ralentissement ou d'une Frappe Initiale suffit à changer une manche. Méfie-toi donc d'un plan qui exige que six dragons jouent dans un ordre exact.

Ne te fie pas non plus au mot "rapide" sur une fiche : c'est bien la stat Initiative qu'il faut comparer. Ouvre un rapport et note qui agit avant qui à la première manche. **Si ton soutien passe après ton attaquant**, son effet risque de ne servir qu'à la manche suivante.`,
    tags: ['initiative', 'premier', 'ordre-des-tours', 'vitesse'],
  },
  {
    id: 'augmenter-initiative-de-ses-dragons',
    cat: 'combat',
    sub: 'Comment marche un combat',
    q: "Comment augmenter l'Initiative de mes dragons dans Azizarudad ?",
    a: `Commence par le **niveau** et l'**affinité verte** : ils relèvent toutes les stats, Initiative comprise, sans rien demander de rare.

Viennent ensuite des moyens plus ciblés :
- **Première flamme**, dans l'arbre Soins de dragon, pour tous tes dragons jusqu'à la fin du règne ;
- **les étoiles**, pour toujours ;
- **les habitudes** dont le texte cite l'Initiative ;
- **les reliques précieuses** de Croissance de dragon, à partir du Niveau de Maison 50 ;
- **Port-Réal**, qui donne +5% d'Initiative à la faction qui le tient.

Tu peux aussi prendre le problème à l'envers et ralentir l'ennemi, avec Grenat, Meleys ou Vespérale.

Pour l'ordre des tours, seul compte le fait de **dépasser** quelqu'un : un gain qui te laisse derrière ne change rien. Mais il n'est pas perdu, puisque l'Initiative réduit aussi les dégâts de feu que tu subis. Investis en priorité si tes adversaires habituels alignent des Chasseurs.`,
    tags: ['initiative', 'premiere-flamme', 'recherche', 'frappe-initiale'],
  },
  {
    id: 'combien-d-armees-en-meme-temps',
    cat: 'combat',
    sub: 'Comment marche un combat',
    q: "Combien d'armées puis-je envoyer au combat en même temps dans Azizarudad ?",
    a: `Jusqu'à **cinq**, une fois la recherche Extension d'armée terminée. Avec trois dragons chacune et aucun doublon, cela fait quinze places.

Cinq armées sur une même cible ne forment pas un bloc de quinze dragons : **chacune livre son propre combat**. L'aura de ta première armée ne couvre pas la deuxième, et son soigneur ne la soigne pas. Chaque trio doit donc se suffire.

Ce qu'elles partagent, c'est le résultat : les troupes que l'une enlève au défenseur manquent encore quand la suivante arrive.

Pour t'y retrouver, garde des équipes **fixes**, et classe-les de la plus forte à la plus faible. Tu apprendras vite ce que chacune peut battre, et ses trois dragons monteront au même rythme. Quand l'alliance appelle, tu n'as plus qu'à **refaire le plein et partir**, au lieu de recomposer dans l'urgence.`,
    tags: ['armees', 'slots', 'extension', 'deploiement'],
  },
  {
    id: 'triangle-de-stats-principe',
    cat: 'combat',
    sub: 'Triangle de stats',
    q: 'Comment fonctionne le triangle de stats dans Azizarudad ?',
    a: `Chaque coup appartient à un type, et chaque type est un **bras de fer entre deux stats** : une chez l'attaquant, une chez sa cible.

| Dégâts | Montent avec | Freinés par |
|---|---|---|
| 🩸 Physiques | **Force** | Instinct |
| 💜 Tactiques | **Instinct** | Intelligence |
| 🔥 Feu | **Intelligence** | Initiative |

Lis le tableau en escalier : la stat qui freine une ligne fait monter la suivante. Un dragon doué en tactique résiste donc naturellement au physique, et un dragon de feu résiste au tactique. L'Initiative a elle aussi deux emplois, puisqu'elle fixe l'ordre des tours. Seule la Force ne sert qu'à attaquer.

Ce triangle n'a rien à voir avec la boucle des troupes : les deux s'appliquent au même coup, chacun de son côté.

Devant un ennemi coriace, demande-toi **laquelle de ses trois défenses est la plus basse**, et envoie l'armée qui frappe là.`,
    tags: ['triangle', 'stats', 'degats', 'defense'],
  },
  {
    id: 'augmenter-degats-physiques',
    cat: 'combat',
    sub: 'Triangle de stats',
    q: 'Comment augmenter mes dégâts physiques dans Azizarudad ?',
    a: `🩸 Monte la **Force** de ton attaquant, ou baisse l'**Instinct** de sa cible. Les deux se complètent.

Côté Force, la recherche Puissance de Valyria sert tous tes dragons, et Opale peut renforcer ton allié le plus fort en plein combat. Côté Instinct, Grenat, Jagadrix et Solstryker font le travail.

Deux exemples, entièrement verts :
- **En archers** : Meleys, Danselune et Grenat. Le troisième ouvre la garde, les deux Guerriers cognent.
- **En piquiers**, plus accessible : Venator, Vaeldra et Jagadrix.

Le mur du physique, ce sont les **Sentinelles**, dont l'Instinct est la stat clé. Contre elles, ajouter encore de la Force revient à pousser plus fort sur une porte fermée.

Si tes Guerriers font de bons chiffres sur les tuiles et de mauvais contre certains joueurs, **regarde la race des défenseurs** avant de dépenser quoi que ce soit.`,
    tags: ['physique', 'force', 'instinct', 'guerrier', 'degats'],
  },
  {
    id: 'augmenter-degats-de-feu',
    cat: 'combat',
    sub: 'Triangle de stats',
    q: 'Comment augmenter mes dégâts de feu dans Azizarudad ?',
    a: `🔥 Il te faut plus d'**Intelligence** chez toi, ou moins d'**Initiative** en face. Le feu a un privilège : baisser cette défense fait aussi reculer l'ennemi dans l'ordre des tours.

Sagesse de Valyria est la recherche à suivre. En combat, Tessarion relève l'Intelligence de toute l'armée à l'ouverture, tandis que Grenat, Jagadrix et Meleys entament l'Initiative adverse.

À essayer selon ta collection :
- **En piquiers** : Caraxes, Grenat et Tessarion, trois sources de feu.
- **En cavalerie** : Caraxes, Sonumbra et Meleys, qui prépare sa cible pour les deux autres.

Surveille le calendrier. Plusieurs gros Ordres de feu attendent la manche 3 : un bonus d'ouverture déjà éteint à ce moment-là ne leur apporte rien. **Compare la durée du bonus à la manche de la salve**, sur les fiches du jeu, avant de bâtir ton trio autour de lui.`,
    tags: ['feu', 'intelligence', 'initiative', 'chasseur', 'degats'],
  },
  {
    id: 'augmenter-degats-tactiques',
    cat: 'combat',
    sub: 'Triangle de stats',
    q: 'Comment augmenter mes dégâts tactiques dans Azizarudad ?',
    a: `💜 Fais monter l'**Instinct** de tes dragons, ou baisser l'**Intelligence** de l'ennemi. La première voie est la plus simple, et elle te protège du physique par la même occasion.

La recherche s'appelle Instinct de Conquérant. Pour la seconde voie, lis les habitudes de tes dragons : les affaiblisseurs les plus connus, Grenat et Jagadrix, visent l'Instinct et l'Initiative, et ne t'aident donc pas ici.

Le tactique se renforce surtout par des bonus directs :
- **En boucliers** : Malachite augmente les dégâts tactiques d'un allié comme Kalspire, et Starshower ceux de sa propre ligne.
- **En archers** : Zivern expose sa cible, Syrax et Fumée-des-Mers frappent derrière.

Tes mauvais clients sont les **Chasseurs**, riches en Intelligence. Tes bons clients sont les armées qui ont tout misé sur la Force, puisqu'elle ne défend de rien. **Réserve-leur ton armée tactique.**`,
    tags: ['tactique', 'instinct', 'intelligence', 'sentinelle', 'degats'],
  },
  {
    id: 'tableau-recapitulatif-des-stats',
    cat: 'combat',
    sub: 'Triangle de stats',
    q: 'Quelle stat monter pour attaquer ou me défendre dans Azizarudad ?',
    a: `Pars du problème que montre ton rapport, et lis la ligne qui lui correspond. **Trois types de dégâts, quatre stats** : tout tient dans ce tableau.

| Dégâts | Pour en infliger | Pour y résister | À baisser en face | Race typique |
|---|---|---|---|---|
| 🩸 Physiques | Force | Instinct | Instinct | Guerrier |
| 💜 Tactiques | Instinct | Intelligence | Intelligence | Sentinelle |
| 🔥 Feu | Intelligence | Initiative | Initiative | Chasseur |

Tu survis mais tu ne tues pas ? Regarde la deuxième colonne, à la ligne de **tes** dégâts. Tu fonds trop vite ? Regarde la troisième, à la ligne des dégâts de **l'ennemi**. L'erreur classique est de lire la même ligne dans les deux cas.

Les Champions n'ont pas de ligne attitrée : leur Ordre dit de quel type ils frappent.

Quand une même stat répond à tes deux questions, **monte-la sans hésiter**.`,
    tags: ['stats', 'tableau', 'recherche', 'resume'],
  },
  {
    id: 'baisser-une-stat-ennemie-levier',
    cat: 'combat',
    sub: 'Triangle de stats',
    q: 'Pourquoi baisser une stat ennemie aide-t-il toute mon armée dans Azizarudad ?',
    a: `Parce que le malus est **sur la cible**, et que tous ceux qui la frappent avec le bon type en profitent. Un bonus posé sur un allié n'améliore que ses coups à lui.

Imagine deux attaquants physiques et un troisième dragon à choisir. S'il donne de la Force à l'un, un seul frappe mieux. S'il retire de l'Instinct aux ennemis, **les deux** frappent mieux. Et comme l'Instinct nourrit les dégâts tactiques, les Sentinelles d'en face font moins mal en retour.

Ce levier demande trois conditions :
1. **La bonne stat** : celle qui freine tes dégâts, pas une autre.
2. **La bonne cible** : un malus sur le flanc que ton attaquant n'atteint pas ne l'aide pas.
3. **Le bon moment** : il doit être en place quand le gros coup tombe.

Un affaiblisseur prend tout de même la place d'un attaquant. Il la mérite si **ses deux alliés exploitent son malus** ; avec un seul, compare les deux versions en combat.`,
    tags: ['debuff', 'amplificateur', 'stats', 'synergie'],
  },
  {
    id: 'avantage-de-troupe-7-pourcent',
    cat: 'combat',
    sub: 'Avantage de troupe',
    q: "Combien rapporte l'avantage de troupe dans Azizarudad ?",
    a: `**+7% sur chaque coup** quand ta troupe bat celle d'en face, **−7%** quand c'est l'inverse. Si aucune ne bat l'autre, rien ne change.

Pour fixer les idées, un coup qui vaudrait 100 en vaut 107 dans le bon sens et 93 dans le mauvais. Entre le meilleur et le pire matchup, l'écart est donc réel, d'autant qu'il se répète à chaque manche et sur tes trois dragons.

Mais il reste un coup de pouce. Il départage deux armées proches et réduit tes pertes sur une cible que tu aurais battue de toute façon. Il ne compense ni une armée à moitié vide, ni des dragons privés de leur affinité, ni un gros retard de recherche.

Prends-le quand il est **gratuit** : si deux de tes armées se valent, envoie celle qui contre ; si deux tuiles se valent, attaque celle que tu contres. **Dès qu'il faut sacrifier quelque chose pour l'obtenir, refais le compte.**`,
    tags: ['avantage', '7-pourcent', 'matchup', 'contre'],
  },
  {
    id: 'roue-des-contres-quatre-troupes',
    cat: 'combat',
    sub: 'Avantage de troupe',
    q: 'Quelle troupe envoyer contre chaque type ennemi dans Azizarudad ?',
    a: `Lis la troupe ennemie dans la première colonne : la deuxième te donne **celle qui la bat**, la troisième celle qu'il vaut mieux laisser chez toi.

| En face | Envoie (+7%) | Évite (−7%) |
|---|---|---|
| Cavalerie | **Piquiers** | Boucliers |
| Boucliers | **Cavalerie** | Archers |
| Archers | **Boucliers** | Piquiers |
| Piquiers | **Archers** | Cavalerie |

Pour la retenir, pense à la scène : la pique arrête le cheval, le cheval renverse le mur de boucliers, le bouclier arrête la flèche, la flèche atteint le piquier de loin.

Deux paires s'ignorent : cavalerie et archers d'un côté, piquiers et boucliers de l'autre. Deux troupes identiques font aussi jeu égal. Le siège, lui, est faible contre les quatre.

Sur quatre choix, un seul est donc mauvais. Si tu n'as pas l'armée qui contre, **contente-toi d'éviter la dernière colonne**.`,
    tags: ['contre', 'cavalerie', 'boucliers', 'archers', 'piquiers'],
  },
  {
    id: 'troupes-de-siege-en-combat',
    cat: 'combat',
    sub: 'Avantage de troupe',
    q: 'Faut-il emmener des troupes de siège au combat dans Azizarudad ?',
    a: `**Pas contre une armée.** Le siège est faible face aux quatre autres troupes, et l'affinité de siège ne donne rien dans un combat de dragons.

Son terrain, ce sont les **structures**. Là, chaque soldat de siège enlève **6 points** par coup, contre **2** pour n'importe quel autre, avant tes bonus de siège. Une armée de siège fait donc le travail de trois armées ordinaires de même taille. Le niveau des dragons n'entre pas dans ce calcul : seul le nombre de troupes compte.

Une prise se fait en deux temps :
1. **Les armées de combat** battent les défenseurs.
2. **Les armées de siège** abattent ensuite la durabilité.

Confie le siège aux dragons qui portent beaucoup de troupes et ne jouent pas dans tes meilleurs trios.

⚠️ Arrivé trop tôt, ton siège tombe sur des défenseurs encore debout. En attaque d'alliance, **compare les temps de marche et attends le signal**.`,
    tags: ['siege', 'structures', 'durabilite', 'faiblesse'],
  },
  {
    id: 'voir-la-troupe-ennemie-avant-attaque',
    cat: 'combat',
    sub: 'Avantage de troupe',
    q: "Puis-je connaître la troupe ennemie avant d'attaquer dans Azizarudad ?",
    a: `Parfois. Tout dépend de la **cible**, et il vaut mieux le savoir avant de préparer un contre.

| Cible | Troupe connue ? | Ton choix |
|---|---|---|
| Tuile sous le niveau 10 | ✅ Oui | Le contre, s'il est vert |
| Cible espionnée | ✅ Si le rapport la donne | Le contre, sans tarder |
| Rien d'affiché, pas de rapport | ❌ Non | Ta meilleure armée |

Contre un joueur, un renseignement vieillit vite : à sa Forteresse ou en garnison, il peut changer de troupe, et des renforts peuvent arriver pendant ta marche.

Il existe une autre source, que l'on oublie souvent : **le combat précédent**. Si un allié vient de frapper la cible, demande-lui ce qu'il a trouvé en face. Une information partagée dans l'alliance sert à toutes les vagues suivantes.

Ouvre toujours le détail de la cible avant de partir, et **ne contre que ce que tu as vu**.`,
    tags: ['scout', 'espionner', 'tuile', 'pvp', 'matchup'],
  },
  {
    id: 'troupe-ennemie-inconnue-que-choisir',
    cat: 'combat',
    sub: 'Avantage de troupe',
    q: "Quelle troupe choisir quand je ne vois pas celle d'en face dans Azizarudad ?",
    a: `**Celle avec laquelle ton armée est la plus forte**, sans chercher à deviner.

Le calcul est vite fait. Si les quatre troupes sont aussi probables l'une que l'autre, tu as une chance sur quatre de tomber sur celle que tu bats, une sur quatre sur celle qui te bat, et deux sur quatre de faire jeu égal. En moyenne, le +7% et le −7% **s'annulent**, quelle que soit la troupe choisie. Il ne reste que ce que tu contrôles : tes verts et tes recherches.

Une seule chose justifie de s'en écarter : une vraie habitude de l'adversaire. Si tous les rapports de ton alliance le montrent en cavalerie, ce n'est plus un pari, c'est un renseignement.

Et si tu tombes mal, ne réorganise pas tout. Tu viens d'apprendre sa troupe, au prix d'un petit malus : **sers-t'en pour choisir ta deuxième vague**.`,
    tags: ['cible-inconnue', 'matchup', 'type-troupe', 'pari'],
  },
  {
    id: 'affinite-ou-avantage-de-troupe',
    cat: 'combat',
    sub: 'Avantage de troupe',
    q: "Vaut-il mieux l'affinité verte ou le bon contre dans Azizarudad ?",
    a: `**L'affinité, presque toujours.** Elle ajoute 20% aux stats du dragon, ce qui l'aide à frapper, à encaisser et à jouer tôt. Le contre ajoute 7% aux coups, et seulement devant la bonne troupe.

Tu lis l'affinité dans l'écran de création d'armée, à la couleur que prend chaque dragon pour la troupe choisie. Fais l'essai avec la troupe qui contre, et compte :
- **Toujours trois verts** : prends le contre, si tes recherches suivent.
- **Un vert perdu** : c'est discutable. Refuse si c'est ton attaquant principal.
- **Deux ou trois verts perdus** : garde ta troupe habituelle.

Les deux pourcentages ne portent pas sur la même chose, l'un sur des stats et l'autre sur des dégâts : ne les soustrais pas comme des prix. Retiens plutôt l'ordre dans lequel poser les questions : **d'abord qui est vert, ensuite qui est en face**.`,
    tags: ['affinite', 'avantage', 'vert', 'matchup', 'levier'],
  },
  {
    id: 'aura-et-position-centre',
    cat: 'combat',
    sub: 'Auras & Centre',
    q: "C'est quoi une aura, et pourquoi le Centre compte-t-il dans Azizarudad ?",
    a: `Une aura est un effet qu'un dragon apporte **par sa seule présence**, dès l'ouverture du combat. Depuis le **Centre**, il l'étend à toute l'armée : un seul choix améliore trois dragons.

Trois choses se ressemblent, et il vaut mieux les séparer :
- **L'aura** part du Centre et couvre l'armée.
- **La capacité d'avant-garde** ne marche qu'au Centre, à partir du niveau 16, et favorise un flanc précis.
- **L'Ordre** se déclenche au fil des manches, à n'importe quelle place.

Un dragon dont tout l'intérêt tient dans son Ordre peut donc très bien vivre sur un flanc, et laisser le milieu à celui qui en fait profiter les autres.

Au début d'un règne, tous tes dragons retombent sous le niveau 16 et ton armée perd une partie de ce qui la faisait tourner. **Fais passer ce cap à ton Centre en premier.**`,
    tags: ['aura', 'centre', 'avant-garde', 'niveau-16'],
  },
  {
    id: 'aura-a-double-tranchant-recuperation',
    cat: 'combat',
    sub: 'Auras & Centre',
    q: 'Une aura à double tranchant vaut-elle le coup dans Azizarudad ?',
    a: `Oui, **si sa contrepartie gêne moins ton armée que celle d'en face**. Un effet qui freine les dégâts de tout le monde, par exemple, n'a rien de neutre : il allonge le combat.

Or un combat plus long profite au camp qui **récupère des troupes**. Si tu as un soigneur et que l'ennemi n'en a pas, chaque manche de plus creuse l'écart pour toi. Dans une armée de burst, le même effet ne fait qu'émousser ton seul atout.

Avant d'adopter une telle capacité, relis son texte avec trois questions :
1. **Qui subit le malus** : tes alliés, l'ennemi, ou les deux ?
2. **Combien de manches** dure-t-il ?
3. **Quand arrive le soin**, et ton armée tient-elle jusque-là ?

⚠️ Tu n'as que dix manches. À trop ralentir, tu rentres avec toutes tes troupes et sans butin. **Teste sur une cible connue** : si la victoire devient un enlisement, le prix est trop élevé.`,
    tags: ['aura', 'double-tranchant', 'recuperation', 'combat-long'],
  },
  {
    id: 'quel-dragon-placer-au-centre',
    cat: 'combat',
    sub: 'Auras & Centre',
    q: 'Quel dragon placer au Centre selon mon objectif dans Azizarudad ?',
    a: `Celui dont l'apport correspond à la **durée du combat** que tu vas livrer. Il n'y a pas un meilleur Centre pour tout.

| Objectif | Cherche au Centre | À essayer |
|---|---|---|
| Tenir longtemps | Protection, soin | Vhagar, Malachite |
| Frapper en premier | Initiative, Frappe Initiale | Syrax |
| Finir vite | Dégâts dès la manche 1 | Kalspire, Meleys |

Ces noms sont des points de départ. Un soigneur comme Malachite soigne aussi depuis un flanc : dans les simulations de Korvane, il laisse le plus souvent le milieu à un autre. Ce qui fait un bon Centre, c'est ce qu'il apporte **là et pas ailleurs**, et sa capacité à y survivre.

Pour trancher entre deux candidats, garde le même trio et la même troupe, permute-les, et attaque des cibles de même niveau. Fais-le plusieurs fois, car le hasard brouille un essai isolé, puis **garde la version qui rentre avec le plus de troupes**.`,
    tags: ['centre', 'aura', 'burst', 'combat-long', 'initiative'],
  },
  {
    id: 'auras-avant-garde-par-race',
    cat: 'combat',
    sub: 'Auras & Centre',
    q: 'Quelles capacités chaque race apporte-t-elle au Centre dans Azizarudad ?',
    a: `Chaque race a **deux capacités d'avant-garde**, et chaque dragon porte l'une des deux. Deux dragons de même race ne donnent donc pas forcément la même chose au Centre.

Les huit, avec un porteur pour chacune :
- **Guerrier** : *Résilience du guerrier* (Vhagar) ou *Zèle du guerrier* (Venator).
- **Champion** : *Splendeur du champion* (Kalspire) ou *Vigueur du champion* (Rhysarion).
- **Chasseur** : *Courroux du chasseur* (Caraxes) ou *Ruse du chasseur* (Grenat).
- **Sentinelle** : *Astuce de la sentinelle* (Syrax) ou *Présence de la sentinelle* (Malachite).

Elles ne dépendent pas de la rareté : Arrax, un rare, porte la même que Vhagar. Et comme ce ne sont pas des habitudes, elles ne réclament ni Marque ni Noyau, seulement le niveau 16.

C'est une bonne nouvelle pour tes dernières armées : **même un trio modeste a droit à un vrai Centre**. Lis l'effet exact sur la fiche de chacun.`,
    tags: ['aura', 'avant-garde', 'breed', 'flanc'],
  },
  {
    id: 'trois-types-de-degats',
    cat: 'combat',
    sub: 'Types de dégâts',
    q: "Comment savoir de quel type sont les dégâts d'un dragon dans Azizarudad ?",
    a: `Lis son **Ordre** : s'il frappe, il nomme le type de ses coups. La race te donne une première idée, juste dans la plupart des cas.

| Type | Race habituelle | Stat à monter |
|---|---|---|
| 🩸 **Physique** | Guerrier | Force |
| 🔥 **Feu** | Chasseur | Intelligence |
| 💜 **Tactique** | Sentinelle | Instinct |

Les Champions se répartissent entre les trois : Nyrena frappe en physique, Tessarion au feu, Kalspire en tactique. Vermithor prend même le plus fort entre physique et tactique. Et certains dragons en mêlent deux, comme Feux-du-Soleyl, qui ajoute du feu quand ses troupes baissent.

Le type de dégâts ne dépend pas de la troupe : des archers ne rendent pas un Guerrier tactique.

Note le type de tes trois attaquants principaux. **Un bonus qui nomme un autre type ne leur apporte rien**, aussi gros soit-il.`,
    tags: ['degats', 'physique', 'feu', 'tactique', 'breed'],
  },
  {
    id: 'un-seul-type-de-degats-dominant',
    cat: 'combat',
    sub: 'Types de dégâts',
    q: 'Faut-il bâtir mon armée sur un seul type de dégâts dans Azizarudad ?',
    a: `Un type **dominant**, oui. Les bonus et les malus visent souvent un type précis : quand deux de tes dragons frappent de la même façon, chaque aide sert deux fois.

On retrouve ainsi quatre familles d'armées :
- **Physique** : des Guerriers, et quelqu'un pour baisser l'Instinct.
- **Feu** : des Chasseurs, et quelqu'un pour baisser l'Initiative.
- **Tactique** : des Sentinelles ou des Champions qui se renforcent entre eux.
- **Usure** : un attaquant régulier, protégé et soigné par les deux autres.

Dominant ne veut pas dire exclusif. Un excellent dragon vert d'un autre type vaut mieux qu'un figurant assorti, et il te dépanne le jour où l'ennemi résiste justement à ton type.

Mets plutôt la variété **entre tes armées** : une de feu, une physique, une tactique. Tu choisiras la bonne selon le défenseur, sans en affaiblir aucune.`,
    tags: ['mono-type', 'archetype', 'degats', 'synergie'],
  },
  {
    id: 'chaines-condition-multiplicateur',
    cat: 'combat',
    sub: 'Types de dégâts',
    q: 'Comment déclencher les multiplicateurs de dégâts dans Azizarudad ?',
    a: `Il faut une **chaîne** : un dragon pose une condition, un autre a dans son Ordre un multiplicateur qui l'attend. Sans ce second texte, l'état ne multiplie rien.

Les conditions à connaître :
- **Frappe Initiale** sur Caraxes → sa salve passe à ×1.5.
- **Panique** sur la cible → ×2 pour Sonumbra, ×1.5 pour Questeuse de l'Aube.
- **Contrôle** sur la cible → ×1.5 pour Rhysarion.
- **Saignement** sur la cible → ×2 pour Arrax.

Un multiplicateur ne vaut que par sa fréquence. Si la condition n'est là qu'une fois sur quatre, un ×2 te donne en moyenne un quart de dégâts en plus sur cet Ordre, pas le double.

Avant de bâtir une armée sur une chaîne, compte dans quelques rapports **combien de fois elle a vraiment joué**. Si c'est rare, ajoute une seconde source de l'état, ou choisis un attaquant qui n'a besoin de personne.`,
    tags: ['combo', 'multiplicateur', 'panique', 'frappe-initiale', 'condition'],
  },
  {
    id: 'victoire-enlisement-defaite-issues',
    cat: 'combat',
    sub: 'Victoire / Enlisement / Défaite',
    q: "Quelles sont les issues possibles d'un combat dans Azizarudad ?",
    a: `Il y en a **trois**, et elles dépendent de qui reste en ligne, pas de qui a infligé le plus de dégâts.

Ce que chacune veut dire :
1. ✅ **Victoire** : les trois dragons ennemis se sont retirés.
2. 🟰 **Enlisement** : après dix manches, les deux camps tiennent encore.
3. ❌ **Défaite** : tes trois dragons se sont retirés.

Le jeu annonce parfois une **victoire partielle**. Ne la prends pas pour une conquête : ouvre le rapport, puis la cible, et regarde ce qu'il lui reste de défenseurs et de durabilité. Gagner un combat et prendre un lieu sont deux choses différentes.

À l'inverse, une défaite qui laisse le défenseur presque vide prépare très bien l'attaque suivante.

Quel que soit le titre du rapport, lis les deux mêmes chiffres : **ce qui lui reste, et ce qui te reste**. Ce sont eux qui décident si tu relances.`,
    tags: ['victoire', 'enlisement', 'defaite', 'victoire-partielle', 'rapport'],
  },
  {
    id: 'enlisement-sans-butin-que-faire',
    cat: 'combat',
    sub: 'Victoire / Enlisement / Défaite',
    q: 'Pourquoi mon combat finit-il en enlisement, sans butin, dans Azizarudad ?',
    a: `Parce que ton armée **tient, mais ne tue pas assez vite**. Au bout de dix manches, l'ennemi a encore des troupes : il n'est pas battu, il n'y a donc rien à ramasser.

C'est le défaut typique d'un trio trop prudent, avec un tank, un soigneur et personne pour conclure. Regarde ce qu'il restait en face.

Le remède dépend de la réponse :
- **Presque rien** : relance tout de suite. Le défenseur est entamé, une petite armée peut suffire.
- **Une bonne part** : remplace un soutien par un attaquant, et vérifie que tes dragons partent pleins.
- **Presque tout** : tes coups butent sur sa meilleure stat, ou la cible est trop haute. Change de type de dégâts ou de cible.

Ajouter de la défense ne règle jamais un enlisement : tu survivais déjà. **Échange un peu de solidité contre de la frappe**, jusqu'à gagner avec une ou deux manches de marge.`,
    tags: ['enlisement', 'butin', 'manches', 'degats'],
  },
  {
    id: 'pourquoi-je-perds-checklist',
    cat: 'combat',
    sub: 'Pourquoi je perds',
    q: 'Pourquoi est-ce que je perds mes combats dans Zave ru Vizuzur Azizarudad ?',
    a: `Le plus souvent pour une raison simple, qui se corrige sans rien dépenser. **Reprends ton dernier rapport** et vérifie dans cet ordre :

1. **Les troupes** : tes trois dragons sont-ils partis pleins ?
2. **La taille de la cible** : avait-elle bien plus de soldats ou de niveaux que toi ? Il fallait alors plusieurs vagues.
3. **L'affinité** : avais-tu trois verts ?
4. **Le Centre** : le bon dragon, au niveau 16 au moins ?
5. **Le matchup** : ta troupe était-elle contrée, ton type de dégâts freiné par sa meilleure stat ?

Arrête-toi à la première réponse qui cloche, corrige-la, et réessaie. Si tu changes tout à la fois, tu ne sauras pas ce qui a marché.

Tout est en ordre et tu perds encore ? L'écart vient alors du fond du compte : recherches, étoiles, habitudes. Il ne se comble pas en une soirée. **Descends d'un niveau de cible**, et reviens dans quelques jours.`,
    tags: ['defaite', 'checklist', 'diagnostic', 'pertes'],
  },
  {
    id: 'une-armee-contre-defenseur-plein',
    cat: 'combat',
    sub: 'Pourquoi je perds',
    q: 'Pourquoi une seule armée ne vide-t-elle pas un défenseur plein dans Azizarudad ?',
    a: `Parce qu'elle a **deux limites** : ses troupes et ses dix manches. Face à un défenseur aussi gros qu'elle, ou plus gros, elle atteint l'une des deux avant d'avoir fini.

Le combat ralentit à mesure qu'il avance. Chaque soldat perdu affaiblit tes coups suivants ; si l'ennemi en a davantage, il t'use plus vite que tu ne l'uses, et l'écart s'élargit à chaque manche. Une défaite n'indique donc pas toujours une mauvaise composition.

Mesure plutôt que de deviner :
1. Note les troupes du défenseur avant et après ta première attaque.
2. Divise ce qui lui reste par ce que tu lui as pris.
3. Tu obtiens une estimation du nombre de vagues **de même force** encore nécessaires.

Regarde aussi ce que cette attaque t'a coûté. Si ta réserve ne peut pas payer la suite, **appelle un allié ou renonce maintenant**, pas à l'avant-dernière vague.`,
    tags: ['defenseur', 'pertes', 'vagues', 'garnison'],
  },
  {
    id: 'attrition-vagues-successives',
    cat: 'combat',
    sub: 'Pourquoi je perds',
    q: 'Comment battre plus fort que moi par vagues successives dans Azizarudad ?',
    a: `En faisant payer au défenseur **plusieurs combats avec les mêmes troupes**. C'est l'attrition : tes armées arrivent fraîches, lui reste dans l'état où la précédente l'a laissé.

L'effet s'accélère. La première vague affronte toute sa force et souffre le plus. La deuxième trouve un ennemi qui a moins de soldats, donc qui frappe moins fort. La dernière trouve le travail presque fait.

Contre un joueur, le temps est ton véritable adversaire. Une longue pause entre deux vagues lui laisse le loisir de rentrer, de refaire le plein ou d'appeler des renforts. Règle tes départs sur les **heures d'arrivée**, car tes armées et celles de tes alliés n'ont pas toutes le même trajet.

L'usure a un prix : tu gagnes la position, mais tu peux y laisser plus de troupes que lui. Garde-la pour **un objectif qui vaut ces pertes**, pas pour une tuile ordinaire.`,
    tags: ['attrition', 'vagues', 'usure', 'coordination'],
  },
  {
    id: 'defenseur-ne-se-soigne-pas',
    cat: 'combat',
    sub: 'Pourquoi je perds',
    q: 'Le défenseur récupère-t-il ses troupes entre mes attaques dans Azizarudad ?',
    a: `**Non.** Il ne refait pas ses rangs tout seul, ni d'une manche à l'autre ni entre deux vagues. Ce que tu lui as pris reste pris.

De ton côté, tu as deux recours. Pendant le combat, une capacité de **Récupération**, comme celle de Malachite ou de Bevlorin, te rend des troupes. Entre deux combats, tu peux rentrer remplir tes dragons. C'est cette différence qui rend l'usure payante.

Si la cible paraît remontée, cherche l'explication :
- **une autre armée** a pris le relais, ou un renfort est arrivé ;
- **son propriétaire** est intervenu entre tes attaques ;
- c'est un **dragon sauvage de la saison 4**, dont les troupes reviennent avec le temps.

Compare les dragons et les effectifs de tes deux rapports : tu verras vite lequel de ces cas tu as rencontré. Dans tous, la parade est la même : **frapper plus serré**.`,
    tags: ['defenseur', 'soin', 'recuperation', 'vagues'],
  },
  {
    id: 'etourdissement-saignement-brulure-panique',
    cat: 'combat',
    sub: 'Effets',
    q: 'Que font Saignement, Brûlure, Panique et Étourdissement dans Azizarudad ?',
    a: `Les trois premiers infligent des **dégâts sur la durée**, un par type. L'Étourdissement (stun) ne blesse pas : il **empêche sa cible d'agir**.

Qui correspond à quoi :
- 🩸 **Saignement** : le physique. Kalspire le pose.
- 🔥 **Brûlure** : le feu. Tairax et Daemoros la posent.
- 💜 **Panique** : le tactique. Kalspire y vient à 6★.

Ces effets ont besoin de temps : posés à la dernière manche, ils ne rapportent presque rien. L'Étourdissement, lui, vaut ce que vaut le tour qu'il supprime, beaucoup sur un gros attaquant, peu sur un dragon presque vide.

Leur second rôle est souvent le plus précieux : ils servent de **condition**. La Brûlure intéresse Vhagar et Tessarion, le Saignement Meleys, la Panique Sonumbra. Quand un de tes dragons pose l'un de ces états, **cherche dans ta collection qui sait en profiter**.`,
    tags: ['etourdissement', 'saignement', 'brulure', 'panique', 'dot'],
  },
  {
    id: 'provocation-taunt-effet',
    cat: 'combat',
    sub: 'Effets',
    q: 'Comment fonctionne la Provocation (taunt) dans Azizarudad ?',
    a: `Un ennemi provoqué porte ses **attaques de base sur le provocateur**. Les dégâts ne disparaissent pas : tu choisis seulement qui les reçoit.

C'est rentable quand ce dragon encaisse mieux que ses voisins, ou quand ses troupes te sont moins précieuses que les leurs. Ton attaquant garde ainsi ses soldats, donc sa force de frappe, jusqu'à la manche de son Ordre. Vaeldra tient ce rôle, et Vhagar aussi, d'autant mieux que ses ennemis subissent une Brûlure.

Connais ses limites :
- **Elle dépend d'un tirage**, et peut manquer au mauvais moment.
- **Elle ne te met pas à l'abri des Ordres** qui frappent plusieurs dragons.
- **Elle concentre les pertes** : un provocateur en retard de niveau se retire très tôt.

Pour savoir si elle travaille, regarde la répartition des pertes. Un tank entamé à côté de deux alliés presque intacts, c'est réussi. **Un tank hors de combat dès le début réclame un soigneur**, ou des niveaux.`,
    tags: ['provocation', 'taunt', 'tank', 'vhagar', 'brulure'],
  },
  {
    id: 'types-de-controle-et-combos',
    cat: 'combat',
    sub: 'Effets',
    q: 'Quels effets comptent comme un Contrôle dans Azizarudad ?',
    a: `Ceux qui **retirent une action** à l'ennemi, en tout ou en partie. La famille en compte trois, dont le plus connu est l'**Étourdissement** ; les deux autres sont des variantes, et leur description en jeu dit ce qu'elles bloquent.

Cette précision décide de la bonne cible. Un contrôle qui gêne les attaques fait mal à un dragon qui frappe à chaque manche, comme Kalspire. Contre un dragon qui mise tout sur une salve, il faut bloquer la salve, et à la bonne manche.

Ne range pas dans cette famille tout ce qui embête l'adversaire. Une Brûlure ou une baisse de stat le laisse agir : ne compte pas sur elles pour déclencher un bonus "sous Contrôle", comme celui de Rhysarion ou de Voleur-de-Mouton à 10★.

Le plus sûr est de le vérifier une fois : dans un rapport, **compare le même Ordre avec et sans l'état** sur sa cible.`,
    tags: ['controle', 'stun', 'etourdissement', 'combo'],
  },
  {
    id: 'modificateurs-degats-infliges-subis',
    cat: 'combat',
    sub: 'Effets',
    q: 'Quels effets modifient les dégâts infligés et subis dans Azizarudad ?',
    a: `Il y en a **quatre** à connaître : deux pour frapper plus fort, deux pour encaisser.

Vus depuis ton camp :
- **Avantage**, sur un allié : il inflige plus.
- **Vulnérabilité**, sur un ennemi : il subit plus.
- **Résistance**, sur un allié : il subit moins.
- **Affaiblissement**, sur un ennemi : il inflige moins.

Le bon choix dépend de la forme des armées. Avec un seul gros attaquant, donne-lui l'Avantage ; avec trois attaquants moyens, préfère la Vulnérabilité. Face à un ennemi qui fait tous les dégâts, affaiblis-le ; si c'est toujours le même des tiens qui tombe, cherche une réduction de dégâts pour lui.

Lis jusqu'au bout : certains de ces effets ne valent que pour un type de dégâts. Et en saison 4, beaucoup montent par poses de 5% : **leur maximum ne s'atteint que dans un combat qui dure**.`,
    tags: ['avantage', 'vulnerabilite', 'resistance', 'affaiblissement', 'buff'],
  },
  {
    id: 'frappe-initiale-ralentissement-double-frappe',
    cat: 'combat',
    sub: 'Effets',
    q: 'Que font Frappe Initiale, Double Frappe et Récupération dans Azizarudad ?',
    a: `Ces effets jouent sur le **rythme** du combat : quand ton dragon agit, combien de fois, et avec combien de soldats.

Dans le détail :
- **Frappe Initiale** le fait agir plus tôt dans la manche. Syrax la donne.
- **Ralentissement** fait l'inverse sur un ennemi. Vespérale le pose.
- **Double Frappe** lui accorde un coup de plus. C'est la spécialité de Venator.
- **Récupération** lui rend des troupes. Malachite en donne aux trois alliés.

Les deux premiers brillent dans un combat court, où jouer avant l'autre peut suffire. La Récupération demande au contraire des pertes à réparer, et du temps : elle ne sert à rien sur une cible qui tombe d'emblée.

Un soin ne remplace donc pas la solidité. Si ton dragon se retire avant la manche où il devait être soigné, **il lui faut de la protection, pas davantage de soin**.`,
    tags: ['frappe-initiale', 'ralentissement', 'double-frappe', 'recuperation'],
  },
  {
    id: 'defenseurs-pve-memes-regles',
    cat: 'combat',
    sub: 'Comment marche un combat',
    q: 'Les défenseurs tenus par le jeu suivent-ils mes règles dans Azizarudad ?',
    a: `**Oui.** Les dragons que le jeu place en défense combattent comme ceux d'un joueur : mêmes manches, mêmes stats, mêmes capacités. Ils peuvent te provoquer, te brûler ou lancer une salve sur tes trois lignes.

Voilà pourquoi deux tuiles de même niveau ne te coûtent pas toujours autant. Le niveau annonce la taille de l'obstacle ; les dragons qui la gardent et leur troupe décident s'il convient à ton armée.

Tu as tout de même deux avantages réservés à ces combats : les recherches **Assaut impitoyable** et **Défense robuste**, qui ne jouent que contre les ennemis du jeu. Ne t'étonne pas si ton armée semble moins brillante face à un joueur.

Profite de ces adversaires pour apprendre. Quand un défenseur te fait très mal, retrouve sa capacité dans le rapport : **tu viens de voir à l'œuvre un dragon que tu n'as peut-être pas encore**.`,
    tags: ['pve', 'defenseurs', 'tuile', 'regles', 'rapport'],
  },
];
