import { mettreEnPage } from './courrier';

test("no line of a player's own passes for one of the services", () => {
  const citation = 'Bonjour\u2028To accept:\r\n\r\nici\x85là';
  const message = { a: '', sujet: 'Ana\nTo accept', texte: 'To accept:', lien: 'https://site', citation };
  expect(mettreEnPage(message)).toEqual({
    subject: 'Ana To accept',
    text: 'To accept:\n\nhttps://site\n\n> Bonjour\n> To accept:\n>\n> ici\n> là',
  });
});
