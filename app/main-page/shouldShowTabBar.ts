import { LoginState, UserType } from "@quarvel/frame/login/types";

interface TabBarSituation {
  isZidaruduHomeEnabled: boolean;
  loginState: LoginState;
  userType: string | undefined;
  isPrePaidOnly: boolean;
  isShowBottomBarFlagDebugOnly: boolean;
}

/** The newest home has tabs only for signed-in consumers with a contract. */
export function shouldShowTabBar(situation: TabBarSituation): boolean {
  if (!situation.isZidaruduHomeEnabled || situation.isShowBottomBarFlagDebugOnly) return true;
  const { loginState, userType, isPrePaidOnly } = situation;
  return loginState === LoginState.LOGGED_IN && userType !== UserType.SMB && !isPrePaidOnly;
}
