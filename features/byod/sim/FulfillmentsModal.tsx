/*
 * Shows a sheet with two ways to get a SIM and stores the one that is pressed. The choice is not
 * kept here: each way reads it from the store to mark itself, and sends its own selection there
 * when pressed. Whether the sheet is open belongs to the owner, who is told through onClose both
 * when the sheet is dismissed and when a way is chosen.
 */
import { useAppSelector } from "@quarvel/core/store";
import { dispatchSetFulfillmentSelection, selectByodPurchase } from "@quarvel/features/buying/choice";
import { FulfillmentSelection } from "@quarvel/features/buying/names";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ChoiceCard, Sheet, Words } from "@quarvel/ui/page-pieces";
import { type ComponentType, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { type Fulfillments, getFulfillmentsModal, type WayToSim } from "../byodService";
import { fulfillmentsModalTestIds as ids } from "../testIds";
import { text } from "../texts";
import { MailMeASimCardIcon, OnDemandActivationIcon } from "./icons";

interface FulfillmentsModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Asks how the SIM comes. Its words are the back end's; without them the choice is still there. */
export function FulfillmentsModal({ isVisible, onClose }: FulfillmentsModalProps) {
  // Starts empty, so the local words show until the load ends.
  const [content, setContent] = useState<Fulfillments>({});
  // Runs once for each mount, even while the sheet is hidden, so the words may be there before it
  // first opens.
  useEffect(() => {
    // An empty result leaves the state as it was, because content.title would throw on undefined.
    void getFulfillmentsModal().then((loaded) => loaded && setContent(loaded));
  }, []);
  // The fallback works for each way separately: if only the mail words come, the eSIM way keeps
  // its local text and hint. Within a way the words are taken as a whole, so a missing hint is not
  // filled in. The title falls back on an empty text too.
  return (
    <Sheet isVisible={isVisible} headerText={content.title || text("byod.chooseSim")} onCloseModal={onClose}>
      <View testID={ids.FulfillmentsModalText} role="radiogroup" style={styles.ways}>
        <Way
          onChosen={onClose}
          Icon={OnDemandActivationIcon}
          selection={FulfillmentSelection.ON_DEMAND_ACTIVATION}
          testID={ids.FulfillmentsModalOnDemandButton}
          words={content.onDemand ?? { text: text("byod.esim"), subtext: text("byod.esimHint") }}
        />
        <Way
          onChosen={onClose}
          Icon={MailMeASimCardIcon}
          selection={FulfillmentSelection.MAIL_ME_A_SIM}
          testID={ids.FulfillmentsModalMailButton}
          words={content.mail ?? { text: text("byod.card"), subtext: text("byod.cardHint") }}
        />
      </View>
    </Sheet>
  );
}

interface WayProps {
  Icon: ComponentType;
  selection: FulfillmentSelection;
  words: WayToSim;
  testID: string;
  /**
   * Called after the selection has been sent to the store.
   */
  onChosen: () => void;
}

/**
 * Compares its own selection with the stored one, so choosing one way unmarks the other without
 * either knowing of it. Before a choice neither is marked.
 */
function Way({ Icon, selection, words, testID, onChosen }: WayProps) {
  const { fulfillmentSelection } = useAppSelector(selectByodPurchase);
  // The selection is sent first and the sheet closed second, so the owner already finds the new
  // choice when it reacts. Pressing the marked way again simply closes the sheet.
  function choose() {
    dispatchSetFulfillmentSelection(selection);
    onChosen();
  }
  return (
    <ChoiceCard testID={testID} isChosen={fulfillmentSelection === selection} onPress={choose}>
      <View style={styles.way}>
        <Icon />
        <View style={styles.words}>
          <Words styleName="headingXsMedium" text={words.text} />
          <Words styleName="bodySmRegular" color="textBodySubtle" text={words.subtext} />
        </View>
      </View>
    </ChoiceCard>
  );
}

const styles = StyleSheet.create({
  ways: { gap: Space.sm, paddingBottom: Space.lg },
  way: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
});
