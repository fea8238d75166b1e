import { Button, type ButtonProps } from "@quarvel/ui/design-system/button";
import { Opacity } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

type TextButtonProps = Extract<ButtonProps, { type?: "text" }>;

interface FlowButtonProps extends Pick<TextButtonProps, "label" | "testID" | "showSpinner" | "onPress"> {
  /** It keeps its label, and a press says what is missing. */
  isIncomplete: boolean;
}

/** The one way on from a step. */
export const FlowButton = ({ isIncomplete, ...button }: FlowButtonProps) => (
  <View style={isIncomplete && { opacity: Opacity._60 }}>
    <Button {...button} />
  </View>
);
