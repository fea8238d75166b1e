export { AnimationSignIn } from "./AnimationSignIn";
export { LoginAnimationLoader } from "./LoginAnimationLoader";
export { LoginStackScreen, type LoginStackScreenProps } from "./LoginStackScreen";
export { loginAnimationManager } from "./loginAnimationManager";
