/*
 * Renders a column of sample headers, one for each set of options in a fixed list, so that the
 * variants can be seen together without a navigator. The wrappers supply what the headers read
 * from their surroundings: the store and the safe area.
 */
import { store } from "@quarvel/core/store";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useColors, useFonts } from "@quarvel/ui/theme";
import { View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { AppHeader } from "./AppHeader";
import { CommonHeaderCancelButton } from "./CommonHeaderCancelButton";

const noop = () => undefined;

/**
 * No `back` is passed below, so a back button appears just where an entry sets
 * `headerBackButtonShown`. The blank title of the last entry draws no text.
 */
const headers: HeaderOptions[] = [
  { title: "Bill details", headerBackButtonShown: true },
  { title: "Devices", headerBackButtonShown: true, headerBackButtonOptions: { labelVisible: false } },
  { title: "Payment", headerLeft: () => <CommonHeaderCancelButton cancelText="Cancel" onPress={noop} /> },
  {
    title: "Network",
    headerButtonsOptions: {
      customButton: { text: "Help", Icon: MyQuarvelIcons.QuestionCircle, onPress: noop },
    },
  },
  { title: "Edit", headerButtonsOptions: { customButton: { text: "Save", onPress: noop } } },
  { title: "Edit", headerButtonsOptions: { customButton: { text: "Save", onPress: noop, disabled: true } } },
  { title: " ", headerTransparent: true, headerBackButtonShown: true },
];

/**
 * The insets have to be given, as `useSafeAreaInsets` throws without them, and zeros keep each
 * sample free of padding at its top.
 */
export default function AppHeaderLook() {
  useFonts();
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <View style={{ gap: 16, paddingBottom: 16, backgroundColor: FULL_WIDTH_CARD }}>
          {headers.map((options, index) => (
            <AppHeader key={index} options={options} />
          ))}
        </View>
      </SafeAreaInsetsContext>
    </Provider>
  );
}
