import { Live } from "@quarvel/core/config";
import { useConst } from "@quarvel/core/utils/hooks";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { createContext, type ReactNode, useContext, useEffect, useLayoutEffect } from "react";
import { View } from "react-native";

const EdgeContext = createContext<Live<ReactNode> | undefined>(undefined);

interface PurchasePageProps {
  /** Stands at the edge while no card shows the price. */
  awaited?: ReactNode;
  children: ReactNode;
}

/** Surrounds a page of cards of which one shows the price: that one stays at the screen's lower edge. */
export function PurchasePage({ awaited = null, children }: PurchasePageProps) {
  const edge = useConst(() => new Live<ReactNode>(null));
  return (
    <EdgeContext value={edge}>
      <View style={{ flex: 1 }}>
        <HeldWhileSent>{children}</HeldWhileSent>
        <Edge edge={edge} awaited={awaited} />
      </View>
    </EdgeContext>
  );
}

function Edge({ edge, awaited }: { edge: Live<ReactNode>; awaited: ReactNode }) {
  const content = edge.useValue() ?? awaited;
  const { paddingBottom } = useBottomPaddingStyle();
  const backgroundColor = useColors("uiContainersFullWidth");
  if (!content) return null;
  return <ScreenFooter style={{ paddingBottom, backgroundColor }}>{content}</ScreenFooter>;
}

/**
 * For the price card: draws its bar at the page's lower edge, and in its place among the cards where large text needs
 * the room. The bar reads no context of the page's cards.
 */
export function AtLowerEdge({ children }: { children: ReactNode }) {
  const isTextLarge = useIsTextLarge();
  const edge = useContext(EdgeContext);
  const isMoved = !!edge && !isTextLarge;
  useLayoutEffect(() => {
    // The price is there, but not at the edge.
    if (edge) edge.value = isMoved && children;
  }, [edge, isMoved, children]);
  useEffect(
    () => () => {
      if (edge) edge.value = null;
    },
    [edge],
  );
  return isMoved ? null : children;
}
