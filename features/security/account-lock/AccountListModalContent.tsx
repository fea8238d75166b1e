/*
 * Lets the customer choose the accounts to lock and save that choice. The wanted and the saved
 * locks meet in SafeGuardProviderContext, whose useHasChanges tells SaveControl whether there is
 * anything to write. Save either writes at once through useSaveAndClose or leads on to the terms,
 * while the close button drops the edits. AccountList is mounted only when the locks are neither
 * loading nor failed, so the accounts it keeps from its first render are read after that.
 */
import { useAppSelector } from "@quarvel/core/store";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { selectMsdbDeviceDetails, selectMsdbLabels } from "@quarvel/features/security/state";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useContext } from "react";
import { StyleSheet } from "react-native";
import { AccountList } from "./AccountList";
import {
  reportWayToTerms,
  safeguardAccountListCloseAnalytics,
  safeguardLoadMoreInfoAnalytics,
} from "./analytics";
import { InfoIcon } from "./icons";
import { SafeGuardProviderContext, useHasChanges } from "./SafeGuardProvider";
import { StepFrame } from "./StepFrame";
import { StepText, StepTitle } from "./StepTexts";
import { accountListModalTestIds as testIds } from "./testIds";
import { text } from "./texts";
import { useLatestLocks } from "./useLatestLocks";
import { useProof } from "./useProof";
import { useSafeguardSteps } from "./useSafeguardSteps";
import { useSaveAndClose } from "./useSaveAndClose";

/** Where the customer says which accounts are to be locked. */
export function AccountListModalContent() {
  // Labels may be missing from the store. The visible texts that fall back to text() do so with ||
  // rather than ??, so a label that is there but empty is replaced too.
  const labels = useAppSelector(selectMsdbLabels);
  const steps = useSafeguardSteps();
  const proof = useProof();
  const locks = useLatestLocks();
  const { resetTempSafeGuardStatus, setIsFirstTimeLock } = useContext(SafeGuardProviderContext);

  // Leaves without saving. resetTempSafeGuardStatus warns only if an edit differs from the saved
  // locks, so closing an untouched list stays silent. The provider runs the same function when it
  // unmounts; the first run has emptied the edits by then, so the warning does not come twice.
  function discard() {
    safeguardAccountListCloseAnalytics();
    steps.close();
    resetTempSafeGuardStatus();
    setIsFirstTimeLock(false);
  }

  function openMoreInfo() {
    safeguardLoadMoreInfoAnalytics(labels.accountListModalLink);
    steps.open(Names.SAFEGUARD_MORE_INFO);
  }

  return (
    <StepFrame
      testID={testIds.accountListModal}
      left={
        <CloseButton
          onPress={discard}
          customContainerStyle={styles.close}
          customIconStyle={{ width: 32, height: 32 }}
        />
      }
      right={<SaveControl label={labels.accountListSaveText} isProven={!proof.isMissing} />}
    >
      <StepTitle
        text={labels.accountListTitle || text("safeguard.listTitle")}
        testID={testIds.accountListModalHeader}
      />
      <StepText
        text={labels.accountListDescription || text("safeguard.listDescription")}
        testID={testIds.accountListModalDescription}
      />
      <MoreInfoLink
        label={labels.accountListModalLink || text("safeguard.moreInfo")}
        onPress={openMoreInfo}
      />
      {proof.isMissing && (
        <InlineMessage
          preset="informative"
          header={text("safeguard.needsProof")}
          link={{ text: text("safeguard.prove"), onPress: proof.prove }}
        />
      )}
      {locks.isLoading && <LoadingSpinner />}
      {locks.hasFailed && <PageError title={text("safeguard.notLoaded")} onRetry={locks.retry} />}
      {!locks.isLoading && !locks.hasFailed && <AccountList />}
    </StepFrame>
  );
}

/** Waits for something to save, and for the proof that it may be saved. */
function SaveControl({ label, isProven }: { label?: string; isProven: boolean }) {
  const { BLUE, BLUE_DISABLED } = useColors();
  const { open } = useSafeguardSteps();
  const hasAcceptedTerms = useAppSelector(
    (state) => selectMsdbDeviceDetails(state).hasTermsAndConditionsAccepted,
  );
  const { termsText } = useAppSelector(selectMsdbLabels);
  const saveAndClose = useSaveAndClose(Names.SAFEGUARD_ACCOUNT_LIST);
  // A lock switched on and off again is no change: with false saved, wanting true enables Save and
  // wanting false again disables it. useHasChanges has to stand first, because behind !isProven
  // the || would skip the hook on some renders, which React forbids.
  const isDisabled = !useHasChanges() || !isProven;

  // Writes now if the terms are accepted, and also if there is no terms text to show. Otherwise
  // nothing is written yet: the terms step opens, and its accept button does the saving. The edits
  // wait meanwhile in the provider, which wraps both steps.
  function save() {
    // Terms that come later are still asked for.
    if (hasAcceptedTerms || !termsText) return saveAndClose();
    reportWayToTerms();
    open(Names.SAFEGUARD_TERMS_AND_CONDITIONS);
  }

  return (
    <Touchable
      testID={testIds.accountListModalSave}
      accessibilityState={{ disabled: isDisabled }}
      disabled={isDisabled}
      onPress={save}
      style={styles.save}
    >
      <TextWithStyle
        text={label || text("safeguard.save")}
        styleName="bodyMedium"
        customStyle={{ color: isDisabled ? BLUE_DISABLED : BLUE }}
      />
    </Touchable>
  );
}

function MoreInfoLink({ label, onPress }: { label: string; onPress: () => void }) {
  const { BLUE } = useColors();
  return (
    <Touchable onPress={onPress} style={styles.link}>
      <InfoIcon />
      <TextWithStyle
        text={label}
        testID={testIds.accountListModalLink}
        styleName="bodySmMedium"
        customStyle={{ color: BLUE }}
      />
    </Touchable>
  );
}

/**
 * The close icon is asked to be 32 wide inside a box of 44, so the area to press is larger than
 * the drawing. For the link, alignSelf keeps that area as wide as icon and label, and a press on
 * the empty rest of the row does nothing.
 */
const styles = StyleSheet.create({
  close: { width: 44, height: 44, padding: 0, paddingTop: 0, alignItems: "center", justifyContent: "center" },
  save: { minHeight: 44, justifyContent: "center", paddingHorizontal: Spacing.S },
  link: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.XS,
    minHeight: 44,
    alignSelf: "flex-start",
  },
});
