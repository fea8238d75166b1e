export {
  getPdfViewerScreen,
  getSupportNavigationTab,
  getTabSharedScreens,
  getWebViewScreen,
  getZidaruduTabSharedScreens,
  registerTabSharedScreens,
  registerZidaruduTabSharedScreens,
  updateNavigation,
} from "./sharedScreens";
