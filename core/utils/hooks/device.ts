import { isFontScaleOverThreshold } from "@quarvel/core/utils/pure";
import { announceShown, focusForAccessibility } from "@quarvel/platform/accessibility";
import { type AppState, onAppState, onBack } from "@quarvel/platform/app-state";
import { fontScale, useFontScale } from "@quarvel/platform/appearance";
import { NavigationContext } from "@react-navigation/native";
import { type DependencyList, type RefObject, useContext, useEffect, useLayoutEffect, useRef } from "react";

/**
 * Calls the newest listener without subscribing anew at each render. React's own `useEffectEvent` keeps the first one
 * in components under `memo`, so it does not suit hooks that any component may call.
 */
export function useNewest<Listener>(listener: Listener): RefObject<Listener> {
  const newest = useRef(listener);
  useLayoutEffect(() => {
    newest.current = listener;
  });
  return newest;
}

export function useAppStateListener(listener: (state: AppState) => void): void {
  const newest = useNewest(listener);
  useEffect(() => onAppState((state) => newest.current(state)), [newest]);
}

/** Android's back button; a handler that answers true has used the press up. A covered screen is not asked. */
export function useBackHandler(handler: () => unknown): void {
  const newest = useNewest(handler);
  const screen = useContext(NavigationContext);
  useEffect(() => onBack(() => screen?.isFocused() !== false && newest.current() === true), [newest, screen]);
}

export const usePlatform = (name: "android" | "ios" | "web"): boolean => process.env.EXPO_OS === name;

export function useIsFontFactorOverThreshold(threshold?: number): { isFontFactorOverThreshold: boolean } {
  return { isFontFactorOverThreshold: isFontScaleOverThreshold(useFontScale(), threshold) };
}

export const setAccessibilityFocus = (ref: RefObject<unknown> | null): void => focusForAccessibility(ref);

/** Moves the screen reader to a view soon after it appears, and again when `customDeps` change. */
export function useAccessibilityFocus<View = unknown>(
  delay = 500,
  { customRef, customDeps = [] }: { customRef?: RefObject<View | null>; customDeps?: DependencyList } = {},
): RefObject<View | null> {
  const ownRef = useRef<View>(null);
  const ref = customRef ?? ownRef;
  useEffect(() => {
    const timer = setTimeout(() => focusForAccessibility(ref), delay);
    return () => clearTimeout(timer);
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when the focus moves again
  }, customDeps);
  return ref;
}

/**
 * For what a log or a notice tells: browsers say it by its role, phones are given the words, anew when they change or
 * are said on another occasion.
 */
export function useReadAloud(words: string | undefined, occasion?: string): void {
  const screen = useNewest(useContext(NavigationContext));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same words are said again on another occasion
  useEffect(() => {
    // Covered pages are still drawn: one notice may appear on several of them.
    if (words && screen.current?.isFocused() !== false) announceShown(words);
  }, [words, occasion, screen]);
}

/** How far text that grows with the font scale outgrows an icon beside its first line, halved: the icon's inset. */
const inset = (textHeight: number, iconSize: number) => Math.max(0, (textHeight - iconSize) / 2);

/** Centres an icon on the first line of a text with this line height. */
export function useIconPaddingTop(lineHeight: number, iconSize: number, maxFontScale = 2): number {
  return inset(lineHeight * Math.min(useFontScale(), maxFontScale), iconSize);
}

/** The space above an icon that keeps a distance to a text's first line, worked out for the present font scale. */
export const getIconTopPadding = (spacing: number, iconSize: number): number =>
  spacing + inset(iconSize * fontScale(), iconSize);
