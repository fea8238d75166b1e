/*
 * Draws the foot of the confirm step: a consent row if there are terms, the confirm button and the
 * way back. Only the consent is kept here; the change, the sending and the navigation stay with
 * the parent and are reached through callbacks. Whether onOpenTerms is given decides both the row
 * and the condition on the button.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { TextLink } from "../TextLink";
import { text } from "../texts";
import { BackButton } from "./stepParts";
import { wirelessAccountLockTestIds as testIds } from "./testIds";

/**
 * The layout callback goes on the outermost view, so the parent measures the whole block with its
 * gaps.
 */
interface LockUnlockBottomProps extends Pick<ViewProps, "onLayout"> {
  label: string;
  /**
   * Freezes the checkbox and the back button and puts a spinner on the confirm button.
   */
  isSending: boolean;
  onConfirm: () => void;
  /** Without it there are no terms, and nothing to agree to. */
  onOpenTerms?: () => void;
  onBack: () => void;
}

/** The button that confirms the change, once the terms are agreed to if there are any. */
export function LockUnlockBottom({
  label,
  isSending,
  onConfirm,
  onOpenTerms,
  onBack,
  onLayout,
}: LockUnlockBottomProps) {
  // Starts unticked on each mount. With terms and no tick the button's condition is true && true,
  // so it is disabled; a tick makes it true && false. Without terms the first half is false and
  // this state has no effect.
  const [hasAgreed, setHasAgreed] = useState(false);
  const agreement = text("wirelessAccountLock.terms.agree");
  // Drawn apart from the agreement because only this part is a link. The checkbox's spoken label
  // joins the two again into one sentence.
  const terms = text("wirelessAccountLock.terms.agreeLink");

  return (
    <View onLayout={onLayout} style={styles.bottom}>
      {onOpenTerms && (
        <View style={styles.agreement}>
          <CheckBox
            accessibilityLabel={`${agreement} ${terms}`}
            selected={hasAgreed}
            disabled={isSending}
            onPress={() => setHasAgreed(!hasAgreed)}
          />
          <View style={styles.words}>
            <Text styleName="bodySmRegular" text={agreement} />
            <TextLink
              testID={testIds.TermsCheckboxLink}
              styleName="bodySmRegular"
              text={terms}
              onPress={onOpenTerms}
            />
          </View>
        </View>
      )}
      <Button
        label={label}
        disabled={!!onOpenTerms && !hasAgreed}
        showSpinner={isSending}
        onPress={onConfirm}
      />
      <BackButton onPress={onBack} disabled={isSending} />
    </View>
  );
}

const styles = StyleSheet.create({
  bottom: { gap: Space.xs },
  agreement: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: Space._2Xs },
});
