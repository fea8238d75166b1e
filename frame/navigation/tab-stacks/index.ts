export {
  hasTabStack,
  MyQuarvelMoreTab,
  MyQuarvelShopMakeoverTab,
  registerTabStack,
  type TabStackName,
  type TabStackProps,
  tabStack,
} from "./tabStack";
export { tabTitle } from "./tabTitle";
