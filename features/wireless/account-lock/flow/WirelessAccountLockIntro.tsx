/*
 * Introduces the flow and lets the customer go on only if eligible. useIntro draws the verdict
 * from one or two queries, useEligibility turns it into a state, and that state drives the
 * continue button and the refusal message. For a refused customer the accounts are loaded too,
 * because an empty list replaces the refusal with a plain notice.
 */
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { NothingThere, reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { clickTo } from "../analytics";
import { WirelessAccountLockStackScreenName } from "../names";
import { useGetWirelessAccountLockIntroQuery, useGetWirelessAccountLockStatusQuery } from "../state";
import { text } from "../texts";
import { IntroBodyItem } from "./IntroBodyItem";
import { StepLoader, StepNotLoaded, StepTitle } from "./stepParts";
import { wirelessAccountLockTestIds as testIds } from "./testIds";
import { type Refusal, useEligibility } from "./useEligibility";
import { WirelessAccountLockBaseScreen } from "./WirelessAccountLockBaseScreen";

export function WirelessAccountLockIntro({ navigation }: ScreenProps<"WirelessAccountLockIntro">) {
  const { intro, isEligible, isFetching, refetch } = useIntro();
  const { eligibility, checkLine } = useEligibility(isEligible);
  // An undecided state is no refusal, so nothing is held against the customer while it lasts. As a
  // constant, this also narrows the state to a Refusal where the message is drawn.
  const isRefused = eligibility !== "eligible" && eligibility !== "pending";
  // Who they are is no matter where there is nothing to lock.
  const locks = useGetWirelessAccountLockStatusQuery(undefined, { skip: !isRefused });

  function goOn() {
    reportClick(clickTo("accounts", "Continue"));
    navigation.navigate(WirelessAccountLockStackScreenName.WAL_ACCOUNT_SELECTION);
  }

  // Only a list that has arrived and is empty counts. While it loads, or if it failed, the length
  // is undefined and the usual screen follows.
  if (isRefused && locks.data?.accounts?.length === 0) {
    return (
      <WirelessAccountLockBaseScreen step="informational" testID={testIds.WalIntroScreen}>
        <NothingThere
          pictogram="GeneralSecurity"
          title={text("wirelessAccountLock.accounts.noneTitle")}
          description={text("wirelessAccountLock.accounts.noneText")}
        />
      </WirelessAccountLockBaseScreen>
    );
  }
  // No verdict means a loader while its query runs and a retry after that. The refusal waits until
  // the accounts have loaded, or it would flash up before the notice for an empty list. The
  // intro's own content shows as soon as it is there, whatever the verdict.
  return (
    <WirelessAccountLockBaseScreen
      step="informational"
      testID={testIds.WalIntroScreen}
      footer={
        <Button
          testID={testIds.WalContinueButton}
          label={text("wirelessAccountLock.continue")}
          disabled={eligibility !== "eligible"}
          onPress={goOn}
        />
      }
    >
      {isEligible === undefined && (isFetching ? <StepLoader /> : <StepNotLoaded onRetry={refetch} />)}
      {isRefused && !locks.isLoading && <RefusalMessage refusal={eligibility} onVerify={checkLine} />}
      {intro && <StepTitle title={intro.title} />}
      {intro?.items?.map((item) => (
        <IntroBodyItem key={item.title} {...item} />
      ))}
    </WirelessAccountLockBaseScreen>
  );
}

/** The verdict on the customer stands in the intro's answer or in that of the lock's status. */
function useIntro() {
  const { data: intro, ...ofIntro } = useGetWirelessAccountLockIntroQuery();
  // The intro has arrived but says nothing of eligibility. Only then is the status query let
  // through.
  const isOpen = !!intro && intro.isEligible === undefined;
  const { data: status, ...ofStatus } = useGetWirelessAccountLockStatusQuery(undefined, { skip: !isOpen });
  // Loader and retry follow the query that still owes the verdict, so a retry after a failed
  // status does not load the intro again.
  const { isFetching, refetch } = isOpen ? ofStatus : ofIntro;
  // A false in the intro stands, because ?? passes over only null and undefined. In a status that
  // has arrived, anything but true counts as false; without a status the result stays undefined,
  // which means no verdict yet.
  return {
    intro,
    isEligible: intro?.isEligible ?? (status && status.isEligible === true),
    isFetching,
    refetch,
  };
}

/**
 * The refusal is part of the text key, so each one needs its own text. All but "care" come with a
 * link that starts the check.
 */
const RefusalMessage = ({ refusal, onVerify }: { refusal: Refusal; onVerify: () => void }) => (
  <InlineMessage
    isSpoken
    preset="warning"
    showBackplate
    header={text("wirelessAccountLock.refused.title")}
    message={text(`wirelessAccountLock.refused.${refusal}`)}
    link={
      refusal === "care" ? undefined : { text: text("wirelessAccountLock.refused.verify"), onPress: onVerify }
    }
  />
);
