import { getHeaderButtonRefByKey, type HeaderButtonsMap } from "@quarvel/frame/navigation/headers/registry";
import { measureInApp } from "@quarvel/platform/appearance";
import type { ViewStyle } from "react-native";
import { headerDispatch, setIconToHighlightPosition } from "./headerSlice";

const HIGHLIGHT_SIZE = 99;

/** Finds where a header button stands in the app, so that a promotion can draw a ring around it. */
export function updateHeaderIconToHighlightPosition(key: HeaderButtonsMap) {
  measureInApp(getHeaderButtonRefByKey(key)?.current, (x, y, width, height) => {
    // A hidden button has no size, and no place to point at.
    if (width && height) headerDispatch(setIconToHighlightPosition({ x: x + width / 2, y: y + height / 2 }));
  });
}

/** Centres the promotion's ring on the point. */
export const getHeaderIconLocationStyle = (x: number, y: number): ViewStyle => ({
  position: "absolute",
  left: x - HIGHLIGHT_SIZE / 2,
  top: y - HIGHLIGHT_SIZE / 2,
});
