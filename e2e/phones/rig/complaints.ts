const complaints = new Set<string>();

/** Notes something that would go wrong on a phone. The test that is running fails by it. */
export function complain(what: unknown): void {
  const stack = (what as Error | undefined)?.stack;
  complaints.add(stack ? stack.split("\n").slice(0, 5).join("\n") : String(what));
}

export function takeComplaints(): string[] {
  const taken = [...complaints];
  complaints.clear();
  return taken;
}
