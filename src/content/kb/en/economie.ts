/*
 * Supplies the economy section of an English game knowledge base as plain data: one exported array
 * of question-and-answer records, with no functions and no computation of its own. The records
 * share one category and are grouped by the sub label, running from basic resources through gold,
 * keys, Cores and Breedmarks, meat and the market to farming advice. Answers are multi-line
 * strings with Markdown-style bold, lists and one fenced block, so their line breaks and markers
 * are part of the content. The type import is erased when compiled, so it only checks the shape of
 * the records and loads nothing at run time.
 */
import type { ArticleSavoir } from '../article';

/**
 * The readonly type stops typed callers from adding or replacing records, but does not freeze the
 * array at run time. Answer text starts at column zero because a template literal keeps leading
 * spaces, and a literal backtick needs a backslash, as in the efficiency formula. Some facts recur
 * and must change together: the 130 and 250 pull guarantees appear in the hatchery, Conqueror's
 * and Caraxes answers, and "two and a half times as often" comes from 25% against 10%. The last
 * answer cites the "How to farm" sub label by name, so renaming that label means editing the
 * sentence too.
 */
export const economie: readonly ArticleSavoir[] = [
  {
    id: 'ressources-de-base-azizarudad',
    cat: 'economie',
    sub: 'Basic resources',
    q: 'What are the basic resources in Azizarudad?',
    a: `There are four: **food, wood, stone and iron**. They keep your Stronghold running through a Reign.

Each has its own building:
- **Granary** → food
- **Sawmill** → wood
- **Quarry** → stone
- **Foundry** → iron

Alongside them you collect goods that none of these four produces: **gold** and **keys** for chests, **meat** for dragon levels, **relics** for their stars, **Breedmarks** and **Cores** for their habits. Don't be fooled by the names: food and meat are two separate stocks.

Treat the two families in opposite ways. The four basic resources come back hour after hour, so keep them moving; the rest comes slowly and deserves some thought before you spend it.`,
    tags: ['resources', 'wood', 'stone', 'iron', 'food'],
  },
  {
    id: 'comment-produire-ressources',
    cat: 'economie',
    sub: 'Basic resources',
    q: 'How do I produce more resources per hour?',
    a: `Add up three sources: **your production buildings, the Infrastructure tree and tiles on the map**. The first two take investment; the third mostly takes spare armies.

To find where to start:
1. Look at the price of your next big build.
2. For each resource, divide what you lack by your hourly production.
3. Strengthen the one with the longest wait.

Before you pay for a level of Granary, Sawmill, Quarry or Foundry, also compare its cost with what it adds per hour. That gives you the **payback time**: if it runs past the end of the Reign, skip it.

That's why you raise production early. The same level pays out for seven weeks or for three days, depending on when you start it.`,
    tags: ['production', 'resources', 'infrastructure', 'tiles', 'sawmill'],
  },
  {
    id: 'augmenter-capacite-stockage-entrepot',
    cat: 'economie',
    sub: 'Basic resources',
    q: 'How do I raise my storage capacity in Azizarudad?',
    a: `Raise the **Warehouse** (Storehouse) in the Infrastructure tree: it lifts the cap on your stocks and helps protect them from pillage. Warehouse I comes as early as the second row, Warehouse II much further down, with 15 levels each.

Watch the cap **resource by resource**:
- a stock that is full when you wake up means hours of lost production;
- no amount of waiting will pay for a build that costs more than your cap;
- a stock that is always half empty lacks production, not room.

The Realm Expansion heirlooms add wood, stone and iron capacity, from House Level 12.

You can work out the right size: multiply your hourly production by your **longest absence**. That's the room to leave free when you close the game.`,
    tags: ['warehouse', 'storehouse', 'storage', 'cap', 'resources'],
  },
  {
    id: 'a-quoi-sert-le-fer',
    cat: 'economie',
    sub: 'Basic resources',
    q: 'What is iron for in Azizarudad?',
    a: `Iron is for **upgrading your Stronghold**, along with wood and stone. It comes from the **Foundry** and from iron tiles. A tier requires all its resources at once: a mountain of wood won't make up for missing iron.

Don't assume it's more precious or less useful than the others. Its worth depends on what lies ahead:
- see how much of it your **next tier** costs;
- add what your planned research and troops will cost;
- compare that total with your stock, then do the same for wood and stone.

A pile of iron that sits idle today may be only just enough tomorrow. So before you trade it at the market, check that **your next build is already covered**. If you're short, one more iron tile gets you there without touching your gold.`,
    tags: ['iron', 'foundry', 'stronghold', 'resources', 'construction'],
  },
  {
    id: 'reduire-cout-temps-entrainement-troupes',
    cat: 'economie',
    sub: 'Basic resources',
    q: 'How do I cut the cost and time of training troops?',
    a: `Two Infrastructure upgrades do that: **Banneret Bargaining** lowers the cost, **Quick Recruitment** the time. If your faction holds Sunspear, training gets another 5% shorter, except in season 4, when that capital strengthens Hunters.

When a bonus is given as **efficiency**, don't read it as a straight discount. It works like this:
\`\`\`
base cost or time ÷ a factor that grows with efficiency
\`\`\`
So each extra point takes off a little less than the one before. To know your real gain, note the price and time of the same batch of troops before and after a level.

The biggest saving is made on the map, though: **a soldier you don't lose doesn't need replacing**. If your Barracks can't keep up, start by picking slightly easier targets.`,
    tags: ['troops', 'training', 'efficiency', 'recruitment', 'cost'],
  },
  {
    id: 'ressources-reset-chaque-reign',
    cat: 'economie',
    sub: 'Basic resources',
    q: 'Are my resources reset with every Reign?',
    a: `**Yes.** Food, wood, stone, iron and meat go with the Reign, as do the Stronghold tiers and research behind your production. You can't build up a war chest for the next one.

What the reset spares has already been **converted**:
- relics that became dragons or stars;
- Breedmarks and Cores that became habit levels;
- currencies that became heirloom ranks.

For gold, keys and materials still in stock, we have no sure answer: ask an ally who has been through a change of Reign.

So think of your economy as a **tool on loan for about eight weeks**. It has done its job if it won you lasting rewards, and an empty Warehouse on the last evening is actually a good sign.`,
    tags: ['reset', 'reign', 'resources', 'meat', 'permanent'],
  },
  {
    id: 'a-quoi-sert-or-azizarudad',
    cat: 'economie',
    sub: 'Gold',
    q: 'What is gold for in Zave ru Vizuzur Azizarudad?',
    a: `Gold is mainly for **opening chests**, and so for gathering the relics that hatch your dragons and raise their stars.

Three uses compete for your purse:
- the **hatchery chest**, which draws from the whole available collection;
- **event chests**, which last a few days and feature two dragons;
- the **market**, where it buys basic resources.

The first two leave you something for later Reigns, though luck plays a part. The third gives a sure result, but one that the reset wipes out.

Don't confuse this currency with **gold Cores**: those are named for their color and pay for the habits of legendaries. Lastly, count your gold in chest openings rather than in coins: you'll see at once what a small top-up costs you.`,
    tags: ['gold', 'currency', 'chests', 'market', 'hatchery'],
  },
  {
    id: 'comment-obtenir-or-azizarudad',
    cat: 'economie',
    sub: 'Gold',
    q: 'Where does gold come from in Azizarudad, and how much can I count on?',
    a: `Gold comes from **the game's rewards** and from the **shop**. It isn't a basic resource: raising your Sawmill or Foundry won't give you any.

To plan ahead, split your income three ways:
- **What keeps coming**: quest and event prizes, when they include gold.
- **What comes only once**: the Mercenary bonus, a campaign reward, a promo code.
- **What you buy**: packs, the first of which is doubled.

The first days are misleading, because that is when one-off gifts pile up. Don't base your spending on them.

Instead, note your balance today and again in a week, adding back what you spent in between. That **weekly income** tells you how long to save for the chest you're after.`,
    tags: ['gold', 'income', 'rewards', 'mercenary', 'budget'],
  },
  {
    id: 'ou-depenser-or-hatchery-ecloserie',
    cat: 'economie',
    sub: 'Gold',
    q: 'How do I spend my gold well at the hatchery?',
    a: `Spend it where **the dragons on offer are of use to you**. Early on almost everything helps and the hatchery chest will do; once your trio is settled, an event chest that features one of yours aims far better.

Before a run of openings:
1. Take your free opening of the day.
2. Use the keys that this chest accepts.
3. Read the guarantee counter and work out the gold needed to reach it.
4. Decide the balance at which you stop.

The gap is clear: a specific legendary drops from the hatchery chest **less than once in a hundred**, against **5%** for an event chest's featured legendary.

An unlucky streak doesn't make the next pull any better. Only the counter gets closer: if your purse won't reach it, stick to your limit.`,
    tags: ['gold', 'hatchery', 'chests', 'featured', 'pity'],
  },
  {
    id: 'or-permanent-ou-reset',
    cat: 'economie',
    sub: 'Gold',
    q: 'Is my gold permanent, or lost at the reset?',
    a: `**We have no sure answer**, so find out before you bet your savings: from an ally who has been through a change of Reign, or from the game's support. Don't infer what happens to gold from wood, which goes, or from stars, which stay.

What you do depends on what you learn:
- **Gold is kept** → no hurry, wait for a chest that interests you.
- **Gold is wiped** → open your chests before the end, then add the stars you've earned.
- **Nobody can tell you** → act as if it were wiped.

The two mistakes aren't equally costly. Spending too early costs you a better chest; holding on to gold that gets wiped costs you all of it.

If you're still unsure the day before the end, **a star on a dragon** is the one investment you know will last.`,
    tags: ['gold', 'savings', 'reset', 'reign', 'permanent'],
  },
  {
    id: 'cles-os-dragon-verredragon-feu-draconique',
    cat: 'economie',
    sub: 'Keys & Chests',
    q: 'Dragonbone, dragonglass, draconic fire: what are these keys for?',
    a: `They're the hatchery's **three kinds of keys**. They pay for chest openings, and each chest shows the one it asks for: compare its icon with those in your stock.

What matters most is what lies behind each lock:
- the **hatchery chest** also takes gold, so every key saves you some;
- **event chests** take **dragonglass** keys, or gold;
- the **Conqueror's chest**, with no rares at all, asks for a key of its own.

So ten keys of one kind aren't worth ten of another. When a reward or an offer promises some, read their full name.

Dragonglass takes the most patience: its chest **changes every week**, and the same key is worth far more on the day your dragon is featured.`,
    tags: ['keys', 'dragonbone', 'dragonglass', 'draconic fire', 'chests'],
  },
  {
    id: 'comment-obtenir-cles-coffres',
    cat: 'economie',
    sub: 'Keys & Chests',
    q: 'Where do I earn chest keys, and when should I spend them?',
    a: `Look for them in **event, campaign and login rewards**, which you can preview before you commit. The real choice comes next: open or wait.

Decide by your situation:
- **You lack dragons to fill your armies** → open. A dragon that plays now beats a future bonus.
- **Your armies are up and running** → wait for the hatchery chest event, where the same openings also earn reward tiers.
- **You're after one dragon** → keep your dragonglass keys for the week it's featured.

Waiting has a price: every day, your fights go without the star that may be lying in those chests. Give yourself a **deadline**, set before the end of the Reign, and open on that day if the opportunity you hoped for hasn't come.`,
    tags: ['keys', 'chests', 'event', 'hatchery', 'timing'],
  },
  {
    id: 'coffres-ecloserie-recompenses-pity',
    cat: 'economie',
    sub: 'Keys & Chests',
    q: 'What does a hatchery chest give, and how does its pity work?',
    a: `Each opening gives **three rewards**, and only the middle one can be legendary.

The odds for each slot:
- **In the middle**: 🔵 rare 65%, 🟣 epic 25%, 🟡 legendary 10%.
- **On each side**: 🔵 rare 90%, 🟣 epic 10%.

**Pity** comes on top: an epic elite lot is guaranteed every **130** pulls, a legendary one every **250**. The counter above the chest shows your progress. Pity promises you a rarity, without letting you pick the dragon.

That 10% is shared among all the legendaries in the chest. To see a shard of the one you want, expect on average **110 openings in Reign 1** and 130 in Reign 3, where there are more of them. This chest widens a collection; it's a poor way to finish one particular dragon.`,
    tags: ['chests', 'hatchery', 'pity', 'guarantee', 'odds'],
  },
  {
    id: 'coffre-du-conquerant',
    cat: 'economie',
    sub: 'Keys & Chests',
    q: "What does the Conqueror's chest have that the others don't?",
    a: `It holds **no rares**. This premium chest gives a single reward per opening: 🟣 epic at **75%**, 🟡 legendary at **25%**.

Compared with the hatchery chest:
- a legendary comes out two and a half times as often;
- the epic guarantee comes every **20** pulls instead of 130;
- the legendary guarantee comes every **50** instead of 250;
- the guaranteed elite lot is **double**.

With luck you can also hit a ×15 lot; don't plan on it. A specific legendary still takes 45 to 53 openings on average, depending on the Reign, to show up once.

So it mostly suits a player who would be happy with **any of several epics and legendaries**. If your armies rely on rares, it won't bring them a single star.`,
    tags: ["conqueror's chest", 'premium', 'legendary', 'pity', 'keys'],
  },
  {
    id: 'coffre-caraxes-evenement',
    cat: 'economie',
    sub: 'Keys & Chests',
    q: 'Should I open the Caraxes event chest?',
    a: `Yes, **if Caraxes has a place in your armies**, and if that chest is running: event chests stay only a few days, and nothing guarantees when one returns.

Such a chest favors two dragons, a legendary and an epic:
- they drop **7 times as often** as the others of their rarity in the middle reward;
- that makes **5%** for the legendary and **12.5%** for the epic;
- the elite lots, at 130 and 250 pulls, are theirs.

Take a good look at the featured epic: you'll see it more often than Caraxes, whose shards come from one pull in twenty on average. And hatching takes 15 of them.

Caraxes is a fire Hunter, green with **pikemen** and **cavalry**. If you play neither, your dragonglass can wait for other featured dragons.`,
    tags: ['caraxes', 'chest', 'event', 'featured', 'dragonglass'],
  },
  {
    id: 'noyaux-rarete-bleu-violet-or',
    cat: 'economie',
    sub: 'Cores & Breedmarks',
    q: 'Blue, purple or gold Cores: which is for which dragon?',
    a: `A Core's color follows the **rarity of the dragon** whose habit you're raising. Its breed and its number of stars make no difference.

The three stocks:
- 🔵 **Blue Core** → rare dragons, such as Jagadrix or Thunderstrike.
- 🟣 **Purple Core** → epics, such as Vaeldra or Zivern.
- 🟡 **Gold Core** → legendaries, such as Syrax or Vhagar. This one is the hardest to gather.

A useful consequence: a rare never takes a legendary's Core. Hoarding your blues brings Syrax no closer to the next habit level, and an army of mixed rarities draws on several stocks at once.

They still compete for one thing: the **Breedmark**, shared by a whole breed. Before you use up your blues on Thunderstrike, check that Vhagar, also a Warrior, isn't waiting for the same Breedmarks.`,
    tags: ['cores', 'rarity', 'habits', 'legendary', 'color'],
  },
  {
    id: 'marques-breed-habitudes',
    cat: 'economie',
    sub: 'Cores & Breedmarks',
    q: 'Which Breedmarks does each dragon need?',
    a: `Each dragon needs the Breedmarks of its **breed**, whatever its rarity. Together with Cores, they pay for every level of its habits.

Four breeds, so four stocks:
- **Warrior**: Vhagar, Vaeldra, Thunderstrike, among others.
- **Champion**: Kalspire, Rhysarion, Nyrena.
- **Hunter**: Caraxes, Shadowsong, Jagadrix.
- **Sentinel**: Syrax, Zivern, Shimmer.

On each line, the legendary, the epic and the rare eat from the same bowl. A trio of three Hunters drains one stock while the other three pile up; a trio of different breeds advances on three fronts.

Don't break up a good army for that reason alone. But for your second one, between two equal candidates, take the one whose **Breedmarks are lying idle**: it will grow without slowing your starters.`,
    tags: ['breedmarks', 'marks', 'breed', 'habits', 'cores'],
  },
  {
    id: 'habitudes-cout-marque-noyau',
    cat: 'economie',
    sub: 'Cores & Breedmarks',
    q: 'How do I budget Breedmarks and Cores to raise a habit?',
    a: `Always plan the two together: a habit level is paid in **Breedmarks of the dragon's breed** and **Cores of its rarity**. The exact amount shows on the habit, before you confirm.

A dragon has five habits, unlocked at 2★, 4★, 6★, 8★ and 10★, and each goes from level 1 to level 5. Paying for all of it takes a long time, so keep a small budget:
1. Pick the next two or three levels that you really want.
2. Add up their Breedmarks and their Cores separately.
3. See which of the two stocks runs out first: that is the one to look for.

If the **habit growth** event is coming, keep those levels ready to go. They will cost the same and count toward its rewards as well.`,
    tags: ['habits', 'breedmarks', 'cores', 'cost', 'event'],
  },
  {
    id: 'ou-trouver-noyaux-marques',
    cat: 'economie',
    sub: 'Cores & Breedmarks',
    q: 'Where do I find or buy Cores and Breedmarks?',
    a: `**Chests** give both, and the shop sells **Core resupplies**. Also look at event and campaign prizes and at the market: their contents are shown.

These sources aren't all equal:
- a chest decides for you what you get;
- a reward tier shows its prize, so you know what you're playing for;
- a paid offer is instant, but useless if you lack the other half of the price.

Always start from the habit that is stuck, and name the need exactly: “Sentinel Breedmarks” or “purple Cores”, with the amount. You'll rule out at a glance the prizes that look good but don't help you.

If you're only a little short, **wait a few days** before paying: your free openings may be enough to close the gap.`,
    tags: ['cores', 'breedmarks', 'chests', 'shop', 'market'],
  },
  {
    id: 'a-quoi-sert-la-viande',
    cat: 'economie',
    sub: 'Meat',
    q: 'What is meat used for in Azizarudad, exactly?',
    a: `Meat **feeds a dragon to raise its level** (Reign Level), at once and without a fight. A higher level means better stats and more troops to lead.

It helps most in three cases:
- getting your first trio going, while it's still too weak for good targets;
- bringing your Center dragon to **level 16**, where its vanguard ability wakes up;
- bringing a newly hatched dragon up to the others.

It gives neither stars nor habits, though, and it doesn't get past the level cap set by your campaign progress.

Don't hand it out to everyone. A mouthful for every resident of the Pit changes no fight; the same amount on **three dragons that go out every day** opens up richer tiles.`,
    tags: ['meat', 'level', 'reign level', 'dragons', 'feeding'],
  },
  {
    id: 'viande-niveau-dragon-reset-regne',
    cat: 'economie',
    sub: 'Meat',
    q: 'Does a level gained from meat survive the reset?',
    a: `**No.** The game makes no distinction between a level from meat and one won in battle: your dragon drops back to level 1, and the meat you didn't serve is lost too.

That doesn't make it a waste, because those levels work until the last day:
- they let you beat higher targets;
- they help you finish campaign objectives;
- they count in your faction's last battles.

So a ration's worth lies in the **number of fights still to be fought** with it. Served in the first week, it counts in dozens of outings; served on the last evening, in one or two.

If you have some left near the end and your starters are at the cap, **feed your bench**: one more wave will help your alliance.`,
    tags: ['meat', 'reset', 'level', 'reign', 'feeding'],
  },
  {
    id: 'viande-ou-combat-monter-dragon',
    cat: 'economie',
    sub: 'Meat',
    q: 'Meat or fights: which is best for leveling a dragon?',
    a: `**Fights day to day, meat for catching up.** Both raise the same level, but you don't pay for them the same way.

Compare the two:
- **A fight** costs troops and marching time. It can be repeated at will and also brings in the target's loot.
- **Meat** costs no troops and works on the spot. Your stock is limited, but you choose exactly who gets it.

A dragon that wins its fights easily needs no feeding: it grows on the job. One that makes its army lose for lack of levels does. Give it just enough to keep up with the other two, then send it back onto the map.

If an alliance battle starts in ten minutes, there's no question: **feed**, and save your troops for the assault.`,
    tags: ['meat', 'fights', 'experience', 'level', 'leveling'],
  },
  {
    id: 'marche-echanger-ressources',
    cat: 'economie',
    sub: 'Market',
    q: 'How does the market work in Azizarudad?',
    a: `The market is for **turning what you have too much of into what you lack**. You trade resources there, you can buy some with gold, and it's where shard dust is spent.

Before you confirm a trade:
- read the **rate** shown, meaning what you give for what you get;
- keep enough of the resource you give away to pay its share of your build;
- check that your Warehouse has room for the lot.

A good trade unlocks something **right now**: a tier, a research level, a batch of troops. Evening out your four stocks because it looks tidy earns you nothing.

If you come back every day for the same resource, the market is hiding a gap in your production. Fix it with the right building or the right tiles.`,
    tags: ['market', 'trade', 'resources', 'gold', 'rate'],
  },
  {
    id: 'shard-dust-fragments-marche',
    cat: 'economie',
    sub: 'Market',
    q: 'What is shard dust for at the market?',
    a: `Dust is a **market currency**. It comes from the relics you get for a dragon that is **already maxed**: instead of being lost, they give you something to spend.

The point is to replace luck with choice. See what it can buy, then rank the offers:
- first, whatever **completes** a star or a habit level for a starter;
- next, whatever brings a dragon you play closer to one;
- last, anything that the reset will wipe out.

A modest lot that takes you up a rank works from the next fight. A big lot for a benched dragon may sit for months before it does any good.

Nothing you want today? Come back later. This currency comes in too slowly to **spend just for the sake of it**.`,
    tags: ['shard dust', 'dust', 'shards', 'market', 'relics'],
  },
  {
    id: 'marche-vaut-il-acheter-ressources-avec-or',
    cat: 'economie',
    sub: 'Market',
    q: 'Is it worth buying resources with gold at the market?',
    a: `**Rarely.** You would give up chest openings, and so permanent stars, for wood or stone that your buildings make while you sleep.

The purchase makes sense when these three conditions are all met:
- you only need a small **top-up**;
- a **deadline** falls before your production can supply it;
- the reward at stake is worth more to you than the gold spent.

The typical case is Stronghold tier 10, which the campaign asks for before the Reign ends. Check then that the build will have time to finish, or you would pay for nothing.

In every other case, work out what the purchase is worth in **hours of production**. If it comes to one night's wait, go to bed; if it comes to more, try trading a surplus first.`,
    tags: ['market', 'gold', 'resources', 'priority', 'deadline'],
  },
  {
    id: 'comment-farmer-ressources-tuiles-carte',
    cat: 'economie',
    sub: 'How to farm',
    q: 'How do I farm resources from tiles on the map?',
    a: `Take **neutral tiles** of the resource you lack: you have to beat their defenders, then wear down their durability. Your dragons gain experience along the way.

A good tile has three qualities:
- it gives what your **next build** needs;
- it's **close**, since a marching army does nothing else;
- it falls without costing you more troops than you train.

The number of tiles you can hold is limited; in Reign 3, the **Cartographer** research raises that capacity. As you near the limit, quality matters more than quantity.

So review your tiles each time your trio gets stronger. The small tiles of your first day take up room that **higher levels** would fill better.`,
    tags: ['farming', 'tiles', 'map', 'resources', 'cartographer'],
  },
  {
    id: 'farmer-camps-sauvages-pve',
    cat: 'economie',
    sub: 'How to farm',
    q: 'Why attack wild camps and other PvE targets?',
    a: `Because they pay twice, in **rewards** and in **dragon experience**, without making an enemy of any neighbor. It's the ideal job for an army that has no alliance orders.

Three War Tactics upgrades improve the yield:
- **Relentless Assault** → more damage against the game's own enemies;
- **Robust Defense** → less damage taken from them;
- **Combat Training** → more experience.

Don't take these opponents for training dummies: they fight by the same rules and with the same abilities as players. A fight that ends in a stalemate after ten rounds leaves **no loot**.

Judge your day's farming in the evening, at the Barracks. If your reserve shrinks day after day, you're farming on credit: go down one target level.`,
    tags: ['wild camps', 'pve', 'farming', 'experience', 'research'],
  },
  {
    id: 'eviter-se-faire-piller-ressources',
    cat: 'economie',
    sub: 'How to farm',
    q: 'How do I keep my resources from being pillaged?',
    a: `**Spend before you log off.** Resources already put into builds, research or troops are no longer in your stocks, and a disappointed raider has little reason to come back.

For what you have to keep:
- raise the **Warehouse**, and read how much it protects;
- settle your Stronghold **among your allies**, far from the front;
- save the **peace shield** for absences when you have a lot to lose, and note when it ends.

The dangerous time is while you save for a big tier and your stocks swell for days. Arrange to gather the last third while you're online, and start the build straight away.

Pillaged twice by the same neighbor? Tell your alliance and **move**, rather than stocking up for their next visit.`,
    tags: ['pillage', 'warehouse', 'protection', 'peace shield', 'resources'],
  },
  {
    id: 'ordre-priorite-economie-debut-reign',
    cat: 'economie',
    sub: 'How to farm',
    q: 'What are the economic priorities at the start of a Reign in Azizarudad?',
    a: `First make sure that **nothing stands idle**: no builder, no research, no army. In the first days, one lost hour delays everything after it.

When resources won't cover everything, spend in this order:
1. **The Stronghold tiers** that the campaign asks for, since they open up the rest.
2. **Troops** for your first trio, to take tiles without delay.
3. **Army Expansion**, as soon as you can fill one more army.
4. **Production** of the resource that is holding you back.
5. **The Warehouse**, when a stock nears its cap.

Your gold has no place on this list: keep it for chests. For choosing targets, see the other “How to farm” articles. And every evening, finish with **the longest build**.`,
    tags: ['priorities', 'start of reign', 'economy', 'stronghold', 'production'],
  },
];
