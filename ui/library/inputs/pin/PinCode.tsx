import { IS_ANDROID } from "@quarvel/core/utils/pure";
import { useSpokenError } from "@quarvel/ui/design-system/text-field";
import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { type Cell, CodeField } from "./CodeField";
import { DefaultCell, type DefaultCellProps } from "./DefaultCell";
import { translate } from "./texts";

export type PinCodeProps = Pick<TextInputProps, "keyboardType" | "accessibilityLabel"> & {
  /** How long the code is. */
  cellCount: number;
  pinCode?: string;
  onPinCodeChangedCallback?: (pinCode: string) => void;
  /** Shows the input's caret, from which phones offer to paste. */
  allowPaste?: boolean;
  isEnabled?: boolean;
  cellRenderer?: (cell: DefaultCellProps) => ReactNode;
  /** Under the cells; an error unless it has another style. */
  supplementaryText?: string;
  supplementaryTextStyleName?: TextWithStyleProps["styleName"];
  customSupplementaryTextStyle?: StyleProp<TextStyle>;
  customContainerStyle?: StyleProp<ViewStyle>;
  customPinCodeStyle?: StyleProp<ViewStyle>;
  pinCodeTestID?: string;
};

/** Takes a one-time code; the system offers the one that came by text message. */
export function PinCode({
  cellCount,
  pinCode,
  onPinCodeChangedCallback,
  allowPaste = false,
  isEnabled = true,
  cellRenderer = DefaultCell,
  supplementaryText,
  supplementaryTextStyleName = "bodyXsRegular",
  customSupplementaryTextStyle,
  customContainerStyle,
  customPinCodeStyle,
  pinCodeTestID = "pinCodeTestID",
  accessibilityLabel = translate("pinCode.code", { count: cellCount }),
  keyboardType,
}: PinCodeProps) {
  const { RED } = useColors();
  useSpokenError(accessibilityLabel, supplementaryText);
  return (
    <View
      testID="pinCodeContainerTestID"
      style={[customContainerStyle, { pointerEvents: isEnabled ? "auto" : "none" }]}
    >
      <CodeField
        testID={pinCodeTestID}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={supplementaryText}
        cellCount={cellCount}
        renderCell={(cell) => <RenderedCell {...cell} render={cellRenderer} />}
        rootStyle={customPinCodeStyle}
        caretHidden={!allowPaste}
        editable={isEnabled}
        keyboardType={keyboardType}
        textContentType="oneTimeCode"
        autoComplete={IS_ANDROID ? "sms-otp" : "one-time-code"}
        value={pinCode}
        onChangeText={onPinCodeChangedCallback}
      />
      <View accessibilityLiveRegion="polite">
        <TextWithStyle
          text={supplementaryText}
          styleName={supplementaryTextStyleName}
          customStyle={customSupplementaryTextStyle ?? [styles.supplementary, { color: RED }]}
        />
      </View>
    </View>
  );
}

/** A component of its own, so that the renderer may use hooks however many cells there are. */
const RenderedCell = ({ render, ...cell }: Cell & { render: (cell: Cell) => ReactNode }) => render(cell);

const styles = StyleSheet.create({ supplementary: { marginTop: Spacing.XS } });
