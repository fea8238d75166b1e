/** The header in which the chat-logic service names its experiments, each as "experiment=variant". */
export const EXPERIMENTS_HEADER = "tamrel-exp-flags";

/** Each experiment with the variant that turns it on. */
export const ChatExperiment = {
  LOAD_PREVIOUS_CONVERSATION: [
    "exp-disable-load-prev-conv-mobileapp",
    "variant1-load-prev-conv-mobileapp-enable",
  ],
  RESET_INACTIVE_CHAT: ["exp-reset-inactivechat-mobile-app", "variant1-reset-inactive-chat"],
  ASYNC_AGENT: ["exp-agent-async-mobile-app", "variant1-agent-async"],
  APPLE_PAY: ["exp-display-zelvo-app-applepay-button", "variant1-display-applepay-button"],
} as const;

/** The body with which the service refuses a conversation that has gone stale. */
export const INACTIVE_CHAT = { statusCode: 410, message: "User returned after 2 hours" } as const;

/** The `uuid` of the answer that shows the routing guide. */
export const ROUTING_GUIDE_ID = "upper_funnel_routing_guide_b47c8731-725c-40c1-a649-b0adf4221074";
