import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import { type CheckupFinding, getDOMIVOServiceCheckup } from "@quarvel/features/home-network/gateway";
import { TitledCard } from "@quarvel/features/home-network/sections";
import {
  CheckupRow,
  DomivoRedirect,
  LoadingPanel,
  ServiceCheckupErrorCard,
  ServiceCheckupIcon,
} from "@quarvel/features/home-network/support-cards";
import { selectSupportInternetLabelsData } from "@quarvel/features/support/state";
import { useState } from "react";
import { entriesOf } from "../lander";
import { useWhenSettled } from "../useWhenSettled";

/** What the network's own checks say of a home. Its findings stay on screen while they are checked anew. */
export function MultibanServiceCheckup({ ban, ctn }: { ban: string; ctn: string }) {
  const labels = useAppSelector(selectSupportInternetLabelsData);
  const [findings, setFindings] = useState<CheckupFinding[]>();
  const { send: check, error } = useSend(() => getDOMIVOServiceCheckup(ctn, ban), {
    onSent: (answer) => setFindings(entriesOf(answer?.findings)),
    onFailed: () => setFindings(undefined),
  });
  useWhenSettled(ban, check);

  if (findings?.length === 0) return null;
  return (
    <TitledCard title={labels?.serviceCheckupTitle}>
      {error && (
        <ServiceCheckupErrorCard
          header={labels?.serviceCheckupErrorHeader}
          errorCode={error.message}
          handleTryAgainClick={() => check()}
          labels={labels}
        />
      )}
      {!error && !findings && <LoadingPanel title={labels?.serviceCheckupLoading} />}
      {findings?.map(({ iconType, header, message, link }) => (
        <CheckupRow
          key={header}
          icon={<ServiceCheckupIcon iconType={iconType} />}
          header={header}
          message={message}
        >
          {link && <DomivoRedirect linkLabel={link.label} card={link.card} />}
        </CheckupRow>
      ))}
    </TitledCard>
  );
}
