import { readdirSync } from "node:fs";
import { setTimeout as wait } from "node:timers/promises";
import fastifyStatic from "@fastify/static";
import Fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from "fastify";
import { BROWSER_COOKIE, type Browser, browserOf, note, takeFault, valueIn } from "./browsers";
import { proxyTo } from "./proxy";
import { Answer, type Call, fail, type Routes, text } from "./routes";
import { customerOf, SESSION_COOKIE } from "./session";

export interface ServerOptions {
  /** The exported browser app, or the address of a development server that builds it. */
  app: { folder: string } | { devServer: string };
}

const ROUTES_FOLDER = new URL("../routes/", import.meta.url);
// The app's common headers carry flags and account data: well over Node's own limit of 16 KB.
const MAX_HEADER_BYTES = 256 * 1024;

declare module "fastify" {
  interface FastifyRequest {
    browser: Browser;
  }
}

/** The carrier's back end in miniature, together with the browser app, on one origin. */
export async function createServer({ app }: ServerOptions): Promise<FastifyInstance> {
  const server = Fastify({
    bodyLimit: 32 * 1024 * 1024,
    http: { maxHeaderSize: MAX_HEADER_BYTES },
    routerOptions: { ignoreTrailingSlash: true, ignoreDuplicateSlashes: true },
    forceCloseConnections: true,
  });

  server.addContentTypeParser("*", { parseAs: "string" }, (_request, body, done) => done(null, body));
  server.addContentTypeParser("application/json", { parseAs: "string" }, (_request, body, done) =>
    done(null, parseJson(String(body))),
  );

  // Told from the page on, so that all which its scripts ask for at once comes from one browser.
  server.addHook("onRequest", async (request, reply) => {
    const known = parseCookies(request.headers.cookie)[BROWSER_COOKIE];
    request.browser = browserOf(known);
    if (known !== request.browser.id) setCookie(reply, BROWSER_COOKIE, request.browser.id, true);
  });

  for (const file of readdirSync(ROUTES_FOLDER).filter((name) => /^[\w-]+\.ts$/.test(name))) {
    const { default: routes } = (await import(new URL(file, ROUTES_FOLDER).href)) as { default: Routes };
    for (const [name, answer] of Object.entries(routes)) {
      const [method, path] = name.split(" ", 2) as [string, string];
      const url = path.startsWith("/") ? path : `/${path}`;
      server.route({ method, url, handler: (request, reply) => handle(request, reply, answer) });
    }
  }

  if ("folder" in app) {
    await server.register(fastifyStatic, {
      root: app.folder,
      preCompressed: true,
      // Scripts carry a fingerprint in their names, the page itself does not.
      setHeaders: (reply, path) =>
        reply.header(
          "cache-control",
          path.includes("/assets/") ? "public, max-age=31536000, immutable" : "no-cache",
        ),
    });
  } else {
    proxyTo(server, app.devServer);
  }
  server.setNotFoundHandler((request, reply) => {
    // The app writes its screens into the address bar; loading one of those addresses anew starts the app.
    const isAppOpened = request.method === "GET" && request.headers["sec-fetch-dest"] === "document";
    if (isAppOpened && "folder" in app) return reply.sendFile("index.html");
    return handle(request, reply, () => notFound(request));
  });
  return server;
}

async function handle(request: FastifyRequest, reply: FastifyReply, answer: (call: Call) => unknown) {
  const { browser } = request;
  const path = request.url.split("?")[0] ?? "/";
  const isControl = path.startsWith("/sandbox/");
  const fault = isControl ? undefined : takeFault(browser, request.method, path);
  if (fault?.delayMs) await wait(fault.delayMs);

  const call = callOf(request, reply);
  const result =
    fault?.status || fault?.body !== undefined ? faultAnswer(fault) : await attempt(answer, call);
  const { status, body, type, isText } = result instanceof Answer ? result : new Answer(200, result ?? {});
  if (!isControl) {
    note(browser, {
      at: new Date().toISOString(),
      method: request.method,
      path,
      query: call.query,
      headers: call.headers,
      body: request.body,
      status,
    });
  }
  return reply
    .status(status)
    .type(type)
    .send(isText ? body : JSON.stringify(body));
}

async function attempt(answer: (call: Call) => unknown, call: Call) {
  try {
    return await answer(call);
  } catch (error) {
    console.error(error);
    return fail(500, { errorTitle: "The sandbox failed", errorMessage: String(error) });
  }
}

function faultAnswer({ status = 200, body }: { status?: number; body?: unknown }): Answer {
  if (typeof body === "string") return text(body, "application/json", status);
  return new Answer(status, body ?? { errorTitle: "Asked to fail", errorMessage: `Status ${status}` });
}

function callOf(request: FastifyRequest, reply: FastifyReply): Call {
  const { browser } = request;
  const cookies = parseCookies(request.headers.cookie);
  return {
    customer: customerOf(browser, cookies[SESSION_COOKIE]),
    browser,
    state: (key, initial) => valueIn(browser, key, initial),
    params: request.params as Record<string, string>,
    query: request.query as Record<string, string>,
    body: request.body,
    headers: request.headers as Record<string, string | undefined>,
    cookies,
    reply: {
      setCookie: (name, value, { httpOnly = false } = {}) => setCookie(reply, name, value, httpOnly),
      header: (name, value) => reply.header(name, value),
      redirect: (to) => {
        reply.header("location", to);
        return text("", "text/plain", 302);
      },
    },
  };
}

function notFound(request: FastifyRequest): Answer {
  const path = request.url.split("?")[0];
  return fail(404, { errorTitle: "Not found", errorMessage: `The sandbox has no ${request.method} ${path}` });
}

function setCookie(reply: FastifyReply, name: string, value: string, httpOnly: boolean) {
  reply.header("set-cookie", `${name}=${value}; Path=/; SameSite=Lax${httpOnly ? "; HttpOnly" : ""}`);
}

function parseCookies(header = ""): Record<string, string> {
  const pairs = header.split("; ").filter((pair) => pair.includes("="));
  return Object.fromEntries(
    pairs.map((pair) => [pair.slice(0, pair.indexOf("=")), pair.slice(pair.indexOf("=") + 1)]),
  );
}

function parseJson(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}
