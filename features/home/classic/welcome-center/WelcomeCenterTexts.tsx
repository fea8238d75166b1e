/*
 * Shows the greeting and, on a second line, the customer's first name, in one block that is
 * animated as a whole. A single opacity value drives the motion: the block's offset is worked out
 * from it, so that rising and fading end together.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { customEasing, Durations, launchTimingAnimation } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { Animated, View } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { welcomeCenterTestIds as testIds } from "./testIds";

const RISE = 25;

/** The greeting, which rises and fades in. */
export function WelcomeCenterTexts({ greeting, firstName }: { greeting?: string; firstName?: string }) {
  const color = useColors("fixedTextInverseHeading");
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => launchTimingAnimation(opacity, Durations["3XL"], customEasing.easeOutApp), [opacity]);
  // At opacity 0 the block stands 25 lower, at 0.5 it is 12.5 lower, and at 1 it is in place. With
  // reduced motion the offset stays 0 and only the fade is left.
  const translateY = opacity.interpolate({
    inputRange: [0, 1],
    outputRange: [useReducedMotion() ? 0 : RISE, 0],
  });

  const line = {
    role: "heading",
    styleName: "headingXlBold",
    numberOfLines: 1,
    maxFontSizeMultiplier: 1.5,
    customStyle: { color },
  } as const;
  // Screen readers get the greeting without its comma, and pass over the name line while it is
  // blank.
  return (
    <Animated.View style={{ opacity, transform: [{ translateY }] }}>
      {!!greeting && (
        <View testID={testIds.getWelcomeCenterGreetingTestId}>
          <Text {...line} text={`${greeting},`} aria-label={greeting} testID={testIds.wcGreetingText} />
        </View>
      )}
      <View testID={testIds.getWelcomeCenterFirstNameTestId}>
        {/* The blank keeps the block's height. */}
        <Text {...line} text={firstName || " "} aria-hidden={!firstName} testID={testIds.wcFirstName} />
      </View>
    </Animated.View>
  );
}
