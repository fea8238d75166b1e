/** Hooks that the app gives to the login. */
export interface LoginConfig {
  /** True while a forced update blocks the app: no sign-in starts then. */
  isDuringForceUpgradeFlow?: () => boolean;
  /** Opens the screen for customers whom the app does not serve. */
  startUnsupportedCustomerHandOffFlow?: (userType: string) => void;
  syncDeviceTokenWithNorvo?: () => void | Promise<void>;
  /** Runs at every logout, after the customer's cookies, web session and line in focus are gone. */
  onLogout?: () => void | Promise<void>;
}
