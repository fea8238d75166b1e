/*
 * Runs the colour hooks inside a rendered component and compares their results with the light
 * palette, so the page must be in the light scheme.
 */
import { expect, it } from "vitest";
import { renderHook } from "vitest-browser-react";
import { lightModeColors, useColors, useDarkModeSelect, useSingleStyleWithColors } from "./index";

it("puts the palette's colours where styles name them", async () => {
  const styles = {
    selected: { borderColor: "BLUE", backgroundColor: "UTILITY_BLUE", borderWidth: 1.5 },
    plain: { borderColor: "#123456", alignSelf: "center" as const },
  };
  // The styles are built outside the callback so that a repeated render passes the same object;
  // the hook memoizes on that reference.
  const { result } = await renderHook(() => useSingleStyleWithColors(styles));
  expect(result.current).toEqual({
    selected: {
      borderColor: lightModeColors.BLUE,
      backgroundColor: lightModeColors.UTILITY_BLUE,
      borderWidth: 1.5,
    },
    plain: styles.plain,
  });
});

it("gives an empty value for the light scheme when that is what was asked for", async () => {
  const { result } = await renderHook(() => [useDarkModeSelect("", "#000000"), useColors("BLACK")]);
  expect(result.current).toEqual(["", lightModeColors.BLACK]);
});
