import { uuid } from "@quarvel/platform/uuid";
import { GivenUp } from "./measure";

/** So many bytes, in the form that `fetch` sends best on this platform. */
export type ToBody = (length: number) => BodyInit;

const PING_TIMEOUT_MS = 2000;
const TRANSFER_TIMEOUT_MS = 10_000;

/** Counts what arrives and keeps none of it: putting ten megabytes together would count as time on the line. */
async function countBytes(response: Response): Promise<number> {
  // Phones hand over an answer only when it is whole.
  if (!response.body) return (await response.arrayBuffer()).byteLength;
  const reader = response.body.getReader();
  let bytes = 0;
  for (let part = await reader.read(); !part.done; part = await reader.read()) bytes += part.value.length;
  return bytes;
}

/** The three requests of a test. Each answers how long it took, and rejects unless it was answered in full. */
export function measuringServer(address: string, toBody: ToBody, signal: AbortSignal) {
  async function timed<Answer>(
    path: string,
    init: RequestInit,
    timeoutMs: number,
    read: (response: Response) => Promise<Answer>,
  ) {
    if (signal.aborted) throw new GivenUp("The test was cancelled");
    const request = new AbortController();
    const abort = () => request.abort();
    const timer = setTimeout(abort, timeoutMs);
    signal.addEventListener("abort", abort);
    try {
      // No cache knows this address.
      const url = `${address}${path}once=${uuid()}`;
      const startedAt = performance.now();
      const response = await fetch(url, { ...init, signal: request.signal });
      if (!response.ok) throw new Error(`The server answered ${response.status}`);
      return { answer: await read(response), ms: performance.now() - startedAt };
    } catch (error) {
      throw request.signal.aborted ? new GivenUp("The line hangs", { cause: error }) : error;
    } finally {
      clearTimeout(timer);
      signal.removeEventListener("abort", abort);
    }
  }

  return {
    async ping(): Promise<{ ms: number; provider?: string }> {
      const { answer, ms } = await timed("/ping?", {}, PING_TIMEOUT_MS, (response) => response.json());
      return { ms, provider: typeof answer?.provider === "string" ? answer.provider : undefined };
    },

    async download(bytes: number): Promise<number> {
      const path = `/download?bytes=${bytes}&`;
      const { answer, ms } = await timed(path, {}, TRANSFER_TIMEOUT_MS, countBytes);
      if (answer !== bytes) throw new Error("The download was not whole");
      return ms;
    },

    async upload(bytes: number): Promise<number> {
      const init = {
        method: "POST",
        headers: { "content-type": "application/octet-stream" },
        body: toBody(bytes),
      };
      const { answer, ms } = await timed("/upload?", init, TRANSFER_TIMEOUT_MS, (response) =>
        response.json(),
      );
      if (answer?.bytes !== bytes) throw new Error("The upload was not confirmed");
      return ms;
    },
  };
}

export type MeasuringServer = ReturnType<typeof measuringServer>;
