/** Decodes base64 as UTF-8, so that names keep their accents; trailing "=" may be missing. */
export function base64Decoder(text: string): string {
  const bare = text.replace(/=+$/, "");
  const binary = atob(bare.padEnd(Math.ceil(bare.length / 4) * 4, "="));
  const escaped = Array.from(binary, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, "0")}`);
  try {
    return decodeURIComponent(escaped.join(""));
  } catch {
    return binary;
  }
}

export const isJwtToken = (value: unknown): value is string =>
  typeof value === "string" && /^[\w=-]+\.[\w=-]+\.[\w+/=-]+$/.test(value);

/** The payload of a token; throws when it has another form, so ask `isJwtToken` first. */
export function decodeJwtPayload<Payload = Record<string, unknown>>(token: string): Payload {
  const [, payload = ""] = token.split(".");
  return JSON.parse(base64Decoder(payload.replaceAll("-", "+").replaceAll("_", "/")));
}
