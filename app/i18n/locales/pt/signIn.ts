import type { signIn as english } from '../en/signIn';

export const signIn: Record<keyof typeof english, string> = {
  'createAccount.title': 'Criar uma conta',
  'createAccount.prefilledData': 'Preenchemos automaticamente alguns dados por ti',
  'createAccount.prefilledDataInvite': 'Preenchemos o código de convite por ti.',
  'createAccount.linkData': 'O link que abriste preencheu alguns dados. Confirma se são os teus.',
  'createAccount.namePlaceholder': 'Nome completo',
  'createAccount.emailPlaceholder': 'E-mail',
  'createAccount.emailTip':
    '<p><b>Tens um carregador doméstico compatível?</b> Usa o mesmo endereço de e-mail que deste ao instalador.</p>',
  'createAccount.emailTipTitle': 'Tens um carregador doméstico compatível?',
  'createAccount.emailTipSubtitle': 'Usa o mesmo endereço de e-mail que deste ao instalador.',
  'createAccount.inviteCodePlaceholder': 'Código de convite',
  'createAccount.passwordLabel': 'Palavra-passe',
  'createAccount.passwordPlaceholder': 'Mín. 8 caracteres',
  'createAccount.termsAndPrivacy.body':
    '<p>Aceito a <a href="PRIVACY_POLICY_URL">Política de Privacidade</a> e os <a href="TERMS_CONDITIONS_URL">Termos e Condições</a> da Orvane. <span>(Obrigatório)</span></p>',
  'createAccount.termsAndPrivacy.invalidInput':
    '<p>Aceito a <a href="PRIVACY_POLICY_URL">Política de Privacidade</a> e os <a href="TERMS_CONDITIONS_URL">Termos e Condições</a> da Orvane. <span>(Obrigatório)</span> <invalid>Aceita para continuares.</invalid></p>',
  'createAccount.subscription.body':
    '<p>Quero receber promoções, ofertas especiais e novidades por e-mail.</p>',
  'createAccount.openModalButton1': 'Tens um código de convite?',
  'createAccount.inputAddedText': 'Código adicionado! %{referredByCode}',
  'createAccount.openModalButton2': 'Editar',
  'createAccount.submitButtonTitle': 'Criar conta',
  'createAccount.modalTitle': 'Introduz um código de convite',
  'createAccount.modalPlaceholder': 'Adiciona aqui o código',
  'createAccount.modalButton': 'Adicionar código',
  'createAccount.legalCountry': 'País de residência legal',
  'createAccount.searchPlaceholder': 'Pesquisar país',
  'createAccount.sunpower': 'Iniciar sessão com a SunPower',
  'completeAccount.title': 'Criar uma conta',
  'completeAccount.prefilledData': 'Estes são os dados que já recebemos de ti.',
  'completeAccount.submitButtonTitle': 'Continuar',
  'completeAccount.updateError': 'Não conseguimos atualizar o teu perfil. Tenta de novo',
  'loginScreen.headerTitle': 'Iniciar sessão',
  'loginScreen.headerSubtitle':
    'Introduz o teu e-mail e a palavra-passe para entrares na tua conta %{clientName}.',
  'loginScreen.emailPlaceholder': 'E-mail',
  'loginScreen.passwordPlaceholder': 'Palavra-passe',
  'loginScreen.forgotPassword': 'Esqueceste-te da palavra-passe?',
  'loginScreen.submitButtonTitle': 'Iniciar sessão',
  'loginScreen.submitButtonSubtitle1': 'Não tens conta?',
  'loginScreen.submitButtonSubtitle2': 'Regista-te',
  'loginScreen.error':
    'Não reconhecemos esse e-mail ou palavra-passe. Verifica os dados e tenta de novo.',
  'forgotPasswordScreen.title': 'Esqueceste-te da palavra-passe?',
  'forgotPasswordScreen.subtitle':
    'Enviamos-te um e-mail com uma ligação para definires uma nova palavra-passe.\n\nVerifica também a pasta de spam.',
  'forgotPasswordScreen.placeholder': 'E-mail',
  'forgotPasswordScreen.buttonTitle': 'Enviar e-mail',
  'changePasswordScreen.title': 'Alterar palavra-passe',
  'changePasswordScreen.subtitle':
    'Usa, pelo menos, 8 caracteres. Escolhe algo difícil de adivinhar.',
  'changePasswordScreen.labelCurrentPassword': 'Palavra-passe atual',
  'changePasswordScreen.placeholder1': 'Palavra-passe atual',
  'changePasswordScreen.labelNewPassword': 'Nova palavra-passe',
  'changePasswordScreen.placeholder2': 'Nova palavra-passe',
  'changePasswordScreen.labelConfirmNewPassword': 'Confirmar nova palavra-passe',
  'changePasswordScreen.placeholder3': 'Confirmar nova palavra-passe',
  'changePasswordScreen.buttonTitle': 'Alterar palavra-passe',
  'landingScreen.title1': 'Boas-vindas à %{appName}',
  'landingScreen.subtitle1': 'Queres poupar dinheiro e emissões de carbono?',
  'landingScreen.subtitle1HideGreen': 'Queres poupar dinheiro?',
  'landingScreen.buttonTitle1': 'Começar',
  'landingScreen.buttonTitle2': 'Iniciar sessão',
  'landingScreen.title2': 'Liga e não penses mais nisso',
  'landingScreen.subtitle2':
    'Diz-nos a que horas precisas do teu carro elétrico carregado. Nós falamos com o teu carro ou carregador e tratamos do resto.',
  'landingScreen.title3': 'Poupa dinheiro e carbono',
  'landingScreen.title3HideGreen': 'Poupa dinheiro',
  'landingScreen.subtitle3':
    'Poupar é fácil: carregamos o teu carro nas melhores horas para a tua fatura, para o ambiente e para a rede.',
  'landingScreen.subtitle3HideGreen':
    'Poupar é fácil: carregamos o teu carro nas melhores horas para a tua fatura e para a rede.',
  'landingScreen.title4': 'Acompanha os teus consumos',
  'landingScreen.subtitle4':
    'Vê na app o custo, o impacto carbónico e o consumo de energia do teu carro elétrico, em casa e fora dela.',
  'landingScreen.subtitle4HideGreen':
    'Vê na app o custo e o consumo de energia do teu carro elétrico, em casa e fora dela.',
  'landingScreen.title5': 'Pronto quando precisas',
  'landingScreen.subtitle5':
    'Precisas de carregar já? Toca no botão Boost a qualquer momento e o horário inteligente fica em pausa.',
  'landingScreen.buttonFooterText': 'Podes experimentar a app',
  'landingScreen.buttonTitle3': 'aqui',
  'offlineScreen.noInternet': 'Ups!\n\nNão há ligação à internet',
  'offlineScreen.goOnline': 'Liga-te à internet e tenta de novo.',
  'offlineScreen.tryAgain': 'Tentar de novo',
  'offlineScreen.support': 'Se o problema continuar, contacta',
  'connectionError.title': 'Não conseguimos ligar',
  'connectionError.subtitle': 'Verifica a tua ligação e tenta de novo.',
  'connectionError.buttonTitle1': 'Tentar de novo',
  'connectionError.buttonTitle2': 'Contactar o apoio',
  'errorScreen.title': 'Ups, algo correu mal',
  'errorScreen.description':
    'Houve um problema ao abrir esta página. A nossa equipa já recebeu um relatório do erro. Força o encerramento da app e tenta de novo. ',
  'errorScreen.reload': 'Recarregar a app',
  'errorMessage.noAccount':
    'Não encontrámos nenhuma conta com esse endereço de e-mail. Verifica e tenta de novo.',
  'errorMessage.wrongPassword': 'O e-mail ou a palavra-passe estão errados. Tenta de novo.',
  'errorMessage.notSecurePassword':
    'Esta palavra-passe não é suficientemente segura. Escolhe outra.',
  'errorMessage.checkDetailsTryAgain': 'Verifica os teus dados e tenta de novo.',
  'errorMessage.triedLogIn':
    'Algo correu mal ao iniciar a sessão. Tenta de novo ou contacta %{supportEmail}',
  'errorMessage.wrongCredentials':
    'Não reconhecemos esse e-mail e palavra-passe. Verifica os dados e tenta de novo.',
  'errorMessage.creatingCar': 'Não conseguimos adicionar o teu carro. Tenta de novo.',
  'errorMessage.gettingCarMakes': 'Não conseguimos obter as marcas de carros.',
  'errorMessage.gettingCarModels': 'Não conseguimos obter os modelos de carros.',
  'errorMessage.gettingChargerMake': 'Erro ao obter os dados da marca do teu carregador',
  'errorMessage.gettingData': 'Erro ao obter os dados',
  'errorMessage.loadData': 'Não foi possível obter os dados',
  'errorMessage.updateTariff': 'Não conseguimos atualizar o teu tarifário. Tenta de novo.',
  'errorMessage.getCars': 'Não foi possível obter os carros.',
  'errorMessage.getVehicleDetails': 'Não conseguimos obter os dados do teu carro.',
  'errorMessage.tryAgain': 'Algo correu mal. Tenta de novo',
  'errorMessage.getChargeSettings': 'Não conseguimos obter as tuas definições de carregamento.',
  'errorMessage.updateChargeSettings':
    'Não conseguimos guardar as tuas definições de carregamento.',
  'errorMessage.tryAgainLater': 'Algo correu mal. Tenta de novo mais tarde',
  'errorMessage.setRequiredTime': 'Não conseguimos guardar a tua hora de partida.',
  'errorMessage.getRequiredTime': 'Não conseguimos obter a tua hora de partida.',
  'errorMessage.processRequest': 'Não foi possível processar o teu pedido',
  'errorMessage.wentWrong': 'Algo correu mal. Tenta de novo.',
  'errorMessage.noData': 'Ainda não há dados.',
  'errorMessage.carOffline': 'O teu carro está offline.',
  'errorMessage.noCarData': 'Não encontrámos nenhum carro. Adiciona um nas Definições',
  'errorMessage.noCarDataUser':
    'Não foi possível obter os dados do carro. Tenta de novo mais tarde ou contacta %{email} se o problema continuar.',
  'errorMessage.getRequest':
    'Não foi possível obter os dados do pedido. Tenta de novo mais tarde ou contacta %{email} se o problema continuar.',
  'errorMessage.outcomeUnknown':
    'Ainda não sabemos se funcionou. Tenta de novo: vamos verificar primeiro.',
  'errorMessage.network':
    'Ocorreu um erro de rede. Verifica a tua ligação à internet e tenta de novo, ou contacta %{email} se o problema continuar.',
  'errorMessage.gettingHistoryData': 'Erro ao obter o histórico de carregamentos.',
  'errorMessage.teslaCredentials': 'O e-mail ou a palavra-passe da Tesla estão errados.',
  'errorMessage.generalSupport':
    'Algo correu mal. Toca aqui para contactares o apoio ou escreve para %{email}.\nID do erro: %{transactionId}',
  'errorMessage.errorShouldEmailSupport':
    'Algo correu mal. Escreve para %{email}.\nID do erro: %{transactionId}',
  'errorMessage.generic':
    'Infelizmente, algo correu mal. Tenta de novo ou contacta %{email} se o problema continuar.',
  'errorMessage.duplicateAccount':
    'Já existe uma conta com este endereço de e-mail. Inicia sessão.',
  'errorMessage.commonPassword': 'A palavra-passe é demasiado comum.',
  'errorMessage.numericPassword': 'Esta palavra-passe só tem números.',
  'errorMessage.similarPassword': 'A palavra-passe é demasiado parecida com o nome de utilizador.',
  'errorMessage.checkLocation': 'Verifica a tua localização e tenta de novo.',
  'errorMessage.searchLocationError': 'Não conseguimos pesquisar esta localização. Tenta de novo.',
  'errorMessage.updateChargingSettings': 'Não foi possível atualizar as definições de carregamento',
  'errorMessage.resetChargeOffPeak':
    'Não conseguimos repor a definição «Só em horas de vazio». Tenta alterá-la nas definições de carregamento',
  'errorMessage.errorGettingChargeLocations':
    'Não foi possível obter os locais de carregamento. Tenta de novo mais tarde',
  'errorMessage.errorUpdatingLocation':
    'Não foi possível atualizar a localização de casa. Tenta de novo mais tarde.',
  'errorMessage.locationNotSelected': 'Escolhe uma localização.',
  'errorMessage.smartChargingNotAvailable':
    'O carregamento inteligente não está disponível para este carro.',
  'errorMessage.rewardClaimError': 'Não conseguimos resgatar o teu prémio. Tenta de novo.',
  'errorMessage.balanceFetchError': 'Não conseguimos obter o teu saldo.',
  'errorMessage.secondaryEmailError':
    'Ocorreu um erro ao atualizar o teu e-mail. Tenta de novo mais tarde.',
  'errorMessage.evseLookupError':
    'Ocorreu um erro ao pedir os dados do carregador. Tenta de novo mais tarde',
  'errorMessage.smartcarCarCreationError': 'Não conseguimos ligar o teu carro. Tenta de novo.',
  'errorMessage.getVehicleAuthUrlError':
    'Ocorreu um erro ao configurar o teu carro. Tenta de novo mais tarde',
  'errorMessage.setVehicleAuthRedirectUrlError':
    'Ocorreu um erro ao configurar o teu carro. Tenta de novo mais tarde',
  'errorMessage.utilityApiError': 'Não foi possível ligar à Utility API',
  'errorMessage.utilityApiRateError':
    'Não conseguimos encontrar o teu tarifário. Escolhe-o na lista.',
  'errorMessage.tariffInfoError': 'Não conseguimos enviar o teu tarifário. Tenta de novo.',
  'errorMessage.tariffInfoMissingEmail':
    'Não conseguimos encontrar o teu endereço de e-mail. Inicia sessão de novo.',
  'errorMessage.inviteUsedError': 'Este código já foi usado',
  'errorMessage.invalidInviteCode': 'Este código não existe',
  'privacyConsentScreen.helpButton': 'Ajuda',
  'privacyConsentScreen.slideTitle1': 'Precisamos do teu consentimento',
  'privacyConsentScreen.slideSubtitle1':
    'Para resgatares prémios, precisamos da tua autorização para partilhar dados de carregamento com o operador de rede da tua zona',
  'privacyConsentScreen.slideTitle2': 'Ganha prémios quando carregas',
  'privacyConsentScreen.slideSubtitle2':
    'Os prémios são financiados pelos nossos parceiros de energia. Em troca, os nossos utilizadores ajudam a equilibrar a procura na rede.',
  'privacyConsentScreen.slideTitle3': 'Ajudas a equilibrar a rede…',
  'privacyConsentScreen.slideSubtitle3':
    'Se houver margem no teu horário de carregamento, escolhemos automaticamente as melhores horas para a rede.',
  'privacyConsentScreen.slideTitle4': '…e a salvar o planeta!',
  'privacyConsentScreen.slideSubtitle4':
    'Uma rede mais bem gerida recebe mais energia renovável e evita o uso de combustíveis fósseis.',
  'privacyConsentScreen.allowButton': 'Permitir',
  'privacyConsentScreen.denyButton': 'Recusar',
  'privacyConsentScreen.note':
    '<p>Ao tocares em Permitir, confirmas que as informações acima estão certas e concordas em partilhá-las de acordo com a <a href="#">política de privacidade</a> da %{appName}, para a prestação de serviços à rede.</p>',
  'privacyConsentScreen.dataSectionTitle': 'Vamos partilhar',
  'privacyConsentScreen.name': 'Nome',
  'privacyConsentScreen.address': 'Morada',
  'privacyConsentScreen.addressPlaceholder': 'Adicionar morada',
  'privacyConsentScreen.postalCodeInvalid': 'O código postal não é válido',
  'privacyConsentScreen.meterAlreadyExistsError': 'Já existe um contador com estes dados',
  'closeAccount.titleInfo': 'Encerrar a tua conta',
  'closeAccount.titleInProgress': 'Encerramento da conta em curso',
  'closeAccount.headlineInProgress': 'Obrigado por carregares connosco!',
  'closeAccount.bodyInfo':
    'Vamos apagar todos os dados associados à tua conta. Isto significa que deixas de poder:',
  'closeAccount.bullet1': 'Usar o carregamento inteligente',
  'closeAccount.bullet2': 'Ver o teu histórico de carregamentos',
  'closeAccount.bullet3': 'Resgatar prémios e ofertas',
  'closeAccount.bodyInProgress':
    '<p>A tua conta e todos os dados associados serão apagados no prazo de <span>7 dias</span>.<br/><br/>Até lá, podes continuar a usar o carregamento inteligente e a ver os teus dados de carregamento.</p>',
  'closeAccount.hint':
    '<p>Eliminamos os teus dados de acordo com a legislação de proteção de dados. Para saberes mais, lê a nossa <span>Política de Privacidade</span>.</p>',
  'closeAccount.buttonTitleRequest': 'Pedir encerramento da conta',
  'closeAccount.buttonTitleCancel': 'Cancelar encerramento',
  'closeAccount.bullet4': 'Reduzir as emissões de carbono',
  'attPermissionModal.title': 'Personaliza a tua experiência',
  'attPermissionModal.body':
    'Gostávamos de melhorar a tua experiência, percebendo como descobriste a %{appName}. Não usamos estes dados para mais nada.',
  'attPermissionModal.buttonYes': 'Permitir',
  'attPermissionModal.buttonNo': 'Agora não',
  'codePushDialog.mandatoryContinueButtonLabel': 'Continuar',
  'codePushDialog.mandatoryUpdateMessage':
    'Há uma atualização disponível que tem de ser instalada.',
  'codePushDialog.optionalIgnoreButtonLabel': 'Ignorar',
  'codePushDialog.optionalInstallButtonLabel': 'Instalar',
  'codePushDialog.optionalUpdateMessage': 'Há uma atualização disponível. Queres instalá-la?',
  'codePushDialog.title': 'Atualização disponível',
  'codePushDialog.downloadProgressTitle': 'A transferir a atualização',
  'navBar.lastUpdated': 'Última atualização',
  'navBar.updating': 'A atualizar',
  'navBar.fetchingData': 'A carregar os dados',
  'navBar.exitDemo': 'Sair da demo',
  'emailClientError.title': 'Não conseguimos abrir a tua app de e-mail.',
  'emailClientError.message': 'Contacta «%{email}»',
  'emailClientError.copy': 'Copiar o endereço de e-mail',
  'emailClientError.dismiss': 'Fechar',
  'accountNotFoundScreen.buttonSupport': 'Contactar o apoio',
  'accountNotFoundScreen.buttonTryAgain': 'Tentar de novo',
  'accountNotFoundScreen.description':
    'Verifica o teu número de cliente ou pede ajuda à nossa equipa de apoio.',
  'accountNotFoundScreen.descriptionWithoutNumber':
    'Ainda não há nenhuma conta de cliente com o teu e-mail. A nossa equipa de apoio pode ajudar.',
  'accountNotFoundScreen.emailBody': '\n\n-------\nConta: %{account}',
  'accountNotFoundScreen.emailSubject': 'A minha conta de cliente não foi encontrada',
  'accountNotFoundScreen.title': 'Não encontrámos a tua conta %{account}',
  'accountNumberScreen.description': 'Encontras o número na tua fatura da energia.',
  'accountNumberScreen.invalidAccountNumber': 'Um número de cliente tem pelo menos 10 caracteres',
  'accountNumberScreen.placeholder': 'Número de cliente',
  'accountNumberScreen.title': 'Qual é o teu número de cliente?',
  'accountSuccessScreen.button': 'Continuar',
  'accountSuccessScreen.description': 'A tua conta de cliente está associada.',
  'accountSuccessScreen.descriptionAccountMatched':
    'O teu endereço de e-mail corresponde à tua conta de cliente.',
  'accountSuccessScreen.title': 'Está tudo pronto',
};
