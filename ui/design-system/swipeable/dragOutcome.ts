export const SwipeDirection = { LEFT: "left", RIGHT: "right" } as const;

export type SwipeDirectionName = (typeof SwipeDirection)[keyof typeof SwipeDirection];

export type SwipeableSizes = { leftSide: number; rightSide: number; wrapper: number };

export type DragRules = {
  disableLeftSwipe: boolean;
  disableRightSwipe: boolean;
  /** The share of the row's width from which a drag carries out the action at once. */
  dismissThreshold: number;
};

type DragOutcome =
  | { kind: "refused" }
  | { kind: "close" }
  | { kind: "open"; offset: number }
  | { kind: "fullSwipe"; direction: SwipeDirectionName };

/** What a drag of that many points, negative to the left, leads to. */
export function dragOutcome(travel: number, sizes: SwipeableSizes, rules: DragRules): DragOutcome {
  "worklet";
  const isLeft = travel < 0;
  const distance = Math.abs(travel);
  if (isLeft ? rules.disableLeftSwipe : rules.disableRightSwipe) return { kind: "refused" };
  if (distance < Math.max(sizes.leftSide, sizes.rightSide)) return { kind: "close" };
  if (distance >= sizes.wrapper * rules.dismissThreshold) {
    return { kind: "fullSwipe", direction: isLeft ? "left" : "right" };
  }
  return { kind: "open", offset: isLeft ? -sizes.rightSide : sizes.leftSide };
}
