import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { PaymentMethodType, ServiceIcons } from "@quarvel/features/payments/model";
import {
  BillAndPaymentImages,
  ManagePaymentMethodIconMapper,
  PaymentMethodCardTemplate,
} from "@quarvel/features/payments/parts";
import { Badge } from "@quarvel/ui/design-system/badge";
import { SwipeableWrapper } from "@quarvel/ui/design-system/swipeable";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import type { Label, StoredMethod } from "../storedMethods";
import { paymentsTestIds as ids } from "../testIds";

interface MethodRowProps {
  method: StoredMethod;
  label: Label;
  onEdit: () => void;
  onDelete: () => void;
  onOptions: () => void;
}

/** A swipe to the left deletes it. */
export function SwipeableMethodRow({ method, label, onEdit, onDelete }: MethodRowProps) {
  const styles = useStyles();
  const { expired, abouttoexpire } = method.paymentMethodInfo?.ccInfo ?? {};
  return (
    <SwipeableWrapper
      rowName={method.methodName}
      rightLabel={label("deleteLabel")}
      onSwipeLeftAction={onDelete}
      swipeableContainerCustomStyles={styles.round}
    >
      <PaymentMethodCardTemplate
        icon={<ManagePaymentMethodIconMapper icon={method.methodIcon} />}
        title={method.methodName}
        titleTestID={ids.methodName}
        rightAction={
          <Pressable
            testID={ids.selectPaymentMethod}
            accessibilityRole="button"
            accessibilityLabel={`${label("editLabel")} ${method.methodName}`}
            onPress={onEdit}
            style={styles.target}
          >
            <Text styleName="bodyBaseMedium" text={label("editLabel")} customStyle={styles.link} />
          </Pressable>
        }
      >
        <Details method={method}>
          {(expired || abouttoexpire) && (
            <Badge
              variation="status"
              type={expired ? "badgePrimaryUrgent" : "badgeSecondaryUrgent"}
              text={label(expired ? "editPaymentMethodExpiredLabel" : "editPaymentMethodExpiresSoonLabel")}
              upperCase={false}
            />
          )}
        </Details>
      </PaymentMethodCardTemplate>
    </SwipeableWrapper>
  );
}

/** Its three dots open the options. */
export function ClassicMethodRow({ method, label, onEdit, onOptions }: MethodRowProps) {
  const styles = useStyles();
  const opensEdit = useFeatureFlagEnabled("SVC_SHOW_EDIT_PAYMENT_METHOD");
  const { expires, expired } = method.paymentMethodInfo?.ccInfo ?? {};
  const expiry = expires && label("expiresLabel") + expires;
  // What the row shows, and in words what it only shows in red.
  const spoken = [
    method.methodName,
    accountTypeOf(method),
    method.methodSubLabel,
    expiry,
    expired && label("editPaymentMethodExpiredLabel"),
  ];
  return (
    <View>
      <PaymentMethodCardTemplate
        icon={<ManagePaymentMethodIconMapper icon={method.methodIcon} />}
        title={method.methodName}
        titleTestID={ids.methodName}
        buttonTestID={ids.selectPaymentMethod}
        accessibilityLabel={spoken.filter(Boolean).join(" ")}
        onPress={opensEdit ? onEdit : undefined}
        containerStyle={styles.besideDots}
      >
        <Details method={method}>
          {!!expiry && (
            <Text
              testID={ids.methodExpiration}
              styleName={expired ? "bodySmMedium" : "bodySmRegular"}
              text={expiry}
              customStyle={expired ? styles.urgent : styles.subtle}
            />
          )}
        </Details>
      </PaymentMethodCardTemplate>
      <Pressable
        testID={ids.threeDots}
        accessibilityRole="button"
        accessibilityLabel={`${label("optionsLabel")}: ${method.methodName}`}
        onPress={onOptions}
        style={[styles.target, styles.dots]}
      >
        <BillAndPaymentImages icon={ServiceIcons.MORE} />
      </Pressable>
    </View>
  );
}

const accountTypeOf = ({ methodType, typeAdbReport }: StoredMethod) =>
  methodType === PaymentMethodType.BANKACCOUNT ? typeAdbReport : undefined;

function Details({ method, children }: { method: StoredMethod; children: ReactNode }) {
  const styles = useStyles();
  const subtle = { styleName: "bodySmRegular", customStyle: styles.subtle } as const;
  const accountType = accountTypeOf(method);
  return (
    <View style={styles.details}>
      {accountType && <Text testID={ids.methodType} text={accountType} {...subtle} />}
      <Text testID={ids.methodSubtitle} text={method.methodSubLabel} {...subtle} />
      {children}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  round: { borderRadius: BorderRadius._16 },
  details: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: Space.xs,
    rowGap: Space._2Xs,
  },
  target: { minWidth: 44, minHeight: 44, alignItems: "center", justifyContent: "center" },
  dots: { position: "absolute", top: 0, bottom: 0, right: Space.xs },
  besideDots: { paddingRight: Space._3Xl },
  link: { color: colors.textLink },
  subtle: { flexShrink: 1, color: colors.textBodySubtle },
  urgent: { color: colors.textUrgent },
}));
