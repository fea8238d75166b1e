/*
 * Registers the waiting room's native flow and its root screen. Both sit behind dynamic imports,
 * so their code need not load with this module, and init has to run before either can be found.
 */
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import { WAITING_ROOM_SCREEN } from "@quarvel/features/shop/names";
import { register } from "@quarvel/frame/register";
import { title } from "./titles";

export const QueueItModule = {
  init() {
    register.nativeFlow(NATIVE_FLOW_ID.nativeQueueIt, () => import("./waitThenFollow"));
    register.screen(WAITING_ROOM_SCREEN, {
      at: "root",
      load: () => import("./WaitingRoomScreen"),
      header: () => ({
        title: title("waitingRoom.title"),
        headerShown: true,
        headerRightShown: false,
        headerBackButtonOptions: { labelVisible: false },
      }),
    });
  },
};
