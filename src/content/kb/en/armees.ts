/*
 * Supplies the English text of the "armees" category as plain data: questions with Markdown
 * answers on building trios, choosing a troop, affinity, slots, goals and common mistakes. Nothing
 * is computed here. The helpers in consultation.ts do the work: fondre pairs each entry with its
 * French twin through cat and id, subsOf groups entries by their exact sub text, and search reads
 * the question, the answer and the tags. The ids therefore stay in French while the text a reader
 * sees is in English.
 */
import type { ArticleSavoir } from '../article';

/**
 * An id changed here alone no longer matches its French key, so fondre shows the French article
 * instead, and an id with no French twin never appears. Spell sub identically across a group,
 * since one different letter makes a second heading and cuts the entry off from its voisins.
 * Answers keep their line breaks and start at column zero because indentation would enter the
 * text. Figures are worked out by hand: the twelve-dragon roster has 5 + 4 + 4 + 4 = 17 greens,
 * twelve dragons plus five listed twice, so one changed affinity means redoing the count and the
 * split.
 */
export const armees: readonly ArticleSavoir[] = [
  {
    id: 'composer-une-armee-recette',
    cat: 'armees',
    sub: 'Building an army',
    q: 'How do I build a good army in Zave ru Vizuzur Azizarudad?',
    a: `Build it **around a single dragon**, your best attacker, and pick the other two to suit it. An army is three seats (left flank, Center, right flank) and one troop.

A recipe that works:
- **One dragon that hits**: it sets the damage type and the troops you can use.
- **One dragon that helps it**: by buffing it, or lowering the stat that resists it.
- **One dragon that keeps things going**: healing, protection or Taunt.

Look for those three roles among dragons that are **green on the same troop**. On shields, for instance: Kalspire hits, Velar gives its allies Advantage, Malachite heals. One dragon can cover two roles, which frees a seat for a second attacker.

Finish this army before you think about the other four. **If you can't say what one of the three is for, that's the one to replace.**`,
    tags: ['army', 'lineup', 'recipe', 'center', 'affinity'],
  },
  {
    id: 'choisir-le-centre-de-son-armee',
    cat: 'armees',
    sub: 'Building an army',
    q: 'Which of my three dragons should go in the Center?',
    a: `By default, the one whose **aura and vanguard ability do the most for the other two**, as long as it's tough enough: all three enemies can reach it.

Work by elimination:
- **Rule out any below level 16**, if another has reached it: their vanguard ability is still asleep.
- **Rule out the one that always retreats first** in your reports.
- **Among those left**, read what each would give from that seat.

There are two exceptions. For a close duel, favor the dragon that brings Initiative. For burst on small targets, put your earliest attacker in the middle: it reaches every lane from there, and the fight will be over before toughness matters.

The choice isn't final. **Ask the question again each time you unlock a habit.**`,
    tags: ['center', 'aura', 'vanguard', 'burst', 'initiative'],
  },
  {
    id: 'limites-dragons-armees-terrain',
    cat: 'armees',
    sub: 'Building an army',
    q: 'How many dragons can I field in all in Azizarudad?',
    a: `**Fifteen at most**: three per army, five armies. A dragon only takes one seat at a time, and it's the Army Expansion research that opens the slots.

So more than half of the game's dragons will stay on the bench, even with a complete collection. That changes how you split your roster:
- **Fewer than six dragons**: a single army, the best you can make.
- **Six to fourteen**: full trios, from strongest to weakest.
- **Fifteen or more**: a newcomer has to take someone's seat to deserve your resources.

Watch out for the dragons every team wants. A healer like Malachite improves almost any trio, but can only serve in one. **Give it to the army that fights your hardest battles**, and build the others as if it didn't exist.`,
    tags: ['limits', 'slots', 'armies', 'army expansion', 'roster'],
  },
  {
    id: 'remplir-les-deux-flancs',
    cat: 'armees',
    sub: 'Building an army',
    q: 'How do I choose and place the two flank dragons?',
    a: `Start with two dragons that are **green on the army's troop**. The flanks follow the same rules on the left and on the right: what matters first is who you put there.

To choose between several candidates:
- **Keep the one that lowers a key enemy stat**, if your other two dragons benefit. Its own small damage doesn't show its worth.
- **Favor the one whose Command hits several lanes**: a flank doesn't strike the far flank by itself.
- **Avoid a big level gap**: a flank that gives way exposes your Center.

Sides are decided last, by the Center. Its vanguard ability helps the left if it's a Warrior or Sentinel, the right if it's a Champion or Hunter. So with Kalspire in the middle, **the dragon you want to favor goes on the right**.`,
    tags: ['flank', 'placement', 'affinity', 'debuff', 'lineup'],
  },
  {
    id: 'choisir-type-troupe-armee',
    cat: 'armees',
    sub: 'Troop type',
    q: "How do I choose an army's troop type in Azizarudad?",
    a: `Take the one you've **put the most research into**, and let **affinity** decide when two types are close. Early in a Reign your research is even, so the greens decide.

For a given trio, look in this order at:
- **Your research** in damage and defense for each troop, in War Tactics.
- **How many dragons are green**, and which: your attacker's green counts most.
- **Your faction's capitals**: some give +5% to one troop.

The goal is for all three answers to point to the same type. If they disagree, your research has gone one way and your collection another: correct one or the other.

A capital can fall tomorrow; your dragons won't. **Never pick a troop for that bonus alone.**`,
    tags: ['troop type', 'research', 'affinity', 'war tactics', 'capital'],
  },
  {
    id: '5-types-de-troupe-differences',
    cat: 'armees',
    sub: 'Troop type',
    q: 'What are the five troop types, and which is best?',
    a: `**Cavalry, shields, archers, pikemen and siege.** None of the first four dominates: each beats one and loses to another, for ±7% per hit.

What sets them apart for you is the dragons that go with them:
- **Cavalry**: beats shields; 15 green dragons.
- **Shields**: beat archers; 15 green dragons.
- **Archers**: beat pikemen; 13 green dragons.
- **Pikemen**: beat cavalry; 13 green dragons.

**Siege** is a tool rather than a fifth option: bad against every army, three times as effective against structures.

When a troop comes into fashion on your server, it's often because a famous trio carries it. Without those dragons, you'd only be copying the uniform. **The best troop is the one your best three lead.**`,
    tags: ['troop type', '±7%', 'siege', 'cavalry', 'counter'],
  },
  {
    id: 'type-troupe-peu-de-recherche',
    cat: 'armees',
    sub: 'Troop type',
    q: 'Which troop should I favor while I have little research?',
    a: `The one **where your first research and your green dragons meet**. With few levels invested, changing your mind is still cheap, so get it right now.

Take a roster of six dragons: Vaeldra, Jagadrix, Rhysarion, Velar, Daemoros and Thunderstrike. Counting the greens gives:
- **Pikemen**: Vaeldra, Jagadrix, Rhysarion → a full trio.
- **Shields**: Rhysarion, Velar → one short.
- **Archers and cavalry**: just one dragon each.

Even with a level or two already put into archers, this player should go with pikemen, and keep shields as a second option.

Do the same count with your best six, leaving out the ones you're hoping to get. **Research follows the dragons you have.**`,
    tags: ['troop type', 'roster', 'early game', 'research', 'affinity'],
  },
  {
    id: 'origine-des-troupes-caserne',
    cat: 'armees',
    sub: 'Troop type',
    q: 'Where do my troops come from, and which should I train?',
    a: `They come out of your **Barracks**. They're generic soldiers: they don't belong to any dragon, and all your armies draw on the same reserve.

Devote most of your production to **your main troop**, the one your best army leads. That's the one your research helps, the one that marches most often, and so the one you'll need to top up.

The shared reserve hides a trap: a secondary army that bleeds on targets too hard for it uses up the resources and training time your first will need tonight. The same soldiers do far more under your best dragons.

Before a war, add up the capacity of your combat armies and compare it with your reserve. **If you can't fill them all, start with the strongest.**`,
    tags: ['troops', 'barracks', 'production', 'troop type', 'reserve'],
  },
  {
    id: 'affinite-plus-20-pourcent-effet',
    cat: 'armees',
    sub: 'Affinity +20%',
    q: 'What does my army really gain from a green affinity?',
    a: `**+20% stats for each green dragon.** The bonus isn't shared and doesn't add up: three greens means three dragons at +20%, not one army at +60%.

For a stat worth 100:
- **Green** → 120.
- **Neutral** → 100.
- **Red** → 80, which is −20%.

Since every stat goes up, the dragon hits harder, takes hits better and acts earlier. And because it's a percentage, the gain grows with the dragon: affinity never becomes a detail.

The army screen shows you the color once the dragons are placed and the troop is chosen. It depends on the dragon, not on your account: you fix a neutral by changing the troop or the dragon.

Go through your armies and count the greens. **Every missing green is a gain you can take without spending.**`,
    tags: ['affinity', '+20%', 'green', 'neutral', 'stats'],
  },
  {
    id: 'trouver-ses-dragons-verts',
    cat: 'armees',
    sub: 'Affinity +20%',
    q: 'How do I find which of my dragons are green together?',
    a: `Note the affinities on each one's card, then **sort them by troop**. In Korvane, a dragon's page gives them too, even if you don't own it yet.

Here's the result for a roster of twelve dragons:
- **Pikemen**: Syrax, Caraxes, Vaeldra, Rhysarion, Jagadrix.
- **Archers**: Syrax, Vhagar, Daemoros, Zivern.
- **Cavalry**: Caraxes, Vermax, Shadowsong, Thunderstrike.
- **Shields**: Vhagar, Rhysarion, Vermax, Velar.

Five of them appear on two lines: those are your wild cards. Place the ones with a single green first, then fill the gaps with the others. Here, Caraxes, Vaeldra and Jagadrix go on pikemen; Syrax, Daemoros and Zivern on archers; Vermax, Shadowsong and Thunderstrike on cavalry; Vhagar, Rhysarion and Velar on shields.

Twelve greens out of twelve, but Syrax is split from Caraxes. **If a pair makes your first army clearly stronger, it comes before this tidy arrangement.**`,
    tags: ['affinity', 'green', 'roster', 'pikemen', 'shields'],
  },
  {
    id: 'affinite-siege-ne-compte-pas',
    cat: 'armees',
    sub: 'Affinity +20%',
    q: 'Does siege affinity count in dragon fights?',
    a: `**No.** Green or red, siege affinity plays no part when two armies clash. You can ignore it when you build your combat trios.

That saves you from two misreadings:
- **A red on siege isn't a flaw.** Syrax, Malachite and Meleys all have one, and they're near the top of Korvane's tier list.
- **A green on siege isn't one more troop.** Vhagar shows three greens, but only has two to fight with: shields and archers.

So don't switch a trio to siege just because everything lights up green: you'd be giving it a troop that's weak against all the others, for nothing in return.

For an army meant for structures, the test is a different one: damage there depends on the number of soldiers. **So sort your spare dragons by troop capacity.**`,
    tags: ['affinity', 'siege', 'red', 'structures', 'myth'],
  },
  {
    id: 'affinite-ou-recherche-leviers',
    cat: 'armees',
    sub: 'Affinity +20%',
    q: 'Affinity or research: which do I follow when they disagree?',
    a: `**Affinity early in the Reign, research once it has built a real lead.** The first is worth +20% stats from day one; the second starts at zero and grows for weeks.

Once the trees are well advanced, the levers rank like this: troop research > green affinity > capital (+5%) > counter (±7%, and only if you can see the enemy).

To find out where you stand:
- **Compare your bonuses** to damage and defense on the two troops. Only the gap matters.
- **Count the greens** you'd lose. One neutral support is bearable; three neutrals seldom are.

If you're still unsure, Korvane's composer tries all four troops with your account's figures. And next Reign, avoid the dilemma: **research the troop of your greens from the start**.`,
    tags: ['affinity', 'research', 'levers', '+20%', 'priority'],
  },
  {
    id: 'debloquer-slots-extension-armee',
    cat: 'armees',
    sub: 'Slots & army size',
    q: 'How do I unlock an extra army slot?',
    a: `With the **Army Expansion** research, in the first row of the War Tactics tree. Each of its four levels opens a slot, up to five armies. If the next one is locked, read in the game what it requires.

Like all research, it **starts over every Reign**. You still have your fifteen dragons when a season begins, but not the seats to field them.

Get ready for each new slot while the research runs:
- **three dragons** that are free, and green on the same troop if possible;
- **troops** in reserve to fill them;
- **easy targets** nearby, since they'll start small.

A veteran with a deep collection should rush it. With seven dragons in all, the third slot can wait: **open them as fast as you can fill them**.`,
    tags: ['slots', 'army expansion', 'unlock', 'reset', 'armies'],
  },
  {
    id: 'taille-maximale-une-armee',
    cat: 'armees',
    sub: 'Slots & army size',
    q: "What sets an army's maximum size in Azizarudad?",
    a: `Army size is the **sum of its three dragons' capacities**. So to make it bigger, each of them has to carry more troops.

Four things contribute:
- **Its level**, back to 1 every season.
- **The Dragon Army research**, which resets too.
- **Its stars**, which stay.
- **A commander**, from season 4 on: up to +20% for their army.

The Barracks isn't on the list. It enlarges your reserve, not your armies: you can have a Stronghold packed with soldiers and dragons that only take a handful along.

So it's normal to start out tiny again after a reset. To grow back fast, see which of your three dragons has the lowest level, and **start with that one** while the research runs.`,
    tags: ['army size', 'capacity', 'reign level', 'troops', 'stars'],
  },
  {
    id: 'remplir-chaque-dragon-au-maximum',
    cat: 'armees',
    sub: 'Slots & army size',
    q: 'Should I always fill my dragons with as many troops as they hold?',
    a: `**Yes, whenever there's a fight.** Leaving half full to “save troops” does the opposite: you hit less hard, the enemy lives longer, and it hits you for more rounds.

A full army shortens the fight, and a short fight costs fewer soldiers. It also keeps each dragon safe from an early retreat, which would cost you its Command.

Three moments when you can set out short without noticing:
- **after a level-up**, because capacity has just gone up;
- **after a level of research** in Dragon Army;
- **after a string of small wins**, whose losses add up.

Not enough in reserve for everyone? Leave an army at home. **Two full armies beat three depleted ones.**`,
    tags: ['troops', 'capacity', 'losses', 'reign level', 'refill'],
  },
  {
    id: 'organiser-cinq-slots-set-fixe',
    cat: 'armees',
    sub: 'Slots & army size',
    q: 'How do I organize my five armies so they all get used?',
    a: `Give each one **a job**, and keep the same trios from day to day. A fixed set goes back out in a few taps, and that's what gets all five actually marching.

A simple split:
- **Armies 1 and 2**: long fights, players and big targets. Your best dragons, with healing.
- **Armies 3 and 4**: burst, for everyday tiles and damaged defenders.
- **Army 5**: dragons that need leveling, or siege on assault days.

Don't spread your best dragons around to get five average armies: none of them would take the targets that matter.

Note the highest tile level each one beats without heavy losses. Then every time you log in, you know where to send it. **Only rework the set when a dragon hatches or gains a habit.**`,
    tags: ['fixed set', 'slots', 'burst', 'armies', 'organization'],
  },
  {
    id: 'compo-cible-connue-ou-cachee',
    cat: 'armees',
    sub: 'Which army for which goal',
    q: 'Should I adapt my comp to each target in Azizarudad?',
    a: `Only when you **know its troop**. There are two kinds of target, and two ways to go about them.

Depending on what you can see:
- **Troop known**, as on a tile below level 10 or after scouting: go for the +7%.
- **Troop hidden**: send your most solid army, as it is.

Even in the first case, adapting seldom means rebuilding. The cheapest way is to **deal out the targets**: your shields take the tile guarded by archers, your cavalry the one guarded by shields. Nobody goes home to switch troops, and nobody loses a green.

Before a farming session, spot several tiles at once and assign them to your armies. In one fight the gain is slim; **over a week, it's whole batches you don't have to train**.`,
    tags: ['comp', 'scouting', '±7%', 'tile', 'counter'],
  },
  {
    id: 'compo-robuste-cible-inconnue',
    cat: 'armees',
    sub: 'Which army for which goal',
    q: 'Which army do I send at a target I know nothing about?',
    a: `One with **no weak spot**, rather than one that's brilliant against a single opponent. It has to hold up even if it runs into its counter.

Check before you leave:

1. **Three green dragons**, on a troop you've researched.
2. **A Center at level 16** or above, with the right ally on the flank it favors.
3. **A way to survive**: healing, Resistance or Taunt.
4. **Damage that doesn't depend on a roll**, on at least one dragon.
5. **Full troops** in all three lanes.

Leave the specialists behind, such as a dragon picked to curb fire: you don't know there'll be any.

This first attack doubles as reconnaissance. **Hold one army back** until you've read the report.`,
    tags: ['comp', 'all-round', 'checklist', 'pvp', 'survival'],
  },
  {
    id: 'compo-plusieurs-vagues-grosse-cible',
    cat: 'armees',
    sub: 'Which army for which goal',
    q: 'In what order do I send my armies at a big target?',
    a: `**Strongest first**, in most cases. It's the only one that lasts long enough against a fresh defender to get all its Commands off; a small army would melt with barely a dent made.

A well-ordered assault:
- **Opener**: your long-fight army, which breaks the bulk of the troops.
- **Follow-up**: the second one, ideally with the countering troop.
- **Finisher**: a burst army, for the leftovers.
- **Demolition**: siege, if there's a structure, once the defense is cleared.

You're not after a comp that can do it all alone, but a queue in which each army meets an enemy its own size.

In an alliance, the same rule holds between players: big accounts open, small ones finish. **Get the order of arrival settled before anyone leaves.**`,
    tags: ['comp', 'waves', 'attrition', 'big target', 'siege'],
  },
  {
    id: 'compo-burst-petites-cibles',
    cat: 'armees',
    sub: 'Which army for which goal',
    q: 'Which comp suits small targets that fall in two rounds?',
    a: `A **burst** army: three dragons that hurt right away. In a fight of one or two rounds, anything that comes later doesn't exist.

Read the Commands' timing:
- **Take**: the ones that go off in round 1, like Meleys, Daemoros, Crimson, Zivern or Thunderstrike.
- **Leave**: round 3 blasts, like those of Caraxes or Tashix, and effects that stack.
- **Hand back to the war armies**: healers, who'll have next to nothing to repair.

On archers, Daemoros, Zivern and Crimson make an all-green trio that hits from the opening. Initiative counts for a lot here: a defender dropped before its turn costs you nothing.

If your reports stretch to four or five rounds, the target isn't small anymore. **Step back down, or send an army built to last.**`,
    tags: ['comp', 'burst', 'farming', 'short fight', 'tile'],
  },
  {
    id: 'compo-objectif-xp-leveling-dragon',
    cat: 'armees',
    sub: 'Which army for which goal',
    q: 'Which targets should I attack to level my dragons?',
    a: `The **highest your army beats with few losses**, among beasts, wild dragons and tiles. Compare the XP in your reports, and weigh it against troops lost and march time.

To bring up a straggler, form a training army:
- **Two solid dragons** that win the fight by themselves.
- **The pupil on a flank**, less exposed than in the Center.
- **The two solid dragons' troop**, even if the pupil is neutral on it.

Aim one notch lower than usual, since the trio is weaker, and check after the first fight what the pupil actually earned.

The Combat Training research raises the XP from every outing. As soon as the pupil hits the campaign's cap, **give its seat to the next one**.`,
    tags: ['dragon xp', 'leveling', 'beasts', 'tile', 'level'],
  },
  {
    id: 'erreur-dragon-affinite-rouge',
    cat: 'armees',
    sub: 'Army-building mistakes',
    q: "Is it bad to field a dragon that's red or neutral on my troop?",
    a: `Red costs **−20% stats**, but you won't meet it in a combat army: today only some dragons are red, and only on siege. **The real mistake is the neutral**, because nothing warns you.

A neutral leaves on the table the +20% a green would have had. Whether that's forgivable depends on the dragon:
- **Your main attacker**: fix it now, as the whole army depends on it.
- **An outstanding support**: keep it if it brings more than its green replacement.
- **A filler**: swap it for a green of similar level.

The mistake often creeps in after a swap: you replace a dragon, and the troop is still the old trio's. **After every change, look at the three colors again.**`,
    tags: ['mistake', 'affinity', 'red', 'neutral', 'green'],
  },
  {
    id: 'erreur-disperser-types-de-troupe',
    cat: 'armees',
    sub: 'Army-building mistakes',
    q: "Why shouldn't I give each army a different troop?",
    a: `Because **research is paid for troop by troop**. Each type has its own damage and defense nodes: follow four, and you pay for four series and finish none before the reset.

Two armies on the same troop, on the other hand, share the same research. Every level you buy counts twice.

A good balance:
- **One main troop**, for your best army, and the second if your greens allow.
- **One secondary troop**, so the same counter doesn't work on you everywhere.
- **The rest as affinities dictate**, with no research put into them.

So there's nothing wrong with your fifth army carrying another troop, if its dragons are green on it. The mistake is trying to fund it like the first. **Vary your troops if you must; always focus your research.**`,
    tags: ['mistake', 'troop type', 'research', 'mono-type', 'spreading thin'],
  },
  {
    id: 'erreur-gaspiller-le-centre',
    cat: 'armees',
    sub: 'Army-building mistakes',
    q: "How can I tell if I'm wasting my army's Center?",
    a: `Ask yourself this: **what would the army lose if that dragon moved to a flank?** If the answer is “nothing”, the Center is wasted.

The three usual ways to waste it:
- **The seat of honor**: you put your favorite dragon there without reading what it gives the others.
- **The wrong aura**: a fire buff between two Warriors, or a long-fight perk on tiles you flatten in one round.
- **The wrong side**: the vanguard favors one flank, and the dragon that would benefit is on the other.

None of these shows in the power figure, which is why you can drag them along for a whole Reign.

The fix takes no resources and no new dragon. Tonight, reread your Centers' abilities, army by army, and **swap before you spend**.`,
    tags: ['mistake', 'center', 'aura', 'vanguard', 'placement'],
  },
  {
    id: 'erreur-courir-apres-le-contre',
    cat: 'armees',
    sub: 'Army-building mistakes',
    q: 'Should I rebuild my army to try to counter a hidden target?',
    a: `**No.** You'd be trading sure advantages for a +7% that you have only about one chance in four of getting.

List what the move costs you:
- **greens**, meaning +20% stats on one or more dragons;
- **your research**, if the new troop has less;
- **another army**, which you're borrowing dragons from;
- **time**, since you have to be at the Stronghold or in a garrison to switch troops.

The urge mostly comes after a defeat: you lost to pikemen, so everything goes on archers. But the next target has no reason to look like the last.

If the stakes deserve a counter, they deserve some intel. **Scout first; if you learn nothing, change nothing.**`,
    tags: ['mistake', '±7%', 'counter', 'scouting', 'hidden target'],
  },
];
