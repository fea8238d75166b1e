export { pdfFromHtml, print } from "./pdf";
