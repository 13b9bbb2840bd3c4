export { table } from '../en/table';
