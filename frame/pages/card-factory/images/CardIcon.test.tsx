/*
 * Tests where a card's picture comes from and how it is sized. `fitPicture` is checked by its
 * numbers, addresses by what is set on the image element, and the fallback to a kept icon by what
 * is drawn.
 */
import { appConfig } from "@quarvel/core/config";
import { Text } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { CardIcon, fitPicture, registerCardIcon } from ".";

// Only this card gets a kept icon; `TV_CARD` has none, so it shows what happens without one.
registerCardIcon("VISIT_CARD", () => <Text>A calendar</Text>);

// With a ratio of 2 the width fills: 100 / 2 = 50. With 0.5 the height fills: 88 × 0.5 = 44. For 0
// / 0 there is no ratio, so the whole place is returned.
it.each([
  { picture: { width: 200, height: 100 }, fitted: { width: 100, height: 50 } },
  { picture: { width: 100, height: 200 }, fitted: { width: 44, height: 88 } },
  { picture: { width: 0, height: 0 }, fitted: { width: 100, height: 88 } },
])("a picture of $picture fits its place as $fitted", ({ picture, fitted }) => {
  expect(fitPicture(picture, { width: 100, height: 88 })).toEqual(fitted);
});

it.each([
  { iconUrl: "/icons/tv.png", loaded: "http://localhost:4100/icons/tv.png" },
  { iconUrl: "https://cdn.example/tv.png", loaded: "https://cdn.example/tv.png" },
  { iconUrl: "/icons/tv.png?w=300", loaded: "http://localhost:4100/icons/tv.png?w=300" },
  { iconUrl: "https://cdn.example/image/tv?w=300", loaded: "https://cdn.example/image/tv?w=300" },
  { iconUrl: "/icons/tv.gif", loaded: undefined },
])("loads $iconUrl from $loaded", async ({ iconUrl, loaded }) => {
  appConfig.brenlowBaseUrl = "http://localhost:4100";
  const asked: string[] = [];
  // Replaces the setter, so addresses are recorded and nothing is fetched.
  vi.spyOn(HTMLImageElement.prototype, "src", "set").mockImplementation((address) => {
    asked.push(address);
  });
  await render(<CardIcon iconUrl={iconUrl} cardName="TV_CARD" />);
  expect(asked[0]).toBe(loaded);
  // Gives the setter back: the test of a lost picture needs a real load that fails.
  vi.restoreAllMocks();
});

it("draws the icon kept for a card without a picture, and nothing for an unknown one", async () => {
  const screen = await render(<CardIcon cardName="VISIT_CARD" />);
  await expect.element(screen.getByText("A calendar")).toBeVisible();
  // An inherited property name, which a `Map` does not find.
  await screen.rerender(<CardIcon cardName="toString" />);
  expect(screen.container.innerHTML).toBe("");
});

it("draws the kept icon where a picture is gone", async () => {
  const gone = "http://localhost:9/gone.png";
  const screen = await render(<CardIcon cardName="VISIT_CARD" iconUrl={gone} />);
  await expect.element(screen.getByText("A calendar")).toBeVisible();
  // The address is unchanged and already known to be gone, so the picture is not tried again.
  await screen.rerender(<CardIcon cardName="TV_CARD" iconUrl={gone} />);
  expect(screen.container.innerHTML).toBe("");
});
