/*
 * Holds the English text of a strategy guide for a dragon battle game as one typed data object,
 * with no logic of its own. Place names and four recurring pieces of advice are built first as
 * constants, then the large object at the end pulls them in by reference. Its parts are tied
 * together by plain string keys: each lever's source matches an entry in SOURCE_META, each entry
 * in terms matches one in GLOSSARY, and situation steps point at a category and objective slug in
 * GUIDE. A key renamed on one side therefore has to be renamed on the other, while labels and
 * sentences can be reworded freely unless another text quotes them.
 */
import type { GuideData, GuideLever } from '../guide';

/** The places of the game that several levers name. */
const OU = {
  armee: 'Army Builder',
  centre: 'Army Builder (Center position)',
  tactiques: 'Stronghold › War Tactics',
  infrastructure: 'Stronghold › Infrastructure',
  soins: 'Stronghold › Dragon Care',
  carte: 'World map',
  rappel: 'Keep in mind',
  precieuses: 'Heirlooms',
  reliques: 'Dragon relics',
  experience: 'Combat / meat',
  alliance: 'Alliance',
  habitudes: 'Dragon habits',
  attaque: 'Attack tactic',
  achats: 'Chests / Market / Shop',
  ecloserie: 'Hatchery chests / Market',
  marche: 'Market',
};

// the levers that serve several objectives
const ETOILES: GuideLever = {
  name: 'Earn another star',
  source: 'etoiles',
  effect:
    "Every star raises the dragon's four stats and the troops it carries. You pay for it with that dragon's own relics, and it stays from one Reign to the next.",
  where: OU.reliques,
  kind: 'direct',
};
/**
 * Placed in the objectives for hitting harder, striking first and improving a dragon overall, so
 * the wording must make sense in all three. The level 16 threshold is also written out in the
 * lever on picking the Center, in the first situation's step about catching up on levels, and in
 * the glossary entry for the Center; if it changes, those texts must change too. The source value
 * niveau is a SOURCE_META key, whereas the same word under dragon-fort is an objective slug that
 * situation steps link to, so renaming one does not rename the other.
 */
const NIVEAU: GuideLever = {
  name: 'Level the dragon up',
  source: 'niveau',
  effect:
    "Levels raise stats and troop capacity, and you earn them just by playing. Get your Center dragon to level 16 first: its vanguard ability doesn't work before that.",
  where: OU.experience,
  kind: 'direct',
};
/**
 * Used as is by the objectives for hitting harder and improving a dragon overall. The one on
 * lasting longer has its own lever about a green tank, with the same source key, because there the
 * gain is argued from the defending stats. The 20% figure is stated only here: the glossary says
 * that green raises stats and red lowers them just as much, without a number, so a new figure is
 * edited in this one place. The troop that suits a trio is left open here, and the refine options
 * under hitting harder name green dragons for each troop.
 */
const AFFINITE: GuideLever = {
  name: 'Play with a GREEN affinity',
  source: 'affinite',
  effect:
    "A dragon leading a troop it's green for gets +20% stats, at no cost. Look for the troop that turns all three of your dragons green.",
  where: OU.armee,
  kind: 'direct',
};
/**
 * Listed under hitting harder, lasting longer and improving a dragon overall, which is why the
 * effect names damage, defense and stats together. It is the one shared lever of kind bonus; the
 * other three are direct. The limit it describes, ranks that stay but wait for House Level, is
 * explained again in the objective on investing in coming Reigns, and House Level is listed among
 * the things that reset, so these texts have to agree. Resource production comes from a different
 * Heirloom tree and has a separate lever under producing resources, so it does not belong in this
 * text.
 */
const PRECIEUSES: GuideLever = {
  name: 'Build up your Heirlooms',
  source: 'heirloom',
  effect:
    'The Dragon Growth tree adds small bonuses to damage, defense and stats. Its ranks are yours for good, but each one waits for your House Level to reach its cluster.',
  where: OU.precieuses,
  kind: 'bonus',
};

/**
 * The shared levers are inserted by reference, so they must be declared above this literal, and
 * one edit shows up in every objective that lists them. Situation steps find their target by a
 * pair of slugs: cat dragon-fort with obj niveau leads to "Level up faster". One step uses an href
 * and its own label instead. Slugs and keys stay in French although the text is English, so
 * translate values, not identifiers. Some where texts quote a label, such as "Hit harder" or
 * "Strike first"; rewording that label means updating the quote. Double asterisks in intros are
 * emphasis marks and must stay paired.
 */
