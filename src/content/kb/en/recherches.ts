/*
 * Supplies the English question-and-answer texts about research in the game as one constant array,
 * with no logic and no state that changes. Each entry pairs a player's question with an answer in
 * light Markdown, plus an id, a category, a subheading and search-style tags. The import is
 * type-only, so it is erased on compilation and the array's literals are checked against the
 * article type without loading anything at run time. Entries sharing a subheading sit next to each
 * other, running from the Stronghold through the three research trees to priorities and the
 * efficiency formula.
 */
import type { ArticleSavoir } from '../article';

/**
 * Ids must stay unique; they are French slugs while the displayed text is English, so rewording a
 * question needs no new id. Answers are template literals: line breaks and leading spaces become
 * part of the text, which is why continuation lines start at column zero, and a literal backtick
 * needs a backslash, as in the efficiency formula. Figures recur across entries, so change them
 * together: Army Expansion's four levels on top of one starting army give the five armies that the
 * Relentless Assault and Combat Training answers rely on. The readonly modifier blocks push or
 * reassignment of elements at compile time only; nothing is frozen at run time.
 */
export const recherches: readonly ArticleSavoir[] = [
  {
    id: 'forteresse-paliers-ce-quils-ouvrent',
    cat: 'recherches',
    sub: 'The Stronghold',
    q: 'What are Stronghold tiers for in Azizarudad?',
    a: `They **open up the next stretch of your development**: buildings and research. When everything seems locked at once, it's usually the tier that needs raising.

A tier wins no fights by itself, though. It gives you the right to build and research; the strength comes from what you do with that. So alternate: one tier, then the two or three upgrades it allows that you have a use for, then the next tier.

Tiers and research **start over every Reign**. Nothing says you have to fill everything in: a building that nothing requires can stay behind.

➡️ Open the research you have your eye on, read what it requires, and **follow the chain of requirements back** to today's build.`,
    tags: ['stronghold', 'tiers', 'requirements', 'reign', 'reset'],
  },
  {
    id: 'forteresse-tier-10-avant-fin-reign',
    cat: 'recherches',
    sub: 'The Stronghold',
    q: 'How do I reach Stronghold tier 10 before the Reign ends?',
    a: `By counting **backward**. The campaign asks for tier 10, a Reign lasts about eight weeks, and an unfinished tier doesn't carry over to the next.

Each week, work out which of these three is holding you back:
- **Time**: your stocks are full and the builds are long. Run them back to back.
- **Resources**: your builders are waiting. Take tiles of the one you lack.
- **A requirement**: start it while the previous tier is being built.

Check too that your Warehouse can hold the asking price, and don't estimate the last tiers from how long the first ones took.

➡️ Ask an ally who's further along for **the build times they see**, add them up, and leave several days to spare.`,
    tags: ['stronghold', 'tier 10', 'campaign', 'planning', 'reign'],
  },
  {
    id: 'forteresse-batisseurs-files-de-construction',
    cat: 'recherches',
    sub: 'The Stronghold',
    q: 'How do builders work, and how do I keep them busy?',
    a: `Each builder is a **construction queue**: it runs one job at a time, in parallel with the others. Time it spends waiting is gone for good.

Give them roles. One follows the **Stronghold's path**, tiers and requirements. The other takes the rest, production and storage, without using up the first one's resources.

Then fit the build times to your day:
- **while you're playing**, chain the short jobs;
- **before sleep or work**, start the longest.

A twenty-minute job started at bedtime is a night lost. A Korvane timer can tell you when the others finish.

➡️ Before you leave the game, **plan the next build and its price**, not just the one you're starting.`,
    tags: ['stronghold', 'builders', 'construction', 'queues', 'timer'],
  },
  {
    id: 'forteresse-troisieme-batisseur-utile',
    cat: 'recherches',
    sub: 'The Stronghold',
    q: 'Is the permanent third builder worth its price in Azizarudad?',
    a: `**Only if builders are what's holding you back.** It adds a construction queue; it doesn't shorten any job or supply any resources.

Watch yourself for three days:
- **Every queue is running and your stocks are overflowing**: you'll get use out of it.
- **A queue often waits for lack of wood or stone**: you'd be paying for one more idle hand.

Its strong point is that it's **permanent**, while the Stronghold has to be rebuilt every Reign. The more seasons you plan to play, the more it does. It also helps people who seldom log in, by starting one more job per visit.

➡️ Read the price and terms in the shop, and treat it as a **convenience buy**: it doesn't make any dragon stronger.`,
    tags: ['stronghold', 'third builder', 'shop', 'permanent', 'builders'],
  },
  {
    id: 'forteresse-construire-plus-vite',
    cat: 'recherches',
    sub: 'The Stronghold',
    q: 'How do I build and upgrade my Stronghold faster?',
    a: `Cut the **dead time** first: a build that starts three hours late loses more than a small bonus will give back.

Then add what really shortens things:
- **The heirlooms** in the first cluster of Realm Expansion, which optimize the Stronghold's time and costs, every Reign.
- **The construction capital**, +5% speed for your faction: Casterly Rock in Reigns 1 and 2, Oldtown in Reign 3.
- **Tiles** of wood, stone and iron, so you're never waiting for resources.

If a Stronghold upgrade event is coming, read what it counts and time a big build for it, without stopping for days on its account.

➡️ **Save up for the next tier while this one is being built.**`,
    tags: ['stronghold', 'construction', 'speed', 'heirlooms', 'capital'],
  },
  {
    id: 'tactiques-extension-armee-slots',
    cat: 'recherches',
    sub: 'War Tactics tree',
    q: 'Should I start the War Tactics tree with Army Expansion?',
    a: `**Yes.** It's the tree's first node, and the only one that gives you **a whole army** per level where the others add a bonus. It has four levels, to reach five armies.

Its first level doubles the number of tiles you can attack at once. The later ones add proportionally less, especially as you fill them with ever more modest dragons. So the last can wait until after some good combat research.

Don't confuse it with two nodes that sound related:
- **Dragon Army** enlarges the armies you already have.
- **Commander's Seat** opens a commander slot, for season 4.

➡️ Take the first levels **as soon as they're available**, and the last ones when you have dragons waiting on the bench.`,
    tags: ['war tactics', 'army expansion', 'slots', 'armies', 'first research'],
  },
  {
    id: 'tactiques-degats-par-type-de-troupe',
    cat: 'recherches',
    sub: 'War Tactics tree',
    q: 'How good is troop damage research (cavalry/archers/pikemen/shields)?',
    a: `**Not much at first, a lot by the end.** Each troop has its damage node, in two stages: five levels for I, in the tree's third row, then ten for II, in the seventh.

A single level barely shows in a report. It's their sum that ends up making troop research an army's biggest lever, against players and tiles alike.

The bonus follows the **troop**, not the dragon. Archer Damage I helps all your archer armies, and stops helping the one you switch to cavalry. Siege has a node of its own.

Don't be tempted by all four nodes in a row just because they're open.

➡️ **Finish stage I for your main troop**, then head for its stage II.`,
    tags: ['war tactics', 'damage', 'troop type', 'early game', 'troop research'],
  },
  {
    id: 'tactiques-defense-par-type-de-troupe',
    cat: 'recherches',
    sub: 'War Tactics tree',
    q: "Is a troop's defense research as good as its damage research?",
    a: `It solves a different problem. Damage lets you **win** a fight; defense lets you **fight it again**, by reducing what your soldiers take.

It comes later in the tree: five levels in the fifth row, ten more in the ninth. Your last report tells you how urgent it is:
- **You win, but the Barracks can't keep up** → defense.
- **You end in a stalemate with plenty of troops** → damage.
- **You lose narrowly** → both help, so take the cheaper level.

In a long fight, it adds damage in its own way: the soldiers it spares are still hitting next round.

➡️ Raise it on **the same troop as your damage**, so you have one complete army rather than two halves.`,
    tags: ['war tactics', 'defense', 'damage taken', 'troop type', 'losses'],
  },
  {
    id: 'tactiques-assaut-impitoyable-pve',
    cat: 'recherches',
    sub: 'War Tactics tree',
    q: 'What is the Relentless Assault research for in Azizarudad?',
    a: `Hitting **the game's own enemies** (PvE) harder, whatever your troop and your dragons' breeds. It's available from the tree's second row and has fifteen levels.

That's what makes it so handy early in a Reign. You're fighting almost nothing but tile defenders, all five of your armies benefit together, and you don't need to have picked your troop yet. Beating the next tile level sooner then speeds up your whole economy.

⚠️ It does **nothing against a player**. An army that crushes tiles thanks to it may disappoint in its first real battle.

➡️ Push it as long as tiles are stopping you, and **switch to troop research** as war gets close.`,
    tags: ['war tactics', 'relentless assault', 'pve', 'damage', 'farming'],
  },
  {
    id: 'tactiques-defense-robuste-pve',
    cat: 'recherches',
    sub: 'War Tactics tree',
    q: 'Does Robust Defense protect my Stronghold from other players?',
    a: `**No**, despite the name. Robust Defense reduces the damage you take from **the game's own enemies** (PvE). It's farming research, not a wall against raiders.

Think of it as a saving. Every soldier it spares on a tile is one you don't have to pay or wait for, and your army gets through more targets before heading home. The more you attack, the better its fifteen levels pay off.

Against players, look elsewhere:
- **your troop's defense**, in the same tree;
- **breed defense**, in Dragon Care;
- **the Warehouse**, for your stocks.

➡️ If you win your tile fights but are **always short of troops**, put it ahead of Relentless Assault.`,
    tags: ['war tactics', 'robust defense', 'pve', 'damage taken', 'losses'],
  },
  {
    id: 'tactiques-precision-de-siege',
    cat: 'recherches',
    sub: 'War Tactics tree',
    q: 'When should I raise the Siege Accuracy research?',
    a: `When your alliance starts **attacking structures**, or if the campaign asks you for siege damage. Its fifteen levels raise the damage you do to points of interest and seats of power.

It multiplies a very uneven base: **6** per siege soldier, **2** per soldier of any other type. So the same level of research pays three times as much to whoever brings the right troop. Forming a real siege army comes first.

It doesn't help you beat the defenders. If your assaults fail before they dent the durability, the problem lies elsewhere.

It's a good specialty for a modest account, because dragon level doesn't count against a wall.

➡️ Ask your alliance for **the date of the next assault**, and start the research a few days before.`,
    tags: ['war tactics', 'siege', 'durability', 'structures', 'alliance'],
  },
  {
    id: 'tactiques-entrainement-au-combat-xp',
    cat: 'recherches',
    sub: 'War Tactics tree',
    q: 'Does the Combat Training research level my dragons faster?',
    a: `Yes: its ten levels raise the **XP your dragons earn by fighting**. It has nothing to do with training troops, and its description doesn't mention meat.

Its value depends on how much you still have to earn:
- **Early in the Reign**, with fifteen dragons to level, it helps on every outing.
- **When your first army is waiting at the campaign's cap**, it only helps the others.
- **In the last days**, it comes too late.

It rewards activity, too. A player who starts two fights a day will get little from it; one who keeps five armies going, a lot.

➡️ If your dragons are **under the cap** and you play often, take it as soon as the fourth row opens.`,
    tags: ['war tactics', 'dragon xp', 'reign level', 'combat training', 'leveling'],
  },
  {
    id: 'tactiques-autres-noeuds-demarche-reposition',
    cat: 'recherches',
    sub: 'War Tactics tree',
    q: 'What are Quick March and Quick Repositioning for?',
    a: `**Arriving on time.** Neither changes a fight, and they don't serve the same trips:
- **Quick March** speeds up all your armies. It helps every day, from the second row on.
- **Quick Repositioning** gets your reinforcements to a garrison faster.

Two more nodes round out the logistics. **Rapid Reinforcement** adds up to 20% speed to reinforcements, and **Ruins Reinforcements** one garrison per level in ruins.

March speed mostly pays if you send your armies out again as soon as they're back. If yours sit at home for hours, a few minutes saved won't change a thing.

➡️ Take Quick March for yourself, and the other three **if your alliance counts on you for defense**.`,
    tags: ['war tactics', 'quick march', 'reinforcements', 'garrison', 'ruins'],
  },
  {
    id: 'soins-dragon-contenu-de-larbre',
    cat: 'recherches',
    sub: 'Dragon Care tree',
    q: "What's in the Dragon Care research tree in Azizarudad?",
    a: `Everything that **strengthens the dragons themselves**. Despite the name, you won't find any healing there: none of its nodes gives troops back.

Its ten rows alternate between three families:
- **Dragon Army**, in four stages: more troops per dragon.
- **The four stats**, in two stages: for all your dragons.
- **Damage and defense by breed**, in two stages: for one breed at a time.

Its great merit is that it doesn't depend on the troop. You can go from archers to shields without losing anything you've put into it. Like the other two trees, it starts over every Reign.

➡️ As long as you're unsure of your main troop, **invest here**: the first two rows are sure to be useful.`,
    tags: ['dragon care', 'stats', 'breed', 'tree', 'research'],
  },
  {
    id: 'soins-dragon-puissance-sagesse-valyria',
    cat: 'recherches',
    sub: 'Dragon Care tree',
    q: 'Might of Valyria or Wisdom of Valyria: what does each give?',
    a: `**Might of Valyria** raises the **Strength** of all your dragons, **Wisdom of Valyria** their **Intelligence**. Each has five levels at stage I, then ten at stage II.

“All your dragons” doesn't mean they all benefit equally:
- **Strength** feeds physical damage and protects against nothing. It's mainly for your Warriors.
- **Intelligence** feeds fire and cushions tactical damage. Even a dragon with no fire gets a little tougher from it.

Don't be fooled by the word “Might”: it isn't an all-round bonus. With Caraxes and Crimson as your attackers, it's Wisdom that raises your damage.

➡️ Open a report, find **the dragon that deals the most**, and take the research for its damage type.`,
    tags: ['dragon care', 'strength', 'intelligence', 'stats', 'valyria'],
  },
  {
    id: 'soins-dragon-instinct-premiere-flamme',
    cat: 'recherches',
    sub: 'Dragon Care tree',
    q: "What do Conqueror's Instinct and First Flame give me?",
    a: `Two stats that **protect you as much as they help you hit**, for all your dragons. You'll find them in the second row, then in the seventh for stage II.

Each does double duty:
- **Conqueror's Instinct** → Instinct, which cushions physical damage and boosts your tactical damage.
- **First Flame** → Initiative, which cushions fire and lets you act earlier.

The second one's name is misleading: **it doesn't raise your fire damage**. It defends you against other people's.

This is research you choose by looking at your opponents. Reread your last three defeats and note who hurt you most.

➡️ Beaten by Warriors, raise **Instinct**; beaten by Hunters, raise **Initiative**.`,
    tags: ['dragon care', 'instinct', 'initiative', 'stats', 'defense'],
  },
  {
    id: 'soins-dragon-quelle-stat-en-premier',
    cat: 'recherches',
    sub: 'Dragon Care tree',
    q: 'Which stat should I research first for my roster of dragons?',
    a: `The **attack stat of your first army**. Count the dragons that really deal its damage, not your whole collection.

Three examples:
- **Vhagar, Venator and Malachite**: two physical hitters → Strength.
- **Syrax, Caraxes and Crimson**: two fire dealers → Intelligence.
- **Kalspire, Malachite and Velar**: tactical damage → Instinct.

Does your army mix all three types? Start with Instinct or Intelligence, which also work on defense. Initiative is a good second pick for everyone, since every dragon gains from acting early.

Stage I only has five levels per stat, so a mistake at that point is easy to make up for.

➡️ **Save your real decision for stage II**, twice as long, once your trio is settled.`,
    tags: ['dragon care', 'stats', 'roster', 'priority', 'attack stat'],
  },
  {
    id: 'soins-dragon-armee-du-dragon-capacite',
    cat: 'recherches',
    sub: 'Dragon Care tree',
    q: 'Is the Dragon Army research worth raising?',
    a: `Yes, it's one of the safest: it raises the **troops each dragon carries**, whatever the breed, troop or opponent.

It comes up four times in the tree, with five levels each time. Stages I to IV list **+250, +500, +1,000 and +250** troops: the third is the big one, and the fourth isn't the sequel you'd expect.

The gain is a number of soldiers, not a percentage. So it matters most on dragons that carry few: all of them early in the Reign, then those in your last armies. It also counts against structures, where troops alone set the damage.

⚠️ Empty capacity doesn't fight. **Start a batch of troops at the same time** as the research, to fill the extra room.`,
    tags: ['dragon care', 'dragon army', 'capacity', 'troops', 'siege'],
  },
  {
    id: 'soins-dragon-degats-par-race',
    cat: 'recherches',
    sub: 'Dragon Care tree',
    q: 'Which breed should get my Dragon Care damage research?',
    a: `The one that **deals the most damage** in your armies, which isn't always the one you have most of. There's a node for each breed: five levels in the fourth row, ten in the ninth.

A percentage bonus is only worth what it multiplies. If you field two support Sentinels around a Hunter that does nearly all the work, **Hunter Damage** wins, even at one dragon against two.

It's the breed that counts here, not the type of hit. Champion Damage serves Kalspire's tactical damage just as well as Tessarion's fire. And this bonus comes on top of your troop's.

➡️ Take a few reports from your two best armies, **add up the damage by breed**, and raise the one that comes out ahead.`,
    tags: ['dragon care', 'breed', 'damage', 'breed damage', 'priority'],
  },
  {
    id: 'soins-dragon-defense-par-race',
    cat: 'recherches',
    sub: 'Dragon Care tree',
    q: 'Should breed defense go to the same breed as my damage?',
    a: `**Not necessarily.** Damage goes to the one that hits, defense to **the one that gets hit**, and those are often two different dragons.

Look at where your losses fall:
- **On a taunter**, Vhagar or Vaeldra → Warrior Defense.
- **On your Center**, which all three enemies can target → its breed's defense.
- **On a healer that retreats too early** → the healer's, because the whole army suffers for it.

These nodes reduce damage taken whether it's physical, fire or tactical. They come late: stage I in the sixth row, stage II in the very last. So you'll have weeks of reports to choose by.

If your losses are spread evenly over three breeds, **your troop's defense** covers them all at once.`,
    tags: ['dragon care', 'breed', 'defense', 'damage taken', 'tank'],
  },
  {
    id: 'infrastructure-batiments-de-production',
    cat: 'recherches',
    sub: 'Infrastructure',
    q: 'Which production building gives which resource in Azizarudad?',
    a: `Each resource has its own, and the Infrastructure tree raises its **production per hour**:
- **Granary** → food.
- **Sawmill** → wood.
- **Quarry** → stone.
- **Foundry** → iron.

Each has fifteen levels, then fifteen more at stage II. Don't raise them all evenly: follow **the resource that's blocking your next upgrade**, and leave the one that's overflowing. Food, by the way, isn't your dragons' meat.

A level of production is an investment. Divide its price by the hourly gain shown, and you get roughly how many hours it takes to pay for itself.

➡️ If that's longer than **the time left in the Reign**, keep your resources and go take a tile instead.`,
    tags: ['infrastructure', 'production', 'resources', 'granary', 'sawmill'],
  },
  {
    id: 'infrastructure-entrepot-stockage-pillage',
    cat: 'recherches',
    sub: 'Infrastructure',
    q: 'When should I upgrade my Warehouse in Azizarudad?',
    a: `When your stock **hits the cap**, or starts drawing hungry looks. The Warehouse raises your storage capacity and protects resources from pillage.

Three signs that it's time:
- you find a resource **full when you wake up**;
- your next upgrade **costs more than you can store**;
- the front is getting closer and you're saving for a big build.

It produces nothing, so outside those cases its levels can wait. And don't assume that everything it holds is safe. Check in the game how much is actually protected.

➡️ Before a long absence, **turn your surplus into builds, research or troops**. What's already spent can't be pillaged.`,
    tags: ['infrastructure', 'warehouse', 'storehouse', 'storage', 'pillage'],
  },
  {
    id: 'infrastructure-recrutement-temps-et-cout',
    cat: 'recherches',
    sub: 'Infrastructure',
    q: 'Quick Recruitment or Banneret Bargaining: which comes first?',
    a: `Whichever removes **your** bottleneck. **Quick Recruitment** cuts troop training time, **Banneret Bargaining** its cost. They have fifteen levels each.

Look at your Barracks on a day of fighting:
- **It runs nonstop and you have resources in stock** → time.
- **It stops for lack of resources** → cost.
- **It stops because the reserve is full** → neither; you need Barracks I.

Careful: training faster also means spending faster. If your economy is already stretched, the first will only move the problem.

This research pays off on the troops you train after it, not on yesterday's.

➡️ Raise them **in the lull before the war**, when you don't feel the need yet.`,
    tags: ['infrastructure', 'recruitment', 'cost', 'troops', 'barracks'],
  },
  {
    id: 'priorite-selon-troupe-principale',
    cat: 'recherches',
    sub: 'What to research first',
    q: 'How do I pick the troop to focus my research on this Reign?',
    a: `Pick the one you'll be playing **six weeks from now**, when research really carries weight. That isn't always the one your first-day trio leads.

Ask yourself three questions:
1. Which troop are my **three highest-starred dragons** all green on?
2. Can I form a **second army** that's green on the same one?
3. Is the dragon I'm **about to get** green on it too?

Two or three matching answers are enough. Then follow its column: damage I, defense I, damage II, defense II, taking only the requirements elsewhere.

If a legendary for another troop hatches late in the season, resist the urge to start all over. **The reset will give you that switch for free.**`,
    tags: ['priority', 'troop type', 'war tactics', 'affinity', 'main troop'],
  },
  {
    id: 'priorite-selon-race-dominante',
    cat: 'recherches',
    sub: 'What to research first',
    q: 'Is it better to research for my troop or for my main dragon breed?',
    a: `Take the node that **covers the most of your attackers**. Troop research helps all three dragons in an army; breed research helps that breed's members in every army.

Two accounts, two answers:
- **Two shield armies of mixed breeds**: the troop reaches six dragons, so it goes first.
- **Three different troops, each carried by a Warrior**: the breed reaches all three of your hitters at once.

The best case is when the two overlap, like Vhagar and Venator on shields: every node strengthens the same dragons.

If the coverage is equal, just compare the gain and price shown for the next level.

➡️ Write down **one troop and one breed** for this Reign, and only fund the rest after them.`,
    tags: ['priority', 'breed', 'formation', 'troop type', 'research'],
  },
  {
    id: 'priorite-ce-qui-bat-la-recherche',
    cat: 'recherches',
    sub: 'What to research first',
    q: 'What counts for more than research early in a Reign?',
    a: `Almost everything to do with **your dragons and how you line them up**. In the first days, nobody has more than a few levels of research: the difference comes from elsewhere.

What already carries its full weight:
- **green affinity**, +20% stats with no waiting;
- **stars and habits**, kept from the previous Reign;
- **the Center's aura**, then its vanguard ability at level 16;
- **levels**, which come fast at first;
- **the right counter**, ±7%, on small tiles whose troop you can see.

That's no reason to leave the trees idle: the lead you have in week six is built from week one.

➡️ If a tile is holding out today, **rework your army before you wait on research**.`,
    tags: ['priority', 'early game', 'affinity', 'aura', 'reign'],
  },
  {
    id: 'priorite-ordre-de-recherche-debut-reign',
    cat: 'recherches',
    sub: 'What to research first',
    q: 'In what order should I research at the start of a Reign in Azizarudad?',
    a: `First whatever **makes everything else grow**, then whatever specializes. Here's a sensible order, to follow as the rows open:

1. **Army Expansion**, for a second and then a third team.
2. **Dragon Army I**, which makes them all bigger.
3. **Production** of the resource you're short of.
4. **Relentless Assault** and **Robust Defense**, for tiles.
5. **Your attacker's stat**, then **Combat Training**.
6. **Your troop's damage**, before the first wars.

No need to finish one line before starting the next: take the cheap levels of each, then go around again.

➡️ A **campaign objective** always comes ahead of this list, because the campaign raises your level cap.`,
    tags: ['priority', 'research order', 'reign start', 'early game', 'plan'],
  },
  {
    id: 'efficiency-formule-rendement-decroissant',
    cat: 'recherches',
    sub: 'Efficiency',
    q: 'How does Efficiency reduce costs and times?',
    a: `It **divides** them rather than taking a share off. So an efficiency bonus doesn't read like a percentage discount. The principle:

\`base cost or time ÷ a factor that grows with efficiency\`

That leads to **diminishing returns**. Each point you add works on a total that's already reduced, and saves you a little less than the one before. So don't expect to make training free or instant by stacking it.

The first levels of such an upgrade are therefore the best value, and the last ones call for some math.

➡️ Note the price and time of the same batch of troops **before and after one level**. Once the saving won't pay for the upgrade by the end of the Reign, stop.`,
    tags: ['efficiency', 'cost', 'time', 'formula', 'diminishing returns'],
  },
];
