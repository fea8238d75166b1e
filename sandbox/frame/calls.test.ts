import { randomUUID } from "node:crypto";
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { afterAll, beforeAll, describe, expect, it } from "vitest";
import { customers } from "../data/customers";
import { BROWSER_COOKIE, browserOf, type JournalEntry } from "./browsers";
import { handle } from "./calls";
import { DAY_MS, dayOf, SECOND_MS } from "./clock";
import { own } from "./guards";
import { defineRoutes, stream } from "./routes";
import { createServer } from "./server";
import { SESSION_COOKIE, sessionCookie } from "./session";
import { defineAccountShare } from "./world";

const countOf = defineAccountShare(() => ({ count: 0 }));

const probes = defineRoutes({
  who: ({ account, line }) => [account.ban, line?.ctn].join(" ").trim(),
  count: (call) => ++countOf(call, call.account).count,
  status: ({ account, body }) => Object.assign(account, body).status,
  day: (call) => dayOf(call),
  form: ({ body, files }) => ({ ...body, bytes: [...(files[0]?.content ?? [])] }),
  echo: ({ upload }) => stream(upload),
});

let server: Awaited<ReturnType<typeof createServer>>;
let site: string;
beforeAll(async () => {
  server = await createServer({ app: { devServer: "http://127.0.0.1:9" } });
  for (const [name, route] of Object.entries(probes)) {
    server.all(`/probe/${name}`, (request, reply) => handle(request, reply, route));
  }
  site = await server.listen({ host: "127.0.0.1", port: 0 });
});
afterAll(() => server.close());

function visit(userId?: string, browser = browserOf(randomUUID())) {
  const customer = userId && own(customers.find((known) => known.userId === userId));
  const session = customer ? sessionCookie(browser, customer, { cs: "L2" }) : "";
  // As phones write it.
  const cookie = `${BROWSER_COOKIE}=${browser.id};${SESSION_COOKIE}=${session};`;
  const send = (path: string, body?: BodyInit, headers = {}) =>
    fetch(new URL(path, site), { method: body ? "POST" : "GET", body, headers: { cookie, ...headers } });
  /** The answer, or the status of a refusal. */
  async function ask(path: string, body?: object, headers = {}) {
    const answer = await send(path, JSON.stringify(body), { "content-type": "application/json", ...headers });
    return answer.ok ? answer.json() : answer.status;
  }
  return { browser, send, ask };
}

describe("the guards", () => {
  const cards = `${API_ROUTES.SKELETON_PAGE.feed}/cards?cardNames=`;

  it.each([
    { asks: "nothing", query: "", answer: "004417285" },
    { asks: "empty values", query: "accountNumber=&lineNumber=", answer: "004417285" },
    { asks: "her other account", query: "ban=318820417", answer: "318820417" },
    { asks: "that account as the line", query: "lineNumber=318820417", answer: "318820417" },
    { asks: "a line as it is shown", query: "lineNumber=(555) 010.0143", answer: "004417285 5550100143" },
    { asks: "another's account", query: "accountNumber=318845902", answer: 403 },
    { asks: "another's line on her account", query: "ban=004417285&ctn=5550100127", answer: 403 },
    { asks: "another's account behind hers", query: "bans=004417285,318845902", answer: 403 },
    { asks: "another's account deep in the body", body: { list: [{ ban: 318845902 }] }, answer: 403 },
    { asks: "another's account in the mobile site's word", body: { accountBan: "318845902" }, answer: 403 },
    { asks: "another's account in a wallet's word", query: "accountIdentifier=318845902", answer: 403 },
    { asks: "another's line among a profile's", body: { mobilityDevices: ["5550100127"] }, answer: 403 },
    { asks: "another's account in a header", headers: { ban: "318845902" }, answer: 403 },
  ])("answer $answer when jane names $asks", async ({ query = "", body, headers, answer }) => {
    expect(await visit("jane").ask(`/probe/who?${query}`, body, headers)).toBe(answer);
  });

  it.each([
    { who: undefined, path: "/probe/who", status: 401 },
    { who: undefined, path: `${cards}DATA_PACK_CARD`, status: 401 },
    { who: undefined, path: `${cards}SHOP_ENTRY_CARD`, status: 200 },
    { who: "studio", path: `${cards}DATA_PACK_CARD`, status: 200 },
    { who: "studio", path: `${cards}DATA_PACK_CARD&accountNumber=004417285`, status: 403 },
  ])("give $who a $status for $path", async ({ who, path, status }) => {
    expect((await visit(who).send(path)).status).toBe(status);
  });
});

