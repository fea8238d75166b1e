import type { ComponentType, ReactElement } from "react";
import type { ColorValue } from "react-native";
import type { IconProps } from "./Picture";

/** An icon can be drawn, and also be called with its properties while a component draws. */
export type IconComponent<ColorKey extends string = string, Own = unknown> = (
  props: IconProps<ColorKey> & Own,
) => ReactElement;

export type Drawing<ColorKey extends string = string, Own = unknown> = ComponentType<
  IconProps<ColorKey> & Own
>;

/**
 * Makes the `svgIcon` of one palette. The hook says which colour an icon gets from `color` and `colorKey`;
 * all icons of a set run the same hooks, so one may take another's place between two draws.
 */
export function createSvgIcon<ColorKey extends string>(
  useIconColor: (props: IconProps<ColorKey>) => ColorValue | undefined,
) {
  return function svgIcon<Own = unknown>(Drawing: Drawing<ColorKey, Own>): IconComponent<ColorKey, Own> {
    return function Icon(props) {
      const color = useIconColor(props);
      const side = props.size || undefined;
      return <Drawing {...props} color={color} width={props.width ?? side} height={props.height ?? side} />;
    };
  };
}
