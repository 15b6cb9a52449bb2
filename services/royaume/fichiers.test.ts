import { CAPITALES_REGNE } from '@/data/regnes';
import type { Demande, Services } from '../echange';
import { royaumes } from './fichiers';

const lire = async (chemin: string) => {
  const reponse = await royaumes[`GET ${chemin}`]?.({} as Demande, {} as Services);
  return JSON.parse(String(reponse?.corps));
};

test('every capital of a reign is a seat on its map, with a name', async () => {
  const noms = await lire('/carte/names.json');
  for (const regne of [1, 2, 3]) {
    const { territoires } = await lire(`/serveurs/regne${regne}.json`);
    const capitales = (territoires as { cap: boolean; siege: string }[]).filter(({ cap }) => cap);
    expect(capitales.map(({ siege }) => siege).sort()).toEqual(
      CAPITALES_REGNE[regne]?.map(({ lieu }) => lieu).sort(),
    );
    for (const { siege } of territoires)
      expect(noms[siege]).toEqual({ fr: expect.any(String), en: expect.any(String) });
  }
});

test('places of the third reign have their hit points by level', async () => {
  const { bastion, regnes } = await lire('/serveurs/pv_lieux.json');
  expect(bastion).toEqual([600000, 750000]);
  expect(regnes[3].castle).toEqual({ 1: 100000, 2: 150000, 3: 200000, 4: 250000, 5: 300000 });
});
