/*
 * Renders the content of a modal: an optional HTML body, then sections of lines or accordions,
 * then up to three buttons. Selectable lines and the cancel and accept buttons all go through
 * answer, which replies and closes. Links in the body go through follow, which closes and opens
 * the url. Visibility belongs to the caller, so closing here only means calling onClose.
 */
import { openUrl } from "@quarvel/features/assistant/conversation";
import { useFontScale, useWindowSize } from "@quarvel/platform/appearance";
import { Button } from "@quarvel/ui/design-system/button";
import { getTextStyle, scaleTextStyle, Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  FontFamily,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { HtmlView } from "@quarvel/ui/library/html";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useAnswer } from "../answer/AnswerContext";
import { LinkButton, layout } from "../answer/layout";
import type { ModalRecord } from "../records";
import { text } from "../texts";
import { type ModalLine, sectionsOf } from "./modalSections";

interface GenericModalProps {
  /**
   * The step in it is sent back with each answer, so the reply names the step it belongs to.
   */
  modal: ModalRecord;
  /** An answer is awaited. */
  isAnswering?: boolean;
  /**
   * Must hide the modal, since nothing here does so itself. It runs on the close button, after an
   * answer is sent and before a link is opened.
   */
  onClose: () => void;
}

/** What stands in a modal under its title. Whatever leads elsewhere closes it; an answer waits for the one before it. */
export function GenericModal({ modal, isAnswering, onClose }: GenericModalProps) {
  const { modalBody, acceptButtonText, step } = modal;
  const { reply } = useAnswer();

  // Takes the words to show and the value to submit separately, because they can differ. The reply
  // is started but not awaited, so the modal closes without knowing its outcome.
  function answer(words: string, selectedValue: string) {
    void reply(words, { step, type: "Modal", formData: { selectedValue } });
    onClose();
  }

  // Closing is requested before the url is opened, so the sheet is already on its way out when
  // openUrl runs.
  function follow(url: string) {
    onClose();
    openUrl(url);
  }

  const cancel = text("assistantBlocks.cancel");
  const accept = acceptButtonText || text("assistantBlocks.accept");
  // Switched-off buttons leave a falsy entry, which the filter at the end removes. Accept also
  // appears when it merely has a text of its own, even without its flag. Close sends nothing, so
  // unlike the other two it stays usable while an answer is awaited.
  const buttons = [
    modal.cancelButtonEnabled && {
      testID: "cancel-button",
      label: cancel,
      disabled: isAnswering,
      // The label comes from the app's texts, but the submitted value is the fixed word "cancel".
      onPress: () => answer(cancel, "cancel"),
    },
    (modal.acceptButtonEnabled || !!acceptButtonText) && {
      testID: "accept-button",
      label: accept,
      disabled: isAnswering,
      // With an acceptButtonText of "Book", both the words and the value are "Book". Without one,
      // the words come from the app's texts and the value is "accept".
      onPress: () => answer(accept, acceptButtonText || "accept"),
    },
    modal.closedButtonEnabled && {
      testID: "close-button",
      label: text("assistantBlocks.close"),
      onPress: onClose,
    },
  ].filter((button) => !!button);

  return (
    <View style={layout.sheet}>
      {!!modalBody && <ModalBody html={modalBody} onLinkPress={follow} />}
      {sectionsOf(modal).map(({ isAccordion, lines }, index) =>
        isAccordion ? (
          <InternalAccordion key={index} lines={lines} />
        ) : (
          <Lines key={index} {...{ lines, answer, isAnswering }} />
        ),
      )}
      {buttons.length > 0 && (
        <View style={layout.centred}>
          {buttons.map((button) => (
            <Button key={button.testID} size="small" variant="secondary" style={layout.button} {...button} />
          ))}
        </View>
      )}
    </View>
  );
}

function ModalBody({ html, onLinkPress }: { html: string; onLinkPress: (url: string) => void }) {
  const { body, a, p } = useStyles();
  const { width } = useWindowSize();
  // The body colour comes after the text style and so wins over it. Flattening turns the result
  // into one plain object, with an empty one as the fallback.
  const baseStyle =
    StyleSheet.flatten(scaleTextStyle([getTextStyle("bodyBaseRegular"), body], useFontScale())) ?? {};
  // The HTML is laid out in the window width less Space.lg on either side.
  return (
    <HtmlView {...{ html, baseStyle, onLinkPress }} tagsStyles={{ a, p }} width={width - 2 * Space.lg} />
  );
}

interface LinesProps {
  lines: ModalLine[];
  /**
   * Gets the line's header as the words and its selectionValue as the value.
   */
  answer: (words: string, value: string) => void;
  isAnswering?: boolean;
}

/**
 * A line is a link only if it has a selectionValue; the test is for undefined, so an empty string
 * still counts as a choice.
 */
function Lines({ lines, answer, isAnswering }: LinesProps) {
  return (
    <View style={layout.column}>
      {lines.map(({ header, descriptiveText, selectionValue }, index) => (
        <View key={index} style={layout.lines}>
          {selectionValue === undefined ? (
            <Text styleName="bodyBaseMedium" text={header} />
          ) : (
            <LinkButton
              label={header}
              disabled={isAnswering}
              onPress={() => answer(header, selectionValue)}
            />
          )}
          {!!descriptiveText && <Text styleName="bodySmRegular" text={descriptiveText} />}
        </View>
      ))}
    </View>
  );
}

/** One entry is open at a time, and a second press closes it. */
function InternalAccordion({ lines }: { lines: ModalLine[] }) {
  const styles = useStyles();
  // Read on the first render only, and the first marked line wins. If none is marked, findIndex
  // gives -1, which matches no index; pressing an open entry sets the same -1 to close it.
  const [open, setOpen] = useState(() => lines.findIndex(({ isOpenAtFirst }) => isOpenAtFirst));
  return (
    <View>
      {lines.map(({ header, descriptiveText }, index) => {
        const isOpen = index === open;
        const Chevron = isOpen ? MyQuarvelIcons.ChevronUp : MyQuarvelIcons.ChevronDown;
        return (
          <View key={index} style={styles.entry}>
            <Pressable
              testID={`accordion-header-${index}`}
              role="button"
              aria-expanded={isOpen}
              onPress={() => setOpen(isOpen ? -1 : index)}
              style={[layout.row, styles.header]}
            >
              <Text styleName="bodyBaseMedium" text={header} customStyle={layout.fill} />
              <Chevron size={IconSize._MD} colorKey="iconLink" />
            </Pressable>
            {isOpen && (
              <Text
                testID={`accordion-body-${index}`}
                styleName="bodySmRegular"
                text={descriptiveText}
                customStyle={styles.opened}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  body: { color: colors.textBody },
  a: { color: colors.textLink, fontFamily: FontFamily.sansMedium },
  p: { marginTop: Space.none, marginBottom: Space.xs },
  entry: { borderBottomWidth: BorderWidth.md, borderColor: colors.uiContainersStroke },
  header: { minHeight: Space._3Xl, paddingVertical: Space.xs },
  opened: { paddingBottom: Space.sm },
}));
