/*
 * Shows a failed service checkup as a row with an icon, a header and a message. The error code
 * picks one of two rows: a warning with a link to retry, or an urgent icon with a message alone.
 * The card doesn't repeat the request itself; a press goes to `handleTryAgainClick`.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { IconType } from "@quarvel/features/home-network/names";
import { ErrorType } from "@quarvel/features/support/state";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { CheckupLink, CheckupRow } from "./CheckupRow";
import { ServiceCheckupIcon } from "./ServiceCheckupIcon";
import { text } from "./texts";

interface ServiceCheckupErrorCardProps {
  header?: string;
  errorCode?: string;
  handleTryAgainClick(): void;
  labels?: { errorMessage500?: string; errorMessage400?: string; diagnosticRetryLabel?: string };
}

/** Only a 500, which also stands for no answer at all, is worth another try. */
export function ServiceCheckupErrorCard({
  header,
  errorCode,
  handleTryAgainClick,
  labels,
}: ServiceCheckupErrorCardProps) {
  const words = labelsOver(text, "serviceCheckup", labels);
  // A missing code lands here too, and gets no link.
  if (errorCode !== ErrorType.E500) {
    const icon = <MyQuarvelIcons.ExclamationCircle size={IconSize._MD} colorKey="iconUrgent" />;
    return <CheckupRow icon={icon} header={header} message={words("errorMessage400")} />;
  }
  return (
    <CheckupRow
      icon={<ServiceCheckupIcon iconType={IconType.WARNING} />}
      header={header}
      message={words("errorMessage500")}
    >
      <CheckupLink label={words("diagnosticRetryLabel")} onPress={handleTryAgainClick} />
    </CheckupRow>
  );
}
