/*
 * Gives a page's content its viewport and, when scrolling is on, a scroll view with
 * pull-to-refresh. The viewport goes down by context, and the same object goes to `usePageScroll`
 * together with the page's loading state. A pull runs through `usePullToRefresh` into
 * `refetchAll`, which starts from this page's own `refetch` and the inner pages that
 * `useInnerPages` knows. With scrolling off the children are drawn directly, so that the page
 * around them does the moving.
 */
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import {
  PullGesture,
  PullToRefresh,
  ReleaseToRefresh,
  usePullToRefresh,
} from "@quarvel/frame/pages/page-builder/chrome";
import { useListTopPaddingStyle, useScrollUnderHeader } from "@quarvel/frame/pages/skeleton-page/list";
import { SCROLL_EVENT_THROTTLE } from "@quarvel/ui/design-system/tokens";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { type ReactNode, useContext, useRef, useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { InnerPagesContext, useInnerPages } from "./innerPages";
import { translate } from "./texts";
import { usePageScroll } from "./usePageScroll";
import type { usePageTree } from "./usePageTree";
import { createViewport, ViewportContext } from "./viewport";

interface PageScrollProps {
  page: ReturnType<typeof usePageTree>;
  scrollEnabled: boolean;
  pullToRefreshEnabled: boolean;
  /** A footer brings the room that a page needs at its end. */
  hasFooter: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Lets the customer move through the page and pull it down for fresh content. */
export function PageScroll(props: PageScrollProps) {
  const { page, scrollEnabled, pullToRefreshEnabled, hasFooter, style, children } = props;
  const frame = useRef<View>(null);
  // The initializer runs once, so the viewport keeps its identity from render to render. It takes
  // the ref and not the view, because nothing is mounted yet at this point.
  const [ownViewport] = useState(() => createViewport(frame));
  const outerViewport = useContext(ViewportContext);
  // A page inside a card moves with the page around it.
  const viewport = (!scrollEnabled && outerViewport) || ownViewport;

  // `isAtTop` is split off because the rest is spread onto the ScrollView as props. The wrapped
  // `onScroll` must stand after that spread, or the plain handler would replace it.
  const { isAtTop, ...scroll } = usePageScroll({ scrollEnabled, viewport, ...page });
  const onScroll = useScrollUnderHeader(scroll.onScroll);
  // Pulling is on by default, so a page inside a card needs this second condition to leave the
  // gesture to the outer page.
  const isEnabled = pullToRefreshEnabled && scrollEnabled;
  const { innerPages, refetchAll } = useInnerPages(page.refetch, !scrollEnabled);
  const pull = usePullToRefresh({
    isEnabled,
    async refresh() {
      // A truthy result ends the refresh silently; otherwise the customer gets a warning toast.
      if (await refetchAll()) return;
      showToast({ iconType: ToastIconType.WARNING, title: translate("pageBuilder.notRefreshed") });
    },
  });
  const topPadding = useListTopPaddingStyle();
  const bottomPadding = useBottomPaddingStyle();
  // The indicators keep their distance to the header, whether the page lies under it or begins below.
  const [pageTop, setPageTop] = useState(0);
  // The frame's distance from the top of the window is taken back: for a page that begins at 90
  // the margin is -90. It is measured on layout, since there is no position before that.
  const indicatorStyle = { marginTop: -pageTop };

  return (
    <ViewportContext value={viewport}>
      <View
        ref={frame}
        onLayout={() => frame.current?.measureInWindow((_x, top) => setPageTop(top))}
        style={[scrollEnabled && styles.page, style]}
      >
        {scrollEnabled ? (
          <PullGesture
            isEnabled={isEnabled && !pull.isRefreshing}
            isAtTop={isAtTop}
            onPull={pull.onPull}
            onRelease={pull.onRelease}
          >
            <ScrollView
              {...scroll}
              onScroll={onScroll}
              keyboardShouldPersistTaps="handled"
              scrollEventThrottle={SCROLL_EVENT_THROTTLE}
              style={styles.page}
              contentContainerStyle={[styles.content, topPadding, !hasFooter && bottomPadding]}
            >
              <InnerPagesContext value={innerPages}>{children}</InnerPagesContext>
            </ScrollView>
          </PullGesture>
        ) : (
          children
        )}
        <ReleaseToRefresh
          visible={pull.isPulled}
          releaseToRefreshStyle={indicatorStyle}
          overlayAnimation={pull.overlayAnimation}
          textAnimation={pull.textAnimation}
          text={translate("pageBuilder.releaseToRefresh")}
        />
        <PullToRefresh
          isRefreshing={pull.isRefreshing}
          pullToRefreshStyle={indicatorStyle}
          refreshingAnimation={pull.refreshingAnimation}
          text={translate("pageBuilder.refreshing")}
        />
      </View>
    </ViewportContext>
  );
}

// What stands in place of the sections fills the page.
const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
