import type * as Telephone from './souris';

/** A mouse that has gone less far is clicking. */
const SEUIL = 6;

function bandeSous(cible: EventTarget | null): HTMLElement | null {
  if (!(cible instanceof Element) || cible.closest('input, textarea')) return null;
  for (let element: Element | null = cible; element; element = element.parentElement)
    if (
      element instanceof HTMLElement &&
      element.scrollWidth > element.clientWidth &&
      /auto|scroll/.test(getComputedStyle(element).overflowX)
    )
      return element;
  return null;
}

function avaler(evenement: Event) {
  evenement.preventDefault();
  evenement.stopPropagation();
}

function suivre(bande: HTMLElement, origine: number) {
  const depart = bande.scrollLeft;
  const fin = new AbortController();
  const options = { capture: true, signal: fin.signal };
  let tiree = false;

  function tirer({ clientX }: PointerEvent) {
    tiree ||= Math.abs(clientX - origine) > SEUIL;
    if (!tiree) return;
    // A strip that rests on its cards would jump back at each step
    bande.style.scrollSnapType = 'none';
    bande.scrollLeft = depart + origine - clientX;
    getSelection()?.removeAllRanges();
  }

  function lacher() {
    if (tiree) {
      bande.style.scrollSnapType = '';
      // The chip has come along under the pointer, and would be clicked
      document.addEventListener('click', avaler, options);
    }
    setTimeout(() => fin.abort());
  }

  document.addEventListener('pointermove', tirer, options);
  document.addEventListener('pointerup', lacher, options);
  document.addEventListener('pointercancel', lacher, options);
  // A picture's own drag would take the mouse away
  document.addEventListener('dragstart', avaler, options);
}

// The strips show no scroll bar, and a wheel turns only one way
export const tirerLesBandes: typeof Telephone.tirerLesBandes = () =>
  document.addEventListener(
    'pointerdown',
    ({ pointerType, button, target, clientX }) => {
      const bande = pointerType === 'mouse' && button === 0 && bandeSous(target);
      if (bande) suivre(bande, clientX);
    },
    { capture: true },
  );
