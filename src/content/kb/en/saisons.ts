/*
 * Supplies the English question-and-answer texts about the season cycle: what a Reign is, what its
 * end wipes or leaves, how worlds are brought together, and how factions, alliances, the Mercenary
 * option and Great Houses differ. Nothing is computed here: loading the module builds one constant
 * array of plain records, and a consumer gets everything through that single export. The type
 * import is erased when compiled, so it checks the shape of the records but adds no runtime
 * dependency. Records that share a sub heading sit next to each other, so the array order also
 * reads as a topic order, from the basics to the finer distinctions.
 */
import type { ArticleSavoir } from '../article';

/**
 * Ids are French slugs although the text is English, so rewording a question leaves its id
 * untouched; no id repeats. Answers are template literals: line breaks, blank lines and leading
 * spaces become part of the string, which is why their lines start at column zero, and a backtick
 * or a dollar sign before an opening brace would need escaping. Several answers restate the same
 * facts, so change them together: the eight-week length also underlies "fifth week, about three
 * left" (8 - 5 = 3), and the reset and kept lists recur under world transitions. The readonly
 * modifier blocks push and index assignment at compile time only; the array isn't frozen.
 */
export const saisons: readonly ArticleSavoir[] = [
  {
    id: 'cest-quoi-un-reign-saison',
    cat: 'saisons',
    sub: 'What a Reign is',
    q: 'What is a Reign (season) in Azizarudad?',
    a: `A **Reign** is one full season of the game: a war for Westeros, with a beginning, an end and a fresh start for the whole server.

Every Reign brings:
- **a map** to conquer, from the first tiles to the great seats of power;
- **factions** that fight over it;
- **a campaign**, whose stages set the pace of your progress;
- **a Stronghold** to rebuild from its first tier.

So you're playing two games at once. The short one is won on the map, with your side. The long one is your dragon collection, which grows from season to season, whether your faction wins or not.

To see where you stand, look for the current Reign on the factions screen. Give that number when you ask for advice: **the capitals and the available dragons depend on it**.`,
    tags: ['reign', 'season', 'campaign', 'faction', 'server'],
  },
  {
    id: 'combien-de-temps-dure-un-reign',
    cat: 'saisons',
    sub: 'What a Reign is',
    q: 'How long does a Reign last in Azizarudad?',
    a: `**About eight weeks.** The exact date is the one the game announces for your server: a friend who plays elsewhere may be at a very different point, or even in another Reign.

The campaign plays out within that time, from its first stage to its epilogue. The clock doesn't wait for you: if you arrive in the fifth week, you have about three left, not eight.

To get organized, split the season in three. At the start, invest in what pays every day, such as production and extra armies. In the middle, specialize your research and follow your alliance to the seats. At the end, finish your objectives and don't start anything that would finish too late.

Put the end date in your calendar now, with **a reminder a week before**. That's the last moment when a lagging Stronghold can be put right without a rush.`,
    tags: ['reign', 'length', '8 weeks', 'campaign', 'calendar'],
  },
  {
    id: 'quel-objectif-pendant-un-reign',
    cat: 'saisons',
    sub: 'What a Reign is',
    q: 'What should I aim for during a Reign?',
    a: `Aim to **end the Reign with better dragons** than you started with, while helping your side hold the map. Victory depends on many people; your collection depends on you alone.

Give yourself a goal at each level:
- **For you**: advance the campaign and bring your Stronghold to tier 10.
- **For your alliance**: show up for the agreed assaults with full armies.
- **For your faction**: take and keep seats of power, King's Landing above all.

These goals feed one another. The campaign raises your level cap, your dragons count for more in assaults, and conquered capitals strengthen you in turn.

Add **one measurable ambition** that will outlive the reset: an even Star Rank on a starter, or one more dragon for your favorite troop. Then even a lost season will have been worth it.`,
    tags: ['reign', 'objectives', 'campaign', 'faction', 'progress'],
  },
  {
    id: 'que-reset-fin-de-saison',
    cat: 'saisons',
    sub: 'Season reset',
    q: 'What is reset at the end of a season?',
    a: `Everything that measures your progress **in this Reign**. The rule is the same for everyone, from the top of the ranking to the latest arrival.

The reset takes:
- **your dragons' levels**, back to 1;
- **your Stronghold's tiers**;
- **your research**, in all three trees;
- **your House Level**;
- **your resources and your meat**;
- **your faction**, with the bonuses of its capitals.

Some losses follow from these without being on the list. Army slots come from research, so they have to be opened again; the vanguard ability waits for level 16 once more.

Before the end, take **a screenshot of your armies** and note the research you regret taking too early. You'll walk the same road again, but without the detours of the first time.`,
    tags: ['reset', 'season', 'stronghold', 'research', 'house level'],
  },
  {
    id: 'que-reste-permanent-entre-saisons',
    cat: 'saisons',
    sub: 'Season reset',
    q: 'What do I keep from one season to the next?',
    a: `You keep **your collection and everything that improves it**, as well as the group you play with.

These follow you into the next Reign:
- **your dragons**, once hatched;
- **your eggs**;
- **the stars** (Star Rank) of each;
- **the habits unlocked** by those stars;
- **the levels** you gave those habits;
- **your heirloom ranks**;
- **your commanders' talents**, from season 4;
- **your alliance**.

Two of these lie dormant at first. Heirlooms wait for your House Level to climb back, and a commander needs the research that opens its seat. Stars and habits work from the very first fight.

This list is about what is **already invested**. What happens to the rest of your inventory, we don't know: ask an ally who has been through a change of Reign.`,
    tags: ['permanent', 'star rank', 'habits', 'heirlooms', 'season'],
  },
  {
    id: 'comment-prioriser-avant-reset',
    cat: 'saisons',
    sub: 'Season reset',
    q: 'How do I prioritize my spending before the reset?',
    a: `Ask one question of every expense: **will it leave me anything after the end**, by itself or through the reward it unlocks?

In the last week, put these first:
- campaign objectives still within your reach;
- stars whose relics you already have;
- your starters' habits;
- heirloom ranks.

Drop these, unless an event rewards them:
- production, which has no time left to pay for itself;
- research that will finish after the last battle;
- builds that fulfill no objective.

The order of your last moves matters too. **Claim, open, star up, then raise habits**: rewards give chests to open, chests give relics, and a star may reveal the habit that deserved your Cores.`,
    tags: ['reset', 'priorities', 'permanent', 'reign', 'spending'],
  },
  {
    id: 'pourquoi-niveau-dragon-reset-pas-etoiles',
    cat: 'saisons',
    sub: 'Season reset',
    q: 'Why does my dragon lose its level but not its stars?',
    a: `Because they're **two separate kinds of progress**. The level shows what your dragon has done in this Reign; the stars show what you have gathered for it since day one.

Each has its own fuel:
- **The level** (Reign Level) rises with experience and meat, which you earn again every season.
- **The stars** (Star Rank) are paid for with its own relics, which take far longer to gather.

This split restarts the race without erasing your efforts. A 6★ dragon and its 2★ twin both start over at level 1, but the first has better stats, more troops and three habits instead of one.

That gives you a rule: **be generous with levels, picky with stars**. You can feed a dragon to try it out for a season; only hunt its relics if you mean to play it for a long time.`,
    tags: ['level', 'star rank', 'reset', 'stars', 'reign level'],
  },
  {
    id: 'house-level-reset-reactivation-heirlooms',
    cat: 'saisons',
    sub: 'Season reset',
    q: 'How do I reactivate my heirlooms after the House Level reset?',
    a: `**Raise your House Level again**: there's nothing to buy again. Your heirloom ranks are intact, and each cluster takes effect again when you reach its threshold.

They light up in turn in the two trees:
- **Levels 1 and 6**: the Stronghold optimizations, then the bonuses against resource defenders.
- **Levels 12 and 17**: production and storage, then the experience gained from those defenders.
- **Levels 23 and 28**: siege and the Barracks, then damage by breed.

The rest is spread out up to level 94. So a rank placed at the very top only works for the part of the Reign after you get that far.

This season, note **the level you reach halfway through**. It draws the line between the clusters you really profit from and those you can put off spending on.`,
    tags: ['house level', 'heirlooms', 'reset', 'clusters', 'bonuses'],
  },
  {
    id: 'que-deviennent-mes-ressources-fin-reign',
    cat: 'saisons',
    sub: 'Season reset',
    q: 'What happens to my resources and my gold at the end of the Reign?',
    a: `Your resources are **wiped**. What happens to gold, **we don't know**: find out from an ally who has lived through a reset, while there's still time to act.

Make two piles:
- **Lost for certain**: food, wood, stone, iron and meat. Put them into troops and levels for the last fights, or into an event that rewards spending.
- **To check one by one**: gold, keys, and unused relics, Breedmarks and Cores. Only hold on to what others have kept.

The most practical consequence concerns the market. In the last days, buying resources there “for later” amounts to throwing your gold away.

Take **a screenshot of your inventory** the day before. You'll know exactly what made it through, and what to do with your savings in the next Reign.`,
    tags: ['resources', 'gold', 'reset', 'reign', 'meat'],
  },
  {
    id: 'cest-quoi-transition-de-mondes',
    cat: 'saisons',
    sub: 'World transitions',
    q: 'What is a world transition in Azizarudad?',
    a: `It's the changeover from one Reign to the next, during which **servers are brought together** in one world. You keep your account, and find yourself among players you've never met.

Expect three changes:
- **A new map**, where your old landmarks no longer hold.
- **New neighbors**, who come with their own alliances and ways of playing.
- **A faction to choose**, which the transition screen asks you for.

The times and the servers involved are in the game's announcement. Don't go by what you hear from a player whose server switched on another date.

The only risky move is **confirming your faction too fast**, in your hurry to get going. Before the end, agree on a place where your alliance will post its instructions, and read them before you touch that screen.`,
    tags: ['transition', 'worlds', 'servers', 'merge', 'reign'],
  },
  {
    id: 'pourquoi-fusion-serveurs-avant-reign',
    cat: 'saisons',
    sub: 'World transitions',
    q: 'Why do servers merge before a new Reign starts?',
    a: `A war of factions needs **many active players**, and a server always loses some along the way. Bringing several worlds together fills the map again just as everyone starts over.

For you, it has three effects:
- **The deck is reshuffled**: the alliance that ruled may meet its match.
- **Recruiting reopens**: it's the time to replace absentees, or to find a group that plays at your hours.
- **Diplomacy starts from nothing**: the newcomers have signed none of your pacts.

Don't try to guess your future opponents from server numbers; wait for the game to announce them.

In the first days, **watch before you provoke**. All Strongholds look alike after a reset, and the most modest may house dragons with far more stars than yours.`,
    tags: ['merge', 'servers', 'transition', 'alliance', 'reign'],
  },
  {
    id: 'garde-je-progression-apres-transition-monde',
    cat: 'saisons',
    sub: 'World transitions',
    q: 'Do I keep my progress after a world transition?',
    a: `You keep **your permanent progress**, as at any change of Reign. Changing worlds doesn't mean starting a new account.

When you arrive, you should find:
- all your dragons and eggs;
- their stars;
- their habit levels;
- your heirloom ranks.

Don't be alarmed, though, to see:
- your power in free fall, since the dragons are at level 1;
- a Stronghold and research to do over;
- heirloom bonuses that are inactive, for lack of House Level.

If the collection itself is missing, **spend nothing and don't start over**. First check that you're logged in to the right account, especially after reinstalling, then contact the game's support with your player name and your former server.`,
    tags: ['transition', 'progress', 'permanent', 'reset', 'account'],
  },
  {
    id: 'cest-quoi-une-faction',
    cat: 'saisons',
    sub: 'Factions',
    q: 'What is a faction in Zave ru Vizuzur Azizarudad?',
    a: `It's **your side for the length of a Reign**: a large body of players and alliances fighting the other sides for Westeros.

It determines:
- whom you fight with and against;
- who is credited with the seats of power you help take;
- which capitals give you their bonuses, of 5% each.

Don't mistake it for:
- **an alliance**, the smaller group where things get organized;
- **a Great House**, which is something else again;
- **a character class**, since its name gives you no advantage.

That last point often comes as a surprise. Bonuses belong to capitals and **change hands with them**: those you enjoy this morning may serve the enemy tonight. So defending a capital means defending your own armies.`,
    tags: ['faction', 'capitals', 'bonus', 'seats of power', 'alliance'],
  },
  {
    id: 'combien-de-factions-et-lesquelles',
    cat: 'saisons',
    sub: 'Factions',
    q: 'How many factions are there in Azizarudad, and which ones?',
    a: `**Two to four**, depending on the season and the server. They're named after regions of Westeros.

Here are the sides:
- **Seasons 1 and 2**: the North (Winterfell), the South (Sunspear) and the Center (Dragonstone). Some season 2 servers have only the North and the South.
- **Season 3**: the Westerlands (Casterly Rock), the Stormlands (Storm's End) and the Vale (the Eyrie). Dorne (Sunspear) joins them on some servers.
- **Season 4**: the same four, all present.

Their number changes how war is waged. With two, everything is decided head-on. With three or four, every offensive exposes a flank, and the side in the lead may see the others gang up on it.

If a guide names a faction that you can't find, it's probably about **a different Reign from yours**.`,
    tags: ['faction', 'north', 'south', 'season 3', 'season 4'],
  },
  {
    id: 'puis-je-choisir-ma-faction',
    cat: 'saisons',
    sub: 'Factions',
    q: 'Can I choose my own faction in Azizarudad?',
    a: `**Yes, at the start of a Reign.** The game does keep the sides balanced, though: see what it offers you before you promise to join your friends somewhere.

Rank your criteria like this:
- **People**: go where your alliance goes, or where a group is active at your hours.
- **Geography**: see which capitals are within that side's reach, and whether their bonus helps your troop.
- **Name and color**: only as a tiebreaker, since they bring nothing in battle.

If there are many of you, agree on a first choice **and a fallback**, then log in at the same time. That keeps one half from confirming while the other is still hesitating.

Treat your decision as final for the season. And don't pick the Mercenary option out of curiosity: it hands this choice over to chance.`,
    tags: ['faction', 'choice', 'balance', 'mercenary', 'alliance'],
  },
  {
    id: 'faction-change-chaque-saison',
    cat: 'saisons',
    sub: 'Factions',
    q: 'Does my faction change every season?',
    a: `**You pick it again every Reign.** Your membership ends with the season and the sides are formed anew; even under the same name, you may not have the same companions.

Three things have to be learned again:
- **The sides**: those of season 3 are no longer those of the first two.
- **The colors**: blue first stands for the North, then for the Stormlands.
- **The capitals**: Winterfell strengthens shields in Reigns 1 and 2, dragons' Instinct in Reign 3, then shields again in season 4.

So read the bonuses again before you choose which troop to research, instead of blindly reusing your last plan.

And stay courteous with the other side. The opponent who stood up to you for eight weeks may be **your best ally next season**.`,
    tags: ['faction', 'season', 'reset', 'capitals', 'transition'],
  },
  {
    id: 'cest-quoi-une-alliance',
    cat: 'saisons',
    sub: 'Alliances',
    q: 'What is an alliance, and what does it do for me?',
    a: `It's **the team you play with every day**. It has a leader, wardens, councilors and nobles, and gives you access to everything that a lone player can't take on.

You gain:
- **joint assaults** on targets too big for your armies alone;
- **neighbors** who can warn you and back you up;
- **campaign objectives** and a ranking just for alliances;
- **an alliance market**, on top of the veterans' advice.

To judge one, look less at its power than at its chat. Do they speak your language? Do attacks happen while you're awake? Do newcomers' questions get answered?

Once in, announce **your hours and your best troop**. A small, reliable account soon finds its place, because a plan can be built on it.`,
    tags: ['alliance', 'coordination', 'ranks', 'seats of power', 'teamwork'],
  },
  {
    id: 'alliance-persiste-entre-reigns',
    cat: 'saisons',
    sub: 'Alliances',
    q: 'Is my alliance kept from one Reign to the next?',
    a: `**Yes.** The alliance comes through the reset, unlike the faction. What it had conquered stays on the old map, but the team and its way of working go on.

Use the last week to settle three points:
- **Who is coming back?** Call the roll, since people drift away most easily between two seasons.
- **On which side?** Read how the game places an alliance's members, and give everyone the same instruction.
- **Who leads in the first days?** Someone in charge has to be there at the opening, even if the leader is away.

This continuity is a real advantage: while others are still looking for a group, you're already picking your first target.

If you're thinking of leaving, this is also the least awkward time for everyone. **Claim your rewards first**, and tell your leader.`,
    tags: ['alliance', 'permanent', 'reign', 'transition', 'recruiting'],
  },
  {
    id: 'difference-alliance-faction',
    cat: 'saisons',
    sub: 'Alliances',
    q: 'How does an alliance differ from a faction?',
    a: `The alliance is **your team**, the faction **the side it fights for**, alongside other alliances.

Your alliance:
- is one you join because you get along with its members;
- lasts beyond the Reign;
- is measured against others by its eliminations.

Your faction:
- is chosen when the season opens;
- breaks up at the reset;
- is measured against others by the seats of power it controls.

So a player can be on your side without getting your instructions or knowing your plans. That causes many quarrels: two friendly alliances go for the same seat, or each believes that the other is guarding it.

When there's friction, **go through your leader** rather than retaliating on the map. When the alliance next door takes a capital, its bonus helps you too: you have every reason to share out the work.`,
    tags: ['alliance', 'faction', 'difference', 'coordination', 'ranking'],
  },
  {
    id: 'cest-quoi-le-mercenaire',
    cat: 'saisons',
    sub: 'Mercenary',
    q: 'What is the Mercenary option in Azizarudad?',
    a: `It's a deal that the game offers when you pick your side: **you give up choosing your faction, and you get extra gold**.

Its terms fit in three lines:
- **You gain** a bonus, paid once. It isn't a wage that comes in every day.
- **You give up** the decision: your faction is drawn at random.
- **You keep** your dragons, their stars and their habits, like any other player.

The amount shows on the choice screen. Divide it by the price of one chest opening to learn what you're really being offered, and set that number against some eight weeks on an unknown side.

Read the terms to the end **before you confirm**, and don't count on a second draw if you dislike the first, or on the same offer next season.`,
    tags: ['mercenary', 'gold', 'faction', 'random', 'placement'],
  },
  {
    id: 'mercenaire-est-il-une-faction',
    cat: 'saisons',
    sub: 'Mercenary',
    q: 'Do mercenaries form a faction of their own?',
    a: `**No.** Mercenary is a way into a faction, not an extra side. Once the draw is made, you belong to one of those that exist on your server.

So there is:
- **no mercenary territory or capital** to defend;
- **no neutrality**: your side's enemies are yours;
- **no grouping**: two friends who take the option may end up facing each other.

The word suggests a sellsword who goes over to the highest bidder in mid-war. Forget that picture: you enjoy your faction's capitals and work toward its objectives, just like those who chose it.

As soon as you arrive, see where fate has put you and **introduce yourself to the local alliances**. They need active players, however they got there.`,
    tags: ['mercenary', 'faction', 'placement', 'capitals', 'side'],
  },
  {
    id: 'faut-il-prendre-mercenaire',
    cat: 'saisons',
    sub: 'Mercenary',
    q: 'Should I take the Mercenary option at the start of a Reign?',
    a: `**Yes if nobody is waiting for you, no if you play in a group.** The bonus is spent in one evening, while your side decides your whole season.

It's attractive when:
- you're starting alone, with no preference;
- you meant to look for a new alliance anyway;
- you play mostly for your dragon collection.

It costs too much when:
- your alliance has already settled on its faction;
- you want to play with someone close, or with players who speak your language.

Don't bet on a lucky draw. If it's fair among three factions, you miss your friends' side two times out of three; among four, three times out of four.

Try this test: imagine landing **on the side that tempts you least**. If the idea makes you shrug, take the gold. If it would spoil your Reign, choose for yourself.`,
    tags: ['mercenary', 'choice', 'gold', 'alliance', 'faction'],
  },
  {
    id: 'cest-quoi-grande-maison',
    cat: 'saisons',
    sub: 'Great House',
    q: 'What is a Great House in Azizarudad?',
    a: `It's a part of the game that's **separate from your faction and your alliance**. When the term appears on your server, read how the game presents it before you commit to anything.

Don't confuse it with:
- **your faction**, the side that your conquests count for;
- **your alliance**, the group that stays with you between Reigns;
- **your House Level**, which activates your heirlooms.

Look for three answers in its description:
- who it applies to, and who decides;
- what it brings, and what it asks in return;
- what is left of it when the Reign ends.

If a recruiter promises you an advantage in its name, ask them for **a screenshot of the rule**. A fine-sounding title alone is no reason to leave a team where you're growing, or to spend your gold.`,
    tags: ['great house', 'faction', 'alliance', 'house level', 'rules'],
  },
  {
    id: 'grande-maison-vs-faction',
    cat: 'saisons',
    sub: 'Great House',
    q: 'Great House or faction: which one decides my side?',
    a: `**Your faction.** It says which side you fight on; a Great House isn't another name for it, even though both call the powers of Westeros to mind.

Look to your faction to know:
- who profits from a seat of power;
- which capital bonuses apply to you;
- which campaign objectives your side has to complete.

When a rule mentions a Great House, check:
- the exact word, without reading it as “faction”;
- the conditions for being counted;
- who receives the reward.

The mix-up creeps in mostly in chat, where everyone says “house” for their side, their alliance or their level. When an instruction uses that word, **ask what it means before you march**: a question costs less than an army sent to the wrong place.`,
    tags: ['great house', 'faction', 'difference', 'capitals', 'side'],
  },
];
