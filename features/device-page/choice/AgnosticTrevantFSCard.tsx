/*
 * Offers the monthly price with or without the programme as two radio rows, and explains the
 * programme in a sheet. The hook works out both prices and the current choice from the variants,
 * and its choose function takes the answer. The card itself only remembers whether the sheet is
 * open. Without a programme price it draws nothing.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { formatMoney } from "@quarvel/core/utils/pure";
import { OptionRow } from "@quarvel/features/buying/pieces";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { type TrevantCardData, TrevantOffersIconsTypes } from "../devicePage";
import { trevantAnytimeFSCardTestIds as ids } from "../testIds";
import { text } from "../texts";
import { useTrevant } from "./useTrevant";

/** The programme by which the phone can be handed back early. It belongs to monthly payments. */
export function AgnosticTrevantFSCard({
  data: { variants, labels, offers = [] },
}: {
  /**
   * Labels and offers may both be absent: offers then count as an empty list, and the label reads
   * below use optional access.
   */
  data: TrevantCardData;
}) {
  // Here price is the amount with the programme and plainPrice the one without it, as the two rows
  // show.
  const { price, plainPrice, isChosen, choose } = useTrevant(variants);
  const [isOpen, setIsOpen] = useState(false);
  // Most words go through this lookup. The body text and the sheet's heading are read from labels
  // directly, so they stay undefined when the data leaves them out.
  const label = labelsOver(text, "devicePage.trevant", labels);
  // Only undefined hides the card; a price of 0 is still offered. The check must stay below the
  // hooks, because React needs the same hooks to run in the same order on every render.
  if (price === undefined) return null;
  // The second row is marked by !isChosen, so exactly one row is marked at a time, and declining
  // is what shows until the programme is chosen. The button that opens the sheet appears only when
  // there are offers to explain. Accordions are keyed by title, so two offers with the same title
  // would clash. The title's wrapper takes the free width, which pushes the chevron to the end of
  // the row.
  return (
    <View testID={ids.container} style={styles.card}>
      <Words isTitle testID={ids.title} styleName="uiHeadingSection" text={label("title")} />
      <Words testID={ids.bodyText} styleName="bodyBaseRegular" color="textBody" text={labels?.bodyText} />
      <View role="radiogroup" style={styles.rows}>
        <OptionRow
          testID={ids.confirmBtn}
          title={label("confirm")}
          price={formatMoney(price)}
          priceNote={label("perMonth")}
          isChosen={isChosen}
          onPress={() => choose(true)}
        />
        <OptionRow
          testID={ids.noThanksBtn}
          title={label("noThanks")}
          price={formatMoney(plainPrice)}
          priceNote={label("perMonth")}
          isChosen={!isChosen}
          onPress={() => choose(false)}
        />
      </View>
      {offers.length > 0 && (
        <Button
          variant="frameless"
          size="small"
          showChevron
          testID={ids.linkDescriptionModal}
          label={label("seeDescription")}
          style={styles.link}
          onPress={() => setIsOpen(true)}
        />
      )}
      <Sheet isVisible={isOpen} onCloseModal={() => setIsOpen(false)}>
        <View testID={ids.whatsNewModalActionSheet} style={styles.sheet}>
          <Words isTitle styleName="headingLgBold" text={labels?.whatsNew} />
          {offers.map(({ icon, title, description }) => (
            <Accordion
              key={title}
              variation="custom"
              testID={ids.whatsNewModalOpenCloseBtn}
              headerComponent={({ ChevronIcon }) => (
                <>
                  <OfferIcon name={icon} />
                  <View style={styles.offer}>
                    <Words testID={ids.whatsNewModalSectionTitle} styleName="headingXsMedium" text={title} />
                  </View>
                  {ChevronIcon}
                </>
              )}
            >
              <Words testID={ids.subText} styleName="bodySmRegular" color="textBody" text={description} />
            </Accordion>
          ))}
        </View>
      </Sheet>
    </View>
  );
}

/**
 * The satisfies clause requires an entry for each icon type and checks that each value is an
 * existing icon, so a new enum member fails type checking until it is added here. The as const
 * keeps the literal names that the lookup below relies on.
 */
const ICONS = {
  [TrevantOffersIconsTypes.DEVICE]: "Smartphone",
  [TrevantOffersIconsTypes.DOLLAR]: "Offer",
  [TrevantOffersIconsTypes.GRAPH]: "HighMeter",
  [TrevantOffersIconsTypes.CHECK]: "Check",
} as const satisfies Record<TrevantOffersIconsTypes, keyof typeof MyQuarvelIcons>;

/**
 * The cast only quiets the type checker; the name may be any string at run time. An unlisted one,
 * say "star", finds nothing in ICONS and falls back to the Check icon instead of crashing on an
 * undefined component.
 */
function OfferIcon({ name = "" }: { name?: string }) {
  const Icon = MyQuarvelIcons[ICONS[name as TrevantOffersIconsTypes] ?? "Check"];
  return <Icon size={IconSize._MD} colorKey="iconActive" />;
}

/**
 * The negative margin cancels the card's side padding for the button's box, leaving the button's
 * own padding to inset the label.
 */
const styles = StyleSheet.create({
  card: { gap: Space.sm, paddingHorizontal: Space.lg, paddingVertical: Space.md },
  rows: { gap: Space.sm },
  // The label stands where the rows begin.
  link: { alignSelf: "flex-start", marginLeft: -Space.lg },
  sheet: { gap: Space.xs, paddingBottom: Space.lg },
  offer: { flex: 1, marginLeft: Space.sm },
});
