import Constants from "expo-constants";
import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from "expo-web-browser";
import { Linking, Platform } from "react-native";

/** Whether an installed app can open the address. */
export async function canOpen(url: string): Promise<boolean> {
  // Rejects for schemes that the app did not declare.
  return Linking.canOpenURL(url).catch(() => false);
}

/** Opens the address outside the app; rejects when nothing can. */
export async function open(url: string): Promise<void> {
  if (comesBack(url) && (await openInBrowser(url).catch(() => false))) return;
  await Linking.openURL(url);
}

/** Android hands the site's links to this app, also those that it has just sent away. */
function comesBack(url: string): boolean {
  const host = /^https?:\/\/([^/?#]+)/i.exec(url)?.[1]?.toLowerCase();
  const filters = Constants.expoConfig?.android?.intentFilters ?? [];
  return (
    Platform.OS === "android" && filters.some(({ data = [] }) => [data].flat().some((to) => to.host === host))
  );
}

/** False on a phone without a browser that can be named. */
async function openInBrowser(url: string): Promise<boolean> {
  const { defaultBrowserPackage, preferredBrowserPackage } = await getCustomTabsSupportingBrowsersAsync();
  const browserPackage = defaultBrowserPackage ?? preferredBrowserPackage;
  if (browserPackage) await openBrowserAsync(url, { browserPackage });
  return Boolean(browserPackage);
}

export async function openAppSettings(): Promise<void> {
  await Linking.openSettings();
}

/** The address that started the app. */
export async function initialUrl(): Promise<string | undefined> {
  return (await Linking.getInitialURL()) ?? undefined;
}

export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Phones keep no history of their own beside the app's. */
export function forgetHistory(): void {}

/** Android only: such as "android.settings.SETTINGS"; rejects elsewhere. */
export async function sendIntent(action: string): Promise<void> {
  await Linking.sendIntent(action);
}
