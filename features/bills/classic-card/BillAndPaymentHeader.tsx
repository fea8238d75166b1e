/*
 * Shows the service's name and account number at the top of the card, with an optional tooltip at
 * the right. When switching is possible, the name becomes a button that opens the service
 * switcher's sheet. The sheet is addressed by its id alone, so the switcher has to be mounted
 * elsewhere for the press to show anything.
 */
import type { BillService } from "@quarvel/features/bills/model";
import { type BillLabels, fill } from "@quarvel/features/bills/wording";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { CardTooltip } from "./CardTooltip";
import { SERVICE_SWITCHER_SHEET } from "./ServiceSwitcher";
import { billAndPaymentTestIds as ids } from "./testIds";

interface HeaderProps {
  service: BillService;
  labels: BillLabels;
  /**
   * Off unless the caller asks for it; the name is then plain text.
   */
  canSwitch?: boolean;
  /** Explains the switcher. */
  tooltip?: string;
}

export function BillAndPaymentHeader({ service, labels, canSwitch = false, tooltip }: HeaderProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS, BLUE } = useColors();
  // Built once and used in both branches, so the name looks the same with and without the
  // switcher.
  const name = (
    <TextWithStyle
      testID={ids.headerLabelTestId}
      text={service.serviceName}
      styleName="headingLgBold"
      customStyle={[styles.shrinking, { color: HIGH_EMPHASIS }]}
    />
  );
  // A combined bill's own tooltip takes precedence over the switcher's. For the latter the first
  // word is the keyword: "Services can be switched here" shows "Services" in bold. A missing
  // tooltip text leaves no icon, since CardTooltip then draws nothing.
  return (
    <View style={styles.header}>
      <View style={styles.shrinking}>
        {canSwitch ? (
          <Touchable
            testID={ids.billChevronTestId}
            accessibilityLabel={`${service.serviceName}, ${labels.ruduServicesPopupChevron}`}
            accessibilityHint={labels.ruduPressToOpenServicesMenu}
            hitSlop={Spacing.XS}
            onPress={() => void SheetManager.show(SERVICE_SWITCHER_SHEET)}
            style={styles.switcher}
          >
            {name}
            <MyQuarvelIcons.ChevronDown size={20} color={BLUE} />
          </Touchable>
        ) : (
          name
        )}
        <TextWithStyle
          text={fill(labels.accountLabel, { X: service.accountNumber })}
          styleName="bodyXsRegular"
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
      </View>
      {service.innerServices ? (
        <CardTooltip text={labels.unifiedBillTooltip} labels={labels} />
      ) : (
        canSwitch && <CardTooltip text={tooltip} keyword={tooltip?.split(" ")[0]} labels={labels} />
      )}
    </View>
  );
}

/**
 * The name and its column may shrink, which leaves room for the tooltip icon beside a long name.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between", gap: Spacing.S },
  switcher: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: Spacing.XS },
  shrinking: { flexShrink: 1 },
});
