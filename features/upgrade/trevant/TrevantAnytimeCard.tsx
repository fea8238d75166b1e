/*
 * Draws the choice between taking the upgrade programme and declining it, with its benefits, a
 * price beside each choice and a sheet that explains more. The choice belongs to the parent: a
 * press only calls onSelect, and the card changes once isTrevantSelected comes back changed. The
 * one thing kept here is whether the sheet is open. Some words go through a label lookup, while
 * the rest are drawn just as they are passed in.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { Button } from "@quarvel/ui/design-system/button";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ChoiceCard, Sheet, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { getIcon } from "./icons";
import {
  getTrevantAnytimeConfirmContainerTestId,
  getTrevantAnytimeNoThanksContainerTestId,
  trevantAnytimeCardTestIds as ids,
} from "./testIds";
import { text } from "./texts";

/**
 * Every field is optional. The title, the link and the names of the two choices are looked up
 * through label, so they can be missing here without a check in the card; bodyText, subText and
 * the benefits are handed straight to Words.
 */
export interface TrevantAnytimeData {
  title?: string;
  bodyText?: string;
  subText?: string;
  /** What the programme brings, each with one of `TrevantOffersIconsTypes`. */
  benefits?: { icon?: string; text?: string }[];
  /** "How it works" */
  linkText?: string;
  /**
   * Without at least one section the link is not drawn, and as nothing else opens the sheet, a
   * title alone is never seen. Section titles also serve as React keys, so they should differ from
   * each other.
   */
  whatsNew?: { title?: string; sections?: { title?: string; description?: string }[] };
  confirmText?: string;
  noThanksText?: string;
}

interface TrevantAnytimeCardProps extends TrevantAnytimeData {
  /** With the programme's price beside each choice: "$41.10 per month". */
  confirmPrice?: string;
  noThanksPrice?: string;
  /**
   * Both choices are derived from this one value: false marks the refusal as chosen and the
   * programme as not. There is no state in which neither is chosen, so the parent has to start
   * with one of them.
   */
  isTrevantSelected: boolean;
  /**
   * Gets true from the programme's choice and false from the refusal. The card does not compare it
   * with the current choice, so the handler should cope with being told the same value again.
   */
  onSelect: (isTrevant: boolean) => void;
}

/** Takes the upgrade programme, or not. It stands below the pages that draw it, and so knows none of them. */
export function TrevantAnytimeCard({ isTrevantSelected, onSelect, ...card }: TrevantAnytimeCardProps) {
  // Set to true only by the link and back to false when the sheet asks to close. The sheet stays
  // in the tree meanwhile, which is why its content reads whatsNew with optional chaining.
  const [isOpen, setIsOpen] = useState(false);
  // Read once up here because a hook must not be called inside the loop over the benefits; each
  // icon is then given the same colour.
  const color = useColors("textSuccess");
  // The default covers only a missing list, not null. Each benefit's text is its React key, so two
  // alike in one list would clash.
  const { bodyText, subText, benefits = [], whatsNew } = card;
  // The lookup gets all props but the selection and its handler, so the two prices are in there
  // too, though they are drawn directly from card.
  const label = labelsOver(text, "trevantAnytime", card);
  return (
    <View testID={ids.container} style={styles.card}>
      <Words isTitle testID={ids.title} styleName="uiHeadingSection" text={label("title")} />
      <Words testID={ids.bodyText} styleName="bodyBaseRegular" color="textBody" text={bodyText} />
      {benefits.map(({ icon, text: benefit }) => (
        <View key={benefit} style={styles.benefit}>
          {getIcon(icon)(undefined, undefined, color)}
          <Words styleName="bodySmRegular" color="textBody" text={benefit} />
        </View>
      ))}
      <View role="radiogroup" style={styles.choices}>
        <ChoiceCard
          testID={getTrevantAnytimeConfirmContainerTestId(isTrevantSelected)}
          isChosen={isTrevantSelected}
          onPress={() => onSelect(true)}
        >
          <Words testID={ids.confirmBtn} styleName="headingXsMedium" text={label("confirmText")} />
          <Words styleName="bodySmRegular" color="textBodySubtle" text={card.confirmPrice} />
        </ChoiceCard>
        <ChoiceCard
          testID={getTrevantAnytimeNoThanksContainerTestId(!isTrevantSelected)}
          isChosen={!isTrevantSelected}
          onPress={() => onSelect(false)}
        >
          <Words testID={ids.noThanksBtn} styleName="headingXsMedium" text={label("noThanksText")} />
          <Words styleName="bodySmRegular" color="textBodySubtle" text={card.noThanksPrice} />
        </ChoiceCard>
      </View>
      <Words testID={ids.subText} styleName="bodyXsRegular" color="textBodySubtle" text={subText} />
      {!!whatsNew?.sections?.length && (
        <Button
          variant="frameless"
          size="small"
          showChevron
          testID={ids.linkDescriptionModal}
          label={label("linkText")}
          style={styles.link}
          onPress={() => setIsOpen(true)}
        />
      )}
      <Sheet isVisible={isOpen} onCloseModal={() => setIsOpen(false)}>
        <View testID={ids.whatsNewModalActionSheet} style={styles.sheet}>
          <Words isTitle styleName="headingLgBold" text={whatsNew?.title} />
          {whatsNew?.sections?.map((section) => (
            <Accordion
              key={section.title}
              variation="custom"
              testID={ids.whatsNewModalOpenCloseBtn}
              headerComponent={({ ChevronIcon }) => (
                <>
                  <View style={styles.section}>
                    <Words
                      testID={ids.whatsNewModalSectionTitle}
                      styleName="headingXsMedium"
                      text={section.title}
                    />
                  </View>
                  {ChevronIcon}
                </>
              )}
            >
              <Words styleName="bodySmRegular" color="textBody" text={section.description} />
            </Accordion>
          ))}
        </View>
      </Sheet>
    </View>
  );
}

/**
 * Distances come from gap on the containers, which counts only children that are drawn: when the
 * link is left out, no empty space stays behind and no margin needs changing.
 */
const styles = StyleSheet.create({
  card: { gap: Space.sm },
  benefit: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  choices: { gap: Space.xs },
  // The label stands where the rows begin.
  link: { alignSelf: "flex-start", marginLeft: -Space.lg },
  sheet: { gap: Space.xs, paddingBottom: Space.lg },
  section: { flex: 1 },
});
