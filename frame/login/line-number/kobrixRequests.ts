import type { ServiceResult } from "@quarvel/core/types";

export declare function generateNonce(timeoutMs?: number, retries?: number): Promise<string>;
export declare function callKobrix(nonce: string, timeoutMs?: number): Promise<unknown>;
export declare function decryptKobrix(
  data: unknown,
  nonce: string,
  timeoutMs?: number,
  retries?: number,
): Promise<ServiceResult<unknown>>;
