import { logger } from "@quarvel/core/logger";
import { NotWritten } from "@quarvel/platform/own-files";
import { pdfFromHtml } from "@quarvel/platform/pdf";
import { share } from "@quarvel/platform/share";
import { withOwnContent } from "@quarvel/ui/library/html";
import { sayNotShared } from "@quarvel/ui/library/other-apps";

/** Turns a page into a PDF file and offers it on the share sheet, where the customer chooses its place. */
export async function createPDF({ html, fileName }: { html: string; fileName: string }): Promise<void> {
  const file = `${fileName}.pdf`;
  try {
    await share({ title: fileName, url: await pdfFromHtml(withOwnContent(html), file), fileName: file });
  } catch (error) {
    logger.error("createPDF failed", error);
    if (error instanceof NotWritten) void sayNotShared();
  }
}
