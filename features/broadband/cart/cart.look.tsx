/*
 * Renders the cart in both designs from shared samples. For each design there is a scene with the
 * cards alone, one with the whole cart and its cost summary, and one where the costs have been
 * opened by a click. The cart scenes reuse the cards of the first, so a change to a card shows in
 * all three.
 */
import { requireBroadbandDefaultRouterAsset } from "@quarvel/features/broadband/add-ons";
import { type Bench, renderInApp, type Scenes } from "@quarvel/testing/screens";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import {
  BroadbandCartAddonItemsCard,
  BroadbandCartAddonItemsCardFs,
  BroadbandCartCostSummary,
  BroadbandCartCostSummaryCardShimmer,
  BroadbandCartCostSummaryFS,
  BroadbandCartDeliveryItemsCard,
  BroadbandCartDeliveryItemsCardFs,
  BroadbandCartInstallationItemsCard,
  BroadbandCartInstallationItemsCardFS,
  BroadbandCartServiceAddressCard,
} from ".";
import { addons, costs, deliveries, newerItems } from "./samples";

const nothing = () => {};
const address = {
  addressPrefix: "Your new service for ",
  address: "88 Maple Row, Raleigh, NC 27608",
  addressSuffix: ".",
};
const installation = {
  title: "Installation",
  subtitle: "A technician connects your home. It takes two to four hours.",
  legal: "Somebody over 18 must be at home.",
};

/**
 * The installation card borrows the items of the first delivery group. Were the samples empty, ?.
 * would pass undefined in place of failing.
 */
const ClassicCards = () => (
  <>
    <BroadbandCartServiceAddressCard {...address} />
    <BroadbandCartDeliveryItemsCard groupedByDateItemLists={deliveries} />
    <BroadbandCartInstallationItemsCard {...installation} items={deliveries[0]?.items} />
    <BroadbandCartAddonItemsCard title="Your extras" items={addons} />
    <BroadbandCartCostSummaryCardShimmer />
  </>
);

const fallbackImage = requireBroadbandDefaultRouterAsset();
/**
 * Keeps the groups and their dates but gives each the same first two newer items. The add-on card
 * below starts from the second, so that one appears in both places.
 */
const newerDeliveries = deliveries.map((group) => ({ ...group, items: newerItems.slice(0, 2) }));

/**
 * The colour is read by a hook, so this has to be rendered as a component and not called as a
 * plain function.
 */
function NewerCards() {
  return (
    <View style={{ backgroundColor: useColors("uiRibbonBackgroundWhite") }}>
      <BroadbandCartDeliveryItemsCardFs
        groupedByDateItemLists={newerDeliveries}
        fallbackImage={fallbackImage}
      />
      <BroadbandCartInstallationItemsCardFS
        {...installation}
        items={[{ title: "Connection by a technician", cost: { includedLabel: "Free" } }]}
        fallbackImage={fallbackImage}
      />
      <BroadbandCartAddonItemsCardFs title="Your extras" items={newerItems.slice(1)} />
    </View>
  );
}

/**
 * The cards scroll in the space that the drawer leaves. The drawer is a sibling of the scroll
 * view, so it stays at the bottom while they move.
 */
const Cart = ({ children, drawer }: { children: ReactNode; drawer: ReactNode }) => (
  <View style={{ flex: 1 }}>
    <ScrollView style={{ flex: 1 }}>{children}</ScrollView>
    {drawer}
  </View>
);

const classicCart = () =>
  renderInApp(
    <Cart drawer={<BroadbandCartCostSummary {...costs} onButtonPress={nothing} />}>
      <ClassicCards />
    </Cart>,
  );
const newerCart = () =>
  renderInApp(
    <Cart drawer={<BroadbandCartCostSummaryFS {...costs} onButtonPress={nothing} />}>
      <NewerCards />
    </Cart>,
  );

/**
 * Takes the function and not a rendered cart, so the click lands on a fresh one and the closed
 * scene is left as it was. The summary must offer a button named "All costs", or there is nothing
 * to click.
 */
async function opened(cart: () => Promise<Bench>) {
  const app = await cart();
  // The click goes to a set point near the button's top left corner, 40 across and 12 down, so
  // what lies further inside the button is not hit.
  await app.getByRole("button", { name: "All costs" }).click({ position: { x: 40, y: 12 } });
  return app;
}

export default {
  classicCards: () => renderInApp(<ClassicCards />),
  newerCards: () => renderInApp(<NewerCards />),
  classicCart,
  // Gives back the app after the click, so the scene shows the state that the click led to.
  classicCosts: () => opened(classicCart),
  newerCart,
  newerCosts: () => opened(newerCart),
} satisfies Scenes;
