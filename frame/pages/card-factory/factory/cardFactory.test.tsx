/*
 * Tests the shared `cardFactory`: which generator draws a card, what a press on a service card
 * sets off, and which form the error card takes. The navigation handler is replaced by spies, so
 * presses are counted and nothing is opened. Generators are registered once for all tests, and the
 * later ones build on them.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Text } from "react-native";
import { beforeEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { cardFactory } from ".";

/**
 * Counts pages opened through an ordinary link; `ran` counts lists of steps handed over.
 */
const opened = vi.spyOn(urlNavigationHandler, "handleNavigate").mockReturnValue();
const ran = vi.spyOn(urlNavigationHandler, "handleNavigationActions").mockReturnValue();

// Clears the counts between table rows but keeps the replaced return values, so presses still go
// nowhere.
beforeEach(() => {
  vi.clearAllMocks();
});

/**
 * Shows both which generator drew the card and that the record's `name` reached it as a property.
 */
const saying = (text: string) => ({
  generateCard: ({ name }: CmsCard) => <Text>{`${text} ${name}`}</Text>,
});

cardFactory.registerCardGenerator("OFFER_CARD", saying("Offer"));
cardFactory.registerCardGenerator("WIDE_TEMPLATE", saying("Wide"));
cardFactory.registerPageDefaultCard("devices", saying("Device").generateCard);

// The rows follow the order of the lookup: card name, then template, then the page's default, then
// nothing. `constructor` and `toString` exist on every plain object, so they would be found by
// mistake if the registry were one instead of a `Map`.
it.each([
  { card: { name: "OFFER_CARD", template: "WIDE_TEMPLATE" }, page: "devices", shown: "Offer OFFER_CARD" },
  { card: { name: "NEW_CARD", template: "WIDE_TEMPLATE" }, page: "devices", shown: "Wide NEW_CARD" },
  { card: { name: "NEW_CARD", template: "constructor" }, page: "devices", shown: "Device NEW_CARD" },
  { card: { name: "toString" }, page: "shop", shown: "" },
])("draws $card on $page as “$shown”", async ({ card, page, shown }) => {
  const { container } = await render(cardFactory.getCard(card, page));
  expect(container.textContent).toBe(shown);
});

it("keeps the first of two features that claim a card, and says so", async () => {
  const log = vi.spyOn(logger, "error").mockReturnValue();
  const generateSkeleton = () => null;
  // The name is taken, so the second generator is refused, but its skeleton is stored all the
  // same.
  cardFactory.registerCardGenerator("OFFER_CARD", { ...saying("Other"), generateSkeleton });
  expect(log.mock.lastCall?.[0]).toContain("Card name 'OFFER_CARD' already exists");
  expect(cardFactory.getCardSkeleton("OFFER_CARD")).toBe(generateSkeleton);
  const { container } = await render(cardFactory.getCard({ name: "OFFER_CARD" }, "home"));
  expect(container.textContent).toBe("Offer OFFER_CARD");
});

it("leaves out a card without a record", () => {
  // Taking `name` out of `undefined` throws inside `getCard`, which catches it, logs it and
  // returns null.
  expect(cardFactory.getCard(undefined as never, "home")).toBeNull();
});

// The hand-off row sets `testID` and not `name`, because that is what the branch compares. An app
// card without both app addresses falls through to the ordinary link. A card's own `onPress`
// replaces the built one, so neither spy is called.
it.each([
  { when: "a plain card", card: {}, pages: 1, steps: 0 },
  {
    when: "the hand-off card behind its flag",
    card: { testID: "SLIM_OSTREL_HSIA_CARD" },
    pages: 0,
    steps: 1,
  },
  { when: "an app card without its apps", card: { name: "TESSALY_CARD" }, pages: 1, steps: 0 },
  { when: "a card with a press of its own", card: { onPress: () => {} }, pages: 0, steps: 0 },
])("a press on $when opens $pages pages and runs $steps lists of steps", async ({ card, pages, steps }) => {
  // Turns on this one flag and answers false for all others.
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation(
    (name) => name === "SVC_BROADBAND_ENABLE_MFE",
  );
  // The row is spread last, so it can replace the name. The empty `actions` list still counts as a
  // list of steps, which is why the hand-off row expects one call.
  const service = { name: "INTERNET_CARD", title: "Internet", destLink: { actions: [] }, ...card };
  const screen = await render(cardFactory.generateServiceCard(service));
  await screen.getByRole("button", { name: "Internet" }).click();
  expect(opened).toHaveBeenCalledTimes(pages);
  expect(ran).toHaveBeenCalledTimes(steps);
});

it("draws no bare text where a card names its icon, which phones refuse", async () => {
  // Cast to `object`, since the types do not let an icon be a string although a record may hold
  // one.
  const named = { title: "Wi-Fi", description: "On", icon: "Wifi", descriptionIcon: "Check" } as object;
  const { container } = await render(cardFactory.generateServiceCard({ name: "WIFI_CARD", ...named }));
  expect(container.textContent).toBe("Wi-FiOn");
});

it("offers to load again only where that can be done", async () => {
  const refetch = vi.fn();
  const screen = await render(cardFactory.getServicesErrorCard(refetch));
  await screen.getByRole("button").click();
  expect(refetch).toHaveBeenCalledTimes(1);
  await expect.element(screen.getByText("Try again")).toBeVisible();

  await screen.rerender(cardFactory.getServicesErrorCard());
  // `query()` gives null for a missing element, where looking it up otherwise would throw.
  expect(screen.getByRole("button").query()).toBeNull();
  await expect.element(screen.getByText("Please come back a little later.")).toBeVisible();
});
