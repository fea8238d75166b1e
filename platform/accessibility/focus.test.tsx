import { expect, it } from "vitest";
import { focusForAccessibility } from ".";

it("never takes the keyboard from a field that somebody types in", () => {
  const heading = document.body.appendChild(document.createElement("h1"));
  const field = document.body.appendChild(document.createElement("input"));
  field.focus();
  focusForAccessibility({ current: heading });
  expect(document.activeElement).toBe(field);
  field.blur();
  focusForAccessibility({ current: heading });
  expect(document.activeElement).toBe(heading);
});
