export declare function sendSignInLinkClick(linkName: string): void;
export declare function sendSignUpLinkClick(linkName: string): void;
export declare function sendGotoDashboardLinkClick(linkName: string): void;
