import { setTimeout as wait } from "node:timers/promises";
import { SERVICES_PATH } from "@quarvel/core/config/routes";
import type { FastifyReply, FastifyRequest } from "fastify";
import { followDays } from "../data/ledger/ledger";
import { type Received, receive, toStream } from "./bodies";
import { type Fault, note, takeFault, valueIn } from "./browsers";
import { parseCookies, setCookie } from "./cookies";
import { flagChoiceOf, flagsOf } from "./flagChoice";
import { withGaps } from "./gaps";
import { guarded } from "./guards";
import { answerWithLag } from "./lag";
import { languageOf } from "./language";
import {
  Answer,
  fail,
  forGuests,
  type GuestCall,
  Refusal,
  type Routes,
  StreamedAnswer,
  text,
} from "./routes";
import { customerOf, SESSION_COOKIE } from "./session";
import { nowIn } from "./world";

/** The way of every request: a fault if one is wished for, the guards, the route, the journal. */
export async function handle(request: FastifyRequest, reply: FastifyReply, givenRoute: Routes[string]) {
  const { browser, method } = request;
  const path = request.url.split("?")[0] ?? "/";
  const isControl = /^\/sandbox(\/|$)/.test(path);
  const fault = isControl ? undefined : takeFault(browser, method, request.url);
  const received = await receive(request);
  if (fault?.delayMs) await wait(fault.delayMs);

  const call = callOf(request, reply, received);
  if (call.customer) followDays({ ...call, customer: call.customer });
  const route = isOpenedAsPage(request) ? notAPage : givenRoute;
  const attempted = () => answerWithLag({ method, path }, call, (asked) => attempt(route, asked));
  const answer = await answerOf(attempted, fault);
  const { status, body, type, isText } = answer;
  const sent = { bytes: 0 };
  if (!isControl) {
    const { query, headers } = call;
    const streamed = answer instanceof StreamedAnswer ? sent : undefined;
    const at = new Date().toISOString();
    note(browser, { at, method, path, query, headers, body: received.noted, status, streamed });
  }
  reply.status(status).type(type);
  // Browsers keep such an answer for good, unless they are told not to.
  if (status === 410) reply.header("cache-control", "no-store");
  if (answer instanceof StreamedAnswer) return reply.send(toStream(answer.chunks, sent));
  return reply.send(isText ? body : JSON.stringify(body));
}

/** Some services change things by a GET. A page, frame or picture that asks for one was led there by somebody else. */
function isOpenedAsPage({ routeOptions, headers }: FastifyRequest): boolean {
  const isService = routeOptions.url?.includes(`${SERVICES_PATH}/`) ?? false;
  return isService && ![undefined, "empty"].includes(headers["sec-fetch-dest"] as string | undefined);
}

const notAPage = forGuests(() => fail(403, { message: "Services answer the app alone" }));

async function answerOf(attempted: () => Promise<Answer>, fault: Fault = { route: "" }): Promise<Answer> {
  const isReplaced = fault.status !== undefined || fault.body !== undefined;
  const answer = isReplaced && !fault.arrives ? undefined : await attempted();
  if (!answer || isReplaced) return faultAnswer(fault);
  return fault.without ? withGaps(answer, fault.without) : answer;
}

async function attempt(route: Routes[string], call: GuestCall): Promise<Answer> {
  try {
    const result = await guarded(route, call);
    return result instanceof Answer ? result : new Answer(200, result ?? {});
  } catch (error) {
    if (error instanceof Refusal) return error.answer;
    const hasLeft = (error as NodeJS.ErrnoException).code === "ECONNRESET";
    // Ending a speed test cuts its upload off: that is no failure.
    if (!hasLeft) console.error(error);
    return fail(500, { message: `The sandbox failed: ${String(error)}` });
  }
}

function faultAnswer({ status = 200, body }: Fault): Answer {
  if (typeof body === "string") return text(body, "application/json", status);
  return new Answer(status, body ?? { message: `Asked to fail with ${status}` });
}

function callOf(request: FastifyRequest, reply: FastifyReply, { body, files, upload }: Received): GuestCall {
  const { browser } = request;
  const cookies = parseCookies(request.headers.cookie);
  const headers = request.headers as GuestCall["headers"];
  // The site's pages come without the app's headers, and tell the same days all the same.
  const zone = valueIn(browser, "time zone", (): { last?: string } => ({}));
  zone.last = headers["native-tz"] ??= zone.last;
  return {
    browser,
    customer: customerOf(browser, cookies[SESSION_COOKIE]),
    now: () => nowIn(browser),
    state: (key, initial) => valueIn(browser, key, initial),
    site: `${request.protocol}://${request.host}`,
    language: languageOf({ headers }),
    flagSet: flagChoiceOf(browser).set,
    flags: flagsOf(browser),
    params: request.params as GuestCall["params"],
    query: request.query as GuestCall["query"],
    body,
    files,
    upload,
    headers,
    cookies,
    reply: {
      setCookie: (name, value, { httpOnly = false } = {}) => setCookie(reply, name, value, httpOnly),
      header: (name, value) => reply.header(name, value),
      redirect: (to) => {
        reply.header("location", to);
        return text("", "text/plain", 302);
      },
    },
  };
}
