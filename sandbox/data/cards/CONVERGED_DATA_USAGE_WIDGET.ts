export { convergedChart as default } from "../dynamic-home/usageCharts";
