/** The overhauled dashboard is the only one left: the lock's status is always fetched for it. */
export const isMsdbOverhaulEnabled = (): boolean => true;
