const added = new Set<string>();

const nonEmpty = (bans: readonly string[]) => bans.filter((ban) => ban !== "");

/** Accounts that a tester adds to those of the signed-in customer; they are gone with the next start. */
export const banOverrides = {
  /** Tells whether it is a new one. */
  addBan(ban: string): boolean {
    const trimmed = ban.trim();
    if (!trimmed || added.has(trimmed)) return false;
    added.add(trimmed);
    return true;
  },
  removeBan: (ban: string): boolean => added.delete(ban.trim()),
  clear: (): void => added.clear(),
  getAddedBans: (): string[] => [...added],
  getEffectiveBans: (bans: readonly string[] = []): string[] => [...new Set([...nonEmpty(bans), ...added])],
  getSummary: (): { add: string[]; remove: string[] } => ({ add: [...added], remove: [] }),
};
