/*
 * Checks in a browser what the owner is told: the new state when a chip is pressed, and the id
 * with the position when an item is picked from the sheet.
 */
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Chip } from "./Chip";
import { ItemPickerBottomSheet } from "./ItemPickerBottomSheet";

it("is chosen and given up by pressing it, apart from being taken away", async () => {
  const onPress = vi.fn();
  const onDismiss = vi.fn();
  // Rendered once and never again with other props, so the changes of state below come from the
  // chip itself.
  const screen = await render(<Chip label="Phones" isSelected onPress={onPress} onDismiss={onDismiss} />);
  const chip = screen.getByRole("checkbox", { name: "Phones" });
  await chip.click();
  await expect.element(chip).not.toBeChecked();
  await chip.click();
  await expect.element(chip).toBeChecked();
  // Each call carries the state after the press: given up first, then chosen again.
  expect(onPress.mock.calls).toEqual([["default"], ["selected"]]);

  await screen.getByRole("button", { name: "Remove Phones" }).click();
  // One call for the cross and still two for the chip: taking it away does not count as a press on
  // it.
  expect([onDismiss, onPress].map((press) => press.mock.calls.length)).toEqual([1, 2]);
});

it("picks an item with its position from the sheet", async () => {
  const onSelect = vi.fn();
  // The first entry has no description, so its title alone is its spoken name.
  const item = [
    { id: "phone-1", title: "Jane's phone" },
    { id: "phone-2", title: "Leo's phone", description: "(555) 014-7724" },
  ];
  const screen = await render(
    <SafeAreaProvider>
      <ItemPickerBottomSheet
        visible
        selectedIndex={0}
        itemData={{ modalTitle: "Choose a device", item }}
        onSelect={onSelect}
      />
    </SafeAreaProvider>,
  );
  await expect.element(screen.getByRole("radio", { name: "Jane's phone" })).toBeChecked();
  // The spoken name joins title and description with a comma.
  await screen.getByRole("radio", { name: "Leo's phone, (555) 014-7724" }).click();
  expect(onSelect).toHaveBeenCalledWith("phone-2", 1);
});
