import type { OptionalData } from "./types";

/** Laid over other fields, an absent one must not take the place of theirs. */
export const presentFields = (data: OptionalData): OptionalData =>
  Object.fromEntries(Object.entries(data).filter(([, value]) => value !== undefined && value !== null));
