export { internetChart as default } from "../dynamic-home/usageCharts";
