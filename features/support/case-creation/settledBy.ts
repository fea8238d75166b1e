import {
  type CaseAccount,
  type Facts,
  CaseCreationRowId as RowId,
  type StepOption,
} from "@quarvel/features/support/case-names";
import { ownInternetAccounts, ownWirelessAccounts } from "@quarvel/features/support/state";

/**
 * What an answer settles about the case. Whoever chooses one of their accounts means that one, also where the back end
 * doesn't say so; the account that a payment was meant for is another matter.
 */
export function settledBy({ id = "", facts, ...option }: StepOption): Facts | undefined {
  const account = id === RowId.TARGET_ACCOUNT ? undefined : ownAccount(option[id]);
  return account ? { account, ...facts } : facts;
}

function ownAccount(value: unknown): CaseAccount | undefined {
  const isIt = ({ ban }: { ban: string }) => ban === value;
  const wireless = ownWirelessAccounts().find(isIt);
  if (wireless) return { ban: wireless.ban, type: "WIRELESS" };
  const internet = ownInternetAccounts().find(isIt);
  return internet && { ban: internet.ban, type: "BROADBAND" };
}
