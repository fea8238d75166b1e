/*
 * Mounts close and chevron marks in a browser and reads size and fills back from the drawn SVG.
 * One table covers how the disc and the cross of the filled close mark get their colours, the
 * other the different ways in which the element makers are called.
 */
import { lightModeColors } from "@quarvel/ui/theme";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import {
  CloseCircleFilled,
  chevronLeftIcon,
  closeIcon,
  customChevronLeftIcon,
  customChevronRightIcon,
} from ".";

/**
 * The expected colours come from the light palette, so the cases hold while the theme hook gives
 * light mode.
 */
const { HIGH_EMPHASIS, WHITE } = lightModeColors;

// With no colour the disc is HIGH_EMPHASIS, which turns the cross white. An empty colour is
// replaced by WHITE inside the component, so the pair is the other way round.
it.each([
  { given: "nothing", props: {}, cross: WHITE, disc: HIGH_EMPHASIS },
  { given: "a colour", props: { color: "#123456" }, cross: HIGH_EMPHASIS, disc: "#123456" },
  { given: "an empty colour", props: { color: "" }, cross: HIGH_EMPHASIS, disc: WHITE },
  { given: "a fill", props: { fill: "#123456" }, cross: "#123456", disc: HIGH_EMPHASIS },
])("the cross stands out from its disc when the caller gives $given", async ({ props, cross, disc }) => {
  const { container } = await render(<CloseCircleFilled {...props} />);
  // The circle lies beneath the glyph and shows through as the cross, so its fill is the cross's
  // colour and the path's fill is the disc's.
  expect(container.querySelector("circle")?.getAttribute("fill")).toBe(cross);
  expect(container.querySelector("path")?.getAttribute("fill")).toBe(disc);
});

/**
 * JSX takes a lower-case name for a host element, so the function needs a capitalised alias to be
 * drawn as a component.
 */
const Back = customChevronLeftIcon;

// These calls run while the table is built, outside a render, which works because the makers call
// no hooks.
it.each([
  { call: "without arguments", element: customChevronLeftIcon(), width: 24, color: HIGH_EMPHASIS },
  { call: "as a component", element: <Back />, width: 24, color: HIGH_EMPHASIS },
  { call: "with a colour alone", element: chevronLeftIcon("#123456"), width: 24, color: "#123456" },
  {
    call: "with a size and a colour",
    element: customChevronRightIcon({}, { width: 20, height: 20 }, "#123456"),
    width: 20,
    color: "#123456",
  },
  { call: "with sizes that are texts", element: closeIcon("7", "7"), width: 7, color: HIGH_EMPHASIS },
])("a mark that is called $call is drawn", async ({ element, width, color }) => {
  const { container } = await render(element);
  expect(container.querySelector("svg")?.getBoundingClientRect().width).toBe(width);
  expect(container.querySelector("path")?.getAttribute("fill")).toBe(color);
});
