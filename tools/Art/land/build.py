"""The lands of the festivals with one restaurant: land [NAME ...]

    Writes into content/art/land, for each land that lands.py describes:
        NAME-ground.svg    sea, coast, fields, rails and the level path; baked to tiles
        NAME-layout.json   places of level buttons, chests, decorations and all that moves
        NAME/              the drawings that only this land has, and the recipes of those it shares
        pictures.xml       the grounds, for the baker

A land is a city without ship and bought buildings: see content/art/map/README.md for the fields of a description. Its own are told in lands.py.
"""

import json
import math
import os
import sys

import shapes
from city.curves import Line, along, length, smooth
from city.ground import Ground
from city.plan import PATH_HALF
from city.town import Town
from clay.files import ART, write
from clay.map import oval
from lands import LANDS

assert shapes  # they fill the forms
FOLDER = ART / 'land'
HEAD = '<!-- Written by tools/Art/land: the grounds of the festivals\' lands. What stands on a land lies in its own folder. -->\n'


def spaced(line, count, first, last):
    """Places of levels: the ends of the path are left to the restaurant and the last gift."""
    step = (length(line) - first - last) / max(1, count - 1)
    return [along(line, first + step * i)[:2] for i in range(count)]


def rounded(x, y, rx, ry):
    """The outline of a lake or field, a little uneven: however flat, it has no corners."""
    turns = [i * math.tau / 18 for i in range(18)]
    return [
        [x + rx * (1 + 0.06 * math.sin(2 * a + x)) * math.cos(a), y + ry * (1 + 0.08 * math.sin(3 * a + y)) * math.sin(a)] for a in turns
    ]


class Land(Town):
    def lay_ground(self):
        d = self.description
        d['pools'] = [p if isinstance(p[0], list) else rounded(*p) for p in d['pools']]
        d['quarters'] = [{**q, 'at': rounded(*q['at'])} for q in d['quarters']]
        super().lay_ground()

    def place_levels(self):
        d, self.branch = self.description, None
        side = d.get('branch', dict(levels=0))
        self.levels = spaced(self.path, d['levels'] - side['levels'], 330, 290)
        if side['levels']:
            x, y = self.levels[side['from'] - 1]
            self.branch = smooth([(x, y)] + [(x + dx, y + dy) for dx, dy in side['way']], False, 20)
            self.lines.append((Line(self.branch), PATH_HALF))
            self.levels += spaced(self.branch, side['levels'], 190, 10)
        ends = (self.path[0], 70, 520, 500), (self.path[-1], -10, 330, 200)
        self.buildings = [dict(x=x, y=y - up, w=w, h=h, stop=(x, y)) for (x, y), up, w, h in ends]
        self.chests = [dict(level=n, at=self.beside(*self.levels[n - 1])) for n in d.get('chests', [])]

    def beside(self, x, y):
        """The foot of a chest next to a button, as far from the path as it can be."""
        around = [(x + 165 * math.cos(a * math.tau / 12), y + 165 * math.sin(a * math.tau / 12)) for a in range(12)]
        x, y = max(around, key=lambda p: min(line.distance(p, 400) for line, _ in self.lines) - p[1] / 20)
        return [round(x), round(y + 60)]

    def place_buildings(self):
        self.big += [(b['x'] - b['w'] * 0.52, b['y'] - b['h'] * 0.9, b['x'] + b['w'] * 0.52, b['y'] + 40) for b in self.buildings]
        self.big += [(x - 90, y - 150, x + 90, y + 20) for x, y in (chest['at'] for chest in self.chests)]
        x, y = self.path[-1]
        self.big.append((x - 200, y, x + 200, y + 190))  # the steps towards the last gift

    def place_globe(self):
        return [-999, -999]

    def voyage(self):
        return []


class LandGround(Ground):
    def pool(self, outline):
        """A lake may have a colour of its own: ice, or chocolate."""
        usual, own = self.colours, self.city.description.get('lake', {})
        self.colours = {**usual, **own}
        super().pool(outline)
        self.colours = usual

    def pavements(self):
        r, city, s = self.random, self.city, self.svg
        for colour in city.description.get('sprinkles', []):
            marks = ''
            for _ in range(int(city.width * city.height / 30000)):
                x, y, a = r.uniform(0, city.width), r.uniform(0, city.height), r.uniform(0, math.pi)
                if city.on_land((x, y)):
                    marks += f'M{x:.0f} {y:.0f}l{15 * math.cos(a):.0f} {9 * math.sin(a):.0f}'
            s.add(f'<path d="{marks}" fill="none" stroke="{colour}" stroke-width="8" stroke-linecap="round" opacity=".9"/>')
        super().pavements()
        for extra in city.description['extras']:
            x, y, w = extra['x'], extra['y'], extra['w'] * 0.56
            if extra.get('on') == 'square':
                for depth in 14, 7:
                    s.flat(oval(x, y - 12 + depth, w, w * 0.22), self.colours['kerb'])
                self.slab(oval(x, y - 12, w, w * 0.22), self.colours['path'])
            elif extra.get('on') == 'hill':
                self.soft(oval(x, y - 6, w * 1.06, w * 0.24), self.colours['grass'][2], [26, 12], 0.35, dy=10)
                self.slab(oval(x, y - 10, w * 1.06, w * 0.25), self.colours['grass'])

    def level_path(self):
        if self.city.branch:
            self.ribbon(self.city.branch, 102, self.colours['path'], self.colours['kerb'], 12)
        super().level_path()


