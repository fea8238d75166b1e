import { IS_WEB } from "@quarvel/core/utils/pure";
import { useNavigationState } from "@react-navigation/native";
import { type ReactElement, useLayoutEffect, useRef } from "react";
import { View } from "react-native";

/** In a field, focus would bring up the keyboard of a touch screen; a tab stays in sight and keeps its focus. */
const REACHED_BY_KEYBOARD = ":focus-visible:not(input, textarea, [role=tab])";

interface PageLayoutProps {
  route: { key: string };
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
    // Who comes back goes on from the button that led away, on a page that stands as it was left.
    if (isInFront && document.activeElement === document.body)
      lastFocus.current?.focus({ preventScroll: true });
  }, [isInFront]);

  return (
    <View ref={page} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
