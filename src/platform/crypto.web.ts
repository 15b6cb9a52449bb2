// A browser has crypto of its own.
export {};
