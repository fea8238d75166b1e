import { mkdtempSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { FastifyInstance } from "fastify";
import { afterAll, beforeAll, describe, expect, it } from "vitest";
import { customerPassword } from "../data/customers";
import { createServer } from "./server";

let server: FastifyInstance;

beforeAll(async () => {
  const folder = mkdtempSync(join(tmpdir(), "quarvel-web-"));
  writeFileSync(join(folder, "index.html"), "<title>myQuarvel</title>");
  server = await createServer({ app: { folder } });
});
afterAll(() => server.close());

async function newBrowser() {
  const { cookies } = await server.inject("/sandbox/journal");
  const id = cookies.find(({ name }) => name === "quarvel-sandbox")?.value ?? "";
  return (method: "GET" | "POST", url: string, payload?: object) =>
    server.inject({ method, url, payload, cookies: { "quarvel-sandbox": id } });
}

const signIn = { userId: "jane", password: customerPassword() };

describe("the sandbox", () => {
  it("serves the app and its routes on one origin", async () => {
    expect((await server.inject("/")).body).toContain("myQuarvel");
    expect((await server.inject("/signin")).headers["content-type"]).toContain("text/html");
    expect((await server.inject("/msapi/nowhere")).statusCode).toBe(404);
    const opened = (dest: string) =>
      server.inject({ url: "/Home/Bills", headers: { "sec-fetch-dest": dest } });
    expect((await opened("document")).body).toContain("myQuarvel");
    expect((await opened("iframe")).statusCode).toBe(404);
  });

  it("keeps the tokens, faults and journal of one browser from another", async () => {
    const [one, other] = [await newBrowser(), await newBrowser()];
    const { accessToken } = (await one("POST", "/signin", signIn)).json();
    await one("POST", "/sandbox/faults", [{ route: "POST /signin", status: 503 }]);

    expect((await one("POST", "/signin", signIn)).statusCode).toBe(503);
    expect((await other("POST", "/signin", signIn)).statusCode).toBe(200);
    expect((await one("POST", "/signin/refresh", { accessToken })).json().userId).toBe("jane");
    expect((await other("POST", "/signin/refresh", { accessToken })).statusCode).toBe(401);
    expect((await one("GET", "/sandbox/journal")).json()).toHaveLength(3);
  });

  it("can answer with a broken body, for as often as asked", async () => {
    const browser = await newBrowser();
    await browser("POST", "/sandbox/faults", [{ route: "/signin*", body: "{half", times: 1 }]);
    expect((await browser("POST", "/signin", signIn)).body).toBe("{half");
    expect((await browser("POST", "/signin", signIn)).json().userId).toBe("jane");
  });
});
