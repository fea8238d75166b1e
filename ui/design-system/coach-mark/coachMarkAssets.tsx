import { DarkColor, LightColor, ThemeModes } from "@quarvel/ui/design-system/tokens";
import type { ComponentType } from "react";
import { Path, Svg, type SvgProps } from "react-native-svg";

const [WIDTH, HEIGHT, RADIUS] = [358, 180, 16];

/** The height of the beak in a bubble of the usual size. */
export const BEAK = 12;

/** A bubble whose beak points up or down, its tip so many points from the left. */
function outline(side: "top" | "bottom", tip: number): string {
  const corner = `a${RADIUS} ${RADIUS} 0 0 1`;
  const [top, bottom] = side === "top" ? [BEAK, HEIGHT - 0.5] : [0.5, HEIGHT - BEAK];
  const upward = side === "top" ? `H${tip - BEAK}L${tip} 1L${tip + BEAK} ${top}` : "";
  const downward = side === "bottom" ? `H${tip + BEAK}L${tip} ${HEIGHT - 1}L${tip - BEAK} ${bottom}` : "";
  return [
    `M${RADIUS} ${top}${upward}H${WIDTH - RADIUS - 0.5}${corner} ${RADIUS} ${RADIUS}`,
    `V${bottom - RADIUS}${corner} ${-RADIUS} ${RADIUS}${downward}H${RADIUS}${corner} ${-RADIUS} ${-RADIUS}`,
    `V${top + RADIUS}${corner} ${RADIUS} ${-RADIUS}z`,
  ].join("");
}

function bubble(side: "top" | "bottom", tip: number) {
  const path = outline(side, tip);
  const inScheme =
    (colors: { uiContainersNested: string; uiContainersStroke: string }): ComponentType<SvgProps> =>
    (props) => (
      <Svg viewBox={`0 0 ${WIDTH} ${HEIGHT}`} {...props}>
        <Path d={path} fill={colors.uiContainersNested} stroke={colors.uiContainersStroke} />
      </Svg>
    );
  return { [ThemeModes.LIGHT]: inScheme(LightColor), [ThemeModes.DARK]: inScheme(DarkColor) };
}

/** The bubble's backgrounds, by the place of its beak. */
export const coachMarkAssets = {
  topRight: bubble("top", 270),
  topRightEdge: bubble("top", 326),
  bottomLeft: bubble("bottom", 60),
  bottomMiddle: bubble("bottom", WIDTH / 2),
  bottomRightEdge: bubble("bottom", 326),
};

export type CoachMarkPosition = keyof typeof coachMarkAssets;

/** The beak stays clear of the round corners. */
const tipAt = (share: number) => Math.min(Math.max(share * WIDTH, RADIUS + BEAK), WIDTH - RADIUS - BEAK);

/** The background, stretched over the whole bubble. */
export function CoachMarkAsset(
  position: CoachMarkPosition | (string & {}),
  isDarkMode: boolean,
  beakAt?: number,
) {
  if (!Object.hasOwn(coachMarkAssets, position)) return undefined;
  const drawings =
    beakAt === undefined
      ? coachMarkAssets[position as CoachMarkPosition]
      : bubble(position.startsWith("top") ? "top" : "bottom", tipAt(beakAt));
  const Drawing = drawings[isDarkMode ? ThemeModes.DARK : ThemeModes.LIGHT];
  return <Drawing width="100%" height="100%" preserveAspectRatio="none" />;
}
