import { Live } from "@quarvel/core/config";
import { useConst } from "@quarvel/core/utils/hooks";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { createContext, type ReactNode, useContext, useEffect, useLayoutEffect } from "react";
import { View } from "react-native";

const EdgeContext = createContext<Live<ReactNode> | undefined>(undefined);

/** Surrounds a page of cards of which one shows the price: that one stays at the screen's lower edge. */
export function PurchasePage({ children }: { children: ReactNode }) {
  const edge = useConst(() => new Live<ReactNode>(null));
  return (
    <EdgeContext value={edge}>
      <View style={{ flex: 1 }}>
        {children}
        <Edge edge={edge} />
      </View>
    </EdgeContext>
  );
}

function Edge({ edge }: { edge: Live<ReactNode> }) {
  const content = edge.useValue();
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
    if (isMoved) edge.value = children;
  }, [edge, isMoved, children]);
  useEffect(() => {
    if (!isMoved) return;
    return () => {
      edge.value = null;
    };
  }, [edge, isMoved]);
  return isMoved ? null : children;
}
