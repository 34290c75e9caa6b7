"""A finished town as the game reads it."""

import itertools
import math

from city.curves import Line, overlap, smooth
from map.drawings import SLOTS, recoloured

CARS = ['1f697', '1f68c', '1f6fb', '1f6f5']
NOT_FOR_THE_GAME = 'block', 'h', 'over', 'bright', 'looks'


def layout(city, waves):
    shops = (leg['shop'] for leg in city.legs[1:])
    things = [{'anchor': 'center', **item, 'order': round(depth)} for depth, item in sorted(city.items, key=lambda pair: pair[0])]
    things += extras(city)
    for thing in things:
        if thing['src'].rpartition('/')[2].startswith('boat-'):
            thing['yields'] = in_the_way(city, [(thing['x'], thing['y'])])
    return dict(
        name=city.name,
        city=city.description['city'],
        width=city.width,
        height=city.height,
        isInland='land' not in city.description,
        levels=[[round(x), round(y)] for x, y in city.levels],
        buildings=[building(city, b, next(shops) if b['kind'] == 'restaurant' else 0) for b in city.buildings],
        globe=city.globe,
        legs=city.legs,
        rewardPoints=city.description.get('reward_points') or reward_points(city),
        life=list(life(city)),
        waves=waves,
        decorations=things,
    )


def in_the_way(city, points):
    """The restaurants from which the ship comes past: a boat there makes way."""
    return [leg['shop'] for leg in city.legs if any(Line(leg['way']).near(p, 170) for p in points)]


def building(city, b, shop):
    art, spots = b['art'], city.stock[b['art']].spots
    picture, lights = city.stock.building(art, b['id'])
    if own := {slot: b[slot] for slot in SLOTS if slot in b}:
        picture = recoloured(art, own, city.folder, f'{city.name}-{art}-{b["id"]}')
    out = dict(
        id=b['id'],
        shop=shop,
        art=spots.get('sheet', art),
        picture=picture,
        x=round(b['x']),
        y=round(b['y']),
        w=b['w'],
        name=b.get('name', spots.get('name')),
        sign=b.get('sign'),
        signAt=spots.get('sign'),
        chimney=spots.get('smoke'),
        fireworks=b.get('fireworks'),
        lights=lights,
        tint=b.get('tint', city.tint),
    )
    return {key: value for key, value in out.items() if value is not None}


def extras(city):
    """Things placed by hand. over: drawn as if it stood so much nearer; bright: a ready picture that is never tinted."""
    for extra in city.description.get('extras', []):
        item = {k: v for k, v in extra.items() if k not in NOT_FOR_THE_GAME}
        item['order'] = extra['y'] + extra.get('over', 0)
        if item['src'].startswith(('pic:', 'cloud-', 'gull-')):
            yield {**item, **({} if extra.get('bright') else city.tinted())}
        else:
            yield {**item, 'src': city.stock.thing(item['src'])}


def life(city):
    """What moves by itself: the description's own, and something on every road."""
    traffic = itertools.cycle(city.description.get('traffic', CARS))
    for road, driver in zip(city.roads, traffic):
        yield creature(city, {**(dict(kind='car', look=driver) if isinstance(driver, str) else driver), 'way': road})
    for x, y, _ in city.glows[:: city.description['glimmers']] if 'glimmers' in city.description else ():
        yield creature(city, dict(kind='light', x=round(x), y=round(y - 131), order=round(y + 6), looks=['glimmer']))
    for thing in city.description.get('life', []):
        yield creature(city, {**thing, 'way': smooth(thing['way'], False, 20)} if 'way' in thing else thing)


def creature(city, said):
    """Its `looks` become drawings that its rig finds as LOOK-1, LOOK-2 and so on."""
    thing = {k: v for k, v in said.items() if k not in NOT_FOR_THE_GAME}
    if 'way' in said:
        way = [[round(x), round(y)] for x, y in said['way'][:-2:4] + said['way'][-1:]]
        thing.update(x=way[0][0], y=way[0][1], way=way)
    if 'looks' in said:
        look = 'life-' + said['looks'][0].replace(' ', '-')
        for number, name in enumerate(said['looks'], 1):
            city.stock.thing(name, called=f'{look}-{number}')
        thing['look'] = f'{city.name}/{look}'
    if said['kind'] == 'boat':
        thing['yields'] = in_the_way(city, thing['way'])
    return thing


def reward_points(city):
    """Five places near the path, spread along it, where a bubble covers nothing that can be tapped."""
    taken, points = city.big + city.buttons, []
    for x, y in city.levels[4 :: len(city.levels) // 5][:5]:
        around = [(round(x) + dx, round(y) + dy) for dx in range(-600, 601, 60) for dy in range(-600, 601, 60)]
        for px, py in sorted(around, key=lambda p: math.dist(p, (x, y))):
            box = px - 120, py - 120, px + 120, py + 120
            if 400 < px < city.width - 400 and 400 < py < city.height - 300 and not any(overlap(box, b) for b in taken):
                points.append([px, py])
                break
    return points
