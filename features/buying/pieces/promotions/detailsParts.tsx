/*
 * Draws the stacked parts of an offer's details: picture, title and HTML text. Each part takes an
 * outer container style, so spacing stays with the caller. Colours come from theme hooks, and the
 * picture shares its box style with the fallback, so the layout keeps its height whichever is
 * drawn.
 */
import { useFontScale } from "@quarvel/platform/appearance";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { scaleTextStyle, Text, textStyles } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { HtmlView, orderedListStyles, transformOrderedListsForV5 } from "@quarvel/ui/library/html";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import {
  promoHeaderImageContainerTestId,
  promoHeaderImageFallbackContainerTestId,
  promoTitleContainerTestId,
} from "./promotion";

interface Styled {
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * A missing address is passed on as an empty string, with the fallback supplied beside it for
 * RemoteImage to use.
 */
export function HeaderImage({ uri, containerStyle }: Styled & { uri?: string }) {
  const styles = useStyles();
  return (
    <View testID={promoHeaderImageContainerTestId} style={containerStyle}>
      <RemoteImage
        uri={uri ?? ""}
        resizeMode="cover"
        style={styles.picture}
        fallback={<HeaderImageFallback />}
      />
    </View>
  );
}

/**
 * Merges the picture's box with centring, so the icon sits in the middle of the same rounded area.
 */
export function HeaderImageFallback() {
  const styles = useStyles();
  return (
    <View testID={promoHeaderImageFallbackContainerTestId} style={[styles.picture, styles.centred]}>
      <MyQuarvelIcons.Offer size={IconSize._3XL} colorKey="fixedBrandBlue" />
    </View>
  );
}

export function PromoTitle({ title, containerStyle }: Styled & { title?: string }) {
  const color = useColors("textLegal");
  return (
    <View testID={promoTitleContainerTestId} style={containerStyle}>
      <Text accessibilityRole="header" styleName="headingLgBold" text={title} customStyle={{ color }} />
    </View>
  );
}

/**
 * Zeroes the paragraph and list item margins. Kept outside the component so that each render
 * passes the same object.
 */
const WITHOUT_MARGIN = { p: { marginTop: 0, marginBottom: 0 }, li: { marginBottom: 0 } };

export function PromoText({ htmlContent, containerStyle }: Styled & { htmlContent?: string }) {
  // The HTML view gets a plain base style rather than a text component, so the font scale has to
  // be worked into the style here.
  const words = scaleTextStyle(textStyles.bodyBaseRegular, useFontScale());
  const color = useColors("textBody");
  return (
    <View style={containerStyle}>
      <HtmlView
        html={transformOrderedListsForV5(htmlContent ?? "")}
        baseStyle={StyleSheet.flatten([words, { color }])}
        tagsStyles={WITHOUT_MARGIN}
        classesStyles={orderedListStyles}
      />
    </View>
  );
}

/**
 * The ratio sets the height from the full width: a box 342 wide is 131 high, and one 684 wide is
 * 262.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  picture: {
    width: "100%",
    aspectRatio: 342 / 131,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiFlagBackplate,
  },
  centred: { alignItems: "center", justifyContent: "center" },
}));
