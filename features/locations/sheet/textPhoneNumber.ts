/*
 * Opens a text message to the number, stripped to digits and plus signs; without any, nothing
 * happens.
 */
import { getFormattedUSPhoneNumber } from "@quarvel/core/utils/pure";
import { openOutside } from "@quarvel/ui/library/other-apps";

export async function textPhoneNumber(ctn: string): Promise<void> {
  const number = getFormattedUSPhoneNumber(ctn).replace(/[^\d+]/g, "");
  if (number) await openOutside(`sms:${number}`);
}
