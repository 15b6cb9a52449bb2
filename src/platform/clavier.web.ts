import type * as Telephone from './clavier';

/** The roles that each key presses, as on any page: Space alone ticks a box, and scrolls on from a link. */
const PRESSES: Partial<Record<string, RegExp>> = {
  Enter: /^(button|link|tab|slider)$/,
  ' ': /^(button|tab|slider|checkbox|radio|switch)$/,
};

// The libraries read these keys too, but leave out most roles and hand over an event without a place
export const presserAuClavier: typeof Telephone.presserAuClavier = () => {
  // What has taken the focus since the key went down, maybe a field, doesn't hear it
  let tenue = false;
  document.addEventListener(
    'keydown',
    (evenement) => {
      const { key, target, repeat } = evenement;
      const presses = PRESSES[key];
      if (!presses || !(target instanceof HTMLElement)) return;
      // A field has none
      const role = target.getAttribute('role');
      const presse = !!role && presses.test(role);
      if (!repeat) tenue = presse;
      // The browser presses a button itself. The libraries have to hear of it: after a long press they drop clicks
      if (target instanceof HTMLButtonElement && !repeat) return;
      if (role || tenue) evenement.stopPropagation();
      if (presse || tenue) evenement.preventDefault();
      if (presse && !repeat) target.click();
    },
    { capture: true },
  );
};
