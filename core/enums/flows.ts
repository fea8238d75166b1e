/**
 * Flow codes as constants, with a union type of the same name.
 */
export const FlowType = { AL: "AL", UP: "UP", NEW: "NEW" } as const;
export type FlowType = (typeof FlowType)[keyof typeof FlowType];
