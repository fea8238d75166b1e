/*
 * Lists a customer's services in an action sheet and lets one of them be picked. The component
 * keeps no state: the caller holds the current service, and the sheet is shown and hidden through
 * its exported id and the sheet manager. A press on a row hides the sheet and hands the service to
 * the caller's callback; the new choice shows its check mark once the caller passes it back.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import type { BillService } from "@quarvel/features/bills/model";
import { type BillLabels, fill, serviceAddressOf } from "@quarvel/features/bills/wording";
import { BillAndPaymentImages } from "@quarvel/features/payments/parts";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { actionSheetTestIds as ids } from "./testIds";

/**
 * The sheet is rendered and hidden under this one id, so code that shows it has to use the same
 * string.
 */
export const SERVICE_SWITCHER_SHEET = "billServiceSwitcherActionSheet";

interface SwitcherProps {
  /**
   * Account numbers serve as the React keys of the rows, so each may occur only once in the list.
   */
  services: BillService[];
  /**
   * Compared by reference with the entries of `services`. It has to be one of those very objects:
   * an equal copy would leave the list without a check mark.
   */
  currentService: BillService;
  changeService: (service: BillService) => void;
  labels: BillLabels;
}

export function ServiceSwitcher({ services, currentService, changeService, labels }: SwitcherProps) {
  const styles = useStyles();
  // `void` drops the promise of the hiding, so the service changes without waiting for the sheet
  // to close. A press on the service that is already current takes the same path and calls
  // `changeService` again.
  const choose = (service: BillService) => {
    void SheetManager.hide(SERVICE_SWITCHER_SHEET);
    changeService(service);
  };
  return (
    <QuarvelActionSheet
      id={SERVICE_SWITCHER_SHEET}
      gestureEnabled
      accessibilityLabel={labels.servicesSheetTitle}
    >
      <View style={styles.sheet}>
        <TextWithStyle
          text={labels.servicesSheetTitle}
          accessibilityRole="header"
          styleName="headingLgBold"
          customStyle={styles.name}
        />
        {services.map((service, index) => (
          <Touchable
            key={service.accountNumber}
            testID={ids.touchableServiceTestID}
            isChosen={service === currentService}
            onPress={() => choose(service)}
            style={styles.item}
          >
            <BillAndPaymentImages icon={service.serviceIcon} />
            <View testID={getGeneratedTestID(`actionSheetItem${index}`)} style={styles.words}>
              <TextWithStyle
                testID={ids.serviceNameTestID}
                text={service.serviceName}
                styleName="bodyMedium"
                customStyle={styles.name}
              />
              <TextWithStyle
                text={serviceAddressOf(service.accountNumber)}
                styleName="bodySmRegular"
                customStyle={styles.number}
              />
              <TextWithStyle
                testID={ids.accountNumberTestID}
                text={fill(labels.accountLabel, { X: service.accountNumber })}
                styleName="bodySmRegular"
                customStyle={styles.number}
              />
              {service.isPastDue && (
                <View style={styles.late}>
                  <View testID={ids.redDotTestID} style={styles.dot} />
                  <TextWithStyle
                    text={labels.pastDueLabel}
                    styleName="bodySmMedium"
                    customStyle={styles.urgent}
                  />
                </View>
              )}
            </View>
            {service === currentService && (
              <MyQuarvelIcons.CheckCircleFilled size={Spacing.L} colorKey="iconActive" />
            )}
          </Touchable>
        ))}
      </View>
    </QuarvelActionSheet>
  );
}

/**
 * `words` takes the width that is left over, which keeps the check mark at the end of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  sheet: { gap: Spacing.XS, padding: Spacing.L, paddingTop: Spacing.XS },
  item: { flexDirection: "row", alignItems: "center", gap: Spacing.S, paddingVertical: Spacing.XS },
  words: { flex: 1 },
  name: { color: colors.HIGH_EMPHASIS },
  number: { color: colors.MEDIUM_EMPHASIS },
  late: { flexDirection: "row", alignItems: "center", gap: Spacing["2XS"] },
  dot: { width: Spacing.XS, height: Spacing.XS, borderRadius: Spacing["2XS"], backgroundColor: colors.RED },
  urgent: { color: colors.RED },
}));
