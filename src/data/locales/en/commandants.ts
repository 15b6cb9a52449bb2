/*
 * Holds the English wording for commanders: trait names, rarity names and the name and rules text
 * of each talent. Talents are looked up by an identifier that combines a commander, a slot from 1
 * to 3 and a suffix, so these keys must match the ones used in the other languages exactly, while
 * only the values are translated. Each texte is an ordered list of lines that builds from the main
 * effect, through definitions of the states it causes, to a shared rule line and the bonus that
 * follows it. The numbers are plain text, so nothing computes or checks them.
 */
import type { TextesCommandants } from '../../textesCommandants';

/**
 * Shared by all talents so that the sentence is worded identically everywhere. It appears exactly
 * once in each texte and separates the main effect from the bonus: the lines below it are the ones
 * it describes. Its position varies, from the second line in The Rogue Prince to the sixth in
 * Heir's Reckoning, so it cannot be found by a fixed index. By its wording, a bonus stands at the
 * same value at Rank 9 as at Rank 1, and moves again at Rank 10 and at Rank 20. The constant is
 * not exported; readers of the object see an ordinary string.
 */
const REGLE = 'Bonus: This effect only progresses at Ranks 1, 10, and 20.';

/**
 * Trait words in the sentences repeat the labels in traits, so renaming one means changing every
 * talent that mentions it. Definitions are repeated too: Resistance is explained as 20% in both
 * Swift Counsel and The Seven's Grace, and the two must agree. Values with "up to" are ceilings,
 * while those without it, such as that 20%, are fixed. Multipliers apply to the stated ceiling:
 * 50% ×1.5 gives 75% in Swift Counsel, and 15% ×1.5 gives 22.5% for Reflect. Vanguard's Challenge
 * has two lines after the rule, one per vanguard trait, so a bonus is not limited to a single
 * line.
 */
