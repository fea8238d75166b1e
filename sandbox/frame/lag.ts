import {
  API_EXPERIENCE,
  API_ROUTES,
  ASSISTANT_ROUTES,
  CHAT_ROUTES,
  MEASURING_PATH,
  QUERY_API_ROUTES,
  SERVICES_PATH,
} from "@quarvel/core/config/routes";
import type { Customer } from "../data/customers";
import { mayChange } from "./changesByGet";
import { SECOND_MS } from "./clock";
import { Answer, type GuestCall, StreamedAnswer } from "./routes";
import { copyOf } from "./world";

const { ACTIVATION, DOMIVO, USER_ACCOUNTS_INFO } = API_ROUTES;
const { PERSONAL_ASSISTANT, SPEED_TEST } = QUERY_API_ROUTES;

/** Sign-in, measurements, and conversations, in which each answer goes on from the last one. */
const AT_ONCE = [
  ...Object.values(ASSISTANT_ROUTES),
  ...Object.values(CHAT_ROUTES),
  ...Object.values(USER_ACCOUNTS_INFO),
  ...[ACTIVATION.activationStatus, DOMIVO.downloadSpeed, DOMIVO.troubleShoot, DOMIVO.uploadSpeed].map(
    (path) => API_EXPERIENCE + path,
  ),
  `${PERSONAL_ASSISTANT.baseUrl}/${PERSONAL_ASSISTANT.session}`,
  MEASURING_PATH,
  SPEED_TEST.baseUrl,
];

/** What tests choose for the requests themselves changes nobody's world. */
const LEAVES_WORLDS_ALONE = /^\/sandbox\/(clock|faults|journal)$/;

interface Earlier {
  at: number;
  customer: Customer;
}

/** Each customer as they were before their latest changes, the oldest first. */
const earlierOnes = new WeakMap<Customer, Earlier[]>();

/** How long the carrier's systems need to hear of a change. */
export const lagOf = ({ state }: Pick<GuestCall, "state">) =>
  state("lag", () => ({ seconds: Number(process.env.SANDBOX_LAG_S) || 0 }));

/**
 * For so long after a change, whatever reads answers as before it. The change itself is made at once, and its answer
 * tells the truth. So do the carrier's site and the gateway at home.
 */
export async function answerWithLag(
  request: { method: string; path: string },
  call: GuestCall,
  answer: (call: GuestCall) => Promise<Answer>,
): Promise<Answer> {
  const { customer, now } = call;
  const { path } = request;
  const lagMs = lagOf(call).seconds * SECOND_MS;
  if (!customer || lagMs === 0) return answer(call);

  const earlier = earlierOnes.get(customer)?.filter(({ at }) => at > now() - lagMs) ?? [];
  earlierOnes.set(customer, earlier);
  if (path.startsWith("/sandbox/")) {
    // What a test arranges has always been so.
    if (mayChange(request) && !LEAVES_WORLDS_ALONE.test(path)) earlierOnes.delete(customer);
    return answer(call);
  }
  if (mayChange(request)) {
    earlier.push({ at: now(), customer: copyOf(customer) });
    return answer(call);
  }

  const truth = await answer(call);
  const isAtOnce = !path.startsWith(`${SERVICES_PATH}/`) || AT_ONCE.some((known) => path.startsWith(known));
  if (isAtOnce || truth instanceof StreamedAnswer) return truth;
  const [oldest] = earlier;
  const shown = oldest ? await answer({ ...call, customer: copyOf(oldest.customer) }) : truth;
  return withLongerWaits(shown, lagMs);
}

/** As pages name it, and the service that tells which card to ask for. */
const WAITS = ["waitTime", "waitingTime"];

/** The carrier reckons with its lag: pages name how long a card waits after a change before it is asked for again. */
function withLongerWaits(answer: Answer, lagMs: number): Answer {
  if (answer.isText || !/"wait(ing)?Time"/.test(JSON.stringify(answer.body))) return answer;
  const body = JSON.stringify(answer.body, (key, value) =>
    WAITS.includes(key) ? Number(value) + lagMs : value,
  );
  return new Answer(answer.status, JSON.parse(body), answer.type);
}
