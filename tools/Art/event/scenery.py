"""The layers of a street and what is painted on them. y counts upwards from the lower edge of the view."""

import math
import random

from clay.map import RAMP, SHADE, Shape
from inlay import Light, mix, read
from toy import Toy, both, box, corners, curve, disc, heart, lump, maple, puffy, ring_of, spread, star, strokes

WIDTH, HEIGHT, WIDEST_VIEW = 5900, 1536, 3600
PLACES = (1000, 2300, 3600, 4900)
GAPS = (350, 1650, 2950, 4250, 5550)
FOOT, BUILDING = 430, 880
# name: share of the camera's way that it follows, lower edge, height
LAYERS = dict(sky=(0.95, 600, 936), far=(0.75, 560, 860), mid=(0.45, 470, 860), street=(0, 0, 1200), front=(-0.2, 0, 340))


class Layer(Toy):
    def __init__(self, name, seed, light):
        self.follow, self.bottom, height = LAYERS[name]
        width = round(WIDEST_VIEW + (1 - self.follow) * (WIDTH - WIDEST_VIEW))
        super().__init__(width, height, origin=(0, height + self.bottom))
        self.random, self.light = random.Random(seed + name), light

    def lit(self, c):
        return tuple(self.light.on(colour) for colour in self.ramp(c))

    def stand(self, name, x, y, w, **how):
        self.put(name if '/' in name or name.startswith('building-') else 'prop-' + name, x, y, w, light=self.light, **how)

    def at(self, *things):
        """Things as (name, share of the layer's width, y, width)."""
        for name, share, y, w in things:
            self.stand(name, share * self.w, y, w)

    def row(self, names, y, w, step, play=14, between=(0, 1)):
        r, x, row = self.random, between[0] * self.w + self.random.uniform(0, step / 2), []
        while x < between[1] * self.w:
            row.append((y + r.uniform(-play, play), x, names.split()[(len(row) + (r.random() < 0.3)) % len(names.split())]))
            x += step * r.uniform(0.7, 1.3)
        for level, x, name in sorted(row, reverse=True):
            self.stand(name, x, level, read(name if '/' in name else 'prop-' + name)[0][2] * w * r.uniform(0.85, 1.15))

    def fall(self, c):
        return self.gradient(c, (0, 0, 0, 1), 0.45)

    def within(self, shape, draw):
        clip = self.id('c')
        self.defs.append(f'<clipPath id="{clip}"><path d="{shape.d}"/></clipPath>')
        self.add(f'<g clip-path="url(#{clip})">')
        draw()
        self.add('</g>')

    def edge(self, y, swell, wave, phase=0):
        return [
            (x, y + swell * (math.sin(x / wave + phase) + 0.4 * math.sin(x / wave * 2.3 + phase * 2)))
            for x in range(-120, self.w + 240, 120)
        ]

    def below(self, edge, floor):
        return Shape(curve(*edge).d + f'V{-floor}H-120Z', [(0, -max(y for _, y in edge)), (self.w, -floor)])

    # sky

    def air(self, *colours):
        self.flat(box(self.w / 2, self.bottom, self.w, self.h, 0), self.gradient(colours, (0, 0, 0, 0.86), 0.55))

    def sun(self, share, y, r, c=('#FFFFFF', '#FFF8D0', '#FFE9A0'), rays=0.1):
        x = share * self.w
        tips = ring_of(x, y, 1700, 28)
        fade = self.radial(((0, '#FFFFFF', rays * 2), (1, '#FFFFFF', 0)), f'gradientUnits="userSpaceOnUse" cx="{x:.0f}" cy="{-y}" r="1500"')
        for a, b in zip(tips[::2], tips[1::2]):
            self.flat(corners([(x, y), a, b], 0), fade)
        self.halo(x, y, r * 4.4, c[1], 0.8)
        self.flat(disc(x, y, r), c)

    def moon(self, share, y, r, c=('#FFFDE8', '#FFF0B4', '#F2C878')):
        x = share * self.w
        self.halo(x, y, r * 3.2, c[1], 0.55)
        self.clay(disc(x, y, r), c, r * 0.14, lowlight=0.16)
        for dx, dy, k in (-0.4, 0.3, 0.17), (0.3, -0.1, 0.24), (-0.2, -0.5, 0.13), (0.25, 0.55, 0.1):
            self.flat(disc(x + dx * r, y + dy * r, k * r), c[2], 0.35)

    def stars(self, count=170):
        r = self.random
        for i in range(count):
            x, y = r.uniform(0, self.w), r.triangular(900, HEIGHT, HEIGHT)
            self.flat(
                star(x, y, r.uniform(11, 20), 4, 0.3) if i % 7 == 0 else disc(x, y, r.uniform(1.8, 4)),
                '#FFF6D8',
                round(r.uniform(0.45, 1), 2),
            )

    def clouds(self, c=('#FFFFFF', '#FFFFFF', '#D5E2F8'), count=6, low=1080, high=1380, opacity=0.95):
        for i, x in enumerate(spread(260, self.w - 260, count)):
            y, k = (low if i % 2 else high) + self.random.uniform(-70, 70), self.random.uniform(0.8, 1.35)
            side = self.random.choice((-1, 1))
            self.add(f'<g opacity="{opacity}">')
            for dx, dy, rx, ry, bumps in (-14, 44, 96, 56, 7), (-104, 0, 84, 30, 7), (70, 0, 116, 34, 8):
                self.clay(puffy(x + dx * k * side, y + dy * k, rx * k, ry * k, bumps, 100), c, 15 * k, highlight=0.4, lowlight=0.08)
            self.add('</g>')

    def streaks(self, colour, count=16, opacity=0.4):
        for _ in range(count):
            x, y, w = self.random.uniform(0, self.w), self.random.uniform(900, 1450), self.random.uniform(300, 700)
            self.flat(box(x, y, w, 30, 15) + box(x + w * 0.2, y + 22, w * 0.55, 28, 14), colour, opacity, 4)

    def aurora(self):
        for y, colour, phase in (1190, '#B78CFF', 2), (1080, '#6CFFC8', 0):
            edge = self.edge(y, 70, 330, phase)
            veil = lump(edge + [(x, level + 190) for x, level in edge[::-1]])
            self.flat(veil, colour, 0.3, 40)
            self.flat(lump(edge + [(x, level + 46) for x, level in edge[::-1]]), colour, 0.6, 16)

    def rainbow(self, share, y, r):
        self.add('<g opacity=".62">')
        for i, colour in enumerate(('#FF7F86', '#FFB45E', '#FFEB7A', '#8FE58A', '#74C8FF', '#B79BFF')):
            self.line(disc(share * self.w, y, r - i * 33), colour, 35)
        self.add('</g>')

    # land

    def hills(self, y, c, swell=46, wave=300, rows=None):
        """A rolling band; rows: colours of the fields that run over it."""
        edge, c = self.edge(y, swell, wave, self.random.uniform(0, 6)), self.lit(c)
        shape = self.below(edge, self.bottom - 60)

        def fields():
            for i, x in enumerate(range(-900, self.w + 900, 74) if rows else ()):
                lean = math.sin(x / 620) * 210
                self.line(
                    curve((x, y + 90), (x + lean * 0.35, y - 60), (x + lean * 1.5, self.bottom - 20)),
                    self.lit(rows[i // 4 % len(rows)])[1],
                    42,
                    0.9,
                )
            self.line(curve(*edge), mix(c[0], '#FFFFFF', 0.35), 18, 0.6)

        self.flat(shape, self.fall(c))
        self.within(shape, fields)

    def peaks(self, y, c, height, step, cap='snow'):
        r, c = self.random, self.lit(c)
        xs = list(range(0, self.w + step, step))
        for x in xs[1::2] + xs[::2]:
            h = height * r.uniform(0.68, 1.05)
            a, x = h * 1.12, x + r.uniform(-70, 70)
            shape = corners(
                [
                    (x, y + h, 70),
                    (x + a * 0.42, y + h * 0.52, 60),
                    (x + a * 0.56, y + h * 0.5, 40),
                    (x + a * 1.15, y - 60),
                    (x - a * 1.15, y - 60),
                    (x - a * 0.5, y + h * 0.44, 90),
                ],
                2,
            )

            def faces():
                if cap:
                    hem = [(x + a * t, y + h * (0.62 + 0.07 * (-1) ** i)) for i, t in enumerate(spread(0.6, -0.6, 9))]
                    self.flat(corners([(x - a, y + h + 9), (x + a, y + h + 9)] + hem, 22), self.lit(cap))
                ridge = [
                    (x + 4, y + h),
                    (x + a * 0.1, y + h * 0.66),
                    (x - a * 0.04, y + h * 0.44),
                    (x + a * 0.24, y - 60),
                    (x + a * 1.3, y - 60),
                    (x + a, y + h),
                ]
                self.flat(corners(ridge, 30), c[2], 0.42, 5)

            self.clay(shape, c, 18, highlight=0.3, lowlight=0.08, inside=faces)

    def skyline(self, y, colours, low, high, windows='#FFFFFF', shine=0.5):
        r, x = self.random, 0
        while x < self.w:
            w, h, c = r.uniform(96, 170), r.uniform(low, high), self.lit(r.choice(colours))
            top = r.choice(
                (
                    box(x, y + h - 8, w * 0.6, 50) + box(x, y + h, 8, 110, 4),
                    corners([(x - w / 2, y + h - 6), (x, y + h + w * 0.6), (x + w / 2, y + h - 6)]),
                    box(x, y + h - 6, w * 0.7, 22),
                )
            )
            self.flat(top, c)
            self.flat(box(x, y - 80, w, h + 80, 14), self.gradient(c, (0, 0, 1, 0.3)))
            panes = [
                (px, py, px, py + 10)
                for px in spread(x - w * 0.28, x + w * 0.28, 3)
                for py in range(y + 10, int(y + h - 36), 42)
                if r.random() < 0.72
            ]
            self.line(strokes(panes), windows, 15, shine)
            x += w * r.uniform(0.8, 1.25)

    def water(self, y, c, glitter='#FFFFFF', floor=None):
        floor = self.bottom if floor is None else floor
        self.flat(box(self.w / 2, floor, self.w, y - floor, 0), self.fall(c))
        self.ripples(floor, y, glitter)

    def ripples(self, low, high, colour):
        r = self.random
        for width, opacity in (4, 0.55), (7, 0.35):
            marks = [
                (r.uniform(0, self.w), r.uniform(low, high - 8), r.uniform(24, 110)) for _ in range(int(self.w * (high - low) / 11000))
            ]
            self.line(strokes([(x, y, x + w, y) for x, y, w in marks]), colour, width, opacity)

    def trestle(self, y, high, c='wood'):
        """A railway on wooden legs across the whole layer; its rails lie `high` above the foot."""
        c, x = self.lit(c), range(-60, self.w + 120, 116)
        self.tube(
            strokes([pair for a in x for pair in ((a + 8, y + 8, a + 108, y + high - 22), (a + 108, y + 8, a + 8, y + high - 22))]), c, 8
        )
        self.tube(strokes([(a + d, y, a + d * 0.4, y + high) for a in x for d in (-20, 20)]), c, 13)
        for k in 0.36, 0.7:
            self.tube(strokes([(0, y + high * k, self.w, y + high * k)]), c, 9)
        self.tube(strokes([(0, y + high, self.w, y + high)]), c, 24)
        self.line(strokes([(a, y + high + 13, a + 16, y + high + 13) for a in range(0, self.w, 40)]), c[2], 9)
        self.line(strokes([(0, y + high + 20, self.w, y + high + 20)]), self.lit('steel')[1], 6)

    def mist(self, y, colour, opacity=0.5):
        for x in range(0, self.w, 520):
            self.halo(x, y + self.random.uniform(-20, 20), 560, colour, opacity, 110)

    # the street itself

    def lawn(self, c, blades=True):
        edge, c, r = self.edge(530, 12, 260), self.lit(c), self.random
        self.flat(self.below(edge, -10), self.fall(c))
        self.line(curve(*edge), mix(c[0], '#FFFFFF', 0.3), 8)
        for _ in range(46):
            self.halo(r.uniform(0, self.w), r.uniform(0, 450), r.uniform(160, 340), r.choice((c[0], c[2])), 0.55, 46)
        for colour in c[0], c[2]:
            spots = [(r.uniform(0, self.w), r.uniform(0, 490)) for _ in range(170)]
            if blades:
                self.line(
                    strokes([(x + d * 0.5, y, x + d * 1.3, y + 18 - abs(d) * 0.5) for x, y in spots for d in (-10, 0, 10)]),
                    colour,
                    5.5,
                    0.7,
                )
            else:
                self.line(strokes([(x, y, x + 9, y) for x, y in spots]), colour, 7, 0.6)

    def road(self, c, kerb, surface, swell=16, other=None):
        """A slab with a forecourt for each house. surface: cobbles, planks, tracks, leaves, lanes or tiles; other: a second stone."""
        c, kerb, r = self.lit(c), self.lit(kerb), self.random

        def forecourt(x):
            return max(1 - ((x - place) / 560) ** 6 for place in PLACES)

        far_side = [(x, 366 + 112 * max(0, forecourt(x))) for x in range(-120, self.w + 160, 40)]
        near_side = self.edge(196, swell, 207, 3)
        shape = Shape(curve(*far_side).d + 'L' + curve(*near_side[::-1]).d[1:] + 'Z', [(0, -480), (self.w, -160)])

        def cobbles():
            y, h, row = 486, 15, 0
            while y > 150:
                w = h * 3.3
                for i in range(-1, int(self.w / w) + 2):
                    if r.random() < 0.62:
                        tone = self.lit(other) if r.random() < 0.14 else c
                        x, k = (i + row % 2 / 2 + r.uniform(-0.12, 0.12)) * w, r.uniform(0.34, 0.46)
                        self.flat(disc(x, y - h / 2 - 3, w * k, h * k * 0.9), tone[2], 0.55)
                        self.flat(disc(x, y - h / 2, w * k, h * k * 0.9), tone[0])
                y, h, row = y - h, h * 1.075, row + 1

        def tiles():
            for y in range(500, 130, -52):
                for x in range(0, self.w + 160, 160):
                    self.flat(corners([(x - 80, y), (x, y + 26), (x + 80, y), (x, y - 26)], 7), self.lit(other)[1], 0.6)

        def planks():
            for x in range(0, self.w + 400, 92):
                tone = mix(c[0], c[1], r.uniform(0, 0.9))
                self.line(strokes([(x + 44, 490, x - 226, 150)]), c[2], 7, 0.6)
                self.flat(corners([(x + 52, 490), (x + 128, 490), (x - 142, 150), (x - 218, 150)], 2), tone)

        def lanes():
            self.line(curve(*self.edge(280, 0, 207)), '#FFF3C0', 11, 0.8, extra='stroke-dasharray="110 90"')

        def tracks():
            for _ in range(60):
                self.halo(r.uniform(0, self.w), r.uniform(190, 440), r.uniform(110, 260), r.choice((c[0], c[2])), 0.5, 26)
            for _ in range(170):
                x, y, size = r.uniform(0, self.w), r.uniform(200, 450), r.uniform(7, 17)
                self.flat(disc(x + 2, y - 3, size, size * 0.42), c[2], 0.6)
                self.ball(x, y, size, r.choice((c, kerb)), size * 0.48)

        def leaves():
            tracks()
            for i in range(240):
                x, y, size = r.uniform(0, self.w), r.uniform(196, 470), r.uniform(11, 21)
                leaf = maple(x, y * 2, size)  # they lie flat
                self.add(
                    f'<g transform="translate(0 {-y:.0f}) scale(1 .6) translate(0 {y * 2:.0f}) rotate({i * 77 % 360} {x:.0f} {-y * 2:.0f})">'
                )
                self.moved(2, 3, lambda: self.flat(leaf, c[2], 0.7))
                self.flat(leaf, self.lit(('tomato', 'honey', 'orange', 'gold', 'brick')[i % 5])[i % 2])
                self.add('</g>')

        self.moved(0, 40, lambda: self.flat(shape, SHADE, 0.16))
        self.moved(0, 24, lambda: self.flat(shape, kerb[2]))
        self.moved(0, 12, lambda: self.flat(shape, kerb[1]))
        self.flat(shape, self.fall((mix(c[1], c[2], 0.3), c[1], mix(c[1], c[0], 0.4))))
        self.within(shape, dict(cobbles=cobbles, tiles=tiles, planks=planks, lanes=lanes, tracks=tracks, leaves=leaves)[surface])
        self.line(curve(*far_side), kerb[0], 7, 0.9)
        self.line(curve(*near_side), kerb[0], 11)

    def shore(self, c, foam='#FFFFFF'):
        edge = self.edge(126, 8, 90)
        self.flat(self.below(edge, -10), self.fall(c))
        self.line(curve(*edge), foam, 13, 0.85)
        self.ripples(0, 104, foam)

    def fence(self, c, kind='picket'):
        c = self.lit(c)
        step, w, h = dict(picket=(44, 26, 104), rail=(170, 24, 116), iron=(40, 9, 140))[kind]
        for y in 530, 574:
            self.tube(strokes([(0, y, self.w, y)]), c, 10 if kind == 'iron' else 16)
        for x in range(0, self.w + step, step):
            self.flat(corners(both(x, [(0, 500 + h, 6), (w / 2, 480 + h, 6), (w / 2, 500, 3)])), self.gradient(c, (0, 0, 1, 0)))
            if kind == 'iron':
                self.flat(star(x, 500 + h, 15, 4), c)

    def garlands(self, kind, c='white'):
        """Between the houses, from pole to pole."""
        for gap in GAPS:
            left, right = gap - 330, gap + 330
            for x in left, right:
                self.tube(strokes([(x, 490, x, 930)]), self.lit(c), 13)
                self.ball(x, 936, 14, 'gold')
            if kind == 'flags':
                self.bunting(left, right, 916, 76, size=23)
            elif kind == 'papers':
                self.swag(left, right, 916, 66, 8, self.cut_paper)
            elif kind == 'hearts':
                self.swag(left, right, 916, 76, 8, lambda x, y, i: self.solid(heart(x, y - 20, 26), ('rose', 'white', 'tomato')[i % 3]))
            elif kind == 'lanterns':
                self.swag(
                    left,
                    right,
                    916,
                    70,
                    5,
                    lambda x, y, i: (self.halo(x, y - 48, 100, '#FFC060', 0.55), self.lantern(x, y, 37, ('tomato', 'orange')[i % 2])),
                )
            else:
                self.swag(
                    left,
                    right,
                    916,
                    76,
                    11,
                    lambda x, y, i: (
                        self.halo(x, y - 12, 46, RAMP[kind[i % len(kind)]][0], 0.75),
                        self.ball(x, y - 12, 13, kind[i % len(kind)]),
                    ),
                )

    def cut_paper(self, x, y, i):
        hem = [(x - 29 + 58 * t / 6, y - (70 if t % 2 else 59), 3) for t in range(7)]
        self.flat(corners([(x + 29, y, 2), (x - 29, y, 2), *hem], 4), RAMP[('rose', 'sea', 'honey', 'leaf', 'plum', 'tomato')[i % 6]][1])
        for px, py, size in (0, -30, 11), (-17, -16, 5), (17, -16, 5), (-17, -45, 5), (17, -45, 5):
            self.flat(star(x + px, y + py, size, 4, 0.5), '#FFF8EC', 0.9)

    def pools_of_light(self, colour='#FFD27A'):
        for x in PLACES:
            self.halo(x, 360, 680, colour, 0.8, 170)

    def gaps(self, *groups):
        """One group for each gap, its things as (name, dx, y, width) from back to front."""
        for gap, group in zip(GAPS, groups):
            for name, dx, y, w in group:
                if self.light.lamps and name in ('map/street-lamp', 'pumpkin-lit'):
                    self.halo(gap + dx, y + (w * 2.3 if 'lamp' in name else w * 0.35), 170, '#FFC868', 0.65)
                self.stand(name, gap + dx, y, w)


class Street:
    def __init__(self, name, haze, tint='#FFFFFF', night=False):
        self.name, self.night, self.life, self.weather = name, night, [], None
        depths = dict(sky=0, far=0.44, mid=0.24, street=0, front=0)
        self.layers = {layer: Layer(layer, name, Light(tint, haze, far, night)) for layer, far in depths.items()}
        self.sky, self.far, self.mid, self.near, self.front = self.layers.values()

    def moves(self, layer, motion, *things):
        """What the game animates over a layer, as (drawing, share of the layer's width, y, width)."""
        for name, share, y, w in things:
            draw = name if '/' in name else 'event/prop-' + name
            self.life.append(dict(draw=draw, layer=layer, x=round(share * self.layers[layer].w), y=HEIGHT - y, w=w, motion=motion))

    def big_wheel(self, layer, share, y, w):
        """It turns, and its cabins hang."""
        k, hub = w / 520, share * self.layers[layer].w
        self.layers[layer].at(('wheel-stand', share, y, w))
        self.moves(layer, 'turn', ('wheel', share, y + 330 * k, 470 * k))
        for i, (dx, dy) in enumerate(ring_of(0, 0, 196 * k, 12, 15)):
            self.moves(
                layer,
                'orbit',
                (
                    'cabin-' + ('tomato', 'honey', 'sea', 'leaf')[i % 4],
                    (hub + dx) / self.layers[layer].w,
                    y + 330 * k + dy - 14 * k,
                    84 * k,
                ),
            )
            self.life[-1]['hub'] = [round(hub), round(HEIGHT - y - 330 * k + 14 * k)]

    def glints(self, layer, low, high):
        """Light that plays on the water between two heights."""
        w = self.layers[layer].w
        self.moves(
            layer,
            'glint',
            *[('glint', (x + 90) / w, low + i * 0.618 % 1 * (high - low), 90 + i * 47 % 90) for i, x in enumerate(range(0, w - 180, 230))],
        )
