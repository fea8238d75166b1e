import { appConfig, prodUrl } from "@quarvel/core/config";

const isAbsolute = (url: string) => url.startsWith("http");

/** Joins a relative path to the base with exactly one "/". */
export function generateFullUrl(path: string, base = ""): string {
  if (isAbsolute(path) || !base) return path;
  return `${base.replace(/\/$/, "")}/${path.replace(/^\//, "")}`;
}

/** Where a picture of the back end lies; an address that is whole or missing comes back as it is. */
export function getImageUrl<Url extends string | undefined>(url: Url): Url {
  return (url ? generateFullUrl(url, appConfig.brenlowBaseUrl) : url) as Url;
}

export function addBrenlowBaseUrl(path: string | undefined): string {
  if (!path) return "";
  return /^https?:\/\//.test(path) ? path : `${appConfig.brenlowBaseUrl}${path}`;
}

/** Device pictures come from the production site whatever the environment. */
export function getDeviceIconUrl(path: string | undefined): string | undefined {
  if (!path) return undefined;
  return isAbsolute(path) ? path : `${prodUrl}${path}`;
}

export function isValidUrl(text: string): boolean {
  try {
    return Boolean(new URL(text));
  } catch {
    return false;
  }
}

/** What an image can be drawn from: an address, several, a record with a `uri`, or a packaged picture's number. */
export function isValidImageSource(source: unknown): boolean {
  if (typeof source === "string" || Array.isArray(source)) return source.length > 0;
  if (typeof source === "object" && source !== null) return "uri" in source && Boolean(source.uri);
  return typeof source === "number";
}
