/*
 * Supplies the English wording for the same hub and articles, in the same shape and under the same
 * keys as the German dictionary, so code that reads one by key can read the other unchanged. Only
 * the values are translated; keys such as `habits` or `free-to-play` are identifiers and stay the
 * same in both languages. The sections and questions are arrays without identifiers, so their
 * position is the only thing that ties an English entry to its German counterpart, and an
 * insertion or reordering should be made in both. The import is type-only and is erased on
 * compilation, which leaves this module as pure data with no runtime dependency.
 */
import type { GuidesDict } from '../longGuide';

/**
 * The annotation has the compiler check the literal here, so a missing or misspelled required key
 * is reported in this file and not where the text is used. It cannot check the prose, where some
 * counts depend on neighbouring entries: "These four effects" refers to the four bullets above it,
 * and twenty-four tests comes from 3 × 2 × 1 = 6 orders times 4 troop types. Fifteen seats is 5
 * armies times 3 dragons. Strings containing a straight apostrophe, as in "isn't", are in double
 * quotes because the apostrophe would end a single-quoted string; the curly quotes inside the text
 * need no escaping.
 */
const dict: GuidesDict = {
  ui: {
    eyebrow: 'Guide',
    hubTitle: 'Zave ru Vizuzur: Azizarudad guides',
    hubLead:
      'Answers to the questions every player asks: where to place your dragons, which troop to give them, which Habits and stars to raise, and how to progress without paying.',
    hubMetaTitle: 'Azizarudad guides: dragons, troops and progression',
    hubMetaDesc:
      'Five guides to Zave ru Vizuzur: Azizarudad: placement, affinities, Habits, stars and progressing without paying.',
    faq: 'Frequently asked questions',
    ctaTitle: 'Let the AI do the maths',
    ctaBody:
      'The composer plays out the battles with your own dragons (levels, stars, Habits, Heirlooms) and gives you your 5 best armies, placement and troop included.',
    ctaButton: 'Compose my armies',
    others: 'Other guides',
    updated: 'Updated {date}',
  },
  guides: {
    placement: {
      title: 'Where to place your dragons',
      metaTitle: 'Azizarudad: dragon placement',
      metaDesc:
        'Center, flanks and Vanguard ability: how to place your three dragons in Zave ru Vizuzur: Azizarudad.',
      lead: 'The same three dragons make a different army depending on their order. Placement costs nothing, and it decides which ability switches on and who hits whom.',
      sections: [
        {
          h: 'Three seats, not four',
          p: [
            "An army has three seats: the left flank, the Center and the right flank. When the game says “Vanguard”, it means the Center. There's no fourth dragon to find, and no seat to unlock in front of the others.",
            "The seats aren't equal. The dragon in the Center spreads its aura over the whole army, and it alone uses its Vanguard ability. So pick it first, for what it brings to the other two rather than for its power figure.",
          ],
        },
        {
          h: 'The Vanguard ability',
          p: [
            "Every dragon has a Vanguard ability, and it only works when two conditions are met: the dragon is in the Center, and it's at least level 16. On a flank, it does nothing. Since levels start over every Reign, you lose it for a while each time.",
            "The ability can also give a bonus to one flank, and only one. It's the left flank when the Center is a Warrior or a Sentinel, and the right flank when it's a Champion or a Hunter. So swapping your two flanks changes which dragon gets it.",
          ],
          list: [
            'Early in a Reign, get your Center to level 16 before the other two.',
            "Read the bonus on the dragon's card, then put whichever dragon will use it best on that side.",
            'If you change your Center, check your flanks again: the side it helps may have changed.',
          ],
        },
        {
          h: 'Who hits whom',
          p: [
            "Each seat faces an enemy seat: that's its lane. An ability targets the “same lane”, a neighboring lane or any lane, and its text tells you which. Unless it says otherwise, a flank hits its own lane, then the Center, never the far flank. The Center can reach every lane.",
            'So placement decides who works together. A dragon that weakens its own lane only helps allies that can hit that target: on the far side from your attacker, it softens up an enemy your attacker may never touch. Read all three Commands and ask where each effect lands.',
          ],
        },
        {
          h: 'Twenty-four tests for a single trio',
          p: [
            'Three dragons can be placed in six ways, and each can be played with four troop types: twenty-four combinations. To compare two of them in the game, change just one thing and attack similar targets. Run the test again, because some Commands fire at random and a single report can mislead you.',
            "Trying them all that way would cost a lot of troops. Korvane's composer simulates those combinations with your dragons as they are, and gives you the placement and troop that come out best. All that's left is to confirm it in a real battle report.",
          ],
        },
      ],
      faq: [
        {
          q: 'Is the Vanguard a fourth seat?',
          a: "No. It's the game's name for the Center: an army only has three seats.",
        },
        {
          q: "Why isn't my Vanguard ability working?",
          a: "Either the dragon is on a flank, or it isn't level 16 yet. You need both conditions at once, and the level has to be earned again every Reign.",
        },
        {
          q: 'Does placement really change the result?',
          a: "Yes: it sets the army's aura, the active Vanguard ability, the flank that gets help and everyone's targets. It won't close a big level gap, but it can swing a close fight.",
        },
      ],
    },
    affinities: {
      title: 'Affinities: which troop to pick',
      metaTitle: 'Azizarudad: affinities and troop types',
      metaDesc:
        "Green affinity, counters and upgrades: how to pick an army's troop in Zave ru Vizuzur: Azizarudad.",
      lead: "An army's troop counts twice: on your dragons' stats, and against the enemy's troop. The first effect is the stronger one, and the only one that's entirely up to you.",
      sections: [
        {
          h: 'One army, one troop',
          p: [
            "All three dragons in an army lead the same troop type. Four types are for fighting: Cavalry, Pikemen, Archers and Shields. Siege stands apart: it's weak against all the others, and it's there to wear down buildings once their defenders are beaten.",
            'You can only change the troop at your stronghold or in a garrison. An army on the march keeps the one it left with, so look at your target before you send it, not on the way.',
          ],
        },
        {
          h: 'Green, neutral or red',
          p: [
            "Every dragon has an affinity with every troop, shown as a color when you build the army. Green gives +20% to its stats; red, −20%; neutral, nothing. It's counted dragon by dragon: in the same army, one can have the bonus while its neighbor goes without.",
            "Siege affinity plays no part in dragon battles. And today it's the only one that's ever red. So the loss to watch for is a quieter one: a neutral dragon in a seat that a green one could have filled.",
          ],
          list: [
            'First look for the troop that makes all three of your dragons green.',
            'If none does, keep the green for the dragon that deals your damage. A neutral dragon earns its seat when its Command makes the trio work.',
            "Don't copy the “meta” troop on your server: it's only as good as the dragons of the people playing it.",
          ],
        },
        {
          h: 'The troop triangle',
          p: [
            'What players call the triangle is a loop of four. Cavalry beats Shields, Shields beat Archers, Archers beat Pikemen and Pikemen beat Cavalry. The troop with the edge gains about 7% on every hit, and the other loses as much.',
            "That's useful, but smaller than a green affinity. Leaving a green troop to counter usually loses you more than it gains. Only counter a troop you've seen or scouted, and preferably with another army that's already green in the right type.",
          ],
        },
        {
          h: 'What matters most',
          list: [
            "Your troop's upgrades, for both damage and defense. They count for little early in a Reign, then overtake the rest as you raise them.",
            'Green affinity: +20% stats for each dragon that has it, free and from the first day.',
            "A capital held by your faction: some give +5% to one troop type, for as long as they don't change hands.",
            "The triangle: ±7%, but it depends on the opponent, so it's sometimes for you and sometimes against you.",
          ],
          after: [
            "These four effects don't always point to the same troop. The composer weighs them together, using the upgrades and capitals you give it.",
          ],
        },
      ],
      faq: [
        {
          q: 'What does a green affinity give?',
          a: "+20% to the dragon's stats, as long as its army leads that troop. The other two dragons only get the bonus if they're green as well.",
        },
        {
          q: 'Which troop beats which?',
          a: 'Cavalry beats Shields, which beat Archers, which beat Pikemen, which beat Cavalry. The edge is about 7% per hit.',
        },
        {
          q: 'Does Siege affinity count?',
          a: "Not in dragon battles. So don't leave a dragon out of your fighting armies because it's red for Siege.",
        },
      ],
    },
    habits: {
      title: 'Habits: which ones to raise',
      metaTitle: 'Azizarudad: dragon Habits',
      metaDesc:
        'Unlocks, Breedmarks, Cores and priorities: how to raise Habits in Zave ru Vizuzur: Azizarudad.',
      lead: 'Habits carry over from one Reign to the next, and what raises them is scarce. So it pays to know where each Core is going before you spend it.',
      sections: [
        {
          h: 'One Habit every two stars',
          p: [
            'Every dragon has five Habits, on top of its Command. Its stars unlock them, not its level, and always in the same order:',
          ],
          list: [
            '2 stars: Habit 1',
            '4 stars: Habit 2',
            '6 stars: Habit 3',
            '8 stars: Habit 4',
            '10 stars: Habit 5',
          ],
        },
        {
          h: 'Raising a Habit',
          p: [
            "Once it's open, a Habit goes from level 1 to level 5, and its effect grows with each step. Each step is paid for with two resources: Breedmarks of the dragon's breed, and Cores of its rarity. So a legendary Core only works on legendaries.",
            'That tells you which dragons are competing. Two dragons of the same breed compete for your Breedmarks, and two of the same rarity for your Cores. If they share neither, you can raise both without one holding the other back.',
          ],
        },
        {
          h: 'Which ones to raise first',
          list: [
            "Your main army's Habits. It fights your hardest battles, and that's where a small gain changes an outcome.",
            'Those that affect several dragons. Strengthening allies or weakening the enemy pays off for the whole trio.',
            "Those that serve the dragon's role: damage for an attacker, survival for a tank. When a Habit boosts the Command, as the fifth often does, give it a close look.",
            "Those that work in every battle, before those that wait on a condition your trio rarely meets. The name isn't enough: read the effect.",
          ],
          after: [
            "Spend nothing on a dragon that stays on the bench, even a legendary. Its Habits do nothing while it isn't fighting, and there will still be time to raise them the day it gets a seat.",
          ],
        },
        {
          h: 'The Vanguard is not a Habit',
          p: [
            "The Vanguard ability follows different rules. It takes no stars, Breedmarks or Cores: it switches on when the dragon is in the Center and has reached level 16. Habits don't depend on its level, and you find them just as you left them when the next Reign starts.",
          ],
        },
      ],
      faq: [
        {
          q: 'When does the fifth Habit unlock?',
          a: "At 10 stars, the top rank. That's a distant goal, so judge a dragon on the Habits you can open soon.",
        },
        {
          q: 'What does it take to raise a Habit?',
          a: "Breedmarks of the dragon's breed and Cores of its rarity. The game shows the cost of each level, so read it before you commit.",
        },
        {
          q: 'Is the Vanguard ability a Habit?',
          a: "No. It isn't one of the five, and it depends only on the dragon's seat and level.",
        },
      ],
    },
    stars: {
      title: 'Stars: where to put your Relics',
      metaTitle: 'Azizarudad: stars and their Relic cost',
      metaDesc:
        'What a star gives, what it costs in Relics and which dragons to raise in Zave ru Vizuzur: Azizarudad.',
      lead: 'A star strengthens a dragon for good, but each one costs more than the last. The skill is knowing which rank to stop at, and which dragons to keep going for.',
      sections: [
        {
          h: 'What a star gives',
          list: [
            "Stats: about +20% of the dragon's base stats with each rank.",
            'Troops: the dragon carries more, so it hits harder and lasts longer.',
            'Habits: a new one at every even-numbered rank. For some dragons, the Command also gains an effect at a set rank.',
          ],
          after: [
            "Above all, stars outlast the season, while levels start over. On the first day of a Reign, they're what gives you a head start.",
          ],
        },
        {
          h: 'What each rank costs',
          p: [
            "Stars are paid for with the dragon's own Relics: another dragon's don't count. Here is the price of each rank for an epic dragon; for any other rarity, read the cost shown in the game.",
          ],
          list: [
            '1★ (hatching): 15 Relics',
            '2★: 40 · 3★: 100 · 4★: 180',
            '5★: 300 · 6★: 500 · 7★: 800',
            '8★: 1,250 · 9★: 2,000 · 10★: 3,000',
          ],
        },
        {
          h: 'Focus, and aim for even-numbered ranks',
          p: [
            "You don't choose what comes out of a chest, but you do choose the chest, the event and what you take at the market. Point all those choices at the dragons in your main army. A star on a dragon that fights works for you every day; on a spare dragon, it just waits.",
            'Among those dragons, move from one even rank to the next, since each opens a Habit. An epic reaches 4★ with 335 Relics in all, and 6★ with 1,135. The last rank alone takes 3,000, so get your whole trio to a good rank before you push one all the way.',
          ],
        },
        {
          h: 'What happens to spare Relics?',
          p: [
            "Once a dragon is maxed, any more of its Relics turn into dust, which you trade at the market. So they aren't lost, but that's no reason to chase them: save your keys for a chest whose dragons still have stars to earn.",
          ],
        },
      ],
      faq: [
        {
          q: 'Do you lose your stars in a new season?',
          a: "No, they're permanent, like Habits. It's levels, upgrades and your House Level that start over.",
        },
        {
          q: 'How many Relics do 10 stars take?',
          a: 'For an epic dragon, 8,185 in all, hatching included. The 10th star alone costs 3,000.',
        },
        {
          q: 'Does every dragon need stars?',
          a: "Take the stars you already have the Relics for, since no other dragon can use those Relics. But don't spend gold or keys on a dragon you don't play.",
        },
      ],
    },
    'free-to-play': {
      title: 'Progressing without paying',
      metaTitle: 'Azizarudad as F2P: the priorities',
      metaDesc:
        "One army, one troop and the season's free resources: progressing without paying in Zave ru Vizuzur: Azizarudad.",
      lead: "If you don't pay, you'll have fewer Relics and Cores than some. What you can do is waste none of them, and take everything the season gives.",
      sections: [
        {
          h: 'One army at a time',
          p: [
            'The game allows five armies, which makes fifteen seats to fill, but a battle only pits three dragons against three. Resources spread over fifteen dragons never show up together in the same fight. Make one army solid, then move on to the next; until then, the others do the small jobs with what you have.',
            "The hard part is choosing those three dragons, because the rarest don't always make the best trio. Fill in your pit in Korvane: the composer looks for your best armies among the dragons you own, and the first one tells you which to build.",
          ],
        },
        {
          h: 'One troop, the right one',
          p: [
            'Damage and defense upgrades are bought troop by troop, and have to be redone every Reign. Keeping up with four means moving slowly on all of them. Take the troop your main dragons are green for, and raise that one first: you stack the affinity with the upgrades. If your second army can play the same troop, it benefits at no extra cost.',
          ],
        },
        {
          h: 'Stars and Habits for the dragons that play',
          list: [
            'Relics: when you get a choice, take those of a dragon in your army, and save your event keys for the day one of them is featured.',
            'Breedmarks: they work for a whole breed. Any you give to a benched dragon are taken from your starter of the same breed.',
            "Cores: they work for a whole rarity. Don't spend them on a new dragon before you know which seat it will take.",
          ],
        },
        {
          h: 'What the season gives for free',
          list: [
            "Meat gives levels without a fight. It's lost at the end of the Reign, so use it whenever your main army has room to level up.",
            'Held towns pay out without you buying a thing. Read what each one gives, and be there when your alliance attacks one.',
            "Skirmishes let you fight the defenders of your own tiles for XP, once you've unlocked the upgrade.",
            "Daily quests give a little at a time, but they come back every day of the Reign. Do them first when you're short of time.",
            'Held sanctums give Dragonlord Scrolls: one more reason to play in an active alliance.',
          ],
        },
        {
          h: 'Know who to raise before you spend',
          p: [
            'Your best army today is often made of the dragons you leveled first, not the best ones you own. In the composer, turn on “As if all my dragons were level 50”: the level gap disappears, and you see the armies to aim for. If a neglected dragon takes a seat there, give it meat first, and your Cores once it has proved itself.',
          ],
        },
      ],
      faq: [
        {
          q: 'Can you play Azizarudad well without paying?',
          a: "Yes, if you accept having fewer strong armies than a big spender, and fewer stars. Affinity, placement and wave attacks with your alliance can't be bought.",
        },
        {
          q: "What's a free player's priority?",
          a: 'One army of three dragons that are green for the same troop. Give it your meat, upgrades, Breedmarks and Cores before you strengthen the others.',
        },
        {
          q: 'Does meat carry over from one Reign to the next?',
          a: "No, it disappears at the end of the Reign. There's no point saving any for the next one.",
        },
      ],
    },
  },
};

/**
 * `dict` is a name local to this module; a default import can bind the object to any name, which
 * is how both languages can use the same constant name without clashing. When a game rule changes,
 * edit both languages together, since each carries its own full copy of the figures: +20% for a
 * green affinity, about 7% for the troop triangle, and a Habit at 2, 4, 6, 8 and 10 stars. Within
 * this dictionary the Habit ranks also appear as "every even-numbered rank" in `stars` and as the
 * tenth-star answer in `habits`. The epic prices use a comma for thousands here, so 1,250
 * corresponds to 1.250 in German.
 */
export default dict;
