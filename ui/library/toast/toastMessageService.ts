import type { ToastFunctions } from "@quarvel/ui/library/toast-model";

let functions: ToastFunctions | undefined;

/** The toasts of the whole app, for code outside components. */
export const toastMessageService = {
  /** Nothing until the root layout is on screen. */
  getFunctions: (): ToastFunctions | undefined => functions,

  /** For the provider at the root; the answer takes its functions back. */
  register(root: ToastFunctions): () => void {
    functions = root;
    return () => {
      if (functions === root) functions = undefined;
    };
  },
};
