import { ComponentCatalogueWrapper } from '#/catalogue/ComponentCatalogueWrapper';
import { App } from './App';
import { AppProviders } from './AppProviders';

/** The app inside its app-wide providers. */
export const RNRedux = () => (
  <AppProviders>
    <ComponentCatalogueWrapper>
      <App />
    </ComponentCatalogueWrapper>
  </AppProviders>
);
