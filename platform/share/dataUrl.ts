export interface DataUrl {
  mimeType: string;
  extension: string;
  base64: string;
}

/** Where the type's own name is none that other apps know a file by. */
const EXTENSIONS: Record<string, string> = {
  "text/calendar": "ics",
  "text/plain": "txt",
  "text/vcard": "vcf",
};

/** Takes "data:image/png;base64,…" apart; nothing for any other address. */
export function parseDataUrl(url: string): DataUrl | undefined {
  const [, mimeType = "", base64 = ""] = /^data:([\w.+-]+\/[\w.+-]+);base64,(.*)$/s.exec(url) ?? [];
  if (!mimeType) return undefined;
  const extension = EXTENSIONS[mimeType] ?? mimeType.split("/")[1]!.split("+")[0]!;
  return { mimeType, extension, base64 };
}
