/*
 * Checks in a browser that links inside the warning look like plain text and stay without effect.
 */
import { lightModeColors } from "@quarvel/ui/theme";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Warnings } from "./Warnings";

it("draws the warning's links like the words around them, and does not follow them", async () => {
  // Records calls and opens no window, should a link be followed after all.
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  const text = 'See <a href="https://quarvel.example/p65">the list</a>.';
  const screen = await render(<Warnings prop65Warning={{ title: "Warning", text }} />);
  // Exact, so that the sentence around the link doesn't match.
  const link = screen.getByText("the list", { exact: true });
  await expect
    .element(link)
    .toHaveStyle({ color: lightModeColors.HIGH_EMPHASIS, textDecorationLine: "none" });
  await link.click();
  expect(open).not.toHaveBeenCalled();
});
