/*
 * Runs a service checkup for one home and shows its progress, its failure or its findings in one
 * titled card. `checkUp` turns the gateway's answer into an error-and-value pair, `useSend`
 * carries that into state, and `useWhenSettled` decides when to ask. An empty list takes the whole
 * card away.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type CheckupFinding, getDOMIVOServiceCheckup } from "@quarvel/features/home-network/gateway";
import { TitledCard } from "@quarvel/features/home-network/sections";
import {
  CheckupRow,
  DomivoRedirect,
  LoadingPanel,
  ServiceCheckupErrorCard,
  ServiceCheckupIcon,
} from "@quarvel/features/home-network/support-cards";
import { ErrorType, selectSupportInternetLabelsData } from "@quarvel/features/support/state";
import { useState } from "react";
import { entriesOf } from "../lander";
import { text } from "../texts";
import { useWhenSettled } from "../useWhenSettled";

/** Only a list that is empty says that nothing was found. */
async function checkUp(
  ctn: string,
  ban: string,
): Promise<ServiceResult<CheckupFinding[], { message: string }>> {
  // An answer without an error is still not taken as good: findings of "none" are no array, so
  // they end as `E500` below.
  const [error, answer] = await getDOMIVOServiceCheckup(ctn, ban);
  if (error) return [error, undefined];
  return Array.isArray(answer?.findings)
    ? [undefined, entriesOf(answer.findings)]
    : [{ message: ErrorType.E500 }, undefined];
}

/** What the network's own checks say of a home. Its findings stay on screen while they are checked anew. */
export function MultibanServiceCheckup({ ban, ctn }: { ban: string; ctn: string }) {
  const labels = useAppSelector(selectSupportInternetLabelsData);
  const words = labelsOver(text, "internetLander", labels);
  // Undefined means that there is no usable answer, while an empty array means that the check
  // found nothing; the rendering depends on the difference.
  const [findings, setFindings] = useState<CheckupFinding[]>();
  const { send: check, error } = useSend(() => checkUp(ctn, ban), {
    onSent: setFindings,
    // Old findings must go, because an earlier empty list would make the component return null and
    // hide the error.
    onFailed: () => setFindings(undefined),
  });
  // Called before the early return, so a card that shows nothing still checks again on focus or
  // after a restart.
  useWhenSettled(ban, check);

  if (findings?.length === 0) return null;
  return (
    <TitledCard title={words("serviceCheckupTitle")}>
      {error && (
        <ServiceCheckupErrorCard
          header={words("serviceCheckupErrorHeader")}
          errorCode={error.message}
          handleTryAgainClick={() => check()}
          labels={labels}
        />
      )}
      {!error && !findings && <LoadingPanel title={words("serviceCheckupLoading")} />}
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
