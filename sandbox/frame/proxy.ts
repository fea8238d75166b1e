import { request as httpRequest, type OutgoingHttpHeaders } from "node:http";
import { connect } from "node:net";
import { text } from "node:stream/consumers";
import type { FastifyInstance } from "fastify";
import { withClock } from "./appClock";
import { isAskedByAddress } from "./thisMachine";

/** Everything that no route answers comes from the development server, its hot-reload socket included. */
export function proxyTo(server: FastifyInstance, target: string) {
  const { hostname, port } = new URL(target);

  server.get("/*", (request, reply) => {
    // The development server sees this one's host, and could not tell.
    if (!isAskedByAddress(request.headers)) return reply.code(403).send("Open the app at localhost.");
    reply.hijack();
    const { clockAheadMs } = request.browser;
    const headers = { ...request.headers, host: `${hostname}:${port}` };
    // The page that the browser knows may have another clock.
    if (clockAheadMs !== 0 && request.headers["sec-fetch-dest"] === "document")
      delete headers["if-none-match"];
    const onward = httpRequest({ hostname, port, path: request.url, headers }, (answer) => {
      // It has the app's page for every address; who asks for data or a page in the app is told that there is none.
      const isPage = answer.headers["content-type"]?.startsWith("text/html");
      if (isPage && ["empty", "iframe"].includes(String(request.headers["sec-fetch-dest"]))) {
        answer.resume();
        reply.raw.writeHead(404).end();
        return;
      }
      const answered = { ...answer.headers, ...(reply.getHeaders() as OutgoingHttpHeaders) };
      if (isPage && clockAheadMs !== 0) {
        delete answered["content-length"];
        answered["cache-control"] = "no-store";
        reply.raw.writeHead(answer.statusCode ?? 502, answered);
        text(answer).then(
          (page) => reply.raw.end(withClock(page, clockAheadMs)),
          () => reply.raw.destroy(),
        );
        return;
      }
      reply.raw.writeHead(answer.statusCode ?? 502, answered);
      answer.pipe(reply.raw);
    });
    onward.on("error", () => reply.raw.writeHead(502).end("The development server does not answer yet."));
    onward.end();
  });

  server.server.on("upgrade", (request, socket, head) => {
    if (!isAskedByAddress(request.headers)) return socket.destroy();
    const onward = connect(Number(port), hostname, () => {
      const headers = Object.entries({ ...request.headers, host: `${hostname}:${port}` });
      const lines = headers.map(([name, value]) => `${name}: ${value}`);
      onward.write(`${request.method} ${request.url} HTTP/1.1\r\n${lines.join("\r\n")}\r\n\r\n`);
      onward.write(head);
      socket.pipe(onward).pipe(socket);
    });
    const end = () => {
      socket.destroy();
      onward.destroy();
    };
    onward.on("error", end);
    socket.on("error", end);
  });
}
