/*
 * Supplies the English question-and-answer articles about fighting as one constant array, with no
 * logic of its own. Each entry pairs a player's question with a Markdown-style answer, and carries
 * an id, a category, a subheading and search-like tags. The category is the same string
 * throughout, while the subheading splits the articles into topics such as turn order, the stat
 * triangle, troop advantage and status effects. The answers lean on one another's figures, so a
 * rule such as the ten-round limit or the 7% troop bonus is restated in several of them. The
 * import is type-only, so it is erased on compilation and this module loads nothing at run time.
 */
import type { ArticleSavoir } from '../article';

/**
 * A changed game figure must be updated in every answer that uses it, worked results included: at
 * 7%, a hit of 100 becomes 107 or 93, and a ×2 that applies one time in four averages 0.75×1 +
 * 0.25×2 = 1.25. Entries sharing a subheading aren't all adjacent: the last one returns to the
 * first topic, so grouping must compare the sub text, not neighbours. Answers are template
 * literals, so line breaks and leading spaces are content; keep table rows and list items at
 * column zero, and escape any backtick or dollar-brace. The readonly type blocks mutation only at
 * compile time.
 */
export const combat: readonly ArticleSavoir[] = [
  {
    id: 'deroulement-combat-10-manches',
    cat: 'combat',
    sub: 'How a fight works',
    q: 'How does a fight play out in Zave ru Vizuzur Azizarudad?',
    a: `In **10 rounds at most**, with no input from you. The fight ends sooner if one side has no dragon left in the line.

Here's the sequence:
1. **The opening**: auras and start-of-fight effects take hold.
2. **Turn order**: the dragons of both sides are ranked by Initiative, afresh each round.
3. **Actions**: each makes its basic attack and uses its Command if it's due.
4. **Losses**: troops fall blow by blow, and a dragon with none left retreats.
5. **Recovery**: if an ability heals, troops come back when it triggers.

Since a dragon hits with whatever it has left, the first rounds weigh more than the last: a small early lead grows on its own.

So in a report, don't skip to the result. **Find the round where the gap opens up**, and see which ability has just gone off.`,
    tags: ['combat', 'rounds', '10 rounds', 'sequence', 'report'],
  },
  {
    id: 'trois-dragons-une-seule-troupe',
    cat: 'combat',
    sub: 'How a fight works',
    q: 'Why is the troop type chosen per army in Azizarudad?',
    a: `Because the game treats an army as **one body**: three dragons, but a single kind of soldier. Each dragon has its own headcount, which it loses at its own pace; the type is shared.

That one choice settles four things at once in the fight:
- **the affinity** of each of the three dragons, and so its stats;
- **the research** in damage and defense that applies;
- **the capital bonus**, if your faction holds one for that troop;
- **the advantage** over the opposing troop, ±7% per hit.

That's why the same three dragons can win with shields and lose with archers. You didn't change a detail: you turned four dials.

The rule holds for the enemy too. Learn its troop and you know it for all three lanes. And when you compare two of your reports, **check first that the troop was the same**.`,
    tags: ['army', 'troop type', 'lineup', 'affinity', 'research'],
  },
  {
    id: 'positions-qui-frappe-qui',
    cat: 'combat',
    sub: 'How a fight works',
    q: 'Who hits whom, by position, in Azizarudad?',
    a: `A **flank** hits the lane straight ahead first, then the enemy Center, and never the far flank. The **Center** can hit all three lanes.

That gives each seat its character. A flank fights a duel: if it wins, it turns on the enemy Center; if it loses, your Center gets one more enemy to deal with. The Center can reach everyone, and everyone can reach it.

Abilities add rules of their own. Read their range carefully: the same lane, an adjacent lane or any lane. A buff meant for a neighbor doesn't cross the army from one flank to the other.

A trio can line up in **six ways**, and each makes for a different fight. If one flank always collapses first against a given opponent, **swap your two flanks** before you change dragons: it may get a better duel on the other side.`,
    tags: ['positions', 'center', 'flank', 'lane', 'targeting'],
  },
  {
    id: 'ordre-des-tours-initiative',
    cat: 'combat',
    sub: 'How a fight works',
    q: 'Which dragon acts first in a fight in Azizarudad?',
    a: `The one with the highest **Initiative**, on either side. The order is **worked out again each round**, so a buff or debuff picked up along the way can shake it up.

Going first matters, because an enemy hit before its turn answers with fewer troops. And an ally that weakens the target does more good if it moves before your attacker.

There's no order for you to program. You only influence it through stats and statuses: one roll of Slow or First Strike is enough to change a round. So be wary of any plan that needs six dragons to act in an exact order.

Don't trust the word “fast” on a card, either: the Initiative stat is what you should compare. Open a report and note who acts before whom in the first round. **If your support goes after your attacker**, its effect may not help until the next round.`,
    tags: ['initiative', 'first', 'turn order', 'speed', 'first strike'],
  },
  {
    id: 'augmenter-initiative-de-ses-dragons',
    cat: 'combat',
    sub: 'How a fight works',
    q: "How do I raise my dragons' Initiative in Azizarudad?",
    a: `Start with **level** and **green affinity**: they lift every stat, Initiative included, and take nothing scarce.

Then come the more targeted ways:
- **First Flame**, in the Dragon Care tree, for all your dragons until the Reign ends;
- **stars**, for good;
- **habits** whose text mentions Initiative;
- **heirlooms** in Dragon Growth, from House Level 50;
- **King's Landing**, which gives +5% Initiative to the faction that holds it.

You can also come at it from the other end and slow the enemy down, with Crimson, Meleys or Vesper.

For turn order, all that counts is **overtaking** someone: a gain that still leaves you behind changes nothing. It isn't wasted, though, since Initiative also reduces the fire damage you take. Make it a priority if your usual opponents field Hunters.`,
    tags: ['initiative', 'first flame', 'research', 'first strike', 'speed'],
  },
  {
    id: 'combien-d-armees-en-meme-temps',
    cat: 'combat',
    sub: 'How a fight works',
    q: 'How many armies can I send to fight at once in Azizarudad?',
    a: `Up to **five**, once the Army Expansion research is finished. With three dragons each and no repeats, that's fifteen seats.

Five armies on one target don't form a block of fifteen dragons: **each fights its own battle**. Your first army's aura doesn't cover the second, and its healer doesn't heal it. So every trio has to stand on its own.

What they do share is the result: the troops one takes from the defender are still missing when the next arrives.

To keep track, stick to **fixed** teams and rank them from strongest to weakest. You'll soon learn what each can beat, and its three dragons will level at the same pace. When the alliance calls, all you have to do is **refill and go**, instead of rebuilding in a panic.`,
    tags: ['armies', 'slots', 'army expansion', 'deployment', 'marches'],
  },
  {
    id: 'triangle-de-stats-principe',
    cat: 'combat',
    sub: 'Stat triangle',
    q: 'How does the stat triangle work in Azizarudad?',
    a: `Every hit has a type, and every type is a **tug-of-war between two stats**: one of the attacker's and one of its target's.

| Damage | Grows with | Resisted by |
|---|---|---|
| 🩸 Physical | **Strength** | Instinct |
| 💜 Tactical | **Instinct** | Intelligence |
| 🔥 Fire | **Intelligence** | Initiative |

Read the table like a staircase: the stat that resists one row powers the next. So a dragon that's good at tactical damage naturally resists physical, and a fire dragon resists tactical. Initiative has two jobs as well, since it sets turn order. Only Strength is purely for attack.

This triangle has nothing to do with the troop loop: both apply to the same hit, each on its own.

Faced with a tough enemy, ask yourself **which of its three defenses is lowest**, and send the army that hits there.`,
    tags: ['triangle', 'stats', 'damage', 'defense', 'damage types'],
  },
  {
    id: 'augmenter-degats-physiques',
    cat: 'combat',
    sub: 'Stat triangle',
    q: 'How do I increase my physical damage in Azizarudad?',
    a: `🩸 Raise your attacker's **Strength**, or lower its target's **Instinct**. The two work together.

For Strength, the Might of Valyria research serves all your dragons, and Shimmer can buff your strongest ally mid-fight. For Instinct, Crimson, Jagadrix and Solstryker do the job.

Two examples, green all the way:
- **On archers**: Meleys, Moondancer and Crimson. The third opens the guard and the two Warriors swing.
- **On pikemen**, easier to put together: Venator, Vaeldra and Jagadrix.

The wall for physical damage is **Sentinels**, whose key stat is Instinct. Against them, piling on more Strength is like pushing harder on a locked door.

If your Warriors post good numbers on tiles and bad ones against certain players, **look at the defenders' breeds** before you spend anything.`,
    tags: ['physical', 'strength', 'instinct', 'warrior', 'damage'],
  },
  {
    id: 'augmenter-degats-de-feu',
    cat: 'combat',
    sub: 'Stat triangle',
    q: 'How do I increase my fire damage in Azizarudad?',
    a: `🔥 You need more **Intelligence** on your side, or less **Initiative** on theirs. Fire has a perk: lowering that defense also pushes the enemy back in the turn order.

Wisdom of Valyria is the research to follow. In the fight, Tessarion raises the whole army's Intelligence at the opening, while Crimson, Jagadrix and Meleys chip away at enemy Initiative.

Worth a try, depending on your collection:
- **On pikemen**: Caraxes, Crimson and Tessarion, three sources of fire.
- **On cavalry**: Caraxes, Shadowsong and Meleys, which softens its target for the other two.

Mind the timing. Several big fire Commands wait for round 3, and an opening buff that has already run out by then does nothing for them. **Compare the buff's duration with the round of the blast**, on the game's cards, before you build your trio around it.`,
    tags: ['fire', 'intelligence', 'initiative', 'hunter', 'damage'],
  },
  {
    id: 'augmenter-degats-tactiques',
    cat: 'combat',
    sub: 'Stat triangle',
    q: 'How do I increase my tactical damage in Azizarudad?',
    a: `💜 Raise your dragons' **Instinct**, or lower the enemy's **Intelligence**. The first way is the simpler one, and it protects you from physical damage into the bargain.

The research is called Conqueror's Instinct. For the second way, read your dragons' habits: the best-known debuffers, Crimson and Jagadrix, go after Instinct and Initiative, so they're no help here.

Tactical damage mostly grows through direct buffs:
- **On shields**: Malachite raises the tactical damage of an ally such as Kalspire, and Starshower that of its own lane.
- **On archers**: Zivern exposes its target, and Syrax and Seasmoke follow up.

Your bad matchups are **Hunters**, with all their Intelligence. Your good ones are armies that have staked everything on Strength, since it defends against nothing. **Save your tactical army for them.**`,
    tags: ['tactical', 'instinct', 'intelligence', 'sentinel', 'damage'],
  },
  {
    id: 'tableau-recapitulatif-des-stats',
    cat: 'combat',
    sub: 'Stat triangle',
    q: 'Which stat do I raise to attack or to defend in Azizarudad?',
    a: `Start from the problem your report shows, and read the row that matches it. **Three damage types, four stats**: it all fits in this table.

| Damage | To deal it | To resist it | Lower on the enemy | Typical breed |
|---|---|---|---|---|
| 🩸 Physical | Strength | Instinct | Instinct | Warrior |
| 💜 Tactical | Instinct | Intelligence | Intelligence | Sentinel |
| 🔥 Fire | Intelligence | Initiative | Initiative | Hunter |

Surviving but not killing? Look at the second column, in the row for **your** damage. Melting too fast? Look at the third, in the row for **the enemy's** damage. The classic mistake is reading the same row both times.

Champions have no row of their own: their Command tells you which type they deal.

When one stat answers both questions, **raise it without a second thought**.`,
    tags: ['stats', 'table', 'research', 'summary', 'cheat sheet'],
  },
  {
    id: 'baisser-une-stat-ennemie-levier',
    cat: 'combat',
    sub: 'Stat triangle',
    q: 'Why does lowering an enemy stat help my whole army in Azizarudad?',
    a: `Because the debuff sits **on the target**, and everyone who hits it with the right type benefits. A buff on an ally only improves that ally's hits.

Picture two physical attackers and a third dragon to choose. If it gives one of them Strength, only one hits better. If it takes Instinct from the enemies, **both** hit better. And since Instinct feeds tactical damage, the opposing Sentinels hurt less in return.

This lever needs three things:
1. **The right stat**: the one that resists your damage, and no other.
2. **The right target**: a debuff on the flank your attacker can't reach doesn't help it.
3. **The right moment**: it has to be in place when the big hit lands.

A debuffer still takes an attacker's seat. It earns it if **both its allies exploit its debuff**; if only one does, compare the two versions in battle.`,
    tags: ['debuff', 'enhancer', 'stats', 'synergy', 'weakener'],
  },
  {
    id: 'avantage-de-troupe-7-pourcent',
    cat: 'combat',
    sub: 'Troop advantage',
    q: 'How much is troop advantage worth in Azizarudad?',
    a: `**+7% on every hit** when your troop beats theirs, **−7%** when it's the other way around. If neither beats the other, nothing changes.

To put numbers on it, a hit worth 100 becomes 107 in the good matchup and 93 in the bad one. So the gap between best and worst is real, especially as it repeats every round and on all three of your dragons.

But it's still just a nudge. It separates two close armies, and trims your losses on a target you'd have beaten anyway. It won't make up for a half-empty army, dragons without their affinity, or a big lag in research.

Take it when it's **free**: if two of your armies are on a par, send the one that counters; if two tiles are on a par, attack the one you counter. **As soon as you have to give something up to get it, do the math again.**`,
    tags: ['advantage', '+7%', 'matchup', 'counter', 'troop type'],
  },
  {
    id: 'roue-des-contres-quatre-troupes',
    cat: 'combat',
    sub: 'Troop advantage',
    q: 'Which troop do I send against each enemy type in Azizarudad?',
    a: `Find the enemy's troop in the first column: the second gives you **the one that beats it**, the third the one you'd better leave at home.

| Facing | Send (+7%) | Avoid (−7%) |
|---|---|---|
| Cavalry | **Pikemen** | Shields |
| Shields | **Cavalry** | Archers |
| Archers | **Shields** | Pikemen |
| Pikemen | **Archers** | Cavalry |

To remember it, picture the scene: the pike stops the horse, the horse breaks the shield wall, the shield stops the arrow, and the arrow hits the pikeman from afar.

Two pairs ignore each other: cavalry and archers, and pikemen and shields. Two identical troops are even as well. Siege is weak against all four.

So out of four choices, only one is bad. If you don't have the army that counters, **just stay out of the last column**.`,
    tags: ['counter', 'cavalry', 'shields', 'archers', 'pikemen'],
  },
  {
    id: 'troupes-de-siege-en-combat',
    cat: 'combat',
    sub: 'Troop advantage',
    q: 'Should I bring siege troops to a fight in Azizarudad?',
    a: `**Not against an army.** Siege is weak against the other four troops, and siege affinity does nothing in a dragon fight.

Its home ground is **structures**. There, each siege soldier takes off **6 points** per hit, against **2** for any other, before your siege bonuses. So one siege army does the work of three ordinary armies of the same size. Dragon level doesn't come into it: only the number of troops counts.

A capture has two steps:
1. **The combat armies** beat the defenders.
2. **The siege armies** then knock down the durability.

Give siege to dragons that carry a lot of troops and aren't in your best trios.

⚠️ If it arrives too early, your siege runs into defenders that are still standing. In an alliance attack, **compare march times and wait for the signal**.`,
    tags: ['siege', 'structures', 'durability', 'weakness', 'alliance attack'],
  },
  {
    id: 'voir-la-troupe-ennemie-avant-attaque',
    cat: 'combat',
    sub: 'Troop advantage',
    q: "Can I know the enemy's troop before I attack in Azizarudad?",
    a: `Sometimes. It all depends on the **target**, and it's best to find out before you prepare a counter.

| Target | Troop known? | Your pick |
|---|---|---|
| Tile below level 10 | ✅ Yes | The counter, if it's green |
| Scouted target | ✅ If the report gives it | The counter, right away |
| Nothing shown, no report | ❌ No | Your best army |

Against a player, intel goes stale fast: they can switch troops at their Stronghold or in a garrison, and reinforcements may arrive while you march.

There's another source people often forget: **the previous fight**. If an ally has just hit the target, ask what they found there. Intel shared in the alliance helps every wave that follows.

Always open the target's details before you leave, and **only counter what you've seen**.`,
    tags: ['scout', 'scouting', 'tile', 'pvp', 'matchup'],
  },
  {
    id: 'troupe-ennemie-inconnue-que-choisir',
    cat: 'combat',
    sub: 'Troop advantage',
    q: "Which troop do I pick when I can't see theirs in Azizarudad?",
    a: `**The one your army is strongest with.** Don't try to guess.

The math is quick. If all four troops are equally likely, you have one chance in four of meeting the one you beat, one in four of meeting the one that beats you, and two in four of an even match. On average the +7% and the −7% **cancel out**, whichever troop you pick. All that's left is what you control: your greens and your research.

Only one thing justifies doing otherwise: a real pattern in your opponent's play. If every report in your alliance shows them on cavalry, that's no longer a bet, it's intel.

And if you're unlucky, don't reshuffle everything. You've just learned their troop for the price of a small penalty: **use that to pick your second wave**.`,
    tags: ['unknown target', 'matchup', 'troop type', 'gamble', 'blind attack'],
  },
  {
    id: 'affinite-ou-avantage-de-troupe',
    cat: 'combat',
    sub: 'Troop advantage',
    q: 'Is green affinity or the right counter better in Azizarudad?',
    a: `**Affinity, almost always.** It adds 20% to the dragon's stats, which helps it hit, take hits and act early. The counter adds 7% to your hits, and only against the right troop.

You read affinity on the army screen, from the color each dragon shows for the chosen troop. Try the countering troop, and count:
- **Still three greens**: take the counter, if your research keeps up.
- **One green lost**: it's debatable. Say no if that's your main attacker.
- **Two or three greens lost**: keep your usual troop.

The two percentages don't apply to the same thing, one to stats and the other to damage, so don't subtract them like prices. Just remember the order of the questions: **first who's green, then who you're facing**.`,
    tags: ['affinity', 'advantage', 'green', 'matchup', 'counter'],
  },
  {
    id: 'aura-et-position-centre',
    cat: 'combat',
    sub: 'Auras & Center',
    q: 'What is an aura, and why does the Center matter in Azizarudad?',
    a: `An aura is an effect a dragon brings **just by being there**, from the opening of the fight. From the **Center**, it spreads to the whole army: one choice improves three dragons.

Three things look alike, and it pays to keep them apart:
- **The aura** comes from the Center and covers the army.
- **The vanguard ability** only works in the Center, from level 16, and favors one particular flank.
- **The Command** triggers as the rounds go by, from any seat.

So a dragon whose whole value lies in its Command can live happily on a flank, and leave the middle to one that gives the others something.

At the start of a Reign, all your dragons fall back below level 16 and your army loses part of what made it tick. **Get your Center over that line first.**`,
    tags: ['aura', 'center', 'vanguard', 'level 16', 'command'],
  },
  {
    id: 'aura-a-double-tranchant-recuperation',
    cat: 'combat',
    sub: 'Auras & Center',
    q: 'Is a double-edged aura worth it in Azizarudad?',
    a: `Yes, **if its drawback hurts your army less than the enemy's**. An effect that dampens everyone's damage, for instance, is anything but neutral: it makes the fight longer.

And a longer fight favors the side that **gets troops back**. If you have a healer and the enemy doesn't, every extra round widens your lead. In a burst army, the same effect just blunts the one thing you're good at.

Before you adopt an ability like that, read it again with three questions in mind:
1. **Who takes the debuff**: your allies, the enemy, or both?
2. **How many rounds** does it last?
3. **When does the heal come**, and can your army hold until then?

⚠️ You only have ten rounds. Slow things down too much and you come home with all your troops and no loot. **Test it on a target you know**: if the win turns into a stalemate, the price is too high.`,
    tags: ['aura', 'double-edged', 'recovery', 'long fight', 'drawback'],
  },
  {
    id: 'quel-dragon-placer-au-centre',
    cat: 'combat',
    sub: 'Auras & Center',
    q: 'Which dragon goes in the Center for which goal in Azizarudad?',
    a: `The one whose contribution suits the **length of the fight** ahead. No Center is best at everything.

| Goal | Look for | Try |
|---|---|---|
| Last long | Protection, healing | Vhagar, Malachite |
| Strike first | Initiative, First Strike | Syrax |
| Finish fast | Damage from round 1 | Kalspire, Meleys |

These names are starting points. A healer like Malachite heals from a flank too: in Korvane's simulations, it usually leaves the middle to someone else. What makes a good Center is what it brings **there and nowhere else**, and whether it can survive there.

To decide between two candidates, keep the same trio and troop, swap them, and attack targets of the same level. Do it several times, since luck muddies a single test, then **keep the version that comes home with more troops**.`,
    tags: ['center', 'aura', 'burst', 'long fight', 'initiative'],
  },
  {
    id: 'auras-avant-garde-par-race',
    cat: 'combat',
    sub: 'Auras & Center',
    q: 'Which abilities does each breed bring to the Center in Azizarudad?',
    a: `Each breed has **two vanguard abilities**, and each dragon has one of the two. So two dragons of the same breed don't necessarily give the same thing in the Center.

All eight, with one dragon for each:
- **Warrior**: *Warrior's Resilience* (Vhagar) or *Warrior's Zeal* (Venator).
- **Champion**: *Champion's Brilliance* (Kalspire) or *Champion's Vigor* (Rhysarion).
- **Hunter**: *Hunter's Wrath* (Caraxes) or *Hunter's Cunning* (Crimson).
- **Sentinel**: *Sentinel's Wit* (Syrax) or *Sentinel's Presence* (Malachite).

They don't depend on rarity: Arrax, a rare, has the same one as Vhagar. And since they aren't habits, they take no Breedmarks or Cores, only level 16.

That's good news for your last armies: **even a modest trio gets a real Center**. Read the exact effect on each dragon's card.`,
    tags: ['aura', 'vanguard', 'breed', 'flank', 'center'],
  },
  {
    id: 'trois-types-de-degats',
    cat: 'combat',
    sub: 'Damage types',
    q: 'How do I tell which damage type a dragon deals in Azizarudad?',
    a: `Read its **Command**: if it deals damage, it names the type. Breed gives you a first guess, and it's right most of the time.

| Type | Usual breed | Stat to raise |
|---|---|---|
| 🩸 **Physical** | Warrior | Strength |
| 🔥 **Fire** | Hunter | Intelligence |
| 💜 **Tactical** | Sentinel | Instinct |

Champions are spread over all three: Nyrena deals physical, Tessarion fire, Kalspire tactical. Vermithor even uses whichever of physical and tactical is stronger. And some dragons mix two, like Sunfyre, which adds fire as its troops run low.

Damage type doesn't depend on the troop: archers won't make a Warrior tactical.

Note down the type of your three main attackers. **A buff that names another type does nothing for them**, however big it is.`,
    tags: ['damage', 'physical', 'fire', 'tactical', 'breed'],
  },
  {
    id: 'un-seul-type-de-degats-dominant',
    cat: 'combat',
    sub: 'Damage types',
    q: 'Should I build my army on a single damage type in Azizarudad?',
    a: `On a **dominant** type, yes. Buffs and debuffs often target one particular type: when two of your dragons hit the same way, each bit of help counts twice.

That gives four families of army:
- **Physical**: Warriors, and someone to lower Instinct.
- **Fire**: Hunters, and someone to lower Initiative.
- **Tactical**: Sentinels or Champions that buff each other.
- **Attrition**: one steady attacker, protected and healed by the other two.

Dominant doesn't mean exclusive. An excellent green dragon of another type beats a filler that merely matches, and it bails you out the day the enemy happens to resist your type.

Put the variety **between your armies** instead: one fire, one physical, one tactical. You can pick the right one for each defender without weakening any.`,
    tags: ['mono-type', 'archetype', 'damage', 'synergy', 'lineup'],
  },
  {
    id: 'chaines-condition-multiplicateur',
    cat: 'combat',
    sub: 'Damage types',
    q: 'How do I trigger damage multipliers in Azizarudad?',
    a: `You need a **chain**: one dragon applies a condition, and another has a multiplier in its Command waiting for it. Without that second half, the status multiplies nothing.

The conditions to know:
- **First Strike** on Caraxes → its blast goes to ×1.5.
- **Panic** on the target → ×2 for Shadowsong, ×1.5 for Dawnseeker.
- **Control** on the target → ×1.5 for Rhysarion.
- **Bleed** on the target → ×2 for Arrax.

A multiplier is only as good as how often it applies. If the condition is there one time in four, a ×2 gives you a quarter more damage on that Command on average, not double.

Before you build an army on a chain, count in a few reports **how many times it actually fired**. If it's seldom, add a second source of the status, or pick an attacker that needs nobody.`,
    tags: ['combo', 'multiplier', 'panic', 'first strike', 'condition'],
  },
  {
    id: 'victoire-enlisement-defaite-issues',
    cat: 'combat',
    sub: 'Victory / Stalemate / Defeat',
    q: 'How can a fight end in Azizarudad?',
    a: `In **three** ways, and they depend on who's left in the line, not on who dealt the most damage.

What each one means:
1. ✅ **Victory**: all three enemy dragons have retreated.
2. 🟰 **Stalemate**: after ten rounds, both sides are still standing.
3. ❌ **Defeat**: all three of your dragons have retreated.

The game sometimes announces a **partial victory**. Don't take it for a conquest: open the report, then the target, and see what it has left in defenders and durability. Winning a fight and taking a place are two different things.

On the other hand, a defeat that leaves the defender nearly empty sets up the next attack very nicely.

Whatever the report's headline, read the same two numbers: **what they have left, and what you have left**. Those decide whether you go again.`,
    tags: ['victory', 'stalemate', 'defeat', 'partial victory', 'report'],
  },
  {
    id: 'enlisement-sans-butin-que-faire',
    cat: 'combat',
    sub: 'Victory / Stalemate / Defeat',
    q: 'Why does my fight end in a stalemate with no loot in Azizarudad?',
    a: `Because your army **holds, but doesn't kill fast enough**. After ten rounds the enemy still has troops: it isn't beaten, so there's nothing to pick up.

It's the typical flaw of an overcautious trio, with a tank, a healer and nobody to close it out. Look at what the other side had left.

The cure depends on the answer:
- **Almost nothing**: go again right away. The defender is damaged, and a small army may be enough.
- **A good share**: swap a support for an attacker, and check that your dragons leave full.
- **Almost everything**: your hits are running into its best stat, or the target is too high. Change damage type or target.

More defense never fixes a stalemate: you were already surviving. **Trade a little toughness for damage**, until you win with a round or two to spare.`,
    tags: ['stalemate', 'loot', 'rounds', 'damage', 'draw'],
  },
  {
    id: 'pourquoi-je-perds-checklist',
    cat: 'combat',
    sub: 'Why I lose',
    q: 'Why am I losing my fights in Zave ru Vizuzur Azizarudad?',
    a: `Usually for a simple reason that costs nothing to fix. **Pull up your last report** and check, in this order:

1. **Troops**: did all three dragons leave full?
2. **The size of the target**: did it have far more soldiers or levels than you? Then it needed several waves.
3. **Affinity**: did you have three greens?
4. **The Center**: the right dragon, at level 16 or above?
5. **The matchup**: was your troop countered, or your damage type resisted by its best stat?

Stop at the first answer that's off, fix it, and try again. If you change everything at once, you won't know what worked.

Everything in order and still losing? Then the gap lies deeper in the account: research, stars, habits. It won't close in an evening. **Drop down one target level**, and come back in a few days.`,
    tags: ['defeat', 'checklist', 'diagnosis', 'losses', 'losing'],
  },
  {
    id: 'une-armee-contre-defenseur-plein',
    cat: 'combat',
    sub: 'Why I lose',
    q: "Why can't one army clear a full defender in Azizarudad?",
    a: `Because it has **two limits**: its troops and its ten rounds. Against a defender its own size or bigger, it runs out of one or the other before it's done.

A fight slows down as it goes. Every soldier you lose weakens your next blows; if the enemy has more, it wears you down faster than you wear it down, and the gap widens each round. So a defeat doesn't always mean a bad lineup.

Measure instead of guessing:
1. Note the defender's troops before and after your first attack.
2. Divide what it has left by what you took.
3. That gives you an estimate of how many more waves **of the same strength** you need.

Look at what the attack cost you, too. If your reserve can't pay for the rest, **call an ally or give up now**, not one wave from the end.`,
    tags: ['defender', 'losses', 'waves', 'garrison', 'attrition'],
  },
  {
    id: 'attrition-vagues-successives',
    cat: 'combat',
    sub: 'Why I lose',
    q: 'How do I beat someone stronger with waves in Azizarudad?',
    a: `By making the defender pay for **several fights with the same troops**. That's attrition: your armies arrive fresh, while it stays the way the last one left it.

The effect speeds up. The first wave faces its full strength and suffers most. The second finds an enemy with fewer soldiers, which therefore hits less hard. The last finds the job nearly done.

Against a player, your real opponent is time. A long pause between waves lets them head home, refill or call for reinforcements. Plan your departures by **arrival time**, because your armies and your allies' don't all have the same distance to cover.

Attrition has a price: you win the position, but you may leave more troops there than they do. Keep it for **an objective worth those losses**, not for an ordinary tile.`,
    tags: ['attrition', 'waves', 'wear down', 'coordination', 'timing'],
  },
  {
    id: 'defenseur-ne-se-soigne-pas',
    cat: 'combat',
    sub: 'Why I lose',
    q: 'Does the defender get its troops back between my attacks in Azizarudad?',
    a: `**No.** It doesn't refill its ranks by itself, either between rounds or between waves. What you've taken stays taken.

You, for your part, have two options. During the fight, a **Recovery** ability such as Malachite's or Bevlorin's gives you troops back. Between fights, you can go home and refill your dragons. That difference is what makes attrition pay.

If the target seems to have recovered, look for the reason:
- **another army** has taken over, or a reinforcement has arrived;
- **its owner** stepped in between your attacks;
- it's a **season 4 wild dragon**, whose troops come back over time.

Compare the dragons and headcounts in your two reports, and you'll soon see which case you ran into. The answer is the same for all of them: **keep your attacks closer together**.`,
    tags: ['defender', 'healing', 'recovery', 'waves', 'regeneration'],
  },
  {
    id: 'etourdissement-saignement-brulure-panique',
    cat: 'combat',
    sub: 'Effects',
    q: 'What do Bleed, Burn, Panic and Stun do in Azizarudad?',
    a: `The first three deal **damage over time**, one for each type. Stun doesn't wound: it **keeps its target from acting**.

Which is which:
- 🩸 **Bleed**: physical. Kalspire applies it.
- 🔥 **Burn**: fire. Tairax and Daemoros apply it.
- 💜 **Panic**: tactical. Kalspire picks it up at 6★.

These effects need time: applied in the last round, they bring almost nothing. Stun is worth whatever the turn it cancels was worth: a lot on a big attacker, little on a dragon that's nearly empty.

Their second role is often the more valuable one: they serve as a **condition**. Burn matters to Vhagar and Tessarion, Bleed to Meleys, Panic to Shadowsong. When one of your dragons applies one of these statuses, **look through your collection for one that can use it**.`,
    tags: ['stun', 'bleed', 'burn', 'panic', 'dot'],
  },
  {
    id: 'provocation-taunt-effet',
    cat: 'combat',
    sub: 'Effects',
    q: 'How does Taunt work in Azizarudad?',
    a: `A taunted enemy aims its **basic attacks at the taunter**. The damage doesn't go away: you only choose who takes it.

That pays when this dragon takes hits better than its teammates, or when its troops matter less to you than theirs. Your attacker keeps its soldiers, and so its punch, until the round of its Command. Vaeldra plays that role, and so does Vhagar, all the better when its enemies are under Burn.

Know its limits:
- **It depends on a roll**, and can miss at the wrong moment.
- **It doesn't shelter you from Commands** that hit several dragons.
- **It concentrates your losses**: an underleveled taunter retreats very early.

To see whether it's working, look at how the losses are spread. A battered tank next to two nearly untouched allies is a success. **A tank that's out of the fight from the start needs a healer**, or levels.`,
    tags: ['taunt', 'tank', 'vhagar', 'burn', 'basic attack'],
  },
  {
    id: 'types-de-controle-et-combos',
    cat: 'combat',
    sub: 'Effects',
    q: 'Which effects count as Control in Azizarudad?',
    a: `The ones that **take an action away** from the enemy, in whole or in part. There are three in the family, and the best known is **Stun**; the other two are variants, and their descriptions in the game say what they block.

That detail decides the right target. A Control effect that hampers attacks hurts a dragon that strikes every round, like Kalspire. Against a dragon that stakes everything on one blast, you have to block the blast, and in the right round.

Don't file everything that annoys the opponent under this heading. A Burn or a lowered stat still lets it act, so don't count on those to trigger an “under Control” bonus, like Rhysarion's, or Sheepstealer's at 10★.

The surest way is to check it once: in a report, **compare the same Command with and without the status** on its target.`,
    tags: ['control', 'stun', 'crowd control', 'combo', 'status'],
  },
  {
    id: 'modificateurs-degats-infliges-subis',
    cat: 'combat',
    sub: 'Effects',
    q: 'Which effects change damage dealt and taken in Azizarudad?',
    a: `There are **four** to know: two for hitting harder, two for taking hits.

Seen from your side:
- **Advantage**, on an ally: it deals more.
- **Vulnerability**, on an enemy: it takes more.
- **Resistance**, on an ally: it takes less.
- **Weaken**, on an enemy: it deals less.

The right pick depends on the shape of the armies. With one big attacker, give it Advantage; with three middling ones, go for Vulnerability. If one enemy deals all the damage, weaken it; if it's always the same dragon of yours that falls, find it some damage reduction.

Read to the end: some of these effects only apply to one damage type. And in season 4, many build up in stacks of 5%: **they only reach their maximum in a fight that lasts**.`,
    tags: ['advantage', 'vulnerability', 'resistance', 'weaken', 'buff'],
  },
  {
    id: 'frappe-initiale-ralentissement-double-frappe',
    cat: 'combat',
    sub: 'Effects',
    q: 'What do First Strike, Double Strike and Recovery do in Azizarudad?',
    a: `These effects work on the **tempo** of the fight: when your dragon acts, how many times, and with how many soldiers.

One by one:
- **First Strike** makes it act earlier in the round. Syrax grants it.
- **Slow** does the opposite to an enemy. Vesper applies it.
- **Double Strike** gives it an extra hit. That's Venator's specialty.
- **Recovery** gives it troops back. Malachite grants it to all three allies.

The first two shine in a short fight, where moving before the other side may be all it takes. Recovery needs losses to repair, and time: it's no use on a target that drops right away.

So healing is no substitute for toughness. If your dragon retreats before the round in which it was due to be healed, **it needs protection, not more healing**.`,
    tags: ['first strike', 'slow', 'double strike', 'recovery', 'tempo'],
  },
  {
    id: 'defenseurs-pve-memes-regles',
    cat: 'combat',
    sub: 'How a fight works',
    q: 'Do computer defenders play by my rules in Azizarudad?',
    a: `**Yes.** The dragons the game puts on defense fight like a player's: same rounds, same stats, same abilities. They can taunt you, burn you or blast all three of your lanes.

That's why two tiles of the same level don't always cost you the same. The level tells you the size of the obstacle; the dragons guarding it and their troop decide whether it suits your army.

You do have two edges reserved for these fights: the **Relentless Assault** and **Robust Defense** research, which only work against the game's own enemies. Don't be surprised if your army looks less dazzling against a player.

Use these opponents to learn. When a defender really hurts you, find its ability in the report: **you've just watched a dragon at work that you may not own yet**.`,
    tags: ['pve', 'defenders', 'tile', 'rules', 'report'],
  },
];
