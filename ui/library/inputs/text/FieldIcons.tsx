import { ButtonSpinner } from "@quarvel/ui/design-system/button";
import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { CloseIconSvg, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { ExclamationIconSvg, exclamationClearIcon } from "@quarvel/ui/library/info-banner";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { RoundOkGreenIconSvg } from "./RoundOkGreenIconSvg";
import { translate } from "./texts";

export type FieldIconsProps = {
  isLoading?: boolean;
  useOKIcon?: boolean;
  /** Beside the error's words as well as here. */
  useErrorIcon?: boolean;
  useExclamationIcon?: boolean;
  /** The mark in a ring instead of a disc. */
  useModifiedExclamationIcon?: boolean;
  useClearIcon?: boolean;
  /** The cross on a disc. */
  useDarkClearIcon?: boolean;
  /** Shows or hides the clear button; without it the button shows once something is typed. */
  clearIconState?: unknown;
  deleteText?: () => void;
  /** Shows the marks also while nobody is typing. */
  ignoreFocusForIcons?: boolean;
  iconContainerStyle?: StyleProp<ViewStyle>;
  customIconStyle?: StyleProp<ViewStyle>;
};

type Situation = { isFocused: boolean; hasText: boolean; isError: boolean };

// In a browser a press would first take the focus from the input, and with it this button.
const keepsFocus: object = { onMouseDown: (event: Event) => event.preventDefault() };

/** The marks at the end of a field. */
export function FieldIcons({ isFocused, hasText, isError, ...field }: FieldIconsProps & Situation) {
  const { BLUE, GRAY_600, RED } = useColors();
  const clear = useUnlessHeld(() => field.deleteText?.());
  const isLive = isFocused || !!field.ignoreFocusForIcons;
  const box = [field.iconContainerStyle, field.customIconStyle];
  const marks: ReactNode[] = [];

  if (field.isLoading) marks.push(<ButtonSpinner color={BLUE} />);
  if (field.useModifiedExclamationIcon && (isLive || isError)) marks.push(exclamationClearIcon(RED));
  else if ((field.useExclamationIcon && (isLive || isError)) || (field.useErrorIcon && isError))
    marks.push(<ExclamationIconSvg />);
  if (field.useOKIcon && isLive && !isError) marks.push(<RoundOkGreenIconSvg />);

  const canClear =
    (field.useClearIcon || field.useDarkClearIcon) && isLive && !!(field.clearIconState ?? hasText);
  return (
    <>
      {marks.map((mark, index) => (
        <View key={index} style={box}>
          {mark}
        </View>
      ))}
      {canClear && (
        <Touchable
          accessibilityLabel={translate("textInputView.clear")}
          onPress={clear}
          hitSlop={Spacing.S}
          style={box}
          {...keepsFocus}
        >
          {field.useDarkClearIcon ? (
            <MyQuarvelIconByName name="CloseCircleFilled" size={24} color={GRAY_600} />
          ) : (
            <CloseIconSvg size={24} color={GRAY_600} />
          )}
        </Touchable>
      )}
    </>
  );
}
