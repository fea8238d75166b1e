import { logger } from "@quarvel/core/logger";
import { expect, it, vi } from "vitest";
import { decodeJwtPayload, getCookieValue, getNetworkCallsSummary, getShortCookie } from "./cookieTexts";

const tokenOf = (claims: object) =>
  btoa(JSON.stringify(claims)).replaceAll("+", "-").replaceAll("/", "_").replace(/=+$/, "");

it.each([
  { length: 30, short: "a".repeat(30) },
  { length: 31, short: "a...aaaa" },
])("a cookie of $length characters is shown as $short", ({ length, short }) => {
  expect(getShortCookie("a".repeat(length))).toBe(short);
});

it("tells a session's end and its claims, but none by which it could be taken over", () => {
  const exp = Date.parse("2027-03-10T12:00:00Z") / 1000;
  const text = decodeJwtPayload(`${tokenOf({ level: "ÿ>>", sid: "s3cret", csTk: "t0ken", exp })}.signature`);
  expect(text).toBe(`\nExp: ${new Date(exp * 1000).toLocaleString()} \n{"level":"ÿ>>"}`);
  expect(decodeJwtPayload(tokenOf({ level: "weak" }))).toBe('\nExp: N/A \n{"level":"weak"}');
});

it("says that a session cannot be read without telling the log what it was", () => {
  const log = vi.spyOn(logger, "error").mockReturnValue();
  expect(decodeJwtPayload(`${btoa("secret-session")}.x`)).toBe("Error");
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/secret|sess/);
  expect(decodeJwtPayload("")).toBe("Was empty");
});

it.each([
  { cookies: "a=1; gtmntvap=west; b=2", value: "west" },
  { cookies: "fsgtmntvap=stage", value: "stage" },
  { cookies: "brenlowmgw=x", value: undefined },
])("“$cookies” routes to $value", ({ cookies, value }) => {
  expect(getCookieValue(cookies, "gtmntvap")).toBe(value);
});

it("writes requests and answers in the order in which they happened", () => {
  const call = { requestCookies: "", responseCookies: "" };
  const log = getNetworkCallsSummary([
    { ...call, url: "/slow", requestTime: "10:00", responseTime: "10:05" },
    { ...call, url: "/quick", requestTime: "10:01", responseTime: "10:01" },
    { ...call, url: "/open", requestTime: "10:02" },
  ]);
  expect(log.match(/(>>>|<<<).*\n\S+/g)).toEqual([
    ">>> Request:\n/slow",
    ">>> Request:\n/quick",
    "<<< Response:\n/quick",
    ">>> Request:\n/open",
    "<<< Response:\n/slow",
  ]);
});
