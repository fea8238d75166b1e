export { OutageMapV2 } from "./OutageMapV2";
