/*
 * Draws what the customer has written, on the right side of the conversation. If the sending
 * failed, a line below tells the outcome and offers to send the message again or, where the item
 * allows it, to edit it. The item's failure field alone decides whether that line appears.
 */
import { searchConversationUiTestIds } from "@quarvel/features/assistant/bubbles";
import { sendAgain, type UserItem } from "@quarvel/features/assistant/conversation";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { editMessage } from "../input/editMessage";
import { text } from "../texts";

/**
 * The customer's own words are in item.response, the same field name that holds a whole object in
 * an item of the assistant.
 */
export function UserBubble({ item }: { item: UserItem }) {
  const styles = useStyles();
  // Only "unknown" gives the unsure wording, and any other value gives notSent. That includes no
  // failure at all, but then the text is not shown.
  const outcome = text(`assistantScreens.answer.${item.failure === "unknown" ? "unsure" : "notSent"}`);
  // The reason is optional. Filtering before the join leaves no stray space and no "undefined" to
  // be shown when it is missing. Unlike a failed answer, a failed message keeps its buttons when
  // it is no longer the last item, since position plays no part here.
  return (
    <View style={styles.side}>
      <View testID={searchConversationUiTestIds.userBubble} style={styles.bubble}>
        <Text
          testID={searchConversationUiTestIds.userBubbleText}
          selectable
          styleName="bodyBaseRegular"
          text={item.response}
          customStyle={styles.words}
        />
      </View>
      {item.failure && (
        <View style={styles.failure}>
          <SpokenText
            styleName="bodySmMedium"
            text={[outcome, item.reason].filter(Boolean).join(" ")}
            customStyle={styles.urgent}
          />
          <Button
            variant="secondary"
            size="small"
            label={text("assistantScreens.answer.tryAgain")}
            onPress={() => sendAgain(item)}
          />
          {item.canEdit && (
            <Button
              variant="secondary"
              size="small"
              label={text("assistantScreens.answer.edit")}
              onPress={() => editMessage(item)}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The message and its buttons wrap, so a long reason or large text moves the buttons to a new line
 * instead of pushing them off the screen.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  side: { alignItems: "flex-end", gap: Space.xs },
  bubble: {
    maxWidth: "80%",
    paddingVertical: Space.sm,
    paddingHorizontal: Space.md,
    borderRadius: 20,
    borderBottomRightRadius: BorderRadius._4,
    backgroundColor: colors.uiBadgesSecondaryBgActive,
  },
  words: { color: colors.textHeading },
  failure: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "flex-end",
    alignItems: "center",
    gap: Space.sm,
  },
  urgent: { color: colors.textUrgent, textAlign: "right" },
}));
