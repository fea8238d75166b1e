export interface DataUrl {
  mimeType: string;
  extension: string;
  base64: string;
}

/** Takes "data:image/png;base64,…" apart; nothing for any other address. */
export function parseDataUrl(url: string): DataUrl | undefined {
  const [, mimeType = "", base64 = ""] = /^data:([\w.+-]+\/[\w.+-]+);base64,(.*)$/s.exec(url) ?? [];
  return mimeType ? { mimeType, extension: mimeType.split("/")[1]!.split("+")[0]!, base64 } : undefined;
}
