export declare function AnimationSignIn(): React.JSX.Element;
