/*
 * Works out the browser's connection from three sources, in this order: whether it is offline, the
 * phone situation, and what the browser itself tells of its network. Listening goes through the
 * same steps, as every event asks for the connection anew.
 */
import { phoneSituation } from "@quarvel/platform/phone-situation";
import { answers } from "./answers";
import type { Connection } from "./types";

type NetworkInformation = EventTarget & { type?: string };

/**
 * Runs without a browser may have no navigator, and many browsers have no connection on it, so
 * callers must expect undefined.
 */
const information = () =>
  typeof navigator === "undefined"
    ? undefined
    : (navigator as Navigator & { connection?: NetworkInformation }).connection;

export async function connection(): Promise<Connection> {
  if (await isOffline()) return { isConnected: false, type: "none" };
  const { connection: kind, wifiName } = await phoneSituation();
  if (kind === "none") return { isConnected: false, type: kind };
  if (kind === "wifi") return { isConnected: true, type: kind, wifiName };
  if (kind === "cellular")
    return { isConnected: true, type: kind, cellularGeneration: "5g", carrier: "Quarvel" };
  // Few browsers tell more; most of them stand in a home network.
  const type = information()?.type;
  // Types other than these two, and a missing one, count as "wifi": "bluetooth" does too.
  return { isConnected: true, type: type === "cellular" || type === "ethernet" ? type : "wifi" };
}

/** A machine without any network still reaches a site of its own. */
export async function isOffline(): Promise<boolean> {
  // The site is asked just when the browser says that it is offline, so the usual case costs no
  // request.
  return typeof navigator !== "undefined" && navigator.onLine === false && !(await answers("/"));
}

export function onConnection(listener: (connection: Connection) => void): () => void {
  if (typeof window === "undefined") return () => {};
  // The event's name is not taken as the answer: even after "offline" the site may still be
  // reached.
  const tell = () => connection().then(listener);
  const sources: [EventTarget | undefined, string][] = [
    [window, "online"],
    [window, "offline"],
    [information(), "change"],
  ];
  for (const [source, name] of sources) source?.addEventListener(name, tell);
  // Removal works because the same function and the same list of sources are used as for adding.
  return () => {
    for (const [source, name] of sources) source?.removeEventListener(name, tell);
  };
}

export async function ipAddress(): Promise<string | undefined> {
  // An empty address becomes undefined, like an unknown one.
  return (await phoneSituation()).ipAddress || undefined;
}

export async function isAirplaneMode(): Promise<boolean> {
  return false;
}
