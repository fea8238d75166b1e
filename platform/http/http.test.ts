/*
 * Runs http against a real local server, and send against a made-up response for what a server
 * can't easily show. The server picks its behaviour from the path: a redirect, a body that never
 * ends, or else a 503. It also notes in signedAt which requests carried the customer's header, and
 * the redirect test reads that list to see where the header went. The phone's variant is imported
 * by its full file name, beside the one that the index gives.
 */
import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, beforeAll, expect, it } from "vitest";
import { http } from ".";
import { http as phoneHttp } from "./http.ts";
import { send } from "./send";

let server: Server;
let origin: string;
const signedAt: string[] = [];

beforeAll(async () => {
  server = createServer((request, response) => {
    if (request.headers["native-ctn"])
      signedAt.push(`${request.method} ${request.headers.host}${request.url}`);
    // The path spells out the redirect: /307?/next answers 307 with the location /next, which in
    // turn gets the 503 below.
    const [, status, location] = /^\/(30\d)\?(.*)/.exec(request.url ?? "") ?? [];
    if (location) return void response.writeHead(Number(status), { location }).end();
    // Status and first bytes arrive, but the end never does, so the time limit must still hold
    // while the body is read.
    if (request.url === "/stalled") {
      response.writeHead(200);
      response.write("begun");
      return;
    }
    response.writeHead(503, { "Set-Cookie": ["a=1; Expires=Wed, 09 Jun 2032 10:18:14 GMT", "b=2"] });
    response.end("busy");
  });
  await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  // Comes first because close() alone waits for requests that are still unfinished, such as a
  // stalled one.
  server.closeAllConnections();
  server.close();
});

it("answers an error status like any other response", async () => {
  expect(await http({ url: origin })).toMatchObject({
    status: 503,
    text: "busy",
    headers: { "set-cookie": "a=1; Expires=Wed, 09 Jun 2032 10:18:14 GMT, b=2" },
  });
});

it.each([
  { when: "the body never ends", request: { path: "/stalled", timeoutMs: 60 }, reason: "timeout" },
  { when: "nobody listens", request: { origin: "http://127.0.0.1:1" }, reason: "no-connection" },
  {
    when: "the caller gave up before",
    request: { signal: AbortSignal.abort(), timeoutMs: 60 },
    reason: "cancelled",
  },
])("says $reason when $when", async ({ request: { path = "", ...request }, reason }) => {
  const url = ("origin" in request ? request.origin : origin) + path;
  await expect(http({ ...request, url })).rejects.toMatchObject({ name: "HttpFailure", reason });
});

it.each([
  { when: "the connection broke", length: 40, reason: "no-connection" },
  { when: "the time was over before the rest came", timeoutMs: 20, reason: "timeout" },
  { when: "it is whole", length: 9, text: '"Bogotá"' },
  { when: "it was compressed", length: 40, encoding: "gzip", text: '"Bogotá"' },
  { when: "it stands beside a redirect", length: 40, status: 302, text: '"Bogotá"' },
])("a text that arrives when $when: $text $reason", async (row) => {
  // The text has 8 characters but 9 bytes, as á takes two. An announced 40, less 3 for a byte
  // order mark, leaves 37, so 9 bytes count as cut short; an announced 9 leaves 6, and the text
  // passes.
  const headers = new Headers({ "content-length": String(row.length ?? 9) });
  if (row.encoding) headers.set("content-encoding", row.encoding);
  // As Android's fetch does it: what has come is all that there is.
  const text = () => new Promise((resolve) => setTimeout(resolve, 40, '"Bogotá"'));
  const response = { status: row.status ?? 200, headers, text } as Response;
  // This ask ignores the abort signal, so the text still arrives at 40 ms, after the 20 ms limit,
  // and send itself must turn it down.
  const asked = send({ url: "", timeoutMs: row.timeoutMs }, async () => response);
  expect(await asked.catch(({ reason }) => ({ reason }))).toMatchObject(
    row.reason ? { reason: row.reason } : { text: row.text },
  );
});

it.each([
  { to: "its own origin", status: 307, location: "/next", next: "POST", answer: 503 },
  { to: "its own origin's result", status: 303, location: "/next", next: "GET", answer: 503 },
  { to: "another origin", status: 302, location: "http://localhost:PORT/next", answer: 302 },
  { to: "another origin without a scheme", status: 307, location: "//localhost:PORT/next", answer: 307 },
])("keeps its headers at home when sent on to $to", async ({ status, location, next, answer }) => {
  const { host, port } = new URL(origin);
  // localhost reaches the same server under another origin, so a header that leaked there would be
  // noted too.
  const url = `${origin}/${status}?${location.replace("PORT", port)}`;
  const request = { url, method: "POST", body: "{}", headers: { "native-ctn": "5550100142" } };

  signedAt.length = 0;
  expect((await phoneHttp(request)).status).toBe(answer);
  // The first entry is the request to the redirect itself, so what follows it was sent on. A 307
  // repeats the POST, a 303 turns it into a GET.
  expect(signedAt.slice(1)).toEqual(next ? [`${next} ${host}/next`] : []);

  signedAt.length = 0;
  // The browser's variant fails on a redirect that it may not follow, so the outcome is left open
  // and just the leak is checked.
  await http(request).catch(() => {});
  expect(signedAt.slice(1).join()).not.toContain("localhost");
});
