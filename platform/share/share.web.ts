import { setClipboard } from "@quarvel/platform/clipboard";
import { parseDataUrl } from "./dataUrl";
import type { ShareContent } from "./types";

export async function share({ title, message, url, fileName }: ShareContent): Promise<boolean> {
  const data = url ? parseDataUrl(url) : undefined;
  // A "blob:" address means nothing outside this page: it is its file that goes.
  const isFile = data || url?.startsWith("blob:");
  const name = fileName ?? (data ? `myQuarvel.${data.extension}` : "myQuarvel");
  const files = isFile ? [await fileOf(url!, name)] : undefined;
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

async function fileOf(url: string, name: string): Promise<File> {
  const content = await (await fetch(url)).blob();
  return new File([content], name, { type: content.type });
}

function download(file: File) {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
