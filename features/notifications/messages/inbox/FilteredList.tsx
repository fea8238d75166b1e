import { useAppSelector } from "@quarvel/core/store";
import { PullGesture } from "@quarvel/frame/pages/page-builder/chrome";
import { outOfReach } from "@quarvel/platform/accessibility";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { isListed, isUnread } from "../messages";
import { selectMessages } from "../state";
import { ListFades } from "./ListFades";
import { BottomMessageLoader } from "./LoadingScreen";
import { MessageCenterFilterType } from "./labels";
import { MessageCenterEmptyList } from "./MessageCenterEmptyList";
import { MessageList } from "./MessageList";
import type { Pull } from "./PullArea";
import { useListEdges } from "./useListEdges";

interface FilteredListProps {
  filter: MessageCenterFilterType;
  isChosen: boolean;
  showBottomLoader: boolean;
  pull: Pull;
}

/** The messages of one filter. While the other is chosen it waits unseen, and so keeps the customer's place. */
export function FilteredList({ filter, isChosen, showBottomLoader, pull }: FilteredListProps) {
  const messages = useAppSelector(selectMessages);
  const isAll = filter === MessageCenterFilterType.ALL;
  const shown = useMemo(() => messages?.filter(isAll ? isListed : isUnread) ?? [], [messages, isAll]);
  const edges = useListEdges();

  return (
    <View {...outOfReach(!isChosen)} style={[StyleSheet.absoluteFill, !isChosen && styles.waiting]}>
      <PullGesture
        isEnabled={!pull.isRefreshing}
        isAtTop={edges.isAtTop}
        onPull={pull.onPull}
        onRelease={pull.onRelease}
      >
        <MessageList
          messages={shown}
          edges={edges}
          empty={showBottomLoader ? null : <MessageCenterEmptyList isShowingAllMessages={isAll} />}
          footer={showBottomLoader ? <BottomMessageLoader /> : null}
        />
      </PullGesture>
      <ListFades edges={edges} />
    </View>
  );
}

// Not `display: "none"`: phones would drop the list's views, and its place with them.
const styles = StyleSheet.create({ waiting: { opacity: 0, pointerEvents: "none" } });
