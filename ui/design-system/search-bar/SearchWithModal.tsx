import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type ReactNode, useRef, useState } from "react";
import { Pressable, StyleSheet, type TextInput, View } from "react-native";
import { SmallSearchBar, type SmallSearchBarProps, useSearchStyles } from "./SmallSearchBar";
import { PARENT_HORIZONTAL_PADDING, SearchSizeEnum } from "./searchBarConstants";
import { translate } from "./texts";

export type SearchWithModalProps = SmallSearchBarProps & {
  /** The results, under the field; told how to go back to the page when one is chosen. */
  children?: ReactNode | ((close: () => void) => ReactNode);
  onOpen?: () => void;
  onClose?: () => void;
};

/** On the page it only looks like a field: a press opens a page with the field and its results. */
export function SearchWithModal({ children, onOpen, onClose, ...search }: SearchWithModalProps) {
  const { value, placeholder = translate("searchBar.search"), size = SearchSizeEnum.BASE } = search;
  const [isOpen, setIsOpen] = useState(false);
  const styles = useSearchStyles();
  const field = useRef<TextInput>(null);

  const open = () => {
    setIsOpen(true);
    onOpen?.();
  };
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[placeholder, value].filter(Boolean).join(", ")}
        onPress={open}
        style={({ pressed }) => [
          styles.frame,
          styles[size],
          pressed && styles.pressed,
          search.containerStyle,
        ]}
      >
        <MyQuarvelIcons.Search size={IconSize._MD} colorKey="iconNeutralSubtle" />
        <Text
          text={value || placeholder}
          styleName="bodyBaseRegular"
          numberOfLines={1}
          customStyle={value ? styles.typed : styles.placeholder}
        />
      </Pressable>
      <Modal
        variation="fullScreen"
        visible={isOpen}
        onClose={close}
        // Android keeps the keyboard from a field that was chosen before its window could take any.
        onShow={() => field.current?.focus()}
        accessibilityLabel={placeholder}
      >
        <View style={layout.header}>
          <SmallSearchBar {...search} ref={field} containerStyle={layout.field} />
          <Button
            variant="frameless"
            label={translate("searchBar.cancel")}
            onPress={close}
            style={layout.cancel}
          />
        </View>
        <View style={layout.results}>{typeof children === "function" ? children(close) : children}</View>
      </Modal>
    </>
  );
}

const layout = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: Space.sm, marginBottom: Space.md },
  field: { flex: 1 },
  cancel: { paddingHorizontal: 0 },
  // Results run from edge to edge and keep their own inset.
  results: { flex: 1, marginHorizontal: -PARENT_HORIZONTAL_PADDING },
});
