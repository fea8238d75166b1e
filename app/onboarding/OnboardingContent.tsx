/*
 * Puts a panel's title, toggles and button below one another and connects them to the permission
 * handler. That hook receives the panel and both callbacks, and gives back the state of toggle and
 * button along with their handlers. The wrapper adds an outer view, through which the page
 * measures the height of it all.
 */
import { PanelIdName } from "@quarvel/core/types";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from "react-native";
import type { OnboardingPanel } from "../setup/onboardingData";
import { OnboardingCTA } from "./OnboardingCTA";
import { OnboardingTitle } from "./OnboardingTitle";
import { OnboardingToggle } from "./OnboardingToggle";
import { onboardingTestIds } from "./onboardingTestIds";
import { usePermissionHandler } from "./usePermissionHandler";

interface OnboardingContentProps {
  panel: OnboardingPanel;
  onTakeATour: () => void;
  onNext?: () => void;
}

/**
 * Just on these panels does the toggle show the handler's state, as a list of one value for the
 * first toggle. On others `values` is undefined.
 */
const NOTIFICATION_PANELS: PanelIdName[] = [
  PanelIdName.ONBOARDING_PUSH_ENABLED_PANEL,
  PanelIdName.ONBOARDING_PUSH_DISABLED_PANEL,
];

export function OnboardingContent({ panel, onTakeATour, onNext }: OnboardingContentProps) {
  const { handleCtaPress, isButtonVisible, handleToggleChange, isToggleEnabled } = usePermissionHandler(
    panel,
    onTakeATour,
    onNext,
  );
  return (
    <View style={{ paddingHorizontal: Space.lg }}>
      <OnboardingTitle panel={panel} />
      <OnboardingToggle
        toggles={Array.isArray(panel.toggles) ? panel.toggles : []}
        values={NOTIFICATION_PANELS.includes(panel.panelId) ? [isToggleEnabled] : undefined}
        onToggleChange={(_index, isOn) => handleToggleChange(isOn)}
        testIDPrefix={onboardingTestIds.toggleDefaultPrefix}
      />
      <OnboardingCTA
        title={panel.cta?.title}
        isVisible={isButtonVisible}
        onPress={() => handleCtaPress(panel)}
        testID="onboarding-cta-button"
      />
    </View>
  );
}

interface OnboardingContentWrapperProps extends OnboardingContentProps {
  onLayout: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Takes out what belongs to the outer view and passes the rest on, so a new content prop needs no
 * change here.
 */
export function OnboardingContentWrapper({
  onLayout,
  style,
  testID = onboardingTestIds.onboardingContentWrapper,
  ...content
}: OnboardingContentWrapperProps) {
  return (
    <View testID={testID} onLayout={onLayout} style={style}>
      <OnboardingContent {...content} />
    </View>
  );
}
