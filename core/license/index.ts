export { licenseHtml } from "./licenseHtml";
