import regular from "@expo-google-fonts/geist/400Regular/Geist_400Regular.ttf";
import medium from "@expo-google-fonts/geist/500Medium/Geist_500Medium.ttf";
import bold from "@expo-google-fonts/geist/700Bold/Geist_700Bold.ttf";
import { loadAsync } from "expo-font";
import { useEffect, useState } from "react";
import { FontsFamily } from "./tokens";

const TYPEFACE = {
  [FontsFamily.SANS_REGULAR]: regular,
  [FontsFamily.SANS_MEDIUM]: medium,
  [FontsFamily.SANS_BOLD]: bold,
};

let loading: Promise<void> | undefined;

/** Makes the brand typeface known to the phone. Without it texts appear in the system's typeface. */
export function loadFonts(): Promise<void> {
  loading ??= loadAsync(TYPEFACE).catch(() => {
    loading = undefined;
  });
  return loading;
}

/** True once texts can be drawn. */
export function useFonts(): boolean {
  const [areReady, setAreReady] = useState(false);
  useEffect(() => {
    loadFonts().then(() => setAreReady(true));
  }, []);
  return areReady;
}
