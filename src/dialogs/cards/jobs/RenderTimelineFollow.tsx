/*
 * Draws the stages of a job as a vertical timeline, with a rail of circles and lines on the left
 * and texts on the right. Whether a stage can be pressed depends on its `press` value, which also
 * decides what the press does. Cover notes and parcels open as links, parcels only after a check
 * of the time they were sent. Other kinds go to the document screen together with the job.
 */
import {StyleSheet, View} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {type FlashMessage, openFlashMessage as showFlashMessage} from '@/core/alert/dropDownHolder';
import {settings} from '@/core/config';
import {thaiTime} from '@/core/lib/dates/thaiTime';
import {openEMS, openEmsTracking} from '@/core/lib/jobs/parcels';
import {route} from '@/core/navigation/navigate';
import type {JobHistoryRecord} from '@/core/records/job';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {TimelineItem} from '@/core/types/tables';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

export interface TimelineProps {
  /** The job's stages from first to last. */
  item: readonly TimelineItem[];
  /** The job. Passed to the screen that shows the documents of a stage. */
  state: JobHistoryRecord;
  /**
   * Replaces the app-wide flash message, which is the default. The tests use it to record
   * warnings.
   */
  openFlashMessage?: (message: FlashMessage) => void;
}

/**
 * The number is encoded because it can contain spaces: "KV 1" becomes "KV%201". A missing number
 * leaves the parameter empty.
 */
const coverNoteUrl = (quo_num?: string) =>
  `${settings.backOffice}/covernote2.php?orn=${encodeURIComponent(quo_num ?? '')}`;

/** Messages for parcels that can't be tracked yet. */
const tooEarlyMessages: Partial<Record<ReturnType<typeof openEMS>, string>> = {
  OpenAfter18: 'กรุณาตรวจสอบหลัง 18:00 น.',
  OpenTomorrow18: 'กรุณาตรวจสอบหลัง 18:00 น. วันถัดไป',
};

/** The stages of a job from top to bottom, with links to documents and parcels. */
export function RenderTimelineFollow({item, state, openFlashMessage = showFlashMessage}: TimelineProps) {
  // Runs for stages with a `press` value, since the others are drawn without a button. The order
  // matters: the two link kinds return early, so whatever reaches the end is treated as a kind of
  // document.
  const open = ({press, quo_num, code_id, description, files = []}: TimelineItem) => {
    if (press === 'cover') return openLink(coverNoteUrl(quo_num));
    if (press === 'EMS') {
      // For a parcel, the description holds the time it was sent. A result of `openEMS` without an
      // entry in the table gives undefined, which means the parcel can be tracked now.
      const header = tooEarlyMessages[openEMS(String(description ?? ''))];
      if (header) return openFlashMessage({type: 'warn', header});
      // `openEmsTracking` supplies the address up to the parameter's value, so the encoded number
      // is simply appended, as in "?trackNumber=EG1".
      return openLink(openEmsTracking() + encodeURIComponent(code_id ?? ''));
    }
    // Counts entries, not their content: three empty strings still open the screen, while a stage
    // without files does nothing when pressed.
    if (files.length) route('PreviewFollow', {data: files, state, press: {press}});
  };
  // The line between two circles is made of two pieces, `below` of one stage and `above` of the
  // next. Both take the colour of the earlier stage, hence `item[i - 1]`. The first stage's upper
  // piece and the last stage's lower piece stay uncoloured but keep their space, so the circles
  // line up with the titles. Titles serve as keys and must be unique within a job.
  return (
    <View role="list">
      {item.map((stage, i) => (
        <View key={stage.title} role="listitem" style={styles.stage}>
          <View style={styles.rail}>
            <View style={[styles.above, i > 0 && {backgroundColor: item[i - 1].lineColor}]} />
            <View style={[styles.circle, {backgroundColor: stage.circleColor}]}>{stage.icon}</View>
            <View style={[styles.below, i < item.length - 1 && {backgroundColor: stage.lineColor}]} />
          </View>
          <View style={[styles.detail, i < item.length - 1 && styles.underlined]}>
            {stage.press ? (
              <Touchable onPress={() => open(stage)} style={styles.block}>
                <Row style={styles.columns}>
                  <View style={styles.texts}>
                    <StageTexts stage={stage} />
                  </View>
                  <Text style={styles.hint}>{stage.type === 'cover' ? 'โหลด cover note' : 'กดเพื่อดูข้อมูล'}</Text>
                </Row>
              </Touchable>
            ) : (
              <View style={styles.block}>
                <StageTexts stage={stage} />
              </View>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * A non-empty text description is formatted by `thaiTime`; a description that isn't text is
 * rendered as it is. The code appears only with a `sub_title`, as it is nested in that line.
 */
const StageTexts = ({stage}: {stage: TimelineItem}) => {
  // In the title's style list, `titleStyle` comes last and so wins over the larger size of
  // pressable stages.
  const {title, titleStyle, press, sub_title, code_id, description, descriptionStyle} = stage;
  return (
    <>
      <Text style={[styles.title, press && styles.pressableTitle, titleStyle]}>{title}</Text>
      {typeof sub_title === 'string' && (
        <Text style={styles.line}>
          {sub_title}
          <Text style={styles.code}>{code_id}</Text>
        </Text>
      )}
      {typeof description === 'string' && description ? (
        <Text style={[styles.line, descriptionStyle]}>{thaiTime(description)}</Text>
      ) : (
        description
      )}
    </>
  );
};

/**
 * Both the diameter of a circle and the width of the rail. Half of it is the radius that makes the
 * square round.
 */
const CIRCLE = normalize(35);
/** Space above a stage's circle, which aligns it with the title. */
const TOP = normalize(11);

/**
 * `below` grows to fill what is left of the stage's height, so the line reaches the next stage
 * however many lines of text there are. A fixed height would leave gaps.
 */
const styles = StyleSheet.create({
  stage: {flexDirection: 'row', gap: normalize(12)},
  rail: {width: CIRCLE, alignItems: 'center'},
  above: {width: 2, height: TOP},
  circle: {width: CIRCLE, height: CIRCLE, alignItems: 'center', justifyContent: 'center', borderRadius: CIRCLE / 2},
  below: {width: 2, flexGrow: 1},
  detail: {flex: 1},
  underlined: {borderBottomWidth: 0.5, borderBottomColor: '#DDDDDD'},
  block: {paddingVertical: normalize(15)},
  columns: {gap: normalize(8)},
  texts: {flex: 1},
  title: {fontFamily: fontType.bold, fontSize: size.label, color: color.black},
  pressableTitle: {fontSize: size.s22},
  line: {fontSize: size.s18, color: color.gray},
  code: {color: color.red_main},
  hint: {fontSize: size.s14, color: color.red_main},
});
