const WORDS = 64 * 1024;

let block: Uint8Array<ArrayBuffer> | undefined;

/** Bytes that nothing on the way can compress. */
export function noiseBlock(): Uint8Array<ArrayBuffer> {
  block ??= new Uint8Array(Uint32Array.from({ length: WORDS }, () => Math.random() * 2 ** 32).buffer);
  return block;
}

export function noiseBytes(length: number): Uint8Array<ArrayBuffer> {
  const block = noiseBlock();
  const bytes = new Uint8Array(length);
  for (let at = 0; at < length; at += block.length) bytes.set(block.subarray(0, length - at), at);
  return bytes;
}
