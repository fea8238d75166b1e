import { IconType } from "@quarvel/features/home-network/names";
import { ErrorType } from "@quarvel/features/support/state";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { CheckupLink, CheckupRow } from "./CheckupRow";
import { ServiceCheckupIcon } from "./ServiceCheckupIcon";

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
  if (errorCode !== ErrorType.E500) {
    const icon = <MyQuarvelIcons.ExclamationCircle size={IconSize._MD} colorKey="iconUrgent" />;
    return <CheckupRow icon={icon} header={header} message={labels?.errorMessage400} />;
  }
  return (
    <CheckupRow
      icon={<ServiceCheckupIcon iconType={IconType.WARNING} />}
      header={header}
      message={labels?.errorMessage500}
    >
      <CheckupLink label={labels?.diagnosticRetryLabel} onPress={handleTryAgainClick} />
    </CheckupRow>
  );
}
