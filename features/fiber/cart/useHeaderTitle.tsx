/*
 * Moves a page's title into the navigation header as the list scrolls. The title reports its
 * height, the scroll handler compares the offset with it, and the result is kept as one of three
 * states, from which an effect sets the header's title and border. The caller must pass both
 * returned props to its list, since one measures and the other listens.
 */
import type { SkeletonPageProps } from "@quarvel/frame/pages/skeleton-page/page";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontSize, FontWeight, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { text } from "./texts";

/** The header that a classic page has at an offset: the page's own title goes over into it. */
const getNavigationHeaderTitleAndBorder = (isTitleHidden: boolean, isScrolled: boolean) => ({
  headerTitle: isTitleHidden
    ? () => <FiberCartPageNavigationHeaderTitle title={text("fiberCartPage.title")} />
    : "",
  headerStyle: isScrolled ? undefined : { shadowColor: "transparent" },
});

export function FiberCartPageNavigationHeaderTitle({ title }: { title: string }) {
  const styles = useStyles();
  return <TextWithStyle styleName="headingSmBold" text={title} customStyle={styles.headerTitle} />;
}

function Title({ onHeight }: { onHeight: (height: number) => void }) {
  const styles = useStyles();
  return (
    <View style={styles.title} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      <TextWithStyle
        styleName="headingMdBold"
        accessibilityRole="header"
        text={text("fiberCartPage.title")}
        customStyle={styles.titleText}
      />
    </View>
  );
}

/** The list's part of it. The header is drawn anew only when one of the two changes, not with each scroll. */
export function useHeaderTitle(
  isWanted: boolean,
): Pick<SkeletonPageProps, "ListHeaderComponent" | "sectionListProps"> {
  const navigation = useNavigation();
  const [offset, setOffset] = useState<"top" | "scrolled" | "titleHidden">("top");
  // Until the title is measured no offset reaches this height, so the header can't take the title
  // over too early.
  const [height, setHeight] = useState(Number.POSITIVE_INFINITY);
  // Runs before the screen is painted, so the header doesn't first appear with its default title.
  useLayoutEffect(() => {
    if (isWanted)
      navigation.setOptions(getNavigationHeaderTitleAndBorder(offset === "titleHidden", offset !== "top"));
  }, [isWanted, navigation, offset]);

  // Has to stay below the hooks, which must run in the same order whether or not the title is
  // wanted.
  if (!isWanted) return {};
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    // With a height of 60, an offset of 0 gives top, 20 gives scrolled and 60 gives titleHidden. A
    // negative offset from overscrolling counts as top. Setting the same state again causes no new
    // effect.
    setOffset(y >= height ? "titleHidden" : y > 0 ? "scrolled" : "top");
  }
  return {
    ListHeaderComponent: <Title onHeight={setHeight} />,
    sectionListProps: { onScroll, scrollEventThrottle: 16 },
  };
}

const useStyles = getStylesWithColorsHook((colors) => ({
  title: { padding: Spacing.M, backgroundColor: colors.FULL_WIDTH_CARD },
  titleText: { color: colors.HIGH_EMPHASIS },
  headerTitle: { color: colors.HIGH_EMPHASIS, fontSize: FontSize.M, fontWeight: FontWeight.BOLD },
}));
