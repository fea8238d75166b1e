/*
 * Copies the text with expo-clipboard, and drops the boolean that it answers.
 */
import { setStringAsync } from "expo-clipboard";

export async function setClipboard(text: string): Promise<void> {
  await setStringAsync(text);
}
