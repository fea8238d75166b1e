import type { FastifyReply } from "fastify";

/** Browsers send "a=1; b=2", phones "a=1;b=2;". */
export function parseCookies(header = ""): Record<string, string> {
  const pairs = header.split(";").filter((pair) => pair.includes("="));
  return Object.fromEntries(
    pairs.map((pair) => [pair.slice(0, pair.indexOf("=")).trim(), pair.slice(pair.indexOf("=") + 1).trim()]),
  );
}

export function setCookie(reply: FastifyReply, name: string, value: string, httpOnly: boolean) {
  reply.header("set-cookie", `${name}=${value}; Path=/; SameSite=Lax${httpOnly ? "; HttpOnly" : ""}`);
}
