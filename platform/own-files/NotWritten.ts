/** Mostly the device has no room left. */
export class NotWritten extends Error {}
