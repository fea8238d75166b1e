/*
 * Exercises the card helpers on small hand-built cards: splitting, filling placeholders, deciding
 * on polling, numbering steps and reading speeds. The builders keep each case down to the fields
 * that matter. Cards go through readCard first, so both sides of a comparison have the same
 * normalised form.
 */
import { nodesOf, readCard } from "@quarvel/frame/adaptive-cards";
import { expect, it } from "vitest";
import { readActivationResponse } from "./activationResponse";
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
  // A part that the card lacks is still a card, with an empty body, and not undefined.
  expect(footer?.body).toEqual([]);
  expect(headerHasProgress).toBe(false);
  // The split clears the id on a copy only, so the same card can be split again.
  expect(whole.body?.[0]?.id).toBe("header");
});

it("fills nested placeholders in a copy, and leaves what has no label", () => {
  // The map has a label for this title, but only texts and submit titles are filled, so a tray's
  // title stays as it is.
  const tray = { type: "Action.ShowCard", title: "NAME" };
  // Every plain object inherits "constructor", so this word would be replaced by a function if the
  // lookup did not insist on the map's own keys.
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

/**
 * The extra data is spread last, so a uiData in it replaces the one built from buttonType.
 */
const submit = (buttonType?: string, data?: object) => ({
  actions: [{ type: "Action.Submit", data: { uiData: { buttonType }, ...data } }],
});

it.each([
  { holds: "only words", element: words("Wait"), waits: true },
  { holds: "a call to support", element: submit("call"), waits: true },
  { holds: "a button that ends the setup", element: submit(undefined, { event: "DONE" }), waits: true },
  {
    holds: "a button that leaves the setup",
    element: submit(undefined, { uiData: { callAction: false } }),
    waits: true,
  },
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

it("numbers the steps of a card as they are read, wherever they stand", () => {
  const step = (text: string) => ({ type: "TextBlock", style: "inlineNumberBadge", text });
  const row = (text: string) => ({
    type: "ColumnSet",
    columns: [{ items: [{ type: "Image" }] }, { items: [step(text)] }],
  });
  // The first step stands directly in the container and the second inside a column. The plain text
  // and the image take no number, which leaves 1 and 2.
  const body = [{ id: "body", items: [words("Two steps"), step("Plug in"), row("Turn on")] }];
  const { adaptiveCard } = readActivationResponse({ adaptiveCard: { body } });
  const steps = nodesOf(adaptiveCard).filter(({ badgeNumber }) => badgeNumber);
  expect(steps.map(({ badgeNumber, text }) => `${badgeNumber} ${text}`)).toEqual(["1 Plug in", "2 Turn on"]);
});

it("reads speeds only where both columns hold a measurement", () => {
  const row = (...cells: object[]) => ({ columns: cells.map((cell) => ({ items: [cell] })) });
  const measured = { items: [row({ url: "a.png" }, words(" Down ")), row(words("948"), words("Mbps"))] };
  const speedsOf = (...columns: object[]) => readSpeedInfo(card(...columns).body);
  // An icon alone makes a column count: the second one has no label, value or unit, yet the pair
  // is returned. The label also shows that texts are trimmed.
  expect(speedsOf(measured, { items: [row({ url: "b.png" })] })?.download).toEqual({
    label: "Down",
    value: "948",
    unit: "Mbps",
  });
  // Here the second column has no cells at all, and one missing measurement voids the pair.
  expect(speedsOf(measured, { items: [words("plain")] })).toBeUndefined();
});
