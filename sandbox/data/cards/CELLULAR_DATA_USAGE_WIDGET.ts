export { cellularChart as default } from "../dynamic-home/usageCharts";
