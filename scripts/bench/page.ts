import type { Page } from '@playwright/test';

/** What every measure opens: a phone's screen, in French. */
export const PHONE = { viewport: { width: 412, height: 860 }, locale: 'fr-FR' };

/** Starts counting a page's costs, in its thread's own time: what else the machine does isn't counted. */
export async function watch(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  /** The script time so far, in milliseconds. */
  const script = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? Number.NaN) * 1000;
  };
  return { devtools, script };
}
