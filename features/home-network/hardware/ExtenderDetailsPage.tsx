/*
 * Shows one extender's page: its picture and status, the control for a restart, and its network
 * details. The route gives only the account and the unit's `macId`; the device itself comes from
 * the store and is handed down to the cards. The status and the control read the same rebooting
 * selector, so they change together. A restart goes from the row to the prompt, and only from
 * there to rebootExtender.
 */
import { useAppSelector } from "@quarvel/core/store";
import { DeviceNetworkDetails } from "@quarvel/features/home-network/cards";
import { pdHardwareDevicesSelector } from "@quarvel/features/home-network/household";
import type { HardwareDevice } from "@quarvel/features/home-network/names";
import { RestartPrompt, selectIsUnitRebooting } from "@quarvel/features/home-network/restart";
import { Plate, Row, TitledCard } from "@quarvel/features/home-network/sections";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { ExtenderImage } from "./ExtenderImage";
import { rebootExtender } from "./rebootExtender";
import { text } from "./texts";
import { statusOf, UnitStatus } from "./UnitStatus";

interface ExtenderProps {
  ban: string;
  extender: HardwareDevice;
}

export function ExtenderDetailsPage({ route }: ScreenProps<"ExtenderDetailsPage">) {
  const styles = useStyles();
  // The fallback object keeps the destructuring from throwing when the page is opened without
  // params.
  const { ban = "", macId = "" } = route.params ?? {};
  // Looked up in the store and not carried by the route, so an open page follows changes to the
  // device. If no unit matches, the scroll view stays empty.
  const extender = useAppSelector(pdHardwareDevicesSelector).find((unit) => unit.macId === macId);
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={useBottomPaddingStyle()}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {extender && (
        <>
          <ExtenderCard ban={ban} extender={extender} />
          <ExtenderControlCenterCard ban={ban} extender={extender} />
          <DeviceNetworkDetails device={extender} />
        </>
      )}
    </ScrollView>
  );
}

function ExtenderCard({ ban, extender }: ExtenderProps) {
  const styles = useStyles();
  // Passed beside the status because statusOf is given only the device, while this flag is
  // selected by account and unit.
  const rebooting = useAppSelector(selectIsUnitRebooting(ban, extender));
  const { name, model, imageUrl } = extender;
  return (
    <View style={styles.head}>
      <ExtenderImage model={model} name={name} imageUrl={imageUrl} />
      <Text styleName="headingLgBold" text={name} accessibilityRole="header" customStyle={styles.name} />
      <View style={styles.status}>
        <UnitStatus status={statusOf(extender)} rebooting={rebooting} />
      </View>
    </View>
  );
}

function ExtenderControlCenterCard({ ban, extender }: ExtenderProps) {
  // Local, since it only opens and closes the prompt. Whether the unit is rebooting comes from the
  // store and so outlives this page.
  const [isAsking, setIsAsking] = useState(false);
  // While this is true the row has no press handler, so the prompt cannot be opened from it again.
  const rebooting = useAppSelector(selectIsUnitRebooting(ban, extender));
  return (
    <>
      <TitledCard title={text("networkHardware.controls")}>
        <Row
          picture={<Plate iconName="Sync" />}
          title={text(rebooting ? "networkHardware.restarting" : "networkHardware.restart")}
          subtitle={text(rebooting ? "networkHardware.restartingHint" : "networkHardware.restartHint")}
          onPress={rebooting ? undefined : () => setIsAsking(true)}
        />
      </TitledCard>
      <RestartPrompt
        what="extender"
        isVisible={isAsking}
        onClose={() => setIsAsking(false)}
        onRestart={() => rebootExtender(ban, extender)}
      />
    </>
  );
}

/**
 * The minimum height of `status` reserves a line, so the cards below move less when the status
 * changes.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundGray },
  head: { alignItems: "center", gap: Space.xs, padding: Space.lg, paddingBottom: Space.md },
  name: { textAlign: "center", color: colors.textHeading },
  status: { minHeight: Space.xl, justifyContent: "center" },
}));
