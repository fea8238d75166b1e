import { Modal } from "@quarvel/ui/design-system/modal";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import type { Tab } from "./tab";
import { CHECK_ICON_SIZE, checkIconTestID } from "./tabsConstants";

type TabsSheetProps = {
  isVisible: boolean;
  title: string;
  tabs: readonly Tab[];
  activeIndex?: number;
  onSelect: (tab: Tab, index: number) => void;
  onClose: () => void;
};

/** All tabs of a strip, one under the other. */
export function TabsSheet({ isVisible, title, tabs, activeIndex, onSelect, onClose }: TabsSheetProps) {
  const styles = useStyles();
  return (
    <Modal variation="bottomSheet" isVisible={isVisible} headerText={title} onCloseModal={onClose}>
      <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.rows}>
        {tabs.map((tab, index) => {
          const isActive = index === activeIndex;
          return (
            <ChoicePressable
              key={tab.id}
              kind="radio"
              isOn={isActive}
              accessibilityLabel={tab.accessibilityLabel ?? tab.label}
              onPress={() => onSelect(tab, index)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <Text text={tab.label} styleName="headingXsMedium" customStyle={styles.label} />
              {isActive && (
                <MyQuarvelIcons.Check size={CHECK_ICON_SIZE} colorKey="iconActive" testID={checkIconTestID} />
              )}
            </ChoicePressable>
          );
        })}
      </View>
    </Modal>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  rows: { paddingHorizontal: Space.lg },
  row: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.sm,
    borderBottomWidth: 1,
    borderColor: colors.uiGenericStrokeOpaque,
  },
  pressed: { opacity: Opacity._80 },
  label: { flex: 1, color: colors.textHeading },
}));
