/*
 * Reads a server action into one of two typed steps, putting an account in focus or opening a web
 * page, and gives undefined for anything else.
 */
import { redirectionTypeNamed } from "@quarvel/frame/web/types";

export const CTAActionTypes = { SET_ACCOUNT_IN_FOCUS: "SET_ACCOUNT_IN_FOCUS", WEB: "WEB" } as const;
export const CTAParamTypes = { BAN: "BAN", CTN: "CTN", URL: "URL", HANDOFF_TYPE: "HANDOFF_TYPE" } as const;

/** One step of a call to action, as the server sends it. Letter case means nothing in names and keys. */
export interface NavigationAction {
  action: string;
  params?: { key: string; value: string }[];
}

type NavigationStep =
  { kind: "focus"; ban: string; ctn: string } | { kind: "web"; url: string; handoffType: string | undefined };

/**
 * A focus step is returned even without parameters, with empty strings in their place, whereas a
 * web step needs a URL. The action "web" with the key "url" and the value "/support" becomes a web
 * step for "/support".
 */
export function stepOf({ action, params = [] }: NavigationAction): NavigationStep | undefined {
  const param = (name: string) => params.find(({ key }) => isSame(key, name))?.value;

  if (isSame(action, CTAActionTypes.SET_ACCOUNT_IN_FOCUS)) {
    return { kind: "focus", ban: param(CTAParamTypes.BAN) ?? "", ctn: param(CTAParamTypes.CTN) ?? "" };
  }
  const url = param(CTAParamTypes.URL);
  if (!isSame(action, CTAActionTypes.WEB) || !url) return undefined;
  return { kind: "web", url, handoffType: redirectionTypeNamed(param(CTAParamTypes.HANDOFF_TYPE)) };
}

export const opensWebPage = (action: NavigationAction) => stepOf(action)?.kind === "web";

/**
 * Only `text` is put in capitals, so `name` must already be, as the constants above are. A missing
 * text matches nothing.
 */
function isSame(text: string | undefined, name: string): boolean {
  return text?.toUpperCase() === name;
}
