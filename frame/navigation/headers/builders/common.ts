/** Removes the line under the header. */
export const FLAT = { shadowColor: "transparent" } as const;
