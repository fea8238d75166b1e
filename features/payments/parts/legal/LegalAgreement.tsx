/*
 * Shows a lock and a legal sentence whose marked words open the full text in a sheet. Whether the
 * sheet is open is the only state, and it is kept here: the link sets it, and closing the sheet
 * clears it. The caller's two callbacks only hear of these events and can't prevent them.
 */
import { FormattedText } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { View } from "react-native";
import { legalAgreementTestId } from "../testIds";
import { TermsModal } from "./TermsModal";

export interface LegalAgreementProps {
  /** "[[…]]" marks the words that open the whole text. */
  legalText?: string;
  /** HTML */
  longLegalContent?: string;
  /** The title over the whole text. */
  longLegalModalText?: string;
  longLegalModalCtaText?: string;
  onLegalLinkClick?: () => void;
  /**
   * Runs for the sheet's button as well as for its other ways to close, since TermsModal has one
   * handler for all.
   */
  onLongLegalClose?: () => void;
}

/** What a customer agrees to in one sentence, with the way to all of it. Nobody agrees to what can't be read. */
export function LegalAgreement(props: LegalAgreementProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  // Either text missing or empty hides the sentence and the sheet together. The return must stay
  // below the hooks, or their number would change between renders when the texts arrive later.
  if (!props.legalText || !props.longLegalContent) return null;

  return (
    <View testID={legalAgreementTestId.container} style={styles.agreement}>
      <MyQuarvelIcons.Lock
        testID={legalAgreementTestId.icon}
        size={IconSize._SM}
        colorKey="iconNeutralSubtle"
      />
      <View testID={legalAgreementTestId.legalTextWrapper} style={styles.words}>
        <FormattedText
          text={props.legalText}
          textStyleKey="legalRegular"
          textCustomStyle={styles.text}
          additionalTextProps={{ testID: legalAgreementTestId.formattedTextLink }}
          onLinkClick={() => {
            // The sheet is asked to open before the caller is told, so it does so even where no
            // callback is given.
            setIsOpen(true);
            props.onLegalLinkClick?.();
          }}
        />
      </View>
      <TermsModal
        visible={isOpen}
        title={props.longLegalModalText}
        content={props.longLegalContent}
        ctaText={props.longLegalModalCtaText}
        onCloseModal={() => {
          // TermsModal doesn't hide itself; without this it would stay open after every attempt to
          // close it.
          setIsOpen(false);
          props.onLongLegalClose?.();
        }}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  agreement: { flexDirection: "row", justifyContent: "center", gap: Space.xs },
  words: { flexShrink: 1 },
  text: { color: colors.textBodySubtle },
}));
