import { refreshTestBuild } from '../scripts/testBuild.ts';

export default () => refreshTestBuild();
