import type { TextesCommandants } from '../../textesCommandants';

const REGLE = 'Bonus: Dieser Effekt steigt nur auf den Rängen 1, 10 und 20.';

const commandants: TextesCommandants = {
  honneurs: 'Ehren des Kommandanten',
  traits: {
    cunning: 'Listig',
    dominant: 'Dominierend',
    nimble: 'Flink',
    relentless: 'Unnachgiebig',
    ruthless: 'Rücksichtslos',
    stalwart: 'Standhaft',
    volatile: 'Unbeständig',
    willful: 'Eigenwillig',
  },
  raretes: {
    common: 'Gewöhnlich',
    uncommon: 'Ungewöhnlich',
    rare: 'Selten',
    epic: 'Episch',
    legendary: 'Legendär',
  },
  talents: {
    talent_commander_youngrhaenyra_slot1_01: {
      nom: 'Die Wonne des Reiches',
      texte: [
        'Im ganzen Kampf: Deine 3 Drachen erleiden bis zu 8 % weniger Schaden und erhalten bis zu 8 % mehr Initiative.',
        REGLE,
        'Mit einem Drachen der Eigenschaft Flink in der Armee erleiden sie auch bis zu 4 % weniger Feuerschaden.',
      ],
    },
    talent_commander_youngrhaenyra_slot2_01: {
      nom: 'Schneller Rat',
      texte: [
        'Beginn jeder Runde: Dein Drache mit den wenigsten Truppen erhält mit bis zu 50 % Chance Widerstand für 1 Runde.',
        'Widerstand: 20 % weniger erlittener Schaden.',
        'Mit einem Drachen der Eigenschaft Flink in der Armee gilt die Chance ×1,5.',
        REGLE,
        'Ein Drache mit Widerstand erhält auch bis zu 10 % mehr Initiative.',
      ],
    },
    talent_commander_youngrhaenyra_slot3_01: {
      nom: 'Die Abrechnung der Erbin',
      texte: [
        'Runden 3 und 6: Der feindliche Drache, der am meisten Schaden verursacht hat, wird für 2 Runden geschwächt und verlangsamt.',
        'Geschwächt: bis zu 15 % weniger verursachter Schaden.',
        'Verlangsamt: bis zu 15 % weniger Initiative.',
        'Ein Feind, der schon geschwächt oder verlangsamt ist, wird übersprungen: Es trifft den nächsten.',
        'Beide Effekte halten 1 Runde länger mit einem Drachen der Eigenschaft Standhaft in der Armee.',
        REGLE,
        'Das Ziel erleidet auch bis zu 5 % mehr Schaden.',
      ],
    },
    talent_commander_corlys_slot1_01: {
      nom: 'Die Seeschlange',
      texte: [
        'Runde 1: Jeder feindliche Drache wird mit bis zu 50 % Chance für 3 Runden verwundbar. Mit einem Drachen der Eigenschaft Listig in der Armee gilt die Chance ×1,5.',
        'Verwundbar: 10 % mehr erlittener Schaden.',
        REGLE,
        'Verwundbare Feinde fügen deinen Drachen auch bis zu 5 % weniger Schaden zu.',
      ],
    },
    talent_commander_corlys_slot2_01: {
      nom: 'Blockade',
      texte: [
        'Beginn jeder Runde: Der stärkste feindliche Drache erhält 1 Stapel Blockade (max. 5). Jeder Stapel senkt seinen verursachten Schaden um bis zu 3 %.',
        REGLE,
        'Mit einem Drachen der Eigenschaft Unnachgiebig in der Armee senkt jeder Stapel auch seine Initiative um bis zu 2 %.',
      ],
    },
    talent_commander_corlys_slot3_01: {
      nom: 'Die Schlinge von Driftmark',
      texte: [
        'Runden 2, 4 und 6: Feindliche Drachen erhalten 2 Runden lang bis zu 30 % weniger Heilung.',
        'In diesen Runden erleiden deine Drachen bis zu 5 % weniger Schaden.',
        REGLE,
        'Mit einem Drachen der Eigenschaft Listig in der Armee sinkt die Heilung zusätzlich um bis zu 10 %.',
      ],
    },
    talent_commander_daemon_slot1_01: {
      nom: 'Der Schurkenprinz',
      texte: [
        'Runde 2: Eine Feuersalve trifft 3 feindliche Drachen und verursacht bis zu 120 % Feuerschaden.',
        REGLE,
        'Mit einem Drachen der Eigenschaft Unbeständig in der Armee erleiden die Ziele auch bis zu 3 Runden lang Brand.',
      ],
    },
    talent_commander_daemon_slot2_01: {
      nom: 'In Gold gehüllt',
      texte: [
        'Im ganzen Kampf: Dein Drache an der rechten Flanke verursacht bis zu 20 % mehr Feuerschaden.',
        REGLE,
        'Hat dieser Drache die Eigenschaft Rücksichtslos, steigt auch sein physischer und taktischer Schaden um bis zu 10 %.',
      ],
    },
    talent_commander_daemon_slot3_01: {
      nom: 'Keine Gnade',
      texte: [
        'Beginn jeder Runde: Jeder feindliche Drache erhält 1 Stapel Keine Gnade (max. 5). Jeder Stapel erhöht seinen erlittenen Schaden um bis zu 2 %.',
        REGLE,
        'Greifst du andere Spieler an, verursachen deine Drachen bis zu 5 % mehr Schaden.',
      ],
    },
    talent_commander_criston_slot1_01: {
      nom: 'Der Königsmacher',
      texte: [
        'Im ganzen Kampf: Dein Drache in der Vorhut hat den Effekt Reflexion.',
        'Reflexion: wirft bis zu 15 % des erlittenen Schadens auf den Angreifer zurück.',
        'Reflexion wirkt ×1,5, wenn dein Drache in der Vorhut die Eigenschaft Standhaft hat.',
        REGLE,
        'Dein Drache in der Vorhut erleidet auch bis zu 5 % weniger Schaden.',
      ],
    },
    talent_commander_criston_slot2_01: {
      nom: 'Die Herausforderung der Vorhut',
      texte: [
        'Beginn jeder Runde: Dein Drache in der Vorhut erhält 1 Stapel Herausforderung (max. 6) für jeden feindlichen Drachen, der mehr als 25 % seiner Truppen verloren hat.',
        'Jeder Stapel erhöht seinen verursachten Schaden um bis zu 4 %.',
        REGLE,
        'Vorhut mit der Eigenschaft Dominierend: Sie beginnt den Kampf mit bis zu 3 Stapeln.',
        'Vorhut mit der Eigenschaft Standhaft: Jeder Stapel senkt auch ihren erlittenen Schaden um bis zu 1 %.',
      ],
    },
    talent_commander_criston_slot3_01: {
      nom: 'Zuschlagen und verschwinden',
      texte: [
        'Runden 1, 3 und 5: Deine 2 Drachen an den Flanken erhalten Vorteil und Ausweichen für 1 Runde.',
        'Vorteil: bis zu 15 % mehr verursachter Schaden.',
        'Ausweichen: bis zu 15 % Chance, einen Treffer zu ignorieren.',
        REGLE,
        'Mit einem Drachen der Eigenschaft Dominierend in der Armee erhalten sie auch bis zu 6 % mehr Initiative.',
      ],
    },
    talent_commander_youngalicent_slot1_01: {
      nom: 'Die Gnade der Sieben',
      texte: [
        'Kampfbeginn: Jeder deiner Drachen erhält mit bis zu 60 % Chance Widerstand für 2 Runden.',
        'Widerstand: 20 % weniger erlittener Schaden.',
        REGLE,
        'Mit einem Drachen der Eigenschaft Eigenwillig in der Armee hält Widerstand bis zu 3 Runden länger.',
      ],
    },
    talent_commander_youngalicent_slot2_01: {
      nom: 'Stahl unter Seide',
      texte: [
        'Runden 2, 5 und 8: Dein Drache, der die meisten Truppen verloren hat, erhält bis zu 8 % davon zurück.',
        'Er ist außerdem 1 Runde lang immun gegen Blutung, Panik und Brand.',
        REGLE,
        'Mit einem Drachen der Eigenschaft Listig in der Armee erhält er bis zu 3 % mehr zurück.',
      ],
    },
    talent_commander_youngalicent_slot3_01: {
      nom: 'Das Leuchtfeuer von Hohenturm',
      texte: [
        'Runde 1: Deine ganze Armee erhält mit bis zu 60 % Chance Erstschlag.',
        'Erstschlag: Der Drache handelt vor allen, die ihn nicht haben.',
        'Jede Runde: Kontrolliert dein Drache in der Vorhut einen Feind, kontrolliert er mit bis zu 40 % Chance 1 weiteren.',
        'Kontrolle: betäuben, taumeln lassen, überwältigen oder verwirren.',
        REGLE,
        'Hat dein Drache in der Vorhut die Eigenschaft Eigenwillig, steigt diese Chance um bis zu 15 %.',
      ],
    },
  },
};

export default commandants;
