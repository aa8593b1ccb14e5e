/** The areas and schools of the practice server. One city has no districts. */

const areas: Record<string, Record<string, string[]>> = {
  浙江省: { 杭州市: ['西湖区', '上城区', '滨江区'], 宁波市: ['海曙区', '江北区'] },
  广东省: { 广州市: ['天河区', '越秀区'], 东莞市: [] },
  四川省: { 成都市: ['锦江区', '武侯区'], 绵阳市: ['涪城区'] },
};

interface Area {
  id: number;
  name: string;
  son?: Area[];
}

/** Ids tell the place in the tree: 2 is a province, 201 its first city, 20101 that city's first district. */
const idAt = (parent: number, at: number) => parent * 100 + at + 1;

export const areaTree: Area[] = Object.entries(areas).map(([name, cities], at) => {
  const id = at + 1;
  const son = Object.entries(cities).map(([city, districts], at) => {
    const cityId = idAt(id, at);
    const son = districts.map((name, at) => ({ id: idAt(cityId, at), name }));
    const node = { id: cityId, name: city };
    return son.length ? { ...node, son } : node;
  });
  return { id, name, son };
});

interface School {
  id: number;
  school_name: string;
  province_id: number;
  city_id: number;
  /** -1 in a city without districts. */
  borough_id: number;
  /** 1 primary, 2 junior, 4 senior, 8 university; a school with several stages has their sum. */
  study_section: number;
  area: string;
  show_area: string[];
  /** The first letter of the name as it is spoken, and all of them. */
  key: string;
  all_key: string;
}

type Row = [id: number, name: string, letters: string, section: number];

const schoolsOf: Record<string, Row[]> = {
  '浙江省 杭州市 西湖区': [
    [501, '青禾实验中学', 'QHSYZX', 2],
    [502, '白露洲小学', 'BLZXX', 1],
    [503, '北溪外国语学校', 'BXWGYXX', 3],
    [504, '晨光里小学', 'CGLXX', 1],
    [505, '丹桂中学', 'DGZX', 6],
    [506, '枫林晚学校', 'FLWXX', 3],
    [507, '蒹葭高级中学', 'JJGJZX', 4],
    [508, '明远中学', 'MYZX', 2],
    [509, '拾穗小学', 'SSXX', 1],
    [510, '听松高级中学', 'TSGJZX', 4],
    [511, '梧桐里中学', 'WTLZX', 2],
    [512, '云杉小学', 'YSXX', 1],
    [513, '37号实验学校', '37HSYXX', 7],
    [590, '青禾学院', 'QHXY', 8],
  ],
  '浙江省 杭州市 上城区': [
    [520, '望潮中学', 'WCZX', 6],
    [521, '石榴巷小学', 'SLXXX', 1],
  ],
  '浙江省 宁波市 海曙区': [[530, '月渡中学', 'YDZX', 2]],
  '广东省 广州市 天河区': [
    [540, '木棉坡中学', 'MMPZX', 6],
    [541, '木棉坡小学', 'MMPXX', 1],
    [591, '南屿大学', 'NYDX', 8],
  ],
  '广东省 东莞市': [
    [550, '荔塘中学', 'LTZX', 2],
    [551, '荔塘第二小学', 'LTDEXX', 1],
  ],
  '四川省 成都市 锦江区': [[560, '竹隐中学', 'ZYZX', 6]],
};

export const schools: School[] = Object.entries(schoolsOf).flatMap(([area, rows]) => {
  const [province, city, borough] = idsOf(area.split(' '));
  return rows.map(([id, school_name, letters, study_section]) => ({
    id,
    school_name,
    province_id: province as number,
    city_id: city as number,
    borough_id: borough ?? -1,
    study_section,
    area,
    show_area: area.split(' '),
    key: letters.slice(0, 1),
    all_key: letters,
  }));
});

function idsOf(names: string[]): number[] {
  const ids: number[] = [];
  let nodes: Area[] | undefined = areaTree;
  for (const name of names) {
    const found: Area | undefined = nodes?.find((each) => each.name === name);
    if (!found) throw new Error(`no area is called ${name}`);
    ids.push(found.id);
    nodes = found.son;
  }
  return ids;
}
