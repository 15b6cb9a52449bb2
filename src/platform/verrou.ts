/** Runs an operation while no other window runs one of that name. A phone has one window. */
export const verrouiller = <T>(_nom: string, operation: () => Promise<T>): Promise<T> => operation();
