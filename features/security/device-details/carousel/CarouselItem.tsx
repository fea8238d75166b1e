/*
 * Draws one phone of the carousel as a tab, with its name and number above its picture. What
 * changes with scrolling comes from `useCarouselItem`, whose animated styles follow the shared
 * position. A press only hands the item's index back to the carousel, which scrolls there; the
 * focus moves when that scroll has come to rest, not with the press itself.
 */
import { DeviceImage } from "@quarvel/features/wireless/line";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { memo } from "react";
import { Pressable } from "react-native";
import Animated from "react-native-reanimated";
import { text } from "../texts";
import { type CarouselItemProps, useCarouselItem } from "./useCarouselItem";

/** A line with its phone. The texts keep their size: the band's height is fixed. */
export const CarouselItem = memo(function CarouselItem(item: CarouselItemProps) {
  const { nickname, lineNumber, index, onPress } = item;
  const look = useCarouselItem(item);
  // An empty label counts as missing here, as `||` passes over it where `??` would keep it. The
  // same two strings make up the accessibility label, so neither half of it is blank.
  const name = nickname?.label || text("phoneProtection.noNickname");
  const number = lineNumber || text("phoneProtection.noNumber");
  return (
    <Pressable
      role="tab"
      accessibilityLabel={`${name}, ${number}`}
      accessibilityState={look.accessibilityState}
      onPress={() => onPress(index)}
      style={look.styles.content}
    >
      <Animated.View aria-hidden style={look.textOpacityAnimation}>
        <TextWithStyle
          text={name}
          styleName="headingLgMedium"
          customStyle={look.nicknameStyle}
          numberOfLines={1}
          allowFontScaling={false}
        />
        <TextWithStyle
          text={number}
          styleName="subtitleMedium"
          customStyle={look.lineNumberStyle}
          allowFontScaling={false}
        />
      </Animated.View>
      <Animated.View style={look.pictureAnimation}>
        <DeviceImage
          imageUrl={look.imageUrl.uri}
          style={look.styles.image}
          accessibilityLabel={nickname?.accessibilityLabel}
        />
      </Animated.View>
    </Pressable>
  );
});
