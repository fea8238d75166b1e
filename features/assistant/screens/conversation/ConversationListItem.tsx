/*
 * Draws one row by choosing the bubble for the item's type. Each bubble sits in its own
 * DrawBoundary, which is given the item, and in OwnPictures.
 */
import { type ConversationItem, ConversationType } from "@quarvel/features/assistant/conversation";
import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import { Space } from "@quarvel/ui/design-system/tokens";
import { OwnPictures } from "@quarvel/ui/library/images/sources";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { AgentBubble } from "./AgentBubble";
import { LoaderBubble } from "./LoaderBubble";
import { SystemBubble } from "./SystemBubble";
import { UserBubble } from "./UserBubble";

interface ConversationListItemProps {
  item: ConversationItem;
  isLastItem: boolean;
  /** The speaker of the row above goes on. */
  isContinued: boolean;
}

/**
 * Memoised on its three props: a new answer redraws an older row only if its item, isLastItem or
 * isContinued changes, as when it stops being the last.
 */
export const ConversationListItem = memo(function ConversationListItem(props: ConversationListItemProps) {
  return (
    <View style={styles.row}>
      <DrawBoundary what="A message of the assistant" data={props.item}>
        <OwnPictures>
          <Bubble {...props} />
        </OwnPictures>
      </DrawBoundary>
    </View>
  );
});

/**
 * A component of its own and not an inline switch, so that it renders beneath DrawBoundary and not
 * as part of the row.
 */
function Bubble({ item, isLastItem, isContinued }: ConversationListItemProps) {
  switch (item.type) {
    case ConversationType.USER:
      return <UserBubble item={item} />;
    case ConversationType.LOADING:
      return <LoaderBubble isPause={item.isPause} />;
    case ConversationType.SYSTEM:
      return <SystemBubble item={item} isLastItem={isLastItem} />;
    case ConversationType.AGENT:
      return <AgentBubble item={item} isLastItem={isLastItem} isContinued={isContinued} />;
  }
}

const styles = StyleSheet.create({ row: { paddingBottom: Space.lg } });
