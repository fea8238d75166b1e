/*
 * Sets an image above a text that doubles as its own accessibility label. Layout, size and colour
 * are left to the caller's styles.
 */
import { PlainText } from "@quarvel/ui/library/text";
import { FontsFamily } from "@quarvel/ui/theme";
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";

type PageLogoAndTextProps = {
  imageSource: ImageSourcePropType;
  headerText?: string;
  headerViewStyle?: StyleProp<ViewStyle>;
  /**
   * Has to set width and height for an image from the network, whose size React Native does not
   * work out by itself.
   */
  headerImageStyle?: StyleProp<ImageStyle>;
  /**
   * Comes after the font family and can replace it.
   */
  subHeaderTextStyle?: StyleProp<TextStyle>;
};

/** A page's head: a logo over a line of text. */
export function PageLogoAndText({
  imageSource,
  headerText,
  headerViewStyle,
  headerImageStyle,
  subHeaderTextStyle,
}: PageLogoAndTextProps) {
  return (
    <View style={headerViewStyle}>
      <Image testID="pageLogoAndTextImage" source={imageSource} style={headerImageStyle} />
      <PlainText
        testID="pageLogoAndTextLabel"
        accessibilityLabel={headerText}
        maxFontSizeMultiplier={1.7}
        style={[{ fontFamily: FontsFamily.SANS_REGULAR }, subHeaderTextStyle]}
      >
        {headerText}
      </PlainText>
    </View>
  );
}
