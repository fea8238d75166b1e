/*
 * Draws the card on a device's protection from one data object: a heading row with an optional
 * badge, two texts, bullets, claim tiles, a button and a legal text. Badge, tiles and button are
 * left out when their data is missing, while the plain texts are handed on to `HubText` even when
 * undefined. The page's line is read once with `usePageSubject`, and both the button and the
 * marked legal words pass it to `followLink`.
 */
import { followLink, type HubLink, HubText, MarkedText } from "@quarvel/features/wireless/hub-parts";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { Badge } from "@quarvel/ui/library/badge";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing, textStyles } from "@quarvel/ui/theme";
import { View } from "react-native";
import { text } from "../texts";
import { type ClaimTile, ClaimTiles } from "./ClaimTiles";
import { FullWidthCard } from "./FullWidthCard";
import { deviceProtectionCardTestIds as ids } from "./testIds";

export interface DeviceProtectionData {
  header?: string;
  /** Stands beside the header of a device that is not insured. */
  notInsuredLabel?: string;
  subHeader?: string;
  description?: string;
  /**
   * Each text also serves as the React key of its row, so two equal bullets in one card would
   * clash.
   */
  bullets?: string[];
  /**
   * An empty list counts as none: `ClaimTiles` is rendered from one tile upwards.
   */
  tiles?: ClaimTile[];
  button?: HubLink;
  /** Its words between "[[" and "]]" follow `legalLink`. */
  legalText?: string;
  legalLink?: HubLink;
}

/**
 * `as const` keeps the two values as literal types, so that spreading them still satisfies the
 * typed props of `HubText`.
 */
const QUIET = { styleName: "bodySmRegular", colorKey: "MEDIUM_EMPHASIS" } as const;

export default function DeviceProtectionCard(card: DeviceProtectionData) {
  const styles = useStyles();
  const line = usePageSubject();
  // Taking `button` and `legalLink` out as constants lets TypeScript keep them non-null inside the
  // press handlers, which it wouldn't do for `card.button`. The default for `tiles` stands in for
  // undefined, not for null.
  const { notInsuredLabel, tiles = [], button, legalLink } = card;
  return (
    <FullWidthCard testID={ids.container}>
      <View testID={ids.cardInsuranceHeader} style={styles.head}>
        <HubText
          testID={ids.cardHeader}
          text={card.header}
          styleName="headingSmMedium"
          accessibilityRole="header"
          customStyle={styles.shrinks}
        />
        {!!notInsuredLabel && <Badge variant="badgeBorderNeutral" text={notInsuredLabel} upperCase={false} />}
      </View>
      <HubText
        testID={ids.cardSubHeader}
        text={card.subHeader}
        styleName="bodyMedium"
        colorKey="MEDIUM_EMPHASIS"
      />
      <HubText {...QUIET} testID={ids.cardDescription} text={card.description} />
      <View>
        {card.bullets?.map((bullet) => (
          <View key={bullet} style={styles.bullet}>
            <HubText
              {...QUIET}
              text="•"
              accessibilityLabel={text("deviceHub.bulletPoint")}
              customStyle={styles.dot}
            />
            <HubText {...QUIET} text={bullet} customStyle={styles.shrinks} />
          </View>
        ))}
      </View>
      {tiles.length > 0 && <ClaimTiles tiles={tiles} />}
      {button && (
        <Touchable onPress={() => followLink(button, line)} style={styles.button}>
          <HubText text={button.title} styleName="bodyMedium" colorKey="BLUE" customStyle={styles.centred} />
        </Touchable>
      )}
      <MarkedText
        text={card.legalText}
        style={styles.legal}
        markedStyle={styles.legalLink}
        onPressMarked={legalLink && (() => followLink(legalLink, line))}
      />
    </FullWidthCard>
  );
}

/**
 * The border takes its colour from the theme, so the styles come from a hook and not from a static
 * sheet. It may stand below the component because it is first called at render, after the module
 * has run. `shrinks` is needed in the rows: React Native children don't shrink by default, and a
 * long text would run past the edge instead of wrapping.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  head: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.XS,
  },
  shrinks: { flexShrink: 1 },
  bullet: { flexDirection: "row", marginBottom: Spacing["2XS"] },
  dot: { marginHorizontal: Spacing.XS },
  button: {
    minHeight: 44,
    maxWidth: 200,
    alignSelf: "flex-start",
    justifyContent: "center",
    marginTop: Spacing.XS,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.XS,
    borderWidth: 1.5,
    borderColor: colors.BLUE,
    borderRadius: BorderRadius.S,
  },
  centred: { textAlign: "center" },
  legal: { ...textStyles.bodyXxsRegular, marginTop: Spacing.S, marginRight: Spacing.S },
  legalLink: { textDecorationLine: "underline" },
}));
