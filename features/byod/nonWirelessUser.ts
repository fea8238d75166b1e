import { ownWirelessAccounts } from "@quarvel/features/support/state";
import type { ByodFlowParams } from "./names";

/** Whether the new line begins a wireless account. What a link says comes as a text. */
export const isNonWirelessUser = (flow: ByodFlowParams | undefined): boolean =>
  String(flow?.isNonWirelessUser ?? ownWirelessAccounts().length === 0) === "true";
