export {
  hasTabStack,
  MyQuarvelMoreTab,
  MyQuarvelShopMakeoverTab,
  prepareTab,
  prepareTabStack,
  registerTabStack,
  type TabStackName,
  type TabStackProps,
  tabStack,
} from "./tabStack";
export { chatTabLabel, tabTitle } from "./tabTitle";
