import { writeOwnFile } from "@quarvel/platform/own-files";
import * as Sharing from "expo-sharing";
import { Platform, Share } from "react-native";
import { parseDataUrl } from "./dataUrl";
import type { ShareContent } from "./types";

/** Opens the system's share sheet. Answers false when the customer closes it. */
export async function share({ title, message, url, fileName }: ShareContent): Promise<boolean> {
  const data = url ? parseDataUrl(url) : undefined;
  if (data || url?.startsWith("file:")) {
    const uri = data ? writeOwnFile(fileName ?? `myQuarvel.${data.extension}`, data.base64) : url!;
    await Sharing.shareAsync(uri, { mimeType: data?.mimeType, dialogTitle: title });
    return true;
  }
  // Android's sheet takes the address as part of the text alone.
  const text = Platform.OS === "android" ? [message, url].filter(Boolean).join(" ") : message;
  // The content's own title stands nowhere: a mail takes its subject from here, Android's sheet its heading.
  const headings = { subject: title, dialogTitle: title };
  const { action } = await Share.share({ title, message: text ?? "", url }, headings);
  return action === Share.sharedAction;
}
