import type { TextesLegaux } from '../document';

const LEGAL_EN: TextesLegaux = {
  shell: {
    eyebrow: 'Legal information',
    updated: 'Last updated: {date}',
    seeAlso: 'See also:',
    mentions: 'Legal notice',
    confidentialite: 'Privacy',
    cgu: 'Terms of use',
    notice:
      'This translation is provided for information only. In case of any discrepancy, the French version prevails.',
    absent: 'not provided',
  },
  cgu: {
    metaTitle: 'Terms of use',
    metaDescription:
      'The terms of use of Korvane, an unofficial companion tool for Zave ru Vizuzur: Azizarudad.',
    title: 'Terms of use',
    updated: 'June 2026',
    sections: [
      {
        h: '1. Purpose',
        b: [
          'These terms govern the use of the **Korvane** site and app, an unofficial tool that helps players of "Zave ru Vizuzur: Azizarudad". By using them, you accept these terms.',
        ],
      },
      {
        h: '2. Account',
        b: [
          "Some features need an account, with an email address and a nickname. You keep your sign-in details to yourself and are responsible for what is done from your account. You give accurate information and don't pose as anyone else.",
        ],
      },
      {
        h: '3. Forum and posted content',
        b: [
          "The forum lets you publish messages, answers and votes; you can also comment on a server's page and share plans. You are responsible for what you publish, and you keep it respectful. In particular, hate speech, harassment, spam, illegal content, unsolicited advertising and disclosing other people's personal data are forbidden.",
          'Content that breaks these rules may be moderated, hidden or deleted, and an account suspended in case of abuse, without notice.',
        ],
      },
      {
        h: '4. Intellectual property',
        b: [
          'Korvane is an unofficial tool. The game and everything that goes with it belong to their rights holders (Zadura Games, Vuzo). The site, the app, their own texts, their recommendation engine and their design belong to their publisher, {editeur}, and may not be reproduced without its permission.',
        ],
      },
      {
        h: '5. Liability',
        b: [
          'Our recommendations are estimates meant to help you: they guarantee no result in the game. The service is provided "as is". The publisher, {editeur}, is not liable for the consequences of using the tool, or of its being temporarily unavailable.',
        ],
      },
      {
        h: '6. Personal data',
        b: ['What we do with your data is described in the [privacy policy](/confidentialite).'],
      },
      {
        h: '7. Changes and governing law',
        b: [
          'These terms may be updated; the version in force is the one on this page. They are governed by French law.',
        ],
      },
    ],
  },
  confidentialite: {
    metaTitle: 'Privacy policy',
    metaDescription: 'What data Korvane collects, why, and how to exercise your rights.',
    title: 'Privacy policy',
    updated: 'June 2026',
    sections: [
      {
        h: 'Data controller',
        b: [
          'The personal data collected on the Korvane site and in the app is processed by their publisher, **{editeur}** (see the [legal notice](/mentions-legales)). Contact: {email}.',
        ],
      },
      {
        h: 'Data we collect',
        b: [
          [
            '**Account**: your email address, your nickname and your password, which the authentication service keeps hashed, never in plain text. If you sign in with Google or Discord, what they pass on from your profile. And, where it applies, how you heard of us, your Discord ID once linked, and whether you want our announcements.',
            '**Game progress**: what you choose to enter (dragons, levels, stars, heirlooms, research, commanders, server, faction, armies) and the results of your compositions. This data is sent to our service to be computed, even without an account when you have an army rated. With an account, it keeps your last composition request, your latest results and your last showcase. The result of each computation may also stay there for an hour.',
            "**Forum and exchanges**: your questions and answers, which anyone can read with your nickname, and your votes, of which only the total is public; your comments and plans, signed with your nickname; your reports, the codes you suggest (not linked to your account), your contact messages, your applications, your role as an ambassador and a faction's access form. In an alliance: your membership, your role, your answers to the bot with your Discord name and ID, and what its leaders record about members (nickname, Discord ID, language, hours, position, power, attendance, grade, private notes), including those who have no account.",
            "**Technical data**: your IP address and sign-ins, for security (abuse prevention, rate limiting, anti-robot checks). Under a hash of your IP address, and for up to an hour, we count wrong faction codes, requests to join a faction, failed password resets and, without an account, army ratings and contact messages. If you allow notifications, your phone's token with your language and choices, even without an account. Lastly, usage events (the action and its details, the screen, and your account when you are signed in), which no setting turns off.",
          ],
        ],
      },
      {
        h: 'Why (purposes and legal basis)',
        b: [
          [
            'Creating and managing your account, saving your progress, and sending the notifications and emails you ask for — *performance of the contract*.',
            'Providing army recommendations, the forum and the alliance tools — *performance of the contract*.',
            'Securing the service, preventing abuse and measuring its use — *legitimate interest*.',
            'Answering your contact messages and applications — *legitimate interest*.',
          ],
        ],
      },
      {
        h: 'Service providers (processors)',
        b: [
          'We use providers who process some data on our behalf:',
          [
            '**Supabase** — accounts, authentication and database, hosted in the EU (Paris region).',
            "**The site's host** ({hebergeur}) — hosting of the site and of the computing service.",
            '**Cloudflare** — anti-robot protection (Turnstile).',
            '**Google** — sending service emails (account confirmation, contact).',
          ],
          'Push notifications pass through Expo and Google, and whatever is published to Discord or sent by the bot goes to Discord. Some of these parties may process data outside the EU, with appropriate safeguards (standard contractual clauses).',
        ],
      },
      {
        h: 'Retention period',
        b: [
          'Your account and progress are kept for as long as the account is active. You can write to us at any time to have them deleted: they are then erased within a reasonable time, except for what the law requires us to keep. Your votes, comments, answers and questions go with the account, as do the answers to those questions. Some things stay in place, detached from your account: plans, server maps, alliances you registered, and the member sheets, attendance and answers to the bot that an alliance keeps, where your nickname and Discord ID may appear. Tell us if you want those erased too.',
        ],
      },
      {
        h: 'Your rights (GDPR)',
        b: [
          'You have the right to access, rectify and erase your data, to restrict or object to its processing, and to data portability. To exercise it, write to {email}.',
          'You can also lodge a complaint with the CNIL, the French data-protection authority ([cnil.fr](https://www.cnil.fr)).',
        ],
      },
      {
        h: 'Cookies',
        b: [
          "We keep on your device only what is **strictly necessary** for the service to work. Your session, preferences and input are in your device's or browser's own storage; the app's only cookie remembers your language for the site's pages. None of this is used for advertising tracking or needs prior consent, and no third-party audience-measurement cookie is set to date.",
        ],
      },
    ],
  },
  mentions: {
    metaTitle: 'Legal notice',
    metaDescription: 'The legal notice of the Korvane site.',
    title: 'Legal notice',
    updated: 'June 2026',
    sections: [
      {
        h: 'Site publisher',
        b: [
          'The **Korvane** site and app ({site}) are published by **{editeur}**.',
          [
            'Legal form: sole proprietorship (auto-entrepreneur)',
            'Location: {lieu}',
            'Publication director: {directeur}',
            'SIRET: {siret}',
            'VAT not applicable, article 293 B of the French general tax code (CGI)',
            'Contact: {email}',
          ],
        ],
      },
      {
        h: 'Hosting',
        b: [
          'Host: **{hebergeur}** — address: {adresse}{lien}.',
          'Account and progress data is stored by **Supabase**, in a database hosted in the European Union, Paris region (eu-west-3).',
        ],
      },
      {
        h: 'Intellectual property — unofficial tool',
        b: [
          "Korvane is an **unofficial tool**, with no connection to the game's publishers. The game's name, visuals and trademarks belong to their respective holders, notably Zadura Games and Vuzo. Information about the game is given for guidance, to help players.",
          'The structure of the site and the app, their own texts, their recommendation engine and their design are the property of their publisher, {editeur}. Any unauthorized reproduction is forbidden.',
        ],
      },
      {
        h: 'Reporting',
        b: ['For a question, a complaint or a request to remove content, write to {email}.'],
      },
    ],
  },
};

export default LEGAL_EN;
