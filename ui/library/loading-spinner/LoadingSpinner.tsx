/*
 * Shows the loading indicator in the middle of its parent, under a label of its own in English and
 * Spanish. The outer view speaks for the whole as one progress bar, and the indicator inside is
 * hidden from screen readers, so the wait is not read twice.
 */
import { registerTexts } from "@quarvel/core/i18n";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { IconSize, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

const text = registerTexts({
  en: { loadingSpinner: { loading: "Loading content" } },
  es: { loadingSpinner: { loading: "Cargando contenido" } },
});

/** Fills its parent, or with `overlay` lies over it. Touches pass through. */
export function LoadingSpinner({ overlay = false, testID }: { overlay?: boolean; testID?: string }) {
  // With overlay the view leaves the parent's flow and covers it; without it, flex takes up the
  // height that the parent has to give.
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text("loadingSpinner.loading")}
      style={[styles.centre, overlay && StyleSheet.absoluteFill]}
    >
      <View aria-hidden>
        <LoadingIndicator
          variation="spinner"
          size={IconSize._3XL}
          appearance={useIsDarkMode() ? "BLUE_GRADIENT" : "WHITE"}
          testID={testID}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: "center", justifyContent: "center", pointerEvents: "none" },
});
