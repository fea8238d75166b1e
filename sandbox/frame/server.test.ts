/*
 * Checks a whole sandbox server by injected requests, which need no open port. One server, started
 * over a temporary folder with a one-line page, is shared by the tests; the one about a
 * development server builds its own pair. What the server remembers hangs on the browser cookie,
 * so a test that signs in or sets faults takes a new browser first and leaves the others
 * untouched. A request without that cookie counts as a browser never seen before.
 */
import { mkdtempSync, writeFileSync } from "node:fs";
import { createServer as createHttpServer } from "node:http";
import type { AddressInfo } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { runInNewContext } from "node:vm";
import { API_ROUTES, LOGIN_ROUTES } from "@quarvel/core/config/routes";
import type { FastifyInstance } from "fastify";
import { afterAll, beforeAll, describe, expect, it } from "vitest";
import { customerPassword } from "../data/customers";
import { loadProblems } from "./folders";
import { createServer } from "./server";
import { SESSION_COOKIE } from "./session";

let server: FastifyInstance;

beforeAll(async () => {
  const folder = mkdtempSync(join(tmpdir(), "quarvel-web-"));
  writeFileSync(join(folder, "index.html"), "<title>myQuarvel</title>");
  server = await createServer({ app: { folder } });
});
afterAll(() => server.close());

/**
 * 604,800,000 ms, long enough that seconds lost while a test runs vanish when rounding to whole
 * weeks.
 */
const WEEK_MS = 7 * 24 * 3600 * 1000;

/** A browser in which a week was skipped, by its cookies. */
async function aWeekLater(server: FastifyInstance) {
  // The request carries no cookie, so the server makes a new browser, moves that one's clock and
  // names it in the answer. Whoever sends these cookies along sees the later time.
  const payload = { advanceMs: WEEK_MS };
  const { cookies } = await server.inject({ method: "POST", url: "/sandbox/clock", payload });
  return Object.fromEntries(cookies.map(({ name, value }) => [name, value]));
}

/**
 * The first answer sets the browser's cookie, and each later call sends it back. Other cookies
 * that an answer sets are not kept: a test passes them itself as the last argument.
 */
async function newBrowser() {
  const { cookies } = await server.inject("/sandbox/journal");
  const id = cookies.find(({ name }) => name === "quarvel-sandbox")?.value ?? "";
  return (method: "GET" | "POST", url: string, payload?: object, cookies = {}) =>
    server.inject({ method, url, payload, cookies: { "quarvel-sandbox": id, ...cookies } });
}

const signIn = { userId: "jane", password: customerPassword() };

