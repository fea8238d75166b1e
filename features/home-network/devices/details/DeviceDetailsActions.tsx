/*
 * Offers pausing, prioritising and blocking for one device and reports the presses. Pausing and
 * blocking go through useDeviceActions, which also supplies the props of the two sheets rendered
 * at the end, while priority has its own sending hook here. A press reports its click first and
 * then acts, except that opening the pause sheet is reported through the names handed to
 * useDeviceActions. A blocked device loses the pause and priority buttons.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import { useAppDispatch } from "@quarvel/core/store";
import { useDeviceLabels } from "@quarvel/features/home-network/cards";
import {
  handleToastResponse,
  PauseDurationModal,
  priorityWords,
  sendPauseFormresponse,
  setPriority,
  showOutcomeToast,
} from "@quarvel/features/home-network/controls";
import {
  refreshDeviceAndProfileData,
  setMultipleNetworkDevices,
} from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus, type NetworkDevice } from "@quarvel/features/home-network/names";
import { Button } from "@quarvel/ui/design-system/button";
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { BlockConfirmation } from "../BlockConfirmation";
import { text } from "../texts";
import { useDeviceActions } from "../useDeviceActions";
import { buildDeviceDetailsPageAnalytics } from "./detailsAnalytics";

interface DeviceDetailsActionsProps {
  device: NetworkDevice;
  ban: string;
}

export function DeviceDetailsActions({ device, ban }: DeviceDetailsActionsProps) {
  const labels = useDeviceLabels();
  const isTextLarge = useIsTextLarge();
  // Built again only when the account changes, because the account number is part of the page
  // data.
  const analytics = useMemo(() => buildDeviceDetailsPageAnalytics(ban), [ban]);
  // Chosen from the status at render, so the press reports what the button stood for.
  const blockClick = device.status === ConnectedDeviceStatus.BLOCKED ? analytics.unblock : analytics.block;
  const { linkClick: openClick, pageLoad, closeClick, durationClick } = analytics.pause;
  const priority = usePriorityChange(device, ban);
  const actions = useDeviceActions(device, ban, {
    blockName: blockClick.linkName,
    pause: {
      openClick,
      pageLoad,
      closeClick,
      // Puts the chosen label into the link name: "1 hour" turns "Pause_[X]" into "Pause_1 hour".
      onChoose: ({ label }) =>
        AnalyticsManager.sendRNLinkClick({
          ...durationClick,
          linkName: durationClick.linkName.replace("[X]", label),
        }),
      // Runs for the answers to both pausing and resuming, but only a resume sends a form response
      // here, under its own link name.
      onAnswer({ isPause, isAccepted }) {
        handleToastResponse(isPause, isAccepted, labels);
        if (!isPause) sendPauseFormresponse(isAccepted, analytics.resume.linkName);
      },
    },
  });
  // Has to come after every hook above, so that their order holds if the controls appear later.
  if (!actions.hasControls) return null;

  // Only a resume is reported here. A press that pauses is covered by openClick, and reporting it
  // twice would count it double.
  function pressPause() {
    if (actions.isPaused) AnalyticsManager.sendRNLinkClick(analytics.resume);
    actions.togglePause();
  }

  // The click is reported even when mayChangePriority then refuses the change.
  function pressPriority() {
    AnalyticsManager.sendRNLinkClick(device.isPriority ? analytics.deprioritize : analytics.prioritize);
    if (actions.mayChangePriority()) priority.send();
  }

  function pressBlock() {
    AnalyticsManager.sendRNLinkClick(blockClick);
    actions.toggleBlock();
  }

  // Side by side, the buttons share the row evenly; with large text they are stacked and keep
  // their own height.
  const share = !isTextLarge && styles.share;
  return (
    <View style={styles.actions}>
      {!actions.isBlocked && (
        <Button
          label={text(actions.isPaused ? "homeDevices.resume" : "homeDevices.pause")}
          showSpinner={actions.isPausing}
          onPress={pressPause}
        />
      )}
      <View style={[styles.others, isTextLarge && styles.stacked]}>
        {device.canBePrioritized && !actions.isBlocked && (
          <Button
            variant="secondary"
            style={share}
            label={text(device.isPriority ? "homeDevices.deprioritize" : "homeDevices.prioritize")}
            showSpinner={priority.isSending}
            onPress={pressPriority}
          />
        )}
        {device.canBeBlocked && (
          <Button
            variant={actions.isBlocked ? "primary" : "secondary"}
            style={share}
            label={text(actions.isBlocked ? "homeDevices.unblock" : "homeDevices.block")}
            showSpinner={actions.isBlocking}
            onPress={pressBlock}
          />
        )}
      </View>
      <PauseDurationModal {...actions.pauseModal} />
      <BlockConfirmation {...actions.blockConfirmation} />
    </View>
  );
}

/**
 * Sends the opposite of the priority the device had at render; a device without a value counts as
 * not prioritised.
 */
function usePriorityChange({ macId, name, isPriority = false }: NetworkDevice, ban: string) {
  const dispatch = useAppDispatch();
  const labels = useDeviceLabels();
  return useSend(async () => {
    const result = await setPriority(!isPriority, macId, ban);
    const [error] = result;
    // The store changes only after the request has succeeded, so a failure leaves the old button
    // in place. The refresh is not awaited, and the toast does not wait for it.
    if (!error) {
      dispatch(setMultipleNetworkDevices({ macIds: [macId], ban, updates: { isPriority: !isPriority } }));
      refreshDeviceAndProfileData();
    }
    // isPriority is still the value from before the change here, also after a success.
    showOutcomeToast(!error, ...priorityWords(labels, isPriority, error, name));
    return result;
  });
}

const styles = StyleSheet.create({
  actions: { gap: Space.xs, marginHorizontal: Space.lg, marginBottom: Space.lg },
  others: { flexDirection: "row", gap: Space.xs },
  stacked: { flexDirection: "column" },
  share: { flex: 1 },
});
