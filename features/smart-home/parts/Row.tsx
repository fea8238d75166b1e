import { PressableSurface } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { Words } from "./Words";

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
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.sm },
  pressed: { opacity: Opacity._80 },
  plate: {
    padding: Space.xs,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.iconContainedBackplate,
  },
}));
