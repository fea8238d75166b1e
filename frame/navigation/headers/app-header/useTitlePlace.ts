import { HeaderButtonsMap, type HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { useWindowSize } from "@quarvel/platform/appearance";
import { Spacing } from "@quarvel/ui/theme";
import { useRef, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { useDynamicWidth } from "./useDynamicWidth";

const LEAST_CENTRED_WIDTH = 120;
const LETTER_WIDTH = 10;
/** A longer title takes two lines. */
const LONGEST_LINE = 18;
const BUTTON_WIDTH = 46;

/** Buttons that stand on the tabs' own pages too: they give way to a title, the first one first. */
const SPARED_FIRST = [HeaderButtonsMap.SETTINGS, HeaderButtonsMap.SEARCH, HeaderButtonsMap.KINDREL];

/**
 * The title stands in the middle. Where the buttons leave no room there it moves to the left,
 * and where they leave too little for its words, the back button's label and some of them give way.
 */
export function useTitlePlace(title: string, buttons: HeaderOptions["headerButtonsOptions"]) {
  const { width: windowWidth } = useWindowSize();
  const { handleDynamicLayout, widthAnimatedStyle } = useDynamicWidth();
  const sides = useRef({ left: 0, right: 0 });
  const [titleStart, setTitleStart] = useState<number>();
  const [sparing, setSparing] = useState({ windowWidth, count: 0 });
  const spareCount = sparing.windowWidth === windowWidth ? sparing.count : 0;
  const spared = SPARED_FIRST.filter((key) => !buttons?.[key]?.hideButton).slice(0, spareCount);

  const measure = (side: "left" | "right") => (event: LayoutChangeEvent) => {
    sides.current[side] = event.nativeEvent.layout.width;
    const { left, right } = sides.current;
    const widest = Math.max(left, right);
    const start =
      windowWidth - 2 * widest < LEAST_CENTRED_WIDTH
        ? Math.max(left && left + Spacing.XS, Spacing.L)
        : undefined;
    setTitleStart(start);
    handleDynamicLayout(start ?? widest, start === undefined ? widest : right);

    const wanted = Math.min(title.trim().length, LONGEST_LINE) * LETTER_WIDTH;
    const missing = start === undefined ? 0 : wanted - (windowWidth - start - right);
    if (side === "right" && missing > 0)
      setSparing({ windowWidth, count: spareCount + Math.ceil(missing / BUTTON_WIDTH) });
  };

  return { titleStart, widthAnimatedStyle, isCrowded: spareCount > 0, spared, measure };
}
