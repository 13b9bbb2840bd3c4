import { SafeAreaView } from 'react-native-safe-area-context';
import { ComponentCatalogueRoot } from '#/catalogue/ComponentCatalogueRoot';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { translate } from '#/i18n/translator';

/** The catalogue as a screen, opened from the developer menu. */
export const ComponentCatalogue = () => (
  <>
    <SafeAreaView edges={['top']} style={{ backgroundColor: '#ffffff' }}>
      <NavBar hasBackButton title={translate('developerScreen.storybook.title')} />
    </SafeAreaView>
    <ComponentCatalogueRoot />
  </>
);
