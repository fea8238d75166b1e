import type { ByodPurchase } from "@quarvel/features/buying/choice";
import { FulfillmentSelection } from "@quarvel/features/buying/names";

export interface OwnSim {
  /** Nothing before the customer has chosen. */
  kind?: "esim" | "card";
  /** The phone takes either. */
  isChoice: boolean;
}

const KINDS: Partial<Record<FulfillmentSelection, OwnSim["kind"]>> = {
  [FulfillmentSelection.ON_DEMAND_ACTIVATION]: "esim",
  [FulfillmentSelection.MAIL_ME_A_SIM]: "card",
};

/** The SIM that a phone gets. An eSIM is activated by its EID: without one there is nothing to choose. */
export function simOf({
  deviceDetails = {},
  fulfillmentSelection,
}: Pick<ByodPurchase, "deviceDetails" | "fulfillmentSelection">): OwnSim {
  const { physicalSimCompatible, eid } = deviceDetails;
  if (physicalSimCompatible && eid)
    return { isChoice: true, kind: fulfillmentSelection && KINDS[fulfillmentSelection] };
  return { isChoice: false, kind: physicalSimCompatible ? "card" : "esim" };
}
