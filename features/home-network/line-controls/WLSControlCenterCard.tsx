/*
 * Shows the state of a wireless line, with buttons to pause or resume it and to start a connection
 * refresh. The exported card picks its data from either of two layouts and hands it to
 * `ControlCenter`. There the delivered state feeds `useDeliveredPause`, whose answer then drives
 * the badge, the button and the duration modal. Results of a resume are reported to analytics from
 * the hook's callbacks.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { domivoAnalytics } from "@quarvel/features/home-network/analytics";
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import { PauseDurationModal, useDeliveredPause } from "@quarvel/features/home-network/controls";
import { clockText } from "@quarvel/features/home-network/downtimes";
import { EventCode, PauseType, ConnectedDeviceStatus as Status } from "@quarvel/features/home-network/names";
import { profileFormResponse } from "@quarvel/features/home-network/profiles";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { WirelessDevicePlanDetailsScreens } from "@quarvel/frame/navigation/screen-names";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { WirelessRefreshStackScreenName } from "./names";
import { text } from "./texts";

export interface ControlCenterData {
  title?: string;
  /** Without it the page's line is meant. */
  ctn?: string;
  /** A status of the home network's, in any case of letters. */
  state?: string;
  /**
   * Shown as a time in the badge while the line is paused; without it the badge names the plain
   * status.
   */
  pausedUntil?: number;
  /** Why the line cannot be resumed here. */
  note?: string;
  /** What pressing its buttons reports. */
  pause?: { pauseClick?: LinkClick; resumeClick?: LinkClick };
  /**
   * A missing or empty label falls back to the app's own text, and the button is drawn either way.
   */
  refresh?: { label?: string; linkClick?: LinkClick };
}

const BADGES = {
  [Status.ACTIVE]: "badgeSecondarySuccess",
  [Status.PAUSED]: "badgeSecondaryNeutral",
  [Status.SCHEDULED_PAUSE]: "badgeSecondaryNeutral",
  [Status.BLOCKED]: "badgeSecondaryUrgent",
  [Status.SUSPENDED]: "badgeSecondaryUrgent",
} as const;

/**
 * Typed as unknown so that `includes` accepts an undefined status, which is then simply not
 * pausable.
 */
const PAUSABLE: unknown[] = [Status.ACTIVE, Status.PAUSED, Status.SCHEDULED_PAUSE];

/**
 * Ignores case on both sides; a missing or unknown state gives undefined, and then neither the
 * badge nor the pause button appears.
 */
const statusOf = (state?: string) =>
  Object.values(Status).find((status) => status.toLowerCase() === state?.toLowerCase());

export default function WLSControlCenterCard(card: CmsCard<ControlCenterData> & ControlCenterData) {
  const { data, title, state } = card;
  // Fields may lie under `data` or on the card itself. With no data, title or state there is
  // nothing to draw, though a note or a line number alone does not count.
  return data || title || state ? <ControlCenter data={data ?? card} /> : null;
}

function ControlCenter({ data }: { data: ControlCenterData }) {
  const { title, note, refresh } = data;
  const { lineNumber = "" } = usePageSubject();
  // The page's number may be formatted for reading, so "555-0142" becomes "5550142". A `ctn` in
  // the data is used as it stands.
  const ctn = data.ctn ?? lineNumber.replace(/\D/g, "");
  const color = useColors("uiButtonsSecondaryIcon");

  function reportResume(isSuccess: boolean) {
    // Without a configured resume click there is nothing to report.
    if (!data.pause?.resumeClick) return;
    // Order matters: the destination, the form response and the event code follow the configured
    // click, so they win over fields of the same name in it.
    AnalyticsManager.sendRNFormResponse({
      ...data.pause.resumeClick,
      linkDestinationUrl: domivoAnalytics.getDomivoPageUrl(
        WirelessDevicePlanDetailsScreens.WIRELESS_DEVICE_DETAILS_PAGE,
      ),
      ...profileFormResponse(isSuccess),
      eventCode: EventCode.resumeDevice,
    });
  }

  // Keeps the same object while `data` is the same, so a mere re-render does not look like a new
  // delivery to code that compares by identity.
  const delivered = useMemo(() => ({ status: statusOf(data.state), pausedUntil: data.pausedUntil }), [data]);
  const pause = useDeliveredPause(delivered, {
    pauseType: PauseType.CELLULAR,
    id: ctn,
    tellsOfRefusal: true,
    openClick: data.pause?.pauseClick,
    // A refused resume is reported as unsuccessful, just like one that fails below; pauses are
    // left out of both.
    onAnswer: ({ isPause, isAccepted }) => !isPause && reportResume(isAccepted),
    onFailed: (isPause) => !isPause && reportResume(false),
  });
  // Taken from the hook and not from `data.state`, so the badge and button follow a pause or
  // resume made here.
  const status = statusOf(pause.status);
  const PauseIcon = pause.isPaused ? MyQuarvelIcons.PlayCircle : MyQuarvelIcons.PauseCircle;

  function openRefresh() {
    // The click is reported before the navigation, and the line goes along as `ctn` so the next
    // screen knows which one to refresh.
    reportClick(refresh?.linkClick);
    rootNavigation.navigate(WirelessRefreshStackScreenName.START_WIRELESS_REFRESH, { ctn });
  }

  return (
    <CommonCardContainer customContainerStyle={styles.card}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" styleName="headingSmMedium" text={title} />
        {status && (
          <View aria-live="polite">
            <Badge
              variation="status"
              upperCase={false}
              type={BADGES[status]}
              text={
                pause.isPaused && pause.pausedUntil
                  ? text("lineControls.pausedUntil", { time: clockText(pause.pausedUntil) })
                  : text(`lineControls.status.${status}`)
              }
            />
          </View>
        )}
      </View>
      {!!note && <Text styleName="bodySmRegular" text={note} />}
      {PAUSABLE.includes(status) && !note && (
        <Button
          variant="secondary"
          label={text(pause.isPaused ? "lineControls.resume" : "lineControls.pause")}
          icon={<PauseIcon size={IconSize._MD} color={color} />}
          showSpinner={pause.isBusy}
          onPress={() => pause.toggle()}
        />
      )}
      <Button
        variant="secondary"
        label={refresh?.label || text("lineControls.refreshConnection")}
        icon={<MyQuarvelIcons.Sync size={IconSize._MD} color={color} />}
        onPress={openRefresh}
      />
      <PauseDurationModal {...pause.modal} />
    </CommonCardContainer>
  );
}

/**
 * Wrapping lets the badge drop below a long title instead of squeezing it.
 */
const styles = StyleSheet.create({
  card: { marginTop: Space.sm, gap: Space.sm },
  heading: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Space.xs,
  },
});
