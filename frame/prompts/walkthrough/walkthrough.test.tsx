/*
 * Plays a whole home page journey: the card starts it, the popups lead through it, and its end
 * leaves neither popup nor card. The page hands its steps to the shared manager, while the wrapper
 * supplies what they point at.
 */
import { storage } from "@quarvel/core/storage";
import { Text } from "react-native";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import {
  CARD_SEEN_KEY,
  headerPopups,
  PageName,
  POPUP_SEEN_KEY,
  SlimOnboardingCard,
  useWalkthroughData,
  WalkthroughPopupWrapper,
} from ".";

/**
 * Kept outside the component because the hook's effect compares the array by identity: a new one
 * at each render would set the steps again each time.
 */
const tooltips = ["Cards", "Lines", "Search"].map((title) => ({ location: PageName.HOME_PAGE, title }));

function Home() {
  useWalkthroughData(PageName.HOME_PAGE, tooltips);
  return (
    <>
      <WalkthroughPopupWrapper popups={headerPopups}>
        <Text>Home</Text>
      </WalkthroughPopupWrapper>
      <SlimOnboardingCard />
    </>
  );
}

it("starts from the card, points at what is there and is over after its last step", async () => {
  await storage.remove(CARD_SEEN_KEY);
  await storage.remove(POPUP_SEEN_KEY);
  const screen = await render(<Home />);
  await expect.element(screen.getByText("Home")).toBeVisible();

  await screen.getByText("Take a quick tour").click();
  // The header has home page anchors at 1, 2 and 3 but none at 0, so "Cards" is passed over and
  // the journey opens at index 1, shown as 2 of 3.
  await expect.element(screen.getByText("Lines")).toBeVisible();
  await expect.element(screen.getByText("2 of 3")).toBeVisible();
  await screen.getByRole("button", { name: "Next" }).click();
  await expect.element(screen.getByText("Search")).toBeVisible();
  await screen.getByRole("button", { name: "Got it" }).click();
  await expect.element(screen.getByText("Search")).not.toBeInTheDocument();
  await expect.element(screen.getByText("Take a quick tour")).not.toBeInTheDocument();
});
