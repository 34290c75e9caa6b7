"""The map's clay tools, counted from a thing's foot: x from its middle, y upwards."""

import math
import random

from clay.map import RAMP, SHADE, Shape, blob, oval, poly, raw, rect
from clay.numbers import tenths as f
from inlay import LIT, Inlays, Light, mix, read, write
from map.base import House

RAMP.update(
    orange=('#FFC06A', '#FF8A26', '#CF5418'),
    choco=('#B9795A', '#7E4631', '#4B2526'),
    ginger=('#F0B674', '#CF8542', '#96522A'),
    wine=('#E0688A', '#A92F5C', '#681C48'),
    snow=('#FFFFFF', '#F0F6FF', '#B4C6EC'),
    ice=('#F4FCFF', '#C9EAFB', '#86B6E6'),
    slime=('#E4FF8A', '#98E23F', '#45A53C'),
    navy=('#6F8FD6', '#3B569F', '#24306B'),
    straw=('#FFE9A0', '#F0C25C', '#BF8433'),
    teal=('#7FE0D2', '#27A9A5', '#17677A'),
    canyon=('#FFB680', '#E87C4C', '#A8453F'),
)
SWEETS = ('tomato', 'honey', 'leaf', 'sea', 'plum', 'rose')


def up(points):
    return [(p[0], -p[1], *p[2:]) for p in points]


def box(x, y, w, h, r=8):
    """Stands on y, with its middle at x."""
    return rect(x - w / 2, -y - h, w, h, r)


def arch(x, y, w, h):
    return box(x, y, w, h, (w / 2, w / 2, 4, 4))


def disc(x, y, rx, ry=None):
    return oval(x, -y, rx, ry)


def corners(points, r=8):
    return poly(up(points), r)


def lump(points, tension=1):
    return blob(up(points), tension)


def curve(*points):
    return blob(up(points), closed=False)


def strokes(pairs):
    """Straight lines as one shape."""
    return Shape(''.join(f'M{f(a)} {f(-b)}L{f(c)} {f(-d)}' for a, b, c, d in pairs), [(0, 0), (1, 1)])


def both(x, half):
    """An outline from its right half, given from top to bottom; points on the axis are not doubled."""
    return [(x + p[0], *p[1:]) for p in half] + [(x - p[0], *p[1:]) for p in half[::-1] if p[0]]


def dome(x, y, w, h):
    a = w / 2
    return raw(
        f'M{f(x - a)} {f(-y)}C{f(x - a)} {f(-y - h * 0.6)} {f(x - a * 0.56)} {f(-y - h)} {f(x)} {f(-y - h)}'
        f'S{f(x + a)} {f(-y - h * 0.6)} {f(x + a)} {f(-y)}Z',
        x - a,
        -y - h,
        x + a,
        -y,
    )


def heart(x, y, r):
    def at(*v):
        return ' '.join(f'{f(x + a * r)} {f(-y + b * r)}' for a, b in zip(v[::2], v[1::2]))

    return raw(
        f'M{at(0, -0.48)}C{at(0.28, -1.08, 1.04, -0.92, 1.02, -0.24)}C{at(1, 0.26, 0.44, 0.64, 0.09, 0.88)}'
        f'Q{at(0, 0.93, -0.09, 0.88)}C{at(-0.44, 0.64, -1, 0.26, -1.02, -0.24)}C{at(-1.04, -0.92, -0.28, -1.08, 0, -0.48)}Z',
        x - r,
        -y - r * 0.9,
        x + r,
        -y + r * 0.9,
    )


def egg(x, y, w, h):
    a = w / 2
    return lump(both(x, [(0, y + h), (a * 0.62, y + h * 0.82), (a, y + h * 0.4), (a * 0.72, y + h * 0.09), (0, y)]), 1.1)


def ring_of(x, y, r, count, start=90):
    turns = (math.radians(start + 360 * i / count) for i in range(count))
    return [(x + r * math.cos(a), y + r * math.sin(a)) for a in turns]


def star(x, y, r, rays=5, inner=0.52):
    tips, dents = ring_of(x, y, r, rays), ring_of(x, y, r * inner, rays, 90 + 180 / rays)
    return corners([p for pair in zip(tips, dents) for p in pair], r * 0.18)


