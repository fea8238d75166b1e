import RenderHTML, {
  type CustomBlockRenderer,
  type CustomMixedRenderer,
  defaultHTMLElementModels,
  type Element,
  type MixedStyleDeclaration,
  type MixedStyleRecord,
  type TNode,
  useInternalRenderer,
} from "@native-html/render";
import { appConfig } from "@quarvel/core/config";
import { isEqual, raiseNotes, smartMerge } from "@quarvel/core/utils/pure";
import { useWindowSize } from "@quarvel/platform/appearance";
import { surfaceProps } from "@quarvel/ui/design-system/text";
import { isOwnAddress } from "@quarvel/ui/library/images/sources";
import { openOutside } from "@quarvel/ui/library/other-apps";
import { FontsFamily } from "@quarvel/ui/theme";
import { createContext, use, useMemo, useRef } from "react";
import type { TextStyle } from "react-native";

export type RenderedHtmlProps = {
  html: string;
  /** Of all words that no tag's style changes. */
  baseStyle: TextStyle;
  tagsStyles?: Readonly<Record<string, TextStyle>>;
  /** By the name of a class. The same record at each drawing. */
  classesStyles?: Readonly<Record<string, TextStyle>>;
  /** What styles inside the HTML may not change. */
  ignoredStyles?: readonly (keyof TextStyle)[];
  /** Links are then words like all others. */
  areLinksInert?: boolean;
  /** Takes the place of opening a link outside the app. */
  onLinkPress?: LinkHandler;
  /** What pictures may fill; by default the window's. */
  width?: number;
};

type LinkHandler = (href: string, text: string, attributes: Record<string, string>) => void;

const FONTS = Object.values(FontsFamily);

// Each face of the typeface is a font of its own, so bold words need its name.
const BOLD = { fontFamily: FontsFamily.SANS_BOLD };
const BOLD_TAGS = Object.fromEntries(
  ["b", "strong", "th", "h2", "h3", "h4", "h5", "h6"].map((tag) => [tag, BOLD]),
);

const LinkHandlerContext = createContext<LinkHandler | undefined>(undefined);

const wordsOf = (node: TNode): string =>
  node.type === "text" ? node.data : node.children.map(wordsOf).join("");

/** In browsers a link must also be reached with the keyboard. */
const Anchor: CustomMixedRenderer = (props) => {
  const { Renderer, rendererProps } = useInternalRenderer("a", props);
  const onLinkPress = use(LinkHandlerContext);
  const { attributes } = props.tnode;
  // As it is written: its owner may also know what is no address.
  const handOver = () => onLinkPress?.(attributes.href ?? "", wordsOf(props.tnode), attributes);
  const onPress = rendererProps.onPress && (onLinkPress ? handOver : rendererProps.onPress);
  const reachable = onPress && surfaceProps({ onPress });
  return <Renderer {...rendererProps} onPress={onPress} textProps={{ ...props.textProps, ...reachable }} />;
};

/** Its address is asked about as it would be loaded, with all that markup can spell in another way worked out. */
const Picture: CustomBlockRenderer = (props) => {
  const { Renderer, rendererProps } = useInternalRenderer("img", props);
  return isOwnAddress(rendererProps.source.uri ?? "") ? <Renderer {...rendererProps} /> : null;
};

const follow = {
  a: {
    onPress: (_: unknown, href: string, { href: written }: Record<string, string>) => {
      // A note further down in the text is no page of the site.
      if (written?.startsWith("#")) return;
      void openOutside(href);
    },
  },
};
const ignore = { a: { onPress: undefined } };

/** Draws HTML with native texts and views. Heavy: loaded once there is HTML to draw. */
export default function RenderedHtml({
  html,
  baseStyle,
  tagsStyles,
  classesStyles,
  ignoredStyles,
  areLinksInert = false,
  onLinkPress,
  width,
}: RenderedHtmlProps) {
  const window = useWindowSize();
  // Phones have no page against which a relative address could be read.
  const source = useMemo(() => ({ html: raiseNotes(html), baseUrl: appConfig.brenlowBaseUrl }), [html]);
  const styles = useUnlessEqual(smartMerge(BOLD_TAGS, tagsStyles)) as MixedStyleRecord;
  const base = useUnlessEqual(baseStyle) as MixedStyleDeclaration;
  return (
    <LinkHandlerContext value={onLinkPress}>
      <RenderHTML
        source={source}
        contentWidth={width ?? window.width}
        systemFonts={FONTS}
        baseStyle={base}
        tagsStyles={styles}
        classesStyles={classesStyles as MixedStyleRecord | undefined}
        ignoredStyles={ignoredStyles as never}
        renderers={RENDERERS}
        domVisitors={KEEP_WORDS}
        ignoredDomTags={UNSEEN}
        renderersProps={areLinksInert ? ignore : follow}
        // Its owner counts the font scale into the sizes.
        defaultTextProps={FIXED_TEXT}
      />
    </LinkHandlerContext>
  );
}

/** The same record again as long as it says the same: the library starts all over for a new one. */
function useUnlessEqual<Value>(value: Value): Value {
  const last = useRef(value);
  if (!isEqual(last.current, value)) last.current = value;
  return last.current;
}

const RENDERERS = { a: Anchor, img: Picture };
const FIXED_TEXT = { allowFontScaling: false };

const UNSEEN = ["noscript", "template"];
const OTHER_BLOCKS = new Set(["caption", "center", "details", "summary"]);

/** Browsers show the words in these, and in tags that they do not know; the library would leave them out. */
const KEEP_WORDS = {
  onElement(element: Element) {
    if (OTHER_BLOCKS.has(element.tagName)) element.tagName = "div";
    else if (!Object.hasOwn(defaultHTMLElementModels, element.tagName)) element.tagName = "span";
  },
};
