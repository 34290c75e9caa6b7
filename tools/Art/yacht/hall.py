"""The festival hall's pictures, rows and names. Saves keep the ids of its decorations."""

from recipes import HOME, ICON, cut_out, save, whole
from tables import HOME as PANELS
from tables import rows, words

ITEMS = f'{HOME}/ActivityHome/HomeItems'
PROPS = '../../../Assets/Common/Textures/PropIcons/Icons/Prop'
FESTIVALS = {0: ('Christmas', '圣诞'), 1: ('Valentine', '情人节'), 3: ('Easter', '复活节')}
FIRST_PROP, DECORATION = 101801, 18
PRICES = {
    'centrepiece': 600,
    'floor': 450,
    'wall': 450,
    'fireplace': 400,
    'piano': 400,
    'diningTable': 350,
    'sofa': 350,
    'rug': 300,
    'mascot': 300,
    'pouf': 50,
}
NO_DECORATION = {'itemId': 0}  # the festival between Valentine and Easter sells none


def prop(item, look):
    return FIRST_PROP + 32 * list(FESTIVALS).index(look['skin']) + item['id'] - 1


def name(item, look):
    return f'{look["style"]}_{item["id"]}'


def price(item):
    return PRICES.get(item['name'], 250 if item['id'] <= 16 else 150 if item['id'] <= 23 else 100)


def pictures(hall):
    def grown(sharpness):
        return f' grow="{hall["scale"]}" scale="{sharpness}"'

    for part in hall['shell']:
        yield whole(f'{HOME}/ActivityHome/Shell/shell-{part["z"]}', part['draw'], grown(0.15 if part['z'] else 0.6))
    for item in hall['items']:
        size = grown(0.6 if item['change'] == 'glow' else 0.9)
        yield whole(f'{ITEMS}/ActivitySkins/yachtItem_{item["id"]}', item['before']['draw'], size)
        for look in item['skins']:
            yield whole(f'{ITEMS}/ActivitySkins/{name(item, look)}', look['draw'], size)
            yield cut_out(f'{ITEMS}/ActivityIcons/{name(item, look)}', item, look, ICON)
            yield cut_out(f'{PROPS}/Normal/prop_{prop(item, look)}', item, look, (160, 160))
            yield cut_out(f'{PROPS}/BigProp/prop_big_{prop(item, look)}', item, look, (300, 300))
    for look in hall['items'][0]['skins']:
        yield f'<picture name="{ITEMS}/EventIcons/event_{look["skin"]}" size="96 96"><layer draw="yacht/{look["draw"]}" fit="96 96" /></picture>'


def row(item):
    looks = {
        look['skin']: {
            'itemId': prop(item, look),
            'quantity': price(item),
            'iconPath': name(item, look),
            'decorationAddress': name(item, look),
            'decorativeType': 1,
        }
        for look in item['skins']
    }
    return {'id': item['id'], 'typeActivity': [looks.get(festival, NO_DECORATION) for festival in range(max(FESTIVALS) + 1)]}


def write_all(hall):
    names, props = {}, []
    for item in hall['items']:
        for look in item['skins']:
            id, (english, chinese) = prop(item, look), FESTIVALS[look['skin']]
            side, _, thing = item['en'].partition(' ')
            names[id * 10 + 1] = (
                f'{side} {english} {thing}' if side in ('Left', 'Right') else f'{english} {item["en"].lower()}',
                f'{chinese}·{item["zh"]}',
            )
            props.append({'id': id, 'type': DECORATION, 'textId': id * 10 + 1, 'storeImg': f'prop_big_{id}', 'useImg': f'prop_{id}'})
    save('hall', pictures(hall), ' quality="85"')
    rows(PANELS / 'Hall/tables/ActivityYachtDecoInfo.json', 'A place in the list is the festival of that number.', map(row, hall['items']))
    rows(
        PANELS / 'Hall/tables/BoosterInfo.json', 'The decorations as things that a player owns.', sorted(props, key=lambda line: line['id'])
    )
    words(PANELS / 'Hall/names/texts.json', names)
