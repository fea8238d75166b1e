/*
 * Shows the address book in a modal where contacts can be searched and ticked. The rows are
 * grouped under letters, filtered by the search text and flattened into one list of headings and
 * contacts. Ticks are kept as record ids, apart from that list, and are turned back into rows when
 * the customer presses Done. Contacts whose number is already known appear ticked and locked, and
 * are left out of what is passed on.
 */
import { contactsListTestID } from "@quarvel/features/call-assistant/names";
import { openAppSettings } from "@quarvel/platform/links";
import { stackedRows } from "@quarvel/platform/lists";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { QuarvelModal, type QuarvelModalProps } from "@quarvel/ui/library/modal";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useCallback, useDeferredValue, useMemo, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ContactItem } from "./ContactItem";
import {
  formatContactListNumber,
  getContactsFilteredBySearchValue,
  groupContactsByFirstLetter,
} from "./contactRules";
import type { ContactRow, ContactsLabels } from "./records";
import { ContactsSearchInput, TopSection } from "./selectorPieces";
import { text } from "./texts";

/**
 * The rows are expected in their final order: grouping keeps it, apart from moving digits to the
 * front, and nothing here sorts by name.
 */
interface ContactsSelectorProps extends Pick<QuarvelModalProps, "setToastMessagesFuncs"> {
  isVisible: boolean;
  labels: ContactsLabels["contactsListModal"];
  rows: ContactRow[];
  /** The numbers of those who were handed over before: on another phone, the address book has other ids. */
  known: ReadonlySet<string>;
  /**
   * Adds a line above the list that opens the app's settings when pressed.
   */
  hasSomeOnly: boolean;
  /**
   * Locks the rows, both buttons and the modal's own close request while the upload runs, so
   * neither the choice nor the modal can be changed from here meanwhile.
   */
  isSending: boolean;
  onCancel: () => void;
  /**
   * Receives whole rows rather than ids, in the order of the address book and not in that of
   * ticking.
   */
  onDone: (chosen: ContactRow[]) => void;
}

/** The address book, from which the customer ticks whom the assistant should know. */
export const ContactsSelector = ({ isVisible, setToastMessagesFuncs, ...content }: ContactsSelectorProps) => (
  <QuarvelModal
    visible={isVisible}
    animationType="slide"
    onRequestClose={content.isSending ? undefined : content.onCancel}
    setToastMessagesFuncs={setToastMessagesFuncs}
  >
    {isVisible && <Selector {...content} />}
  </QuarvelModal>
);

/**
 * The two kinds are told apart by the key "letter", which a ContactRow must therefore not get.
 */
type Item = { letter: string } | ContactRow;

/**
 * The set has to hold normalised numbers: "(512) 555-0100" is looked up as "+15125550100", so a
 * number kept as it was written would not be found.
 */
const isKnownTo = (known: ReadonlySet<string>, { phoneNumber }: ContactRow) =>
  known.has(formatContactListNumber(phoneNumber));

/**
 * Mounted only while the modal is visible, so each opening starts with an empty search and no
 * ticks. After a failed upload it stays mounted, and so the ticks survive.
 */
