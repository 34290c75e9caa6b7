"""The yacht: drawings, yacht.json, and from that its pictures, items and tasks. `redraw yacht cabin hall` draws only these rooms."""

import json
import math
import sys

import hall
import pets
import recipes
import ship
import tables
from clay.files import ART, write
from core import BACK, HALF, HEIGHT, HORIZON, SKIRTING, Piece, extent
from fittings import bulb, crates, mend, mess, pet_house, sheet, switch
from furniture import KINDS, tableLamp
from rooms import CLOSED, HALL, HALL_SCALE, ROOMS
from shells import HOURS, ROOM, cloud, daylight, floor, old_wall, railing, view, wall
from styles import style

OUT = f'{ART}/yacht/'
TILE, MOST_LIGHTS, FLAG_PICTURES = 1000, 8, 10
SKINS, FESTIVALS, FLOWERS = ('harbour', 'pearl', 'island'), {0: 'christmas', 1: 'valentine', 3: 'easter'}, ('tulip', 'sunflower', 'lotus')
SHELL = dict(floor=('Floor', '地板', floor, 10), wall=('Walls', '墙面', wall, 20), railing=('Railing', '栏杆', railing, 20))
PETS = ('dog', 'cat', 'parrot', 'penguin', 'raccoon', 'turtle', 'bunny', 'ghost', 'clownfish')
Z = dict(rug=30, wall=50, hang=1100)
BEFORE = dict(sheet=sheet, crates=crates, mess=mess, bulb=bulb)


def drawn(name, draw, box=None):
    a = Piece()
    draw(a)
    return {'draw': name, 'box': a.write(f'{OUT}{name}.svg', box)}


def tap_area(points):
    """The eight-sided outline around the points."""
    turns = [(math.cos(t * math.pi / 4), math.sin(t * math.pi / 4)) for t in range(8)]
    reach = [max(x * c + y * q for x, y in points) for c, q in turns]
    corners = []
    for i in range(8):
        (a, b), (c, d), p, q = turns[i - 1], turns[i], reach[i - 1], reach[i]
        corner = [round((p * d - q * b) / (a * d - b * c)), round((a * q - c * p) / (a * d - b * c))]
        if corner not in corners:
            corners.append(corner)
    return corners


def anchor(item):
    return round(sum(item.xs) / len(item.xs)), item.y


def furnish(item, s, draw, options):
    a = Piece()
    a.solid = []
    standing = item.kind not in KINDS or KINDS[item.kind].layer == 'stand'
    k = item.k * ((item.y - HORIZON) / 1680 if standing else 1)
    a.vanish = (-anchor(item)[0], HORIZON - item.y)
    for x in item.xs:
        a.solid.append([])
        with a.at(x - anchor(item)[0], 0, k):
            draw(a, s, **options)
        if (
            s.name == 'worn'
            and standing
            and item.before == 'worn'
            and item.kind in ('sofa', 'bed', 'cooker', 'counter', 'bathtub', 'console', 'cakeCounter', 'faucet')
        ):
            mend(a, s)
    return a


