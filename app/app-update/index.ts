export { forceUpgradeCardModule } from "./forceUpgradeCardModule";
export { UpgradeScreenName } from "./names";
export { UpgradeManager } from "./UpgradeManager";
