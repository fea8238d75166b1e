/*
 * Draws a card with a heading, one check-marked row for each perk and, when terms were given, a
 * link that opens them in a bottom sheet. The card hands the terms on whole, and the part that
 * draws them keeps the open state itself, so opening the sheet does not draw the perk rows again.
 * Both button labels fall back to the built-in texts when the content has none or an empty one.
 */
import { AnalyticsMORVASK } from "@quarvel/core/analytics";
import { plainText, replaceSupTagHtmlToSuperscript } from "@quarvel/core/utils/pure";
import { BenefitsModalTermsAndConditions, type TermsAndConditions } from "@quarvel/features/benefits/hub";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { kindrelBenefitsPageTestsIds } from "../testIds";
import { text } from "../texts";

const testIds = kindrelBenefitsPageTestsIds.MEMBERSHIP_PERKS_CARD;

interface PerksTerms extends TermsAndConditions {
  seeMoreText?: string;
  gotItText?: string;
}

export interface MembershipPerks {
  title?: string;
  perks?: string[];
  terms?: PerksTerms;
}

/**
 * Without perks the list is empty and the heading stands alone, or with the terms. The perk's own
 * text is the React key, so the texts within one card have to differ.
 */
export default function KindrelBenefitsMembershipPerksCard({ title, perks = [], terms }: MembershipPerks) {
  return (
    <PageCard style={styles.stack}>
      <Text accessibilityRole="header" styleName="headingSmBold" text={title} />
      {perks.map((perk) => (
        <KindrelBenefitsMembershipPerksItem key={perk} perk={perk} />
      ))}
      {terms && <KindrelBenefitsMembershipPerksTerm {...terms} />}
    </PageCard>
  );
}

/**
 * The text takes the width that the icon leaves, so a long perk wraps beside the check mark.
 */
const KindrelBenefitsMembershipPerksItem = ({ perk }: { perk: string }) => (
  <View style={styles.perk}>
    <MyQuarvelIcons.Check size={IconSize._MD} colorKey="iconInfo" />
    <Text
      styleName="bodyBaseRegular"
      customStyle={styles.words}
      text={plainText(replaceSupTagHtmlToSuperscript(perk))}
    />
  </View>
);

/**
 * Takes out the three texts that it shows itself; what is left in `terms` goes to the body of the
 * sheet.
 */
function KindrelBenefitsMembershipPerksTerm({ seeMoreText, gotItText, modalTitle, ...terms }: PerksTerms) {
  const [isOpen, setIsOpen] = useState(false);
  // Serves both the sheet's own closing and the button, so either way the closing is reported.
  function close() {
    setIsOpen(false);
    AnalyticsMORVASK.modalClosed();
  }
  return (
    <>
      <Button
        testID={testIds.termAndConditionTitle}
        variant="frameless"
        label={seeMoreText || text("benefitsPage.seeTerms")}
        onPress={() => setIsOpen(true)}
      />
      <Modal
        variation="bottomSheet"
        testID={testIds.termAndConditionModal}
        isVisible={isOpen}
        headerText={modalTitle}
        onCloseModal={close}
      >
        <View style={styles.terms}>
          <BenefitsModalTermsAndConditions termsAndConditions={terms} />
          <Button
            testID={testIds.gotItButton}
            label={gotItText || text("benefitsPage.gotIt")}
            onPress={close}
          />
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  stack: { gap: Space.sm },
  perk: { flexDirection: "row", gap: Space.sm },
  words: { flex: 1 },
  terms: { gap: Space.lg, paddingHorizontal: Space.lg },
});
