import { table as american } from './en-US';
import { withoutGreen } from './withoutGreen';
import { withoutSteering } from './withoutSteering';

// What users read whose smart charging is hidden: nothing here promises it.
export const table: typeof american = {
  ...withoutGreen(american),
  ...withoutSteering,
  'additionalInfoScreen.info1':
    'Total energy used to charge your vehicle, shown in kilowatt hours (kWh). \n\nEnergy usage is calculated using: \n• Your vehicle’s battery charge level or the meter in your smart charger. \n• How long you charged for.',
  'additionalInfoScreen.info2':
    'How much charging costs. Cost is calculated using: \n • Your rate. \n • The average price of energy for that period. ',
  'additionalInfoScreen.info4':
    'How much carbon dioxide is produced per kilowatt hour of energy used. It varies depending on how much demand there is on the grid and if the energy is from renewable sources or not. Your country’s Independent System Operator provides this data.\n\nOn a renewable energy rate? Renewable energy doesn’t always mean zero carbon. To meet the demand for energy at peak times, non-renewable energy is often mixed with green energy. Using energy at peak times increases carbon intensity. To offset this, many energy retailers support green initiatives. This ensures their renewable rates stay green. Renewable energy also has a small carbon footprint from manufacturing and installation.',
  'onboardingWelcome.body': 'To charge and receive rebates, add details about your',
  'statsScreen.modalText':
    'Track how much energy you use, estimates of how much it’s costing on your energy bill, and how much money you may have saved through one of our partner utility programs.',
  'vehicleLoginInfoScreen.info2':
    "<p>Allowing these permissions <span>enables us to charge your Vehicle.</span> Sharing your vehicle location allows us to charge on any home charger, when energy is at its cheapest.<br/><br/><span>We DO NOT store any extra details, such as your vehicle login information, on our servers.</span><br/><br/>When you log in, your vehicle manufacturer provides us with an access and refresh token. It is encrypted and stored securely. You can revoke %{appName}'s access by changing your vehicle's account password.<br/><br/><span>This is a standard process called Oauth, used by companies like Facebook and Google.</span><br/><br/><span>We take your privacy and security very seriously. We maintain a secure system with regular security tests.</span><br/><br/>For more information about your data, read our Privacy Policy. Our support team are also available to answer any questions you might have.</p>",
  'vehicleLoginInfoScreen.info2SecureCredentialService':
    '<p>Allowing these permissions <span>enables us to charge your Vehicle.</span> Sharing your vehicle location allows us to charge on any home charger, when energy is at its cheapest.<br/><br/>When you connect your vehicle manufacturer account, we are encrypting your details and storing them within a secure enclave designed to ensure your security and privacy.<br/><br/>For this service we employ AWS Key Management Service allowing us to ensure that your credentials are only deployed for the purpose of ensuring the connection between our service and your vehicle.<br/><br/>For further information, see our privacy policy on how we work to keep you in control of your data.</p>',
  'confirmLocationScreen.modalText':
    'We collect information on your home charging location to distinguish the charging you do at home vs. away. Some grid and utility partners will only rebate charging done at home.',
  'teslaPermissionsScreen.caption2': 'Control (if applicable)',
  'carApiInfoScreen.subtitle': 'Log in with your %{carMake} credentials to connect your vehicle',
  'carApiInfoScreen.itemTitle1': 'Charge with any home charger',
  'carApiInfoScreen.itemTitle2': 'Charge more effectively',
  'carApiInfoScreen.itemSubtitle2': "We'll be able to read your car's battery",
  'carApiInfoScreen.modalText':
    'Connect your vehicle to track your charging and earn cash incentives.',
  'energySetupScreen.title': 'Tell us your energy rate',
  'energySetupScreen.description':
    "We'll use this information to estimate how much it costs you to charge at home.",
  'tariffSuccessScreen.note':
    'Adding your rate lets us calculate charge session costs when you charge at home. You can update your details at any time. All rates are compatible.',
  'tariffNotSupported.note': 'The real cost depends on your energy provider.',
  'locationSuccessScreen.description':
    'Whatever you charge at this address counts as charged at home.',
  'locationSetup.subtitle':
    'To finish enrolling your vehicle, we need to know your charger location and home address. This increases charging accuracy and unlocks advanced features.',
  'addressCapture.addressCaptureModal.description1':
    'We collect information on your home charging location to distinguish the charging you do at home vs. away. Some grid and utility partners will only rebate charging done at home.',
  'addressCaptureSuccess.body': '',
  'tariffDetails.caption':
    'This information is used to estimate your charging costs. Remember, your energy bill reflects the real cost.',
};
