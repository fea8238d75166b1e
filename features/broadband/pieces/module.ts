/*
 * Registers the title card with a loader, so its file is imported on demand.
 */
import { BUY_FLOW_TITLE_CARD } from "@quarvel/features/broadband/names";
import { register } from "@quarvel/frame/register";

export const BuyFlowModule = {
  init() {
    register.skeletonCard(BUY_FLOW_TITLE_CARD, () =>
      import("./title/BuyFlowTitleCard").then((file) => file.BuyFlowTitleCard),
    );
  },
};
