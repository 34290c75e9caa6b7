"""The pets of the yacht: coats, houses, icons, rows, names and the lessons that greet them. Saves keep ids and order: append."""

import json

from clay.files import ART, write
from recipes import save, whole
from tables import HOME as PANELS
from tables import rows, words

PROPS = '../../../Assets/Common/Textures/PropIcons/Icons/Prop'
ICONS = '../../../Assets/Extend/Texture/HomePet/Pets'
PET, HOUSE, PLACES, SECOND_CAT = 14, 15, 10, 101402
ABOUT_PET, ABOUT_HOUSE = 208260, 208261
RIG = json.load(open(ART / 'pet/rig.json'))
COATS = {
    'grey': '#F2F5FA,#C3CCDB,#7D89A3,#555C7C',
    'white': '#FFFFFF,#F4F1F7,#CFC6DC,#958BAE',
    'chocolate': '#E2A66B,#B9743E,#7C4526,#4F2822',
    'green': '#9BE07A,#4FB35A,#2A7F55,#1D5550',
    'blue': '#8FE0F0,#35A9D8,#2269A8,#2F3F86',
    'sand': '#F7DDB0,#DDB377,#AA7B48,#734A36',
    'rose': '#FFE3EE,#FFB3CF,#E57BA6,#A84A80',
    'mint': '#EFFFF7,#BFF2DD,#7CCDB4,#478F8C',
    'rust': '#FFC08A,#E8823C,#B4532A,#74301F',
    'gold': '#FFF0A0,#FFCF3A,#E0961A,#A05F1B',
}
KINDS = {  # its name, and that of its house
    'cat': ('cat', '小猫', 'cat bed', '猫窝'),
    'dog': ('puppy', '小狗', 'kennel', '狗屋'),
    'bunny': ('bunny', '小兔', 'bunny nest', '兔窝'),
    'parrot': ('parrot', '鹦鹉', 'perch', '鸟架'),
    'raccoon': ('raccoon', '浣熊', 'den', '浣熊窝'),
    'clownfish': ('clownfish', '小丑鱼', 'fish bowl', '鱼缸'),
    'penguin': ('penguin', '企鹅', 'igloo', '冰屋'),
    'ghost': ('ghost', '小幽灵', 'haunt', '幽灵小窝'),
    'turtle': ('turtle', '小龟', 'turtle bed', '龟窝'),
}
STYLES = {'harbour': ('Harbour', '海港'), 'pearl': ('Pearl', '珍珠'), 'island': ('Island', '海岛')}
# Pet, house, kind, coat, name. They take the places in turn.
PETS = [
    (101401, 101501, 'cat', '', 'Mango', '芒果'),
    (101403, 101503, 'dog', '', 'Biscuit', '饼干'),
    (101404, 101506, 'bunny', '', 'Mochi', '麻薯'),
    (101405, 101509, 'parrot', '', 'Chilli', '辣椒'),
    (101406, 101510, 'raccoon', '', 'Pepper', '胡椒'),
    (101407, 101511, 'clownfish', '', 'Kumquat', '金橘'),
    (101409, 101512, 'penguin', '', 'Sorbet', '雪葩'),
    (101410, 101513, 'ghost', '', 'Meringue', '蛋白霜'),
    (101411, 101514, 'turtle', '', 'Pickle', '小黄瓜'),
    (101412, 101515, 'cat', 'white', 'Tofu', '豆腐'),
    (101413, 101516, 'dog', 'chocolate', 'Brownie', '布朗尼'),
    (101414, 101517, 'bunny', 'sand', 'Toffee', '太妃'),
    (101415, 101518, 'parrot', 'green', 'Lime', '青柠'),
    (101416, 101519, 'raccoon', 'rust', 'Paprika', '红椒'),
    (101417, 101520, 'clownfish', 'blue', 'Soda', '汽水'),
    (101418, 101521, 'penguin', 'rose', 'Berry', '莓莓'),
    (101419, 101522, 'ghost', 'mint', 'Minty', '薄荷'),
    (101420, 101523, 'turtle', 'blue', 'Bubbles', '泡泡'),
    (101421, 101524, 'cat', 'chocolate', 'Cocoa', '可可'),
    (101422, 101525, 'dog', 'white', 'Dumpling', '汤圆'),
    (101423, 101526, 'bunny', 'grey', 'Poppy', '芝麻'),
    (101424, 101527, 'parrot', 'blue', 'Juniper', '蓝莓'),
    (101425, 101528, 'raccoon', 'sand', 'Peanut', '花生'),
    (101426, 101529, 'clownfish', 'gold', 'Lemon', '柠檬'),
    (101427, 101530, 'penguin', 'blue', 'Slushy', '冰沙'),
    (101428, 101531, 'ghost', 'rose', 'Candyfloss', '棉花糖'),
    (101429, 101532, 'turtle', 'gold', 'Waffle', '华夫'),
    (101430, 101533, 'bunny', 'rose', 'Peach', '蜜桃'),
    (101431, 101534, 'dog', 'grey', 'Truffle', '松露'),
]
COMPANION = (SECOND_CAT, 101501, 'cat', 'grey', 'Earl Grey', '伯爵')
CODES = {
    101401: (4, 2357),
    101403: (6, 2542),
    101404: (8, 0),
    101405: (10, 0),
    101406: (12, 0),
}  # the lesson's trigger, and its step where code names it


