/**
 * Names the two outage screens once, as literal types, for registering them and navigating to
 * them.
 */
export const OutageScreens = { OUTAGE_DETAILS: "OutageDetails", OUTAGE_MAP: "OutageMap" } as const;
