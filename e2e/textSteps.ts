import type { Page } from '@playwright/test';

/** Leads there without loading the app anew. */
export const go = (page: Page, path: string) =>
  page.evaluate((to) => {
    history.pushState(null, '', to);
    dispatchEvent(new PopStateEvent('popstate', { state: null }));
  }, path);

/** Unfolds what is folded, then gives every text in front: those on the screen and those that are read aloud. */
export const texts = (page: Page) =>
  page.evaluate(async () => {
    const front = (element: Element) => !element.closest('[inert], script, style, noscript');
    for (const fold of document.querySelectorAll<HTMLElement>('[aria-expanded=false]'))
      if (front(fold)) fold.click();
    let length = 0;
    while (length !== document.body.textContent.length) {
      length = document.body.textContent.length;
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
    return [...document.body.querySelectorAll('*')]
      .filter(front)
      .flatMap((element) => [
        ...[...element.childNodes].flatMap((node) =>
          node.nodeType === Node.TEXT_NODE ? node.nodeValue : [],
        ),
        ...['aria-label', 'placeholder', 'title'].map((name) => element.getAttribute(name)),
      ]);
  });

/** The texts in front that don't show whole: clipped, broken inside a word, or running off the screen. */
export const cutTexts = (page: Page) =>
  page.evaluate(() => {
    const scrolls = (element: Element | null): boolean =>
      !!element &&
      ((/auto|scroll/.test(getComputedStyle(element).overflowX) &&
        element.scrollWidth > element.clientWidth) ||
        scrolls(element.parentElement));
    const found = new Set<string>();
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    for (let node = walker.nextNode(); node; node = walker.nextNode()) {
      const text = node.nodeValue ?? '';
      const box = node.parentElement?.closest('[dir=auto]');
      if (!box?.checkVisibility({ opacityProperty: true, visibilityProperty: true }) || !text.trim())
        continue;
      // The bar repeats on one line the title that the page shows whole
      if (box.closest('[aria-hidden=true]')) continue;
      const { overflowX, overflowY } = getComputedStyle(box);
      if (
        (overflowX !== 'visible' && box.scrollWidth > box.clientWidth + 1) ||
        (overflowY !== 'visible' && box.scrollHeight > box.clientHeight + 6)
      )
        found.add(`clipped: ${box.textContent}`);
      const { left, right } = box.getBoundingClientRect();
      if ((left < -1 || right > innerWidth + 1) && !scrolls(box.parentElement)) found.add(`outside: ${text}`);
      // The letter after a soft hyphen is measured with the hyphen, on the line above
      for (const { 0: word, index } of text.matchAll(/(?<!\u00ad)[\p{sc=Latin}\p{sc=Cyrillic}]{4,}/gu)) {
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        if (new Set([...range.getClientRects()].map(({ top }) => top)).size > 1) found.add(`broken: ${word}`);
      }
    }
    return [...found];
  });
