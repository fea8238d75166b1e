import { useStoredBoolean } from "@quarvel/core/storage";
import { IB_ENROLLMENT_STATUS } from "@quarvel/features/internet/backup-keys";
import { parseOutageArea } from "@quarvel/features/support/outage-area";
import { InternetServiceDefaultCard } from "./InternetServiceDefaultCard";
import type { InternetService } from "./internetService";

/** A home that a phone carries through an outage. The phone that is enrolled gets another first row than the others. */
export function InternetServiceInternetBackupCard(service: InternetService) {
  const { id, serviceType, badgeInfo, content, action, fiberHub, cta, secondaryCta, tertiaryCta } = service;
  const [isEnrolled] = useStoredBoolean(IB_ENROLLMENT_STATUS);
  const navParams = { outageArea: parseOutageArea(service.outageArea) };
  return (
    <InternetServiceDefaultCard
      {...{ id, serviceType, badgeInfo, content, action, fiberHub }}
      contentNavParams={navParams}
      ctas={[isEnrolled ? cta : secondaryCta, tertiaryCta && { ...tertiaryCta, navParams }]}
    />
  );
}
