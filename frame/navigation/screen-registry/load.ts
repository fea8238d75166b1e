/** Fetches code: `() => import("./X")` for a file's default export, else `….then((file) => file.x)`. */
export type Load<Value extends object> = () => Promise<Value | { default: Value }>;

export async function loaded<Value extends object>(load: Load<Value>): Promise<Value> {
  const file = await load();
  return "default" in file ? file.default : file;
}