describe("the sandbox", () => {
  it("loads every route, page and card", () => {
    // createServer catches what a route throws while it is registered and goes on, so a server
    // that starts is no proof that its routes are all there.
    expect([...loadProblems]).toEqual([]);
  });

  it("leaves to a development server what it has no route for, but no missing data", async () => {
    const page = "<title>just built</title>";
    // The page is plain ASCII, so its length in characters is also its length in bytes.
    const builder = createHttpServer((_request, answer) =>
      answer.writeHead(200, { "content-type": "text/html", "content-length": page.length }).end(page),
    );
    // Port 0 lets the system pick a free one, which can be read only once the server listens.
    await new Promise<void>((done) => builder.listen(0, "127.0.0.1", done));
    const { port } = builder.address() as AddressInfo;
    const developing = await createServer({ app: { devServer: `http://127.0.0.1:${port}` } });
    // The default host is a bare address, as a phone in the same network would use; the script
    // request below comes under a name instead and is refused.
    const get = (url: string, dest: string, host = "192.168.1.5:4100") =>
      developing.inject({ url, headers: { "sec-fetch-dest": dest, host } });

    expect((await get("/Home/Bills", "document")).body).toBe(page);
    expect((await get("/app/startup/index.ts", "script", "evil.example:4100")).statusCode).toBe(403);
    expect((await get("/msapi/nowhere", "empty")).statusCode).toBe(404);
    expect((await get("/signin", "iframe")).body).toContain("User ID");

    const cookies = await aWeekLater(developing);
    // The clock's script comes after the built page. The dot in the pattern stands for the slash,
    // and the s flag lets .* run across lines.
    expect((await developing.inject({ url: "/Home/Bills", cookies })).body).toMatch(
      /just built.*<.script>$/s,
    );
    await developing.close();
    builder.close();
  });

  it("serves the app and its routes on one origin", async () => {
    expect((await server.inject("/")).body).toContain("myQuarvel");
    expect((await server.inject("/signin")).headers["content-type"]).toContain("text/html");
    expect((await server.inject("/msapi/nowhere")).statusCode).toBe(404);
    // No route has this address. The not-found handler answers with the page only if the browser
    // opens it as a document; in a frame it stays a 404.
    const opened = (dest: string) =>
      server.inject({ url: "/Home/Bills", headers: { "sec-fetch-dest": dest } });
    expect((await opened("document")).body).toContain("myQuarvel");
    expect((await opened("iframe")).statusCode).toBe(404);
  });

  it("opens the app with the sandbox's clock, also where the page is known already", async () => {
    const { headers: known } = await server.inject("/");
    const open = (cookies = {}) =>
      server.inject({ url: "/", cookies, headers: { "if-none-match": known.etag } });
    // Without cookies this is a new browser whose clock is not ahead, so the file itself is served
    // and its etag still counts.
    expect((await open()).statusCode).toBe(304);

    // The same etag is sent, yet the full page must come: a 304 would leave the browser with a
    // page that lacks the clock. The answer has no validator of its own either, so it cannot be
    // confirmed later.
    const { body, headers } = await open(await aWeekLater(server));
    expect(headers.etag ?? headers["last-modified"]).toBeUndefined();
    const [, script] = /<script>(.*)<.script>/s.exec(body) ?? [];
    // The new context has a Date of its own, so the page's script changes that one and not the
    // Date which the test measures with.
    const inPage = (code: string) => runInNewContext(`${script}; class Day extends Date {}; ${code}`);
    const moments: number[] = inPage("[Date.now(), +new Date(), +new Day(), Date.parse(Date())]");
    // Date() as text drops the milliseconds, and some time passes between the two readings. Half a
    // second less than a week is still 0.999999 weeks and rounds to 1.
    expect([...moments].map((moment) => Math.round((moment - Date.now()) / WEEK_MS))).toEqual([1, 1, 1, 1]);
    // Only the present moves: a date made from a given number keeps it, and instanceof still holds
    // for Date and its subclasses.
    expect(inPage("+new Date(0) === 0 && new Date() instanceof Date && new Day() instanceof Day")).toBe(true);
  });

  it("keeps the tokens, faults and journal of one browser from another", async () => {
    const [one, other] = [await newBrowser(), await newBrowser()];
    const { accessToken } = (await one("POST", "/signin", signIn)).json();
    // The fault names the exact route, so the refresh further down still works in the same
    // browser.
    await one("POST", "/sandbox/faults", [{ route: "POST /signin", status: 503 }]);

    expect((await one("POST", "/signin", signIn)).statusCode).toBe(503);
    expect((await other("POST", "/signin", signIn)).statusCode).toBe(200);
    expect((await one("POST", "/signin/refresh", { accessToken })).json().userId).toBe("jane");
    expect((await other("POST", "/signin/refresh", { accessToken })).statusCode).toBe(401);
    // Two sign-ins, the failed one included, and one refresh. The calls to /sandbox are not among
    // them.
    expect((await one("GET", "/sandbox/journal")).json()).toHaveLength(3);
  });

  it("ends a sign-in's sessions with its token, also a renewed one", async () => {
    const browser = await newBrowser();
    const { accessToken } = (await browser("POST", "/signin", signIn)).json();
    const body = { token: accessToken, tokenType: "AT" };
    const opened = await browser("POST", `/${LOGIN_ROUTES.accessToken}`, body);
    const session = opened.cookies.find(({ name }) => name === SESSION_COOKIE)?.value;
    const url = `/msapi/myquarvel-native-experience${API_ROUTES.DOMIVO.routerStatus}`;
    const askWifi = () => browser("GET", url, undefined, { [SESSION_COOKIE]: session });
    expect((await askWifi()).statusCode).toBe(200);

    const renewed = (await browser("POST", "/signin/refresh", { accessToken })).json();
    // The session was opened with the first token and the renewed one is revoked. Both belong to
    // one sign-in, so the session ends all the same.
    await browser("POST", "/signin/revoke", { accessToken: renewed.accessToken });
    expect((await askWifi()).statusCode).toBe(401);
  });

  it("knows a browser from the page on", async () => {
    const { cookies } = await server.inject("/");
    expect(cookies.map(({ name }) => name)).toEqual(["quarvel-sandbox"]);
  });

  it("lets no frame and no picture ask a service", async () => {
    // With no method given, inject sends a GET, which is what a frame or a picture would send.
    const restart = (dest: string) =>
      server.inject({
        url: `/msapi/myquarvel-native-experience${API_ROUTES.DOMIVO.routerReboot}`,
        headers: { "sec-fetch-dest": dest },
      });
    expect((await restart("iframe")).statusCode).toBe(403);
    expect((await restart("image")).statusCode).toBe(403);
    // Asked by the app itself, for whom nobody is signed in here.
    expect((await restart("empty")).statusCode).toBe(401);
  });

  it("can be slow or answer with a broken body, for as often as asked", async () => {
    const browser = await newBrowser();
    await browser("POST", "/sandbox/faults", [{ route: "/signin*", body: "{half", delayMs: 100, times: 1 }]);
    const asked = performance.now();
    expect((await browser("POST", "/signin", signIn)).body).toBe("{half");
    // The bound lies 5 ms below the delay, for a timer that fires slightly early.
    expect(performance.now() - asked).toBeGreaterThan(95);
    expect((await browser("POST", "/signin", signIn)).json().userId).toBe("jane");
  });
});
