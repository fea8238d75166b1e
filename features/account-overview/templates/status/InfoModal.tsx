/*
 * Shows an explanation in a bottom sheet and turns the parcel stores named in it into links. The
 * text is cut at the marked names, each name with a known address becomes a pressable piece, and
 * the pieces are put together again in one text. Whether the sheet is open is up to the caller.
 */
import { AbsoluteUrlCommand } from "@quarvel/features/account-overview/links";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { text } from "../texts";

export interface Information {
  title?: string;
  /** May name the parcel stores, as "[[UPS]]" and "[[FedEx Store]]". */
  text?: string;
  /** Each store's finder, by the store's name. */
  storeLinks?: Record<string, string | undefined>;
}

/** Splitting by it puts the stores' names at the odd places. */
const STORE = /\[\[(UPS|FedEx Store)\]\]/;

interface InfoModalProps extends Information {
  isVisible: boolean;
  onClose: () => void;
}

export default function InfoModal({
  title,
  text: body = "",
  storeLinks,
  isVisible,
  onClose,
}: InfoModalProps) {
  const styles = useStyles();
  // "Go to [[UPS]] today" becomes "Go to ", "UPS" and " today". The names land at odd places
  // because split keeps what the pattern captures, even when the text begins with a name, as an
  // empty piece then comes first.
  const pieces = body.split(STORE).map((piece, place) => {
    const href = place % 2 === 1 && storeLinks?.[piece];
    // A store without an address stays as plain text, already without its brackets.
    if (!href) return piece;
    return (
      <Text
        key={place}
        role="link"
        styleName="bodyBaseMedium"
        text={piece}
        customStyle={styles.link}
        onPress={() => new AbsoluteUrlCommand().execute({ href })}
      />
    );
  });
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={onClose}
      headerText={title}
      customContentViewStyle={styles.sheet}
    >
      <Text styleName="bodyBaseRegular" text={pieces} />
      <Button label={text("overviewTemplates.gotIt")} onPress={onClose} />
    </Modal>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  sheet: { paddingHorizontal: Space.lg, gap: Space.lg },
  link: { color: colors.textLink, textDecorationLine: "underline" },
}));
