import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { Choices } from "../parts/Choices";
import { DeviceGone } from "../parts/DeviceGone";
import { Page, Section } from "../parts/Page";
import {
  changeRecordOf,
  type MotionDeviceChange,
  SENSITIVITIES,
  sensitivityOf,
  type TessalyDevice,
  zoneNameOf,
  zonesOf,
} from "../smartHome";
import { text } from "../texts";
import { useChange, useSmartHome } from "../useSmartHome";
import { TessalyDeviceHeader } from "./ZoneCard";

const MAX_ZONE_NAME_LENGTH = 32;

export function TessalyEditMotionZone({ route }: ScreenProps<"TessalyEditMotionZone">) {
  const device = zonesOf(useSmartHome().home).find(({ macId }) => macId === route.params?.macId);
  return device ? <ZoneForm key={device.macId} device={device} /> : <DeviceGone />;
}

function ZoneForm({ device }: { device: TessalyDevice }) {
  const { locations = [] } = useSmartHome().home;
  const color = useColors("textBodySubtle");
  const { close } = useOwnPage();
  const [zone, setZone] = useState<MotionDeviceChange>({
    ...changeRecordOf(device),
    zoneName: zoneNameOf(device),
    sensitivityLevel: sensitivityOf(device),
  });
  const { send, isSending } = useChange("zone", { isFinal: true, onSent: () => close() });
  const change = (field: keyof MotionDeviceChange) => (value: string) => setZone({ ...zone, [field]: value });
  const zoneName = zone.zoneName.trim();
  const save = (
    <Button
      label={text("tessaly.save")}
      disabled={!zoneName}
      showSpinner={isSending}
      onPress={() => send({ ...zone, zoneName })}
    />
  );

  return (
    <Page title={text("tessaly.editor.title")} button={save}>
      <TessalyDeviceHeader device={device} />
      <HeldWhileSent isSending={isSending}>
        <TextField
          label={text("tessaly.editor.name")}
          value={zone.zoneName}
          onChangeText={change("zoneName")}
          maxLength={MAX_ZONE_NAME_LENGTH}
        />
        <Section title={text("tessaly.editor.location")}>
          <Choices
            label={text("tessaly.editor.location")}
            choices={locations}
            chosenId={zone.locationId}
            onChoose={change("locationId")}
          />
        </Section>
        <Section title={text("tessaly.editor.sensitivity")}>
          <Choices
            label={text("tessaly.editor.sensitivity")}
            choices={SENSITIVITIES.map((id) => ({ id, name: text(`tessaly.editor.${id}`) }))}
            chosenId={zone.sensitivityLevel}
            onChoose={change("sensitivityLevel")}
          />
          <Text
            styleName="bodyXsRegular"
            customStyle={{ color }}
            text={text("tessaly.motionSensitivityFootnote")}
          />
        </Section>
      </HeldWhileSent>
    </Page>
  );
}
