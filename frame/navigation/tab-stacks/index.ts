export {
  hasTabStack,
  MyQuarvelMoreTab,
  MyQuarvelShopMakeoverTab,
  prepareTabStack,
  registerTabStack,
  type TabStackName,
  type TabStackProps,
  tabStack,
} from "./tabStack";
export { tabTitle } from "./tabTitle";
