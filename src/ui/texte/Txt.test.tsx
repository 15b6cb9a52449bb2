import { screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { monter } from '../essai';
import { Icon } from '../Icon';
import { ICONES } from '../icones';
import { Txt } from './Txt';

test.each<[string, ComponentProps<typeof Txt>, Partial<CSSStyleDeclaration>]>([
  ['caption is faint', { v: 'caption' }, { color: 'rgb(104, 96, 80)' }],
  ['a named colour wins', { v: 'caption', c: 'blanc' }, { color: 'rgb(255, 255, 255)' }],
  ['an explicit colour wins over both', { c: 'blanc', color: '#010203' }, { color: 'rgb(1, 2, 3)' }],
  ['the line height follows the size', { size: 18 }, { fontSize: '18px', lineHeight: '26px' }],
  ['the caller has the last word', { size: 18, style: { lineHeight: 40 } }, { lineHeight: '40px' }],
])('%s', (_, props, attendu) => {
  monter(<Txt {...props}>texte</Txt>);
  const { color, fontSize, lineHeight } = screen.getByText('texte').style;
  expect({ color, fontSize, lineHeight }).toMatchObject(attendu);
});

test('every icon is drawn with sound outlines', () => {
  const { container } = monter(ICONES.map((name) => <Icon key={name} name={name} />));
  const traces = [...container.querySelectorAll('path')].map((path) => path.getAttribute('d') ?? '');
  expect(traces).toHaveLength(53);
  for (const trace of traces) expect(trace).toMatch(/^M[\d.,\s\-a-zA-Z]{8,}$/);
  for (const trace of traces) expect(trace).not.toMatch(/NaN|undefined/);
});
