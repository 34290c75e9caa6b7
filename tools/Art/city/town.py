"""Houses, plants and boats on the ground that a city's plan leaves free."""

import itertools
import math

from city.curves import Line, along, bounds, evenly, grow, length, overlap, smooth
from city.plan import Plan

STREET = {'street-lamp': 4, 'street-hedge': 3, 'street-planter': 2, 'street-bench': 1, 'street-table': 1, 'cart-1': 1, 'cart-2': 1}
BESIDE = 190  # left of its edge the game shows so much of the ground as in a mirror, pavements without their houses
DISHES = ['1f369', '1f366', '1f950', '1f355', '1f354']


class Town(Plan):
    def __init__(self, description, folder):
        super().__init__(description, folder)
        self.items = []  # (depth, scene item)
        self.paved, self.glows = [], []  # houses as (x, y, width); lamps that light the ground as (x, y, item)
        self.feet, self.fronts = [], []  # ground taken by decorations, house fronts to keep in sight
        self.stood, self.painted = [], []  # (box, name, flip, item) of what stands, and of what the ground shows
        for step in (
            self.terraces,
            self.avenues,
            self.blocks,
            self.rows,
            self.street,
            self.groves,
            self.beach,
            self.boats,
            self.clear_ways,
            self.flatten,
            self.clear_tops,
        ):
            step()

    def free(self, x, y, w, h, foot):
        """A thing of this size may stand at x, y: it hides no button, building or water, and its foot is on free land."""
        box, ground = (x - w / 2, y - h, x + w / 2, y), (x - w / 2, y - foot * 2, x + w / 2, y + foot)
        if not overlap(box, (0, 60, self.width, self.height)):
            return False
        wide = (x - w * 0.66, y - h, x + w * 0.66, y)
        if any(b[1] + 70 < y and overlap(wide, b) for b in self.buttons) or any(v[3] < y and overlap(box, v) for v in self.views):
            return False
        for b in self.big:
            if overlap(ground, b) or (y > b[3] - 40 and overlap(box, (b[0] + 20, b[1], b[2] - 20, b[3] - 30))):
                return False
        if any(overlap(ground, f) for f in self.feet):
            return False
        return all(self.on_land((px, y)) for px in (x - w * 0.45, x + w * 0.45)) and not any(
            self.on_line((px, y - 6), foot) for px in (x - w * 0.42, x, x + w * 0.42)
        )

    def hides_house(self, x, y, w, h):
        return any(front[3] < y and overlap((x - w / 2, y - h, x + w / 2, y), front) for front in self.fronts)

    def pick(self, weights):
        return self.random.choices(list(weights), list(weights.values()))[0]

    def put(self, depth, **item):
        self.items.append((depth, item))

    def stand(self, name, x, y, w, flip=False):
        """A drawing with its foot at x, y; a shop has a dish on its sign."""
        natural_w, natural_h = self.stock.size(name)
        k = w / natural_w
        foot = y + 14 * k
        side = dict(flip=True) if flip else {}
        at = dict(x=round(x, 1), y=round(foot, 1), w=round(w, 1), anchor='bottom', **side)
        self.put(y, src=self.stock.thing(name), **at)
        self.stood.append(((x - w / 2, foot - natural_h * k, x + w / 2, foot), name, flip, self.items[-1]))
        if self.stock.lit and name.startswith(('street-lamp', 'cart', 'lantern')):
            self.glows.append((x, y, self.items[-1]))
        if 'sign' in self.stock[name].spots:
            sx, sy, sw = self.stock[name].spots['sign']
            dish = self.random.choice(self.description.get('dishes', DISHES))
            self.put(
                y + 0.02,
                src='pic:' + dish,
                x=round(x + (sx - natural_w / 2) * k * (-1 if flip else 1), 1),
                y=round(foot - (natural_h - sy) * k, 1),
                w=round(sw * k, 1),
                **self.tinted(),
            )

    def tinted(self):
        return dict(tint=self.tint) if self.tint else {}

    def house(self, x, y, name, k):
        """Puts it there if there is room, and tells its width."""
        w, h = (side * k for side in self.stock.size(name))
        if not self.free(x, y, w * 0.9, h * 0.9, 18):
            return 0
        self.stand(name, x, y, w, self.random.random() < 0.35 and bool(self.stock[name].kit))
        self.feet.append((x - w * 0.44, y - 44, x + w * 0.44, y + 18))
        self.fronts.append((x - w * 0.4, y - h * 0.62, x + w * 0.4, y))
        if self.quarter((x, y)).get('slabs', True):
            self.paved.append((x, y, w))
        return w

    def terraces(self):
        """Houses look onto the lanes and squares that lie before them, in groups with a tree between, each street with a mixture of its own."""
        r, kinds = self.random, self.description.get('terraces', {})
        for lane in [*map(self.far_side, self.squares), *self.lanes]:
            names = [name for kind in lane.get('houses', ()) for name in kinds[kind]]
            r.shuffle(names)
            last, group, garden = None, r.randint(2, 4), 0
            for x, y in evenly(lane['way'], 12) if names else ():
                y -= lane['width'] / 2 + 24 if lane['width'] else 0
                if last and x - last < garden:
                    continue
                if garden:
                    self.plant(self.pick(self.description['plants']), x - 30, y, 0.8)
                garden = 0
                for name in names[:3]:
                    k = lane.get('scale', self.description.get('house_scale', 0.95)) * r.uniform(0.96, 1.04)
                    w, h = (side * k for side in self.stock.size(name))
                    if not self.crowds(x, y, w, h) and self.house(x, y + r.uniform(-lane.get('play', 8), lane.get('play', 8)), name, k):
                        names.remove(name)
                        names.append(name)
                        last, group = x, group - 1
                        if not group:
                            group, garden = r.randint(2, 4), w / 2 + r.uniform(*lane.get('gardens', (70, 120)))
                        break

    @staticmethod
    def far_side(square):
        x, y, rx, ry = square['at']
        arc = [math.pi * (0.95 + 1.1 * i / 60) for i in range(61)]
        return {'width': 0, **square, 'way': [(x + (rx + 20) * math.cos(a), y + (ry + 14) * math.sin(a)) for a in arc]}

    def crowds(self, x, y, w, h):
        """Whether a house would hide more than the ground floor of another, or be hidden so itself, or lose its roof at the map's edge."""
        if not (w / 2 + BESIDE < x < self.width - w / 2 and y > h + 20):
            return True
        for left, top, right, foot in self.fronts:
            if (
                x - w * 0.42 < right
                and left < x + w * 0.42
                and (y - h * 0.86 < foot - 54 if foot < y else top - (foot - top) * 0.4 < y - 54)
            ):
                return True
        return False

    def avenues(self):
        """Lamps along path, lanes and squares, and what stands at equal distances along a line, in turn."""
        d = self.description
        if 'path_lamps' in d:
            self.lamps([(x, y - 78) for x, y in self.path], d['path_lamps'])
        for lane in (lane for lane in self.lanes if 'lamps' in lane):
            self.lamps([(x, y + lane['width'] / 2 + 22) for x, y in lane['way']], lane['lamps'])
        for x, y, rx, ry in (square['at'] for square in self.squares):
            near = [(x + (rx + 6) * math.cos(i * math.pi / 30), y + (ry + 12) * math.sin(i * math.pi / 30)) for i in range(31)]
            self.lamps(near, length(near) / 4 - 1)
        for avenue in d.get('avenues', []):
            names = itertools.cycle(avenue['things'])
            for x, y in evenly(smooth(avenue['way'], False, 20), avenue['every']):
                self.plant(next(names), x, y, avenue.get('scale', 0.86))

    def lamps(self, line, every):
        """Not before a house, but where the next gap is, and never two together."""
        last = None
        for p in evenly(line, 20):
            far = (not last or math.dist(p, last) > every) and all(math.dist(p, (x, y)) > 170 for x, y, _ in self.glows)
            if far and self.plant(self.description['lamp'], *p, 0.86, 0.3):
                last = p

    def plant(self, name, x, y, scale, slim=0.6):
        """Puts it there unless it would hide something or be hidden itself."""
        w, h = (side * scale for side in self.stock.size(name))
        flat = h < 80 or name in self.description['painted']
        hidden = any(left < x < right and foot - (foot - top) * 1.5 < y < foot for left, top, right, foot in self.fronts)
        crossed = not flat and any(abs(x - lamp) < w / 2 and abs(y - foot) < 70 for lamp, foot, _ in self.glows)
        if hidden or crossed or not self.free(x, y, w * slim, h * 0.92, 4) or (not flat and self.hides_house(x, y, w * slim * 1.3, h)):
            return False
        self.stand(name, x, y, w)
        self.feet.append((x - w / 2, y - h, x + w / 2, y + h * 0.7) if flat else (x - w * 0.3, y - 20, x + w * 0.3, y + 10))
        return True

    def blocks(self):
        """Quarters with `blocks` are built up closely, in rows so far apart."""
        r = self.random
        for quarter in (q for q in self.quarters if 'blocks' in q):
            left, top, right, bottom = bounds(quarter['outline'])
            for y in range(int(min(bottom, self.height + 60)), int(max(top, 120)), -quarter['blocks']):
                x = max(left, 0) + r.uniform(0, 80)
                while x < min(right, self.width):
                    here = self.quarter((x, y))
                    if here.get('outline') is quarter['outline']:
                        name, k = self.pick(here['houses']), here.get('house_scale', 0.95) * r.uniform(0.94, 1.06)
                        x += 0.72 * self.house(x, y + r.uniform(-12, 12), name, k)
                    x += 30

    def rows(self):
        """Rows of houses behind the roads and the path, each on its pavement."""
        d, r = self.description, self.random
        for line, half in self.lines[1 : 1 + len(self.roads)] + self.lines[:1]:
            run = length(line)
            for row in range(d.get('rows', 3)):
                at = r.uniform(20, 120)
                while at < run:
                    x, road_y, _ = along(line, at)
                    y = road_y - half - 38 - row * 148 - r.uniform(0, 14)
                    here = self.quarter((x, y))
                    if here['houses'] and r.random() < here.get('built', 0.85) - row * 0.12:
                        at += self.house(x, y, self.pick(here['houses']), here.get('house_scale', 0.95) * r.uniform(0.95, 1.05)) / 2
                    at += 46

    def street(self):
        """Lamps, hedges and carts along the kerbs of the path."""
        kinds, run, at = self.description.get('street', STREET), length(self.path), 90
        while at < run:
            x, y, direction = along(self.path, at)
            name = self.pick(kinds)
            w, h = self.stock.size(name)[0] * 0.86, self.stock.size(name)[1] * 0.86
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
        for count, key, smallest, largest, most, spread in (700, 'plants', 0.74, 1, 7, 120), (1100, 'undergrowth', 0.66, 0.95, 4, 70):
            for _ in range(int(count * density)):
                x, y = r.uniform(0, self.width), r.uniform(0, self.height)
                kinds = self.quarter((x, y))[key]
                if not kinds or not self.on_land((x, y)):
                    continue
                name = self.pick(kinds)
                for _ in range(r.randint(1, most)):
                    if r.random() < 0.25:
                        name = self.pick(kinds)
                    px, py, k = x + r.gauss(0, spread), y + r.gauss(0, spread * 0.45), r.uniform(smallest, largest)
                    w, h = self.stock.size(name)[0] * k, self.stock.size(name)[1] * k
                    if self.quarter((px, py))[key] and self.free(px, py, w * 0.6, h * 0.92, 8) and not self.hides_house(px, py, w * 0.8, h):
                        self.stand(name, px, py, w, r.random() < 0.5)
                        room = d.get('plant_room', 1)
                        self.feet.append((px - w * 0.26 * room, py - 16 * room**2, px + w * 0.26 * room, py + 8 * room**2))

    def beach(self):
        d, r, kinds = self.description, self.random, self.description.get('beach_things')
        for land in self.land if kinds else ():
            for x, y in grow(land, d.get('beach', 60) * 0.55)[::4]:
                name = self.pick(kinds)
                w = self.stock.size(name)[0] * r.uniform(0.6, 0.78)
                taken = any(overlap((x - w / 2, y - 70, x + w / 2, y + 8), b) for b in self.feet + self.buttons + self.big)
                if (
                    r.random() < 0.42 * d.get('density', 1)
                    and not taken
                    and not self.on_line((x, y), 50)
                    and 0 < x < self.width
                    and 0 < y < self.height
                ):
                    self.stand(name, x, y, w, r.random() < 0.5)
                    self.feet.append((x - w / 2, y - 20, x + w / 2, y + 8))

    def boats(self):
        r, kinds, afloat = self.random, self.description.get('sea_things'), []
        ways, room = [Line(leg['way']) for leg in self.legs], self.description.get('boat_room', 150)
        for _ in range(500 if kinds else 0):
            p, name = (r.uniform(140, self.width - 140), r.uniform(200, self.height - 60)), self.pick(kinds)
            x, y, w = *p, self.stock.size(name)[0] * r.uniform(0.62, 0.8)
            if (
                any(math.dist(p, q) < 620 for q in afloat)
                or any(overlap((x - w, y - w, x + w, y + 40), b) for b in self.big)
                or (not name.startswith('boat-') and any(way.near(p, 240) for way in ways))
                or self.sea_room(p, room) < room
                or self.on_line((x, y - 40), 130)
            ):
                continue
            afloat.append(p)
            self.stand(name, x, y, w, r.random() < 0.5)

    def clear_ways(self):
        """In a town with lanes, bushes and flowers keep off all ways with their full width."""
        low = {name for part in (self.description, *self.quarters) for name in part.get('undergrowth') or ()}
        ways = self.lines[1:] if self.lanes else ()
        for thing in self.stood[:]:
            (left, _, right, foot), name, _, item = thing
            spots = [(left + (right - left) * part, foot - up) for part in (0.14, 0.5, 0.86) for up in (16, 40)]
            if name in low and any(way.near(spot, half) for way, half in ways for spot in spots):
                self.stood.remove(thing)
                self.items.remove(item)

    def flatten(self):
        """What is `painted` becomes part of the ground and costs nothing to draw, unless something taller stands behind it."""
        small = self.description.get('painted', ())
        tall = [box for box, name, _, _ in self.stood if name not in small] + self.big
        for box, name, flip, item in sorted((thing for thing in self.stood if thing[1] in small), key=lambda thing: thing[0][3]):
            if any(other[3] < box[3] and overlap(other, box) for other in tall):
                tall.append(box)
                continue
            self.items.remove(item)
            self.painted.append((box, name, flip))

    def clear_tops(self):
        """A plant whose foot is hidden by a building's top, or stands right above it, would seem to grow out of the roof."""
        plants = {name for part in (self.description, *self.quarters) for key in ('plants', 'undergrowth') for name in part.get(key) or ()}
        tops = [(b['x'] - b['w'] * 0.45, b['y'] - b['h'] - 60, b['x'] + b['w'] * 0.45, b['y'] - b['h'] * 0.86) for b in self.buildings]
        homes = {name for kind in self.description.get('terraces', {}).values() for name in kind}
        roofs = [box for box, name, _, _ in self.stood if name in homes]
        for (left, _, right, _), name, _, item in self.stood:
            if name not in plants or item not in self.items:
                continue
            x, hidden = (left + right) / 2, 0.5 if right - left < 100 else 0.22  # a wide crown is seen to stand behind the house
            if any(west < x < east and high < item[0] < low for west, high, east, low in tops) or any(
                abs(x - (west + east) / 2) < (east - west) * 0.3 and top - 14 < item[0] < top + (foot - top) * hidden
                for west, top, east, foot in roofs
            ):
                self.items.remove(item)
                self.glows = [glow for glow in self.glows if glow[2] is not item]
