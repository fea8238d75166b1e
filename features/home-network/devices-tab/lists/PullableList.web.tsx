/*
 * Gives a browser's FlatList the pull to refresh, taking the same props as the phone's list.
 * Scrolling records the offset, the gesture asks it whether the list is at its top, and a
 * completed pull calls `onRefresh`.
 */
import { PullGesture, ReleaseToRefresh, usePullToRefresh } from "@quarvel/frame/pages/page-builder/chrome";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useRef } from "react";
import { FlatList, type FlatListProps } from "react-native";
import { text } from "../texts";

/** A browser's list knows no pull: the gesture is ours, and the page's own head shows the refresh. */
export function PullableList<Item>({ onRefresh, refreshing, ...list }: FlatListProps<Item>) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  // A ref, since it changes with each scroll event and nothing drawn depends on it.
  const offset = useRef(0);
  // Off while a refresh runs, so a second pull cannot start another.
  const isEnabled = Boolean(onRefresh) && !refreshing;
  const pull = usePullToRefresh({ isEnabled, refresh: async () => onRefresh?.() });
  return (
    <>
      <ReleaseToRefresh
        visible={pull.isPulled}
        text={text("devicesTab.myDevices.release")}
        releaseToRefreshStyle={{ top: 0, height: 56, backgroundColor }}
        overlayAnimation={pull.overlayAnimation}
        textAnimation={pull.textAnimation}
      />
      <PullGesture
        isEnabled={isEnabled}
        isAtTop={() => offset.current <= 0}
        onPull={pull.onPull}
        onRelease={pull.onRelease}
      >
        <FlatList
          {...list}
          onScroll={({ nativeEvent }) => {
            // This handler comes after the spread, so it replaces an `onScroll` from the caller.
            offset.current = nativeEvent.contentOffset.y;
          }}
        />
      </PullGesture>
    </>
  );
}
