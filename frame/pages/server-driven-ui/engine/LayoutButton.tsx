import { Button, type ButtonProps } from "@quarvel/ui/design-system/button";

export interface LayoutButtonProps {
  /** A look of the older kit: "btnDefPrimary", "btnDefSecondaryFW", "btnDefLink", … */
  variant?: string;
  text?: string;
  customStyle?: ButtonProps["style"];
  disabled?: boolean;
  showSpinner?: boolean;
  testID?: string;
  onPress?: () => void;
}

/** Layouts name the older kit's buttons; they get the same ones as the screens around them. */
export function LayoutButton({ variant = "", text, customStyle, ...rest }: LayoutButtonProps) {
  const isPrimary = /Primary|OnBlue/.test(variant);
  return (
    <Button
      {...rest}
      variant={isPrimary ? "primary" : variant.includes("Link") ? "frameless" : "secondary"}
      label={text}
      style={customStyle}
    />
  );
}
