export {};

// Both show the autopay that an opener left in the store.
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    manageAutoPay: undefined;
    AutoPayYourAllSetModal: undefined;
  }
}
