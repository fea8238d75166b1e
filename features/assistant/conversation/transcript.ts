export const NotificationType = {
  AGENT_CONNECTING: "AGENT_CONNECTING",
  AGENT_QUEUED: "AGENT_QUEUED",
  AGENT_CONNECTED: "AGENT_CONNECTED",
  AGENT_CLOSED: "AGENT_CLOSED",
  AGENT_ERROR: "AGENT_ERROR",
  SYSTEM_ERROR: "SYSTEM_ERROR",
  SYSTEM_NOTE: "SYSTEM_NOTE",
  SYSTEM_NOTE_FOOTER: "SYSTEM_NOTE_FOOTER",
} as const;
export type NotificationType = keyof typeof NotificationType;

export const AgentConnectionState = {
  ASSIGNED: "ASSIGNED",
  TRANSFER: "TRANSFER",
  CLOSED: "CLOSED",
  AGENT_IS_TYPING: "AGENT_IS_TYPING",
} as const;

export interface AgentNotificationRecord {
  state: NotificationType;
  message: string;
}

/** A "Notification" has `message` and `state`; a "Button" has its label under the key 0. */
export interface AgentEntry {
  message?: string | string[];
  state?: NotificationType;
  [key: number]: string;
}

export interface AgentAnswer {
  response?: string;
  /** Key → the component's name. */
  components?: Record<string, string>[];
  /** The same key → the component's entries. */
  values?: Record<string, AgentEntry[]>[];
}

/** One turn of the contact centre. */
export interface TranscriptAnswer {
  /** An `AgentConnectionState`, or a state that asks nothing of the app: "QUEUED", "ACTIVE". */
  state?: string;
  agentResponse?: AgentAnswer;
  response?: string;
  /** Seconds. */
  waitTime?: number;
  disableConnectMeButton?: boolean;
  agentName?: string;
  typing?: string;
  genesysData?: Record<string, unknown>;
  original?: { nextPosition?: number };
}

export const isAgentConnectionActive = ({ state }: TranscriptAnswer) => state !== AgentConnectionState.CLOSED;

export const getAgentTypingStatus = ({ typing }: TranscriptAnswer) => typing;

export const isWaitingForAgent = (status: NotificationType | null | undefined) =>
  status === NotificationType.AGENT_CONNECTING || status === NotificationType.AGENT_QUEUED;

/** An agent is on the conversation, or on the way to it. */
export const isAgentAvailable = (status: NotificationType | null | undefined) =>
  status === NotificationType.AGENT_CONNECTED || isWaitingForAgent(status);
