/*
 * Draws the older theme's icons in a browser and checks their size, paint and test id. drawn
 * renders one element and reads its svg back as plain values, which most of the tests compare. The
 * tables settle which property wins when several are given and which names find an icon. The last
 * test swaps two icons that are called as functions.
 */
import { trendingUpIconTestID } from "@quarvel/ui/icons/frame";
import { lightModeColors } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { MyQuarvelIconByName, MyQuarvelIcons, MyQuarvelPictograms } from ".";

/** The drawn size, the paints of the shapes and the test id of a picture. */
async function drawn(element: ReactElement) {
  // Each render gets a container of its own, so two calls in one test don't find each other's svg.
  const { container } = await render(element);
  const svg = container.querySelector("svg");
  // Undefined means that nothing was drawn; the test of names relies on it.
  if (!svg) return undefined;
  // Waits for the shapes, since paints read from an svg that is still empty would be an empty
  // list.
  await expect.poll(() => svg.childElementCount).toBeGreaterThan(0);
  const { width, height } = svg.getBoundingClientRect();
  // A shape without a fill attribute is judged by its stroke. The text "none" counts as a fill, so
  // the stroke is not read then.
  const paints = [...svg.querySelectorAll("path, circle, rect")].map(
    (shape) => shape.getAttribute("fill") || shape.getAttribute("stroke"),
  );
  return { size: [width, height], paints, testID: svg.dataset.testid };
}

const { HIGH_EMPHASIS, RED, BLUE } = lightModeColors;

const {
  Ai,
  Calendar1,
  Gear,
  Phone,
  PhoneCase,
  SmartHomeDevice,
  ThumbsUp,
  TrendingUp,
  Upload,
  Wifi,
  CustomWifiPin,
} = MyQuarvelIcons;

// Each row names the one paint that all shapes of the picture must have. A width beats a size for
// its own side only, so size 24 with width 30 gives 30 by 24. A size of 0 counts as not given and
// leaves 32 by 32, and a color beats a colorKey.
it.each([
  { icon: "an icon without properties", element: <Gear />, size: [32, 32], paint: HIGH_EMPHASIS },
  { icon: "an icon with a size", element: <Gear size={24} />, size: [24, 24], paint: HIGH_EMPHASIS },
  {
    icon: "a width beside a size",
    element: <Gear size={24} width={30} />,
    size: [30, 24],
    paint: HIGH_EMPHASIS,
  },
  { icon: "a size of 0", element: <Gear size={0} />, size: [32, 32], paint: HIGH_EMPHASIS },
  {
    icon: "a sized style",
    element: <Gear style={{ width: 16, height: 16 }} />,
    size: [16, 16],
    paint: HIGH_EMPHASIS,
  },
  { icon: "a palette key", element: <Gear colorKey="RED" />, size: [32, 32], paint: RED },
  {
    icon: "a colour beside a key",
    element: <Gear colorKey="RED" color="#123456" />,
    size: [32, 32],
    paint: "#123456",
  },
  {
    icon: "a fill on a picture of one colour",
    element: <Gear fill="#123456" />,
    size: [32, 32],
    paint: HIGH_EMPHASIS,
  },
  {
    icon: "a picture painted by fill",
    element: <Ai fill="#123456" color="#654321" />,
    size: [24, 24],
    paint: "#123456",
  },
  { icon: "the same without fill", element: <Ai color="#654321" />, size: [24, 24], paint: "none" },
  {
    icon: "a colour where only keys count",
    element: <Upload color="#123456" />,
    size: [32, 32],
    paint: HIGH_EMPHASIS,
  },
  { icon: "a key where only keys count", element: <Upload colorKey="RED" />, size: [32, 32], paint: RED },
  { icon: "a house, large by itself", element: <SmartHomeDevice />, size: [64, 64], paint: HIGH_EMPHASIS },
  { icon: "a thumb, smaller than its canvas", element: <ThumbsUp />, size: [24, 24], paint: HIGH_EMPHASIS },
  { icon: "a small Wi-Fi sign", element: <Wifi />, size: [16, 16], paint: HIGH_EMPHASIS },
  {
    icon: "a calendar with more detail",
    element: <Calendar1 size={48} />,
    size: [48, 48],
    paint: HIGH_EMPHASIS,
  },
  { icon: "a phone, blue by itself", element: <Phone />, size: [32, 32], paint: BLUE },
])("draws $icon", async ({ element, size, paint }) => {
  const picture = await drawn(element);
  // A picture that was not drawn gives undefined here and fails the row.
  expect(picture?.size).toEqual(size);
  // Sets drop repeats, so the number of shapes doesn't matter, but a single shape in another paint
  // fails the row.
  expect(new Set(picture?.paints)).toEqual(new Set([paint]));
});

