"""Where everything stands in a city. Buildings and buttons come first; `Town` fills what is left."""

import math
import random

from city.curves import Line, along, bounds, grow, length, overlap, patch, smooth
from city.ground import CLIMATES
from city.shores import cut
from city.stock import Stock
from city.voyage import Waters

PATH_HALF, ROAD_HALF = 58, 44
GAP = 170  # on the path, before a building


class Plan:
    def __init__(self, description, folder):
        d = self.description = description
        self.name, self.folder, self.night = d['name'], folder, d.get('night', False)
        self.width, self.height = d.get('size', [6000, 3000])
        self.random = random.Random(self.name)
        self.colours = {**CLIMATES['night' if self.night else d.get('climate', 'warm')], **d.get('colours', {})}
        self.tint = d.get('tint', '#A39CDC' if self.night else None)
        self.stock = Stock(self.name, folder, self.tint, self.night or d.get('lit', False))
        self.lay_ground()
        self.place_levels()
        self.keep_clear()
        self.place_buildings()
        self.legs = self.voyage()
        self.globe = d.get('globe') or self.place_globe()
        self.big.append((self.globe[0] - 95, self.globe[1] - 238, self.globe[0] + 95, self.globe[1] + 12))

    def lay_ground(self):
        d = self.description
        whole = [(-900, -900), (self.width + 900, -900), (self.width + 900, self.height + 900), (-900, self.height + 900)]
        land = [outline(p) for p in d['land']] if 'land' in d else [smooth(whole)]
        if 'rivers' in d:
            land = cut(land, d['rivers'], self.width, self.height)
        self.land = [Line(p, True) for p in land]
        self.coast = [Line(self.shore(i, p), True) for i, p in enumerate(land)]
        self.pools = [Line(outline(p), True) for p in d.get('pools', [])]
        self.quarters = [{**q, 'outline': Line(outline(q['at']), True)} for q in d.get('quarters', [])]
        self.path = Line(smooth(d['path'], False, 20))
        self.roads = [smooth(p, False, 20) for p in d.get('roads', [])]
        self.rails = [smooth(p, False, 20) for p in d.get('rails', [])]
        self.lanes = [{'width': 0, **lane, 'way': smooth(lane['way'], False, 20)} for lane in d.get('lanes', [])]
        self.squares = d.get('squares', [])
        self.lines = [
            (Line(line[::2] + line[-1:]), ROAD_HALF if i else PATH_HALF) for i, line in enumerate([self.path, *self.roads, *self.rails])
        ]
        self.lines += [(Line(lane['way'][::2] + lane['way'][-1:]), lane['width'] / 2) for lane in self.lanes if lane['width']]

    def shore(self, i, land):
        """Outer edge of the sand; beaches widen and narrow along the coast."""
        width = self.description.get('beach', 60)
        play = width * self.description.get('beach_play', 0.5)
        return grow(land, width, lambda k: play * (math.sin(k * 0.043 + i * 2 + 1) * 0.7 + math.sin(k * 0.101 + i) * 0.3))

    def place_levels(self):
        """Spreads the levels over the path; each building stands before its first level and takes a gap."""
        count = 10 * len(self.description['buildings'])
        self.step = (length(self.path) - GAP * count / 10 - 120) / (count - 1)
        self.levels, self.buildings, at = [], [], 60
        for level in range(count):
            if level % 10 == 0:
                self.buildings.append({**self.description['buildings'][level // 10], 'stop': along(self.path, at + GAP / 4)[:2]})
                at += GAP
            self.levels.append(along(self.path, at)[:2])
            at += self.step
        if not any(coast.holds(self.path[-1]) for coast in self.coast):
            print('  the path ends in the water')

    def keep_clear(self):
        """Boxes that decorations must not stand in or hide."""
        d = self.description
        self.buttons = [(x - 64, y - 74, x + 64, y + 62) for x, y in self.levels]
        self.buttons += [(x - 150, y - 60, x + 150, y + 66) for x, y in (b['stop'] for b in self.buildings)]
        self.views = [(x0 + 60, y0, x1 - 60, y1 - 50) for x0, y0, x1, y1 in map(bounds, self.pools)]
        self.views += [(x - 30, y - 60, x + 30, y - 10) for track in self.rails for x, y in track[::3]]
        self.big = [
            (e['x'] - e['w'] / 2, e['y'] - e.get('h', e['w'] * 0.8), e['x'] + e['w'] / 2, e['y'] + 12)
            for e in d.get('extras', []) + d.get('life', [])
            if e.get('block', 'w' in e)
        ]

    def place_buildings(self):
        for b in self.buildings:
            piece = self.stock[b['art']]
            b['w'] = b.get('w') or piece.spots.get('w', 460)
            b['h'] = b['w'] * piece.h / piece.w
            if 'x' not in b:
                b['x'], b['y'], shrunk = min(self.sites(b), key=lambda site: self.drawbacks(b, *site))
                b['w'], b['h'] = round(b['w'] * shrunk), b['h'] * shrunk
            self.big.append((b['x'] - b['w'] * 0.52, b['y'] - b['h'] * 0.9, b['x'] + b['w'] * 0.52, b['y'] + 26))
            if hidden := self.hidden_by(b['x'], b['y'], b['w'], b['h']):
                print(f'  building {b["id"]} hides levels {hidden}: give it an x and y')

    @staticmethod
    def sites(b):
        x, y = b['stop']
        return [(x + dx, y - 84 + dy, k) for k in (1, 0.86) for dx in range(-360, 361, 40) for dy in range(-160, 281, 40)]

    def hidden_by(self, x, y, w, h):
        return [i + 1 for i, (px, py) in enumerate(self.levels) if y - h * 0.92 < py < y - 10 and abs(px - x) < w * 0.46]

    def drawbacks(self, b, x, y, k):
        """A building stands right behind its gap in the path if it can: dry, in sight, and hiding nothing."""
        w, h = b['w'] * k, b['h'] * k
        box = x - w * 0.5, y - h * 0.92, x + w * 0.5, y + 20
        if self.description.get('fixed_sites'):
            return math.dist((x, y + 84), b['stop']) + 1 - k
        return (
            math.dist((x, y + 84), b['stop'])
            + 1100 * (1 - k)
            + 900 * sum(box[0] - 50 < px < box[2] + 50 and box[1] - 30 < py < y + 46 for px, py in self.levels)
            + 900 * (box[0] - 20 < b['stop'][0] < box[2] + 20 and b['stop'][1] < y + 40)
            + 160 * sum(line.near((x, y - 30), 130) for line, _ in self.lines[1:])
            + 700 * sum(overlap(box, other) for other in self.big)
            + 220 * sum(not self.on_land((x + side * w, y - 10), 10) for side in (-0.45, 0, 0.45))
            + 3 * (max(0, 130 - box[1]) + max(0, 280 - box[0]) + max(0, box[2] + 280 - self.width))
        )

    def place_globe(self):
        """On free land near the end of the path."""
        end = self.path[-1]
        spots = [(x, y) for x in range(400, self.width - 400, 60) for y in range(520, self.height - 300, 60)]
        for x, y in sorted(spots, key=lambda p: math.dist(p, end)):
            box = x - 130, y - 250, x + 130, y + 40
            if self.on_land((x, y), 70) and not self.on_line((x, y), 60) and not any(overlap(box, b) for b in self.big + self.buttons):
                return [x, y]
        raise SystemExit('no room for the globe')

    def voyage(self):
        """Ship stops at the restaurants and the way points between them."""
        waters, ship = Waters(self), self.description['ship']
        reached, stops = waters.spread(ship['entry']), []
        for b in (b for b in self.buildings if b['kind'] == 'restaurant'):
            x, y = b.get('moor') or waters.mooring(b, reached)
            stops.append([x, y])
            self.big.append((x - 240, y - 340, x + 240, y + 30))
        points, first = [ship['entry'], *stops, ship['exit']], self.description['first_restaurant']
        shops = [0, *range(first, first + len(stops))]
        return [dict(shop=shop, way=waters.way(a, b)) for shop, a, b in zip(shops, points, points[1:])]

    # What lies at a point

    def on_land(self, p, margin=34):
        return any(land.holds(p) and not land.near(p, margin) for land in self.land) and not any(
            pool.holds(p) or pool.near(p, margin * 0.8) for pool in self.pools
        )

    def on_line(self, p, margin):
        return any(line.near(p, half + margin) for line, half in self.lines)

    def sea_room(self, p, most):
        """Distance to the nearest coast, 0 on land."""
        return 0 if any(c.holds(p) for c in self.coast) else min(c.distance(p, most) for c in self.coast)

    def quarter(self, p):
        """What the description says of this place: the last quarter that holds it has the last word."""
        return next(({**self.description, **q} for q in self.quarters[::-1] if q['outline'].holds(p)), self.description)

    def over_water(self, line):
        """The stretches of a line that leave the land, with their approaches."""
        wet = [not any(c.holds(p) for c in self.coast) or any(q.holds(p) for q in self.pools) for p in line]
        out, i = [], 0
        while i < len(line):
            end = i
            while end < len(line) and wet[end]:
                end += 1
            if end - i > 2:
                out.append(line[max(0, i - 5) : end + 5])
            i = end + 1
        return out


def outline(said):
    """Points to be smoothed, or the middle and the two radii of a patch."""
    return smooth(said) if isinstance(said[0], list) else patch(*said)
