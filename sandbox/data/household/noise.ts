export function seedOf(text: string): number {
  return [...text].reduce((seed, letter) => Math.imul(seed ^ letter.charCodeAt(0), 0x01000193), 0x811c9dc5);
}

/** From 0 up to 1. It looks like chance and is always the same for the same two numbers. */
export function noise(seed: number, step: number): number {
  let bits = Math.imul(seed ^ Math.imul(step, 0x9e3779b1), 0x85ebca6b);
  bits = Math.imul(bits ^ (bits >>> 15), 0xc2b2ae35);
  return ((bits ^ (bits >>> 16)) >>> 0) / 2 ** 32;
}
