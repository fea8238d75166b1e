import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { openAddPaymentMethod } from "@quarvel/features/payments/add-flow";
import { FlowID } from "@quarvel/features/payments/model";
import { isDravielBan } from "@quarvel/features/payments/service";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { reportStoredMethodsPage } from "../analytics";
import { reloadStoredMethods } from "../storedMethods";
import { paymentsTestIds } from "../testIds";
import { text } from "../texts";
import { StoredMethods } from "./StoredMethods";

/** The classic page of an account's stored methods. */
export default function ManagePaymentMethods({ route }: ScreenProps<"managePaymentMethods">) {
  const styles = useStyles();
  const accountNumber = route.params?.accountNumber ?? "";
  const [isOpeningAdd, setIsOpeningAdd] = useState(false);
  useReportPageOnFocus(reportStoredMethodsPage);

  const add = () =>
    openAddPaymentMethod(
      {
        flowID: FlowID.MANAGE_PAYMENT_METHODS,
        accountNumber,
        isDravielBan: isDravielBan(accountNumber),
        onSuccess: () => reloadStoredMethods(accountNumber),
      },
      setIsOpeningAdd,
    );

  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <TextWithStyle
          accessibilityRole="header"
          styleName="headingXlBold"
          text={text("storedMethods.pageTitle")}
        />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <StoredMethods accountNumber={accountNumber} />
        <Button
          testID={paymentsTestIds.addPaymentMethod}
          variant="tertiary"
          label={text("storedMethods.addPaymentMethodLink")}
          showSpinner={isOpeningAdd}
          onPress={add}
        >
          <TextWithStyle
            testID={paymentsTestIds.addPaymentMethodLink}
            styleName="bodyMedium"
            text={text("storedMethods.addPaymentMethodLink")}
            customStyle={styles.link}
          />
        </Button>
      </ScrollView>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.BACKGROUND },
  top: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.M, backgroundColor: colors.FLOATING_CARD },
  content: { padding: Spacing.L },
  link: { color: colors.BLUE },
}));
