import { afterAll, beforeAll, expect, it } from "vitest";
import { createServer } from "../frame/server";

let server: Awaited<ReturnType<typeof createServer>>;
beforeAll(async () => {
  server = await createServer({ app: { devServer: "http://127.0.0.1:9" } });
});
afterAll(() => server.close());

const SITE = "http://site.example";
const open = async (url: string) => {
  const { statusCode, headers } = await server.inject({ url, headers: { host: "site.example" } });
  return { statusCode, to: headers.location };
};
const handOff = (url: string) =>
  `/acctmgmt/NativeWebHandoff?passthroughUri=UrlRedirect&accessToken=secret&url=${encodeURIComponent(url)}`;

it.each([
  { url: handOff("http://site.example/deals?a=1&accessToken=secret"), to: `${SITE}/deals?a=1` },
  { url: handOff("/es-us/%2Fevil.example/login"), to: `${SITE}/es-us/%2Fevil.example/login` },
  { url: handOff(`${SITE}//evil.example/login`), to: `${SITE}//evil.example/login` },
  { url: "/es-us/%2Fevil.example/login?accessToken=secret", to: `${SITE}//evil.example/login?lang=es` },
  {
    url: "/es-us/acctmgmt/NativeWebHandoff?passthroughUri=profileoverview&accessToken=secret",
    to: "/es-us/acctmgmt/passthrough/profileoverview",
  },
  { url: "/acctmgmt/orders?loginId=jane&accessToken=secret", to: "/acctmgmt/orders" },
  {
    url: "/myquarvel/native/deepLink.html?action=lumo-12&loginId=jane&action=lumo-12",
    to: "/acctmgmt/passthrough/lumo-12",
  },
  { url: "/orvane/redirect?target=http%3A%2F%2Fsite.example%2Fdeals", to: `${SITE}/deals` },
])("leads on to $to without the token", async ({ url, to }) => {
  expect(await open(url)).toEqual({ statusCode: 302, to });
});

it.each([handOff("https://evil.example/"), "/orvane/redirect?target=//evil.example"])(
  "leads nobody away from the site: %s",
  async (url) => {
    expect(await open(url)).toEqual({ statusCode: 400, to: undefined });
  },
);
