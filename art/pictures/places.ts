export { pictures } from '../street/index';
