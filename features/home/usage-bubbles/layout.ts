/*
 * Turns the kinds on show into circles with a size, a state and a position. One bubble takes the
 * middle, the next is put at a fixed angle, and a further one is fitted against both the middle
 * and the bubble before it. The positions are worked out around the middle bubble and then moved,
 * so that the box around the cluster has its centre at zero.
 */
import {
  BETWEEN_COLLAPSED_BUBBLE_GAP,
  type BubbleKind,
  BubbleState,
  COLLAPSED_BUBBLE_RADIUS,
  DEFAULT_BUBBLE_GAP,
  EXPANDED_BUBBLE_RADIUS,
  EXPANDED_BUBBLE_TO_COLLAPSED_BUBBLE_GAP,
  OTHER_DEFAULT_BUBBLE_GAP,
  PRIMARY_BUBBLE_DEFAULT_SIZE,
  SECONDARY_BUBBLE_DEFAULT_SIZE,
  SECONDARY_BUBBLE_START_ANGLE,
  SECONDARY_BUBBLE_START_NO_HOT_SPOT_ANGLE,
  TEXT_BUBBLE_DEFAULT_SIZE,
} from "./bubbles";

interface Point {
  x: number;
  y: number;
}

/** `x` and `y` lead from the middle of the cluster to the middle of the bubble. */
export interface BubblePlace extends Point {
  kind: BubbleKind;
  state: BubbleState;
  size: number;
}

/** From the primary bubble to the last secondary one. */
const OWN_SIZES: [BubbleKind, number][] = [
  ["mobileData", PRIMARY_BUBBLE_DEFAULT_SIZE],
  ["textMessages", TEXT_BUBBLE_DEFAULT_SIZE],
  ["hotspot", SECONDARY_BUBBLE_DEFAULT_SIZE],
];

/** Of the two points where two circles cross, the one met first when turning clockwise from the second centre. */
export function findNextClockwiseBubblePosition(
  a: Point,
  r1: number,
  b: Point,
  r2: number,
): Point | undefined {
  const [dx, dy] = [b.x - a.x, b.y - a.y];
  const distance = Math.hypot(dx, dy);
  // Equal centres would divide by zero below; circles too far apart, or one inside the other, have
  // no common point. Touching ones still count.
  if (distance === 0 || distance > r1 + r2 || distance < Math.abs(r1 - r2)) return undefined;

  // How far from the first centre, towards the second, the line through both crossings lies. Radii
  // of 10 with centres 15 apart give 7.5 here and 6.61 across.
  const along = (r1 ** 2 - r2 ** 2 + distance ** 2) / (2 * distance);
  // Rounding can take the square of touching circles below zero.
  const across = Math.sqrt(Math.max(0, r1 ** 2 - along ** 2));
  // With y pointing down, (-dy, dx) is the line between the centres turned a quarter clockwise, so
  // adding it picks the clockwise crossing.
  return {
    x: a.x + (along * dx - across * dy) / distance,
    y: a.y + (along * dy + across * dx) / distance,
  };
}

/** The expanded bubble, else the primary one, with the others around it. */
export function layOutBubbles(kinds: BubbleKind[], expandedKind?: BubbleKind) {
  // An expanded kind that is not among the kinds counts as none, and the cluster stays at rest.
  const isOpen = kinds.some((kind) => kind === expandedKind);
  // Filtering the sizes instead of the kinds puts the primary bubble first whatever the order of
  // the input, and drops duplicates.
  const bubbles = OWN_SIZES.filter(([kind]) => kinds.includes(kind)).map(([kind, size]) => {
    if (!isOpen) return { kind, size, state: BubbleState.Default };
    return kind === expandedKind
      ? { kind, size: EXPANDED_BUBBLE_RADIUS, state: BubbleState.Expanded }
      : { kind, size: COLLAPSED_BUBBLE_RADIUS, state: BubbleState.Collapsed };
  });
  const first = bubbles.find(({ kind }) => kind === expandedKind) ?? bubbles[0];
  if (!first) return { places: [], width: 0 };

  const toCentre = isOpen ? EXPANDED_BUBBLE_TO_COLLAPSED_BUBBLE_GAP : DEFAULT_BUBBLE_GAP;
  const toNeighbour = isOpen ? BETWEEN_COLLAPSED_BUBBLE_GAP : OTHER_DEFAULT_BUBBLE_GAP;
  const degrees = kinds.includes("hotspot")
    ? SECONDARY_BUBBLE_START_ANGLE
    : SECONDARY_BUBBLE_START_NO_HOT_SPOT_ANGLE;
  const angle = (degrees * Math.PI) / 180;

  // The middle bubble is a copy, which is why the loop leaves out first by identity and not
  // centre.
  const centre = { ...first, x: 0, y: 0 };
  const around: BubblePlace[] = [];
  for (const bubble of bubbles.filter((each) => each !== first)) {
    // Half of both diameters plus the gap: at rest the texts stand (194 + 107) / 2 + 10 = 160.5
    // from the primary bubble.
    const orbit = (centre.size + bubble.size) / 2 + toCentre;
    const before = around.at(-1);
    // The hotspot at rest lies 147 from the middle and 96.5 from the texts, where those two
    // circles cross. Without a bubble before it, or without a crossing, the start angle is used.
    const next =
      before &&
      findNextClockwiseBubblePosition(centre, orbit, before, (before.size + bubble.size) / 2 + toNeighbour);
    around.push({ ...bubble, ...(next ?? { x: orbit * Math.cos(angle), y: orbit * Math.sin(angle) }) });
  }
  return centred([centre, ...around]);
}

/**
 * Needs at least one place, since the minimum of nothing is infinite; layOutBubbles returns early
 * when there is none.
 */
function centred(places: BubblePlace[]): { places: BubblePlace[]; width: number } {
  const extent = (axis: keyof Point) => {
    const from = Math.min(...places.map((place) => place[axis] - place.size / 2));
    const to = Math.max(...places.map((place) => place[axis] + place.size / 2));
    return { middle: (from + to) / 2, length: to - from };
  };
  const [across, down] = [extent("x"), extent("y")];
  return {
    places: places.map((place) => ({ ...place, x: place.x - across.middle, y: place.y - down.middle })),
    width: across.length,
  };
}
