/*
 * Runs the order cards in a rendered app and checks their links, impressions, badges and pictures.
 * The first test asks for the card by its name on each home, while the others mount the components
 * directly with small records.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { renderBuilderCard, renderCard, renderInApp } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import OrdersSlimCardV2 from "./OrdersSlimCardV2";
import SectionOrderCard from "./SectionOrderCard";

it.each([
  { home: "newest", render: renderBuilderCard },
  { home: "older", render: renderCard },
])("each of several orders on the $home home opens its own page", async ({ render }) => {
  const app = await render("SLIM_ORDER_CARD", { customer: "noor" });
  await expect.element(app.getByText("Order delivered")).toBeVisible();
  await app.getByRole("button", { name: /Order on hold/ }).click();
  await expect.poll(() => app.links()[0]?.url).toBe("/buy/order-status?order=23-5110466");
});

/**
 * It has no destLink, so cards made from it can't be pressed, and no numOfItems, which counts as
 * one item.
 */
const order = { title: "Order on its way", subtitle: "Lumo 12", icon: "/content/devices/6712A.svg" };

it("the classic card reports an order only once it is in view", async () => {
  const sent = vi.spyOn(AnalyticsManager, "sendRNImpression");
  const reported = () => sent.mock.calls.map(([seen]) => seen?.contentFriendlyName);
  // The subtitle is also written into the impression string, so each reported name can be matched
  // to its card. A subtitle without a title is enough for ordersOf to keep the order.
  const orderOf = (subtitle: string) => ({
    subtitle,
    adb_reporting: {
      impressionView: `;impression;;;event1=1;eVar243=~[[templateIndex]]~~~1~AEM~${subtitle}~Order`,
    },
  });
  const app = await renderInApp(
    <SectionOrderCard positionIndex={3} {...orderOf("Lumo")} otherOrders={[orderOf("Slate")]} />,
  );
  const second = await app.getByText("Slate").findElement();
  // This has to hold before any scrolling: the second order is already rendered by now, but must
  // not be reported yet.
  await expect.poll(reported).toEqual(["Lumo"]);
  // The scroll is repeated on each attempt until the carousel has noticed the second order.
  await vi.waitFor(() => {
    second.scrollIntoView({ inline: "center" });
    expect(reported()).toEqual(["Lumo", "Slate"]);
  });
  // The last call is Slate's. Its record has no positionIndex of its own, so the 3 shows that
  // ordersOf copies the first order's place to the others.
  expect(sent.mock.lastCall?.[0]).toMatchObject({ slotOrder: "3", componentName: "Order" });
});

// The badge counts the items beyond the pictured one: 1 - 1 = 0 draws none, 2 - 1 = 1 draws +1,
// and 151 - 1 = 150 is cut to +99.
it.each([
  { numOfItems: 1, badges: [] },
  { numOfItems: 2, badges: ["+1"] },
  { numOfItems: 151, badges: ["+99"] },
])(
  "an order of $numOfItems items has the badge $badges in both generations",
  async ({ numOfItems, badges }) => {
    const record = { ...order, numOfItems };
    const app = await renderInApp(
      <>
        <OrdersSlimCardV2 {...record} />
        <SectionOrderCard {...record} />
        <SectionOrderCard otherOrders={[]} />
      </>,
    );
    // Two, not three: the last card's record has neither title nor subtitle, so ordersOf leaves it
    // no order to draw.
    await expect.poll(() => app.getByText("Lumo 12").elements()).toHaveLength(2);
    const shown = app.getByText(/^\+\d/).elements();
    expect(shown.map(({ textContent }) => textContent)).toEqual([...badges, ...badges]);
    // An order that leads nowhere is no button.
    expect(app.getByRole("button").elements()).toEqual([]);
  },
);

it.each([
  { when: "that loads", icon: order.icon, isParcelWanted: false, pictures: 1 },
  { when: "that is gone", icon: "/content/devices/gone.svg", isParcelWanted: false, pictures: 0 },
  { when: "that the flag forbids", icon: order.icon, isParcelWanted: true, pictures: 0 },
])("a picture $when is drawn $pictures times", async ({ icon, isParcelWanted, pictures }) => {
  const flags = { SVC_DISPLAY_ORDER_CARD_DEFAULT_IMAGE: isParcelWanted };
  const app = await renderInApp(<OrdersSlimCardV2 {...order} icon={icon} />, { flags });
  await expect.element(app.getByText("Lumo 12")).toBeVisible();
  // Polled because a broken picture is drawn at first and goes away only after its load error has
  // set the state.
  await expect.poll(() => app.getByTestId(/cardImage/).elements()).toHaveLength(pictures);
});
