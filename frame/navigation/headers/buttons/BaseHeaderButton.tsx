/*
 * Draws one header button from a feature's defaults and a screen's wishes, merged by the helpers
 * in headerButtonOptions. A press runs the handler first and then reports the click, either
 * through the feature's own function or through sendAnalytics.
 */
import { getHeaderButtonRefByKey } from "@quarvel/frame/navigation/headers/registry";
import { useColors } from "@quarvel/ui/theme";
import { Pressable, StyleSheet, View } from "react-native";
import { sendAnalytics } from "./headerAnalytics";
import { type BaseHeaderButtonProps, getMergedOptions, getMergedStylesBuilder } from "./headerButtonOptions";

export type { BaseHeaderButtonProps };

/** The button that features' header buttons are made of. */
export function BaseHeaderButton({ defaultOptions, options }: BaseHeaderButtonProps) {
  const colors = useColors();
  const { Icon, pressHandler, accessibilityLabel, testID, hideButton, analyticsProps, headerButtonKey } =
    getMergedOptions({ defaultOptions, options });
  const styles = getMergedStylesBuilder({ defaultOptions, options })(colors);
  const icon = hideButton ? undefined : styles.icon;

  function press() {
    pressHandler?.();
    // The feature's own report is called even without analyticsProps; the header's needs them.
    if (defaultOptions?.customSendAnalytics) defaultOptions.customSendAnalytics(analyticsProps);
    else if (analyticsProps) sendAnalytics(analyticsProps);
  }

  // The outer view stays when the button is hidden, so the ref still has something to measure.
  // Without collapsable={false}, Android could flatten the view away.
  return (
    <View ref={getHeaderButtonRefByKey(headerButtonKey)} collapsable={false}>
      <Pressable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onPress={press}
        style={hideButton ? baseStyles.hidden : [baseStyles.container, styles.container]}
      >
        {defaultOptions?.children}
        {Icon && <Icon color={colors.BLACK} {...icon} />}
      </Pressable>
    </View>
  );
}

const baseStyles = StyleSheet.create({
  container: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  hidden: { display: "none" },
});
