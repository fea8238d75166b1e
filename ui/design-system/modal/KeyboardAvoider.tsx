import { createContext, type ReactNode, useContext } from "react";
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from "react-native";

const IsAvoided = createContext(false);

interface KeyboardAvoiderProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Keeps its content above the keyboard. Inside another one it does nothing, or the content would move twice. */
export function KeyboardAvoider({ style, children }: KeyboardAvoiderProps) {
  const isAvoided = useContext(IsAvoided);
  return (
    <KeyboardAvoidingView
      // On Android too: a window that reaches from edge to edge keeps its size.
      behavior="padding"
      enabled={!isAvoided}
      pointerEvents="box-none"
      style={style}
    >
      <IsAvoided value>{children}</IsAvoided>
    </KeyboardAvoidingView>
  );
}
