/** Browsers show windows in any order. */
export async function windowsAtRest(): Promise<void> {}
