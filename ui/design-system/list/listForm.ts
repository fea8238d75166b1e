import type { ComponentType, Ref } from "react";
import type { FlatListProps, StyleProp, ViewStyle } from "react-native";
import type { ListRow } from "./listRow";
import type { ListShadowName } from "./listShadow";
import type { ListHandle, UseListProps } from "./useList";

/** What every form of the list takes; further properties go to the scrolling list. */
export type ListFormProps = UseListProps &
  Omit<Partial<FlatListProps<ListRow>>, keyof UseListProps | "ItemSeparatorComponent"> & {
    ref?: Ref<ListHandle>;
    style?: StyleProp<ViewStyle>;
    listStyle?: StyleProp<ViewStyle>;
    /** Between separate rows. */
    gap?: number;
    /** Drawn between separate rows in place of the gap. */
    ItemSeparatorComponent?: ComponentType;
    shadow?: ListShadowName;
  };
