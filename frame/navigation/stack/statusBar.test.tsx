/*
 * Checks which bar style the hook leaves on React Native's StatusBar for two headers, with and
 * without a wish for dark text.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { StatusBar } from "react-native";
import { expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { useStatusBarAppearance } from ".";

it.each([
  { header: "classic", isDarkText: undefined, style: "dark-content" },
  { header: "classic", isDarkText: false, style: "light-content" },
  { header: "ribbon", isDarkText: undefined, style: "light-content" },
  { header: "ribbon", isDarkText: true, style: "dark-content" },
])("in light mode, $style under the $header header when asked for dark text: $isDarkText", async (row) => {
  // The mock answers every flag alike: all on for the ribbon rows, all off for the classic ones.
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(row.header === "ribbon");
  const setBarStyle = vi.spyOn(StatusBar, "setBarStyle");
  await renderHook(() => useStatusBarAppearance(row.isDarkText));
  // Just the last call counts, so an earlier one with another style does not fail the row.
  expect(setBarStyle).toHaveBeenLastCalledWith(row.style);
});
