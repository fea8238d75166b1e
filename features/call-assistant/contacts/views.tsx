/*
 * Draws the two faces of the contacts step: an invitation while nobody has been handed over, and
 * the list of those whom the assistant knows. Both get their words and handlers from the caller
 * and draw nothing unless `shouldRender` is set. A press on a row's bin goes up through the list,
 * which notes the row's id, to the caller's `onDeleteContact`; `showLoader` comes back down and
 * marks that row. The list changes only when the caller passes other contacts.
 */
import type { ButtonRecord } from "@quarvel/features/call-assistant/common";
import { contactsListTestID } from "@quarvel/features/call-assistant/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { stackedRows } from "@quarvel/platform/lists";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { useCallback, useState } from "react";
import { FlatList, Pressable, ScrollView, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { buildDisplayName } from "./contactRules";
import { ContactLine, ContactsEmptyStateImage, NavigationButtons, TitleAndDescription } from "./pieces";
import type { ContactRow, EmptyContactsLabels, SelectedContactsLabels } from "./records";
import { text } from "./texts";

interface EmptyContactsListScreenProps {
  data: EmptyContactsLabels;
  onPressPositiveButton: () => void;
  onPressNegativeButton: () => void;
  shouldRender: boolean;
}

/** Nobody has been handed over yet. */
export function EmptyContactsListScreen({ data, shouldRender, ...buttons }: EmptyContactsListScreenProps) {
  // `shouldRender` is taken out by name, so what is left in `buttons` is just the two press
  // handlers, spread onto NavigationButtons below.
  if (!shouldRender) return null;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.scrolled}>
        <TitleAndDescription title={data.title} description={data.description} />
        <ContactsEmptyStateImage />
      </ScrollView>
      <NavigationButtons positiveButton={data.ctaImportContacts} negativeButton={data.ctaSkip} {...buttons} />
    </View>
  );
}

interface SelectedContactsScreenProps {
  data: SelectedContactsLabels;
  selectedContacts: ContactRow[];
  onDone: () => void;
  onPressAddMore: () => void;
  onDeleteContact: (contact: ContactRow) => void;
  /**
   * Set while a removal is under way. It locks the bins of all rows, but shows the loader on the
   * one that was pressed.
   */
  showLoader: boolean;
  shouldRender: boolean;
}

/** Those whom the assistant knows. */
export function SelectedContactsScreen(props: SelectedContactsScreenProps) {
  const { data, selectedContacts, onDone, onPressAddMore, onDeleteContact, showLoader, shouldRender } = props;
  // Returning null here skips no hook, as this component calls none. A hook added later has to
  // stand above this line.
  if (!shouldRender) return null;
  return (
    <View style={styles.page}>
      <View style={styles.upper}>
        <TitleAndDescription title={data.title} description={data.description} />
        <AddMoreContacts
          title={data.listHeaderTitle}
          ctaAddMore={data.ctaAddMore}
          numOfAddedContacts={selectedContacts.length}
          onPressAddMore={onPressAddMore}
        />
        <SelectedContactsList
          selectedContacts={selectedContacts}
          onDelete={onDeleteContact}
          showLoader={showLoader}
        />
      </View>
      <NavigationButtons positiveButton={data.ctaNext} onPressPositiveButton={onDone} />
    </View>
  );
}

interface AddMoreContactsProps {
  title?: string;
  ctaAddMore?: ButtonRecord;
  numOfAddedContacts: number;
  onPressAddMore: () => void;
}

/**
 * The title may come from the back end or from the app's own texts, and the mark in it is replaced
 * by the count: "Contacts: [[numOfImportedContacts]]" with 4 contacts reads "Contacts: 4". A title
 * without the mark is shown unchanged, and without `ctaAddMore` there is no button.
 */
