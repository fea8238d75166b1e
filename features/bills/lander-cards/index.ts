export { SummaryPlaceholder } from "./SummaryPlaceholder";
