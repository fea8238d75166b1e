import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, beforeAll, expect, it } from "vitest";
import { http } from ".";

let server: Server;
let origin: string;

beforeAll(async () => {
  server = createServer((request, response) => {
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
