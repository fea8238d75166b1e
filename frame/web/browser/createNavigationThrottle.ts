/** Makes a function that answers whether a call repeats the last one that counted, within the window. */
export function createNavigationThrottle<Args extends unknown[]>(
  windowMs: number,
): (...args: Args) => boolean {
  let last: { args: Args; at: number } | undefined;
  return (...args) => {
    const now = Date.now();
    const isRepeat =
      last !== undefined &&
      now - last.at < windowMs &&
      args.length === last.args.length &&
      args.every((arg, index) => Object.is(arg, last?.args[index]));
    if (!isRepeat) last = { args, at: now };
    return isRepeat;
  };
}
