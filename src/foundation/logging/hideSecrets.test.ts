import { hideSecrets } from './hideSecrets';

test.each([
  [
    { mobileNumber: '9000000001', otp: '123456', isMobile: 'true', name: 'Meera' },
    { mobileNumber: '[hidden]', otp: '[hidden]', isMobile: 'true', name: 'Meera' },
  ],
  [
    { rooms: [{ leadPassengerDetail: { passportNumber: 'Z1', pan_card: 'A', hotPrice: 5 } }] },
    { rooms: [{ leadPassengerDetail: { passportNumber: '[hidden]', pan_card: '[hidden]', hotPrice: 5 } }] },
  ],
  [
    { accNumber: '1', ifscCode: 'I', company: 'C', Authorization: 'token' },
    { accNumber: '[hidden]', ifscCode: '[hidden]', company: 'C', Authorization: '[hidden]' },
  ],
  ['https://host.example/a/b?email=x%40y.example&c=1 failed', 'https://host.example/a/b failed'],
  ["https://host.example/a?text=Can't%20you%20call%209000000001%3F", 'https://host.example/a'],
  ["Can't handle url: tel:+91 90000 00001", "Can't handle url: tel:[hidden]"],
  ['forecast/0123456789abcdef/12.5,77.6,1700000000?units=si', 'forecast/[hidden]/12.5,77.6,1700000000'],
  [
    [undefined, null, 0, false],
    [undefined, null, 0, false],
  ],
])('%j becomes %j', (value, hidden) => {
  expect(hideSecrets(value)).toEqual(hidden);
});
