/*
 * Supplies the English knowledge-base entries about a game's dragons as one typed constant array,
 * with no functions and no work beyond building the literals. Each entry pairs a player's question
 * with a Markdown answer, plus an id, a category, a subcategory and search-style tags. The import
 * is type-only, so it is erased at compile time and serves purely to check the entries' shape.
 * Category is the same throughout, while subcategory carries the finer grouping. Facts such as
 * star costs, troop affinities and Command rounds are repeated as prose in several answers, so
 * nothing but careful editing keeps them consistent.
 */
import type { ArticleSavoir } from '../article';

/**
 * Entries sharing a sub aren't all adjacent: 'Which dragon to raise first' resumes after the
 * profiles, so group by value, not position. Answers start at column zero because template
 * literals keep indentation, which Markdown may render as code; inner backticks need escaping.
 * Figures must agree across entries: rarities 12 + 13 + 13 and breeds 10 + 10 + 9 + 9 both give
 * 38. Star costs 15 + 40 + 100 + 180 + 300 + 500 give the quoted 1,135; adding 800, 1,250, 2,000
 * and 3,000 gives 8,185. The readonly type blocks pushes at compile time but freezes nothing at
 * runtime.
 */
export const dragons: readonly ArticleSavoir[] = [
  {
    id: 'raretes-rare-epique-legendaire',
    cat: 'dragons',
    sub: 'Rarity & breed',
    q: "What does a dragon's rarity change in Azizarudad?",
    a: `It sets the **power of its habits**, how much it gains from a star and which **Core** it needs. The rarer the dragon, the further it will go, and the longer the road.

- 🔵 **Rare**: 12 dragons, blue Cores. Chests hand them out all the time.
- 🟣 **Epic**: 13 dragons, purple Cores.
- 🟡 **Legendary**: 13 dragons, gold Cores, the hardest to find.

So each rarity has a budget of its own: raising a rare's habits doesn't cost your legendaries a single Core. The only thing they compete for is Breedmarks, which go by breed.

Pick **one favorite per rarity** among the dragons you field. All three colors of Core will be working for you at once, instead of waiting for the legendary of your dreams.`,
    tags: ['rarity', 'rare', 'epic', 'legendary', 'cores'],
  },
  {
    id: 'quatre-breeds-roles-stats',
    cat: 'dragons',
    sub: 'Rarity & breed',
    q: 'What are the four dragon breeds in Azizarudad?',
    a: `**Warrior, Hunter, Sentinel and Champion.** Each has a role and a key stat, which shapes its damage.

- **Warrior** (Enhancer) — Strength, physical 🩸: Vhagar, Venator, Meleys.
- **Hunter** (Weakener) — Intelligence, fire 🔥: Caraxes, Crimson, Shadowsong.
- **Sentinel** (Support) — Instinct, tactical 💜: Syrax, Malachite, Zivern.
- **Champion** (Suppressor) — all-rounder: Kalspire, Vermithor, Rhysarion.

There are ten Warriors, ten Champions, nine Hunters and nine Sentinels. Breed is a tendency, and **the Command has the last word**: Dawnseeker is a Sentinel, yet hits with fire.

Count the breeds in your two best armies: the most common one tells you which Breedmarks to look for.`,
    tags: ['breed', 'role', 'key stat', 'damage', 'class'],
  },
  {
    id: 'role-champion-suppresseur',
    cat: 'dragons',
    sub: 'Rarity & breed',
    q: 'What is a Champion (Suppressor) for in Azizarudad?',
    a: `**Holding your army together and getting in the way of theirs.** The Champion has no single key stat: it's the all-round breed.

It's a natural pick for the **Center**, where its aura covers both allies. From level 16, its vanguard ability also favors the **right flank**: put the dragon that gains the most from it there.

That doesn't make Champions interchangeable. Feskar curbs the enemy's physical damage, Rhysarion its fire, Kalspire makes it bleed, and Vermithor shields itself to hit harder.

Before you pick one, read its Command and ask **what it defends you against**. Curbing fire does little against three Warriors.`,
    tags: ['champion', 'suppressor', 'center', 'aura', 'breed'],
  },
  {
    id: 'role-guerrier-amplificateur',
    cat: 'dragons',
    sub: 'Rarity & breed',
    q: 'What is a Warrior (Enhancer) for in Azizarudad?',
    a: `**Dealing physical damage**, or **taking hits so the others don't**. Its key stat is Strength, which the enemy resists with Instinct.

There are two families:
- **The hitters**, such as Venator, Meleys or Daemoros. They want an ally that heals them or lowers enemy Instinct.
- **The taunters**, such as Vhagar and Vaeldra. They draw basic attacks and let a fragile ally get on with its work.

Strength protects against nothing: a Warrior isn't tough by nature. Before you make one your tank, look at its other three stats and its troops.

In the Center, a Warrior favors the **left flank** from level 16. If your Warriors are getting nowhere against a target, look for Sentinels on the other side: their Instinct cushions physical damage.`,
    tags: ['warrior', 'strength', 'physical', 'tank', 'taunt'],
  },
  {
    id: 'role-chasseur-affaiblisseur',
    cat: 'dragons',
    sub: 'Rarity & breed',
    q: 'What is a Hunter (Weakener) for in Azizarudad?',
    a: `**Opening the enemy's guard, then burning it.** A Hunter lives on Intelligence, which feeds fire damage.

Some prepare the ground: Jagadrix and Crimson lower enemy **Instinct** and **Initiative**, the two stats that protect against physical and fire. Others cash in: Caraxes and Shadowsong hit several enemies at once.

That makes reports misleading. A Hunter that debuffs shows little damage, because **its work turns up in its allies' numbers**. Judge it on the army's total, with and without it.

Many need a few rounds to get going. Give them a healer or a taunter, and put them on the **right** if another Hunter holds the Center.`,
    tags: ['hunter', 'intelligence', 'fire', 'weakener', 'debuff'],
  },
  {
    id: 'role-sentinelle-soutien',
    cat: 'dragons',
    sub: 'Rarity & breed',
    q: 'What is a Sentinel (Support) for in Azizarudad?',
    a: `**Making its allies better and keeping them going.** Its key stat, Instinct, works twice: it raises its tactical damage and protects it from physical.

Not all of them heal:
- **Malachite** gives troops back to the whole army.
- **Syrax** sets up a fire ally, and only heals from 6★.
- **Velar** and **Shimmer** buff their allies.
- **Zivern** opens its target up to tactical damage.

A Sentinel earns its keep when the fight goes long. On a small tile flattened in one round, its heal never gets to go off; against a player your own size, every soldier restored keeps hitting in the rounds that follow.

If you win but come home bled dry, **try a Sentinel in place of your third attacker**.`,
    tags: ['sentinel', 'support', 'healing', 'instinct', 'recovery'],
  },
  {
    id: 'triangle-stats-choisir-ses-dragons',
    cat: 'dragons',
    sub: 'Rarity & breed',
    q: 'How does the stat triangle help me choose my dragons?',
    a: `It tells you **who helps whom**. Each damage type grows with one of your dragon's stats and runs into one of its target's:

- **Physical**: Strength against Instinct.
- **Tactical**: Instinct against Intelligence.
- **Fire**: Intelligence against Initiative, the stat that also sets turn order.

Start from your best attacker and find its line above. Its ideal partner **raises the stat on the left** for it, or **lowers the one on the right** on the enemy. The second option has an edge: it helps all your dragons of the same type.

So Solstryker, which lowers Instinct, paves the way for a Warrior but adds nothing to Caraxes's fire. Two good dragons only make a good pair if they're **working on the same stat**.`,
    tags: ['stat triangle', 'strength', 'instinct', 'intelligence', 'initiative'],
  },
  {
    id: 'obtenir-de-nouveaux-dragons',
    cat: 'dragons',
    sub: 'Getting dragons',
    q: 'How do I get new dragons in Azizarudad?',
    a: `By collecting their **relics**, mostly from the **hatchery's chests**. You don't choose what drops, so showing up every day counts for more than one lucky evening.

- **Chests** open with keys or gold, and one opening a day is free.
- **Events and the campaign** add to the haul.
- **Gifts**: Vaeldra for linking Vuzo Max, Dawnseeker for those who pre-registered before launch.

Not every dragon is there from the start. Starshower and Vermithor enter the chests in Reign 2, Meleys and Smoketail in Reign 3: no use looking for them there any earlier.

**Dragons and eggs are permanent.** Even a dragon with no job today may round out your fourth or fifth army.`,
    tags: ['get dragons', 'unlock', 'chests', 'relics', 'eggs'],
  },
  {
    id: 'eclosion-15-reliques',
    cat: 'dragons',
    sub: 'Getting dragons',
    q: 'How many relics does it take to hatch a dragon?',
    a: `**15 relics of the same dragon.** It's born with its first star. Relics of two different dragons don't add up, even at the same rarity.

Hatching is the cheapest step. For an epic, the second star takes **40** relics, the third **100** and the fourth **180**. So owning a dragon and having it ready are two different things: its first habit only unlocks at 2★.

Relics come from chests, where they're also called shards, and from eggs. None go to waste: those of a dragon that's already maxed turn into **shard dust**, to spend at the market.

Go through your collection and spot the dragons **close to 15**. If one is green on your main troop, that's the one to watch for.`,
    tags: ['hatching', 'relics', '15 relics', 'eggs', 'shard dust'],
  },
  {
    id: 'trois-cles-coffres-a-dragons',
    cat: 'dragons',
    sub: 'Getting dragons',
    q: "What are the hatchery's three kinds of keys for?",
    a: `Opening **different chests**. There are **dragonbone**, **dragonglass** and **draconic fire** keys; each chest shows which one it takes.

- **The hatchery chest** gives three rewards, from all the dragons of your Reign.
- **Event chests** take dragonglass keys and favor two featured dragons.
- **The Conqueror's chest** has keys of its own and only gives epic or legendary rewards.

Besides dragons and their relics, chests supply Breedmarks and Cores for habits.

Dragonglass keys are the ones that reward patience: the featured dragons change every week. **Check who's featured before you open**, and sit the week out if you play neither.`,
    tags: ['keys', 'chests', 'dragonglass', 'dragonbone', 'draconic fire'],
  },
  {
    id: 'questeuse-aube-dawnseeker-pre-enregistrement',
    cat: 'dragons',
    sub: 'Getting dragons',
    q: 'How do I get Dawnseeker in Azizarudad?',
    a: `This dragon was given, along with **100 gold**, to players who **pre-registered** before launch. If you joined later, its relics drop from the **hatchery chest**, like any other rare's.

It's a **Rare Sentinel** 🔵, with Instinct as its key stat. It's green 🟢 with **pikemen** and red with siege. Its Command, *Radiant Wings*, can give an ally Resistance and deals fire in rounds 3, 6 and 9, harder on a target in Panic. Its fifth habit, *First Light*, waits for 10★.

It does useful work in a first pikeman army, next to Vaeldra. Don't fret if you missed the gift: a given rare shows up in **about one opening in five**, and its stars will come on their own.`,
    tags: ['dawnseeker', 'pre-registration', 'free', 'sentinel', 'pikemen'],
  },
  {
    id: 'vaeldra-vuzo-max',
    cat: 'dragons',
    sub: 'Getting dragons',
    q: 'How do I get Vaeldra, the Vuzo Max reward?',
    a: `By **linking a Vuzo Max account** to your game account. Go through the offer shown in the game, which spells out the terms, then check that the dragon has joined your collection.

You get an **Epic Warrior** 🟣, green 🟢 with pikemen. Its Command, **Lure**, taunts enemies: it's a tank, and a valuable one while your other dragons are still fragile.

Linking gives you the dragon, but doesn't raise it for you. Its stars take relics, which drop from the hatchery chest and the Conqueror's chest. That's also how you get it **without Vuzo Max**, once you have 15 relics.

If you already have an account, link it **early in the Reign**: Vaeldra will level up with your first army instead of chasing after it.`,
    tags: ['vaeldra', 'vuzo max', 'free', 'account link', 'warrior'],
  },
  {
    id: 'monter-star-rank-avec-reliques',
    cat: 'dragons',
    sub: 'Leveling up',
    q: "How many relics does each of a dragon's stars cost?",
    a: `From **15** for the first to **3,000** for the tenth, for an **epic** dragon. For any other rarity, read the price on its card.

- **1★ to 4★**: 15 · 40 · 100 · 180
- **5★ to 7★**: 300 · 500 · 800
- **8★ to 10★**: 1,250 · 2,000 · 3,000

Each rank makes the dragon bigger, adds about **20% of its base stats** and lets it carry more troops. Even ranks also unlock a habit.

The gain stays about the same while the price soars: reaching 6★ takes 1,135 relics in all, and reaching 10★ takes 8,185. The last star alone costs more than the first seven.

So set **4★, then 6★** as your milestones, and treat the rest as a project for several Reigns.`,
    tags: ['stars', 'star rank', 'relics', 'evolution', 'cost'],
  },
  {
    id: 'difference-niveau-et-star-rank',
    cat: 'dragons',
    sub: 'Leveling up',
    q: 'Level or stars: which one is my dragon missing?',
    a: `Look at its **level** first: that's the quickest gap to close. It goes up with fights or meat, as far as the campaign's cap, and drops back to 1 every Reign. **Stars** are paid for in relics and stay forever.

The symptom tells you which to work on:
- **Its vanguard ability does nothing** → it needs level 16, and the Center.
- **A habit stays locked** → it needs the next even Star Rank.
- **It carries few troops** → both count; start with the level.
- **It has stopped leveling** → move the campaign forward.

Never write off a dragon that's ten levels behind its teammates. **Bring it up to their level**, then judge whether it's really short of stars.`,
    tags: ['level', 'star rank', 'stars', 'reign level', 'reset'],
  },
  {
    id: 'nourrir-viande-monter-niveau',
    cat: 'dragons',
    sub: 'Leveling up',
    q: 'How do I level up a dragon by feeding it meat?',
    a: `Feed it: **meat** gives it levels **right away, with no fight** and without losing a soldier. It's one of the season's free rewards, so claim your quest and event prizes and look for the ones that include it.

Two traps lie in wait:
- **The campaign's cap.** Meat won't get past it. Check how much room the dragon has before you serve it.
- **The end of the Reign.** Uneaten meat disappears, and so do the levels.

It pays best where fighting is slow or risky: a freshly hatched dragon that has to join your first army, or a Center a few steps short of **level 16**.

Serve small portions, and only to dragons that will march **this week**.`,
    tags: ['meat', 'level', 'feed', 'dragon xp', 'level cap'],
  },
  {
    id: 'debloquer-et-ameliorer-une-habitude',
    cat: 'dragons',
    sub: 'Leveling up',
    q: 'How do I unlock and then upgrade a habit in Azizarudad?',
    a: `**Stars** unlock it; **Breedmarks** and **Cores** upgrade it. A habit goes through three states:

1. **Locked**: you can read it, but it does nothing.
2. **Unlocked**: the dragon has reached its threshold, 2★, 4★, 6★, 8★ or 10★ depending on its place in the list.
3. **Upgraded**: you raise it from level 1 to level 5, with Breedmarks of the dragon's breed and Cores of its rarity.

So Vhagar needs Warrior Breedmarks and gold Cores; Zivern, Sentinel Breedmarks and purple Cores. Read the price of each step before you confirm.

Read the **next** habit too, the one that's still locked. If it's better and the star is close, save your materials for it.`,
    tags: ['habits', 'breedmarks', 'cores', 'unlock', 'upgrade'],
  },
  {
    id: 'habitudes-de-set-etoile',
    cat: 'dragons',
    sub: 'Leveling up',
    q: 'What is a set habit (⭐) in Azizarudad?',
    a: `It's a habit marked with a **star** ⭐ that **strengthens the dragon's Command** instead of working alongside it. It's usually the fifth, the one at 10★.

Smoketail is a good example. Its Command deals fire in rounds 2, 5 and 8. At 10★, *Champion's Scourge* adds a blast on three enemies in rounds 3, 6 and 9, **tripled on Champions**. It's almost a different dragon.

Others don't make you wait so long: Meleys's Command evolves as early as 2★, and those of Syrax, Kalspire and Vermithor at 6★.

The trap is choosing a dragon for an effect you won't see for months. Find the threshold on its card, compare it with your relics, and **judge the dragon on what it does at your current rank**.`,
    tags: ['set habit', 'command', 'habits', '10 stars', 'fifth habit'],
  },
  {
    id: 'echelles-habitudes-niveau-1-a-5',
    cat: 'dragons',
    sub: 'Leveling up',
    q: 'How much does a habit gain from level 1 to level 5?',
    a: `That depends on the habit: effects follow **two different growth scales**, and their starting power varies with the dragon's **rarity**. So two steps at the same price aren't always worth the same.

Do the math with the values on its card. The raw gain is \`next value − current value\`. If the effect only goes off now and then, scale that down to \`gain × trigger chance\`.

Last, look at **who** it affects. A small buff on three allies for the whole fight can beat a big one on a single dragon for one round.

The power 🔥 you gain won't show that difference. Before you spend a gold Core, **compare two or three possible steps** this way: it takes a minute.`,
    tags: ['habits', 'scaling', 'percentage', 'level 5', 'rarity'],
  },
  {
    id: 'declenchement-ordre-actif-manches',
    cat: 'dragons',
    sub: 'Command & habits',
    q: "When does a dragon's Command trigger in a fight?",
    a: `On its own, either in **fixed rounds** or with a **chance each round**. Many Commands mix the two.

Take Syrax. Its tactical strike lands in rounds **1, 4, 6 and 9**, no matter what. Its buff to a fire ally, though, is rolled each round: it may come three times running, or keep you waiting.

Now, a fight lasts ten rounds at most, and often just **one or two** on a small target. By then Syrax has struck once, while Caraxes, whose blast starts in round 3, hasn't used it at all.

See how many rounds your usual fights last, then **count the triggers that fit inside them**. A huge Command that comes after the end is worth nothing.`,
    tags: ['command', 'rounds', 'chance', 'active ability', 'trigger'],
  },
  {
    id: 'un-ordre-et-cinq-habitudes',
    cat: 'dragons',
    sub: 'Command & habits',
    q: 'How many abilities does a dragon have in Azizarudad?',
    a: `Always **one Command and five habits**, whatever its rarity. On top of those comes its vanguard ability, which isn't a habit and only works in the Center, from level 16.

The **Command** is its active ability, its signature: it has that from the moment it hatches. **Habits** arrive one at a time, every two stars, and each has **five levels**.

That's why two players can say opposite things about the same dragon. At 1★ it has only its Command; at 6★ three habits back it up; at 10★, fully raised, it has five at level 5, and its power 🔥 is in another league.

So when someone raves about a dragon, ask one question: **at how many stars, and with which habits?** Then compare with yours.`,
    tags: ['command', 'habits', 'vanguard', 'abilities', 'power'],
  },
  {
    id: 'glossaire-effets-de-statut',
    cat: 'dragons',
    sub: 'Command & habits',
    q: "What do the effects named in dragons' Commands mean?",
    a: `They're **statuses** put on an ally or an enemy. Sort them into families:

- **Bleed, Burn, Panic** — damage over time.
- **Advantage, Weaken** — the target deals more, or less.
- **Resistance, Vulnerability** — it takes less, or more.
- **First Strike, Slow** — it acts earlier, or later.
- **Taunt** — its basic attacks go to the taunter.
- **Stun** — a Control effect that keeps it from acting.
- **Recovery** — it gets troops back.

You'll find the value and duration on the ability that applies the effect. In season 4, many buffs and debuffs **stack 5% at a time** instead of landing all at once, so check how many stacks they need as well.`,
    tags: ['effects', 'status', 'glossary', 'buff', 'debuff'],
  },
  {
    id: 'effets-de-controle-dragons',
    cat: 'dragons',
    sub: 'Command & habits',
    q: 'Which dragons apply Control, and which ones profit from it?',
    a: `**Thunderstrike** can stun with its Command, **Crimson** too at 10★, and **Starshower** can stagger three enemies. At the other end of the combo, **Rhysarion** hits ×1.5 on a target under Control, and **Sheepstealer** gains from it at 10★.

“Control” is a family of three statuses: Stun, which keeps the target from acting, and two variants, one of which affects attacks. Their descriptions in the game say what each one blocks. A plain stat debuff isn't one of them.

Control then pays twice: the enemy is hampered, and your attacker hits harder. But the status has to be **there in the right round, on the right target**.

⚠️ Check the troops: Thunderstrike is green with cavalry and Rhysarion isn't. A combo that depends on luck rarely makes up for losing a sure +20%.`,
    tags: ['control', 'stun', 'crowd control', 'rhysarion', 'combo'],
  },
  {
    id: 'combos-entre-dragons-duos',
    cat: 'dragons',
    sub: 'Command & habits',
    q: 'Which pairs of dragons boost each other in Azizarudad?',
    a: `The ones where **one applies a status and the other gets a bonus from it**. These four pairs also share a green troop:

- **Syrax → Caraxes** (pikemen): First Strike swells the fire blast.
- **Kalspire at 6★ → Shadowsong** (cavalry): Panic doubles its fire.
- **Daemoros → Vhagar** (archers): Burn strengthens its Taunt.
- **Kalspire → Meleys at 2★** (cavalry): a bleeding target can be made vulnerable.

To find more, look for the word “if” in your best dragon's Command, then for an ally that supplies the condition.

Most of these statuses depend on a roll. They'll land sooner or later in a long fight, but seldom in a short one: **save your pairs for targets that hold out**.`,
    tags: ['combo', 'synergy', 'pair', 'panic', 'burn'],
  },
  {
    id: 'affinite-verte-neutre-rouge',
    cat: 'dragons',
    sub: 'Troop affinities',
    q: "How does a dragon's troop affinity work in Azizarudad?",
    a: `Every dragon has its favorite troops. With a **green** 🟢 troop it gains **20% stats**; with a neutral one, nothing; with a **red** 🔴 one it loses 20%.

The bonus is personal, but the troop is shared by the army's three dragons. So part of a dragon's worth is **the company it can keep**. Every legendary is green on two combat troops, while most epics and rares have only one.

Don't count siege among those greens: its affinity plays no part in dragon fights. It also happens to be the only troop where you'll find red today.

Before you invest in a dragon, **name the two allies** that will play with it, green on the same troop. If you can't, wait.`,
    tags: ['affinity', '+20%', 'green', 'neutral', 'troop type'],
  },
  {
    id: 'liste-dragons-verts-par-troupe',
    cat: 'dragons',
    sub: 'Troop affinities',
    q: 'Which dragons are green for each troop type?',
    a: `Here they are, **legendaries first**:

- **Pikemen (13)**: Syrax, Caraxes, Crimson, Venator, Vermithor, Sunfyre, Rhysarion, Vaeldra, Tessarion, Smoketail, Jagadrix, Bevlorin, Dawnseeker.
- **Archers (13)**: Sheepstealer, Syrax, Vhagar, Seasmoke, Crimson, Moondancer, Meleys, Daemoros, Tashix, Zivern, Solstryker, Antares, Arrax.
- **Cavalry (15)**: Sheepstealer, Caraxes, Seasmoke, Kalspire, Malachite, Sunfyre, Meleys, Vermax, Feskar, Shadowsong, Tairax, Tessarion, Shimmer, Thunderstrike, Arulix.
- **Shields (15)**: Vhagar, Kalspire, Malachite, Venator, Vermithor, Moondancer, Vermax, Rhysarion, Velar, Starshower, Tairax, Shadowrend, Vesper, Nyrena, Arrax.

Look for the line that has **your best three** on it.`,
    tags: ['affinity', 'pikemen', 'archers', 'cavalry', 'shields'],
  },
  {
    id: 'cycle-des-contres-et-dragons',
    cat: 'dragons',
    sub: 'Troop affinities',
    q: 'Can one dragon counter another through its troop?',
    a: `Yes, but the counter comes from the **troop**, not the dragon: **7%** more on every hit with the advantage, 7% less the other way around. Each troop beats the next:

\`\`\`
Cavalry → Shields → Archers → Pikemen → Cavalry
\`\`\`

This is where dragons with **two greens** shine. Kalspire, Malachite and Vermax are all green with both cavalry and shields: that trio takes cavalry against shields and shields against archers, without ever losing its affinity.

A trio with only one green in common doesn't have that freedom: switching troops would cost it 20% stats per dragon to gain 7% on its hits. See whether **your army has a second troop to fall back on**; if not, change the target rather than the troop.`,
    tags: ['counter', '+7%', 'cycle', 'troop advantage', 'affinity'],
  },
  {
    id: 'aura-de-race-et-position-centre',
    cat: 'dragons',
    sub: 'Troop affinities',
    q: 'Which flank does my Center dragon favor, by breed?',
    a: `The **left** if it's a Warrior or a Sentinel, the **right** if it's a Champion or a Hunter.

From the Center, a dragon spreads its **aura** to the whole army. From **level 16** its vanguard ability comes on top, with one effect for itself and another for the ally on a single flank. There are eight of them, two per breed: Vhagar has *Warrior's Resilience*, Venator *Warrior's Zeal*.

So affinity picks your three dragons, and the vanguard lines them up. Read the effect meant for the flank: a damage buff goes to the ally that deals the right type, a protection to the one that falls first.

Whenever you change your Center, **check whether the two flanks should swap**. That gain costs nothing.`,
    tags: ['aura', 'center', 'vanguard', 'flank', 'breed'],
  },
  {
    id: 'quels-dragons-monter-en-premier',
    cat: 'dragons',
    sub: 'Which dragon to raise first',
    q: 'Which dragons should I raise first in Azizarudad?',
    a: `The ones in your **first army**, starting with the legendaries you actually field. If you have a choice, here's the top of Korvane's tier list, a simulation at equal level and stars:

1. **Kalspire** — acts after every attack and fits into a host of trios.
2. **Vermithor** — takes hits and deals them, from Reign 2 on.
3. **Caraxes** — fire on the whole enemy army.
4. **Meleys** — big physical hits, from Reign 3 on.

Malachite is close behind, and appears in the best trio of each of the four.

Things aren't equal on your account, though: a dragon at 6★ can beat a higher-ranked one at 1★. Give meat to the army of the moment, and lasting resources to **three or four dragons** you'll keep.`,
    tags: ['priority', 'legendary', 'tier list', 'invest', 'kalspire'],
  },
  {
    id: 'meilleur-noyau-armee-piquiers',
    cat: 'dragons',
    sub: 'Which dragon to raise first',
    q: 'Which dragons should I pick for a pikeman army?',
    a: `Start with **Syrax and Caraxes**, both green 🟢: one gives the First Strike the other needs. As a third, **Crimson** adds fire and lowers enemy Initiative, which serves both Hunters.

Without those legendaries, think by job:
- **To take hits**: Vaeldra, or Vermithor.
- **To deal them**: Tessarion, Smoketail, Venator, Sunfyre.
- **To help**: Jagadrix, Rhysarion, Bevlorin, Dawnseeker.

That trio hangs together, but it isn't the strongest: at 6★, Korvane's simulations prefer **Vermithor** with Caraxes, and Syrax or Crimson as the third. Choose pikemen because **your highest-starred dragons are green on them**, and watch out for archers, their counter.`,
    tags: ['pikemen', 'lineup', 'syrax', 'caraxes', 'crimson'],
  },
  {
    id: 'fiche-syrax',
    cat: 'dragons',
    sub: 'Dragon profiles',
    q: 'What does Syrax do for an army in Azizarudad?',
    a: `It **backs up a fire dragon** while landing hits of its own. Syrax is a **Legendary Sentinel** 🟡, with Instinct as its key stat.

Its Command, **Blazing Fury**, deals tactical damage in rounds 1, 4, 6 and 9. Each round, it can also give a fire buff and **First Strike** to an ally that deals fire. At **6★** it brings Recovery and Resistance as well: that's the rank to aim for, and it also unlocks the Strategic Rebirth habit.

Its green 🟢 troops are **pikemen** and **archers**. Pair Syrax with Caraxes on pikemen, or with Crimson on either.

Without a fire ally, part of its Command helps nobody: **choose its partner before you choose its position**.`,
    tags: ['syrax', 'sentinel', 'first strike', 'support', 'pikemen'],
  },
  {
    id: 'fiche-caraxes',
    cat: 'dragons',
    sub: 'Dragon profiles',
    q: 'What is Caraxes good for in Azizarudad?',
    a: `**Burning the whole enemy army at once.** This **Legendary Hunter** 🟡 lives on Intelligence, and ranks third in Korvane's tier list.

Its Command, **Infernal Burst**, hits three enemies in rounds 3, 6 and 9, for **×1.5** damage if it has First Strike. Its first habits are Battle Dread, Dragon's Flair and Paralyzing Flames.

Its weakness is right there in that schedule: no blast before round 3. It does little on small tiles, and it needs troops left when its moment comes.

It's green 🟢 with **pikemen**, where Syrax gives it First Strike, and with **cavalry**, where Malachite and Kalspire make up its best simulated trio. Either way, **surround it with dragons that keep it going**.`,
    tags: ['caraxes', 'hunter', 'fire', 'cavalry', 'pikemen'],
  },
  {
    id: 'fiche-fumee-des-mers-seasmoke',
    cat: 'dragons',
    sub: 'Dragon profiles',
    q: 'What is Seasmoke good for in Azizarudad?',
    a: `**Taking apart armies that rely on buffs and healing.** It's a **Legendary Champion** 🟡 with all-round stats.

Its Command, **Cleansing Wrath**, deals tactical damage in rounds 2, 4, 7 and 9 and strips buffs from the enemy. At **6★**, Infectious Wrath goes after enemy healing.

⚠️ Season 4 changes it: at 6★, its Command no longer removes a buff, and applies a **stacking healing reduction** instead. Read its card in the game again before you count on either.

Green 🟢 with **cavalry** and **archers**, it finds its best simulated trio with Malachite and Kalspire, on cavalry. Bring it out when your reports show an opponent **getting troops back** as fast as you take them.`,
    tags: ['seasmoke', 'champion', 'tactical', 'anti-heal', 'buff removal'],
  },
  {
    id: 'fiche-grenat-crimson',
    cat: 'dragons',
    sub: 'Dragon profiles',
    q: 'What is Crimson good for in Azizarudad?',
    a: `**Hitting and weakening in the same move.** Crimson is a **Legendary Hunter** 🟡, driven by Intelligence.

Its Command, **Bloodscale Terror**, goes off in odd rounds, so from the very first: fire, plus lower **Instinct** and **Initiative** on two enemies. Your physical allies profit from the former, your fire allies from the latter. At **10★** it can also stun.

In season 4 its debuffs build up gradually, but the share of its damage that comes from Intelligence doubles, so the Wisdom of Valyria research suits it all the better.

It's green 🟢 with **pikemen** and **archers**. Try it with Syrax and Caraxes on pikemen, or with Moondancer or Meleys on archers: **few dragons get along with so many attackers**.`,
    tags: ['crimson', 'hunter', 'fire', 'debuff', 'archers'],
  },
  {
    id: 'fiche-jagadrix',
    cat: 'dragons',
    sub: 'Dragon profiles',
    q: 'What is Jagadrix good for in Azizarudad?',
    a: `**Making the others hit harder.** This **Rare Hunter** 🔵, with Intelligence as its key stat, doesn't look like much: what it brings doesn't show in its power.

Its Command, **Cunning Whispers**, lowers the Instinct and Initiative of **all three enemies** in odd rounds. Your allies' physical and fire damage gets through better; their tactical damage gains nothing.

It's only green 🟢 with **pikemen**, where it can serve Caraxes, Venator or Vaeldra. Its relics drop often, which makes it a good third dragon while your collection is young.

⚠️ Don't get carried away: at equal stars, Korvane's tier list ranks it second to last, and season 4 cuts one of its debuffs by more than half. **Play it as long as it fills a gap**, without sinking your Breedmarks into it.`,
    tags: ['jagadrix', 'hunter', 'rare', 'enhancer', 'debuff'],
  },
  {
    id: 'fiche-rhysarion',
    cat: 'dragons',
    sub: 'Dragon profiles',
    q: 'What is Rhysarion good for in Azizarudad?',
    a: `**Rounding out a solid army without asking for gold Cores.** This all-round **Epic Champion** 🟣 is one of the three A-tier epics in Korvane's tier list.

Its Command, **Dawnsong**, hits two enemies with tactical damage in rounds 2 and 6, **×1.5** if they're under Control. Each round it can also reduce enemy fire, which makes it useful against Hunters. In season 4, one of its debuffs builds up in stacks and lasts one round less.

It's green 🟢 with **pikemen** and **shields**. Its best simulated trio puts it to the right of Kalspire, with Malachite, on shields.

Don't wait for a source of Control before you field it: **the combo is an extra**, not the reason to play it.`,
    tags: ['rhysarion', 'champion', 'control', 'tactical', 'shields'],
  },
  {
    id: 'fiche-vaeldra',
    cat: 'dragons',
    sub: 'Dragon profiles',
    q: 'What does Vaeldra do for an army in Azizarudad?',
    a: `It **draws the blows away** from your fragile dragons. Vaeldra is an **Epic Warrior** 🟣, with Strength as its key stat.

Its Command, **Lure**, has a chance each round to **taunt** two enemies, and deals physical damage in even rounds. Taunt draws basic attacks: don't count on it to stop a Command that hits your whole army. Its first habit, Dragon's Valor, unlocks at 2★.

Its only green 🟢 troop is **pikemen**. Put it next to an attacker that needs time, such as Caraxes or Tessarion, and a heal if you can, Bevlorin's for instance.

A tank loses more troops than its teammates; that's its job. **Keep its level up and refill it** after every outing.`,
    tags: ['vaeldra', 'warrior', 'tank', 'taunt', 'pikemen'],
  },
  {
    id: 'fiche-vhagar',
    cat: 'dragons',
    sub: 'Dragon profiles',
    q: 'What does Vhagar do for an army in Azizarudad?',
    a: `It **holds the line and hits hard while doing it**. This **Legendary Warrior** 🟡 relies on Strength and sits in the S tier of Korvane's tier list.

Its Command, **Fiery Bonds**, can taunt **three enemies** each round, all the better if they're burning, and lands a big physical hit in even rounds. Its habits begin with Ancestral Shield and Battle Leader. In season 4, one of its effects counts as a debuff, so the enemy can cleanse it.

Its green 🟢 combat troops are **shields** and **archers**. For Burn, pair it with Tairax on shields or Daemoros on archers.

Got Malachite and Venator? Try its best simulated trio: **Vhagar in the Center, Malachite on the left, Venator on the right**, on shields.`,
    tags: ['vhagar', 'warrior', 'tank', 'taunt', 'shields'],
  },
  {
    id: 'fiche-kalspire-malachite',
    cat: 'dragons',
    sub: 'Dragon profiles',
    q: 'What are Kalspire and Malachite good for in Azizarudad?',
    a: `They're the **base of an army that wears the enemy down without wearing out**. Both **Legendaries** 🟡 are green 🟢 with **cavalry** and **shields**.

- **Kalspire**, an all-round Champion: Tactical Strike adds a tactical hit after every basic attack, with a chance of Bleed, and of Panic at 6★.
- **Malachite**, an Instinct Sentinel: Warden's Rally gives troops back to all three allies in rounds 2, 5 and 8, and raises the tactical damage of the strongest.

One never stops hitting; the other buffs it and repairs the damage. With Vermithor, on shields, they're the **best trio** in Korvane's simulations.

Put Kalspire in the Center, Malachite on the left, and your best green dragon on the right: Moondancer on shields, Caraxes on cavalry.`,
    tags: ['kalspire', 'malachite', 'healing', 'shields', 'cavalry'],
  },
  {
    id: 'dragon-de-saison-ou-dragon-durable',
    cat: 'dragons',
    sub: 'Which dragon to raise first',
    q: "Should I invest in a dragon I'll replace later?",
    a: `**In levels, yes; in habits, go easy.** Levels drop back to 1 every Reign, for all your dragons, so feeding a stand-in commits you to nothing. Stars and habits stay, and your mistakes stay with them.

So sort your dragons into two groups:
- **The mainstays**, which you can still see in your two best armies three Reigns from now. They get everything.
- **The stand-ins**, which hold a seat until something better comes. They get experience, their own relics, and the materials no mainstay can use.

A stand-in never ends up on the scrap heap anyway: it moves down to the third army, then the fourth.

**Sort them again at every reset**, when everyone is at level 1 and switching costs nothing.`,
    tags: ['permanent', 'reset', 'invest', 'reign', 'priority'],
  },
  {
    id: 'dragons-pour-attrition-plusieurs-vagues',
    cat: 'dragons',
    sub: 'Which dragon to raise first',
    q: 'Which dragons are best for wearing a target down in waves?',
    a: `The ones that **destroy the most before they give way**. A defender doesn't get its troops back between attacks: whatever a wave takes from it is banked, even if that wave loses.

The right profile depends on how long your army lasts:
- **It falls fast**: take Commands that go off in round 1, like those of Meleys, Crimson or Daemoros.
- **It lasts a long time**: take healing and effects that build up, like Malachite with Kalspire.

This kind of attrition rewards **depth** in your collection. Once your first army is solid, raising three decent dragons for the second can do more than one more upgrade on your star player.

One exception in season 4: wild dragons regain troops over time. **Keep your waves tight.**`,
    tags: ['attrition', 'wear down', 'waves', 'healing', 'defender'],
  },
  {
    id: 'issue-du-combat-poids-des-ordres',
    cat: 'dragons',
    sub: 'Command & habits',
    q: 'Is a good Command enough to decide a fight?',
    a: `No. A Command hits with the troops its dragon has left, and **a dragon without troops retreats**, taking its ability with it. When one whole side has retreated, the other wins; if both are standing after ten rounds, it's a **stalemate**.

So what carries the Command counts as much as the Command does:
- **troop research**, slight at the start of the Reign, heavy by the end;
- **green affinity**, +20% stats from day one;
- **the Center's aura**, which helps all three;
- **troop advantage**, ±7%, as the tiebreaker.

After a defeat, find the round in which your best dragon retreated. If that was before its big hit, don't change attackers: **give it what it needs to last until then**.`,
    tags: ['victory', 'stalemate', 'defeat', 'retreat', 'levers'],
  },
];
