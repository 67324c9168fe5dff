/*
 * Runs checkTables on one folder, prints each problem and ends with code 1 if there are any.
 */
import { checkTables } from './tables/checkTables';

const folder = process.argv[2] ?? 'assets/config/game';
const problems = await checkTables(folder);
for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exitCode = 1;
else console.log(`The design tables in ${folder} hold together.`);
