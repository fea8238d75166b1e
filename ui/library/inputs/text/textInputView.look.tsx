/*
 * Lays out the text field in its main states on one card: empty, focused with a hint and a
 * tooltip, masked, with an error, with a check mark, loading, and cut to one line. The states come
 * from fixed props, so the sheet needs no typing or clicks to show them.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { TextInputView } from "./TextInputView";

/**
 * The focused samples only look focused, since isFocus replaces the field's own focus state. The
 * last sample has no title and a long address, so the text has to be cut at its tail.
 */
export default function TextInputViewSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      <TextInputView fieldTitle="Phone number" />
      <TextInputView
        isFocus
        fieldTitle="Phone number"
        placeHolder="555.123.4567"
        bottomLabel="We will send a code to it."
        toolTip={{ onToolTipPress: () => {} }}
      />
      <TextInputView
        isFocus
        useClearIcon
        fieldTitle="Phone number"
        inputValue="555123"
        maskOptions={{ mask: "999.999.9999" }}
      />
      <TextInputView
        useErrorIcon
        fieldTitle="Phone number"
        inputValue="555.123"
        error="Enter all ten digits"
      />
      <TextInputView useOKIcon ignoreFocusForIcons fieldTitle="IMEI" inputValue="35 123456 789012 3" />
      <TextInputView isLoading fieldTitle="IMEI" inputValue="35 123456 789012 3" />
      <TextInputView
        useDarkClearIcon
        ignoreFocusForIcons
        showFieldTitle={false}
        inputValue="2100 Harbor View Drive, Apartment 4, San Jose, California"
        ellipsizeMode={{ mode: "tail" }}
      />
    </View>
  );
}
