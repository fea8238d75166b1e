import { createElement, type ReactElement } from "react";
import { ButtonFrame, type CommonButtonProps } from "./ButtonFrame";

type DrawIcon = (size: number, color: string) => ReactElement;
type IconComponent = (props: { size?: number; color?: string }) => ReactElement;

export type IconButtonProps = CommonButtonProps & {
  size?: keyof typeof SIZE_MAP;
  /** An icon, or a function of the size and the colour (both named) that draws one. */
  icon: DrawIcon | IconComponent;
  /** Replaces the look's fill in every state. */
  backgroundColor?: string;
};

const SIZE_MAP = {
  small: { button: 36, icon: 16 },
  default: { button: 48, icon: 24 },
  large: { button: 56, icon: 24 },
};

// A component has one parameter, its properties.
const isDrawIcon = (icon: DrawIcon | IconComponent): icon is DrawIcon => icon.length > 1;

export function IconButton({ size = "default", icon, backgroundColor, style, ...rest }: IconButtonProps) {
  const side = SIZE_MAP[size];
  return (
    <ButtonFrame
      hitSlop={size === "small" ? 4 : undefined}
      {...rest}
      shape={() => ({ width: side.button, height: side.button, borderRadius: side.button / 2 })}
      style={[backgroundColor ? { backgroundColor } : undefined, style]}
    >
      {(color) =>
        isDrawIcon(icon) ? icon(side.icon, color) : createElement(icon, { size: side.icon, color })
      }
    </ButtonFrame>
  );
}
