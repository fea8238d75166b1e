/*
 * Makes one edge of a carousel pressable; the side decides both the spoken label and the
 * alignment, while turning the page is left to `onTap`.
 */
import { Pressable, type StyleProp, type ViewStyle } from "react-native";
import { translate } from "./texts";

type TappingZoneProps = {
  position?: "left" | "right";
  /**
   * Applied after the alignment, so an `alignSelf` given here wins; the strip sets no size of its
   * own.
   */
  zoneStyle?: StyleProp<ViewStyle>;
  onTap: () => void;
  testID?: string;
};

/** An invisible strip at one edge; a tap turns the page. */
export function TappingZone({ position, zoneStyle, onTap, testID }: TappingZoneProps) {
  // Without a position the strip counts as the right one and is announced as the next page.
  const isLeft = position === "left";
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={translate(isLeft ? "carousel.previous" : "carousel.next")}
      onPress={onTap}
      style={[{ alignSelf: isLeft ? "flex-start" : "flex-end" }, zoneStyle]}
    />
  );
}
