import type { GuideData, GuideLever } from '../guide';

/** The places of the game that several levers name. */
const OU = {
  armee: 'Armeebauer',
  centre: 'Armeebauer (Position Zentrum)',
  tactiques: 'Festung › Kriegstaktiken',
  infrastructure: 'Festung › Infrastruktur',
  soins: 'Festung › Drachenpflege',
  carte: 'Weltkarte',
  rappel: 'Merken',
  precieuses: 'Erbstücke',
  reliques: 'Reliquien des Drachen',
  experience: 'Kampf / Fleisch',
  alliance: 'Allianz',
  habitudes: 'Gewohnheiten des Drachen',
  attaque: 'Angriffstaktik',
  achats: 'Truhen / Markt / Shop',
  ecloserie: 'Bruthaus-Truhen / Markt',
  marche: 'Markt',
};

// the levers that serve several objectives
const ETOILES: GuideLever = {
  name: 'Einen Stern dazugewinnen',
  source: 'etoiles',
  effect:
    'Jeder Stern erhöht die vier Werte des Drachen und die Truppen, die er mitnimmt. Du bezahlst ihn mit den Reliquien dieses Drachen, und er bleibt dir von Herrschaft zu Herrschaft.',
  where: OU.reliques,
  kind: 'direct',
};
const NIVEAU: GuideLever = {
  name: 'Den Drachen leveln',
  source: 'niveau',
  effect:
    'Mit dem Level wachsen Werte und Truppenkapazität, und du bekommst es einfach durchs Spielen. Bring zuerst deinen Drachen im Zentrum auf Level 16: Vorher wirkt seine Vorhut-Fähigkeit nicht.',
  where: OU.experience,
  kind: 'direct',
};
const AFFINITE: GuideLever = {
  name: 'Mit GRÜNER Affinität spielen',
  source: 'affinite',
  effect:
    'Ein Drache, der eine für ihn grüne Truppe führt, erhält +20 % auf seine Werte, ganz umsonst. Such die Truppe, bei der alle deine drei Drachen grün sind.',
  where: OU.armee,
  kind: 'direct',
};
const PRECIEUSES: GuideLever = {
  name: 'Deine Erbstücke ausbauen',
  source: 'heirloom',
  effect:
    'Der Baum Drachenwachstum gibt kleine Boni auf Schaden, Verteidigung und Werte. Seine Ränge gehören dir für immer, aber jeder wirkt erst, wenn dein House Level seinen Cluster erreicht.',
  where: OU.precieuses,
  kind: 'bonus',
};

