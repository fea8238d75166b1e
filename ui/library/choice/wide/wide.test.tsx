/*
 * Drives both pickers in a browser and finds their cards by the radio role. The first test covers
 * the picker that keeps its own choice, the second the one whose owner keeps it. Rerendering
 * updates the mounted picker, so state survives unless the picker resets it.
 */
import { memo } from "react";
import { Text } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { TextWideCard } from "./TextWideCard";
import { WideCardListPicker } from "./WideCardListPicker";
import { WideCardListSubmittablePicker } from "./WideCardListSubmittablePicker";

/**
 * `memo` returns a wrapper without a display name of its own, so the picker has to look at the
 * wrapped component to accept this card.
 */
const RememberedCard = memo(TextWideCard);

it("chooses among its cards, passes strangers by and starts anew for another device", async () => {
  const onChildSelection = vi.fn();
  // The array is new on each call, so the picker must compare its values, not the reference, to
  // keep the choice when `phone` is rendered again.
  const picker = (device: string) => (
    <WideCardListPicker resetInitialSelection={[device, 36]} onChildSelection={onChildSelection}>
      <TextWideCard text="128 GB" />
      <Text>Free shipping</Text>
      {[<RememberedCard key="256" text="256 GB" />]}
    </WideCardListPicker>
  );
  const screen = await render(picker("phone"));
  expect(screen.getByText("Free shipping").elements()).toHaveLength(0);
  // The default `initialSelection` of -1 matches no card.
  expect(screen.getByRole("radio", { checked: true }).elements()).toHaveLength(0);

  const second = screen.getByRole("radio", { name: "256 GB" });
  await second.click();
  // Numbers are given after the filtering: the text between the cards takes none, so the second
  // card is 1, not 2.
  expect(onChildSelection).toHaveBeenCalledExactlyOnceWith(1);
  await screen.rerender(picker("phone"));
  await expect.element(second).toBeChecked();
  await screen.rerender(picker("tablet"));
  await expect.element(second).not.toBeChecked();
});

it("shows the choice that its owner keeps", async () => {
  const onChildSelection = vi.fn();
  const picker = (selectedCard: string) => (
    <WideCardListSubmittablePicker
      selectedCard={selectedCard}
      cardTypeByIndex={(index) => ["own", "new"][index]}
      onChildSelection={onChildSelection}
    >
      <TextWideCard text="My own phone" testID="own" />
      <TextWideCard text="A new phone" />
    </WideCardListSubmittablePicker>
  );
  const screen = await render(picker("own"));
  await expect.element(screen.getByTestId("own-innerWideCard-true")).toBeVisible();
  const other = screen.getByRole("radio", { name: "A new phone" });
  await other.click();
  // The press only reports index 1. The owner still says `own`, so the check moves only when `new`
  // is rendered.
  await expect.element(other).not.toBeChecked();
  expect(onChildSelection).toHaveBeenCalledWith(1);
  await screen.rerender(picker("new"));
  await expect.element(other).toBeChecked();
});
