/*
 * Chooses what a field shows at its end from the state of the check. A running check comes first,
 * then a refusal, and either one replaces the buttons. Otherwise the row holds a clear button
 * while there is text and a help button while the field has focus.
 */
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ValidationState } from "@quarvel/ui/library/inputs/form";
import { View } from "react-native";
import { text } from "../texts";

export interface FieldIconTestIds {
  clearIcon: string;
  toolTipIcon: string;
}

/**
 * Replaced as a whole by a caller's `testIds`, not merged, which is why the interface requires
 * both names.
 */
const ownTestIds: FieldIconTestIds = { clearIcon: "clear-icon", toolTipIcon: "tooltip-icon" };

interface TextFieldTrailingIconProps {
  testIds?: FieldIconTestIds;
  isValidating?: boolean;
  validationState?: string;
  /**
   * Alone decides whether the help button shows. `DeviceIdField` passes true only if it also has
   * something to open.
   */
  isFocused?: boolean;
  onPressToolTip?: () => void;
  onPressClear?: () => void;
  value?: string;
}

/** What stands at the end of an identifier's field: how far its check is, else what can be done. */
export function TextFieldTrailingIcon({
  testIds = ownTestIds,
  isValidating,
  validationState,
  isFocused,
  onPressToolTip,
  onPressClear,
  value,
}: TextFieldTrailingIconProps) {
  // Stands before the refusal, so a spinner wins if both are given.
  if (isValidating) return <LoadingIndicator variation="spinner" size={IconSize._MD} />;
  if (validationState === ValidationState.INVALID)
    return <MyQuarvelIcons.ExclamationCircle size={IconSize._MD} colorKey="textUrgent" />;
  return (
    <View style={{ flexDirection: "row" }}>
      {!!value && (
        <Button
          type="icon"
          size="small"
          variant="frameless"
          testID={testIds.clearIcon}
          accessibilityLabel={text("buyingDeviceId.clear")}
          icon={MyQuarvelIcons.Close}
          onPress={onPressClear}
        />
      )}
      {isFocused && (
        <Button
          type="icon"
          size="small"
          variant="frameless"
          testID={testIds.toolTipIcon}
          accessibilityLabel={text("buyingDeviceId.help")}
          icon={MyQuarvelIcons.InformationCircle}
          onPress={onPressToolTip}
        />
      )}
    </View>
  );
}
