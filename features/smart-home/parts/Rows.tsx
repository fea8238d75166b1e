import { CardContainer } from "@quarvel/ui/design-system/card";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Children, type ReactNode } from "react";
import { View } from "react-native";
import { Words } from "./Words";

/** One card, with a hairline between its rows. */
export function Rows({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <CardContainer>
      {Children.map(children, (row, index) => (
        <View style={[styles.place, index > 0 && styles.line]}>{row}</View>
      ))}
    </CardContainer>
  );
}

interface RowProps {
  icon: IconName;
  title: string;
  line?: string;
  onPress?: () => void;
}

export function Row({ icon, title, line, onPress }: RowProps) {
  const styles = useStyles();
  return (
    <PressableSurface onPress={onPress} style={(pressed) => [styles.row, pressed && styles.pressed]}>
      <View style={styles.plate}>
        <MyQuarvelIconByName name={icon} size={IconSize._MD} colorKey="iconContained" />
      </View>
      <Words title={title} line={line} />
      {onPress && <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />}
    </PressableSurface>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  place: { marginHorizontal: Space.md },
  line: { borderTopWidth: BorderWidth.md, borderTopColor: colors.uiContainersStroke },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.sm },
  pressed: { opacity: Opacity._80 },
  plate: {
    padding: Space.xs,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.iconContainedBackplate,
  },
}));
