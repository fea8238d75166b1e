import { useAppSelector } from "@quarvel/core/store";
import type { CalendarDay } from "@quarvel/core/utils/pure";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SwipeableWrapper } from "@quarvel/ui/design-system/swipeable";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { memo, useEffect } from "react";
import { Pressable, View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import type { MessageCenterMessage } from "../answers";
import { buildMessageText, isUnread, toggledStatus, wordFor } from "../messages";
import { MessageCenterScreenName } from "../names";
import { selectInboxTexts } from "../state";
import { testIds } from "../testIds";
import { text } from "../texts";
import { formatTimestamp } from "../times";
import { updateMessageStatus } from "../updateMessageStatus";
import type { ViewableItemsStore } from "./viewableItems";

const TITLE_LINE_NUMBER = 2;
const BIG_FONT_TITLE_LINE_NUMBER = 4;
const PREVIEW_LINE_NUMBER = 2;

interface MessageRowProps {
  message: MessageCenterMessage;
  /** Of its section, whose card it begins or ends. */
  isFirst: boolean;
  isLast: boolean;
  today: CalendarDay;
  viewable: ViewableItemsStore;
}

export const MessageRow = memo(function MessageRow(props: MessageRowProps) {
  const { message, isFirst, isLast, today, viewable } = props;
  const styles = useStyles();
  const texts = useAppSelector(selectInboxTexts);
  const titleLines = useIsTextLarge() ? BIG_FONT_TITLE_LINE_NUMBER : TITLE_LINE_NUMBER;
  const translateX = useSharedValue(0);

  // A row that was left open is closed when it comes back into view.
  useEffect(
    () =>
      viewable.subscribe(message.id, (isViewable) => {
        if (!isViewable) translateX.value = 0;
      }),
    [viewable, message.id, translateX],
  );

  function press() {
    // Browsers take the end of a drag for a click.
    if (translateX.value !== 0) return;
    rootNavigation.navigate(MessageCenterScreenName.EXPANDED_VIEW, { messageId: message.id });
  }

  const { title, preview } = buildMessageText(message);
  const info = [wordFor("kinds", message.type), formatTimestamp(message.sentAt, today)]
    .filter(Boolean)
    .join(" · ");

  return (
    <View style={[styles.frame, isFirst && styles.first, isLast && styles.last]}>
      <SwipeableWrapper
        translateX={translateX}
        rowName={title}
        leftLabel={message.status === "read" ? texts?.swipeUnread : texts?.swipeRead}
        onSwipeRightAction={() => updateMessageStatus(message, toggledStatus(message.status))}
        rightLabel={texts?.swipeDelete}
        onSwipeLeftAction={() => updateMessageStatus(message, "delete")}
        // Nothing brings a deleted message back, so that a swipe only uncovers the button.
        dismissThreshold={Number.POSITIVE_INFINITY}
      >
        <Pressable
          testID={testIds.item}
          accessibilityRole="button"
          onPress={press}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          {isUnread(message) ? (
            <View
              accessibilityRole="image"
              accessibilityLabel={text("messageCenter.unread")}
              style={[styles.dot, styles.unreadDot]}
            />
          ) : (
            <View style={styles.dot} />
          )}
          <View style={styles.words}>
            <Text
              styleName={isUnread(message) ? "bodyBaseMedium" : "bodyBaseRegular"}
              text={title}
              numberOfLines={titleLines}
              customStyle={isUnread(message) && styles.unreadTitle}
            />
            <Text
              styleName="bodySmRegular"
              text={preview}
              numberOfLines={PREVIEW_LINE_NUMBER}
              customStyle={styles.quiet}
            />
            <Text styleName="bodyXsRegular" text={info} customStyle={styles.quiet} />
          </View>
          <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
        </Pressable>
      </SwipeableWrapper>
    </View>
  );
});

const RADIUS = BorderRadius._16;

const useStyles = getStylesWithColorsHook((colors) => ({
  frame: {
    overflow: "hidden",
    borderWidth: BorderWidth.md,
    borderTopWidth: 0,
    borderColor: colors.uiContainersStroke,
  },
  first: { borderTopWidth: BorderWidth.md, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  last: { marginBottom: Space.xs, borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    paddingVertical: Space.md,
    paddingHorizontal: Space.sm,
    backgroundColor: colors.uiContainersNested,
  },
  // A fading row would show the actions behind it.
  pressed: { backgroundColor: colors.uiListBackplateActive },
  dot: { width: Space.xs, height: Space.xs, borderRadius: BorderRadius.full },
  unreadDot: { backgroundColor: colors.surfaceActive },
  words: { flex: 1, gap: Space._3Xs },
  unreadTitle: { color: colors.textHeading },
  quiet: { color: colors.textBodySubtle },
}));
