/** Which agents the contact centre is to look among. */
export interface AgentDetails {
  agentGroupID?: number;
  businessUnitID?: number;
  siteID?: number;
  agentType?: string;
}

/**
 * `Routing` takes its id keys from this list and the lookup loops over it, so a new id is added
 * here and in `AgentDetails`.
 */
const IDS = ["agentGroupID", "businessUnitID", "siteID"] as const;

type Routing = Partial<Record<(typeof IDS)[number], number | string>> & { agentType?: string };

export interface AggregateInfo {
  taggedUrl?: {
    pageAttributeDetails?: {
      /** By line of business. */
      pageDetails?: Record<string, { Primary?: Routing; Secondary?: Routing }>;
    };
  };
  shownZelvo?: boolean;
}

const routingsOf = (info: AggregateInfo) => info.taggedUrl?.pageAttributeDetails?.pageDetails ?? {};
/**
 * Wanted and stored keys both pass through here, so " Wireless " finds "wireless".
 */
const lobKeyOf = (lob: string) => lob.trim().toLowerCase();

export const getD2ADefaultLobKey = (info: AggregateInfo, fallback = "wireless"): string =>
  lobKeyOf(Object.keys(routingsOf(info))[0] ?? fallback);

export function getD2AAgentDetailsFromAggregateInfo(
  info: AggregateInfo,
  lob: string,
): { lobKey: string; agentDetails: AgentDetails } | undefined {
  const lobKey = lobKeyOf(lob);
  const entry = Object.entries(routingsOf(info)).find(([key]) => lobKeyOf(key) === lobKey)?.[1];
  // The two are not merged: with a `Primary` present, an id that only `Secondary` has is not used.
  const routing = entry?.Primary ?? entry?.Secondary;
  if (!routing) return undefined;

  const agentDetails: AgentDetails = {};
  for (const name of IDS) {
    const given = routing[name];
    // "12" becomes 12 and "west" becomes NaN, which the next line drops. A blank string is left as
    // a string, because `Number(" ")` would give a valid-looking 0.
    const id = typeof given === "string" && given.trim() ? Number(given) : given;
    if (typeof id === "number" && Number.isFinite(id)) agentDetails[name] = id;
  }
  if (typeof routing.agentType === "string") agentDetails.agentType = routing.agentType;
  return { lobKey, agentDetails };
}
