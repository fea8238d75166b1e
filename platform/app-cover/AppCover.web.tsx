/** Browsers show their tabs as they are. */
export const AppCover = () => null;
