import { mayHaveArrived } from "@quarvel/core/network";
import { getAppSelector } from "@quarvel/core/store";
import type { AppointmentInfo } from "./appointment";
import { getAppointmentSummary } from "./appointmentService";
import { selectAppointmentInfo } from "./state";

/**
 * The visit as it stands after a change whose answer may be lost: it may have been moved or cancelled all the same.
 * Nothing after a refusal, and when it cannot be asked.
 */
export async function visitAfter(error: Error | undefined): Promise<AppointmentInfo | undefined> {
  const { ban } = getAppSelector(selectAppointmentInfo);
  if (!error || !ban || !mayHaveArrived(error)) return undefined;
  const [, info] = await getAppointmentSummary(ban);
  return info;
}
