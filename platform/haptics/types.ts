/**
 * Names the kinds of touch feedback; phones and browsers each map them in a `Record`, so a new
 * kind compiles only once both have it.
 */
export type HapticKind = "impactMedium" | "impactHeavy" | "notificationSuccess";
