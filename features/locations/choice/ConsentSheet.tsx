/*
 * Leads the customer through two steps in one sheet: an introduction, then the list of devices to
 * share. One page state picks the content, the footer button and the back arrow, and it also goes
 * to useDeviceChoice and ChoiceSheet so that reports name the step in view. The choice is held
 * beside that state rather than inside a step, and it is emptied on the way back and after the
 * sheet has been hidden. A successful save calls onClose through the choice.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { StepGuide, Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { View } from "react-native";
import type { LocationLabels } from "../records";
import { reportClick, reportPage } from "../reports";
import { SheetBackButton, SheetCloseButton } from "../sheetButtons";
import type { LocationCardData } from "../state";
import { text } from "../texts";
import { ChoiceSheet } from "./ChoiceSheet";
import { DeviceSelection } from "./DeviceSelection";
import { useDeviceChoice } from "./useDeviceChoice";

const INTRODUCTION = "consentIntroductionPage";
const CHOOSE_DEVICES = "consentChooseDevicesPage";

/**
 * Each key completes the name of a text, so "see" draws locations.introduction.see. The order here
 * is the order on the screen.
 */
const PROMISES = [
  { key: "see", Icon: MyQuarvelIcons.Map },
  { key: "reach", Icon: MyQuarvelIcons.Message2 },
  { key: "decide", Icon: MyQuarvelIcons.Lock },
] as const;

interface ConsentSheetProps {
  locations: LocationCardData;
  isVisible: boolean;
  onClose(): void;
}

export function ConsentSheet({ locations, isVisible, onClose }: ConsentSheetProps) {
  const [page, setPage] = useState<typeof INTRODUCTION | typeof CHOOSE_DEVICES>(INTRODUCTION);
  // With nothing changed, the close button is reported as leading to activityLander; with a toggle
  // touched and differing from what is saved, as leading to unsavedChangesModal.
  const choice = useDeviceChoice(locations, { page, below: "activityLander", onClose });
  const { labels } = locations;
  const isChoosing = page === CHOOSE_DEVICES;

  // Going back drops the toggles without the popup's question, so the list starts from what is
  // saved when the customer returns to it.
  function handleGoBackInConsent() {
    // While a save is on its way the arrow does nothing: the toggles must not be reset before the
    // outcome is known.
    if (choice.state === "sending") return;
    reportClick(CHOOSE_DEVICES, "Back_Arrow", INTRODUCTION);
    choice.restore();
    setPage(INTRODUCTION);
  }

  // Sharing needs at least one device: an empty chosen list disables the button, one ctn enables
  // it. The introduction's button only turns the page and sends nothing.
  return (
    <ChoiceSheet
      {...{ page, isVisible, choice, labels }}
      accessibilityHeaderLabel={labels.enableLocationSharing}
      customHeader={
        <Header onBack={isChoosing ? handleGoBackInConsent : undefined} onClose={choice.askToClose} />
      }
      onModalHide={() => {
        // Only after hiding, so the introduction doesn't flash up while the sheet closes, and the
        // next opening begins with it.
        setPage(INTRODUCTION);
        // ChoiceSheet reports only what it shows itself, so the return to the page beneath is
        // reported here.
        reportPage("activityLander");
      }}
      button={
        isChoosing ? (
          <Button
            label={text("locations.choice.share")}
            disabled={choice.chosen.length === 0}
            showSpinner={choice.state === "sending"}
            onPress={choice.save}
          />
        ) : (
          <Button label={text("locations.introduction.next")} onPress={() => setPage(CHOOSE_DEVICES)} />
        )
      }
    >
      <StepGuide step={page}>
        {isChoosing ? (
          <>
            <ConsentScreenTopText {...labels} />
            <DeviceSelection {...{ locations, choice }} />
          </>
        ) : (
          <Introduction />
        )}
      </StepGuide>
    </ChoiceSheet>
  );
}

/**
 * Leaving out onBack leaves out the arrow, which is how the introduction gets a close button
 * alone.
 */
function Header({ onBack, onClose }: { onBack?(): void; onClose(): void }) {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <SheetCloseButton onPress={onClose} />
      {onBack && <SheetBackButton label={text("locations.back")} onPress={onBack} />}
    </View>
  );
}

function Introduction() {
  const styles = useStyles();
  return (
    <>
      <View style={styles.top}>
        <MyQuarvelPictograms.PinpointArea size={Space._6Xl} />
        <Heading text={text("locations.introduction.title")} />
      </View>
      {PROMISES.map(({ key, Icon }) => (
        <View key={key} style={styles.promise}>
          <Icon size={IconSize._MD} colorKey="iconLink" />
          <Text
            styleName="bodyBaseRegular"
            text={text(`locations.introduction.${key}`)}
            customStyle={styles.words}
          />
        </View>
      ))}
      <Text
        styleName="bodySmRegular"
        text={text("locations.introduction.notice")}
        customStyle={styles.notice}
      />
    </>
  );
}

function ConsentScreenTopText({ chooseDevices, selectedDevicesInfo }: LocationLabels) {
  const styles = useStyles();
  return (
    <View style={styles.top}>
      <Heading text={chooseDevices} />
      <Text
        styleName="bodySmRegular"
        text={selectedDevicesInfo}
        maxFontSizeMultiplier={1.75}
        customStyle={styles.centred}
      />
    </View>
  );
}

function Heading({ text }: { text?: string }) {
  const styles = useStyles();
  return (
    <Text
      role="heading"
      styleName="uiHeadingModalLg"
      text={text}
      maxFontSizeMultiplier={1.75}
      customStyle={styles.heading}
    />
  );
}

/**
 * The header is laid out in reverse: the close button comes first in the tree but stands at the
 * far end of the row, with the back arrow opposite.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  header: { flexDirection: "row-reverse", alignItems: "center", justifyContent: "space-between" },
  top: { alignItems: "center", gap: Space.xs },
  heading: { textAlign: "center", color: colors.textHeading },
  centred: { textAlign: "center" },
  promise: { flexDirection: "row", gap: Space.sm },
  words: { flex: 1 },
  notice: { color: colors.textBodySubtle },
}));
