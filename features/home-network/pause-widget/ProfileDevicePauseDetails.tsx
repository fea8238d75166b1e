/*
 * Shows one profile, device or line with its picture, name and state, and lets the customer pause
 * or resume it. The upper part opens the item's own pages, while the round button below works
 * through `useDeliveredPause`, which takes the item as the card delivered it and returns the state
 * to show. The icon, the button's label, the status line and the duration dialog read that
 * returned state and not the item, which may be older than the customer's last press.
 */
import { DevicesIconType } from "@quarvel/features/home-network/cards";
import { PauseDurationModal, useDeliveredPause } from "@quarvel/features/home-network/controls";
import { clockText } from "@quarvel/features/home-network/downtimes";
import { spokenName } from "@quarvel/features/home-network/household";
import { PauseType, ConnectedDeviceStatus as Status } from "@quarvel/features/home-network/names";
import { DevicePicture } from "@quarvel/features/wireless/hub-parts";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { openDetails } from "./navigation";
import { text } from "./texts";
import { useProfileWidgetColor } from "./useProfileWidgetColor";
import {
  keyOf,
  type PauseItem,
  type PauseWidgetData,
  ProfileDevicePauseWidgetTestId as testIds,
} from "./widget";

const CIRCLE_CONTAINER_SIZE = 130;
const CELLULAR_IMAGE_SIZE = 96;

/**
 * Keys into the widget's `analytics`: a resume has a report of its own for each kind of item,
 * while for a pause only a profile's is passed on below.
 */
const RESUME_REPORTS = {
  [PauseType.PROFILE]: "profileResume",
  [PauseType.DEVICE]: "deviceResume",
  [PauseType.CELLULAR]: "wirelessDeviceResume",
} as const;

/**
 * Any status but the two kinds of pause, an absent one included, reads as active. A pause without
 * an end, or with 0 for it, gets the plain text; otherwise the end is written as a clock time. A
 * downtime never shows its end here.
 */
function statusLine(status: string | undefined, pausedUntil?: number): string {
  if (status === Status.SCHEDULED_PAUSE) return text("pauseWidget.inDowntime");
  if (status !== Status.PAUSED) return text("pauseWidget.active");
  return pausedUntil
    ? text("pauseWidget.pausedUntil", { time: clockText(pausedUntil) })
    : text("pauseWidget.paused");
}

interface PauseDetailsProps {
  item: PauseItem;
  widget: PauseWidgetData;
  /** Where another device has its name. */
  addressEnd?: string;
}

/** One page of the widget. */
export function ProfileDevicePauseDetails({ item, widget, addressEnd }: PauseDetailsProps) {
  const { circleColor, includedDeviceColor, textOrIconColor: color } = useProfileWidgetColor();
  const { name, pauseType } = item;
  // Items may share a name, so the address end goes into what a screen reader says for both
  // buttons. On the screen it stands in the line below the name.
  const spoken = spokenName({ name, addressEnd });
  // Each kind is known by a different field, and the pause needs the one that fits its
  // `pauseType`. A new type needs an entry here and in `RESUME_REPORTS`.
  const ids = {
    [PauseType.PROFILE]: item.id,
    [PauseType.DEVICE]: item.macId,
    [PauseType.CELLULAR]: item.ctn,
  };
  const pause = useDeliveredPause(item, {
    pauseType,
    id: ids[pauseType] ?? "",
    statusKey: keyOf(item),
    ban: item.ban,
    openClick: item.analytics?.linkClick,
    pauseAnalytics: pauseType === PauseType.PROFILE ? widget.analytics?.profilePause : undefined,
    resumeAnalytics: widget.analytics?.[RESUME_REPORTS[pauseType]],
  });
  const quiet = [styles.centred, { color: includedDeviceColor }];
  // A downtime in force gets the play icon just as a pause does, and is asked for separately so
  // that the icon doesn't depend on `isPaused` covering it.
  const Face =
    pause.isPaused || pause.status === Status.SCHEDULED_PAUSE
      ? MyQuarvelIcons.PlayCircle
      : MyQuarvelIcons.PauseCircle;

  return (
    <View style={styles.page}>
      <Pressable
        role="button"
        accessibilityLabel={text("pauseWidget.details", { name: spoken })}
        onPress={() => openDetails(item, widget)}
        style={styles.item}
      >
        <View style={[styles.circle, { backgroundColor: circleColor }]}>
          <Picture {...item} color={color} />
        </View>
        <Text
          testID={testIds.name}
          styleName="headingMdBold"
          customStyle={[styles.centred, { color }]}
          text={name}
        />
        <Text
          testID={testIds.includedDevices}
          styleName="bodySmRegular"
          customStyle={quiet}
          text={[item.includedDevices, addressEnd].filter(Boolean).join(" · ")}
        />
      </Pressable>
      <Pressable
        role="button"
        accessibilityLabel={text(pause.isPaused ? "pauseWidget.resume" : "pauseWidget.pause", {
          name: spoken,
        })}
        aria-busy={pause.isBusy}
        testID={testIds.playPauseIconContainer}
        onPress={() => pause.toggle()}
        style={styles.control}
      >
        {pause.isBusy ? (
          <ActivityIndicator testID={testIds.lottieContainer} size="large" color={color} />
        ) : (
          <Face size={IconSize._4XL} color={color} />
        )}
      </Pressable>
      <SpokenText
        isStatus
        testID={testIds.resetLabel}
        styleName="bodySmRegular"
        customStyle={quiet}
        text={statusLine(pause.status, pause.pausedUntil)}
      />
      <PauseDurationModal {...pause.modal} />
    </View>
  );
}

/**
 * The first thing that is known wins: initials, then an image, then an icon for the item's type.
 * An item with both initials and an image shows the initials. These don't grow with the phone's
 * font size, because the circle around them has a fixed size.
 */
function Picture({ initials, imageUrl, type, color }: PauseItem & { color: string }) {
  if (initials) {
    return (
      <Text
        testID={testIds.initials}
        styleName="numbers4XlMedium"
        allowFontScaling={false}
        customStyle={{ color }}
        text={initials}
      />
    );
  }
  if (imageUrl)
    return <DevicePicture uri={imageUrl} width={CELLULAR_IMAGE_SIZE} height={CELLULAR_IMAGE_SIZE} />;
  return (
    <DevicesIconType
      deviceGroup={type}
      deviceIconColor={color}
      width={IconSize._3XL}
      height={IconSize._3XL}
    />
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: "center",
    paddingHorizontal: Space.md,
    paddingTop: Space.lg,
    paddingBottom: Space._3Xs,
  },
  item: { alignItems: "center", gap: Space._3Xs },
  circle: {
    width: CIRCLE_CONTAINER_SIZE,
    height: CIRCLE_CONTAINER_SIZE,
    marginBottom: Space.xs,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
  },
  control: {
    width: IconSize._4XL,
    height: IconSize._4XL,
    marginTop: Space.lg,
    marginBottom: Space.xs,
    justifyContent: "center",
  },
  centred: { textAlign: "center" },
});
