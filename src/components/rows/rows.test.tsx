/*
 * Checks what the rows show for different items and which values their handlers receive. Rows that
 * depend on the session read it from `sessionStore`, which the tests set directly and reset
 * afterwards. The test of `memoRow` uses a row of its own that counts its renders.
 */
import {shownOf} from '@test/shownOf';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Image, Text} from 'react-native';
import {sessionStore} from '@/core/session/sessionStore';
import {memoRow} from './memoRow';
import {RenderBrands} from './RenderBrands';
import {RenderFilterNonmotor, RenderFilterNonmotorDrawer} from './RenderFilterNonmotor';
import {RenderMenuMain} from './RenderMenuMain';
import {RenderSelect} from './RenderSelect';

describe('RenderMenuMain', () => {
  const onPress = jest.fn();
  const b2cModel = jest.fn();
  const tile = (item: object, props: object = {}) =>
    render(
      <RenderMenuMain item={{id: 1, label: 'ประกันชีวิต', ...item}} onPress={onPress} b2cModel={b2cModel} {...props} />,
    );
  beforeEach(() => jest.clearAllMocks());
  afterEach(() => sessionStore.set({isMember: false}));

  // Counts buttons as well as labels, so that a hidden item can't leave an empty button behind.
  test.each([
    [99, 0],
    [1000, 1],
    [1001, 0],
  ])('a menu item with the id %i is rendered as %i tiles', (id, times) => {
    tile({id});
    expect(screen.queryAllByText('ประกันชีวิต')).toHaveLength(times);
    expect(screen.queryAllByRole('button')).toHaveLength(times);
  });

  // A tile of type "soon" or "lock" is faded to 0.4 but still reports presses. Only `disabled`
  // blocks them, and its opacity of 0.5 takes precedence over the 0.4 of "soon", while the caption
  // stays.
  test.each([
    [{type: 'soon'}, {}, 0.4, 'เร็วๆนี้', 1],
    [{type: 'lock', lock_text: 'จำกัดสิทธิ์'}, {}, 0.4, 'จำกัดสิทธิ์', 1],
    [{type: 'soon'}, {disabled: true}, 0.5, 'เร็วๆนี้', 0],
    [{type: 'contact'}, {}, 1, null, 1],
  ])('a tile shows its state by opacity and caption (item %j, props %j)', (item, props, opacity, caption, presses) => {
    tile(item, props);
    expect(screen.getByText('ประกันชีวิต')).toHaveStyle({opacity});
    if (caption) expect(screen.getByText(caption)).toBeTruthy();
    fireEvent.press(screen.getByRole('button'));
    expect(onPress).toHaveBeenCalledTimes(presses);
  });

  test.each([
    [true, true, 'b2cModel'],
    [true, false, 'onPress'],
    [false, true, 'onPress'],
  ])(
    'calls b2cModel only if a member presses a tile of the customer app (b2c %s, member %s)',
    (b2c, isMember, called) => {
      sessionStore.set({isMember});
      tile({b2c});
      fireEvent.press(screen.getByRole('button'));
      // `[[]]` means one call without arguments, and `[]` means no call. Comparing both mocks
      // ensures that the other handler stays silent and that the press event isn't passed on.
      expect([b2cModel.mock.calls, onPress.mock.calls]).toEqual(called === 'b2cModel' ? [[[]], []] : [[], [[]]]);
    },
  );
});

// A count other than zero is shown whatever the field's type is, and replaces the value. With a
// count of 0, a "row" field shows the value 'V' instead, and a field without a type shows just the
// label.
test.each([
  [{count: 3, value: 'V'}, undefined, '3'],
  [{count: 3, value: 'V'}, 'row', '3'],
  [{count: 0, value: 'V'}, 'row', 'V'],
  [{count: 0, value: 'V'}, undefined, undefined],
])('the option %j in a field of type %s shows %s after its label', (item, type, end) => {
  render(<RenderSelect item={{label: 'L', ...item}} type={type} />);
  // The pattern matches each non-empty text, so this also fails if the row shows both the count
  // and the value.
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(end ? ['L', expect.anything()] : ['L']);
  if (end) expect(screen.getByText(end)).toBeTruthy();
});

// The key is present but null, which shows that its presence alone makes the label red.
test('an option with the key fontColor is red', () => {
  render(<RenderSelect item={{label: 'L', fontColor: null}} />);
  const red = screen.getByText('L').props.style;
  screen.rerender(<RenderSelect item={{label: 'L'}} />);
  expect(screen.getByText('L').props.style).not.toEqual(red);
});

// `screen` refers to the latest render, so the second press reaches the chip of the filter panel.
// The index 2 and the id 7 differ to tell the two apart.
test('a pressed filter chip reports its id in the filter panel, but its index above a list', () => {
  const onPress = jest.fn();
  const item = {id: 7, label: 'ประกันรถ', active: 0 as const};
  render(<RenderFilterNonmotor item={item} index={2} onPress={onPress} />);
  fireEvent.press(screen.getByText('ประกันรถ'));
  render(<RenderFilterNonmotorDrawer item={item} index={2} onPress={onPress} />);
  fireEvent.press(screen.getByText('ประกันรถ'));
  expect(onPress.mock.calls).toEqual([[2], [7]]);
});

test('a list row calls the latest handler without re-rendering', () => {
  const draw = jest.fn();
  const Row = memoRow(({name, onPress}: {name: string; onPress: () => void}) => {
    draw();
    return <Text onPress={() => onPress()}>{name}</Text>;
  });
  const first = jest.fn();
  const second = jest.fn();
  render(<Row name="ก" onPress={first} />);
  screen.rerender(<Row name="ก" onPress={second} />);
  fireEvent.press(screen.getByText('ก'));
  // One render, no call of the old handler and one call of the new one: replacing `onPress` alone
  // doesn't redraw the row, yet the press reaches `second`.
  expect([draw, first, second].map(({mock}) => mock.calls.length)).toEqual([1, 0, 1]);
  // A changed name must still redraw the row.
  screen.rerender(<Row name="ข" onPress={second} />);
  expect(screen.getByText('ข')).toBeTruthy();
});

test('a brand shows its name if the logo fails to load', () => {
  const brands = [
    {no: 1, brand: 'SIAMA', icon: 'https://a/siama.png'},
    {no: 2, brand: 'NAKARA'},
  ];
  render(<RenderBrands item={brands} />);
  // Only the brand without an icon shows its name at first. SIAMA shows its logo until the image
  // reports an error.
  expect(shownOf('SIAMA', 'NAKARA')).toEqual(['NAKARA']);
  // `UNSAFE_getByType` throws if it finds several images, so this also relies on NAKARA rendering
  // none.
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(screen.getByText('SIAMA')).toBeTruthy();
});
