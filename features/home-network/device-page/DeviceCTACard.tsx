/*
 * Builds the head of the device page: icon, name and status, a carousel of action cards, and the
 * dialogs those actions open. Pausing and blocking belong to useDeviceActions, which supplies the
 * handlers, the busy flags and the props of both dialogs. The only state kept here is that of the
 * priority flow. The device's status decides the wording of the cards, which are disabled and in
 * what order they stand. A card that does not apply stays in the list as a falsy value until it is
 * filtered out just before rendering.
 */
import { LinkPosition } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import {
  domivoAnalytics,
  getDomivoPageUrl,
  sendLinkClickAnalytics,
} from "@quarvel/features/home-network/analytics";
import {
  DeviceIconPlate,
  type GenericCard,
  GenericCardCarousel,
  useDeviceLabels,
} from "@quarvel/features/home-network/cards";
import { SupportInternetNavigator } from "@quarvel/features/home-network/care";
import {
  handleToastResponse,
  PauseDurationModal,
  sendPauseFormresponse,
} from "@quarvel/features/home-network/controls";
import { BlockConfirmation, useDeviceActions } from "@quarvel/features/home-network/devices";
import {
  ConnectedDeviceStatus,
  FlowIdentifier,
  type NetworkDevice,
} from "@quarvel/features/home-network/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { getStarIcon } from "@quarvel/ui/icons/home-network";
import { useState } from "react";
import { View } from "react-native";
import { DeviceWirelessIcon } from "./DeviceWirelessIcon";
import { DeviceTestIds, deviceCtaCardButtonTestIds } from "./testIds";
import { text } from "./texts";

type Action = "pause" | "resume" | "prioritize" | "deprioritize" | "troubleshoot" | "block" | "unblock";

/**
 * The text keys are built from the action's name, so a new Action needs both a title and a
 * description in the texts. The cards share one testID, which therefore does not tell them apart.
 */
const wordsOf = (action: Action) => ({
  title: text(`devicePage.${action}.title`),
  description: text(`devicePage.${action}.description`),
  testID: deviceCtaCardButtonTestIds.deviceControlButton,
});

