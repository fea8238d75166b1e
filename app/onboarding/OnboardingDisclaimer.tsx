/*
 * Draws the sentence about the licence agreement and the privacy policy, with both names as links
 * inside the running text. Its parts come from the translations, and each link has its own press
 * handler. The wrapper places the sentence on a page and reports its layout.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import { disclaimerText, openPrivacyPolicy } from "@quarvel/features/trial/disclaimer";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from "react-native";
import { onboardingTestIds } from "./onboardingTestIds";

/** What the customer agrees to by going on, with the way to read it. */
export function OnboardingDisclaimer({ isVisible }: { isVisible?: boolean }) {
  // The colour hook has to run before the early return, since React needs the same hooks in each
  // render.
  const color = useColors("colorFuncBlue600");
  if (!isVisible) return null;
  // The first link's text loses its leading spaces, which would be underlined too. If the
  // translation between the links is empty, one space keeps them apart.
  const link = { color, textDecorationLine: "underline" } as const;
  return (
    <Text styleName="bodyXxsRegular">
      {disclaimerText("eulaDisclaimer.disclaimerText")}
      <Text
        styleName="bodyXxsMedium"
        accessibilityRole="link"
        accessibilityHint={disclaimerText("eulaDisclaimer.eulaLinkHint")}
        text={disclaimerText("eulaDisclaimer.eulaLinkText").trimStart()}
        customStyle={link}
        onPress={openLicence}
      />
      {disclaimerText("eulaDisclaimer.textBetweenLinks") || " "}
      <Text
        styleName="bodyXxsMedium"
        accessibilityRole="link"
        accessibilityHint={disclaimerText("eulaDisclaimer.privacyLinkHint")}
        text={disclaimerText("eulaDisclaimer.privacyLinkText")}
        customStyle={link}
        onPress={openPrivacyPolicy}
      />
    </Text>
  );
}

/**
 * The click is reported before the agreement opens over the current screen, so the customer can
 * come back to the same panel.
 */
function openLicence() {
  AnalyticsManager.sendRNLinkClick({
    linkDestinationUrl: "licenseAgreement",
    linkName: "license agreement",
    linkPosition: LinkPosition.BODY,
  });
  rootNavigation.navigate(NavigationTabs.MYQUARVEL_EULA_RN_WEB_VIEW, {
    nativeFlowId: NATIVE_FLOW_ID.licenseAgreement,
    shouldHideTabBar: true,
  });
}

interface OnboardingDisclaimerWrapperProps {
  onLayout?: (event: LayoutChangeEvent) => void;
  containerStyle?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  isVisible?: boolean;
  containerTestID?: string;
  innerTestID?: string;
}

/**
 * Visible unless told otherwise, whereas the bare disclaimer stays hidden when `isVisible` is left
 * out; hence it is set explicitly below.
 */
export function OnboardingDisclaimerWrapper({
  onLayout,
  containerStyle,
  innerStyle,
  isVisible = true,
  containerTestID = onboardingTestIds.onboardingDisclaimerWrapper,
  innerTestID = onboardingTestIds.onboardingDisclaimerWrapperInner,
}: OnboardingDisclaimerWrapperProps) {
  if (!isVisible) return null;
  // The outer view lets touches through to what lies beneath, and the inner one takes them so that
  // the links work. When hidden, neither is mounted and `onLayout` reports no height.
  return (
    <View style={containerStyle} pointerEvents="box-none" onLayout={onLayout} testID={containerTestID}>
      <View style={innerStyle} pointerEvents="auto" testID={innerTestID}>
        <OnboardingDisclaimer isVisible />
      </View>
    </View>
  );
}