def look(kind, coat):
    return f'{kind}_{coat}' if coat else kind


def swap(kind, coat):
    return f' swap="{",".join(RIG["pets"][kind]["ramps"]["a"])} {COATS[coat]}"' if coat else ''


def house_of(pet, houses):
    same_kind = [other for other in PETS if other[2] == pet[2]]
    return houses[pet[2]][same_kind.index(pet) % len(STYLES)]


def coat_pictures(kind, coat):
    for file in sorted((ART / 'pet').glob(f'{kind}-*.svg')):
        if not file.stem.endswith('happy'):
            yield f'<picture name="../../pet/{file.stem.replace(kind, look(kind, coat))}" draw="pet/{file.stem}" pivot="origin"{swap(kind, coat)} />'
    for mood in ('open', 'hearts', 'happy', 'blink', 'sad', 'angry'):
        light = '-light' if kind == 'raccoon' and mood in ('happy', 'blink') else ''
        yield f'<picture name="../../pet/{look(kind, coat)}-eyes-{mood}" draw="pet/eyes-{mood}{light}" pivot="origin" />'


def icon(name, side, draw, more='', ground=''):
    room = side * 3 // 4 if ground else side
    return f'<picture name="{name}" size="{side} {side}">{ground}<layer draw="{draw}" fit="{room} {room}"{more} /></picture>'


def prop_icons(id, draw, more=''):
    yield icon(f'{PROPS}/Normal/prop_{id}', 160, draw, more)
    yield icon(f'{PROPS}/BigProp/prop_big_{id}', 300, draw, more)


def pictures(houses):
    for house in (house for styles in houses.values() for house in styles):
        yield whole(house['draw'].split('/')[1], house['draw'], ' scale="1.3"')
    for id, _, kind, coat, *_ in PETS + [COMPANION]:
        if coat:
            yield from coat_pictures(kind, coat)
        yield from prop_icons(id, f'pet/{kind}-happy', swap(kind, coat))
        yield icon(f'{ICONS}/icon_{id}', 187, f'pet/{kind}', swap(kind, coat), ground='<layer draw="ui/slot" fit="187 187" />')
    for pet in PETS:
        yield from prop_icons(pet[1], 'yacht/' + house_of(pet, houses)['draw'])


def path(place, pet, houses):
    id, house_id, kind, coat, *_ = pet
    house, template = house_of(pet, houses), f'Assets/Extend/Prefab/HomePet/HomePet_{id}'
    second = f' second="{SECOND_CAT}" secondLook="{look(*COMPANION[2:4])}"' if house_id == COMPANION[1] else ''
    return (
        f'  <path match="{template}" build="PetMaker" pet="{id}" kind="{kind}" look="{look(kind, coat)}" room="{place // 2 + 1}" house="{house_id}" '
        f'housePicture="art/yacht/{house["draw"]}" seat="{-house["points"]["seat"][1]}"{second} example="{template}" />\n'
    )


def lesson(pet):
    id, _, _, _, english, chinese = pet
    code, step = CODES.get(id, (id, 0))
    named = f' id="{step}"' if step else ''
    return (
        f'  <lesson name="pet-{id}" on="EnterHomeScene {code}">\n    <step{named} look="it" delay="0.9" '
        f'en="Say hello to {english}! Hold the mouse button on a pet to choose who lives here." zh="来认识一下{chinese}吧！在宠物身上按住\u200b鼠标，可以选择让谁住在这里。" />\n  </lesson>\n'
    )


def prop(id, type, about):
    return {'id': id, 'type': type, 'textId': id * 10 + 1, 'desTextId': about, 'storeImg': f'prop_big_{id}', 'useImg': f'prop_{id}'}


def write_all(houses):
    names, props = {}, []
    for id, _, kind, _, english, chinese in PETS + [COMPANION]:
        names[id * 10 + 1] = (f'{english} the {KINDS[kind][0]}', KINDS[kind][1] + chinese)
        props.append(prop(id, PET, ABOUT_PET))
    for _, id, kind, _, english, chinese in PETS:
        names[id * 10 + 1] = (f"{english}'{'' if english.endswith('es') else 's'} {KINDS[kind][2]}", f'{chinese}的{KINDS[kind][3]}')
        props.append(prop(id, HOUSE, ABOUT_HOUSE))
    # The last pet of a group stands for it.
    places = [
        {'id': place + 1, 'pets': [[SECOND_CAT] * (pet is PETS[0]) + list(pet[:2]) for pet in PETS[place::PLACES]]}
        for place in range(PLACES)
    ]
    note = '<!-- Written by tools/Art/redraw yacht -->\n'
    save('pets', pictures(houses))
    rows(PANELS / 'Pets/tables/PetReplaceInfo.json', 'Two places in each of the first five rooms.', places)
    rows(PANELS / 'Pets/tables/BoosterInfo.json', 'Pets and their houses.', sorted(props, key=lambda line: line['id']))
    words(PANELS / 'Pets/names/texts.json', names)
    write(
        PANELS / 'Pets/paths.xml', f'{note}<paths>\n' + ''.join(path(i % PLACES, pet, houses) for i, pet in enumerate(PETS)) + '</paths>\n'
    )
    write(PANELS / 'Pets/lessons.xml', f'{note}<lessons>\n' + ''.join(map(lesson, PETS)) + '</lessons>\n')
