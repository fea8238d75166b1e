/*
 * Checks who may reach the sandbox's own pages, and that the journal tells no secrets. The table
 * gives each injected request a sender's address and headers, since the server judges by both. The
 * last test sends secrets in bodies, queries and cookies and then reads the journal as the same
 * browser.
 */
import { tmpdir } from "node:os";
import { API_ROUTES, LOGIN_ROUTES } from "@quarvel/core/config/routes";
import { afterAll, beforeAll, expect, it } from "vitest";
import { customerPassword } from "../data/customers";
import { createServer } from "./server";

let server: Awaited<ReturnType<typeof createServer>>;
beforeAll(async () => {
  // Any folder will do, as no test here asks for the app's page.
  server = await createServer({ app: { folder: tmpdir() } });
});
afterAll(() => server.close());

const HERE = { remoteAddress: "127.0.0.1", headers: { host: "localhost:4100" } };
const PHONE = { remoteAddress: "192.168.1.7", headers: { host: "192.168.1.5:4100" } };

// The path with %73, which is an escaped "s", still leads to the journal: the router undoes the
// escape and the extra slashes, and the guard goes by the registered route's name, not by the
// address as typed. For /sandbox/phone the method decides, because a phone may read it but not
// post to it.
it.each([
  { who: "this machine", url: "/sandbox/journal", from: HERE, status: 200 },
  {
    who: "this machine by its newer address",
    url: "/sandbox",
    from: { ...HERE, remoteAddress: "::1" },
    status: 200,
  },
  { who: "a phone", url: "/sandbox/journal", from: PHONE, status: 403 },
  { who: "a phone", url: "//%73andbox/journal/", from: PHONE, status: 403 },
  { who: "a phone", url: "/sandbox", from: PHONE, status: 403 },
  { who: "a phone", method: "POST", url: "/sandbox/reset", from: PHONE, status: 403 },
  { who: "a phone", method: "POST", url: "/sandbox/phone", from: PHONE, status: 403 },
  { who: "a phone", url: "/sandbox/phone", from: PHONE, status: 200 },
  { who: "a phone", url: "/signin", from: PHONE, status: 200 },
  { who: "a forged host", url: "/sandbox/journal", from: { ...PHONE, headers: HERE.headers }, status: 403 },
  {
    who: "a forged sender",
    url: "/sandbox/journal",
    from: { ...PHONE, headers: { host: "localhost", "x-forwarded-for": "127.0.0.1" } },
    status: 403,
  },
  {
    who: "a stranger behind a proxy here",
    url: "/sandbox/journal",
    from: { ...HERE, headers: { host: "localhost", "x-forwarded-for": "203.0.113.9" } },
    status: 403,
  },
  {
    who: "a foreign page whose host points here",
    url: "/sandbox/journal",
    from: { ...HERE, headers: { host: "evil.example:4100" } },
    status: 403,
  },
  {
    who: "a page of another site",
    method: "POST",
    url: "/sandbox/reset",
    from: { ...HERE, headers: { host: "localhost:4100", "sec-fetch-site": "cross-site" } },
    status: 403,
  },
] as const)("answers $who for $url with $status", async ({ url, from, status, ...request }) => {
  // The rest of a row holds its method, if it names one; otherwise inject sends a GET.
  expect((await server.inject({ url, ...from, ...request })).statusCode).toBe(status);
});

it("keeps secrets out of the journal", async () => {
  const { cookies } = await server.inject("/sandbox/journal");
  // Sent with each request, so that all of them land in the journal that is read at the end.
  const cookie = `${cookies[0]?.name}=${cookies[0]?.value}`;
  const send = (method: "GET" | "POST", url: string, payload?: object) =>
    server.inject({ method, url, payload, headers: { cookie } });
  const { accessToken } = (
    await send("POST", "/signin", { userId: "jane", password: customerPassword() })
  ).json();
  await send("POST", `/${LOGIN_ROUTES.accessToken}`, { token: accessToken, tokenType: "AT" });
  await send("GET", `/acctmgmt/orders?loginId=jane&accessToken=${accessToken}`);
  await send("POST", `/msapi${API_ROUTES.DOMIVO.passphraseUpdate}?data=blue-heron`);
  // An address without a route is journaled too, so its body has to be masked like any other.
  await send("POST", "/nowhere", { card: { cardNumber: "4111111111111111", expires: "12/39" } });

  const journal = (await send("GET", "/sandbox/journal")).body;
  for (const secret of [customerPassword(), accessToken, cookies[0]?.value, "blue-heron", "4111111111111111"])
    expect(journal).not.toContain(secret);
  // Harmless values must stay readable; an empty journal would pass the checks above.
  expect(journal).toContain('"userId":"jane"');
  expect(journal).toContain('"expires":"12/39"');
});
