/*
 * Checks buttons, segments, switches, fields and grouped rows through their roles, names and text
 * in the DOM. Most tests keep the owner's value fixed or change it with `rerender`, which
 * separates what a control reports from what it shows. Haptic feedback is mocked for all the
 * tests, and one of them records it to check its order.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Button } from '../Button';
import { monter } from '../essai';
import { Group } from '../Group';
import { Row } from '../Row';
import { vibrer } from '../vibrer';
import { Field } from './Field';
import { Segmented } from './Segmented';
import { Toggle } from './Toggle';

jest.mock('../vibrer');

const rien = () => {};

/**
 * A row with state of its own: the count in its title falls back to 0 if React mounts it anew.
 */
function Compteur() {
  const [n, setN] = useState(0);
  return <Row titre={`compté ${n}`} onPress={() => setN(n + 1)} />;
}

test('a busy button keeps its name and its size, and takes no press', () => {
  const onPress = jest.fn();
  monter(<Button label="Sauver" occupe onPress={onPress} />);
  const bouton = screen.getByRole('button', { name: 'Sauver' });
  fireEvent.click(bouton);
  expect(onPress).not.toHaveBeenCalled();
  expect(bouton.getAttribute('aria-busy')).toBe('true');
  // the label holds the button's size, unseen
  expect(getComputedStyle(screen.getByText('Sauver').parentElement as Element).opacity).toBe('0');
});

test('the first segment can be chosen when the value is none of them, a selected one calls nothing', () => {
  const onChange = jest.fn();
  const options = [
    { value: 'a', label: 'A' },
    { value: 'b', label: 'B' },
  ];
  // "?" matches no option, so the thumb falls back to the first slot while A stays unselected and
  // must still answer a tap.
  const { rerender } = monter(<Segmented options={options} value="?" onChange={onChange} />);
  fireEvent.click(screen.getByRole('tab', { name: 'A' }));
  rerender(<Segmented options={options} value="b" onChange={onChange} />);
  fireEvent.click(screen.getByRole('tab', { name: 'B', selected: true }));
  // The whole list of calls is compared, so a call from the tap on the selected B would show up as
  // a second entry.
  expect(onChange.mock.calls).toEqual([['a']]);
});

test('a switch shows what its owner holds, and ticks once before it reports', () => {
  const suite: string[] = [];
  // Feedback and reports go into one list, since two separate mocks would not show which came
  // first.
  jest.mocked(vibrer).mockImplementation((retour) => void suite.push(`${retour}`));
  monter(<Toggle label="Alertes" value={false} onChange={(v) => suite.push(`${v}`)} />);
  fireEvent.click(screen.getByRole('switch', { name: 'Alertes' }));
  // "aucun" is the `retour` that the switch gives its `Press`; the one real tick follows, and only
  // then the new value.
  expect(suite).toEqual(['aucun', 'selection', 'true']);
  // The owner here never takes up the reported true, so the switch must stay off.
  expect(screen.getByRole('switch', { checked: false })).toBeTruthy();
});

test('a field shows its error in place of its help', () => {
  const { rerender } = monter(<Field label="Pseudo" aide="Visible par tous" />);
  expect(screen.getByLabelText('Pseudo').tagName).toBe('INPUT');
  expect(screen.getByText('Visible par tous')).toBeTruthy();
  rerender(<Field label="Pseudo" aide="Visible par tous" erreur="Trop court" />);
  // The help has to be gone, not merely joined by the error.
  expect(screen.queryByText('Visible par tous')).toBeNull();
  expect(screen.getByText('Trop court')).toBeTruthy();
});

test('a group drops the rows that are not there, and keeps the state of the others', () => {
  const groupe = (premiere: boolean) => (
    <Group>
      {premiere && <Row titre="première" />}
      <Compteur />
      {null}
      <Row titre="figée" disabled onPress={rien} />
    </Group>
  );
  const { rerender } = monter(groupe(true));
  // Raises the count to 1, so that a kept state can be told from a fresh one.
  act(() => screen.getByRole('button', { name: 'compté 0' }).click());
  rerender(groupe(false));
  expect(screen.queryByText('première')).toBeNull();
  // The count is still 1 after the row above it has gone, and the disabled row is still listed as
  // a button.
  expect(screen.getAllByRole('button').map((rangee) => rangee.textContent)).toEqual(['compté 1', 'figée']);
});
