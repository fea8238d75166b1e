import {
  DevicesTabSvg,
  HomeTabNewSvg,
  PersonalAssistantSvg,
  ServicesTabNewSvg,
} from "@quarvel/ui/icons/tabs";
import type { TabScreenName } from "./tabScreenName";
import type { TabIcon } from "./tabsManager";

const homeTabIcon: TabIcon = ({ color }) => <HomeTabNewSvg fill={color} />;
const servicesTabIcon: TabIcon = ({ color }) => <ServicesTabNewSvg fill={color} />;
const devicesTabIcon: TabIcon = ({ color }) => <DevicesTabSvg fill={color} />;
const accountTabIcon: TabIcon = ({ color }) => <PersonalAssistantSvg fill={color} />;

export const iconsMap: Partial<Record<TabScreenName, TabIcon>> = {
  Home: homeTabIcon,
  Services: servicesTabIcon,
  Devices: devicesTabIcon,
  Account: accountTabIcon,
};
