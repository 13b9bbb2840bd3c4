import type { onboarding as english } from '../en/onboarding';

export const onboarding: Record<keyof typeof english, string> = {
  'onboardingWelcome.headline': 'Olá, %{username}',
  'onboardingWelcome.title': 'Boas-vindas à %{appName}',
  'onboardingWelcome.body': 'Para carregares de forma inteligente, adiciona os dados seguintes',
  'onboardingWelcome.vehicleInfo': 'Marca e modelo do carro',
  'onboardingWelcome.homeInfo': 'Como carregas em casa',
  'onboardingWelcome.homeAddressInfo': 'Morada de casa',
  'onboardingWelcome.supplierInfo': 'Fornecedor de energia e tarifário',
  'onboardingWelcome.subscriptionTierSelection': 'Plano',
  'onboardingWelcome.backConfirmTitle': 'Tens a certeza?',
  'onboardingWelcome.backConfirmInfo':
    'Se voltares atrás, terminas a sessão. Os teus dados ficam guardados, por isso podes continuar de onde paraste. ',
  'onboardingWelcome.backConfirmButtonTitle': 'Sim, terminar sessão',
  'onboardingWelcome.backCancelButtonTitle': 'Não, continuar',
  'onboardingWelcome.buttonTitle': 'Vamos começar',
  'noEVSE.emailSubject': 'Nenhum carregador encontrado para %{email} (%{appName})',
  'eVSEInfo.info1':
    'Orvane consegue carregar de forma inteligente qualquer carro elétrico com um carregador compatível ligado à internet.',
  'eVSEInfo.info2':
    'Conduzes um Tesla? Liga a tua conta Tesla e usa o carregamento inteligente com qualquer carregador doméstico.',
  'eVSEInfo.title1': 'Tenho um carregador compatível. Porque é que não o encontram?',
  'eVSEInfo.info3':
    'Os instaladores associam o teu endereço de e-mail ao número de série do carregador. Usa o mesmo endereço na tua conta %{appName}.',
  'eVSEInfo.info4Headline':
    'Atenção: os endereços de e-mail podem distinguir maiúsculas de minúsculas.',
  'eVSEInfo.info5':
    'Ainda não encontras o teu carregador? Envia à nossa equipa de apoio:\n• O endereço de e-mail que deste ao instalador\n• O número de série do carregador, que está na etiqueta ou no manual\n• O nome do instalador\n• A tua morada e o código postal',
  'eVSEInfo.title2': 'Tenho outro modelo de carregador doméstico',
  'eVSEInfo.info6':
    'Estamos sempre a adicionar carros, carregadores e regiões. As nossas perguntas frequentes indicam com o que trabalhamos.',
  'eVSEInfo.info7':
    'Consulta as perguntas frequentes para saberes se o teu carregador já está na lista.',
  'eVSEInfo.info8':
    'Ainda não está? Envia-nos por e-mail o teu país, a morada e os dados do tarifário, e vemos o que podemos fazer.',
  'eVSEInfo.button1Title': 'Mais informações',
  'eVSEInfo.button2Title': 'Escrever ao apoio',
  'eVSEInfo.tipBubbleSubtitle':
    '<p>O teu carro ou o teu carregador tem uma avaria? <b>Contacta o instalador ou o fabricante.</b></p>',
  'eVSEInfo.tipBubbleMedium': 'Contacta o instalador ou o fabricante.',
  'locationSetup.title': 'Define onde carregas em casa',
  'locationSetup.subtitle':
    'Quando o carro está em casa, o carregamento inteligente escolhe as horas mais baratas e verdes.',
  'locationSetup.subtitleHideGreen':
    'Quando o carro está em casa, o carregamento inteligente escolhe as horas mais baratas.',
  'locationSearchScreen.title': 'Qual é a tua morada?',
  'locationSearchScreen.subtitle':
    'Introduz a morada exata de casa para um carregamento inteligente preciso.',
  'locationSearchScreen.placeholder': 'Pesquisa uma rua ou localidade',
  'locationSearchScreen.searchInputPlaceholder': 'Rua ou localidade',
  'locationSearchScreen.pickFromMap': 'Escolher a localização no mapa',
  'locationSearchScreen.setOnMapTitle': 'Definir no mapa',
  'locationSearchScreen.setOnMapSubtitle': 'Ativa a localização para pesquisares perto de ti',
  'locationSearchScreen.searchPlaceholderTitle': 'Pesquisa a tua morada',
  'locationSearchScreen.searchPlaceholderSubtitle':
    'Experimenta uma rua, uma localidade ou o nome de um local.',
  'locationSearchScreen.noResultsTitle': 'Sem resultados para «%{searchString}»',
  'locationSearchScreen.noResultsSubtitle':
    'Experimenta uma rua, uma localidade ou o nome de um local.',
  'locationSearchScreen.buttonCancel': 'Cancelar',
  'confirmLocationScreen.title': 'Localização do carregador',
  'confirmLocationScreen.mapNote':
    'Move o mapa até à localização exata de tua casa para ativares o carregamento inteligente.',
  'confirmLocationScreen.confirmButtonTitle': 'Confirmar',
  'confirmLocationScreen.modalTitle': 'Porque é que isto é importante?',
  'confirmLocationScreen.modalText':
    'O carregamento inteligente só funciona quando o carro está a menos de 250 metros da tua morada. Fora daí, carrega assim que o ligas à corrente, sem carregamento inteligente.',
  'confirmLocationScreen.modalButtonTitle': 'Percebi',
  'locationSuccessScreen.title': 'A tua morada está definida',
  'locationSuccessScreen.description':
    'O teu carro vai carregar nesta morada com a energia mais verde, mais barata e mais amiga da rede.',
  'locationSuccessScreen.descriptionHideGreen':
    'O teu carro vai carregar nesta morada com a energia mais barata e mais amiga da rede.',
  'locationSuccessScreen.submitButton': 'Continuar',
  'addressCapture.title': 'Localização do carregador',
  'addressCapture.focusButton': 'Ir para a minha localização',
  'addressCapture.mapNote':
    'Move o marcador até à localização exata do teu carregador. O carregamento inteligente só funciona aqui.',
  'addressCapture.noMap':
    'Não podemos mostrar um mapa aqui. Se carregas noutro local, usa a localização do telemóvel quando lá estiveres.',
  'addressCapture.zoomIn': 'Amplia o mapa até veres a tua rua.',
  'addressCapture.addressCaptureModal.title': 'Porque é que isto é importante?',
  'addressCapture.addressCaptureModal.description1':
    'O carregamento inteligente só funciona quando o carro está a menos de 250 metros da tua morada.',
  'addressCapture.addressCaptureModal.primaryButton': 'Percebi',
  'addressCaptureForm.title': 'Confirma a tua morada',
  'addressCaptureForm.subtitle': 'Indica o andar ou a fração, se for o caso.',
  'addressCaptureForm.prefilledData':
    'Preenchemos automaticamente a morada do teu fornecedor de energia',
  'addressCaptureForm.address1': 'Rua e número',
  'addressCaptureForm.address1Placeholder': 'Rua e número',
  'addressCaptureForm.address2': 'Andar, fração, etc.',
  'addressCaptureForm.address2Placeholder': 'Andar, fração, etc.',
  'addressCaptureForm.street': 'Rua',
  'addressCaptureForm.houseNumber': 'Número',
  'addressCaptureForm.city': 'Localidade',
  'addressCaptureForm.countryCode': 'País',
  'addressCaptureForm.eircode': 'Eircode',
  'addressCaptureForm.postCode': 'Código postal',
  'addressCaptureForm.postNumber': 'Código postal',
  'addressCaptureForm.postalAddressingCode': 'Código postal',
  'addressCaptureForm.postalCode': 'Código postal',
  'addressCaptureForm.postalExpeditionCode': 'Código postal',
  'addressCaptureForm.postalIndex': 'Código postal',
  'addressCaptureForm.postalIndexNumber': 'Código postal',
  'addressCaptureForm.postalRoutingNumber': 'Código postal',
  'addressCaptureForm.postalZone': 'Código postal',
  'addressCaptureForm.zipCode': 'Código ZIP',
  'addressCaptureForm.error.required': 'Este campo não pode ficar em branco',
  'addressCaptureForm.error.invalidPostalCode': 'Introduz um código postal válido',
  'addressCaptureForm.countrySelection.cancel': 'Cancelar',
  'addressCaptureSuccess.title': 'A localização do carregador e a tua morada estão definidas',
  'addressCaptureSuccess.body':
    'O teu carro vai carregar nesta morada com a energia mais verde, mais barata e mais amiga da rede.',
  'addressCaptureSuccess.bodyHideGreen':
    'O teu carro vai carregar nesta morada com a energia mais barata e mais amiga da rede.',
  'suggestedAddress.title': 'Introduz a tua morada',
  'suggestedAddress.addressPlaceholder': 'Introduz a tua morada',
  'suggestedAddress.manualEntryText': 'Não encontras a tua morada?',
  'suggestedAddress.manualEntryButton': 'Introduz manualmente',
  'suggestedAddress.helpModal.title': 'Porque precisamos da tua morada?',
  'suggestedAddress.helpModal.body':
    'Precisamos da tua morada para otimizar o custo, a eficiência e a comodidade do carregamento inteligente, e para garantir que só funciona em tua casa e não em carregadores públicos.',
  'suggestedAddress.found.one': '%{count} morada encontrada',
  'suggestedAddress.found.other': '%{count} moradas encontradas',
  'suggestedAddress.inputPlaceholder': 'Começa a escrever a tua morada',
  'addressForm.title': 'Introduzir morada',
  'addressForm.subtitle': 'Introduz a morada onde a energia é fornecida, como a de tua casa.',
  'addressForm.labelLine1': 'Morada',
  'addressForm.labelLine2': 'Morada, linha 2',
  'addressForm.labelCity': 'Localidade',
  'addressForm.labelState': 'Estado',
  'addressForm.labelZipcode': 'Código ZIP',
  'addressForm.labelPostcode': 'Código postal',
  'addressForm.placeholderLine1': 'Morada',
  'addressForm.placeholderLine2': 'Morada, linha 2 (opcional)',
  'addressForm.placeholderCity': 'Localidade (opcional)',
  'addressForm.placeholderState': 'Estado',
  'addressForm.placeholderPostcode': 'Código postal',
  'addressForm.placeholderZipcode': 'Código ZIP',
  'addressForm.button': 'Definir morada',
  'addressForm.invalidLine1': 'Tens de preencher a primeira linha',
  'addressForm.invalidState': 'Tens de indicar um estado',
  'addressForm.invalidZipcode': 'Tens de indicar um código ZIP',
  'addressForm.invalidPostcode': 'Tens de indicar um código postal',
  'addressForm.verificationModal.title': 'Verifica a tua morada',
  'addressForm.verificationModal.description':
    'Reformatámos a tua morada para a tornar mais precisa.',
  'addressForm.verificationModal.useRecommended': 'Usar a morada recomendada',
  'addressForm.verificationModal.useEntered': 'Usar a morada que introduzi',
  'addressForm.invalidAddressModal.title': 'Não encontrámos a tua morada',
  'addressForm.invalidAddressModal.description': 'Verifica-a e introduz-a de novo.',
  'addressForm.invalidAddressModal.editButton': 'Editar morada',
  'addressForm.invalidAddressModal.continueButton': 'Continuar assim mesmo',
  'locationAccess.title': 'Permite o acesso à tua localização',
  'locationAccess.body':
    'Parece que não temos acesso à localização do teu dispositivo. Ativa a permissão nas definições do dispositivo.',
  'locationAccess.buttonCancel': 'Cancelar',
  'locationAccess.buttonSettings': 'Abrir Definições',
  'chargingLocation.home': 'Casa',
  'chargingLocation.supercharger': 'Supercharger',
  'chargingLocation.awayFromHome': 'Fora de casa',
  'chargingLocation.unknown': 'Localização desconhecida',
  'chargingLocationScreen.title': 'Local de carregamento',
  'chargingLocationScreen.locationName': 'Morada de casa',
  'chargingLocationScreen.buttonTitle': 'Atualizar localização',
  'chargingAddresses.title': 'Local de carregamento',
  'chargingAddresses.homeHeader': 'Morada de casa',
  'chargingAddresses.chargerHeader': 'Localização exata do carregador',
  'chargingAddresses.chargerExplainer':
    'O carregamento inteligente só funciona quando o carro está ligado aqui. Em qualquer outro sítio, começa a carregar assim que o ligas.',
  'chargingAddresses.chargerIsFar':
    'A localização do teu carregador continua longe desta morada. Mudaste de casa? Toca para a alterar.',
  'chargingAddresses.addressIsUnknown':
    'Não encontramos esta morada no mapa. A localização do teu carregador é a indicada abaixo: toca no mapa se ele estiver noutro sítio.',
  'chargingAddresses.chargerIsUnknown':
    'Ainda não sabemos onde está o teu carregador. O carregamento inteligente precisa da sua localização.',
  'chargingAddresses.mapCard.title': 'Localização do carregador',
  'chargingAddresses.mapCard.locationDefaultedSubtitle':
    'Por predefinição, é a tua morada de casa.',
};
