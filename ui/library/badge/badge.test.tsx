/*
 * Renders badges in a browser and checks the text's colour and its label.
 */
import { lightModeColors } from "@quarvel/ui/theme";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { Badge } from "./Badge";

// "fromTheServer" names no look, so it must fall back to the neutral one with its white text; the
// cast to never lets it past the type check.
it.each([
  { variant: "badgeBorderWarning", color: lightModeColors.ORANGE },
  { variant: "badgeFilledError", color: lightModeColors.WHITE },
  { variant: "fromTheServer", color: lightModeColors.WHITE },
])("$variant is written in $color and read in capitals", async ({ variant, color }) => {
  const screen = await render(<Badge variant={variant as never} text="Online" upperCase={false} />);
  await expect.element(screen.getByText("Online")).toHaveStyle({ color });
  await expect.element(screen.getByText("Online")).toHaveAttribute("aria-label", "ONLINE");
});
