/*
 * Supplies question-and-answer articles about lasting and per-Reign progress as plain data, with
 * no logic of its own. Each entry pairs a stable id and a category with a sub-topic, a question, a
 * formatted answer and search-style tags. Entries sharing a sub-topic sit next to each other,
 * running from stars, relics and habits through levels and heirlooms to upgrade priorities. The
 * type import exists only for checking and leaves no trace at runtime, while the array is
 * evaluated once when the module loads.
 */
import type { ArticleSavoir } from '../article';

/**
 * Figures recur across answers, so change them together. The Conqueror's chest gives 25%
 * legendary; split over the thirteen legendaries named in the gold Cores answer, that is 1.92%
 * each. The hatchery's one in ten over thirteen gives one in 130. Heirloom thresholds step by
 * eleven over nine clusters: 1 + 8 × 11 = 89 and 6 + 8 × 11 = 94. Answers are template literals,
 * so blank lines and list indentation are part of the text, and a literal backtick must be
 * escaped. The readonly type blocks push and index assignment at compile time only; nothing is
 * frozen at runtime.
 */
export const progression: readonly ArticleSavoir[] = [
  {
    id: 'comment-gagner-une-etoile',
    cat: 'progression',
    sub: 'Stars / Star Rank',
    q: 'How do I earn my dragon a star (Star Rank)?',
    a: `By giving it **its own relics**, and nothing else: fights, meat and another dragon's relics won't move its stars. Once you have enough, you can take it to the next rank.

The price climbs every time. For an epic, it takes 180 relics for the fourth star, 300 for the fifth and 500 for the sixth. So a dragon that used to rank up every week may seem to stall: it's the step that got taller.

Two checks before you confirm:
- **Is a Star Rank event** announced? Your upgrade might count toward it.
- **Is an important fight** coming before then? In that case, don't wait.

With no event in sight, don't let your relics sit idle: **a star only helps once it's on the dragon**.`,
    tags: ['star rank', 'stars', 'relics', 'cost', 'evolution'],
  },
  {
    id: 'ce-que-donne-une-etoile',
    cat: 'progression',
    sub: 'Stars / Star Rank',
    q: 'What does one more star do for my dragon?',
    a: `Always **stats and troops**, and sometimes a lot more. Not all stars are equal:
- **At every rank**: about +20% of base stats, and a larger troop capacity.
- **At 2★, 4★, 6★, 8★ and 10★**: a new habit.
- **At certain ranks**: a stronger Command. That's 6★ for Syrax, Kalspire or Moondancer, and 10★ for Crimson or Sheepstealer.

An odd rank makes the dragon beefier; an even rank can change how it plays. Going from 5★ to 6★ is often the biggest leap, since several dragons get all three gains at once.

After a star, go back to your army: **refill its troops**, and read the new habit in case it calls for a different seat.`,
    tags: ['star rank', 'stars', 'stats', 'habits', 'capacity'],
  },
  {
    id: 'gain-par-etoile-selon-rarete',
    cat: 'progression',
    sub: 'Stars / Star Rank',
    q: 'Does a star give a rare as much as it gives a legendary?',
    a: `**No.** The stat gain per star depends on rarity. The rule of thumb of about 20% applies to the dragon's **base stats**: the higher they are, the more a star is worth.

But frequency pulls the other way. In Reign 3, a hatchery chest gives relics of a specific dragon:
- 🔵 about one time in five, for a **rare**;
- 🟣 one time in thirty, for an **epic**;
- 🟡 one time in a hundred and thirty, for a **legendary**.

So a rare moves in small, frequent steps, and a legendary in big strides far apart. Counting stars isn't enough to compare two rarities.

To see whether your legendary has caught up with your rare, bring them **to the same level**, then compare their stats, troops and unlocked habits.`,
    tags: ['star rank', 'rarity', 'stats', 'legendary', 'epic'],
  },
  {
    id: 'star-rank-permanent-ou-reset',
    cat: 'progression',
    sub: 'Stars / Star Rank',
    q: 'Do I keep my stars from one Reign to the next?',
    a: `**Yes, all of them.** A dragon that ends the Reign at 6★ starts the next at 6★, with its three habits unlocked and its Command as that rank made it.

What fools people is that its numbers collapse on reset day. Its **level** is back to 1 and your research is gone; the stars haven't moved. Count them on its card if you're in doubt.

That's actually when they show the most. With the whole server at level 1, the dragon with more stars takes higher tiles sooner, and that lead feeds the rest of your season.

So it's **never too late in a Reign** to add a star. One added the day before the end will serve you as well as any other in every Reign to come.`,
    tags: ['star rank', 'permanent', 'reset', 'reign', 'stars'],
  },
  {
    id: 'quels-dragons-etoiler-en-premier',
    cat: 'progression',
    sub: 'Stars / Star Rank',
    q: 'Which dragons should I work on starring up first?',
    a: `The ones in your **first army that are nearing an even rank**. Since relics belong to one dragon, you don't share them out: all you choose is where your keys, gold and dust go.

Rank your candidates like this:
1. Your main attacker, if it's close to a habit or a stronger Command.
2. A legendary you play that still has only one star.
3. The dragon in your trio that always retreats first.

For each, note **how many relics it's missing**. A goal within reach comes before a dream hundreds of relics away, which you can pursue when a chest features that dragon.

The other dragons will get their stars from whatever drops by itself. **Never pay to star up a benched dragon.**`,
    tags: ['star rank', 'priority', 'stars', 'relics', 'invest'],
  },
  {
    id: 'sources-de-reliques-par-usage',
    cat: 'progression',
    sub: 'Relics',
    q: 'Where do I find the relics my dragons need?',
    a: `In chests, mostly. The right source depends on **what you're after**:
- **A bit of everything**: the hatchery chest, with keys, gold or the day's free opening.
- **Epics and legendaries**: the Conqueror's chest, which has keys of its own.
- **One specific dragon**: the event chest that features it, with dragonglass keys or gold.
- **The last few you're missing**: the market, if your dragon is on offer there.

At first, luck of the draw suits you, since you're missing nearly everything. The fuller your collection gets, the more often a random pull lands on a dragon you don't play.

Let your method change with it: **go wide in your first Reign, and targeted once your armies are settled**.`,
    tags: ['relics', 'chests', 'keys', 'market', 'hatchery'],
  },
  {
    id: 'reliques-avant-eclosion-patience',
    cat: 'progression',
    sub: 'Relics',
    q: "I pulled a legendary, so why can't I play it?",
    a: `Because you probably pulled **relics of that dragon**, not the whole dragon. It takes **15** to hatch it; short of that, it's only a promise in your collection.

Keep that in mind when you read a chest's odds. When a specific legendary shows up once in 110 openings on average, in Reign 1, that means “at least one shard”, not “a dragon ready to fight”. The big lots move you along much faster than ordinary pulls.

While you wait for it to hatch:
- **don't redirect your research** for it;
- **don't leave a seat empty** in an army;
- **watch who's featured** in the event chests.

If you already have the 15, go back to the hatchery. And have some meat ready: **it will need to catch up with the others**.`,
    tags: ['relics', 'hatching', '15 relics', 'shards', 'chests'],
  },
  {
    id: 'garantie-pity-coffres-130-250',
    cat: 'progression',
    sub: 'Relics',
    q: 'How does the chest guarantee (pity) work in Azizarudad?',
    a: `Each chest **counts your pulls** and owes you an **elite lot** at fixed intervals. The counter is shown above it:
- **Hatchery chest**: an epic lot every 130 pulls, a legendary one every 250.
- **Event chest**: the same thresholds, but the lots are those of its two featured dragons.
- **Conqueror's chest**: a double epic lot every 20, a double legendary lot every 50.

Outside events, the guarantee covers **rarity**, not the dragon of your choice. And a long run of bad luck doesn't make the next pull any better: only the counter moves.

⚠️ An event chest only stays a few days. Don't assume its counter will carry over: read its rules, and **make sure you can reach the threshold** before you go for it.`,
    tags: ['relics', 'pity', 'elite lot', 'guarantee', 'chests'],
  },
  {
    id: 'reliques-en-trop-poussiere',
    cat: 'progression',
    sub: 'Relics',
    q: "What happens to relics for a dragon that's already maxed?",
    a: `They turn into **shard dust**, a currency you spend at the **market**. So a pull on a finished dragon is still worth something.

This only applies to **maxed** dragons. The relics of a 7★ dragon you no longer play are still its own, on the way to its eighth star. So it's normal not to see any dust for a long time; it will probably come from your rares, whose relics drop most often.

When you have some, browse the whole market before you buy, and rank the offers:
1. whatever **completes** a permanent upgrade for your first army;
2. whatever brings you closer to one;
3. last, whatever you could earn on the map.

Don't open chests for the dust: **it's a consolation prize, not an income**.`,
    tags: ['relics', 'dust', 'shard dust', 'market', 'duplicates'],
  },
  {
    id: 'coffre-conquerant-est-il-rentable',
    cat: 'progression',
    sub: 'Relics',
    q: "Is the Conqueror's chest (premium) worth it?",
    a: `**For filling out your epics and legendaries, yes; for chasing one dragon, much less so.** It gives a single reward: 75% epic, 25% legendary.

Compared with the hatchery chest:
- a legendary comes up **one time in four**, against one in ten;
- its legendary guarantee arrives in **50 pulls** instead of 250, with a double lot;
- it gives **no rares**.

But that quarter is split among all the legendaries. In Reign 3, the one you're waiting for only shows up in 1.92% of openings, against 5% in an event chest that features it.

Use the keys you earn by playing. If you're offered more to buy, **count the legendaries you'd be happy to get**: if there's only one, wait for its event.`,
    tags: ['relics', "conqueror's chest", 'premium', 'legendary', 'pity'],
  },
  {
    id: 'viser-un-dragon-coffre-evenement',
    cat: 'progression',
    sub: 'Relics',
    q: 'How do I target the relics of one particular dragon?',
    a: `Wait until it's **featured in an event chest**. These chests change every week and feature one epic and one legendary, which come up **seven times as often** as the other dragons of their rarity in the middle reward.

On that reward, it works out to:
- 🟣 **12.5%** for the featured epic;
- 🟡 **5%** for the featured legendary, against less than 1% in the hatchery chest.

The guaranteed elite lots are theirs too, which no other chest promises. It's still luck: twenty openings without the legendary is nothing unusual.

There's no telling when your dragon's turn will come. Keep a list of **two or three names** that would suit you, and set your number of openings before you start.`,
    tags: ['relics', 'event', 'featured', 'dragonglass', 'chests'],
  },
  {
    id: 'cinq-habitudes-cinq-niveaux',
    cat: 'progression',
    sub: 'Habits',
    q: "How far can I take a dragon's habits?",
    a: `Up to **five habits at level 5**. That's a very long haul, and you don't need to finish it to win your fights.

What's open to you depends on rank:
- **2★ or 3★**: one habit.
- **4★ or 5★**: two.
- **6★ or 7★**: three.
- **8★ or 9★**: four.
- **10★**: all five.

They belong to the dragon and unlock in a set order. You'll sometimes see the same name elsewhere, *Enervate* on Crimson, Tashix and Jagadrix for instance, but each raises its own.

On a legendary, the first two will be the only ones for a long time. When you size up a dragon, **read the top of its list more carefully than the bottom**: those are the habits you'll be playing with.`,
    tags: ['habits', 'levels', 'stars', 'fifth habit', 'progression'],
  },
  {
    id: 'habitude-bloquee-que-manque-t-il',
    cat: 'progression',
    sub: 'Habits',
    q: "Why can't I upgrade this habit?",
    a: `Either it isn't **unlocked** yet, or you're short of one of the **two materials**. Unlocking and upgrading are separate steps, and they aren't paid for with the same thing.

Find what's blocking you:
1. **Rank.** The third habit waits for 6★, whatever you have in stock. Only relics will change that.
2. **Breedmarks.** A Hunter's are no use to a Warrior.
3. **Cores.** A gold Core doesn't stand in for a purple one.
4. **The maximum.** At level 5, it's finished.

The dragon's level isn't on the list: feeding it won't unlock any habit.

If rank is what's missing, turn to a habit the same dragon has already unlocked. **It will still be useful when the next one arrives.**`,
    tags: ['habits', 'unlock', 'breedmarks', 'cores', 'stars'],
  },
  {
    id: 'cout-niveau-habitude-materiaux',
    cat: 'progression',
    sub: 'Habits',
    q: 'What does a habit level cost in Azizarudad?',
    a: `Two materials at once, in the amounts shown on the habit:
- **Breedmarks** of the dragon's breed;
- **Cores** of its rarity:
  - 🔵 blue for a rare,
  - 🟣 purple for an epic,
  - 🟡 gold for a legendary.

So your dragons compete in two ways. Vhagar and Vaeldra, both Warriors, want the same Breedmarks. Vhagar and Syrax, both legendaries, want the same Cores. Syrax and Vaeldra never get in each other's way.

The trap is the upgrade that looks free: your pockets are full of blue Cores, you raise a rare, and the next day your legendary is short of those Breedmarks.

Before you confirm, **look at the material you have least of**, and who else is waiting for it.`,
    tags: ['habits', 'breedmarks', 'cores', 'cost', 'gold cores'],
  },
  {
    id: 'habitude-monter-au-niveau-5',
    cat: 'progression',
    sub: 'Habits',
    q: 'Is one habit at level 5 better than several halfway up?',
    a: `You decide that **step by step**. Effects don't all grow at the same rate between levels 1 and 5: there are two scales, and you need to read your habit's rather than assume steady growth.

For each possible step, work out \`gain shown ÷ Cores required\`, then compare like with like:
- **Two effects of the same kind**: take the better ratio.
- **A central effect and a minor one**: the first deserves its level 5, even at a higher price.
- **An effect that does nothing in your army**: its real gain is zero.

You often end up with one habit pushed all the way and the others partway there. **Don't try to even out the five numbers**: a tidy card won't win you one more fight.`,
    tags: ['habits', 'level 5', 'scaling', 'returns', 'cores'],
  },
  {
    id: 'quelle-habitude-monter-en-premier',
    cat: 'progression',
    sub: 'Habits',
    q: 'Which habit should I upgrade first on my dragon?',
    a: `The one that **helps it do its job in every fight**. Read the descriptions, not the names, then rank them in this order:
1. Whatever strengthens **its Command** or its attack stat, if it's your attacker.
2. Whatever helps **the whole army**, or weakens every enemy.
3. Whatever **keeps it alive**; move this to the top if it retreats too early.
4. Whatever depends on a **rare condition**: a certain enemy breed, a late round.

Check that your trio meets the conditions. A buff to fire allies is worth nothing between two Warriors, even on an excellent dragon.

Torn between two? The assistant in Korvane's composer estimates what one step of each habit brings in **your** army. Take it as a second opinion, after the game's card.`,
    tags: ['habits', 'priority', 'damage', 'support', 'cores'],
  },
  {
    id: 'habitude-de-set-faut-il-attendre',
    cat: 'progression',
    sub: 'Habits',
    q: 'Should I save my Cores for the set habit (⭐)?',
    a: `**Only if its star is in sight.** The set habit, marked ⭐, strengthens the dragon's Command; it's often the 5th, the one that waits for 10★.

Measure the distance before you start hoarding. An epic at 8★ still has **5,000 relics** to find: 2,000 for the ninth star and 3,000 for the tenth. All that time, Cores kept in stock aren't fighting, when they could have strengthened four habits that are already unlocked.

Two cases justify waiting:
- the dragon is **a few relics** short of the rank you need;
- its unlocked habits **do nothing** in your army.

Even so, look for the ⭐ on every line of its card. If it's on a habit you can already reach, **that's a very good candidate for your next step**.`,
    tags: ['habits', 'set habit', 'fifth habit', 'command', '10 stars'],
  },
  {
    id: 'habitudes-conservees-apres-reign',
    cat: 'progression',
    sub: 'Habits',
    q: 'Do my habits drop back to zero in a new Reign?',
    a: `**No.** Unlocked habits stay unlocked, and each keeps its level. They depend on stars, which are permanent, not on the dragon's level, which goes back to 1.

If an effect seems to have vanished after the reset, it's probably the **vanguard ability**. It looks like a habit, but it's waiting for your Center to get back to level 16.

That permanence cuts both ways:
- **A step you buy works in every Reign to come**, from the very first fight.
- **A misplaced step follows you too.** Don't count on the end of the season to give you back your Breedmarks and Cores.

Before a big spend, glance at the announced changes: season 4 adjusts a lot of dragons. **Go by today's description, not your memory of it.**`,
    tags: ['habits', 'permanent', 'reign', 'reset', 'invest'],
  },
  {
    id: 'monter-niveau-combat-et-viande',
    cat: 'progression',
    sub: 'Dragon level',
    q: "How do I raise my dragons' level (Reign Level)?",
    a: `With **experience from fights** and with **meat**. Both get you to the same place, but not on the same terms.

What each one costs you:
- **Fighting** takes time and troops. You can repeat it day after day, and it brings in loot along the way.
- **Meat** works right away and without risk, but your stock is limited.

So make fighting your staple and meat your boost. They work well together: a few levels from meat let you beat a higher target, which pays more in turn.

Keep an army's three dragons at similar levels, or the weakest gives way and the others pay for it. And before you log off, **give every full army a target**.`,
    tags: ['level', 'dragon xp', 'meat', 'reign level', 'combat'],
  },
  {
    id: 'viande-garder-ou-depenser',
    cat: 'progression',
    sub: 'Dragon level',
    q: 'Should I save my meat or spend it right away?',
    a: `**Spend it, keeping a small reserve.** Meat is only good for levels, and a level gained early works for the whole Reign. The same level gained in the last week will hardly be used.

The reserve has two uses:
- **the day the campaign raises the cap**, to take your first army straight up to it;
- **the day a good dragon hatches**, so it can play without waiting.

Run it down as the end gets closer, because **meat is lost when the Reign ends**. You can't put any aside for a faster start to the next one.

In the last days, empty it all into the dragons that will fight the final battles. If they're at the cap, feed the next army: **a full stock at the reset is pure waste**.`,
    tags: ['level', 'meat', 'reign', 'reserve', 'stockpile'],
  },
  {
    id: 'niveau-bloque-plafond-campagne',
    cat: 'progression',
    sub: 'Dragon level',
    q: 'Why has my dragon stopped leveling up?',
    a: `It has probably reached the **cap set by the campaign**. Your dragons' maximum level depends on how far you are through its stages: until you move on, neither fights nor meat will get it past that.

To get going again:
1. Open the campaign and read the objectives of the current stage.
2. Finish the ones that depend on you alone.
3. For the alliance or faction ones, ask where your armies are needed.

In the meantime, **hold on to your meat** and send the dragons still under the cap into battle. Your second army catches up, and your reserve will come in handy as soon as the limit rises.

If all your best dragons are stuck **at the same level**, the diagnosis is all but certain.`,
    tags: ['level', 'level cap', 'campaign', 'meat', 'stages'],
  },
  {
    id: 'niveau-dragon-reset-reign',
    cat: 'progression',
    sub: 'Dragon level',
    q: "Does my dragons' level reset every season?",
    a: `**Yes.** With each new Reign, all your dragons go back to **level 1**, whether their levels came from fights or from meat. That's why it's called Reign Level.

Expect three things on the first day:
- much lower stats;
- fewer troops per dragon;
- no vanguard ability until level 16.

So the tile you were flattening yesterday is dangerous again. Start over with the lowest ones.

The reset has an upside: it wipes out your old favorites' lead. The legendary that hatched too late to be leveled now starts on the same line as they do. **Pick your trio by stars and habits** before you hand out the first bite of meat.`,
    tags: ['level', 'reset', 'reign', 'season', 'reign level'],
  },
  {
    id: 'gagner-plus-xp-par-jour',
    cat: 'progression',
    sub: 'Dragon level',
    q: 'How do I earn more dragon experience every day?',
    a: `Go for **XP per hour played**, not a record in one fight. A big target that drains your army may bring in less by the end of the day than three medium ones in a row.

Four levers add up:
- **The right targets**: beasts, wild dragons and tiles, at the highest level you beat cleanly.
- **Combat Training**, in War Tactics, which raises the XP you earn.
- **Skirmish Grounds**, in Infrastructure, to attack the defenders of your own tiles.
- **Heirlooms** for experience, from House Level 17.

Note the XP, losses and travel time in a few reports. Compare again every few levels: **yesterday's best target soon gets too small**.`,
    tags: ['level', 'dragon xp', 'combat training', 'skirmish', 'beasts'],
  },
  {
    id: 'permanent-et-jetable-par-paires',
    cat: 'progression',
    sub: 'Permanent vs throwaway',
    q: 'Which part of my progress is permanent, and which is throwaway?',
    a: `Nearly every system has **a half that stays and a half you redo**. Remember them in pairs:
- **Your dragons**: 🟢 the collection, stars and habits; 🔴 levels.
- **Your bonuses**: 🟢 heirloom ranks; 🔴 research and House Level.
- **Your belongings**: 🟢 eggs; 🔴 the Stronghold, resources and meat.
- **Your ties**: 🟢 the alliance; 🔴 the faction.

Throwaway doesn't mean useless. Levels and research are what win you the fights and events whose rewards turn into stars and habits.

So a good Reign is a conversion. To judge yours, forget your final power 🔥 and **count what you've added on the green side**.`,
    tags: ['permanent', 'reset', 'throwaway', 'reign', 'heirlooms'],
  },
  {
    id: 'derniers-jours-reign-ou-depenser',
    cat: 'progression',
    sub: 'Permanent vs throwaway',
    q: 'Where should my resources go in the last days of a Reign?',
    a: `Into whatever **pays a reward before the end**, or whatever lasts beyond it. A build that does neither is no use anymore.

Your last week, in order:
1. **Finish the campaign** as far as you can, tier 10 included, and claim everything.
2. **Spend resources and meat** on the last events and the last battles.
3. **Add the stars, habits and heirloom ranks** you had planned.
4. **Stop production research**: it no longer has time to pay for itself.

⚠️ Don't dump your gold, keys or Cores on a rumor. **Ask an ally who has been through a change of Reign** what became of theirs, then decide.`,
    tags: ['permanent', 'end of reign', 'reset', 'resources', 'invest'],
  },
  {
    id: 'bonus-en-baisse-nouveau-reign',
    cat: 'progression',
    sub: 'Permanent vs throwaway',
    q: 'Why did my bonuses drop at the start of the new Reign?',
    a: `Because several sources went dark on the same day. **Nothing permanent has been lost**, but some of it is dormant.

What's missing:
- **Your research**, wiped: it has to be redone.
- **The capitals** of your old faction: their bonuses stayed on the old map.
- **Your heirlooms**: their ranks are intact, but each cluster is waiting for your House Level to climb back to its threshold.

That last one worries people most, because you were promised permanent bonuses. Open their trees: your ranks are still there, and **you have nothing to buy again**.

Find the threshold of the first cluster you've invested heavily in, and make it your goal for the first few days.`,
    tags: ['permanent', 'heirlooms', 'house level', 'reset', 'power'],
  },
  {
    id: 'house-level-role-et-montee',
    cat: 'progression',
    sub: 'House Level & Heirlooms',
    q: 'What is House Level for?',
    a: `It's the **on switch for your heirlooms**. Each cluster of bonuses has a threshold: below it, the cluster is closed, and whatever you've raised there doesn't apply.

The thresholds come every eleven levels:
- **Realm Expansion**: 1, 12, 23, and so on up to 89.
- **Dragon Growth**: 6, 17, 28, and so on up to 94.

The two trees alternate, so a cluster opens every five or six levels.

House Level **starts over every Reign**. To get it back up fast, check in the game which actions raise it, then work them into your routine. The more ranks you have lying dormant, the more urgent it is: **each threshold gives you back bonuses you've already paid for**.`,
    tags: ['house level', 'heirlooms', 'reset', 'thresholds', 'clusters'],
  },
  {
    id: 'deux-arbres-heirlooms-amplificateurs',
    cat: 'progression',
    sub: 'House Level & Heirlooms',
    q: 'How are the heirloom trees laid out?',
    a: `There are **two**, of nine clusters each, and every slot has fifteen ranks:
- **Dragon Growth**: damage, toughness, stats and experience, mostly by breed.
- **Realm Expansion**: building, production, marching and siege.

In each cluster, an **amplifier** strengthens the slots you've already raised by 0.55% per rank. On its own it does nothing: raise the slots first and the amplifier after. The game also has a mastery bonus; read its condition in the tree before you spread your ranks.

The gains are small, often 0.18% or 0.37% per rank, and you only feel them once they pile up. No point scattering them over four breeds: **start with your main attacker's**.`,
    tags: ['heirlooms', 'amplifier', 'mastery', 'trees', 'clusters'],
  },
  {
    id: 'heirlooms-ce-qui-persiste',
    cat: 'progression',
    sub: 'House Level & Heirlooms',
    q: 'Do my heirlooms work from the start of a Reign?',
    a: `**Only some of them.** Their ranks are yours for good, but a cluster only works once you're back at its House Level. The higher it sits in the tree, the longer it stays dark each season.

That changes what a rank is worth. Compare two breed damage slots:
- at **level 28**, it gives 0.18% per rank and comes back on fairly early;
- at **level 61**, it gives 0.37%, but only once you've reached that threshold.

The second is better for the battles late in the Reign; the first is with you for longer. The first cluster of Realm Expansion, which eases work on the Stronghold, is active from level 1.

Think back to your last season, and **invest first below the level you're sure to reach**.`,
    tags: ['heirlooms', 'permanent', 'reign', 'house level', 'invest'],
  },
  {
    id: 'quatre-monnaies-des-heirlooms',
    cat: 'progression',
    sub: 'House Level & Heirlooms',
    q: 'Which currencies do I upgrade heirlooms with?',
    a: `With **four currencies** of their own, among them **Valyrian tablets** and **runic fragments**. Your dragons' relics and shard dust are no use here, however similar the names sound.

Runic fragments only come from **hedge knights**. So you can flatten tiles for a whole Reign without seeing a single one: you have to go after them on purpose.

For the others, start from what you need:
1. Pick the slot to raise and read its price.
2. Spot the currency you're shortest of.
3. See whether the current events or campaign offer any.

A big pile of one currency won't replace the one you lack. **Set aside one outing a day for the knights**, so you never run short of fragments.`,
    tags: ['heirlooms', 'valyrian tablets', 'runic fragments', 'hedge knights', 'currencies'],
  },
  {
    id: 'ordre-general-quoi-monter',
    cat: 'progression',
    sub: 'What to upgrade first',
    q: 'In what order should I upgrade everything in Azizarudad?',
    a: `**What lasts comes first, for anything scarce**: gold, keys, materials, time spent on events. When two projects compete for the same effort, follow this order:
1. **The stars** of your first army, up to the next even rank.
2. **Its habits**, the useful ones.
3. **The heirlooms** for its breeds.
4. **The same things** for your second army.

Levels, Stronghold and research aren't at the bottom of the list: they run alongside it. They're paid for with other resources, and should move every day without eating into the scarce ones.

A star can keep you waiting for weeks. Don't hold up the rest for it: **take the first item on the list that you can pay for today**.`,
    tags: ['priority', 'permanent', 'stars', 'habits', 'heirlooms'],
  },
  {
    id: 'noyaux-or-quels-legendaires',
    cat: 'progression',
    sub: 'What to upgrade first',
    q: 'Which dragons should get my gold (legendary) Cores?',
    a: `The **legendaries in your first army**, starting with the one it leans on most. Gold Cores 🟡 are the scarcest, and thirteen dragons can lay claim to them.

A good candidate ticks three boxes:
- it **plays every day**, on a green troop;
- it has **an unlocked habit** that really serves its role;
- it **will keep its seat** if you get another legendary tomorrow.

In a tie, go for the one that fits into many trios, like Kalspire or Malachite: the investment will outlive your lineup changes.

A legendary Core only works on legendaries, so there's no point saving it for an epic. But if none of yours meets these conditions, **don't spend it on the first one that comes along** just to see it used.`,
    tags: ['priority', 'gold cores', 'legendary', 'habits', 'invest'],
  },
  {
    id: 'nouveau-joueur-durable-avant-jetable',
    cat: 'progression',
    sub: 'What to upgrade first',
    q: "I'm starting mid-Reign: what do I upgrade to catch up?",
    a: `**Prepare for the next Reign.** You won't catch up in a few days with Strongholds that have been growing for weeks, and you don't need to: the reset will wipe out that lead for you.

What it won't wipe deserves all your effort:
- **the free chest**, every day without fail;
- **the campaign and event rewards** within your reach, especially keys, Breedmarks and Cores;
- **three dragons** green on the same troop, to push to 2★ and then 4★;
- **a place in a good alliance**.

Raise your Stronghold and your levels as far as those goals require, with your ordinary resources. Don't burn your gold climbing a ranking that's already decided: **your real starting line is the next reset**.`,
    tags: ['priority', 'new player', 'permanent', 'catch up', 'reign'],
  },
  {
    id: 'finir-un-dragon-avant-disperser',
    cat: 'progression',
    sub: 'What to upgrade first',
    q: 'Is it better to finish one dragon or raise several at once?',
    a: `**Focus.** Only three dragons go into a fight: spread your materials over twelve, and three quarters of them sit out the battle that counts.

“Finishing” doesn't mean 10★ with everything maxed; you'd never see the end of it. Consider a dragon finished for now when:
- it's at the **level cap**;
- its **useful habits** are as high as you can reasonably afford;
- its **next star** is a long way off.

Then move on to its teammate in the same army, then to the third, and only after that to the next army.

The real danger is novelty: every hatch makes you want to start again somewhere else. **Write down your three names**, and only change them if a test in battle proves you wrong.`,
    tags: ['priority', 'focus', 'spreading thin', 'habits', 'army'],
  },
];