describe("a world", () => {
  it("outlasts a session, and belongs to one browser, customer and account", async () => {
    const { ask, browser } = visit("jane");
    await ask("/probe/count");
    await ask("/probe/status", { status: "suspended" });

    expect(await visit("jane", browser).ask("/probe/count")).toBe(2);
    expect(await ask("/probe/status")).toBe("suspended");
    expect(await ask("/probe/count?ban=318820417")).toBe(1);
    expect(await visit("ravi", browser).ask("/probe/count")).toBe(1);
    expect(await visit("jane").ask("/probe/count")).toBe(1);
    expect(await visit("jane").ask("/probe/status")).toBe("active");

    await ask("/sandbox/reset", {});
    expect(await visit("jane", browser).ask("/probe/count")).toBe(1);
  });

  it("begins and ends a hold by its browser's clock", async () => {
    const { ask } = visit("wes");
    const statusAfter = async (days: number) => {
      await ask("/sandbox/clock", { advanceMs: days * DAY_MS });
      return ask("/probe/status?ban=541210086");
    };
    expect(await statusAfter(9)).toBe("suspending");
    expect(await statusAfter(2)).toBe("suspended");
    expect(await visit("wes").ask("/probe/status?ban=541210086")).toBe("suspending");
    // Nobody has paid its bills meanwhile.
    expect(await statusAfter(60)).toBe("pastDue");
  });

  it("knows of a late bill before anybody looks at it", async () => {
    const { ask } = visit("ravi");
    expect(await ask("/probe/status")).toBe("active");
    await ask("/sandbox/clock", { advanceMs: 14 * DAY_MS });
    expect(await ask("/probe/status")).toBe("pastDue");
  });

  it("tells the day in the customer's time zone", async () => {
    const { ask } = visit("jane");
    await ask("/sandbox/clock", { to: "2031-03-10T03:00:00Z" });
    expect(await ask("/sandbox/clock", { to: "soon" })).toBe(400);
    expect(await ask("/probe/day", undefined, { "native-tz": "America/Los_Angeles" })).toBe("2031-03-09");
    expect(await ask("/probe/day", undefined, { "native-tz": "Asia/Tokyo" })).toBe("2031-03-10");
    await ask("/probe/day", undefined, { "native-tz": "America/Los_Angeles" });
    // A page of the site, opened in the app.
    expect(await ask("/probe/day")).toBe("2031-03-09");
  });
});

it("lets whoever reads hear of a change only after the lag", async () => {
  const { ask, send } = visit("jane");
  const { ssidUpdate, routerStatus } = API_ROUTES.DOMIVO;
  const rename = (name: string) => send(`${API_EXPERIENCE}${ssidUpdate}?ban=318820417&id=1,5&data=${name}`);
  const nameAfter = async (seconds: number) => {
    await ask("/sandbox/clock", { advanceMs: seconds * SECOND_MS });
    return (await ask(`${API_EXPERIENCE}${routerStatus}?ban=318820417`)).networks.MAIN.ssid;
  };
  const first = await nameAfter(0);
  await ask("/sandbox/lag", { seconds: 60 });
  await rename("Second");
  expect(await nameAfter(30)).toBe(first);
  await rename("Third");
  expect(await nameAfter(20)).toBe(first);
  expect(await nameAfter(20)).toBe("Second");
  expect(await nameAfter(30)).toBe("Third");

  // What a test arranges shows at once.
  await rename("Fourth");
  await ask("/sandbox/household", { onBackup: false });
  expect(await nameAfter(0)).toBe("Fourth");
});

it("passes files and streams on unharmed, and notes only their sizes", async () => {
  const { ask, send } = visit("jane");
  const bytes = new Uint8Array([0, 255, 128, 13]);
  const form = new FormData();
  form.set("note", "My receipt");
  form.set("attachment", new File([bytes], "receipt.png", { type: "image/png" }));

  expect(await (await send("/probe/form", form)).json()).toEqual({ note: "My receipt", bytes: [...bytes] });
  const echo = await send("/probe/echo", bytes, { "content-type": "application/octet-stream" });
  expect(new Uint8Array(await echo.arrayBuffer())).toEqual(bytes);

  const journal: JournalEntry[] = await ask("/sandbox/journal");
  expect(journal.map(({ body, streamed }) => ({ body, streamed }))).toEqual([
    {
      body: {
        note: "My receipt",
        files: [{ field: "attachment", name: "receipt.png", type: "image/png", bytes: 4 }],
      },
    },
    { body: { bytes: 4 }, streamed: { bytes: 4 } },
  ]);
});
