export type { WebTestParams } from "./names";
