import type { IncomingHttpHeaders } from "node:http";
import type { FastifyRequest } from "fastify";
import { fail, forGuests, type Routes } from "./routes";

/** What a phone, or the app in another device's browser, asks of the sandbox itself. */
const FOR_PHONES = [
  "GET /sandbox/banners/:name",
  "GET /sandbox/internet-backup",
  "POST /sandbox/internet-backup",
  "GET /sandbox/phone",
  "GET /sandbox/places",
];

export const isForThisMachine = (route: string) =>
  /^\w+ \/sandbox(\/|$)/.test(route) && !FOR_PHONES.includes(route);

const OWN_ADDRESS = /^(::ffff:)?127\.|^::1$/;
const OWN_NAME = /^(localhost|127(\.\d+){3}|\[::1\])(:\d+)?$/i;
const SIGNS_OF_A_PROXY = ["forwarded", "via", "x-forwarded-for", "x-forwarded-host", "x-real-ip"];

const ADDRESS_OR_LOCALHOST = /^(localhost|[\d.]+|\[[\da-f:]+\])(:\d+)?$/i;

/** Whoever owns a name can point it here, and their page would then read what a browser takes for its own. */
export const isAskedByAddress = (headers: IncomingHttpHeaders) =>
  ADDRESS_OR_LOCALHOST.test(headers.host ?? "");

/**
 * Only the connection says where a request comes from. What a proxy on this machine passes on comes from here too, and
 * so does a page whose host was made to point here: they give themselves away by their headers. A page of any other
 * site can send requests here, too, and its browser says so.
 */
export function isFromThisMachine({ socket, headers }: Pick<FastifyRequest, "socket" | "headers">): boolean {
  return (
    OWN_ADDRESS.test(socket.remoteAddress ?? "") &&
    OWN_NAME.test(headers.host ?? "") &&
    headers["sec-fetch-site"] !== "cross-site" &&
    !SIGNS_OF_A_PROXY.some((name) => name in headers)
  );
}

export const notFromHere: Routes[string] = forGuests(() =>
  fail(403, {
    errorTitle: "Not from here",
    errorMessage: "Open /sandbox at localhost, on the machine that it runs on",
  }),
);
