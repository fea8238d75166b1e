import { IS_WEB } from "@quarvel/core/utils/pure";
import { useNavigationState } from "@react-navigation/native";
import { type ReactElement, useEffect, useLayoutEffect, useRef } from "react";
import { View } from "react-native";
import { PageGuide } from "./PageGuide";
import { ScreenBoundary } from "./ScreenBoundary";

/** In a field, focus would bring up the keyboard of a touch screen. */
const REACHED_BY_KEYBOARD = ":focus-visible:not(input, textarea)";

/** The one that led away from the page that is in front again. */
let buttonToGoOnFrom: HTMLElement | null = null;

/** The page that was closed keeps the focus for a while: it may first have to be told, or to slide away. */
function goOn() {
  if (IS_WEB && document.activeElement?.matches("body, [inert] *"))
    buttonToGoOnFrom?.focus({ preventScroll: true });
}

interface PageLayoutProps {
  route: { key: string; name: string };
  children: ReactElement;
}

/**
 * For the `screenLayout` of navigators whose pages stay in the document: in browsers the keyboard would go on into
 * tabs that are not showing, and into the page beneath a panel.
 */
export const pageLayout = (props: PageLayoutProps) => <PageLayout {...props} />;

function PageLayout({ route, children }: PageLayoutProps) {
  const page = useRef<View>(null);
  const lastFocus = useRef<HTMLElement>(null);
  const isInFront = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);

  useLayoutEffect(() => {
    if (!IS_WEB || !page.current) return;
    const element = page.current as unknown as HTMLElement;
    // The button may stand in the page's header, which is drawn beside the page.
    if (!isInFront) lastFocus.current = document.querySelector(REACHED_BY_KEYBOARD);
    element.inert = !isInFront;
    if (isInFront) buttonToGoOnFrom = lastFocus.current;
    goOn();
  }, [isInFront]);

  useEffect(() => goOn, []);

  return (
    <View ref={page} style={{ flex: 1 }}>
      <ScreenBoundary name={route.name}>
        <PageGuide>{children}</PageGuide>
      </ScreenBoundary>
    </View>
  );
}
