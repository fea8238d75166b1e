/*
 * Renders a row of icon, title and chevron that can be pressed when it has a handler and is
 * disabled otherwise. The icon is looked up from its type and asked for in the theme's blue, which
 * the chevron shares.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { ChevronRightSvg } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { type ButtonIconType, getButtonIcon } from "./buttonIcons";

export type ButtonWithIconAndChevronProps = {
  title?: string;
  /**
   * The intersection with {} lets any string through while editors still suggest the known icon
   * names.
   */
  iconType?: ButtonIconType | (string & {});
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

/**
 * Without a title the name falls back to "testID"; an empty title is passed on as it is.
 */
export const getButtonTitleTestId = (name = "testID", component = "Button") =>
  getGeneratedTestID(name, component);

export function ButtonWithIconAndChevron({
  title,
  iconType,
  onPress,
  accessibilityLabel = title,
  testID,
}: ButtonWithIconAndChevronProps) {
  const { BLUE, HIGH_EMPHASIS } = useColors();
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      disabled={!onPress}
      onPress={() => onPress?.()}
      style={styles.row}
    >
      <View>{getButtonIcon(iconType, BLUE)}</View>
      <TextWithStyle
        text={title}
        styleName="bodyMedium"
        testID={getButtonTitleTestId(title)}
        customStyle={[styles.title, { color: HIGH_EMPHASIS }]}
      />
      <View>
        <ChevronRightSvg size={16} color={BLUE} />
      </View>
    </Touchable>
  );
}

/**
 * The title takes the free width, which pushes the chevron to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S, paddingVertical: Spacing.M },
  title: { flex: 1 },
});
