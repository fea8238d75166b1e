import { getStringAsync, setStringAsync } from "expo-clipboard";

export async function setClipboard(text: string): Promise<void> {
  await setStringAsync(text);
}

export function getClipboard(): Promise<string> {
  return getStringAsync();
}
