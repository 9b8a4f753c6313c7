import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openApp } from './support/app';
import { presented } from './support/modals';
import { clipboard } from '@/platform/clipboard/fake';

const email = 'anne@customers.velko.example';

test('A visitor signs up, corrects the birthday, and copies the referral link at home', async () => {
  const { agency, press, see, say, type, goOn } = await openApp({ signedIn: false });
  await press('intro:p:terms_service');
  await press('button:close');
  expect(screen.queryAllByText(say('intro:button:apple'))).toHaveLength(
    Platform.OS === 'ios' ? 1 : 0,
  );

  await press('intro:button:email');
  // A phone's keyboard ends what it completes with a blank. Browsers drop it themselves.
  await type('signup:p:label_email', `${email} `);
  await type('signup:p:label_login_password', 'velko-2027');
  await goOn();
  await see('signup_name:p:title');
  await type('signup_confirmation:p:first_name', 'anne');
  await type('signup_name:p:label_lastname', 'roy');
  await goOn();
  await press('address:link:label_manual_input');
  await type('profile:p:address', '21 Jump Street');
  await type('address:p:city', 'Toronto');
  await type('address:p:province', 'on');
  await type('address:p:postal', 'm4m1k2');
  await goOn();
  await type('p:month', '03');
  await type('p:day', '15');
  await type('p:year', '1990');
  await goOn();
  await see('signup:p:title_phone');
  // The hidden field takes no touches of its own.
  fireEvent.changeText(screen.getByLabelText(say('signup_confirmation:p:phone')), '4165550123');
  await goOn();
  await press('signup_confirmation:p:birthday');
  await type('p:year', '1991');
  await press('button:done');
  await goOn();

  await press('rewards:title');
  const { user } = agency.accounts.get(email)!;
  expect(user).toMatchObject({
    first_name: 'Anne',
    postal: 'M4M1K2',
    birthday: '1991-03-15',
    mobile: '4165550123',
  });
  await press('button:link:text');
  expect(clipboard.copy).toHaveBeenCalledWith(expect.stringContaining(`/invite/${user.id}`));
  await press('button:close');
  await waitFor(() => expect(presented().length).toBe(0));
});