function AddMoreContacts({ title, ctaAddMore, numOfAddedContacts, onPressAddMore }: AddMoreContactsProps) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <View style={styles.addMore}>
      <TextWithStyle
        text={title?.replace("[[numOfImportedContacts]]", String(numOfAddedContacts))}
        styleName="headingMedium"
        numberOfLines={1}
        customStyle={[styles.count, { color: HIGH_EMPHASIS }]}
      />
      {ctaAddMore && (
        <ButtonWithStyle
          variant="btnDefSecondaryFW"
          text={ctaAddMore.title}
          customStyle={styles.more}
          onPress={() => {
            // Reported before the handler runs, so the click is passed on before anything that the
            // handler does to the screen.
            reportClick(ctaAddMore.linkClick);
            onPressAddMore();
          }}
        />
      )}
    </View>
  );
}

interface SelectedContactsListProps {
  selectedContacts: ContactRow[];
  onDelete: (contact: ContactRow) => void;
  showLoader: boolean;
}

/**
 * Remembers which row was pressed, because `showLoader` from the caller is one flag for the whole
 * list. With rows a, b and c and a press on b, the loader shows on b alone while a and c are
 * merely disabled.
 */
function SelectedContactsList({ selectedContacts, onDelete, showLoader }: SelectedContactsListProps) {
  const [deletedId, setDeletedId] = useState<string>();
  const remove = useCallback(
    (contact: ContactRow) => {
      // The id is never reset: once `showLoader` is off it has no effect, and the next press
      // overwrites it.
      setDeletedId(contact.id);
      onDelete(contact);
    },
    [onDelete],
  );
  // The index in the key keeps two rows with the same recordID apart: 7 at places 0 and 1 gives
  // 7_0 and 7_1. In return, removing a row changes the keys of those below it, so a row should
  // keep no state of its own.
  return (
    <HiddenFromReplay style={styles.list}>
      <FlatList
        testID={contactsListTestID.contactsFlatList}
        data={selectedContacts}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={stackedRows}
        ItemSeparatorComponent={Hairline}
        keyExtractor={({ recordID }, index) => `${recordID}_${index}`}
        renderItem={({ item }) => (
          <SelectedContactsListItem
            item={item}
            onDelete={remove}
            showLoader={showLoader && item.id === deletedId}
            disabled={showLoader}
          />
        )}
      />
    </HiddenFromReplay>
  );
}

function Hairline() {
  const { OUTLINE } = useColors();
  return <View style={{ height: 1, backgroundColor: OUTLINE }} />;
}

interface SelectedContactsListItemProps {
  item: ContactRow;
  onDelete: (contact: ContactRow) => void;
  showLoader: boolean;
  disabled: boolean;
}

/**
 * The bin stays off while the row has no id, since the back end deletes by id. useHandedContacts
 * gives a contact an empty id until the back end's own is known. A bin that is off looks the same
 * as one that is being pressed.
 */
function SelectedContactsListItem({ item, onDelete, showLoader, disabled }: SelectedContactsListItemProps) {
  return (
    <ContactLine item={item} showLoader={showLoader}>
      <Pressable
        testID={contactsListTestID.trashIcon}
        accessibilityRole="button"
        accessibilityLabel={text("callAssistantContacts.remove", { name: buildDisplayName(item) })}
        disabled={disabled || !item.id}
        onPress={() => onDelete(item)}
        style={({ pressed }) => [styles.trash, (pressed || disabled || !item.id) && styles.pressed]}
      >
        <TrashIconSvg />
      </Pressable>
    </ContactLine>
  );
}

const TrashIconSvg = () => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none">
    <Path
      d="M3 5h14M7.5 5V3h5v2M5 5l.7 12h8.6L15 5M8.3 8.3v5.4M11.7 8.3v5.4"
      stroke="#C70032"
      strokeWidth={1.4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/**
 * In the header, `count` and `more` share what the gap leaves at 3 to 2, so 250 points become 150
 * and 100. The bin's picture is 20 wide but its press area is 44, with the picture at the right
 * edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  scrolled: { flexGrow: 1 },
  upper: { flex: 1 },
  addMore: { flexDirection: "row", alignItems: "center", gap: Spacing.S, marginTop: Spacing.L },
  count: { flex: 3 },
  more: { flex: 2 },
  list: { flex: 1, marginTop: Spacing.XS },
  trash: { width: 44, height: 44, alignItems: "flex-end", justifyContent: "center" },
  pressed: { opacity: Opacity.M },
});
