/*
 * Draws one row for a chosen file, with a picture on the left, the words in the middle and an
 * optional button that removes it. `ThumbnailImage` decides what the picture is, from the type and
 * the address. The row keeps no state: pressing the button only calls `onRemove`, and the owner
 * has to take the file out of its list.
 */
import { formatFileSize } from "@quarvel/core/utils/pure";
import { CloseIconSvg } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import type { ChosenFile, DocumentType } from "./documentTypes";
import { ThumbnailImage } from "./ThumbnailImage";
import { translate } from "./texts";

interface DocumentThumbnailProps {
  /**
   * Name and size are enough, so a file without a local address can be listed too; an image then
   * gets an icon instead of its picture.
   */
  file: Pick<ChosenFile, "name" | "size"> & { uri?: string };
  type: DocumentType;
  /** Without it the file stays. */
  onRemove?: () => void;
  testID?: string;
}

/** A chosen file in a list: its picture, its name and its size. */
export function DocumentThumbnail({ file, type, onRemove, testID }: DocumentThumbnailProps) {
  const { MEDIUM_EMPHASIS } = useColors();
  // The bytes come back as a number and a unit, which are joined with a space for the second line.
  const { size, unitType } = formatFileSize(file.size);
  return (
    <View testID={testID} style={styles.row}>
      <View style={styles.picture}>
        <ThumbnailImage type={type} uri={file.uri} />
      </View>
      <View accessible style={styles.words}>
        <TextWithStyle styleName="bodyRegular" text={file.name} numberOfLines={2} />
        <TextWithStyle
          styleName="bodySmRegular"
          text={`${size} ${unitType}`}
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
      </View>
      {onRemove && (
        <Touchable
          accessibilityLabel={translate("documentUpload.remove", { name: file.name })}
          onPress={() => onRemove()}
          style={styles.remove}
        >
          <CloseIconSvg size={24} color={MEDIUM_EMPHASIS} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The remove box of 44 leaves 10 on each side of the 24 wide icon, so the area to press is larger
 * than the cross.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  picture: { width: Spacing["3XL"], alignItems: "center" },
  words: { flex: 1 },
  remove: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
});
