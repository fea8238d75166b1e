import { labelsOver } from "@quarvel/core/i18n";
import { InternetDashboardScreens } from "@quarvel/features/internet/names";
import { Band } from "@quarvel/features/internet/page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import type { HardwareData } from "../cardData";
import { RestartButton } from "../RestartButton";
import { text } from "../texts";
import { useIsRestarting } from "../useIsRestarting";
import { useShownBan } from "../useShownBan";
import { InternetDefaultCard } from "./InternetDefaultCard";

export function InternetDashboardHardwareCard({ data = {} }: { data?: HardwareData }) {
  const { title, hardwareDevices = [], labels, restartCta, restartAnalytics } = data;
  const ban = useShownBan(data.ban);
  return (
    <Band color="uiRibbonBackgroundWhite" title={title}>
      {hardwareDevices.map((unit) => (
        <UnitCard key={unit.macId} ban={ban} unit={unit} labels={labels} />
      ))}
      {restartCta && <RestartButton cta={restartCta} ban={ban} analytics={restartAnalytics} />}
    </Band>
  );
}

const BADGE_TYPES = {
  online: "badgeSecondarySuccess",
  offline: "badgeSecondaryUrgent",
  restarting: "badgeSecondaryNeutral",
  preInstall: "badgeSecondaryNeutral",
} as const;

type Unit = NonNullable<HardwareData["hardwareDevices"]>[number];

function standingOf({ preInstall, online }: Unit, isRestarting: boolean) {
  if (preInstall) return "preInstall";
  if (isRestarting) return "restarting";
  if (online === undefined) return undefined;
  return online ? "online" : "offline";
}

function UnitCard({ ban, unit, labels }: Pick<HardwareData, "labels"> & { ban: string; unit: Unit }) {
  const badgeText = labelsOver(text, "internetDashboard.unit", labels);
  const standing = standingOf(unit, useIsRestarting(ban, unit));

  function openDetails() {
    reportClick(unit.analytics?.linkClick);
    rootNavigation.navigate(InternetDashboardScreens.INTERNET_DASHBOARD_RG_EXTENDER_DETAILS_PAGE, {
      deviceId: unit.macId,
      deviceType: unit.isRG ? "RG" : "EXTENDER",
      deviceName: unit.name,
      accountNumber: ban,
    });
  }
  return (
    <InternetDefaultCard
      imageSrc={unit.imageUrl}
      badge={standing && { text: badgeText(standing), type: BADGE_TYPES[standing] }}
      title={unit.name}
      text={unit.model}
      isTappable={!unit.preInstall}
      showChevron={!unit.preInstall}
      onPress={openDetails}
    />
  );
}
