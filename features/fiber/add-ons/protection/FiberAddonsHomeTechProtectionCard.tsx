/*
 * Draws the protection offer in the classic design and, if the record has questions, adds a link
 * to them inside the offer. The link and the sheet share no state here: the press opens the sheet
 * by its id, and the sheet is mounted right beside the link.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { AddonOffer } from "../offer/AddonOffer";
import type { FiberHomeTechProtectionRecord } from "../records";
import { text } from "../texts";
import { ClassicFaqSheet, openClassicFaq } from "./ClassicFaqSheet";
import { fiberAddonsHomeTechProtectionCardTestIds as testIDs } from "./faqIds";

/**
 * `faq` is taken out first, so the offer receives the plain add-on record.
 */
export function FiberAddonsHomeTechProtectionCard({ faq, ...record }: FiberHomeTechProtectionRecord) {
  const color = useColors("BLUE");
  return (
    <AddonOffer record={record} testIDs={testIDs}>
      {faq && (
        <>
          <Touchable testID={testIDs.seeOurFaqLine} accessibilityRole="button" onPress={openClassicFaq}>
            <View style={styles.line}>
              <TextWithStyle
                styleName="bodyMedium"
                text={faq.lineText || text("fiberAddOns.questions")}
                customStyle={{ color }}
              />
            </View>
          </Touchable>
          <ClassicFaqSheet faq={faq} />
        </>
      )}
    </AddonOffer>
  );
}

/**
 * A minimum and not a fixed height, so the line can grow with larger text.
 */
const styles = StyleSheet.create({ line: { minHeight: 44, justifyContent: "center" } });
