import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { loginModule } from "@quarvel/frame/login/module";
import { useMemo } from "react";

/** The line of the phone in hand, as far as the app knows it, and its account. */
export function useCtn(): { ctn: string; primaryAccountCtn: string; accountId: string } {
  const loginState = loginModule.useLoginState();
  const { usingMockEnv } = appConfig;
  // A number that the network tells later does not change the line under a screen that is open.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other lines.
  const ctn = useMemo(() => ownNumber(usingMockEnv), [loginState, usingMockEnv]);
  const primaryAccount = loginModule.getPrimaryAccount();
  return {
    ctn,
    primaryAccountCtn: primaryAccount?.subscribers?.find(({ isPrimary }) => isPrimary)?.ctn ?? "",
    accountId: (ctn ? loginModule.getAccountId(ctn) : primaryAccount?.ban) ?? "",
  };
}

function ownNumber(usingMockEnv: boolean): string {
  if (kobrixService.ctn) return kobrixService.ctn;
  if (!usingMockEnv) return loginModule.getCredentials().ctn ?? "";
  logger.info("Using mock ctn from appConfig");
  return appConfig.mockCtn;
}
