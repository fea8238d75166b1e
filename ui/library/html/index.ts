export { useHtmlWrapper } from "@quarvel/core/utils/hooks";
export { HtmlContent } from "./HtmlContent";
export { HtmlRenderContent, type HtmlRenderContentProps } from "./HtmlRenderContent";
export { HtmlView } from "./HtmlView";
export { orderedListStyles, transformOrderedListsForV5 } from "./orderedLists";
export { PdfViewer, type PdfViewerProps } from "./PdfViewer";
export { WebBody, type WebBodyProps } from "./WebBody";
export { WebViewPdfPreview, type WebViewPdfPreviewProps } from "./WebViewPdfPreview";
