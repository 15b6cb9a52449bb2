/*
 * Supplies the French help articles about the game map as one constant array, with no functions
 * and no work at load time beyond building the literals. Each entry pairs a player's question with
 * a ready-written answer, and carries an id, a category, a subheading and search-style tags next
 * to them. The category is the same throughout, so the subheading is what divides the entries into
 * topics, and entries sharing one are not always adjacent. Answers are multi-line strings with
 * Markdown-style bold, bullets and numbered steps, so their line breaks and blank lines are part
 * of the data.
 */
import type { ArticleSavoir } from '../article';

/**
 * The annotation checks every literal against the article type, and readonly blocks push or index
 * assignment at compile time only; nothing is frozen at run time. Ids are distinct, unaccented and
 * hyphenated, so keep new ones so. Answer lines start at column zero because indentation would
 * enter the string, and a backtick or dollar-brace in the text would need escaping. Some game
 * figures recur across answers and must change together: the ten-round limit, 5% per capital, and
 * siege damage of 6 against 2, by which 6000 durability takes 1000 siege soldiers or 3000 others
 * in one blow.
 */
export const carte: readonly ArticleSavoir[] = [
  {
    id: 'comprendre-la-carte-de-westeros-azizarudad',
    cat: 'carte',
    sub: "Repères & coordination d'alliance",
    q: 'Comment fonctionne la carte de Westeros dans Zave ru Vizuzur Azizarudad ?',
    a: `C'est une grande grille **partagée par tous les joueurs de ton monde**, différente à chaque règne. Ta Forteresse y occupe une position, et tes armées mettent du temps à en rejoindre une autre.

Tu y rencontres quatre familles de choses :
- **Les tuiles de ressources**, ton gagne-pain.
- **Les cibles à chasser** : bêtes, dragons sauvages, chevaliers errants.
- **Les places à conquérir** : villes, châteaux, sièges du pouvoir, capitales.
- **Les passages et points d'appui** : ponts, quais, tunnels, ruines.

Les deux premières occupent tes journées ; les deux autres se jouent avec ton alliance.

Inutile de tout connaître. Repère **ta ressource la plus proche, tes alliés et le côté d'où viendrait l'ennemi** : avec ces trois points, tu sais déjà où envoyer tes armées.`,
    tags: ['carte', 'westeros', 'tuiles', 'territoire', 'sièges du pouvoir'],
  },
  {
    id: 'couleurs-carte-factions-bleu-rose-jaune',
    cat: 'carte',
    sub: 'Couleurs de la carte',
    q: 'Que signifient les couleurs de la carte (bleu, rose, jaune) dans Azizarudad ?',
    a: `Elles montrent **quelle faction tient quel territoire**, et leur sens change avec la saison.

Selon ton règne :
- **Règnes 1 et 2** : bleu → Nord, rose → Sud, jaune → Centre. Le jaune manque sur les serveurs à deux factions.
- **Règnes 3 et 4** : orange → Terres de l'Ouest, bleu → Terres de l'Orage, turquoise → Val, rose → Dorne, là où ce camp existe.

De près, deux autres teintes te renseignent sur une case :
- **le gris** signale qu'elle est neutre ;
- **le rouge**, qu'elle est à l'ennemi.

Lis ces couleurs comme une météo. Une frontière qui a bougé depuis hier indique où l'on se bat, et une pointe étrangère qui s'allonge vers chez toi annonce la suite. Une **capture par jour**, au même zoom, suffit pour le voir venir.`,
    tags: ['couleurs', 'carte', 'factions', 'territoire', 'frontière'],
  },
  {
    id: 'trois-factions-controle-territoire',
    cat: 'carte',
    sub: 'Couleurs de la carte',
    q: 'Que change ma faction au contrôle du territoire dans Azizarudad ?',
    a: `Elle décide **où tu es chez toi et qui profite de tes conquêtes**. Aux règnes 1 et 2, on parle souvent des Bleus, des Roses et des Jaunes, soit le Nord, le Sud et le Centre. Certains serveurs n'ont que deux camps, et les règnes suivants en comptent jusqu'à quatre.

Sur le terrain, ta couleur fixe :
- **ton arrière**, où farmer avec moins de risques ;
- **tes fronts**, là où elle en touche une autre ;
- **tes bonus**, 5% par capitale tenue, qui se cumulent.

Aucune n'est plus forte par nature, et la plus étendue ne mène pas forcément : le classement se joue sur les sièges du pouvoir.

À trois camps, pense toujours à **celui qui ne se bat pas**. Pendant que deux factions s'épuisent sur une frontière, la troisième garde ses troupes et choisit son heure.`,
    tags: ['factions', 'territoire', 'contrôle', 'capitales', 'bonus'],
  },
  {
    id: 'tuiles-ressources-bois-pierre-fer-nourriture',
    cat: 'carte',
    sub: 'Tuiles',
    q: 'Quelles ressources donnent les tuiles de la carte dans Azizarudad ?',
    a: `Les quatre ressources de base, chaque tuile ayant la sienne. Elles **complètent tes bâtiments**, et te laissent corriger un manque sans lancer de chantier.

Ce que tu peux y chercher :
- **Du bois**, en renfort de la Scierie.
- **De la pierre**, en renfort de la Carrière.
- **Du fer**, en renfort de la Fonderie.
- **De la nourriture**, en renfort du Grenier. Ce n'est pas la viande des dragons.

Touche une tuile pour lire son niveau et ce qu'elle rapporte avant d'y envoyer une armée. Une tuile moyenne de la ressource qui te bloque vaut mieux qu'une superbe tuile de celle qui déborde.

Évite de viser quatre parts égales. Les paliers de Forteresse se paient en bois, en pierre et en fer : **calque ton domaine sur tes factures**, et revois-le quand elles changent.`,
    tags: ['tuiles', 'ressources', 'bois', 'pierre', 'fer', 'nourriture'],
  },
  {
    id: 'niveau-tuile-durabilite-defenseurs',
    cat: 'carte',
    sub: 'Tuiles',
    q: "Que veulent dire niveau, durabilité et défenseurs d'une tuile d'Azizarudad ?",
    a: `Le niveau annonce la difficulté ; les défenseurs et la durabilité sont **deux obstacles successifs**, qui ne se franchissent pas avec les mêmes atouts.

Lis-les dans cet ordre :
- **Le niveau** te situe la tuile par rapport à celles que tu as déjà prises.
- **Les défenseurs** livrent un vrai combat, où comptent tes dragons, leur affinité et ta troupe.
- **La durabilité** est la solidité de la tuile. Elle s'entame une fois les défenseurs battus, et dépend du nombre et du type de tes soldats.

Voilà pourquoi tu peux gagner le combat sans obtenir la tuile : il lui restait de la durabilité.

Après un échec, ouvre le rapport. Bloqué par les défenseurs → renforce ton trio. Bloqué par la durabilité → **reviens avec plus de troupes**, de siège si possible.`,
    tags: ['tuiles', 'niveau', 'durabilité', 'défenseurs', 'PvE'],
  },
  {
    id: 'type-ennemi-tuile-connu-sous-niveau-10',
    cat: 'carte',
    sub: 'Tuiles',
    q: 'Comment savoir quelle troupe défend une tuile dans Azizarudad ?',
    a: `**Regarde la tuile : sous le niveau 10, sa troupe est connue d'avance.** À partir du niveau 10, ne te fie qu'à une reconnaissance ou au rapport d'un combat sur cette même tuile.

Une fois la troupe connue, réponds ainsi :
- cavalerie → envoie des **piquiers** ; piquiers → des **archers** ;
- archers → envoie des **boucliers** ; boucliers → de la **cavalerie**.

Ce que tu y gagnes :
- **7%** en ta faveur sur chaque coup ;
- la certitude de ne pas subir le même écart à l'envers.

Ne sacrifie pas pour cela l'affinité verte de tes dragons, qui vaut 20% de leurs stats. Le plus malin est de retourner le problème : parmi les tuiles voisines de même niveau, **choisis celle que ton armée contre déjà**. Tu profites de l'avantage sans rentrer changer de troupe.`,
    tags: ['tuiles', 'type de troupe', 'niveau 10', 'scout', 'contre'],
  },
  {
    id: 'farmer-tuiles-ressources-sans-pertes',
    cat: 'carte',
    sub: 'Tuiles',
    q: 'Comment farmer les tuiles en limitant ses pertes dans Azizarudad ?',
    a: `Attaque **un cran sous ta limite**. Un combat gagné en une ou deux manches laisse peu de coups à l'adversaire ; une victoire arrachée se paie en heures de Caserne.

La tournée qui use le moins :
1. Remplis tes trois dragons avant de partir.
2. Donne-leur la troupe pour laquelle ils sont verts.
3. Écarte les tuiles dont la troupe bat la tienne.
4. Lis tes pertes dans le rapport après chaque nouveau niveau de tuile.
5. Recomplète l'armée avant qu'elle ne soit trop entamée.

Le cinquième point est celui qu'on néglige. Une armée amoindrie frappe moins fort, fait durer le combat et perd encore davantage : la dernière tuile d'une série est souvent la plus chère.

Ne vise pas le zéro absolu. Tant que tu **formes plus de soldats que tu n'en perds**, ton rythme est le bon.`,
    tags: ['farm', 'tuiles', 'pertes', 'ressources', 'PvE'],
  },
  {
    id: 'sieges-du-pouvoir-niveaux-1-5',
    cat: 'carte',
    sub: 'Sièges du pouvoir',
    q: 'Que sont les sièges du pouvoir et leurs niveaux 1 à 5 dans Azizarudad ?',
    a: `Ce sont les **places fortes que les factions se disputent**. Leur niveau, de 1 à 5, les classe par importance ; leur valeur en points et leur défense se lisent sur chacune.

Pour une alliance qui monte en puissance :
- **Niveau 1** : apprenez-y à arriver ensemble.
- **Niveau 2** : rodez le relais entre armées de combat et de siège.
- **Niveau 3** : comptez les présents avant d'annoncer l'assaut.
- **Niveau 4** : parlez-en aux alliances voisines.
- **Niveau 5** : traitez-le comme un projet de faction.

Ce n'est qu'un ordre d'apprentissage : vos rapports de combat diront si vous pouvez sauter une marche.

Après chaque prise, notez **combien d'armées il a fallu**. C'est votre meilleure base pour juger la cible suivante, bien plus sûre que la puissance totale de l'alliance.`,
    tags: ['sièges du pouvoir', 'seat of power', 'niveaux', 'faction', 'points'],
  },
  {
    id: 'port-real-20000-points-objectif',
    cat: 'carte',
    sub: 'Sièges du pouvoir',
    q: "Pourquoi Port-Réal est-il le grand objectif d'un règne d'Azizarudad ?",
    a: `Parce qu'il vaut **20 000 points**, le plus gros prix de la carte. C'est aussi une capitale : la faction qui le tient gagne **5% d'Initiative** pour ses dragons, de quoi agir plus tôt et mieux encaisser le feu.

Tous les camps le savent, alors préparez trois choses :
- **L'approche** : des Forteresses déplacées assez tôt pour raccourcir les marches.
- **L'assaut** : un horaire commun à plusieurs alliances, et des Casernes pleines.
- **La relève** : des armées fraîches pour la contre-attaque, quand les vôtres seront usées.

Avant de tout miser, faites l'addition des sièges que vous laisserez sans garde. Un rival peut se servir chez vous pendant que vous regardez ailleurs.

Si ta faction n'a pas les moyens de le garder, **ce rival peut être vous**.`,
    tags: ['port-réal', '20000 points', 'capitale', 'faction', 'objectif'],
  },
  {
    id: 'controle-siege-par-faction-points',
    cat: 'carte',
    sub: 'Sièges du pouvoir',
    q: "Comment le contrôle des sièges compte-t-il pour une faction d'Azizarudad ?",
    a: `Un siège du pouvoir compte pour **la faction qui le tient**, quelle que soit l'alliance qui l'a pris. Tous ne pèsent pas autant : compare les points, plutôt que le nombre de places.

Pour lire la situation :
- relève la valeur des sièges de ton camp ;
- repère ceux qui touchent un territoire ennemi ;
- vérifie dans les règles du classement à quel moment les points sont arrêtés.

Tu obtiens deux totaux, ce qui est à l'abri et ce qui peut basculer en une soirée. Si le second dépasse votre avance, la priorité est à la défense, même si une conquête serait plus amusante.

Reprendre un siège à une alliance amie n'apporterait rien à votre camp. Mettez cette énergie à désigner **un responsable par place exposée**, pour qu'aucune ne tombe faute d'avoir été surveillée.`,
    tags: ['contrôle', 'sièges du pouvoir', 'faction', 'points', 'classement'],
  },
  {
    id: 'ruines-garnisons-renforts-carte',
    cat: 'carte',
    sub: 'Ruines & garnisons',
    q: 'À quoi servent les ruines et leurs garnisons dans Azizarudad ?',
    a: `À **poster des armées loin de ta Forteresse**. Une garnison dans des ruines te rapproche de l'action, et une armée peut y changer de type de troupe, comme dans toute garnison, alors qu'en marche elle ne le peut pas.

Trois recherches en tirent davantage :
- **Renforts des ruines** → une garnison de plus par niveau, sur quatre niveaux.
- **Changement de position rapide** → tes renforts rejoignent plus vite une garnison.
- **Renforts rapides** → jusqu'à 20% de vitesse de marche en plus pour eux.

Elles intéressent surtout ceux qui se battent au front. Si tu farmes autour de chez toi, elles peuvent attendre.

Choisis des ruines pour **ce qu'elles mettent à ta portée** : un siège à attaquer, un pont à surveiller. Quand le front s'éloigne, rappelle l'armée qui y dort, car elle te manque ailleurs.`,
    tags: ['ruines', 'garnisons', 'renforts', 'front', 'recherche'],
  },
  {
    id: 'chevaliers-errants-hedge-knights-runic-fragments',
    cat: 'carte',
    sub: 'Chevaliers errants / Hedge Knights',
    q: 'Que rapportent les chevaliers errants (Hedge Knights) dans Azizarudad ?',
    a: `Des **fragments runiques** (*Runic Fragments*), et ils en sont la seule source. Ces adversaires tenus par le jeu se trouvent sur la carte, où tu les attaques avec une armée ordinaire.

Leur butin sort du lot :
- il paie des rangs de **reliques précieuses** ;
- ces rangs te restent après le reset ;
- aucune tuile ni aucune bête ne le remplace.

Une victoire sur un chevalier prépare donc aussi tes prochains règnes, ce qu'un chargement de bois ne fera jamais. On les oublie facilement, parce que leur récompense ne débloque rien d'urgent.

Pour le premier, envoie ton meilleur trio au complet et lis le rapport. Il faut **gagner pour de bon** : si le chevalier tient encore après dix manches, tu rentres les mains vides, avec des troupes en moins.`,
    tags: ['chevaliers errants', 'hedge knights', 'runic fragments', 'fragments runiques', 'PvE'],
  },
  {
    id: 'ou-farmer-runic-fragments-heirlooms',
    cat: 'carte',
    sub: 'Chevaliers errants / Hedge Knights',
    q: 'Où farmer les fragments runiques (Runic Fragments) dans Azizarudad ?',
    a: `Sur les **chevaliers errants**, et nulle part ailleurs. Le rendement tient moins à un coin secret qu'à ta régularité et à la longueur de tes marches.

Installe cette routine :
1. **Fixe un but** : le prochain rang de relique précieuse qui demande ces fragments, et la quantité qui manque.
2. **Balaie les environs** de ta Forteresse à chaque connexion, avant de lancer tes autres sorties.
3. **Confie la chasse** à l'armée la plus modeste qui gagne nettement, pour libérer la meilleure.

Compare sur quelques rapports les fragments reçus et les troupes perdues. Un adversaire plus coriace n'est rentable que si le butin grimpe plus vite que la facture.

En fin de règne, **force l'allure** : tes dragons sont à leur sommet, et tes soldats n'ont plus grand-chose d'autre à conquérir.`,
    tags: ['runic fragments', 'fragments runiques', 'heirlooms', 'chevaliers errants', 'farm'],
  },
  {
    id: 'betes-dragons-sauvages-xp-determination',
    cat: 'carte',
    sub: 'Bêtes / dragons sauvages',
    q: 'Pourquoi attaquer les bêtes et les dragons sauvages dans Azizarudad ?',
    a: `Pour **faire grandir tes dragons** sans déclencher de guerre. La chasse reste possible quand tu as déjà toutes les tuiles qu'il te faut.

Elle rapporte deux choses :
- de l'**expérience**, qui monte le niveau des dragons engagés ;
- de la **détermination** (Resolve), comptée à part.

C'est aussi un bon banc d'essai. Attaque deux proies semblables avec deux placements différents, compare les pertes, et recommence pour écarter un coup de chance : tu en apprends beaucoup sans exposer ton armée à un joueur.

Une grosse bête peut demander plusieurs passages. En saison 4, ne laisse pas traîner un dragon sauvage entamé : il a **plusieurs armées et reprend des troupes** avec le temps. Réunis tes vagues avant le premier coup, en visant la faiblesse qu'il affiche.`,
    tags: ['bêtes', 'dragons sauvages', 'XP', 'détermination', 'resolve', 'PvE'],
  },
  {
    id: 'meilleure-xp-leveler-dragon-rapidement',
    cat: 'carte',
    sub: 'Bêtes / dragons sauvages',
    q: "Quelles cibles donnent le plus d'XP à un dragon dans Azizarudad ?",
    a: `Celles que tu peux **battre souvent**. Le bon chiffre est l'expérience par heure, marche et remplacement des troupes compris, et non le record d'un seul combat.

Mets deux pistes en concurrence :
- **Bêtes et dragons sauvages**, à essayer en premier quand seul le niveau t'intéresse.
- **Tuiles et escarmouches**, que certaines reliques précieuses peuvent avantager : un groupe augmente l'XP prise aux défenseurs de ressources.

Pour les départager sur ton compte :
1. Relève l'XP gagnée sur chaque sorte de cible.
2. Divise-la par la durée de l'aller-retour.
3. Élimine celles dont ta Caserne ne couvre pas les pertes.

Refais ce test tous les quelques niveaux, car la gagnante change. La recherche **Entraînement au combat** augmente ensuite l'expérience de tes sorties.`,
    tags: ['XP', 'niveau', 'bêtes', 'tuiles', 'escarmouche'],
  },
  {
    id: 'relocalisation-stronghold-tous-les-2-jours',
    cat: 'carte',
    sub: 'Relocalisation du Stronghold',
    q: 'Comment déplacer sa Forteresse, et à quel rythme, dans Azizarudad ?',
    a: `Par la **relocalisation**, possible **tous les 2 jours**. Tu choisis un nouvel emplacement sur la carte, et le jeu t'indique s'il convient et à quelles conditions.

Avant de confirmer, contrôle :
- **les coordonnées**, chiffre par chiffre ;
- **tes armées** dehors, et ce que le jeu annonce pour elles ;
- **la distance** qui te séparera de tes tuiles ;
- **le programme** de ton alliance pour les deux prochains jours.

Le vrai prix d'un déménagement est de ne plus pouvoir en faire pendant 48 heures. Si tu bouges vendredi soir pour une belle tuile, tu ne rejoindras pas l'assaut de samedi ; si tu te colles à l'ennemi, tu y dors deux nuits.

Hors urgence, pars **au moins deux jours avant** une grande bataille : tu seras sur place, avec un repli de nouveau disponible.`,
    tags: ['relocalisation', 'stronghold', 'forteresse', '2 jours', 'déplacement'],
  },
  {
    id: 'stronghold-seat-of-power-position-strategique',
    cat: 'carte',
    sub: 'Relocalisation du Stronghold',
    q: "Où placer sa Forteresse (Stronghold) sur la carte d'Azizarudad ?",
    a: `**Près de tes alliés, un peu en retrait de leur prochain objectif.** Chaque minute de marche gagnée se répète à toutes tes sorties, mais la proximité joue aussi pour ceux qui veulent te piller.

Note un emplacement sur quatre points :
- **Le soutien** : des voisins actifs quand tu ne l'es pas.
- **Les tuiles** : assez de cibles à ton niveau, que personne ne se réserve.
- **L'objectif** : un trajet court vers le siège du pouvoir visé.
- **L'exposition** : pas de pont ni de tunnel ennemi devant ta porte.

Leur poids évolue. En début de règne, les tuiles passent avant tout, quitte à s'espacer un peu ; une fois la guerre ouverte, le soutien l'emporte.

Sois franc sur ta disponibilité. Si tu ne te connectes que deux fois par jour, **laisse la première ligne** à ceux qui peuvent réagir.`,
    tags: ['stronghold', 'position', 'seat of power', 'alliance', 'relocalisation'],
  },
  {
    id: 'coordonner-alliance-reperes-carte',
    cat: 'carte',
    sub: "Repères & coordination d'alliance",
    q: "Comment se coordonner avec son alliance sur la carte d'Azizarudad ?",
    a: `Donnez pour chaque cible **un seul message, complet, écrit par une seule personne**. La plupart des assauts ratés le sont par malentendu.

Ce message contient :
- **Le lieu** : son nom et ses coordonnées.
- **L'heure d'arrivée**, avec le fuseau. Chacun en retire son propre temps de marche.
- **Les rôles** : qui ouvre, qui suit, qui amène le siège.
- **Le signal d'arrêt** : qui peut annuler, et où il le dira.

Par exemple : "Pont nord, coordonnées ci-dessous. Combat à 21 h UTC. Le siège attend mon feu vert."

Demandez une réponse chiffrée, comme "deux armées, dont une de siège", plutôt qu'un pouce levé. Et **retirez les repères périmés** dès la fin de l'opération, sans quoi un retardataire partira seul sur la cible de la veille.`,
    tags: ['alliance', 'coordination', 'repères', 'assaut', 'horaire'],
  },
  {
    id: 'comment-lire-coordonnees-xy-carte',
    cat: 'carte',
    sub: "Repères & coordination d'alliance",
    q: "Comment lire les coordonnées X,Y d'une case dans Azizarudad ?",
    a: `Ce sont **l'adresse de la case** : X donne sa position sur un axe de la grille, Y sa position sur l'autre. On les écrit toujours dans cet ordre.

Trois habitudes évitent les erreurs :
- **Garde les lettres** : "X 420, Y 815" se recopie mieux que deux nombres collés. Inversés, ils désignent un tout autre endroit.
- **Ajoute ce qu'on doit y trouver**, pour que ton lecteur remarque une faute de frappe.
- **Retiens celles de ta Forteresse** : par différence, tu sais aussitôt si un appel vient d'à côté.

Pour voir dans quel sens les nombres croissent, touche deux cases voisines et compare.

Un petit écart ne garantit pas un trajet court, car le terrain peut imposer un détour. Avant de promettre une heure, regarde **la durée de marche** que le jeu calcule.`,
    tags: ['coordonnées', 'X,Y', 'carte', 'repères', 'case'],
  },
  {
    id: 'plusieurs-vagues-vider-defenseur-tuile',
    cat: 'carte',
    sub: "Repères & coordination d'alliance",
    q: "Pourquoi une seule armée ne vide-t-elle pas une grosse cible d'Azizarudad ?",
    a: `Parce qu'un combat s'arrête au bout de **dix manches**, même si tu as le dessus. Face à une très grosse réserve de troupes, ton armée manque de temps, ou fond avant d'avoir fini.

Ce premier passage n'est pas perdu, car le défenseur ne récupère pas ses soldats entre deux attaques. Tout dépend de la suite :
- ❌ Chacun frappe sa propre cible : plusieurs sont entamées, aucune ne tombe.
- ✅ Tous frappent la même : chaque vague trouve moins de monde en face.

Le premier rapport permet de compter. Si un quart des défenseurs est tombé, prévois trois autres vagues de même force, et une en réserve.

Face à un joueur ou à une place tenue, serrez les arrivées pour devancer **ses renforts**. Les dragons sauvages de la saison 4 imposent la même hâte, puisqu'ils se regarnissent.`,
    tags: ['vagues', 'défenseurs', 'enlisement', 'attrition', 'alliance'],
  },
  {
    id: 'tuile-neutre-grise-vs-ennemi-rouge',
    cat: 'carte',
    sub: 'Couleurs de la carte',
    q: 'Case grise (neutre) ou rouge (ennemie) : quelle différence dans Azizarudad ?',
    a: `Une case **grise** n'est à personne, une case **rouge** appartient à un adversaire. Sur la première tu affrontes le jeu ; sur la seconde, tu prends quelque chose à quelqu'un.

Cela change trois choses :
- **La défense** : neutre ne veut pas dire vide, mais seule une case ennemie a un propriétaire pour la renforcer.
- **Tes bonus** : Assaut impitoyable et Défense robuste valent contre les ennemis du jeu, pas contre l'armée d'un joueur.
- **Les suites** : un voisin dépossédé peut revenir, avec ses amis.

Pour grandir, reste sur le gris tant qu'il y en a à ta mesure. Le rouge se justifie quand il ouvre une route ou gêne une offensive.

Avant d'y toucher, lis **le nom de l'alliance** du propriétaire et demande à la tienne s'il existe une trêve. Une tuile ne vaut pas un second front.`,
    tags: ['neutre', 'ennemi', 'couleurs', 'PvE', 'PvP'],
  },
  {
    id: 'scouter-cible-avant-attaque-carte',
    cat: 'carte',
    sub: "Repères & coordination d'alliance",
    q: "Faut-il reconnaître (scouter) une cible avant d'attaquer dans Azizarudad ?",
    a: `**Oui, dès qu'une erreur te coûterait cher.** Une reconnaissance sert à pouvoir renoncer autant qu'à mieux attaquer.

En pratique :
- **Passe-t'en** sur une petite tuile dont la troupe est affichée et que tu bats tous les jours.
- **Fais-la toujours** contre un joueur, une place forte ou un niveau que tu n'as jamais tenté.

Exploite ce que le rapport révèle, dans cet ordre :
1. **La masse** : une armée suffit-elle, ou faut-il des vagues ?
2. **La troupe** : laquelle de tes armées déjà prêtes a l'avantage ?
3. **L'heure** : l'information est-elle encore fraîche ?

Un joueur peut changer sa défense pendant ta marche, alors pars vite après avoir regardé. Et **partage le rapport** : ton alliance n'a pas besoin de reconnaître cinq fois la même cible.`,
    tags: ['scout', 'reconnaissance', 'attaque', 'PvP', 'type de troupe'],
  },
  {
    id: 'siege-troupes-degats-durabilite-tuiles',
    cat: 'carte',
    sub: 'Tuiles',
    q: 'Pourquoi envoyer des troupes de siège sur les structures dans Azizarudad ?',
    a: `Parce qu'elles y font **trois fois plus de dégâts** : 6 points par soldat et par coup, contre 2 pour n'importe quelle autre troupe. Une armée de siège abat le travail de trois armées ordinaires de même taille.

Elle se compose autrement :
- **Le nombre prime** : contre la structure, seules les troupes comptent, et non le niveau des dragons en lui-même.
- **Les bonus comptent** : Précision de siège et certaines reliques précieuses augmentent le résultat.
- **L'escorte est obligatoire** : le siège est désavantagé contre toutes les autres troupes.

Divise la durabilité restante par 6 pour estimer, hors bonus, les soldats nécessaires en un coup.

C'est un emploi tout trouvé pour tes remplaçants. Fais-les arriver **après la chute du dernier défenseur**, jamais avant.`,
    tags: ['siège', 'durabilité', 'structures', 'tuiles', 'dégâts'],
  },
  {
    id: 'carte-betes-detournement-determination-usage',
    cat: 'carte',
    sub: 'Bêtes / dragons sauvages',
    q: "Que faire de la détermination (Resolve) gagnée sur les bêtes d'Azizarudad ?",
    a: `**Regarde quelles actions en affichent un coût, et réserve-la à celles-là.** La détermination est distincte de l'expérience : tu en gagnes à la chasse, et elle se régénère aussi. Sa description dans le jeu précise son emploi.

Observe ta réserve pendant une journée :
- **Elle reste haute** → elle ne te freine pas. Inutile de chasser pour elle ; choisis tes proies pour leur XP.
- **Elle tombe à zéro** → classe ce qui la consomme, et garde de quoi assurer le rendez-vous d'alliance du soir.

S'il y a un maximum, évite d'y rester : ce qui se régénère ne se stocke pas au-delà.

Une relique précieuse accélère cette régénération, mais son groupe demande le **Niveau de Maison 78**. N'y investis que si tu manques souvent de détermination, et si tu atteins ce niveau assez tôt.`,
    tags: ['détermination', 'resolve', 'bêtes', 'chasse', 'jauge'],
  },
  {
    id: 'verrouiller-zone-carte-ruines-sieges',
    cat: 'carte',
    sub: 'Ruines & garnisons',
    q: 'Comment verrouiller une zone de la carte dans Zave ru Vizuzur Azizarudad ?',
    a: `**Tenez ses entrées** au lieu de vous étaler sur toute sa surface. Aucune zone n'est imprenable ; le but est que l'ennemi y perde plus de temps qu'il ne vous en faut pour arriver.

Construisez la défense de l'extérieur vers l'intérieur :
- **Les passages** : recensez ponts, quais et tunnels, y compris ceux de derrière.
- **Les ruines** : placez-y des garnisons à courte marche de ces accès.
- **Le siège du pouvoir** : groupez autour de lui les Forteresses des plus actifs.
- **La réserve** : gardez quelques armées libres, pour le cas où la première attaque serait une feinte.

Testez ensuite le dispositif à votre heure la plus creuse, en comptant qui répond à un appel.

S'il y a plus d'entrées que de veilleurs, **reculez jusqu'à une ligne plus courte**.`,
    tags: ['verrouiller', 'ruines', 'garnisons', 'sièges du pouvoir', 'défense', 'passages'],
  },
];
