let siteUrl: string | undefined;

/** Lets the stand-in serve where the phone's host is missing; it signs customers in at this site. Never in store builds. */
export function allowHostStandIn(site: string): void {
  siteUrl = site;
}

export const isStandInAllowed = () => siteUrl !== undefined;

/** A browser finds the site by itself: the app is served from it. */
export const atSite = (path: string) => `${siteUrl ?? ""}${path}`;
