import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import {
  answerTo,
  isNotSent,
  mayHaveArrived,
  network,
  type QueryParams,
  RequestMethod,
  refusalKind,
} from "@quarvel/core/network";
import { duringSession } from "@quarvel/core/session";
import { reloadRefusedPages } from "@quarvel/core/store";
import { isRecord, until } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";

/** What became of an add. A reason is a code for reports, not for the customer. */
export type CartOutcome<Added> =
  | {
      kind: "added";
      added: Added;
      /** The phone is there, but perhaps not with what was chosen along with it, or still with that of a former one. */
      areExtrasOpen?: boolean;
    }
  /** The cart is as it was. */
  | { kind: "refused"; reason: string; error?: unknown }
  /** The cart may have it: ask the cart before it is added again. */
  | { kind: "unknown"; reason: string; error?: unknown };

/** What was meant for the cart and isn't there, or not for certain. */
export type MissedAdd = Exclude<CartOutcome<unknown>, { kind: "added" }>;

export interface CartRequest<Payload, Added> {
  /** Below the site. */
  path: string;
  body: object;
  queryParams?: QueryParams;
  /** What the answer says. Nothing that names what was added is "unknown". */
  read: (payload: Payload | undefined) => CartOutcome<Added>;
}

/** Puts something into the cart: once, whatever becomes of the answer. */
export async function sendToCart<Payload, Added>({
  path,
  body,
  queryParams,
  read,
}: CartRequest<Payload, Added>): Promise<CartOutcome<Added>> {
  const send = () =>
    until(
      network.sendRequest<Payload | undefined>(appConfig.brenlowBaseUrl, path, {
        requestMethod: RequestMethod.POST,
        bodyParams: body,
        queryParams,
        retryCount: 0,
      }),
    );
  const sentAt = Date.now();
  const first = await send();
  // Guests are answered, too: in a session that has ended, the customer's line isn't refused, but unknown.
  const isUnknown = refusalKind(first[0]) === "hasChanged";
  const [error, answer] = isUnknown && (await isRenewedSince(sentAt, path)) ? await send() : first;
  return judgeAdd(error, () => read(answer?.payload ?? undefined));
}

const isRenewedSince = async (sentAt: number, path: string): Promise<boolean> =>
  loginModule.isLoggedIn() &&
  duringSession(loginModule.sessionExpirationHandler.onRefusal(sentAt, false, path));

/**
 * What became of an add, however it was sent. Everything that shows the cart hears of it. After a refusal it isn't as
 * the page shows it: sold out, dearer, or ordered elsewhere. So the pages ask anew, and the cart with them.
 */
export async function judgeAdd<Added>(
  error: unknown,
  read: () => CartOutcome<Added>,
): Promise<CartOutcome<Added>> {
  const outcome = error ? outcomeOf(error) : read();
  if (outcome.kind !== "added") logger.error("Error adding item to cart:", outcome.reason);
  if (outcome.kind !== "refused") await realTimeUpdateService.invokeRefresh(UpdateTriggers.CART_UPDATED);
  else if (!isUnsent(outcome)) reloadRefusedPages();
  return outcome;
}

const outcomeOf = (error: unknown) => ({
  kind: mayHaveArrived(error) ? ("unknown" as const) : ("refused" as const),
  reason: getCartErrorCode(error) ?? "unknown_error",
  error,
});

/** The code by which the back end tells why it refused. */
export function getCartErrorCode(failure: unknown): string | undefined {
  const body = answerTo(failure) ?? failure;
  if (!isRecord(body)) return undefined;
  const error = recordAt(body, "error") ?? body;
  const code = conflictCodeOf(body) || error.errorId || error.code;
  return code ? String(code) : undefined;
}

/** Set where what the cart holds keeps the new thing out. */
export const conflictCodeOf = (failure: unknown): unknown =>
  recordAt(answerTo(failure) ?? failure, "content", "payload", "conflictingCartDetails")?.conflictCode;

/** There was no connection: another press is as good as the first one. */
export const isUnsent = ({ error }: MissedAdd): boolean => isNotSent(error);

function recordAt(record: unknown, ...path: string[]) {
  let value = record;
  for (const key of path) value = isRecord(value) ? value[key] : undefined;
  return isRecord(value) ? value : undefined;
}
