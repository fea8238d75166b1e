/*
 * Draws the sheet in which the customer types an address or picks a recent one. The outer
 * component owns the window and the result, while Search runs useLocationSearch and shows one
 * thing at a time: a problem, the suggestions or the recent places. A found address is put in a
 * ref and the sheet is asked to close; once it has hidden, handOver gives the address to the
 * parent. The wording combines the built-in texts with those of the server.
 */
import { labelsOver, translate } from "@quarvel/core/i18n";
import type { MapPoint } from "@quarvel/platform/map";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Modal } from "@quarvel/ui/design-system/modal";
import { SearchBar } from "@quarvel/ui/design-system/search-bar";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Spoken } from "@quarvel/ui/page-pieces";
import { type Ref, useRef } from "react";
import { Pressable, ScrollView, type TextInput, useWindowDimensions, View } from "react-native";
import type { SearchError } from "../records";
import { useMapExtendedData } from "../state";
import { searchLocationCloseButtonTestId } from "../testIds";
import { text } from "../texts";
import { type FoundAddress, useLocationSearch } from "./useLocationSearch";

interface SearchLocationBottomSheetProps {
  isVisible: boolean;
  onClose(): void;
  /**
   * Called after onClose, once the sheet has hidden, and only if an address was found.
   */
  onLocationUpdate(address: string, place: MapPoint): void;
}

/**
 * The server's group is undefined when it sent no texts for the search, which leaves the built-in
 * ones under networkMap.search.
 */
const useSearchWords = () =>
  labelsOver(text, "networkMap.search", useMapExtendedData().texts.networkSearchLocation);

export function SearchLocationBottomSheet({
  isVisible,
  onClose,
  onLocationUpdate,
}: SearchLocationBottomSheetProps) {
  const styles = useStyles();
  // Read through the hook, so the height of the content follows when the phone is turned.
  const { height } = useWindowDimensions();
  const title = useSearchWords()("title");
  // A ref and not state, because nothing on the screen depends on it: setting it causes no new
  // render, and handOver reads the latest value when the sheet hides.
  const found = useRef<FoundAddress>(undefined);
  // Handed down through Search to the SearchBar, so that the sheet can focus the field once its
  // window is shown.
  const field = useRef<TextInput>(null);

  // Only once the sheet has gone: iOS opens no window while another closes.
  function handOver() {
    if (found.current) onLocationUpdate(found.current.address, found.current.place);
    // Without this, opening the sheet again and closing it without a choice would hand over the
    // earlier address a second time.
    found.current = undefined;
  }

  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={onClose}
      onModalHide={handOver}
      // Android keeps the keyboard from a field that was chosen before its window could take any.
      onModalShow={() => field.current?.focus()}
      accessibilityHeaderLabel={title}
      disableScroll
      customContentViewStyle={{ height }}
      customHeader={
        <View style={styles.bar}>
          <Pressable
            role="button"
            accessibilityLabel={translate("genericTexts.closeText")}
            hitSlop={Space.sm}
            testID={searchLocationCloseButtonTestId}
            onPress={onClose}
          >
            <MyQuarvelIcons.Close size={IconSize._MD} />
          </Pressable>
          <Text
            role="heading"
            styleName="headingSmBold"
            text={title}
            allowFontScaling={false}
            customStyle={styles.title}
          />
        </View>
      }
    >
      <Search
        field={field}
        onFound={(address) => {
          // Stored before the close is asked for, since handOver reads it when the sheet has
          // hidden.
          found.current = address;
          onClose();
        }}
      />
    </Modal>
  );
}

interface SearchProps {
  field: Ref<TextInput>;
  onFound(found: FoundAddress): void;
}

