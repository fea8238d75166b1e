import { loadAsync } from "expo-font";
import { useEffect, useState } from "react";
import { TYPEFACE } from "./typeface";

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
