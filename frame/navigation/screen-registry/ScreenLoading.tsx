import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet } from "react-native";
import { text } from "./texts";

/** Most screens are there sooner: a spinner would only flash. */
const PATIENCE_MS = 400;

/** Stands for a screen whose code is still on its way. */
export function ScreenLoading() {
  const { iconLink } = useColors();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isSlow) return null;
  return (
    <ActivityIndicator
      size="large"
      color={iconLink}
      accessibilityLabel={text("screenLoad.loading")}
      style={styles.place}
    />
  );
}

const styles = StyleSheet.create({ place: { flex: 1, padding: Space.lg } });
