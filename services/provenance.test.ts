import type { IncomingMessage } from 'node:http';
import { adresseDe } from './provenance';

const derriereUnRelais = (vue: string) =>
  adresseDe(
    {
      headers: { 'x-forwarded-for': vue },
      socket: { remoteAddress: '127.0.0.1' },
    } as unknown as IncomingMessage,
    1,
  );

test.each([
  ['192.0.2.1:4001', '192.0.2.1:4002', true],
  ['192.0.2.1', '::ffff:192.0.2.1', true],
  ['::ffff:192.0.2.1', '::ffff:192.0.2.2', false],
  ['2001:db8::1', '[2001:DB8:0:0:a:b:c:d]:4001', true],
  ['2001:db8:0:1::1', '2001:db8:0:2::1', false],
  ['2001::1:0:0:0:1', '2001::2:0:0:0:1', false],
  ['[x]@a.b.c.d.e.f.g.h.i.j', '[x]@a.b.c.d.e.f.g.h.i.k', false],
])('%s and %s are one caller: %s', (une, autre, meme) => {
  expect(derriereUnRelais(une) === derriereUnRelais(autre)).toBe(meme);
});
