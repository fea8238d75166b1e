import { OptionRow } from "@quarvel/features/buying/pieces";
import { useState } from "react";
import { View } from "react-native";
import { portInNumberTestIds } from "../names";
import { type NumberModalId, type NumberPortInCardProps, useNumberCard } from "../useNumberCard";
import { AboutOption, NumberCardFrame } from "./NumberCardFrame";

/** Which number the new line gets, in the rows of the shared product page, each with what it saves. */
export function NumberPortInFSCardNew(card: NumberPortInCardProps) {
  const [openModal, setOpenModal] = useState<NumberModalId>();
  const { options, modal } = useNumberCard(card, setOpenModal);
  return (
    <NumberCardFrame {...{ modal, openModal, setOpenModal }} data={card.data}>
      {options.map((option) => (
        <View key={option.id}>
          <OptionRow
            testID={`${portInNumberTestIds.MenuItem}_${option.id}`}
            title={option.menuItemData.body?.title ?? ""}
            subtitle={option.menuItemData.body?.subtitle}
            price={option.saving?.title}
            priceNote={option.saving?.subtitle}
            isSaving
            isChosen={option.isSelected}
            onPress={option.choose}
          />
          <AboutOption option={option} legal={card.data?.legal} setOpenModal={setOpenModal} />
        </View>
      ))}
    </NumberCardFrame>
  );
}
