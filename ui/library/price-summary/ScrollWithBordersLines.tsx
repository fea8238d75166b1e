import { ScrollPosition, useScrollPosition } from "@quarvel/core/utils/hooks";
import { setTestID } from "@quarvel/core/utils/pure";
import { useFontScale } from "@quarvel/platform/appearance";
import { Divider, type DividerProps } from "@quarvel/ui/library/accordion";
import { type ReactNode, useEffect, useState } from "react";
import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from "react-native";

type ScrollWithBordersLinesProps = {
  withTopBorder?: boolean;
  withBottomBorder?: boolean;
  /** Win over the component's own, the scroll handler included. */
  customScrollViewProps?: ScrollViewProps;
  customBorderStyle?: StyleProp<ViewStyle>;
  borderAdditionalAttributes?: DividerProps["additionalAttributes"];
  children?: ReactNode;
};

const COMPONENT = "ScrollWithBordersLines";
export const TOP_BORDER_TEST_ID = setTestID("topBorderTestId", COMPONENT, "Divider");
export const BOTTOM_BORDER_TEST_ID = setTestID("bottomBorderTestId", COMPONENT, "Divider");
export const SCROLL_VIEW_TEST_ID = setTestID("scrollWithBordersLinesTestId", COMPONENT, "ScrollView");
export const DEFAULT_SCROLL_EVENT_THROTTLE = 16;

/** A scroll view with a line at the end that it stands at. Layouts from the server place it, too. */
export function ScrollWithBordersLines({
  withTopBorder = true,
  withBottomBorder = true,
  customScrollViewProps,
  customBorderStyle,
  borderAdditionalAttributes,
  children,
}: ScrollWithBordersLinesProps) {
  // Large text overflows for sure, so the line may show before the first scroll.
  const isTextLarge = useFontScale() > 1;
  const start = isTextLarge ? ScrollPosition.BOTTOM : ScrollPosition.NOT_SCROLLED;
  const { scrollPosition, onScroll } = useScrollPosition(start);
  const [shownPosition, setShownPosition] = useState<ScrollPosition>();
  useEffect(() => setShownPosition(scrollPosition), [scrollPosition]);

  const line = (testId: string) => (
    <Divider
      customStyle={[NO_MARGINS, customBorderStyle]}
      additionalAttributes={{ testId, ...borderAdditionalAttributes }}
    />
  );
  return (
    <>
      {withTopBorder && shownPosition === ScrollPosition.TOP && line(TOP_BORDER_TEST_ID)}
      <ScrollView
        testID={SCROLL_VIEW_TEST_ID}
        onScroll={onScroll}
        scrollEventThrottle={DEFAULT_SCROLL_EVENT_THROTTLE}
        nestedScrollEnabled
        // Arrow keys scroll what has focus.
        tabIndex={0}
        {...customScrollViewProps}
      >
        {children}
      </ScrollView>
      {withBottomBorder && shownPosition === ScrollPosition.BOTTOM && line(BOTTOM_BORDER_TEST_ID)}
    </>
  );
}

const NO_MARGINS: ViewStyle = { marginTop: 0, marginBottom: 0, marginHorizontal: 0 };
