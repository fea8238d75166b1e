import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { cardFactory, lazyCard } from "@quarvel/frame/pages/card-factory/factory";
import { SERVER_DRIVEN_UI } from "@quarvel/frame/pages/server-driven-ui/format";
import { forgetCardStates } from "./storeAccess";

/** Lets pages hold cards that bring their own layout. */
export function initServerDriverUI(): void {
  cardFactory.registerCardGenerator(SERVER_DRIVEN_UI, {
    generateCard: lazyCard(() => import("./ServerDrivenUICardWrapper")),
  });
  loginModule.loginState$.subscribe((state) => {
    if (state === LoginState.LOGGED_OUT) forgetCardStates();
  });
}
