import { logger } from "@quarvel/core/logger";
import { asPhoneDigits, getErrorMessage, isRecord } from "@quarvel/core/utils/pure";
import type { AccountSubscriber } from "@quarvel/frame/login/types";
import { callKobrix, decryptKobrix, generateNonce } from "./kobrixRequests";

/** Knows this phone's own number without a sign-in, as the mobile network tells it. */
class KobrixService {
  /** Empty while no number is known. */
  ctn = "";
  ctnType = "";
  /** The lines of the signed-in customer's primary account; the push registration writes and empties them. */
  subscribers: AccountSubscriber[] = [];

  /** Start-up waits for this, so it ends soon and never fails: without a number the login's takes its place. */
  async init(onReady: () => void): Promise<void> {
    try {
      await this.findNumber();
    } catch (error) {
      logger.error("The line number could not be read", getErrorMessage(error));
    }
    onReady();
  }

  private async findNumber(): Promise<void> {
    const nonce = await generateNonce();
    if (!nonce) return;
    const answers = await callKobrix(nonce);
    const answer: unknown = Array.isArray(answers) ? answers[0] : undefined;
    if (!isRecord(answer) || !answer.data) return;
    const [error, extracted] = await decryptKobrix(answer.data, nonce);
    if (error) return logger.error("The line number could not be extracted", getErrorMessage(error));
    Object.assign(this, lineOf(extracted.payload));
  }
}

/** The newer answer is a record that also names the kind of number, the older one the number alone. */
function lineOf(text: string): { ctn: string; ctnType: string } {
  try {
    const answer: unknown = JSON.parse(text);
    if (isRecord(answer))
      return { ctn: digitsOf(String(answer.ctn ?? "")), ctnType: String(answer.ctnType ?? "") };
  } catch {
    // The number alone, perhaps with something around it.
  }
  return { ctn: digitsOf(text), ctnType: "" };
}

/** As the customer's lines are named: without the country's code. */
const digitsOf = (text: string) => asPhoneDigits(text.replace(/\D/g, ""));

export const kobrixService = new KobrixService();
