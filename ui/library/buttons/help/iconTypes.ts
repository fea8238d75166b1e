/** The ways in which a confirmation screen offers further help. */
export const IconTypes = { CHAT: "Chat", STORE: "Store", CALL: "Call" } as const;

export type IconTypes = (typeof IconTypes)[keyof typeof IconTypes];
