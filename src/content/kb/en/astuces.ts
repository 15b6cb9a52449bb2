/*
 * Supplies the English text of the "astuces" category as plain data: dragon pairings, tuning
 * advice, traps, myths and how priorities shift during a Reign. Entries reach a reader through the
 * helpers in consultation.ts, which match them to the French list by cat and id and then group,
 * search or suggest them. Guide keywords are searched in the French list and only the ids are
 * carried over, so the tags here serve searches typed in English. Several rules, such as the 20%
 * affinity, the 7% troop advantage and level 16 for the Center, are also stated in armees.ts and
 * must change in both.
 */
import type { ArticleSavoir } from '../article';

/**
 * Grouping follows sub, not the id prefix: combo-amplificateur-jagadrix sits under
 * "Optimizations". voisins stops at five, so each of the seven "Mistakes to avoid" entries has six
 * candidates and leaves out the last one in list order. Wording matters to code too: decritOrdres
 * looks in the answer for "Command" with its capital or "vanguard" in lower case, so rephrasing
 * can flip its result. Search sees the raw Markdown, so "×1.5" finds the Syrax and Caraxes entry
 * but "to ×1.5 on" does not, because asterisks stand between the words.
 */
export const astuces: readonly ArticleSavoir[] = [
  {
    id: 'combo-panique-feu-double',
    cat: 'astuces',
    sub: 'Dragon combos',
    q: 'Does Panic really double fire damage in Azizarudad?',
    a: `**Only Shadowsong's.** Panic doesn't amplify fire in general: it meets a condition written in certain Commands. Caraxes, for instance, gets nothing from it.

The pieces of the combo:
- **Shadowsong** gains the most: its *Breath of Fire* goes to ×2 on a panicked target.
- **Dawnseeker** gains too, at ×1.5.
- **Kalspire** applies it, from 6★, with a small chance after its basic attack.

Kalspire and Shadowsong are both green with **cavalry**, which makes them a natural pair. Dawnseeker, green with pikemen, forces one of the two partners to play without its affinity.

Don't read that ×2 as doubling the whole fight. Panic has to land, still be active, and be on an enemy that the breath hits. Play the pair if you already have these dragons; **don't pay for six stars for this effect alone**.`,
    tags: ['combos', 'panic', 'fire', 'shadowsong', 'kalspire'],
  },
  {
    id: 'combo-controle-feu-x1-5',
    cat: 'astuces',
    sub: 'Dragon combos',
    q: 'Does Control raise fire damage the way Panic does in Azizarudad?',
    a: `**For one fire dealer only, and very late.** The ×1.5 bonus that people often mention belongs to Rhysarion, whose damage is tactical. As for Panic, it hurts over time and doesn't count as Control.

Two Commands get a bonus against a target under Control:
- **Rhysarion**: *Dawnsong* hits for ×1.5, in rounds 2 and 6.
- **Sheepstealer**: at 10★, the extra fire it throws at its prey is doubled.

To apply the status, **Thunderstrike** can stun in odd rounds, and Crimson manages it at 10★. Thunderstrike shares cavalry with Sheepstealer, Crimson shares pikemen with Rhysarion: so both green pairs need a legendary at the top rank.

Until then, value the stun for what it does alone, which is to hinder an enemy. Before you build an army around the bonus, **count in a few reports** how often it triggers.`,
    tags: ['combos', 'control', 'fire', 'rhysarion', 'stun'],
  },
  {
    id: 'combo-vulnerabilite-tactique',
    cat: 'astuces',
    sub: 'Dragon combos',
    q: 'How do I open a target up to tactical damage in Azizarudad?',
    a: `Make it **take more damage** before your tactical hitters act. A single dragon prepares the target, and everyone who hits it afterward profits.

Who does what:
- **Zivern** deals tactical damage and makes its target take more of that type.
- **Antares** applies Vulnerability, which counts for every type.
- **Solstryker** hits a vulnerable enemy a little harder.
- **Syrax and Seasmoke** bring the big tactical blows to follow up with.

All five are green with **archers**. Zivern, Syrax and Seasmoke make a coherent trio, whose Commands line up in round 4; Antares and Solstryker let you try the idea with rares.

The combo fails when each aims at a different enemy. In the report, follow **the marked target**: if nobody hits it after the debuffer, review the placement before you swap a dragon.`,
    tags: ['combos', 'vulnerability', 'tactical', 'zivern', 'solstryker'],
  },
  {
    id: 'combo-frappe-initiale-caraxes',
    cat: 'astuces',
    sub: 'Dragon combos',
    q: 'Why pair Syrax and Caraxes in an army in Azizarudad?',
    a: `Because Syrax can give **First Strike** to a fire ally, and Caraxes's *Infernal Burst* then goes to **×1.5** on all three enemies. Both are green with **pikemen**: the pair costs no affinity.

The timing isn't guaranteed. Syrax has a chance to grant the bonus each round, while Caraxes only fires its burst in rounds 3, 6 and 9. On a small target that falls in two rounds you'll never see the combo; it shows in fights that last.

Choose the third dragon carefully. Another fire dealer could get the bonus instead of Caraxes. **Vaeldra**, also green with pikemen, doesn't compete for it and draws basic attacks, which helps Caraxes keep its troops until the burst.

Judge the result over **a series of fights**, since a single report can show you the best as well as the worst.`,
    tags: ['combos', 'syrax', 'caraxes', 'first strike', 'fire'],
  },
  {
    id: 'combo-baisser-initiative-ennemie',
    cat: 'astuces',
    sub: 'Dragon combos',
    q: 'Why lower enemy Initiative with a fire army?',
    a: `Because Initiative is **the defense against fire**. Lowering it lets more damage through, and may also push the enemy back in the turn order: one debuff, two benefits.

Three ways to go about it:
- **Crimson** lowers it on two enemies in odd rounds, while breathing fire itself.
- **Jagadrix** lowers it on all three, but relies on its allies to hit.
- **Meleys** stacks Laceration on the enemy with the highest Initiative.

Behind them you need a dragon that cashes in on the opening. **Caraxes** suits all three: it shares pikemen with Crimson and Jagadrix, and cavalry with Meleys.

Don't overdo it, since a debuffer takes up one seat in three. If your other two dragons deal physical or tactical damage, lower Initiative adds no damage for them: all you have left is **the effect on turn order**.`,
    tags: ['combos', 'initiative', 'fire', 'debuff', 'crimson'],
  },
  {
    id: 'combo-baisser-instinct-physique',
    cat: 'astuces',
    sub: 'Dragon combos',
    q: 'How do I get more physical damage through in Azizarudad?',
    a: `Lower the enemy's **Instinct**: that is what your attackers' Strength is measured against. Since Instinct also powers tactical damage, you blunt the opposing Sentinels at the same time.

Some pairs that stay green together:
- **Solstryker → Daemoros**, with archers: the first wears Instinct down every round.
- **Crimson → Vhagar**, also with archers, for collections rich in legendaries.
- **Jagadrix → Vaeldra**, with pikemen, easy to put together early.
- **Crimson → Venator**, with pikemen, where every Double Strike profits from the breach.

Round it off with a second physical hitter rather than a second debuffer: the debuff pays in proportion to the blows that follow it.

Make sure you have the right stat. Lowering the enemy's **Strength** protects you from its blows but opens nothing, since Strength defends against nothing. Read the exact name in the Command again before you build.`,
    tags: ['combos', 'instinct', 'physical', 'debuff', 'strength'],
  },
  {
    id: 'combo-amplificateur-jagadrix',
    cat: 'astuces',
    sub: 'Optimizations',
    q: 'Does Jagadrix deserve a place despite its low power in Azizarudad?',
    a: `**Sometimes, and you can check.** Its *Cunning Whispers* lowers the Instinct and Initiative of all three enemies. That gain shows in its allies' damage, never in its own 🔥 figure.

Put it through three tests:
1. **Do its partners deal physical or fire damage?** Tactical damage gains nothing from its debuffs.
2. **Does the army lead pikemen?** That's its only green affinity.
3. **Does it do better than its replacement?** Compare the losses and length of several fights against similar targets.

The math is the same as for any enhancer: what it adds to the other two must exceed what a third attacker would have dealt. The more developed your two hitters are, the better its chances.

Repeat the test with each new recruit, and in **season 4**, which cuts one of its debuffs by more than half. It's a useful rare to start with, but it has no lasting claim on its seat.`,
    tags: ['optimization', 'jagadrix', 'enhancer', 'power', 'debuff'],
  },
  {
    id: 'optimisation-centre-meilleure-aura',
    cat: 'astuces',
    sub: 'Optimizations',
    q: 'How do I find the best aura for the Center in Azizarudad?',
    a: `Look for the one that **the other two dragons really use**. From the Center, an aura covers the whole army; yet a big bonus to a damage type that nobody deals is worth nothing.

A trio has only six placements, and you can sort them quickly:
1. **Read the three candidates**, counting only the effects already unlocked.
2. **Count who profits** from each, and drop the one that only helps itself.
3. **Put your best hitter on the favored side**: a Warrior's or Sentinel's vanguard helps the left flank, a Champion's or Hunter's the right flank.

That last point only applies from **level 16**. So your best Center on day one may not be your best in the second week.

Between two finalists, prefer the sturdier. Both enemy flanks turn on the Center once their lane is clear, and **a dragon without troops leaves the fight**.`,
    tags: ['optimization', 'center', 'aura', 'vanguard', 'placement'],
  },
  {
    id: 'optimisation-mono-type-degat',
    cat: 'astuces',
    sub: 'Optimizations',
    q: 'Should I build an army around a single damage type in Azizarudad?',
    a: `**It's a good starting point**, because everything is shared: the same stat research and the same debuff then serve several dragons at once.

The main families:
- **Physical** · raise Strength · lower enemy Instinct. Vhagar, Meleys and Daemoros meet here, with archers.
- **Fire** · raise Intelligence · lower Initiative. Caraxes, Shadowsong and Tairax, with cavalry.
- **Tactical** · raise Instinct · aim at low Intelligence. Kalspire, Velar and Starshower, with shields.
- **Mixed** · two different hitters and a support. Less stacking, but no single defense stops it.

Specializing has its downside: an opponent who is very high in the stat that blocks you slows all three of your dragons at once. So give your second army another main type.

And don't push purity so far as to dismiss a good healer or lose a green. **Two matching hitters** are enough to make the idea pay.`,
    tags: ['optimization', 'damage', 'archetypes', 'build', 'synergy'],
  },
  {
    id: 'optimisation-empiler-initiative-recherche',
    cat: 'astuces',
    sub: 'Optimizations',
    q: 'In what order should I stack Initiative bonuses in Azizarudad?',
    a: `Start with what is free, and finish with what needs a high House Level. Initiative lets you act earlier and withstand fire; just don't overpay for it.

From the easiest to the hardest to get:
1. **Green affinity and level**: the first adds 20% to the dragon's stats just for picking the right troop.
2. **The First Flame research**: stage I comes as early as the second row of Dragon Care and helps all your dragons.
3. **Heirlooms**: their Initiative slots wait for House Levels 50, then 83.

Stars lift it all over the seasons, and **King's Landing** adds 5% for as long as your faction holds it.

For turn order, only getting ahead counts: beating an enemy by a little or by a lot comes to the same. If your reports already show you first and fire does you little harm, **move on to your attack stat**.`,
    tags: ['optimization', 'initiative', 'research', 'heirlooms', 'stats'],
  },
  {
    id: 'optimisation-remplir-troupes-max',
    cat: 'astuces',
    sub: 'Optimizations',
    q: 'Do a few missing troops change a fight in Azizarudad?',
    a: `**Yes, more than it seems.** A dragon's troops are both its striking power and its health. If it sets out short, it kills more slowly, gives the enemy more chances to hit back and melts away that much sooner. Saving soldiers at the start can cost you more of them in the end.

The shortfall often creeps in without a defeat. Capacity grows with **a level, a star, the Dragon Army research** and, in season 4, a commander: an army that was full yesterday may have room to spare this morning. After each such gain, go over all three dragons.

When the Barracks can't keep up, don't share the shortage out evenly. Fill your first army completely, then the second, and leave the last at home if you must.

Lastly, before an alliance evening, keep **enough to refill** after the first wave. It's often the second outing that captures the target.`,
    tags: ['optimization', 'troops', 'capacity', 'barracks', 'losses'],
  },
  {
    id: 'optimisation-plusieurs-vagues-attrition',
    cat: 'astuces',
    sub: 'Optimizations',
    q: 'How do I get the most from an attack in several waves in Azizarudad?',
    a: `**Give the hardest job to the army that takes it best.** The first wave meets an intact defender, and so its full damage. The later ones find an opponent that hasn't recovered its troops and hits softer and softer.

So sending your weaker armies first “to wear it down” is often bad math: they fall before they have used their Commands. Keep them for the end, when little is left to kill, and only bring in the siege once the defense is empty.

Don't start what you can't finish. A stalemate gives **no loot**, and a target left at death's door is a gift to the next passerby. Before leaving, check that all your waves are ready, and compare their march times so that they arrive in the order you want.

Between two reports, watch the enemy's numbers. If they go back up, reinforcements have arrived, or it's a season 4 wild dragon: **tighten the waves or cut your losses**.`,
    tags: ['optimization', 'waves', 'attrition', 'stalemate', 'alliance'],
  },
  {
    id: 'piege-dragon-affinite-rouge',
    cat: 'astuces',
    sub: 'Mistakes to avoid',
    q: 'What does a dragon with a red affinity cost me in Azizarudad?',
    a: `On paper, **−20% stats**. But today red only applies to siege, whose affinity plays no part in dragon fights. The common trap is quieter: a **neutral** dragon where it could be green.

For a stat that would be 100:
- **Green** → 120.
- **Neutral** → 100, a sixth less than the same dragon on a green troop.
- **Red** → 80.

No warning color marks a neutral, and you think your army is fine because nothing is red. Syrax leading cavalry looks just fine; with pikemen or archers, its stats would gain 20% at no cost at all.

So review your armies by **counting the greens**, instead of looking for reds. A neutral can stay if it has far more stars than its replacement, or if its Command makes the trio work. Otherwise, swap it with a dragon from another army.`,
    tags: ['mistakes', 'affinity', 'red', 'neutral', 'siege'],
  },
  {
    id: 'piege-diluer-type-troupe',
    cat: 'astuces',
    sub: 'Mistakes to avoid',
    q: 'My three dragons like three different troops: what do I do in Azizarudad?',
    a: `**Split them up, or choose which one to favor.** An army leads only one troop type: with Vaeldra (pikemen), Daemoros (archers) and Shadowsong (cavalry), two dragons out of three will be neutral whatever you do.

To break the deadlock:
1. **Pick your anchor**, the one that has the most stars and does the work in your reports.
2. **Take its green troop**; if it has two, the one in which your research is furthest along.
3. **Build around it**, even with weaker dragons. For Daemoros, Zivern and Arrax are green with archers.

The two you drop aren't lost: each can become the starting point of another army.

The false cure is to change troops every day to please each in turn. You end up with research scattered over three branches, and still only one green per fight. **Decide once**, then let your research widen the gap.`,
    tags: ['mistakes', 'troop type', 'affinity', 'build', 'research'],
  },
  {
    id: 'piege-dragon-pour-capacite-troupes',
    cat: 'astuces',
    sub: 'Mistakes to avoid',
    q: 'Should I pick my dragons for their troop capacity in Azizarudad?',
    a: `**No, except for demolition.** Capacity mostly reflects the level and stars that you have already given a dragon. Sorting your Pit by that figure brings up your old favorites, and teaches you nothing about what they're worth together.

New recruits are the ones that suffer. A freshly hatched dragon carries few soldiers, so you leave it aside, so it doesn't level up. Compare it with the others **at a similar level** before you decide: its affinity and its Command don't show in a headcount.

In a fight numbers count, but they work through stats, healing and debuffs. A green or a good partner makes up for a small gap in troops; a gap of two to one calls for levels first.

Against a **structure with no defenders** it all flips, since only the soldiers deal the damage. For your siege army, go ahead and take the biggest carriers that your combat armies don't need.`,
    tags: ['mistakes', 'capacity', 'troops', 'siege', 'build'],
  },
  {
    id: 'piege-gaspiller-noyaux-or',
    cat: 'astuces',
    sub: 'Mistakes to avoid',
    q: 'How do I avoid wasting my gold Cores in Azizarudad?',
    a: `**Don't spend them just because an upgrade is available.** Gold Cores are the scarcest, and all your legendaries share them. Since a habit level is permanent, treat every Core you spend as gone for good.

Waste comes in three forms. There's spreading thin: a level for everyone so that nobody feels left out. There's novelty: the legendary that has just hatched and has no army yet. And there's the habit picked for its name, whose effect boosts damage that your trio doesn't deal.

Before you confirm, read what the next level adds and ask yourself: *in which of this week's fights will I see it?* If you have no answer, wait.

You can overdo it the other way too. Saving everything for a habit that unlocks at 10★ when your dragon has four stars means going without for a very long time. Upgrade **the unlocked habits of your most played legendary**, and only save for a star that is close.`,
    tags: ['mistakes', 'cores', 'legendary', 'habits', 'breedmarks'],
  },
  {
    id: 'piege-negliger-house-level',
    cat: 'astuces',
    sub: 'Mistakes to avoid',
    q: "Why shouldn't I neglect my House Level in Azizarudad?",
    a: `Because it's **the switch for your permanent bonuses**. After hearing so often that you should favor what survives the reset, it's easy to neglect a level that starts over, and play for weeks with your heirlooms turned off.

The two kinds of progress need each other:
- **Permanent progress** (stars, habits, heirloom ranks) sets what your account can become.
- **Seasonal progress** (House Level, Stronghold, research, levels) decides how much of it you use today.

The older your account, the more the oversight costs: a beginner has almost nothing to turn back on, while a veteran finds ranks already paid for at every threshold.

Open your two trees and look for **the first inactive cluster you have invested in**. Then see in the game what raises your House Level, and give those actions priority up to that threshold. It comes before buying a rank in a cluster that is still closed.`,
    tags: ['mistakes', 'house level', 'heirlooms', 'permanent', 'reset'],
  },
  {
    id: 'piege-depenser-sans-plan',
    cat: 'astuces',
    sub: 'Mistakes to avoid',
    q: 'What plan keeps me from spending at random in Azizarudad?',
    a: `Write one sentence: **“this Reign, I play this trio with this troop”**. Any expense that doesn't serve it waits its turn. Without it, you buy whatever is affordable at the moment, and there's never enough left for what matters.

Then go down this list, stopping at the first gap:
1. **What blocks you**: the Stronghold tier or the objective that holds your campaign back.
2. **What fights**: the trio's troops and levels.
3. **What strengthens it this season**: research for its troop and its stats.
4. **What strengthens it forever**: its stars and its habits.
5. **The next in line**: the second army, by the same method.

The fourth point is paid in other currencies than the first three: move it along in parallel as soon as you have the materials.

Reread your sentence **once a week**. A lucky pull can be a reason to change it; a single defeat or an expiring offer can't.`,
    tags: ['mistakes', 'priorities', 'resources', 'plan', 'spending'],
  },
  {
    id: 'piege-compter-sur-7pct-cible-inconnue',
    cat: 'astuces',
    sub: 'Mistakes to avoid',
    q: 'Can I count on the ±7% against an unknown target in Azizarudad?',
    a: `**No.** If the four combat troops are equally likely on the other side, you have one chance in four of countering and one in four of being countered. Guessing gains nothing on average.

| Target | Its troop | Your choice |
|---|---|---|
| Tile below level 10 | **Known** | Counter it if you stay green |
| Tile of level 10 or more | To be scouted | Failing that, your best army |
| Beast or knight | Read it on the target | Adapt only if it's shown |
| A player's army | **Can change** | A recent report, or nothing |
| Place with several defenders | May vary from one to the next | Solid armies, in waves |

The real danger is leaving a green, well-researched troop for a gamble. You then give up 20% of your stats, for certain, in the hope of 7% on your hits.

When you don't know, leave enough margin to **win even when countered**. The advantage, if it comes, will only lighten your losses.`,
    tags: ['mistakes', 'troop advantage', 'scout', 'matchup', 'troop type'],
  },
  {
    id: 'idee-recue-gagner-en-moins-7pct',
    cat: 'astuces',
    sub: 'Common myths',
    q: 'Does winning at −7% prove that my comp is good in Azizarudad?',
    a: `**No: it proves that you had a margin.** The troop disadvantage is modest. A few levels more, deeper research or a defender already worn down are enough to erase it, even with a mismatched trio.

The word “victory” hides everything you want to know. Two armies can beat the same target, one in three rounds and almost intact, the other in nine and half destroyed. The first moves on to the next, the second goes home to recover. Add the Commands that trigger by chance, and a single fight no longer proves much.

To test a comp, pick targets of the same level and the same troop, tough enough to resist you. Set out full every time, **change only one thing**, and note your losses over several tries.

The reasoning holds the other way too. A defeat at +7% against a far more advanced account doesn't condemn your trio: look at **the gap in stars and troops** before you take everything apart.`,
    tags: ['myths', 'troop advantage', 'matchup', 'build', 'report'],
  },
  {
    id: 'idee-recue-puissance-egale-tout',
    cat: 'astuces',
    sub: 'Common myths',
    q: 'Does the highest power always win in Azizarudad?',
    a: `**No.** The 🔥 figure sums up the development of one dragon taken alone. It lets you follow its growth, but a fight is between two teams, and a sum doesn't describe a team.

It tells you nothing about:
- **Affinity**: three green dragons against three neutrals is a 20% gap in stats.
- **Placement**: who spreads its aura from the Center, which flank gets the vanguard.
- **Synergies**: a debuff or a heal is worth what the partners make of it.
- **The opponent**: its troop, and the stat it sets against your damage.

Don't go to the other extreme. A huge gap reflects real levels and real stars, which no trick will make up for. Power is for **ruling out absurd fights**; between similar armies, it doesn't name the winner.

If a change lowers your total and your losses at the same time, keep it. You even gain opponents who underestimate you.`,
    tags: ['myths', 'power', 'synergy', 'affinity', 'placement'],
  },
  {
    id: 'idee-recue-recherche-ecrase-tout-toujours',
    cat: 'astuces',
    sub: 'Common myths',
    q: 'Does troop research always outweigh everything else in Azizarudad?',
    a: `**Only once it has been raised.** It ranks first among the levers, ahead of affinity, the capital and the troop advantage. That ranking describes an account well into its Reign, and every reset makes it false for a while.

What counts is the gap between your own branches:
- **They're low, or level with each other** → research decides nothing. Follow your dragons' greens.
- **One is far ahead** → it can justify a neutral dragon, since it helps all three at once.

To know where you stand, read in the game the damage and defense bonuses of the two troops that tempt you. Don't compare them figure for figure with affinity's 20%, which applies to stats: try both armies.

Even at its peak, research doesn't fill a half-empty dragon or unlock a habit. The best thing is **never having to choose**, by researching the troop your dragons are green on from the start.`,
    tags: ['myths', 'research', 'affinity', 'early game', 'late game'],
  },
  {
    id: 'idee-recue-scripter-ordre-combat',
    cat: 'astuces',
    sub: 'Common myths',
    q: 'Can I predict a fight turn by turn in Azizarudad?',
    a: `**Only in part.** You know the rounds in which some Commands go off, but you give no orders once the fight has begun, and it unfolds differently from one time to the next.

Four things upset your script:
- **Initiative is worked out again** every round: one debuff is enough to swap two dragons.
- **Some effects depend on chance**, like Vaeldra's Taunt or Syrax's buff.
- **The enemy interferes**, and a stun can land at the worst moment.
- **Targets change** when a dragon runs out of troops and retreats.

So a chain that needs three conditions rarely comes off. Supposing each has one chance in two, it happens only once in eight.

Prefer pairings **that tolerate disorder**: a debuff that is renewed often, an aura that is there from the opening, dragons that are useful even when their combo misses. Build for the ordinary fight, and take the perfect one as a gift.`,
    tags: ['myths', 'initiative', 'turn order', 'chance', 'combat'],
  },
  {
    id: 'meta-early-vs-late-recherche',
    cat: 'astuces',
    sub: 'Meta by stage',
    q: 'How do priorities change from the start to the end of a Reign in Azizarudad?',
    a: `At the start, **your dragons choose your troop**; at the end, your research chooses your dragons. The whole season is about getting from one to the other without contradicting yourself.

While research is low:
- **stay flexible**, as changing troops costs you almost nothing;
- **plan for short fights**, since small targets fall before late Commands go off;
- **go for volume**, with armies that are out all the time.

Once it's well advanced:
- **stay loyal** to your branch, and recruit for it;
- **plan for long fights**, because healing and stacking effects count against players and fortified places.

The switch has no date. You'll know it has come when the same trio does clearly better with your researched troop than with another it's just as green on.

So be wary of comps copied from a more advanced server. Always ask **at what point in the Reign** they proved themselves.`,
    tags: ['meta', 'early game', 'late game', 'research', 'priorities'],
  },
  {
    id: 'meta-late-game-recherche-roster',
    cat: 'astuces',
    sub: 'Meta by stage',
    q: 'Which troop research should I push in the late game in Azizarudad?',
    a: `The one for the troop that **your highest-starred dragons** lead, in the greatest number of armies. Damage II and Defense II each have ten levels per troop: better to finish one than to start four.

To pick it:
1. **List your six best dragons**, those that fight the decisive battles.
2. **Count their greens** by troop. Kalspire and Malachite, for instance, vote for both cavalry and shields.
3. **Break the tie** by the levels already researched, then by the capital that your faction holds firmly.

Once that branch is complete, open a second troop that covers its weakness. If you play shields, cavalry counters you: pikemen answer it, provided you have the dragons to lead them.

A new legendary two weeks before the end is no reason to start from scratch. Finish what you began, and **build the next Reign around it**.`,
    tags: ['meta', 'late game', 'research', 'roster', 'troop type'],
  },
  {
    id: 'meta-early-game-auras-affinite',
    cat: 'astuces',
    sub: 'Meta by stage',
    q: 'What should I rely on early in a Reign, without research, in Azizarudad?',
    a: `On **what works from the first fight and needs no building**. For a few days nobody has serious research: a well-tuned trio takes tiles that its neighbors can still only look at from afar.

Tune it in this order:
1. **Stars**: start from your most advanced dragons, whose habits came through the reset.
2. **Affinity**: find the troop that makes three of them green, or at least the best two.
3. **The aura**: give the Center to the one that helps the others most.
4. **Level**: focus your meat on them, with level 16 for the Center as your first goal.

Other things being equal, prefer a Command that goes off early. Daemoros or Thunderstrike hit from the first round, while Caraxes waits for the third and may never breathe on a small tile.

This lead is temporary, so **convert it**: the tiles you take today will pay for the research that keeps you ahead.`,
    tags: ['meta', 'early game', 'auras', 'affinity', 'level'],
  },
];
