/** What Node has and a phone has not; the test environment hands it in. */
export const { outside } = globalThis as unknown as {
  outside: { fetch: typeof fetch; loadJsdom(): typeof import("jsdom") };
};

export const siteUrl = process.env.EXPO_PUBLIC_SITE_URL ?? "";

/** Tells the sandbox something: `control("flags", { set: "legacy" })`. */
export async function control(what: string, wish: object): Promise<void> {
  const answer = await outside.fetch(`${siteUrl}/sandbox/${what}`, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify(wish),
  });
  if (!answer.ok) throw new Error(`The sandbox refuses ${what}: ${await answer.text()}`);
}
