import { cardFactory, lazyCard } from "@quarvel/frame/pages/card-factory/factory";
import { FORCE_UPGRADE_CARD } from "./names";

/** Lets the server's page name the card. */
export const forceUpgradeCardModule = {
  init(): void {
    cardFactory.registerCardGenerator(FORCE_UPGRADE_CARD, {
      generateCard: lazyCard(() =>
        import("./ForceUpgradeCard").then((file) => ({ default: file.ForceUpgradeCardNew })),
      ),
    });
  },
};
