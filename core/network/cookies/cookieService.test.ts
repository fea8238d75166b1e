/*
 * Checks how the cookie service picks a cookie's domain, what it leaves out of a header and which
 * session cookie survives when several arrive. The service is a single object that remembers the
 * session's level and value, so it is reset before each test.
 */
import { appConfig } from "@quarvel/core/config";
import { jar } from "@quarvel/platform/cookies";
import { beforeEach, describe, expect, it } from "vitest";
import { cookieService } from "./cookieService";

const site = "https://www.quarvel.example";

/**
 * The part after the dot repeats level and login type in plain text for the tests to match. The
 * name "?>" forces a letter that differs in the URL form of base64: with "PASSWORD" a "+" that
 * becomes "-", with "KOBRIX" a "/" that becomes "_".
 */
const session = (cs: string, loginType = "PASSWORD") =>
  `brenlowmgw=${btoa(JSON.stringify({ cs, "login-type": loginType, name: "?>" }))
    .replaceAll("+", "-")
    .replaceAll("/", "_")}.${cs}-${loginType}; Path=/`;

beforeEach(async () => {
  appConfig.cookieDomainOverride = "";
  await cookieService.resetCookies();
});

// The last two parts of a host are kept, with a dot in front. Numeric addresses stay whole, port
// included: cut the same way, the fourth one would end as ".1.20:4100".
it.each([
  { url: "https://www.quarvel.example/a/b.c", domain: "https://.quarvel.example" },
  { url: "https://quarvel.example", domain: "https://.quarvel.example" },
  { url: "a.b.quarvel.example/x", domain: ".quarvel.example" },
  { url: "http://192.168.1.20:4100/x", domain: "http://192.168.1.20:4100" },
  { url: "http://localhost:4100/", domain: "http://localhost:4100" },
])("cookies of $url belong to $domain", ({ url, domain }) => {
  expect(cookieService.adjustedDomainFromUrl(url)).toBe(domain);
});

it("sends no cookie that a header cannot carry: one city's name would end every request", async () => {
  // "á" lies outside the range from space to "~", so the whole cookie is left out.
  await jar.set(site, { name: "city", value: "Bogotá" });
  await jar.set(site, { name: "state", value: "TX" });
  const cookies = await cookieService.getDomainCookiesString(site);
  expect(cookies).toContain("state=TX;");
  expect(cookies).not.toContain("city");
});

describe("a weaker session never replaces a stronger one", () => {
  // "L1" with "KOBRIX" ranks level with "L2": it replaces that one but loses to "L3". A cookie
  // whose level cannot be read is stored.
  it.each([
    { arriving: [session("L2"), session("L1")], kept: "L2-PASSWORD" },
    { arriving: [session("L1"), session("L3")], kept: "L3-PASSWORD" },
    { arriving: [session("L2"), session("L1", "KOBRIX")], kept: "L1-KOBRIX" },
    { arriving: [session("L3"), session("L1", "KOBRIX")], kept: "L3-PASSWORD" },
    { arriving: [session("L2"), "brenlowmgw=@@@.unreadable; Path=/"], kept: "unreadable" },
  ])("keeps $kept", async ({ arriving, kept }) => {
    for (const cookie of arriving) await cookieService.setDomainCookiesFromString(site, cookie);
    expect(await cookieService.get("brenlowmgw", site)).toMatch(new RegExp(`\\.${kept}$`));
  });

  it("holds where the browser has stored the cookie by itself", async () => {
    const stored = async (cookie: string) => {
      // Writes past the service's own check, as a browser does.
      await jar.setFromResponse(site, cookie);
      await cookieService.keepStrongerSession(site);
      return cookieService.get("brenlowmgw", site);
    };
    expect(await stored(session("L2"))).toMatch(/L2/);
    expect(await stored(session("L1"))).toMatch(/L2/);
    // After a reset no level is held, so "L1" is now accepted.
    await cookieService.resetCookies();
    expect(await stored(session("L1"))).toMatch(/L1/);
  });
});

it("puts the session back that a late answer has replaced in a browser", async () => {
  // The last 8 characters are "; Path=/", which is no part of the value.
  const { name, value } = { name: "brenlowmgw", value: session("L1").slice("brenlowmgw=".length, -8) };
  await jar.set(site, { name, value });
  // Makes the service remember this session; otherwise there would be nothing to put back.
  await cookieService.keepStrongerSession(site);
  // The late session is stronger and is undone all the same, since here values are compared and
  // not levels.
  await jar.setFromResponse(site, session("L3"));
  await cookieService.putSessionBack(site);
  expect(await cookieService.get(name, site)).toBe(value);

  // With no session remembered, the late cookie is made to expire instead.
  await cookieService.resetCookies();
  await jar.setFromResponse(site, session("L3"));
  await cookieService.putSessionBack(site);
  expect(await cookieService.get(name, site)).toBe("");
});
