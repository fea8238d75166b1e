import type { UserAccountsInfo } from "@quarvel/frame/login/types";
import type { RegistrationBody } from "./pushService";

type Registration = [body: RegistrationBody, ctn: string, accountInfo: UserAccountsInfo | undefined];

/** The old token is left out: every registration changes it for the next. */
const fingerprintOf = (...[body, ctn, accountInfo]: Registration) =>
  JSON.stringify([{ ...body, oldDeviceToken: undefined }, ctn, accountInfo]);

/** Holds back a registration that says the same, of the same customer, as the one just sent. */
export class PushRegistrationDebounce {
  private last?: { fingerprint: string; sentAt: number };

  constructor(private readonly windowMs: number) {}

  shouldSend(...registration: Registration): boolean {
    if (this.last?.fingerprint !== fingerprintOf(...registration)) return true;
    return Date.now() - this.last.sentAt >= this.windowMs;
  }

  update(...registration: Registration): void {
    this.last = { fingerprint: fingerprintOf(...registration), sentAt: Date.now() };
  }
}
