export { OutageMapV2, type OutageMapV2Props } from "./OutageMapV2";
