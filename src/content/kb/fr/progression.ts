/*
 * Supplies the French help articles about dragon progression as one constant array, with no logic
 * of its own. Each entry pairs a player's question with a long answer in Markdown-style markup,
 * plus an id, a category, a subcategory and tags. Entries sharing a subcategory sit next to each
 * other, running from stars, relics and habits through levels and resets to spending priorities.
 * Answers lean on the same game rules, so a changed figure has to be followed through its
 * neighbours: the 250-draw legendary guarantee, the 5 % event rate and the level 16 vanguard
 * threshold each appear in two articles.
 */
import type { ArticleSavoir } from '../article';

/**
 * The annotation checks every literal against the article type, while readonly blocks changes
 * through this reference at compile time only; the array isn't frozen at runtime. Ids are
 * distinct, which the type can't enforce, so check a new one by hand. Answers are template
 * literals: line breaks and leading spaces become part of the text, which is why continuation
 * lines start at column zero and only nested bullets are indented. A literal backtick needs a
 * backslash, as around the gain-per-Noyau formula. Some totals are written out, not computed: 5
 * 000 relics is 2 000 for the ninth star plus 3 000 for the tenth.
 */
export const progression: readonly ArticleSavoir[] = [
  {
    id: 'comment-gagner-une-etoile',
    cat: 'progression',
    sub: 'Étoiles / Star Rank',
    q: 'Comment faire gagner une étoile (Star Rank) à mon dragon ?',
    a: `En lui donnant **ses propres reliques**, et rien d'autre : ni les combats, ni la viande, ni les reliques d'un voisin ne font avancer ses étoiles. Quand le compte y est, tu peux le faire passer au rang suivant.

Le prix grimpe à chaque fois. Pour un épique, il faut 180 reliques pour la quatrième étoile, 300 pour la cinquième, 500 pour la sixième. Un dragon qui montait chaque semaine peut donc sembler s'arrêter : c'est la marche qui a grandi.

Avant de valider, deux vérifications :
- **Un événement de rang d'étoiles** est-il annoncé ? Ta montée pourrait y compter.
- **Un combat important** t'attend-il d'ici là ? Dans ce cas, n'attends pas.

Sans événement en vue, ne laisse pas dormir tes reliques : **une étoile ne sert que lorsqu'elle est posée**.`,
    tags: ['star rank', 'étoiles', 'reliques', 'coût', 'évolution'],
  },
  {
    id: 'ce-que-donne-une-etoile',
    cat: 'progression',
    sub: 'Étoiles / Star Rank',
    q: "Qu'est-ce qu'une étoile de plus apporte à mon dragon ?",
    a: `Toujours **des stats et des troupes**, et parfois bien davantage. Toutes les étoiles ne se valent pas :
- **À chaque rang** : environ +20 % des stats de base, et une capacité de troupes plus grande.
- **À 2★, 4★, 6★, 8★ et 10★** : une nouvelle habitude.
- **À certains rangs** : un Ordre renforcé. C'est 6★ pour Syrax, Kalspire ou Danselune, 10★ pour Grenat ou Voleur-de-Mouton.

Un rang impair rend le dragon plus costaud ; un rang pair peut changer sa façon de jouer. Le passage de 5★ à 6★ est souvent le plus marquant, puisqu'il cumule les trois gains chez plusieurs dragons.

Après une étoile, repasse par ton armée : **refais le plein de troupes**, et lis la nouvelle habitude au cas où elle demanderait une autre place.`,
    tags: ['star rank', 'étoiles', 'stats', 'habitudes', 'capacité'],
  },
  {
    id: 'gain-par-etoile-selon-rarete',
    cat: 'progression',
    sub: 'Étoiles / Star Rank',
    q: "Une étoile rapporte-t-elle autant à un rare qu'à un légendaire ?",
    a: `**Non.** Le gain de stats par étoile dépend de la rareté. Le repère d'environ 20 % porte sur les **stats de base** du dragon : plus elles sont hautes, plus l'étoile pèse.

Mais la fréquence joue dans l'autre sens. Au règne 3, un coffre d'écloserie donne des reliques d'un dragon précis :
- 🔵 une fois sur cinq environ, pour un **rare** ;
- 🟣 une fois sur trente, pour un **épique** ;
- 🟡 une fois sur cent trente, pour un **légendaire**.

Un rare avance donc à petits pas fréquents, un légendaire à grands pas espacés. Compter les étoiles ne suffit pas pour comparer deux raretés.

Pour savoir si ton légendaire a rattrapé ton rare, mets-les **au même niveau**, puis compare leurs stats, leurs troupes et leurs habitudes ouvertes.`,
    tags: ['star rank', 'rareté', 'stats', 'légendaire', 'épique'],
  },
  {
    id: 'star-rank-permanent-ou-reset',
    cat: 'progression',
    sub: 'Étoiles / Star Rank',
    q: "Mes étoiles sont-elles conservées d'un règne à l'autre ?",
    a: `**Oui, toutes.** Un dragon qui finit le règne à 6★ commence le suivant à 6★, avec ses trois habitudes ouvertes et son Ordre tel que ce rang l'a rendu.

Ce qui trompe, c'est que ses chiffres s'effondrent le jour du reset. Son **niveau** est revenu à 1 et tes recherches ont disparu ; les étoiles, elles, n'ont pas bougé. Compte-les sur sa fiche si tu as un doute.

C'est même à ce moment qu'elles se voient le mieux. Quand tout le serveur est au niveau 1, le dragon le plus étoilé prend plus tôt des tuiles plus hautes, et cette avance nourrit le reste de ta saison.

Il n'est donc **jamais trop tard dans un règne** pour monter une étoile. Posée la veille de la fin, elle te servira autant qu'une autre dans tous les suivants.`,
    tags: ['star rank', 'permanent', 'reset', 'reign', 'étoiles'],
  },
  {
    id: 'quels-dragons-etoiler-en-premier',
    cat: 'progression',
    sub: 'Étoiles / Star Rank',
    q: "Quels dragons méritent mes efforts d'étoiles en premier ?",
    a: `Ceux de ta **première armée qui approchent d'un rang pair**. Comme les reliques sont propres à chaque dragon, tu ne les répartis pas : tu choisis seulement où porter tes clés, ton or et ta poussière.

Classe tes candidats ainsi :
1. Ton attaquant principal, s'il est près d'une habitude ou d'un Ordre renforcé.
2. Un légendaire que tu joues et qui n'a encore qu'une étoile.
3. Le dragon de ton trio qui se retire toujours le premier.

Pour chacun, note **combien de reliques il manque**. Un objectif proche passe avant un rêve à des centaines de reliques, que tu nourriras quand un coffre le mettra en vedette.

Les autres dragons prendront leurs étoiles avec ce qui tombe tout seul. **Ne paie jamais pour étoiler un dragon au repos.**`,
    tags: ['star rank', 'priorité', 'étoiles', 'reliques', 'investir'],
  },
  {
    id: 'sources-de-reliques-par-usage',
    cat: 'progression',
    sub: 'Reliques',
    q: 'Où trouver les reliques dont mes dragons ont besoin ?',
    a: `Dans les coffres, surtout. La bonne source dépend de **ce que tu cherches** :
- **Un peu de tout** : le coffre d'écloserie, avec des clés, de l'or ou l'ouverture gratuite du jour.
- **De l'épique et du légendaire** : le Coffre du Conquérant, qui a ses propres clés.
- **Un dragon précis** : le coffre d'événement où il est vedette, avec des clés de verredragon ou de l'or.
- **Les dernières qui manquent** : le marché, si ton dragon y est proposé.

Au début, le hasard te convient, puisque presque tout te manque. Plus ta collection se remplit, plus un tirage au hasard tombe sur un dragon que tu ne joues pas.

Fais évoluer ta méthode avec elle : **large pendant le premier règne, ciblé dès que tes armées sont fixées**.`,
    tags: ['reliques', 'coffres', 'clés', 'marché', 'écloserie'],
  },
  {
    id: 'reliques-avant-eclosion-patience',
    cat: 'progression',
    sub: 'Reliques',
    q: "J'ai tiré un légendaire, pourquoi ne puis-je pas le jouer ?",
    a: `Parce que tu as sans doute tiré **des reliques de ce dragon**, pas le dragon entier. Il en faut **15** pour le faire éclore ; en dessous, il reste une promesse dans ta collection.

Garde-le en tête en lisant les chances d'un coffre. Quand un légendaire précis sort en moyenne une fois en 110 ouvertures, au règne 1, cela veut dire « au moins un fragment », pas « un dragon prêt au combat ». Les gros lots font avancer bien plus vite que les tirages ordinaires.

En attendant l'éclosion :
- **ne réoriente pas tes recherches** pour lui ;
- **ne laisse pas une place vide** dans une armée ;
- **surveille les vedettes** des coffres d'événement.

Si tu as déjà les 15, retourne à l'écloserie. Et prévois de la viande : **il lui faudra rattraper les autres**.`,
    tags: ['reliques', 'éclosion', '15 reliques', 'fragments', 'coffres'],
  },
  {
    id: 'garantie-pity-coffres-130-250',
    cat: 'progression',
    sub: 'Reliques',
    q: "Comment marche la garantie (pity) des coffres d'Azizarudad ?",
    a: `Chaque coffre **compte tes tirages** et te doit un **lot d'élite** à intervalles fixes. Le compteur s'affiche au-dessus de lui :
- **Coffre d'écloserie** : un lot épique tous les 130 tirages, un légendaire tous les 250.
- **Coffre d'événement** : mêmes seuils, mais les lots sont ceux de ses deux vedettes.
- **Coffre du Conquérant** : un double lot épique tous les 20, un double lot légendaire tous les 50.

Hors événement, la garantie porte sur la **rareté**, pas sur le dragon de ton choix. Et une longue malchance ne rend pas le tirage suivant meilleur : seul le compteur avance.

⚠️ Un coffre d'événement ne reste que quelques jours. Ne suppose pas que son compteur te suivra : lis ses règles, et **vérifie que tu peux atteindre le seuil** avant de le viser.`,
    tags: ['reliques', 'pity', "lot d'élite", 'garantie', 'coffres'],
  },
  {
    id: 'reliques-en-trop-poussiere',
    cat: 'progression',
    sub: 'Reliques',
    q: "Que deviennent les reliques d'un dragon déjà au maximum ?",
    a: `Elles se changent en **poussière** (shard dust), une monnaie à dépenser au **marché**. Un tirage sur un dragon terminé garde donc une valeur.

Cela ne concerne que les dragons **au maximum**. Les reliques d'un dragon à 7★ que tu ne joues plus restent les siennes, en route vers sa huitième étoile. Il est donc normal de ne pas voir de poussière pendant longtemps ; elle viendra probablement de tes rares, dont les reliques tombent le plus souvent.

Quand tu en as, parcours tout l'étal avant d'acheter, et classe les offres :
1. ce qui **termine** une amélioration permanente de ta première armée ;
2. ce qui t'en rapproche ;
3. ce que tu peux gagner sur la carte, en dernier.

N'ouvre pas de coffres pour elle : **c'est une consolation, pas un revenu**.`,
    tags: ['reliques', 'poussière', 'shard dust', 'marché', 'doublons'],
  },
  {
    id: 'coffre-conquerant-est-il-rentable',
    cat: 'progression',
    sub: 'Reliques',
    q: 'Le Coffre du Conquérant (premium) vaut-il le coup ?',
    a: `**Pour étoffer tes épiques et tes légendaires, oui ; pour viser un dragon précis, beaucoup moins.** Il donne une seule récompense : épique à 75 %, légendaire à 25 %.

Face au coffre d'écloserie :
- un légendaire sort **une fois sur quatre**, contre une sur dix ;
- sa garantie légendaire arrive en **50 tirages** au lieu de 250, avec un double lot ;
- il ne donne **aucun rare**.

Mais ce quart se partage entre tous les légendaires. Au règne 3, celui que tu attends ne sort que dans 1,92 % des ouvertures, contre 5 % dans un coffre d'événement dont il est la vedette.

Les clés gagnées en jouant, utilise-les. Si l'on t'en propose à l'achat, **compte les légendaires qui te feraient plaisir** : s'il n'y en a qu'un, attends son événement.`,
    tags: ['reliques', 'coffre du conquérant', 'premium', 'légendaire', 'pity'],
  },
  {
    id: 'viser-un-dragon-coffre-evenement',
    cat: 'progression',
    sub: 'Reliques',
    q: "Comment cibler les reliques d'un dragon en particulier ?",
    a: `Attends qu'il soit **vedette d'un coffre d'événement**. Ces coffres changent chaque semaine et mettent en avant un épique et un légendaire, qui sortent **sept fois plus souvent** que les autres dragons de leur rareté à la récompense du milieu.

Sur cette récompense, cela donne :
- 🟣 **12,5 %** pour l'épique vedette ;
- 🟡 **5 %** pour le légendaire vedette, contre moins de 1 % dans le coffre d'écloserie.

Les lots d'élite garantis sont aussi les leurs, ce qu'aucun autre coffre ne promet. Cela reste du hasard : vingt ouvertures sans le légendaire n'ont rien d'anormal.

Rien ne dit quand ton dragon passera. Tiens une liste de **deux ou trois noms** qui te conviennent, et fixe ton nombre d'ouvertures avant de commencer.`,
    tags: ['reliques', 'événement', 'vedette', 'verredragon', 'coffres'],
  },
  {
    id: 'cinq-habitudes-cinq-niveaux',
    cat: 'progression',
    sub: 'Habitudes',
    q: "Jusqu'où peut-on pousser les habitudes d'un dragon ?",
    a: `Jusqu'à **cinq habitudes de niveau 5**. C'est un chantier de très longue haleine, et tu n'as pas besoin de le finir pour gagner tes combats.

Ce qui t'est accessible dépend du rang :
- **2★ ou 3★** : une habitude.
- **4★ ou 5★** : deux.
- **6★ ou 7★** : trois.
- **8★ ou 9★** : quatre.
- **10★** : les cinq.

Elles sont propres au dragon et s'ouvrent dans un ordre imposé. Tu retrouveras parfois le même nom ailleurs, *Torpeur* chez Grenat, Tashix et Jagadrix par exemple, mais chacun monte la sienne.

Pour un légendaire, les deux premières seront longtemps les seules. Quand tu évalues un dragon, **lis le haut de sa liste avec plus d'attention que le bas** : c'est avec ces habitudes-là que tu joueras.`,
    tags: ['habitudes', 'niveaux', 'étoiles', '5e habitude', 'progression'],
  },
  {
    id: 'habitude-bloquee-que-manque-t-il',
    cat: 'progression',
    sub: 'Habitudes',
    q: 'Pourquoi ne puis-je pas améliorer cette habitude ?',
    a: `Soit elle n'est pas encore **ouverte**, soit il te manque l'un des **deux matériaux**. Ouvrir et monter sont deux opérations séparées, qui ne se paient pas avec la même chose.

Cherche ce qui bloque :
1. **Le rang.** La troisième habitude attend 6★, quel que soit ton stock. Seules des reliques y changeront quelque chose.
2. **Les Marques.** Celles de Chasseur ne servent pas à un Guerrier.
3. **Les Noyaux.** Un Noyau or ne remplace pas un violet.
4. **Le maximum.** Au niveau 5, elle est terminée.

Le niveau du dragon n'est pas dans la liste : le nourrir n'ouvrira aucune habitude.

Si c'est le rang qui manque, reporte-toi sur une habitude déjà ouverte du même dragon. **Elle restera utile quand la suivante arrivera.**`,
    tags: ['habitudes', 'débloquer', 'marques', 'noyaux', 'étoiles'],
  },
  {
    id: 'cout-niveau-habitude-materiaux',
    cat: 'progression',
    sub: 'Habitudes',
    q: "Que coûte un niveau d'habitude dans Azizarudad ?",
    a: `Deux matériaux à la fois, dont les quantités s'affichent sur l'habitude :
- des **Marques** de la race du dragon ;
- des **Noyaux** de sa rareté :
  - 🔵 bleus pour un rare,
  - 🟣 violets pour un épique,
  - 🟡 or pour un légendaire.

Tes dragons se font donc concurrence de deux façons. Vhagar et Vaeldra, deux Guerriers, veulent les mêmes Marques. Vhagar et Syrax, deux légendaires, veulent les mêmes Noyaux. Syrax et Vaeldra ne se gênent en rien.

Le piège est la dépense qui paraît gratuite : tu as des Noyaux bleus plein les poches, tu montes un rare, et ses Marques manquent le lendemain à ton légendaire.

Avant de valider, **regarde le matériau dont tu as le moins**, et qui d'autre l'attend.`,
    tags: ['habitudes', 'marques', 'noyaux', 'coût', 'noyaux or'],
  },
  {
    id: 'habitude-monter-au-niveau-5',
    cat: 'progression',
    sub: 'Habitudes',
    q: 'Vaut-il mieux une habitude au niveau 5 ou plusieurs à mi-chemin ?',
    a: `Cela se décide **cran par cran**. Les effets ne grandissent pas tous au même rythme entre les niveaux 1 et 5 : il existe deux échelles, et il faut lire celle de ton habitude plutôt que de supposer une progression régulière.

Pour chaque cran possible, pose \`gain affiché ÷ Noyaux demandés\`, puis compare ce qui est comparable :
- **Deux effets de même nature** : prends le meilleur rapport.
- **Un effet central et un effet d'appoint** : le premier mérite son niveau 5, même plus cher.
- **Un effet qui ne joue pas dans ton armée** : son gain réel est nul.

On aboutit souvent à une habitude poussée à fond et aux autres en cours de route. **Ne cherche pas à aligner les cinq chiffres** : une fiche bien régulière ne gagne aucun combat de plus.`,
    tags: ['habitudes', 'niveau 5', 'échelle', 'rendement', 'noyaux'],
  },
  {
    id: 'quelle-habitude-monter-en-premier',
    cat: 'progression',
    sub: 'Habitudes',
    q: 'Quelle habitude monter en premier sur mon dragon ?',
    a: `Celle qui **sert son métier à chaque combat**. Lis les textes et non les noms, puis range-les dans cet ordre :
1. Ce qui renforce **son Ordre** ou sa stat d'attaque, s'il est ton attaquant.
2. Ce qui profite à **toute l'armée**, ou affaiblit tous les ennemis.
3. Ce qui le **garde en vie**, à remonter en tête s'il se retire trop tôt.
4. Ce qui dépend d'une **condition rare** : une race en face, une manche tardive.

Vérifie que ton trio remplit les conditions. Un bonus aux alliés de feu ne vaut rien entre deux Guerriers, même sur un excellent dragon.

Tu hésites entre deux ? L'assistant du composeur de Korvane estime ce que rapporte un cran de chaque habitude dans **ton** armée. Prends-le comme un second avis, après la fiche du jeu.`,
    tags: ['habitudes', 'priorité', 'dégâts', 'soutien', 'noyaux'],
  },
  {
    id: 'habitude-de-set-faut-il-attendre',
    cat: 'progression',
    sub: 'Habitudes',
    q: "Faut-il garder mes Noyaux pour l'habitude de set (⭐) ?",
    a: `**Seulement si son étoile est en vue.** L'habitude de set, marquée ⭐, renforce l'Ordre du dragon ; c'est souvent la 5ᵉ, celle qui attend 10★.

Mesure la distance avant de faire des réserves. Un épique à 8★ a encore **5 000 reliques** à trouver : 2 000 pour la neuvième étoile, 3 000 pour la dixième. Pendant tout ce temps, des Noyaux gardés en stock ne se battent pas, alors qu'ils auraient pu renforcer quatre habitudes déjà ouvertes.

Deux cas justifient d'attendre :
- le dragon est **à quelques reliques** du rang voulu ;
- ses habitudes ouvertes **ne servent pas** dans ton armée.

Cherche tout de même le signe ⭐ sur chaque ligne de sa fiche. S'il figure sur une habitude déjà accessible, **c'est une très bonne candidate pour ton prochain cran**.`,
    tags: ['habitudes', 'habitude de set', '5e habitude', 'ordre', '10 étoiles'],
  },
  {
    id: 'habitudes-conservees-apres-reign',
    cat: 'progression',
    sub: 'Habitudes',
    q: 'Mes habitudes retombent-elles à zéro au nouveau règne ?',
    a: `**Non.** Les habitudes ouvertes le restent, et chacune garde son niveau. Elles dépendent des étoiles, qui sont permanentes, et non du niveau du dragon, qui repart à 1.

Si un effet semble avoir disparu après le reset, c'est probablement la **capacité d'avant-garde**. Elle ressemble à une habitude, mais attend que ton Centre retrouve le niveau 16.

Cette permanence a deux conséquences :
- **Un cran acheté sert dans tous les règnes à venir**, dès leur premier combat.
- **Un cran mal placé te suit aussi.** Ne compte pas sur la fin de saison pour te rendre tes Marques et tes Noyaux.

Avant une grosse dépense, jette un œil aux changements annoncés : la saison 4 retouche de nombreux dragons. **Relis le texte du jour, pas ton souvenir.**`,
    tags: ['habitudes', 'permanent', 'reign', 'reset', 'investir'],
  },
  {
    id: 'monter-niveau-combat-et-viande',
    cat: 'progression',
    sub: 'Niveau du dragon',
    q: 'Comment monter le niveau (Reign Level) de mes dragons ?',
    a: `Par l'**expérience des combats** et par la **viande**. Les deux mènent au même résultat, mais pas aux mêmes conditions.

Ce que chacun te coûte :
- **Le combat** demande du temps et des troupes. Il se répète jour après jour et rapporte du butin au passage.
- **La viande** agit tout de suite et sans risque, mais ton stock est limité.

Fais donc du combat ton ordinaire, et de la viande ton coup de pouce. Les deux s'enchaînent bien : quelques niveaux donnés à table permettent de battre une cible plus haute, qui rapporte à son tour davantage.

Garde les trois dragons d'une armée à des niveaux voisins, sinon le plus faible cède et les autres paient pour lui. Et avant de te déconnecter, **donne une cible à chaque armée pleine**.`,
    tags: ['niveau', 'xp', 'viande', 'reign level', 'combat'],
  },
  {
    id: 'viande-garder-ou-depenser',
    cat: 'progression',
    sub: 'Niveau du dragon',
    q: 'Dois-je garder ma viande ou la dépenser tout de suite ?',
    a: `**Dépense-la, en gardant une petite réserve.** La viande ne sert qu'à donner des niveaux, et un niveau pris tôt travaille pendant tout le règne. Le même, pris la dernière semaine, n'aura presque pas servi.

La réserve a deux emplois :
- **le jour où la campagne relève le plafond**, pour y porter aussitôt ta première armée ;
- **le jour où un bon dragon éclôt**, pour qu'il joue sans attendre.

Réduis-la à mesure que la fin approche, car **la viande est perdue à la fin du règne**. On ne peut pas en mettre de côté pour démarrer plus vite le suivant.

Dans les derniers jours, vide tout sur les dragons qui livreront les dernières batailles. S'ils sont au plafond, sers l'armée d'après : **un stock intact au reset est du pur gaspillage**.`,
    tags: ['niveau', 'viande', 'meat', 'reign', 'réserve'],
  },
  {
    id: 'niveau-bloque-plafond-campagne',
    cat: 'progression',
    sub: 'Niveau du dragon',
    q: 'Pourquoi mon dragon ne monte-t-il plus de niveau ?',
    a: `Il a sans doute atteint le **plafond fixé par la campagne**. Le niveau maximum de tes dragons dépend de ton avancée dans ses étapes : tant que tu n'avances pas, ni les combats ni la viande ne le feront passer au-dessus.

Pour repartir :
1. Ouvre la campagne et lis les objectifs de l'étape en cours.
2. Termine ceux qui ne dépendent que de toi.
3. Pour ceux de l'alliance ou de la faction, demande où l'on a besoin de tes armées.

En attendant, **garde ta viande** et envoie au combat les dragons qui sont encore sous le plafond. Ta deuxième armée rattrape son retard, et ta réserve servira dès que la limite remontera.

Si tous tes meilleurs dragons sont arrêtés **au même niveau**, le diagnostic est presque sûr.`,
    tags: ['niveau', 'plafond', 'campagne', 'viande', 'étapes'],
  },
  {
    id: 'niveau-dragon-reset-reign',
    cat: 'progression',
    sub: 'Niveau du dragon',
    q: 'Le niveau de mes dragons est-il remis à zéro à chaque saison ?',
    a: `**Oui.** À chaque nouveau règne, tous tes dragons repartent au **niveau 1**, que leurs niveaux viennent des combats ou de la viande. C'est le sens de son nom anglais, Reign Level.

Attends-toi à trois effets le premier jour :
- des stats bien plus basses ;
- moins de troupes par dragon ;
- aucune capacité d'avant-garde avant le niveau 16.

La tuile que tu rasais la veille est donc redevenue dangereuse. Recommence par les plus basses.

Ce reset a un bon côté : il efface l'avance de tes anciens favoris. Le légendaire éclos trop tard pour être monté part cette fois sur la même ligne qu'eux. **Choisis ton trio d'après les étoiles et les habitudes**, avant de distribuer la première bouchée de viande.`,
    tags: ['niveau', 'reset', 'reign', 'saison', 'reign level'],
  },
  {
    id: 'gagner-plus-xp-par-jour',
    cat: 'progression',
    sub: 'Niveau du dragon',
    q: "Comment gagner plus d'expérience de dragon chaque jour ?",
    a: `Cherche l'**XP par heure de jeu**, pas le record sur un combat. Une grosse cible qui vide ton armée peut rapporter moins, au bout de la journée, que trois cibles moyennes enchaînées.

Quatre leviers s'additionnent :
- **Les bonnes cibles** : bêtes, dragons sauvages et tuiles, au plus haut niveau que tu bats proprement.
- **Entraînement au combat**, dans Tactiques de guerre, qui augmente l'XP gagnée.
- **Terrains d'escarmouche**, dans Infrastructure, pour attaquer les défenseurs de tes propres tuiles.
- **Les reliques précieuses** d'expérience, dès le Niveau de Maison 17.

Note sur quelques rapports l'XP, les pertes et le trajet. Refais la comparaison tous les quelques niveaux : **la meilleure cible d'hier devient vite trop petite**.`,
    tags: ['niveau', 'xp', 'entraînement au combat', 'escarmouche', 'bêtes'],
  },
  {
    id: 'permanent-et-jetable-par-paires',
    cat: 'progression',
    sub: 'Permanent vs jetable',
    q: 'Quelle part de ma progression est permanente, laquelle est jetable ?',
    a: `Presque chaque système a **une moitié qui reste et une moitié à refaire**. Retiens-les par paires :
- **Tes dragons** : 🟢 la collection, les étoiles et les habitudes ; 🔴 le niveau.
- **Tes bonus** : 🟢 les rangs de reliques précieuses ; 🔴 les recherches et le Niveau de Maison.
- **Tes biens** : 🟢 les œufs ; 🔴 la Forteresse, les ressources et la viande.
- **Tes liens** : 🟢 l'alliance ; 🔴 la faction.

Jetable ne veut pas dire inutile. C'est avec des niveaux et des recherches que tu gagnes les combats et les événements dont les récompenses, elles, deviennent des étoiles et des habitudes.

Un bon règne est donc une conversion. Pour juger le tien, oublie ta puissance 🔥 finale et **compte ce que tu as ajouté du côté vert**.`,
    tags: ['permanent', 'reset', 'jetable', 'reign', 'heirlooms'],
  },
  {
    id: 'derniers-jours-reign-ou-depenser',
    cat: 'progression',
    sub: 'Permanent vs jetable',
    q: "Où mettre mes ressources dans les derniers jours d'un règne ?",
    a: `Dans ce qui **rapporte une récompense avant la fin**, ou dans ce qui reste après. Un chantier qui ne fait ni l'un ni l'autre ne sert plus à rien.

Ta dernière semaine, dans l'ordre :
1. **Termine la campagne** autant que possible, palier 10 compris, et réclame tout.
2. **Dépense ressources et viande** pour les derniers événements et les dernières batailles.
3. **Pose les étoiles, les habitudes et les rangs de reliques précieuses** que tu avais prévus.
4. **Arrête les recherches de production** : elles n'ont plus le temps de se rembourser.

⚠️ Ne brade pas ton or, tes clés ou tes Noyaux sur une rumeur. **Demande à un allié qui a déjà changé de règne** ce que les siens sont devenus, et décide ensuite.`,
    tags: ['permanent', 'fin de règne', 'reset', 'ressources', 'investir'],
  },
  {
    id: 'bonus-en-baisse-nouveau-reign',
    cat: 'progression',
    sub: 'Permanent vs jetable',
    q: 'Pourquoi mes bonus ont-ils chuté au début du nouveau règne ?',
    a: `Parce que plusieurs sources se sont éteintes le même jour. **Rien de permanent n'a été perdu**, mais une partie est en sommeil.

Ce qui manque à l'appel :
- **Tes recherches**, effacées : elles sont à refaire.
- **Les capitales** de ton ancienne faction : leurs bonus sont restés sur l'ancienne carte.
- **Tes reliques précieuses** : leurs rangs sont intacts, mais chaque groupe attend que ton Niveau de Maison remonte jusqu'à son seuil.

C'est ce dernier point qui inquiète le plus, car on t'avait promis des bonus permanents. Ouvre leurs arbres : tes rangs y sont toujours, et **tu n'as rien à racheter**.

Repère le seuil du premier groupe où tu as beaucoup investi, et fais-en ton objectif des premiers jours.`,
    tags: ['permanent', 'heirlooms', 'house level', 'reset', 'puissance'],
  },
  {
    id: 'house-level-role-et-montee',
    cat: 'progression',
    sub: 'House Level & Heirlooms',
    q: 'À quoi sert le Niveau de Maison (House Level) ?',
    a: `Il sert d'**interrupteur à tes reliques précieuses**. Chaque groupe de bonus (cluster) a son seuil : en dessous, il est fermé, et ce que tu y as monté ne s'applique pas.

Les seuils tombent tous les onze niveaux :
- **Expansion de royaume** : 1, 12, 23, et ainsi jusqu'à 89.
- **Croissance de dragon** : 6, 17, 28, et ainsi jusqu'à 94.

Les deux arbres alternent, si bien qu'un groupe s'ouvre tous les cinq ou six niveaux.

Le Niveau de Maison **repart de zéro à chaque règne**. Pour le remonter vite, regarde dans le jeu quelles actions le font avancer, puis glisse-les dans ta routine. Plus tu as de rangs en sommeil, plus c'est urgent : **chaque seuil te rend des bonus déjà payés**.`,
    tags: ['house level', 'niveau de maison', 'heirlooms', 'reset', 'seuils'],
  },
  {
    id: 'deux-arbres-heirlooms-amplificateurs',
    cat: 'progression',
    sub: 'House Level & Heirlooms',
    q: 'Comment sont faits les arbres de reliques précieuses (Heirlooms) ?',
    a: `Il y en a **deux**, de neuf groupes chacun, et chaque case compte quinze rangs :
- **Croissance de dragon** : dégâts, résistance, stats et expérience, le plus souvent par race.
- **Expansion de royaume** : construction, production, marche et siège.

Dans chaque groupe, un **amplificateur** renforce de 0,55 % par rang les cases déjà montées. Seul, il ne fait rien : monte d'abord les cases, lui ensuite. Le jeu prévoit aussi un bonus de maîtrise ; lis sa condition dans l'arbre avant de répartir tes rangs.

Les gains sont petits, souvent 0,18 % ou 0,37 % par rang, et ne se sentent qu'accumulés. Inutile de les éparpiller sur quatre races : **commence par celle de ton attaquant principal**.`,
    tags: ['heirlooms', 'reliques précieuses', 'amplificateur', 'maîtrise', 'arbres'],
  },
  {
    id: 'heirlooms-ce-qui-persiste',
    cat: 'progression',
    sub: 'House Level & Heirlooms',
    q: "Mes reliques précieuses servent-elles dès le début d'un règne ?",
    a: `**En partie seulement.** Leurs rangs sont acquis pour toujours, mais un groupe n'agit qu'une fois son Niveau de Maison retrouvé. Plus il est haut dans l'arbre, plus il passe de temps éteint à chaque saison.

Cela change la valeur d'un rang. Compare deux cases de dégâts par race :
- au **niveau 28**, elle donne 0,18 % par rang et se rallume assez tôt ;
- au **niveau 61**, elle donne 0,37 %, mais seulement une fois ce seuil atteint.

La seconde est meilleure pour les batailles de fin de règne, la première t'accompagne plus longtemps. Le premier groupe d'Expansion de royaume, qui allège les travaux de la Forteresse, agit dès le niveau 1.

Souviens-toi de ta dernière saison, et **investis d'abord sous le niveau que tu atteins à coup sûr**.`,
    tags: ['heirlooms', 'permanent', 'reign', 'house level', 'investir'],
  },
  {
    id: 'quatre-monnaies-des-heirlooms',
    cat: 'progression',
    sub: 'House Level & Heirlooms',
    q: 'Avec quelles monnaies monte-t-on les reliques précieuses ?',
    a: `Avec **quatre monnaies** qui leur sont propres, dont les **tablettes valyriennes** et les **fragments runiques**. Les reliques de tes dragons et la poussière n'y servent pas, malgré la ressemblance des noms.

Les fragments runiques ne viennent que des **chevaliers errants**. Tu peux donc raser des tuiles tout un règne sans en voir un seul : il faut aller les chercher exprès.

Pour les autres, pars de ton besoin :
1. Choisis la case à monter et lis son prix.
2. Repère la monnaie qui te manque le plus.
3. Regarde si les événements ou la campagne en cours en offrent.

Un gros tas d'une monnaie ne remplace pas celle qui manque. **Réserve chaque jour une sortie aux chevaliers**, pour ne jamais être à court de fragments.`,
    tags: ['heirlooms', 'tablettes valyriennes', 'fragments runiques', 'chevaliers', 'monnaies'],
  },
  {
    id: 'ordre-general-quoi-monter',
    cat: 'progression',
    sub: 'Quoi monter en priorité',
    q: 'Dans quel ordre tout monter dans Azizarudad ?',
    a: `**Le durable d'abord, pour tout ce qui est rare** : or, clés, matériaux, temps passé sur les événements. Quand deux projets se disputent le même effort, suis cet ordre :
1. **Les étoiles** de ta première armée, jusqu'au prochain rang pair.
2. **Ses habitudes** utiles.
3. **Les reliques précieuses** de ses races.
4. **Les mêmes choses** pour ta deuxième armée.

Niveaux, Forteresse et recherches ne sont pas en bas de la liste : ils sont à côté. Ils se paient avec d'autres ressources, et doivent avancer tous les jours sans entamer les premières.

Une étoile peut se faire attendre des semaines. Ne bloque pas le reste pour elle : **prends le premier point de la liste que tu peux payer aujourd'hui**.`,
    tags: ['priorité', 'permanent', 'étoiles', 'habitudes', 'heirlooms'],
  },
  {
    id: 'noyaux-or-quels-legendaires',
    cat: 'progression',
    sub: 'Quoi monter en priorité',
    q: 'À quels dragons donner mes Noyaux or (légendaires) ?',
    a: `Aux **légendaires de ta première armée**, en commençant par celui dont elle dépend le plus. Les Noyaux or 🟡 sont les plus rares, et treize dragons peuvent les réclamer.

Un bon candidat coche trois cases :
- il **joue tous les jours**, en vert ;
- il a **une habitude ouverte** qui sert vraiment son rôle ;
- il **gardera sa place** si tu obtiens un autre légendaire demain.

À égalité, préfère celui qui entre dans beaucoup de trios, comme Kalspire ou Malachite : l'investissement survivra à tes changements d'armée.

Un Noyau légendaire ne sert qu'aux légendaires, inutile de le garder pour un épique. Mais si aucun des tiens ne remplit ces conditions, **ne le dépense pas sur le premier venu** pour le seul plaisir de le voir servir.`,
    tags: ['priorité', 'noyaux or', 'légendaire', 'habitudes', 'investir'],
  },
  {
    id: 'nouveau-joueur-durable-avant-jetable',
    cat: 'progression',
    sub: 'Quoi monter en priorité',
    q: 'Je commence en cours de règne : que monter pour rattraper ?',
    a: `**Prépare le règne suivant.** Tu ne rattraperas pas en quelques jours des Forteresses bâties depuis des semaines, et tu n'en as pas besoin : le reset effacera cette avance pour toi.

Ce qu'il n'effacera pas mérite tout ton effort :
- **le coffre gratuit**, chaque jour sans exception ;
- **les récompenses de campagne et d'événements** à ta portée, surtout en clés, Marques et Noyaux ;
- **trois dragons** verts sur la même troupe, à pousser vers 2★ puis 4★ ;
- **une place dans une bonne alliance**.

Monte ta Forteresse et tes niveaux autant que ces objectifs le demandent, avec tes ressources ordinaires. Évite de brûler ton or pour grimper dans un classement déjà joué : **ta vraie ligne de départ est le prochain reset**.`,
    tags: ['priorité', 'nouveau joueur', 'permanent', 'rattraper', 'reign'],
  },
  {
    id: 'finir-un-dragon-avant-disperser',
    cat: 'progression',
    sub: 'Quoi monter en priorité',
    q: 'Vaut-il mieux finir un dragon ou en monter plusieurs à la fois ?',
    a: `**Concentre-toi.** Trois dragons seulement entrent dans un combat : des matériaux étalés sur douze en laissent les trois quarts hors de la bataille qui compte.

« Finir » ne veut pas dire 10★ et tout au maximum, tu n'en verrais pas le bout. Considère un dragon comme fini pour l'instant quand :
- il est au **plafond de niveau** ;
- ses **habitudes utiles** sont montées aussi haut que tu peux raisonnablement payer ;
- sa **prochaine étoile** est loin.

Passe alors à son voisin dans la même armée, puis au troisième, et seulement ensuite à l'armée suivante.

Le vrai danger est la nouveauté : chaque éclosion donne envie de recommencer ailleurs. **Écris tes trois noms**, et n'en change que si un essai en combat te donne tort.`,
    tags: ['priorité', 'concentration', 'dispersion', 'habitudes', 'armée'],
  },
];
