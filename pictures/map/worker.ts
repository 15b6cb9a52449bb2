import { takeOrders } from '../workshop';
import { drawMapFile } from './files';

takeOrders(drawMapFile);
