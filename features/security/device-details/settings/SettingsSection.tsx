/*
 * Places the name of a setting beside its SegmentedButtons or above them. The props are those of
 * SegmentedButtons, so whatever is added there passes through here.
 */
import { i18n } from "@quarvel/core/i18n";
import { useFontScale } from "@quarvel/platform/appearance";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { SegmentedButtons } from "./SegmentedButtons";

const LARGE_FROM = 1.1;

type SettingsSectionProps = ComponentProps<typeof SegmentedButtons>;

/** One kind of calls on the phone's page: its name beside the choices, or above them where words are long. */
export function SettingsSection({ label, ...buttons }: SettingsSectionProps) {
  const color = useColors("HIGH_EMPHASIS");
  const isLarge = useFontScale() >= LARGE_FROM;
  // Spanish goes into the column at any font scale. At scale 1 an "es" locale gets the column with
  // a plain label; at 1.2 every locale gets it, with a colon after the label and a wider margin
  // below.
  const isInRow = !isLarge && !i18n.locale.startsWith("es");
  return (
    <View style={isInRow ? styles.row : styles.column}>
      <TextWithStyle
        text={isLarge && label ? `${label}:` : label}
        styleName="bodyRegular"
        customStyle={{ color, marginBottom: isLarge ? Spacing.M : 0 }}
      />
      <View style={isInRow ? styles.beside : styles.below}>
        <SegmentedButtons {...buttons} label={label} />
      </View>
    </View>
  );
}

/**
 * Beside the label the buttons take the free width up to 240; below it they stretch over the full
 * width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: Spacing.S },
  column: { alignItems: "flex-start", gap: Spacing["2XS"] },
  beside: { flex: 1, maxWidth: 240 },
  below: { alignSelf: "stretch" },
});
