import { cardFactory, lazyCard } from "@quarvel/frame/pages/card-factory/factory";
import { register } from "@quarvel/frame/register";
import type { ComponentType } from "react";
import { FORCE_UPGRADE_CARD, FORCE_UPGRADE_PAGE_NAME } from "./names";

const loadCard = (): Promise<ComponentType> =>
  import("./ForceUpgradeCard").then((file) => file.ForceUpgradeCardNew);

/** Lets the server's page name the card, which also takes the place of any that fails there or is newer than the app. */
export const forceUpgradeCardModule = {
  init(): void {
    const generateCard = lazyCard(async () => ({ default: await loadCard() }));
    cardFactory.registerCardGenerator(FORCE_UPGRADE_CARD, { generateCard });
    cardFactory.registerPageDefaultCard(FORCE_UPGRADE_PAGE_NAME, generateCard);
    register.pageErrorCard(FORCE_UPGRADE_PAGE_NAME, loadCard);
  },
};
