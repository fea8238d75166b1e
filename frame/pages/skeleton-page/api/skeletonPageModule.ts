import { logger } from "@quarvel/core/logger";
import { getAppDispatch, registerQueryService } from "@quarvel/core/store";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { SkeletonPageApi } from "./skeletonPageApi";

const forgetPages = () => getAppDispatch()(SkeletonPageApi.util.resetApiState());

/** Starts the pages that the server describes, and asks for them anew in each new session. */
export const SkeletonPageModule = {
  init(): void {
    logger.debug(`register ${SkeletonPageApi.reducerPath} reducer and middleware`);
    registerQueryService(SkeletonPageApi);
    forgetPages();

    loginModule.loginState$.subscribe((state) => {
      if (state === LoginState.LOGGED_IN) forgetPages();
    });
  },
};
