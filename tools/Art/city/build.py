"""A city map from its description: city NAME [folder]

    Reads content/art/map/cities/NAME.json and writes, into content/art/map/built unless told:
        NAME-ground.svg    sea, coast, roads, pavements and the level path; baked to tiles
        NAME-layout.json   places of level buttons, buildings, decorations and living things, ship routes, reward points
        ShipPath.json      the ship's routes of all cities whose layouts lie there
        pictures.xml       their grounds and restaurants, for the baker

The description is explained in content/art/map/README.md. Equal descriptions give equal maps: the name is the random seed.
"""
import glob
import heapq
import itertools
import json
import math
import os
import random
import sys

from city.curves import along, away, bounds, grow, inside, length, overlap, smooth
from map.drawings import MAP, SLOTS, find, lights, place, recoloured, size
from city.ground import CLIMATES, paint

PATH_HALF, ROAD_HALF = 58, 44
STREET = {
    'street-lamp': 4,
    'street-hedge': 3,
    'street-planter': 2,
    'street-bench': 1,
    'street-table': 1,
    'cart-1': 1,
    'cart-2': 1,
}
SHIP_SPEED = 620  # units a second
CARS = ['1f697', '1f68c', '1f6fb', '1f6f5']
DISHES = ['1f369', '1f366', '1f950', '1f355', '1f354']


