import { logger } from "@quarvel/core/logger";
import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import type { LayoutTag } from "@quarvel/frame/pages/server-driven-ui/format";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { RoundCard, SelectionScrollCards } from "@quarvel/ui/library/choice/cards";
import { GroupTemplate } from "@quarvel/ui/library/choice/group";
import { CollapsibleItemTemplate, DefaultItemTemplate } from "@quarvel/ui/library/choice/items";
import { ColorOption } from "@quarvel/ui/library/choice/menu";
import { CollapsibleView } from "@quarvel/ui/library/collapsible";
import { CountdownTimer } from "@quarvel/ui/library/countdown";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { OwnPictures } from "@quarvel/ui/library/images/sources";
import { InView } from "@quarvel/ui/library/in-view";
import { QuarvelVideo } from "@quarvel/ui/library/motion";
import { ScrollWithBordersLines } from "@quarvel/ui/library/price-summary";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BulletList } from "@quarvel/ui/library/text-price";
import type { ComponentType, ReactNode } from "react";
import { TouchableOpacity, View } from "react-native";
import { CheckBox } from "./CheckBox";

// biome-ignore lint/suspicious/noExplicitAny: properties come from the server
type AnyComponent = ComponentType<any>;

/** The components that a layout can be made of, by their tags. */
export const preDefinedComponentsMap = new Map<string, AnyComponent>(
  Object.entries({
    TextWithStyle,
    ButtonWithStyle,
    View,
    RoundCard,
    ImageOrSvg,
    SelectionScrollCards,
    TouchableOpacity,
    QuarvelVideo,
    InView,
    CheckBox,
    CollapsibleView,
    DefaultItemTemplate,
    CollapsibleItemTemplate,
    CountdownTimer,
    HtmlRenderContent,
    ColorOption,
    GroupTemplate,
    Log,
    BulletList,
    ScrollWithBordersLines,
  } satisfies Record<LayoutTag, AnyComponent>),
);

/** Draws nothing. */
export function Log(props: object) {
  logger.info("ServerDrivenUI", props);
  return null;
}

/** Android closes the app over a number in place of one of these. */
const TEXTS = ["text", "accessibilityLabel", "testID"];

/** A 0 is no text, as in `TextWithStyle`. */
const asText = (value: number) => (value ? String(value) : undefined);

const withTexts = (props: object) =>
  Object.fromEntries(
    Object.entries(props).map(([name, value]) => [
      name,
      typeof value === "number" && TEXTS.includes(name) ? asText(value) : value,
    ]),
  );

interface PreDefinedComponentProps {
  tag: string;
  props: Record<string, unknown>;
  children?: ReactNode;
}

export function PreDefinedComponent({ tag, props, children }: PreDefinedComponentProps) {
  const Component = preDefinedComponentsMap.get(tag) ?? View;
  // The first two mean something to React, the others make a link of any component in a browser.
  const { key, ref, href, hrefAttrs, ...rest } = props;
  return (
    <DrawBoundary what={`A layout's ${tag}`} data={props}>
      <OwnPictures>
        <Component {...withTexts(rest)}>{children}</Component>
      </OwnPictures>
    </DrawBoundary>
  );
}
