import type { AlertContent } from "./types";

/** Browsers name the buttons of their dialogs themselves. */
export async function showAlert({ title, message, action }: AlertContent): Promise<boolean> {
  const text = [title, message].filter(Boolean).join("\n\n");
  if (action) return window.confirm(text);
  window.alert(text);
  return false;
}
