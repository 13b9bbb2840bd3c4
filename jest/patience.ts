// For tests that wait for what shows: a busy machine may take a while to load it for the first time.
import { configure } from '@testing-library/react-native';

configure({ asyncUtilTimeout: 30_000 });
