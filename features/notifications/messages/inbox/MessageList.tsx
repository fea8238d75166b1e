import { useConst } from "@quarvel/core/utils/hooks";
import { IS_WEB, Tempo } from "@quarvel/core/utils/pure";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { stackedRows } from "@quarvel/platform/lists";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, SCROLL_EVENT_THROTTLE, Space } from "@quarvel/ui/design-system/tokens";
import { type ReactElement, useCallback, useMemo } from "react";
import type { ViewToken } from "react-native";
import Animated, { LinearTransition } from "react-native-reanimated";
import type { MessageCenterMessage } from "../answers";
import { testIds } from "../testIds";
import { text } from "../texts";
import { MessageRow } from "./MessageRow";
import { buildSectionsFromMessages, type DateSectionsKeys } from "./sections";
import type { ListEdges } from "./useListEdges";
import { createViewableItemsStore } from "./viewableItems";

const SECTION_LIST_INITIAL_NUM_TO_RENDER = 10;
const SECTION_LIST_MAX_TO_RENDER_PER_BATCH = 30;
const SECTION_LIST_UPDATE_CELLS_BATCHING_PERIOD = 35;
const SECTION_LIST_WINDOW_SIZE = 30;
const VIEWABILITY = { itemVisiblePercentThreshold: 40 };

/** Browsers know no springs, and would measure every row at each change. */
const MESSAGE_CENTER_LAYOUT_TRANSITION = IS_WEB
  ? undefined
  : LinearTransition.springify().mass(0.5).stiffness(90).damping(70);

type Item =
  | { key: string; section: DateSectionsKeys }
  | { key: string; message: MessageCenterMessage; isFirst: boolean; isLast: boolean };

const itemsOf = (messages: MessageCenterMessage[], today: string): Item[] =>
  buildSectionsFromMessages(messages, today).flatMap(({ key, data }) => [
    { key: `section-${key}`, section: key },
    ...data.map((message, index) => ({
      key: message.id,
      message,
      isFirst: index === 0,
      isLast: index === data.length - 1,
    })),
  ]);

interface MessageListProps {
  messages: MessageCenterMessage[];
  edges: ListEdges;
  empty: ReactElement | null;
  footer: ReactElement | null;
}

/** Each date section is one card, put together from its rows, so that only those near the screen are drawn. */
export function MessageList({ messages, edges, empty, footer }: MessageListProps) {
  const styles = useStyles();
  const { paddingBottom } = useBottomPaddingStyle();
  const today = Tempo.today();
  const items = useMemo(() => itemsOf(messages, today), [messages, today]);
  const viewable = useConst(createViewableItemsStore);

  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken[] }) =>
      viewable.setViewableIds(viewableItems.map(({ key }) => key)),
    [viewable],
  );

  const renderItem = useCallback(
    ({ item }: { item: Item }) =>
      "section" in item ? (
        <Text
          styleName="headingSmBold"
          accessibilityRole="header"
          text={text(`messageCenter.sections.${item.section}`)}
          customStyle={styles.section}
        />
      ) : (
        <MessageRow
          message={item.message}
          isFirst={item.isFirst}
          isLast={item.isLast}
          today={today}
          viewable={viewable}
        />
      ),
    [styles, today, viewable],
  );

  return (
    <Animated.FlatList
      testID={testIds.list}
      data={items}
      renderItem={renderItem}
      itemLayoutAnimation={MESSAGE_CENTER_LAYOUT_TRANSITION}
      ListEmptyComponent={empty}
      ListFooterComponent={footer}
      initialNumToRender={SECTION_LIST_INITIAL_NUM_TO_RENDER}
      maxToRenderPerBatch={SECTION_LIST_MAX_TO_RENDER_PER_BATCH}
      updateCellsBatchingPeriod={SECTION_LIST_UPDATE_CELLS_BATCHING_PERIOD}
      windowSize={SECTION_LIST_WINDOW_SIZE}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={onViewableItemsChanged}
      {...edges.listProps}
      scrollEventThrottle={SCROLL_EVENT_THROTTLE}
      // The pull moves the whole list; a bounce would move it twice.
      bounces={false}
      overScrollMode="never"
      contentContainerStyle={[
        styles.content,
        items.length > 0 && stackedRows,
        { paddingBottom: paddingBottom + Space.xl },
      ]}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  content: { flexGrow: 1, paddingHorizontal: Space.lg },
  section: { color: colors.textHeading, paddingTop: Space.md, paddingBottom: Space.sm },
}));
