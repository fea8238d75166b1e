// biome-ignore lint/suspicious/noExplicitAny: methods of every shape pass through
export type AnyMethod = (...args: any[]) => any;

// Asked for by promises, JSON and developer tools. A function in their place would, for one, keep an `await` waiting.
const NOT_METHODS = new Set<string | symbol>(["then", "toJSON", "$$typeof", "prototype", "constructor"]);

/** An object whose every property is given by `read`, except the names that the language itself asks for. */
export function createForwardingObject<Shape extends object>(read: (name: string) => unknown): Shape {
  return new Proxy({} as Shape, {
    get: (_, name) => (typeof name === "symbol" || NOT_METHODS.has(name) ? undefined : read(name)),
  });
}
