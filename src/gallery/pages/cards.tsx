/*
 * Lays out cards, page frames and backgrounds with fixed data and no state of its own. The coupon
 * in the middle is assembled here from `couponStyles` and a vertical `DashedLine`, whose
 * measurements go through `normalize`. The five `CardWarningRank` cases start from `rankRequest`,
 * where all flags are false, and override a few fields; the spread has to come first, or it would
 * reset those overrides. Three cases use `BY_SALES` and two use `BY_CARD`, so each type appears
 * both with the plain flags and with one or more set. The two `CardOCR` elements show the card
 * without and with a preview picture.
 */
import {ScrollView, View} from 'react-native';
import {BackgroundHomeClass} from '@/components/cards/BackgroundHomeClass';
import {CardBgWave, CardCorner, CardCornerWhite} from '@/components/cards/CardCorner';
import {CardOCR} from '@/components/cards/CardOCR';
import {couponStyles} from '@/components/cards/couponStyles';
import {DashedLine} from '@/components/cards/DashedLine';
import {CardForm, ContentPinkLight, PADDING, Row} from '@/components/layout';
import {PinNews} from '@/components/rows/PinNews';
import {normalize} from '@/core/scaling';
import {icon} from '@/core/theme/icons';
import {Text} from '@/platform/Text';
import {CardWarningRank} from '@/sales/rank/CardWarningRank';
import {BY_CARD, BY_SALES} from '@/sales/rank/rankRequest';
import {Label} from '@/unused/components/Label';
import {MenuMember} from '@/unused/components/MenuMember';
import {picture} from '../picture';

/**
 * Handler for both `MenuMember` cards, so pressing them has no effect on this page. The cards
 * differ in their `item`: the first sets `align` to `right`, and the second leaves it out and has
 * a longer description.
 */
const nothing = () => {};

/**
 * Two entries, so that `PinNews` has more than one item to show, the first with a title long
 * enough to test a narrow row. `description` holds the address of a blank page instead of text, so
 * no real article is needed.
 */
const pinned = [
  {title: 'แจ้งวันหยุดทำการเนื่องในวันสงกรานต์ 13-15 เมษายน ทุกสาขา', description: 'about:blank'},
  {title: 'ปรับเบี้ยประกันภัยรถยนต์ไฟฟ้าเริ่ม 1 มิถุนายน', description: 'about:blank'},
];

/** The flags of a user who can't request a higher rank. */
const rankRequest = {isOver30: false, isWait: false, isWaitCard: false, isCardIns: false, checkRank: false};

/** Cards and page frames. */
export default () => (
  <ScrollView>
    <View style={{height: 420}}>
      <BackgroundHomeClass>
        <View style={{height: 60}} />
        <PinNews data={pinned} />
        <CardForm>
          <Label title="เบี้ยประกันภัยสะสมเดือนนี้" />
        </CardForm>
        <CardForm index={1}>
          <Label title="รายการที่ต้องติดตาม" />
        </CardForm>
        <ContentPinkLight style={{marginTop: 12}}>
          <Label title="กรุณาแจ้งงานก่อนเวลา 18:00 น." />
        </ContentPinkLight>
      </BackgroundHomeClass>
    </View>
    <View style={{padding: PADDING}}>
      <CardOCR title="สแกนหรืออัพโหลดบัตรประชาชน" icon={icon.ocr} refe="img_idcard" />
      <CardOCR title="สแกนหรืออัพโหลดสมุดรถ" icon={icon.bookcar} refe="img_copy_car" preview={{uri: picture('#698FF2')}} />
      <View style={{height: 15}} />
      <MenuMember
        item={{title: 'ซื้อประกัน', desc: 'เช็คเบี้ยและซื้อประกันได้ทันที', icon: icon.buy, align: 'right'}}
        onPress={nothing}
      />
      <MenuMember
        item={{title: 'ติดตามกรมธรรม์', desc: 'ดูสถานะงานและกรมธรรม์ของคุณทั้งหมดที่นี่', icon: icon.follow}}
        onPress={nothing}
      />
      <Row alignItems="stretch">
        <View style={couponStyles.leftCopon}>
          <Text style={couponStyles.head2left}>ส่วนลด</Text>
        </View>
        <DashedLine
          axis="vertical"
          dashGap={normalize(3)}
          dashLength={normalize(5)}
          dashThickness={normalize(3)}
          dashColor="#F14D51"
        />
        <View style={couponStyles.rightCoupon}>
          <Text style={couponStyles.textHeadCoupon}>ส่วนลดประกันภัยรถยนต์ชั้น 1</Text>
          <Text style={couponStyles.textHeadCover}>500 บาท</Text>
        </View>
      </Row>
      <View style={{gap: 12, marginTop: 12}}>
        <CardWarningRank state={{...rankRequest, type: BY_SALES, isWait: true}} />
        <CardWarningRank state={{...rankRequest, type: BY_SALES}} />
        <CardWarningRank state={{...rankRequest, type: BY_SALES, isOver30: true, hasNoSales: true}} />
        <CardWarningRank state={{...rankRequest, type: BY_CARD}} />
        <CardWarningRank state={{...rankRequest, type: BY_CARD, isCardIns: true}} />
      </View>
    </View>
    <CardBgWave>
      <View style={{height: 140}} />
    </CardBgWave>
    <CardCorner style={{height: 80, padding: PADDING}}>
      <Label title="แผ่นเนื้อหา" />
    </CardCorner>
    <CardCornerWhite style={{height: 80, padding: PADDING}}>
      <Label title="แผ่นเนื้อหาสีขาว" />
    </CardCornerWhite>
  </ScrollView>
);
