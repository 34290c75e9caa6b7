"""Paints the ground of a city: sea, coast, land, roads and the path of the levels.

Nothing here is blurred: over a whole city a blur takes the baker a minute. Soft things are gradients, or strokes laid on each other.
"""

import math
import random

from city.curves import Line, along, bounds, evenly, grow, length, overlap, patch, smooth
from city.stock import body
from clay.map import SHADE, Svg, blob, oval, rect
from clay.svg import stops

# light, base, deep
CLIMATES = {
    'warm': dict(
        sea=('#6AD6EA', '#3CB6E0', '#2C92CE'),
        shoal='#93ECE8',
        sand=('#FFF7E0', '#FEECC6', '#F9DDAE'),
        wet='#E5B67E',
        grass=('#C6E98C', '#9ED872', '#74BF60'),
        bank=('#63A653', '#41824D'),
        path=('#FFF8EA', '#FCE9CC', '#F0CFA0'),
        kerb='#C98F5C',
        pave=('#F6EDE8', '#E6D8D6', '#BCA3AE'),
        road=('#D8D0DE', '#C4BBCE', '#A79CB6'),
    ),
    'mild': dict(
        sea=('#70CDE2', '#41A8D2', '#2D7DB6'),
        shoal='#9FE6E6',
        sand=('#FCF3E0', '#F3E2BE', '#E2C394'),
        wet='#C8A072',
        grass=('#B9E28E', '#90CE76', '#67B168'),
        bank=('#59995C', '#397151'),
        path=('#FFF9EE', '#F8E8D0', '#E7CAA4'),
        kerb='#B98A66',
        pave=('#F1EBF0', '#DDD3DE', '#A99CB6'),
        road=('#CBC4DE', '#B3AACB', '#9489B2'),
    ),
    'tropical': dict(
        sea=('#7BE6E0', '#36C2D8', '#2493CA'),
        shoal='#B0F7E4',
        sand=('#FFFAE6', '#FFEFC6', '#F7D59C'),
        wet='#E4B67C',
        grass=('#BEEE82', '#8BDA6C', '#59B865'),
        bank=('#4FA258', '#317E55'),
        path=('#FFF6E0', '#FFE7C2', '#F2CB98'),
        kerb='#C78B58',
        pave=('#FBEEE2', '#EFD9C8', '#C6A194'),
        road=('#DDD0DA', '#C8B8C6', '#AC9AB0'),
    ),
    'cold': dict(
        sea=('#8CCDE8', '#5AA2D2', '#4076B2'),
        shoal='#BCE6F0',
        sand=('#F8F6FA', '#E6E4F0', '#C6C2DA'),
        wet='#A29CC0',
        grass=('#F8FBFE', '#E2EDF6', '#BCCFE2'),
        bank=('#94ACC8', '#6B87AA'),
        path=('#FFF6E8', '#F6E2CA', '#E0BE9C'),
        kerb='#AA806C',
        pave=('#F0EDF6', '#D6D0E4', '#A59CC0'),
        road=('#C3C0DA', '#A9A5C7', '#8A86B0'),
    ),
    'dry': dict(
        sea=('#70D3DE', '#3DAECA', '#2C83B0'),
        shoal='#A3EAE4',
        sand=('#FFF2DA', '#FADDAE', '#EABB80'),
        wet='#CF9660',
        grass=('#F6EBA8', '#E8D78C', '#CCBA70'),
        bank=('#BE9A5C', '#8F6D48'),
        path=('#FFF8EA', '#FCE6CA', '#EFCAA0'),
        kerb='#C08356',
        pave=('#FAEBDD', '#ECD2C0', '#C09A8C'),
        road=('#DACACA', '#C5B2B6', '#AA96A2'),
    ),
    'night': dict(
        sea=('#4460B4', '#2E4490', '#1F2C68'),
        shoal='#6C93D2',
        sand=('#A597D2', '#8A7CBB', '#6A5C9C'),
        wet='#54488A',
        grass=('#5C8CA6', '#46708E', '#325376'),
        bank=('#2F4E70', '#213758'),
        path=('#D0B6E4', '#AE94CC', '#846CA8'),
        kerb='#4E3D7A',
        pave=('#9A8CC4', '#7C6EAA', '#53477F'),
        road=('#6A609A', '#554C84', '#3E366A'),
    ),
}
# The stroke of one mark, the area that has one, its width and opacity
MARKS = dict(
    grass=('l5 9m4-13v13m10-9l-5 9', 26000, 4.5, 0.75),
    stones=('h22m18 0h22m-42 19h22', 22000, 14, 0.42),
    sand=('q22-12 44 0t44 0', 50000, 5, 0.6),
    stars=('l6 13 14 1-11 9 4 14-13-8-13 8 4-14-11-9 14-1z', 11000, 6, 0.8),
)
STONE = dict(side='#8E7466', edge='#B79C88', top='#EBDCCB', pillar='stone', rim='#FFFFFF', hole='#C98F52', dish='#F8DDB4')
STONE_AT_NIGHT = dict(side='#3F3566', edge='#54488A', top='#75679F', pillar='night', rim='#E0CDF6', hole='#5E4C92', dish='#9C86C4')


