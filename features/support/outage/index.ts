export type { OutageDetails } from "./outage";