function Search({ field, onFound }: SearchProps) {
  const styles = useStyles();
  const { texts } = useMapExtendedData();
  const word = useSearchWords();
  const search = useLocationSearch(onFound);
  const { problem, suggestions, recent } = search;

  // The order of the checks is the order of importance: a problem hides the suggestions, and
  // suggestions hide the recent places. With no recent places either, nothing is drawn, not even
  // the heading.
  function content() {
    // Handled first because the server has no texts for this case. It also narrows problem to the
    // keys that networkSearchLocation knows, which the lookup below relies on.
    if (problem === "notAllowed")
      return (
        <SearchProblem
          title={text("networkMap.search.notAllowed.title")}
          subtitle={text("networkMap.search.notAllowed.subtitle")}
        />
      );
    if (problem) {
      // Two problems share the built-in "notFound" words, though the server can word each of them
      // under its own key. For errorAddressToCoordinates the built-in title is
      // networkMap.search.notFound.title.
      const builtIn = problem === "errorAutoCompleteService" ? "failed" : "notFound";
      const say = labelsOver(text, `networkMap.search.${builtIn}`, texts.networkSearchLocation?.[problem]);
      return <SearchProblem title={say("title")} subtitle={say("subtitle")} />;
    }
    // An empty list is truthy as well, so it does not bring the recent places back; only undefined
    // does.
    if (suggestions)
      return (
        <LocationList
          locations={suggestions}
          onLocationSelected={(address) => search.onLocationSelected(address, true)}
        />
      );
    if (recent.length === 0) return null;
    return (
      <>
        <Text
          role="heading"
          styleName="headingXsMedium"
          text={word("recentTopTab")}
          customStyle={styles.heading}
        />
        <LocationList
          locations={recent}
          onLocationSelected={(address) => search.onLocationSelected(address, false)}
          onRemove={search.forget}
        />
      </>
    );
  }

  // Submitting sends the typed words without the spaces around them, and blank input stops at the
  // && and sends nothing. They count as a suggestion, not as a recent address, in the report. With
  // keyboardShouldPersistTaps set to "handled", a tap on a row works at once while the keyboard is
  // open, where the default would spend the first tap on closing it.
  return (
    <>
      <SearchBar
        ref={field}
        value={search.typed}
        onChangeText={search.type}
        placeholder={word("searchHint")}
        returnKeyLabel={word("keyboardSearchLabel")}
        onSubmitEditing={() => search.typed.trim() && search.onLocationSelected(search.typed.trim(), true)}
        trailing={search.isBusy && <LoadingIndicator />}
        containerStyle={styles.field}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {content()}
      </ScrollView>
    </>
  );
}

interface LocationListProps {
  locations: string[];
  onLocationSelected(address: string): void;
  /** For the recent ones. */
  onRemove?(address: string): void;
}

function LocationList({ locations, onLocationSelected, onRemove }: LocationListProps) {
  const styles = useStyles();
  // onRemove also decides the look: with it, rows get the history icon and a delete button,
  // without it a pin.
  const Icon = onRemove ? MyQuarvelIcons.History : MyQuarvelIcons.Pinpoint;
  // The address doubles as the React key of its row; the stored recent places hold each address
  // once.
  return locations.map((address) => (
    <View key={address} style={styles.row}>
      <Pressable
        role="button"
        onPress={() => onLocationSelected(address)}
        style={({ pressed }) => [styles.place, pressed && styles.pressed]}
      >
        <Icon size={IconSize._MD} colorKey="iconNeutralSubtle" />
        <Text styleName="bodyBaseRegular" text={address} customStyle={styles.address} />
      </Pressable>
      {onRemove && (
        <Pressable
          role="button"
          accessibilityLabel={text("networkMap.search.forget", { address })}
          hitSlop={Space.sm}
          onPress={() => onRemove(address)}
        >
          <MyQuarvelIcons.Trash size={IconSize._MD} colorKey="iconNeutralSubtle" />
        </Pressable>
      )}
    </View>
  ));
}

/**
 * Title and subtitle reach Spoken as one string, so "Nothing found" and "Try again" become
 * "Nothing found. Try again".
 */
function SearchProblem({ title, subtitle }: SearchError) {
  const styles = useStyles();
  return (
    <Spoken words={`${title}. ${subtitle}`} style={styles.problem}>
      <MyQuarvelPictograms.Search size={Space._6Xl} />
      <Text styleName="headingLgBold" text={title} customStyle={[styles.heading, styles.centred]} />
      <Text styleName="bodyBaseRegular" text={subtitle} customStyle={styles.centred} />
    </Spoken>
  );
}

/**
 * The title's right margin is as wide as the close icon on its left, which keeps the centred text
 * in the middle of the bar.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  bar: { flexDirection: "row", alignItems: "center" },
  title: { flex: 1, marginRight: IconSize._MD, textAlign: "center", color: colors.textHeading },
  field: { marginHorizontal: Space.lg },
  content: { paddingHorizontal: Space.lg, paddingTop: Space.md },
  heading: { color: colors.textHeading },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    borderBottomWidth: BorderWidth.md,
    borderBottomColor: colors.uiContainersStroke,
  },
  place: { flex: 1, flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.md },
  address: { flex: 1 },
  pressed: { opacity: Opacity._80 },
  problem: { alignItems: "center", gap: Space.xs, paddingTop: Space.xl },
  centred: { textAlign: "center" },
}));
