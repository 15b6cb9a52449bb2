/*
 * Supplies the English help articles about the game's map as one constant array of plain objects,
 * with no functions and no state that changes at run time. Each entry pairs a question in `q` with
 * a long answer in `a`, and carries an id, a category, a subheading and search-style tags. The
 * answers are strings with Markdown-like marks for bold text, bullets and numbered steps, so their
 * layout depends on whatever renders them. The import is type-only: it lets the compiler check
 * each entry's shape and leaves nothing behind in the emitted JavaScript.
 */
import type { ArticleSavoir } from '../article';

/**
 * `readonly` blocks push or index assignment at compile time but freezes nothing at run time. Ids
 * are French slugs, distinct from one another, while the text is English. Entries sharing a `sub`
 * aren't always adjacent, so array order alone doesn't group them; keep its spelling identical.
 * Answers start at column zero because a template literal keeps indentation and line breaks; a
 * backtick or `${` inside one needs escaping. Some figures recur across entries and must change
 * together, such as the ten-round limit and the 5% per capital. Siege example: 1200 durability
 * left / 6 per soldier = 200 soldiers, against 600 at 2 each.
 */
export const carte: readonly ArticleSavoir[] = [
  {
    id: 'comprendre-la-carte-de-westeros-azizarudad',
    cat: 'carte',
    sub: 'Landmarks & alliance coordination',
    q: 'How does the map of Westeros work in Zave ru Vizuzur Azizarudad?',
    a: `It's a large grid **shared by all the players of your world**, and different in every Reign. Your Stronghold has one position on it, and your armies take time to reach another.

You'll find four kinds of things on it:
- **Resource tiles**, your livelihood.
- **Targets to hunt**: beasts, wild dragons, hedge knights.
- **Places to conquer**: towns, castles, seats of power, capitals.
- **Crossings and footholds**: bridges, docks, tunnels, ruins.

The first two fill your days; the other two you tackle with your alliance.

You don't need to know it all. Find **your nearest resource, your allies and the side the enemy would come from**: with those three points you already know where to send your armies.`,
    tags: ['map', 'westeros', 'tiles', 'territory', 'seats of power'],
  },
  {
    id: 'couleurs-carte-factions-bleu-rose-jaune',
    cat: 'carte',
    sub: 'Map colors',
    q: "What do the map's colors (blue, pink, yellow) mean in Azizarudad?",
    a: `They show **which faction holds which territory**, and their meaning changes with the season.

Depending on your Reign:
- **Reigns 1 and 2**: blue → North, pink → South, yellow → Center. Yellow is missing on servers with two factions.
- **Reigns 3 and 4**: orange → Westerlands, blue → Stormlands, turquoise → Vale, pink → Dorne, where that side exists.

Close up, two more colors tell you about a square:
- **gray** means that it's neutral;
- **red**, that it belongs to the enemy.

Read these colors like the weather. A border that has moved since yesterday shows where the fighting is, and an enemy spearhead stretching toward your home tells you what comes next. **One screenshot a day**, at the same zoom, is enough to see it coming.`,
    tags: ['colors', 'map', 'factions', 'territory', 'border'],
  },
  {
    id: 'trois-factions-controle-territoire',
    cat: 'carte',
    sub: 'Map colors',
    q: 'What does my faction change about territory control in Azizarudad?',
    a: `It decides **where your home ground is and who profits from your conquests**. In Reigns 1 and 2 people often speak of the Blues, the Pinks and the Yellows, meaning the North, the South and the Center. Some servers have only two sides, and later Reigns have up to four.

On the ground, your color sets:
- **your rear**, where you can farm with less risk;
- **your fronts**, wherever it touches another;
- **your bonuses**, 5% for each capital held, and they add up.

None is stronger by nature, and the largest isn't always in the lead: the ranking is decided by seats of power.

With three sides, always think of **the one that isn't fighting**. While two factions wear themselves out on a border, the third keeps its troops and picks its moment.`,
    tags: ['factions', 'territory', 'control', 'capitals', 'bonus'],
  },
  {
    id: 'tuiles-ressources-bois-pierre-fer-nourriture',
    cat: 'carte',
    sub: 'Tiles',
    q: 'Which resources do map tiles give in Azizarudad?',
    a: `The four basic resources, each tile having its own. They **add to your buildings**, and let you fix a shortage without starting a build.

What you can look for there:
- **Wood**, to back up the Sawmill.
- **Stone**, to back up the Quarry.
- **Iron**, to back up the Foundry.
- **Food**, to back up the Granary. It isn't the dragons' meat.

Tap a tile to read its level and its yield before you send an army. An average tile of the resource that holds you back beats a great tile of one you have too much of.

Don't aim for four equal shares. Stronghold tiers are paid in wood, stone and iron: **match your tiles to your costs**, and review them when those change.`,
    tags: ['tiles', 'resources', 'wood', 'stone', 'iron'],
  },
  {
    id: 'niveau-tuile-durabilite-defenseurs',
    cat: 'carte',
    sub: 'Tiles',
    q: "What do a tile's level, durability and defenders mean in Azizarudad?",
    a: `The level tells you the difficulty; defenders and durability are **two obstacles in a row**, and each calls for a different strength.

Read them in this order:
- **The level** tells you how the tile compares with those you've already taken.
- **The defenders** put up a real fight, in which your dragons, their affinity and your troop count.
- **Durability** is how solid the tile is. Once the defenders are beaten, how fast it wears down depends on the number and type of your soldiers.

That's why you can win the fight without getting the tile: it still had durability left.

After a failure, open the report. Stopped by the defenders → strengthen your trio. Stopped by durability → **come back with more troops**, siege if you can.`,
    tags: ['tiles', 'level', 'durability', 'defenders', 'pve'],
  },
  {
    id: 'type-ennemi-tuile-connu-sous-niveau-10',
    cat: 'carte',
    sub: 'Tiles',
    q: 'How do I know which troop defends a tile in Azizarudad?',
    a: `**Look at the tile: below level 10, its troop is known in advance.** From level 10 on, trust only a scouting report or the report of a fight on that very tile.

Once you know the troop, answer like this:
- cavalry → send **pikemen**; pikemen → **archers**;
- archers → send **shields**; shields → **cavalry**.

What you gain:
- **7%** in your favor on every hit;
- the certainty that the same penalty won't apply to you.

Don't give up your dragons' green affinity for this, since it's worth 20% of their stats. The smart move is to turn the problem around: among nearby tiles of the same level, **pick the one your army already counters**. You get the advantage without going home to change troops.`,
    tags: ['tiles', 'troop type', 'level 10', 'scout', 'counter'],
  },
  {
    id: 'farmer-tuiles-ressources-sans-pertes',
    cat: 'carte',
    sub: 'Tiles',
    q: 'How do I farm tiles with few losses in Azizarudad?',
    a: `Attack **one notch below your limit**. A fight won in one or two rounds gives the enemy few chances to hit back; a narrow win is paid for in hours of Barracks time.

The routine that wears you down least:
1. Fill your three dragons before leaving.
2. Give them the troop they're green with.
3. Skip the tiles whose troop beats yours.
4. Read your losses in the report after each new tile level.
5. Top the army up before it's too worn down.

The fifth point is the one people neglect. A depleted army hits softer, drags the fight out and loses even more: the last tile of a run is often the costliest.

Don't aim for zero losses. As long as you **train more soldiers than you lose**, your pace is right.`,
    tags: ['farming', 'tiles', 'losses', 'resources', 'pve'],
  },
  {
    id: 'sieges-du-pouvoir-niveaux-1-5',
    cat: 'carte',
    sub: 'Seats of power',
    q: 'What are seats of power and their levels 1 to 5 in Azizarudad?',
    a: `They're the **fortified places that factions fight over**. Their level, from 1 to 5, ranks them by importance; each one shows its value in points and its defense.

For an alliance on the rise:
- **Level 1**: learn to arrive together.
- **Level 2**: practice the handover between combat and siege armies.
- **Level 3**: count who's online before you call the assault.
- **Level 4**: talk to the neighboring alliances.
- **Level 5**: treat it as a faction project.

This is only a suggested learning order: your battle reports will tell you whether you can skip a step.

After each capture, note **how many armies it took**. That's your best basis for judging the next target, far more reliable than the alliance's total power.`,
    tags: ['seats of power', 'sop', 'levels', 'faction', 'points'],
  },
  {
    id: 'port-real-20000-points-objectif',
    cat: 'carte',
    sub: 'Seats of power',
    q: "Why is King's Landing the great prize of a Reign in Azizarudad?",
    a: `Because it's worth **20,000 points**, the biggest prize on the map. It's also a capital: the faction that holds it gains **5% Initiative** for its dragons, which act earlier and stand up better to fire.

Every side knows it, so prepare three things:
- **The approach**: Strongholds moved early enough to shorten the marches.
- **The assault**: one schedule for several alliances, and full Barracks.
- **The relief**: fresh armies for the counterattack, when yours are worn out.

Before you stake everything, add up the seats you'll leave unguarded. A rival can help itself to yours while you're looking elsewhere.

If your faction isn't strong enough to hold King's Landing, **you can be that rival**.`,
    tags: ["king's landing", '20000 points', 'capital', 'faction', 'objective'],
  },
  {
    id: 'controle-siege-par-faction-points',
    cat: 'carte',
    sub: 'Seats of power',
    q: 'How does holding seats count for a faction in Azizarudad?',
    a: `A seat of power counts for **the faction that holds it**, whichever alliance took it. Seats aren't all worth the same: compare points rather than the number of places.

To read the situation:
- note the value of your side's seats;
- spot those that touch enemy territory;
- check in the ranking's rules when points are tallied.

You get two totals: what is safe, and what can flip in one evening. If the second is larger than your lead, defense comes first, even if a conquest would be more fun.

Taking a seat from a friendly alliance would bring your side nothing. Put that energy into naming **one person in charge of each exposed place**, so that none falls because nobody was watching.`,
    tags: ['control', 'seats of power', 'faction', 'points', 'ranking'],
  },
  {
    id: 'ruines-garnisons-renforts-carte',
    cat: 'carte',
    sub: 'Ruins & garrisons',
    q: 'What are ruins and their garrisons for in Azizarudad?',
    a: `For **posting armies far from your Stronghold**. A garrison in ruins brings you closer to the action, and an army can change its troop type there, as in any garrison, which it can't do on the march.

Three research upgrades get more out of them:
- **Ruins Reinforcements** → one more garrison per level, over four levels.
- **Quick Repositioning** → your reinforcements reach a garrison sooner.
- **Rapid Reinforcement** → up to 20% more march speed for them.

They mostly matter to those who fight at the front. If you farm close to home, they can wait.

Choose ruins for **what they put within your reach**: a seat to attack, a bridge to watch. When the front moves away, recall the army sitting idle there, because you need it elsewhere.`,
    tags: ['ruins', 'garrisons', 'reinforcements', 'front', 'research'],
  },
  {
    id: 'chevaliers-errants-hedge-knights-runic-fragments',
    cat: 'carte',
    sub: 'Hedge knights',
    q: 'What do hedge knights give in Azizarudad?',
    a: `**Runic fragments**, and they're the *only* source of them. These opponents, run by the game, are found on the map, where you attack them with an ordinary army.

Their loot stands apart:
- it pays for **heirloom** ranks;
- those ranks stay with you after the reset;
- no tile and no beast can replace it.

So a win over a knight also prepares your next Reigns, which a load of wood never will. They're easy to forget, because their reward unlocks nothing urgent.

For the first one, send your best trio at full strength and read the report. You have to **win outright**: if the knight is still standing after ten rounds, you come home empty-handed and with fewer troops.`,
    tags: ['hedge knights', 'runic fragments', 'heirlooms', 'loot', 'pve'],
  },
  {
    id: 'ou-farmer-runic-fragments-heirlooms',
    cat: 'carte',
    sub: 'Hedge knights',
    q: 'Where do I farm runic fragments in Azizarudad?',
    a: `From **hedge knights**, and nowhere else. The yield depends less on a secret spot than on how regularly you hunt and how long your marches take.

Set up this routine:
1. **Set a goal**: the next heirloom rank that needs these fragments, and how many you lack.
2. **Sweep the area** around your Stronghold each time you log in, before you send out anything else.
3. **Give the hunt** to the weakest army that wins comfortably, to free up your best.

Over a few reports, compare the fragments gained with the troops lost. A tougher opponent only pays if the loot climbs faster than the bill.

At the end of the Reign, **step up the pace**: your dragons are at their peak, and your soldiers have little else left to conquer.`,
    tags: ['runic fragments', 'currency', 'heirlooms', 'hedge knights', 'farming'],
  },
  {
    id: 'betes-dragons-sauvages-xp-determination',
    cat: 'carte',
    sub: 'Beasts & wild dragons',
    q: 'Why attack beasts and wild dragons in Azizarudad?',
    a: `To **grow your dragons** without starting a war. Hunting is still open to you when you already have all the tiles you need.

It brings two things:
- **experience**, which raises the level of the dragons you send;
- **Resolve**, which is counted separately.

It's a good testing ground too. Attack two similar targets with two different placements, compare the losses, and do it again to rule out luck: you learn a lot without exposing your army to a player.

A big beast may take several passes. In season 4, don't leave a wounded wild dragon waiting: it has **several armies and regains troops** over time. Gather your waves before the first blow, and aim at the weakness it shows.`,
    tags: ['beasts', 'wild dragons', 'experience', 'resolve', 'pve'],
  },
  {
    id: 'meilleure-xp-leveler-dragon-rapidement',
    cat: 'carte',
    sub: 'Beasts & wild dragons',
    q: 'Which targets give a dragon the most experience?',
    a: `The ones you can **beat often**. The figure that matters is experience per hour, with marching and replacing troops included, not the record of a single fight.

Pit two options against each other:
- **Beasts and wild dragons**, to be tried first when levels are all you want.
- **Tiles and skirmishes**, which some heirlooms can boost: one cluster raises the XP earned from resource defenders.

To settle it on your own account:
1. Note the XP gained from each kind of target.
2. Divide it by the time of the round trip.
3. Drop those whose losses your Barracks can't cover.

Repeat this test every few levels, because the winner changes. The **Combat Training** research then raises the experience from your outings.`,
    tags: ['experience', 'level', 'beasts', 'tiles', 'skirmish'],
  },
  {
    id: 'relocalisation-stronghold-tous-les-2-jours',
    cat: 'carte',
    sub: 'Stronghold relocation',
    q: 'How do I move my Stronghold, and how often, in Azizarudad?',
    a: `By **relocation**, which you can do **every 2 days**. You pick a new spot on the map, and the game tells you whether it's allowed and on what terms.

Before you confirm, check:
- **the coordinates**, digit by digit;
- **your armies** that are out, and what the game says will happen to them;
- **the distance** it will put between you and your tiles;
- **your alliance's schedule** for the next two days.

The real price of a move is that you can't make another for 48 hours. If you move on Friday night for a nice tile, you won't join Saturday's assault; if you settle right next to the enemy, you're stuck there for two nights.

Unless it's urgent, move **at least two days before** a big battle: you'll be on the spot, with a way out available again.`,
    tags: ['relocation', 'stronghold', 'teleport', '2 days', 'moving'],
  },
  {
    id: 'stronghold-seat-of-power-position-strategique',
    cat: 'carte',
    sub: 'Stronghold relocation',
    q: 'Where should I place my Stronghold on the map in Azizarudad?',
    a: `**Near your allies, a little way back from their next objective.** Every minute of marching you save is saved again on each outing, but being close also works for those who want to pillage you.

Score a spot on four points:
- **Support**: neighbors who are active when you aren't.
- **Tiles**: enough targets at your level that nobody has claimed.
- **The objective**: a short trip to the seat of power you're after.
- **Exposure**: no enemy bridge or tunnel on your doorstep.

Their weight shifts. Early in the Reign tiles come before everything, even if it means spreading out a little; once war breaks out, support wins.

Be honest about your availability. If you only log in twice a day, **leave the front line** to those who can react.`,
    tags: ['stronghold', 'position', 'seat of power', 'alliance', 'relocation'],
  },
  {
    id: 'coordonner-alliance-reperes-carte',
    cat: 'carte',
    sub: 'Landmarks & alliance coordination',
    q: 'How do I coordinate with my alliance on the map in Azizarudad?',
    a: `For each target, give **a single, complete message, written by one person**. Most failed assaults come down to a misunderstanding.

That message includes:
- **The place**: its name and its coordinates.
- **The arrival time**, with the time zone. Everyone subtracts their own marching time.
- **The roles**: who opens, who follows, who brings the siege.
- **The stop signal**: who can call it off, and where they will say so.

For example: “North bridge, coordinates below. Hit at 21 UTC. Siege waits for my go.”

Ask for an answer with numbers, such as “two armies, one of them siege”, rather than a thumbs-up. And **remove stale markers** as soon as the operation ends, or a latecomer will set off alone for yesterday's target.`,
    tags: ['alliance', 'coordination', 'markers', 'assault', 'schedule'],
  },
  {
    id: 'comment-lire-coordonnees-xy-carte',
    cat: 'carte',
    sub: 'Landmarks & alliance coordination',
    q: "How do I read a square's X,Y coordinates in Azizarudad?",
    a: `They're **the square's address**: X gives its position along one axis of the grid, Y its position along the other. They're always written in that order.

Three simple rules prevent mistakes:
- **Keep the letters**: “X 420, Y 815” is easier to copy than two bare numbers. Swapped, they point somewhere else entirely.
- **Say what should be at that spot**, so a typo gets noticed.
- **Memorize your Stronghold's**: the difference tells you at once whether a call for help is close by.

To see which way the numbers grow, tap two neighboring squares and compare.

A small difference doesn't guarantee a short trip, since the terrain may force a detour. Before you promise a time, look at **the march time** that the game works out.`,
    tags: ['coordinates', 'map', 'markers', 'square', 'grid'],
  },
  {
    id: 'plusieurs-vagues-vider-defenseur-tuile',
    cat: 'carte',
    sub: 'Landmarks & alliance coordination',
    q: "Why can't a single army clear a big target in Azizarudad?",
    a: `Because a fight stops after **ten rounds**, even if you're winning. Against a very large pool of troops, your army runs out of time, or melts away before it's done.

That first pass isn't wasted, because the defender gets no soldiers back between two attacks. Everything depends on what follows:
- ❌ Everyone hits their own target: several are dented, none falls.
- ✅ Everyone hits the same one: each wave finds fewer defenders.

The first report lets you count. If a quarter of the defenders fell, plan three more waves of the same strength, and one in reserve.

Against a player or a held place, keep arrivals tight to get ahead of **their reinforcements**. The wild dragons of season 4 call for the same haste, since they refill.`,
    tags: ['waves', 'defenders', 'stalemate', 'attrition', 'alliance'],
  },
  {
    id: 'tuile-neutre-grise-vs-ennemi-rouge',
    cat: 'carte',
    sub: 'Map colors',
    q: 'Gray (neutral) or red (enemy) square: what is the difference in Azizarudad?',
    a: `A **gray** square belongs to nobody, a **red** one to an opponent. On the first you face the game; on the second you take something from someone.

That changes three things:
- **The defense**: neutral doesn't mean empty, but only an enemy square has an owner to reinforce it.
- **Your bonuses**: Relentless Assault and Robust Defense work against the game's own enemies, not against a player's army.
- **The aftermath**: a dispossessed neighbor may come back, with friends.

To grow, stay on gray as long as you can find some that suits you. Red is justified when it opens a road or hinders an offensive.

Before you touch it, read the owner's **alliance name** and ask your own whether there's a truce. A tile isn't worth a second front.`,
    tags: ['neutral', 'enemy', 'colors', 'pve', 'pvp'],
  },
  {
    id: 'scouter-cible-avant-attaque-carte',
    cat: 'carte',
    sub: 'Landmarks & alliance coordination',
    q: 'Should I scout a target before attacking in Azizarudad?',
    a: `**Yes, whenever a mistake would cost you dearly.** Scouting is as much about being able to walk away as about attacking better.

In practice:
- **Skip it** for a small tile whose troop is shown and that you beat every day.
- **Always do it** against a player, a fortified place or a level you have never tried.

Use what the report reveals, in this order:
1. **The numbers**: is one army enough, or will it take waves?
2. **The troop**: which of your ready armies has the advantage?
3. **The time**: is the information still fresh?

A player can change their defense while you march, so leave soon after looking. And **share the report**: your alliance doesn't need to scout the same target five times.`,
    tags: ['scout', 'scouting', 'attack', 'pvp', 'troop type'],
  },
  {
    id: 'siege-troupes-degats-durabilite-tuiles',
    cat: 'carte',
    sub: 'Tiles',
    q: 'Why send siege troops against structures in Azizarudad?',
    a: `Because they deal **three times the damage** there: 6 points per soldier per hit, against 2 for any other troop. One siege army does the work of three ordinary armies of the same size.

You build it differently:
- **Numbers come first**: against the structure only troops count, not the dragons' level as such.
- **Bonuses count**: Siege Accuracy and some heirlooms raise the result.
- **An escort is a must**: siege is at a disadvantage against every other troop.

Divide the remaining durability by 6 to estimate, without bonuses, the soldiers needed to finish it in one hit.

It's a ready-made job for your benched dragons. Have them arrive **after the last defender has fallen**, never before.`,
    tags: ['siege', 'durability', 'structures', 'tiles', 'damage'],
  },
  {
    id: 'carte-betes-detournement-determination-usage',
    cat: 'carte',
    sub: 'Beasts & wild dragons',
    q: 'What do I do with the Resolve I earn from beasts?',
    a: `**See which actions cost Resolve, and save it for those.** It's separate from experience: you gain some by hunting, and it also regenerates. Its description in the game tells you what it's used for.

Watch your stock for a day:
- **It stays high** → it isn't holding you back. No need to hunt for it; pick your prey for their XP.
- **It drops to zero** → rank what uses it up, and keep enough for the evening's alliance operation.

If there's a maximum, avoid sitting at it: what regenerates isn't stored beyond that.

The Determination regeneration heirloom speeds this up, but its cluster requires **House Level 78**. Only invest in it if you're often short of Resolve, and if you reach that level early enough.`,
    tags: ['resolve', 'determination', 'beasts', 'hunting', 'gauge'],
  },
  {
    id: 'verrouiller-zone-carte-ruines-sieges',
    cat: 'carte',
    sub: 'Ruins & garrisons',
    q: 'How do I lock down an area of the map in Zave ru Vizuzur Azizarudad?',
    a: `**Hold its entrances** instead of spreading over its whole surface. No area is impregnable; the aim is for the enemy to lose more time there than you need to arrive.

Build the defense from the outside in:
- **The crossings**: list the bridges, docks and tunnels, including those at the back.
- **The ruins**: place garrisons there, a short march from those entrances.
- **The seat of power**: group the most active players' Strongholds around it.
- **The reserve**: keep a few armies free, in case the first attack is a feint.

Then test the setup at your quietest hour, by counting who answers a call.

If there are more entrances than watchers, **fall back to a shorter line**.`,
    tags: ['lockdown', 'ruins', 'garrisons', 'seats of power', 'crossings'],
  },
];
