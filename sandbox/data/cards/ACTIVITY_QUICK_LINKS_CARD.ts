import type { QuickLinksData } from "@quarvel/features/activity/lander";
import { ActivityLanderStackScreenName } from "@quarvel/features/activity/names";
import { DeviceGroupsStackScreenName } from "@quarvel/features/device-groups/names";
import { RESTART_ROUTER_SCREEN } from "@quarvel/features/home-network/names";
import { SpeedTestStackScreenName } from "@quarvel/features/speed-test/names";
import type { Card } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import type { Account } from "../customers";
import { homesOf } from "../household/households";
import { serviceStateOf } from "../household/status";
import { linkClick } from "../services/reports";

const TARGETS = {
  speedTest: { en: "Speed test", es: "Velocidad", screen: SpeedTestStackScreenName.SPEED_TEST_STACK_SCREEN },
  restart: { en: "Restart", es: "Reiniciar", screen: RESTART_ROUTER_SCREEN },
  groups: { en: "Groups", es: "Grupos", screen: DeviceGroupsStackScreenName.MANAGE_DEVICE_GROUPS },
};

/** A first home has no gateway to test or restart until it is installed. Its customer keeps the links of the lines. */
function servedAccount({ account, customer }: Call): Account | undefined {
  if (account.status !== "awaitsInstallation") return account;
  const others = customer.accounts.filter(({ status }) => status !== "awaitsInstallation");
  return others.some(({ internet }) => internet) ? undefined : others.find(({ lines }) => lines.length > 0);
}

const card: Card = (call) => {
  const account = servedAccount(call);
  if (!account) return undefined;
  const link = (iconName: keyof typeof TARGETS, navParams?: object) => {
    const { screen, ...label } = TARGETS[iconName];
    const analytics = { linkClick: linkClick(label.en, `/myquarvelapp/virtual/${iconName.toLowerCase()}`) };
    return { iconName, label: label[call.language], action: { screen, analytics }, navParams };
  };
  // The test of a home's speed otherwise leads back to the internet page.
  const speedTest = { backNavigationScreen: ActivityLanderStackScreenName.ACTIVITY_LANDER_PAGE };
  const home = homesOf(call).find(({ ban }) => ban === account.ban);
  // Neither a test nor a restart helps a home that gets no service.
  const isServed = !home || ["active", "onBackup"].includes(serviceStateOf(call, home));
  const links = account.internet
    ? [...(isServed ? [link("speedTest", speedTest), link("restart")] : []), link("groups")]
    : [link("speedTest", { isWireless: true, phoneNumber: account.lines[0]?.ctn }), link("groups")];
  const data: QuickLinksData = { ban: account.ban, links };
  return { data };
};

export default card;
