import { logger } from "@quarvel/core/logger";
import { getAppDispatch, registerQueryService } from "@quarvel/core/store";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { SkeletonPageApi } from "./skeletonPageApi";

const forgetPages = () => getAppDispatch()(SkeletonPageApi.util.resetApiState());

/** Starts the pages that the server describes, and keeps one customer's from the next. */
export const SkeletonPageModule = {
  init(): void {
    logger.debug(`register ${SkeletonPageApi.reducerPath} reducer and middleware`);
    registerQueryService(SkeletonPageApi);
    forgetPages();

    let wasLoggedIn = false;
    loginModule.loginState$.subscribe((state) => {
      // A sign-in that fails on top of another one passes through LOGGING_IN before it ends logged out.
      if (state === LoginState.LOGGED_IN || (state === LoginState.LOGGED_OUT && wasLoggedIn)) {
        forgetPages();
        wasLoggedIn = state === LoginState.LOGGED_IN;
      }
    });
  },
};
