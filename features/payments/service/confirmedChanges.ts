import { type Confirmed, dropConfirmed, keepConfirmed, withConfirmed } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import type {
  ManageAutoPayAnswer,
  OneClickPaymentData,
  PaymentProfile,
} from "@quarvel/features/payments/model";

// After a yes, billing can answer for a while as before it. Each of its answers learns of a change by itself.

type Change<Answer> = Pick<Confirmed<Answer>, "isMade" | "lay" | "askAgain">;

const AUTOPAY_MINUTES = 60;

export const autopayThing = (accountNumber: string) => `AutoPay ${accountNumber}`;
const autopayRecord = (accountNumber: string) => `AutoPay's record of ${accountNumber}`;
const autopayWhenPaying = (accountNumber: string) => `AutoPay when paying ${accountNumber}`;

/** The cards that say what AutoPay does about a bill. Each kind has answers of its own. */
const AUTOPAY_CARDS = ["bills", "summary", "AutoPay"] as const;
export type AutopayCard = (typeof AUTOPAY_CARDS)[number];
const autopayOnCard = (accountNumber: string, card: AutopayCard) => `AutoPay of ${accountNumber} on ${card}`;

/** The page's answer may not say it outright: whoever can pause AutoPay has it. */
function isOnWhenPaying({ service }: OneClickPaymentData): boolean | undefined {
  const { enrolled, cancelNextAutopayPaymentAllowed } = service?.autoPayDetails ?? {};
  return enrolled ?? cancelNextAutopayPaymentAllowed;
}

const savedAt = sessionValue(() => new Map<string, number>());

/** Whoever takes AutoPay for off pays the bill twice: what was saved counts for an hour, but "off" not when paying. */
export function keepAutopay(
  accountNumber: string,
  enrolled: boolean,
  change: Change<ManageAutoPayAnswer>,
): void {
  savedAt.value.set(accountNumber, Date.now());
  const common = { thing: autopayThing(accountNumber), minutes: AUTOPAY_MINUTES };
  void keepConfirmed({ ...common, ...change, reading: autopayRecord(accountNumber) });
  void keepConfirmed<OneClickPaymentData>({
    ...common,
    minutes: enrolled ? AUTOPAY_MINUTES : 2,
    reading: autopayWhenPaying(accountNumber),
    isMade: (data) => isOnWhenPaying(data) === enrolled,
    // Nobody knows yet which bill is the first, nor whether AutoPay can be paused for this one.
    lay: (data) => ({ ...data, service: data.service && { ...data.service, autoPayDetails: { enrolled } } }),
  });
  for (const card of AUTOPAY_CARDS) {
    void keepConfirmed<boolean>({
      thing: common.thing,
      reading: autopayOnCard(accountNumber, card),
      // A card on screen may be older than the change: by that nobody may say that billing lags behind it.
      isMade: (isOn) => isOn === enrolled || undefined,
      lay: () => enrolled,
    });
  }
}

/** Who can't turn it off may have done so elsewhere since it was saved here. A refusal right after that may be the lag. */
export function doubtAutopay(accountNumber: string): void {
  const age = Date.now() - (savedAt.value.get(accountNumber) ?? 0);
  if (age > 2 * TimeInMs.MINUTE) dropConfirmed(autopayThing(accountNumber));
}

export const withAutopayChange = (accountNumber: string, answer: ManageAutoPayAnswer) =>
  withConfirmed(autopayRecord(accountNumber), answer);

export function withAutopayWhenPaying(accountNumber: string, data: OneClickPaymentData): OneClickPaymentData {
  const current = withConfirmed(autopayWhenPaying(accountNumber), data);
  const { service } = current;
  if (current === data || !service || !isOnWhenPaying(current) || !isOnWhenPaying(data)) return current;
  // It was turned off and on again. A payment can pause it all the same, but its status may be from before both.
  const { paymentDate, cancelNextAutopayPaymentAllowed } = data.service?.autoPayDetails ?? {};
  const autoPayDetails = { enrolled: true, paymentDate, cancelNextAutopayPaymentAllowed };
  return { ...current, service: { ...service, autoPayDetails } };
}

/** Whether AutoPay is on, by what a card was told and what was saved since. */
export const isAutopayOn = (accountNumber: string, card: AutopayCard, isToldOn: boolean): boolean =>
  withConfirmed(autopayOnCard(accountNumber, card), isToldOn);

/** The answers that list an account's methods. */
const METHOD_LISTS = ["stored", "to add to", "to pay by", "for AutoPay"] as const;

const methodsReading = (accountNumber: string, list: (typeof METHOD_LISTS)[number]) =>
  `methods of ${accountNumber} ${list}`;

interface MethodList<Entry = PaymentProfile> {
  paymentMethods?: Entry[];
}

interface ChangedMethods extends Change<PaymentProfile[]> {
  /** As in the change's name. */
  thing: string;
}

/** A method that was added, changed or deleted. */
export function keepMethods(accountNumber: string, { thing, isMade, lay, askAgain }: ChangedMethods): void {
  for (const list of METHOD_LISTS) {
    void keepConfirmed<MethodList>({
      thing,
      reading: methodsReading(accountNumber, list),
      isMade: ({ paymentMethods }) => paymentMethods && isMade(paymentMethods),
      lay: (answer) =>
        answer.paymentMethods ? { ...answer, paymentMethods: lay(answer.paymentMethods) } : answer,
      askAgain: list === "stored" ? askAgain : undefined,
    });
  }
}

export function withChangedMethods<Answer extends MethodList<unknown>>(
  accountNumber: string,
  list: (typeof METHOD_LISTS)[number],
  result: ServiceResult<Answer>,
): ServiceResult<Answer> {
  const [, answer] = result;
  return answer ? [undefined, withConfirmed(methodsReading(accountNumber, list), answer)] : result;
}
