import { BackgroundType, CAP_HEIGHT, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import type { ReactNode } from "react";

/** Bands flow into each other where they overlap by two caps; the rest closes the hairline that rounding leaves. */
export const FIBER_PAGE_FS_NON_FIRST_CARD_TOP_MARGIN = -((CAP_HEIGHT + 1) * 2);

interface FiberCardFsRibbonContainerProps {
  /** Without a colour the content itself may reach the band's edges, cut to its shape. */
  background: { color: string } | { shouldRenderContentOnEdges: boolean };
  /** From 0. Neighbours curve to different sides. */
  cardSkeletonIndex: number;
  isLastCard?: boolean;
  children?: ReactNode;
}

/** The band that a card of the newer pages stands on. */
export function FiberCardFsRibbonContainer(props: FiberCardFsRibbonContainerProps) {
  const { background, cardSkeletonIndex, isLastCard = false, children } = props;
  const ground =
    "color" in background
      ? { type: BackgroundType.Solid, backgroundColor: background.color }
      : { type: BackgroundType.None, shouldUseMaskContainer: background.shouldRenderContentOnEdges };
  return (
    <RibbonContainer
      {...ground}
      hasBottomCap={!isLastCard}
      mirror={cardSkeletonIndex % 2 === 0}
      style={{ marginTop: cardSkeletonIndex === 0 ? 0 : FIBER_PAGE_FS_NON_FIRST_CARD_TOP_MARGIN }}
    >
      {children}
    </RibbonContainer>
  );
}
