/*
 * Draws two circles on each other, a faint full one and a white one cut to the share gone.
 */
import { useColors } from "@quarvel/ui/theme";
import Svg, { Circle } from "react-native-svg";

const SIDE = 144;
const WIDTH = 10;
/**
 * The stroke straddles the radius, so half its width is taken off each side: (144 - 10) / 2 = 67.
 */
const RADIUS = (SIDE - WIDTH) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

/** How much is gone, from 0 to 1. The words beside it say it too. */
export function ProgressRing({ share }: { share: number }) {
  const { ALWAYS_WHITE, ALWAYS_TRANSP_WHITE_60 } = useColors();
  const ring = { cx: SIDE / 2, cy: SIDE / 2, r: RADIUS, strokeWidth: WIDTH, fill: "none" };
  // One dash as long as the ring, about 421, is shifted back by the part not yet gone: a share of
  // 0.25 shifts it by about 316 and leaves a quarter. The floor of 0.02 keeps a dot visible at the
  // start, and the turn of -90 degrees starts the arc at the top.
  return (
    <Svg width={SIDE} height={SIDE} aria-hidden>
      <Circle {...ring} stroke={ALWAYS_TRANSP_WHITE_60} strokeOpacity={0.5} />
      <Circle
        {...ring}
        stroke={ALWAYS_WHITE}
        strokeLinecap="round"
        strokeDasharray={`${LENGTH}`}
        strokeDashoffset={LENGTH * (1 - Math.min(Math.max(share, 0.02), 1))}
        transform={`rotate(-90 ${SIDE / 2} ${SIDE / 2})`}
      />
    </Svg>
  );
}
