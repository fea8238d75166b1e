import { addressEndsOf } from "@quarvel/features/home-network/household";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Rows } from "@quarvel/ui/page-pieces";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { TessalyStackScreenName as Name } from "../names";
import { Page, Section } from "../parts/Page";
import { selectionChanges, type TessalyDevice, zonesOf } from "../smartHome";
import { text } from "../texts";
import { useChange, useSmartHome } from "../useSmartHome";
import { TessalyDeviceInfo, type TessalyDeviceInfoType } from "./TessalyDeviceInfo";

/** A crowded home has hundreds of devices that cannot serve. */
const DEVICES_AT_A_TIME = 20;

export function TessalySelectDevices({ navigation }: ScreenProps<"TessalySelectDevices">) {
  const { home } = useSmartHome();
  const { ready = [], notready = [], donotuse = [] } = home;
  const [isFirstChoice] = useState(home.state !== "ready");
  const [ticked, setTicked] = useState(() => zonesOf(home).map(({ macId }) => macId));
  const { close } = useOwnPage();
  const { send, state, isSending } = useChange("motionDevices", {
    isFinal: true,
    onSent() {
      if (isFirstChoice) navigation.reset({ routes: [{ name: Name.MOTION_DEVICES_OVERVIEW }] });
      else close();
    },
  });

  const changes = selectionChanges(ready, ticked);
  const hasChanges = Object.values(changes).flat().length > 0;
  // A home without a device that is ready still gets to its dashboard, and so does one that holds the choice already,
  // because only its answer was lost.
  const canSend = hasChanges || state === "failed" || (isFirstChoice && ready.length === 0);
  const toggle = (macId: string) =>
    setTicked(ticked.includes(macId) ? ticked.filter((other) => other !== macId) : [...ticked, macId]);
  const addressEnds = addressEndsOf([...ready, ...notready, ...donotuse]);
  const bold = (words: string) => <Text styleName="headingXsBold" text={words} />;
  const button = (
    <Button
      label={text(isFirstChoice ? "tessaly.selection.continue" : "tessaly.save")}
      disabled={!canSend}
      showSpinner={isSending}
      onPress={() => send(changes)}
    />
  );

  return (
    <Page title={text("tessaly.selection.title")} intro={text("tessaly.selection.text")} button={button}>
      <Section title={text("tessaly.devices")}>
        <HeldWhileSent isSending={isSending}>
          <DeviceList type="READY" devices={ready} {...{ addressEnds, ticked }} onToggle={toggle}>
            {bold(`${text("tessaly.ready")}\n`)}
            {text("tessaly.compatible")}
          </DeviceList>
        </HeldWhileSent>
        <DeviceList type="NOT_READY" devices={notready} addressEnds={addressEnds}>
          {bold(text("tessaly.notReady"))}
          {text("tessaly.compatibleOutOfRange")}
          {bold(text("tessaly.moveCloser"))}
        </DeviceList>
        <DeviceList type="NOT_COMPATIBLE" devices={donotuse} addressEnds={addressEnds}>
          {bold(text("tessaly.notCompatible"))}
          {text("tessaly.notCompatibleMessage")}
        </DeviceList>
      </Section>
    </Page>
  );
}

interface DeviceListProps {
  type: TessalyDeviceInfoType;
  devices: TessalyDevice[];
  /** By address, of those that share a name. */
  addressEnds: Map<string, string>;
  ticked?: string[];
  onToggle?: (macId: string) => void;
  /** The runs of its heading. */
  children: ReactNode;
}

function DeviceList({ type, devices, addressEnds, ticked, onToggle, children }: DeviceListProps) {
  const styles = useStyles();
  const [shown, setShown] = useState(DEVICES_AT_A_TIME);
  return (
    <View style={styles.list}>
      <Text styleName="bodySmRegular">{children}</Text>
      {devices.length === 0 ? (
        <Text styleName="bodySmRegular" customStyle={styles.none} text={text("tessaly.selection.none")} />
      ) : (
        <Rows>
          {devices.slice(0, shown).map((device) => (
            <TessalyDeviceInfo
              key={device.macId}
              type={type}
              device={device}
              addressEnd={addressEnds.get(device.macId)}
              isChecked={ticked?.includes(device.macId) ?? false}
              onToggle={onToggle}
            />
          ))}
        </Rows>
      )}
      {devices.length > shown && (
        <Button
          variant="frameless"
          label={text("tessaly.selection.more")}
          onPress={() => setShown(shown + DEVICES_AT_A_TIME)}
        />
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  list: { gap: Space.xs, marginBottom: Space.sm },
  none: { color: colors.textBodySubtle },
}));
