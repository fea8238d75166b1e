/*
 * Lays out a card's content in one frame: a header, then a row of picture, texts and right
 * element, then a footer. The two exported templates differ in the picture they pass as children,
 * in their test IDs and in whether they stack for large text; DetailsTemplate does the layout for
 * both. Parts without content are left out by Slot, so no gap is kept for them.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { DeviceImage } from "@quarvel/features/wireless/line";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { View } from "react-native";

/**
 * Both maps of test IDs are made from this list, so a new part of the frame is added here once for
 * the two templates. `as const` keeps the names as literal types.
 */
const ELEMENTS = [
  "Container",
  "BodyTopText",
  "BodyCenterText",
  "BodyBottomText",
  "HeaderElement",
  "FooterElement",
  "BodyRightElement",
  "RightElement",
  "ImageElement",
] as const;

/**
 * A prefix for each template lets a test tell which of the two drew an element.
 */
const graphicWithDetailsTestIds = createIdsMap(ELEMENTS, "GraphicWithDetails");
const imageWithDetailsTestIds = createIdsMap(ELEMENTS, "ImageWithDetails");

interface Details {
  headerElement?: ReactNode;
  bodyTopText?: string;
  bodyCenterText?: string;
  bodyBottomText?: string;
  /** Beside the top text, or under it where there is no room. */
  bodyRightElement?: ReactNode;
  rightElement?: ReactNode;
  footerElement?: ReactNode;
  /** On a gradient. */
  isInverse?: boolean;
}

/** An icon and up to three lines about it. */
export function GraphicWithDetailsTemplate({ iconName, ...details }: Details & { iconName: string }) {
  const styles = useStyles();
  // `isStacked` isn't passed here, so the icon stays beside the texts at any text size.
  return (
    <DetailsTemplate {...details} ids={graphicWithDetailsTestIds}>
      <View style={styles.iconPlate}>
        <MyQuarvelIconByName name={iconName} size={IconSize._MD} colorKey="iconContained" />
      </View>
    </DetailsTemplate>
  );
}

/** A device's picture and up to three lines about it. */
export function ImageWithDetailsTemplate({ imageUrl, ...details }: Details & { imageUrl?: string }) {
  const styles = useStyles();
  // Large words need the card's whole width.
  const isStacked = useIsTextLarge();
  return (
    <DetailsTemplate {...details} ids={imageWithDetailsTestIds} isStacked={isStacked}>
      <View style={styles.imagePlate}>
        <DeviceImage imageUrl={imageUrl} style={styles.image} />
      </View>
    </DetailsTemplate>
  );
}

/**
 * `ids` is typed by the image template's map; the graphic one fits as well because both come from
 * ELEMENTS.
 */
type TemplateProps = Details & {
  ids: typeof imageWithDetailsTestIds;
  isStacked?: boolean;
  children: ReactNode;
};

function DetailsTemplate({ ids, isStacked, isInverse, children, ...details }: TemplateProps) {
  const styles = useStyles();
  // This colours the centre and bottom lines. The top text has its own heading colour, over which
  // the inverse one is laid, and on a gradient it also takes a larger style.
  const ink = isInverse ? styles.inverse : styles.subtle;
  // The body gets `flex: 1` only in a row, where it fills the width left by the picture and the
  // right element; in a column it would act on the height. The `!!` turns an empty text into
  // `false`, since a bare string inside a View is an error in React Native.
  return (
    <View testID={ids.Container} style={styles.container}>
      <Slot testID={ids.HeaderElement}>{details.headerElement}</Slot>
      <View style={[styles.row, isStacked && styles.stacked]}>
        <Slot testID={ids.ImageElement}>{children}</Slot>
        <View style={[styles.body, !isStacked && styles.rest]}>
          <View style={styles.title}>
            <Text
              testID={ids.BodyTopText}
              styleName={isInverse ? "headingLgBold" : "headingSmMedium"}
              text={details.bodyTopText}
              customStyle={[styles.heading, isInverse && styles.inverse]}
            />
            <Slot testID={ids.BodyRightElement}>{details.bodyRightElement}</Slot>
          </View>
          {!!details.bodyCenterText && (
            <Text
              testID={ids.BodyCenterText}
              styleName="bodySmRegular"
              text={details.bodyCenterText}
              customStyle={ink}
            />
          )}
          {!!details.bodyBottomText && (
            <Text
              testID={ids.BodyBottomText}
              styleName="bodySmRegular"
              text={details.bodyBottomText}
              customStyle={ink}
            />
          )}
        </View>
        <Slot testID={ids.RightElement}>{details.rightElement}</Slot>
      </View>
      <Slot testID={ids.FooterElement}>{details.footerElement}</Slot>
    </View>
  );
}

/**
 * The wrapping View is made only for content: an empty one would still be a child of the flex
 * container and take a gap. Any falsy child counts as no content, so a bare 0 wouldn't be drawn
 * either.
 */
const Slot = ({ testID, children }: { testID: string; children?: ReactNode }) =>
  children ? (
    <View testID={testID} style={{ maxWidth: "100%" }}>
      {children}
    </View>
  ) : null;

/**
 * A long heading may shrink and wrap, and `flexWrap` on `title` lets the element beside it drop to
 * the next line, which then uses `rowGap`. `alignSelf` on the image plate keeps it as wide as its
 * picture when the stacked layout stretches the slot around it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  container: { gap: Space.sm },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  stacked: { flexDirection: "column", alignItems: "stretch" },
  body: { gap: Space._3Xs },
  rest: { flex: 1 },
  title: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: Space.xs,
    rowGap: Space._3Xs,
  },
  heading: { flexShrink: 1, color: colors.textHeading },
  subtle: { color: colors.textBodySubtle },
  inverse: { color: colors.fixedTextInverseBody },
  iconPlate: {
    padding: Space.xs,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.iconContainedBackplate,
  },
  imagePlate: {
    alignSelf: "flex-start",
    padding: Space.xs,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.fixedBrandBlue100,
  },
  image: { width: IconSize._5XL, height: IconSize._5XL },
}));
