import type { Localized } from "../../frame/language";

export interface CaseActivity {
  kind: "customerNote" | "agentAnswer" | "infoNeeded";
  /** An agent's answer may lie ahead: it shows once the clock has reached it. */
  at: number;
  text: Localized;
  /** Of a file only its name is kept. */
  fileName?: string;
}

export interface Case {
  caseNumber: string;
  ban: string;
  topic: "Payment" | "Device";
  title: Localized;
  /** What it is about, in one line. */
  summary: Localized;
  /** In the customer's words. */
  description?: Localized;
  openedAt: number;
  closedAt?: number;
  /** 1 to 5 stars. */
  rating?: number;
  /** Oldest first. */
  activities: CaseActivity[];
}