class City:
    """Where everything stands. A building's or button's place comes first; decorations fill what is left."""

    def __init__(self, description, folder):
        d = self.description = description
        self.name, self.folder, self.night = d['name'], folder, d.get('night', False)
        self.width, self.height = d.get('size', [6000, 3000])
        self.random = random.Random(self.name)
        self.colours = {**CLIMATES['night' if self.night else d.get('climate', 'warm')], **d.get('colours', {})}
        self.tint = dict(tint=d.get('tint', '#A39CDC')) if self.night else {}
        self.land = [smooth(p) for p in d['land']]
        self.coast = [self.shore(i, p) for i, p in enumerate(self.land)]
        self.pools = [smooth(p) for p in d.get('pools', [])]
        self.path = smooth(d['path'], False, 20)
        self.roads = [smooth(p, False, 20) for p in d.get('roads', [])]
        self.lines = [(self.path[::2] + self.path[-1:], PATH_HALF)] + [(r[::2] + r[-1:], ROAD_HALF) for r in self.roads]
        self.items = []  # (depth, scene item)
        self.paved = []  # houses as (x, y, width)
        self.feet, self.fronts = [], []  # ground taken by decorations, house fronts to keep in sight
        self.place_levels()
        self.keep_clear()
        self.legs = self.voyage()
        for step in self.town, self.street, self.groves, self.beach, self.boats:
            step()

    def shore(self, i, land):
        """Outer edge of the sand; beaches widen and narrow along the coast."""
        width = self.description.get('beach', 60)
        play = width * self.description.get('beach_play', 0.5)
        return grow(
            land, width, lambda k: play * (math.sin(k * 0.043 + i * 2 + 1) * 0.7 + math.sin(k * 0.101 + i) * 0.3)
        )

    def place_levels(self):
        """Spreads the levels over the path; each building stands before its first level and takes a gap."""
        d = self.description
        count, gap = d.get('levels', 90), 170
        first = {10 * (b['id'] - 1): dict(b) for b in d['buildings']}
        self.step = (length(self.path) - gap * len(first) - 120) / (count - 1)
        self.levels, self.buildings, at = [], [], 60
        for level in range(count):
            if level in first:
                b = first[level]
                x, y, _ = along(self.path, at + gap / 4)
                w = b.get('w') or place(b['art']).get('w', 460)
                b = {'x': x, 'y': y - 84, **b, 'stop': (x, y), 'w': w}
                b['h'] = w * size(b['art'])[1] / size(b['art'])[0]
                self.buildings.append(b)
                at += gap
            self.levels.append(along(self.path, at)[:2])
            at += self.step

    def keep_clear(self):
        """Boxes that decorations must not stand in or hide."""
        self.buttons = [(x - 64, y - 74, x + 64, y + 62) for x, y in self.levels]
        self.buttons += [(x - 150, y - 60, x + 150, y + 66) for x, y in (b['stop'] for b in self.buildings)]
        self.big = [
            (b['x'] - b['w'] * 0.52, b['y'] - b['h'] * 0.9, b['x'] + b['w'] * 0.52, b['y'] + 26) for b in self.buildings
        ]
        for e in self.description.get('extras', []) + self.description.get('life', []):
            if e.get('block', True):
                self.big.append(
                    (e['x'] - e['w'] / 2, e['y'] - e.get('h', e['w'] * 0.8), e['x'] + e['w'] / 2, e['y'] + 12)
                )
        if 'globe' in self.description:
            x, y = self.description['globe']
            self.big.append((x - 95, y - 238, x + 95, y + 12))
        self.views = [(x0 + 60, y0, x1 - 60, y1 - 50) for x0, y0, x1, y1 in map(bounds, self.pools)]
        for b in self.buildings:
            if b['kind'] == 'restaurant':
                x, y = b['moor']
                self.big.append((x - 240, y - 340, x + 240, y + 30))
            hidden = [
                i + 1
                for i, (x, y) in enumerate(self.levels)
                if b['y'] - b['h'] * 0.92 < y < b['y'] - 10 and abs(x - b['x']) < b['w'] * 0.46
            ]
            if hidden:
                print(f'  building {b["id"]} hides levels {hidden}: give it an x and y')

    # free ground

    def on_land(self, p, margin=34):
        return any(inside(p, land) and away(p, land, True) > margin for land in self.land) and not any(
            inside(p, pool) or away(p, pool, True) < margin * 0.8 for pool in self.pools
        )

    def over_water(self, line):
        """The stretches of a line that leave the land, with their approaches."""
        wet = [not any(inside(p, c) for c in self.coast) or any(inside(p, q) for q in self.pools) for p in line]
        out, i = [], 0
        while i < len(line):
            end = i
            while end < len(line) and wet[end]:
                end += 1
            if end - i > 2:
                out.append(line[max(0, i - 5) : end + 5])
            i = end + 1
        return out

    def free(self, x, y, w, h, foot):
        """A thing of this size may stand at x, y: it hides no button, building or water, and its foot is on free land."""
        box, ground = (x - w / 2, y - h, x + w / 2, y), (x - w / 2, y - foot * 2, x + w / 2, y + foot)
        wide = (x - w * 0.66, y - h, x + w * 0.66, y)
        if any(b[1] + 70 < y and overlap(wide, b) for b in self.buttons) or any(
            v[3] < y and overlap(box, v) for v in self.views
        ):
            return False
        for b in self.big:
            if overlap(ground, b) or (y > b[3] - 40 and overlap(box, (b[0] + 20, b[1], b[2] - 20, b[3] - 30))):
                return False
        if any(overlap(ground, f) for f in self.feet):
            return False
        return all(
            away((px, y - 6), line) > half + foot for px in (x - w * 0.42, x, x + w * 0.42) for line, half in self.lines
        ) and all(self.on_land((px, y)) for px in (x - w * 0.45, x + w * 0.45))

    def hides_house(self, x, y, w, h):
        return any(front[3] < y and overlap((x - w / 2, y - h, x + w / 2, y), front) for front in self.fronts)

    def pick(self, weights):
        return self.random.choices(list(weights), list(weights.values()))[0]

    def put(self, depth, **item):
        self.items.append((depth, item))

    def stand(self, name, x, y, w, flip=False):
        """A kit drawing with its foot at x, y; at night with its lights, a shop with a dish on its sign."""
        natural_w, natural_h = size(name)
        k = w / natural_w
        foot = y + 14 * k
        side = dict(flip=True) if flip else {}
        at = dict(x=round(x, 1), y=round(foot, 1), w=round(w, 1), anchor='bottom', **side)
        self.put(y, src=find(name), **at, **self.tint)
        if self.night and lights(name):
            if name.startswith(('street-lamp', 'cart')):
                self.put(y - 40, src='light-pool.svg', x=round(x, 1), y=round(y + 4, 1), w=300)
            self.put(y + 0.01, src=lights(name), **at)
        if 'sign' in place(name):
            sx, sy, sw = place(name)['sign']
            dish = self.random.choice(self.description.get('dishes', DISHES))
            self.put(
                y + 0.02,
                src='pic:' + dish,
                x=round(x + (sx - natural_w / 2) * k * (-1 if flip else 1), 1),
                y=round(foot - (natural_h - sy) * k, 1),
                w=round(sw * k, 1),
                **self.tint,
            )

    # decorations

    def town(self):
        """Rows of houses behind the roads and the path, each on its pavement."""
        d, r, kinds = self.description, self.random, self.description.get('houses')
        if not kinds:
            return
        for line, half in self.lines[1:] + self.lines[:1]:
            run = length(line)
            for row in range(d.get('rows', 3)):
                at = r.uniform(20, 120)
                while at < run:
                    x, road_y, _ = along(line, at)
                    name, k = self.pick(kinds), d.get('house_scale', 0.95) * r.uniform(0.95, 1.05)
                    w, h = size(name)[0] * k, size(name)[1] * k
                    y = road_y - half - 38 - row * 148 - r.uniform(0, 14)
                    if r.random() < d.get('built', 0.85) - row * 0.12 and self.free(x, y, w * 0.9, h * 0.9, 18):
                        self.stand(name, x, y, w, r.random() < 0.35)
                        self.feet.append((x - w * 0.47, y - 44, x + w * 0.47, y + 18))
                        self.fronts.append((x - w * 0.4, y - h * 0.62, x + w * 0.4, y))
                        self.paved.append((x, y, w))
                        at += w / 2
                    at += 46

    def street(self):
        """Lamps, hedges and carts along the kerbs of the path."""
        kinds, run, at = self.description.get('street', STREET), length(self.path), 90
        while at < run:
            x, y, direction = along(self.path, at)
            name = self.pick(kinds)
            w, h = size(name)[0] * 0.86, size(name)[1] * 0.86
            low = h < 80
            for foot in (y - 76, y + 54 + h * 0.92) if low else (y - 76,):
                if (
                    abs(math.sin(direction)) < 0.75
                    and self.free(x, foot, w, h, 4)
                    and (low or w < 70 or not self.hides_house(x, foot, w, h))
                ):
                    self.stand(name, x, foot, w)
                    self.feet.append((x - w / 2, foot - 24, x + w / 2, foot + 12))
                    break
            at += self.random.uniform(95, 210)

    def groves(self):
        """Trees in groups of one kind, then undergrowth."""
        d, r = self.description, self.random
        density = d.get('density', 1) * self.width * self.height / 18e6
        low = d.get('undergrowth', {'bush': 3, 'flowers': 2, 'grass-tuft': 3})
        for count, kinds, smallest, largest, most, spread in (
            (700, d.get('plants', {'tree-round': 1}), 0.74, 1, 7, 120),
            (1100, low, 0.66, 0.95, 4, 70),
        ):
            for _ in range(int(count * density)):
                x, y = r.uniform(0, self.width), r.uniform(0, self.height)
                if not self.on_land((x, y)):
                    continue
                name = self.pick(kinds)
                for _ in range(r.randint(1, most)):
                    if r.random() < 0.25:
                        name = self.pick(kinds)
                    px, py, k = x + r.gauss(0, spread), y + r.gauss(0, spread * 0.45), r.uniform(smallest, largest)
                    w, h = size(name)[0] * k, size(name)[1] * k
                    if self.free(px, py, w * 0.6, h * 0.92, 8) and not self.hides_house(px, py, w * 0.8, h):
                        self.stand(name, px, py, w, r.random() < 0.5)
                        self.feet.append((px - w * 0.26, py - 16, px + w * 0.26, py + 8))

    def beach(self):
        d, r, kinds = self.description, self.random, self.description.get('beach_things')
        for land in self.land if kinds else ():
            for x, y in grow(land, d.get('beach', 60) * 0.55)[::4]:
                name = self.pick(kinds)
                w = size(name)[0] * r.uniform(0.6, 0.78)
                taken = any(
                    overlap((x - w / 2, y - 70, x + w / 2, y + 8), b) for b in self.feet + self.buttons + self.big
                )
                if (
                    r.random() < 0.42 * d.get('density', 1)
                    and not taken
                    and all(away((x, y), line) > half + 50 for line, half in self.lines)
                ):
                    self.stand(name, x, y, w, r.random() < 0.5)
                    self.feet.append((x - w / 2, y - 20, x + w / 2, y + 8))

    def boats(self):
        r, kinds, afloat = self.random, self.description.get('sea_things'), []
        coasts = [outline[::3] for outline in self.coast]
        for _ in range(500 if kinds else 0):
            p, name = (r.uniform(140, self.width - 140), r.uniform(200, self.height - 60)), self.pick(kinds)
            x, y, w = *p, size(name)[0] * r.uniform(0.62, 0.8)
            if (
                any(math.dist(p, q) < 620 for q in afloat)
                or any(overlap((x - w, y - w, x + w, y + 40), b) for b in self.big)
                or (not name.startswith('boat-') and any(away(p, leg['way']) < 240 for leg in self.legs))
                or any(inside(p, c) for c in coasts)
                or min(away(p, c, True) for c in coasts) < 150
            ):
                continue
            afloat.append(p)
            self.stand(name, x, y, w, r.random() < 0.5)

    # data for the game

    def voyage(self):
        """Ship stops at the restaurants and the way points between them, over open water."""
        cell = 75
        stops = [b['moor'] for b in self.buildings if b['kind'] == 'restaurant']
        entry, end = self.description['ship']['entry'], self.description['ship']['exit']
        coasts = [outline[::3] for outline in self.coast]

        def room(p):
            """Distance to the nearest coast, 0 on land."""
            return 0 if any(inside(p, c) for c in coasts) else min(away(p, c, True) for c in coasts)

        sea = {
            (i, j): room((i * cell, j * cell))
            for i in range(-5, self.width // cell + 6)
            for j in range(self.height // cell + 1)
        }

        def sail(a, b):
            start, goal = ((round(p[0] / cell), round(p[1] / cell)) for p in (a, b))
            cost, came, todo = {start: 0}, {}, [(0, start)]
            while todo:
                _, at = heapq.heappop(todo)
                if at == goal:
                    break
                for dx, dy in (1, 0), (-1, 0), (0, 1), (0, -1), (1, 1), (1, -1), (-1, 1), (-1, -1):
                    to = at[0] + dx, at[1] + dy
                    if sea.get(to, 0) < 30 and to != goal:
                        continue
                    new = cost[at] + math.hypot(dx, dy) * (1 + max(0, 190 - sea.get(to, 0)) / 45)
                    if new < cost.get(to, math.inf):
                        cost[to], came[to] = new, at
                        heapq.heappush(todo, (new, to))
            way, at = [], goal
            while at in came:
                way.append([at[0] * cell, at[1] * cell])
                at = came[at]
            return [a, *way[::-1][3:-3:4], b]

        points, first = [entry, *stops, end], self.description['first_restaurant']
        shops = [0, *range(first, first + len(stops))]
        return [dict(shop=shop, way=sail(a, b)) for shop, a, b in zip(shops, points, points[1:])]

    def building(self, b, shop):
        art, spots = b['art'], place(b['art'])
        own = {slot: b[slot] for slot in SLOTS if slot in b}
        out = dict(
            id=b['id'],
            shop=shop,
            art=art,
            picture=recoloured(art, own, self.folder, f'{self.name}-{art}-{b["id"]}') if own else find(art),
            x=round(b['x']),
            y=round(b['y']),
            w=b['w'],
            name=spots.get('name'),
            sign=b.get('sign'),
            signAt=spots.get('sign'),
            chimney=spots.get('smoke'),
            fireworks=b.get('fireworks'),
            lights=lights(art) if self.night else None,
            tint=b.get('tint', self.tint.get('tint')),
        )
        return {key: value for key, value in out.items() if value is not None}

    def extras(self):
        """Things placed by hand. over: drawn as if it stood so much nearer; lit: with its night layer; bright: never tinted."""
        for extra in self.description.get('extras', []):
            item = {k: v for k, v in extra.items() if k not in ('block', 'h', 'over', 'lit', 'bright')}
            item['order'] = extra['y'] + extra.get('over', 0)
            name, is_drawn = item['src'], not item['src'].startswith('pic:')
            if is_drawn:
                item['src'] = find(name)
            yield {**item, **({} if extra.get('bright') else self.tint)}
            if is_drawn and extra.get('lit') and self.night:
                yield {**item, 'src': lights(name)}

    def life(self):
        """What moves by itself: the description's own, and a car on every road."""
        things = [{k: v for k, v in thing.items() if k not in ('block', 'h')} for thing in self.description.get('life', [])]
        for road, car in zip(self.roads, itertools.cycle(self.description.get('traffic', CARS))):
            way = [[round(x), round(y)] for x, y in road[::4] + road[-1:]]
            things.append(dict(kind='car', x=way[0][0], y=way[0][1], look=car, way=way))
        return things

    def layout(self, waves):
        legs = self.legs
        shops = (leg['shop'] for leg in legs[1:])
        things = [{'anchor': 'center', **item, 'order': round(depth)} for depth, item in sorted(self.items, key=lambda pair: pair[0])]
        things += self.extras()
        for thing in things:
            if thing['src'].startswith('boat-'):  # makes way when the ship casts off towards it
                thing['yields'] = [leg['shop'] for leg in legs if away((thing['x'], thing['y']), leg['way']) < 170]
        return dict(
            name=self.name,
            city=self.description['city'],
            levels=[[round(x), round(y)] for x, y in self.levels],
            buildings=[self.building(b, next(shops) if b['kind'] == 'restaurant' else 0) for b in self.buildings],
            globe=self.description.get('globe'),
            legs=legs,
            rewardPoints=self.description.get('reward_points', []),
            life=self.life(),
            waves=waves,
            decorations=things,
        )


def layouts(folder):
    found = []
    for path in glob.glob(os.path.join(folder, '*-layout.json')):
        with open(path) as file:
            found.append(json.load(file))
    return sorted(found, key=lambda layout: layout['city'])


def pictures(cities):
    """Only the first city is baked before the game starts. A poster is a restaurant with the dish on its sign."""
    yield '<pictures onlyNamed="true">'
    for city in cities:
        later = 'false' if city['city'] == 1 else 'true'
        name = f'{city["name"]}-ground'
        yield f'  <picture name="{name}" draw="{name}" tiles="1000" quality="90" later="{later}" />'
        for b in (b for b in city['buildings'] if b['shop']):
            drawing, (x, y, w) = b['picture'].removesuffix('.svg'), b['signAt']
            if drawing.startswith('built/'):
                yield '  <picture name="{0}" draw="{0}" pivot="foot 24" />'.format(drawing.removeprefix('built/'))
            yield f'  <picture name="poster-{b["shop"]}" later="{later}">'
            yield f'    <layer draw="map/{drawing}" pivot="origin" />'
            yield f'    <layer ready="{b["sign"]}" fit="{w} {w}" at="{x} {y}" />'
            yield '  </picture>'
    yield '</pictures>'


def ship_paths(cities):
    """The routes of all cities, in the map's own units: from its middle, y up."""

    def point(p):
        return f'{p[0] - 3000},{1500 - p[1]},0'

    def leg(shop, way):
        return dict(
            ID=shop,
            OriginPos=point(way[0]),
            OriginAngleZ=0,
            OriginNormalizedTime=f'{max(1.6, length(way) / SHIP_SPEED):.1f}',
            Path=';'.join(map(point, way[1:])),
        )

    routes = []
    for layout in cities:
        legs = layout['legs']
        routes.append(
            dict(
                WorldType=layout['city'],
                StartShopID=legs[1]['shop'],
                Paths=[leg(**one) for one in legs],
                LastPos=point(legs[-1]['way'][-1]),
                LastNormalizedTime='0',
                LastAngleZ=0,
            )
        )
    return dict(ShipPaths=routes)


# ---------- descriptions ----------


def mirrored(points, width):
    if isinstance(points[0], list):
        return [mirrored(p, width) for p in points]
    return [width - points[0], points[1]]


def read(path):
    """A description. `from` takes the geometry of another city, `mirror` turns it round, `shake` moves its coast."""
    with open(path) as file:
        d = json.load(file)
    if 'from' not in d:
        return d
    base = read(os.path.join(os.path.dirname(path), d['from'] + '.json'))
    width, r, shake = base.get('size', [6000])[0], random.Random(d['name']), d.get('shake', 0)
    for key in 'night', 'colours', 'dishes', 'beach_things', 'sea_things', 'traffic', 'life':
        base.pop(key, None)
    base['extras'] = [e for e in base.get('extras', []) if e['src'] == 'pier']
    if d.get('mirror'):
        for key in 'land', 'path', 'pools', 'roads', 'reward_points', 'globe':
            if base.get(key):
                base[key] = mirrored(base[key], width)
        base['ship'] = {end: mirrored(at, width) for end, at in base['ship'].items()}
        for thing in base['buildings'] + base['extras']:
            if 'x' in thing:
                thing['x'] = width - thing['x']
            if 'moor' in thing:
                thing['moor'] = mirrored(thing['moor'], width)
    base['land'] = [
        [[x + r.uniform(-shake, shake) * (0 < x < width), y + r.uniform(-shake, shake) * 0.6] for x, y in outline]
        for outline in base['land']
    ]
    restaurants, sights, at = d.pop('restaurants'), d.pop('sights'), d.pop('restaurants_at', None)
    moorings = d.pop('moorings', None)
    for b in base['buildings']:  # each place takes the next restaurant or sight of this city
        if at:
            b['kind'] = 'restaurant' if b['id'] in at else 'landmark'
        for key in 'roof', 'wall', 'accent', 'w', 'sign', 'tint', 'fireworks':
            b.pop(key, None)
        b.update((restaurants if b['kind'] == 'restaurant' else sights).pop(0))
        if moorings and b['kind'] == 'restaurant':
            b['moor'] = moorings.pop(0)
    base['extras'] += d.pop('extras', [])
    return {**base, **d}


def main(name, folder=MAP / 'built'):
    os.makedirs(folder, exist_ok=True)
    city = City(read(MAP / 'cities' / f'{name}.json'), folder)
    ground, waves = paint(city)
    ground.save(os.path.join(folder, f'{city.name}-ground.svg'))
    with open(os.path.join(folder, f'{city.name}-layout.json'), 'w') as out:
        json.dump(city.layout(waves), out, separators=(',', ':'))
    with open(os.path.join(folder, 'ShipPath.json'), 'w') as out:
        print(json.dumps(ship_paths(layouts(folder)), indent=2), file=out)
    with open(os.path.join(folder, 'pictures.xml'), 'w') as out:
        print(*pictures(layouts(folder)), sep='\n', file=out)
    print(f'{city.name}: {len(city.items)} decorations, {city.step:.0f} units between levels')


if __name__ == '__main__':
    main(*sys.argv[1:3])
