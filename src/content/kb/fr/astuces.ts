/*
 * Supplies the French questions and answers of the `astuces` category as one constant array, with
 * no logic, state or calls. Each entry pairs a question with a long answer in Markdown-style text,
 * and adds an id, a category, a subsection and search-like tags. Entries with the same `sub` sit
 * side by side, running from dragon combos through optimisations, traps and false beliefs to
 * advice by stage of a reign. The imported type is used only for checking and disappears at run
 * time, so what remains is plain data for whatever imports it.
 */
import type { ArticleSavoir } from '../article';

/**
 * `readonly` blocks push or reassignment by index at compile time, but doesn't freeze the array.
 * Set `sub` explicitly: `combo-amplificateur-jagadrix` belongs to Optimisations despite its
 * prefix. Line breaks inside the backticks are part of each answer, so indenting a paragraph, list
 * or table row changes the text; a literal backtick or dollar-brace needs escaping. Game figures
 * recur across entries, so change them together: the 20 % affinity bonus turns 100 into 120,
 * leaving neutral 20/120, one sixth, lower, and Caraxes's round 3 start also appears in the
 * early-reign advice. Three even chances give 1/2 × 1/2 × 1/2 = 1/8.
 */
export const astuces: readonly ArticleSavoir[] = [
  {
    id: 'combo-panique-feu-double',
    cat: 'astuces',
    sub: 'Combos de dragons',
    q: 'La Panique double-t-elle vraiment les dégâts de feu dans Azizarudad ?',
    a: `**Seulement ceux de Sonumbra.** La Panique n'amplifie pas le feu en général : elle remplit une condition écrite dans certains Ordres. Caraxes, par exemple, n'en tire rien.

Les pièces du combo :
- **Sonumbra** en profite le plus : son *Souffle de Feu* passe à ×2 sur une cible paniquée.
- **Questeuse de l'Aube** en profite aussi, à ×1,5.
- **Kalspire** la pose, à partir de 6★, avec une petite chance après son attaque de base.

Kalspire et Sonumbra sont tous deux verts en **cavalerie**, ce qui rend le duo naturel. La Questeuse de l'Aube, verte en piquiers, oblige l'un des deux partenaires à jouer sans son affinité.

Ne lis pas ce ×2 comme un doublement de tout le combat. Il faut que la Panique soit tombée, qu'elle dure encore et qu'elle touche un ennemi visé par le souffle. Joue le duo si tu as déjà ces dragons ; **ne paie pas six étoiles pour ce seul effet**.`,
    tags: ['combos', 'panique', 'feu', 'sonumbra', 'kalspire'],
  },
  {
    id: 'combo-controle-feu-x1-5',
    cat: 'astuces',
    sub: 'Combos de dragons',
    q: 'Un Contrôle augmente-t-il les dégâts de feu comme la Panique dans Azizarudad ?',
    a: `**Pour un seul lanceur de feu, et très tard.** Le bonus de ×1,5 dont on parle souvent est celui de Rhysarion, dont les dégâts sont tactiques. Quant à la Panique, elle blesse sur la durée et ne compte pas comme un Contrôle.

Deux Ordres attendent une cible contrôlée :
- **Rhysarion** : *Chant de l'Aube* frappe ×1,5, aux manches 2 et 6.
- **Voleur-de-Mouton** : à 10★, le feu supplémentaire qu'il lance sur sa proie est doublé.

Pour fournir l'état, **Tonnerre** peut étourdir aux manches impaires, et Grenat y arrive à 10★. Tonnerre partage la cavalerie avec Voleur-de-Mouton, Grenat les piquiers avec Rhysarion : dans les deux paires vertes, il faut donc un légendaire au dernier rang.

En attendant, apprécie l'étourdissement pour ce qu'il fait seul, gêner un ennemi. Avant de bâtir une armée autour du bonus, **compte dans quelques rapports** les fois où il se déclenche.`,
    tags: ['combos', 'controle', 'feu', 'rhysarion', 'etourdissement'],
  },
  {
    id: 'combo-vulnerabilite-tactique',
    cat: 'astuces',
    sub: 'Combos de dragons',
    q: 'Comment ouvrir une cible aux dégâts tactiques dans Azizarudad ?',
    a: `Fais-lui **subir davantage de dégâts** avant que tes frappeurs tactiques n'agissent. Un seul dragon prépare la cible, et tous ceux qui la touchent ensuite en profitent.

Qui fait quoi :
- **Zivern** frappe en tactique et rend sa cible plus sensible à ce type de dégâts.
- **Antarès** applique la Vulnérabilité, qui vaut pour tous les types.
- **Solstryker** frappe un peu plus fort un ennemi vulnérable.
- **Syrax et Fumée-des-Mers** apportent les gros coups tactiques à placer derrière.

Tous les cinq sont verts avec les **archers**. Zivern, Syrax et Fumée-des-Mers forment un trio cohérent, dont les Ordres se retrouvent à la manche 4 ; Antarès et Solstryker permettent d'essayer l'idée avec des rares.

Le combo échoue quand chacun vise un ennemi différent. Dans le rapport, suis **la cible marquée** : si personne ne la frappe après le poseur, revois le placement avant de changer de dragon.`,
    tags: ['combos', 'vulnerabilite', 'tactique', 'zivern', 'solstryker'],
  },
  {
    id: 'combo-frappe-initiale-caraxes',
    cat: 'astuces',
    sub: 'Combos de dragons',
    q: "Pourquoi associer Syrax et Caraxes dans une armée d'Azizarudad ?",
    a: `Parce que Syrax peut donner la **Frappe Initiale** à un allié de feu, et que la *Salve Infernale* de Caraxes passe alors à **×1,5** sur les trois ennemis. Les deux sont verts en **piquiers** : le duo ne coûte aucune affinité.

Le rendez-vous n'est pas garanti. Syrax a une chance à chaque manche d'accorder son bonus, tandis que Caraxes ne lance sa salve qu'aux manches 3, 6 et 9. Sur une petite cible qui tombe en deux manches, tu ne verras jamais le combo ; il s'exprime dans les combats qui durent.

Soigne le troisième siège. Un autre lanceur de feu pourrait recevoir le bonus à la place de Caraxes. **Vaeldra**, vert en piquiers lui aussi, ne lui fait pas cette concurrence et attire des attaques de base, ce qui aide Caraxes à garder ses troupes jusqu'à la salve.

Juge le résultat sur **une série de combats**, car un seul rapport peut te montrer le meilleur comme le pire.`,
    tags: ['combos', 'syrax', 'caraxes', 'frappe-initiale', 'feu'],
  },
  {
    id: 'combo-baisser-initiative-ennemie',
    cat: 'astuces',
    sub: 'Combos de dragons',
    q: "Pourquoi baisser l'Initiative ennemie avec une armée de feu dans Azizarudad ?",
    a: `Parce que l'Initiative est **la défense contre le feu**. La réduire fait passer plus de dégâts, et peut en prime reculer l'ennemi dans l'ordre d'action : un seul malus, deux bénéfices.

Trois façons de s'y prendre :
- **Grenat** la baisse sur deux ennemis aux manches impaires, tout en crachant lui-même du feu.
- **Jagadrix** la baisse sur les trois, mais compte sur ses alliés pour frapper.
- **Meleys** empile ses Lacérations sur l'ennemi dont l'Initiative est la plus haute.

Derrière eux, il faut un dragon qui convertit l'ouverture. **Caraxes** convient aux trois : il partage les piquiers avec Grenat et Jagadrix, la cavalerie avec Meleys.

Garde la mesure, car un préparateur occupe un siège sur trois. Si tes deux autres dragons frappent en physique ou en tactique, la baisse d'Initiative ne leur ajoute aucun dégât : il ne t'en reste que **l'effet sur l'ordre des tours**.`,
    tags: ['combos', 'initiative', 'feu', 'debuff', 'grenat'],
  },
  {
    id: 'combo-baisser-instinct-physique',
    cat: 'astuces',
    sub: 'Combos de dragons',
    q: 'Comment faire passer plus de dégâts physiques dans Azizarudad ?',
    a: `Baisse l'**Instinct** de l'ennemi : c'est contre lui que se mesure la Force de tes attaquants. Comme l'Instinct sert aussi à frapper en tactique, tu émousses du même coup les Sentinelles d'en face.

Des paires qui restent vertes ensemble :
- **Solstryker → Daemoros**, en archers : le premier use l'Instinct à chaque manche.
- **Grenat → Vhagar**, en archers également, pour les collections riches en légendaires.
- **Jagadrix → Vaeldra**, en piquiers, facile à réunir tôt.
- **Grenat → Venator**, en piquiers, où chaque Double Frappe profite de la brèche.

Complète avec un second frappeur physique plutôt qu'un second préparateur : le malus rapporte à proportion des coups qui le suivent.

Attention à l'erreur de stat. Réduire la **Force** adverse te protège de ses coups, mais n'ouvre rien, puisqu'elle ne défend contre aucun dégât. Relis le nom exact dans l'Ordre avant de composer.`,
    tags: ['combos', 'instinct', 'physique', 'debuff', 'force'],
  },
  {
    id: 'combo-amplificateur-jagadrix',
    cat: 'astuces',
    sub: 'Optimisations',
    q: 'Jagadrix mérite-t-il sa place malgré sa faible puissance dans Azizarudad ?',
    a: `**Parfois, et cela se vérifie.** Ses *Murmures Sournois* abaissent l'Instinct et l'Initiative des trois ennemis. Ce gain apparaît dans les dégâts de ses alliés, jamais dans son propre chiffre 🔥.

Fais-lui passer trois épreuves :
1. **Ses partenaires frappent-ils en physique ou en feu ?** Le tactique ne profite pas de ses malus.
2. **L'armée joue-t-elle des piquiers ?** C'est son unique affinité verte.
3. **Fait-il mieux que son remplaçant ?** Compare les pertes et la durée de plusieurs combats sur des cibles semblables.

Le calcul est celui de tout amplificateur : ce qu'il ajoute aux deux autres doit dépasser ce qu'un troisième attaquant aurait infligé. Plus tes deux frappeurs sont développés, plus il a de chances d'y arriver.

Refais l'essai à chaque nouvelle recrue, et en **saison 4**, qui réduit de plus de moitié l'un de ses malus. C'est un rare utile pour démarrer, sans droit acquis à son siège.`,
    tags: ['optimisations', 'jagadrix', 'amplificateur', 'puissance', 'debuff'],
  },
  {
    id: 'optimisation-centre-meilleure-aura',
    cat: 'astuces',
    sub: 'Optimisations',
    q: 'Comment trouver la meilleure aura pour le Centre dans Azizarudad ?',
    a: `Cherche celle dont **les deux autres dragons se servent vraiment**. Depuis le Centre, une aura couvre toute l'armée ; un gros bonus à un type de dégâts que personne n'inflige vaut pourtant zéro.

Un trio n'a que six placements, et tu peux les trier vite :
1. **Lis les trois candidats**, en ne retenant que les effets déjà débloqués.
2. **Compte les bénéficiaires** de chacun, et écarte celui qui n'aide que lui-même.
3. **Place ton meilleur frappeur du bon côté** : l'avant-garde d'un Guerrier ou d'une Sentinelle aide le flanc gauche, celle d'un Champion ou d'un Chasseur le flanc droit.

Ce dernier point ne joue qu'à partir du **niveau 16**. Ton meilleur Centre du premier jour n'est donc pas forcément celui de la deuxième semaine.

Entre deux finalistes, préfère le plus solide. Les deux flancs ennemis se rabattent sur le Centre une fois leur ligne dégagée, et **un dragon sans troupes quitte le combat**.`,
    tags: ['optimisations', 'centre', 'aura', 'avant-garde', 'placement'],
  },
  {
    id: 'optimisation-mono-type-degat',
    cat: 'astuces',
    sub: 'Optimisations',
    q: "Faut-il bâtir une armée autour d'un seul type de dégâts dans Azizarudad ?",
    a: `**C'est un bon point de départ**, parce que tout se mutualise : une même recherche de stat et un même malus servent alors plusieurs dragons à la fois.

Les grandes familles :
- **Physique** · monte la Force · baisse l'Instinct adverse. Vhagar, Meleys et Daemoros s'y retrouvent en archers.
- **Feu** · monte l'Intelligence · baisse l'Initiative. Caraxes, Sonumbra et Tairax, en cavalerie.
- **Tactique** · monte l'Instinct · vise une Intelligence faible. Kalspire, Velar et Starshower, en boucliers.
- **Mixte** · deux frappeurs différents et un soutien. Moins de cumul, mais aucune défense ne l'arrête à elle seule.

La spécialisation a son revers : un adversaire très haut dans la stat qui te bloque freine tes trois dragons d'un coup. Donne donc une autre dominante à ta deuxième armée.

Et ne pousse pas la pureté jusqu'à renvoyer un bon soigneur ou à perdre un vert. **Deux frappeurs accordés** suffisent à rentabiliser l'idée.`,
    tags: ['optimisations', 'degats', 'archetypes', 'build', 'synergie'],
  },
  {
    id: 'optimisation-empiler-initiative-recherche',
    cat: 'astuces',
    sub: 'Optimisations',
    q: "Dans quel ordre empiler les bonus d'Initiative dans Azizarudad ?",
    a: `Commence par ce qui est gratuit, et finis par ce qui demande un haut Niveau de Maison. L'Initiative te fait agir plus tôt et encaisser le feu ; encore faut-il ne pas la surpayer.

Du plus accessible au plus lointain :
1. **L'affinité verte et le niveau** : la première ajoute 20 % aux stats du dragon pour un simple choix de troupe.
2. **La recherche Première flamme** : sa version I arrive dès la deuxième rangée de Soins de dragon et profite à tous tes dragons.
3. **Les reliques précieuses** : leurs nœuds d'Initiative attendent les Niveaux de Maison 50, puis 83.

Les étoiles relèvent le tout au fil des saisons, et **Port-Réal** ajoute 5 % tant que ta faction le tient.

Pour l'ordre d'action, seul le dépassement compte : devancer un ennemi de peu ou de beaucoup revient au même. Si tes rapports te montrent déjà en tête et que le feu te fait peu de mal, **passe à ta stat d'attaque**.`,
    tags: ['optimisations', 'initiative', 'recherche', 'heirlooms', 'stats'],
  },
  {
    id: 'optimisation-remplir-troupes-max',
    cat: 'astuces',
    sub: 'Optimisations',
    q: 'Quelques troupes en moins changent-elles un combat dans Azizarudad ?',
    a: `**Oui, plus qu'il n'y paraît.** Les troupes d'un dragon sont à la fois sa force de frappe et sa réserve de vie. S'il part incomplet, il tue moins vite, laisse à l'ennemi plus de coups à rendre et fond d'autant plus tôt. Économiser des soldats au départ peut ainsi en coûter davantage à l'arrivée.

Le manque s'installe souvent sans défaite. La capacité augmente avec **un niveau, une étoile, la recherche Armée du dragon** et, en saison 4, un commandant : une armée pleine hier peut avoir des places vides ce matin. Après chacun de ces progrès, repasse sur les trois dragons.

Quand la Caserne ne suit pas, ne répartis pas la pénurie à parts égales. Remplis entièrement ta première armée, puis la deuxième, et laisse la dernière à la maison s'il le faut.

Avant une soirée d'alliance, prévois enfin **de quoi recompléter** après la première vague. C'est souvent la seconde sortie qui emporte la place.`,
    tags: ['optimisations', 'troupes', 'capacite', 'caserne', 'pertes'],
  },
  {
    id: 'optimisation-plusieurs-vagues-attrition',
    cat: 'astuces',
    sub: 'Optimisations',
    q: "Comment tirer le meilleur d'une attaque en plusieurs vagues dans Azizarudad ?",
    a: `**Fais porter le plus dur à l'armée qui l'encaisse le mieux.** La première vague affronte un défenseur intact, donc au maximum de ses dégâts. Les suivantes trouvent un adversaire qui n'a pas récupéré ses troupes et frappe de moins en moins fort.

Envoyer d'abord tes remplaçants "pour l'user" est donc souvent un mauvais calcul : ils tombent avant d'avoir lancé leurs Ordres. Garde-les pour la fin, quand il reste peu à abattre, et ne fais venir le siège qu'une fois la défense vidée.

Ne commence pas ce que tu ne peux pas terminer. Un enlisement ne donne **aucun butin**, et une cible laissée à l'agonie est un cadeau pour le prochain passant. Vérifie avant le départ que toutes tes vagues sont prêtes, et compare leurs temps de marche pour qu'elles arrivent dans l'ordre voulu.

Entre deux rapports, surveille l'effectif adverse. S'il remonte, des renforts sont arrivés, ou c'est un dragon sauvage de saison 4 : **resserre les vagues ou arrête les frais**.`,
    tags: ['optimisations', 'vagues', 'attrition', 'enlisement', 'alliance'],
  },
  {
    id: 'piege-dragon-affinite-rouge',
    cat: 'astuces',
    sub: 'Pièges à éviter',
    q: 'Que me coûte un dragon en affinité rouge dans Azizarudad ?',
    a: `Sur le papier, **−20 % de stats**. Mais le rouge ne concerne aujourd'hui que le siège, dont l'affinité ne joue pas dans les combats de dragons. Le piège courant est plus discret : un dragon **neutre** là où il pourrait être vert.

Pour une stat qui vaudrait 100 :
- **Vert** → 120.
- **Neutre** → 100, soit un sixième de moins que le même dragon bien employé.
- **Rouge** → 80.

Aucune couleur d'alerte ne signale le neutre, et l'on croit son armée en règle parce que rien n'est rouge. Syrax à la tête de cavaliers paraît très bien ; avec des piquiers ou des archers, ses stats gagneraient 20 % sans la moindre dépense.

Passe donc tes armées en revue en **comptant les verts**, au lieu de chercher les rouges. Un neutre peut rester s'il est bien plus étoilé que son remplaçant, ou si son Ordre fait tourner le trio. Dans les autres cas, échange-le avec un dragon d'une autre armée.`,
    tags: ['pieges', 'affinite', 'rouge', 'neutre', 'siege'],
  },
  {
    id: 'piege-diluer-type-troupe',
    cat: 'astuces',
    sub: 'Pièges à éviter',
    q: 'Mes trois dragons aiment trois troupes différentes : que faire dans Azizarudad ?',
    a: `**Sépare-les, ou choisis lequel tu sers.** Une armée ne mène qu'un type de troupe : avec Vaeldra (piquiers), Daemoros (archers) et Sonumbra (cavalerie), deux dragons sur trois seront neutres quoi que tu fasses.

Pour sortir de l'impasse :
1. **Désigne le pilier**, celui qui a le plus d'étoiles et fait le travail dans tes rapports.
2. **Prends sa troupe verte** ; s'il en a deux, celle où ta recherche est la plus avancée.
3. **Recrute autour de lui**, même plus modeste. Pour Daemoros, Zivern et Arrax sont verts en archers.

Les deux évincés ne sont pas perdus : chacun peut devenir le point de départ d'une autre armée.

Le faux remède consiste à changer de troupe tous les jours pour contenter chacun à son tour. Tu finis avec des recherches éparpillées sur trois branches, et toujours un seul vert par combat. **Tranche une fois**, puis laisse ta recherche creuser l'écart.`,
    tags: ['pieges', 'type-troupe', 'affinite', 'build', 'recherche'],
  },
  {
    id: 'piege-dragon-pour-capacite-troupes',
    cat: 'astuces',
    sub: 'Pièges à éviter',
    q: 'Dois-je choisir mes dragons pour leur capacité de troupes dans Azizarudad ?',
    a: `**Non, sauf pour démolir.** La capacité reflète surtout le niveau et les étoiles que tu as déjà donnés à un dragon. En triant ta Fosse sur ce chiffre, tu retrouves tes anciens favoris, sans rien apprendre sur ce qu'ils valent ensemble.

Le piège se referme sur les nouvelles recrues. Un dragon fraîchement éclos porte peu de soldats, donc tu le laisses de côté, donc il ne monte pas. Compare-le aux autres **à niveau voisin** avant de conclure : son affinité et son Ordre ne se lisent pas dans un effectif.

Dans un combat, le nombre compte, mais il passe par les stats, les soins et les malus. Un petit écart de troupes se rattrape avec un vert ou un bon partenaire ; un écart du simple au double demande d'abord des niveaux.

Contre une **structure sans défenseurs**, tout s'inverse, car seuls les soldats font les dégâts. Pour ton armée de siège, prends sans hésiter les plus gros porteurs que tes armées de combat laissent libres.`,
    tags: ['pieges', 'capacite', 'troupes', 'siege', 'build'],
  },
  {
    id: 'piege-gaspiller-noyaux-or',
    cat: 'astuces',
    sub: 'Pièges à éviter',
    q: 'Comment éviter de gaspiller ses Noyaux or dans Azizarudad ?',
    a: `**Ne les dépense pas simplement parce qu'une amélioration est disponible.** Les Noyaux or sont les plus rares, et tous tes légendaires se les partagent. Un niveau d'habitude étant permanent, considère chaque Noyau posé comme définitivement attribué.

Le gaspillage prend trois visages. Il y a le saupoudrage, un niveau chez chacun pour ne fâcher personne. Il y a la nouveauté, ce légendaire tout juste éclos qui n'a pas encore d'armée. Et il y a l'habitude choisie sur son nom, dont l'effet renforce des dégâts que ton trio n'inflige pas.

Avant de valider, lis le gain du niveau suivant et demande-toi : *dans quel combat de cette semaine vais-je le voir ?* Sans réponse, attends.

L'excès inverse existe aussi. Tout garder pour une habitude qui s'ouvre à 10★ alors que ton dragon en a quatre, c'est te priver très longtemps. Sers **les habitudes ouvertes de ton légendaire le plus joué**, et n'épargne que pour une étoile proche.`,
    tags: ['pieges', 'noyaux', 'legendaire', 'habitudes', 'marques'],
  },
  {
    id: 'piege-negliger-house-level',
    cat: 'astuces',
    sub: 'Pièges à éviter',
    q: 'Pourquoi ne faut-il pas négliger le House Level dans Azizarudad ?',
    a: `Parce qu'il est **l'interrupteur de tes bonus permanents**. À force d'entendre qu'il faut privilégier ce qui survit au reset, on délaisse ce niveau qui repart de zéro, et l'on joue des semaines avec des reliques précieuses éteintes.

Les deux progressions ont besoin l'une de l'autre :
- **Le permanent** (étoiles, habitudes, rangs de reliques précieuses) fixe ce que ton compte peut devenir.
- **Le saisonnier** (Niveau de Maison, Forteresse, recherches, niveaux) décide de ce que tu en utilises aujourd'hui.

Plus ton compte est ancien, plus l'oubli coûte : un débutant n'a presque rien à rallumer, un vétéran retrouve à chaque seuil des rangs déjà payés.

Ouvre tes deux arbres et cherche **le premier groupe inactif où tu as investi**. Regarde ensuite dans le jeu ce qui fait avancer ton Niveau de Maison, et donne la priorité à ces actions jusqu'à ce seuil. Il passe avant l'achat d'un rang dans un groupe encore fermé.`,
    tags: ['pieges', 'house-level', 'heirlooms', 'permanent', 'reset'],
  },
  {
    id: 'piege-depenser-sans-plan',
    cat: 'astuces',
    sub: 'Pièges à éviter',
    q: 'Quel plan suivre pour ne pas dépenser au hasard dans Azizarudad ?',
    a: `Écris une phrase : **"ce règne, je joue tel trio avec telle troupe"**. Toute dépense qui ne la sert pas attend son tour. Sans elle, tu achètes ce qui est abordable sur le moment, et il ne reste jamais assez pour ce qui compte.

Déroule ensuite cette liste, en t'arrêtant au premier manque :
1. **Ce qui bloque** : le palier de Forteresse ou l'objectif qui retient ta campagne.
2. **Ce qui se bat** : les troupes et les niveaux du trio.
3. **Ce qui le renforce cette saison** : les recherches de sa troupe et de ses stats.
4. **Ce qui le renforce pour toujours** : ses étoiles et ses habitudes.
5. **La relève** : la deuxième armée, selon la même méthode.

Le quatrième point se paie avec d'autres monnaies que les trois premiers : avance-le en parallèle dès que tu as les matériaux.

Relis ta phrase **une fois par semaine**. Un tirage heureux peut justifier de la changer ; une défaite isolée ou une offre qui expire, non.`,
    tags: ['pieges', 'priorites', 'ressources', 'plan', 'depenses'],
  },
  {
    id: 'piege-compter-sur-7pct-cible-inconnue',
    cat: 'astuces',
    sub: 'Pièges à éviter',
    q: 'Peut-on compter sur les ±7 % contre une cible inconnue dans Azizarudad ?',
    a: `**Non.** Si les quatre troupes de combat sont aussi probables en face, tu as une chance sur quatre de contrer et une sur quatre d'être contré. Deviner ne rapporte rien en moyenne.

| Cible | Sa troupe | Ton choix |
|---|---|---|
| Tuile sous le niveau 10 | **Connue** | Contre-la si tu restes vert |
| Tuile de niveau 10 ou plus | À reconnaître | Ta meilleure armée, à défaut |
| Bête ou chevalier | À lire sur la cible | N'adapte que si elle s'affiche |
| Armée d'un joueur | **Peut changer** | Un rapport récent, sinon rien |
| Place à plusieurs défenseurs | Peut varier de l'un à l'autre | Des vagues solides |

Le vrai danger est de quitter une troupe verte et bien recherchée pour un pari. Tu abandonnes alors 20 % de stats, à coup sûr, dans l'espoir de 7 % sur les coups.

Quand tu ne sais pas, prends assez de marge pour **gagner même en étant contré**. L'avantage, s'il se présente, ne fera qu'alléger tes pertes.`,
    tags: ['pieges', '7pct', 'scout', 'matchup', 'type-troupe'],
  },
  {
    id: 'idee-recue-gagner-en-moins-7pct',
    cat: 'astuces',
    sub: 'Idées reçues fausses',
    q: 'Gagner à −7 % prouve-t-il que ma compo est bonne dans Azizarudad ?',
    a: `**Non : cela prouve que tu avais de la marge.** Le désavantage de troupe est modeste. Quelques niveaux d'avance, une recherche plus poussée ou un défenseur déjà entamé suffisent à l'effacer, même avec un trio mal assorti.

Le mot "victoire" cache tout ce qui t'intéresse. Deux armées peuvent battre la même cible, l'une en trois manches et presque intacte, l'autre en neuf et à moitié détruite. La première enchaîne, la seconde rentre se refaire. Ajoute les Ordres qui se déclenchent au hasard, et un combat isolé ne démontre plus grand-chose.

Pour éprouver une composition, choisis des cibles de même niveau et de même troupe, assez dures pour te résister. Pars plein à chaque fois, **ne change qu'un élément**, et relève les pertes sur plusieurs essais.

Le raisonnement vaut dans l'autre sens. Une défaite à +7 % contre un compte bien plus avancé ne condamne pas ton trio : regarde **l'écart d'étoiles et de troupes** avant de tout démonter.`,
    tags: ['idees-recues', '7pct', 'matchup', 'build', 'rapport'],
  },
  {
    id: 'idee-recue-puissance-egale-tout',
    cat: 'astuces',
    sub: 'Idées reçues fausses',
    q: 'La plus grosse puissance gagne-t-elle toujours dans Azizarudad ?',
    a: `**Non.** Le chiffre 🔥 résume le développement d'un dragon pris tout seul. Il permet de suivre sa croissance, mais un combat oppose deux équipes, et une addition ne décrit pas une équipe.

Il ne te dit rien sur :
- **L'affinité** : trois dragons verts ou trois neutres, c'est 20 % de stats d'écart.
- **Le placement** : qui étend son aura depuis le Centre, quel flanc reçoit l'avant-garde.
- **Les synergies** : un malus ou un soin vaut par ce qu'en font les partenaires.
- **L'adversaire** : sa troupe, et la stat qu'il oppose à tes dégâts.

Ne tombe pas dans l'excès contraire. Un écart énorme traduit de vrais niveaux et de vraies étoiles, qu'aucune astuce ne comblera. La puissance sert à **écarter les combats absurdes** ; entre armées voisines, elle ne désigne pas le vainqueur.

Si un changement fait baisser ton total et tes pertes en même temps, garde-le. Tu y gagnes même des adversaires qui te sous-estiment.`,
    tags: ['idees-recues', 'puissance', 'synergie', 'affinite', 'placement'],
  },
  {
    id: 'idee-recue-recherche-ecrase-tout-toujours',
    cat: 'astuces',
    sub: 'Idées reçues fausses',
    q: "La recherche de troupe l'emporte-t-elle toujours sur le reste dans Azizarudad ?",
    a: `**Seulement une fois qu'elle est montée.** On la cite en tête des leviers, devant l'affinité, la capitale et l'avantage de troupe. Ce classement décrit un compte avancé dans son règne, et chaque reset le rend faux pour un temps.

Ce qui compte est l'écart entre tes propres branches :
- **Elles sont basses, ou au même point** → la recherche ne départage rien. Suis les verts de tes dragons.
- **L'une a beaucoup d'avance** → elle peut justifier un dragon neutre, puisqu'elle profite aux trois à la fois.

Pour savoir où tu en es, lis dans le jeu les bonus de dégâts et de défense des deux troupes qui te tentent. Ne les compare pas chiffre à chiffre aux 20 % de l'affinité, qui portent sur les stats : essaie les deux armées.

Même au sommet, la recherche ne remplit pas un dragon à moitié vide et n'ouvre aucune habitude. Le mieux est de **ne jamais avoir à choisir**, en recherchant dès le départ la troupe de tes verts.`,
    tags: ['idees-recues', 'recherche', 'affinite', 'early-game', 'late-game'],
  },
  {
    id: 'idee-recue-scripter-ordre-combat',
    cat: 'astuces',
    sub: 'Idées reçues fausses',
    q: 'Puis-je prévoir un combat tour par tour dans Azizarudad ?',
    a: `**En partie seulement.** Tu connais les manches où partent certains Ordres, mais tu ne donnes aucune consigne une fois le combat lancé, et le déroulement varie d'une fois à l'autre.

Quatre choses dérangent ton scénario :
- **L'Initiative est recalculée** à chaque manche : un malus suffit à inverser deux dragons.
- **Des effets tiennent au hasard**, comme la Provocation de Vaeldra ou le bonus de Syrax.
- **L'ennemi intervient**, et un étourdissement peut tomber au pire moment.
- **Les cibles changent** quand un dragon à court de troupes se retire.

Un enchaînement qui exige trois conditions réussit donc rarement. À supposer que chacune ait une chance sur deux, il ne se produit qu'une fois sur huit.

Préfère les associations **qui tolèrent le désordre** : un malus renouvelé souvent, une aura présente dès l'ouverture, des dragons utiles même quand leur combo manque. Compose pour le combat ordinaire, et prends le combat parfait comme un cadeau.`,
    tags: ['idees-recues', 'initiative', 'ordre', 'hasard', 'combat'],
  },
  {
    id: 'meta-early-vs-late-recherche',
    cat: 'astuces',
    sub: 'Méta par stade',
    q: "Comment les priorités changent-elles du début à la fin d'un règne d'Azizarudad ?",
    a: `Au début, **tes dragons choisissent ta troupe** ; à la fin, c'est ta recherche qui choisit tes dragons. Toute la saison consiste à passer de l'un à l'autre sans se contredire.

Tant que les recherches sont basses :
- **reste souple**, changer de troupe ne te fait presque rien perdre ;
- **joue court**, les petites cibles tombant avant les Ordres tardifs ;
- **cherche le volume**, avec des armées qui sortent sans arrêt.

Quand elles ont pris de la hauteur :
- **reste fidèle** à ta branche, et recrute pour elle ;
- **joue long**, car soins et effets cumulés comptent face aux joueurs et aux places fortes.

La bascule n'a pas de date. Tu la reconnais le jour où le même trio fait nettement mieux avec ta troupe recherchée qu'avec une autre où il est tout aussi vert.

Méfie-toi donc des compositions copiées sur un serveur plus avancé. Demande toujours **à quel moment du règne** elles ont fait leurs preuves.`,
    tags: ['meta', 'early-game', 'late-game', 'recherche', 'priorites'],
  },
  {
    id: 'meta-late-game-recherche-roster',
    cat: 'astuces',
    sub: 'Méta par stade',
    q: 'Quelle recherche de troupe pousser en fin de partie dans Azizarudad ?',
    a: `Celle que mènent **tes dragons les plus étoilés**, dans le plus grand nombre d'armées. Les recherches de dégâts et de défense II comptent dix niveaux par troupe : mieux vaut en finir une que d'en entamer quatre.

Pour la désigner :
1. **Liste tes six meilleurs dragons**, ceux qui livrent les combats décisifs.
2. **Compte leurs verts** par troupe. Kalspire et Malachite, par exemple, votent à la fois pour la cavalerie et les boucliers.
3. **Départage** par les niveaux déjà recherchés, puis par la capitale que ta faction tient solidement.

Une fois cette branche au bout, ouvre une seconde troupe qui couvre sa faiblesse. Si tu joues les boucliers, la cavalerie te contre : des piquiers lui répondent, à condition d'avoir les dragons pour les mener.

Un nouveau légendaire à deux semaines de la clôture ne justifie pas de repartir de zéro. Termine ce que tu as commencé, et **bâtis le prochain règne autour de lui**.`,
    tags: ['meta', 'late-game', 'recherche', 'roster', 'type-troupe'],
  },
  {
    id: 'meta-early-game-auras-affinite',
    cat: 'astuces',
    sub: 'Méta par stade',
    q: 'Sur quoi miser en début de règne, sans recherche, dans Azizarudad ?',
    a: `Sur **ce qui agit dès le premier combat et ne demande aucun chantier**. Pendant quelques jours, personne n'a de recherche sérieuse : un trio bien réglé prend des tuiles que ses voisins doivent encore regarder de loin.

Règle-le dans cet ordre :
1. **Les étoiles** : pars de tes dragons les plus avancés, dont les habitudes ont traversé le reset.
2. **L'affinité** : trouve la troupe qui en met trois au vert, ou au moins les deux meilleurs.
3. **L'aura** : donne le Centre à celui qui aide le plus les autres.
4. **Le niveau** : concentre ta viande sur eux, avec le niveau 16 du Centre pour premier cap.

À valeur égale, préfère un Ordre qui part tôt. Daemoros ou Tonnerre frappent dès la première manche, alors que Caraxes attend la troisième et peut ne jamais souffler sur une petite tuile.

Cette avance est provisoire, alors **convertis-la** : les tuiles prises aujourd'hui paieront les recherches qui te garderont devant.`,
    tags: ['meta', 'early-game', 'auras', 'affinite', 'niveau'],
  },
];
