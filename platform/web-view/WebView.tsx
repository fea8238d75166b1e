import type { ForwardRefExoticComponent, RefAttributes } from "react";
import type { WebViewHandle, WebViewProps } from "./types";

export declare const WebView: ForwardRefExoticComponent<WebViewProps & RefAttributes<WebViewHandle>>;
