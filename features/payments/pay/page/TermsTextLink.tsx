/*
 * Shows a line of text ending in an underlined link, and opens the terms in a modal when the line
 * is pressed. Whether the modal is open is kept here; the owner supplies the content and may
 * listen to opening and closing.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { TermsModal } from "@quarvel/features/payments/parts";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook } from "@quarvel/ui/theme";
import { useState } from "react";
import { Pressable } from "react-native";

interface TermsTextLinkProps {
  preLinkText: string;
  linkText: string;
  termsAndConditionsModalTitle: string;
  /** HTML */
  termsAndConditionsContent?: string;
  onTermsAndConditionLinkClick?: () => void;
  onTermsAndConditionClose?: () => void;
}

export function TermsTextLink(props: TermsTextLinkProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  // Missing or empty content leaves out the whole line, so no link leads to an empty modal. The
  // hooks stay above this return to run on every render.
  if (!props.termsAndConditionsContent) return null;
  return (
    <>
      <Pressable
        testID={getGeneratedTestID("payment_tos")}
        role="link"
        style={styles.row}
        onPress={() => {
          setIsOpen(true);
          props.onTermsAndConditionLinkClick?.();
        }}
      >
        <TextWithStyle styleName="bodyXsRegular" text={`${props.preLinkText} `} customStyle={styles.words}>
          <TextWithStyle
            styleName="bodyXsRegular"
            text={props.linkText}
            customStyle={[styles.words, styles.link]}
          />
        </TextWithStyle>
      </Pressable>
      <TermsModal
        visible={isOpen}
        title={props.termsAndConditionsModalTitle}
        content={props.termsAndConditionsContent}
        onCloseModal={() => {
          // The owner hears of the closing before the state changes; if its callback throws, the
          // modal stays open.
          props.onTermsAndConditionClose?.();
          setIsOpen(false);
        }}
      />
    </>
  );
}

/**
 * The minimum height keeps a single line of small text easy to press.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { minHeight: 44, justifyContent: "center" },
  words: { textAlign: "center", color: colors.MEDIUM_EMPHASIS },
  link: { textDecorationLine: "underline" },
}));
