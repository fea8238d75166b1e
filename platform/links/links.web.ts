const OPENABLE = new Set(["http:", "https:", "tel:", "mailto:", "sms:"]);

function schemeOf(url: string): string | undefined {
  try {
    return new URL(url, typeof location === "undefined" ? undefined : location.href).protocol;
  } catch {
    return undefined;
  }
}

export async function canOpen(url: string): Promise<boolean> {
  return OPENABLE.has(schemeOf(url) ?? "");
}

export async function open(url: string): Promise<void> {
  if (!(await canOpen(url))) throw new Error("Nothing here can open this address");
  // Without a handle on our window the opened page cannot steer it.
  if (schemeOf(url)?.startsWith("http")) window.open(url, "_blank", "noopener");
  else window.location.assign(url);
}

/** Browsers let no page open their settings. */
export async function openAppSettings(): Promise<void> {}

/**
 * The link that led here. The carrier's site sends links into the app on as "/?link=…"; otherwise it is the address
 * that the page was opened with, the app's plain start page excepted.
 */
export async function initialUrl(): Promise<string | undefined> {
  if (typeof location === "undefined") return undefined;
  const link = new URLSearchParams(location.search).get("link");
  return link ?? (location.pathname === "/" && !location.search ? undefined : location.href);
}

/** An address typed or chosen while the app runs loads it anew. */
export function onUrl(_listener: (url: string) => void): () => void {
  return () => {};
}

/** Takes the present entry's mark away: the history behind it then leads to no page that the app has shown. */
export function forgetHistory(): void {
  if (typeof window !== "undefined") window.history.replaceState(null, "");
}

export async function sendIntent(_action: string): Promise<void> {
  throw new Error("Only Android knows intents");
}
