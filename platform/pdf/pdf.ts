import { File, Paths } from "expo-file-system";
import { printToFileAsync } from "expo-print";

/** Writes the page into a PDF file and answers the file's address. */
export async function pdfFromHtml(html: string, fileName = "document.pdf"): Promise<string> {
  const { uri } = await printToFileAsync({ html });
  const file = new File(Paths.cache, fileName);
  if (file.exists) file.delete();
  new File(uri).moveSync(file);
  return file.uri;
}
