export { isEsimSupported, setupEsim } from "./esim";
export type { EsimPlan } from "./types";