def maple(x, y, r):
    """A leaf with five lobes and its stem."""
    half = (
        (0, 1),
        (0.15, 0.6),
        (0.4, 0.74),
        (0.34, 0.3),
        (0.62, 0.46),
        (0.68, 0.28),
        (0.98, 0.24),
        (0.78, 0.06),
        (0.86, -0.08),
        (0.4, -0.36),
        (0.42, -0.52),
        (0.07, -0.44),
        (0.05, -1),
    )
    return corners(both(x, [(a * r, y + b * r) for a, b in half]), r * 0.05)


def puffy(x, y, rx, ry, bumps, start=0):
    """An oval with a scalloped edge: foliage, clouds."""
    points = [(x + a * rx, -y - b * ry) for a, b in ring_of(0, 0, 1, bumps, start)]
    d = f'M{f(points[0][0])} {f(points[0][1])}'
    for a, b in zip(points, points[1:] + points[:1]):
        r = f(math.dist(a, b) * 0.58)
        d += f'A{r} {r} 0 0 0 {f(b[0])} {f(b[1])}'
    return raw(d + 'Z', x - rx * 1.2, -y - ry * 1.25, x + rx * 1.2, -y + ry * 1.25)


def spread(left, right, count):
    return [left + (right - left) * i / max(1, count - 1) for i in range(count)]


