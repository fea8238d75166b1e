import { requireOptionalNativeModule } from "expo";
import type { EsimPlan } from "./types";

/** Apple and Google let only a carrier's own app install plans, so the host does it. */
const installer = requireOptionalNativeModule<{
  isSupported(): Promise<boolean>;
  setupEsim(plan: EsimPlan): Promise<boolean>;
}>("QuarvelEsim");

export async function isEsimSupported(): Promise<boolean> {
  return installer?.isSupported() ?? false;
}

/** Opens the system's set-up of the plan; answers whether it was installed. */
export async function setupEsim(plan: EsimPlan): Promise<boolean> {
  return installer?.setupEsim(plan) ?? false;
}
