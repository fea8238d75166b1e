import type { RefObject } from "react";

/** Browsers do not tell whether somebody listens. */
export async function isScreenReaderOn(): Promise<boolean> {
  return false;
}

export function onScreenReader(listener: (isOn: boolean) => void): () => void {
  listener(false);
  return () => {};
}

export function focusForAccessibility(ref: RefObject<unknown> | null): void {
  const element = ref?.current;
  if (typeof document === "undefined" || !(element instanceof HTMLElement)) return;
  // On phones the screen reader moves and the keyboard stays; here whoever types would lose the field.
  if (document.activeElement?.matches("input, textarea")) return;
  // Only what can have focus takes it; outside the order of the Tab key it disturbs nobody.
  if (!element.hasAttribute("tabindex") && element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

export const wasReaderLed = (_since: number): boolean => true;

/** Long enough for every reader to take it; who walks through the page later would come upon old news. */
const SPOKEN_MS = 5000;

let speaker: HTMLElement | undefined;
let nextWord: ReturnType<typeof setTimeout> | undefined;

export function announce(text: string): void {
  if (typeof document === "undefined") return;
  if (!speaker?.isConnected) {
    speaker = document.body.appendChild(document.createElement("div"));
    speaker.setAttribute("aria-live", "polite");
    speaker.style.cssText =
      "position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%);";
  }
  // The same sentence again is a change only if it was gone in between.
  const say = (words: string) => {
    if (speaker) speaker.textContent = words;
  };
  clearTimeout(nextWord);
  say("");
  nextWord = setTimeout(() => {
    say(text);
    nextWord = setTimeout(say, SPOKEN_MS, "");
  }, 50);
}

/** What appears in a view with `spokenWhenShown` is said by the browser. */
export function announceShown(_text: string): void {}

export const spokenWhenShown = { role: "alert" } as const;

export function outOfReach(isHidden: boolean): object {
  return isHidden ? { "aria-hidden": true, inert: true } : {};
}
