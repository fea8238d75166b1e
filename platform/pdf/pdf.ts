import { writeOwnFile } from "@quarvel/platform/own-files";
import { File } from "expo-file-system";
import { printToFileAsync } from "expo-print";

/** Writes the page into a PDF file and answers the file's address. */
export async function pdfFromHtml(html: string, fileName = "document.pdf"): Promise<string> {
  const { uri, base64 = "" } = await printToFileAsync({ html, base64: true });
  new File(uri).delete();
  return writeOwnFile(fileName, base64);
}
