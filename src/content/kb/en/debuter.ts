/*
 * Supplies the English beginner section of a knowledge base for a mobile strategy game, as static
 * data with no logic. Each entry pairs a player's question with a Markdown-style answer, plus an
 * id, a category, a subsection heading and tags. Entries sharing a heading sit next to each other,
 * running from what the game is, through first steps, screens and mistakes, to basic concepts. The
 * article type is imported for checking alone and is erased at compile time, so loading this
 * module pulls in nothing else at run time.
 */
import type { ArticleSavoir } from '../article';

/**
 * Game figures are written out by hand in several answers, so changing one means searching for the
 * rest: +20% for a green affinity, 7% for troop advantage, 15 relics to hatch, ten rounds, tier
 * 10. Some are derived: five armies of three dragons give the fifteen in the rarity answer.
 * Answers are template literals, so line breaks and blank lines reach the string as typed, and
 * indenting the text would add spaces that Markdown can read as structure. A literal backtick or
 * dollar-brace needs escaping. The readonly array rejects push or reassignment of elements at
 * compile time, but freezes nothing at run time.
 */
export const debuter: readonly ArticleSavoir[] = [
  {
    id: 'cest-quoi-azizarudad-principe-du-jeu',
    cat: 'debuter',
    sub: 'What the game is',
    q: 'What is Zave ru Vizuzur: Azizarudad, and what do you do in it?',
    a: `It's a **free mobile strategy game**, with optional purchases, set in Westeros. You raise armies led by **dragons** and conquer the map alongside other players.

It all comes down to a loop of three things:

1. **Build** your Stronghold, which produces your resources, trains your troops and opens up research.
2. **Grow** your dragons: levels, stars, habits.
3. **Attack** on the map, which pays for more building and more growing.

Fights are automatic. Your reflexes don't matter: everything is decided before the march, when you pick three dragons, their positions and their troop. A player who prepares their armies well gets far more out of the same collection.

On your first day, don't try to understand everything: **follow the campaign and join an active alliance**.`,
    tags: ['azizarudad', 'strategy', 'westeros', 'free to play', 'beginner'],
  },
  {
    id: 'saison-reign-cycle-8-semaines',
    cat: 'debuter',
    sub: 'What the game is',
    q: 'How do seasons, the Reigns of about eight weeks, work?',
    a: `The game runs in **Reigns** of **about eight weeks**. Each has its own map, its own campaign and its own war between factions. When it ends, part of your progress resets and a new Reign begins.

You don't start over empty-handed, though. Your Stronghold, research and dragon levels have to be redone, but **you keep your dragons, their stars and their habits**. So you go into every season better armed than the last.

The calendar depends on your server: a new one starts at Reign 1, even if others are already on their third. That's why advice you read elsewhere may mention a dragon or a faction you don't have yet.

Ask your alliance today **how many days are left**. If you've come in late, treat this Reign as practice and look after whatever will follow you into the next.`,
    tags: ['reign', 'season', '8 weeks', 'campaign', 'reset'],
  },
  {
    id: 'razu-ve-dizan-dragon-gratuit-vuzo',
    cat: 'debuter',
    sub: 'What the game is',
    q: 'Is there a free dragon tied to Razu ve Dizan?',
    a: `Yes: **Vaeldra**, an **Epic** dragon, is the reward for linking a **Vuzo Max** account to the game. The offer goes with the series “Razu ve Dizan”.

For a beginner, that's a real gift. Any given epic only drops from chests now and then, and you need 15 of its relics to hatch it. Here you know who you're getting: a **Warrior** that draws the blows and is at home leading **pikemen**.

Before you go ahead:

- read the offer's terms in the game, as only those count;
- link from inside the game, never through a link a stranger sent you;
- then check that the reward has arrived.

No Vuzo Max account? You're not locked out: **Vaeldra's relics also drop from the hatchery's chests**. This dragon is a nice head start, not a must.`,
    tags: ['vaeldra', 'vuzo max', 'razu ve dizan', 'free', 'epic dragon'],
  },
  {
    id: 'faction-alliance-grande-maison-differences',
    cat: 'debuter',
    sub: 'What the game is',
    q: "Faction, alliance, Great House: what's the difference?",
    a: `Your **faction** is your side for one Reign; your **alliance** is your team, and it stays with you from one Reign to the next.

The three words you'll run into:

- **The faction** is everyone on the same side of the war. It gives no bonus by itself: the capitals it holds do.
- **The alliance** is the group you talk and attack with every day.
- **The Great House** is neither of these. Read its description in the game when you come across it, and don't mistake it for your side.

When you pick your faction, the game also offers the **Mercenary** option: you get a one-time bonus of gold, and your faction is drawn at random. Tempting if you're on your own, risky if friends are waiting for you on a particular side.

The rule: **choose who you play with first**, and the color second.`,
    tags: ['faction', 'alliance', 'great house', 'mercenary', 'side'],
  },
  {
    id: 'premiers-pas-ordre-des-actions',
    cat: 'debuter',
    sub: 'Getting started',
    q: 'I just installed Azizarudad: what do I do first?',
    a: `**Follow the campaign, and leave nothing idle.** Its stages raise your dragons' level cap, and everything else hangs on that.

In order, for your first few days:

1. **Keep your builders busy**: the Stronghold first, then whatever it requires.
2. **Join an alliance** where questions get answered.
3. **Open your free chest** at the hatchery, and come back every day.
4. **Build one good army**: three dragons green on the same troop, filled to the top.
5. **Take easy tiles**, for resources and experience.
6. **Research Army Expansion** as soon as you can field a second team.

What can wait: spending your gold, Breedmarks and Cores. You don't know yet which dragons you'll be playing in a month, and those take a long time to earn back.

Before you close the game, make it a routine: **a build, some research and a batch of troops under way**.`,
    tags: ['first steps', 'beginner', 'priority', 'campaign', 'alliance'],
  },
  {
    id: 'comprendre-ecran-forteresse-stronghold',
    cat: 'debuter',
    sub: 'Getting started',
    q: "What should I look at on my Stronghold's main screen?",
    a: `Look at your **tier** first, then at **whatever is sitting idle**. The Stronghold is the engine of your Reign: every hour it sits idle is an hour you won't get back.

Your tour comes down to four stops:

- **The tier**: it opens the next buildings and research. The campaign asks for tier 10 before the season ends.
- **The builders**: each runs one job. An idle builder means you're falling behind.
- **Production**: the Granary, Sawmill, Quarry and Foundry give food, wood, stone and iron. If a stock hits its cap, spend it.
- **Research**: three trees, for your economy, your armies and your dragons.

Then open the upgrade to the next tier, even if you can't afford it. It tells you what you're short of, and so which resource to go after on the map. **That shortfall is your plan for the day.**`,
    tags: ['stronghold', 'builders', 'tier 10', 'production', 'buildings'],
  },
  {
    id: 'cest-quoi-la-fosse-a-dragon-ecloserie',
    cat: 'debuter',
    sub: 'Getting started',
    q: 'What are the Dragon Pit and the hatchery for?',
    a: `That's where your collection is born and grows: you **open chests**, **hatch** your dragons and add **stars** to them.

It all runs on relics, and each dragon has its own:

1. A **hatchery chest** opens with keys or gold and gives three rewards.
2. With **15 relics** of the same dragon, you hatch it.
3. The ones after that raise its **Star Rank**, at a steeper price each time.

So a duplicate isn't a wasted pull: it's a piece of the next star. And unlike your Stronghold, your dragons and their stars carry over from season to season.

Don't be surprised to see mostly rare dragons at first: in this chest only the middle reward can be legendary, one time in ten. **One opening a day is free**: make it the first thing you do when you log in.`,
    tags: ['dragon pit', 'hatchery', 'relics', 'chests', 'star rank'],
  },
  {
    id: 'recruter-des-troupes-a-la-caserne',
    cat: 'debuter',
    sub: 'Getting started',
    q: 'How do I recruit troops, and how many do I need early on?',
    a: `Troops are trained at the **Barracks**, for resources and time. Plan on enough to **fill your dragons, then fill them again** after a costly fight.

Four types are for fighting: cavalry, archers, pikemen and shields. The fifth, siege, is for knocking down structures. Early on, think mostly about the one your best army uses.

Three Infrastructure upgrades make life easier:

- **Barracks** enlarges your reserve;
- **Quick Recruitment** shortens training;
- **Banneret Bargaining** makes it cheaper.

Check the price before you confirm a big batch: if it eats what you'd set aside for your next Stronghold tier, cut it down. And start long training runs before bed.

The cheapest soldier is still **the one you didn't lose** to a target that was too strong.`,
    tags: ['troops', 'barracks', 'training', 'recruitment', 'cost'],
  },
  {
    id: 'deux-progressions-dragon-niveau-etoiles',
    cat: 'debuter',
    sub: 'Getting started',
    q: 'Why does my dragon have both a level and stars?',
    a: `Because it moves along **two separate tracks**: one for the current season, the other for good.

Here's how to tell them apart:

- **Its level** (Reign Level) goes up with experience from fights, or with **meat**. The campaign caps it, and it drops back to 1 next Reign.
- **Its stars** (Star Rank) go up with that dragon's **relics**. They unlock its habits and never go down.

Both make it stronger and let it carry more troops, but neither stands in for the other: a hundred fights won't earn a star, and a star won't earn a level.

In your first days, it's the level that moves fast. So keep fighting with the same three dragons, and let the stars come as the chests bring them. **Levels are daily work; stars are collected.**`,
    tags: ['level', 'stars', 'reign level', 'star rank', 'meat'],
  },
  {
    id: 'premiere-attaque-sur-la-carte',
    cat: 'debuter',
    sub: 'Getting started',
    q: 'How do I pull off my very first attack on the map?',
    a: `Pick a **low-level tile close to home** and set out with a full army. The aim is to win while losing next to nothing.

Step by step:

1. **Look at the target**: its level, its defenders. Below level 10, you can see their troop type.
2. **Place three dragons**, with the best aura in the Center.
3. **Then choose the troop**, the one that turns the most of them green.
4. **Fill every dragon** to the top.
5. **Start the march**: the fight plays itself out, in ten rounds at most.

Target still standing? Your attack wasn't wasted: **a defender doesn't get its troops back** between assaults, and the next wave picks up where you left off.

Then read the report. Light losses: try the next level up. Heavy ones: stay at this level while your dragons grow.`,
    tags: ['attack', 'map', 'tile', 'waves', 'first fight'],
  },
  {
    id: 'comprendre-chiffre-de-puissance',
    cat: 'debuter',
    sub: 'Reading the screens',
    q: 'What does the power figure 🔥 shown everywhere mean?',
    a: `Power 🔥 is a **summary of what you've developed**. It gives you a ballpark, not the winner of a fight.

What it doesn't tell you:

- whether your three dragons are **green** on the chosen troop, worth +20% stats each;
- whether the right dragon holds the **Center**;
- whether their abilities **help each other**, one lowering the stat the others attack;
- which troop is waiting **on the other side**.

So two armies with the same 🔥 can get very different results, and a support dragon often looks weaker than it is.

Use the figure to rule out a target that's plainly too big, or to track your progress from week to week. When the figures are close, **trust your battle reports instead**: troops destroyed on one side, troops kept on the other.`,
    tags: ['power', 'might', 'interface', 'comparison', 'synergy'],
  },
  {
    id: 'comprendre-la-fiche-dun-dragon',
    cat: 'debuter',
    sub: 'Reading the screens',
    q: "How do I read a dragon's card without drowning in numbers?",
    a: `Start with what the dragon **does**, and save the big numbers for last. They catch the eye, but they'll change with every level.

A good reading order:

1. **Its breed**: Warrior, Hunter, Sentinel or Champion. That hints at its role.
2. **Its affinities**: the green troops tell you who it can team up with.
3. **Its Command**, its active ability: what kind of damage, in which rounds, on whom?
4. **Its four stats**: Strength, Instinct, Intelligence, Initiative.
5. **Its troop capacity**: how many soldiers it takes along.
6. **Its power** 🔥, which is only a summary.

To compare two dragons, check their levels and stars first: a level 1 newcomer will always look dull next to your veteran.

You've read a card properly when you can finish this sentence: **“it's for this job, with that troop”**.`,
    tags: ['dragon card', 'troop capacity', 'stats', 'command', 'interface'],
  },
  {
    id: 'comprendre-les-quatre-stats-dragon',
    cat: 'debuter',
    sub: 'Reading the screens',
    q: 'What do Strength, Instinct, Intelligence and Initiative do?',
    a: `They govern the **three damage types**. For each, one of the attacker's stats goes up against one of the target's.

Stat by stat:

- **Strength** → raises your physical damage 🩸.
- **Instinct** → raises your tactical damage and protects you from physical.
- **Intelligence** → raises your fire damage and protects you from tactical.
- **Initiative** → protects you from fire and decides who acts first.

Notice that there's no single “defense” stat. A dragon can shrug off physical blows and still melt under fire: how tough it is depends on who's hitting it.

No need to memorize all this today. Read your best attacker's Command, find the word physical, tactical or fire, and **just remember the stat that goes with it**. That's the one to research first.`,
    tags: ['strength', 'instinct', 'intelligence', 'initiative', 'stats'],
  },
  {
    id: 'comprendre-couleurs-affinite-troupe',
    cat: 'debuter',
    sub: 'Reading the screens',
    q: "What do the green and red next to my dragon's troops mean?",
    a: `Those colors show its **affinity**: how well that dragon leads that type of troop.

There are three cases:

- 🟢 **Green**: +20% to its stats.
- ⚪ **Neutral**: no bonus, no penalty.
- 🔴 **Red**: −20%. For now this only applies to siege, on some dragons.

Caraxes, for instance, is green with pikemen and cavalry. Give it archers and it still fights, just without its bonus.

Don't confuse this with **troop advantage**, which compares your troop with the enemy's and is worth 7% one way or the other. Affinity is between your dragon and your own soldiers: you know it before you leave, and it holds against any opponent.

One glance before each march is enough: **aim for three green dragons**.`,
    tags: ['affinity', 'green', 'red', 'troop type', 'colors'],
  },
  {
    id: 'comprendre-positions-centre-et-flancs',
    cat: 'debuter',
    sub: 'Reading the screens',
    q: 'Left flank, Center, right flank: what do positions change?',
    a: `Position decides **who your dragon can hit** and **what it does for the others**. The Center is the seat that matters most.

What each one does:

- **The Center** spreads its aura to the whole army and can target all three enemy lanes.
- **A flank** hits straight ahead first, then the enemy Center, never the far flank.

The game also calls the Center the **vanguard**: it isn't a fourth seat. From **level 16**, the dragon standing there also switches on its vanguard ability. On a flank, that ability does nothing.

The Center is also within reach of all three enemies. A dragon lagging far behind the other two may suffer there, however good its aura.

When you form an army, **place the Center first**, then ask yourself who gets the most out of it.`,
    tags: ['center', 'flank', 'vanguard', 'aura', 'placement'],
  },
  {
    id: 'comprendre-ecran-creation-armee',
    cat: 'debuter',
    sub: 'Reading the screens',
    q: 'In what order should I fill in the army screen in Azizarudad?',
    a: `**Dragons first, troop second.** The affinity colors depend on the dragons you've placed: without them, you're choosing blind.

The method is always the same:

1. **Place three dragons**: one in the Center, one on each flank.
2. **Go through the troops** and watch the colors. One troop serves the whole army.
3. **Keep the one with the most green.** If a dragon stays neutral, look for a replacement of similar strength.
4. **Fill up the troops** of all three dragons.
5. **Do it again** for the next slot, up to five armies once the research is done.

A dragon can only serve in one army, so build the best one first.

⚠️ The troop can only be changed at the Stronghold or in a garrison. Once the army is on the road it's too late: **check the screen again before you leave**.`,
    tags: ['army', 'lineup', 'interface', 'troop type', 'slots'],
  },
  {
    id: 'erreur-debutant-investir-dans-le-jetable',
    cat: 'debuter',
    sub: 'Beginner mistakes to avoid',
    q: "Why shouldn't I pour everything into what gets wiped?",
    a: `Because a Reign lasts about eight weeks, and **your Stronghold, research and levels go with it**. Gold turned into resources to raise them leaves you nothing for next season.

That doesn't mean you should neglect them: without them you won't win a fight. It's all about which currency you use:

- **Wood, stone, iron, food and meat** will be wiped anyway. Spend them with no regrets.
- **Gold** opens chests, which means relics and stars that stay. Think twice before you turn it into resources.
- **Breedmarks and Cores** become permanent habits. Save them for the dragons you'll keep.

The sensible exception: a small top-up that secures a campaign objective you're about to miss.

Before you spend anything scarce, ask yourself: **what will be left of it next Reign?**`,
    tags: ['beginner mistake', 'permanent', 'reset', 'invest', 'gold'],
  },
  {
    id: 'erreur-debutant-choisir-par-la-puissance',
    cat: 'debuter',
    sub: 'Beginner mistakes to avoid',
    q: 'Is it a mistake to field my three highest-power 🔥 dragons?',
    a: `Often, yes. Your three biggest 🔥 only make a good army if they **share a troop** and their abilities go together.

Take Vhagar, Caraxes and Syrax: three legendaries, yet no troop turns them all green. With pikemen, Vhagar loses its bonus; with archers, Caraxes does. Depending on stars, a humbler dragon that is green may round out the pair better.

Sorting by **troop capacity** is the same trap: it tells you how many soldiers march, not what the dragon will do with them.

Sort this way instead:

1. Keep your best dragon.
2. List the ones that share a green with it.
3. From those, take the ones that help it: a heal, a buff, a weakened enemy.

Power only comes in afterward, to **break a tie between two candidates for the same job**. If in doubt, send both versions at tiles of the same level and compare losses.`,
    tags: ['beginner mistake', 'power', 'troop capacity', 'synergy', 'lineup'],
  },
  {
    id: 'erreur-debutant-une-troupe-par-dragon',
    cat: 'debuter',
    sub: 'Beginner mistakes to avoid',
    q: 'Can I give each dragon in my army its own favorite troop?',
    a: `No: **an army carries a single troop type**, the same for all three dragons. The green troops on a card are preferences, not soldiers the dragon brings along.

It's a costly misunderstanding. Picture Vaeldra (pikemen), Zivern (archers) and Velar (shields): each has a green, but whatever you pick, **two of the three fight without their +20%**. Nothing shows up red, so you never notice.

To sort it out:

1. Write your dragons down in four columns, one per combat troop. Some will go in two.
2. Find the column that holds the strongest three.
3. Make that your first army, then start again with those left.

Think of your collection **in troop families**. Each time one hatches, you'll know right away where it belongs.`,
    tags: ['beginner mistake', 'troop type', 'affinity', 'army', 'green'],
  },
  {
    id: 'erreur-debutant-slots-armee-vides',
    cat: 'debuter',
    sub: 'Beginner mistakes to avoid',
    q: 'Does it matter if I leave army slots empty or unused?',
    a: `Yes, as soon as you have the dragons and troops to fill them. **An empty slot takes no tiles and levels nobody.**

People often wait for “good dragons” before forming a second team. But three rares are enough to be useful:

- **taking the small tiles**, while your best army aims higher;
- **finishing off a damaged defender**, since it doesn't recover between attacks;
- **earning experience**, so they're ready the day the alliance calls.

The **Army Expansion** research opens the slots one at a time, up to five.

Just one limit: don't strip your first army to fill the others. It keeps your best dragons, your meat and first call on troops. The rest live on what's left, against targets their own size. **A modest army on the map beats a perfect one on paper.**`,
    tags: ['beginner mistake', 'slots', 'armies', 'army expansion', 'experience'],
  },
  {
    id: 'erreur-debutant-rater-palier-10',
    cat: 'debuter',
    sub: 'Beginner mistakes to avoid',
    q: 'What happens if my Stronghold lags until the season ends?',
    a: `You may miss **tier 10**, which the campaign asks for **before the Reign ends**. And there's no second chance: next season, the Stronghold starts from scratch.

It's a sneaky trap. Everything moves fast at first, you think you have plenty of time, and your resources go into troops. But a build takes time on top of its price: a big stockpile on the last evening won't do it.

So you don't get caught out:

1. Read in the campaign what depends on that tier.
2. Check the requirements and build time of your next tier now.
3. Set aside what it costs before you recruit.
4. Take stock every week: tiers left, days left.

⚠️ A war can swallow your stocks at the worst moment. **Aim to reach tier 10 early**, not on the last day.`,
    tags: ['beginner mistake', 'tier 10', 'stronghold', 'campaign', 'deadline'],
  },
  {
    id: 'notion-base-dragon-coeur-armee',
    cat: 'debuter',
    sub: 'Basics',
    q: 'Who really does the fighting: the dragon or its troops?',
    a: `Both, but not in the same way. **The dragon is the heart of the army; the troops are its fuel.**

Each brings something:

- **The dragon** brings the stats, the Command and the habits. It decides how you hit.
- **The troops** put weight behind its blows and soak up the enemy's. They melt away as the fight goes on.

So a dragon that has lost half its soldiers hits less hard, and one that has none left **retreats from the fight**. The best legendary won't last long if it sets out nearly empty.

It's also why losses snowball: the more you take early, the less you deal later.

After each outing, look at what each of the three dragons has left, not just the total. If one is nearly dry, **refill before you go for a serious target**.`,
    tags: ['basics', 'dragon', 'troops', 'army', 'capacity'],
  },
  {
    id: 'notion-base-cycle-des-troupes',
    cat: 'debuter',
    sub: 'Basics',
    q: 'Which troop beats which, and does it matter much?',
    a: `The four combat troops form a loop, each beating one other. The advantage is worth **+7% on every hit**, the disadvantage **−7%**.

The loop to learn:

- **cavalry** beats shields;
- **shields** beat archers;
- **archers** beat pikemen;
- **pikemen** beat cavalry.

**Siege** stands apart: weak against all four, it's made for wearing down tiles and buildings once their defenders are beaten.

This bonus tips a close fight; it won't overturn a big gap in levels or stars. It also counts for less than your dragons' green affinity, which gives them +20% stats.

While you're starting out, **stick with the troop your dragons are green on**, and use the loop by picking targets it beats.`,
    tags: ['basics', '+7%', 'troop advantage', 'counter', 'siege'],
  },
  {
    id: 'notion-base-quatre-races-de-dragons',
    cat: 'debuter',
    sub: 'Basics',
    q: 'Warrior, Hunter, Sentinel, Champion: what does breed tell me?',
    a: `A dragon's breed tells you its **job in the army**. It's the quickest way to size up one you've never seen.

The four jobs:

- **Warrior**: relies on Strength, hits with physical damage or draws the blows.
- **Hunter**: relies on Intelligence, burns and weakens the enemy.
- **Sentinel**: relies on Instinct, deals tactical damage, buffs or heals.
- **Champion**: an all-rounder that hampers the enemy and likes the Center.

Breed says nothing about troops: two Warriors can have completely different affinities. It does decide which **Breedmarks** its habits will need, and some research only helps one breed.

No breed is required in a trio. To begin with, just make sure you have **one dragon that hits hard and another that helps it**.`,
    tags: ['basics', 'breed', 'role', 'warrior', 'hunter'],
  },
  {
    id: 'notion-base-rarete-des-dragons',
    cat: 'debuter',
    sub: 'Basics',
    q: 'Rare, Epic, Legendary: should I always play the rarest?',
    a: `No. At equal development, a legendary usually comes out on top, but **your dragons are almost never equally developed**.

The three rarities, as a beginner meets them:

- **Rare**: its relics drop often, so its stars come early.
- **Epic**: slower to collect, and a good backbone for an army.
- **Legendary**: the strongest in the long run, and by far the slowest to star up.

A freshly hatched legendary has a single star and **no habits**: the first unlocks at two stars. A well-raised rare, at the right level and green on your troop, may do more for you for a while.

And five armies take fifteen dragons: your rares will have work for a long time.

When a legendary arrives, level it on easy targets, try it out, then **let the reports decide where it goes**.`,
    tags: ['basics', 'rarity', 'rare', 'epic', 'legendary'],
  },
  {
    id: 'notion-base-reset-vs-permanent',
    cat: 'debuter',
    sub: 'Basics',
    q: 'What do I lose when a season ends, and what do I keep?',
    a: `You lose what you **built** during the Reign, and you keep what you **collected**.

🔴 **Starts over**:

- your dragons' levels;
- your Stronghold tiers and your research;
- your House Level;
- your meat and your resources;
- your faction, which you pick again.

🟢 **Stays yours**:

- your dragons and your eggs;
- their stars (Star Rank);
- their habits;
- your heirlooms, whose bonuses switch back on as your House Level climbs again;
- your alliance.

For gold and unspent items, ask an ally who has been through a change of Reign before you start stockpiling.

Your first reset comes as a shock, but the whole server goes through it with you. **Everything on the green list is your head start for next season.**`,
    tags: ['basics', 'reset', 'permanent', 'season', 'heirlooms'],
  },
  {
    id: 'notion-base-deroulement-combat-automatique',
    cat: 'debuter',
    sub: 'Basics',
    q: 'What happens once my army reaches its target and fights?',
    a: `The fight plays out **by itself**, in **ten rounds at most**. You give no orders during the battle: your formation speaks for you.

In broad strokes:

1. The two armies face off, lane against lane, and **auras** take effect.
2. The dragons act in turn, highest **Initiative** first.
3. Each one attacks, and uses its **Command** when its round or its roll comes up.
4. Troops fall; a dragon with none left retreats.

It can end three ways: **victory** if the enemy has nobody left, **defeat** if you don't, and a **stalemate** if both sides are still standing after the tenth round. A stalemate brings no loot.

Open your first reports, even the wins. Seeing **who deals the damage and who loses troops** will teach you the game faster than any chart.`,
    tags: ['basics', 'combat', 'rounds', 'stalemate', 'initiative'],
  },
];
