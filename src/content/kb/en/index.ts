import { armees } from './armees';
import { combat } from './combat';
import { debuter } from './debuter';
import { dragons } from './dragons';
import { progression } from './progression';
import { recherches } from './recherches';

export default [...debuter, ...dragons, ...combat, ...armees, ...progression, ...recherches];
