/*
 * Builds three maps of test ids with `createIdsMap`, each from a list of names and a second string
 * that sets the maps apart. A component reads its id from the map, as `SystemBubbleHeader` does
 * with `headerText`.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

/**
 * Removing or renaming an entry here affects the places that read it as a property, so change both
 * together.
 */
export const searchConversationUiTestIds = createIdsMap(
  [
    "conversationList",
    "userBubble",
    "userBubbleText",
    "vozidiChatIcon",
    "headerText",
    "loadingLottie",
    "legalDisclaimer",
    "agentStatusProgressSvg",
    "agentStatusProgress",
    "agentTypingIndicator",
    "relatedQuestionsHeader",
    "relatedQuestionsItem",
    "moreIcon",
    "moreOverlay",
  ],
  "SearchConversationUI",
);

export const doorwayTestIds = createIdsMap(
  [
    "VozidiDoorway",
    "IntroComponent",
    "PersonalisedComponent",
    "Greeting",
    "LiveAgentLink",
    "VozidiChat",
    "SignInButton",
    "ForYouSection",
    "ConversationHistorySection",
    "SectionLoadingShimmer",
    "SectionListItem",
    "SectionListItemTimestamp",
    "ForYouError",
    "ConversationHistoryThreads",
    "ConversationHistoryError",
    "ConversationHistoryEmpty",
  ],
  "Doorway",
);

export const commonTestIds = createIdsMap(
  [
    "UserTextInput",
    "UserTextInputWrapper",
    "UserTextInputGradient",
    "SendButtonWrapper",
    "SendButtonArrow",
    "TypingText",
    "MicrophoneButton",
    "ThreadLoadingShimmer",
    "ThreadErrorToast",
  ],
  "VozidiCommon",
);
