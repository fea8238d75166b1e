/** What the chat and the chat-logic service say to each other. */

/** Every member but `componentType` and `_key` is a slot, whose value names a card; `Modal` holds its entries. */
interface ComponentRecord {
  componentType?: string;
  _key?: string;
  [slot: string]: unknown;
}

export interface SlotValue {
  /** With "json" the value is JSON text. */
  type?: string;
  value?: unknown;
}

export interface AgentRouting {
  isAsyncAgent?: boolean;
  agentGroupId?: string;
  businessUnitId?: string;
}

export interface AgentResponse {
  /** HTML; a list is one bubble for each text. */
  response?: string | string[];
  components?: ComponentRecord[];
  /** Slot to content. An item-details answer has a list there, whose first element is the content. */
  values?: Record<string, SlotValue | unknown[]>[];
  /** From the content system: drawn with the newer cards. */
  isSanity?: boolean;
  isContinuePrompt?: boolean;
  isAsyncAgentContinuePrompt?: boolean;
  loadPrevConv?: boolean;
  agentDetails?: AgentRouting;
  agentName?: string;
  /** `responseTimer` is in seconds. */
  processingRules?: { responseTimer?: number | string; taskName?: string };
  /** "WAIT" marks a wait task. */
  responseType?: string;
  /** How long the wait task lasts, in milliseconds. */
  ETTP?: number | string;
  /** The id of the answer's template. */
  uuid?: string;
  /** What the answer offers, for analytics. */
  displayType?: "topicPicker" | "subTopicOptions" | "searchLinks" | "chooseYourService";
  statusCode?: number | string;
  timestamp?: string | number;
  /** What the customer's reply has changed: the trigger by which other pages load it anew. */
  refresh?: string;
}

export interface BotRequest {
  /** The typed text or the chosen chip. Empty in the first message, after a wait task and with a bare form. */
  requestMessage: string;
  /** Shown in the transcript instead. */
  displayUserMessage?: string;
  /** Empty in the first message. */
  conversationId: string;
  /** The same when a message is sent again, so that it is not taken for the answer to the next question. */
  messageID?: string;
  initialMessage?: boolean;
  /** The page from which the chat was opened; in the first message. */
  routeName?: string;
  /** What a list, a form or an adaptive card sends, such as `{ selectedValue }`; `{ taskName }` after a wait task. */
  payload?: Record<string, unknown>;
  /** The customer asks for a person. */
  connectMe?: boolean;
  channel?: string;
  cookie?: string;
  isContinueRequest?: boolean;
  isAsyncAgentContinueRequest?: boolean;
}

/** With these three a payment form can offer Apple Pay. */
export interface PaymentDue {
  merchantId?: string;
  Amount?: string;
  /** The account's number. */
  BanDetermined?: string;
}

export interface BotAnswer extends PaymentDue {
  conversationId?: string;
  agentResponse?: AgentResponse;
  /** The chat connects to an agent next; with components the customer waits in a queue. */
  isEscalation?: boolean;
  jsondata?: { welcomeIntro?: unknown };
  referenceId?: string;
  intent?: string;
}

export interface HistoryRecord {
  sender: "user" | "agent";
  text: string;
  timestamp: string;
  /** Missing when the bot spoke. */
  agentName?: string;
}

/** Asked with `loadPrevConv` and, for an older page, `page`. */
export interface HistoryAnswer {
  /** Oldest first. */
  response?: { conversation?: HistoryRecord[] };
  isScrollEligible?: boolean;
  /** The page to ask for next. */
  currentIndex?: number;
  disableScroll?: boolean;
}

export interface AgentConnectRequest {
  conversationId: string;
  userMessage?: string;
  liveAgentData: AgentRouting & { intent?: string };
  notificationSettingsState?: boolean;
  channel?: string;
  deviceToken?: string | null;
}

interface UndeliveredMessages {
  /** Drawn only when a record of the type "ParticipantLeft" is among them. */
  original?: { messages?: { type?: string; messageType?: string; text?: string; utcTime?: string }[] };
}

export interface AgentConnectAnswer extends UndeliveredMessages {
  /** "200" and "802" connect; "801", "803" and "804" do not. */
  statusCode?: string | number;
  /** "No message yet" means none. */
  response?: string;
  agentName?: string;
  /** Such as "queued". */
  state?: string;
  /** In seconds. */
  waitTime?: number;
  components?: AgentResponse["components"];
  values?: AgentResponse["values"];
  agentResponse?: AgentResponse;
}

/** A message, a filled form or a change of the app's state. Answered with `{ statusCode: 200 }`. */
export interface AgentMessageRequest {
  conversationId: string;
  userMessage: string;
  /** The same when a message is sent again, so that the agent gets it once. */
  messageID?: string;
  formData?: Record<string, unknown>;
  channel?: string;
  referenceId?: string;
  isEscalation?: boolean;
  senderName?: string;
  deviceToken?: string | null;
  appState?: string;
  notificationSettingsState?: boolean;
}

/** One thing that happened on the agent's side. */
export interface AgentFrame {
  responseType: "agent" | "agentConnected" | "agentExited" | "asyncAgentHold";
  agentResponse?: AgentResponse;
  agentName?: string;
  state?: string;
  /** In seconds. */
  waitTime?: number;
}

export interface AgentMessagesQuery {
  conversationId: string;
  /** From the last answer; 0 after each connect. */
  position: number;
}

export interface AgentMessagesAnswer extends UndeliveredMessages {
  /** What the agent's side has sent since `position`; the customer's own messages are not among them. */
  entries?: AgentFrame[];
  nextPosition?: number;
  isTyping?: boolean;
  agentName?: string;
  statusCode?: string | number;
  /** "queued" while the customer waits for an agent. */
  state?: string;
  /** In seconds. */
  waitTime?: number;
}

export interface SurveyRecord {
  surveyResponse: Record<string, string | number>[];
  surveyStatus: "Taken";
  surveyType: "VA_POST_CHAT_SURVEY";
}

/** Without a survey it is the exit, which also dismisses the agent. */
export interface SurveyRequest extends Partial<SurveyRecord> {
  conversationId: string;
  channel: string;
  /** The chat stays open whatever the answer says. */
  stayPut?: boolean;
}

export interface SurveyAnswer {
  isSurvey?: boolean;
  isEndChatSession?: boolean;
}

export interface SearchClickRequest {
  searchVozidiPayload: unknown;
  conversationId: string;
  type: "click";
  channel: "APP";
}

export interface ChatEligibility {
  isEligible: boolean;
}
