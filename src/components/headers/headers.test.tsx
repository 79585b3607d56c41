import {fireEvent, render, screen} from '@testing-library/react-native';
import {Image} from 'react-native';
import {dispatch, goBack, route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {image} from '@/core/theme/images';
import {HeaderProfile} from './HeaderProfile';
import {HeaderStep} from './HeaderStep';
import {HeaderTitle} from './HeaderTitle';
import {HeaderTitlePolicy} from './HeaderTitlePolicy';
import {visibleQuestionNumbers} from './StepQuestionComponent';
import {Tabbar, TabCouponBar} from './Tabbar';

jest.mock('@/core/navigation/navigate', () => ({dispatch: jest.fn(), goBack: jest.fn(), route: jest.fn()}));

beforeEach(() => jest.clearAllMocks());

const pressBack = () => fireEvent.press(screen.getByLabelText('ย้อนกลับ'));

test('the back button of the title bar calls onPress if it is set', () => {
  const lead = jest.fn();
  render(<HeaderTitle title="รายละเอียด" onPress={lead} />);
  pressBack();
  expect([lead.mock.calls.length, jest.mocked(goBack).mock.calls.length]).toEqual([1, 0]);

  screen.rerender(<HeaderTitle title="รายละเอียด" />);
  pressBack();
  expect(goBack).toHaveBeenCalledTimes(1);

  screen.rerender(<HeaderTitle title="รายละเอียด" disabledBack />);
  expect(screen.queryByLabelText('ย้อนกลับ')).toBeNull();
  expect(screen.getByText('รายละเอียด')).toBeTruthy();
});

test('the back button of the consent header opens the sign-in screen if `to` is set', () => {
  render(<HeaderTitlePolicy title="ข้อกำหนดและเงื่อนไข" to="Login" />);
  pressBack();
  expect(dispatch).toHaveBeenCalledWith('Login');
  screen.rerender(<HeaderTitlePolicy title="ข้อกำหนดและเงื่อนไข" />);
  pressBack();
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('the back button of the step header calls onPress if it is set', () => {
  const onPress = jest.fn();
  render(<HeaderStep title="ชำระเงิน" step={2} backTo="Wait" onPress={onPress} />);
  const marks = ['1 เช็คเบี้ย', '2 ชำระเงิน', '3 แจ้งงาน'].map((step) => screen.getByLabelText(step).props['aria-selected']);
  expect(marks).toEqual([false, true, false]);
  pressBack();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(route).not.toHaveBeenCalled();

  screen.rerender(<HeaderStep title="ชำระเงิน" step={2} backTo="Wait" />);
  pressBack();
  expect(route).toHaveBeenCalledWith('Wait');
  screen.rerender(<HeaderStep title="ชำระเงิน" step={2} />);
  pressBack();
  expect(goBack).toHaveBeenCalledTimes(1);
});

test.each([
  [{agent_class: true, user_level: 'gold'}, 'img_gold', 190],
  [{agent_class: true, user_level: 'standard'}, 'img_navbar3', 190],
  [{agent_class: false, user_level: 'gold'}, 'img_navbar3', 240],
] as const)('for the user %j, the profile header shows the image %s and is %i high', (user, picture, height) => {
  sessionStore.set(user);
  const {UNSAFE_getAllByType, toJSON} = render(
    <HeaderProfile navigation={{openDrawer: () => {}}} onPress={() => {}} />,
  );
  expect(UNSAFE_getAllByType(Image)[0].props.source).toBe(image[picture]);
  expect(toJSON()).toHaveStyle({height: normalize(height)});
});

test.each([
  [1, 20, [1, 2, 3]],
  [2, 20, [1, 2, 3]],
  [10, 20, [9, 10, 11]],
  [19, 20, [18, 19, 20]],
  [20, 20, [18, 19, 20]],
  [2, 2, [1, 2]],
  [1, 0, []],
])('at question %i of %i, the header shows the question numbers %j', (step, limit, numbers) => {
  expect(visibleQuestionNumbers(step, limit)).toEqual(numbers);
});

test.each([Tabbar, TabCouponBar])('reports the index of a pressed tab', (Bar) => {
  const onPress = jest.fn();
  const item = [{title: 'ทีม'}, {title: 'ตัวเอง'}];
  render(<Bar index={1} item={item} onPress={onPress} />);
  expect(screen.getByRole('tab', {selected: true, name: 'ตัวเอง'})).toBeTruthy();
  fireEvent.press(screen.getByText('ทีม'));
  expect(onPress).toHaveBeenCalledWith(0);
  screen.rerender(<Bar index={2} item={item} />);
  expect(screen.queryByRole('tab', {selected: true})).toBeNull();
  fireEvent.press(screen.getByText('ทีม'));
});
