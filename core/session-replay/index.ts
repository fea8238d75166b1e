export { QuantumMetricLibrary } from "./sessionReplay";
