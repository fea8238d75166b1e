/*
 * Shows the details behind a card's link, either in a dialog or in a sheet from the bottom. Both
 * windows differ only in their frame and hand the same props to one function that draws the
 * content. That function chooses between a single entry, rows and an accordion, and puts a message
 * above the lists if there is one. A press on a clickable row closes the window and sends the
 * row's words to the chat.
 */
import { HtmlMessage } from "@quarvel/features/chat/bubbles";
import { optionButtonClickHandler } from "@quarvel/features/chat/conversation";
import { BaseModal } from "@quarvel/features/chat/dialogs";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { getValueMapping, type Mappings } from "@quarvel/features/dialog";
import { Modal } from "@quarvel/ui/design-system/modal";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { CardPlace } from "../CardPlace";
import type { EntryList, ModalContent, ModalEntry } from "../contents";
import { ChatText, layout, Pair } from "../pieces";
import { shown } from "../shown";
import { text } from "../texts";

/**
 * The parent owns the visibility. The windows only ask to be closed through onRequestClose, and a
 * clickable row asks in the same way.
 */
interface GenericModalProps {
  visible: boolean;
  content: ModalContent;
  generation: CardPlace["generation"];
  onRequestClose: () => void;
}

export function GenericModal(props: GenericModalProps) {
  const { visible, content, onRequestClose } = props;
  return (
    <BaseModal
      visible={visible}
      modalHeader={content.title || text("chatCards.details")}
      onRequestClose={onRequestClose}
    >
      <Entries {...props} />
    </BaseModal>
  );
}

/**
 * Takes the same props as GenericModal, so a caller can swap one for the other without changing
 * anything else.
 */
export function BottomDrawer(props: GenericModalProps) {
  const { visible, content, onRequestClose } = props;
  return (
    <Modal
      variation="bottomSheet"
      isVisible={visible}
      headerText={content.title || text("chatCards.details")}
      onCloseModal={onRequestClose}
      customContentViewStyle={styles.drawer}
    >
      <Entries {...props} />
    </Modal>
  );
}

function Entries({ content, generation, onRequestClose }: GenericModalProps) {
  // The window is asked to close before the message goes out, and the sending is not awaited, so a
  // slow answer does not hold the window open.
  const clickHandler = (name: string, value: string | undefined) => {
    onRequestClose();
    void optionButtonClickHandler({ text: name, value });
  };
  // Draws either list by its own listType and mappings, so one may be an accordion while the other
  // is plain rows. The spelling "accordian" is the value compared with the data and must match it.
  const draw = (list: EntryList | undefined) =>
    list?.listType === "accordian" ? (
      <Accordion list={list} headingTestId={generation === "older" ? "downloadBill-test" : undefined} />
    ) : (
      list?.values?.map((entry, place) => (
        <EntryRow key={place} entry={entry} mappings={list.mappings} clickHandler={clickHandler} />
      ))
    );
  const { values, secondList, message, mappings } = content;
  // Content without values, second list or message is itself the one entry to show. An empty
  // values array counts as none.
  if (!values?.length && !secondList && !message) {
    // A shallow copy, so clearing the title below leaves the content object, whose title the
    // window's header reads, untouched.
    const entry: ModalEntry = { ...content };
    // The window has its title already. Only a link needs it here, too.
    if (!entry.clickable) entry.title = "";
    return <EntryRow entry={entry} mappings={mappings} clickHandler={clickHandler} />;
  }
  return (
    <View>
      {!!message && (
        <View style={styles.message}>
          <HtmlMessage contentOnly responseText={message} />
        </View>
      )}
      {draw(content)}
      {draw(secondList)}
    </View>
  );
}

/**
 * A value that is neither string nor number becomes empty text, so callers can join or test the
 * result without further checks.
 */
const fieldOf = (entry: ModalEntry, mappings: Mappings | undefined, field: string) =>
  shown(getValueMapping(entry, mappings, field, "yields"));

/**
 * The entry's own title wins; an empty one counts as missing and gives way to the mapped
 * displayName.
 */
const headingOf = (entry: ModalEntry, mappings: Mappings | undefined) =>
  entry.title || fieldOf(entry, mappings, "displayName");

interface EntryRowProps {
  entry: ModalEntry;
  mappings?: Mappings;
  clickHandler: (name: string, selectionValue: string | undefined) => void;
}

/**
 * Without clickable the row has no press handler. With it, the heading that is shown is also the
 * text that is sent, next to the entry's selectionValue.
 */
function EntryRow({ entry, mappings, clickHandler }: EntryRowProps) {
  const { colors } = useThemeContext();
  const heading = headingOf(entry, mappings);
  // Either part may be empty. Joining "" and "5 GB" gives " 5 GB", and the trim below removes the
  // leading space.
  const secondLine = ["description", "selectionValue"].map((field) => fieldOf(entry, mappings, field));
  return (
    <PressableSurface
      onPress={entry.clickable ? () => clickHandler(heading, entry.selectionValue) : undefined}
      style={(isPressed) => [styles.row, { borderColor: colors.borderColor }, isPressed && layout.faded]}
    >
      <Pair
        start={
          <ChatText
            text={heading}
            tone="linkTextColor"
            styleName="bodyBaseMedium"
            customStyle={[layout.shrinks, entry.clickable && layout.underlined]}
          />
        }
        end={<ChatText text={fieldOf(entry, mappings, "displayText")} styleName="bodyBaseMedium" />}
      />
      <ChatText text={secondLine.join(" ").trim()} tone="textcolor" />
    </PressableSurface>
  );
}

/** The panel that was toggled last stays marked, also once it is closed again. */
function Accordion({
  list: { values = [], mappings },
  headingTestId,
}: {
  list: EntryList;
  headingTestId?: string;
}) {
  const { colors } = useThemeContext();
  // Opens the first entry with expand set. If there is none, findIndex gives -1, which matches no
  // place, so all panels begin closed and unmarked. Later changes to the list do not reset this
  // state.
  const [marked, setMarked] = useState({ place: values.findIndex(({ expand }) => expand), isOpen: true });
  return values.map((entry, place) => {
    // One place is stored for the whole list, so at most one panel is open. With panel 0 open, a
    // press on 2 stores place 2 as open and thereby closes 0; a second press on 2 only turns
    // isOpen to false.
    const isMarked = place === marked.place;
    const isOpen = isMarked && marked.isOpen;
    const Chevron = isOpen ? MyQuarvelIcons.ChevronUp : MyQuarvelIcons.ChevronDown;
    return (
      <View
        key={place}
        style={[styles.panel, { borderColor: isMarked ? colors.linkTextColor : colors.borderColor }]}
      >
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          style={[layout.line, styles.panelHeading]}
          onPress={() => setMarked({ place, isOpen: !isOpen })}
        >
          <ChatText
            text={headingOf(entry, mappings)}
            testID={headingTestId}
            styleName="bodyBaseMedium"
            customStyle={layout.fills}
          />
          <Chevron size={20} color={colors.linkTextColor} />
        </Pressable>
        {isOpen && <ChatText text={entry.description} tone="incomingColor" customStyle={styles.message} />}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  drawer: { paddingHorizontal: Space.lg },
  message: { paddingBottom: Space.sm },
  row: { paddingVertical: Space.sm, borderTopWidth: 1 },
  panel: { borderTopWidth: 2 },
  panelHeading: { paddingVertical: Space.sm },
});
