import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { TessalyStackScreenName as Name } from "../names";
import { Page } from "../parts/Page";
import { text } from "../texts";
import { Zones } from "./Zones";

/** The last step of the set-up. */
export function TessalyMotionDevicesOverview({ navigation }: ScreenProps<"TessalyMotionDevicesOverview">) {
  const finish = () => navigation.reset({ routes: [{ name: Name.TESSALY_DASHBOARD }] });
  return (
    <Page
      title={text("tessaly.zones.title")}
      intro={text("tessaly.zones.text")}
      button={<Button label={text("tessaly.done")} onPress={finish} />}
    >
      <Zones />
    </Page>
  );
}
