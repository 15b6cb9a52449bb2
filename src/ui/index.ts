export { Icon, IconPath } from './Icon';
export { ICONES } from './icones';
export { Press } from './Press';
export { Txt } from './Txt';
export { vibrer } from './vibrer';
