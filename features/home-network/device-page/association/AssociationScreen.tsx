import { useSend } from "@quarvel/core/sending";
import { useAppDispatch } from "@quarvel/core/store";
import {
  associateMobilityDevice,
  showOutcomeToast,
  useTieredErrors,
} from "@quarvel/features/home-network/controls";
import { DeviceNotShown } from "@quarvel/features/home-network/devices";
import {
  refreshDeviceAndProfileData,
  setMultipleNetworkDevices,
} from "@quarvel/features/home-network/household";
import {
  type Device,
  DeviceAssociationAction,
  isConnectedDevice,
} from "@quarvel/features/home-network/names";
import { RenderDeviceList, useHousehold } from "@quarvel/features/home-network/profiles";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Button } from "@quarvel/ui/design-system/button";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { text } from "../texts";
import { pairOf, partnersOf } from "./association";

const { GROUP, UNGROUP } = DeviceAssociationAction;

/** Lets the customer say which device on the Wi-Fi and which line are the same phone. */
export function AssociationScreen({ route }: ScreenProps<"internetWirelessDeviceAssociation">) {
  const subject = route.params?.device;
  const { household, hasFailed, load } = useHousehold();

  if (!subject?.name) return <DeviceNotShown absence="gone" reload={load} />;
  if (!household) return <DeviceNotShown absence={hasFailed ? "failed" : "loading"} reload={load} />;
  return (
    <PartnerChoice subject={subject} {...partnersOf(subject, household.networkDevices, household.lines)} />
  );
}

interface PartnerChoiceProps {
  subject: Device;
  candidates: Device[];
  current?: Device;
}

function PartnerChoice({ subject, candidates, current }: PartnerChoiceProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { handleTieredError } = useTieredErrors();
  const { close } = useOwnPage();
  const [chosen, setChosen] = useState(current);
  // After a save without an answer the list may show the change already: to try again still sends it.
  const [found] = useState(current);
  const isUnchanged = [found, current].every((one) => one?.id === chosen?.id);

  async function save(partner: Device) {
    const { macId, ctn } = pairOf(subject, partner);
    const result = await associateMobilityDevice(chosen ? GROUP : UNGROUP, macId, ctn);
    if (result[0]) return result;
    dispatch(setMultipleNetworkDevices({ macIds: [macId], updates: { associatedCtn: chosen && ctn } }));
    refreshDeviceAndProfileData();
    showOutcomeToast(
      true,
      text(chosen ? "devicePage.association.linked" : "devicePage.association.unlinked"),
    );
    return result;
  }
  const { send, isSending } = useSend(save, {
    isFinal: true,
    onSent: () => close(),
    tellFailure: (error) => handleTieredError(error),
  });

  // To unlink, the back end is told the pair that is to part.
  const partner = chosen ?? current ?? found;
  const question = isConnectedDevice(subject)
    ? "devicePage.association.chooseLine"
    : "devicePage.association.chooseDevice";
  return (
    <ScrollView style={styles.page} contentContainerStyle={useBottomPaddingStyle()}>
      <View style={styles.form}>
        <Text
          styleName="headingLgBold"
          accessibilityRole="header"
          text={text(question, { name: subject.name })}
          customStyle={styles.heading}
        />
        <Text
          styleName="bodyBaseRegular"
          text={text("devicePage.association.explanation")}
          customStyle={styles.explanation}
        />
        <HeldWhileSent isSending={isSending}>
          <RenderDeviceList
            deviceItemList={candidates}
            selectedDevice={chosen}
            setSelectedDevice={setChosen}
            action={current ? UNGROUP : GROUP}
          />
        </HeldWhileSent>
        <Button
          label={text("devicePage.association.save")}
          disabled={isUnchanged && !isSending}
          showSpinner={isSending}
          onPress={() => partner && send(partner)}
        />
      </View>
    </ScrollView>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { backgroundColor: colors.uiRibbonBackgroundWhite },
  form: { gap: Space.md, padding: Space.lg },
  heading: { color: colors.textHeading },
  explanation: { color: colors.textBodySubtle },
}));
