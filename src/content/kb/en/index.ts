import { debuter } from './debuter';

export default [...debuter];
