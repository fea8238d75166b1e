/*
 * Draws the icon of one tab, and is a default export because `lazy` needs one.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { TabScreenName } from "./tabScreenName";

/**
 * A full record: a new tab name does not compile until it has a drawing here.
 */
const drawings: Record<TabScreenName, keyof typeof MyQuarvelIcons> = {
  Home: "Home",
  Services: "Apps",
  Devices: "Devices",
  Profiles: "PersonGroup",
  Account: "PersonalCircleSM",
};

export default function TabDrawing({ tab, color }: { tab: TabScreenName; color: string }) {
  const Icon = MyQuarvelIcons[drawings[tab]];
  return <Icon size={24} color={color} />;
}
