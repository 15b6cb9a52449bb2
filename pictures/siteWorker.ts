/*
 * Hands `drawSiteFile` to `takeOrders` as a callback when the module loads.
 */
import { drawSiteFile } from './siteFiles';
import { takeOrders } from './workshop';

takeOrders(drawSiteFile);
