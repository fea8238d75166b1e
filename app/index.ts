import "./root/registerApp";
