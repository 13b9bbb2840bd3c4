// The screens that show where the money goes. They load as one, since what is loaded apart and shares
// a library, here that of phone numbers, would have it come with the app's start.
export { Incentives } from './Incentives';
export { PayPalDetails, VenmoDetails } from './payout/PaymentDetailsForm';
export { SelectPaymentMethod } from './payout/SelectPaymentMethod';
