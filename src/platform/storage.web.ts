// A browser has localStorage of its own.
export {};