const commandants: TextesCommandants = {
  honneurs: 'Commander Honors',
  traits: {
    cunning: 'Cunning',
    dominant: 'Dominant',
    nimble: 'Nimble',
    relentless: 'Relentless',
    ruthless: 'Ruthless',
    stalwart: 'Stalwart',
    volatile: 'Volatile',
    willful: 'Willful',
  },
  raretes: { common: 'Common', uncommon: 'Uncommon', rare: 'Rare', epic: 'Epic', legendary: 'Legendary' },
  talents: {
    talent_commander_youngrhaenyra_slot1_01: {
      nom: "The Realm's Delight",
      texte: [
        'Throughout the combat: your 3 dragons take up to 8% less damage and gain up to 8% Initiative.',
        REGLE,
        'With a Nimble dragon in the army, they also take up to 4% less fire damage.',
      ],
    },
    talent_commander_youngrhaenyra_slot2_01: {
      nom: 'Swift Counsel',
      texte: [
        'Start of each round: your dragon with the fewest troops has up to a 50% chance to gain Resistance for 1 round.',
        'Resistance: 20% less damage taken.',
        'The chance is ×1.5 with a Nimble dragon in the army.',
        REGLE,
        'A dragon under Resistance also gains up to 10% Initiative.',
      ],
    },
    talent_commander_youngrhaenyra_slot3_01: {
      nom: "Heir's Reckoning",
      texte: [
        'Rounds 3 and 6: the enemy dragon that has dealt the most damage is Weakened and Slowed for 2 rounds.',
        'Weakened: up to 15% less damage dealt.',
        'Slowed: up to 15% less Initiative.',
        'An enemy that is already Weakened or Slowed is passed over for the next one.',
        'Both effects last 1 more round with a Stalwart dragon in the army.',
        REGLE,
        'The target also takes up to 5% more damage.',
      ],
    },
    talent_commander_corlys_slot1_01: {
      nom: 'The Sea Snake',
      texte: [
        'Round 1: each enemy dragon has up to a 50% chance to become Vulnerable for 3 rounds. The chance is ×1.5 with a Cunning dragon in the army.',
        'Vulnerable: 10% more damage taken.',
        REGLE,
        'Vulnerable enemies also deal up to 5% less damage to your dragons.',
      ],
    },
    talent_commander_corlys_slot2_01: {
      nom: 'Blockade',
      texte: [
        'Start of each round: the strongest enemy dragon gains 1 stack of Blockade (5 max). Each stack lowers the damage it deals by up to 3%.',
        REGLE,
        'With a Relentless dragon in the army, each stack also lowers its Initiative by up to 2%.',
      ],
    },
    talent_commander_corlys_slot3_01: {
      nom: "Driftmark's Snare",
      texte: [
        'Rounds 2, 4 and 6: enemy dragons receive up to 30% less healing for 2 rounds.',
        'During these rounds, your dragons take up to 5% less damage.',
        REGLE,
        'With a Cunning dragon in the army, healing drops by up to 10% more.',
      ],
    },
    talent_commander_daemon_slot1_01: {
      nom: 'The Rogue Prince',
      texte: [
        'Round 2: a volley of fire hits 3 enemy dragons for up to 120% fire damage.',
        REGLE,
        'With a Volatile dragon in the army, the targets also Burn for up to 3 rounds.',
      ],
    },
    talent_commander_daemon_slot2_01: {
      nom: 'Cloaked in Gold',
      texte: [
        'Throughout the combat: your right-flank dragon deals up to 20% more fire damage.',
        REGLE,
        'If that dragon is Ruthless, its physical and tactical damage also rise by up to 10%.',
      ],
    },
    talent_commander_daemon_slot3_01: {
      nom: 'No Quarter',
      texte: [
        'Start of each round: each enemy dragon gains 1 stack of No Quarter (5 max). Each stack raises the damage it takes by up to 2%.',
        REGLE,
        'When you attack other players, your dragons deal up to 5% more damage.',
      ],
    },
    talent_commander_criston_slot1_01: {
      nom: 'The Kingmaker',
      texte: [
        'Throughout the combat: your vanguard dragon has Reflect.',
        'Reflect: sends up to 15% of the damage taken back to the attacker.',
        'Reflect is ×1.5 if your vanguard dragon is Stalwart.',
        REGLE,
        'Your vanguard dragon also takes up to 5% less damage.',
      ],
    },
    talent_commander_criston_slot2_01: {
      nom: "Vanguard's Challenge",
      texte: [
        'Start of each round: your vanguard dragon gains 1 stack of Challenge (6 max) for each enemy dragon that has lost more than 25% of its troops.',
        'Each stack raises the damage it deals by up to 4%.',
        REGLE,
        'Dominant vanguard dragon: it starts combat with up to 3 stacks.',
        'Stalwart vanguard dragon: each stack also lowers the damage it takes by up to 1%.',
      ],
    },
    talent_commander_criston_slot3_01: {
      nom: 'Strike and Vanish',
      texte: [
        'Rounds 1, 3 and 5: your 2 flank dragons gain Advantage and Evade for 1 round.',
        'Advantage: up to 15% more damage dealt.',
        'Evade: up to a 15% chance to ignore each hit.',
        REGLE,
        'With a Dominant dragon in the army, they also gain up to 6% Initiative.',
      ],
    },
    talent_commander_youngalicent_slot1_01: {
      nom: "The Seven's Grace",
      texte: [
        'Start of combat: each of your dragons has up to a 60% chance to gain Resistance for 2 rounds.',
        'Resistance: 20% less damage taken.',
        REGLE,
        'With a Willful dragon in the army, Resistance lasts up to 3 more rounds.',
      ],
    },
    talent_commander_youngalicent_slot2_01: {
      nom: 'Steel Beneath Silk',
      texte: [
        'Rounds 2, 5 and 8: your dragon that has lost the most troops recovers up to 8% of them.',
        'It is also immune to Bleed, Panic and Burn for 1 round.',
        REGLE,
        'With a Cunning dragon in the army, it recovers up to 3% more.',
      ],
    },
    talent_commander_youngalicent_slot3_01: {
      nom: "Hightower's Beacon",
      texte: [
        'Round 1: your whole army has up to a 60% chance to gain First Strike.',
        'First Strike: the dragon acts before those that lack it.',
        'Each round: when your vanguard dragon controls an enemy, it has up to a 40% chance to control 1 more.',
        'Control: Stun, Stagger, Overwhelm or Confuse.',
        REGLE,
        'If your vanguard dragon is Willful, that chance rises by up to 15%.',
      ],
    },
  },
};

/**
 * The annotation on the constant means importers see TextesCommandants, not the exact keys and
 * strings written above. Code that looks up a talent depends on that declared type.
 */
export default commandants;
