/** Whether this window only brings a provider's answer back to the app. A phone has one window. */
export const estRetour = () => false;
