// First of all: the runtime with its standards-conforming URL, and what loads a screen's file when it is first drawn.
import "expo";
import "./root/registerApp";
