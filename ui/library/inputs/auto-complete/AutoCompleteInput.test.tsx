/*
 * Drives the input in a real browser, where focus moves between the text box and the suggestions.
 * The tests cover picking by mouse and keyboard, closing the list when the focus leaves, and the
 * frame's colour for each status.
 */
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { AutoCompleteInput } from "./AutoCompleteInput";

/**
 * There is no invalidBorderColor here, which the case of the invalid status relies on.
 */
const colors = {
  defaultBorderColor: "#808080",
  focusBorderColor: "#0000FF",
  successBorderColor: "#008000",
  mainTextColor: "#000000",
  placeholderTextColor: "#404040",
  dropDownBackgroundColor: "#FFFFFF",
};
/**
 * "Hill Road" stands here twice on purpose: equal suggestions must still be told apart by their
 * index.
 */
const input = {
  colors,
  data: ["Hill Road", "Hill Road", "Hill Street", "Hillside"],
  placeholderText: "Street",
  inputWrapperTestID: "frame",
  getTextInputRef: () => {},
};

it.each(["mouse", "keyboard"])("takes over a suggestion that is picked by %s", async (device) => {
  const onItemSelect = vi.fn();
  const screen = await render(<AutoCompleteInput {...input} onItemSelect={onItemSelect} />);
  const street = screen.getByRole("textbox", { name: "Street" });
  const suggestions = screen.getByRole("button", { name: "Hill Road" });
  await expect.element(suggestions.first()).not.toBeInTheDocument();
  await street.click();
  await expect.element(screen.getByRole("group", { name: "showing 4 autosuggestions" })).toBeVisible();

  // Both ways pick the second row. The first Tab goes from the input to row 0, the next to row 1,
  // and Enter presses it.
  if (device === "mouse") await suggestions.nth(1).click();
  else await userEvent.keyboard("{Tab}{Tab}{Enter}");
  // The index 1 proves that the second of the two equal texts was taken, and that one pick is told
  // once.
  expect(onItemSelect).toHaveBeenCalledExactlyOnceWith("Hill Road", 1);
  await expect.element(street).toHaveValue("Hill Road");
  await expect.element(suggestions.first()).not.toBeInTheDocument();
});

it("puts its suggestions away when the keyboard goes on to what follows", async () => {
  const screen = await render(
    <>
      <AutoCompleteInput {...input} data={["Hill Road", "Hillside"]} />
      <button type="button">Next</button>
    </>,
  );
  await screen.getByRole("textbox").click();
  await userEvent.keyboard("{Tab}{Tab}");
  // The list must outlive the input's blur, or there would be no second suggestion to reach.
  await expect.element(screen.getByRole("button", { name: "Hillside" })).toHaveFocus();
  await userEvent.keyboard("{Tab}");
  await expect.element(screen.getByText("Hillside")).not.toBeInTheDocument();
});

it.each([
  { status: "success", blurred: "#008000", focused: "#0000FF" },
  // No colour was given for it.
  { status: "invalid", blurred: "#808080", focused: "#0000FF" },
])("frames an input that is $status", async ({ status, blurred, focused }) => {
  // With no data the list stays away, so focusing changes the frame alone.
  const screen = await render(<AutoCompleteInput {...input} data={[]} status={status} />);
  await expect.element(screen.getByTestId("frame")).toHaveStyle({ borderColor: blurred });
  await screen.getByRole("textbox").click();
  // Success gives way to the focus colour while one types.
  await expect.element(screen.getByTestId("frame")).toHaveStyle({ borderColor: focused });
});
