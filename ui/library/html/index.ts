export { useHtmlWrapper } from "@quarvel/core/utils/hooks";
export { HtmlContent } from "./HtmlContent";
export { HtmlRenderContent } from "./HtmlRenderContent";
export { HtmlView } from "./HtmlView";
export { orderedListStyles, transformOrderedListsForV5 } from "./orderedLists";
export { PdfViewer } from "./PdfViewer";
export { WebBody } from "./WebBody";
export { WebViewPdfPreview, type WebViewPdfPreviewProps } from "./WebViewPdfPreview";
