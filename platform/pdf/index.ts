export { PdfView } from "./PdfView";
export { pdfFromHtml, print } from "./pdf";
export type { PdfViewProps } from "./types";
