import type { EsimPlan } from "./types";

export declare function isEsimSupported(): Promise<boolean>;
/** Opens the system's set-up of the plan; answers whether it was installed. */
export declare function setupEsim(plan: EsimPlan): Promise<boolean>;