/** The device with its status, and what can be done to it. */
export function DeviceCTACard({ device, ban }: { device: NetworkDevice; ban: string }) {
  const styles = useStyles();
  const colors = useColors();
  const labels = useDeviceLabels();
  const canTroubleshoot = useFeatureFlagEnabled("SVC_SUPPORT_SHOW_DEVICE_TROUBLESHOOT");
  // The flow keeps the priority that it began with, while the device's own changes under it.
  const [priorityFlow, setPriorityFlow] = useState({ visible: false, isPriority: false });

  const isBlocked = device.status === ConnectedDeviceStatus.BLOCKED;
  const isPaused = device.status === ConnectedDeviceStatus.PAUSED;
  // Both flags read the same status field, so at most one is true. A blocked device is not paused
  // and its disabled card says "pause", not "resume".
  const pauseWords = wordsOf(isPaused ? "resume" : "pause");
  // Follows the device's live record, so the card's words turn round as soon as isPriority changes
  // there. A missing isPriority counts as not prioritized.
  const priorityWords = wordsOf(device.isPriority ? "deprioritize" : "prioritize");
  const blockWords = wordsOf(isBlocked ? "unblock" : "block");
  const troubleshootWords = wordsOf("troubleshoot");

  const actions = useDeviceActions(device, ban, {
    blockName: blockWords.title,
    // Reports the click under the title the priority card has at that moment, and does nothing
    // else.
    onPriorityLimit: () =>
      sendLinkClickAnalytics(priorityWords.title, getDomivoPageUrl(domivoAnalytics.PRIORITY_LIMIT)),
    pause: {
      openClick: {
        linkName: pauseWords.title,
        linkDestinationUrl: getDomivoPageUrl(domivoAnalytics.PAUSE_MODAL),
        linkPosition: LinkPosition.BODY,
      },
      // The toast follows only an accepted answer, whichever way isPause stands. The form response
      // goes out whenever isPause is false, accepted or not.
      onAnswer({ isPause, isAccepted }) {
        if (isAccepted) handleToastResponse(isPause, true, labels);
        if (!isPause) sendPauseFormresponse(isAccepted, pauseWords.title);
      },
    },
  });

  // Nothing opens unless mayChangePriority agrees. The priority is copied at the press, with a
  // missing one stored as false; closing lowers only visible, so the copy holds until the next
  // opening.
  function changePriority() {
    if (actions.mayChangePriority())
      setPriorityFlow({ visible: true, isPriority: Boolean(device.isPriority) });
  }

  function troubleshoot() {
    // Reported before the navigation starts. The target screen gets the macId and ban to work
    // from, not the device record.
    sendLinkClickAnalytics(troubleshootWords.title, getDomivoPageUrl(domivoAnalytics.BROAD_ENTRY_DAAS));
    rootNavigation.navigate(SupportStackScreenName.TROUBLE_SHOOT, {
      flowIdentifier: FlowIdentifier.TROUBLESHOOT_DEVICE,
      macAddress: device.macId,
      ban,
    });
  }

  // The card stays in view but disabled during a block. Its id is the same for pausing and
  // resuming, so it remains one card while its words and icon change.
  const pauseCard = actions.hasControls && {
    ...pauseWords,
    id: "pause",
    iconName: isPaused ? "PlayCircle" : "PauseCircle",
    disabled: isBlocked,
    showSpinner: actions.isPausing,
    onPress: actions.togglePause,
  };
  // The star is passed as a ready icon and not by name, so its disabled colour has to be picked
  // here, in step with the disabled flag. Without canBePrioritized there is no card.
  const priorityCard = device.canBePrioritized && {
    ...priorityWords,
    id: "priority",
    icon: getStarIcon(device.isPriority, isBlocked ? colors.iconNeutralDisabled : colors.iconLink),
    disabled: isBlocked,
    onPress: changePriority,
  };
  // Depends on the feature flag alone, so it stays usable on a blocked device and on one without
  // controls.
  const troubleshootCard = canTroubleshoot && {
    ...troubleshootWords,
    id: "troubleshoot",
    iconName: "Wrench",
    onPress: troubleshoot,
  };
  // Unlike pause and priority, this card is not disabled by a block, since it is the way to lift
  // one.
  const blockCard = actions.hasControls &&
    device.canBeBlocked && {
      ...blockWords,
      id: "block",
      iconName: "Restricted",
      showSpinner: actions.isBlocking,
      onPress: actions.toggleBlock,
    };
  // With controls and a blockable device, but no priority and the flag off, an unblocked device
  // gets pause then block; once blocked it gets unblock then pause. The falsy entries between them
  // drop out in the filter.
  const cards: (GenericCard | false | undefined)[] = isBlocked
    ? [blockCard, pauseCard, priorityCard, troubleshootCard]
    : [pauseCard, priorityCard, troubleshootCard, blockCard];

  // When a profile with a status holds the pause, DeviceWirelessIcon draws no badge and the line
  // below it names the profile instead. A block adds its two explaining lines under the badge.
  return (
    <View testID={DeviceTestIds.deviceCTACard} style={styles.card}>
      <View style={styles.about}>
        <DeviceIconPlate type={device.type} size={IconSize._4XL} />
        <Text
          styleName="headingLgBold"
          accessibilityRole="header"
          testID={DeviceTestIds.deviceName}
          text={device.name}
          customStyle={styles.strong}
        />
        <DeviceWirelessIcon {...device} deviceProfileStatus={actions.pausedProfile?.status} />
        {isPaused && actions.pausedProfile && (
          <Text
            styleName="bodySmRegular"
            text={text("devicePage.pausedWithProfile", { name: actions.pausedProfile.name })}
            customStyle={styles.quiet}
          />
        )}
        {isBlocked && (
          <View>
            <Text
              styleName="headingXsMedium"
              testID="blockedDeviceText"
              text={labels.blockedDeviceText}
              customStyle={styles.strong}
            />
            <Text
              styleName="bodySmRegular"
              testID="blockedDeviceContext"
              text={labels.blockedDeviceContext}
              customStyle={styles.quiet}
            />
          </View>
        )}
      </View>
      {/* A block turns the order round: the row then begins anew, with the way back in view. */}
      <GenericCardCarousel key={String(isBlocked)} cards={cards.filter((card) => !!card)} />
      <PauseDurationModal {...actions.pauseModal} />
      <BlockConfirmation {...actions.blockConfirmation} />
      <SupportInternetNavigator
        {...priorityFlow}
        ban={ban}
        device={device}
        macId={device.macId}
        onCloseModal={() => setPriorityFlow({ ...priorityFlow, visible: false })}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { marginBottom: Space.md, backgroundColor: colors.surfaceNeutral },
  about: { alignItems: "center", gap: Space.sm, padding: Space.lg },
  strong: { textAlign: "center", color: colors.textHeading },
  quiet: { textAlign: "center", color: colors.textBodySubtle },
}));
