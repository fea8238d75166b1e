/*
 * Draws the protection details as two nested action sheets built on one shell, which gives both
 * the same header, title and way to close. Each sheet is shown and hidden through `SheetManager`
 * by its id, so no open or closed state is held here. Opening the outer one reports a page load,
 * and its link shows the inner one, which holds the deductible's HTML. The phone's price is merely
 * passed through, to the tooltips that put it into their text.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { Button } from "@quarvel/ui/design-system/button";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { HeaderLegalInModal } from "@quarvel/ui/library/legal";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { type ReactNode, useCallback } from "react";
import { View } from "react-native";
import { text } from "../texts";
import { InsuranceTooltip } from "./InsuranceTooltip";
import {
  InsurancesActionSheetIds,
  insuranceDetailsTestIds as ids,
  type ProtectionCardAnalytics,
  type ProtectionCardData,
} from "./protection";

const { INSURANCE_CONTENT_MODAL, DEDUCTIBLE_SCREEN } = InsurancesActionSheetIds;

interface DetailsProps extends Pick<ProtectionCardData, "details" | "fullRetailPrice"> {
  analytics?: ProtectionCardAnalytics;
}

/** What protection covers. A second sheet tells what each claim costs. */
export function InsuranceDetailsScreen({ details = {}, fullRetailPrice, analytics }: DetailsProps) {
  const styles = useStyles();
  const pageLoad = analytics?.detailsPageLoad;
  // Tied to the sheet's opening, not to drawing: details that are drawn but not opened send no
  // page load. Without `detailsPageLoad` the callback does nothing.
  const report = useCallback(() => {
    if (pageLoad) AnalyticsManager.sendRNPageLoad(pageLoad, false);
  }, [pageLoad]);
  // The link is drawn just for a non-empty `deductible`, so it doesn't lead to a sheet without
  // text. Because of `||`, an empty `continueLabel` falls back to the "Close" text as a missing
  // one does.
  return (
    <DetailsSheet id={INSURANCE_CONTENT_MODAL} title={details.title} onOpen={report}>
      <TextWithStyle
        testID={ids.description}
        styleName="bodyRegular"
        text={details.subtitle}
        customStyle={styles.text}
      />
      {details.tooltips?.map((tooltip, index) => (
        <InsuranceTooltip key={index} {...tooltip} fullRetailPrice={fullRetailPrice} />
      ))}
      {!!details.deductible && (
        <Touchable role="button" onPress={() => void SheetManager.show(DEDUCTIBLE_SCREEN)}>
          <TextWithStyle styleName="bodyMedium" text={details.deductibleLabel} customStyle={styles.link} />
        </Touchable>
      )}
      <Button
        testID={ids.continueButton}
        label={details.continueLabel || text("buyingAddOns.close")}
        onPress={() => void SheetManager.hide(INSURANCE_CONTENT_MODAL)}
      />
      {/* Inside the first: an iPhone shows no sheet beside an open one. */}
      <DetailsSheet id={DEDUCTIBLE_SCREEN} title={details.deductibleTitle}>
        <HtmlRenderContent htmlText={details.deductible} />
      </DetailsSheet>
    </DetailsSheet>
  );
}

interface DetailsSheetProps {
  id: string;
  title?: string;
  onOpen?: () => void;
  children: ReactNode;
}

function DetailsSheet({ id, title, onOpen, children }: DetailsSheetProps) {
  const styles = useStyles();
  // Hides by this sheet's own id, so the deductible's header and the back button there ask to
  // close that sheet and not the one around it.
  const close = () => void SheetManager.hide(id);
  return (
    <QuarvelActionSheet id={id} accessibilityLabel={title} gestureEnabled onOpen={onOpen}>
      <HeaderLegalInModal hideNotch onDismiss={close} handleBackButton={close}>
        <View style={styles.sheet}>
          <TextWithStyle
            accessibilityRole="header"
            testID={ids.title}
            styleName="headingXlBold"
            text={title}
            customStyle={styles.title}
          />
          {children}
        </View>
      </HeaderLegalInModal>
    </QuarvelActionSheet>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  sheet: { gap: Spacing.M, paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
  title: { color: colors.HIGH_EMPHASIS },
  text: { color: colors.MEDIUM_EMPHASIS },
  link: { color: colors.BLUE },
}));
