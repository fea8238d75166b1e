/*
 * Puts a heading over a SegmentedControl and hands the choice on to it. It exports the same name
 * as SettingsSection.tsx, so the import path decides which one a card gets.
 */
import { mobileSecurityTestIds } from "@quarvel/features/security/pieces";
import { type Segment, SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface SettingsSectionProps {
  label?: string;
  /**
   * Ready-made segments, not the options of a setting; the caller has already turned action into
   * id.
   */
  settingsData: Segment[];
  selectedId?: string;
  /**
   * The result is typed unknown, so a handler that returns a promise fits as well; isAsyncAction
   * tells the control that it is such a handler.
   */
  onSettingsChange: (segment: Segment) => unknown;
  isAsyncAction?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
  id?: string;
}

/** One kind of calls on the full-screen page. */
export function SettingsSection({
  label,
  settingsData,
  selectedId,
  onSettingsChange,
  isAsyncAction,
  customContainerStyle,
}: SettingsSectionProps) {
  const color = useColors("textHeading");
  return (
    <View testID={mobileSecurityTestIds.CallProtectionSettings} style={customContainerStyle}>
      <Text styleName="headingXsMedium" text={label} customStyle={{ color, marginBottom: Space.md }} />
      <SegmentedControl
        accessibilityLabel={label}
        segments={settingsData}
        startSegmentById={selectedId}
        onChange={onSettingsChange}
        isAsyncAction={isAsyncAction}
        shouldFitContentWidth
      />
    </View>
  );
}
