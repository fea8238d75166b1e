import { Linking } from "react-native";

/** Whether an installed app can open the address. */
export async function canOpen(url: string): Promise<boolean> {
  // Rejects for schemes that the app did not declare.
  return Linking.canOpenURL(url).catch(() => false);
}

/** Opens the address outside the app; rejects when nothing can. */
export async function open(url: string): Promise<void> {
  await Linking.openURL(url);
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
