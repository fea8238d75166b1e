import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { View } from "react-native";

interface RowProps {
  picture?: ReactNode;
  title: string;
  subtitle?: string;
  /** A badge or a spinner: beside the title, and under it when text is large. */
  mark?: ReactNode;
  onPress?: () => void;
  testID?: string;
}

export function Row({ picture, title, subtitle, mark, onPress, testID }: RowProps) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  return (
    <PressableSurface
      testID={testID}
      onPress={onPress}
      style={(pressed) => [styles.row, pressed && styles.pressed]}
    >
      {picture}
      <View style={styles.words}>
        <Text styleName="bodyBaseRegular" text={title} numberOfLines={3} customStyle={styles.title} />
        {!!subtitle && <Text styleName="bodySmRegular" text={subtitle} customStyle={styles.subtitle} />}
        {isTextLarge && mark}
      </View>
      {!isTextLarge && mark && <View>{mark}</View>}
      {onPress && <MyQuarvelIcons.ChevronRight size={IconSize._SM} colorKey="iconLink" />}
    </PressableSurface>
  );
}

/** The tinted square that a row's picture stands on. */
export function Plate({ iconName, children }: { iconName?: IconName; children?: ReactNode }) {
  return (
    <View style={useStyles().plate}>
      {children ?? <MyQuarvelIconByName name={iconName} size={IconSize._MD} colorKey="iconContained" />}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.sm,
    minHeight: Space._3Xl,
  },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, alignItems: "flex-start", gap: Space._3Xs },
  title: { color: colors.textHeading },
  subtitle: { color: colors.textBodySubtle },
  plate: {
    width: Space._3Xl,
    height: Space._3Xl,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius._12,
    backgroundColor: colors.iconContainedBackplate,
  },
}));
