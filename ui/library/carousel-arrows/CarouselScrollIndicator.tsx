/*
 * Draws a row of dots, one for each entry of `data`, and reports the index of a pressed dot. It
 * does not remember which one is selected: the owner has to pass the new `currentIndex` back
 * before the colours change.
 */
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { translate } from "./texts";

type CarouselScrollIndicatorProps = {
  /** `order` names the kind of what a dot leads to: "Slide". */
  data: readonly { order: string }[];
  /**
   * Counted from 0, while the spoken position counts from 1: index 1 of three slides is read as
   * "Slide 2 of 3".
   */
  currentIndex: number;
  onPress: (index: number) => void;
  testId?: string;
  /**
   * Stops the presses only; the dots look the same and still follow `currentIndex`.
   */
  indicatorPressDisabled?: boolean;
  customStyleIndicator?: StyleProp<ViewStyle>;
};

/** A dot for each page, which also leads there. */
export function CarouselScrollIndicator({
  data,
  currentIndex,
  onPress,
  testId,
  indicatorPressDisabled = false,
  customStyleIndicator,
}: CarouselScrollIndicatorProps) {
  const { ALWAYS_TRANSPARENT, BLUE, GRAY_300 } = useColors();
  return (
    <View style={[styles.row, { backgroundColor: ALWAYS_TRANSPARENT }]}>
      {data.map(({ order }, index) => {
        // Sets the colour and both accessibility marks. For the other dots `aria-current` becomes
        // undefined, which leaves the attribute out.
        const isSelected = index === currentIndex;
        return (
          <Touchable
            key={`carouselScrollIndicator_${index}`}
            testID="carouselScrollIndicator"
            accessibilityLabel={translate("carouselArrows.place", {
              item: order,
              position: index + 1,
              count: data.length,
            })}
            accessibilityState={{ selected: isSelected }}
            aria-current={isSelected || undefined}
            disabled={indicatorPressDisabled}
            hitSlop={{ top: Spacing.M, bottom: Spacing.M }}
            onPress={() => onPress(index)}
            style={customStyleIndicator}
          >
            <View
              testID={`${testId}_${index}`}
              style={[styles.dot, { backgroundColor: isSelected ? BLUE : GRAY_300 }]}
            />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The margin lies inside the pressable area, so the 8 between two dots takes presses as well.
 */
const styles = StyleSheet.create({
  row: { width: "100%", flexDirection: "row", justifyContent: "center" },
  dot: { width: Spacing.XS, height: Spacing.XS, marginHorizontal: 4, borderRadius: Spacing.XS },
});
