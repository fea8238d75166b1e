/*
 * Shows a bottom sheet with two pictures, one for a security code on the back of a card and one
 * for a code on the front. The sheet keeps no state of its own: the caller owns `isVisible` and
 * has to set it to false in `onClose`, or the sheet stays up.
 */
import { MethodIcon } from "@quarvel/features/payments/model";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { PaymentMethodImages } from "./icons/methodIcons";
import { accountLanderManagePaymentMethodsTestIds as testIds } from "./testIds";
import { text } from "./texts";

function CardCvvModalContent() {
  const styles = useStyles();
  return (
    <View style={styles.content}>
      <View style={styles.card}>
        <PaymentMethodImages icon={MethodIcon.CVV_3_DIGITS_SHEET} />
        <Text styleName="bodySmRegular" text={text("paymentParts.codeOnBack")} customStyle={styles.caption} />
      </View>
      <View style={[styles.card, styles.onBlue]}>
        <PaymentMethodImages icon={MethodIcon.CVV_4_DIGITS_SHEET} />
        <Text
          styleName="bodySmRegular"
          text={text("paymentParts.codeOnFront")}
          customStyle={styles.caption}
        />
      </View>
    </View>
  );
}

/** Shows where a card's security code stands. */
export function CardCvvModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={onClose}
      headerText={text("paymentParts.securityCode")}
      testID={testIds.cardCvvModal}
      headerTestId={testIds.cardCvvModalHeader}
      modalCloseButtonTestId={testIds.cardCvvModalCloseButton}
    >
      <CardCvvModalContent />
    </Modal>
  );
}

/**
 * Stands below its users, which works because the hook is first called at render, when the whole
 * module has been evaluated. `onBlue` comes after `card` in the style list, so it adds the
 * background and rounded corners and keeps the padding and centring of `card`.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  content: { paddingHorizontal: Space.lg },
  card: { alignItems: "center", gap: Space.sm, padding: Space.lg },
  onBlue: { borderRadius: BorderRadius._16, backgroundColor: colors.uiRibbonBackgroundBlue },
  caption: { textAlign: "center" },
}));
