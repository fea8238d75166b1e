export declare function LoginAnimationLoader(): React.JSX.Element | null;
