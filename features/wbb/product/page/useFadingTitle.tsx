/*
 * Sets the page's title as the navigation header's title and ties its opacity to the scrolling.
 * The page's own header first hands in the text, the height and the top padding through the
 * receivers; after that each call of fade turns a scroll position into an opacity. The opacity is
 * a shared value read by an animated style, so scrolling renders no component again.
 */
import { useConst } from "@quarvel/core/utils/hooks";
import { HeaderLookContext } from "@quarvel/frame/navigation/headers/app-header";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { NavigationContext } from "@react-navigation/native";
import { useContext } from "react";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";

function HeaderTitle({ title, opacity }: { title: string; opacity: SharedValue<number> }) {
  const ownColor = useColors("textHeading");
  // A colour set by the header's context wins over the usual heading colour.
  const { color = ownColor } = useContext(HeaderLookContext);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View style={fading}>
      <Text
        styleName="headingSmBold"
        numberOfLines={1}
        maxFontSizeMultiplier={1}
        text={title}
        customStyle={{ color }}
      />
    </Animated.View>
  );
}

/** The page's title shows in the header to the degree in which it has scrolled away. Nothing is drawn anew for it. */
export function useFadingTitle() {
  // Outside a navigator there is no navigation object, and setting the title then does nothing.
  const navigation = useContext(NavigationContext);
  const opacity = useSharedValue(0);
  // The measurements live in this closure, so it has to outlast the renders: a new one would start
  // with a height of 0, at which fade does nothing.
  return useConst(() => {
    let height = 0;
    let top = 0;
    return {
      receivers: {
        setHeaderTitleContent: (title: string) =>
          navigation?.setOptions({ headerTitle: () => <HeaderTitle title={title} opacity={opacity} /> }),
        setHeaderTitleContentHeight: (given: number) => {
          height = given;
        },
        setHeaderTitleTopPaddingHeight: (given: number) => {
          top = given;
        },
      },
      // With a top padding of 32 and a height of 40, the title is hidden up to a scroll of 32,
      // half visible at 52 and full from 72 on. The check for the height also avoids dividing by
      // zero before the first layout.
      fade(scrolled: number) {
        if (height > 0) opacity.value = Math.min(1, Math.max(0, (scrolled - top) / height));
      },
    };
  });
}
