export { BULLET_POINT, BulletItem, type BulletItemProps } from "./BulletItem";
