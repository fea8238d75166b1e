import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import { getDOMIVOServiceCheckup, type ServiceCheckup } from "@quarvel/features/home-network/gateway";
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
import { useWhenSettled } from "../useWhenSettled";

/** What the network's own checks say of a home. Its findings stay on screen while they are checked anew. */
export function MultibanServiceCheckup({ ban, ctn }: { ban: string; ctn: string }) {
  const labels = useAppSelector(selectSupportInternetLabelsData);
  const [checkup, setCheckup] = useState<ServiceCheckup>();
  const { send: check, error } = useSend(() => getDOMIVOServiceCheckup(ctn, ban), {
    onSent: (answer) => setCheckup(answer || {}),
    onFailed: () => setCheckup(undefined),
  });
  useWhenSettled(ban, check);

  if (checkup && !checkup.findings?.length) return null;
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
      {!error && !checkup && <LoadingPanel title={labels?.serviceCheckupLoading} />}
      {checkup?.findings?.map(({ iconType, header, message, link }) => (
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
