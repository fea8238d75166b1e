import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { isWeb } from "@quarvel/platform/device";
import { SCROLL_EVENT_THROTTLE, Space } from "@quarvel/ui/design-system/tokens";
import { type ComponentType, memo, type Ref, useImperativeHandle } from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PageControl, type PageControlVariation } from "./PageControl";
import { TappingZone } from "./TappingZone";
import { translate } from "./texts";
import { useCarousel } from "./useCarousel";

/** What every page is told by its carousel. */
export type CarouselItemProps = {
  carouselWidth: number;
  carouselSize: number;
  carouselItemIndex: number;
  isVisibleInCarousel: boolean;
  /** No other page shares the view. */
  isSingleVisibleInCarousel: boolean;
  isCarouselSwipeInProgress: boolean;
  testID?: string;
};

export type CarouselHandle = { goToNext: () => void; goToPrevious: () => void };

export type CarouselOptions = {
  ref?: Ref<CarouselHandle>;
  /** Called with each page that comes into view. */
  onItemVisible?: (index: number) => void;
  /** Called with each page that has the view to itself. */
  onSingleItemVisible?: (index: number) => void;
  /** "endToStart": after the last page comes the first. */
  cyclic?: "endToStart";
  /** Pages narrower than the carousel let the next one peek in. */
  pageWidth?: number;
  pageControlOptions?: { variation?: PageControlVariation; containerStyle?: StyleProp<ViewStyle> };
  horizontalTappingZoneOptions?: { zoneStyle?: StyleProp<ViewStyle> };
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

// biome-ignore lint/suspicious/noExplicitAny: each page brings a component and data of its own that fit together.
type CarouselPage = { item: ComponentType<any>; itemData: object };

const carouselContainerTestId = getGeneratedTestID("carousel", "Container");
const carouselItemContainerTestId = getGeneratedTestID("carousel", "Item", "Container_");
const carouselItemTestId = getGeneratedTestID("carousel", "Item_");

/** Pages side by side, one in view at a time; each may be drawn by a component of its own. */
export function MultiItemTypeCarousel({
  itemProps,
  cyclic,
  pageWidth,
  pageControlOptions,
  horizontalTappingZoneOptions,
  containerStyle,
  testID = carouselContainerTestId,
  ref,
  ...listeners
}: CarouselOptions & { itemProps: readonly CarouselPage[] }) {
  const pageCount = itemProps.length;
  const carousel = useCarousel({ pageCount, isCyclic: cyclic === "endToStart", pageWidth, ...listeners });
  useImperativeHandle(ref, () => ({ goToNext: carousel.goToNext, goToPrevious: carousel.goToPrevious }));

  return (
    <View ref={carousel.container} testID={testID} onLayout={carousel.onLayout} style={containerStyle}>
      <ScrollView
        ref={carousel.scrollView}
        horizontal
        keyboardShouldPersistTaps="handled"
        // Phones turn by the view's whole width, browsers by the page's.
        {...(pageWidth && !isWeb
          ? { snapToInterval: carousel.width, decelerationRate: "fast", disableIntervalMomentum: true }
          : { pagingEnabled: true })}
        // The arrow keys turn pages that hold nothing to press, too.
        tabIndex={pageCount > 1 ? 0 : undefined}
        role="group"
        aria-label={translate("carousel.page", { page: carousel.selected + 1, size: pageCount })}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={SCROLL_EVENT_THROTTLE}
        onScroll={carousel.onScroll}
        onContentSizeChange={carousel.onContentSizeChange}
        contentContainerStyle={carousel.contentStyle}
        style={styles.pages}
      >
        {carousel.drawnPages.map((page) => {
          const isVisible = carousel.isVisible(page);
          return (
            <Page
              key={page}
              {...itemProps[page % pageCount]!}
              page={page}
              carouselWidth={carousel.width}
              carouselSize={pageCount}
              carouselItemIndex={page % pageCount}
              isVisibleInCarousel={isVisible}
              isSingleVisibleInCarousel={isVisible && !carousel.isSwipeInProgress}
              isCarouselSwipeInProgress={carousel.isSwipeInProgress}
            />
          );
        })}
      </ScrollView>
      {horizontalTappingZoneOptions && (
        <View style={styles.zones}>
          <TappingZone position="left" {...horizontalTappingZoneOptions} onTap={carousel.goToPrevious} />
          <TappingZone position="right" {...horizontalTappingZoneOptions} onTap={carousel.goToNext} />
        </View>
      )}
      {/* Not before the pages are there: the dots would jump down when these appear. */}
      {pageControlOptions && carousel.width > 0 && (
        <PageControl
          size={pageCount}
          selected={carousel.selected}
          variation={pageControlOptions.variation}
          containerStyle={[styles.pageControl, pageControlOptions.containerStyle]}
        />
      )}
    </View>
  );
}

/** Drawn again only when the carousel has news for it: a swipe has to keep up with the finger. */
const Page = memo(
  ({ item: Item, itemData, page, ...told }: CarouselPage & CarouselItemProps & { page: number }) => (
    <View testID={`${carouselItemContainerTestId}${page}`} style={{ width: told.carouselWidth }}>
      <Item testID={`${carouselItemTestId}${page}`} {...itemData} {...told} />
    </View>
  ),
);

const styles = StyleSheet.create({
  pages: { flexGrow: 0 },
  zones: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    justifyContent: "space-between",
    pointerEvents: "box-none",
  },
  pageControl: { marginTop: Space.md },
});
