/*
 * Shows the two-button dialog and, below it, three error pages with sample input and no handlers.
 * They stand in boxes of fixed height because ErrorPage, for one, fills its parent by flex. The
 * key of a page serves again as the key of its box.
 */
import { View } from "react-native";
import { ErrorCard } from "./ErrorCard";
import { ErrorModal } from "./ErrorModal";
import { ErrorPage } from "./ErrorPage";
import { IADefaultErrorPage } from "./IADefaultErrorPage";

export default function ErrorsSheet() {
  return (
    <View>
      <View style={{ height: 460 }}>
        <ErrorModal
          showModal
          twoBtnModal
          titleText="Remove this device?"
          descriptionText="It goes offline at once."
          btnText="Remove"
          secondBtnText="Keep it"
        />
      </View>
      {[
        <IADefaultErrorPage key="server" />,
        <ErrorCard key="client" errorCode={404} />,
        <ErrorPage key="page" />,
      ].map((page) => (
        <View key={page.key} style={{ height: 400 }}>
          {page}
        </View>
      ))}
    </View>
  );
}
