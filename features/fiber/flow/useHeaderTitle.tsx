import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { SkeletonPageProps } from "@quarvel/frame/pages/skeleton-page/page";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontSize, FontWeight, useColors } from "@quarvel/ui/theme";
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { FiberCartNavigationHeaderBackground } from "./headers";

const BackgroundWithoutLine = flatBackground("FULL_WIDTH_CARD", { elevation: 0, borderBottomWidth: 0 });

interface HeaderTitle {
  title: string;
  /** How far the page scrolls until its own title is out of sight. */
  height: number;
}

interface HeaderTitleOptions {
  /** Only the classic pages have a title of their own. */
  isWanted: boolean;
  /** The header is parted from what has scrolled beneath it. */
  hasLine?: boolean;
}

/** A page's own title goes over into the header. The header is drawn anew only when that changes, not with each scroll. */
export function useHeaderTitle(
  own: HeaderTitle | undefined,
  { isWanted, hasLine = false }: HeaderTitleOptions,
): SkeletonPageProps["sectionListProps"] {
  const navigation = useNavigation();
  const [offset, setOffset] = useState<"top" | "scrolled" | "titleHidden">("top");
  const title = offset === "titleHidden" ? own?.title : undefined;
  const isScrolled = offset !== "top";
  useLayoutEffect(() => {
    if (!isWanted) return;
    navigation.setOptions({
      headerTitle: title ? () => <FiberCartPageNavigationHeaderTitle title={title} /> : "",
      ...(hasLine && {
        headerBackground: isScrolled ? FiberCartNavigationHeaderBackground : BackgroundWithoutLine,
      }),
    });
  }, [isWanted, hasLine, navigation, title, isScrolled]);

  if (!isWanted) return undefined;
  return {
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      setOffset(own && y >= own.height ? "titleHidden" : y > 0 ? "scrolled" : "top");
    },
    scrollEventThrottle: 16,
  };
}

/** The header has no room for larger letters. */
export function FiberCartPageNavigationHeaderTitle({ title }: { title: string }) {
  const color = useColors("HIGH_EMPHASIS");
  return (
    <TextWithStyle
      styleName="headingSmBold"
      text={title}
      maxFontSizeMultiplier={1}
      customStyle={{ color, fontSize: FontSize.M, fontWeight: FontWeight.BOLD }}
    />
  );
}
