import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import type { WbbAgreement } from "@quarvel/features/wbb/feed";
import type { WBBLegalTypes } from "@quarvel/features/wbb/names";
import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { FormattedText } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { createOpenTCsModalLinkClick } from "../analyticsIds";
import { text } from "../texts";
import { clearHtmlTags, getTextWrapLink } from "./legalText";
import { TermsModal } from "./TermsModal";

export type AcceptedTerms = Partial<Record<WBBLegalTypes, boolean>>;

export interface TermsAndConditionsCardsProps {
  agreements?: WbbAgreement[];
  accepted: AcceptedTerms;
  onAccept: (agreement: WbbAgreement, isAccepted: boolean) => void;
  /** Boxes that are not ticked turn red. */
  isErrorModeOnNoData: boolean;
  isReloading: boolean;
  retry: () => void;
}

/** A box for each agreement; its words open the text. */
export function TermsAndConditionsCards(props: TermsAndConditionsCardsProps) {
  const { agreements, accepted, onAccept, isErrorModeOnNoData, isReloading, retry } = props;
  const { linkClick } = useWbbAnalytics();
  // Stays while the window slides away.
  const [shown, setShown] = useState<WbbAgreement>();
  const [isOpen, setIsOpen] = useState(false);

  if (!agreements?.length) {
    if (isReloading) return <LoadingSpinner />;
    return (
      <InlineMessage
        preset="urgent"
        message={text("wbbCheckout.noTerms")}
        link={{ text: text("wbbCheckout.tryAgain"), onPress: retry }}
      />
    );
  }

  function open(agreement: WbbAgreement) {
    linkClick(createOpenTCsModalLinkClick(agreement.type));
    setShown(agreement);
    setIsOpen(true);
  }

  return (
    <>
      {agreements.map((agreement) => {
        const isAccepted = accepted[agreement.type] === true;
        return (
          <View key={agreement.type} style={styles.row}>
            <CheckBox
              accessibilityLabel={clearHtmlTags(agreement.title)}
              selected={isAccepted}
              status={isErrorModeOnNoData && !isAccepted ? "error" : "default"}
              onPress={() => onAccept(agreement, !isAccepted)}
            />
            <Title agreement={agreement} onOpen={() => open(agreement)} />
          </View>
        );
      })}
      {shown && (
        <TermsModal
          agreement={shown}
          isVisible={isOpen}
          onClose={() => setIsOpen(false)}
          onAgree={() => {
            onAccept(shown, true);
            setIsOpen(false);
          }}
        />
      )}
    </>
  );
}

function Title({ agreement, onOpen }: { agreement: WbbAgreement; onOpen: () => void }) {
  const { titlePrefix = "", linkText, titleSuffix = "" } = getTextWrapLink(agreement.title, agreement.link);
  return (
    <View style={styles.title}>
      <FormattedText
        textStyleKey="bodyBaseRegular"
        parsedTextLinkCustomStyle={styles.link}
        text={`${titlePrefix}[[${linkText}]]${titleSuffix}`}
        onLinkClick={onOpen}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: 44 },
  title: { flex: 1 },
  link: { textDecorationLine: "underline" },
});
