/*
 * Wraps SkeletonPage for pages that start with a band, and puts a gradient behind the header once
 * the band has scrolled far enough. Scroll events set isBandGone, which mounts the gradient over
 * the top of the list at the header's height. The line number travels to SkeletonPage in
 * contextParams.
 */
import { useScopedSelector } from "@quarvel/core/store";
import { selectHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { PageError, SkeletonPage, type SkeletonPageProps } from "@quarvel/frame/pages/skeleton-page/page";
import { Gradient } from "@quarvel/platform/gradient";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { gradientColors } from "@quarvel/ui/theme";
import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { BAND_HEIGHT } from "./Band";

type BandedPageProps = Pick<SkeletonPageProps, "pageName" | "skeletonId" | "CustomSkeletonPage"> & {
  lineNumber?: string;
};

/** A page that begins with a band under its clear header. Once the band is gone, the header has a ground of its own. */
export function BandedPage({ lineNumber, ...page }: BandedPageProps) {
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  // While the header's height is unknown it counts as 0: the threshold is then the full 444 and
  // the gradient has no height.
  const headerHeight = useScopedSelector(selectHeaderHeight) ?? 0;
  const [isBandGone, setIsBandGone] = useState(false);
  // Memoized so that the list's props keep their identity when isBandGone flips. A new header
  // height must make a new handler, or the old one would go on comparing with the old height.
  const list = useMemo<SkeletonPageProps["sectionListProps"]>(
    () => ({
      scrollEventThrottle: 16,
      // With a header of 100 the threshold is 444 - 200 = 244. At that offset 200 of the band's
      // 444 is still on screen, and the upper half of that is under the header.
      onScroll: ({ nativeEvent }) =>
        setIsBandGone(nativeEvent.contentOffset.y > BAND_HEIGHT - 2 * headerHeight),
    }),
    [headerHeight],
  );
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <SkeletonPage
        {...page}
        shouldUseGetSkeletonV2
        shouldUseGetCardsV2
        contextParams={{ lineNumber }}
        redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        errorPage={<PageError title={text("phoneProtection.notLoaded")} />}
        sectionListProps={list}
      />
      {isBandGone && (
        <Gradient
          colors={gradientColors.ALWAYS_QUARVEL_BLUE_GRADIENT}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.ground, { height: headerHeight }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { position: "absolute", top: 0, left: 0, right: 0 },
});
