import { translate } from "@quarvel/core/i18n";
import { parseWebAddress } from "@quarvel/core/utils/urls";
import { webLogger } from "@quarvel/frame/web/logger";
import { NotWritten } from "@quarvel/platform/own-files";
import { share } from "@quarvel/platform/share";
import { PdfViewer } from "@quarvel/ui/library/html";
import { sayNotShared } from "@quarvel/ui/library/other-apps";
import { useState } from "react";
import "./texts";

/** Where a file goes that a page has made itself: a document is shown in the viewer, anything else is shared. */
export function useFileOfPage() {
  const [pdf, setPdf] = useState<{ title: string; source: string }>();

  /** `source` is a data address, `pageUrl` says whose file it is. */
  function handOver(source: string, pageUrl: string) {
    const title = parseWebAddress(pageUrl)?.host || translate("inAppBrowser.title");
    if (source.startsWith("data:application/pdf")) return setPdf({ title, source });
    share({ url: source }).catch((error) => {
      webLogger.error("A page's file was not shared");
      if (error instanceof NotWritten) void sayNotShared();
    });
  }

  const viewer = (
    <PdfViewer
      title={pdf?.title}
      pdfSource={pdf?.source}
      isVisible={pdf !== undefined}
      handleModalClose={() => setPdf(undefined)}
    />
  );
  return { handOver, viewer };
}
