/*
 * Tells that service is suspended or canceled, with a sheet that names the accounts. The labels
 * come from the props or else from the store, and the same set goes to the content and to the
 * sheet. The card holds the sheet's open state: the info icon in the header toggles it, and the
 * sheet's own buttons set it to false. While there is neither a text nor a title, a spinner takes
 * the place of the content.
 */
import { useAppSelector } from "@quarvel/core/store";
import {
  type SuspendedCanceledLabels,
  selectSuspendedCanceledCardData,
} from "@quarvel/features/account-overview/state";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { darkRoundInfoIcon, lightRoundInfoIcon } from "@quarvel/ui/icons/info";
import { HeartsIcon } from "@quarvel/ui/icons/support";
import { ActivityIndicator } from "@quarvel/ui/library/loaders";
import { Touchable } from "@quarvel/ui/library/touchable";
import { useState } from "react";
import { View } from "react-native";
import { suspendedCanceledIds as testIds } from "../testIds";
import { text } from "../texts";

/**
 * True only when both are missing or empty, so either one alone is enough to show the content.
 */
const isEmptyTexts = (message?: string, title?: string) => !message && !title;

/** Tells a customer that their service is suspended or canceled, and on request on which accounts. */
export function SuspendedCanceledCard(props: { labels?: SuspendedCanceledLabels }) {
  const styles = useStyles();
  const stored = useAppSelector(selectSuspendedCanceledCardData);
  // The labels are taken as a whole, not field by field: a set in the props hides the stored one
  // even where it lacks a title. The last fallback keeps the spreads and the content working
  // before anything is stored.
  const labels = props.labels ?? stored?.labels ?? {};
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  return (
    <PageCard style={styles.card} testID={testIds.container}>
      <SuspendedCanceledContent {...labels} onInfoPress={() => setIsSheetOpen(!isSheetOpen)} />
      <SuspendedCanceledActionSheet
        {...labels}
        isVisible={isSheetOpen}
        onCloseModal={() => setIsSheetOpen(false)}
      />
    </PageCard>
  );
}

/**
 * The handler travels with the labels because the content hands all its props on to the header.
 */
type ContentProps = SuspendedCanceledLabels & { onInfoPress: () => void };

function SuspendedCanceledContent(props: ContentProps) {
  const styles = useStyles();
  const isDark = useIsDarkMode();
  // No text and no title is taken as not loaded yet. The hooks above have to run in this case too,
  // since the labels may arrive on a later render.
  if (isEmptyTexts(props.text, props.title)) return <ActivityIndicator size={25} />;
  return (
    <>
      <SuspendedCanceledHeader {...props} />
      {HeartsIcon(isDark, 90, 90)}
      <Text
        styleName="headingLgBold"
        text={props.text}
        customStyle={styles.centred}
        testID={testIds.contentText}
      />
    </>
  );
}

/**
 * Shows the title and, if there are accounts, the info icon beside it. Without accounts the sheet
 * would have nothing to tell, so there is no way to open it.
 */
function SuspendedCanceledHeader({ title, accounts, onInfoPress }: ContentProps) {
  const styles = useStyles();
  // Both icons are functions of width and height, so the theme picks the function and the call
  // below gives the size.
  const infoIcon = useIsDarkMode() ? darkRoundInfoIcon : lightRoundInfoIcon;
  return (
    <View style={styles.header}>
      <Text
        styleName="bodyBaseRegular"
        text={title}
        customStyle={styles.centred}
        testID={testIds.headerText}
      />
      {!!accounts && (
        <Touchable
          aria-label={text("overviewTemplates.infoLinkAccessibilityLabel")}
          onPress={onInfoPress}
          style={styles.info}
          testID={testIds.headerIcon}
        >
          {infoIcon(16, 16)}
        </Touchable>
      )}
    </View>
  );
}

type SheetProps = SuspendedCanceledLabels & { isVisible: boolean; onCloseModal: () => void };

/**
 * Repeats the card's title above the accounts text. It keeps no state: the modal's own close and
 * the button both call the same handler, and the card then passes isVisible as false.
 */
function SuspendedCanceledActionSheet({ title, accounts, isVisible, onCloseModal }: SheetProps) {
  const styles = useStyles();
  return (
    <Modal
      variation="bottomSheet"
      {...{ isVisible, onCloseModal }}
      headerText={title}
      customContentViewStyle={styles.sheet}
      testID={testIds.actionSheetWrapper}
      headerTestId={testIds.actionSheetTitle}
      modalCloseButtonTestId={testIds.actionSheetCloseBtn}
    >
      <Text styleName="bodyBaseRegular" text={accounts} testID={testIds.actionSheetText} />
      <Button label={text("overviewTemplates.gotIt")} onPress={onCloseModal} />
    </Modal>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { alignItems: "center", gap: Space.sm, paddingVertical: Space.lg },
  header: { flexDirection: "row", alignItems: "center", maxWidth: "100%" },
  centred: { flexShrink: 1, textAlign: "center", color: colors.textHeading },
  // A touch area of 44 points that takes the room of 24.
  info: {
    width: 44,
    height: 44,
    margin: -10,
    marginLeft: -6,
    alignItems: "center",
    justifyContent: "center",
  },
  sheet: { paddingHorizontal: Space.lg, gap: Space.lg },
}));
