/*
 * Builds the Lottie animations of the shop's pages in code, once, when the module loads. The
 * placeholders pulse in opacity and come in a light and a dark version. The background has three
 * rings that grow one after the other.
 */
import { circle, fill, group, lottieDocument } from "@quarvel/ui/design-system/animation";
import { DarkColor, LightColor } from "@quarvel/ui/design-system/tokens";

const FOLDER = "@features/shopMakeover/assets/lottie";

/** The whole box breathes; the shape reaches beyond the canvas on all sides. */
function breathing(name: string, color: string, [from, to] = [40, 100]) {
  // Ends on the value it starts with, so a repeat shows no jump: by default 40 at frame 0, 100 at
  // frame 45 and 40 again at frame 90.
  const opacity = [
    [0, from],
    [45, to],
    [90, from],
  ] as const;
  const source = lottieDocument(name, 90, [group([circle(80), fill(color)], { opacity })]);
  return { source, imageAssetsFolder: `${FOLDER}/${name}.json` };
}

/**
 * A range left out arrives in `breathing` as undefined and so takes the default there.
 */
const inBothSchemes = (name: string, range?: [number, number]) => ({
  light: breathing(`${name}Light`, LightColor.grays300, range),
  dark: breathing(`${name}Dark`, DarkColor.grays300, range),
});

/** Neighbours breathe in turn. */
export const leftButtonPlaceholder = inBothSchemes("wirelessActionButtonLeftPlaceholder");
/**
 * The reverse of the left button: at frame 0 this one is at 100 and the left at 40, at frame 45 it
 * is the other way round.
 */
export const rightButtonPlaceholder = inBothSchemes("wirelessActionButtonRightPlaceholder", [100, 40]);
export const carouselPlaceholder = inBothSchemes("carouselPlaceholder");
export const cardPlaceholder = inBothSchemes("cardPlaceholder", [100, 60]);

/**
 * Each ring grows for 50 frames. The last starts at frame 30 and ends at 80, exactly the length of
 * the background, so a later start would be cut short.
 */
const ring = (diameter: number, startFrame: number) =>
  group([circle(diameter), fill(`${LightColor.colorBrandblue}14`)], {
    scale: [
      [startFrame, 70],
      [startFrame + 50, 100],
    ],
  });

/** Rings that spread once, as on still water. */
export const background = {
  source: lottieDocument("background", 80, [ring(20, 0), ring(32, 15), ring(46, 30)]),
  imageAssetsFolder: `${FOLDER}/background.json`,
};
