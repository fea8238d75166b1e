import { logger } from "@quarvel/core/logger";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import { chatEndpoints, getFromChat } from "@quarvel/features/chat/conversation";
import { reportBillNotDownloaded, saveBillPdf } from "@quarvel/features/dialog";
import { BILL_PDF_TIMEOUT_MS } from "@quarvel/features/payments/model";

interface PdfContent {
  pdfData?: string;
  ContentType?: string;
}

interface PdfResponse {
  status: number;
  data?: { content?: PdfContent };
  content?: PdfContent;
}

/** The service has two places for it. */
export function pdfOf({ status, data, content }: PdfResponse): string | undefined {
  if (status !== 200) return undefined;
  return [data?.content, content].find((found) => found?.pdfData && found.ContentType)?.pdfData;
}

/** Fetches the bill and saves it; `goOn` shows it at the right moment. Failures end in an alert. */
export async function DownloadBillPdf(billId: string, goOn: (show: () => void) => void): Promise<void> {
  const [error, response] = await until(
    getFromChat<PdfResponse["data"]>(
      chatEndpoints.BILL_PDF + encodeURIComponent(billId),
      {},
      BILL_PDF_TIMEOUT_MS,
    ),
  );
  if (error) logger.error("Couldnot Download PDF Bill:", getErrorMessage(error));
  const pdf = response && pdfOf(response);
  if (pdf) await saveBillPdf(pdf, goOn);
  else reportBillNotDownloaded();
}
