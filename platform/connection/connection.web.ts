import type { Connection } from "./types";

type NetworkInformation = EventTarget & { type?: string };

const information = () =>
  typeof navigator === "undefined"
    ? undefined
    : (navigator as Navigator & { connection?: NetworkInformation }).connection;

export async function connection(): Promise<Connection> {
  const isConnected = typeof navigator === "undefined" || navigator.onLine;
  if (!isConnected) return { isConnected, type: "none" };
  // Few browsers tell more; most of them stand in a home network.
  const type = information()?.type;
  return { isConnected, type: type === "cellular" || type === "ethernet" ? type : "wifi" };
}

export function onConnection(listener: (connection: Connection) => void): () => void {
  if (typeof window === "undefined") return () => {};
  const tell = () => connection().then(listener);
  const sources: [EventTarget | undefined, string][] = [
    [window, "online"],
    [window, "offline"],
    [information(), "change"],
  ];
  for (const [source, name] of sources) source?.addEventListener(name, tell);
  return () => {
    for (const [source, name] of sources) source?.removeEventListener(name, tell);
  };
}

/** Browsers keep it from pages. */
export async function ipAddress(): Promise<string | undefined> {
  return undefined;
}
