export { AnimationSignIn } from "./AnimationSignIn";
export { registerSignInDebugTools } from "./DebugArea";
export { LoginAnimationLoader } from "./LoginAnimationLoader";
export { LoginMessagePopup } from "./LoginMessagePopup";
export { LoginStackScreen } from "./LoginStackScreen";
export { loginAnimationManager } from "./loginAnimationManager";
export { btnTextsTestIds, loginAnimationTestIds, loginTestids } from "./testIds";