// The width comes from the parent of 120, while the height stays at 21.
it("stretches a phone's case over the width it gets", async () => {
  const picture = await drawn(
    <div style={{ width: 120 }}>
      <PhoneCase />
    </div>,
  );
  expect(picture?.size).toEqual([120, 21]);
});

// Gear and Phone take the caller's test id; TrendingUp and CustomWifiPin keep their own whatever
// the caller says.
it.each([
  { icon: "a gear", Icon: Gear, testID: "mine" },
  { icon: "a phone", Icon: Phone, testID: "mine" },
  { icon: "a rising trend", Icon: TrendingUp, testID: trendingUpIconTestID },
  { icon: "a Wi-Fi pin", Icon: CustomWifiPin, testID: "CustomWifiPin_testID" },
])("gives $icon the test id $testID when the caller says mine", async ({ Icon, testID }) => {
  expect((await drawn(<Icon testID="mine" />))?.testID).toBe(testID);
});

it("paints a pictogram's lines in the given colour and leaves its telling detail to the brand", async () => {
  const plain = await drawn(<MyQuarvelPictograms.Smartphone />);
  const red = await drawn(<MyQuarvelPictograms.Smartphone colorKey="RED" />);
  // With HIGH_EMPHASIS exchanged for RED, the plain picture must match the red one shape by shape
  // and in order, so the key changed nothing else.
  expect(plain?.paints.map((paint) => (paint === HIGH_EMPHASIS ? RED : paint))).toEqual(red?.paints);
  // Without this, a picture that turned red as a whole could pass the comparison above.
  expect(red?.paints).toContain(lightModeColors.ALWAYS_QUARVEL_BLUE);
});

// Three spellings find the same icon, but one with a small first letter and capitals inside does
// not. "constructor" is there because plain objects inherit it: a lookup that took inherited keys
// would find something under that name.
it.each([
  { name: "CheckCircle", isFound: true },
  { name: "check_circle", isFound: true },
  { name: "CHECK_CIRCLE", isFound: true },
  { name: "checkCircle", isFound: false },
  { name: "constructor", isFound: false },
  { name: "", isFound: false },
  { name: undefined, isFound: false },
])("asked for the icon $name, draws it: $isFound", async ({ name, isFound }) => {
  expect(Boolean(await drawn(<MyQuarvelIconByName name={name} />))).toBe(isFound);
});

it("lets two icons change places where they are called as functions", async () => {
  // The chosen icon runs inside Toggle's own render, so hooks that it calls count as Toggle's. If
  // Eye and EyeOff called different hooks, the rerender would break React's rule of a fixed hook
  // order.
  const Toggle = ({ isShown }: { isShown: boolean }) =>
    (isShown ? MyQuarvelIcons.EyeOff : MyQuarvelIcons.Eye)({ testID: isShown ? "hide" : "show" });
  const { container, rerender } = await render(<Toggle isShown={false} />);
  await rerender(<Toggle isShown />);
  expect(container.querySelector("svg")?.dataset.testid).toBe("hide");
});
