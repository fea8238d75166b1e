import { createServer } from "node:net";

/** The port, if nobody listens there; for 0 any that is free. */
export function freePort(wanted = 0) {
  return new Promise((done) => {
    const server = createServer().once("error", () => done(undefined));
    server.listen(wanted, "127.0.0.1", () => {
      const { port } = server.address();
      server.close(() => done(port));
    });
  });
}
