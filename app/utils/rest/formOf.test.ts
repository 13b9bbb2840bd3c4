import { formOf } from './formOf';

test('a form carries every character, and tells an empty value from none', () => {
  const fields = {
    password: 'a+b & c=d %20 é',
    car_id: 11,
    note: undefined,
    code: null,
    email: '',
  };
  const form = formOf(fields);
  expect(form).toBe('password=a%2Bb%20%26%20c%3Dd%20%2520%20%C3%A9&car_id=11&code=&email=');
  expect(new URLSearchParams(form).get('password')).toBe(fields.password);
});
