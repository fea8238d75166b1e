/*
 * Checks which steps a journey visits and when it may start, on the one shared manager. Steps and
 * anchors stay in it from test to test, so each test sets its own steps, and the hook resets the
 * seen counts and the journey.
 */
import { storage } from "@quarvel/core/storage";
import { beforeEach, expect, it, vi } from "vitest";
import { PageName } from "./popups";
import { walkthroughManager as manager, POPUP_SEEN_KEY } from "./walkthroughManager";

const { HOME_PAGE, SHOP_PAGE } = PageName;
const current = () => manager.getCurrentTooltip();
const steps = (location: string, ...titles: string[]) => titles.map((title) => ({ location, title }));

beforeEach(async () => {
  await storage.remove(POPUP_SEEN_KEY);
  // Leaves the status at COMPLETED, not NOT_STARTED, so a start that is refused reads as COMPLETED
  // in the tests.
  manager.endJourney();
});

it("leads through the steps that have something to point at", async () => {
  manager.setTooltips({ [HOME_PAGE]: steps(HOME_PAGE, "Cards", "Hidden", "Search") });
  // No step has an anchor yet, so even a start that is asked for returns before it touches the
  // status.
  await manager.startJourney(HOME_PAGE, true);
  expect(current().journeyStatus).toBe("COMPLETED");

  const removeAnchors = [0, 2].map((index) => manager.addAnchor({ pageName: HOME_PAGE, index }));
  await manager.startJourney(HOME_PAGE, true);
  expect(current()).toMatchObject({ journeyStatus: "IN_PROGRESS", index: 0, total: 3 });
  // Index 1 has no anchor, so this goes from 0 straight to 2, though the total still counts all
  // three steps.
  manager.showNext();
  expect(current().tooltip?.title).toBe("Search");
  manager.showNext();
  expect(current().journeyStatus).toBe("COMPLETED");
  for (const remove of removeAnchors) remove();
});

it("starts unasked once per device, and never over another journey", async () => {
  manager.setTooltips({ [SHOP_PAGE]: steps(SHOP_PAGE, "Deals"), [HOME_PAGE]: steps(HOME_PAGE, "Cards") });
  manager.addAnchor({ pageName: SHOP_PAGE, index: 0 });
  manager.addAnchor({ pageName: HOME_PAGE, index: 0 });

  await manager.startJourney(SHOP_PAGE);
  await manager.startJourney(HOME_PAGE);
  expect(current().tooltip?.title).toBe("Deals");
  manager.endJourney();
  // startJourney does not wait for its write, so the count must be seen in storage before the next
  // start reads it. The refused home page start left no count.
  await vi.waitFor(async () => expect(await storage.get(POPUP_SEEN_KEY)).toEqual({ [SHOP_PAGE]: 1 }));

  await manager.startJourney(SHOP_PAGE);
  expect(current().journeyStatus).toBe("COMPLETED");
  await manager.startJourney(SHOP_PAGE, true);
  expect(current().journeyStatus).toBe("IN_PROGRESS");
});
