import { useAppSelector } from "@quarvel/core/store";
import { SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useMemo, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { reportOutcome } from "../errorToasts";
import { reloadAll } from "../loading";
import { getTotalCount } from "../messages";
import { selectInboxTexts, selectMessages } from "../state";
import { text } from "../texts";
import { FilteredList } from "./FilteredList";
import { filterOf, getSegments, MessageCenterFilterType } from "./labels";
import { PullArea, usePullToReload } from "./PullArea";

const { ALL, UNREAD } = MessageCenterFilterType;

const reload = async () => reportOutcome(await reloadAll(), "reload");

export function MessageCenterContent({ showBottomLoader }: { showBottomLoader: boolean }) {
  const messages = useAppSelector(selectMessages);
  const texts = useAppSelector(selectInboxTexts);
  // Nothing until the customer has chosen: most never ask for the second list.
  const [choice, setChoice] = useState<MessageCenterFilterType>();
  const chosen = choice ?? ALL;
  const segments = useMemo(() => getSegments(getTotalCount(messages ?? []), texts), [messages, texts]);
  const pull = usePullToReload(reload);

  return (
    <>
      <View style={styles.controls}>
        <View style={styles.fill}>
          <SegmentedControl
            segments={segments}
            startSegmentById={segments[chosen === ALL ? 0 : 1]?.id}
            shouldFitContentWidth
            onChange={(segment) => setChoice(filterOf(segment))}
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
          {(choice ? [ALL, UNREAD] : [ALL]).map((filter) => (
            <FilteredList
              key={filter}
              filter={filter}
              isChosen={filter === chosen}
              showBottomLoader={showBottomLoader}
              pull={pull}
            />
          ))}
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
