import { focusForAccessibility, wasReaderLed } from "@quarvel/platform/accessibility";
import { FirstWords, useFirstText } from "@quarvel/ui/design-system/text";
import { NavigationContext, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import { createContext, type ReactNode, useContext, useEffect, useRef } from "react";
import { TextInput } from "react-native";

/** Headers and pages that lead the reader themselves have done so by then. */
const ARRIVAL_MS = 600;
/** Whoever has been on a page without words for so long, such as one from the web, is in the midst of it. */
const PATIENCE_MS = 15_000;

type Navigation = Pick<NavigationProp<ParamListBase>, "getState" | "getParent">;

/** The page that a tab opens with: there the reader stays on the tab that was pressed. */
function isTabsOwn(navigation: Navigation | undefined): boolean {
  if (!navigation) return false;
  const { type, index } = navigation.getState();
  return type === "tab" || (index === 0 && isTabsOwn(navigation.getParent()));
}

/** Whether the page around holds others: its own words are then the tabs' or a header's. */
const HoldsPages = createContext({ current: false });

/**
 * Leads a phone's screen reader to the first words of a new page whose header has no title to lead it to: else it stays
 * at the same spot of the glass.
 */
export function PageGuide({ children }: { children: ReactNode }) {
  const navigation = useContext(NavigationContext);
  const [first, claim] = useFirstText();
  const around = useContext(HoldsPages);
  const holdsPages = useRef(false);

  useEffect(() => {
    around.current = true;
    if (!navigation || isTabsOwn(navigation)) return;
    const openedAt = Date.now();
    const lead = () => {
      const isTyping = !!TextInput.State.currentlyFocusedInput();
      if (isTyping || holdsPages.current || !navigation.isFocused() || wasReaderLed(openedAt)) return;
      if (first.current) focusForAccessibility(first);
      // A page that still loads may have no words yet.
      else if (Date.now() - openedAt < PATIENCE_MS) timer = setTimeout(lead, ARRIVAL_MS);
    };
    let timer = setTimeout(lead, ARRIVAL_MS);
    return () => clearTimeout(timer);
  }, [navigation, around, first]);

  return (
    <HoldsPages value={holdsPages}>
      <FirstWords value={claim}>{children}</FirstWords>
    </HoldsPages>
  );
}
