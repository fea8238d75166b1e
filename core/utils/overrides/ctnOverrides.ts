let current: string | undefined;

function setCtn(ctn: string): boolean {
  const trimmed = ctn.trim();
  if (!trimmed || trimmed === current) return false;
  current = trimmed;
  return true;
}

/** The line that a tester puts in the place of the customer's; gone with the next start. */
export const ctnOverrides = {
  /** Tells whether it differs from the one before. */
  addCtn: setCtn,
  setPrimaryCtn: setCtn,
  removeCtn(ctn: string): boolean {
    const trimmed = ctn.trim();
    if (!trimmed || trimmed !== current) return false;
    current = undefined;
    return true;
  },
  clear(): void {
    current = undefined;
  },
  getCtns: (): string[] => (current ? [current] : []),
  getPrimaryCtn: (): string | undefined => current,
};
