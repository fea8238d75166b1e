/*
 * Gives a screen a save button in its header that follows the screen's latest props.
 * `useHeaderSave` writes the props into a `Live` holder after each render and registers a
 * component that reads them from there, so a new label, handler or spinner needs no further
 * `setOptions`.
 */
import { Live } from "@quarvel/core/config";
import { translate } from "@quarvel/core/i18n";
import { HeaderLookContext } from "@quarvel/frame/navigation/headers/app-header";
import { ButtonSpinner } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useNavigation } from "@react-navigation/native";
import { useContext, useLayoutEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

interface HeaderSaveProps {
  saveButtonLabel?: string;
  saveButtonPressed?: () => void;
  saveButtonDisabled?: boolean;
  /** Lets the page say why it cannot save. */
  saveButtonDisablePressed?: () => void;
  showSpinner?: boolean;
  saveMaxFontSizeMultiplier?: number;
}

function CommonSavePaymentMethodsHeaderRightSection({
  saveButtonLabel,
  saveButtonPressed,
  saveButtonDisabled = false,
  saveButtonDisablePressed,
  showSpinner = false,
  saveMaxFontSizeMultiplier = 1,
}: HeaderSaveProps) {
  const textLink = useColors("textLink");
  // Inside a header that sets a look, the button takes its colour; elsewhere it falls back to the
  // link colour.
  const { color = textLink } = useContext(HeaderLookContext);
  const label = saveButtonLabel || translate("headerRightButton.save");
  // A disabled button looks faded but can still be pressed if the page gave
  // `saveButtonDisablePressed`. The press is blocked only while the spinner shows or when the
  // chosen handler is missing.
  const onPress = saveButtonDisabled ? saveButtonDisablePressed : saveButtonPressed;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={showSpinner}
      disabled={showSpinner || !onPress}
      onPress={onPress}
      style={styles.button}
    >
      {showSpinner ? (
        <View testID="spinner">
          <ButtonSpinner color={color} />
        </View>
      ) : (
        <Text
          styleName="bodyBaseMedium"
          text={label}
          maxFontSizeMultiplier={saveMaxFontSizeMultiplier}
          customStyle={[{ color }, saveButtonDisabled && styles.disabled]}
        />
      )}
    </Pressable>
  );
}

/**
 * Puts the save button into the header of the screen that calls it. The header gets one component for good: a new
 * one between a finger's coming down and its lifting would lose the press.
 */
export function useHeaderSave(props: HeaderSaveProps): void {
  const navigation = useNavigation();
  // The state initialiser makes one holder for the life of the screen; a new holder would run the
  // registering effect again.
  const [latest] = useState(() => new Live(props));
  // Without a dependency list this runs after every render, and it stands before the registration
  // so that the holder is up to date first.
  useLayoutEffect(() => {
    latest.value = props;
  });
  useLayoutEffect(() => {
    const HeaderSave = () => <CommonSavePaymentMethodsHeaderRightSection {...latest.useValue()} />;
    navigation.setOptions({ headerRight: HeaderSave });
  }, [navigation, latest]);
}

const styles = StyleSheet.create({
  button: {
    minWidth: 44,
    minHeight: 44,
    marginRight: Space.md,
    alignItems: "flex-end",
    justifyContent: "center",
  },
  disabled: { opacity: Opacity._40 },
});
