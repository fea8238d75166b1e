/*
 * Introduces the lock with a picture, a text and a list of points, and leads on to the account
 * list by way of a proof. The one button is either a fixed footer or the last thing in the
 * scrolled content: the two calls of chooseVersionAwareFunction take it in opposite places, so it
 * is drawn once in either version.
 */
import { useAppSelector } from "@quarvel/core/store";
import { chooseVersionAwareFunction } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { BulletPointIcon, msdbTestIds } from "@quarvel/features/security/pieces";
import { selectMsdbLabels } from "@quarvel/features/security/state";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { reportIntroContinued, reportIntroLeft } from "./analytics";
import { BackArrow, BlueButton } from "./controls";
import { StepFrame } from "./StepFrame";
import { StepText, StepTitle } from "./StepTexts";
import { text } from "./texts";
import { useProof } from "./useProof";
import { useSafeguardSteps } from "./useSafeguardSteps";

/** What the lock is for. */
export function IntroInfoModalContent() {
  const labels = useAppSelector(selectMsdbLabels);
  const steps = useSafeguardSteps();
  // The account list is opened by this callback and not by goOn, so a press on the button does not
  // move the customer on by itself.
  const { prove, isProving } = useProof(() => steps.open(Names.SAFEGUARD_ACCOUNT_LIST));
  const { introInfoItems: items = [] } = labels;

  // The press is reported before the proof starts, so it counts whatever comes of the proof.
  // Nothing here waits for prove; the button is disabled through isProving instead, which keeps a
  // second press from starting another one.
  function goOn() {
    reportIntroContinued();
    void prove();
  }

  const button = (
    <BlueButton
      text={labels.introInfoModalButtonTitle || text("safeguard.continue")}
      testID={msdbTestIds.introInfoModalButtonTestId}
      disabled={isProving}
      onPress={goOn}
    />
  );
  return (
    <StepFrame
      left={
        <BackArrow
          onPress={() => {
            reportIntroLeft();
            steps.close();
          }}
        />
      }
      footer={chooseVersionAwareFunction<ReactNode>(button, undefined)}
    >
      <View style={styles.picture}>
        <MyQuarvelPictograms.GeneralSecurity size={96} />
      </View>
      <StepTitle text={labels.introInfoTitle || text("safeguard.introTitle")} />
      <StepText text={labels.introInfoDescription || text("safeguard.introDescription")} />
      <View>
        {items.map((item, index) => (
          <View
            key={item}
            style={[styles.item, index === 0 && styles.first, index === items.length - 1 && styles.last]}
          >
            <BulletPointIcon style={styles.bullet} />
            <View style={styles.words}>
              <StepText text={item} />
            </View>
          </View>
        ))}
      </View>
      {chooseVersionAwareFunction<ReactNode>(undefined, button)}
    </StepFrame>
  );
}

/**
 * The first item gives up its padding on top and the last gets more beneath it. An only item gets
 * both, since its index 0 is also items.length - 1; paddingTop and paddingBottom win over the
 * paddingVertical they are combined with.
 */
const styles = StyleSheet.create({
  picture: { alignItems: "center" },
  item: { flexDirection: "row", gap: Spacing.S, paddingVertical: Spacing["2XS"] },
  first: { paddingTop: 0 },
  last: { paddingBottom: Spacing.S },
  bullet: { marginTop: Spacing.S - 2 },
  words: { flex: 1 },
});
