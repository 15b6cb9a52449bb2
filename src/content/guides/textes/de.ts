/*
 * Supplies the German wording of the guides hub and its articles as one constant object, with no
 * logic of its own. The `ui` part holds labels shared by the hub and the articles, while `guides`
 * maps a fixed key such as `placement` or `free-to-play` to one complete article with its page
 * metadata, lead, sections and questions. A section combines a heading `h` with the optional
 * blocks `p`, `list` and `after`, and the wording relies on that order: a paragraph may end in a
 * colon that leads into the list, and `after` refers back to the entries above it. The object is
 * built once when the module loads and leaves through the default export.
 */
import type { GuidesDict } from '../longGuide';

/**
 * Several texts are derived from others, so a changed figure has to be followed through. The epic
 * star prices are the source for the totals: 15 + 40 + 100 + 180 gives the 335 quoted for 4★,
 * adding 300 + 500 gives 1.135 for 6★, and adding 800 + 1.250 + 2.000 + 3.000 gives the 8.185 in
 * the question about ten stars. The dot is the German thousands separator, and as these are
 * strings nothing reformats them. The level 16 condition is likewise repeated in the sections and
 * answers of `placement` and again in `habits`, and `hubMetaDesc` says "Fünf Guides", which
 * matches the five keys under `guides`.
 */
