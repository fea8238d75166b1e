/*
 * Runs the text field in a real browser and checks it by role, focus and attributes. Form links
 * several fields through one shared ref of slots, to follow the return key from field to field.
 * Address keeps its value outside the field, to follow the switch between the one-line text and
 * the input. The other tests render a single field and look at its bottom line and its clear
 * button.
 */
import { useRef, useState } from "react";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import type { InputRefs } from "./inputChain";
import { TextInputView, type TextInputViewProps } from "./TextInputView";
import { TextTestId, TouchableTestId } from "./testIds";

/**
 * Spread into a field to have it drawn by the masked input instead of the plain one.
 */
const mask = { maskOptions: { mask: "999.999.9999" } };

/**
 * Passing fewer slots than fields leaves the later fields without a place in the chain.
 */
function Form({ fields, slots = fields.length }: { fields: TextInputViewProps[]; slots?: number }) {
  // The slots must hold null, because a field claims its place with indexOf(null), which finds
  // nothing in an array of holes. The ref keeps the first array, so later renders do not empty the
  // slots.
  const inputRefs: InputRefs = useRef(Array(slots).fill(null));
  return fields.map((field) => <TextInputView key={field.fieldTitle} inputRefs={inputRefs} {...field} />);
}

it("the return key leads through the form, also over masked fields, and ends it", async () => {
  const onSubmitPressed = vi.fn();
  const screen = await render(
    <Form
      fields={[
        { fieldTitle: "Name" },
        { fieldTitle: "Phone", keyboardType: "number-pad", ...mask },
        { fieldTitle: "Other phone", ...mask },
        { fieldTitle: "City", onSubmitPressed },
      ]}
    />,
  );
  const titles = ["Name", "Phone", "Other phone", "City"];
  // Without exact, "Phone" would match "Other phone" as well.
  const field = (title: string) => screen.getByRole("textbox", { name: title, exact: true });
  const keys = titles.map((title) => field(title).element().getAttribute("enterkeyhint"));
  // Phone says "done" because of its number pad, though a field follows it. Other phone is masked
  // but has no number pad, so it says "next". City sits in slot 3 of 4, the last one, and says
  // "done".
  expect(keys).toEqual(["next", "done", "next", "done"]);

  await field("Name").click();
  // The click has focused Name, so the presses of Enter start from there and should reach the
  // other three in turn.
  for (const title of titles.slice(1)) {
    await userEvent.keyboard("{Enter}");
    await expect.element(field(title)).toHaveFocus();
  }
  expect(onSubmitPressed).not.toHaveBeenCalled();
  await userEvent.keyboard("{Enter}");
  expect(onSubmitPressed).toHaveBeenCalledOnce();
});

// Name takes the only slot. City finds no null, so its slot stays -1, and a field without a slot
// does not count as the last one: it says "next", not "done".
it("a field that found no place in the form leads nowhere", async () => {
  const screen = await render(<Form slots={1} fields={[{ fieldTitle: "Name" }, { fieldTitle: "City" }]} />);
  const city = screen.getByRole("textbox", { name: "City" });
  await expect.element(city).toHaveAttribute("enterkeyhint", "next");
});

/**
 * The field shows what this state holds, so the typed text has to travel out through onChangeText
 * and back in as inputValue.
 */
function Address({ blurEventHandler, start }: { blurEventHandler: () => void; start: string }) {
  const [address, setAddress] = useState(start);
  return (
    <TextInputView
      fieldTitle="Address"
      inputValue={address}
      onChangeText={setAddress}
      ellipsizeMode={{ mode: "tail", blurEventHandler }}
    />
  );
}

it("a long value is one line until it is pressed, and again once it is typed", async () => {
  const blurEventHandler = vi.fn();
  const screen = await render(<Address start="2100 Harbor View Drive" blurEventHandler={blurEventHandler} />);
  // The value is not empty and nobody is editing, so there is a touchable and no textbox yet.
  // Pressing it swaps in an input that focuses itself.
  await screen.getByTestId(TouchableTestId).click();
  const input = screen.getByRole("textbox", { name: "Address" });
  await expect.element(input).toHaveFocus();
  await input.fill("4 Hill Road");
  // Leaving the field ends the editing, which brings the one-line text back and calls the blur
  // handler.
  await userEvent.tab();
  await expect.element(screen.getByTestId(TextTestId)).toHaveTextContent("4 Hill Road");
  expect(blurEventHandler).toHaveBeenCalledOnce();
});

// Empty text is not cut, so the input is there from the start. Focus marks the field as being
// edited; without that, the "4" would make the text non-empty and swap the input away before "
// Hill" arrives.
it("an empty field keeps its input while the first letters are typed", async () => {
  const screen = await render(<Address start="" blurEventHandler={() => {}} />);
  await screen.getByRole("textbox", { name: "Address" }).click();
  await userEvent.keyboard("4 Hill");
  await expect.element(screen.getByRole("textbox", { name: "Address" })).toHaveValue("4 Hill");
});

it("tells the hint while one types, else the error, and neither when there is none", async () => {
  // Passing isFocus overrides the field's real focus, so both states can be shown without a click.
  const field = (isFocus: boolean, error?: string, hint?: string) => (
    <TextInputView fieldTitle="IMEI" isFocus={isFocus} error={error} bottomLabel={hint} useErrorIcon />
  );
  const screen = await render(field(true, "Too short", "15 digits"));
  await expect.element(screen.getByTestId("bottomLabelTestId")).toHaveTextContent("15 digits");
  await screen.rerender(field(false, "Too short", "15 digits"));
  await expect.element(screen.getByTestId("bottomLabelTestId")).toHaveTextContent("Too short");
  await screen.rerender(field(false));
  await expect.element(screen.getByTestId("bottomLabelTestId")).not.toBeInTheDocument();
});

it("the clear button keeps the keyboard open", async () => {
  // The mock leaves the text as it is; only the call and the focus afterwards are checked.
  const deleteText = vi.fn();
  const screen = await render(<TextInputView fieldTitle="City" useClearIcon deleteText={deleteText} />);
  const city = screen.getByRole("textbox", { name: "City" });
  await city.fill("San Jose");
  await screen.getByRole("button", { name: "Clear text" }).click();
  expect(deleteText).toHaveBeenCalledOnce();
  await expect.element(city).toHaveFocus();
});
