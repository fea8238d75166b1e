import { createContext, type RefObject, useContext, useEffect, useState } from "react";
import type { View } from "react-native";

/** So much of a card, or of the screen if the card is larger, counts as seen. */
const SEEN_SHARE = 0.7;
const PAUSE_BETWEEN_LOOKS_MS = 300;

/** What the customer sees of a page. */
export interface Viewport {
  /** Looks, soon, which cards have come into view. */
  look: () => void;
  /** Tells once that the card has been seen. */
  watch: (card: View, onSeen: () => void) => () => void;
}

interface Span {
  top: number;
  height: number;
}

function isSeen(card: Span, frame: Span): boolean {
  const end = Math.min(card.top + card.height, frame.top + frame.height);
  const visible = end - Math.max(card.top, frame.top);
  return card.height > 0 && visible >= SEEN_SHARE * Math.min(card.height, frame.height);
}

const measure = (view: View, onMeasured: (span: Span) => void) =>
  view.measureInWindow((_x, top, _width, height) => onMeasured({ top, height }));

export function createViewport(frame: RefObject<View | null>): Viewport {
  const watched = new Map<View, () => void>();
  let isAboutToLook = false;

  const lookNow = () => {
    isAboutToLook = false;
    if (!frame.current) return;
    measure(frame.current, (frameSpan) => {
      for (const [card, onSeen] of watched) {
        measure(card, (span) => {
          if (isSeen(span, frameSpan) && watched.delete(card)) onSeen();
        });
      }
    });
  };
  const look = () => {
    if (isAboutToLook || !watched.size) return;
    isAboutToLook = true;
    setTimeout(lookNow, PAUSE_BETWEEN_LOOKS_MS);
  };
  return {
    look,
    watch(card, onSeen) {
      watched.set(card, onSeen);
      look();
      return () => watched.delete(card);
    },
  };
}

export const ViewportContext = createContext<Viewport | undefined>(undefined);

/** True from the moment on that the customer has seen the view. */
export function useIsViewable(view: RefObject<View | null>): boolean {
  const viewport = useContext(ViewportContext);
  const [isViewable, setIsViewable] = useState(false);
  useEffect(() => {
    if (!view.current || !viewport) return undefined;
    const unwatch = viewport.watch(view.current, () => setIsViewable(true));
    return () => void unwatch();
  }, [view, viewport]);
  return isViewable;
}
