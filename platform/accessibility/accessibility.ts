import type { RefObject } from "react";
import { AccessibilityInfo, type HostInstance, type ViewProps } from "react-native";

export function isScreenReaderOn(): Promise<boolean> {
  return AccessibilityInfo.isScreenReaderEnabled();
}

/** Tells the present state at once, then each change. */
export function onScreenReader(listener: (isOn: boolean) => void): () => void {
  const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", listener);
  isScreenReaderOn().then(listener);
  return () => subscription.remove();
}

let ledAt = 0;

export function focusForAccessibility(ref: RefObject<unknown> | null): void {
  if (!ref?.current) return;
  ledAt = Date.now();
  AccessibilityInfo.sendAccessibilityEvent(ref.current as HostInstance, "focus");
}

/** Whether a phone's screen reader was led anywhere since that time. */
export const wasReaderLed = (since: number): boolean => ledAt >= since;

/** Lets the screen reader say a sentence. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibility(text);
}

/** For what has appeared on the page, which phones don't say by themselves. An iPhone first ends what it says of the press. */
export function announceShown(text: string): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** Has a browser say what appears in a view. Android would take the role for a name, and iPhones don't know it. */
export const spokenWhenShown: ViewProps = {};

/** Properties for a view that is drawn but not shown: neither keyboards nor screen readers get into it. */
export function outOfReach(isHidden: boolean): ViewProps {
  return { "aria-hidden": isHidden };
}
