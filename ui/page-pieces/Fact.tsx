import { useFontScale } from "@quarvel/platform/appearance";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { Words } from "./Words";

/** A label with its value beside it, or under it once the text is enlarged. Without a value it takes no room. */
export function Fact({ label, value }: { label?: string; value?: string }) {
  const styles = useStyles();
  const isSideBySide = useFontScale() <= 1;
  if (!value) return null;
  return (
    <View accessible style={isSideBySide && styles.row}>
      <Words styleName="bodyBaseMedium" text={label} />
      <Text
        styleName="bodyBaseRegular"
        text={value}
        customStyle={[styles.value, isSideBySide && styles.beside]}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", gap: Space.md },
  value: { color: colors.textBodySubtle },
  beside: { flex: 1, textAlign: "right" },
}));
