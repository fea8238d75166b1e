/*
 * Puts rows into one card. Each child needs a key of its own, because the `View` around it takes
 * that key over.
 */
import { CardContainer } from "@quarvel/ui/design-system/card";
import { BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactElement } from "react";
import { View } from "react-native";

/** One card, with a hairline between its rows. */
export function RowsCard({ children }: { children: ReactElement[] }) {
  const styles = useStyles();
  return (
    <CardContainer>
      {children.map((row, index) => (
        <View key={row.key} style={[styles.row, index > 0 && styles.line]}>
          {row}
        </View>
      ))}
    </CardContainer>
  );
}

/**
 * The line is a top border that the first row goes without, so three rows get two lines.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { marginHorizontal: Space.md, paddingVertical: Space.md },
  line: { borderTopWidth: BorderWidth.md, borderTopColor: colors.uiContainersStroke },
}));
