/*
 * Lets a customer choose how many dollars of points to put toward a payment. Two shells, a bottom
 * sheet and a modal tray, wrap the same PointsForm, so the rules for the amount live in one place.
 * The form keeps the typed text as its own state, derives dollars from it on each render and
 * passes them to onApply. Neither shell closes itself: both report the wish through onClose, and
 * the owner changes isVisible.
 */
import { formatMoney, toCents } from "@quarvel/core/utils/pure";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { InfoIconSvg } from "@quarvel/ui/icons/information";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import { useState } from "react";
import { View } from "react-native";
import { formatAsCurrency } from "../amount/amountRules";
import { useLabel } from "../labels";
import { wizardTestIds as ids } from "../testIds";
import { AttributedText } from "./AttributedText";

/**
 * Counts the characters of the formatted text, so the dollar sign, commas and point use up places
 * too: "$123,456.78" is 11.
 */
const MASKED_POINTS_LENGTH = 12;

/** Amounts are dollars. */
interface PointsFormProps {
  /**
   * Zero means that no points are applied. It also decides what the form starts with and whether
   * it offers removal.
   */
  applied: number;
  most: number;
  onApply: (dollars: number) => void;
}

interface WizardProps extends PointsFormProps {
  isVisible: boolean;
  onClose: () => void;
}

/**
 * Takes out the two props of the shell and passes the rest to the form. A tap on the backdrop
 * doesn't close it, so a typed amount isn't lost by accident.
 */
export function RewardPointsWizardModalZidarudu({ isVisible, onClose, ...form }: WizardProps) {
  const label = useLabel();
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      closesOnBackdrop={false}
      onCloseModal={onClose}
      headerText={label("wizardHeader")}
      headerTestId={ids.wizardModalHeaderTestId}
      customContentViewStyle={useStyles().sheet}
    >
      <PointsForm {...form} />
    </Modal>
  );
}

export function RewardPointsWizardModal({ isVisible, onClose, ...form }: WizardProps) {
  const label = useLabel();
  return (
    <ModalTray
      isVisible={isVisible}
      closesOnBackdrop={false}
      modalCloseRequest={onClose}
      title={label("wizardHeader")}
      rightAction={{ iconType: IconTypes.CLOSE, onPress: onClose }}
    >
      <PointsForm {...form} isCentred />
    </ModalTray>
  );
}

/**
 * Checks the upper limit itself and blocks the button above it. There is no lower limit: an
 * emptied field reads $0.00, and applying that has the same effect as removing the points.
 */
function PointsForm({
  applied,
  most,
  onApply,
  isCentred = false,
}: PointsFormProps & { isCentred?: boolean }) {
  const styles = useStyles();
  const label = useLabel();
  // Starts from the applied sum, or from the most possible when that is 0: with 5 applied of 25 it
  // shows $5.00, with none $25.00. The starting value is read on mount alone, so later changes of
  // the props don't overwrite what was typed.
  const [rewardsPointsToApply, setRewardsPointsToApply] = useState(formatMoney(applied || most));
  const [showsTerms, setShowsTerms] = useState(false);
  // Text that gives no cents counts as zero. "$5.00" becomes 500 cents and then 5 dollars, the
  // unit of most and onApply.
  const dollars = (toCents(rewardsPointsToApply) ?? 0) / 100;
  // Exactly the most is still allowed. The same flag marks the field, fails its validation and
  // disables the button, so the three can't disagree.
  const isTooMuch = dollars > most;

  return (
    <View testID={ids.wizardModalTestId} style={styles.form}>
      <Text
        testID={ids.wizardModalPointsAvailableTestId}
        styleName="bodyBaseRegular"
        text={label("wizardPointsAvailable", formatMoney(most))}
        customStyle={isCentred && styles.centred}
      />
      <RewardPointsWizardModalInfoSection />
      <TextField
        testID={ids.rewardsPointsToApplyInputFieldTestId}
        type="generic"
        label={label("rewardsAmountText")}
        keyboardType="number-pad"
        selectTextOnFocus
        maxLength={MASKED_POINTS_LENGTH}
        value={rewardsPointsToApply}
        onChangeText={(typed) => setRewardsPointsToApply(formatAsCurrency(typed))}
        isError={isTooMuch}
        customValidation={() => ({ valid: !isTooMuch, message: label("tooManyPoints", formatMoney(most)) })}
      />
      <AttributedText
        testID={ids.wizardModalTermsTextTestId}
        styleName="legalRegular"
        customStyle={styles.legal}
        annotationProps={{
          terms: { role: "link", customStyle: styles.link, onPress: () => setShowsTerms(!showsTerms) },
        }}
      >
        {label("wizardTerms")}
      </AttributedText>
      {showsTerms && (
        <Text styleName="legalRegular" text={label("wizardLongTerms")} customStyle={styles.legal} />
      )}
      <Button label={label("applyPoints")} disabled={isTooMuch} onPress={() => onApply(dollars)} />
      {applied > 0 && <Button variant="frameless" label={label("removePoints")} onPress={() => onApply(0)} />}
    </View>
  );
}

/**
 * Says that points have to be applied today, the same rule by which the row is disabled for a
 * later day.
 */
function RewardPointsWizardModalInfoSection() {
  const styles = useStyles();
  const label = useLabel();
  return (
    <View style={styles.info}>
      <InfoIconSvg />
      <View style={styles.infoWords}>
        <Text
          testID={ids.wizardModalInfoMessageTitleTestId}
          styleName="bodyBaseMedium"
          text={label("rewardsMustBeAppliedTodayAlertTitleText")}
        />
        <Text
          testID={ids.wizardModalInfoMessageMessageTestId}
          styleName="bodySmRegular"
          text={label("rewardsMustBeAppliedTodayAlertMessageText")}
          customStyle={styles.quiet}
        />
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  sheet: { paddingHorizontal: Space.lg },
  form: { gap: Space.md },
  centred: { textAlign: "center" },
  info: {
    flexDirection: "row",
    gap: Space.sm,
    padding: Space.md,
    borderRadius: Space.md,
    backgroundColor: colors.uiContainersNestedGray,
  },
  infoWords: { flex: 1, gap: Space._3Xs },
  quiet: { color: colors.textBodySubtle },
  legal: { color: colors.textLegalSubtle },
  link: { color: colors.textLink, textDecorationLine: "underline" },
}));
