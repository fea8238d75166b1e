/*
 * Chooses the wireless or the internet view from the route's landerProps and sets it in the shared
 * page with a fitting title. The ban goes to the internet view alone.
 */
import { DataUsageType } from "@quarvel/features/usage/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { UsagePage } from "../parts/UsagePage";
import { InternetUsageView } from "./InternetUsageView";
import { WirelessUsageView } from "./WirelessUsageView";

export default function DataUsageLanderScreen({ route }: ScreenProps<"DataUsageLander">) {
  // Without landerProps both are undefined; the title is then the wireless one and neither view is
  // drawn.
  const { usageType, ban } = route.params?.landerProps ?? {};
  const isInternet = usageType === DataUsageType.INTERNET;
  return (
    <UsagePage
      testID="dataUsagePageContainer"
      titleKey={isInternet ? "internetUsagePageTitle" : "wirelessUsagePageTitle"}
    >
      {usageType === DataUsageType.WIRELESS && <WirelessUsageView />}
      {isInternet && <InternetUsageView openedFor={ban} />}
    </UsagePage>
  );
}
