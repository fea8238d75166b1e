/*
 * Turns the alert that comes with a bill into an inline message whose look follows the alert's
 * icon.
 */
import { type AlertStatus, MessageIcons } from "@quarvel/features/payments/model";
import { InlineMessage, type InlineMessagePreset } from "@quarvel/ui/design-system/message";
import { type StyleProp, View, type ViewStyle } from "react-native";

/**
 * Typed as a full record, so a new icon without a preset fails to compile.
 */
const PRESETS: Record<MessageIcons, InlineMessagePreset> = {
  [MessageIcons.NOTICE]: "informative",
  [MessageIcons.WARNING]: "warning",
  [MessageIcons.ERROR]: "urgent",
};

interface AlertStatusProps {
  billAndPaymentStatus?: { alertStatus?: AlertStatus };
  customStyles?: { container?: StyleProp<ViewStyle> };
}

/** What is amiss with a bill; nothing while all is well. */
export function CommonBillAndPaymentAlertStatus({ billAndPaymentStatus, customStyles }: AlertStatusProps) {
  // An alert with text but no icon is shown as a warning.
  const { icon = MessageIcons.WARNING, primaryText, secondaryText } = billAndPaymentStatus?.alertStatus ?? {};
  // One text is enough to show the message; an empty string counts as none.
  if (!primaryText && !secondaryText) return null;
  return (
    <View style={customStyles?.container}>
      <InlineMessage showBackplate preset={PRESETS[icon]} header={primaryText} message={secondaryText} />
    </View>
  );
}
