import type { AgentFormName } from "@quarvel/features/chat/agent-forms";
import { SECOND_MS } from "../../../frame/clock";
import type { GuestCall } from "../../../frame/routes";

export interface AgentWords {
  text: string;
  /** The agent's forms follow as buttons. */
  offersForms?: boolean;
  form?: AgentFormName;
  /** What the agent has changed, as the trigger by which the app's pages load it anew. */
  refresh?: string;
}

/** What the agents' side does, in words that each service turns into its own. */
export type AgentEvent = { agentName: string } & (
  | { kind: "joined" | "transferred" | "held" | "left" }
  | ({ kind: "message" } & AgentWords)
);

/** It has happened once the clock has reached `at`. */
export type AgentTurn = AgentEvent & { at: number };

/** How long the queue takes, and how long an agent types before each message. */
export const paceOf = (call: GuestCall) =>
  call.state("agents' pace", () => ({ queueMs: 6 * SECOND_MS, typingMs: 2 * SECOND_MS }));