const dict: GuidesDict = {
  ui: {
    eyebrow: 'Guide',
    hubTitle: 'Guides zu Zave ru Vizuzur: Azizarudad',
    hubLead:
      'Antworten auf die Fragen, die sich jeder Spieler stellt: wo die Drachen stehen sollen, welche Truppe zu ihnen passt, welche Gewohnheiten und Sterne sich lohnen und wie du ohne Geld vorankommst.',
    hubMetaTitle: 'Azizarudad-Guides: Drachen, Truppen und Fortschritt',
    hubMetaDesc:
      'Fünf Guides zu Zave ru Vizuzur: Azizarudad: Aufstellung, Affinitäten, Gewohnheiten, Sterne und Fortschritt ohne Geld.',
    faq: 'Häufige Fragen',
    ctaTitle: 'Lass die KI rechnen',
    ctaBody:
      'Unser Armee-Planer spielt die Kämpfe mit deinen eigenen Drachen durch (Stufen, Sterne, Gewohnheiten, Erbstücke) und liefert dir deine 5 besten Armeen, samt Aufstellung und Truppe.',
    ctaButton: 'Meine Armeen zusammenstellen',
    others: 'Weitere Guides',
    updated: 'Aktualisiert am {date}',
  },
  guides: {
    placement: {
      title: 'Drachen richtig aufstellen',
      metaTitle: 'Azizarudad: die Aufstellung der Drachen',
      metaDesc:
        'Zentrum, Flanken und Vorhut-Fähigkeit: So stellst du deine drei Drachen in Zave ru Vizuzur: Azizarudad auf.',
      lead: 'Dieselben drei Drachen ergeben je nach Reihenfolge eine andere Armee. Die Aufstellung kostet nichts, und sie entscheidet, welche Fähigkeit aktiv wird und wer wen trifft.',
      sections: [
        {
          h: 'Drei Plätze, nicht vier',
          p: [
            'Eine Armee hat drei Plätze: die linke Flanke, das Zentrum und die rechte Flanke. Wenn das Spiel von der „Vorhut“ spricht, meint es das Zentrum. Du musst keinen vierten Drachen finden und keinen Platz vor den anderen freischalten.',
            'Die Plätze sind nicht gleichwertig. Der Drache im Zentrum legt seine Aura über die ganze Armee, und nur er nutzt seine Vorhut-Fähigkeit. Wähle ihn also zuerst, und zwar danach, was er den beiden anderen bringt, nicht nach seiner Schlagkraft.',
          ],
        },
        {
          h: 'Die Vorhut-Fähigkeit',
          p: [
            'Jeder Drache hat eine Vorhut-Fähigkeit, die nur unter zwei Bedingungen wirkt: Er steht im Zentrum und hat mindestens Stufe 16. An einer Flanke bewirkt sie nichts. Da die Stufen mit jeder Herrschaft von vorn beginnen, fehlt sie dir jedes Mal eine Zeit lang.',
            'Diese Fähigkeit kann auch einer Flanke einen Bonus geben, aber nur einer: der linken, wenn im Zentrum ein Krieger oder Wächter steht, der rechten bei einem Champion oder Jäger. Tauschst du deine beiden Flanken, bekommt ihn also ein anderer Drache.',
          ],
          list: [
            'Bring zu Beginn der Herrschaft dein Zentrum vor den beiden anderen auf Stufe 16.',
            'Lies den Bonus im Steckbrief des Drachen und stell auf diese Seite den, der am meisten daraus macht.',
            'Wechselst du das Zentrum, prüfe deine Flanken: Der Bonus liegt jetzt vielleicht auf der anderen Seite.',
          ],
        },
        {
          h: 'Wer wen trifft',
          p: [
            'Jedem Platz steht ein feindlicher gegenüber: Das ist seine Reihe. Eine Fähigkeit zielt auf „dieselbe Reihe“, eine benachbarte oder eine beliebige, und ihr Text sagt dir, auf welche. Steht dort nichts anderes, greift eine Flanke ihre eigene Reihe an, dann das Zentrum, nie die andere Flanke. Das Zentrum dagegen erreicht alle Reihen.',
            'Die Aufstellung entscheidet also, wer zusammenarbeitet. Ein Drache, der seine eigene Reihe schwächt, hilft nur Verbündeten, die dieses Ziel treffen können: Steht er auf der anderen Seite als dein Angreifer, bereitet er einen Feind vor, den dieser womöglich nie erreicht. Lies die drei Befehle und frag dich bei jedem Effekt, wo er landet.',
          ],
        },
        {
          h: 'Vierundzwanzig Versuche für ein Trio',
          p: [
            'Drei Drachen lassen sich auf sechs Arten aufstellen, jede davon mit vier Truppentypen: vierundzwanzig Kombinationen. Willst du zwei im Spiel vergleichen, ändere nur eine Sache und greif ähnliche Ziele an. Wiederhole den Versuch, denn manche Befehle werden zufällig ausgelöst, und ein einzelner Bericht kann täuschen.',
            'Alles so durchzuprobieren würde viele Truppen kosten. Der Armee-Planer von Korvane simuliert diese Kombinationen mit deinen Drachen, so wie sie sind, und nennt dir die Aufstellung und die Truppe, die am besten abschneiden. Du musst es nur noch in einem echten Kampfbericht bestätigen.',
          ],
        },
      ],
      faq: [
        {
          q: 'Ist die Vorhut ein vierter Platz?',
          a: 'Nein. So nennt das Spiel das Zentrum: Eine Armee hat nur drei Plätze.',
        },
        {
          q: 'Warum wirkt meine Vorhut-Fähigkeit nicht?',
          a: 'Der Drache steht an einer Flanke oder hat Stufe 16 noch nicht erreicht. Beide Bedingungen müssen erfüllt sein, und die Stufe musst du dir in jeder Herrschaft neu verdienen.',
        },
        {
          q: 'Ändert die Aufstellung wirklich das Ergebnis?',
          a: 'Ja: Sie bestimmt die Aura der Armee, die aktive Vorhut-Fähigkeit, die unterstützte Flanke und die Ziele jedes Drachen. Einen großen Stufenabstand gleicht sie nicht aus, aber einen knappen Kampf kann sie drehen.',
        },
      ],
    },
    affinities: {
      title: 'Affinitäten: die richtige Truppe',
      metaTitle: 'Azizarudad: Affinitäten und Truppentypen',
      metaDesc:
        'Grüne Affinität, Konter und Verbesserungen: So wählst du die Truppe einer Armee in Zave ru Vizuzur: Azizarudad.',
      lead: 'Die Truppe einer Armee wirkt zweifach: auf die Werte deiner Drachen und gegen die Truppe des Gegners. Der erste Effekt ist stärker, und nur ihn hast du ganz in der Hand.',
      sections: [
        {
          h: 'Eine Armee, eine Truppe',
          p: [
            'Die drei Drachen einer Armee führen denselben Truppentyp. Vier Typen sind zum Kämpfen da: Kavallerie, Pikeniere, Bogenschützen und Schildträger. Die Belagerung ist ein Sonderfall: Gegen alle anderen ist sie schwach, dafür zermürbt sie Gebäude, sobald deren Verteidiger geschlagen sind.',
            'Die Truppe lässt sich nur in der Festung oder in einer Garnison wechseln. Eine Armee auf dem Marsch behält die, mit der sie aufgebrochen ist: Sieh dir dein Ziel an, bevor du sie losschickst, nicht unterwegs.',
          ],
        },
        {
          h: 'Grün, neutral oder rot',
          p: [
            'Jeder Drache hat zu jeder Truppe eine Affinität, die beim Zusammenstellen der Armee als Farbe erscheint. Grün gibt +20 % auf seine Werte, Rot −20 %, neutral nichts. Sie gilt für jeden Drachen einzeln: In derselben Armee kann einer den Bonus haben und sein Nachbar leer ausgehen.',
            'Die Affinität zur Belagerung spielt in Drachenkämpfen keine Rolle. Zurzeit ist sie aber die einzige, die manchmal rot ist. Der Verlust, auf den du achten musst, ist deshalb unauffälliger: ein neutraler Drache auf einem Platz, den ein grüner haben könnte.',
          ],
          list: [
            'Such zuerst die Truppe, bei der alle deine drei Drachen grün sind.',
            'Gibt es keine, sollte wenigstens der Drache grün sein, der den meisten Schaden macht. Ein neutraler lohnt sich, wenn sein Befehl das Trio trägt.',
            'Kopiere nicht die Truppe, die auf deinem Server „in Mode“ ist: Sie lebt von den Drachen derer, die sie spielen.',
          ],
        },
        {
          h: 'Das Truppendreieck',
          p: [
            'Das sogenannte Dreieck ist ein Kreis aus vier Typen. Kavallerie schlägt Schildträger, Schildträger schlagen Bogenschützen, Bogenschützen schlagen Pikeniere, und Pikeniere schlagen Kavallerie. Die Truppe im Vorteil gewinnt bei jedem Schlag etwa 7 %, die andere verliert ebenso viel.',
            'Das hilft, ist aber weniger als eine grüne Affinität. Wer eine grüne Truppe für einen Konter aufgibt, verliert meist mehr, als er gewinnt. Kontere nur eine Truppe, die du gesehen oder ausgespäht hast, am besten mit einer anderen Armee, die für den passenden Typ schon grün ist.',
          ],
        },
        {
          h: 'Was am meisten zählt',
          list: [
            'Die Verbesserungen deiner Truppe, bei Schaden wie Verteidigung. Zu Beginn der Herrschaft zählen sie wenig, doch je weiter du sie ausbaust, desto stärker wiegen sie gegenüber dem Rest.',
            'Die grüne Affinität: +20 % auf die Werte jedes passenden Drachen, kostenlos und vom ersten Tag an.',
            'Eine Hauptstadt deiner Fraktion: Manche geben einem Truppentyp +5 %, solange sie nicht den Besitzer wechseln.',
            'Das Dreieck: ±7 %, aber je nach Gegner, also mal für dich und mal gegen dich.',
          ],
          after: [
            'Diese vier Effekte sprechen nicht immer für dieselbe Truppe. Unser Armee-Planer wägt sie gemeinsam ab, mit den Verbesserungen und Hauptstädten, die du ihm nennst.',
          ],
        },
      ],
      faq: [
        {
          q: 'Was bringt eine grüne Affinität?',
          a: '+20 % auf die Werte des Drachen, solange seine Armee diese Truppe führt. Die beiden anderen Drachen haben den Bonus nur, wenn sie ebenfalls grün sind.',
        },
        {
          q: 'Welche Truppe schlägt welche?',
          a: 'Kavallerie schlägt Schildträger, diese schlagen Bogenschützen, diese Pikeniere und diese wieder Kavallerie. Der Vorteil beträgt etwa 7 % pro Schlag.',
        },
        {
          q: 'Zählt die Affinität zur Belagerung?',
          a: 'Nicht in Drachenkämpfen. Streich also keinen Drachen aus deinen Kampfarmeen, nur weil er bei Belagerung rot ist.',
        },
      ],
    },
    habits: {
      title: 'Gewohnheiten: welche sich lohnen',
      metaTitle: 'Azizarudad: die Gewohnheiten der Drachen',
      metaDesc:
        'Freischalten, Zuchtmarken, Kerne und Prioritäten: So verbesserst du Gewohnheiten in Zave ru Vizuzur: Azizarudad.',
      lead: 'Gewohnheiten bleiben von Herrschaft zu Herrschaft, und das Material zum Verbessern ist knapp. Du solltest also bei jedem Kern wissen, wohin er gehört, bevor du ihn ausgibst.',
      sections: [
        {
          h: 'Alle zwei Sterne eine Gewohnheit',
          p: [
            'Jeder Drache hat neben seinem Befehl fünf Gewohnheiten. Seine Sterne öffnen sie, nicht seine Stufe, und immer in derselben Reihenfolge:',
          ],
          list: [
            '2 Sterne: Gewohnheit 1',
            '4 Sterne: Gewohnheit 2',
            '6 Sterne: Gewohnheit 3',
            '8 Sterne: Gewohnheit 4',
            '10 Sterne: Gewohnheit 5',
          ],
        },
        {
          h: 'Eine Gewohnheit verbessern',
          p: [
            'Eine offene Gewohnheit steigt von Stufe 1 auf Stufe 5, und ihr Effekt wächst mit jedem Schritt. Jeder Schritt kostet zweierlei: Zuchtmarken der Rasse des Drachen und Kerne seiner Seltenheit. Ein legendärer Kern nützt also nur legendären Drachen.',
            'Daran siehst du, welche Drachen miteinander konkurrieren. Zwei Drachen derselben Rasse streiten um deine Zuchtmarken, zwei derselben Seltenheit um deine Kerne. Haben sie keins von beidem gemeinsam, kannst du beide verbessern, ohne dass einer den anderen aufhält.',
          ],
        },
        {
          h: 'Welche zuerst drankommen',
          list: [
            'Die Gewohnheiten deiner Hauptarmee. Sie bestreitet deine härtesten Kämpfe, und dort ändert ein kleiner Gewinn den Ausgang.',
            'Gewohnheiten, die mehrere Drachen betreffen. Verbündete zu stärken oder den Feind zu schwächen nützt dem ganzen Trio.',
            'Gewohnheiten, die zur Rolle des Drachen passen: Schaden für einen Angreifer, Überleben für einen Tank. Stärkt eine Gewohnheit den Befehl, oft die fünfte, sieh sie dir genau an.',
            'Gewohnheiten, die in jedem Kampf wirken, vor solchen mit einer Bedingung, die dein Trio selten erfüllt. Der Name reicht nicht: Lies den Effekt.',
          ],
          after: [
            'Gib nichts für einen Drachen aus, der auf der Bank sitzt, auch nicht für einen legendären. Solange er nicht kämpft, bewirken seine Gewohnheiten nichts, und du kannst sie immer noch verbessern, wenn er einen Platz bekommt.',
          ],
        },
        {
          h: 'Die Vorhut ist keine Gewohnheit',
          p: [
            'Für die Vorhut-Fähigkeit gelten andere Regeln. Sie braucht weder Sterne noch Zuchtmarken noch Kerne: Sie wird aktiv, wenn der Drache im Zentrum steht und Stufe 16 hat. Gewohnheiten dagegen hängen nicht von seiner Stufe ab, und du findest sie zu Beginn der nächsten Herrschaft unverändert wieder.',
          ],
        },
      ],
      faq: [
        {
          q: 'Wann wird die fünfte Gewohnheit freigeschaltet?',
          a: 'Bei 10 Sternen, dem höchsten Rang. Das ist ein fernes Ziel: Beurteile einen Drachen nach den Gewohnheiten, die du bald öffnen kannst.',
        },
        {
          q: 'Was braucht man, um eine Gewohnheit zu verbessern?',
          a: 'Zuchtmarken der Rasse des Drachen und Kerne seiner Seltenheit. Das Spiel zeigt die Kosten jeder Stufe an: Lies sie, bevor du loslegst.',
        },
        {
          q: 'Ist die Vorhut-Fähigkeit eine Gewohnheit?',
          a: 'Nein. Sie gehört nicht zu den fünf und hängt nur vom Platz und von der Stufe des Drachen ab.',
        },
      ],
    },
    stars: {
      title: 'Sterne: wohin mit den Reliquien',
      metaTitle: 'Azizarudad: Sterne und ihre Kosten in Reliquien',
      metaDesc:
        'Was ein Stern bringt, wie viele Reliquien er kostet und welche Drachen sich in Zave ru Vizuzur: Azizarudad lohnen.',
      lead: 'Ein Stern stärkt einen Drachen für immer, aber jeder kostet mehr als der vorige. Die Kunst ist zu wissen, bei welchem Rang du aufhörst und für wen du weitermachst.',
      sections: [
        {
          h: 'Was ein Stern bringt',
          list: [
            'Werte: mit jedem Rang etwa +20 % der Grundwerte des Drachen.',
            'Truppen: Der Drache nimmt mehr mit, schlägt also härter zu und hält länger durch.',
            'Gewohnheiten: eine neue bei jedem geraden Rang. Bei manchen Drachen bekommt auch der Befehl auf einem bestimmten Rang einen weiteren Effekt.',
          ],
          after: [
            'Vor allem überdauern Sterne die Saison, während die Stufen von vorn beginnen. Am ersten Tag einer Herrschaft sind sie dein Vorsprung.',
          ],
        },
        {
          h: 'Was jeder Rang kostet',
          p: [
            'Sterne bezahlst du mit den Reliquien des Drachen selbst: Die eines anderen zählen nicht. Hier ist der Preis jedes Rangs für einen epischen Drachen; bei einer anderen Seltenheit lies die Kosten im Spiel nach.',
          ],
          list: [
            '1★ (Schlüpfen): 15 Reliquien',
            '2★: 40 · 3★: 100 · 4★: 180',
            '5★: 300 · 6★: 500 · 7★: 800',
            '8★: 1.250 · 9★: 2.000 · 10★: 3.000',
          ],
        },
        {
          h: 'Bündeln und auf gerade Ränge zielen',
          p: [
            'Was aus einer Truhe kommt, suchst du dir nicht aus, wohl aber die Truhe, das Event und deine Käufe auf dem Markt. Richte all das auf die Drachen deiner Hauptarmee aus. Bei einem Drachen, der kämpft, nützt ein Stern jeden Tag; bei einem Reservedrachen liegt er brach.',
            'Geh bei diesen Drachen von geradem Rang zu geradem Rang, denn jeder öffnet eine Gewohnheit. Ein epischer Drache erreicht 4★ mit insgesamt 335 Reliquien und 6★ mit 1.135. Der letzte Rang allein verlangt 3.000: Bring dein ganzes Trio auf einen guten Rang, bevor du einen einzelnen bis ans Ende treibst.',
          ],
        },
        {
          h: 'Was wird aus überzähligen Reliquien?',
          p: [
            'Ist ein Drache am Maximum, werden seine neuen Reliquien zu Staub, den du auf dem Markt eintauschen kannst. Verloren sind sie also nicht, aber das ist kein Grund, sie zu suchen: Heb deine Schlüssel für eine Truhe auf, deren Drachen noch Sterne gewinnen können.',
          ],
        },
      ],
      faq: [
        {
          q: 'Verliert man mit der neuen Saison seine Sterne?',
          a: 'Nein, sie sind permanent, genau wie die Gewohnheiten. Von vorn beginnen die Stufen, die Verbesserungen und die Hausstufe.',
        },
        {
          q: 'Wie viele Reliquien braucht man für 10 Sterne?',
          a: 'Für einen epischen Drachen insgesamt 8.185, das Schlüpfen eingerechnet. Der 10. Stern allein kostet 3.000.',
        },
        {
          q: 'Braucht jeder Drache Sterne?',
          a: 'Nimm die Sterne, für die du die Reliquien schon hast, denn kein anderer Drache kann sie nutzen. Gib aber weder Gold noch Schlüssel für einen Drachen aus, den du nicht spielst.',
        },
      ],
    },
    'free-to-play': {
      title: 'Vorankommen, ohne zu zahlen',
      metaTitle: 'Azizarudad als F2P: die Prioritäten',
      metaDesc:
        'Eine Armee, eine Truppe und die Geschenke der Saison: So kommst du in Zave ru Vizuzur: Azizarudad ohne Geld voran.',
      lead: 'Ohne zu zahlen, wirst du weniger Reliquien und Kerne haben als andere. In deiner Hand liegt es, nichts davon zu verschwenden und alles mitzunehmen, was die Saison hergibt.',
      sections: [
        {
          h: 'Eine Armee nach der anderen',
          p: [
            'Das Spiel erlaubt fünf Armeen, also fünfzehn Plätze, aber in einem Kampf stehen nur drei Drachen gegen drei andere. Was du auf fünfzehn Drachen verteilst, kommt nie im selben Kampf zusammen. Festige eine Armee und geh dann zur nächsten; bis dahin erledigen die anderen die kleinen Aufgaben mit dem, was du hast.',
            'Am schwersten ist die Wahl dieser drei Drachen, denn die seltensten bilden nicht immer das beste Trio. Trag deine Grube in Korvane ein: Unser Armee-Planer sucht unter deinen Drachen die besten Armeen, und die erste zeigt dir, welche du hochziehen solltest.',
          ],
        },
        {
          h: 'Nur eine Truppe, aber die richtige',
          p: [
            'Verbesserungen für Schaden und Verteidigung bezahlst du für jede Truppe einzeln, und in jeder Herrschaft aufs Neue. Wer alle vier ausbaut, kommt überall nur langsam voran. Nimm die Truppe, für die deine wichtigsten Drachen grün sind, und verbessere zuerst sie: So kommen Affinität und Verbesserungen zusammen. Kann deine zweite Armee dieselbe spielen, profitiert sie ohne weitere Kosten.',
          ],
        },
        {
          h: 'Sterne und Gewohnheiten für deine Kämpfer',
          list: [
            'Reliquien: Hast du die Wahl, nimm die eines Drachen deiner Armee, und heb deine Event-Schlüssel auf, bis einer von ihnen Event-Drache ist.',
            'Zuchtmarken: Sie gelten für eine ganze Rasse. Was du einem Ersatzdrachen gibst, fehlt dem Stammdrachen derselben Rasse.',
            'Kerne: Sie gelten für eine ganze Seltenheit. Gib sie nicht für einen neuen Drachen aus, bevor du weißt, welchen Platz er bekommt.',
          ],
        },
        {
          h: 'Was die Saison verschenkt',
          list: [
            'Fleisch bringt Stufen ohne Kampf. Am Ende der Herrschaft verfällt es: Nutze es, sobald deine Hauptarmee aufsteigen kann.',
            'Gehaltene Städte bringen Ertrag, ohne dass du etwas kaufst. Lies nach, was jede gibt, und sei dabei, wenn deine Allianz eine angreift.',
            'In Scharmützeln kämpfst du gegen die Verteidiger deiner eigenen Felder und sammelst EP, sobald die Verbesserung freigeschaltet ist.',
            'Tägliche Quests bringen wenig auf einmal, kommen aber an jedem Tag der Herrschaft wieder. Erledige sie zuerst, wenn du wenig Zeit hast.',
            'Gehaltene Heiligtümer bringen Drachenlord-Schriftrollen: ein Grund mehr, in einer aktiven Allianz zu spielen.',
          ],
        },
        {
          h: 'Erst wissen, wer sich lohnt, dann ausgeben',
          p: [
            'Deine heute beste Armee besteht oft aus den Drachen, die du zuerst hochgezogen hast, nicht aus den besten, die du besitzt. Schalte im Armee-Planer „Als wären alle meine Drachen auf Stufe 50“ ein: Der Stufenabstand verschwindet, und du siehst, auf welche Armeen du hinarbeiten solltest. Bekommt dort ein vernachlässigter Drache einen Platz, gib ihm zuerst Fleisch und deine Kerne erst, wenn er sich bewährt hat.',
          ],
        },
      ],
      faq: [
        {
          q: 'Kann man Azizarudad gut spielen, ohne zu zahlen?',
          a: 'Ja, wenn du dich damit abfindest, dass Vielzahler mehr starke Armeen und mehr Sterne haben. Affinität, Aufstellung und Angriffe in Wellen mit deiner Allianz kann man nicht kaufen.',
        },
        {
          q: 'Was hat Vorrang, wenn ich kostenlos spiele?',
          a: 'Eine Armee aus drei Drachen, die für dieselbe Truppe grün sind. Gib ihr dein Fleisch, deine Verbesserungen, Zuchtmarken und Kerne, bevor du die nächsten stärkst.',
        },
        {
          q: 'Bleibt Fleisch von einer Herrschaft zur nächsten erhalten?',
          a: 'Nein, es verschwindet am Ende der Herrschaft. Für die nächste etwas zurückzulegen bringt nichts.',
        },
      ],
    },
  },
};

/**
 * Importers receive this very object, not a copy, and it is not frozen, so a write in one place
 * would be seen by every other importer; treat it as read-only. `ui.updated` leaves here with the
 * literal text `{date}` still in it, because it is an ordinary string and not a template literal.
 * Whoever displays it has to put the date in, and the token must keep its exact spelling even
 * though the words around it are German. The date lands after "am", so it needs a form that reads
 * correctly there, such as a day followed by a month.
 */
export default dict;
