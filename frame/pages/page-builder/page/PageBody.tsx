import type { PageTreeSection } from "@quarvel/core/types";
import { useReadAtFocus } from "@quarvel/core/utils/hooks";
import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import { ErrorScreen, FullPageSpinner, usePageAnalytics } from "@quarvel/frame/pages/page-builder/chrome";
import { useRealtimeEventBridge } from "@quarvel/frame/pages/page-builder/events";
import { firstPageLoaderRegistry, nextPageLoaderRegistry } from "@quarvel/frame/pages/page-builder/registry";
import { useSkeletonPageSelectMany } from "@quarvel/frame/pages/page-builder/state";
import { useReloadAfter } from "@quarvel/frame/pages/real-time-updates";
import { RetryContext } from "@quarvel/frame/pages/skeleton-page/page";
import { ProgressIndicator } from "@quarvel/ui/design-system/animation";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { Suspense, useDeferredValue, useEffect, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { PageScroll } from "./PageScroll";
import { PageRequestContext } from "./pageRequest";
import { SectionWrapper } from "./SectionWrapper";
import type { SkeletonPageProps } from "./SkeletonPage";
import { usePageTree } from "./usePageTree";

/** The page inside of what its cards share. */
export function PageBody(props: SkeletonPageProps) {
  const { pageName, pageParams, pageHeaders, footer: Footer, screenBackgroundColor } = props;
  const { pullToRefreshEnabled = true, scrollEnabled = true, flipSectionEdges = false } = props;
  const colors = useColors();
  const request = useMemo(() => ({ pageName, pageParams, pageHeaders }), [pageName, pageParams, pageHeaders]);
  const page = usePageTree(request, props.refetchEnabled);
  const sections = useDrawnSections(page.sections);
  useReloadAfter(props.reloadedAfter, page.refetch);

  const { onFailure } = props;
  useEffect(() => onFailure?.(page.hasFailed), [onFailure, page.hasFailed]);
  // The spinner is a window over everything, and a page that the customer has left may ask again, too.
  const isRetrySeen = useReadAtFocus(
    (navigation) => page.hasFailed && page.isFetching && (navigation?.isFocused() ?? true),
  );

  useRealtimeEventBridge();
  const { pageLoadOverride, originator } = useSkeletonPageSelectMany({
    pageLoadOverride: (state) => state.pageLoadOverride,
    originator: (state) => state.originator,
  });
  usePageAnalytics(page.analytics, pageLoadOverride, originator);

  const FirstPageLoader =
    props.firstPageLoader ?? firstPageLoaderRegistry.getComponent(pageName) ?? ProgressIndicator;
  const NextPageLoader =
    props.nextPageLoader ?? nextPageLoaderRegistry.getComponent(pageName) ?? ProgressIndicator;
  const backgroundColor = screenBackgroundColor && colors[screenBackgroundColor];

  if (page.hasFailed) {
    return (
      <View style={[styles.page, { backgroundColor }]}>
        <ErrorScreen title={props.errorTitle} error={page.error} onRetry={page.refetch} />
        {props.errorFooter && <props.errorFooter />}
        <FullPageSpinner show={isRetrySeen} />
      </View>
    );
  }

  const firstEdge = flipSectionEdges ? 1 : 0;
  const isLoading = !sections;
  return (
    <PageRequestContext value={request}>
      <PageScroll
        // The next piece waits until this one is drawn: it would begin that drawing anew.
        page={{ ...page, canGoOn: page.canGoOn && sections === page.sections }}
        scrollEnabled={scrollEnabled}
        pullToRefreshEnabled={pullToRefreshEnabled && !isLoading}
        hasFooter={Boolean(Footer)}
        style={{ backgroundColor }}
      >
        <Suspense fallback={<FirstPageLoader />}>
          {isLoading && <FirstPageLoader />}
          {page.isEmpty && <RetryContext value={page.refetch}>{props.emptyPage}</RetryContext>}
          {sections?.map((section, index) => (
            <DrawBoundary key={`${section.id}`} what={`The section ${section.id}`} data={section}>
              <SectionWrapper
                section={section}
                pageName={pageName}
                isFirst={index === 0}
                isMirrored={(index + firstEdge) % 2 === 0}
              />
            </DrawBoundary>
          ))}
        </Suspense>
        {page.isFetchingMore && <NextPageLoader />}
        {Footer && (
          <View style={scrollEnabled ? [styles.footer, !isLoading && styles.rest] : styles.nestedFooter}>
            <Footer
              isLoading={isLoading}
              isFetching={page.isFetching}
              index={(sections?.length ?? 0) + firstEdge}
            />
          </View>
        )}
      </PageScroll>
    </PageRequestContext>
  );
}

/**
 * What draws new sections may still have to be loaded: until then what was there stays. New data for sections that are
 * drawn shows at once, so that a card never shows its old data again after its refresh.
 */
function useDrawnSections(sections: PageTreeSection[] | undefined): PageTreeSection[] | undefined {
  const drawn = useDeferredValue(sections);
  const isDrawn =
    sections?.length === drawn?.length && sections?.every(({ id }, at) => id === drawn?.[at]?.id);
  return isDrawn ? sections : drawn;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  footer: { minHeight: 64 },
  rest: { flexGrow: 1 },
  // A page inside a card needs no room at its end; what its footer draws upwards lies behind the last band.
  nestedFooter: { zIndex: -1 },
});
