/*
 * Lays the widget's items out as pages to swipe or step through with arrows, with dots or a
 * written count in between. The page shown is remembered as an item's key, not as a number: `show`
 * writes it both outside the component, for a card that is mounted anew, and to local state, and
 * each render works the index out from the current items. Meanwhile a shared value follows the
 * scroll offset, so that pages can fade and dots can grow between two indexes. The pages wait
 * until the layout has given a width.
 */
import { sessionValue } from "@quarvel/core/session";
import { addressEndsOf } from "@quarvel/features/home-network/household";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  IconSize,
  Opacity,
  SCROLL_EVENT_THROTTLE,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { usePaging } from "@quarvel/ui/library/paging";
import { type ReactNode, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { ProfileDevicePauseDetails } from "./ProfileDevicePauseDetails";
import { text } from "./texts";
import { useProfileWidgetColor } from "./useProfileWidgetColor";
import { keyOf, type PauseItem, type PauseWidgetData } from "./widget";

const MIN_WIDTH = Space.xs;
const MAX_WIDTH = Space.lg;
/** More pages are counted in words. */
const MAX_DOTS = 10;

/** Every pause has the card delivered anew: the customer stays with the item that they have just changed. */
const shownKey = sessionValue<string | undefined>(() => undefined);

export function ProfileDevicePauseCarousel({
  items,
  widget,
}: {
  items: PauseItem[];
  widget: PauseWidgetData;
}) {
  const { includedDeviceColor } = useProfileWidgetColor();
  const [width, setWidth] = useState(0);
  const [key, setKey] = useState(shownKey.value);
  // No key yet, or the key of an item that has gone, gives -1, which becomes the first page. If
  // the shown item moves from place 0 to place 2, the index follows it to 2.
  const index = Math.max(0, items.map(keyOf).indexOf(key ?? ""));
  /** In pages. */
  const position = useSharedValue(index);

  // Swipes and arrows both end here. A page outside the list, such as -1, is ignored, so the
  // remembered key is not replaced by one that belongs to no item.
  function show(page: number) {
    const item = items[page];
    if (!item) return;
    shownKey.value = keyOf(item);
    setKey(shownKey.value);
  }

  const paging = usePaging({ step: width, index, onIndexChange: show });
  const ends = addressEndsOf(items);
  // Counts from 1, so index 2 of 12 items is page 3 of 12. Up to `MAX_DOTS` it is the spoken label
  // of the dots, which count as one image.
  const place = text("pauseWidget.place", { page: index + 1, pages: items.length });

  return (
    <View onLayout={({ nativeEvent }) => nativeEvent.layout.width && setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <ScrollView
          ref={paging.scrollView}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={SCROLL_EVENT_THROTTLE}
          onScroll={(event) => {
            // In pages, with fractions: an offset of 450 at a width of 300 gives 1.5, halfway
            // between the second page and the third. The width can't be 0 here, as the list is
            // rendered only above that.
            position.value = event.nativeEvent.contentOffset.x / width;
            paging.onScroll(event);
          }}
          onScrollBeginDrag={paging.onScrollBeginDrag}
          onContentSizeChange={paging.onContentSizeChange}
        >
          {items.map((item, page) => (
            <FadingPage key={keyOf(item)} page={page} position={position} width={width}>
              <ProfileDevicePauseDetails
                item={item}
                widget={widget}
                addressEnd={ends.get(item.macId ?? "")}
              />
            </FadingPage>
          ))}
        </ScrollView>
      )}
      {items.length > 1 && (
        <View style={styles.controls}>
          <Arrow
            icon="ChevronLeft"
            label={text("pauseWidget.previous")}
            disabled={index === 0}
            onPress={() => show(index - 1)}
          />
          {items.length > MAX_DOTS ? (
            <Text styleName="bodySmRegular" customStyle={{ color: includedDeviceColor }} text={place} />
          ) : (
            <View accessible role="img" accessibilityLabel={place} style={styles.dots}>
              {items.map((item, page) => (
                <Dot key={keyOf(item)} page={page} position={position} />
              ))}
            </View>
          )}
          <Arrow
            icon="ChevronRight"
            label={text("pauseWidget.next")}
            disabled={index === items.length - 1}
            onPress={() => show(index + 1)}
          />
        </View>
      )}
    </View>
  );
}

interface Following {
  page: number;
  position: SharedValue<number>;
}

/** Whole at rest; a neighbour fades in as it nears the middle. */
function FadingPage({ page, position, width, children }: Following & { width: number; children: ReactNode }) {
  // At rest the product is 1.2, capped to 1, so a page stays whole until it is a ninth of a width
  // away. Halfway between two pages both are at 0.3, and from two thirds of a width on a page is
  // invisible.
  const fading = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, 1.2 * (1 - 1.5 * Math.abs(position.value - page)))),
  }));
  return <Animated.View style={[{ width }, fading]}>{children}</Animated.View>;
}

function Dot({ page, position }: Following) {
  const { textOrIconColor } = useProfileWidgetColor();
  const growing = useAnimatedStyle(() => {
    // Falls from 1 at the page itself to 0 a full page away. Halfway between two pages both dots
    // have 0.5, the middle width and an opacity of 0.7, so the row keeps its total width while one
    // shrinks and the other grows.
    const nearness = Math.max(0, 1 - Math.abs(position.value - page));
    return { width: MIN_WIDTH + (MAX_WIDTH - MIN_WIDTH) * nearness, opacity: 0.4 + 0.6 * nearness };
  });
  return <Animated.View style={[styles.dot, { backgroundColor: textOrIconColor }, growing]} />;
}

interface ArrowProps {
  icon: "ChevronLeft" | "ChevronRight";
  label: string;
  disabled: boolean;
  onPress(): void;
}

function Arrow({ icon, label, disabled, onPress }: ArrowProps) {
  const { textOrIconColor } = useProfileWidgetColor();
  const Icon = MyQuarvelIcons[icon];
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.arrow, disabled && styles.dimmed]}
    >
      <Icon size={IconSize._MD} color={textOrIconColor} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: Space.xs,
  },
  dots: { flexDirection: "row", gap: Space._2Xs },
  dot: { height: Space._2Xs, borderRadius: BorderRadius.full },
  arrow: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  dimmed: { opacity: Opacity._40 },
});
