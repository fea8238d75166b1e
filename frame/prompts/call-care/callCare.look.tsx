/*
 * Shows the call care prompt on its own, filled with sample words. The data goes into the shared
 * store while the module loads, so the modal already has something to show on its first render.
 */
import { store } from "@quarvel/core/store";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { CallCareModal, dravielCallCareModule, setCallCareData } from ".";

// The reducer has to be registered first: without it no slice would take the data dispatched next.
dravielCallCareModule.init();
store.dispatch(
  setCallCareData({
    title: "Let's finish this by phone",
    subtitle: "Your account is moving to a new home. Our team can make this change for you right away.",
    callButtonLabel: "Call 800.555.0142",
    cancelButtonLabel: "Cancel",
    phoneNumber: "8005550142",
    analytics: { pageLoad: {}, callButton: {}, cancelButton: {} },
  }),
);

export default function CallCareLook() {
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <CallCareModal />
      </SafeAreaProvider>
    </Provider>
  );
}
