/*
 * Checks that the caret stays by the digit just typed or removed while the mask sets its
 * separators anew. Each case gives the text and caret before, the keys, and both afterwards, for a
 * phone, a card and an amount.
 */
import { useState } from "react";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { MaskedInput, type MaskedInputProps } from "./MaskedInput";

const phone = { options: { mask: "999.999.9999" } };
/**
 * With 4111 1111 another 1 gives the same text wherever it is typed, so the caret cannot be found
 * by comparing texts.
 */
const card = { type: "credit-card" };
const money = { type: "money" };

/** `isLate` stands for a form that hands the value back a moment later. */
function Field({ start, isLate, ...mask }: MaskedInputProps & { start: string; isLate?: boolean }) {
  const [value, setValue] = useState(start);
  // When late, the new value comes in a later task, so the field lives for a moment with the old
  // one.
  const keep = (text: string) => (isLate ? setTimeout(() => setValue(text)) : setValue(text));
  return <MaskedInput {...mask} value={value} onChangeText={keep} />;
}

// "|" is the caret.
it.each([
  { what: "a corrected first digit", mask: phone, from: "1|23.456", keys: "{Backspace}9", to: "9|23.456" },
  { what: "digits typed over a dot", mask: phone, from: "12|3.456", keys: "78", to: "127.8|34.56" },
  {
    what: "backspace at a dot",
    mask: phone,
    from: "123.|456",
    keys: "{Backspace}{Backspace}",
    to: "12|4.56",
  },
  { what: "a letter", mask: phone, from: "1|23.456", keys: "x", to: "1|23.456" },
  { what: "typing on", mask: phone, from: "12|", keys: "3456", to: "123.456|" },
  { what: "one of many equal digits", mask: card, from: "41|11 1111", keys: "1", to: "411|1 1111 1" },
  { what: "a slow form", mask: { ...card, isLate: true }, from: "4|111 1111", keys: "2", to: "42|11 1111 1" },
  { what: "a longer amount", mask: money, from: "$1|23.45", keys: "90", to: "$19,0|23.45" },
  { what: "a first amount", mask: money, from: "|", keys: "105", to: "$1.05|" },
])("the caret keeps its place with $what", async ({ mask, from, keys, to }) => {
  const screen = await render(<Field {...mask} start={from.replace("|", "")} />);
  const input = screen.getByRole("textbox").element() as HTMLInputElement;
  input.focus();
  // The marker's index equals the number of signs before it: "12|3.456" puts the caret at 2.
  input.setSelectionRange(from.indexOf("|"), from.indexOf("|"));
  await userEvent.keyboard(keys);
  // Writes the marker back into the live value, so text and caret are compared in one string.
  const shown = (caret = input.selectionEnd ?? 0) =>
    `${input.value.slice(0, caret)}|${input.value.slice(caret)}`;
  // Polling gives the late form time to hand its value back.
  await expect.poll(() => shown()).toBe(to);
});
