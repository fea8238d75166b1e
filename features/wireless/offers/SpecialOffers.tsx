/*
 * Draws a line's offers as a bordered box with a banner on top and a row for each offer. A row
 * with a link can be pressed and ends in a chevron; a row without one is only a view. The page's
 * line passes through each row to `followLink`, so that a link is followed together with the line
 * it was shown for.
 */
import { followLink, HubText } from "@quarvel/features/wireless/hub-parts";
import type { PageSubject } from "@quarvel/frame/pages/subject";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import type { OfferFeed } from "./offerFeed";

/**
 * Derived from the feed's type, so a change to an offer there reaches the rows without a second
 * declaration.
 */
type Offer = NonNullable<OfferFeed["offers"]>[number];

interface SpecialOffersProps {
  banner?: string;
  /**
   * An empty list would leave a box with nothing but the banner; `Feed` checks the length before
   * it draws this component.
   */
  offers: Offer[];
  line: PageSubject;
}

/**
 * Rows are keyed by `text`, so the texts within one list have to differ for React to tell the rows
 * apart.
 */
export function SpecialOffers({ banner, offers, line }: SpecialOffersProps) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <HubText
        text={banner}
        styleName="headingSmBold"
        accessibilityRole="header"
        customStyle={styles.banner}
      />
      {offers.map((offer) => (
        <OfferRow key={offer.text} {...offer} line={line} />
      ))}
    </View>
  );
}

/**
 * The default icon steps in only when `icon` is undefined.
 */
function OfferRow({ icon = "Offer", text, link, line }: Offer & { line: PageSubject }) {
  const styles = useStyles();
  const cobalt = useColors("ALWAYS_COBALT");
  const content = (
    <>
      <View style={styles.circle}>
        <MyQuarvelIconByName name={icon} size={24} color={cobalt} />
      </View>
      <HubText text={text} styleName="bodySmRegular" customStyle={styles.words} />
    </>
  );
  // Both kinds of row share `content` and `styles.row`, so they line up with each other in the
  // box.
  if (!link) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable onPress={() => followLink(link, line)} style={styles.row}>
      {content}
      <MyQuarvelIcons.ChevronRight size={20} colorKey="iconLink" />
    </Touchable>
  );
}

/**
 * `overflow: "hidden"` clips the banner's square corners to the rounded border. The radius of 20
 * is half of the circle's 40, which makes it round. `words` takes the width that is left and so
 * pushes the chevron to the end of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  box: { overflow: "hidden", borderWidth: 2, borderColor: colors.UTILITY_BLUE, borderRadius: BorderRadius.L },
  banner: { paddingHorizontal: Spacing.M, paddingVertical: Spacing.S, backgroundColor: colors.UTILITY_BLUE },
  row: {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.S,
  },
  circle: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.OUTLINE,
    borderRadius: 20,
    backgroundColor: colors.ALWAYS_WHITE,
  },
  words: { flex: 1 },
}));
