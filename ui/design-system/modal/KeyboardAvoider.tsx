import { isWeb } from "@quarvel/platform/device";
import { createContext, type ReactNode, useContext, useRef, useState } from "react";
import {
  Dimensions,
  KeyboardAvoidingView,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";

/** A window over the page has to make room by itself. */
export const IsAvoided = createContext(false);

/** On phones the keyboard's height takes the place of any padding below, also while there is no keyboard. */
export type StyleAboveKeyboard = ViewStyle & {
  padding?: never;
  paddingVertical?: never;
  paddingBottom?: never;
};

interface KeyboardAvoiderProps {
  style?: StyleProp<StyleAboveKeyboard>;
  children: ReactNode;
}

/** Keeps its content above the keyboard. Inside another one it does nothing, or the content would move twice. */
export function KeyboardAvoider({ style, children }: KeyboardAvoiderProps) {
  const isAvoided = useContext(IsAvoided);
  const surroundings = useRef<View>(null);
  const [top, setTop] = useState(0);

  function measureTop({ nativeEvent }: LayoutChangeEvent) {
    // A page that is still rising from below will come to rest within the screen.
    const lowest = Dimensions.get("screen").height - nativeEvent.layout.height;
    surroundings.current?.measureInWindow((_left, place) => setTop(Math.min(place, lowest)));
  }

  return (
    <>
      {!isAvoided && !isWeb && (
        <View ref={surroundings} onLayout={measureTop} pointerEvents="none" style={StyleSheet.absoluteFill} />
      )}
      <KeyboardAvoidingView
        // On Android too: a window that reaches from edge to edge keeps its size.
        behavior="padding"
        // It knows its place in what is around it, and a page begins below its header.
        keyboardVerticalOffset={top}
        enabled={!isAvoided}
        pointerEvents="box-none"
        style={style}
      >
        <IsAvoided value>{children}</IsAvoided>
      </KeyboardAvoidingView>
    </>
  );
}
