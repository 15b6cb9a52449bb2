import { creerMarque } from './marque';

test('the same content keeps its mark until it has arrived', () => {
  const marque = creerMarque();
  const commentaire = { texte: 'merci' };
  const envoi = marque.pour(commentaire);
  expect(marque.pour({ ...commentaire })).toBe(envoi);
  marque.oublier();
  expect(marque.pour(commentaire)).not.toBe(envoi);
});
