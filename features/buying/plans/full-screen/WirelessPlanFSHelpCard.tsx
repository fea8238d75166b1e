import { View } from "react-native";

/** Keeps the place of a help card that has no content yet. */
export const WirelessPlanFSHelpCard = () => <View style={{ flex: 1 }} />;
