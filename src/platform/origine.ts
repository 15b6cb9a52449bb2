/** Where the local services stand, seen from a phone that is joined to this computer (`adb reverse`). */
export const ORIGINE = 'http://localhost:4310';
