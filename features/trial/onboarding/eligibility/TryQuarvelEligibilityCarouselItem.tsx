/*
 * Draws one carousel page: a picture, a title, a subtitle and, where there is more to explain, a
 * link. The item's own data decides what appears, and pressing the link hands its modalId up to
 * EligiblePage, which opens the sheet.
 */
import type { EligibilityItem, EligibilityModalId } from "@quarvel/features/trial/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { BasicGradientImageV2 } from "../BasicGradientImageV2";

interface EligibilityCarouselItemProps extends EligibilityItem {
  /**
   * Mixed into the item by EligiblePage; the id it receives is the key under which page.modals
   * holds the explanation.
   */
  onLinkPress: (modalId: EligibilityModalId) => void;
}

/** One thing that the trial needs. */
export function TryQuarvelEligibilityCarouselItem(item: EligibilityCarouselItemProps) {
  // The icon is drawn only when there is no image. The link needs both modalId and linkText, since
  // either alone would give a button with nothing to open or nothing to say.
  const { image, icon, title, subtitle, linkText, modalId, analyticsLinkClick, onLinkPress } = item;
  return (
    <View style={styles.page}>
      {image ? (
        <BasicGradientImageV2 imageUrl={image} style={styles.picture} />
      ) : (
        <View style={[styles.picture, styles.centred]}>
          <MyQuarvelPictogramByName name={icon} size={2 * IconSize._5XL} />
        </View>
      )}
      <View style={styles.words}>
        <Words isCentered styleName="headingSmBold" text={title} />
        <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={subtitle} />
        {modalId && linkText && (
          <Button
            variant="frameless"
            label={linkText}
            onPress={() => {
              // The click is reported before the sheet opens, so it precedes the sheet's own page
              // load.
              reportClick(analyticsLinkClick);
              onLinkPress(modalId);
            }}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: Space.md, paddingHorizontal: Space.lg },
  picture: { flexGrow: 1, minHeight: 240 },
  centred: { alignItems: "center", justifyContent: "center" },
  words: { alignItems: "center", gap: Space._2Xs },
});
