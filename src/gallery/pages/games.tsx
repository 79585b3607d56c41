/*
 * Shows one slot machine, five prize wheels and two retry prompts with made-up rewards, all on a
 * shared background. One counter serves every game: a press takes the counter modulo the game's
 * number of rewards as its result, and the winner's name goes to the console. The rewards of the
 * slot machine and the wheels are copies of one list, with fields replaced to fit each game.
 */
import {Asset} from 'expo-asset';
import {ScrollView} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {normalize} from '@/core/scaling';
import {icon} from '@/core/theme/icons';
import {image} from '@/core/theme/images';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {ImageBackground} from '@/platform/ImageBackground';
import {RetryNotice} from '@/sales/games/RetryNotice';
import {SlotMachine} from '@/sales/games/slot/SlotMachine';
import {PrizeWheel} from '@/sales/games/wheel/PrizeWheel';

/**
 * The spread copies on this page take their id, price or image over these values, so the list
 * itself stays unchanged. Only the entry with the sad icon gets the type 'empty'. On the wheels
 * the entries repeat after seven, with id_reward replaced by the position so that it stays unique:
 * position 7 on the wheel of 12 is entry 0 again, but with id 7.
 */
const REWARDS = (
  [
    ['ทองคำ 1 สลึง', icon.gold],
    ['บัตรน้ำมัน 500 บาท', icon.coupon],
    ['ขอบคุณที่ร่วมสนุก', icon.sad],
    ['บัตรกำนัล 100 บาท', icon.reward],
    ['หมวกกันน็อก', icon.img_car],
    ['ร่ม', icon.money],
    ['กระเป๋าเดินทาง', icon.buy],
  ] as const
).map(([r_name, picture], index) => ({
  id_reward: index,
  type: picture === icon.sad ? 'empty' : 'reward',
  r_priority: index,
  r_name,
  uri: Asset.fromModule(picture).uri,
}));

/**
 * `as const` keeps 'point' and 'prize' as literal types instead of widening them to string. The
 * step is also the React key of each card, so the steps must differ.
 */
const retryPrompts = (['point', 'prize'] as const).map((step) => ({
  step,
  reward: REWARDS[1],
  message: 'ระบบขัดข้อง กรุณาลองใหม่อีกครั้ง',
  // Only logs the answer: choosing to retry here neither plays a game again nor moves the counter.
  decide: (again: boolean) => console.info(step, again),
}));

/** The slot machine, prize wheels and the prompts for retrying a failed play. The results come in a fixed order. */
export default () => {
  // Shared by all the games and raised after each read, so results depend on the order of presses
  // across the page. If the first four presses gave 0 to 3, the fifth reads 4: result 0 on the
  // slot machine (4 % 4), but 4 on the wheel of seven. A plain variable is enough because nothing
  // is drawn from it; it would start at 0 again if this component rendered anew.
  let next = 0;
  // `Number(name) || 0` turns '9500' into 9500, while 'empty' gives NaN and so a price of 0.
  return (
    <SafeAreaProvider>
      <ScrollView>
        <ImageBackground source={image.img_bg} style={{gap: normalize(30), paddingVertical: normalize(30)}}>
          <SlotMachine
            rewards={['9500', '500', '100', 'empty'].map((name, id) => ({
              ...REWARDS[id],
              price: Number(name) || 0,
              r_img: `${name}.png`,
            }))}
            canPlay
            onPressButton={async () => next++ % 4}
            getWinner={({r_name}) => console.info(r_name)}
          />
          {[4, 7, 12, 20, 40].map((count) => (
            <PrizeWheel
              key={count}
              rewards={Array.from({length: count}, (_, index) => ({...REWARDS[index % 7], id_reward: index}))}
              canPlay
              onPressButton={async () => next++ % count}
              getWinner={({r_name}) => console.info(r_name)}
            />
          ))}
          {retryPrompts.map((retryPrompt) => (
            <DialogCard key={retryPrompt.step}>
              <RetryNotice retryPrompt={retryPrompt} />
            </DialogCard>
          ))}
        </ImageBackground>
      </ScrollView>
    </SafeAreaProvider>
  );
};
