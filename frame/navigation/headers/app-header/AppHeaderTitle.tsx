/*
 * Draws a header's title as a heading that a screen reader can be led to, inside the wrapper for
 * walkthrough popups. With runtime debugging enabled, a pressable around it opens the debug tools
 * through a header part. Screens that give their title as a component get one with its options
 * bound in.
 */
import { appConfig } from "@quarvel/core/config";
import { headerPart } from "@quarvel/frame/navigation/headers/registry";
import { headerPopups, WalkthroughPopupWrapper } from "@quarvel/frame/prompts/walkthrough";
import { pageTitle, Text, type TextStyleName } from "@quarvel/ui/design-system/text";
import type { ComponentType } from "react";
import { Pressable, type StyleProp, type TextStyle } from "react-native";
import { headerTestIds } from "./headerTestIds";
import { useReaderPlace } from "./ReaderGuide";

interface TitleOptions {
  text: string;
  styleName?: TextStyleName;
  numberOfLines?: number;
  testID?: string;
}

export function AppHeaderTitle({
  text,
  styleName,
  numberOfLines,
  testID,
  style,
}: TitleOptions & { style?: StyleProp<TextStyle> }) {
  const isDebugEnabled = appConfig.isRuntimeDebugEnabledHook();
  const place = useReaderPlace("title");
  // The reader's place belongs to the outer heading: this text, or the pressable below when
  // debugging is enabled.
  const title = (
    <WalkthroughPopupWrapper popups={headerPopups} parentWrapperCustomStyle={{ maxWidth: "100%" }}>
      <Text
        ref={isDebugEnabled ? undefined : place}
        accessible
        testID={testID}
        {...pageTitle}
        accessibilityRole="header"
        styleName={styleName}
        text={text}
        numberOfLines={numberOfLines}
        maxFontSizeMultiplier={1}
        customStyle={[{ fontWeight: "bold" }, style]}
      />
    </WalkthroughPopupWrapper>
  );
  if (!isDebugEnabled) return title;

  // On iOS an accessible parent hides its children from the accessibility tree. With
  // `appiumModeIOS` the pressable isn't one, so the text inside can be found by itself.
  return (
    <Pressable
      ref={place}
      testID={headerTestIds.headerTitle(text)}
      accessibilityRole="header"
      accessibilityLabel={text}
      accessible={!appConfig.appiumModeIOS}
      onPress={() => headerPart("openDebugRuntime")?.()}
    >
      {title}
    </Pressable>
  );
}

/** A title component for a screen's `headerTitle`. */
export const getAppHeaderTitleElement = (
  options: TitleOptions,
): ComponentType<{ style?: StyleProp<TextStyle> }> =>
  function HeaderTitle({ style }) {
    // `AppHeader` calls this with `children` and `tintColor` only, so the bound text is what
    // shows, and no `style` arrives from there.
    return <AppHeaderTitle {...options} style={style} />;
  };