const guide: GuideData = {
  GUIDE: [
    {
      slug: 'debuter',
      label: "I'm starting out",
      icon: '🧭',
      blurb: 'The basics, the priorities, the traps.',
      accent: '#7C6A4E',
      objectives: [
        {
          slug: 'le-jeu',
          label: 'Understand how the game works',
          intro:
            "**Why read this:** nearly every decision you make comes down to three ideas. Battles are won in the **preparation**, and an account is built on what's **permanent**.",
          terms: ['etoiles', 'attrition'],
          levers: [
            {
              name: "It's all decided BEFORE the battle",
              source: 'base',
              effect:
                'An army is 3 dragons and a single troop type. The battle plays itself out, in 10 rounds at most: your job is to pick the dragons, their seats and their troop.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Stars stay, levels start over',
              source: 'base',
              effect:
                "A Reign lasts about 8 weeks, then levels, research and the Stronghold start over. You keep your dragons, their stars and their habits: that's where your account really grows.",
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Defenders wear down',
              source: 'base',
              effect:
                "A defender doesn't get its troops back between two attacks. So a target that's too strong for one army can fall to the next. Against a player, follow up fast: they can call in reinforcements.",
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'par-ou-commencer',
          label: 'Know where to start',
          intro:
            '**Your first days** come down to three priorities. As long as those keep moving, the rest can wait.',
          levers: [
            {
              name: 'Follow the campaign',
              source: 'base',
              effect:
                "Its objectives tell you what to do next and reward you for doing it. It also raises your dragons' level cap, so ignoring it holds them back.",
              where: 'Campaign',
              kind: 'direct',
            },
            {
              name: 'Build ONE good army',
              source: 'compo',
              effect:
                'Pick three dragons that are green for the same troop and put them first for meat, troops and research. One solid army takes tiles that would cost three average armies dearly. Your other dragons can already handle the small ones.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Never leave the Stronghold idle',
              source: 'amelioration',
              effect:
                'Its tiers unlock buildings and research, and the campaign asks for tier 10 before the Reign ends. Keep your builders busy, and start the longest job before you log off.',
              where: 'Stronghold',
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'erreurs',
          label: 'Avoid beginner mistakes',
          intro: '**Three traps** cost new players weeks. Avoiding them costs nothing.',
          levers: [
            {
              name: "Don't raise every dragon at once",
              source: 'base',
              effect:
                'A dragon that stays in the pit wins no battles. Save your meat, Marks and Cores for the ones that have a seat in an army.',
              where: 'Dragon Pit',
              kind: 'direct',
            },
            {
              name: "Don't trust the power figure alone",
              source: 'affinite',
              effect:
                "Power doesn't count affinity, placement or how well the dragons work together. Check the colors before the number: a neutral dragon misses the bonus a green one would get.",
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: "Don't spend without knowing who it's for",
              source: 'base',
              effect:
                'Opening a chest is still a gamble. Decide which dragon you want to strengthen first, then look for the chest or offer that holds its relics.',
              where: OU.achats,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'combats',
      label: 'Winning my battles',
      icon: '⚔️',
      blurb: 'Damage, survival, composition.',
      accent: '#A8503A',
      objectives: [
        {
          slug: 'frapper-plus-fort',
          label: 'Hit harder',
          intro:
            '**Why:** with no winner after 10 rounds, a battle ends in a stalemate and brings no loot. Your damage comes from your dragons, but also from their **troop type**:',
          terms: ['affinite', 'force', 'intelligence', 'instinct', 'centre'],
          tags: ['dégâts', 'puissance', 'attaque', 'type de troupe', 'affinité'],
          levers: [
            {
              name: "Upgrade YOUR troop's damage",
              source: 'amelioration',
              effect:
                'Each troop has its own damage research, and it serves every army of that type. Go all in on the one you play instead of a little on all four.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Upgrade the stat you hit with',
              source: 'amelioration',
              effect:
                "Strength drives physical damage, Instinct tactical damage and Intelligence fire. Read your best attacker's Command, then raise its stat and its breed's damage.",
              where: OU.soins,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
            AFFINITE,
            {
              name: 'Raise the offensive habits',
              source: 'habitudes',
              effect:
                'Start with the dragon that deals the most damage in your battle reports. Read the effect before you pay: a fire bonus does nothing for a dragon that deals physical damage.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Aim for the habit that boosts the Command',
              source: 'habitudes',
              effect:
                "The set habit, usually the fifth, improves the dragon's Command. Smoketail's, for example, opens at 10★: it's a long-term project, so save it for a dragon you'll keep playing.",
              where: 'Dragon habits + Command',
              kind: 'direct',
            },
            {
              name: 'Favor habits that help the whole trio',
              source: 'habitudes',
              effect:
                'A habit that strengthens allies or weakens the enemy pays off for several attackers. Look for those on all three dragons, starting with the one in the Center.',
              where: 'Habits of all three dragons',
              kind: 'direct',
            },
            PRECIEUSES,
            {
              name: "Counter a troop you've SEEN",
              source: 'tactique',
              effect:
                "Cavalry beats shields, which beat archers, which beat pikemen, which beat cavalry. The gain is smaller than a green affinity's, so don't give up your greens to counter.",
              where: 'Scouting + Army Builder',
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Which troop do you play?',
            options: [
              {
                slug: 'piquier',
                label: 'Pikemen',
                intro: "Here's what adds damage to an army of **pikemen**:",
                levers: [
                  {
                    name: 'Upgrade pikeman damage',
                    source: 'amelioration',
                    effect:
                      'Raise "Pikeman Damage" before any other troop\'s damage. Your pikemen have the edge over cavalry and are weak to archers.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Field dragons that are GREEN for pikemen',
                    source: 'affinite',
                    effect:
                      'Among legendaries, for example: Syrax, Caraxes, Crimson, Venator or Vermithor. Among epics: Rhysarion, Vaeldra or Tessarion. Among rares: Jagadrix or Bevlorin.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'arc',
                label: 'Archers',
                intro: "Here's what adds damage to an army of **archers**:",
                levers: [
                  {
                    name: 'Upgrade archer damage',
                    source: 'amelioration',
                    effect:
                      'Raise "Archer Damage" before any other troop\'s damage. Your archers have the edge over pikemen and are weak to shields.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Field dragons that are GREEN for archers',
                    source: 'affinite',
                    effect:
                      'Among legendaries, for example: Vhagar, Syrax, Seasmoke, Crimson or Moondancer. Among epics: Daemoros, Tashix or Zivern. Among rares: Solstryker, Antares or Arrax.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'cavalerie',
                label: 'Cavalry',
                intro: "Here's what adds damage to an army of **cavalry**:",
                levers: [
                  {
                    name: 'Upgrade cavalry damage',
                    source: 'amelioration',
                    effect:
                      'Raise "Cavalry Damage" before any other troop\'s damage. Your cavalry has the edge over shields and is weak to pikemen.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Field dragons that are GREEN for cavalry',
                    source: 'affinite',
                    effect:
                      'Among legendaries, for example: Caraxes, Kalspire, Malachite, Seasmoke or Meleys. Among epics: Vermax, Feskar or Shadowsong. Among rares: Shimmer, Thunderstrike or Arulix.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bouclier',
                label: 'Shields',
                intro: "Here's what adds damage to an army of **shields**:",
                levers: [
                  {
                    name: 'Upgrade shield damage',
                    source: 'amelioration',
                    effect:
                      'Raise "Shield Bearer Damage" before any other troop\'s damage. Your shields have the edge over archers and are weak to cavalry.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Field dragons that are GREEN for shields',
                    source: 'affinite',
                    effect:
                      'Among legendaries, for example: Vhagar, Kalspire, Malachite, Venator or Vermithor. Among epics: Vermax, Rhysarion or Velar. Among rares: Shadowrend, Vesper or Nyrena.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
            ],
          },
        },
        {
          slug: 'tenir-plus-longtemps',
          label: 'Last longer',
          intro:
            '**Why:** a dragon hits with the troops it has left, and retreats when it has none. So the better you absorb hits, the longer you keep hitting hard:',
          terms: ['instinct', 'intelligence', 'initiative', 'centre', 'aura'],
          tags: ['défense', 'survie', 'encaisser', 'réduction de dégâts', 'soin'],
          levers: [
            {
              name: "Upgrade YOUR troop's defense",
              source: 'amelioration',
              effect:
                "Each troop has its own defense research, which cuts the damage it takes. Raise it for your main army's troop as soon as its row opens.",
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Upgrade the stat that takes the hit',
              source: 'amelioration',
              effect:
                'Instinct protects against physical damage, Intelligence against tactical and Initiative against fire. Check your reports for what hurts you most and raise the stat that answers it.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Bring a tank or a healer',
              source: 'compo',
              effect:
                'Vhagar and Vaeldra draw basic attacks with their Taunt, which spares your attackers. Malachite and Bevlorin give troops back to their allies during the battle.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Pick the Center for its aura',
              source: 'compo',
              effect:
                "The Center's aura covers the whole army. Pick a dragon that has a protective aura and is sturdy enough to last: enemy flanks turn on it once their lane is empty.",
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Raise the defensive habits',
              source: 'habitudes',
              effect:
                "Look for the ones that cut damage taken or give troops back. Raise them first on the dragon that's the first to retreat in your reports.",
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Give stars to the weak link',
              source: 'etoiles',
              effect:
                "A star adds both stats to absorb hits and troops to stay in the fight. Early stars cost far less than late ones, so they're cheapest on a dragon that's behind.",
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Make your tank green too',
              source: 'affinite',
              effect:
                "A green affinity raises the defending stats too. A neutral tank goes without that bonus even though it's the one taking the hits.",
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'March out with full dragons',
              source: 'compo',
              effect:
                "Troops are your army's health bar. Fill every dragon before you march, then raise its troop capacity.",
              where: 'See "Grow my armies"',
              kind: 'bonus',
            },
            {
              name: 'Lose fewer troops in PvE',
              source: 'amelioration',
              effect:
                '"Robust Defense" cuts the damage you take from the game\'s own enemies (PvE). It saves troops every day, but does nothing against a player.',
              where: OU.tactiques,
              kind: 'bonus',
            },
            {
              name: 'Weaken the enemy before its turn',
              source: 'tactique',
              effect:
                'An enemy that has already lost troops hits less hard. So acting before it does cuts your own losses.',
              where: 'See "Strike first"',
              kind: 'bonus',
            },
            PRECIEUSES,
          ],
        },
        {
          slug: 'frapper-en-premier',
          label: 'Strike first',
          intro:
            '**Why:** dragons act in Initiative order, and that order is worked out again every round. Whoever goes first dents the enemy before taking its hits.',
          terms: ['initiative'],
          tags: ['initiative', 'vitesse', 'premier'],
          levers: [
            {
              name: "Upgrade all your dragons' Initiative",
              source: 'amelioration',
              effect:
                '"First Flame" raises the Initiative of every dragon you own. You win twice, since that stat also protects against fire.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Change the turn order',
              source: 'compo',
              effect:
                "Some Commands give an ally First Strike, and others slow the enemy down. That's how Syrax can move Caraxes to the front, and boost its fire at the same time.",
              where: "Army Builder + dragon's Command",
              kind: 'direct',
            },
            {
              name: 'Spot the Initiative habits',
              source: 'habitudes',
              effect:
                "Read your trio's habits: the ones that raise your Initiative or lower the enemy's can flip the order. Then check a report to see who acts first.",
              where: OU.habitudes,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
          ],
        },
        {
          slug: 'bonne-armee',
          label: 'Build a good army',
          intro:
            '**Why:** three dragons that work together often beat your three biggest power figures. And changing your lineup takes no rare resources.',
          terms: ['centre', 'affinite'],
          tags: ['armée', 'composition', 'centre', 'type de troupe'],
          levers: [
            {
              name: 'Start from your best attacker',
              source: 'compo',
              effect:
                'Build the army around it, and pick the other two among your dragons that are green on the same troop: the whole army leads the SAME troop type.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Pick the Center first',
              source: 'compo',
              effect:
                "Its aura reaches the whole army, and it's the only one to use its vanguard ability, from level 16. Pick it for what it brings to the other two.",
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Make habits and Commands feed each other',
              source: 'habitudes',
              effect:
                'One dragon sets up, another cashes in. Lowering enemy Instinct helps your physical damage, and lowering its Initiative helps your fire: group dragons that pull the same way.',
              where: 'Dragon habits + Command',
              kind: 'direct',
            },
            {
              name: 'Use the flank the Center helps',
              source: 'compo',
              effect:
                'The vanguard ability also helps one flank: the left with a Warrior or Sentinel in the Center, the right with a Champion or Hunter. Put the dragon that gains most from it there.',
              where: OU.centre,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'cible-difficile',
          label: 'Beat a target stronger than me',
          intro:
            "**Why:** you don't have to win the first battle. What counts is the total number of troops your attacks take off the defender.",
          terms: ['attrition'],
          tags: ['défaite', 'vagues', 'usure', 'tuile'],
          levers: [
            {
              name: 'Attack in waves',
              source: 'tactique',
              effect:
                "Send your armies one after another, strongest first: each finds the defender where the last one left it. Read the first report before you push on, and back off if you barely scratched it. Don't dawdle against season 4's wild dragons: their troops come back over time.",
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Call in your alliance',
              source: 'tactique',
              effect:
                "Your allies' waves add to yours. Agree on an arrival time, and settle who finishes the target before anyone marches.",
              where: OU.alliance,
              kind: 'bonus',
            },
            {
              name: 'Come back stronger',
              source: 'etoiles',
              effect:
                'If every wave costs you far more than it takes off, the target is too big for today. A few levels or a star will cost you less than empty barracks.',
              where: 'See "Make a dragon stronger"',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'dragon-fort',
      label: 'Make a dragon stronger',
      icon: '',
      blurb: 'Level, stars, habits.',
      accent: '#B0832F',
      objectives: [
        {
          slug: 'globalement',
          label: 'Improve a dragon overall',
          intro:
            "**Why:** a dragon grows in several ways, and they don't use the same resources. When one stalls, push another:",
          terms: ['etoiles', 'habitudes', 'affinite'],
          tags: ['évolution', 'puissance', 'dragon'],
          levers: [
            ETOILES,
            NIVEAU,
            {
              name: 'Raise its habits',
              source: 'habitudes',
              effect:
                "A habit opens every two stars and goes up to level 5. Those levels are permanent, so put them on a dragon you'll still play next Reign.",
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Upgrade its breed and its stats',
              source: 'amelioration',
              effect:
                'Stat research helps all your dragons, while damage and defense research helps a single breed. For damage, start with the breed that deals the most of it in your armies.',
              where: OU.soins,
              kind: 'direct',
            },
            AFFINITE,
            PRECIEUSES,
          ],
        },
        {
          slug: 'niveau',
          label: 'Level up faster',
          intro:
            '**Why:** every Reign sends your dragons back to level 1. Climbing fast gives you more stats and troops while the map is still up for grabs.',
          terms: [],
          tags: ['niveau', 'xp', 'viande'],
          levers: [
            {
              name: 'Chain fights you can win',
              source: 'carte',
              effect:
                'Tiles, beasts and wild dragons give XP. Pick targets you beat with few losses: you can head straight back out instead of rebuilding your troops.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Feed the meat to your main army',
              source: 'base',
              effect:
                "Meat levels a dragon up right away, no fight needed, and it's lost when the Reign ends. If the dragon stops leveling, that's the campaign's cap: move the campaign along first.",
              where: 'Meat + campaign',
              kind: 'direct',
            },
            {
              name: 'Earn more XP per fight',
              source: 'amelioration',
              effect:
                '"Combat Training" raises the XP your dragons earn by fighting. The earlier in the Reign you get it, the more fights it pays off on.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'etoiles',
          label: 'Earn stars',
          intro:
            '**Why:** a star gives stats and troops, and every even-numbered rank unlocks a habit. No new Reign ever takes it away.',
          terms: ['etoiles'],
          tags: ['étoiles', 'reliques', 'star rank'],
          levers: [
            {
              name: "Collect THAT dragon's relics",
              source: 'etoiles',
              effect:
                'Each dragon has its own relics, which come from chests, events, the campaign and the market. The cost climbs with every rank, so when you get a choice, go for the dragon closest to an even-numbered rank.',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Spend your dust',
              source: 'etoiles',
              effect:
                "Relics for a dragon that's already at 10★ turn into dust. You spend it at the market, so see what's on offer for the dragons you play.",
              where: OU.marche,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'habitudes',
          label: 'Raise habits',
          intro:
            '**Why:** with equal stars, habits are what set two copies of the same dragon apart. They carry over between Reigns, so every choice counts for a long time.',
          terms: ['habitudes'],
          tags: ['habitudes', 'noyaux', 'marques'],
          levers: [
            {
              name: 'Spend Marks and Cores where they count',
              source: 'habitudes',
              effect:
                "A habit level costs Marks of the dragon's breed and Cores of its rarity. Take care of your main army first, starting with the effects that work in every battle.",
              where: 'Dragon habits (Marks + Cores)',
              kind: 'direct',
            },
            {
              name: 'Open the next habit',
              source: 'etoiles',
              effect:
                'The five habits unlock at 2★, 4★, 6★, 8★ and 10★. Read the next one before you use up your Cores: it may be worth saving for.',
              where: 'Dragon stars',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'stats',
          label: 'Understand the four stats',
          intro:
            "**Why:** each damage type pits one of the attacker's stats against one of its target's. Knowing those three duels keeps you from raising a stat your dragon doesn't use.",
          terms: ['force', 'instinct', 'intelligence', 'initiative'],
          tags: ['force', 'instinct', 'intelligence', 'initiative', 'stats'],
          levers: [
            {
              name: 'Strength',
              source: 'base',
              effect:
                "It drives physical damage, against the target's Instinct, and protects against nothing. It's the Warriors' stat.",
              where: 'Might of Valyria research + stars/level',
              kind: 'direct',
            },
            {
              name: 'Instinct',
              source: 'base',
              effect:
                "It drives tactical damage, against the target's Intelligence, and protects against physical damage. It's the Sentinels' stat.",
              where: "Conqueror's Instinct research + stars/level",
              kind: 'direct',
            },
            {
              name: 'Intelligence',
              source: 'base',
              effect:
                "It drives fire damage, against the target's Initiative, and protects against tactical damage. It's the Hunters' stat.",
              where: 'Wisdom of Valyria research + stars/level',
              kind: 'direct',
            },
            {
              name: 'Initiative',
              source: 'base',
              effect:
                'It decides who acts first and protects against fire. It drives no damage type, but every dragon has a use for it.',
              where: 'First Flame research + stars/level',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'armees',
      label: 'Grow my armies',
      icon: '📊',
      blurb: 'More troops, more armies.',
      accent: '#6E763F',
      objectives: [
        {
          slug: 'plus-de-troupes',
          label: 'Carry more troops',
          intro:
            "**Why:** troops are both a dragon's damage and its health. Its troop capacity grows in three ways:",
          terms: ['etoiles'],
          tags: ['troupes', 'capacité', "taille d'armée"],
          levers: [
            {
              name: 'Add troops to all your dragons at once',
              source: 'amelioration',
              effect:
                '"Dragon Army" adds troops to every dragon, so each army gains them three times over. It shows up four times in the tree: take it whenever it opens.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Level all three dragons in the army',
              source: 'niveau',
              effect:
                "Troop capacity grows with each dragon's level. One that's lagging carries fewer troops, and its lane tends to give way first.",
              where: OU.experience,
              kind: 'direct',
            },
            {
              name: 'Add troops that stay',
              source: 'etoiles',
              effect:
                "Every star raises the dragon's troop capacity. Unlike levels and research, that gain is still there on the first day of the next Reign.",
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Have enough to fill them',
              source: 'amelioration',
              effect:
                '"Barracks" enlarges your troop reserve. A bigger dragon is no use if you can\'t fill it, so keep enough to rebuild your main army after a defeat.',
              where: OU.infrastructure,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'plus-d-armees',
          label: 'Field more armies',
          intro:
            '**Why:** one more army means one more target at a time, or one more wave on the same one. And your spare dragons finally earn XP in battle.',
          tags: ['slots', 'armées', 'extension'],
          levers: [
            {
              name: 'Unlock an army slot',
              source: 'amelioration',
              effect:
                'Each level of the "Army Expansion" research opens a slot, up to 5 armies. Take the next one as soon as you have three dragons and the troops for it.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Give each army a job',
              source: 'tactique',
              effect:
                "A dragon can only serve in one army, so don't break up your best to even out the rest. Leave it the hard fights, and give the others small tiles and targets that are already worn down.",
              where: 'Army Builder + World map',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'plus-dragons',
      label: 'Get more dragons',
      icon: '✨',
      blurb: 'Chests, relics, gifts.',
      accent: '#7E6488',
      objectives: [
        {
          slug: 'obtenir',
          label: 'Get new dragons',
          intro:
            "**Why:** five armies take fifteen dragons, and a dragon you get is yours for good. Here's where they come from:",
          tags: ['obtenir', 'dragons', 'coffres', 'reliques'],
          levers: [
            {
              name: 'Open the free chest every day',
              source: 'etoiles',
              effect:
                'The hatchery chest gives you one free opening a day. Save your dragonglass keys for an event chest with a featured dragon you want: it drops far more often there.',
              where: 'Hatchery',
              kind: 'direct',
            },
            {
              name: 'Collect the relics to hatch it',
              source: 'etoiles',
              effect:
                "It takes 15 of a dragon's relics to hatch it. Check which ones are nearly there: a few relics could bring you the third green you're missing.",
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Claim what the game gives you',
              source: 'base',
              effect:
                'The campaign and events hand out relics too. Read their rewards before you dive in, and remember to claim them.',
              where: 'Campaign / events',
              kind: 'direct',
            },
            {
              name: "Buy, if you know what you're getting",
              source: 'boutique',
              effect:
                'Some offers sell a legendary dragon, or a star for a specific dragon, but you never have to buy. Before you pay, check that the contents are guaranteed and that the dragon has a seat in your armies.',
              where: OU.achats,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'gratuits',
          label: 'Claim the gift dragons',
          intro:
            '**Why:** two dragons have been given away outside of chests. Both are green for pikemen, which is the start of an army.',
          tags: ['gratuit', 'vaeldra', 'dawnseeker', 'vuzo'],
          levers: [
            {
              name: 'Vaeldra, for linking your account',
              source: 'base',
              effect:
                'This epic Warrior is the reward for linking an account with Vuzo Max, home of Razu ve Dizan. Check in the game that the offer is still on. If you have no account to link, its relics also drop from the hatchery chest.',
              where: 'Account ↔ Vuzo Max',
              kind: 'direct',
            },
            {
              name: 'Dawnseeker, the launch gift',
              source: 'base',
              effect:
                'This rare Sentinel went to players who pre-registered. If you joined later, its relics drop from the hatchery chest.',
              where: 'Pre-registration / Hatchery',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'ressources',
      label: 'Get more resources',
      icon: '💰',
      blurb: 'Production, storage, gold.',
      accent: '#4E7A52',
      objectives: [
        {
          slug: 'produire',
          label: 'Produce more resources',
          intro:
            '**Why:** buildings, research and troops all draw on the same stock. Spot the resource you always run out of first, and work on that one:',
          tags: ['production', 'ressources', 'nourriture', 'bois', 'pierre', 'fer', 'farm'],
          levers: [
            {
              name: 'Raise production early',
              source: 'amelioration',
              effect:
                'The Granary, Sawmill, Quarry and Foundry raise your production per hour. A level bought early in the Reign pays out for weeks; bought at the end, it has no time to pay for itself.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Take better tiles',
              source: 'carte',
              effect:
                'Every resource tile has a level and defenders. As your army grows, go for the highest level it can beat without heavy losses.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Make room',
              source: 'amelioration',
              effect:
                "Producing more is pointless if your stock is already capped. If it's full every time you log in, storage is what needs raising.",
              where: 'See "Store more, lose less"',
              kind: 'bonus',
            },
            {
              name: 'Add permanent production',
              source: 'heirloom',
              effect:
                'The Realm Expansion tree raises wood, stone and iron production from House Level 12. The gain per rank is small, but it comes back every Reign.',
              where: OU.precieuses,
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Which resource are you short of?',
            options: [
              {
                slug: 'nourriture',
                label: 'Food',
                levers: [
                  {
                    name: 'Raise the Granary',
                    source: 'amelioration',
                    effect:
                      'Every level of "Granary" adds food per hour. Heirlooms don\'t produce any, so this research matters all the more.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Take food tiles',
                    source: 'carte',
                    effect:
                      'Look for them near your Stronghold. Short marches let you take more of them in a day.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bois',
                label: 'Wood',
                levers: [
                  {
                    name: 'Raise the Sawmill',
                    source: 'amelioration',
                    effect:
                      'Every level of "Sawmill" adds wood per hour. Stronghold tiers need it, so read the cost of the next one to see how much.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Take wood tiles',
                    source: 'carte',
                    effect:
                      'Take them before you run short, not on the day a job is waiting. Start with the ones your second army can beat on its own.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'pierre',
                label: 'Stone',
                levers: [
                  {
                    name: 'Raise the Quarry',
                    source: 'amelioration',
                    effect:
                      'Every level of "Quarry" adds stone per hour. If stone is what\'s delaying your next Stronghold tier, put it ahead of the other three.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Take stone tiles',
                    source: 'carte',
                    effect:
                      'Count the ones you already hold. A shortage that keeps coming back often comes from grabbing tiles at random.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'fer',
                label: 'Iron',
                levers: [
                  {
                    name: 'Raise the Foundry',
                    source: 'amelioration',
                    effect:
                      'Every level of "Foundry" adds iron per hour. Stronghold tiers need it, so raise this research before iron holds them up.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Take iron tiles',
                    source: 'carte',
                    effect:
                      "Find the highest ones around you and scout their defenders. A tile that's too strong for one army may fall in two waves.",
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
            ],
          },
        },
        {
          slug: 'stocker',
          label: 'Store more, lose less',
          intro:
            '**Why:** your stock has a cap, and it can be pillaged. Whatever you lose that way, you produced for nothing.',
          tags: ['stockage', 'entrepôt', 'pillage'],
          levers: [
            {
              name: 'Enlarge the Warehouse',
              source: 'amelioration',
              effect:
                '"Warehouse" raises your storage cap and protects resources from pillage: check in the game how much. Get it high enough to hold a night\'s production.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Spend BEFORE you log off',
              source: 'tactique',
              effect:
                "Nobody can pillage what you've already spent. Queue up a building, some research and some troops before you go, and think about a peace shield if war is coming.",
              where: 'Stronghold + Barracks',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'or',
          label: 'Get more gold',
          intro:
            '**Why:** gold opens chests, so it turns into relics and stars that last. Having more starts with wasting less along the way.',
          tags: ['or', 'gold', 'mercenaire'],
          levers: [
            {
              name: 'Claim everything, then save',
              source: 'base',
              effect:
                'Look for gold in the rewards of quests, the campaign and events. Avoid trading it for basic resources at the market: you can produce those, and the next Reign wipes them.',
              where: 'Quests / events / Market',
              kind: 'direct',
            },
            {
              name: 'Weigh the Mercenary option',
              source: 'base',
              effect:
                'It pays you a one-time gold bonus, but the game draws your faction at random. Talk to your alliance first: you could spend the Reign on a different side.',
              where: 'Faction choice',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'vitesse',
      label: 'Go faster, pay less',
      icon: '⏱️',
      blurb: 'Marches, training, costs.',
      accent: '#3F767C',
      objectives: [
        {
          slug: 'marche',
          label: 'Speed up my marches',
          intro:
            '**Why:** an army on the road earns nothing. Shorter trips mean more fights per day and reinforcements that get there in time.',
          tags: ['marche', 'vitesse'],
          levers: [
            {
              name: 'Speed up all your armies',
              source: 'amelioration',
              effect:
                '"Quick March" raises the march speed of all your armies. If your targets are still far off, move your Stronghold closer instead: you can relocate it every two days.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Reinforce a garrison faster',
              source: 'amelioration',
              effect:
                '"Quick Repositioning" gets your reinforcements to a garrison sooner. Raise it if you often defend with your alliance; it does nothing for your farming.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'entrainer',
          label: 'Train my troops faster and cheaper',
          intro:
            '**Why:** every battle costs you troops, and so time and resources. In a long war, whoever rebuilds fastest keeps the ground.',
          tags: ['entraînement', 'troupes', 'coût', 'efficacité'],
          levers: [
            {
              name: 'Shorten training',
              source: 'amelioration',
              effect:
                '"Quick Recruitment" cuts training time. Make it your priority if your dragons are waiting on troops while your stock is full.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Pay less for your troops',
              source: 'amelioration',
              effect:
                '"Banneret Bargaining" cuts training costs. Make it your priority if training keeps stopping for lack of resources.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Efficiency has diminishing returns',
              source: 'base',
              effect:
                'It lowers costs and times, but each point saves a little less than the one before. Compare the figure shown before and after a level to know when to move on.',
              where: 'Research + Heirlooms',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'territoire',
      label: 'Take territory',
      icon: '🗺️',
      blurb: 'Tiles, seats of power, farming.',
      accent: '#8A5C3A',
      objectives: [
        {
          slug: 'prendre-point',
          label: 'Take a tile or a point',
          intro:
            "**Why:** a capture takes two steps: beat the defenders, then wear down the place's durability. On a big target, give each step to a different army.",
          terms: ['attrition'],
          tags: ['tuile', 'point', 'vagues', 'usure'],
          levers: [
            {
              name: 'Defenders first, THEN siege troops',
              source: 'tactique',
              effect:
                "Send in your combat armies, in waves if you have to. Siege troops come after: they wear a place down three times as fast, but they're weak against every other troop.",
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Send the right army',
              source: 'compo',
              effect:
                'Below level 10, you know which troop defends a tile. If you have several good armies, pick the one that counters it.',
              where: 'See "Build a good army"',
              kind: 'direct',
            },
            {
              name: 'Split the work',
              source: 'tactique',
              effect:
                "Against a structure, it's the number of troops that counts, not dragon levels. The strongest in the alliance beat the defenders, and everyone else can bring siege troops.",
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'sieges',
          label: 'Take a seat of power',
          intro:
            "**Why:** seats of power, from level 1 to level 5, decide your faction's ranking. King's Landing is the biggest prize on the map.",
          tags: ['siège', 'port-réal', 'faction'],
          levers: [
            {
              name: 'Get your damage ready ahead of time',
              source: 'amelioration',
              effect:
                'You have to beat the defending armies, so your troop\'s damage comes first. "Siege Accuracy" then speeds up the work on the structure.',
              where: 'See "Hit harder"',
              kind: 'direct',
            },
            {
              name: 'Go in together, and stay',
              source: 'tactique',
              effect:
                "Set a time, move your Strongholds closer and have the waves land back to back. Plan the garrison before the assault: a seat of power you've taken still has to be held.",
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'farmer',
          label: 'Know where to farm',
          intro:
            "**Why:** not every target gives the same thing. Start from what you're missing, then pick the nearest target that gives it.",
          tags: ['farm', 'xp', 'bêtes', 'chevaliers'],
          levers: [
            {
              name: 'Beasts and tiles for XP',
              source: 'carte',
              effect:
                'Beasts and wild dragons level your dragons up; tiles add resources on top. If your fights end in stalemates, drop down a level: a stalemate brings no loot.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Hedge knights for runic fragments',
              source: 'carte',
              effect:
                "They're the only source of these fragments, which pay for Heirloom ranks. So what you get out of them follows you into the next Reign.",
              where: OU.carte,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'duree',
      label: 'Last over time (seasons)',
      icon: '🗓️',
      blurb: 'What stays, where to invest, who to play with.',
      accent: '#5C6396',
      objectives: [
        {
          slug: 'reset',
          label: 'Get ready for the next Reign',
          intro:
            "**Why:** about every 8 weeks, part of your account starts over. Knowing which part keeps you from paying dearly for something that's about to go.",
          terms: ['etoiles'],
          tags: ['saison', 'reign', 'reset', 'permanent'],
          levers: [
            {
              name: 'What you KEEP',
              source: 'base',
              effect:
                'Your dragons and eggs, their stars and habits, your Heirloom ranks and your alliance. For gold and unspent items, ask an ally who has been through a change of Reign.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'What RESETS',
              source: 'base',
              effect:
                'Dragon levels, research, Stronghold tiers, your House Level and your faction. Meat and resources are lost, so spend them while they can still do some good.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'investir',
          label: 'Invest in the Reigns to come',
          intro:
            '**Why:** every Reign, everyone redoes their levels and research. The lasting gap between two accounts comes from what they put into the permanent things.',
          tags: ['investir', 'heirlooms', 'house level', 'priorité'],
          levers: [
            {
              name: "Put what's rare into what's permanent",
              source: 'base',
              effect:
                'Put your gold, keys and Cores into the stars and habits of a few dragons. Pay for whatever starts over with what you produce, especially late in a Reign.',
              where: 'Stars + habits',
              kind: 'direct',
            },
            {
              name: 'Start with the first clusters',
              source: 'heirloom',
              effect:
                'Ranks stay, but their bonuses wait for your House Level, which starts over. So a rank in a low cluster works for more of every Reign.',
              where: OU.precieuses,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'factions',
          label: 'Choose a faction and an alliance',
          intro:
            "**Why:** your faction changes with the Reign, while your alliance comes with you. The players around you decide what you'll be able to take.",
          tags: ['faction', 'alliance', 'mercenaire'],
          levers: [
            {
              name: 'Choose WITH your alliance',
              source: 'base',
              effect:
                'You pick a faction at the start of the Reign, and the game balances the sides. Agree beforehand, with a second choice, and skip the Mercenary option if you want to stay together.',
              where: OU.alliance,
              kind: 'direct',
            },
            {
              name: 'The bonus comes from capitals',
              source: 'base',
              effect:
                "No faction gives a bonus by itself. Each capital held gives one, and it goes when the capital does: don't build your armies on a bonus you could lose tomorrow.",
              where: OU.rappel,
              kind: 'bonus',
            },
          ],
        },
      ],
    },
  ],
  SITUATIONS: [
    {
      slug: 'ecrase',
      label: 'I keep getting crushed in battle',
      icon: '😤',
      hook: 'A losing streak often has a simple cause. Check these in order, from free to most expensive:',
      steps: [
        {
          text: 'Go back over your lineup: three dragons green for the same troop, all full of troops, and a Center picked for its aura.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: "Look at what you're attacking. A target that's too strong takes several waves, or has to wait.",
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
        {
          text: 'Catch up on levels, starting with the Center: its vanguard ability waits for level 16.',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
        {
          text: "Raise the habits those three dragons already have, and nobody else's for now.",
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Focus your research on the damage of the troop you play.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
      ],
      note: "Change one thing at a time and read the battle report. That way you'll know what worked.",
    },
    {
      slug: 'bloque',
      label: "I'm not getting anywhere…",
      icon: '🧱',
      hook: "When everything slows down, it's often one thing holding back the rest. Find out which:",
      steps: [
        {
          text: 'Is your army always on the road? Unlock another so you can do two things at once.',
          to: { cat: 'armees', obj: 'plus-d-armees' },
        },
        {
          text: "Are your builders waiting? Find the resource you're short of and boost its production.",
          to: { cat: 'ressources', obj: 'produire' },
        },
        {
          text: "Can't crack the next level of tiles? Put everything back into your three best dragons.",
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
        {
          text: "Have your dragons stopped leveling? They've probably hit the cap, so move the campaign along.",
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
      ],
      note: 'Some campaign objectives depend on your alliance or faction. If one of those is the holdup, ask where your armies would help.',
    },
    {
      slug: 'rattraper',
      label: 'Catching up with stronger players',
      icon: '📈',
      hook: "You won't catch them everywhere at once. But one well-chosen army can hold its own:",
      steps: [
        {
          text: 'Put your Marks and Cores into three dragons instead of fifteen.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: "Specialize in one troop: that's one damage research to push instead of four.",
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: "Save what's rare for what's permanent. That's how the gap shrinks from one Reign to the next.",
          to: { cat: 'duree', obj: 'investir' },
        },
        {
          text: 'In the meantime, avoid duels: wear big armies down in waves, with your alliance.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
      ],
      note: 'The next Reign wipes out their lead in levels and research, though not in stars. Its first days are your best opening.',
    },
    {
      slug: 'quel-dragon',
      label: 'Which dragon should I raise?',
      icon: '',
      hook: 'The right dragon is the one with a seat in your army. So start from the army:',
      steps: [
        {
          text: 'Find the troop you have three good green dragons for, and pick your Center from among them.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'One short? Pick your troop on the page below: it names green dragons of every rarity.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'In your trio, spot the dragon that deals the most damage, and the stat it hits with. It comes first, along with the Center.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Give that trio your resources first. A second army can already march with the dragons left over.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
      ],
      note: "Rarity isn't everything: an epic with plenty of stars can outdo a legendary that just hatched. Compare their stats and troops on their cards in the game.",
    },
    {
      slug: 'obtenir',
      label: 'Where do relics, gold and resources come from?',
      icon: '🎁',
      hook: 'Everything has its own source, and each has a free route. Go straight to the one you need:',
      steps: [
        {
          text: 'Relics: chests, events, the campaign and the market.',
          to: { cat: 'dragon-fort', obj: 'etoiles' },
        },
        {
          text: 'Dragons: their relics hatch them, and the hatchery gives you one free opening a day.',
          to: { cat: 'plus-dragons', obj: 'obtenir' },
        },
        {
          text: "Gold: claim all your rewards, and don't spend it on anything you can produce.",
          to: { cat: 'ressources', obj: 'or' },
        },
        {
          text: 'Food, wood, stone and iron: production research and tiles.',
          to: { cat: 'ressources', obj: 'produire' },
        },
      ],
    },
    {
      slug: 'comprendre',
      label: "I don't understand the game",
      icon: '❓',
      hook: 'The game shows a lot of numbers, but it runs on only a few rules. Read them in this order:',
      steps: [
        {
          text: 'Start with the three ideas that explain nearly everything.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Learn which stat hits and which one takes the hit.',
          to: { cat: 'dragon-fort', obj: 'stats' },
        },
        {
          text: 'See how three dragons and a troop make an army.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Know what stays when a Reign ends before you spend anything rare.',
          to: { cat: 'duree', obj: 'reset' },
        },
        {
          text: 'Still puzzled by a word or a rule? Look it up in the answers.',
          to: { href: '/savoir', label: 'All the questions' },
        },
      ],
    },
    {
      slug: 'debute',
      label: "I'm starting out",
      icon: '🆕',
      hook: 'Welcome to Westeros. Three short reads are all you need for a good start:',
      steps: [
        {
          text: "Understand how a battle is won, and what you'll keep from one Reign to the next.",
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Look after three things: the campaign, one army and your Stronghold.',
          to: { cat: 'debuter', obj: 'par-ou-commencer' },
        },
        {
          text: 'Before your first big spend, read up on the traps to avoid.',
          to: { cat: 'debuter', obj: 'erreurs' },
        },
      ],
    },
  ],
  GLOSSARY: {
    force: {
      term: 'Strength',
      what: "The stat behind physical damage. It's measured against the target's Instinct and does nothing on defense.",
    },
    instinct: {
      term: 'Instinct',
      what: "The stat behind tactical damage, measured against the target's Intelligence. On defense, Instinct reduces physical damage.",
    },
    intelligence: {
      term: 'Intelligence',
      what: "The stat behind fire damage, measured against the target's Initiative. On defense, Intelligence reduces tactical damage.",
    },
    initiative: {
      term: 'Initiative',
      what: 'The stat that sets the order of play each round: the highest goes first. It also reduces the fire damage a dragon takes.',
    },
    affinite: {
      term: 'Affinity',
      what: 'How well a dragon leads a troop type, shown as a color when you build the army. Green raises its stats; red lowers them just as much; neutral changes nothing.',
    },
    etoiles: {
      term: 'Stars (Star Rank)',
      what: "A dragon's permanent rank, from 1 to 10, paid for with its own relics. Every star adds stats and troops, and every second one opens a habit.",
    },
    habitudes: {
      term: 'Habits',
      what: 'The five abilities a dragon unlocks with its stars, on top of its Command. Each goes from level 1 to level 5 with Marks and Cores, and never drops back.',
    },
    centre: {
      term: 'The Center',
      what: 'The middle seat, between the two flanks, which the game calls the "vanguard". Its dragon spreads its aura over the whole army and, from level 16, uses its vanguard ability.',
    },
    aura: {
      term: 'An aura',
      what: "An effect that kicks in as the battle opens, before the first blows. The Center dragon's aura reaches the whole army.",
    },
    attrition: {
      term: 'Attrition (wear-down)',
      what: 'The troops a defender loses don\'t come back between two attacks. So "waves" add up: a defeat can set up the next victory.',
    },
  },
  SOURCE_META: {
    amelioration: { label: 'Upgrades', icon: '🔬' },
    etoiles: { label: 'Stars (relics)', icon: '⭐' },
    habitudes: { label: 'Habits', icon: '🧬' },
    heirloom: { label: 'Heirlooms', icon: '🏛️' },
    affinite: { label: 'Affinity', icon: '🟢' },
    niveau: { label: 'Level', icon: '📈' },
    compo: { label: 'Composition', icon: '♟️' },
    carte: { label: 'Map', icon: '🗺️' },
    boutique: { label: 'Shop', icon: '🛒' },
    tactique: { label: 'Tactic', icon: '🎯' },
    base: { label: 'Keep in mind', icon: '📌' },
  },
};

/**
 * The object is built once, when the module is first loaded, and importers all receive that same
 * instance. Since the shared levers and the place names sit in it by reference or as copied
 * strings, code that altered a lever in one objective at run time would alter it in the others
 * too, so treat the whole structure as read-only and copy what needs changing. The GuideData
 * annotation on the constant makes the compiler check the shape here, at the data, and not at the
 * places that import it.
 */
export default guide;
