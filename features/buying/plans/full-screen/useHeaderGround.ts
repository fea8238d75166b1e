import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { plainBackground } from "@quarvel/frame/navigation/headers/builders";
import type { SkeletonPageProps } from "@quarvel/frame/pages/skeleton-page/page";
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/** The header lies see-through over the film. Once the page is scrolled it has a ground: words would run through its title. */
export function useHeaderGround(): SkeletonPageProps["sectionListProps"] {
  const navigation = useNavigation();
  const isRibbon = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER");
  const [isScrolled, setIsScrolled] = useState(false);
  useLayoutEffect(() => {
    if (!isRibbon) navigation.setOptions({ headerBackground: isScrolled ? plainBackground : undefined });
  }, [navigation, isRibbon, isScrolled]);
  return {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsScrolled(nativeEvent.contentOffset.y > 0),
    scrollEventThrottle: 16,
  };
}
