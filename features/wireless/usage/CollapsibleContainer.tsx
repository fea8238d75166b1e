/*
 * Shows a fold row that opens a list of usage rows beneath it. Whether it is open is state of the
 * outer component, and the list is mounted only while that state is true. Each opening therefore
 * mounts the list afresh and plays its fade-in again, while closing removes it at once.
 */
import { FoldRow, HubText } from "@quarvel/features/wireless/hub-parts";
import { Spacing } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { DataIcon, PhoneIcon, TextIcon } from "./icons";
import { text } from "./texts";
import { IconType, type MoreInfoSection } from "./usage";

const ICON_ANIMATION_DURATION = 300;
const OPACITY_ANIMATION_DURATION = 200;
const OPACITY_ANIMATION_EASING = Easing.bezier(0.32, 0, 0.67, 0);

const ICONS = { [IconType.PHONE]: PhoneIcon, [IconType.TEXT]: TextIcon };

/** The line's other usage, folded away at first. */
export function CollapsibleContainer({ title, rows = [] }: MoreInfoSection) {
  const [isOpen, setIsOpen] = useState(false);
  // Stands after `useState` because hooks must run in the same order on every render, also when
  // rows arrive later. A title without rows draws nothing.
  if (rows.length === 0) return null;
  return (
    <>
      <FoldRow
        title={title}
        colorKey="BLUE"
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        animationDurationMS={ICON_ANIMATION_DURATION}
      />
      {isOpen && <Rows rows={rows} />}
    </>
  );
}

function Rows({ rows }: Required<Pick<MoreInfoSection, "rows">>) {
  const opacity = useSharedValue(0);
  // Runs once per mount: the shared value stays the same object across renders, so new `rows` in
  // an open list do not restart the fade.
  useEffect(() => {
    opacity.value = withTiming(1, { duration: OPACITY_ANIMATION_DURATION, easing: OPACITY_ANIMATION_EASING });
  }, [opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));

  return (
    <Animated.View style={[styles.rows, fade]}>
      {rows.map(({ iconType, title, value }, index) => {
        // A row without `iconType`, or with one that the table lacks, gets the data icon.
        const Icon = (iconType && ICONS[iconType]) || DataIcon;
        // `index` counts from 0, so the last of three rows reads "Option 3 of 3" in English.
        const place = `${text("lineUsage.option")} ${index + 1} ${text("lineUsage.of")} ${rows.length}`;
        // `accessible` makes the row one stop for a screen reader, which reads the label in place
        // of the separate texts. The title is also the React key, so titles must differ within a
        // list.
        return (
          <View
            key={title}
            accessible
            role="group"
            aria-label={`${title}, ${value}, ${place}`}
            style={styles.row}
          >
            <Icon />
            <View style={styles.words}>
              <HubText text={title} />
              <HubText text={value} styleName="bodyMedium" />
            </View>
          </View>
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Spacing.S, paddingBottom: Spacing.M },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  words: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: Spacing.S,
  },
});
