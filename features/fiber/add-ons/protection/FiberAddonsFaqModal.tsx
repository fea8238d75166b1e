/*
 * Shows the questions and answers in the newer design, as a sheet whose visibility belongs to the
 * parent. It keeps no state: the open flag comes in as a prop, and closing only calls back, so the
 * sheet stays until the parent changes that flag. Reports for opening and closing are spread onto
 * the sheet as handlers, while the button at the end reports its own click. Each question becomes
 * an accordion that draws points or titled paragraphs, as its record says.
 */
import { reportedSheet } from "@quarvel/core/analytics";
import { translate } from "@quarvel/core/i18n";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { BulletItem } from "@quarvel/ui/design-system/bullet-item";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { FiberFaq, FiberFaqEntry } from "../records";
import { text } from "../texts";
import { faqReports } from "./faqReports";

interface FiberAddonsFaqModalProps extends Pick<FiberFaq, "cta" | "analytics"> {
  shouldOpenFaqModal: boolean;
  /**
   * Also names the sheet's header; the record calls it `title`.
   */
  faqTitle: string;
  /**
   * Titles serve as React keys, so they have to differ within one list. A missing list gives a
   * sheet with just its button.
   */
  faqItems?: FiberFaqEntry[];
  /** Both ways to close it ask the owner. */
  onCloseModalRequest: () => void;
}

/** Questions about an extra, over the page. */
export function FiberAddonsFaqModal(props: FiberAddonsFaqModalProps) {
  // Only `analytics` goes to `faqReports`, which reads nothing else of the record.
  const { shouldOpenFaqModal, faqTitle, faqItems = [], cta, analytics, onCloseModalRequest } = props;
  return (
    <Sheet
      isVisible={shouldOpenFaqModal}
      headerText={faqTitle}
      customHeaderTextStyleName="uiHeadingModalSm"
      accessibilityCloseButtonLabel={translate("genericTexts.closeText")}
      {...reportedSheet(faqReports({ analytics }), onCloseModalRequest)}
    >
      {faqItems.map((entry, index) => (
        <FiberAddonsFaqItem
          key={entry.title}
          {...entry}
          nonBulletItemsFooter={entry.footer}
          shouldShowTopDivider={index > 0}
        />
      ))}
      <View style={styles.button}>
        <Button
          label={cta || text("fiberAddOns.done")}
          onPress={() => {
            // The click is reported before the parent is asked to close. The plain callback is
            // used, not the handlers made by `reportedSheet`, since this button has a click record
            // of its own.
            reportClick(analytics?.linkClick?.doneButton);
            onCloseModalRequest();
          }}
        />
      </View>
    </Sheet>
  );
}

interface FiberAddonsFaqItemProps extends Pick<FiberFaqEntry, "title" | "isBulletItem" | "itemInfo"> {
  nonBulletItemsFooter?: string;
  /**
   * False for the first question and true from the second on. As bottom dividers are off, three
   * questions get two lines, both between them.
   */
  shouldShowTopDivider: boolean;
}

/**
 * The points or paragraphs go through one loop, with `isBulletItem` choosing the piece for each.
 * For points the subtitle is left out.
 */
function FiberAddonsFaqItem(props: FiberAddonsFaqItemProps) {
  // Without `itemInfo` the accordion still shows its header. The footer needs both a plain entry
  // and a text that is not empty, so no blank margin is left behind.
  const { title, isBulletItem, itemInfo = [], nonBulletItemsFooter, shouldShowTopDivider } = props;
  return (
    <Accordion
      headerText={title}
      showTopDivider={shouldShowTopDivider}
      showBottomDivider={false}
      withHeaderPadding={false}
      withContentPadding={false}
    >
      {itemInfo.map((info, index) =>
        isBulletItem ? (
          <BulletItem key={index} text={info.description} />
        ) : (
          <FiberAddonsFaqItemInfo key={index} {...info} />
        ),
      )}
      {!isBulletItem && !!nonBulletItemsFooter && (
        <View style={styles.footer}>
          <Words styleName="bodySmRegular" color="textBodySubtle" text={nonBulletItemsFooter} />
        </View>
      )}
    </Accordion>
  );
}

/**
 * The index is enough as a key for these blocks, as they hold no state.
 */
const FiberAddonsFaqItemInfo = ({ subtitle, description }: { subtitle?: string; description: string }) => (
  <View style={styles.info}>
    <Words styleName="subtitleSmBold" text={subtitle} />
    <Words styleName="bodySmRegular" color="textBody" text={description} />
  </View>
);

const styles = StyleSheet.create({
  button: { marginTop: Space.lg },
  footer: { marginBottom: Space.lg },
  info: { gap: Space._2Xs, marginBottom: Space.md },
});
