/**
 * Holds the English words of the assistant's conversation, as plain data without logic. The
 * builtIn group also serves as a pattern: its shape is the StaticCMSData type, and its keys are
 * the names that withBuiltInTexts goes through, so a text added there appears in the completed
 * texts as well. The closeModal names are put together in getCloseModalLabels from a prefix and an
 * ending, so renaming one means changing that function too. The Spanish object takes its type from
 * this one, and a key added here needs its counterpart there.
 */
export const en = {
  assistantConversation: {
    error: "Looks like something went wrong on my end. Can you ask that again?",
    paymentUnsure:
      "I didn’t get an answer, so your payment may have gone through. Check your payment history before you pay again.",
    unknownCards: "I can’t show that here. Ask me in other words, or ask for an agent.",
    hi: "Hi",
    agent: {
      connectingSummary: "The agent will see our chat, so you won’t have to repeat yourself.",
      connecting: "Connecting you to an agent",
      connected: "You’re connected to an agent",
      transfer: "We’re transferring your chat to another agent.",
      transferHelp: "Another agent has your chat and will help you from here.",
      left: "The agent has left the chat.",
      nobody: "No agent can take your chat right now.",
      offer: "Still need help? I can connect you again.",
      connectMe: "Connect me",
    },
    /** What stands in for the content service's texts. */
    builtIn: {
      closeVozidiText: "Close",
      salesIntentChatMessage: "– let’s find the right upgrade for you.",
      doorwayChatHistoryEmptyMessage: "Your past conversations will show up here.",
      legalDisclaimer: "Zelvo can make mistakes. Check important details.",
      relatedQuestionsHeaderText: "Related questions",
      closeModalAgentConnectedHeaderText: "You’re chatting with an agent",
      closeModalAgentConnectedContentBodyText: "Minimize the chat to keep it open while you use the app.",
      closeModalAgentConnectedMinimizeChatLabel: "Minimize chat",
      closeModalAgentConnectedEndChatLabel: "End chat",
      closeModalAgentConnectedResumeChatLabel: "Resume chat",
      closeModalAgentQueuedHeaderText: "You’re in line for an agent",
      closeModalAgentQueuedContentBodyText: "Minimize the chat to keep your place while you use the app.",
      closeModalAgentQueuedMinimizeChatLabel: "Minimize chat",
      closeModalAgentQueuedEndChatLabel: "End chat",
      closeModalAgentQueuedResumeChatLabel: "Resume chat",
    },
  },
};
