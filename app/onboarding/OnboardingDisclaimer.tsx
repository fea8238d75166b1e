import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { open } from "@quarvel/platform/links";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from "react-native";
import { onboardingTestIds } from "./onboardingTestIds";
import { translate } from "./texts";

/** What the customer agrees to by going on, with the way to read it. */
export function OnboardingDisclaimer({ isVisible }: { isVisible?: boolean }) {
  const color = useColors("colorFuncBlue600");
  if (!isVisible) return null;
  const link = { color, textDecorationLine: "underline" } as const;
  return (
    <Text styleName="bodyXxsRegular">
      {translate("eulaDisclaimer.disclaimerText")}
      <Text
        styleName="bodyXxsMedium"
        accessibilityRole="link"
        accessibilityHint={translate("eulaDisclaimer.eulaLinkHint")}
        text={translate("eulaDisclaimer.eulaLinkText").trimStart()}
        customStyle={link}
        onPress={openLicence}
      />
      {translate("eulaDisclaimer.textBetweenLinks") || " "}
      <Text
        styleName="bodyXxsMedium"
        accessibilityRole="link"
        accessibilityHint={translate("eulaDisclaimer.privacyLinkHint")}
        text={translate("eulaDisclaimer.privacyLinkText")}
        customStyle={link}
        onPress={() => openPrivacyPolicy(translate("eulaDisclaimer.privacyLinkHref"))}
      />
    </Text>
  );
}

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

function openPrivacyPolicy(address: string) {
  if (!address) return;
  AnalyticsManager.sendRNLinkClick({
    linkDestinationUrl: address,
    linkName: "privacy policy",
    linkPosition: LinkPosition.BODY,
  });
  open(address).catch(() => {});
}

interface OnboardingDisclaimerWrapperProps {
  onLayout?: (event: LayoutChangeEvent) => void;
  containerStyle?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  isVisible?: boolean;
  containerTestID?: string;
  innerTestID?: string;
}

export function OnboardingDisclaimerWrapper({
  onLayout,
  containerStyle,
  innerStyle,
  isVisible = true,
  containerTestID = onboardingTestIds.onboardingDisclaimerWrapper,
  innerTestID = onboardingTestIds.onboardingDisclaimerWrapperInner,
}: OnboardingDisclaimerWrapperProps) {
  if (!isVisible) return null;
  return (
    <View style={containerStyle} pointerEvents="box-none" onLayout={onLayout} testID={containerTestID}>
      <View style={innerStyle} pointerEvents="auto" testID={innerTestID}>
        <OnboardingDisclaimer isVisible />
      </View>
    </View>
  );
}
