import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { GatewayStatus } from "@quarvel/features/home-network/names";
import { loginModule } from "@quarvel/frame/login/module";
import { loadGatewayStatus } from "./statusRecords";

/** After a home was installed: the customer's accounts are read anew, and the answer is that home's fresh record. */
export async function refreshUserServiceInfoAndAccountStatuses(
  ban: string,
): Promise<ServiceResult<GatewayStatus>> {
  const [status] = await Promise.all([loadGatewayStatus(ban), loginModule.refreshAccountInfo()]);
  return status ? [undefined, status] : [new Error("The gateway's status could not be read"), undefined];
}
