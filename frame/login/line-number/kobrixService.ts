import { logger } from "@quarvel/core/logger";
import { asPhoneDigits, getErrorMessage, isRecord } from "@quarvel/core/utils/pure";
import type { AccountSubscriber } from "@quarvel/frame/login/types";
import { callKobrix, decryptKobrix, generateNonce } from "./kobrixRequests";

/** Of each request, when somebody waits for what needs the number. */
const PATIENT_TIMEOUT_MS = 5000;

/** Knows this phone's own number without a sign-in, as the mobile network tells it. */
class KobrixService {
  /** Empty while no number is known. */
  ctn = "";
  ctnType = "";
  /** The lines of the signed-in customer's primary account; the push registration writes and empties them. */
  subscribers: AccountSubscriber[] = [];

  /** Start-up waits for this, so it ends soon and never fails: without a number the login's takes its place. */
  async init(onReady: () => void): Promise<void> {
    await this.findNumber();
    onReady();
  }

  /** For what can't be done without the number: mobile data may have come back since the start. "" if it hasn't. */
  async neededCtn(): Promise<string> {
    if (!this.ctn) await this.findNumber(PATIENT_TIMEOUT_MS);
    return this.ctn;
  }

  private async findNumber(timeoutMs?: number): Promise<void> {
    try {
      await this.askForNumber(timeoutMs);
    } catch (error) {
      logger.error("The line number could not be read", getErrorMessage(error));
    }
  }

  private async askForNumber(timeoutMs?: number): Promise<void> {
    const nonce = await generateNonce(timeoutMs);
    if (!nonce) return;
    const answers = await callKobrix(nonce, timeoutMs);
    const answer: unknown = Array.isArray(answers) ? answers[0] : undefined;
    if (!isRecord(answer) || !answer.data) return;
    const [error, extracted] = await decryptKobrix(answer.data, nonce, timeoutMs);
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
