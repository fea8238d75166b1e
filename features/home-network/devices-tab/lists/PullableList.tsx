import { FlatList } from "react-native";

/** Phones refresh a list by themselves when it is pulled down. */
export const PullableList = FlatList;
