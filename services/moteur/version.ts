/** The app marks results of another version as out of date: raise it when the same record gives other armies. */
export const VERSION = '4';
