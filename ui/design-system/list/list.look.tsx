/*
 * Shows the list in several forms on one page, with sample rows. The segmented list and the menu
 * share one selection state, so a device chosen in one is marked in the other as well. The rounded
 * list and the small print get no selection, only rows to draw.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import { List } from "./List";
import type { ListItemTrailingElement } from "./ListItemTrailing";
import type { ListItemData, ListRow } from "./listRow";
import { SectionHeader } from "./SectionHeader";

const noop = () => {};

/**
 * Without a second text the second item is still there, with its text undefined.
 */
const words = (title: string, second?: string): ListItemData["content"] => ({
  items: [
    { inputType: "text", text: title, styleName: "headingXsMedium" },
    { inputType: "text", text: second, styleName: "bodySmRegular" },
  ],
});

/**
 * The title doubles as the id, so titles must differ within a list; "Wireless" below is how the
 * active row is found. The extra fields are spread last and can replace any of the defaults, the
 * content too.
 */
const row = (
  iconName: string,
  title: string,
  trailing: ListItemTrailingElement,
  more: Partial<ListItemData> = {},
): ListRow => ({
  id: title,
  data: {
    content: words(title),
    graphic: { variation: "icon", iconName, iconWidth: 24, iconHeight: 24, colorKey: "iconNeutral" },
    trailing: { items: [trailing] },
    ...more,
  },
});

/**
 * Made once, outside the component, so the row objects stay the same from render to render;
 * useList keeps its press handlers by row object.
 */
const ACCOUNT: ListRow[] = [
  row("CreditCard1", "Manage payment methods", { variation: "chevronRight" }, { onPress: noop }),
  row("Lock", "Wireless account lock", { variation: "toggle", defaultValue: true }),
  row("Smartphone", "Wireless", { variation: "textRight", text: "3 lines", styleName: "bodySmRegular" }),
  row("Bill", "Device payment", {
    variation: "priceRight",
    price: 27.5,
    size: "SM",
    suffix: true,
    priceType: "month",
  }),
];

/**
 * These ids are what the selection holds. The same three objects appear in two lists.
 */
const DEVICES: ListRow[] = [
  { id: "phone", data: { content: words("Jane's phone", "(555) 014-7723") } },
  { id: "tablet", data: { content: words("Leo's tablet", "(555) 014-7724") } },
  { id: "watch", data: { content: words("Jane's watch", "Not available for this plan"), disabled: true } },
];

export default function ListSheet() {
  const [background, menuBackground] = useColors("uiRibbonBackgroundGray", "uiContainersFullWidth");
  // Must hold ids and not titles: "phone" marks the first device from the start.
  const [selected, setSelected] = useState(["phone"]);
  // With multiple set, a press toggles one id: pressing the tablet turns ["phone"] into ["phone",
  // "tablet"], and pressing the phone after that leaves ["tablet"].
  const selection = { selectedItemsId: selected, setSelectedItemsId: setSelected, multiple: true };
  return (
    <View style={{ padding: Space.lg, backgroundColor: background }}>
      <SectionHeader title="Rounded" />
      <List variant="rounded" data={ACCOUNT} activeItemId="Wireless" />
      <SectionHeader title="Segmented" />
      <List data={DEVICES} {...selection} activeItemId="tablet" shadow="standard" />
      <SectionHeader title="Menu" />
      <View style={{ backgroundColor: menuBackground }}>
        <List variant="fullWidthMenu" data={[...ACCOUNT.slice(0, 2), ...DEVICES]} {...selection} />
      </View>
      <SectionHeader title="Small print" />
      <List
        data={[
          {
            id: "plan",
            data: {
              content: words("Unlimited Premium", "For 3 lines"),
              trailing: { items: [{ variation: "priceRight", price: 65, suffix: true, priceType: "month" }] },
              legal: {
                legalText: "Price before taxes and fees. Speeds may be lower when the network is busy.",
              },
            },
          },
        ]}
      />
    </View>
  );
}
