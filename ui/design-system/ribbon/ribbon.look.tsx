/*
 * Shows six bands in one column, with each kind of ground next to another, to see how their edges
 * meet. The colours come from the theme, the overlap from CAP_HEIGHT.
 */
import { getImageUriFromSource } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import { Gradient, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { IMAGES } from "@quarvel/ui/theme";
import { View } from "react-native";
import { CAP_HEIGHT, RibbonContainer, type RibbonContainerProps } from "./RibbonContainer";

export default function RibbonSheet() {
  const [onRibbon, heading, gray, white, blue] = useColors(
    "fixedTextInverseHeading",
    "textHeading",
    "uiRibbonBackgroundGray",
    "uiRibbonBackgroundWhite",
    "uiRibbonBackgroundBlue",
  );
  const { colors, start, end } = Gradient.ribbonGradient;
  const gradient = {
    type: "gradient",
    gradientColors: colors,
    gradientStart: start,
    gradientEnd: end,
  } as const;
  // The first and last have no outer cap and a radius of 0 there, so the column begins and ends in
  // a straight edge.
  const bands: RibbonContainerProps[] = [
    { ...gradient, hasTopCap: false, topLeftRadius: 0 },
    { type: "solid", backgroundColor: gray },
    { type: "solid", backgroundColor: blue },
    { type: "image", backgroundImageUrl: getImageUriFromSource(IMAGES.PROMO_IMAGE!) },
    gradient,
    { type: "solid", backgroundColor: white, hasBottomCap: false, bottomLeftRadius: 0 },
  ];
  // Each band but the first moves up by two caps: one for its own top cap, one for the bottom cap
  // before it. Their bodies then meet exactly, and as odd bands are mirrored, each cap lies at the
  // other's round corner.
  return (
    <View>
      {bands.map((band, index) => (
        <RibbonContainer
          key={index}
          {...band}
          mirror={index % 2 === 1}
          style={{ marginTop: index ? -2 * CAP_HEIGHT : 0 }}
          contentStyle={{ minHeight: 200, paddingHorizontal: Space.lg }}
        >
          <Text
            styleName="headingLgBold"
            text={`${band.type} ${index}`}
            customStyle={{ marginVertical: Space.lg, color: band.type === "solid" ? heading : onRibbon }}
          />
        </RibbonContainer>
      ))}
    </View>
  );
}