function Selector(props: Omit<ContactsSelectorProps, "isVisible" | "setToastMessagesFuncs">) {
  const { labels, rows, known, hasSomeOnly, isSending, onCancel, onDone } = props;
  const { FULL_WIDTH_CARD, MEDIUM_EMPHASIS } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const [search, setSearch] = useState("");
  // Ids of ticked contacts. A tick outlasts a search that hides its row, because filtering touches
  // the items alone.
  const [chosen, setChosen] = useState<ReadonlySet<string | undefined>>(new Set());

  // Depends on the rows alone, so typing filters the groups without building them again.
  const sections = useMemo(
    () => [...groupContactsByFirstLetter(rows)].map(([letter, data]) => ({ letter, data })),
    [rows],
  );
  // The field answers at once; the list follows.
  const sought = useDeferredValue(search);
  const items = useMemo(() => {
    // Keyboards add a blank to the words that they suggest.
    const wanted = sought.trim();
    // A blank search must skip the filter, which drops contacts without a given name whatever is
    // sought.
    const found = wanted ? getContactsFilteredBySearchValue(wanted, sections) : sections;
    // Contacts without a first name are grouped under "" and get no heading: Ann under "A" and one
    // nameless contact become the heading A, Ann, and then the nameless one.
    return found.flatMap(({ letter, data }): Item[] => (letter ? [{ letter }, ...data] : data));
  }, [sections, sought]);

  // Works from the previous set, so the callback needs no dependencies and quick taps build on
  // each other. React needs a new Set to notice the change.
  const toggle = useCallback(({ recordID }: ContactRow) => {
    setChosen((before) => {
      const after = new Set(before);
      // delete tells whether the id was there: if so it is now unticked, if not it gets ticked.
      if (!after.delete(recordID)) after.add(recordID);
      return after;
    });
  }, []);

  // The known numbers, the ticks and the sending flag belong to the dependencies; without them the
  // rows would be drawn from old values.
  const renderItem = useCallback(
    ({ item }: { item: Item }) => {
      if ("letter" in item) {
        return (
          <TextWithStyle
            text={item.letter}
            styleName="bodySmMedium"
            accessibilityRole="header"
            customStyle={[styles.letter, { color: MEDIUM_EMPHASIS }]}
          />
        );
      }
      // Someone known is shown ticked although the id need not be in `chosen`, and cannot be
      // unticked here.
      const isKnown = isKnownTo(known, item);
      return (
        <ContactItem
          item={item}
          isChecked={isKnown || chosen.has(item.recordID)}
          disabled={isKnown || isSending}
          onContactsPress={toggle}
        />
      );
    },
    [known, chosen, isSending, toggle, MEDIUM_EMPHASIS],
  );

  // Done filters the rows by tick and leaves out known numbers. This matters after a partial
  // upload: the ticks remain, but those who arrived are known once the list is read again, and the
  // next press sends the rest. The prefix in the keys of headings keeps them apart from record
  // ids.
  return (
    <HiddenFromReplay
      style={[styles.page, { backgroundColor: FULL_WIDTH_CARD, paddingTop: top + Spacing.XS }]}
    >
      <TopSection
        cancel={labels.cancel}
        title={labels.title}
        done={labels.done}
        isCancelDisabled={isSending}
        isDoneDisabled={isSending || chosen.size === 0}
        onCancelPress={onCancel}
        onDonePress={() => onDone(rows.filter((row) => chosen.has(row.recordID) && !isKnownTo(known, row)))}
      />
      <ContactsSearchInput {...labels.search} value={search} onChangeValue={setSearch} />
      {hasSomeOnly && (
        <TextWithStyle
          text={text("callAssistantContacts.someOnly")}
          styleName="bodySmRegular"
          accessibilityRole="button"
          onPress={() => void openAppSettings()}
          customStyle={[styles.someOnly, { color: MEDIUM_EMPHASIS }]}
        />
      )}
      <View style={styles.list}>
        <FlatList
          testID={contactsListTestID.contactsFlatList}
          data={items}
          renderItem={renderItem}
          keyExtractor={(item) => ("letter" in item ? `letter ${item.letter}` : `${item.recordID}`)}
          keyboardShouldPersistTaps="handled"
          initialNumToRender={14}
          windowSize={7}
          contentContainerStyle={[items.length > 0 && stackedRows, { paddingBottom: bottom + Spacing.L }]}
          ListEmptyComponent={
            <TextWithStyle
              text={text(search ? "callAssistantContacts.noMatch" : "callAssistantContacts.noContacts")}
              styleName="bodyRegular"
              customStyle={[styles.nobody, { color: MEDIUM_EMPHASIS }]}
            />
          }
        />
        {isSending && <LoadingSpinner overlay />}
      </View>
    </HiddenFromReplay>
  );
}

/**
 * The list takes the height that the parts above it leave, which gives FlatList a bounded area to
 * scroll in.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Spacing.L },
  list: { flex: 1 },
  letter: { paddingTop: Spacing.M },
  someOnly: { paddingVertical: Spacing.XS },
  nobody: { textAlign: "center", paddingVertical: Spacing.XL },
});
