import type { ReactNode } from "react";

/** Browsers keep their readers at what has the keyboard's focus. */
export const PageGuide = ({ children }: { children: ReactNode }): ReactNode => children;
