/*
 * Draws an image in the middle of a pressable circle. The circle carries the label and the test
 * id, and the image derives its own id from that.
 */
import { Touchable } from "@quarvel/ui/library/touchable";
import { useColors } from "@quarvel/ui/theme";
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet } from "react-native";

type StoreButtonIconProps = {
  imageSrc: ImageSourcePropType;
  /**
   * Applied after the grey tint, so a tintColor in here replaces the grey.
   */
  imageSize?: StyleProp<ImageStyle>;
  imageAltText?: string;
  onPress?: () => void;
  /**
   * With "store" the circle is found as "store" and the image as "store-img".
   */
  testID?: string;
};

/** A picture on a grey circle. */
export function StoreButtonIcon({
  imageSrc,
  imageSize,
  imageAltText,
  onPress,
  testID,
}: StoreButtonIconProps) {
  const { GRAY_300, GRAY_600 } = useColors();
  return (
    <Touchable
      accessibilityLabel={imageAltText}
      testID={testID}
      onPress={() => onPress?.()}
      style={[styles.circle, { backgroundColor: GRAY_300 }]}
    >
      <Image
        source={imageSrc}
        testID={testID && `${testID}-img`}
        resizeMode="contain"
        style={[{ tintColor: GRAY_600 }, imageSize]}
      />
    </Touchable>
  );
}

/**
 * Half of this is the corner radius, 25 for 50, which makes the square round.
 */
const DIAMETER = 50;

const styles = StyleSheet.create({
  circle: {
    width: DIAMETER,
    height: DIAMETER,
    borderRadius: DIAMETER / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
