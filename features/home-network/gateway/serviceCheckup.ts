import { logger } from "@quarvel/core/logger";
import { HttpError } from "@quarvel/core/network";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { ErrorType } from "@quarvel/features/support/state";
import { sendToGateway } from "./gatewayService";

export interface CheckupFinding {
  iconType: string;
  header: string;
  message: string;
  /** Leads to a card of the Domivo app. */
  link?: { label: string; card?: string };
}

export interface ServiceCheckup {
  findings?: CheckupFinding[];
}

/** A failure's message is its HTTP status: the card chooses its error view by it. */
export async function getDOMIVOServiceCheckup(
  ctn: string,
  ban: string,
): Promise<ServiceResult<ServiceCheckup, { message: string }>> {
  const [error, answer] = await until(sendToGateway<ServiceCheckup>("internetServiceCheckup", { ctn, ban }));
  if (!error) return [undefined, answer.payload];
  logger.error(`Error occured while get service checkup data: ${error.message}`);
  return [
    { message: error instanceof HttpError ? String(error.response.status) : ErrorType.E500 },
    undefined,
  ];
}