const guide: GuideData = {
  GUIDE: [
    {
      slug: 'debuter',
      label: 'Ich fange an',
      icon: '🧭',
      blurb: 'Grundlagen, Prioritäten, Fallen.',
      accent: '#7C6A4E',
      objectives: [
        {
          slug: 'le-jeu',
          label: 'Die Logik des Spiels verstehen',
          intro:
            '**Warum du das lesen solltest:** Fast alle deine Entscheidungen folgen aus drei Ideen. Ein Kampf wird in der **Vorbereitung** gewonnen – und ein Konto baut auf dem auf, was **permanent** ist.',
          terms: ['etoiles', 'attrition'],
          levers: [
            {
              name: 'Alles entscheidet sich VOR dem Kampf',
              source: 'base',
              effect:
                'Eine Armee, das sind 3 Drachen und ein einziger Truppentyp. Der Kampf läuft von selbst ab, in höchstens 10 Runden: Du wählst die Drachen, ihre Plätze und ihre Truppe.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Sterne bleiben, Level beginnen von vorn',
              source: 'base',
              effect:
                'Eine Herrschaft dauert etwa 8 Wochen, dann beginnen Level, Forschungen und Festung von vorn. Du behältst deine Drachen, ihre Sterne und ihre Gewohnheiten: Mit ihnen wächst dein Konto.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Verteidiger lassen sich zermürben',
              source: 'base',
              effect:
                'Ein Verteidiger bekommt seine Truppen zwischen zwei Angriffen nicht zurück. Ein Ziel, das für eine Armee zu stark ist, kann also der nächsten erliegen. Setz gegen Spieler schnell nach: Sie können Verstärkung rufen.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'par-ou-commencer',
          label: 'Wissen, wo ich anfange',
          intro:
            '**Deine ersten Tage** drehen sich um drei Prioritäten. Solange es dort vorangeht, kann der Rest warten.',
          levers: [
            {
              name: 'Der Kampagne folgen',
              source: 'base',
              effect:
                'Ihre Ziele sagen dir, was als Nächstes zu tun ist, und belohnen dich dafür. Sie hebt auch das Höchstlevel deiner Drachen an: Wer sie liegen lässt, bremst sie aus.',
              where: 'Kampagne',
              kind: 'direct',
            },
            {
              name: 'EINE gute Armee aufbauen',
              source: 'compo',
              effect:
                'Wähle drei Drachen, die für dieselbe Truppe grün sind, und versorge sie zuerst: Fleisch, Truppen, Forschungen. Eine solide Armee nimmt Felder ein, die drei mittelmäßige teuer bezahlen würden. Um die kleinen können sich schon deine anderen Drachen kümmern.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Die Festung nie stillstehen lassen',
              source: 'amelioration',
              effect:
                'Ihre Stufen öffnen Gebäude und Forschungen, und die Kampagne verlangt Stufe 10 vor dem Ende der Herrschaft. Halte deine Baumeister beschäftigt und starte den längsten Bau, bevor du offline gehst.',
              where: 'Festung',
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'erreurs',
          label: 'Anfängerfehler vermeiden',
          intro: '**Drei Fallen** kosten neue Spieler Wochen. Sie zu umgehen kostet nichts.',
          levers: [
            {
              name: 'Nicht alle Drachen gleichzeitig hochziehen',
              source: 'base',
              effect:
                'Ein Drache, der in der Grube bleibt, gewinnt keinen Kampf. Heb Fleisch, Zuchtmarken und Kerne für die auf, die einen Platz in einer Armee haben.',
              where: 'Drachengrube',
              kind: 'direct',
            },
            {
              name: 'Nicht nur auf die Schlagkraft schauen',
              source: 'affinite',
              effect:
                'Die Schlagkraft berücksichtigt weder Affinität noch Aufstellung noch das Zusammenspiel der Drachen. Schau erst auf die Farben, dann auf die Zahl: Einem neutralen Drachen entgeht der Bonus, den ein grüner bekäme.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Nichts ausgeben, ohne zu wissen, für wen',
              source: 'base',
              effect:
                'Eine Truhe zu öffnen bleibt Glückssache. Entscheide zuerst, welchen Drachen du stärken willst, und schau dann, welche Truhe oder welches Angebot seine Reliquien enthält.',
              where: OU.achats,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'combats',
      label: 'Meine Kämpfe gewinnen',
      icon: '⚔️',
      blurb: 'Schaden, Überleben, Aufstellung.',
      accent: '#A8503A',
      objectives: [
        {
          slug: 'frapper-plus-fort',
          label: 'Härter zuschlagen',
          intro:
            '**Warum:** Steht nach 10 Runden kein Sieger fest, endet der Kampf im Patt und bringt keine Beute. Dein Schaden kommt von deinen Drachen, aber auch von ihrem **Truppentyp**:',
          terms: ['affinite', 'force', 'intelligence', 'instinct', 'centre'],
          tags: ['dégâts', 'puissance', 'attaque', 'type de troupe', 'affinité'],
          levers: [
            {
              name: 'Den Schaden DEINER Truppe verbessern',
              source: 'amelioration',
              effect:
                'Jede Truppe hat ihre eigene Schadensforschung, die allen Armeen dieses Typs nützt. Treib die deiner Truppe voran, statt alle vier ein bisschen.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Den Angriffswert verbessern',
              source: 'amelioration',
              effect:
                'Stärke bestimmt den physischen Schaden, Instinkt den taktischen, Intelligenz das Feuer. Lies den Befehl deines besten Angreifers und verbessere dann seinen Wert und den Schaden seiner Rasse.',
              where: OU.soins,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
            AFFINITE,
            {
              name: 'Offensive Gewohnheiten verbessern',
              source: 'habitudes',
              effect:
                'Fang mit dem Drachen an, der in deinen Kampfberichten den meisten Schaden macht. Lies den Effekt, bevor du zahlst: Ein Feuerbonus nützt einem Drachen mit physischem Schaden nichts.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Die Gewohnheit anpeilen, die den Befehl stärkt',
              source: 'habitudes',
              effect:
                'Die Set-Gewohnheit, oft die fünfte, verbessert den Befehl des Drachen. Die von Rauchschwanz etwa öffnet sich bei 10★: ein Langzeitprojekt, nur für einen Drachen, den du weiter spielen wirst.',
              where: 'Gewohnheiten + Drachenbefehl',
              kind: 'direct',
            },
            {
              name: 'Gewohnheiten bevorzugen, die dem Trio helfen',
              source: 'habitudes',
              effect:
                'Eine Gewohnheit, die Verbündete stärkt oder den Feind schwächt, nützt mehreren Angreifern. Such sie bei allen drei Drachen, zuerst bei dem im Zentrum.',
              where: 'Gewohnheiten der drei Drachen',
              kind: 'direct',
            },
            PRECIEUSES,
            {
              name: 'Eine Truppe kontern, die du GESEHEN hast',
              source: 'tactique',
              effect:
                'Kavallerie schlägt Schildträger, diese schlagen Bogenschützen, diese Pikeniere und diese wieder Kavallerie. Der Gewinn ist kleiner als der einer grünen Affinität: Opfere dein Grün nicht für einen Konter.',
              where: 'Ausspähen + Armeebauer',
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Welche Truppe spielst du?',
            options: [
              {
                slug: 'piquier',
                label: 'Pikeniere',
                intro: 'So schlägt eine Armee aus **Pikenieren** härter zu:',
                levers: [
                  {
                    name: 'Den Schaden der Pikeniere verbessern',
                    source: 'amelioration',
                    effect:
                      'Verbessere „Schaden der Pikeniere“ vor dem Schaden der anderen Truppen. Deine Pikeniere sind gegen Kavallerie im Vorteil und müssen Bogenschützen fürchten.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Drachen aufstellen, die für Pikeniere GRÜN sind',
                    source: 'affinite',
                    effect:
                      'Z. B. bei den legendären: Syrax, Caraxes, Blutrot, Venator oder Vermithor. Bei den epischen: Rhysarion, Vaeldra oder Tessarion. Bei den seltenen: Jagadrix oder Bevlorin.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'arc',
                label: 'Bogenschützen',
                intro: 'So schlägt eine Armee aus **Bogenschützen** härter zu:',
                levers: [
                  {
                    name: 'Den Schaden der Bogenschützen verbessern',
                    source: 'amelioration',
                    effect:
                      'Verbessere „Schaden der Bogenschützen“ vor dem Schaden der anderen Truppen. Deine Bogenschützen sind gegen Pikeniere im Vorteil und müssen Schildträger fürchten.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Drachen aufstellen, die für Bogenschützen GRÜN sind',
                    source: 'affinite',
                    effect:
                      'Z. B. bei den legendären: Vhagar, Syrax, Seerauch, Blutrot oder Mondtänzerin. Bei den epischen: Daemoros, Tashix oder Zivern. Bei den seltenen: Sonnschlag, Antares oder Arrax.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'cavalerie',
                label: 'Kavallerie',
                intro: 'So schlägt eine Armee aus **Kavallerie** härter zu:',
                levers: [
                  {
                    name: 'Den Schaden der Kavallerie verbessern',
                    source: 'amelioration',
                    effect:
                      'Verbessere „Schaden der Kavallerie“ vor dem Schaden der anderen Truppen. Deine Kavallerie ist gegen Schildträger im Vorteil und muss Pikeniere fürchten.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Drachen aufstellen, die für Kavallerie GRÜN sind',
                    source: 'affinite',
                    effect:
                      'Z. B. bei den legendären: Caraxes, Kalspitze, Malachit, Seerauch oder Meleys. Bei den epischen: Vermax, Feskar oder Schattenlied. Bei den seltenen: Schimmer, Donnerschlag oder Arulix.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bouclier',
                label: 'Schildträger',
                intro: 'So schlägt eine Armee aus **Schildträgern** härter zu:',
                levers: [
                  {
                    name: 'Den Schaden der Schildträger verbessern',
                    source: 'amelioration',
                    effect:
                      'Verbessere „Schaden der Schildträger“ vor dem Schaden der anderen Truppen. Deine Schildträger sind gegen Bogenschützen im Vorteil und müssen Kavallerie fürchten.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Drachen aufstellen, die für Schildträger GRÜN sind',
                    source: 'affinite',
                    effect:
                      'Z. B. bei den legendären: Vhagar, Kalspitze, Malachit, Venator oder Vermithor. Bei den epischen: Vermax, Rhysarion oder Velar. Bei den seltenen: Schattenriss, Vesper oder Nyrena.',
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
          label: 'Länger durchhalten',
          intro:
            '**Warum:** Ein Drache schlägt mit den Truppen zu, die ihm bleiben, und zieht sich zurück, wenn er keine mehr hat. Wer besser einsteckt, teilt also auch bis zum Schluss aus:',
          terms: ['instinct', 'intelligence', 'initiative', 'centre', 'aura'],
          tags: ['défense', 'survie', 'encaisser', 'réduction de dégâts', 'soin'],
          levers: [
            {
              name: 'Die Verteidigung DEINER Truppe verbessern',
              source: 'amelioration',
              effect:
                'Jede Truppe hat ihre Verteidigungsforschung, die ihren erlittenen Schaden senkt. Verbessere die deiner Hauptarmee, sobald sich ihre Stufe öffnet.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Den Abwehrwert verbessern',
              source: 'amelioration',
              effect:
                'Instinkt schützt vor physischem Schaden, Intelligenz vor taktischem, Initiative vor Feuer. Schau in deinen Berichten, was dir am meisten wehtut, und verbessere den Wert, der dagegen hilft.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Einen Tank oder Heiler mitnehmen',
              source: 'compo',
              effect:
                'Vhagar und Vaeldra ziehen mit ihrer Verhöhnung die Standardangriffe auf sich und schonen so deine Angreifer. Malachit und Bevlorin geben ihren Verbündeten im Kampf Truppen zurück.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Das Zentrum nach seiner Aura wählen',
              source: 'compo',
              effect:
                'Die Aura des Zentrums deckt die ganze Armee ab. Stell dort einen Drachen auf, dessen Aura schützt und der lange genug durchhält: Die feindlichen Flanken wenden sich ihm zu, sobald ihre Reihe leer ist.',
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Defensive Gewohnheiten verbessern',
              source: 'habitudes',
              effect:
                'Such Gewohnheiten, die erlittenen Schaden senken oder Truppen zurückgeben. Verbessere sie zuerst bei dem Drachen, der sich in deinen Berichten als Erster zurückzieht.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Dem schwächsten Glied Sterne geben',
              source: 'etoiles',
              effect:
                'Ein Stern bringt Werte zum Einstecken und Truppen zum Durchhalten. Die ersten kosten viel weniger als die letzten: Bei einem Nachzügler ist ein Stern am günstigsten.',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Auch beim Tank auf Grün achten',
              source: 'affinite',
              effect:
                'Grüne Affinität erhöht auch die Werte, die verteidigen. Ein neutraler Tank verzichtet auf diesen Bonus, obwohl gerade er die Schläge abbekommt.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Mit vollen Truppen losziehen',
              source: 'compo',
              effect:
                'Die Truppen sind das Leben deiner Armee. Füll vor dem Abmarsch die Truppen jedes Drachen auf und erhöhe dann seine Truppenkapazität.',
              where: 'Siehe „Meine Armeen vergrößern“',
              kind: 'bonus',
            },
            {
              name: 'Im PvE weniger Truppen verlieren',
              source: 'amelioration',
              effect:
                '„Robuste Verteidigung“ senkt den Schaden, den du durch PvE-Gegner erleidest. Das spart jeden Tag Truppen, hilft aber nicht gegen Spieler.',
              where: OU.tactiques,
              kind: 'bonus',
            },
            {
              name: 'Den Feind vor seinem Zug schwächen',
              source: 'tactique',
              effect:
                'Ein Feind, der schon Truppen verloren hat, schlägt weniger hart zu. Handelst du vor ihm, senkst du also deine eigenen Verluste.',
              where: 'Siehe „Zuerst zuschlagen“',
              kind: 'bonus',
            },
            PRECIEUSES,
          ],
        },
        {
          slug: 'frapper-en-premier',
          label: 'Zuerst zuschlagen',
          intro:
            '**Warum:** Die Drachen handeln in der Reihenfolge ihrer Initiative, die jede Runde neu berechnet wird. Wer vorn liegt, setzt dem Feind zu, bevor er selbst getroffen wird.',
          terms: ['initiative'],
          tags: ['initiative', 'vitesse', 'premier'],
          levers: [
            {
              name: 'Die Initiative all deiner Drachen verbessern',
              source: 'amelioration',
              effect:
                '„Erste Flamme“ erhöht die Initiative jedes deiner Drachen. Du gewinnst doppelt, denn dieser Wert schützt auch vor Feuer.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Die Zugfolge beeinflussen',
              source: 'compo',
              effect:
                'Manche Befehle geben einem Verbündeten Erstschlag, andere verlangsamen den Feind. So kann Syrax Caraxes den Vortritt verschaffen und zugleich sein Feuer stärken.',
              where: 'Armeebauer + Drachenbefehl',
              kind: 'direct',
            },
            {
              name: 'Gewohnheiten für Initiative finden',
              source: 'habitudes',
              effect:
                'Lies die Gewohnheiten deines Trios: Was deine Initiative erhöht oder die des Gegners senkt, kann die Reihenfolge umkehren. Prüfe danach in einem Bericht, wer zuerst handelt.',
              where: OU.habitudes,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
          ],
        },
        {
          slug: 'bonne-armee',
          label: 'Eine gute Armee zusammenstellen',
          intro:
            '**Warum:** Drei Drachen, die zusammenspielen, sind oft mehr wert als deine drei mit der höchsten Schlagkraft. Und eine neue Aufstellung kostet keine seltenen Ressourcen.',
          terms: ['centre', 'affinite'],
          tags: ['armée', 'composition', 'centre', 'type de troupe'],
          levers: [
            {
              name: 'Vom besten Angreifer ausgehen',
              source: 'compo',
              effect:
                'Bau die Armee um ihn herum auf und wähle die beiden anderen unter deinen Drachen, die für dieselbe Truppe grün sind: Die ganze Armee führt DENSELBEN Truppentyp.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Das Zentrum zuerst wählen',
              source: 'compo',
              effect:
                'Seine Aura wirkt auf die ganze Armee, und nur dieser Drache nutzt seine Vorhut-Fähigkeit, ab Level 16. Wähle ihn danach, was er den beiden anderen bringt.',
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Gewohnheiten und Befehle ineinandergreifen lassen',
              source: 'habitudes',
              effect:
                'Ein Drache bereitet vor, ein anderer profitiert. Weniger Instinkt beim Feind hilft deinem physischen Schaden, weniger Initiative deinem Feuer: Vereine Drachen, die am selben Strang ziehen.',
              where: 'Gewohnheiten + Drachenbefehl',
              kind: 'direct',
            },
            {
              name: 'Die Flanke nutzen, der das Zentrum hilft',
              source: 'compo',
              effect:
                'Die Vorhut-Fähigkeit hilft auch einer Flanke: der linken bei einem Krieger oder Wächter im Zentrum, der rechten bei einem Champion oder Jäger. Stell dort den Drachen auf, der am meisten davon hat.',
              where: OU.centre,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'cible-difficile',
          label: 'Ein stärkeres Ziel besiegen',
          intro:
            '**Warum:** Du musst den ersten Kampf nicht gewinnen. Es zählt, wie viele Truppen deine Angriffe dem Verteidiger insgesamt nehmen.',
          terms: ['attrition'],
          tags: ['défaite', 'vagues', 'usure', 'tuile'],
          levers: [
            {
              name: 'In Wellen angreifen',
              source: 'tactique',
              effect:
                'Schick deine Armeen nacheinander, die stärkste zuerst: Jede findet den Verteidiger so vor, wie die vorige ihn hinterlassen hat. Lies den ersten Bericht, bevor du nachsetzt, und lass ab, wenn du ihn kaum angekratzt hast. Trödle nicht bei den wilden Drachen der Saison 4: Ihre Truppen kehren mit der Zeit zurück.',
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Deine Allianz rufen',
              source: 'tactique',
              effect:
                'Die Wellen deiner Verbündeten kommen zu deinen dazu. Macht eine Ankunftszeit aus und klärt vor dem Abmarsch, wer dem Ziel den Rest gibt.',
              where: OU.alliance,
              kind: 'bonus',
            },
            {
              name: 'Stärker zurückkommen',
              source: 'etoiles',
              effect:
                'Kostet dich jede Welle viel mehr, als sie dem Gegner nimmt, ist das Ziel für heute zu groß. Ein paar Level oder ein Stern kosten dich weniger als eine leere Kaserne.',
              where: 'Siehe „Einen Drachen stärker machen“',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'dragon-fort',
      label: 'Einen Drachen stärker machen',
      icon: '',
      blurb: 'Level, Sterne, Gewohnheiten.',
      accent: '#B0832F',
      objectives: [
        {
          slug: 'globalement',
          label: 'Einen Drachen weiterentwickeln',
          intro:
            '**Warum:** Ein Drache wächst auf mehreren Wegen, die verschiedene Ressourcen brauchen. Stockt einer, mach auf einem anderen weiter:',
          terms: ['etoiles', 'habitudes', 'affinite'],
          tags: ['évolution', 'puissance', 'dragon'],
          levers: [
            ETOILES,
            NIVEAU,
            {
              name: 'Seine Gewohnheiten verbessern',
              source: 'habitudes',
              effect:
                'Alle zwei Sterne öffnet sich eine Gewohnheit, die bis Level 5 steigt. Diese Level sind permanent: Steck sie in einen Drachen, den du auch in der nächsten Herrschaft spielst.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Seine Rasse und seine Werte verbessern',
              source: 'amelioration',
              effect:
                'Forschungen für Werte nützen all deinen Drachen, die für Schaden und Verteidigung nur einer Rasse. Fang beim Schaden mit der Rasse an, die in deinen Armeen am meisten davon anrichtet.',
              where: OU.soins,
              kind: 'direct',
            },
            AFFINITE,
            PRECIEUSES,
          ],
        },
        {
          slug: 'niveau',
          label: 'Schneller leveln',
          intro:
            '**Warum:** Jede Herrschaft setzt deine Drachen auf Level 1 zurück. Wer schnell wieder aufsteigt, hat mehr Werte und Truppen, solange auf der Karte noch viel zu holen ist.',
          terms: [],
          tags: ['niveau', 'xp', 'viande'],
          levers: [
            {
              name: 'Machbare Kämpfe aneinanderreihen',
              source: 'carte',
              effect:
                'Felder, Bestien und wilde Drachen bringen EP. Such dir Ziele, die du mit wenig Verlusten schlägst: So ziehst du gleich wieder los, statt neue Truppen auszubilden.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Zuerst die Hauptarmee mit Fleisch füttern',
              source: 'base',
              effect:
                'Fleisch lässt einen Drachen sofort und ohne Kampf aufsteigen, und am Ende der Herrschaft verfällt es. Steigt er nicht mehr, liegt es an der Obergrenze der Kampagne: Bring sie zuerst voran.',
              where: 'Fleisch + Kampagne',
              kind: 'direct',
            },
            {
              name: 'Mehr EP pro Kampf bekommen',
              source: 'amelioration',
              effect:
                '„Kampftraining“ erhöht die EP, die deine Drachen im Kampf sammeln. Je früher in der Herrschaft du es erforschst, desto mehr Kämpfe zahlen sich aus.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'etoiles',
          label: 'Sterne sammeln',
          intro:
            '**Warum:** Ein Stern bringt Werte und Truppen, und die geraden Ränge öffnen eine Gewohnheit. Kein Herrschaftswechsel nimmt ihn dir wieder.',
          terms: ['etoiles'],
          tags: ['étoiles', 'reliques', 'star rank'],
          levers: [
            {
              name: 'Die Reliquien DIESES Drachen sammeln',
              source: 'etoiles',
              effect:
                'Jeder Drache hat eigene Reliquien, die aus Truhen, Events, der Kampagne und vom Markt kommen. Die Kosten steigen mit jedem Rang: Hast du die Wahl, nimm den Drachen, der einem geraden Rang am nächsten ist.',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Den Staub ausgeben',
              source: 'etoiles',
              effect:
                'Reliquien eines Drachen, der schon 10★ hat, werden zu Staub. Den gibst du auf dem Markt aus: Schau, was es dort für die Drachen gibt, die du spielst.',
              where: OU.marche,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'habitudes',
          label: 'Gewohnheiten verbessern',
          intro:
            '**Warum:** Bei gleichen Sternen machen die Gewohnheiten den Unterschied zwischen zwei Exemplaren desselben Drachen. Sie bleiben von Herrschaft zu Herrschaft, jede Wahl wirkt also lange nach.',
          terms: ['habitudes'],
          tags: ['habitudes', 'noyaux', 'marques'],
          levers: [
            {
              name: 'Zuchtmarken und Kerne richtig einsetzen',
              source: 'habitudes',
              effect:
                'Ein Level einer Gewohnheit kostet Zuchtmarken der Rasse des Drachen und Kerne seiner Seltenheit. Versorge zuerst deine Hauptarmee, angefangen bei den Effekten, die in jedem Kampf wirken.',
              where: 'Gewohnheiten des Drachen (Zuchtmarken + Kerne)',
              kind: 'direct',
            },
            {
              name: 'Die nächste Gewohnheit öffnen',
              source: 'etoiles',
              effect:
                'Die fünf Gewohnheiten werden bei 2★, 4★, 6★, 8★ und 10★ freigeschaltet. Lies die nächste, bevor du deine Kerne aufbrauchst: Vielleicht lohnt es sich, für sie zu sparen.',
              where: 'Sterne des Drachen',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'stats',
          label: 'Die vier Werte verstehen',
          intro:
            '**Warum:** Bei jeder Schadensart steht ein Wert des Angreifers gegen einen Wert des Ziels. Kennst du diese drei Duelle, verbesserst du keinen Wert, den dein Drache nicht nutzt.',
          terms: ['force', 'instinct', 'intelligence', 'initiative'],
          tags: ['force', 'instinct', 'intelligence', 'initiative', 'stats'],
          levers: [
            {
              name: 'Stärke',
              source: 'base',
              effect:
                'Sie bestimmt den physischen Schaden, gegen den Instinkt des Ziels, und schützt vor nichts. Sie ist der Wert der Krieger.',
              where: 'Forschung Macht von Valyria + Sterne/Level',
              kind: 'direct',
            },
            {
              name: 'Instinkt',
              source: 'base',
              effect:
                'Er bestimmt den taktischen Schaden, gegen die Intelligenz des Ziels, und schützt vor physischem. Er ist der Wert der Wächter.',
              where: 'Forschung Instinkt des Eroberers + Sterne/Level',
              kind: 'direct',
            },
            {
              name: 'Intelligenz',
              source: 'base',
              effect:
                'Sie bestimmt den Feuerschaden, gegen die Initiative des Ziels, und schützt vor taktischem Schaden. Sie ist der Wert der Jäger.',
              where: 'Forschung Weisheit von Valyria + Sterne/Level',
              kind: 'direct',
            },
            {
              name: 'Initiative',
              source: 'base',
              effect:
                'Sie entscheidet, wer zuerst handelt, und schützt vor Feuer. Sie bestimmt keine Schadensart, nützt aber jedem Drachen.',
              where: 'Forschung Erste Flamme + Sterne/Level',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'armees',
      label: 'Meine Armeen vergrößern',
      icon: '📊',
      blurb: 'Mehr Truppen, mehr Armeen.',
      accent: '#6E763F',
      objectives: [
        {
          slug: 'plus-de-troupes',
          label: 'Mehr Truppen mitnehmen',
          intro:
            '**Warum:** Die Truppen sind Schaden und Leben eines Drachen zugleich. Seine Truppenkapazität wächst auf drei Wegen:',
          terms: ['etoiles'],
          tags: ['troupes', 'capacité', "taille d'armée"],
          levers: [
            {
              name: 'Alle Drachen auf einmal aufstocken',
              source: 'amelioration',
              effect:
                '„Drachenarmee“ gibt jedem Drachen mehr Truppen, zählt pro Armee also dreifach. Sie kommt im Baum viermal vor: Nimm sie, sobald sie sich öffnet.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Alle drei Drachen der Armee leveln',
              source: 'niveau',
              effect:
                'Die Truppenkapazität wächst mit dem Level jedes Drachen. Ein Nachzügler nimmt weniger mit, und seine Reihe gibt leicht als erste nach.',
              where: OU.experience,
              kind: 'direct',
            },
            {
              name: 'Truppen dazugewinnen, die bleiben',
              source: 'etoiles',
              effect:
                'Jeder Stern erhöht die Truppenkapazität des Drachen. Anders als Level und Forschungen ist dieser Gewinn auch am ersten Tag der nächsten Herrschaft noch da.',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Genug zum Auffüllen haben',
              source: 'amelioration',
              effect:
                '„Kaserne“ vergrößert deine Truppenreserve. Mehr Kapazität nützt nichts, wenn dir die Truppen dafür fehlen: Behalte genug, um deine Hauptarmee nach einer Niederlage neu aufzustellen.',
              where: OU.infrastructure,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'plus-d-armees',
          label: 'Mehr Armeen einsetzen',
          intro:
            '**Warum:** Eine Armee mehr heißt ein Ziel mehr zur selben Zeit oder eine Welle mehr auf dasselbe. Und deine Reservedrachen sammeln endlich EP im Kampf.',
          tags: ['slots', 'armées', 'extension'],
          levers: [
            {
              name: 'Einen Armeeslot freischalten',
              source: 'amelioration',
              effect:
                'Jedes Level der Forschung „Armee-Erweiterung“ öffnet einen Slot, bis zu 5 Armeen. Nimm den nächsten, sobald du drei Drachen und Truppen dafür hast.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Jeder Armee eine Aufgabe geben',
              source: 'tactique',
              effect:
                'Ein Drache dient nur in einer Armee: Reiß die beste nicht auseinander, um die anderen auszugleichen. Überlass ihr die harten Kämpfe und den übrigen die kleinen Felder und schon zermürbte Ziele.',
              where: 'Armeebauer + Weltkarte',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'plus-dragons',
      label: 'Mehr Drachen haben',
      icon: '✨',
      blurb: 'Truhen, Reliquien, Geschenke.',
      accent: '#7E6488',
      objectives: [
        {
          slug: 'obtenir',
          label: 'Neue Drachen bekommen',
          intro:
            '**Warum:** Fünf Armeen brauchen fünfzehn Drachen, und ein Drache, den du hast, bleibt für immer. So kommst du an sie:',
          tags: ['obtenir', 'dragons', 'coffres', 'reliques'],
          levers: [
            {
              name: 'Jeden Tag die kostenlose Truhe öffnen',
              source: 'etoiles',
              effect:
                'Die Bruthaus-Truhe öffnest du einmal am Tag kostenlos. Heb deine Drachenglasschlüssel für eine Event-Truhe auf, deren Event-Drache dich reizt: Dort droppt er viel öfter.',
              where: 'Bruthaus',
              kind: 'direct',
            },
            {
              name: 'Die Reliquien zum Schlüpfen sammeln',
              source: 'etoiles',
              effect:
                'Ein Drache schlüpft mit 15 seiner Reliquien. Schau, welche kurz davor sind: Ein paar Reliquien bringen dir vielleicht den dritten grünen, der dir fehlt.',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Abholen, was das Spiel dir schenkt',
              source: 'base',
              effect:
                'Auch Kampagne und Events bringen Reliquien. Lies ihre Belohnungen, bevor du loslegst, und denk daran, sie abzuholen.',
              where: 'Kampagne / Events',
              kind: 'direct',
            },
            {
              name: 'Kaufen, aber mit Bedacht',
              source: 'boutique',
              effect:
                'Manche Angebote enthalten einen legendären Drachen oder einen Stern für einen bestimmten Drachen, aber kaufen musst du nichts. Prüfe vor dem Bezahlen, ob der Inhalt garantiert ist und der Drache einen Platz in deinen Armeen hat.',
              where: OU.achats,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'gratuits',
          label: 'Die geschenkten Drachen holen',
          intro:
            '**Warum:** Zwei Drachen wurden außerhalb der Truhen verschenkt. Beide sind grün für Pikeniere, und das ist schon der Anfang einer Armee.',
          tags: ['gratuit', 'vaeldra', 'dawnseeker', 'vuzo'],
          levers: [
            {
              name: 'Vaeldra, fürs Verknüpfen deines Kontos',
              source: 'base',
              effect:
                'Dieser epische Krieger ist die Belohnung für die Verknüpfung eines Kontos bei Vuzo Max, wo Razu ve Dizan läuft. Prüfe im Spiel, ob das Angebot noch gilt. Hast du kein Konto zum Verknüpfen, droppen seine Reliquien auch aus der Bruthaus-Truhe.',
              where: 'Konto ↔ Vuzo Max',
              kind: 'direct',
            },
            {
              name: 'Dämmerungsjägerin, das Geschenk zum Start',
              source: 'base',
              effect:
                'Diesen seltenen Wächter-Drachen bekamen vorregistrierte Spieler geschenkt. Hast du später angefangen, droppen seine Reliquien aus der Bruthaus-Truhe.',
              where: 'Vorregistrierung / Bruthaus',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'ressources',
      label: 'Mehr Ressourcen haben',
      icon: '💰',
      blurb: 'Produktion, Lager, Gold.',
      accent: '#4E7A52',
      objectives: [
        {
          slug: 'produire',
          label: 'Mehr Ressourcen produzieren',
          intro:
            '**Warum:** Bauten, Forschungen und Truppen zehren von denselben Vorräten. Finde die Ressource, die dir immer zuerst ausgeht, und setz dort an:',
          tags: ['production', 'ressources', 'nourriture', 'bois', 'pierre', 'fer', 'farm'],
          levers: [
            {
              name: 'Die Produktion früh steigern',
              source: 'amelioration',
              effect:
                'Kornspeicher, Sägewerk, Steinbruch und Gießerei erhöhen deine Produktion pro Stunde. Ein Level zu Beginn der Herrschaft bringt wochenlang Ertrag; am Ende zahlt es sich nicht mehr aus.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Bessere Felder einnehmen',
              source: 'carte',
              effect:
                'Jedes Ressourcenfeld hat ein Level und Verteidiger. Nimm dir, während deine Armee wächst, das höchste Level vor, das sie ohne große Verluste schlägt.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Platz schaffen',
              source: 'amelioration',
              effect:
                'Mehr Produktion nützt nichts, wenn dein Lager schon voll ist. Findest du es bei jedem Einloggen voll vor, musst du das Lager ausbauen.',
              where: 'Siehe „Mehr lagern, weniger verlieren“',
              kind: 'bonus',
            },
            {
              name: 'Permanente Produktion dazugewinnen',
              source: 'heirloom',
              effect:
                'Der Baum Reichsexpansion erhöht ab House Level 12 die Produktion von Holz, Stein und Eisen. Der Gewinn pro Rang ist klein, aber du hast ihn in jeder Herrschaft wieder.',
              where: OU.precieuses,
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Welche Ressource fehlt dir?',
            options: [
              {
                slug: 'nourriture',
                label: 'Nahrung',
                levers: [
                  {
                    name: 'Den Kornspeicher verbessern',
                    source: 'amelioration',
                    effect:
                      'Jedes Level von „Kornspeicher“ bringt mehr Nahrung pro Stunde. Erbstücke produzieren keine: Umso wichtiger ist diese Forschung.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Nahrungsfelder einnehmen',
                    source: 'carte',
                    effect:
                      'Such sie nahe deiner Festung. Bei kurzen Wegen schaffst du mehr davon an einem Tag.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bois',
                label: 'Holz',
                levers: [
                  {
                    name: 'Das Sägewerk verbessern',
                    source: 'amelioration',
                    effect:
                      'Jedes Level von „Sägewerk“ bringt mehr Holz pro Stunde. Du brauchst es für die Stufen der Festung: Wie viel, verraten dir die Kosten der nächsten.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Holzfelder einnehmen',
                    source: 'carte',
                    effect:
                      'Nimm sie ein, bevor es knapp wird, nicht erst, wenn ein Bau wartet. Fang mit denen an, die deine zweite Armee allein schafft.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'pierre',
                label: 'Stein',
                levers: [
                  {
                    name: 'Den Steinbruch verbessern',
                    source: 'amelioration',
                    effect:
                      'Jedes Level von „Steinbruch“ bringt mehr Stein pro Stunde. Hält Stein deine nächste Festungsstufe auf, zieh diese Forschung den drei anderen vor.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Steinfelder einnehmen',
                    source: 'carte',
                    effect:
                      'Zähl, wie viele du schon hältst. Ein Mangel, der immer wiederkommt, liegt oft an wahllos eingenommenen Feldern.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'fer',
                label: 'Eisen',
                levers: [
                  {
                    name: 'Die Gießerei verbessern',
                    source: 'amelioration',
                    effect:
                      'Jedes Level von „Gießerei“ bringt mehr Eisen pro Stunde. Die Stufen der Festung brauchen es: Verbessere diese Forschung, bevor Eisen sie aufhält.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Eisenfelder einnehmen',
                    source: 'carte',
                    effect:
                      'Such die höchsten in deiner Umgebung und späh ihre Verteidiger aus. Ein Feld, das für eine Armee zu stark ist, kann in zwei Wellen fallen.',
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
          label: 'Mehr lagern, weniger verlieren',
          intro:
            '**Warum:** Ein Lager hat eine Obergrenze und kann geplündert werden. Was du so verlierst, hast du umsonst produziert.',
          tags: ['stockage', 'entrepôt', 'pillage'],
          levers: [
            {
              name: 'Das Lagerhaus vergrößern',
              source: 'amelioration',
              effect:
                '„Lagerhaus“ hebt deine Lagergrenze an und schützt Ressourcen vor Plünderung: Wie viele, steht im Spiel. Bau es so weit aus, dass die Produktion einer Nacht hineinpasst.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Ausgeben, BEVOR du offline gehst',
              source: 'tactique',
              effect:
                'Was ausgegeben ist, kann niemand plündern. Starte einen Bau, eine Forschung und Truppen, bevor du gehst, und denk an den Friedensschild, wenn Krieg droht.',
              where: 'Festung + Kaserne',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'or',
          label: 'Mehr Gold haben',
          intro:
            '**Warum:** Gold öffnet Truhen und wird so zu Reliquien und Sternen, die bleiben. Mehr davon hat vor allem, wer unterwegs weniger verschwendet.',
          tags: ['or', 'gold', 'mercenaire'],
          levers: [
            {
              name: 'Alles abholen, dann sparen',
              source: 'base',
              effect:
                'Such Gold in den Belohnungen von Quests, Kampagne und Events. Tausch es auf dem Markt möglichst nicht gegen Grundressourcen: Die kannst du produzieren, und die nächste Herrschaft löscht sie.',
              where: 'Quests / Events / Markt',
              kind: 'direct',
            },
            {
              name: 'Die Option Söldner abwägen',
              source: 'base',
              effect:
                'Sie zahlt dir einmalig eine Goldprämie, aber das Spiel lost deine Fraktion aus. Sprich vorher mit deiner Allianz: Du könntest die Herrschaft in einem anderen Lager verbringen.',
              where: 'Fraktionswahl',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'vitesse',
      label: 'Schneller vorankommen, weniger zahlen',
      icon: '⏱️',
      blurb: 'Märsche, Ausbildung, Kosten.',
      accent: '#3F767C',
      objectives: [
        {
          slug: 'marche',
          label: 'Meine Märsche beschleunigen',
          intro:
            '**Warum:** Eine Armee auf dem Marsch gewinnt nichts. Kürzere Wege bedeuten mehr Kämpfe pro Tag und Verstärkung, die rechtzeitig ankommt.',
          tags: ['marche', 'vitesse'],
          levers: [
            {
              name: 'Alle deine Armeen beschleunigen',
              source: 'amelioration',
              effect:
                '„Schneller Marsch“ erhöht die Marschgeschwindigkeit all deiner Armeen. Liegen deine Ziele trotzdem weit weg, rück lieber mit der Festung näher: Du kannst sie alle zwei Tage umsiedeln.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Eine Garnison schneller verstärken',
              source: 'amelioration',
              effect:
                '„Schneller Positionswechsel“ bringt deine Verstärkung rascher in eine Garnison. Das lohnt sich, wenn du oft mit deiner Allianz verteidigst; zum Farmen bringt es dir nichts.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'entrainer',
          label: 'Truppen schneller und günstiger ausbilden',
          intro:
            '**Warum:** Jeder Kampf kostet dich Truppen, also Zeit und Ressourcen. In einem langen Krieg behauptet sich, wer seine Armeen am schnellsten wieder auffüllt.',
          tags: ['entraînement', 'troupes', 'coût', 'efficacité'],
          levers: [
            {
              name: 'Die Ausbildung verkürzen',
              source: 'amelioration',
              effect:
                '„Schnelle Rekrutierung“ senkt die Ausbildungszeit. Das hat Vorrang, wenn deine Drachen auf Truppen warten, obwohl deine Lager voll sind.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Weniger für deine Truppen zahlen',
              source: 'amelioration',
              effect:
                '„Bannermann-Feilschen“ senkt die Ausbildungskosten. Das hat Vorrang, wenn die Ausbildung mangels Ressourcen stockt.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Effizienz bringt immer weniger',
              source: 'base',
              effect:
                'Sie senkt Kosten und Dauer, aber jeder Punkt spart etwas weniger als der vorige. Vergleiche die angezeigte Zahl vor und nach einem Level, um zu wissen, wann etwas anderes dran ist.',
              where: 'Forschungen + Erbstücke',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'territoire',
      label: 'Territorium erobern',
      icon: '🗺️',
      blurb: 'Felder, Machtsitze, Farmen.',
      accent: '#8A5C3A',
      objectives: [
        {
          slug: 'prendre-point',
          label: 'Ein Feld oder einen Ort einnehmen',
          intro:
            '**Warum:** Eine Einnahme hat zwei Schritte: die Verteidiger schlagen, dann die Haltbarkeit des Ortes abtragen. Setz bei einem großen Ziel für jeden Schritt eine andere Armee ein.',
          terms: ['attrition'],
          tags: ['tuile', 'point', 'vagues', 'usure'],
          levers: [
            {
              name: 'Erst die Verteidiger, DANN die Belagerungstruppen',
              source: 'tactique',
              effect:
                'Schick deine Kampfarmeen, wenn nötig in Wellen. Die Belagerungstruppen kommen danach: Sie zermürben einen Ort dreimal so schnell, sind aber gegen alle anderen Truppen schwach.',
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Die passende Armee schicken',
              source: 'compo',
              effect:
                'Unter Level 10 ist bekannt, welche Truppe ein Feld verteidigt. Hast du mehrere gute Armeen, nimm die mit dem passenden Konter.',
              where: 'Siehe „Eine gute Armee zusammenstellen“',
              kind: 'direct',
            },
            {
              name: 'Die Arbeit aufteilen',
              source: 'tactique',
              effect:
                'Gegen ein Bauwerk zählt die Zahl der Truppen, nicht das Level der Drachen. Die Stärksten der Allianz schlagen die Verteidiger, alle anderen können Belagerungstruppen beisteuern.',
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'sieges',
          label: 'Einen Machtsitz einnehmen',
          intro:
            '**Warum:** Die Machtsitze, von Level 1 bis Level 5, bestimmen die Platzierung deiner Fraktion. Königsmund ist das wertvollste Ziel auf der Karte.',
          tags: ['siège', 'port-réal', 'faction'],
          levers: [
            {
              name: 'Deinen Schaden vorher aufbauen',
              source: 'amelioration',
              effect:
                'Zuerst musst du die verteidigenden Armeen schlagen: Der Schaden deiner Truppe hat Vorrang. „Belagerungspräzision“ beschleunigt danach die Arbeit am Bauwerk.',
              where: 'Siehe „Härter zuschlagen“',
              kind: 'direct',
            },
            {
              name: 'Gemeinsam angreifen und halten',
              source: 'tactique',
              effect:
                'Legt eine Uhrzeit fest, rückt mit euren Festungen näher und lasst die Wellen dicht aufeinander eintreffen. Plant die Garnison vor dem Sturm: Ein eroberter Machtsitz muss auch gehalten werden.',
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'farmer',
          label: 'Wissen, wo ich farmen kann',
          intro:
            '**Warum:** Nicht jedes Ziel bringt dasselbe. Geh von dem aus, was dir fehlt, und wähle dann das nächstgelegene Ziel, das es liefert.',
          tags: ['farm', 'xp', 'bêtes', 'chevaliers'],
          levers: [
            {
              name: 'Bestien und Felder für EP',
              source: 'carte',
              effect:
                'Bestien und wilde Drachen lassen deine Drachen aufsteigen; Felder bringen dazu Ressourcen. Enden deine Kämpfe im Patt, geh ein Level tiefer: Ein Patt bringt keine Beute.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Heckenritter für Runenfragmente',
              source: 'carte',
              effect:
                'Nur sie bringen diese Fragmente, mit denen du Ränge der Erbstücke bezahlst. Was du dort holst, begleitet dich also in die nächste Herrschaft.',
              where: OU.carte,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'duree',
      label: 'Auf Dauer durchhalten (Saisons)',
      icon: '🗓️',
      blurb: 'Was bleibt, wo du investierst, mit wem du spielst.',
      accent: '#5C6396',
      objectives: [
        {
          slug: 'reset',
          label: 'Den Herrschaftswechsel vorbereiten',
          intro:
            '**Warum:** Etwa alle 8 Wochen beginnt ein Teil deines Kontos von vorn. Weißt du, welcher, zahlst du nicht teuer für etwas, das bald verschwindet.',
          terms: ['etoiles'],
          tags: ['saison', 'reign', 'reset', 'permanent'],
          levers: [
            {
              name: 'Was du BEHÄLTST',
              source: 'base',
              effect:
                'Deine Drachen und Eier, ihre Sterne und Gewohnheiten, die Ränge deiner Erbstücke und deine Allianz. Was mit Gold und ungenutzten Gegenständen geschieht, weiß ein Verbündeter, der schon einen Herrschaftswechsel erlebt hat.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Was VON VORN beginnt',
              source: 'base',
              effect:
                'Das Level der Drachen, die Forschungen, die Stufen der Festung, das House Level und deine Fraktion. Fleisch und Ressourcen gehen verloren: Gib sie aus, solange sie noch nützen.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'investir',
          label: 'In kommende Herrschaften investieren',
          intro:
            '**Warum:** In jeder Herrschaft bauen alle ihre Level und Forschungen neu auf. Der bleibende Abstand zwischen zwei Konten kommt von dem, was sie in Permanentes gesteckt haben.',
          tags: ['investir', 'heirlooms', 'house level', 'priorité'],
          levers: [
            {
              name: 'Knappes in Bleibendes investieren',
              source: 'base',
              effect:
                'Steck Gold, Schlüssel und Kerne in die Sterne und Gewohnheiten weniger Drachen. Für alles, was von vorn beginnt, reicht deine eigene Produktion, vor allem gegen Ende der Herrschaft.',
              where: 'Sterne + Gewohnheiten',
              kind: 'direct',
            },
            {
              name: 'Mit den ersten Clustern anfangen',
              source: 'heirloom',
              effect:
                'Die Ränge bleiben, aber ihre Boni hängen von deinem House Level ab, das von vorn beginnt. Ein Rang in einem niedrigen Cluster wirkt also in jeder Herrschaft länger.',
              where: OU.precieuses,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'factions',
          label: 'Fraktion und Allianz wählen',
          intro:
            '**Warum:** Deine Fraktion wechselt mit der Herrschaft, deine Allianz begleitet dich. Die Spieler um dich herum entscheiden, was du erobern kannst.',
          tags: ['faction', 'alliance', 'mercenaire'],
          levers: [
            {
              name: 'MIT deiner Allianz wählen',
              source: 'base',
              effect:
                'Die Fraktion wählst du zu Beginn der Herrschaft, und das Spiel gleicht die Lager aus. Einigt euch vorher, samt zweiter Wahl, und meidet die Option Söldner, wenn ihr zusammenbleiben wollt.',
              where: OU.alliance,
              kind: 'direct',
            },
            {
              name: 'Der Bonus kommt von den Hauptstädten',
              source: 'base',
              effect:
                'Keine Fraktion gibt von sich aus einen Bonus. Jede gehaltene Hauptstadt gibt einen, der mit ihr verloren geht: Bau deine Armeen nicht auf einen Bonus, der morgen weg sein kann.',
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
      label: 'Ich werde im Kampf überrollt',
      icon: '😤',
      hook: 'Eine Niederlagenserie hat oft einen einfachen Grund. Prüfe in dieser Reihenfolge, vom Kostenlosen zum Teuersten:',
      steps: [
        {
          text: 'Überarbeite deine Aufstellung: drei Drachen, grün für dieselbe Truppe und voll besetzt, dazu ein Zentrum mit der passenden Aura.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Schau, was du angreifst. Ein zu starkes Ziel nimmst du in mehreren Wellen, oder später.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
        {
          text: 'Hol beim Level auf, zuerst im Zentrum: Seine Vorhut-Fähigkeit wirkt erst ab Level 16.',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
        {
          text: 'Verbessere vorerst nur bei diesen drei Drachen die freigeschalteten Gewohnheiten.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Richte deine Forschungen auf den Schaden der Truppe aus, die du spielst.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
      ],
      note: 'Ändere immer nur eine Sache und lies dann den Kampfbericht. So weißt du, was gewirkt hat.',
    },
    {
      slug: 'bloque',
      label: 'Ich komme nicht mehr voran…',
      icon: '🧱',
      hook: 'Wenn alles langsamer wird, hält oft eine einzige Sache den Rest auf. Finde heraus, welche:',
      steps: [
        {
          text: 'Deine Armee ist ständig unterwegs? Schalte eine weitere frei, um zwei Dinge gleichzeitig zu tun.',
          to: { cat: 'armees', obj: 'plus-d-armees' },
        },
        {
          text: 'Deine Bauten warten? Finde die fehlende Ressource und steigere ihre Produktion.',
          to: { cat: 'ressources', obj: 'produire' },
        },
        {
          text: 'Die Felder des nächsten Levels halten dir stand? Steck wieder alles in deine drei besten Drachen.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
        {
          text: 'Deine Drachen steigen nicht mehr auf? Sie sind wohl an der Obergrenze: Bring die Kampagne voran.',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
      ],
      note: 'Manche Kampagnenziele hängen von deiner Allianz oder Fraktion ab. Hakt es an einem davon, frag nach, wo deine Armeen gebraucht werden.',
    },
    {
      slug: 'rattraper',
      label: 'Zu stärkeren Spielern aufschließen',
      icon: '📈',
      hook: 'Du holst sie nicht überall zugleich ein. Aber eine gut gewählte Armee kann mithalten:',
      steps: [
        {
          text: 'Steck deine Zuchtmarken und Kerne in drei Drachen statt in fünfzehn.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Spezialisiere dich auf eine Truppe: So treibst du nur eine Schadensforschung voran statt vier.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Heb knappe Ressourcen für permanente Fortschritte auf. So schrumpft der Abstand von Herrschaft zu Herrschaft.',
          to: { cat: 'duree', obj: 'investir' },
        },
        {
          text: 'Meide bis dahin das Duell: Zermürbe große Armeen in Wellen, gemeinsam mit deiner Allianz.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
      ],
      note: 'Die nächste Herrschaft löscht ihren Vorsprung bei Level und Forschung, nicht bei den Sternen. Die ersten Tage sind deine beste Gelegenheit.',
    },
    {
      slug: 'quel-dragon',
      label: 'Welchen Drachen soll ich hochziehen?',
      icon: '',
      hook: 'Der richtige Drache ist der, der einen Platz in deiner Armee hat. Geh also von der Armee aus:',
      steps: [
        {
          text: 'Finde die Truppe, für die du drei gute grüne Drachen hast, und wähle unter ihnen dein Zentrum.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Dir fehlt einer? Wähle auf der Seite unten deine Truppe: Sie nennt dir grüne Drachen jeder Seltenheit.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Finde in deinem Trio den Drachen, der den meisten Schaden macht, und den Wert, mit dem er zuschlägt. Er kommt zuerst, zusammen mit dem Zentrum.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Gib deine Ressourcen zuerst diesem Trio. Eine zweite Armee kann schon mit den übrigen Drachen losziehen.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
      ],
      note: 'Seltenheit ist nicht alles: Ein epischer Drache mit vielen Sternen kann mehr leisten als ein frisch geschlüpfter legendärer. Vergleiche im Spiel ihre Werte und Truppen.',
    },
    {
      slug: 'obtenir',
      label: 'Wo finde ich Reliquien, Gold und Ressourcen?',
      icon: '🎁',
      hook: 'Alles hat seine Quelle, und zu allem führt ein kostenloser Weg. Geh direkt zu dem, was dir fehlt:',
      steps: [
        {
          text: 'Reliquien: Truhen, Events, die Kampagne und der Markt.',
          to: { cat: 'dragon-fort', obj: 'etoiles' },
        },
        {
          text: 'Drachen: Ihre Reliquien lassen sie schlüpfen, und das Bruthaus schenkt dir eine Öffnung pro Tag.',
          to: { cat: 'plus-dragons', obj: 'obtenir' },
        },
        {
          text: 'Gold: Hol alle deine Belohnungen ab und gib es nicht für etwas aus, das du produzieren kannst.',
          to: { cat: 'ressources', obj: 'or' },
        },
        {
          text: 'Nahrung, Holz, Stein, Eisen: Produktionsforschungen und Felder.',
          to: { cat: 'ressources', obj: 'produire' },
        },
      ],
    },
    {
      slug: 'comprendre',
      label: 'Ich verstehe das Spiel nicht',
      icon: '❓',
      hook: 'Das Spiel zeigt viele Zahlen, beruht aber auf wenigen Regeln. Lies sie in dieser Reihenfolge:',
      steps: [
        {
          text: 'Fang mit den drei Ideen an, die fast alles erklären.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Lerne, welcher Wert angreift und welcher schützt.',
          to: { cat: 'dragon-fort', obj: 'stats' },
        },
        {
          text: 'Sieh dir an, wie aus drei Drachen und einer Truppe eine Armee wird.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Merk dir, was am Ende einer Herrschaft bleibt, bevor du etwas Seltenes ausgibst.',
          to: { cat: 'duree', obj: 'reset' },
        },
        {
          text: 'Ein Wort oder eine Regel ist dir noch unklar? Such in den Antworten danach.',
          to: { href: '/savoir', label: 'Alle Fragen' },
        },
      ],
    },
    {
      slug: 'debute',
      label: 'Ich fange an',
      icon: '🆕',
      hook: 'Willkommen in Westeros. Drei kurze Texte reichen für einen guten Start:',
      steps: [
        {
          text: 'Versteh, wie man einen Kampf gewinnt und was du von Herrschaft zu Herrschaft behältst.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Kümmere dich um drei Dinge: die Kampagne, eine Armee, deine Festung.',
          to: { cat: 'debuter', obj: 'par-ou-commencer' },
        },
        {
          text: 'Lies vor deiner ersten großen Ausgabe, welche Fallen du meiden solltest.',
          to: { cat: 'debuter', obj: 'erreurs' },
        },
      ],
    },
  ],
  GLOSSARY: {
    force: {
      term: 'Die Stärke',
      what: 'Der Wert für physischen Schaden. Sie wird am Instinkt des Ziels gemessen und dient nur dem Angriff.',
    },
    instinct: {
      term: 'Der Instinkt',
      what: 'Der Wert für taktischen Schaden, gemessen an der Intelligenz des Ziels. In der Verteidigung senkt Instinkt physischen Schaden.',
    },
    intelligence: {
      term: 'Die Intelligenz',
      what: 'Der Wert für Feuerschaden, gemessen an der Initiative des Ziels. In der Verteidigung senkt Intelligenz taktischen Schaden.',
    },
    initiative: {
      term: 'Die Initiative',
      what: 'Der Wert, der in jeder Runde die Zugfolge bestimmt: Die höchste handelt zuerst. Sie senkt auch erlittenen Feuerschaden.',
    },
    affinite: {
      term: 'Die Affinität',
      what: 'Wie gut ein Drache mit einem Truppentyp zurechtkommt, beim Zusammenstellen der Armee als Farbe angezeigt. Grün erhöht seine Werte, Rot senkt sie um ebenso viel, neutral ändert nichts.',
    },
    etoiles: {
      term: 'Die Sterne (Star Rank)',
      what: 'Der permanente Rang eines Drachen, von 1 bis 10, bezahlt mit seinen eigenen Reliquien. Jeder Stern bringt Werte und Truppen, jeder zweite öffnet eine Gewohnheit.',
    },
    habitudes: {
      term: 'Die Gewohnheiten',
      what: 'Die fünf Fähigkeiten, die ein Drache neben seinem Befehl mit seinen Sternen freischaltet. Jede steigt mit Zuchtmarken und Kernen von Level 1 auf Level 5 und sinkt nie wieder.',
    },
    centre: {
      term: 'Das Zentrum',
      what: 'Der mittlere Platz zwischen den beiden Flanken, im Spiel „Vorhut“ genannt. Sein Drache legt seine Aura über die ganze Armee und aktiviert ab Level 16 seine Vorhut-Fähigkeit.',
    },
    aura: {
      term: 'Eine Aura',
      what: 'Ein Effekt, der zu Kampfbeginn einsetzt, noch vor den ersten Schlägen. Die Aura des Drachen im Zentrum wirkt auf die ganze Armee.',
    },
    attrition: {
      term: 'Die Zermürbung (Attrition)',
      what: 'Truppen, die ein Verteidiger verliert, kehren zwischen zwei Angriffen nicht zurück. Die „Wellen“ addieren sich also: Eine Niederlage kann den nächsten Sieg vorbereiten.',
    },
  },
  SOURCE_META: {
    amelioration: { label: 'Verbesserungen', icon: '🔬' },
    etoiles: { label: 'Sterne (Reliquien)', icon: '⭐' },
    habitudes: { label: 'Gewohnheiten', icon: '🧬' },
    heirloom: { label: 'Erbstücke', icon: '🏛️' },
    affinite: { label: 'Affinität', icon: '🟢' },
    niveau: { label: 'Level', icon: '📈' },
    compo: { label: 'Aufstellung', icon: '♟️' },
    carte: { label: 'Karte', icon: '🗺️' },
    boutique: { label: 'Shop', icon: '🛒' },
    tactique: { label: 'Taktik', icon: '🎯' },
    base: { label: 'Merken', icon: '📌' },
  },
};

export default guide;
