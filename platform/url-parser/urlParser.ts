import "expo";
