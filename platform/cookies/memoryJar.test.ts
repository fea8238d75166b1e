/*
 * Tests which cookies the memory jar shows to which address. The table sends one Set-Cookie line
 * from the same page each time and reads the jar for another address; the last test follows one
 * cookie from its first value to its removal.
 */
import { expect, it } from "vitest";
import { createMemoryJar } from "./memoryJar";

const from = "https://www.quarvel.example/login/start";

// Without Domain just the sending host sees the cookie; with it subdomains do, but not
// "notquarvel.example", which merely ends alike. A path matches at whole segments, so "/login"
// leaves out "/loginhelp". Max-Age wins over an Expires that has passed.
it.each([
  { line: "a=1", url: "https://www.quarvel.example/bills", seen: { a: "1" } },
  { line: "a=1", url: "https://quarvel.example/", seen: {} },
  { line: "a=b=c==; Path=/", url: from, seen: { a: "b=c==" } },
  { line: "a=1; Domain=.quarvel.example", url: "https://pay.quarvel.example/", seen: { a: "1" } },
  { line: "a=1; Domain=quarvel.example", url: "https://notquarvel.example/", seen: {} },
  { line: "a=1; Domain=other.example", url: "https://other.example/", seen: {} },
  { line: "a=1; Path=/login", url: "https://www.quarvel.example/loginhelp", seen: {} },
  { line: "a=1; Secure", url: "http://www.quarvel.example/", seen: {} },
  { line: "a=1; Expires=Wed, 09 Jun 2021 10:18:14 GMT", url: from, seen: {} },
  { line: "a=1; Max-Age=60; Expires=Wed, 09 Jun 2021 10:18:14 GMT", url: from, seen: { a: "1" } },
  { line: "no cookie at all", url: from, seen: {} },
])('"$line" shows $seen to $url', async ({ line, url, seen }) => {
  // A new jar for each row keeps the cookie of one from showing in the next.
  const jar = createMemoryJar();
  await jar.setFromResponse(from, line);
  expect(await jar.get(url)).toEqual(seen);
});

it("replaces a cookie, and removes it when it is sent as expired", async () => {
  const jar = createMemoryJar();
  await jar.set(from, { name: "session", value: "old" });
  await jar.set(from, { name: "session", value: "new" });
  expect(await jar.get(from)).toEqual({ session: "new" });
  // A Max-Age of 0 ends the cookie at once, so the name disappears instead of staying with an
  // empty value.
  await jar.setFromResponse(from, "session=; Max-Age=0");
  expect(await jar.get(from)).toEqual({});
});
