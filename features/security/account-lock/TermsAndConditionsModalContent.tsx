/*
 * Shows the terms and, with one press, notes that they are accepted and saves the locks that wait
 * for it. Those locks are not handed over by the account list: they stay in SafeGuardProvider,
 * which both steps share.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { selectMsdbLabels, setTermsAndConditionsAccepted } from "@quarvel/features/security/state";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { reportTermsLeft } from "./analytics";
import { BackArrow, BlueButton } from "./controls";
import { StepFrame } from "./StepFrame";
import { StepTitle } from "./StepTexts";
import { text } from "./texts";
import { useSafeguardSteps } from "./useSafeguardSteps";
import { useSaveAndClose } from "./useSaveAndClose";

/** What the customer agrees to with their first lock. */
export function TermsAndConditionsModalContent() {
  const { termsTitle, termsText, termsAcceptText } = useAppSelector(selectMsdbLabels);
  const { OUTLINE } = useColors();
  const dispatch = useAppDispatch();
  const steps = useSafeguardSteps();
  const saveAndClose = useSaveAndClose(Names.SAFEGUARD_TERMS_AND_CONDITIONS);

  // The acceptance is noted first and does not depend on how the save ends; nothing here takes it
  // back if the save fails.
  function accept() {
    setTermsAndConditionsAccepted(dispatch);
    saveAndClose();
  }

  return (
    <StepFrame
      left={
        <BackArrow
          onPress={() => {
            reportTermsLeft();
            // Going back opens the list and does not close the steps, since closing would unmount
            // the provider and drop the edits the customer came with.
            steps.open(Names.SAFEGUARD_ACCOUNT_LIST);
          }}
        />
      }
      footer={<BlueButton text={termsAcceptText || text("safeguard.accept")} onPress={accept} />}
    >
      <StepTitle text={termsTitle} />
      <View style={[styles.box, { borderColor: OUTLINE }]}>
        <HtmlRenderContent htmlText={termsText} />
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  box: { padding: Spacing.M, borderWidth: 1, borderRadius: BorderRadius.M },
});
