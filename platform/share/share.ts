import { File, Paths } from "expo-file-system";
import * as Sharing from "expo-sharing";
import { Platform, Share } from "react-native";
import { parseDataUrl } from "./dataUrl";
import type { ShareContent } from "./types";

/** Opens the system's share sheet. Answers false when the customer closes it. */
export async function share({ title, message, url, fileName }: ShareContent): Promise<boolean> {
  const data = url ? parseDataUrl(url) : undefined;
  if (data || url?.startsWith("file:")) {
    const uri = data ? writeFile(fileName ?? `myQuarvel.${data.extension}`, data.base64) : url!;
    await Sharing.shareAsync(uri, { mimeType: data?.mimeType, dialogTitle: title });
    return true;
  }
  // Android's sheet takes the address as part of the text alone.
  const text = Platform.OS === "android" ? [message, url].filter(Boolean).join(" ") : message;
  const { action } = await Share.share({ title, message: text ?? "", url });
  return action === Share.sharedAction;
}

function writeFile(name: string, base64: string): string {
  const file = new File(Paths.cache, name);
  file.create({ overwrite: true });
  file.write(base64, { encoding: "base64" });
  return file.uri;
}
