/**
 * Holds message priorities and content types as plain strings; they have no order, so "high" >
 * "low" is false.
 */
export const MessagePriority = { LOW: "low", NORMAL: "normal", HIGH: "high" } as const;
export type MessagePriority = (typeof MessagePriority)[keyof typeof MessagePriority];

export const ContentType = {
  MESSAGE: "message",
  OFFER: "offer",
  RECOMMENDATION: "recommendation",
  TRANSCRIPT: "transcript",
} as const;
export type ContentType = (typeof ContentType)[keyof typeof ContentType];
