/*
 * Holds the English question-and-answer articles about spending, shop offers and playing for free,
 * as one exported constant array. There is no logic here: the module builds the array once when it
 * loads, and importers read the same shared instance. Every entry carries the same cat value,
 * while sub splits the list into themed groups whose entries sit next to each other. The type
 * import is erased at compile time, so it only checks the shape of the entries and adds no runtime
 * dependency.
 */
import type { ArticleSavoir } from '../article';

/**
 * Ids are unique French slugs although the text is English, so translating one changes a key, not
 * wording. Each sub label is repeated verbatim; a typo makes a separate value. Answers are
 * template literals holding Markdown-style text: line breaks and leading spaces become content,
 * hence the unindented lines, and a backtick or dollar-brace needs escaping. Figures depend on
 * each other across entries. Habits come at even ranks, so 1★ has none, 6★ three and 10★ the
 * fifth; a legendary rate under 1% means over 100 openings on average; twenty tries at 5% all miss
 * with chance 0.95^20, about 36%. Readonly blocks array changes at compile time only.
 */
export const boutique: readonly ArticleSavoir[] = [
  {
    id: 'faut-il-payer-pour-etre-bon',
    cat: 'boutique',
    sub: 'Do you have to pay to be good',
    q: 'Do I have to pay to be good at Zave ru Vizuzur: Azizarudad?',
    a: `**Not to play well; to aim for the top of a server, money helps a lot.** It all depends on what you call being good.

Three ambitions, three answers:
- **Advancing the campaign and building good armies**: that comes down to regular play and good choices.
- **Pulling your weight in your alliance**: what it mostly expects is full armies, on time.
- **Dominating duels and rankings**: there you'll meet players who have bought months' worth of relics.

Paying for a hobby you enjoy is reasonable, and so is paying nothing. What disappoints is buying to make up for a defeat that a change of troop would have avoided.

**To decide:** play for a few weeks without buying. You'll know whether the game keeps you hooked, and what really slows you down.`,
    tags: ['paying', 'free to play', 'progress', 'budget', 'f2p'],
  },
  {
    id: 'azizarudad-est-il-pay-to-win',
    cat: 'boutique',
    sub: 'Do you have to pay to be good',
    q: 'Is Azizarudad a pay-to-win game?',
    a: `**Partly.** The shop sells fighting strength, and that strength is kept from one season to the next. At equal skill, whoever bought stars and Cores has the advantage.

Three things limit that advantage:
- **The reset**: everyone has to redo levels, Stronghold and research.
- **The format**: nobody fields more than five armies of three dragons, or watches every front.
- **Attrition**: a defender gets no troops back between attacks, however much its owner has spent.

So money weighs heavily in a duel, and less in a war of factions, where numbers and organization come back into their own.

**Up to you:** if your fun depends on being first, the game can cost a great deal. If it comes from the team and the collection, you can have it without paying.`,
    tags: ['pay to win', 'paying', 'star rank', 'balance', 'free to play'],
  },
  {
    id: 'que-gagne-t-on-vraiment-en-payant',
    cat: 'boutique',
    sub: 'Do you have to pay to be good',
    q: 'What do I really gain by paying in Azizarudad?',
    a: `Mostly **time**: you get today what rewards would have taken weeks or months to bring you.

A purchase can give you:
1. **Certainty**, when it names the dragon or the star you receive.
2. **Tries**, when it's gold for chests.
3. **Throughput**, with one more builder.

It doesn't change any of this:
- a dragon that doesn't match its troop goes without its affinity bonus;
- your dragon's level drops back to 1 in the next Reign;
- taking a fortified place still needs allies who show up.

Speed has a side effect too: you get to the next rank sooner, which costs more than the last.

**Ask yourself first** which wait you want to skip. If you can't find one, you don't need the offer.`,
    tags: ['paying', 'time', 'star rank', 'cores', 'value'],
  },
  {
    id: 'offre-troisieme-batisseur-permanent',
    cat: 'boutique',
    sub: 'Shop offers',
    q: 'What is in the permanent third builder offer?',
    a: `An **extra construction queue**, sold as permanent: three builds can go on at once instead of two.

Be clear about what you're buying:
- **More builds in parallel**, up to half again as much work if all three queues are running.
- **No shorter builds**: a long Stronghold tier still takes just as long.
- **No resources to keep it busy**: your stocks will empty faster.

On the offer's page, check that the word “permanent” really applies to the builder, and that it's a one-time payment. Judge the price on the builder alone, since anything that comes with it will soon be used up.

**The right time:** the opening of a Reign, when everything has to be rebuilt. In the last days you can wait and lose next to nothing, if the offer stays up.`,
    tags: ['shop', 'builder', 'permanent', 'construction', 'quality of life'],
  },
  {
    id: 'offre-rang-etoiles-instantane-syrax',
    cat: 'boutique',
    sub: 'Shop offers',
    q: 'What is an instant Star Rank offer worth, like the one for Syrax?',
    a: `It's worth **the relics it saves you**, for a dragon that you play. Its strong point is that there's no luck in it: the dragon is named, the result known and final.

Two checks change everything:
- **The rank you get**: is it one more star, or a rank fixed in advance? The last ones cost far more relics than the first, and even ranks unlock a habit.
- **Your current stock**: if you lack almost nothing, you would be paying for a star already earned. Read what becomes of the relics you have gathered.

For Syrax the notable milestone is **6★**, where its Command adds Recovery and Resistance. You still have to give it pikemen or archers.

**Before paying:** see how many of this dragon's relics you got last month. You'll know how long a wait you're paying to skip.`,
    tags: ['shop', 'star rank', 'syrax', 'stars', 'relics'],
  },
  {
    id: 'offre-dragons-legendaires-prix',
    cat: 'boutique',
    sub: 'Shop offers',
    q: 'Is a legendary dragon sold in the shop worth its price?',
    a: `**Yes if it completes an army and fits your budget; its rarity alone isn't enough.** The direct offer spares you the chests, where a specific legendary keeps you waiting more than a hundred hatchery openings on average.

Read it closely:
- **The contents**: a dragon ready to play, or relics? Hatching takes 15.
- **The rank**: at 1★ it has no habit yet.
- **The affinity**: Vhagar, for instance, fights best with shields or archers.

The price to go by is the one your shop shows when you pay. The one in a video may be out of date, or from another country.

**The test:** name the dragon it would replace and its two future partners. If you can't, you're buying a collector's piece, which is fine as long as you know it.`,
    tags: ['shop', 'legendary', 'dragons', 'price', 'vhagar'],
  },
  {
    id: 'offre-ravitaillement-noyaux',
    cat: 'boutique',
    sub: 'Shop offers',
    q: "Are the shop's Core resupply offers of any use?",
    a: `Yes, when **Cores are the only thing you lack**. Without an unlocked habit and Breedmarks of the right breed, your purchase will sit in your inventory.

Break the bundle down by color:
- 🔵 **Blues** only count if you play rares for the long run.
- 🟣 **Purples** go to epics, which often fill much of an average account's armies.
- 🟡 **Golds** go to legendaries, and take the longest to gather any other way.

An impressive total may be made mostly of Cores that you have no use for. So turn the contents into **habit levels you could really pay for tonight**, then read what those levels add.

**Also check:** how it's delivered. If the offer is spread over several days or renews itself, see what you have to claim and how to stop it.`,
    tags: ['shop', 'cores', 'habits', 'resupply', 'breedmarks'],
  },
  {
    id: 'bonus-premier-achat-or-x2',
    cat: 'boutique',
    sub: 'Shop offers',
    q: 'How do I make the most of the ×2 bonus on my first gold purchase?',
    a: `By saving it for **a purchase you would have made anyway**. The first gold purchase is doubled: the same money gives twice as many chest openings, but that rate won't come back whenever you like.

Read on the offer what the bonus is tied to:
- **Your very first purchase**: a small pack taken as a trial uses it up. Go straight for the one that matches your budget.
- **Each pack separately**: a pack that is still doubled can beat a bigger one that no longer is.

Either way, doubling the gold doesn't guarantee the dragon you hope for. If there's no deadline, wait for a chest that features one of your starters.

**Keep in mind:** the bonus doesn't lower the amount you're charged. Going up a size “so as not to waste it” is still spending more.`,
    tags: ['shop', 'gold', 'first purchase', 'bonus', 'packs'],
  },
  {
    id: 'quoi-acheter-en-priorite-petit-budget',
    cat: 'boutique',
    sub: 'What to buy first if you spend a little',
    q: 'What should I buy first on a small budget in Azizarudad?',
    a: `**What is permanent and certain**, ahead of anything that is used up or drawn at random. A small budget doesn't buy enough openings to smooth out bad luck.

A sensible order:
1. **The third builder**, if you mean to play several Reigns and your two queues are always busy.
2. **One specific upgrade for a starter**: an even Star Rank, or the Cores for a habit that is waiting.
3. **The doubled first gold purchase**, spent on an event chest that matters to you.

Skip basic resources, which the reset wipes out, and the new legendary that you couldn't afford to raise. And nothing says you have to go all the way down the list.

**Your limit:** set it per Reign and write down every payment. It's the small, repeated purchases that quietly take you over it.`,
    tags: ['budget', 'priority', 'builder', 'star rank', 'value'],
  },
  {
    id: 'troisieme-batisseur-meilleur-achat-qol',
    cat: 'boutique',
    sub: 'What to buy first if you spend a little',
    q: 'Is the third builder the best convenience purchase?',
    a: `**For a player who stays several seasons, it's a very good candidate.** It pays off again at every rebuild, whichever dragons are in fashion, and depends on no pull.

How much it helps depends on how you play:
- **You drop in morning and evening**: you start three jobs per visit instead of two, and you feel the gain.
- **You're often online**: you can leave a long tier running and chain small builds beside it.
- **You're always short of resources**: it will wait along with the other two.

By itself it makes no dragon stronger. If your frustration comes from fights, this isn't what will cure it.

**Free trial:** for three days, count the times you could pay for a build but had no free queue. If it's zero or close to it, keep your money.`,
    tags: ['builder', 'quality of life', 'convenience', 'construction', 'budget'],
  },
  {
    id: 'noyaux-priorite-habitudes-legendaires',
    cat: 'boutique',
    sub: 'What to buy first if you spend a little',
    q: "Should I buy Cores for my legendaries' habits?",
    a: `**Only for a legendary that already has stars and a seat in your lineup.** Its habits then become a lasting investment, and gold Cores are often what holds them back.

See where your dragon stands:
- **At 1★**: nothing to upgrade. Its relics come first.
- **At 2★ or 4★**: one or two habits. Your free Cores may be enough, especially if you save them for it.
- **At 6★ and above**: three habits or more compete for the stock, and buying starts to make sense.

Don't buy ahead for the set habit ⭐. It's usually the fifth, unlocked at 10★, and you'll have received plenty of Cores by then.

**Compare first:** read what the level you want adds, then what a habit of the epic fighting beside it would. If the purple Cores you have in stock do almost as much for the army, start with them.`,
    tags: ['cores', 'legendary', 'habits', 'set habit', 'priority'],
  },
  {
    id: 'star-rank-dragon-pivot-investissement',
    cat: 'boutique',
    sub: 'What to buy first if you spend a little',
    q: "Which dragon's Star Rank should I invest in?",
    a: `Your **anchor's**: the dragon you would put back in your first army every Reign. A star gives it about 20% of its base stats and more troops, forever.

Four signs mark it out:
- **You already field it**, and your reports confirm its role.
- **It has two green troops**, or one that you'll stick with.
- **It helps its partners**, so its progress helps the trio.
- **Its next rank is even**, or improves its Command.

Returns fall fast. For an epic, the fourth rank costs 180 relics, the sixth 500 and the eighth 1,250, for a similar gain in stats. A balance change can also hit your favorite, as in season 4.

**Set the finish line:** before the first purchase, decide which rank you'll stop at, and add up the full cost.`,
    tags: ['star rank', 'stars', 'anchor', 'investment', 'relics'],
  },
  {
    id: 'gemmes-monnaie-premium-utilisation',
    cat: 'boutique',
    sub: 'Gems / premium currency',
    q: 'Gems, gold, keys: what is each currency for in Azizarudad?',
    a: `**Gems** are a premium currency; the others are earned by playing, even if some are also sold. None replaces all the others, so start from what you want to get.

To keep them straight:
- **Gems**: look in the game for the items priced with their icon. Don't assume that they buy the same things as gold.
- **Gold and keys**: they open chests, and gold is also used at the market.
- **Specialized currencies**: dust at the market, Valyrian tablets and runic fragments for heirlooms.

An in-between currency makes you forget the real price, especially when the pack doesn't come out even and leaves a remainder.

**Before buying any:** find the item you want, then look at the amount you really have to pay to get it.`,
    tags: ['gems', 'premium currency', 'gold', 'keys', 'dust'],
  },
  {
    id: 'or-gratuit-comment-en-gagner',
    cat: 'boutique',
    sub: 'Gems / premium currency',
    q: 'Can I earn gold and premium currency without paying?',
    a: `**Gold, yes.** As for gems, count only on those you see listed in a reward, and treat them as an extra.

Rank the sources by the effort they take:
- **None**: current promo codes and login gifts.
- **A few minutes**: the daily quests, when their prize includes some.
- **Your usual play**: campaign objectives.
- **Some preparation**: event tiers.
- **A real race**: rankings, where the result is never sure.

Think in net gain. An event that gives you back a little gold after making you spend a lot isn't a source of income, even if it may be worth it for its other prizes.

**The easiest gain:** the gold you don't spend at the market on a resource that would have come by itself.`,
    tags: ['gold', 'gems', 'free', 'free to play', 'promo codes'],
  },
  {
    id: 'ne-pas-depenser-recompenses-sans-plan',
    cat: 'boutique',
    sub: 'Spending traps',
    q: 'Why not spend my rewards as soon as I get them?',
    a: `Because a gift spent at random is often **what you'll later buy back with money**. Free gold opens the same chests as paid gold, and deserves the same care.

Sort what you receive:
- **To use soon**: resources, meat and the relics that give a starter a star.
- **To keep for the right moment**: gold and keys, with a featured dragon or an event in view.
- **To think over first**: Cores, Breedmarks and prizes that leave you a choice.

The classic story is to open everything on Monday, then see your dragon featured the week after. Your purse is empty, the countdown is running, and the pack suddenly looks essential.

**The cure:** give every stockpile a purpose, and review it before the Reign ends.`,
    tags: ['traps', 'rewards', 'plan', 'gold', 'keys'],
  },
  {
    id: 'value-des-packs-comment-juger',
    cat: 'boutique',
    sub: 'Spending traps',
    q: 'How do I judge whether a pack is worth its price in Azizarudad?',
    a: `Ignore the advertised discount, and work out **the price of what you need**. A discount is measured against a price that the seller sets.

Three steps:
1. **Cross out the filler**: resources you already produce, relics of a benched dragon, Cores of the wrong color.
2. **Divide the price by what is left**, and compare with other offers of the same item.
3. **See whether it completes something**: a star, a habit level, a guarantee counter.

With gold or keys, you're buying chances. Twenty openings at 5% still leave more than one chance in three of never seeing the featured legendary: ask yourself whether you would accept that result.

**Last filter:** close the shop and come back an hour later. A good pack is still good once the urge has passed.`,
    tags: ['traps', 'packs', 'value', 'price', 'pity'],
  },
  {
    id: 'piege-acheter-dragon-non-developpe',
    cat: 'boutique',
    sub: 'Spending traps',
    q: 'Why can a bought legendary disappoint in Azizarudad?',
    a: `Because you paid for **the beginning of the dragon**. The feats you were shown came from one with many stars, upgraded habits and the right partners.

It still needs:
- **Levels**, the easy part, through meat and fights.
- **Its own relics**, for every star, although it rarely comes out of chests.
- **Gold Cores and Breedmarks**, taken from your other dragons' share.

Until then, your 6★ epic and its three habits may well do better. The real trap is then to pay again to justify the first purchase, or to move on to the next legendary.

**If you already have it:** level it in a secondary army, on a green troop, and let its relics come. It doesn't expire, and there's no hurry.`,
    tags: ['traps', 'legendary', 'star rank', 'habits', 'cores'],
  },
  {
    id: 'free-to-play-progresser-sans-payer',
    cat: 'boutique',
    sub: 'Free-to-play: progressing without paying',
    q: 'How do I progress without paying in Azizarudad?',
    a: `**Focus everything on a few dragons, and drop in every day.** Without purchases you can't make up for spreading yourself thin; on the other hand, every good choice stays with you from one Reign to the next.

The method:
1. **A green trio first**, built with what the chests gave you.
2. **The campaign without delay**, to raise your level cap and earn its prizes.
3. **An active alliance**, which takes you to targets beyond your reach.
4. **Gold saved for featured dragons** that you already play.
5. **Hedge knights** regularly, for your heirlooms.

With two builders, mind your timing too: short jobs while you're there, long ones overnight.

**Your yardstick:** compare yourself with your own account on the same day of the last Reign. It's the only ranking in which other people's budgets play no part.`,
    tags: ['free to play', 'progress', 'routine', 'alliance', 'f2p'],
  },
  {
    id: 'f2p-quels-dragons-prioriser',
    cat: 'boutique',
    sub: 'Free-to-play: progressing without paying',
    q: 'Which dragons should I raise first without paying in Azizarudad?',
    a: `Those whose **relics come to you often**. In the hatchery chest, a given rare drops in about 19% of openings, an epic in 3 to 4%, a legendary in under 1%: their stars don't rise at the same pace.

Go in three stages:
1. **Rares to get started**, green together: Thunderstrike, Arulix and Shimmer with cavalry, for instance.
2. **Epics to last**: Daemoros and Zivern with archers, or Rhysarion and Vaeldra with pikemen.
3. **A single legendary as a project**, which shares your epics' troop and gets your gold when it's featured.

Put stars on your rares without regret, since no other dragon can use their relics. Be thriftier with Breedmarks, which their successors will need.

**The rule:** a dragon gives up its place when another does better in your reports.`,
    tags: ['free to play', 'dragons', 'rares', 'epics', 'priority'],
  },
  {
    id: 'f2p-ne-jamais-manquer-recompenses',
    cat: 'boutique',
    sub: 'Free-to-play: progressing without paying',
    q: 'Which free rewards should I never miss in Azizarudad?',
    a: `Those **that expire**. A tile will still be there tomorrow; don't count on today's free opening being there.

Sort them by deadline:
- **Every day**: the free hatchery chest, the login gift and the daily quests.
- **Every week**: the first tiers of events, sometimes reached without your knowing.
- **When they come out**: promo codes, before they stop working.
- **Every Reign**: the campaign's prizes, up to the epilogue.
- **Once**: Vaeldra, if you have a Vuzo Max account to link.

Tie your daily routine to a set time, such as your morning coffee, and do it before you look at the map, which will pull you in.

**If you skip a day:** just pick up again the next day, without buying anything to make up for it. It's the average over months that builds a collection.`,
    tags: ['free to play', 'rewards', 'daily', 'promo codes', 'events'],
  },
  {
    id: 'f2p-vs-payeur-peut-on-rivaliser',
    cat: 'boutique',
    sub: 'Free-to-play: progressing without paying',
    q: 'Can a free player compete with a paying one in Azizarudad?',
    a: `**With an occasional buyer, yes; with a very big, well-played account, not in a duel.** Bought stars are real stats, and it's better to choose other ground than to deny it.

Your best cards:
- **Preparation**: three greens, focused research and a scouted target.
- **Choosing your opponent**: their fourth army is rarely a match for their first.
- **Numbers**: several allied waves wear down a defense that none could beat alone.
- **Presence**: they can't guard every seat at all hours.

On your own side, such a player is a partner. They break the defenders, you bring the siege, where only numbers count, and you take the place together.

**The right goal:** become the one who is told first when an assault is being prepared.`,
    tags: ['free to play', 'pay to win', 'competing', 'alliance', 'waves'],
  },
];
