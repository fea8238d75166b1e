/*
 * Draws one offer of the carousel: picture, words, and, where the offer has them, a button, a
 * short legal text and a link to the long one. The picture's size is worked out from the width
 * that the carousel passes in. The button goes through followCardLink, while the legal link opens
 * a sheet that OfferDetails brings along itself.
 */
import type { Impression } from "@quarvel/core/analytics";
import { plainText } from "@quarvel/core/utils/pure";
import { Button } from "@quarvel/ui/design-system/button";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { LEGAL_PATH_KEY, LongLegalModal } from "@quarvel/ui/library/legal";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { useId } from "react";
import { Pressable, View } from "react-native";
import { type CardLink, followCardLink } from "../cardLink";
import { text } from "../texts";

export interface Offer extends CardLink {
  eyebrow?: string;
  title: string;
  description?: string;
  imageUrl?: string;
  shortLegal?: string;
  /** Names the offer's long legal text. */
  legalPath?: string;
  /**
   * Widens the inherited field instead of replacing it: linkClick stays, so followCardLink can
   * take an offer as it is. The impression isn't sent by JustForYou.
   */
  analytics?: CardLink["analytics"] & { impressionView?: Impression };
}

const PICTURE_RATIO = 0.7;

/** One offer on a deep ground. */
export function JustForYou({ offer, carouselWidth }: { offer: Offer; carouselWidth: number }) {
  const styles = useStyles();
  const { eyebrow, title, description, imageUrl, shortLegal, legalPath, cta } = offer;
  // Takes off the padding that the offer style adds on both sides, so the two have to change
  // together.
  const width = carouselWidth - 2 * Space.lg;
  // If lg is 24, a carousel 390 wide leaves 342, and 342 * 0.7 = 239.4 is rounded to a height of
  // 239. The frame has this size without a picture too, which keeps the words at the same height
  // from offer to offer.
  const size = { width, height: Math.round(width * PICTURE_RATIO) };
  return (
    <View style={styles.offer}>
      <View style={[styles.picture, size]}>
        {!!imageUrl && <RemoteImage uri={imageUrl} resizeMode="cover" style={size} />}
      </View>
      <View style={styles.words}>
        {!!eyebrow && <Text styleName="bodySmMedium" text={eyebrow} customStyle={styles.text} />}
        <Text styleName="headingLgBold" text={title} accessibilityRole="header" customStyle={styles.text} />
        <Text styleName="bodyBaseRegular" text={description} customStyle={styles.text} />
      </View>
      {!!cta?.title && (
        <Button
          label={cta.title}
          style={styles.button}
          textStyle={styles.label}
          onPress={() => followCardLink(offer)}
        />
      )}
      {!!shortLegal && (
        <Text
          styleName="legalRegular"
          text={plainText(shortLegal)}
          customStyle={[styles.text, styles.legal]}
        />
      )}
      {!!legalPath && <OfferDetails title={title} legalPath={legalPath} />}
    </View>
  );
}

function OfferDetails({ title, legalPath }: { title: string; legalPath: string }) {
  const styles = useStyles();
  // Several offers are mounted side by side. An ID for each instance makes a press open the sheet
  // with its own offer's text.
  const sheetId = useId();
  // The visible words are the same on every offer, so the label adds the title for those who hear
  // it. The sheet is mounted next to the link and gets its text by legalPath.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${text("justForYou.details")}: ${title}`}
        onPress={() => void SheetManager.show(sheetId)}
        style={styles.details}
      >
        <Text
          styleName="legalMedium"
          text={text("justForYou.details")}
          customStyle={[styles.text, styles.link]}
        />
      </Pressable>
      <LongLegalModal actionSheetId={sheetId} queryParams={{ [LEGAL_PATH_KEY]: legalPath }} />
    </>
  );
}

/**
 * Offer and words both grow, so spare height goes to the words, and the button and legal lines
 * move to the bottom. The details link is at least 44 high for the finger, and its negative margin
 * gives part of that height back.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  offer: { flexGrow: 1, paddingHorizontal: Space.lg },
  picture: { borderRadius: BorderRadius._16, overflow: "hidden", backgroundColor: colors.graysWhite20 },
  words: { flexGrow: 1, gap: Space._2Xs, marginVertical: Space.md },
  text: { color: colors.fixedTextInverseBody },
  button: { backgroundColor: colors.colorWhite, borderColor: colors.colorWhite },
  label: { color: colors.fixedBrandCobalt },
  legal: { marginTop: Space.sm },
  details: { alignSelf: "flex-start", minHeight: 44, justifyContent: "center", marginBottom: -Space.sm },
  link: { textDecorationLine: "underline" },
}));
