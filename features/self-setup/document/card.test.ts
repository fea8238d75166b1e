import { readCard } from "@quarvel/frame/adaptive-cards";
import { expect, it } from "vitest";
import { isWaitingCard, readSpeedInfo, replacePlaceholders, splitAdaptiveCard } from "./card";

const card = (...body: object[]) => readCard({ type: "AdaptiveCard", body })!;
const words = (text: string) => ({ type: "TextBlock", text });
const bar = { type: "ProgressBar" };

it("splits a card by the first element of each id, and counts only the header's progress bar", () => {
  const whole = card(
    { id: "header", items: [words("first")] },
    { id: "header", items: [bar] },
    { id: "body", items: [bar] },
  );
  const { header, footer, headerHasProgress } = splitAdaptiveCard(whole);
  expect(header?.body).toEqual([{ type: "", items: [words("first")] }]);
  expect(footer?.body).toEqual([]);
  expect(headerHasProgress).toBe(false);
  expect(whole.body?.[0]?.id).toBe("header");
});

it("fills nested placeholders in a copy, and leaves what has no label", () => {
  const tray = { type: "Action.ShowCard", title: "NAME" };
  const items = (name: string) => [
    words(name),
    words("EMPTY"),
    words("constructor"),
    { actions: [{ type: "Action.Submit", title: name }, tray] },
  ];
  const template = card({ columns: [{ items: items("NAME") }] });
  expect(replacePlaceholders(template, { NAME: "Home", EMPTY: "" })).toEqual(
    card({ columns: [{ items: items("Home") }] }),
  );
  expect(template).toEqual(card({ columns: [{ items: items("NAME") }] }));
});

const submit = (buttonType?: string) => ({
  actions: [{ type: "Action.Submit", data: { uiData: { buttonType } } }],
});

it.each([
  { holds: "only words", element: words("Wait"), waits: true },
  { holds: "a call to support", element: submit("call"), waits: true },
  { holds: "a camera button", element: submit("image"), waits: false },
  { holds: "an input", element: { type: "Input.Text" }, waits: false },
  {
    holds: "an input in a tray",
    element: { actions: [{ card: { body: [{ type: "Input.Text" }] } }] },
    waits: false,
  },
])("a card with $holds is polled: $waits", ({ element, waits }) => {
  expect(isWaitingCard(card(element))).toBe(waits);
});

it("reads speeds only where both columns hold a measurement", () => {
  const row = (...cells: object[]) => ({ columns: cells.map((cell) => ({ items: [cell] })) });
  const measured = { items: [row({ url: "a.png" }, words(" Down ")), row(words("948"), words("Mbps"))] };
  const speedsOf = (...columns: object[]) => readSpeedInfo(card(...columns).body);
  expect(speedsOf(measured, { items: [row({ url: "b.png" })] })?.download).toEqual({
    label: "Down",
    value: "948",
    unit: "Mbps",
  });
  expect(speedsOf(measured, { items: [words("plain")] })).toBeUndefined();
});
