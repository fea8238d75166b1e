import { useAppSelector } from "@quarvel/core/store";
import { PullGesture } from "@quarvel/frame/pages/page-builder/chrome";
import { SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useMemo, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { reportOutcome } from "../errorToasts";
import { reloadAll } from "../loading";
import { getTotalCount, isListed, isUnread } from "../messages";
import { selectInboxTexts, selectMessages } from "../state";
import { text } from "../texts";
import { BottomMessageLoader } from "./LoadingScreen";
import { filterOf, getSegments, MessageCenterFilterType } from "./labels";
import { MessageCenterEmptyList } from "./MessageCenterEmptyList";
import { MessageList } from "./MessageList";
import { PullArea, usePullToReload } from "./PullArea";

const reload = async () => reportOutcome(await reloadAll(), "reload");

export function MessageCenterContent({ showBottomLoader }: { showBottomLoader: boolean }) {
  const messages = useAppSelector(selectMessages);
  const texts = useAppSelector(selectInboxTexts);
  const [filter, setFilter] = useState<MessageCenterFilterType>(MessageCenterFilterType.ALL);
  const isAll = filter === MessageCenterFilterType.ALL;
  const segments = useMemo(() => getSegments(getTotalCount(messages ?? []), texts), [messages, texts]);
  const shown = useMemo(() => messages?.filter(isAll ? isListed : isUnread) ?? [], [messages, isAll]);
  const pull = usePullToReload(reload);
  const scrollOffset = useRef(0);

  return (
    <>
      <View style={styles.controls}>
        <View style={styles.fill}>
          <SegmentedControl
            segments={segments}
            startSegmentById={segments[isAll ? 0 : 1]?.id}
            shouldFitContentWidth
            onChange={(segment) => {
              if (filterOf(segment) !== filter) scrollOffset.current = 0;
              setFilter(filterOf(segment));
            }}
          />
        </View>
        {/* Mouse, keyboard and screen reader cannot pull. */}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text("messageCenter.refresh")}
          aria-busy={pull.isRefreshing}
          onPress={pull.refresh}
          style={({ pressed }) => [styles.refresh, pressed && styles.pressed]}
        >
          <MyQuarvelIcons.Sync size={IconSize._MD} colorKey="iconLink" />
        </Pressable>
      </View>
      <View style={[styles.fill, styles.clipped]}>
        <PullArea pull={pull} />
        <Animated.View style={[styles.fill, pull.listStyle]}>
          <PullGesture
            key={filter}
            isEnabled={!pull.isRefreshing}
            isAtTop={() => scrollOffset.current <= 0}
            onPull={pull.onPull}
            onRelease={pull.onRelease}
          >
            <MessageList
              messages={shown}
              scrollOffset={scrollOffset}
              empty={showBottomLoader ? null : <MessageCenterEmptyList isShowingAllMessages={isAll} />}
              footer={showBottomLoader ? <BottomMessageLoader /> : null}
            />
          </PullGesture>
        </Animated.View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  clipped: { overflow: "hidden" },
  // The icon ends at the page's inset; its touch area reaches beyond it.
  controls: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    paddingTop: Space.lg,
    paddingBottom: Space.xs,
    paddingLeft: Space.lg,
    paddingRight: Space.sm,
  },
  refresh: { width: Space._3Xl, height: Space._3Xl, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: Opacity._60 },
});
