/*
 * Puts carousels, a video row, a file row and logo strips on one page, each fed with constant
 * data. The carousel is shown with four items in both designs, then with one item and with none.
 * The logo strip is rendered for three states: with a result, while loading, and with neither.
 * Each state is spread over the defaults `isLoading: false` and an empty `load`, so it names only
 * what differs, and its JSON text serves as the key.
 */
import {ScrollView, View} from 'react-native';
import {PADDING} from '@/components/layout';
import {LogoStrip} from '@/components/lists/LogoStrip';
import {CarouselNews} from '@/components/rows/CarouselNews';
import {RenderBrands} from '@/components/rows/RenderBrands';
import {RenderFileCampaign} from '@/components/rows/RenderFileCampaign';
import {RenderVideoList} from '@/components/rows/RenderVideoList';
import {picture} from '../picture';

const nothing = () => {};

const news = ['#F54953', '#4678B2', '#00b02a', '#FFA115'].map((fill, index) => ({
  image: picture(fill),
  title: `${index + 1} โปรโมชั่นประกันรถยนต์ชั้น 1 ผ่อน 0% นานสูงสุด 10 เดือนสำหรับลูกค้าใหม่`,
  description: 'about:blank',
}));

/**
 * Entries 0, 4 and 8 get no icon, as `no % 4` is 0 for them. The others cycle through three
 * colours: entry 5 has 5 % 3 = 2 and takes the third.
 */
const brands = ['โตโยต้า', 'ฮอนด้า', 'อีซูซุ', 'มาสด้า', 'นิสสัน', 'ฟอร์ด', 'ซูซูกิ', 'เอ็มจี', 'บีวายดี'].map((brand, no) => ({
  no,
  brand,
  icon: no % 4 ? picture(['#F54953', '#4678B2', '#00b02a'][no % 3], 80, 80) : undefined,
}));

/** News, videos, files and logos. */
export default () => (
  <ScrollView contentContainerStyle={{paddingBottom: PADDING, gap: 12}}>
    <CarouselNews data={news} />
    <CarouselNews data={news} classicDesign={false} />
    <CarouselNews data={news.slice(0, 1)} classicDesign={false} />
    <CarouselNews data={[]} />
    <View style={{paddingHorizontal: PADDING}}>
      <RenderVideoList
        item={{
          video_id: 1,
          ytb_link: '',
          title: 'วิธีการแจ้งงานประกันภัยรถยนต์ผ่านแอปพลิเคชันทีละขั้นตอน',
          img_url: picture('#698FF2', 160, 90),
        }}
      />
    </View>
    <RenderFileCampaign item={{campaign_name: 'แคมเปญประกันภัยรถยนต์ประเภท 1 ซ่อมห้าง ปี 2569'}} onPress={nothing} />
    {[{result: brands}, {isLoading: true}, {}].map((state) => (
      <LogoStrip
        key={JSON.stringify(state)}
        title="เลือกยี่ห้อรถยนต์"
        logos={{isLoading: false, load: async () => {}, ...state}}
        Column={RenderBrands}
        value="ฮอนด้า"
        onPress={nothing}
      />
    ))}
  </ScrollView>
);
