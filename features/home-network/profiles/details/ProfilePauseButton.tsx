import { LinkPosition } from "@quarvel/core/analytics";
import { getPageUrl, Pages } from "@quarvel/features/home-network/analytics";
import { PauseDurationModal, usePause } from "@quarvel/features/home-network/controls";
import { ConnectedDeviceStatus, PauseType, type Profile } from "@quarvel/features/home-network/names";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { text } from "../texts";

const linkTo = (linkName: string, page: string) => ({
  linkName,
  linkPosition: LinkPosition.BODY,
  linkDestinationUrl: getPageUrl(page),
});

interface ProfilePauseButtonProps {
  profile: Profile;
  ban: string;
  disabled: boolean;
}

/** A profile in downtime can be paused beyond it; the downtime itself ends by its switch. */
export function ProfilePauseButton({ profile, ban, disabled }: ProfilePauseButtonProps) {
  const colors = useColors();
  const pause = usePause({
    pauseType: PauseType.PROFILE,
    id: profile.id,
    ban,
    status: profile.status,
    tellsOfRefusal: true,
    openClick: linkTo("Pause", Pages.PAUSE_DURATION_MODAL),
    resumeAnalytics: linkTo("Resume", Pages.PROFILE_DETAILS),
  });
  const isOff = !pause.isPaused && (disabled || profile.status === ConnectedDeviceStatus.SUSPENDED);
  const Icon = pause.isPaused ? MyQuarvelIcons.PlayCircle : MyQuarvelIcons.PauseCircle;

  return (
    <>
      <Button
        label={text(pause.isPaused ? "profiles.resume" : "profiles.pause")}
        icon={<Icon size={IconSize._MD} color={isOff ? colors.textDisabled : colors.uiButtonsPrimaryText} />}
        showSpinner={pause.isBusy}
        disabled={isOff}
        onPress={() => pause.toggle()}
      />
      <PauseDurationModal {...pause.modal} />
    </>
  );
}
