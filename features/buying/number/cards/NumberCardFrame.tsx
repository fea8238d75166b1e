import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PortInNewNumberModalFS } from "../fresh/PortInNewNumberModalFS";
import { PortInKeepMyNumberModalFS } from "../keep/PortInKeepMyNumberModalFS";
import { NumberPortInShortLegalFS } from "../legal/NumberPortInShortLegal";
import { type NumberModalId, NumberPortInModals, portInNumberTestIds } from "../names";
import type { NumberModalProps, NumberPortInCardData } from "../numberCard";
import type { ShownNumberOption } from "../useNumberCard";
import { ChooseDifferentOptionFS } from "./ChooseDifferentOption";

interface NumberCardFrameProps {
  data?: NumberPortInCardData;
  modal: NumberModalProps;
  openModal: NumberModalId | undefined;
  setOpenModal: (id: NumberModalId | undefined) => void;
  children: ReactNode;
}

/** What the two newer cards have in common: their title and their sheets. */
export function NumberCardFrame({ data, modal, openModal, setOpenModal, children }: NumberCardFrameProps) {
  const hide = () => setOpenModal(undefined);
  return (
    <View testID={portInNumberTestIds.NumberPortInCard} style={styles.card}>
      <Words isTitle styleName="headingLgBold" text={data?.title} />
      <Words styleName="bodyBaseRegular" color="textBody" text={data?.subtitle} />
      {children}
      <PortInKeepMyNumberModalFS {...modal} isVisible={openModal === NumberPortInModals.KEEP} hide={hide} />
      <PortInNewNumberModalFS
        {...modal}
        isVisible={openModal === NumberPortInModals.NEW_NUMBER}
        hide={hide}
      />
    </View>
  );
}

interface AboutOptionProps {
  option: ShownNumberOption;
  legal: NumberPortInCardData["legal"];
  setOpenModal: (id: NumberModalId) => void;
}

/** Under an option: the way to another number, and the terms of the offer. */
export const AboutOption = ({ option, legal, setOpenModal }: AboutOptionProps) => (
  <>
    {option.isSelected && (
      <ChooseDifferentOptionFS
        text={option.chooseDifferentText}
        linkClickAnalytics={option.differentLinkClick}
        setModalVisible={() => setOpenModal(option.id)}
      />
    )}
    {option.id === NumberPortInModals.KEEP && legal && (
      <NumberPortInShortLegalFS isSelected={option.isSelected} legal={legal} />
    )}
  </>
);

const styles = StyleSheet.create({ card: { gap: Space.sm, padding: Space.lg } });
