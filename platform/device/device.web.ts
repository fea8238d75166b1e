import { version } from "../package.json";

export const isAndroid: boolean = false;
export const isIos: boolean = false;
export const isWeb: boolean = true;

export function appVersion(): string {
  return version;
}

/** The browser's own version stands for the system's. */
export function osVersion(): string {
  const agent = typeof navigator === "undefined" ? "" : navigator.userAgent;
  return /(?:Chrome|Firefox|Version)\/(\d+)/.exec(agent)?.[1] ?? "1";
}

/** The app stands in a phone-wide column, however wide the screen is. */
export function isTablet(): boolean {
  return false;
}

export function deviceName(): string {
  return "Web browser";
}

export function deviceMaker(): string {
  return "";
}

export function deviceModel(): string {
  return "Web browser";
}
