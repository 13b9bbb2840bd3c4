/*
 * Holds the European Portuguese texts for charger logs, firmware updates and the charger lock, as
 * a flat lookup from message key to string. Log events appear twice under the same event suffix,
 * once as a short title in logTitle and once as a full sentence in logDescription, so one event
 * name can select both. Firmware texts follow an update through its progress states, the reasons
 * it can be blocked, and a failure that may or may not be retried. The English import is
 * type-only: it dictates the key set and disappears when the module is compiled.
 */
import type { chargerCare as english } from '../en/chargerCare';

/**
 * The dots are part of each property name, not nesting, so a text is read with the whole key in
 * brackets. Event and state suffixes such as ResetOrReboot or IN_PROGRESS are case-sensitive and
 * must match the English keys. Some values repeat on purpose of meaning: IN_PROGRESS and RETRYING
 * both read "A instalar…", and the two authentication events share a title while their
 * descriptions tell which side was refused. Each blockedModal reason has a title, description and
 * fix, though two fix entries sit further down; order has no effect on lookup. The tamper text
 * activatedWithTime needs both %{date} and %{time}, whereas activated needs neither.
 */
export const chargerCare: Record<keyof typeof english, string> = {
  'chargerLogs.navTitle': 'Registos do carregador',
  'chargerLogs.screenTitle': 'Registos do carregador',
  'chargerLogs.emptyTitle': 'Não há registos',
  'chargerLogs.emptyDescription':
    'O teu carregador pode ainda não suportar registos, ou ainda não recebemos nenhum.',
  'chargerLogs.error': 'De momento, não conseguimos obter os registos de segurança.',
  'chargerLogs.snackbars.tamperDetectionActivated':
    'A deteção de violação do teu carregador foi ativada',
  'chargerLogs.modals.tamper.title': 'Deteção de violação ativada',
  'chargerLogs.modals.tamper.activatedWithTime':
    'A deteção de violação do teu carregador foi ativada a %{date}, às %{time}.',
  'chargerLogs.modals.tamper.activated': 'A deteção de violação do teu carregador foi ativada.',
  'chargerLogs.modals.tamper.explainer':
    'Isto acontece quando alguém tenta retirar a tampa do carregador.',
  'chargerLogs.modals.tamper.action':
    'Se não foste tu a mexer no carregador, verifica se está tudo bem.',
  'chargerLogs.modals.tamper.cta': 'Ver registos do carregador',
  'chargerLogs.logTitle.FirmwareUpdated': 'Firmware atualizado',
  'chargerLogs.logTitle.FailedToAuthenticateAtCentralSystem': 'Falha na autenticação',
  'chargerLogs.logTitle.CentralSystemFailedToAuthenticate': 'Falha na autenticação',
  'chargerLogs.logTitle.SettingSystemTime': 'Hora do sistema alterada',
  'chargerLogs.logTitle.StartupOfTheDevice': 'Iniciado',
  'chargerLogs.logTitle.ResetOrReboot': 'Reiniciado',
  'chargerLogs.logTitle.SecurityLogWasCleared': 'Registo de segurança apagado',
  'chargerLogs.logTitle.ReconfigurationOfSecurityParameters': 'Configuração de segurança alterada',
  'chargerLogs.logTitle.MemoryExhaustion': 'A memória está quase cheia',
  'chargerLogs.logTitle.InvalidMessages': 'Mensagem inválida',
  'chargerLogs.logTitle.AttemptedReplayAttacks': 'Tentativa de ataque',
  'chargerLogs.logTitle.TamperDetectionActivated': 'Deteção de violação',
  'chargerLogs.logTitle.InvalidFirmwareSignature': 'Assinatura do firmware inválida',
  'chargerLogs.logTitle.InvalidFirmwareSigningCertificate': 'Certificação do firmware inválida',
  'chargerLogs.logTitle.InvalidCentralSystemCertificate': 'Firmware não verificado',
  'chargerLogs.logTitle.InvalidChargePointCertificate': 'Certificado do firmware inválido',
  'chargerLogs.logTitle.InvalidTLSVersion': 'Versão de TLS demasiado antiga',
  'chargerLogs.logTitle.InvalidTLSCipherSuite': 'TLS não permitido',
  'chargerLogs.logDescription.FirmwareUpdated': 'O firmware do carregador foi atualizado.',
  'chargerLogs.logDescription.FailedToAuthenticateAtCentralSystem':
    'O sistema central recusou o início de sessão do carregador.',
  'chargerLogs.logDescription.CentralSystemFailedToAuthenticate':
    'O sistema central não conseguiu provar a sua identidade ao carregador.',
  'chargerLogs.logDescription.SettingSystemTime': 'O relógio do carregador foi acertado.',
  'chargerLogs.logDescription.StartupOfTheDevice': 'O carregador foi iniciado.',
  'chargerLogs.logDescription.ResetOrReboot': 'O carregador foi reposto ou reiniciado.',
  'chargerLogs.logDescription.SecurityLogWasCleared':
    'O registo de segurança do carregador foi apagado.',
  'chargerLogs.logDescription.ReconfigurationOfSecurityParameters':
    'As definições de segurança do carregador, como as chaves ou o perfil de segurança, foram alteradas.',
  'chargerLogs.logDescription.MemoryExhaustion': 'A memória do carregador está quase cheia.',
  'chargerLogs.logDescription.InvalidMessages':
    'O carregador recebeu mensagens que não consegue ler.',
  'chargerLogs.logDescription.AttemptedReplayAttacks':
    'O carregador recebeu uma mensagem que já tinha sido enviada.',
  'chargerLogs.logDescription.TamperDetectionActivated':
    'O sensor físico de deteção de violação foi acionado',
  'chargerLogs.logDescription.InvalidFirmwareSignature':
    'A assinatura do novo firmware não é válida.',
  'chargerLogs.logDescription.InvalidFirmwareSigningCertificate':
    'O certificado que assina o novo firmware não é válido.',
  'chargerLogs.logDescription.InvalidCentralSystemCertificate':
    'O certificado do sistema central não é válido.',
  'chargerLogs.logDescription.InvalidChargePointCertificate':
    'O certificado do carregador não é válido.',
  'chargerLogs.logDescription.InvalidTLSVersion':
    'A ligação usou uma versão de TLS que não é permitida.',
  'chargerLogs.logDescription.InvalidTLSCipherSuite':
    'A ligação usou uma cifra que não é permitida.',
  'chargerFirmware.firmwareListItem': 'Firmware',
  'chargerFirmware.firmwareUpdateAvailable': 'Atualização disponível',
  'chargerFirmware.firmwareUpdateFailed': 'A atualização falhou',
  'chargerFirmware.upToDate': 'Atualizado',
  'chargerFirmware.snackBars.updateStarted':
    'A atualização começou! Podes sair da app, mas mantém o carregador online e sem o carro ligado.',
  'chargerFirmware.snackBars.updateSuccessful': 'O teu firmware está atualizado!',
  'chargerFirmware.snackBars.updateFailed': 'Não conseguimos concluir a atualização do firmware',
  'chargerFirmware.progress.IDLE': 'A preparar…',
  'chargerFirmware.progress.SCHEDULED': 'Agendada…',
  'chargerFirmware.progress.IN_PROGRESS': 'A instalar…',
  'chargerFirmware.progress.RETRYING': 'A instalar…',
  'chargerFirmware.progress.SUCCESS': 'Instalada',
  'chargerFirmware.progress.FAILURE': 'Falhou',
  'chargerFirmware.firmwareUpdateModal.title': 'Há uma atualização de firmware',
  'chargerFirmware.firmwareUpdateModal.version': 'Versão %{version}',
  'chargerFirmware.firmwareUpdateModal.description': 'Esta atualização é recomendada para todos',
  'chargerFirmware.firmwareUpdateModal.estimatedTime': 'As atualizações demoram 10 a 30 minutos',
  'chargerFirmware.firmwareUpdateModal.cta': 'Atualizar',
  'chargerFirmware.blockedModal.alreadyUpdated.title': 'Já está atualizado',
  'chargerFirmware.blockedModal.alreadyUpdated.description':
    'Parece que o firmware do teu carregador já está atualizado.',
  'chargerFirmware.blockedModal.notSupported.title': 'Ups! Algo correu mal',
  'chargerFirmware.blockedModal.notSupported.description':
    'O teu carregador não suporta atualizações de firmware a partir desta app. Contacta o fabricante.',
  'chargerFirmware.blockedModal.chargeInProgress.title': 'Ups! Carregamento em curso',
  'chargerFirmware.blockedModal.chargeInProgress.description':
    'Parece que o teu carregador está a carregar o carro',
  'chargerFirmware.blockedModal.chargeInProgress.fix':
    'Quando o carregamento parar, tenta de novo.',
  'chargerFirmware.blockedModal.chargerOffline.title': 'Ups! O teu carregador está offline',
  'chargerFirmware.blockedModal.chargerOffline.description':
    'Parece que o teu carregador está offline.',
  'chargerFirmware.blockedModal.chargerOffline.fix':
    'Verifica se o carregador está ligado à internet e tenta de novo.',
  'chargerFirmware.blockedModal.unknown.title': 'Ups! Algo correu mal',
  'chargerFirmware.blockedModal.unknown.description':
    'Não conseguimos iniciar a atualização do firmware.',
  'chargerFirmware.blockedModal.unknown.fix':
    'Verifica se o carregador está online e não está a carregar, ou tenta de novo mais tarde.',
  'chargerFirmware.blockedModal.tryAgainCTA': 'Tentar de novo',
  'chargerFirmware.failedModal.canRetry.title': 'Ups! A atualização falhou',
  'chargerFirmware.failedModal.canRetry.description':
    'Não conseguimos concluir a atualização do firmware. Podes tentar de novo.',
  'chargerFirmware.failedModal.cannotRetry.title': 'Ups! A atualização falhou',
  'chargerFirmware.failedModal.cannotRetry.description':
    'Não conseguimos concluir a atualização do firmware. Tenta de novo mais tarde ou contacta o fabricante.',
  'chargerFirmware.firmwareUpdateSnackbars.newUpdate':
    '<p><span>Atualização do carregador disponível</span><br/>Toca para atualizares o firmware.</p>',
  'chargerFirmware.firmwareUpdateSnackbars.dismissed':
    '<p><span>Atualização do carregador ignorada!</span><br/>Podes encontrá-la em «Definições > Carregador doméstico > O teu carregador».</p>',
  'chargerFirmware.blockedModal.alreadyUpdated.fix': 'Não tens de fazer nada.',
  'chargerFirmware.blockedModal.notSupported.fix': 'Atualiza-o na app do fabricante do carregador.',
  'chargerLockSettings.title': 'Bloqueia o teu carregador',
  'chargerLockSettings.description':
    'Para evitar o uso não autorizado, o bloqueio desativa o teu carregador.',
  'chargerLockSettings.titleChargerLockSwitch': 'Bloqueio do carregador',
  'chargerLockSettings.titleSmartLock': 'Bloqueio inteligente',
  'chargerLockSettings.descriptionSmartLock':
    'Desbloqueia para o carregamento inteligente e para o Boost',
  'chargerLockSettings.titleHolidayLock': 'Bloqueio de férias',
  'chargerLockSettings.descriptionHolidayLock': 'Impede qualquer carregamento',
  'chargerLockSettings.info':
    'Se o teu carregador perder a ligação à internet, não pode ser bloqueado. O carregador pode demorar a responder aos pedidos para bloquear ou desbloquear.',
};
