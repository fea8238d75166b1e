/*
 * Renders one page of sample cards with fixed texts, pictures and prices, so that their looks can
 * be compared side by side. The samples run from cards that name no variation through segmented
 * and vertical ones to a row of three tiles. Colours and picture addresses are read once at the
 * top and shared by the samples below.
 */
import { getImageUriFromSource } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { IMAGES } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Card } from "./Card";
import type { CardContentItem } from "./CardContent";

/**
 * `getCardPressableProps` counts a card without a handler as disabled, so samples that should look
 * pressable need one even though a press does nothing.
 */
const noop = () => {};

/**
 * Makes a heading with a smaller line under it. The result fits `content` as it is, and its
 * `items` can be spread after others, as the phone sample does to put a badge on top.
 */
const words = (title: string, second: string): { items: CardContentItem[] } => ({
  items: [
    { inputType: "text", text: title, styleName: "headingSmMedium" },
    { inputType: "text", text: second, styleName: "bodySmRegular" },
  ],
});

export default function CardSheet() {
  // The colours are taken by position, so a key added or moved here needs the same change in the
  // list of names.
  const [background, plate, icon, subtle] = useColors(
    "uiRibbonBackgroundGray",
    "iconContainedBackplate",
    "iconContained",
    "textBodySubtle",
  );
  // The fallback keeps `uri` a string when no address is found for the picture.
  const uri = getImageUriFromSource(IMAGES.DEVICE_PLACEHOLDER) ?? "";
  // The `!` only satisfies the type checker; it changes nothing about the value passed on.
  const promo = getImageUriFromSource(IMAGES.PROMO_IMAGE!) ?? "";
  // The samples differ where the layouts do: icons with and without a plate, square and full
  // pictures, a price at the end, no graphic at all. The disabled card still gets `onPress`, so
  // its look comes from `disabled` and not from a missing handler. The "Wireless" card has no
  // `onPress` of its own, just those of its action items. Each tile sits in a wrapper with `flex:
  // 1`, so the three share the width of the row equally.
  return (
    <View style={{ padding: Space.lg, gap: Space.sm, backgroundColor: background }}>
      <Card
        onPress={noop}
        size="small"
        graphic={{ variation: "icon", iconName: "Calendar1", colorKey: "iconNeutral" }}
        content={words("Technician visit tomorrow", "Between 1 and 3 PM")}
        trailing={{ variation: "chevronRight" }}
      />
      <Card
        onPress={noop}
        graphic={{ variation: "image", graphicShape: "square", imageProps: { uri } }}
        content={{
          items: [
            {
              inputType: "badge",
              variation: "status",
              type: "badgeSecondarySuccess",
              text: "Online",
              upperCase: false,
            },
            ...words("Jane's phone", "(555) 014-7723").items,
          ],
        }}
        trailing={{ variation: "priceRight", price: 35, size: "SM", suffix: true, priceType: "month" }}
      />
      <Card
        onPress={noop}
        graphic={{ variation: "image", graphicShape: "full", imageProps: { uri: promo } }}
        content={words("Trade in, trade up", "Get credit for the phone you have when you choose a new one.")}
        trailing={{ variation: "open" }}
      />
      <Card
        disabled
        onPress={noop}
        content={words("Protect your phone", "Not available for this device")}
        trailing={{ variation: "chevronRight" }}
      />
      <Card
        variation="segmentedHorizontal"
        size="small"
        onPress={noop}
        leading={{ variation: "promo", icon: "Gift", text: "Save $10 a month" }}
        graphic={{
          variation: "icon",
          iconName: "Wifi",
          graphicShape: "round",
          backgroundColor: plate,
          color: icon,
        }}
        content={words("Home internet", "Fiber 1 GIG")}
        trailing={{ variation: "chevronRight" }}
        actions={{
          variation: "segmented",
          rightLink: { icon: "Gear", text: "Manage", onPress: noop },
          leftLink: { icon: "Bill", text: "View bill", onPress: noop },
        }}
      />
      <Card
        content={words("Wireless", "3 lines")}
        actions={{
          variation: "multiSelect",
          items: [
            { icon: "Phone", text: "Add a line", onPress: noop },
            { icon: "Gear", text: "Manage lines", onPress: noop },
          ],
        }}
      />
      <Card
        variation="vertical"
        onPress={noop}
        graphic={{ graphicShape: "full", imageProps: { uri: promo } }}
        content={{
          items: [
            { inputType: "text", text: "Trade in, trade up", styleName: "headingSmBold" },
            {
              inputType: "text",
              text: "Get credit for the phone you have when you choose a new one.",
              styleName: "bodySmRegular",
              color: subtle,
            },
            { inputType: "button", label: "See offers", size: "small", variant: "secondary" },
          ],
        }}
      />
      <View style={{ flexDirection: "row", gap: Space.sm }}>
        {["Wifi", "Phone", "Gift"].map((iconName) => (
          <View key={iconName} style={{ flex: 1 }}>
            <Card
              variation="verticalTile"
              onPress={noop}
              graphic={{
                variation: "icon",
                iconName,
                graphicShape: "square",
                backgroundColor: plate,
                color: icon,
              }}
              content={{ items: [{ inputType: "text", text: iconName, styleName: "bodySmMedium" }] }}
            />
          </View>
        ))}
      </View>
      <Text styleName="legalRegular" text="Prices before taxes and fees." />
    </View>
  );
}
