/*
 * Feeds made-up answers and failures through a mocked `http` and checks which of them leave a
 * change unconfirmed, refused or done. The helpers in `WAYS` send the same request as a plain
 * request, as one read as text and as a query, and hand back the failure as a value, or undefined
 * on success. `mayHaveArrived` then tells whether the change may have been made all the same. The
 * mock is shared by the whole file, so it is reset before each test.
 */
import { appConfig } from "@quarvel/core/config";
import { HttpFailure, http } from "@quarvel/platform/http";
import { beforeEach, expect, it, vi } from "vitest";
import {
  mayHaveArrived,
  NotSent,
  network,
  type QueryArgs,
  type RequestOptions,
  refusalOf,
  tell,
  uncheckedBaseQuery,
} from ".";

// Only `http` is replaced. `HttpFailure` stays the real class, so the `instanceof` checks in the
// error code still recognise the failures thrown here.
vi.mock("@quarvel/platform/http", async (original) => ({ ...(await original<object>()), http: vi.fn() }));

const site = "https://www.quarvel.example";

beforeEach(() => {
  appConfig.brenlowBaseUrl = site;
  vi.mocked(http).mockReset();
});

type Says = Pick<QueryArgs, "isChange" | "needsPayload" | "method">;

/**
 * Turns a rejection into a value, so that its outcome can be compared with a query's `error`. The
 * options come last and win over what `says` holds.
 */
const request = ({ method, ...says }: Says, options?: RequestOptions) =>
  network.sendRequest(site, "wifi", { requestMethod: method, ...says, ...options }).then(
    () => undefined,
    (error) => error,
  );

const WAYS: Record<string, (says: Says) => unknown> = {
  request,
  "request for a text": (says) => request(says, { parseResponseAsText: true }),
  // A base query does not reject: its failure is picked out of the result.
  query: async (says) => {
    const query = uncheckedBaseQuery({ baseUrl: "" });
    return (await query({ url: "wifi", ...says }, {} as Parameters<typeof query>[1], {})).error;
  },
};

const POST = { method: "POST" } as const;
/**
 * The line break in front makes sure that white space is skipped before the "<" of a page is
 * looked for.
 */
const PORTAL = "\n<!doctype html><title>Hotel Wi-Fi</title>";
const ERROR = '{"status":"Error"}';
const REFUSALS = ["Error: 17", '"Failed"', "Access Denied", "Unauthorized", "Please log in again."];

// Each row is crossed with the three ways of sending, which makes 15 tests from 5 rows. A row
// without a method is sent as a GET, which counts as a change only if `isChange` says so.
it.each(
  [
    {
      what: "a POST",
      says: POST,
      unconfirmed: [PORTAL, ERROR, ...REFUSALS],
      fine: ["", "null", '""', "{}", "false", "Saved", "https://site/login", '{"note":"not now"}'],
    },
    {
      what: "a GET that changes something",
      says: { isChange: true },
      unconfirmed: [PORTAL, ERROR],
      fine: ["null"],
    },
    {
      what: "a change whose answer is read",
      says: { ...POST, needsPayload: true },
      unconfirmed: ["", " ", "null", '""', PORTAL, ERROR, ...REFUSALS],
      fine: ["{}", "false"],
    },
    {
      what: "a POST that only reads",
      says: { ...POST, isChange: false },
      unconfirmed: [],
      fine: ["", ERROR],
    },
    { what: "a GET", says: {}, unconfirmed: [], fine: ["null", ERROR] },
  ].flatMap((row) => Object.entries(WAYS).map(([way, send]) => ({ ...row, way, send }))),
)("takes only the back end's word for $what, sent as a $way", async ({ says, send, unconfirmed, fine }) => {
  const outcomeOf = (text: string) => {
    // The status is 200 throughout, so the text alone decides the outcome.
    vi.mocked(http).mockResolvedValue({ status: 200, headers: {}, text });
    return send(says);
  };
  for (const text of fine) expect(await outcomeOf(text), text).toBeUndefined();
  // Forgets the calls made for the fine texts, so that the count below covers the unconfirmed ones
  // alone.
  vi.mocked(http).mockClear();
  for (const text of unconfirmed) {
    const error = await outcomeOf(text);
    expect(error, text).toMatchObject({ status: 502 });
    expect(mayHaveArrived(error)).toBe(true);
  }
  // One call for each text means that an unconfirmed change is not sent again by itself. For "a
  // POST" these are 7 calls: the page, the error and 5 refusals.
  expect(http).toHaveBeenCalledTimes(unconfirmed.length);
});

it.each([
  { text: "Saved", payload: "Saved" },
  { text: '"Saved"', payload: "Saved" },
  { text: "true", payload: true },
  { text: '{"id":7,"note":null}', payload: { id: 7 } },
])("a change that may be answered by anything takes $text", async ({ text, payload }) => {
  vi.mocked(http).mockResolvedValue({ status: 200, headers: {}, text });
  // `toEqual` takes an undefined member for a missing one but not a null, so the null `note` of
  // the last row must be gone from the payload.
  expect(await tell("wifi", { requestMethod: "POST", needsPayload: true })).toEqual([undefined, payload]);
});

it.each([{}, { parseResponseAsText: true }])(
  "a refusal inside a success is none, sent with %o",
  async (options) => {
    // Despite the status 200 this is the back end's own word, so the outcome is not open and the
    // title can be shown.
    const text = '{"error":{"errorId":"E17","errorTitle":"Not before Monday"}}';
    vi.mocked(http).mockResolvedValue({ status: 200, headers: {}, text });
    const [error] = await tell("wifi", { requestMethod: "POST", ...options });
    expect([refusalOf(error)?.title, mayHaveArrived(error)]).toEqual(["Not before Monday", false]);
  },
);

it.each(Object.entries(WAYS))("half an answer leaves a change open, sent as a %s", async (_way, send) => {
  // The text breaks off inside a name. It begins like JSON and cannot be parsed, which `exchange`
  // takes for a broken connection and not for a bare text such as "Saved".
  vi.mocked(http).mockResolvedValue({ status: 200, headers: {}, text: '{"status":"success","content":{"or' });
  const error = await send(POST);
  // A success would come back as undefined, so it is ruled out before the outcome is judged.
  expect(error).toBeDefined();
  expect(mayHaveArrived(error)).toBe(true);
});

const GONE = new HttpFailure("no-connection");
const answered = (status: number) => ({ status, headers: {}, text: "{}" });
// A 409 or a missing connection on the second try says nothing about the first one, which may have
// arrived. There the first failure is kept, and it has no `response`, hence the undefined status.
// The 401 and the 404 are passed on as they are.
it.each([
  { what: "is refused", later: answered(409), options: {}, status: undefined, isOpen: true },
  { what: "finds no connection", later: new NotSent(), options: {}, status: undefined, isOpen: true },
  { what: "is refused at the login", later: answered(401), options: { outlivesSession: true }, status: 401 },
  { what: "is refused while reading", later: answered(404), options: { isChange: false }, status: 404 },
])("a lost change stays open if its repetition $what", async ({ later, options, status, isOpen = false }) => {
  // Queued answers are used up in order: the first try is lost, the repetition gets `later`.
  vi.mocked(http).mockRejectedValueOnce(GONE);
  if (later instanceof Error) vi.mocked(http).mockRejectedValueOnce(later);
  else vi.mocked(http).mockResolvedValueOnce(later);
  const error = await request(POST, { retryCount: 1, ...options });
  expect(http).toHaveBeenCalledTimes(2);
  expect(mayHaveArrived(error)).toBe(isOpen);
  expect(error.response?.status).toBe(status);
});
