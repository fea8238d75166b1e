import { List } from "@quarvel/ui/design-system/list";
import { useState } from "react";
import type { NumberModalId } from "../names";
import type { NumberPortInCardProps } from "../numberCard";
import { getListItem } from "../numberOptions";
import { useNumberCard } from "../useNumberCard";
import { AboutOption, NumberCardFrame } from "./NumberCardFrame";

/** Which number the new line gets, as a list of the design system. */
export function NumberPortInFSCard(card: NumberPortInCardProps) {
  const [openModal, setOpenModal] = useState<NumberModalId>();
  const { options, modal } = useNumberCard(card, setOpenModal);
  const chosen = options.find(({ isSelected }) => isSelected);
  return (
    <NumberCardFrame {...{ modal, openModal, setOpenModal }} data={card.data}>
      <List
        data={options.flatMap((option) => getListItem(option, option.id))}
        selectedItemsId={chosen ? [chosen.id] : []}
        onChange={([id]) => options.find((option) => option.id === id)?.choose()}
        scrollEnabled={false}
      />
      {chosen && <AboutOption option={chosen} legal={card.data?.legal} setOpenModal={setOpenModal} />}
    </NumberCardFrame>
  );
}
