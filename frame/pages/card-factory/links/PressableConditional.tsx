import { Pressable, View, type ViewProps } from "react-native";

interface PressableConditionalProps extends ViewProps {
  isPressable: boolean;
  onPress?: () => void;
}

/** A plain view that can be pressed while there is something to press it for. */
export function PressableConditional({ isPressable, onPress, ...rest }: PressableConditionalProps) {
  return isPressable ? <Pressable onPress={onPress} {...rest} /> : <View {...rest} />;
}
