import { act, fireEvent, screen } from '@testing-library/react';
import { ecrireFaction, ecrireRegne, useFaction, useRegne } from '@/core/serveur';
import { monter } from '@/ui/essai';
import { FactionChoix, RegneChoix } from './choix';

function Reglages() {
  const regne = useRegne();
  return (
    <>
      <RegneChoix value={regne} onChange={ecrireRegne} />
      <FactionChoix regne={regne ?? 1} value={useFaction()} onChange={ecrireFaction} />
    </>
  );
}

const choisis = () => screen.queryAllByRole('radio', { checked: true }).map((puce) => puce.textContent);
const choisir = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));

test('the pickers follow the record, and a faction of another reign is not shown as chosen', () => {
  monter(<Reglages />);
  expect(choisis()).toEqual([]);
  choisir('Northern Westeros');
  expect(choisis()).toEqual([]);
  choisir('Reign 2');
  choisir('Northern Westeros');
  expect(choisis()).toEqual(['Reign 2', 'Northern Westeros']);
  choisir('Reign 3');
  expect(choisis()).toEqual(['Reign 3']);
  act(() => ecrireFaction('north'));
  expect(choisis()).toEqual(['Reign 3']);
  act(() => ecrireRegne(4));
  choisir('Dorne');
  expect(choisis()).toEqual(['Reign 3', 'Dorne']);
});
