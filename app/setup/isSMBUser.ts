import { loginModule } from "@quarvel/frame/login/module";
import { UserType } from "@quarvel/frame/login/types";

/** Small businesses see other offers. */
export const isSMBUser = (): boolean =>
  loginModule.getAccountInfo()?.userType?.toLowerCase() === UserType.SMB;