class Things:
    """The drawings of a land under the names by which the game asks for them, and their recipes."""

    def __init__(self, land):
        self.land, self.recipes, self.art = land, {}, {}

    def name(self, src):
        src = src.removesuffix('.svg')
        art = src.replace('built/', 'land/') if src.startswith('built/') else os.path.normpath('map/' + src)
        name = art
        if art.startswith('event/'):
            name = art.removeprefix('event/')
            self.recipes[name] = (
                f'  <picture name="{name}" draw="event/{name}" pivot="{"centre" if name in ("prop-sails", "prop-blades", "prop-kite") else "foot 14"}" scale="1" />'
            )
            name = f'land/{self.land.name}/{name}'
        self.art[name] = art
        return name


def layout(land, waves):
    d, (start, end), things = land.description, land.buildings, Things(land)
    out = [
        dict(draw=things.name(i['src']), x=round(i['x']), y=round(y), w=round(i['w']), **({'flip': True} if 'flip' in i else {}))
        for y, i in land.items
        if not i['src'].startswith('pic:')
    ]
    for extra in d['extras']:
        src = extra['src'] if '../' in extra['src'] else land.stock.thing(extra['src'])
        out.append(
            dict(draw=things.name(src), **{k: extra[k] for k in ('x', 'y', 'w', 'opens', 'motion', 'order', 'foot', 'flip') if k in extra})
        )
    out.append(
        dict(draw=things.name('../event/building-' + d['restaurant']), x=round(start['x']), y=round(start['y']), w=start['w'], foot=24)
    )
    life = []
    for train in d.get('trains', []):
        land.stock.thing(train, called='life-train-1')
        way = [p for p in land.rails[0] if -700 < p[0] < land.width + 700]
        life.append(
            dict(
                kind='steam-train',
                x=round(way[0][0]),
                y=round(way[0][1]),
                look=f'{land.name}/life-train',
                way=[[round(x), round(y)] for x, y in way[::6] + way[-1:]],
            )
        )
    return things, dict(
        size=[land.width, land.height],
        levels=[[round(x), round(y)] for x, y in land.levels],
        heroine=[round(land.path[9][0]), round(land.path[9][1] + 20)],
        end=[round(end['x']), round(end['y'])],
        chests=land.chests,
        weather=d.get('weather'),
        waves=waves,
        life=life,
        decorations=sorted(out, key=lambda thing: thing['y']),
    )


def card(number, name, plan, things):
    """A postcard for panels and the loading screen: a part of the land, as the game shows it."""
    w, h, k, left, top = 1400, 620, 0.5, LANDS[name]['card'], 420
    whole, high = (side * k for side in plan['size'])
    yield f'  <picture name="../../street/{number}/card" size="{w} {h}" clip="box" scale="1" quality="86" pivot="centre">'
    yield f'    <layer draw="land/{name}-ground" width="{whole:g}" pivot="centre" at="{(whole - w) / 2 - left * k:g} {(high - h) / 2 - top * k:g}" />'
    for thing in plan['decorations']:
        x, y = (thing['x'] - left) * k - w / 2, (thing['y'] - top) * k - h / 2
        if 'motion' not in thing and 'order' not in thing and abs(x) < w / 2 + 60 and -h / 2 < y < h / 2 + 120:
            flip = ' flip="true"' if 'flip' in thing else ''
            yield f'    <layer draw="{things.art[thing["draw"]]}" width="{thing["w"] * k:g}" pivot="foot {thing.get("foot", 14)}" at="{x:g} {y:g}"{flip} />'
    yield '  </picture>'


def lines(plan):
    """A row for every entry, so that changes can be read."""
    rows = []
    for key, value in plan.items():
        text = json.dumps(value, separators=(',', ':'))
        if key == 'decorations':
            text = '[\n' + ',\n'.join(json.dumps(thing, separators=(',', ':')) for thing in value) + '\n]'
        rows.append(f'"{key}":{text}')
    return '{\n' + ',\n'.join(rows) + '\n}\n'


def make(name):
    land = Land(dict(LANDS[name], name=name, size=[6000, 1800]), FOLDER)
    ground = LandGround(land)
    ground.svg.save(FOLDER / f'{name}-ground.svg')
    things, plan = layout(land, ground.waves)
    write(FOLDER / f'{name}-layout.json', lines(plan))
    write(
        FOLDER / name / 'pictures.xml',
        '\n'.join(
            [
                '<pictures pivot="foot 14">',
                *sorted(things.recipes.values()),
                *card(list(LANDS).index(name), name, plan, things),
                '</pictures>\n',
            ]
        ),
    )
    for file in set(os.listdir(FOLDER / name)) - land.stock.written - {'pictures.xml'}:
        os.remove(FOLDER / name / file)
    print(f'{name}: {len(plan["decorations"])} things, {math.dist(*land.levels[:2]):.0f} units between levels')


def main(names):
    for name in names or LANDS:
        make(name)
    rows = [f'  <picture name="{name}-ground" draw="{name}-ground" tiles="1000" scale="1" quality="86" />' for name in LANDS]
    write(FOLDER / 'pictures.xml', HEAD + '\n'.join(['<pictures onlyNamed="true">', *rows, '</pictures>\n']))


if __name__ == '__main__':
    main(sys.argv[1:])
