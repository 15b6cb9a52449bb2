export { Backdrop } from './Backdrop';
export { BARRE_H, ONGLETS_H, SousOnglets, useBas, useBasOnglets } from './bas';
export { Icon, IconPath } from './Icon';
export { ICONES } from './icones';
export { Press } from './Press';
export { Card, Glass, Trait, verreLiquide } from './Surfaces';
export { Txt } from './Txt';
export { usePeutRevenir } from './usePeutRevenir';
export { vibrer } from './vibrer';
