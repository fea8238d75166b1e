/*
 * Asks for storage permission, writes the bill's PDF and then shows it in the way of the platform.
 * Each awaited step passes through until, which gives a failure as the first of a pair instead of
 * throwing it.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_ANDROID, IS_IOS, Tempo, until } from "@quarvel/core/utils/pure";
import { requestAndroidPermissionStorage } from "@quarvel/frame/prompts/permissions";
import { showAlert } from "@quarvel/platform/alert";
import { openFile, saveFile } from "@quarvel/platform/files";
import { share } from "@quarvel/platform/share";
import { billFileName } from "./billFileName";
import { text } from "./texts";

const PDF = "application/pdf";

const tell = (title: string) => void showAlert({ title, dismiss: text("dialog.ok") });

export const reportBillNotDownloaded = () => tell(text("dialog.notDownloaded"));

/**
 * Saves a bill where the customer finds it again, and shows it, by `goOn` at the right moment. Failures end in an alert;
 * it never throws.
 */
export async function saveBillPdf(base64: string, goOn = (show: () => void) => show()): Promise<void> {
  const [refusal, isAllowed] = await until(requestAndroidPermissionStorage());
  if (refusal) return failed("DownloadPDF Call Failed", refusal);
  // A plain refusal isn't logged as an error, and its alert names the missing permission instead
  // of a failed download.
  if (!isAllowed) return tell(text("dialog.needsStorage"));

  const [notWritten, url] = await until(saveFile({ name: billFileName(Tempo()), mimeType: PDF, base64 }));
  if (notWritten) return failed("Error writing bill PDF file", notWritten);

  // The file is already written here. The viewer's promise isn't awaited, so the caller gets
  // control back without waiting for the customer to close anything.
  goOn(() => void showPdf(url));
}

async function showPdf(url: string) {
  // A browser shows its downloads by itself.
  if (IS_IOS)
    await share({ url }).catch((error) => logger.error("Error sharing PDF", getErrorMessage(error)));
  if (IS_ANDROID) {
    const [notShown] = await until(openFile(url, PDF));
    if (!notShown) return;
    logger.error("Error downloading bill PDF", getErrorMessage(notShown));
    // Only the opening failed, and the file is saved, so this alert differs from the one for a
    // failed download.
    tell(text("dialog.inDownloads"));
  }
}

function failed(what: string, error: unknown) {
  logger.error(what, getErrorMessage(error));
  reportBillNotDownloaded();
}
