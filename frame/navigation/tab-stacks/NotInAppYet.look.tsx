import { View } from "react-native";
import { NotInAppYet } from "./NotInAppYet";

export default function NotInAppYetLook() {
  return (
    <View style={{ height: 780 }}>
      <NotInAppYet />
    </View>
  );
}
