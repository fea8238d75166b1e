import { logger } from "@quarvel/core/logger";
import { getErrorMessage, getFormattedUSPhoneNumber, until } from "@quarvel/core/utils/pure";
import { canOpen, open } from "@quarvel/platform/links";

export async function textPhoneNumber(ctn: string): Promise<void> {
  const number = getFormattedUSPhoneNumber(ctn).replace(/[^\d+]/g, "");
  if (!number || !(await canOpen(`sms:${number}`))) return;
  const [error] = await until(open(`sms:${number}`));
  // Without the number, which phones repeat in their error.
  if (error) logger.error("Error opening SMS app", getErrorMessage(error).replace(number, ""));
}