class Toy(House):
    def __init__(self, w, h, foot=14, origin=None):
        super().__init__(w, h)
        self.origin, self.inlays = origin or (w / 2, h - foot), Inlays()
        self.random = random.Random(f'{w} {h}')

    def text(self):
        body = self.body
        self.body = ['<g transform="translate({:g} {:g})">'.format(*self.origin), *body, '</g>']
        text, self.body = super().text(), body
        return self.inlays.into(text)

    def keep(self, name):
        write(name + '.svg', self.text())

    def keep_at_night(self, name, tint):
        """The same drawing in the dark, its windows and lamps alight."""
        glow = ''.join(
            f'<path d="{shape.d}" fill="none" stroke="#FFC860" stroke-width="{reach * 1.6:g}" opacity=".5" '
            f'filter="{self.blur(reach, shape.box)}"/>'
            for shape, reach in self.lamps
            if reach
        )
        dark = Light(tint, lamps=True).over(self.text())
        write(name + '.svg', dark.removesuffix('</g>\n</svg>\n') + glow + '</g>\n</svg>\n')

    def put(self, name, x, y, w, **how):
        return self.add(self.inlays.use(name, x, -y, w, **how))

    def turned(self, degrees, x, y, draw):
        self.add(f'<g transform="rotate({f(degrees)} {f(x)} {f(-y)})">')
        draw()
        self.add('</g>')

    def radial(self, stops, place=''):
        marks = ''.join(f'<stop offset="{o}" stop-color="{c}" stop-opacity="{a}"/>' for o, c, a in stops)
        return self.define((marks, place), 'r', lambda i: f'<radialGradient id="{i}" {place}>{marks}</radialGradient>')

    def ball(self, x, y, r, c, ry=None):
        """A small sphere, cheaper than clay."""
        light, base, deep = self.ramp(c)
        stops = (0, mix(light, '#FFFFFF', 0.6), 1), (0.22, light, 1), (0.6, base, 1), (1, deep, 1)
        self.flat(disc(x, y, r, ry), self.radial(stops, 'cx=".36" cy=".3" r=".78"'))

    def halo(self, x, y, r, colour, strength=0.7, ry=None):
        self.flat(disc(x, y, r, ry), self.radial(((0, colour, strength), (0.4, colour, strength * 0.45), (1, colour, 0))))

    def shine(self, x, y, rx, ry, turn=-30, strength=0.7):
        self.gloss(x, -y, rx, ry, strength, max(1, ry * 0.28), turn)

    def tube(self, shape, c, width):
        light, base, deep = self.ramp(c)
        self.line(shape, deep, width)
        self.moved(-width * 0.07, -width * 0.09, lambda: self.line(shape, base, width * 0.72))
        self.moved(-width * 0.17, -width * 0.2, lambda: self.line(shape, light, width * 0.24, 0.85))

    def cast(self, shape, drop=12, strength=0.3):
        self.moved(3, drop, lambda: self.flat(shape, SHADE, strength, 6))

    def stands(self, rx):
        self.shadow(rx * 0.08, 0, rx, min(11, rx * 0.2))

    def solid(self, shape, c, pattern=None, step=26, other='white', puff=None):
        """A volume with a surface: planks, boards, bricks, tiles, stripes, bands, waffle, dots or thatch."""
        x0, top, x1, bottom = shape.box
        y0, y1, deep, light = -bottom, -top, self.ramp(c)[2], self.ramp(c)[0]
        across = spread(x0, x1, round((x1 - x0) / step) + 1)
        rows = spread(y0, y1, round((y1 - y0) / step) + 1)

        def grooves(pairs):
            self.line(strokes(pairs), deep, 2.6, 0.5)
            self.moved(1.8, 2.2, lambda: self.line(strokes(pairs), light, 1.8, 0.55))

        def surface():
            if pattern == 'planks':
                grooves([(x, y0, x, y1) for x in across])
            elif pattern == 'boards':
                grooves([(x0, y, x1, y) for y in rows])
            elif pattern == 'bricks':
                joints = [(x, y, x, z) for j, (y, z) in enumerate(zip(rows, rows[1:])) for x in across[j % 2 :: 2]]
                grooves([(x0, y, x1, y) for y in rows] + joints)
            elif pattern == 'tiles':
                self.moved(0, 3, lambda: self.tiles(x0 - step, x1, top + 12, bottom, step, light, 0.45))
                self.tiles(x0 - step, x1, top + 12, bottom, step, deep, 0.6)
            elif pattern == 'stripes':
                for a, b in zip(across[::2], across[1::2]):
                    self.flat(rect(a, top, b - a, bottom - top, 0), other)
            elif pattern == 'bands':
                for a, b in zip(rows[1::2], rows[2::2]):
                    self.flat(box((x0 + x1) / 2, a, x1 - x0, b - a, 0), other)
            elif pattern == 'waffle':
                h = y1 - y0
                starts = range(int(x0 - h), int(x1), step)
                grooves([(x, y0, x + h, y1) for x in starts] + [(x, y1, x + h, y0) for x in starts])
            elif pattern == 'dots':
                for j, y in enumerate(rows):
                    for x in across[j % 2 :: 2]:
                        self.flat(disc(x, y, step * 0.3), self.ramp(other)[1])
            elif pattern == 'thatch':
                mid = (x0 + x1) / 2
                grooves([(x, y0, mid + (x - mid) * 0.55, y1) for x in across])

        self.clay(shape, c, puff or min(16, max(3, min(x1 - x0, y1 - y0) * 0.14)), inside=surface)

    # parts of houses

    def plinth(self, c='stone', w=560):
        self.shadow(10, 4, w / 2 + 6, 11, 0.34)
        self.solid(box(0, -6, w, 28, 13), c, puff=7)

    def wall(self, w, h, c, pattern=None, x=0, y=16, step=26, other='white'):
        self.solid(box(x, y, w, h, 14), c, pattern, step, other)

    def logs(self, w, h, c='wood', y=16):
        for level in range(y, y + h, 27):
            self.solid(box(0, level, w, 30, 15), c, puff=7)
            for side in -1, 1:
                self.ball(side * (w / 2 - 14), level + 15, 15, 'sand')
                self.line(disc(side * (w / 2 - 14), level + 15, 7), RAMP['wood'][1], 2, 0.6)

    def roof(self, shape, c, pattern='tiles', step=28, other='white'):
        x0, _, x1, bottom = shape.box
        self.flat(rect(x0 + 44, bottom - 14, x1 - x0 - 88, 32, 10), SHADE, 0.3, 7)
        self.solid(shape, c, pattern, step, other)

    def hip(self, y, w, h, c, top=0.62, x=0, pattern='tiles', step=28):
        self.roof(corners(both(x, [(w * top / 2, y + h, 26), (w / 2, y + 14, 12), (w / 2 - 8, y, 10)])), c, pattern, step)

    def swept(self, y, w, h, c, x=0):
        a = w / 2
        half = [(a * 0.52, y + h, 12), (a * 0.72, y + h * 0.36, 60), (a, y + h * 0.46, 5), (a * 0.9, y, 30)]
        self.roof(corners(both(x, half)), c, 'thatch', 24)
        self.solid(box(x, y + h - 9, w * 0.56, 18, 9), 'gold')

    def gable(self, y, w, h, c, wall, x=0, pattern=None, thick=34, snow=False):
        self.solid(corners([(x - w / 2 + 30, y - 2), (x, y + h - 12), (x + w / 2 - 30, y - 2)], 4), wall, pattern, puff=4)
        a = w / 2

        def verge(lift, t):
            half = [(0, y + h + t * 0.7 + lift, 30), (a + t * 0.5, y + lift, 12), (a - t * 0.3, y - t * 0.72 + lift, 12)]
            return corners(both(x, half + [(0, y + h - t * 0.75 + lift, 14)]))

        self.cast(verge(0, thick), 10)
        self.solid(verge(0, thick), c, puff=9)
        if snow:
            for t in spread(-0.95, 0.95, 14):
                self.ball(x + a * t, y + h * (1 - abs(t)) + thick * 0.14, thick * 0.46, 'snow')
            self.clay(verge(thick * 0.62, thick * 0.8), ('#FFFFFF', '#F8FBFF', '#DCE6FA'), 8, lowlight=0)

    def drip(self, x, y, w, c, depth=26, thick=22):
        """Icing or snow that lies on y and runs down."""
        edges, low = spread(x + w / 2, x - w / 2, int(w / 52) * 2 + 2), []
        for i, (a, b) in enumerate(zip(edges, edges[1:])):
            level = y - depth * self.random.uniform(0.65, 1.25) if i % 2 == 0 else y + 2
            low += [(a, level, 22), (b, level, 22)]
        shape = corners([(x - w / 2, y + thick, 44), (x + w / 2, y + thick, 44)] + low)
        self.cast(shape, 6, 0.22)
        self.solid(shape, c, puff=8)
        self.shine(x - w * 0.28, y + thick * 0.55, w * 0.11, 3.5, 0)

    def win(self, x, y, w=52, h=62, frame='white', round_top=True, shutters=None, flowers=None):
        for side in (-1, 1) if shutters else ():
            self.solid(box(x + side * (w / 2 + 17), y - 2, 22, h + 2, 6), shutters, 'boards', 11)
        self.window(x - w / 2, -y - h, w, h, frame, arch=round_top)
        if flowers:
            self.flowerbox(x - w / 2 - 10, -y + 6, w + 20, flowers)

    def porthole(self, x, y, r, frame='white'):
        self.solid(disc(x, y, r + 7), frame, puff=4)
        self.clay(disc(x, y, r), 'glass', 5, highlight=0, lowlight=0.5)
        self.line(strokes([(x - r, y, x + r, y), (x, y - r, x, y + r)]), self.ramp(frame)[1], 3.5)
        self.lamp(disc(x, y, r))

    def entry(self, x=0, c='sea', w=78, h=124, frame='white', round_top=True, y=18):
        self.door(x - w / 2, -y - h, w, h, c, round_top, frame)
        self.line(box(x, y + 14, w * 0.56, h * 0.3, 6), self.ramp(c)[2], 2.6, 0.55)

    def display(self, x, w, goods, y=56, h=88, frame='white'):
        """A lit shop window with dishes on its ledge."""
        self.solid(box(x, y - 7, w + 14, h + 14, 16), frame, puff=5)
        self.clay(box(x, y, w, h, 11), LIT, 8, highlight=0, lowlight=0.55)
        self.lamp(box(x, y, w, h, 11), 8)
        room = w / len(goods)
        for i, dish in enumerate(goods):
            left, top, dish_w, dish_h = read('food/' + dish)[0]
            self.put('food/' + dish, x - w / 2 + room * (i + 0.5), y + 9, min(room * 1.02, h * 0.72 * dish_w / dish_h))
        self.flat(
            corners([(x - w * 0.44, y + h * 0.4), (x - w * 0.14, y + h - 3), (x + 4, y + h - 3), (x - w * 0.44, y + 10)], 2), '#FFFFFF', 0.2
        )
        self.solid(box(x, y - 12, w + 26, 14, 7), frame, puff=4)

    def front(self, goods, door, frame='white', reach=134, w=112):
        """A door between two shop windows."""
        self.display(-reach, w, goods[: len(goods) // 2], frame=frame)
        self.display(reach, w, goods[len(goods) // 2 :], frame=frame)
        self.entry(0, door, frame=frame)

    def canopy(self, y, w, c, other='white', x=0, h=40):
        self.awning(x - w / 2, -y - h, w, h, c, other, max(3, round(w / 84) * 2 + 1), 13)

    def post(self, x, h, c='wood', y=16, w=18, pattern=None):
        self.solid(box(x, y, w, h, w / 2.4), c, pattern, 18)

    def bulb(self, x, y, r=6, c=LIT):
        self.ball(x, y, r, c)
        self.lamp(disc(x, y, r * 1.3), 5)

    def swag(self, left, right, y, sag, count, hang):
        """A cord with something hanging from it: hang(x, y, number)."""
        points = [(left + (right - left) * t, y - sag * 4 * t * (1 - t)) for t in spread(0, 1, count + 2)]
        self.line(curve(*points), '#5C3341', 2.6, 0.8)
        for i, (x, level) in enumerate(points[1:-1]):
            hang(x, level, i)

    def fairy(self, left, right, y, sag=18, colours=(LIT,), r=6):
        self.swag(left, right, y, sag, int((right - left) / r / 5), lambda x, v, i: self.bulb(x, v - r, r, colours[i % len(colours)]))

    def bunting(self, left, right, y, sag=18, colours=SWEETS, size=13):
        def flag(x, level, i):
            self.flat(corners([(x - size, level + 1), (x + size, level + 1), (x, level - size * 2.3)], 3), colours[i % len(colours)])

        self.swag(left, right, y, sag, int((right - left) / size / 2.5), flag)

    def lantern(self, x, y, r=22, c='tomato'):
        """Hangs from y."""
        mid = y - r * 1.3
        self.tube(strokes([(x, y, x, mid - r * 1.2)]), 'gold', r * 0.1)
        self.flat(corners(both(x, [(r * 0.1, mid - r * 1.1), (r * 0.24, mid - r * 1.7)]), r * 0.1), 'tomato')
        self.flat(box(x, mid - r * 1.02, r * 0.9, r * 2.04, r * 0.14), 'gold')
        self.ball(x, mid, r, c, r * 0.86)
        self.halo(x, mid, r * 0.8, LIT[1], 0.9)
        self.line(disc(x, mid, r * 0.5, r * 0.85), self.ramp(c)[2], r * 0.07, 0.45)
        self.lamp(disc(x, mid, r * 0.8), 9)

    def chimney(self, x, y, h, c='brick'):
        self.solid(box(x, y, 46, h), c, 'bricks', 16)
        self.solid(box(x, y + h - 10, 62, 20), 'stone')

    def sign(self, dish, x, y, r, c='gold', ground='cream', size=1.75):
        self.cast(disc(x, y, r), 8)
        self.solid(disc(x, y, r), c, puff=8)
        self.clay(disc(x, y, r * 0.82), ground, 7, highlight=0, lowlight=0.4)
        for p in ring_of(x, y, r * 0.91, 16):
            self.bulb(*p, r * 0.05)
        _, top, w, h = read('food/' + dish)[0]
        k = r * size / max(w, h)
        self.put('food/' + dish, x, y + (top + h / 2) * k, w * k)

    def steam(self, x, y, h=70):
        for dx, k in (-34, 0.75), (0, 1), (34, 0.7):
            wisp = curve((x + dx, y), (x + dx - 9, y + h * k * 0.33), (x + dx + 8, y + h * k * 0.68), (x + dx, y + h * k))
            self.line(wisp, '#FFFFFF', 11, 0.75)

    def flower(self, x, y, r, c='white', middle='honey', petals=5):
        for p in ring_of(x, y, r * 0.62, petals):
            self.ball(*p, r * min(0.46, 2.7 / petals), c)
        self.ball(x, y, r * (0.32 if petals < 8 else 0.48), middle)

    def leaf(self, x, y, degrees, length, width, c='leaf'):
        shape = lump(both(x, [(0, y + length), (width, y + length * 0.62), (width * 0.7, y + length * 0.22), (0, y)]))

        def draw():
            self.solid(shape, c)
            self.line(strokes([(x, y + 4, x, y + length * 0.8)]), self.ramp(c)[0], 2.4, 0.6)

        self.turned(degrees, x, y, draw)

    def face(self, x, y, k=1):
        for side in -1, 1:
            self.halo(x + side * 24 * k, y - 9 * k, 11 * k, '#FF7F9F', 0.8)
            self.flat(disc(x + side * 14 * k, y, 4.4 * k, 5.8 * k), '#3A2340')
            self.flat(disc(x + side * 14 * k - 1.2 * k, y + 2.2 * k, 1.6 * k), '#FFFFFF')
        self.line(curve((x - 6 * k, y - 9 * k), (x, y - 13 * k), (x + 6 * k, y - 9 * k)), '#3A2340', 2.4 * k)

    def balloon(self, x, y, r, c, tie, shape=None):
        self.line(curve((x, y - r * 0.8), ((x * 2 + tie[0]) / 3, (y - r + tie[1]) / 2), tie), '#FFFFFF', 2, 0.9)
        self.flat(corners([(x, y - r * 0.7), (x + 6, y - r * 1.2), (x - 6, y - r * 1.2)], 2), c)
        self.solid(shape(x, y, r * 1.1) if shape else disc(x, y, r * 0.9, r), c, puff=r * 0.28)
        self.shine(x - r * 0.42, y + r * 0.48, r * 0.24, r * 0.12, -40)

    def lollipop(self, x, y, r, c, foot):
        self.tube(strokes([(x, foot, x, y)]), 'white', r * 0.2)
        whirl = [(x + math.cos(t * 0.6) * t * r / 29, y + math.sin(t * 0.6) * t * r / 29) for t in range(30)]
        self.clay(disc(x, y, r), c, r * 0.2, inside=lambda: self.line(curve(*whirl), '#FFF8F4', r * 0.16))
        self.shine(x - r * 0.42, y + r * 0.55, r * 0.26, r * 0.1, -36)

    def cane(self, x, y, h, side=1, w=16):
        r = w * 1.45
        hook = raw(f'M{f(x)} {f(-y)}V{f(-y - h + r)}a{f(r)} {f(r)} 0 0 {int(side > 0)} {f(2 * r * side)} 0v{f(w * 0.6)}', 0, 0, 1, 1)
        self.tube(hook, 'white', w)
        self.line(hook, '#E8403F', w, extra=f'stroke-dasharray="{f(w * 0.8)} {f(w * 0.8)}"', cap='butt')
        self.moved(-w * 0.2, -w * 0.12, lambda: self.line(hook, '#FFFFFF', w * 0.2, 0.6))

    def cherry(self, x, y, r):
        self.tube(curve((x, y + r * 1.8), (x + r * 0.2, y + r * 2.6), (x + r * 0.8, y + r * 3.1)), 'leaf', r * 0.26)
        self.ball(x, y + r, r, 'tomato')

    def wheel(self, x, y, r, c='bark'):
        self.tube(strokes([(x, y, *p) for p in ring_of(x, y, r, 10)]), 'wood', r * 0.12)
        self.tube(disc(x, y, r), c, r * 0.22)
        self.ball(x, y, r * 0.22, 'gold')

    def tower(self, x, w, h, wall, roof, y=0, peak=None, flag='tomato', pattern='bricks'):
        peak = peak or w * 1.25
        self.solid(box(x, y, w, h, 8), wall, pattern, 18)
        self.win(x, y + h - w * 0.85, w * 0.3, w * 0.46, wall)
        self.tube(strokes([(x, y + h + peak - 20, x, y + h + peak + 22)]), 'gold', 4)
        self.flat(corners([(x, y + h + peak + 22), (x + 30, y + h + peak + 12), (x, y + h + peak + 2)], 2), flag)
        cone = corners(both(x, [(0, y + h + peak, 8), (w * 0.3, y + h + peak * 0.36, 40), (w * 0.7, y + h - 8, 10)]))
        self.cast(cone, 7)
        self.solid(cone, roof, 'tiles', 18)
