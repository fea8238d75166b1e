import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Notice, Rows } from "@quarvel/ui/page-pieces";
import { TessalyStackScreenName as Name } from "../names";
import { Page } from "../parts/Page";
import { Row } from "../parts/Row";
import { text } from "../texts";
import { useSmartHome } from "../useSmartHome";
import { controlsOf } from "./traits";

export function TessalySmartDevices({ navigation }: ScreenProps<"TessalySmartDevices">) {
  const { smartDevices = [] } = useSmartHome().home;
  return (
    <Page title={text("tessaly.smartDevices.title")}>
      {smartDevices.length === 0 ? (
        <Notice
          isCentred
          pictogram="LightsOn"
          title={text("tessaly.smartDevices.none")}
          description={text("tessaly.smartDevices.noneText")}
        />
      ) : (
        <Rows>
          {smartDevices.map((device) => {
            const [control] = controlsOf(device);
            return (
              <Row
                key={device.deviceId}
                icon={control?.icon ?? "Devices"}
                title={device.name}
                line={control?.state ? text(`tessaly.statuses.${control.state}`) : control?.traitValue}
                onPress={() => navigation.navigate(Name.SMART_DEVICES_TRAITS, { deviceId: device.deviceId })}
              />
            );
          })}
        </Rows>
      )}
    </Page>
  );
}
