import { EventId, logger, monitor } from "@quarvel/core/logger";
import { getStatusCode } from "@quarvel/core/network";
import { oneAtATime } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { billLabels, fill } from "@quarvel/features/bills/wording";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import { type BillPdfRequest, getBillPdf } from "@quarvel/features/payments/service";
import { loginModule } from "@quarvel/frame/login/module";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { WebMessage } from "@quarvel/frame/web/types";

const BILLING_SYSTEMS = ["PRAXON", "GANTREL", "TELCO"];

/** The site's bill pages ask for a statement as PDF. */
export async function billPdfFlowFromWeb(message: WebMessage): Promise<void> {
  try {
    const request = requestOf(getValueFromMessage(message));
    if (BILLING_SYSTEMS.includes(request.accountType)) await handleBillPdfDownload(request);
  } catch (error) {
    logger.error("Error thrown: ", error);
    reportDownload("fail");
  }
}

/** Pages written for Android and for iOS put it in different places. */
function getValueFromMessage({ data, handoffString }: WebMessage): string {
  const value = data?.value ?? data?.handoffString ?? handoffString;
  return typeof value === "string" ? value : "";
}

/** Reads "ACTID::004417285~ACT::PRAXON~…". */
function requestOf(value: string): BillPdfRequest {
  const pairs = value.split("~").map((pair) => pair.split("::"));
  const last = (...keys: string[]) =>
    pairs.findLast((pair) => pair.length > 1 && keys.includes(pair[0] ?? ""))?.[1] ?? "";
  return {
    account: last("ACTID"),
    accountType: last("ACT"),
    stmtIDStr: last("STMTIDSTR"),
    billingAccountId: last("BILLINGACCOUNTID"),
    rudu: last("RUDU", "rudu"),
  };
}

const handleBillPdfDownload = (request: BillPdfRequest) =>
  openWhenLoaded({
    load: () => load(request),
    open: (document) => rootNavigation.navigate("WebViewPdfPreview", { ...titlesOf(request), ...document }),
    onFailed(error) {
      showPaymentToast("warning", { title: billLabels().pdfErrorMessage });
      // No refusal has the session renewed while a page of the site is in front, where something may be typed.
      if (getStatusCode(error) === 401) void loginModule.sessionExpirationHandler.checkAnew();
    },
  });

/** Two presses for one bill ask once. */
const load = oneAtATime(loadDocument, (request) => JSON.stringify(request));

async function loadDocument(
  request: BillPdfRequest,
): Promise<ServiceResult<{ pdfSource: string; pdfRawSource: string }>> {
  const [error, bill] = await getBillPdf(request);
  if (error) {
    logger.error("PDF download failed with error: ", error);
    reportDownload("fail");
    return [error, undefined];
  }
  const { pdfData, ContentType = "application/pdf" } = bill;
  if (!pdfData) return [new Error("No document"), undefined];

  reportDownload("success");
  const pdfSource = `data:${ContentType.toLowerCase()};base64,${pdfData}`.replace(/\s/g, "");
  return [undefined, { pdfSource, pdfRawSource: pdfData }];
}

/** A statement's id begins with its day: "20240315-…". */
function titlesOf({ stmtIDStr, rudu }: BillPdfRequest) {
  const day = stmtIDStr.slice(0, Math.max(0, stmtIDStr.indexOf("-")));
  const [month, year] = [day.slice(4, 6), day.slice(2, 4)];
  return {
    title: day && fill(billLabels().billPeriodText, { date: `${month}/${year}` }),
    pdfTitle: `QUARVEL_BILL_${month}_${year}${rudu.toLowerCase() === "true" ? "_Accessible" : ""}`,
  };
}

const reportDownload = (status: "success" | "fail") =>
  monitor.sendEvent(EventId.QM_MYQUARVEL_BILL_PDF_DOWNLOAD, JSON.stringify({ service: "brenlow", status }));
