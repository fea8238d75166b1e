/*
 * Supplies what surrounds the choice of a device during a sale: a countdown banner, a button that
 * opens the native flow for a new line, and a hook that gathers what this flow is told of the
 * sale. The hook's result has the shape of the button's `saleEventConfig`, which a press spreads
 * into the page's parameters. The hook and the button each obey a feature flag of their own and
 * yield nothing while it is off.
 */
import { AnalyticsManager, type Impression, type LinkClick } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { NativeUrl } from "@quarvel/core/types";
import { isRecord } from "@quarvel/core/utils/pure";
import { selectChooseCurrentDeviceParams } from "@quarvel/features/upgrade/state";
import { loginModule } from "@quarvel/frame/login/module";
import { UserAccountStatus, UserAccountType } from "@quarvel/frame/login/types";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Gradient } from "@quarvel/platform/gradient";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { CountdownTimer, type CountdownTimerProps } from "@quarvel/ui/library/countdown";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { chooseCurrentDeviceIds } from "./testIds";

/**
 * Everything is optional because an empty object is the usual value outside a sale.
 */
interface SaleEventConfig {
  isWirelessAccount?: boolean;
  aalSaleEventConfig?: Record<string, unknown>;
  isSaleEventCard?: boolean;
}

/** What a new line is told of the sale whose card led here; nothing without one. */
export function useAALSaleEventConfig(isSaleEventCard: boolean | undefined): SaleEventConfig {
  // Both hooks run before the early return, as React needs the same hooks in the same order on
  // each render.
  const isOn = useFeatureFlagEnabled("SVC_AAL_SALE_EVENT");
  const config = useAppSelector(selectChooseCurrentDeviceParams)?.aalSaleEventConfig;
  // An empty object rather than undefined, so that a caller can spread it and add no parameters.
  if (!isOn || !isSaleEventCard) return {};
  // The account is looked up with a plain call during render, so a change of accounts shows only
  // when something else renders this again. A config that `isRecord` rejects becomes an empty
  // object.
  return {
    isWirelessAccount: !!loginModule.findAccountByAccountTypeAndStatus(
      UserAccountType.WIRELESS,
      UserAccountStatus.ACTIVE,
    ),
    aalSaleEventConfig: isRecord(config) ? config : {},
    isSaleEventCard,
  };
}

export interface CountdownBannerCardProps {
  text?: string;
  countdownConfig?: Pick<CountdownTimerProps, "showSeconds" | "showAfterEvent" | "eventDate">;
  analytics?: { countdownImpression?: Impression };
}

export function CountdownBannerCard({ text, countdownConfig, analytics }: CountdownBannerCardProps) {
  const styles = useStyles();
  const { UTILITY_BLUE, FLOATING_CARD } = useColors();
  const impression = analytics?.countdownImpression;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each showing
  useEffect(() => {
    // Runs on mount only: an impression that arrives or changes in a later render is not sent, so
    // it has to be there from the first one.
    if (impression) AnalyticsManager.sendRNImpression(impression);
  }, []);
  return (
    <Gradient colors={[UTILITY_BLUE, FLOATING_CARD]} style={styles.banner}>
      <TextWithStyle styleName="headingMdBold" text={text} customStyle={styles.title} />
      <CountdownTimer {...countdownConfig} isSalesEvent />
    </Gradient>
  );
}

interface AddNewLineButtonProps {
  text?: string;
  analytics?: { aalButtonLinkClick?: LinkClick };
  saleEventConfig?: SaleEventConfig;
  style?: StyleProp<ViewStyle>;
}

/** For customers who would rather have a second phone. */
export function AddNewLineButton({ text, analytics, saleEventConfig = {}, style }: AddNewLineButtonProps) {
  const isOn = useFeatureFlagEnabled("SVC_ICONIC_DEVICE_SELECTION_AAL");
  // There is no default label, so a missing or empty text hides the button even while the flag is
  // on.
  if (!text || !isOn) return null;
  // Reports the click before the page changes. Navigation doesn't depend on the report: without
  // analytics the page opens all the same, and without a sale it gets empty parameters.
  function onPress() {
    if (analytics?.aalButtonLinkClick) AnalyticsManager.sendRNLinkClick(analytics.aalButtonLinkClick);
    urlNavigationHandler.handleNavigate({
      type: LinkType.NATIVE,
      url: NativeUrl.AAL,
      pageParams: { ...saleEventConfig },
    });
  }
  return (
    <View style={style}>
      <ButtonWithStyle
        testID={chooseCurrentDeviceIds.addNewLineButton}
        variant="btnDefSecondary"
        text={text}
        onPress={onPress}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  banner: { alignItems: "center", gap: Spacing.S, padding: Spacing.M, borderRadius: BorderRadius.M },
  title: { textAlign: "center", color: colors.HIGH_EMPHASIS },
}));
