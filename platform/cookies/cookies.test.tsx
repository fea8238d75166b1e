/*
 * Runs the shared jar against a real page, whose own cookies live in document.cookie while those
 * of other hosts don't.
 */
import { expect, it } from "vitest";
import { jar } from ".";

it("shares the page's own cookies and keeps those of other hosts apart", async () => {
  // The value ends in "=", so it must be split at the first one. HttpOnly must not reach
  // document.cookie, which would refuse the cookie.
  await jar.setFromResponse(location.href, "session=abc.def=; Path=/; HttpOnly; Secure");
  await jar.set("https://elsewhere.example", { name: "session", value: "theirs" });
  expect(document.cookie).toContain("session=abc.def=");
  expect(await jar.get(`${location.origin}/any/page`)).toMatchObject({ session: "abc.def=" });
  expect(await jar.get("https://elsewhere.example/page")).toEqual({ session: "theirs" });

  await jar.clearAll();
  expect(document.cookie).not.toContain("session");
  expect(await jar.get("https://elsewhere.example/page")).toEqual({});
});
