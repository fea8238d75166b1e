import { logger } from "@quarvel/core/logger";
import type { LayoutTag } from "@quarvel/frame/pages/server-driven-ui/format";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { ScrollWithBordersLines } from "@quarvel/ui/library/price-summary";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BulletList } from "@quarvel/ui/library/text-price";
import type { ComponentType, ReactNode } from "react";
import { TouchableOpacity, View } from "react-native";
import { CheckBox } from "./CheckBox";
import { LayoutCard } from "./LayoutCard";

// biome-ignore lint/suspicious/noExplicitAny: properties come from the server
type AnyComponent = ComponentType<any>;

/** The components that a layout can be made of, by their tags. */
export const preDefinedComponentsMap = new Map<string, AnyComponent>(
  Object.entries({
    TextWithStyle,
    ButtonWithStyle,
    View,
    RoundCard: LayoutCard,
    ImageOrSvg,
    TouchableOpacity,
    CheckBox,
    Log,
    BulletList,
    ScrollWithBordersLines,
  } satisfies Partial<Record<LayoutTag, AnyComponent>>),
);

/** Draws nothing. */
export function Log(props: object) {
  logger.info("ServerDrivenUI", props);
  return null;
}

interface PreDefinedComponentProps {
  tag: string;
  props: Record<string, unknown>;
  children?: ReactNode;
}

export function PreDefinedComponent({ tag, props, children }: PreDefinedComponentProps) {
  const Component = preDefinedComponentsMap.get(tag) ?? View;
  // The first two mean something to React, the others make a link of any component in a browser.
  const { key, ref, href, hrefAttrs, ...rest } = props;
  return <Component {...rest}>{children}</Component>;
}
