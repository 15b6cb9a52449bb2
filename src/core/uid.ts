/** Tells apart what one player makes. No secret: it can be guessed. */
export const uid = () => Math.random().toString(36).slice(2) + Date.now().toString(36);
