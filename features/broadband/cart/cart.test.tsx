/*
 * Runs the cart's drawers and delivery items in a rendered app, and the picture fallback as a
 * plain function call. CartPage rebuilds the loop of a real page: the card puts its record into
 * the page's state through the skeleton context, and the drawer is drawn from that state. The
 * drawer tests run once for each design, so both have to keep the same labels, roles and expanded
 * state. The item test follows a press through to the route and the analytics call.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { requireBroadbandDefaultRouterAsset } from "@quarvel/features/broadband/add-ons";
import { SkeletonPageProvider } from "@quarvel/frame/pages/skeleton-page/context";
import { renderInApp } from "@quarvel/testing/screens";
import { useState } from "react";
import { Text, View } from "react-native";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import {
  BroadbandCartCostSummary,
  BroadbandCartCostSummaryCard,
  BroadbandCartCostSummaryFS,
  type BroadbandCartCostSummaryRecord,
  BroadbandCartDeliveryItemsCardFs,
} from ".";
import { resolveFallbackImage } from "./items/assets";
import { costs, newerItems } from "./samples";

/** As a flow's cart page does: the card hands its record over, and the drawer stands after the page. */
function CartPage({ Drawer }: { Drawer: typeof BroadbandCartCostSummary }) {
  // Undefined until the card's effect has run, so the drawer is not mounted on the first render
  // and the tests have to wait for it.
  const [record, setCostSummaryCardData] = useState<BroadbandCartCostSummaryRecord>();
  const [sent, setSent] = useState(costs);
  // Only the monthly price gets a new object. That is enough to run the card's effect again, while
  // the unchanged expanded costs give the drawer the same key, so it is updated in place and not
  // mounted anew.
  const cheaper = { ...costs, monthlyPrice: { title: "Monthly total", price: "$55.00" } };
  return (
    <View style={{ flex: 1 }}>
      <SkeletonPageProvider id="cart" initialState={{ setCostSummaryCardData }}>
        <View style={{ flex: 1 }}>
          <Text onPress={() => setSent(cheaper)}>Another plan</Text>
        </View>
        <BroadbandCartCostSummaryCard {...sent} />
      </SkeletonPageProvider>
      {record && <Drawer {...record} onButtonPress={() => {}} />}
    </View>
  );
}

const designs = [
  { design: "classic", Drawer: BroadbandCartCostSummary },
  { design: "newer", Drawer: BroadbandCartCostSummaryFS },
];

it.each(designs)(
  "the $design drawer opens and closes by drag, tap and button, and follows the cart",
  async ({ Drawer }) => {
    const app = await renderInApp(<CartPage Drawer={Drawer} />);
    const drawer = app.getByRole("button", { name: "All costs" });
    const close = app.getByRole("button", { name: "close" });
    await expect.element(drawer).toHaveAttribute("aria-expanded", "false");

    // The start is measured from the grip's corner and the end from the body's. The steps between
    // them give the gesture moves to follow instead of a single leap.
    const drag = (from: number, to: number) =>
      userEvent.dragAndDrop(drawer, document.body, {
        sourcePosition: { x: 60, y: from },
        targetPosition: { x: 60, y: to },
        steps: 6,
      });
    await drag(14, 200);
    await expect.element(drawer).toHaveAttribute("aria-expanded", "true");
    await expect.element(app.getByText("Autopay and paperless bill")).toBeVisible();
    await close.click();
    await expect.element(drawer).toHaveAttribute("aria-expanded", "false");

    // The grip fills the whole sheet beneath the other parts, so the click aims near its top edge,
    // where the handle is, and not at its middle.
    await drawer.click({ position: { x: 60, y: 12 } });
    await expect.element(drawer).toHaveAttribute("aria-expanded", "true");
    await drawer.click({ position: { x: 60, y: 12 } });
    await expect.element(drawer).toHaveAttribute("aria-expanded", "false");

    await app.getByText("Another plan").click();
    await expect.element(app.getByText("$55.00")).toBeVisible();
  },
);

// Two designs with two records each make four runs. Neither record has a button text, so the
// button is found by the fallback label.
it.each(
  designs.flatMap((design) => [
    { ...design, what: "no costs", record: {} },
    {
      ...design,
      what: "costs of which nothing was waived",
      record: {
        expandedCostSummary: { oneTimePriceSummary: { dueToday: { title: "Due today", price: "$0.00" } } },
      },
    },
  ]),
)("the $design drawer leads to the payment with $what", async ({ Drawer, record }) => {
  const onButtonPress = vi.fn();
  const app = await renderInApp(<Drawer {...record} onButtonPress={onButtonPress} />);
  await app.getByRole("button", { name: "Check out" }).click();
  expect(onButtonPress).toHaveBeenCalled();
});

it("an item reports its press and opens the screen that the server names; one without a screen does neither", async () => {
  const report = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const group = { title: "Today", items: newerItems };
  const app = await renderInApp(
    <BroadbandCartDeliveryItemsCardFs
      groupedByDateItemLists={[group]}
      fallbackImage={requireBroadbandDefaultRouterAsset()}
    />,
    { customer: "jane" },
  );
  await expect.element(app.getByText("$25")).toBeVisible();
  // Of all the items only one may have the button role: those without a screen must not look
  // pressable to assistive technology.
  expect(app.getByRole("button").elements()).toHaveLength(1);
  await app.getByText("Vexlon security").click();
  // The route changes some time after the click, hence the polling.
  await expect.poll(() => app.route().name).toBe("BasicVexlonDetails");
  expect(report).toHaveBeenCalledWith(newerItems[2]?.navigation?.itemLinkClick);
});

it("a flow's own pictures never replace those of router and extender", () => {
  const own = { uri: "own.png" };
  const resolveOfFlow = (itemType?: string) => (itemType === "UNKNOWN" ? undefined : own);
  // The flow's resolver has a picture for this type too, yet the default asset wins. The next type
  // takes the flow's picture, and where the resolver returns undefined the result is the same as
  // without a resolver.
  expect(resolveFallbackImage("ROUTER", resolveOfFlow)).toBe(requireBroadbandDefaultRouterAsset());
  expect(resolveFallbackImage("LUMARO_PRO", resolveOfFlow)).toBe(own);
  expect(resolveFallbackImage("UNKNOWN", resolveOfFlow)).toBe(resolveFallbackImage("UNKNOWN"));
});
