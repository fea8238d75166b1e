/*
 * Runs the whole offer screen in a browser and checks it by what a customer sees, by the route and
 * by the links opened. The chosen plan is tested through each way of choosing it, then the change
 * of address, the departure to the site's page, and the classic look with its modals. Amounts
 * serve as the sign of which plan is chosen: at the first address $55.00, $65.00 and $80.00 stand
 * for its three plans in ring order.
 */
import { AnalyticsManager, getPrevPageLoadEvent } from "@quarvel/core/analytics";
import { type Bench, renderScreen } from "@quarvel/testing/screens";
import { describe, expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";

type Options = Parameters<typeof renderScreen<"FiberOffer">>[1];

const MAPLE_ROW = "GL4100";
const BEACON_HILL = "GL4115";
const ON_SITE_ONLY = "GL4116";
const CARDS = "GET /msapi/*cards*";

/**
 * Options are spread last, so params given there replace the whole object and must name the
 * address again.
 */
const openAt = (addressId: string, options?: Options) =>
  renderScreen("FiberOffer", { customer: "nell", params: { addressId }, ...options });

const thumb = (app: Bench) => app.getByTestId("RingPickerThumb");
/**
 * An exact match keeps "$65.00" from being found inside a longer text.
 */
const price = (app: Bench, amount: string) =>
  expect.element(app.getByText(amount, { exact: true })).toBeVisible();

/** The thumb stands at the upper right for the second of three plans, and the third's station lies at the ring's end. */
function drag(element: Element, by: { x: number; y: number }) {
  // Moves start from the middle of the element. For a box at 200, 100 that is 40 wide and high,
  // the start is 220, 120, and a drag by 20, 150 passes 225, 157.5, then 230, 195, then 235,
  // 232.5, and ends at 240, 270.
  const box = element.getBoundingClientRect();
  const from = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  const send = (type: string, share: number) =>
    element.dispatchEvent(
      new PointerEvent(type, {
        bubbles: true,
        cancelable: true,
        pointerId: 1,
        pointerType: "touch",
        button: type === "pointermove" ? -1 : 0,
        buttons: type === "pointerup" ? 0 : 1,
        clientX: from.x + by.x * share,
        clientY: from.y + by.y * share,
      }),
    );
  // The steps between let the ring follow a path as it would a finger's. The pointer goes up where
  // the last move ended, so letting go adds no distance.
  send("pointerdown", 0);
  for (const share of [0.25, 0.5, 0.75, 1]) send("pointermove", share);
  send("pointerup", 1);
}

describe("the chosen plan", () => {
  it("follows a press, the arrow keys and the dragged thumb, and everything follows it", async () => {
    const app = await openAt(MAPLE_ROW);
    await price(app, "$65.00");
    await expect.element(app.getByText("$100 reward card")).toBeInTheDocument();

    // This plan has no reward, so the card from the plan before must go, not merely change its
    // words.
    await app.getByRole("button", { name: "Fiber 300, $55 a month" }).click();
    await price(app, "$55.00");
    await expect.element(app.getByText("Quick uploads")).toBeVisible();
    await expect.poll(() => app.getByText(/reward card/).query()).toBeNull();

    // Focus goes to the thumb first, since the keyboard acts on the focused element. One step
    // right leads from the first plan to the second.
    (thumb(app).element() as HTMLElement).focus();
    await userEvent.keyboard("{ArrowRight}");
    await price(app, "$65.00");
    await expect.element(thumb(app)).toHaveAttribute("aria-valuetext", "Fiber 500, $65 a month");

    // Here the labels on the ring are pressed; an exact "300" does not match the button's longer
    // name.
    await app.getByText("300", { exact: true }).click();
    await price(app, "$55.00");
    await app.getByText("500", { exact: true }).click();
    await price(app, "$65.00");

    // Starts from the second plan, as the distance fits that place of the thumb alone.
    drag(thumb(app).element(), { x: 20, y: 150 });
    await price(app, "$80.00");
    await expect.element(app.getByText("$150 reward card")).toBeInTheDocument();
    await app.getByRole("button", { name: "Continue" }).click();
    await vi.waitFor(() => expect(app.route().name).toBe("FiberAddonsIncludedLumaroPro"));
  });

  // In the first case %2D is an encoded hyphen, so the name must be decoded to match fiber-1000.
  // The second names no plan of this address, and usePlanSelection falls back to the default or
  // first one, at $65.00.
  it.each([
    { named: "fiber%2D1000", amount: "$80.00" },
    { named: "fiber-9000", amount: "$65.00" },
  ])("begins with the one that a link names if it is sold here: $named", async ({ named, amount }) => {
    const app = await openAt(MAPLE_ROW, { params: { addressId: MAPLE_ROW, planId: named } });
    await price(app, amount);
  });
});

it("shows nothing of the former address once another is chosen", async () => {
  const app = await openAt(BEACON_HILL);
  await expect.element(app.getByText(/in your part of Raleigh/)).toBeVisible();
  await app.getByText("305 Beacon Hill").click();
  await app.getByRole("textbox", { name: "Street address" }).fill("88 Maple Row");
  await app.getByRole("textbox", { name: "ZIP code" }).fill("27608");
  await app.getByRole("button", { name: "Check address" }).click();
  await expect.element(app.getByText("88 Maple Row")).toBeVisible();
  await price(app, "$65.00");
  // Looked up once and without waiting, which is sound only because the new address and price were
  // awaited above.
  expect(app.getByText(/Beacon Hill|in your part of Raleigh/).elements()).toEqual([]);
  expect(app.route().name).toBe("FiberPdp");
});

// Two causes share one outcome: an address without plans for the ring, and card requests that
// answer 404.
it.each([
  { when: "its plans are sold there alone", addressId: ON_SITE_ONLY, faults: [] },
  { when: "its cards do not load", addressId: MAPLE_ROW, faults: [{ route: CARDS, status: 404 }] },
])("gives way to the site's page, once, when $when", async ({ addressId, faults }) => {
  const app = await openAt(addressId, { faults });
  await vi.waitFor(() => expect(app.links().at(-1)?.url).toContain(`/internet/fiber?addressId=${addressId}`));
  // The wait above is over at the first matching link, and this count shows that no second one was
  // opened by then.
  expect(app.links().filter(({ url }) => url?.includes("/internet/fiber"))).toHaveLength(1);
  expect(app.route().name).not.toBe("FiberPdp");
});

describe("in the classic look", () => {
  it("tells of the local price, shows a reward's details and opens what is included", async () => {
    const app = await openAt(BEACON_HILL, { flagSet: "legacy" });
    await price(app, "$65.00");
    await expect.element(app.getByText(/^This is the price in your part/)).toBeVisible();
    await app.getByTestId(/item_link_0/).click();
    await expect.element(app.getByText(/Order Fiber 500 and keep it/)).toBeVisible();
    await userEvent.keyboard("{Escape}");
    await app.getByText("See what comes with Fiber 500").click();
    await vi.waitFor(() => expect(app.route().name).toBe("FiberIncludedServices"));
  });

  it("reports how terms and rewards were closed, and then names the page below again", async () => {
    // The spy still calls the real method, so reporting goes on as usual while the calls are
    // recorded.
    const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
    const app = await openAt(BEACON_HILL, { flagSet: "legacy" });
    await price(app, "$65.00");
    // Kept as the mark of the page below: opening a modal must replace it and closing must bring
    // it back.
    const page = getPrevPageLoadEvent()?.locationUrl;
    const heading = () => app.getByRole("dialog").getByRole("heading").first();
    // The keys are the link names expected in the reports. The values are functions because the
    // dialog does not exist until a link is pressed.
    const ways = {
      Close_x: () => app.getByRole("dialog").getByRole("button", { name: "Close" }).click(),
      Back_Arrow: () => userEvent.keyboard("{Escape}"),
      Swipe_Drawer: async () => drag(heading().element(), { x: 0, y: 200 }),
    };
    const terms = app.getByRole("link", { name: "Offer details" }).first();
    // Two links and three ways of closing make six rounds, each starting from the closed state
    // that the one before left.
    for (const link of [terms, app.getByTestId(/item_link_0/)]) {
      for (const [name, close] of Object.entries(ways)) {
        await link.click();
        // Closing waits until the modal has named itself; otherwise the later check for the page
        // could pass before anything had changed.
        await expect.poll(() => getPrevPageLoadEvent()?.locationUrl).not.toBe(page);
        await close();
        await expect.poll(() => getPrevPageLoadEvent()?.locationUrl).toBe(page);
        // Read after the page is named again, when the latest click is the closing one and not the
        // press that opened the modal.
        expect(clicks.mock.lastCall?.[0]?.linkName).toBe(name);
      }
    }
  });
});
