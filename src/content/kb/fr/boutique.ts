/*
 * Supplies the French help articles about spending, or not spending, money in the game, as one
 * constant array with no functions and nothing computed beyond building the literals. Each entry
 * pairs a question with a Markdown-style answer and carries an id, a category, a subheading and
 * search-like tags. The category is the same throughout, while entries sharing a subheading sit
 * next to each other and repeat its text exactly, so rewording one copy alone would split the
 * group for code that compares the strings. The import is type-only: it lets the compiler check
 * each entry's shape and leaves no runtime dependency.
 */
import type { ArticleSavoir } from '../article';

/**
 * Ids are unique here, so a new entry needs its own. Answers are template literals: line breaks
 * and leading spaces become content, which is why continuation lines start at column zero, and a
 * backtick or dollar-brace would need escaping. Game figures recur across answers and must change
 * together: even star ranks open a habit, so 6★ gives three and 10★ the fifth, while a legendary
 * below 1 % per opening matches an average wait above one hundred. Likewise, twenty openings at 5
 * % all miss with probability 0.95^20, about 0.36, hence "more than one in three". The readonly
 * modifier blocks array changes at compile time only.
 */
export const boutique: readonly ArticleSavoir[] = [
  {
    id: 'faut-il-payer-pour-etre-bon',
    cat: 'boutique',
    sub: 'Faut-il payer pour être bon',
    q: 'Faut-il payer pour être bon dans Zave ru Vizuzur: Azizarudad ?',
    a: `**Non pour bien jouer ; pour viser le sommet d'un serveur, l'argent aide beaucoup.** Tout dépend de ce que tu appelles être bon.

Trois ambitions, trois réponses :
- **Avancer dans la campagne et monter de bonnes armées** : c'est affaire de régularité et de choix.
- **Compter dans ton alliance** : on y attend surtout des armées pleines, à l'heure dite.
- **Dominer les duels et les classements** : tu y croiseras des joueurs qui ont acheté des mois de reliques.

Payer pour un loisir qui te plaît se défend, ne rien payer aussi. Ce qui déçoit, c'est d'acheter pour réparer une défaite qu'un changement de troupe aurait évitée.

**Pour décider :** joue quelques semaines sans achat. Tu sauras si le jeu te retient, et ce qui te freine réellement.`,
    tags: ['payer', 'free to play', 'progression', 'budget', 'F2P'],
  },
  {
    id: 'azizarudad-est-il-pay-to-win',
    cat: 'boutique',
    sub: 'Faut-il payer pour être bon',
    q: 'Azizarudad est-il un jeu pay-to-win ?',
    a: `**En partie.** La boutique vend de la force de combat, et cette force se garde d'une saison à l'autre. À jeu égal, celui qui a acheté des étoiles et des Noyaux a l'avantage.

Trois choses limitent cet avantage :
- **Le reset** : niveaux, Forteresse et recherches sont à refaire pour tous.
- **Le format** : personne n'aligne plus de cinq armées de trois dragons, ni ne surveille tous les fronts.
- **L'usure** : un défenseur ne regagne pas ses troupes entre deux attaques, si riche soit-il.

L'argent pèse donc lourd dans un duel, et moins dans une guerre de factions, où le nombre et l'organisation reprennent leurs droits.

**À toi de voir :** si ton plaisir exige d'être premier, le jeu peut coûter très cher. S'il vient de l'équipe et de la collection, tu peux le trouver sans payer.`,
    tags: ['pay to win', 'payer', 'star rank', 'équilibre', 'free to play'],
  },
  {
    id: 'que-gagne-t-on-vraiment-en-payant',
    cat: 'boutique',
    sub: 'Faut-il payer pour être bon',
    q: 'Que gagne-t-on vraiment en payant dans Azizarudad ?',
    a: `Surtout **du temps** : tu obtiens aujourd'hui ce que les récompenses auraient mis des semaines ou des mois à t'apporter.

Un achat peut te donner :
1. **De la certitude**, quand il nomme le dragon ou l'étoile que tu reçois.
2. **Des tentatives**, quand c'est de l'or pour les coffres.
3. **Du débit**, avec un bâtisseur de plus.

Il ne change rien à ceci :
- un dragon mal assorti à sa troupe se passe de son bonus d'affinité ;
- ton niveau de dragon retombe à 1 au règne suivant ;
- une place forte se prend avec des alliés présents.

La vitesse a aussi un effet secondaire : tu arrives plus tôt devant le rang suivant, qui coûte davantage que le précédent.

**Le bon réflexe :** nomme l'attente que tu veux supprimer. Si tu n'en trouves aucune, l'offre ne te manque pas.`,
    tags: ['payer', 'temps', 'star rank', 'noyaux', 'value'],
  },
  {
    id: 'offre-troisieme-batisseur-permanent',
    cat: 'boutique',
    sub: 'Offres de la boutique',
    q: "Que contient l'offre du troisième bâtisseur permanent ?",
    a: `Une **file de construction supplémentaire**, vendue comme permanente : trois chantiers peuvent avancer en même temps au lieu de deux.

Comprends bien ce que tu achètes :
- **Plus de chantiers en parallèle**, jusqu'à moitié plus de travaux si les trois files tournent.
- **Aucun chantier plus court** : un long palier de Forteresse dure toujours autant.
- **Aucune ressource pour l'occuper** : tes stocks se videront plus vite.

Sur la page de l'offre, vérifie que le mot "permanent" s'applique bien au bâtisseur, et qu'il s'agit d'un paiement unique. Juge le prix sur lui seul, car ce qui l'accompagne éventuellement sera vite consommé.

**Le bon moment :** l'ouverture d'un règne, quand tout est à rebâtir. Dans les derniers jours, tu peux attendre sans rien perdre ou presque, si l'offre reste affichée.`,
    tags: ['boutique', 'bâtisseur', 'permanent', 'construction', 'QoL'],
  },
  {
    id: 'offre-rang-etoiles-instantane-syrax',
    cat: 'boutique',
    sub: 'Offres de la boutique',
    q: "Que vaut une offre de rang d'étoiles instantané, comme celle de Syrax ?",
    a: `Elle vaut **les reliques qu'elle t'épargne**, pour un dragon que tu joues. Son atout est d'être sans hasard : le dragon est nommé, le résultat connu et définitif.

Deux vérifications changent tout :
- **Le rang obtenu** : s'agit-il d'une étoile de plus ou d'un rang fixé d'avance ? Les derniers coûtent bien plus de reliques que les premiers, et les rangs pairs ouvrent une habitude.
- **Ton stock actuel** : s'il ne te manque presque rien, tu paierais une étoile déjà gagnée. Lis ce que deviennent les reliques réunies.

Pour Syrax, le cap notable est **6★**, où son Ordre ajoute Récupération et Résistance. Encore faut-il lui offrir des piquiers ou des archers.

**Avant de payer :** regarde combien de reliques de ce dragon tu as reçues le mois dernier. Tu sauras quelle attente tu rachètes.`,
    tags: ['boutique', 'star rank', 'Syrax', 'étoiles', 'reliques'],
  },
  {
    id: 'offre-dragons-legendaires-prix',
    cat: 'boutique',
    sub: 'Offres de la boutique',
    q: 'Un dragon légendaire vendu en boutique vaut-il son prix ?',
    a: `**Oui s'il complète une armée et entre dans ton budget ; sa rareté seule ne suffit pas.** L'offre directe t'évite les coffres, où un légendaire précis se fait attendre plus de cent ouvertures en moyenne à l'écloserie.

Lis-la de près :
- **Le contenu** : un dragon prêt à jouer, ou des reliques ? Il en faut 15 pour une éclosion.
- **Le rang** : à 1★, il n'a encore aucune habitude.
- **L'affinité** : Vhagar, par exemple, se bat au mieux avec des boucliers ou des archers.

Le prix à retenir est celui que ta boutique affiche au moment de payer. Celui d'une vidéo peut dater, ou venir d'un autre pays.

**Le test :** nomme le dragon qu'il remplacerait et ses deux futurs partenaires. Si tu n'y arrives pas, tu achètes une pièce de collection, ce qui est permis tant que tu le sais.`,
    tags: ['boutique', 'légendaire', 'dragons', 'prix', 'Vhagar'],
  },
  {
    id: 'offre-ravitaillement-noyaux',
    cat: 'boutique',
    sub: 'Offres de la boutique',
    q: 'Les offres de ravitaillement en Noyaux sont-elles utiles ?',
    a: `Elles le sont quand **le Noyau est la seule chose qui te manque**. Sans habitude ouverte ni Marques de la bonne race, ton achat restera dans l'inventaire.

Décompose le lot par couleur :
- 🔵 **Les bleus** ne comptent que si tu joues des rares sur la durée.
- 🟣 **Les violets** vont aux épiques, souvent nombreux dans les armées d'un compte moyen.
- 🟡 **Les or** vont aux légendaires, et sont les plus longs à réunir autrement.

Un total flatteur peut être fait surtout de Noyaux dont tu n'as pas l'emploi. Convertis donc le contenu en **niveaux d'habitude réellement payables ce soir**, puis lis ce que ces niveaux ajoutent.

**À vérifier aussi :** le mode de livraison. Si l'offre s'étale sur plusieurs jours ou se renouvelle, regarde ce qu'il faut réclamer et comment l'arrêter.`,
    tags: ['boutique', 'noyaux', 'habitudes', 'cores', 'marques'],
  },
  {
    id: 'bonus-premier-achat-or-x2',
    cat: 'boutique',
    sub: 'Offres de la boutique',
    q: "Comment profiter du bonus ×2 sur le premier achat d'or ?",
    a: `En le gardant pour **un achat que tu aurais fait de toute façon**. Le premier achat d'or est doublé : la même somme donne deux fois plus d'ouvertures de coffre, mais ce tarif ne se représentera pas à volonté.

Lis sur l'offre à quoi tient le bonus :
- **À ton tout premier achat** : un petit pack pris pour essayer le consomme. Choisis d'emblée celui qui correspond à ton budget.
- **À chaque pack séparément** : un pack encore doublé peut battre un plus gros qui ne l'est plus.

Dans les deux cas, doubler l'or ne garantit pas le dragon espéré. S'il n'y a pas de date limite, attends qu'un coffre mette en vedette un de tes titulaires.

**Garde en tête :** le bonus ne réduit pas la somme débitée. Monter en gamme "pour ne pas le gâcher" reste une dépense de plus.`,
    tags: ['boutique', 'or', 'premier achat', 'bonus', 'packs'],
  },
  {
    id: 'quoi-acheter-en-priorite-petit-budget',
    cat: 'boutique',
    sub: 'Quoi acheter en priorité si on dépense un peu',
    q: 'Quoi acheter en priorité avec un petit budget dans Azizarudad ?',
    a: `**Du permanent et du certain**, avant tout ce qui se consomme ou se tire au sort. Un petit budget ne fait pas assez d'ouvertures pour lisser la malchance.

Un ordre raisonnable :
1. **Le troisième bâtisseur**, si tu comptes jouer plusieurs règnes et que tes deux files sont toujours prises.
2. **Un progrès précis pour un titulaire** : une étoile paire, ou les Noyaux d'une habitude qui attend.
3. **Le premier achat d'or doublé**, dépensé sur un coffre d'événement qui te concerne.

Laisse de côté les ressources de base, que le reset efface, et le nouveau légendaire que tu n'aurais pas les moyens de faire grandir. Rien n'oblige non plus à descendre toute la liste.

**Ta limite :** fixe-la par règne et note chaque paiement. Ce sont les petits achats répétés qui la font dépasser sans bruit.`,
    tags: ['budget', 'priorité', 'bâtisseur', 'star rank', 'value'],
  },
  {
    id: 'troisieme-batisseur-meilleur-achat-qol',
    cat: 'boutique',
    sub: 'Quoi acheter en priorité si on dépense un peu',
    q: 'Le troisième bâtisseur est-il le meilleur achat de confort ?',
    a: `**Pour un joueur qui reste plusieurs saisons, c'est un très bon candidat.** Il resservira à chaque reconstruction, quels que soient les dragons à la mode, et ne dépend d'aucun tirage.

Le confort varie selon ton rythme :
- **Tu passes matin et soir** : tu lances trois travaux par visite au lieu de deux, et le gain se sent.
- **Tu es souvent en ligne** : tu peux laisser tourner un long palier et enchaîner les petits chantiers à côté.
- **Tu manques toujours de ressources** : il attendra avec les deux autres.

Il ne rend aucun dragon plus fort par lui-même. Si ta frustration vient des combats, ce n'est pas lui qui la lèvera.

**Essai gratuit :** pendant trois jours, compte les fois où tu pouvais payer un chantier sans avoir de file libre. Zéro ou presque, garde ton argent.`,
    tags: ['bâtisseur', 'QoL', 'confort', 'construction', 'budget'],
  },
  {
    id: 'noyaux-priorite-habitudes-legendaires',
    cat: 'boutique',
    sub: 'Quoi acheter en priorité si on dépense un peu',
    q: 'Faut-il acheter des Noyaux pour les habitudes de mes légendaires ?',
    a: `**Seulement pour un légendaire déjà étoilé et titulaire.** Ses habitudes deviennent alors un placement durable, et les Noyaux or sont souvent ce qui les retient.

Situe ton dragon :
- **À 1★** : rien à améliorer. Ses reliques passent d'abord.
- **À 2★ ou 4★** : une ou deux habitudes. Tes Noyaux gratuits peuvent suffire, surtout si tu les lui réserves.
- **À 6★ et plus** : trois habitudes ou davantage se disputent le stock, et l'achat prend son sens.

N'achète pas d'avance pour l'habitude de set ⭐. C'est en général la cinquième, ouverte à 10★, et tu auras reçu bien des Noyaux d'ici là.

**Compare avant :** lis le gain du niveau visé, puis celui d'une habitude de l'épique qui combat à côté. Si tes Noyaux violets en stock font presque autant pour l'armée, commence par eux.`,
    tags: ['noyaux', 'légendaire', 'habitudes', 'set', 'priorité'],
  },
  {
    id: 'star-rank-dragon-pivot-investissement',
    cat: 'boutique',
    sub: 'Quoi acheter en priorité si on dépense un peu',
    q: "Sur quel dragon investir pour monter son rang d'étoiles ?",
    a: `Sur ton **pivot**, le dragon que tu remettrais dans ta première armée à chaque règne. Une étoile lui apporte environ 20 % de ses stats de base et plus de troupes, pour toujours.

Tu le reconnais à quatre signes :
- **Il joue déjà**, et tes rapports confirment son rôle.
- **Il a deux troupes vertes**, ou une que tu ne quitteras pas.
- **Il aide ses partenaires**, si bien que ses progrès profitent au trio.
- **Son prochain rang est pair**, ou améliore son Ordre.

Le rendement baisse vite. Chez un épique, le quatrième rang coûte 180 reliques, le sixième 500 et le huitième 1 250, pour un gain de stats comparable. Un équilibrage peut aussi retoucher ton favori, comme en saison 4.

**Fixe l'arrivée :** décide du rang où tu t'arrêtes avant le premier achat, et chiffre tout le trajet.`,
    tags: ['star rank', 'étoiles', 'pivot', 'investissement', 'reliques'],
  },
  {
    id: 'gemmes-monnaie-premium-utilisation',
    cat: 'boutique',
    sub: 'Gemmes / monnaie premium',
    q: 'Gemmes, or, clés : à quoi sert chaque monnaie dans Azizarudad ?',
    a: `Les **gemmes** sont une monnaie premium ; les autres se gagnent en jouant, même si certaines se vendent aussi. Aucune ne remplace toutes les autres, alors pars de ce que tu veux obtenir.

Pour t'y retrouver :
- **Les gemmes** : repère dans le jeu les articles dont le prix porte leur icône. Ne suppose pas qu'elles achètent la même chose que l'or.
- **L'or et les clés** : ils ouvrent les coffres, et l'or sert en plus au marché.
- **Les monnaies spécialisées** : la poussière au marché, les tablettes valyriennes et les fragments runiques pour les reliques précieuses.

Une monnaie intermédiaire fait oublier le prix réel, surtout quand le pack ne tombe pas juste et laisse un reliquat.

**Avant d'en acheter :** trouve l'article voulu, puis regarde la somme qu'il faut vraiment débourser pour l'avoir.`,
    tags: ['gemmes', 'monnaie premium', 'or', 'clés', 'poussière'],
  },
  {
    id: 'or-gratuit-comment-en-gagner',
    cat: 'boutique',
    sub: 'Gemmes / monnaie premium',
    q: "Peut-on gagner de l'or et de la monnaie premium sans payer ?",
    a: `**De l'or, oui.** Pour les gemmes, ne compte que sur celles que tu vois annoncées dans une récompense, et traite-les comme un extra.

Classe les pistes par l'effort demandé :
- **Aucun** : les codes promo en cours et les cadeaux de connexion.
- **Quelques minutes** : les quêtes du jour, quand leur lot en contient.
- **Ton jeu habituel** : les objectifs de campagne.
- **De la préparation** : les paliers d'événement.
- **Une vraie course** : les classements, où le résultat n'est jamais sûr.

Raisonne en gain net. Un événement qui te rend un peu d'or après t'en avoir fait dépenser beaucoup n'est pas une source de revenu, même s'il peut valoir le coup pour ses autres lots.

**Le gain le plus facile :** l'or que tu ne laisses pas au marché pour une ressource qui serait arrivée toute seule.`,
    tags: ['or', 'gemmes', 'gratuit', 'free to play', 'codes promo'],
  },
  {
    id: 'ne-pas-depenser-recompenses-sans-plan',
    cat: 'boutique',
    sub: 'Pièges de dépense',
    q: "Pourquoi ne pas dépenser ses récompenses dès qu'on les reçoit ?",
    a: `Parce qu'un cadeau dépensé au hasard est souvent **ce que tu rachèteras plus tard avec de l'argent**. L'or gratuit ouvre les mêmes coffres que l'or payé, et mérite le même soin.

Trie ce que tu reçois :
- **À utiliser vite** : les ressources, la viande et les reliques qui donnent une étoile à un titulaire.
- **À garder pour une occasion** : l'or et les clés, en vue d'une vedette ou d'un événement.
- **À attribuer posément** : les Noyaux, les Marques et les lots qui te laissent un choix.

Le scénario classique est de tout ouvrir le lundi, puis de voir son dragon à l'affiche la semaine suivante. La bourse est vide, le compte à rebours tourne, et le pack paraît soudain indispensable.

**La parade :** donne une destination à chaque réserve, et revois-la avant la fin du règne.`,
    tags: ['pièges', 'récompenses', 'plan', 'or', 'clés'],
  },
  {
    id: 'value-des-packs-comment-juger',
    cat: 'boutique',
    sub: 'Pièges de dépense',
    q: 'Comment juger si un pack vaut son prix dans Azizarudad ?',
    a: `Ignore la réduction annoncée, et calcule **le prix de ce dont tu as besoin**. Une remise se mesure à un tarif que le vendeur fixe lui-même.

Trois étapes :
1. **Raye le remplissage** : ressources que tu produis déjà, reliques d'un dragon de réserve, Noyaux de la mauvaise couleur.
2. **Divise le prix par ce qui reste**, et compare avec les autres offres du même objet.
3. **Regarde si cela termine quelque chose** : une étoile, un niveau d'habitude, un compteur de garantie.

Pour de l'or ou des clés, tu achètes des chances. Vingt ouvertures à 5 % laissent encore plus d'une chance sur trois de ne jamais voir le légendaire vedette : demande-toi si tu accepterais ce résultat.

**Dernier filtre :** ferme la boutique et reviens une heure après. Un bon pack l'est encore, une fois l'envie retombée.`,
    tags: ['pièges', 'packs', 'value', 'prix', 'pity'],
  },
  {
    id: 'piege-acheter-dragon-non-developpe',
    cat: 'boutique',
    sub: 'Pièges de dépense',
    q: 'Pourquoi un légendaire acheté peut-il décevoir dans Azizarudad ?',
    a: `Parce que tu as payé **le début du dragon**. Les exploits qu'on t'a montrés sont ceux d'un exemplaire étoilé, aux habitudes montées, entouré des bons partenaires.

Il lui reste à recevoir :
- **Des niveaux**, la partie facile, avec de la viande et des combats.
- **Ses propres reliques**, pour chaque étoile, alors qu'il sort rarement des coffres.
- **Des Noyaux or et des Marques**, pris sur la part de tes autres dragons.

D'ici là, ton épique à 6★ et ses trois habitudes peuvent très bien faire mieux. Le vrai piège est alors de repayer pour justifier le premier achat, ou de passer au légendaire suivant.

**S'il est déjà chez toi :** mets-le à niveau dans une armée secondaire, sur une troupe verte, et laisse venir ses reliques. Il ne périme pas, et rien ne presse.`,
    tags: ['pièges', 'légendaire', 'star rank', 'habitudes', 'noyaux'],
  },
  {
    id: 'free-to-play-progresser-sans-payer',
    cat: 'boutique',
    sub: 'Free-to-play : comment progresser sans payer',
    q: 'Comment progresser sans payer dans Azizarudad ?',
    a: `**Concentre tout sur peu de dragons, et passe tous les jours.** Sans achat, tu ne peux pas rattraper une dispersion ; en échange, chaque bon choix te reste d'un règne à l'autre.

La méthode :
1. **Un trio vert d'abord**, bâti avec ce que les coffres t'ont donné.
2. **La campagne sans retard**, pour son plafond de niveau et ses lots.
3. **Une alliance active**, qui t'emmène sur des cibles hors de ta portée.
4. **L'or réservé aux vedettes** que tu joues déjà.
5. **Des chevaliers errants** régulièrement, pour tes reliques précieuses.

Avec deux bâtisseurs, soigne aussi tes horaires : les travaux courts quand tu es là, les longs pour la nuit.

**Ton repère :** compare-toi à ton propre compte au même jour du règne précédent. C'est le seul classement où le budget des autres n'entre pas.`,
    tags: ['free to play', 'progression', 'routine', 'alliance', 'F2P'],
  },
  {
    id: 'f2p-quels-dragons-prioriser',
    cat: 'boutique',
    sub: 'Free-to-play : comment progresser sans payer',
    q: 'Quels dragons monter en premier sans payer dans Azizarudad ?',
    a: `Ceux dont **les reliques te reviennent souvent**. Au coffre d'écloserie, un rare donné sort dans environ 19 % des ouvertures, un épique dans 3 à 4 %, un légendaire dans moins de 1 % : leurs étoiles ne montent pas au même pas.

Avance en trois temps :
1. **Des rares pour démarrer**, verts ensemble : Tonnerre, Arulix et Opale en cavalerie, par exemple.
2. **Des épiques pour durer** : Daemoros et Zivern en archers, ou Rhysarion et Vaeldra en piquiers.
3. **Un seul légendaire pour projet**, qui partage la troupe de tes épiques et recevra ton or quand il sera en vedette.

Pose les étoiles de tes rares sans regret, leurs reliques ne servant qu'à eux. Sois plus économe des Marques, dont leurs successeurs auront besoin.

**La règle :** un dragon cède sa place quand un autre fait mieux dans tes rapports.`,
    tags: ['free to play', 'dragons', 'rares', 'épiques', 'priorité'],
  },
  {
    id: 'f2p-ne-jamais-manquer-recompenses',
    cat: 'boutique',
    sub: 'Free-to-play : comment progresser sans payer',
    q: 'Quelles récompenses gratuites ne faut-il jamais manquer dans Azizarudad ?',
    a: `Celles **qui expirent**. Une tuile sera encore là demain ; l'ouverture gratuite d'aujourd'hui, n'y compte pas.

Range-les par échéance :
- **Chaque jour** : le coffre d'écloserie gratuit, la connexion et les quêtes quotidiennes.
- **Chaque semaine** : les premiers paliers des événements, parfois atteints sans le savoir.
- **À leur sortie** : les codes promo, avant qu'ils ne soient plus valables.
- **Chaque règne** : les lots de la campagne, jusqu'à l'épilogue.
- **Une fois** : Vaeldra, si tu as un compte Vuzo Max à lier.

Accroche la tournée du jour à un moment fixe, comme le café du matin, et fais-la avant de regarder la carte, qui te happera.

**Si tu sautes un jour :** reprends le lendemain, sans rien acheter pour compenser. C'est la moyenne sur des mois qui fait la collection.`,
    tags: ['free to play', 'récompenses', 'quotidien', 'codes promo', 'événements'],
  },
  {
    id: 'f2p-vs-payeur-peut-on-rivaliser',
    cat: 'boutique',
    sub: 'Free-to-play : comment progresser sans payer',
    q: 'Un joueur gratuit peut-il rivaliser avec un payeur dans Azizarudad ?',
    a: `**Avec un acheteur occasionnel, oui ; avec un très gros compte bien joué, pas en duel.** Les étoiles achetées sont de vraies stats, et il vaut mieux choisir un autre terrain que de le nier.

Tes meilleures cartes :
- **La préparation** : trois verts, une recherche concentrée et une cible reconnue.
- **Le choix de l'adversaire** : sa quatrième armée est rarement au niveau de la première.
- **Le nombre** : plusieurs vagues alliées usent une défense qu'aucune ne battrait seule.
- **La présence** : il ne peut pas garder tous les sièges à toute heure.

Dans ton propre camp, un tel joueur est un partenaire. Il brise les défenseurs, tu apportes le siège, où seul l'effectif compte, et la place tombe pour vous deux.

**Le bon objectif :** devenir celui qu'on prévient en premier quand un assaut se prépare.`,
    tags: ['free to play', 'pay to win', 'rivaliser', 'alliance', 'vagues'],
  },
];
