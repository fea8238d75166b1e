import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BoxShadow,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { useLayoutEffect, useRef } from "react";
import { View } from "react-native";
import { DeviceGone } from "../parts/DeviceGone";
import { Page } from "../parts/Page";
import { type SmartDevice, SmartDeviceState, SmartDeviceTraits } from "../smartHome";
import { text } from "../texts";
import { changeOrTell, useSmartHome } from "../useSmartHome";
import { type Control, controlsOf } from "./traits";

/** If the state changes just before a press, the customer meant the one that they saw: such a press is left out. */
const TURNING_MS = 500;

const ON_OFF_CONTROL_SIZE = 160;
const LOCK_UNLOCK_CONTROL_SIZE = 200;

export function TessalySmartDevicesTraitsControl({ route }: ScreenProps<"TessalySmartDevicesTraitsControl">) {
  const styles = useStyles();
  const device = useSmartHome().home.smartDevices?.find(
    ({ deviceId }) => deviceId === route.params?.deviceId,
  );
  if (!device) return <DeviceGone />;

  const controls = controlsOf(device);
  return (
    <Page
      title={device.name}
      intro={text(controls.length ? "tessaly.smartDevices.hint" : "tessaly.smartDevices.noControl")}
    >
      <View style={styles.controls}>
        {controls.map((control) => (
          <TraitControl key={control.trait} device={device} control={control} />
        ))}
      </View>
    </Page>
  );
}

/** It shows what the device reports, never what was only asked for: a door must not look locked before it is. */
function TraitControl({ device, control }: { device: SmartDevice; control: Control }) {
  const styles = useStyles();
  const { ban } = useSmartHome();
  const { trait, traitValue, state, states, icon } = control;
  const isHighlighted = state === states[0];
  const color = useColors(isHighlighted ? "fixedTextInverseHeading" : "textHeading");

  const words = state ? text(`tessaly.statuses.${state}`) : traitValue;

  const [first, second] = states;
  const wanted = state === first ? second : first;
  const shown = useRef({ state, turnedAt: 0 });
  useLayoutEffect(() => {
    if (shown.current.state !== state) shown.current = { state, turnedAt: Date.now() };
  }, [state]);
  function change() {
    if (Date.now() - shown.current.turnedAt < TURNING_MS) return;
    void changeOrTell(ban, "setTrait", { deviceId: device.deviceId, trait, state: wanted });
  }

  return (
    <ChoicePressable
      kind="switch"
      isOn={isHighlighted}
      aria-label={`${device.name}, ${words}`}
      onPress={change}
      style={({ pressed }) => [
        styles.control,
        trait === SmartDeviceTraits.LOCK_UNLOCK ? styles.circle : styles.pill,
        isHighlighted && styles.highlighted,
        pressed && styles.pressed,
      ]}
    >
      <MyQuarvelIconByName
        name={state === SmartDeviceState.UNLOCKED ? "Unlock" : icon}
        size={IconSize._2XL}
        color={color}
      />
      <Text styleName="headingSmMedium" maxFontSizeMultiplier={1.3} customStyle={{ color }} text={words} />
    </ChoicePressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  controls: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: Space.lg,
    paddingBottom: Space._5Xl,
  },
  control: {
    alignItems: "center",
    justifyContent: "center",
    gap: Space.sm,
    borderRadius: BorderRadius.full,
    backgroundColor: colors.grays300,
  },
  pill: { width: ON_OFF_CONTROL_SIZE, height: 1.75 * ON_OFF_CONTROL_SIZE },
  circle: { width: LOCK_UNLOCK_CONTROL_SIZE, height: LOCK_UNLOCK_CONTROL_SIZE },
  highlighted: { ...BoxShadow.shadowMd, backgroundColor: colors.fixedSurfaceActive },
  pressed: { transform: [{ scale: 0.96 }] },
}));
