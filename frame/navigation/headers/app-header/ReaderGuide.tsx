import { focusForAccessibility, wasReaderLed } from "@quarvel/platform/accessibility";
import { isWeb } from "@quarvel/platform/device";
import { NavigationContext } from "@react-navigation/native";
import { createContext, type ReactNode, type RefObject, useContext, useEffect, useRef } from "react";
import { TextInput } from "react-native";

type Place = RefObject<null>;

const Places = createContext<{ title?: Place; wayBack?: Place }>({});

/** For a header's title and its way back: one of them is where a new page begins for a screen reader. */
export const useReaderPlace = (name: "title" | "wayBack"): Place | undefined => useContext(Places)[name];

/** The page has slid in by then. Pages that lead the reader to a place of their own do it a little later, and so win. */
const ARRIVAL_MS = 450;
/** Under a header without a title the page's own first words have their turn before the way back. */
const WAY_BACK_MS = 900;

interface ReaderGuideProps {
  /** The tabs' own pages have none: there the reader stays on the tab that was pressed. */
  hasWayBack: boolean;
  children: ReactNode;
}

/**
 * Leads a phone's screen reader to the title of a new page, or to the way back of one without any words: else it stays
 * at the same spot of the glass. The header is still there when somebody comes back to the page, who then isn't led
 * again.
 */
export function ReaderGuide({ hasWayBack, children }: ReaderGuideProps) {
  const title = useRef(null);
  const wayBack = useRef(null);
  const navigation = useContext(NavigationContext);

  useEffect(() => {
    if (isWeb || !hasWayBack) return;
    const openedAt = Date.now();
    const leadTo = (place: Place) => {
      const isTyping = !!TextInput.State.currentlyFocusedInput();
      if (!isTyping && navigation?.isFocused() !== false) focusForAccessibility(place);
    };
    const timers = [
      setTimeout(() => leadTo(title), ARRIVAL_MS),
      setTimeout(() => wasReaderLed(openedAt) || leadTo(wayBack), WAY_BACK_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [hasWayBack, navigation]);

  return <Places value={{ title, wayBack }}>{children}</Places>;
}
