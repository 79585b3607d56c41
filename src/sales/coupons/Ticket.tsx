import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {couponStyles} from '@/components/cards/couponStyles';
import {DashedLine} from '@/components/cards/DashedLine';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Spinner} from '@/platform/Spinner';
import {Text} from '@/platform/Text';

interface TicketProps {
  /** Whether the ticket can be collected or used. If not, it is grey. */
  isLive?: boolean;
  /** Content of the left part, such as the value of a coupon. */
  stub: ReactNode;
  title?: string;
  detail?: string;
  /** Rendered below the detail. */
  children: ReactNode;
  /** Rendered at the right end, e.g. a `TicketButton`. */
  action?: ReactNode;
}

/** A ticket with a stub, a dashed line and a coloured body. Needs a white background, as its notches are white. */
export const Ticket = ({isLive = false, stub, title, detail, children, action}: TicketProps) => (
  <View style={styles.ticket}>
    <View style={[couponStyles.leftCopon, styles.stub]}>
      <View style={[styles.worth, !isLive && styles.faded]}>{stub}</View>
    </View>
    <DashedLine
      axis="vertical"
      dashLength={normalize(5)}
      dashThickness={normalize(3)}
      dashGap={normalize(3)}
      dashColor={isLive ? color.red_text_coupon : color.gray_2}
      style={styles.cut}
    />
    <Row style={[couponStyles.rightCoupon, styles.body, !isLive && styles.closed]}>
      <View style={styles.texts}>
        <FitText minimumFontScale={0.85} style={[couponStyles.textHeadCoupon, styles.title]}>
          {title}
        </FitText>
        <FitText minimumFontScale={0.85} style={ticketText}>
          {detail}
        </FitText>
        {children}
      </View>
      {action && <View style={styles.action}>{action}</View>}
    </Row>
    <View style={[styles.notch, styles.upper]} />
    <View style={[styles.notch, styles.lower]} />
  </View>
);

interface TicketButtonProps {
  title: string;
  onPress?: () => void;
  /** Whether to disable the button and show a spinner. */
  isBusy?: boolean;
}

/** The light-coloured button on a ticket. */
export const TicketButton = ({title, onPress, isBusy = false}: TicketButtonProps) => (
  <Touchable
    onPress={() => onPress?.()}
    disabled={isBusy}
    aria-busy={isBusy}
    aria-label={title}
    hitSlop={8}
    style={[couponStyles.btnReceive, styles.button]}
  >
    <Text style={[couponStyles.textReceive, styles.buttonText, isBusy && styles.hidden]}>{title}</Text>
    {isBusy && <Spinner color={color.red_coupon} style={StyleSheet.absoluteFill} />}
  </Touchable>
);

/** A line of text below the button or status. Renders nothing without a text. */
export const TicketNote = ({text}: {text?: string | null}) =>
  text ? <FitText style={[ticketText, styles.note]}>{text}</FitText> : null;

export const ticketText = {...fontStyle.Medium12, color: '#fff'};

const NOTCH = normalize(14);

const styles = StyleSheet.create({
  ticket: {flexDirection: 'row', height: normalize(110), overflow: 'hidden'},
  stub: {overflow: 'hidden'},
  worth: {flex: 1, justifyContent: 'center'},
  faded: {opacity: 0.5},
  cut: {overflow: 'hidden'},
  body: {flex: 1, width: 'auto', gap: normalize(4), paddingLeft: normalize(12)},
  closed: {backgroundColor: color.gray_2},
  texts: {flex: 1, gap: normalize(1)},
  title: fontStyle.Bold18,
  note: {color: color.red_light},
  // The same width on all tickets, so that their buttons are aligned.
  action: {width: '37%', alignItems: 'center', gap: normalize(2)},
  button: {minHeight: normalize(32), justifyContent: 'center'},
  buttonText: {marginLeft: 0},
  // Hides the title behind the spinner without changing the button's width.
  hidden: {opacity: 0},
  notch: {
    position: 'absolute',
    left: '25%',
    width: NOTCH,
    height: NOTCH,
    marginLeft: -NOTCH / 2,
    borderWidth: 1,
    borderColor: color.place,
    borderRadius: NOTCH / 2,
    backgroundColor: '#fff',
  },
  upper: {top: -NOTCH / 2},
  lower: {bottom: -NOTCH / 2},
});
