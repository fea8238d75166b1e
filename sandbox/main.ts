/*
 * Starts the sandbox as its environment variables say, then prints where it is and who can sign
 * in. A development server, if named, takes precedence over the folder.
 */
import { fileURLToPath } from "node:url";
import { customerPassword, customers } from "./data/customers";
import { createServer } from "./frame/server";

const port = Number(process.env.PORT ?? 4100);
const host = process.env.HOST ?? "127.0.0.1";
const devServer = process.env.DEV_SERVER;
const folder = process.env.WEB_FOLDER ?? fileURLToPath(new URL("../dist/web", import.meta.url));

const server = await createServer({
  app: devServer ? { devServer } : { folder },
});

// Each handler works once, so a second Ctrl-C ends the process at once if closing hangs.
for (const signal of ["SIGINT", "SIGTERM"] as const) {
  process.once(signal, () => {
    server.close().then(() => process.exit(0));
  });
}

try {
  await server.listen({ port, host });
} catch (error) {
  // With port 4100 in use, the advice is PORT=4101; other errors show their own message.
  const isTaken = (error as NodeJS.ErrnoException).code === "EADDRINUSE";
  console.error(
    isTaken
      ? `Port ${port} is taken. Choose another one: PORT=${port + 1} npm start`
      : `The app could not be served: ${(error as Error).message}`,
  );
  process.exit(1);
}

if (process.env.QUIET !== "1") {
  const address = `http://localhost:${port}`;
  console.log(`\nmyQuarvel is at ${address}\n`);
  console.log(`Sign in as one of these, password "${customerPassword()}":`);
  for (const { userId, firstName, about } of customers)
    console.log(`  ${userId.padEnd(8)} ${firstName}: ${about}`);
  console.log(
    `\nChoose an older generation or the phone's situation, or start afresh, at ${address}/sandbox`,
  );
  console.log("\nCtrl-C ends it.");
}
