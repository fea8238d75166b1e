export declare function UnsupportedCustomerNavigator(): React.JSX.Element;