def shape(points, closed=True, every=1):
    return blob([(round(x, 1), round(y, 1)) for x, y in points[::every]], closed=closed)


def wavy(line, side):
    """A line that swings to and fro beside another."""
    points = evenly(line, 22)
    for i, (a, b) in enumerate(zip(points, points[1:])):
        out = (side + 13 * math.sin(i * math.tau / 4)) / math.dist(a, b)
        yield a[0] + (a[1] - b[1]) * out, a[1] + (b[0] - a[0]) * out


def paint(city):
    """The whole ground, and the foam and waves that move over it; both of the city's size."""
    ground = Ground(city)
    return ground.svg, ground.waves


class Ground:
    def __init__(self, city):
        self.city, self.colours = city, {'lawn': CLIMATES['mild']['grass'], **city.colours}
        self.svg, self.waves = Svg(city.width, city.height), []  # waves: x, y, size
        self.random = random.Random(city.name + 'ground')
        self.foam = '#BFD0FA' if city.night else '#FFFFFF'
        self.stone = {**(STONE_AT_NIGHT if city.night else STONE), **city.description.get('bridges', {})}
        self.sea()
        self.currents()
        self.surf()
        self.beaches()
        for outline in city.land:
            self.meadow(shape(outline, every=2))
        for pool in city.pools:
            self.pool(pool)
        self.pavements()
        for track in city.rails:
            self.railway(track)
        self.lanes([(shape(lane['way'], False, 3), lane['width']) for lane in city.lanes if lane['width']])
        for square in city.squares:
            self.square(*square['at'])
        for road in city.roads:
            self.bridges(road, 78)
            line = self.ribbon(road, 76, self.colours['road'], self.colours['road'][2], 6)
            if not city.description.get('trails'):
                self.svg.line(line, self.foam, 5, 0.75, extra='stroke-dasharray="26 30"')
        for building in city.buildings:
            self.plaza(building)
        self.level_path()
        halos = city.description.get('halos')
        for x, y, _ in city.glows if halos is None else ():
            self.stain(x, y + 4, 170, 80, '#FFD27A', 0.6)
        for x, y, rx, ry, opacity in [(x, y, 150, 66, 0.5) for x, y, _ in city.glows] + halos if halos else ():
            self.halo(x, y, rx, ry, opacity)
        self.small_things()

    def small_things(self):
        """Flowers, parasols and the like, each drawing kept once."""
        if not self.city.painted:
            return
        drawings = {}
        self.svg.add('<g xmlns:xlink="http://www.w3.org/1999/xlink">')
        for (left, top, right, _), name, flip in self.city.painted:
            piece = self.city.stock[name]
            if name not in drawings:
                drawings[name] = self.svg.id('t')
                self.svg.defs.append(f'<g id="{drawings[name]}">{body(self.city.stock.look(name), drawings[name])}</g>')
            k = (right - left) / piece.w
            self.svg.add(
                f'<use xlink:href="#{drawings[name]}" transform="translate({right if flip else left:.1f} {top:.1f}) scale({-k if flip else k:.3f} {k:.3f})"/>'
            )
        self.svg.add('</g>')

    def stain(self, x, y, rx, ry, colour, opacity):
        def fading(i):
            rows = (0, colour, 1), (0.55, colour, 0.8), (1, colour, 0)
            return f'<radialGradient id="{i}">{stops(rows)}</radialGradient>'

        self.svg.flat(oval(x, y, rx, ry), self.svg.define(('stain', colour), 'g', fading), opacity)

    def halo(self, x, y, rx, ry, opacity, colour='#FFD593'):
        """Light that fades from the middle on."""

        def fading(i):
            rows = (0, colour, 1), (0.25, colour, 0.72), (0.5, colour, 0.36), (0.75, colour, 0.11), (1, colour, 0)
            return f'<radialGradient id="{i}">{stops(rows)}</radialGradient>'

        self.svg.flat(oval(x, y, rx, ry), self.svg.define(('halo', colour), 'g', fading), opacity)

    def soft(self, path, colour, widths, opacity, dx=0, dy=0):
        self.svg.moved(dx, dy, lambda: [self.svg.line(path, colour, width, opacity) for width in widths])

    def clipped(self, path, draw):
        clip = self.svg.id('c')
        self.svg.defs.append(f'<clipPath id="{clip}"><path d="{path.d}"/></clipPath>')
        self.svg.add(f'<g clip-path="url(#{clip})">')
        draw()
        self.svg.add('</g>')

    # water

    def sea(self):
        s, r, (light, base, deep) = self.svg, self.random, self.colours['sea']
        w, h = s.w, s.h
        s.flat(rect(0, 0, w, h, 0), s.gradient((light, base, deep), (0, 0, 0.35, 1), 0.5))
        for _ in range(26):
            self.stain(r.uniform(0, w), r.uniform(0, h), r.uniform(340, 700), r.uniform(140, 230), light if r.random() < 0.6 else deep, 0.2)
        reach = self.city.description.get('shoals', 1)
        for outline in self.city.coast:
            path = shape(outline, every=3)
            self.soft(path, self.colours['shoal'], [width * reach for width in range(480, 280, -28)], 0.04)
            self.soft(path, self.colours['shoal'], [width * reach for width in range(280, 80, -20)], 0.14)
        for _ in range(w * h // 26000):
            p, k = (r.uniform(40, w - 40), r.uniform(30, h - 30)), r.uniform(0.7, 1.25)
            if self.open_water(p, 120):
                self.waves.append([round(p[0]), round(p[1]), round(k, 2)])

    def currents(self):
        """Long streaks that flow with the rivers, thinner at their ends."""
        d, r, others = self.city.description, self.random, []
        for width, *way in d['rivers'] if 'currents' in d else ():
            line = [p for p in smooth(way, False, 26) if not any(other.near(p, reach) for other, reach in others)]
            others.append((Line(line), width * 0.6))
            for side in -0.36, -0.22, -0.06, 0.1, 0.24, 0.38:
                at = r.randint(0, 24)
                while at < len(line) - 8:
                    run, drift, phase = r.randint(16, 44), r.uniform(5, 12), r.uniform(0, 6)
                    part = []
                    for i, (a, b) in enumerate(zip(line[at : at + run], line[at + 1 : at + run + 1])):
                        out = (side * width + drift * math.sin(i * 0.2 + phase)) / math.dist(a, b)
                        part.append((a[0] + (a[1] - b[1]) * out, a[1] + (b[0] - a[0]) * out))
                    for cut, thick in (0, 4), (2, 8), (5, 12):
                        if len(part) > 2 * cut + 4:
                            self.svg.line(shape(part[cut : len(part) - cut], False, 3), self.foam, thick, d['currents'])
                    at += run + r.randint(10, 34)

    def open_water(self, p, room):
        """Nothing is nearer than `room` to a coast or lies under a bridge."""
        return self.city.sea_room(p, room) >= room and not self.city.on_line(p, 40)

    def surf(self):
        """A broken outer line of foam, then a full edge at the sand."""
        s = self.svg
        for outline in self.city.coast:
            phase, run = self.random.uniform(0, 9), []
            outer = grow(outline, 58, lambda i: 7 * math.sin(i * 0.55 + phase) + 5 * math.sin(i * 0.21))
            for i, p in enumerate(outer + [None]):
                if p and math.sin(i * 0.13 + phase) + 0.5 * math.sin(i * 0.047) > -0.25 and self.open_water(p, 38):
                    run.append(p)
                    continue
                if len(run) > 5:
                    s.line(shape(run, False, 2), self.foam, 7, 0.6)
                run = []
            if self.city.description.get('quays'):
                self.soft(shape(outline, every=2), self.foam, [26], 0.55, dy=26)
                continue
            edge = grow(outline, 27, lambda i: 7 * math.sin(i * 0.62 + phase) + 4 * math.sin(i * 0.27 + 1))
            s.flat(shape(edge), self.foam, 0.95)
            s.flat(shape(grow(outline, 12, lambda i: 5 * math.sin(i * 0.5 + phase + 2))), self.colours['shoal'], 0.9)

    def lamps_in_water(self, outline):
        r = self.random
        for x, y in grow(outline, 74)[::5]:
            k = r.uniform(0.6, 1.3)
            for j in range(4):
                self.svg.flat(
                    oval(x + r.uniform(-6, 6), y + j * 13 * k, (26 - j * 5) * k, 3.4),
                    r.choice(self.city.description.get('glints', ['#FFD894'])),
                    round(0.5 - j * 0.1, 1),
                )

    def pool(self, outline):
        s, c, path = self.svg, self.colours, shape(outline)
        s.line(path, c['sand'][1], 40)
        s.line(path, c['wet'], 10)
        s.flat(path, c['wet'])

        def water():
            s.flat(path, c['shoal'])
            for depth in 12, 20, 28, 36:
                s.flat(shape(grow(outline, -depth)), c['sea'][1], 0.33)
            s.line(path, self.foam, 8, 0.8)

        self.clipped(path, lambda: s.moved(0, 16, water))

    # land

    def beaches(self):
        """Sand slopes into the water: a wet rim, a dry top."""
        s, c = self.svg, self.colours
        for outline in self.city.coast:
            if self.city.stock.lit:
                self.lamps_in_water(outline)
            path = shape(outline, every=2)
            if self.city.description.get('quays'):
                self.quay(path)
                continue
            s.flat(path, c['wet'])
            s.moved(0, -4, lambda: self.slab(path, c['sand']))

    def quay(self, path):
        """A wall of stone blocks instead of sand."""
        s, c = self.svg, self.colours
        for depth in 26, 17, 8:
            s.moved(0, depth, lambda: s.flat(path, c['wet']))
        s.moved(0, 13, lambda: s.line(path, SHADE, 22, 0.16, extra='stroke-dasharray="4 44"', cap='butt'))
        self.slab(path, c['sand'])

    def slab(self, path, ramp, on_top=None, rim=None):
        """Flat clay, lit along its upper left edge."""

        def top():
            if on_top:
                on_top()
            self.soft(path, '#FFFFFF', (10, 20, 30), 0.07 if self.city.night else 0.15, 3, 4)
            self.soft(path, rim or ramp[2], (12, 26), 0.2, -4, -8)

        self.svg.flat(path, self.svg.gradient(ramp, (0.1, 0, 0.6, 1)))
        self.clipped(path, top)

    def meadow(self, path):
        """A slice of clay: side wall below, lit top with calm stains and blades of grass."""
        s = self.svg
        wall = 0.4 if self.city.description.get('quays') else 1
        for k in 1, 0.8, 0.6:
            s.moved(12 * k * wall, 34 * k * wall, lambda: s.flat(path, SHADE, 0.07))
        for depth, side in (15, 1), (10, 1), (5, 0):
            s.moved(0, depth * wall, lambda: s.flat(path, self.colours['bank'][side]))

        def top():
            self.texture(self.city.description.get('ground', 'grass'), path.box, self.colours['grass'])
            for quarter in self.city.quarters:
                if 'ground' in quarter and overlap(path.box, bounds(quarter['outline'])):
                    self.district(quarter)

        self.slab(path, self.colours['grass'], top, self.colours.get('rim'))

    def district(self, quarter):
        s, path = self.svg, shape(quarter['outline'], every=2)
        ramp = quarter.get('colour') or self.colours[{'grass': 'lawn', 'sand': 'sand'}.get(quarter['ground'], 'pave')]
        if quarter.get('wild'):
            path = self.wild_edge(quarter, ramp)
        else:
            self.soft(path, ramp[2], [16], 1, dy=5)
            s.line(path, ramp[0], 14)
        s.flat(path, ramp[1])
        self.clipped(path, lambda: self.texture(quarter['ground'], path.box, ramp))

    def wild_edge(self, quarter, ramp):
        """Nobody drew this border: it winds, fades, and leaves patches on the other side."""
        outline, r = quarter['outline'], random.Random(f'{self.city.name}{quarter["at"]}')
        _, top, _, bottom = bounds(outline)
        k, phase = min(1, (bottom - top) / 900), r.uniform(0, 9)
        edge = grow(outline, 0, lambda i: k * (84 * math.sin(i * 0.17 + phase) + 46 * math.sin(i * 0.39) + 15 * math.sin(i * 1.1 + phase)))
        path, grass = shape(edge), quarter['ground'] == 'grass'
        self.soft(path, ramp[0], [width * k for width in range(460, 20, -24)], 0.055)
        for away, every, largest in (240, 11, 0.6), (170, 7, 0.9), (100, 4, 1.3):
            for x, y in grow(outline, away * k)[::every]:
                x, y, size = x + r.gauss(0, 45 * k), y + r.gauss(0, 40 * k), r.uniform(0.3, largest) * k
                self.svg.flat(shape(patch(x, y, 84 * size, 34 * size), every=2), ramp[1], round(r.uniform(0.5, 0.9), 2))
                if grass:
                    blade = f'M{x - 8:.0f} {y:.0f}{MARKS["grass"][0]}'
                    self.svg.add(
                        f'<path d="{blade}" fill="none" stroke="{ramp[2]}" stroke-width="4.5" stroke-linecap="round" opacity="0.8"/>'
                    )
        return path

    def texture(self, kind, box, ramp):
        """Calm stains, and on them blades of grass, flagstones, ripples of sand or the stripes of a field."""
        s, r, (light, _, deep) = self.svg, self.random, ramp
        x0, y0, x1, y1 = max(box[0], 0), max(box[1], 0), min(box[2], s.w), min(box[3], s.h)
        area = (x1 - x0) * (y1 - y0)
        for _ in range(int(area / 200000)):
            self.stain(
                r.uniform(x0, x1), r.uniform(y0, y1), r.uniform(150, 360), r.uniform(60, 150), light if r.random() < 0.6 else deep, 0.4
            )
        if kind == 'field':
            for i, y in enumerate(range(int(y0), int(y1) + 60, 34)):
                s.line(blob([(x0, y), ((x0 + x1) / 2, y - 36), (x1, y - 6)], closed=False), (light, deep)[i % 2], 17, 0.8)
            return
        mark, room, width, opacity = MARKS[kind]
        for colour in light, deep:
            marks = ''.join(f'M{r.uniform(x0, x1):.0f} {r.uniform(y0, y1):.0f}{mark}' for _ in range(int(area / room)))
            s.add(f'<path d="{marks}" fill="none" stroke="{colour}" stroke-width="{width}" stroke-linecap="round" opacity="{opacity}"/>')

    # what people built

    def pavements(self):
        """One slab under every house; neighbours melt together."""
        light, base, deep = self.colours['pave']
        for dy, colour, rim in (12, deep, 5), (6, deep, 5), (0, light, 5), (1.5, base, 0):
            for x, y, w in self.city.paved:
                slab = rect(x - w / 2 - 16 - rim, y - 52 - rim + dy, w + 32 + rim * 2, 84 + rim * 2, 34)
                self.svg.flat(slab, colour)

    def plaza(self, b):
        s, x, y, w = self.svg, b['x'], b['y'], b['w'] * 0.57
        if math.dist((x, y), b['stop']) > 150:
            self.ribbon([(x, y + 10)] * 3 + [b['stop']], 70, self.colours['path'], self.colours['kerb'], 10)
        for depth in 14, 7:
            s.flat(oval(x, y - 16 + depth, w, 72), self.colours['kerb'])
        self.slab(oval(x, y - 16, w, 72), self.colours['path'])
        s.line(oval(x, y - 14, w * 0.87, 55), self.colours['kerb'], 4, 0.3)

    def lanes(self, lanes):
        """Layer by layer, so that they flow into each other."""
        for path, width in lanes:
            self.soft(path, SHADE, (width, width + 10, width + 20), 0.07, 6, 12)
        light, base, deep = self.colours.get('lane', self.colours['road'])
        for dy, colour, wider in (5, deep, 10), (2.5, deep, 10), (0, deep, 10), (-2, light, 3), (2, base, -8):
            for path, width in lanes:
                self.svg.moved(0, dy, lambda: self.svg.line(path, colour, width + wider))

    def square(self, x, y, rx, ry):
        """Paved in rings and rays."""
        s, ramp = self.svg, self.colours['lane']
        for depth in 10, 5:
            s.flat(oval(x, y + depth, rx, ry), ramp[2])
        self.slab(oval(x, y, rx, ry), ramp)
        for k in 0.93, 0.66:
            s.line(oval(x, y, rx * k, ry * k), ramp[2], 4, 0.45)
        rays = ''.join(
            f'M{x + rx * 0.68 * math.cos(a):.0f} {y + ry * 0.68 * math.sin(a):.0f}L{x + rx * 0.91 * math.cos(a):.0f} {y + ry * 0.91 * math.sin(a):.0f}'
            for a in (i * math.tau / 28 for i in range(28))
        )
        s.add(f'<path d="{rays}" fill="none" stroke="{ramp[2]}" stroke-width="4" opacity="0.35"/>')

    def ribbon(self, line, width, ramp, kerb, depth):
        """A road or path with a thickness."""
        s, path, (light, base, deep) = self.svg, shape(line, False, 3), ramp
        self.soft(path, SHADE, (width, width + 10, width + 20), 0.07, 6, depth + 7)
        s.moved(0, depth, lambda: s.line(path, kerb, width + 10))
        s.moved(0, depth / 2, lambda: s.line(path, kerb, width + 10))
        s.line(path, deep, width + 10)
        s.moved(0, -2, lambda: s.line(path, light, width + 3))
        s.moved(1, 2, lambda: s.line(path, base, width - 8))
        return path

    def railway(self, track):
        s = self.svg
        self.bridges(track, 56)
        path = self.ribbon(track, 56, self.colours['pave'], self.colours['pave'][2], 6)
        s.line(path, '#9A6A50', 48, extra='stroke-dasharray="9 17"', cap='butt')
        for side in -13, 13:
            self.soft(path, '#6E7591', [6], 1, dy=side)

    def level_path(self):
        """The path with border stones and a set-in place for every level button."""
        s, c, city = self.svg, self.colours, self.city
        self.bridges(city.path, 108)
        path = self.ribbon(city.path, 102, c['path'], c['kerb'], 12)
        s.line(path, c['kerb'], 92, 0.26, extra='stroke-dasharray="4 40"', cap='butt')
        s.moved(1, 2, lambda: s.line(path, c['path'][1], 72))
        if 'waves' in city.description:
            for side in -24, 24:
                s.line(shape(list(wavy(city.path, side)), False), city.description['waves'], 13, 0.75)
        if 'inlay' in city.description:
            colour, width, dashes = city.description['inlay']
            s.line(path, colour, width, 0.5, extra=f'stroke-dasharray="{dashes}"', cap='butt')
        for x, y in city.levels:
            s.flat(oval(x, y + 2, 50, 33), self.stone['rim'], 0.85)
            s.flat(oval(x, y, 48, 31), self.stone['hole'], 0.6)
            s.flat(oval(x, y + 3, 45, 27), self.stone['dish'])

    def bridges(self, line, width):
        """Pillars and side walls where a line leaves the land."""
        s, stone = self.svg, self.stone
        for stretch in self.city.over_water(line):
            path, run = shape(stretch, False, 2), length(stretch)
            self.soft(path, self.colours['sea'][2], (width - 24, width, width + 24), 0.17, 20, 76)
            spans = max(1, round(run / 170))
            for i in range(spans + 1):
                x, y, direction = along(stretch, run * i / spans)
                for side in -1, 1:
                    left = x + abs(math.sin(direction)) * side * width * 0.4 - 15
                    s.flat(rect(left, y + 8, 30, 78, 11), stone['pillar'])
            for depth, colour in (34, stone['side']), (24, stone['side']), (14, stone['edge']):
                s.moved(0, depth, lambda: s.line(path, colour, width + 20))
            s.line(path, stone['top'], width + 26)
