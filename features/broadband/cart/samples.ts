/*
 * Holds one made-up cart in the shapes that the cards and the drawer take: classic deliveries and
 * add-ons, newer items, and a cost record. Prices and dates are ready-made texts, apart from the
 * numeric price of a newer item, and nothing here computes one from another. Whoever changes an
 * amount has to change the totals that depend on it.
 */
import { BroadbandCartAddonItemType, BroadbandCartInternetItemType } from "@quarvel/features/broadband/names";
import type { BroadbandCartCostSummaryRecord } from "./drawer/record";
import type { CartItem, DeliveryGroup, FsCartItem } from "./items/records";

// A cart for tests and looks; flows fill their cards from the customer's own.

export const deliveries: DeliveryGroup<CartItem>[] = [
  {
    title: "Your equipment",
    subtitle: "Arrives by",
    estimatedDeliveryDate: "Friday, January 8",
    items: [
      {
        title: "Wi-Fi gateway",
        subtitle: "Included",
        itemType: BroadbandCartInternetItemType.ROUTER,
      },
      { title: "Wi-Fi extender", subtitle: "$5.00/mo.", itemType: BroadbandCartInternetItemType.EXTENDER },
    ],
    legal: "Return the equipment within 21 days of ending the service.",
  },
];

/**
 * Neither item has an image URL, and each type has a picture of its own in
 * resolveAddonFallbackImage, so both of its named branches are used.
 */
export const addons: CartItem[] = [
  {
    title: "Vexlon security",
    subtitle: "Included",
    itemType: BroadbandCartAddonItemType.VEXLON_INTERNET_SECURITY,
  },
  {
    title: "Home tech protection",
    subtitle: "$25.00/mo.",
    itemType: BroadbandCartAddonItemType.HOMETECH_PROTECTION,
  },
];

/**
 * Between them the items reach both kinds of cost and both kinds of graphic in fsItemRow. Only the
 * last names a screen, so only its row can be pressed.
 */
export const newerItems: FsCartItem[] = [
  {
    title: "Wi-Fi gateway",
    cost: { includedLabel: "Included" },
    icon: { uri: "/content/shop/gateway.svg" },
  },
  {
    title: "Home tech protection",
    cost: { price: 25, billingRecurrenceLabel: "month" },
    icon: { name: "Devices2" },
  },
  {
    title: "Vexlon security",
    cost: { includedLabel: "Included with your plan" },
    icon: { name: "CheckShieldSM" },
    navigation: {
      redirectScreenName: "BasicVexlonDetails",
      itemLinkClick: { linkName: "Vexlon security", linkPosition: "Body" },
      closeDetailsLinkClick: { linkName: "Close_x", linkPosition: "Header" },
    },
  },
];

/**
 * The amounts agree: discounts of $10.00 and $5.00 make $15.00, and $95.00 less $15.00 leaves the
 * $80.00 that stands both in the closed drawer and in the expanded summary.
 */
export const costs: BroadbandCartCostSummaryRecord = {
  title: "Cost summary",
  monthlyPrice: { title: "Monthly total", price: "$80.00" },
  todayPrice: { title: "Due today", price: "$0.00" },
  buttonText: "Check out",
  expandedCostSummary: {
    subtotal: { title: "Subtotal", price: "$95.00" },
    taxesAndFees: { title: "Taxes and fees", price: "Included" },
    totalDiscounts: { title: "Discounts", price: "−$15.00" },
    recurringDiscounts: [
      { title: "Autopay and paperless bill", price: "−$10.00" },
      { title: "With your wireless plan", price: "−$5.00" },
    ],
    monthlyTotal: { title: "Monthly total", price: "$80.00" },
    oneTimePriceSummary: {
      dueToday: { title: "Due today", price: "$0.00" },
      oneTimeDiscounts: [{ title: "Installation, usually $99", price: "−$99.00" }],
    },
  },
};
