import { logger } from "@quarvel/core/logger";
import { getAppDispatch, registerQueryService } from "@quarvel/core/store";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { SkeletonPageApi } from "./skeletonPageApi";

const forgetPages = () => getAppDispatch()(SkeletonPageApi.util.resetApiState());

/** Starts the pages that the server describes, and keeps a guest's or the last customer's from the next one. */
export const SkeletonPageModule = {
  init(): void {
    logger.debug(`register ${SkeletonPageApi.reducerPath} reducer and middleware`);
    registerQueryService(SkeletonPageApi);
    forgetPages();

    let wasLoggedIn = false;
    loginModule.loginState$.subscribe((state) => {
      const isLoggedIn = state === LoginState.LOGGED_IN;
      // A session that is renewed is the same customer's: an open sheet would close, with what is being typed there.
      if (isLoggedIn && !wasLoggedIn) forgetPages();
      wasLoggedIn = isLoggedIn;
    });
  },
};
