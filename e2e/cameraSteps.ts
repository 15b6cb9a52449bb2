import type { Locator, Page } from '@playwright/test';

type Point = { x: number; y: number };

/** Where the world's corner is on the screen, and its scale. */
export async function camera(within: Page | Locator) {
  const { x, y, width } = await within
    .getByTestId('monde')
    .evaluate((world) => world.getBoundingClientRect().toJSON());
  return { x: x as number, y: y as number, scale: width / 2080 };
}

/** The camera, once ten frames have passed without moving it. */
export async function atRest(within: Page | Locator) {
  await within.getByTestId('monde').evaluate(async (world) => {
    for (let still = 0, last = ''; still < 10; ) {
      await new Promise(requestAnimationFrame);
      const now = JSON.stringify(world.getBoundingClientRect());
      still = now === last ? still + 1 : 0;
      last = now;
    }
  });
  return camera(within);
}

export async function fingers(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: Point[]) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map((point, id) => ({ ...point, id })),
    });
  return {
    /** Sent without a wait between them: a busy machine would turn a double tap into two single ones. */
    tap: (points: Point[], times = 1) =>
      Promise.all(
        Array.from({ length: times }, () => [send('touchStart', points), send('touchEnd', [])]).flat(),
      ),
    /** `at` gives the fingers along the way, from 0 to 1. They stay down. */
    async drag(at: (way: number) => Point[], steps = 20) {
      await send('touchStart', at(0));
      for (let step = 1; step <= steps; step++) await send('touchMove', at(step / steps));
    },
    lift: () => send('touchEnd', []),
  };
}
