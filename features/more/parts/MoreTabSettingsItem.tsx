import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { linkClick } from "../links";
import type { MoreItem } from "../moreData";
import { MoreTabImages } from "./MoreTabImages";

interface MoreTabSettingsItemProps extends MoreItem {
  /** The first row of a list has no line above it. */
  isFirst?: boolean;
  /** Stands in the icon's place. */
  graphic?: ReactNode;
  testID: string;
  titleTestID?: string;
}

export function MoreTabSettingsItem({
  isFirst,
  graphic,
  testID,
  titleTestID,
  ...item
}: MoreTabSettingsItemProps) {
  const styles = useStyles();
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      onPress={() => linkClick(item)}
      style={({ pressed }) => [styles.row, !isFirst && styles.divided, pressed && styles.pressed]}
    >
      {graphic ?? <MoreTabImages icon={item.icon} />}
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={item.title} testID={titleTestID} customStyle={styles.title} />
        {!!item.description && (
          <Text styleName="bodySmRegular" text={item.description} customStyle={styles.description} />
        )}
      </View>
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
    </Pressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.md },
  divided: { borderTopWidth: BorderWidth.md, borderTopColor: colors.uiContainersStroke },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  description: { color: colors.textBodySubtle },
}));
