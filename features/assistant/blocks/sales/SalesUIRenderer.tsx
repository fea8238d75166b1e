/*
 * Renders one sales answer from the banner down to the buttons, with a bottom sheet for its
 * modals. Presses on the card, the links and the buttons meet in `follow`, which opens a modal,
 * opens an address or replies through the answer context. A single choice without a submit button
 * goes another way: `SelectionList` sends that reply itself, because it needs the outcome. The
 * modal state lives in the renderer, so all parts share one sheet.
 */
import { Summary } from "@quarvel/features/assistant/bubbles";
import {
  ButtonType,
  openUrl,
  type SalesComponents,
  type SalesCta,
  type SalesModal,
  type SalesSelectionList,
} from "@quarvel/features/assistant/conversation";
import { List, type ListRow } from "@quarvel/ui/design-system/list";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAnswer } from "../answer/AnswerContext";
import { LinkButton, layout, Panel } from "../answer/layout";
import { useRemembered } from "../answer/useRemembered";
import { rowTitle } from "../selection/choiceRows";
import { vozidiSalesTestIds as ids } from "../testIds";
import { text } from "../texts";
import { PromoCard } from "./PromoCard";
import { SalesButtonsList } from "./SalesButtonsList";

/** Does what a call to action names: opens its modal or its address, else answers with the words. */
type Follow = (words: string, cta?: SalesCta, selectedValues?: string[]) => void;

export function SalesUIRenderer({ sales }: { sales: SalesComponents }) {
  const { bannerImageUrl, content, contentCTA, promoCard, selectionList, tipContent, tipContentCTA } = sales;
  const { reply } = useAnswer();
  const [modal, setModal] = useState<SalesModal>();
  // Kept apart from `modal`, so closing only flips this flag and the sheet stays mounted with its
  // title and text.
  const [isModalVisible, setIsModalVisible] = useState(false);

  // Ids are compared as strings, so 7 finds "7". Entries without an id are passed over first, or
  // `String(undefined)` would match a call to action that names no modal.
  const modalOf = ({ modalIdToOpen }: SalesCta) =>
    sales.modalInput?.find(({ id }) => id !== undefined && String(id) === String(modalIdToOpen));

  // The reply carries data only if there is a value or a selection; with neither, the words go
  // alone. An empty array still counts as a selection, since arrays are truthy.
  const follow: Follow = (words, cta = {}, selectedValues = undefined) => {
    const { modalIdToOpen, url, value } = cta;
    // A modal id goes before an address, and an address before a reply. An id that finds no modal
    // clears the sheet and ends there, without a reply.
    if (modalIdToOpen) {
      const named = modalOf(cta);
      setModal(named);
      setIsModalVisible(!!named);
    } else if (url) openUrl(url);
    else void reply(words, value || selectedValues ? { value, selectedValues } : undefined);
  };

  const link = (cta?: SalesCta | null) => {
    // A call to action without a label of its own still gets a link if its modal is found, under
    // the general "details" words. One with an address alone gets no link, as it has no words to
    // show.
    const label = cta?.label || (cta && modalOf(cta) && text("assistantBlocks.details"));
    return !!cta && !!label && <LinkButton label={label} onPress={() => follow(label, cta)} />;
  };

  return (
    <View style={layout.blocks}>
      {!!bannerImageUrl && <ImageBanner imageUrl={bannerImageUrl} />}
      {content.map((line, index) => (
        <Summary key={index} text={line} />
      ))}
      {promoCard && (
        <PromoCard
          {...promoCard}
          onPress={contentCTA ? () => follow(promoCard.title, contentCTA) : undefined}
        />
      )}
      {link(contentCTA)}
      {selectionList && <SelectionList list={selectionList} follow={follow} />}
      {!!tipContent && (
        <Panel isTinted>
          <Summary styleName="bodySmRegular" text={tipContent} />
          {link(tipContentCTA)}
        </Panel>
      )}
      <SalesButtonsList
        components={sales.buttons}
        onButtonClick={({ labels, cta }) => follow(labels, cta?.[0])}
      />
      {modal && (
        <Modal
          variation="bottomSheet"
          isVisible={isModalVisible}
          onCloseModal={() => setIsModalVisible(false)}
          headerText={modal.title}
          modalCloseButtonTestId={ids.bottomsheetCloseBtn}
        >
          <View testID={ids.modalContent} style={layout.sheet}>
            {[modal.message ?? []].flat().map((line, index) => (
              <Summary key={index} text={line} />
            ))}
          </View>
        </Modal>
      )}
    </View>
  );
}

function ImageBanner({ imageUrl }: { imageUrl: string }) {
  return (
    <View testID={ids.imageBannerContainer} style={styles.bannerFrame}>
      <RemoteImage testID={ids.imageBanner} uri={imageUrl} resizeMode="cover" style={styles.banner} />
    </View>
  );
}

/** A submit button sends what is chosen. Without one, a single choice goes out at once. */
function SelectionList({ list, follow }: { list: SalesSelectionList; follow: Follow }) {
  const { values, isMultiSelect, actionButtons, headerLabel } = list;
  const { reply } = useAnswer();
  const [selected, setSelected] = useRemembered<string[]>(list, "selected", () => []);
  // For example, a single choice with no submit button sends at once. Add a submit button and
  // `choose` only marks the row, leaving `follow` to send `selected` on the press. A multiple
  // choice does not send from its rows in either case.
  const sendsAtOnce = !isMultiSelect && !actionButtons.some(({ type }) => type === ButtonType.SUBMIT);

  async function choose(chosen: string[], row: ListRow) {
    setSelected(chosen);
    // The row is marked before the reply is awaited, and `selected` here is still the choice from
    // before the press. With "a" chosen, a press on "b" marks "b", and an outcome other than
    // "taken" puts the mark back on "a".
    if (sendsAtOnce && (await reply(rowTitle(row), { value: row.id })) !== "taken") setSelected(selected);
  }

  return (
    <View style={layout.column}>
      {!!headerLabel && (
        <Text testID={ids.headerTestId} role="heading" styleName="headingSmBold" text={headerLabel} />
      )}
      <List
        variant="segmented"
        testID={ids.selectionList}
        scrollEnabled={false}
        data={values}
        multiple={isMultiSelect}
        selectedItemsId={selected}
        onChange={choose}
      />
      <SalesButtonsList
        components={actionButtons}
        awaitsSelection={isMultiSelect && selected.length === 0}
        onButtonClick={({ labels, type, cta }) =>
          follow(labels, cta?.[0], type === ButtonType.SUBMIT ? selected : undefined)
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bannerFrame: { overflow: "hidden", borderRadius: BorderRadius._16 },
  banner: { width: "100%", height: 240 },
});
