export interface ToastLabels {
  title?: string;
  description?: string;
  ctaTitle?: string;
}

/** The texts that come with a page's data. Any of them may be missing. */
export type Labels<Key extends string, Toast extends string = never> = Partial<Record<Key, string>> & {
  toasts?: Partial<Record<Toast, ToastLabels>>;
};
