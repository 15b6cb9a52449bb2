/** Lets a keyboard press what has the focus. A phone does that itself. */
export function presserAuClavier() {}