def pieces(room, item):
    """The looks of an item as (skin, style, drawing); skin None is the look before the first purchase."""
    styles = (
        {0: 'plain', **{festival + 1: name for festival, name in FESTIVALS.items()}} if room is HALL else dict(enumerate(('worn',) + SKINS))
    )
    for number, name in styles.items():
        s, skin = (
            style(name, room.way, 0 if room is HALL else (room.number - 1 + room.number // 4) % 3),
            number - (room is HALL) if number else None,
        )
        if item.kind in SHELL:
            a = Piece()
            with a.at(0, -item.y):
                (old_wall if name == 'worn' and item.kind == 'wall' else SHELL[item.kind][2])(a, s, room)
            yield skin, name, a
        elif item.kind == 'switch':
            if number < 3:
                yield skin, ('worn', 'on', 'off')[number], furnish(item, s, switch, {'on': number == 1})
        elif name == 'worn' and item.before in BEFORE:
            yield skin, item.before, furnish(item, s, BEFORE[item.before], {})
        elif item.kind != 'clean' and (name != 'worn' or item.before):
            yield skin, name, furnish(item, s, KINDS[item.kind].draw, item.options)
    if item.kind == 'tableLamp':
        for i, flower in enumerate(FLOWERS):
            yield 4 + i, flower, furnish(item, style(SKINS[i], room.way), tableLamp, {'flower': flower})


def names(room, item):
    english, chinese = (
        SHELL[item.kind][:2]
        if item.kind in SHELL
        else ('Clear the deck', '清理甲板')
        if item.kind == 'clean'
        else (KINDS[item.kind].english, KINDS[item.kind].chinese)
    )
    if item.called and item.called[0].endswith(' '):
        return item.called[0] + english.lower(), item.called[1] + chinese
    return item.called or (english, chinese)


def life(item, a):
    """What moves on a look: its lights, spread evenly where there are many, and its water."""
    water = {
        'pool': {'shimmer': [0, -130]},
        'hotTub': {'steam': [0, -190]},
        'bathtub': {'steam': [0, -170]},
        'grill': {'steam': [0, -280]},
        'cakeCounter': {'steam': [104, -300]},
    }.get(item.kind, {})
    lights = a.lights[:: math.ceil(len(a.lights) / MOST_LIGHTS) or 1]
    return {key: value for key, value in (('points', a.points | water), ('lights', lights)) if value}


def describe(room, item, id):
    entry = {'id': id, 'name': item.name, **dict(zip(('en', 'zh'), names(room, item))), 'at': list(anchor(item))}
    layer = KINDS[item.kind].layer if item.kind in KINDS else 'stand'
    entry['z'] = SHELL[item.kind][3] if item.kind in SHELL else Z.get(layer, 100 + item.y) + room.items.index(item) * (layer != 'stand')
    if item.options.get('masts'):
        entry['z'] = 15
    if item.kind == 'clean':
        entry['z'] = 25
    if item.kind == 'pool':
        entry['z'] = 100 + item.y - 230
    entry['before'], entry['skins'], solid = None, [], [[] for _ in item.xs]
    for skin, look, a in pieces(room, item):
        file = f'{room.key}/{item.name}-{"before" if skin is None else look}'
        box = {'floor': (-HALF, SKIRTING - item.y, HALF, HEIGHT - item.y), 'wall': (-HALF, -item.y, HALF, HEIGHT - item.y)}.get(item.kind)
        record = {'draw': file, 'box': a.write(f'{OUT}{file}.svg', box), **({'points': a.points} if a.points else {})}
        if skin is not None:
            record |= life(item, a)
        if skin is None:
            entry['before'] = record
        else:
            entry['skins'].append({'skin': skin, 'style': look, **record})
        if skin is not None or item.kind == 'clean':
            solid = [old + new for old, new in zip(solid, a.solid)]
    if item.kind == 'clean':
        entry['skins'] = [{'skin': 1, 'style': 'cleared', 'draw': 'nothing', 'box': [-2, -2, 4, 4]}]
    entry['initial'] = entry['before'] is not None
    if item.kind in SHELL:
        top = {'floor': SKIRTING, 'wall': 0, 'railing': 420}[item.kind] - item.y
        foot, half = (HEIGHT - item.y, HALF) if item.kind == 'floor' else (SKIRTING - item.y, BACK)
        entry['tap'], entry['marker'] = (
            [[[-BACK, top], [BACK, top], [half, foot], [-half, foot]]],
            [0, {'floor': 100, 'wall': -120, 'railing': -100}[item.kind]],
        )
        entry['icon'] = {'floor': [-170, -160, 340, 340], 'wall': [-BACK, -40, 340, 340], 'railing': [-190, -220, 380, 260]}[item.kind]
    else:
        entry['tap'] = [tap_area(points) for points in solid]
        x0, y0, x1, y1 = [round(v) for v in extent(solid[0])]
        entry['marker'], entry['icon'] = (
            [(x0 + x1) // 2, max((y0 + y1) // 2, 220 - item.y)],
            [x0 - 8, y0 - 8, *((360, 180) if item.kind == 'garland' else (x1 - x0 + 16, y1 - y0 + 16))],
        )
    entry['change'] = 'glow' if item.kind in SHELL or layer == 'rug' or len(item.xs) > 1 else 'squash'
    return entry


def build(room):
    taken = {item.id for item in room.items}
    free = (i for i in range(1, 99) if i not in taken)
    entry = {'id': room.number, 'key': room.key, 'en': room.english, 'zh': room.chinese}
    if room is not HALL:
        entry |= {'floor': room.floor, 'origin': list(ship.origin(room.place)), 'open': room.open}
    entry |= {'centre': [0, 510], 'shell': [], 'pets': [list(p) for p in room.pets]}
    if not room.open:
        entry['shell'].append({**drawn(f'{room.key}/view', lambda a: view(a, room.hour, room.windows), (-BACK, 70, BACK, 430)), 'z': 0})
    if not room.open or room.hour == 'night':
        entry['shell'].append({**drawn(f'{room.key}/light', lambda a: daylight(a, room), (-HALF, 220, HALF, HEIGHT)), 'z': 48})
    entry['items'] = [
        describe(room, item, i + 1 if room is HALL else 7000000 + room.number * 1000 + (item.id or next(free)))
        for i, item in enumerate(room.items)
    ]
    return entry


def tiled(name, draw, wanted, box=None):
    """A drawing that is baked in squares, with those of them that are worth showing."""
    entry = drawn(name, draw, box)
    x, y, w, h = entry['box']
    squares = {
        f'{i}-{j}': (x + i * TILE, y + j * TILE, x + (i + 1) * TILE, y + (j + 1) * TILE)
        for j in range(math.ceil(h / TILE))
        for i in range(math.ceil(w / TILE))
    }
    return entry | {'tiles': ' '.join(key for key, square in squares.items() if wanted(square))}


def meets(a, b):
    return a[0] < b[2] and b[0] < a[2] and a[1] < b[3] and b[1] < a[3]


def within(a, b):
    return a[0] >= b[0] and a[1] >= b[1] and a[2] <= b[2] and a[3] <= b[3]


def moving():
    for colour in ('honey', 'tomato', 'sea'):
        for i in range(FLAG_PICTURES):
            drawn(f'ship/flag-{colour}-{i}', lambda a: ship.flag(a, colour, i / FLAG_PICTURES), (-10, -40, 360, 220))
    for hour in ('day', 'sunset', 'night'):
        drawn(f'ship/cloud-{hour}', lambda a: cloud(a, 0, 0, 3, HOURS[hour][4]), (-300, -270, 300, 10))
    drawn('ship/wash', ship.wash, (-20, -60, 7092, 260))
    drawn('ship/ripple', ship.ripple, (-100, -10, 100, 24))
    drawn('ship/drop', ship.drop, (-15, -15, 15, 15))
    drawn('ship/roller', ship.roller, (-110, -115, 105, 105))
    for name, draw in (('ring', ship.ring), ('ring-track', ship.ring_track)):
        drawn(f'ship/{name}', draw, (-95, -95, 95, 95))


def floors():
    for number, hour in enumerate(('day', 'sunset', 'night'), 1):
        places = {room.place: room.open for room in ROOMS if room.floor == number} | (
            {place: False for place in CLOSED.values()} if number == 3 else {}
        )

        if hour == 'night':
            drawn('ship/gleams', lambda a: ship.gleams(a, places))

        def is_ship(square):
            return any(meets(square, box) for box in ship.painted(places))

        def is_seen(square):
            return not any(within(square, box) for box in ship.solid(places))

        yield {
            'floor': number,
            'hour': hour,
            'backdrop': tiled(f'ship/sea-{hour}', lambda a: ship.backdrop(a, places, hour), is_seen, ship.WORLD),
            'ship': tiled(f'ship/hull-{number}', lambda a: ship.ship(a, places, hour), is_ship),
            'cover': tiled(f'ship/cover-{number}', lambda a: ship.ship(a, places, hour, True), is_ship),
            'flags': [{'colour': colour, 'at': [x + 12, y - h + 50]} for x, y, h, colour in ship.masts(places)],
            'funnel': list(ship.chimney(places)),
            'wash': [ship.origin('D')[0] - HALF + 760, ship.WATERLINE],
        }


def houses(pet):
    for way, name in enumerate(SKINS):
        a = Piece()
        pet_house(a, style(name, (PETS.index(pet) + way) % 8), pet)
        file = f'pets/{pet}-{name}'
        yield {'style': name, 'draw': file, 'box': a.write(f'{OUT}{file}.svg'), 'points': a.points}


def compact(value, depth=0):
    """JSON with one look, outline or point list on each line."""
    text = json.dumps(value, ensure_ascii=False)
    if len(text) < 170 or not isinstance(value, (dict, list)):
        return text
    pad = '\n' + ' ' * (depth + 1)
    if isinstance(value, list):
        return '[' + ','.join(pad + compact(v, depth + 1) for v in value) + ']'
    return '{' + ','.join(f'{pad}"{k}": {compact(v, depth + 1)}' for k, v in value.items()) + '}'


if __name__ == '__main__':
    old = json.load(open(OUT + 'yacht.json', encoding='utf-8')) if sys.argv[1:] else None

    def fresh(room, kept):
        return build(room) if not old or room.key in sys.argv else kept()

    drawn('nothing', lambda a: a.fill('M0 0h1v1Z', '#FFFFFF', 0), (-2, -2, 2, 2))
    moving()
    yacht = {
        'units': 100,
        'pivot': 'origin',
        'petScale': 0.52,
        'heroineScale': 0.56,
        'styles': {
            'harbour': {'en': 'Harbour', 'zh': '海港'},
            'pearl': {'en': 'Pearl', 'zh': '珍珠'},
            'island': {'en': 'Island', 'zh': '海岛'},
        },
        'floors': list(floors()),
        'rooms': [fresh(room, lambda: old['rooms'][room.number - 1]) for room in ROOMS],
        'closed': [
            {'id': number, 'floor': 3, 'origin': list(ship.origin(place)), **drawn('ship/closed-cabin', ship.closed_cabin, ROOM)}
            for number, place in CLOSED.items()
        ],
        'switched': {'by': 7005017, 'items': []},
        'houses': {pet: list(houses(pet)) for pet in PETS},
        'water': drawn('bathroom/water', ship.tap_water),
        'hall': {**fresh(HALL, lambda: old['hall']), 'origin': [634, -2723], 'scale': HALL_SCALE},
    }
    yacht['switched']['items'] = [i['id'] for i in yacht['rooms'][4]['items'] if i['name'] in ('garland', 'mirrorBall')]
    write(OUT + 'yacht.json', compact(yacht) + '\n')
    recipes.write_all(yacht, FLAG_PICTURES, TILE)
    tables.write_all(yacht)
    hall.write_all(yacht['hall'])
    pets.write_all(yacht['houses'])
