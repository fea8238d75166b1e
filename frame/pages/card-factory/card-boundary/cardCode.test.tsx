/*
 * Tests how `CardCode` and `lazyCard` bring in a card whose code fails to load at first.
 * `openPage` draws the card inside its boundary with a loader that throws until a flag is set. One
 * test sets the flag while the loader is still trying, the other only after the tries have run
 * out.
 */
import { lazyCard } from "@quarvel/frame/pages/card-factory/factory";
import { Text } from "react-native";
import { afterEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { CardBoundary, CardCode } from ".";

afterEach(() => {
  vi.useRealTimers();
});

/** A page with one card, whose code comes only once it `isThere`. */
async function openPage() {
  // An object, so that a test can change the flag after the loader has closed over it.
  const code = { isThere: false };
  const Card = lazyCard(async () => {
    if (!code.isThere) throw new Error("Failed to fetch");
    return { default: () => <Text>Trade in and save</Text> };
  });
  const pageWith = (data: object) => (
    <CardBoundary cardName="OFFER_CARD" page="home" data={data}>
      <CardCode prepare={() => Card.prepare().catch(() => {})} placeholder={<Text>Loading</Text>}>
        <Card />
      </CardCode>
    </CardBoundary>
  );
  const screen = await render(pageWith({}));
  // The placeholder must be seen before a test sets the flag, or the failing load would go
  // untested.
  await expect.element(screen.getByText("Loading")).toBeVisible();
  return { code, screen, reload: () => screen.rerender(pageWith({})) };
}

it("draws a card whose code was lost with the connection once that is back", async () => {
  const { code, screen } = await openPage();
  code.isThere = true;
  await expect.element(screen.getByText("Trade in and save")).toBeVisible();
});

it("gives up a card whose code is gone, until the page is loaded again", async () => {
  // Comes before the page is opened, so that the pauses between tries already run on the fake
  // clock.
  vi.useFakeTimers();
  const { code, screen, reload } = await openPage();
  // By `lazyCard.tsx`, tries are 3 seconds apart and the fifth failure is final: 0, 3, 6, 9 and 12
  // seconds, so 14 is past the last.
  await vi.advanceTimersByTimeAsync(14_000);
  await expect.element(screen.getByText("We can’t load this right now")).toBeVisible();

  // The code is still missing here. The new `lazy` is set up 3 seconds after the final failure, so
  // it is ready well before the reload.
  await vi.advanceTimersByTimeAsync(14_000);
  code.isThere = true;
  await reload();
  await expect.element(screen.getByText("Trade in and save")).toBeVisible();
});
