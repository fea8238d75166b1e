export { PdfView } from "./PdfView";
export { pdfFromHtml } from "./pdf";
export type { PdfViewProps } from "./types";
