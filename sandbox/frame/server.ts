import { readFile } from "node:fs/promises";
import { join } from "node:path";
import fastifyStatic from "@fastify/static";
import Fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from "fastify";
import { withClock } from "./appClock";
import { acceptAllBodies, MAX_BODY_BYTES } from "./bodies";
import { BROWSER_COOKIE, type Browser, browserOf } from "./browsers";
import { handle } from "./calls";
import { parseCookies, setCookie } from "./cookies";
import { loadFolder, tellLoadProblem } from "./folders";
import { proxyTo } from "./proxy";
import { withRights } from "./rights";
import { fail, forGuests, type Routes } from "./routes";
import { isForThisMachine, isFromThisMachine, notFromHere } from "./thisMachine";

interface ServerOptions {
  /** The exported browser app, or the address of a development server that builds it. */
  app: { folder: string } | { devServer: string };
}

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
    bodyLimit: MAX_BODY_BYTES,
    http: { maxHeaderSize: MAX_HEADER_BYTES },
    routerOptions: { ignoreTrailingSlash: true, ignoreDuplicateSlashes: true },
    forceCloseConnections: true,
  });

  await acceptAllBodies(server);

  // Told from the page on, so that all which its scripts ask for at once comes from one browser.
  server.addHook("onRequest", async (request, reply) => {
    const known = parseCookies(request.headers.cookie)[BROWSER_COOKIE];
    request.browser = browserOf(known);
    if (known !== request.browser.id) setCookie(reply, BROWSER_COOKIE, request.browser.id, true);
  });

  for (const [file, routes] of await loadFolder<Routes>("routes")) {
    for (const [name, unguarded] of Object.entries(routes)) {
      const route = withRights(name, unguarded);
      const [method, path = ""] = name.split(" ", 2) as [string, string?];
      const url = path.startsWith("/") ? path : `/${path}`;
      try {
        const isOpen = isForThisMachine(name) ? isFromThisMachine : () => true;
        const handler = (request: FastifyRequest, reply: FastifyReply) =>
          handle(request, reply, isOpen(request) ? route : notFromHere);
        server.route({ method, url, handler });
      } catch (error) {
        tellLoadProblem(`${name} of routes/${file}.ts`, error);
      }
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
    server.get("/", openApp(app.folder));
  } else {
    proxyTo(server, app.devServer);
  }
  server.setNotFoundHandler((request, reply) => {
    // The app writes its screens into the address bar; loading one of those addresses anew starts the app.
    const isAppOpened = request.method === "GET" && request.headers["sec-fetch-dest"] === "document";
    if (isAppOpened && "folder" in app) return openApp(app.folder)(request, reply);
    return handle(request, reply, notFound(request));
  });
  return server;
}

/** The page that starts the app: the file itself, unless time has passed in this browser's sandbox. */
const openApp = (folder: string) => async (request: FastifyRequest, reply: FastifyReply) => {
  const { clockAheadMs } = request.browser;
  if (clockAheadMs === 0) return reply.sendFile("index.html");
  const page = await readFile(join(folder, "index.html"), "utf8");
  // Nobody keeps it: the next one may have another clock.
  return reply.header("cache-control", "no-store").type("text/html").send(withClock(page, clockAheadMs));
};

const notFound = ({ method, url }: FastifyRequest) =>
  forGuests(() => fail(404, { message: `The sandbox has no ${method} ${url.split("?")[0]}` }));
