import { Touchable } from "@quarvel/ui/library/touchable";
import { cloneElement, type ReactElement, useState } from "react";
import { Image, type ImageProps } from "react-native";

type ToggleButtonProps = {
  /** Told the new state. */
  onToggle?: (isOn: boolean) => void;
  /** Usually an image. */
  children: ReactElement;
  disabled?: boolean;
  accessibilityLabel?: string;
  /** An image is tinted by the state when both tints are given. */
  colors?: { imageOnTint?: string; imageOffTint?: string };
};

/** On or off; starts off and remembers its state by itself. */
export function ToggleButton({
  onToggle,
  children,
  disabled = false,
  accessibilityLabel,
  colors,
}: ToggleButtonProps) {
  const [isOn, setIsOn] = useState(false);
  return (
    <Touchable
      withoutFeedback
      accessibilityLabel={accessibilityLabel}
      isChosen={isOn}
      disabled={disabled}
      onPress={() => {
        setIsOn(!isOn);
        onToggle?.(!isOn);
      }}
    >
      {tinted(children, isOn, colors)}
    </Touchable>
  );
}

function tinted(
  child: ReactElement,
  isOn: boolean,
  { imageOnTint, imageOffTint }: ToggleButtonProps["colors"] = {},
) {
  if (child.type !== Image || !imageOnTint || !imageOffTint) return child;
  return cloneElement(child as ReactElement<ImageProps>, {
    style: { tintColor: isOn ? imageOnTint : imageOffTint },
  });
}
