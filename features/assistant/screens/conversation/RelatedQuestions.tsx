/*
 * Lists the questions that could follow an answer and asks the one that is pressed. The press
 * takes one of two ways: as plain text while an agent session is active, or else as a request to
 * the assistant, marked as a related question. The click is reported after either of them.
 */
import { useAppSelector } from "@quarvel/core/store";
import { searchConversationUiTestIds } from "@quarvel/features/assistant/bubbles";
import {
  ConversationReqType,
  getVozidiSelector,
  isAgentSessionActive,
  SearchLinkClickTypes,
  selectIsAnswering,
  selectStaticCMSData,
  sendSearchLinkClickEvent,
  sendText,
  setConversationRequest,
  vozidiDispatch,
} from "@quarvel/features/assistant/conversation";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, View } from "react-native";
import { BlockTitle } from "./BlockTitle";

/**
 * A press while an answer is still being worked on is dropped whole, neither asked nor reported.
 * Both conditions are looked up at the press and not at render, so a row drawn earlier still takes
 * the right way.
 */
function ask(searchTerm: string, position: number) {
  if (getVozidiSelector(selectIsAnswering)) return;
  // While an agent is there, the assistant keeps out of the conversation.
  if (isAgentSessionActive()) void sendText(searchTerm);
  else
    vozidiDispatch(setConversationRequest({ searchTerm, requestType: ConversationReqType.RELATED_QUESTION }));
  // Sending is not awaited, so the click is reported without waiting for its result. Positions
  // count from zero: the third question reports 2.
  sendSearchLinkClickEvent(SearchLinkClickTypes.RELATED_QUESTIONS, searchTerm, "", position);
}

export function RelatedQuestions({ questions = [] }: { questions?: string[] }) {
  const styles = useStyles();
  const { relatedQuestionsHeaderText } = useAppSelector(selectStaticCMSData);
  // With no questions the heading goes too. The hooks above must stay before this return, as the
  // list may be empty on one render and filled on the next.
  if (questions.length === 0) return null;
  return (
    <View>
      <BlockTitle
        testID={searchConversationUiTestIds.relatedQuestionsHeader}
        text={relatedQuestionsHeaderText}
      />
      {questions.map((question, position) => (
        <Pressable
          key={position}
          testID={searchConversationUiTestIds.relatedQuestionsItem}
          accessibilityRole="button"
          onPress={() => ask(question, position)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Text styleName="subtitleSmMedium" text={question} customStyle={styles.question} />
          <MyQuarvelIcons.Message4 size={IconSize._MD} colorKey="grays500" />
        </Pressable>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    minHeight: 52,
    paddingVertical: Space.xs,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpaque,
  },
  pressed: { opacity: Opacity._80 },
  question: { flex: 1, color: colors.textHeading },
}));
