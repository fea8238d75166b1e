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
export { chatTabLabel, tabTitle } from "./tabTitle";
