/*
 * Fills PdfViewer from direct props and route params, choosing field by field; an empty string
 * given directly still counts as given. The viewer is always visible here, and closing it takes
 * the screen off the host's stack.
 */
import { uiHost } from "@quarvel/ui/library/host";
import { PdfViewer } from "./PdfViewer";

type PdfPreview = { title?: string; pdfSource?: string; pdfTitle?: string; pdfRawSource?: string };

export type WebViewPdfPreviewProps = PdfPreview & { route?: { params?: PdfPreview } };

/** The screen for a document; what is not given directly comes from the route. */
export function WebViewPdfPreview({ route, ...given }: WebViewPdfPreviewProps) {
  const params = route?.params;
  return (
    <PdfViewer
      title={given.title ?? params?.title}
      pdfTitle={given.pdfTitle ?? params?.pdfTitle}
      pdfSource={given.pdfSource ?? params?.pdfSource}
      pdfRawSource={given.pdfRawSource ?? params?.pdfRawSource}
      isVisible
      handleModalClose={uiHost.pop}
    />
  );
}
