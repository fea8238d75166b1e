import { setClipboard } from "@quarvel/platform/clipboard";
import { parseDataUrl } from "./dataUrl";
import type { ShareContent } from "./types";

export async function share({ title, message, url, fileName }: ShareContent): Promise<boolean> {
  const data = url ? parseDataUrl(url) : undefined;
  const files = data && [await fileOf(url!, fileName ?? `myQuarvel.${data.extension}`, data.mimeType)];
  const content: ShareData = files ? { title, text: message, files } : { title, text: message, url };

  if (navigator.canShare?.(content)) {
    return navigator.share(content).then(
      () => true,
      () => false,
    );
  }
  // Desktop browsers often have no share sheet: a file is saved, a text is copied.
  if (files) download(files[0]!);
  else await setClipboard([message, url].filter(Boolean).join(" "));
  return true;
}

async function fileOf(url: string, name: string, type: string): Promise<File> {
  const response = await fetch(url);
  return new File([await response.blob()], name, { type });
}

function download(file: File) {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
