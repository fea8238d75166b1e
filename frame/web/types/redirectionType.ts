/** The kinds of hand-off: which part of the carrier's web site takes the customer over from the app. */
export const RedirectionType = {
  CASPERY: "CASPERY",
  AEM: "AEM",
  BRENLOW: "BRENLOW",
  MFE: "MFE",
  OSKADEL: "OSKADEL",
} as const;
export type RedirectionType = keyof typeof RedirectionType;

/** Holds for a link that names no kind. */
export const defaultRedirectionType: RedirectionType = RedirectionType.CASPERY;

/** The kind of exactly that name. Server data in other letter case is raised to capitals by its reader first. */
export function redirectionTypeNamed(name: unknown): RedirectionType | undefined {
  return typeof name === "string" && Object.hasOwn(RedirectionType, name)
    ? (name as RedirectionType)
    : undefined;
}

export const WebAuthStatus = {
  UNAUTH: "UNAUTH",
  IN_PROGRESS: "IN_PROGRESS",
  SUCCESS: "SUCCESS",
} as const;
export type WebAuthStatus = keyof typeof WebAuthStatus;
