/*
 * Exports the gallery group for form fields, a line chart and some text widgets. Most samples are
 * fixed elements grouped in rows, while the form needs a wrapper that holds its value. One sample
 * also hands `Sample` a state action, which gives the code button a countdown of 60 to show. The
 * chart samples share one set of measures and differ in their data.
 */
import { useState } from 'react';
import { setVCodeCountDown } from '@/service/state/auth';
import { LineChart } from '@/ui/kit/charts/LineChart';
import { ButtonVCode } from '@/ui/kit/forms/ButtonVCode';
import { FieldSecureText } from '@/ui/kit/forms/FieldSecureText';
import { Form, type FormValue } from '@/ui/kit/forms/Form';
import { NumberSelector } from '@/ui/kit/forms/NumberSelector';
import { CopyableText } from '@/ui/kit/text/CopyableText';
import { Disclaimer } from '@/ui/kit/text/Disclaimer';
import { colors } from '@/ui/kit/theme';
import { Row } from '../Row';
import { type Group, Sample } from '../Sample';
import { longName, nothing, paragraph } from '../samples';

/**
 * The ids are also the keys of the form's value, so renaming one means renaming it in `MallForm`
 * too. `as const` keeps 'phone-pad' from widening to `string`.
 */
const receiver = [
  { id: 'name', placeholder: '收件人姓名' },
  { id: 'phone', placeholder: '联系电话', keyboardType: 'phone-pad' as const },
  { id: 'address', placeholder: '详细地址（省、市、区、街道、门牌号）', multiline: true },
];

function MallForm() {
  // Starts with a name alone, which shows a filled field beside two empty ones. `setValue`
  // replaces the state and merges nothing, so `Form` has to report the complete value on a change,
  // not just the edited field.
  const [value, setValue] = useState<FormValue>({ name: longName });
  return <Form formTitle="收货信息" type={receiver} value={value} onChange={setValue} />;
}

/**
 * Spread into the three charts, whose data are the edge cases: a `null` for a missed game, a
 * single value that has no second point to join, and equal values with a domain from 0 to 0. In
 * the last one the domain has no extent, so scaling by plain division would give 0 / 0, which is
 * NaN.
 */
const chart = { width: 120, height: 50, padding: 3, backgroundColor: 'white' };

export const forms: Group = {
  name: 'forms',
  samples: [
    ['Form', <MallForm key="" />],
    [
      'FieldSecureText, ButtonVCode',
      <Sample key="" ground="light">
        <Row>
          <FieldSecureText placeholder="请输入密码" />
          <FieldSecureText defaultValue="correct horse battery staple" />
          <ButtonVCode validatePhone={nothing} />
        </Row>
      </Sample>,
    ],
    [
      'ButtonVCode, waiting',
      <Sample key="" ground="light" actions={[setVCodeCountDown(60)]}>
        <Row>
          <ButtonVCode validatePhone={nothing} />
        </Row>
      </Sample>,
    ],
    [
      'NumberSelector: without a maximum, and at its maximum with a unit',
      <Sample key="" ground="light">
        <Row>
          <NumberSelector defaultValue={12} />
          <NumberSelector defaultValue={5} max={5} unitLabel="注" />
        </Row>
      </Sample>,
    ],
    [
      'LineChart: games missed, one game, all equal',
      <Sample key="" ground="light">
        <Row>
          <LineChart
            {...chart}
            values={[31, 42.5, null, 28, 55, 39]}
            dataDomainY={{ start: 0, end: 55 }}
            xAxisLineValue={39}
          />
          <LineChart {...chart} values={[12]} dataDomainY={{ start: 0, end: 20 }} />
          <LineChart {...chart} values={[0, 0, 0]} dataDomainY={{ start: 0, end: 0 }} />
        </Row>
      </Sample>,
    ],
    [
      'CopyableText',
      <Sample key="">
        <Row>
          <CopyableText
            text="6222 0210 0011 2233"
            textStyle={{ color: colors.accent }}
            toggleErrorInfo={nothing}
          />
        </Row>
      </Sample>,
    ],
    [
      'Disclaimer',
      <Sample key="" ground="light">
        <Disclaimer />
        <Disclaimer content={paragraph} style={{ marginBottom: 10 }} />
      </Sample>,
    ],
  ],
};
