"""A building site: walls, windows and roofs of many countries. x counts from its middle, y upwards from the ground."""

from clay.map import RAMP, SHADE, Shape, Svg, blob, oval, poly, rect
from clay.numbers import tenths as f
from map import landmarks
from map.base import LIT, House

FORMS = {}

RAMP.update(
    slate=('#9AA4CC', '#66709F', '#414673'),
    navy=('#6F8FD8', '#3F5BA8', '#283570'),
    ochre=('#FFE6A3', '#F7C765', '#D4923C'),
    coral=('#FFC0A6', '#F78F74', '#C85A56'),
    tile=('#FFA878', '#E8713F', '#AD402E'),
    sandstone=('#FBE2B4', '#E8BE84', '#B78558'),
    rust=('#E89478', '#BC5A48', '#7E3340'),
    brown=('#C99A82', '#9C6856', '#683E44'),
    jade=('#86E0B4', '#34A884', '#1C6C66'),
    teal=('#7ADBD8', '#2FA5B0', '#1E6684'),
    wine=('#D9708A', '#A63558', '#6A2046'),
    straw=('#FBE3A0', '#E2B866', '#A87A40'),
    snow=('#FFFFFF', '#F4F8FF', '#C2CFEA'),
    granite=('#D5D0DE', '#A59FB8', '#6F6890'),
    gneiss=('#EACDB8', '#B8918E', '#6E4C6A'),
    violet=('#DDB8FA', '#AB7BE0', '#7048AC'),
)


def form(draw):
    """Makes a drawing known by its function's name; the words after the name are its arguments."""
    FORMS[draw.__name__.replace('_', '-')] = draw
    return draw


def spread(count, width, x=0):
    """The middles of equal parts of a width."""
    return [x + width * ((i + 0.5) / count - 0.5) for i in range(count)]


def deep(c):
    return RAMP[c][2]


class Site(House):
    def __init__(self, w, h, foot=14, shadow=0.44):
        super().__init__(w, h)
        self.ground, self.spots, self.halos = h - foot, {}, []
        if shadow:
            self.shadow(w * 0.52, self.ground - 2, w * shadow, foot * 0.6)

    def lights(self):
        layer = Svg(self.w, self.h)
        self.shine(layer)
        return layer.text() if self.lamps else None

    def halo(self, x, y, r, strength):
        """Light in the air around a lamp."""
        self.halos += [(self.round(x, y, r * (1 - i / 9)), strength) for i in range(9)]

    def shine(self, layer):
        for shape, strength in self.halos:
            layer.flat(shape, '#FFD27A', strength)
        for shape, glow in self.lamps:
            if glow:
                layer.line(shape, '#FFB84D', glow * 1.6, 0.2).line(shape, '#FFB84D', glow * 0.7, 0.3)
        for shape, _ in self.lamps:
            layer.flat(shape, LIT)

    # Outlines

    def at(self, x, y):
        return self.w / 2 + x, self.ground - y

    def square(self, x, y, w, h, r=6):
        return rect(*self.at(x - w / 2, y + h), w, h, r)

    def arched(self, x, y, w, h, pointed=False):
        if pointed:
            return self.corners(
                [
                    (x - w / 2, y, 1),
                    (x - w / 2, y + h - w * 0.55, w * 0.5),
                    (x, y + h, 0),
                    (x + w / 2, y + h - w * 0.55, w * 0.5),
                    (x + w / 2, y, 1),
                ]
            )
        return self.square(x, y, w, h, (w / 2, w / 2, 2, 2))

    def corners(self, points, r=6):
        return poly([(*self.at(*p[:2]), *p[2:]) for p in points], r)

    def round(self, x, y, rx, ry=None):
        return oval(*self.at(x, y), rx, ry)

    # Volumes

    def lump(self, shape, c, inside=None):
        """Small things are only shaded: their blurs would cost much and show nothing."""
        x0, y0, x1, y1 = shape.box
        thin = min(x1 - x0, y1 - y0)
        if thin < 17 and not inside:
            return self.flat(shape, c)
        return self.clay(shape, c, min(13, 2.5 + thin * 0.07), inside=inside)

    def box(self, x, y, w, h, c, r=6, inside=None):
        self.lump(self.square(x, y, w, h, r), c, inside)
        return y + h

    def shape(self, points, c, r=6, inside=None):
        self.lump(self.corners(points, r), c, inside)

    def twin(self, x, half, c, r=6, inside=None):
        """A shape from its right half, bottom to top."""
        left = [(x - p[0], *p[1:]) for p in half[::-1] if p[0]]
        self.shape([(x + p[0], *p[1:]) for p in half] + left, c, r, inside)

    def soft(self, points, c, inside=None):
        self.lump(blob([self.at(*p) for p in points]), c, inside)

    def ball(self, x, y, rx, c, ry=None):
        self.lump(self.round(x, y, rx, ry), c)

    def taper(self, x, y, low, high, h, c, r=5, inside=None):
        self.twin(x, [(low / 2, y), (high / 2, y + h)], c, r, inside)
        return y + h

    def rod(self, points, c, width, opacity=1, curved=False):
        points = [self.at(*p) for p in points]
        path = blob(points, closed=False) if curved else Shape('M' + 'L'.join(f'{f(x)} {f(y)}' for x, y in points), points)
        self.line(path, c if c.startswith('#') else RAMP[c][1], width, opacity)

    def bands(self, x, y0, y1, w, step, c, width=2.5, opacity=0.25):
        """Courses of stone or boards."""
        for y in range(int(y0), int(y1), step):
            self.rod([(x - w / 2, y), (x + w / 2, y)], c, width, opacity)

    def plinth(self, w, c='stone', steps=1):
        for i in range(steps):
            self.box(0, i * 20 - 2, w - i * 50, 30 if i else 32, c, 13)
        return steps * 20 + 4

    # Openings

    def pane(self, x, y, w, h, kind='plain', frame='white', lit=True):
        def outline(more):
            if kind in ('arch', 'pointed'):
                return self.arched(x, y - more, w + 2 * more, h + 2 * more, kind == 'pointed')
            return self.square(x, y - more, w + 2 * more, h + 2 * more, 3 + more)

        if kind == 'shutters':
            self.flat(self.square(x, y - 1, w * 2, h + 2, 3), frame)
            frame = 'white'
        if frame:
            self.flat(outline(4.5), deep(frame), 0.6, extra='transform="translate(1 2)"')
            self.flat(outline(4), frame)
        self.flat(outline(0), 'lit' if kind == 'paper' else 'glass')
        if frame and w > 17:
            self.rod([(x, y), (x, y + h - 2)], frame, 2.5)
            self.rod([(x - w / 2, y + h * 0.55), (x + w / 2, y + h * 0.55)], frame, 2.5)
        if lit:
            self.lamp(outline(0), 6 if frame else 0)

    def panes(self, x, y, width, columns, rows=1, w=22, h=32, step=52, kind='plain', frame='white'):
        for row in range(rows):
            for i, px in enumerate(spread(columns, width, x)):
                self.pane(px, y + row * step, w, h, kind, frame, lit=(i * 3 + row * 7 + int(x)) % 5 != 3)

    def gate(self, x, y, w, h, c='dark', pointed=False, frame=None):
        if frame:
            self.lump(self.arched(x, y, w + 14, h + 8, pointed), frame)
        self.flat(self.arched(x, y, w, h, pointed), RAMP[c][::-1] if c == 'dark' else c)
        if c != 'dark':
            self.rod([(x, y + 2), (x, y + h - 4)], deep(c), 2.5, 0.6)

    def arcade(self, x, y, width, count, h, pointed=False, frame=None, c='dark'):
        for px in spread(count, width, x):
            self.gate(px, y, width / count * 0.62, h, c, pointed, frame)
            self.lamp(self.arched(px, y, width / count * 0.4, h * 0.7, pointed), 6)

    def columns(self, x, y, width, count, h, c='white', thick=18):
        self.flat(self.square(x, y, width * (1 - 0.7 / count), h, 2), SHADE, 0.3)
        for px in spread(count, width, x):
            self.box(px, y, thick, h, c, 4)
            self.box(px, y + h - 8, thick + 8, 8, c, 3)

    def railing(self, x, y, w, c='white', h=16):
        for px in spread(max(2, int(w / 12)), w, x):
            self.rod([(px, y), (px, y + h)], c, 3)
        self.box(x, y + h - 2, w + 4, 5, c, 2)
        self.box(x, y - 4, w + 8, 7, c, 3)

    def shade(self, x, y, w, c='tomato', h=26):
        self.awning(*self.at(x - w / 2, y + h), w, h, c, n=max(3, int(w / 36) | 1))

    def dial(self, x, y, r):
        landmarks.clock(self, *self.at(x, y), r)

    # Roofs stand on the top of a wall and tell how high they reach.

    def roof(self, kind, x, y, w, c, h=None):
        h = h or min(w * 0.34, 90)
        self.flat(self.square(x, y - 16, w - 4, 16, 3), SHADE, 0.16)
        getattr(self, 'roof_' + kind)(x, y, w / 2, h, c)
        return y + h

    def ribs(self, x, y, half, h, c, top=0.6):
        return lambda: [self.rod([(x + t, y), (x + t * top, y + h)], deep(c), 3, 0.35) for t in spread(int(half / 8), half * 2.3)]

    def roof_hip(self, x, y, half, h, c):
        self.twin(x, [(half + 16, y - 5, 8), (max(half - h * 0.55, 4), y + h, 9)], c, inside=self.ribs(x, y, half, h, c, 0.72))

    def roof_snow(self, x, y, half, h, c):
        self.roof_hip(x, y, half, h, c)
        drips = [(px, y + h * (0.22 + 0.16 * (i % 2))) for i, px in enumerate(spread(7, half * 2.3, x))]
        top = max(half - h * 0.5, 6)
        self.soft(drips + [(x + top, y + h), (x, y + h + 7), (x - top, y + h)], 'snow')

    def roof_mansard(self, x, y, half, h, c):
        self.twin(x, [(half + 5, y), (half - 14, y + h * 0.8, 14), (half * 0.5, y + h, 8)], c)
        self.panes(x, y + 14, half * 1.7, max(1, int(half / 28)), w=15, h=min(26, h * 0.45), kind='arch')
        self.box(x, y - 5, half * 2 + 16, 11, 'white')

    def roof_flat(self, x, y, half, h, c):
        self.box(x, y - 6, half * 2 + 14, 18, c, 7)

    def roof_gable(self, x, y, half, h, c):
        self.twin(x, [(half + 10, y - 4), (0, y + h, 10)], c)
        self.flat(self.corners([(x - half * 0.66, y + 8), (x + half * 0.66, y + 8), (x, y + h * 0.74)]), SHADE, 0.18)

    def roof_swept(self, x, y, half, h, c):
        ridge = max(half - h * 0.75, half * 0.3)
        self.twin(
            x,
            [(half + 8, y - 6, 22), (half + 36, y + h * 0.36, 2), (half * 0.5 + ridge * 0.5, y + h * 0.38, 40), (ridge, y + h, 3)],
            c,
            inside=self.ribs(x, y - 6, half, h, c),
        )
        self.twin(x, [(ridge, y + h - 7), (ridge + 14, y + h + 14, 2), (ridge - 10, y + h + 5)], (RAMP[c][1], deep(c), deep(c)), 4)

    def roof_thai(self, x, y, half, h, c):
        for k, lift, colour in (1.2, -6, 'jade'), (0.94, h * 0.16, c), (0.56, h * 0.3, 'gold'):
            w, top = half * k, y + h * (1.45 if colour != 'gold' else 1.2)
            edge = [(w, y + lift), (w * 0.36, y + lift + (top - y - lift) * 0.42, 30), (0, top, 2)]
            self.twin(x, edge, colour)
            for side in (-1, 1) if colour != 'gold' else ():
                self.rod(
                    [
                        (x + side * (w + 8), y + lift + 22),
                        (x + side * w, y + lift + 2),
                        (x + side * w * 0.42, y + lift + (top - y - lift) * 0.42),
                        (x, top),
                    ],
                    'gold',
                    6,
                    curved=True,
                )
        self.rod([(x, y + h * 1.4), (x + 2, y + h * 1.4 + 16), (x + 9, y + h * 1.4 + 26)], 'gold', 5)

    def roof_thatch(self, x, y, half, h, c):
        fringe = [(px, y - 4 - 10 * (i % 2), 3) for i, px in enumerate(spread(int(half / 8) | 1, half * 2 + 56, x))]
        self.shape(
            fringe
            + [(x + half * 0.62, y + h * 0.55, 30), (x + half * 0.5, y + h), (x - half * 0.5, y + h), (x - half * 0.62, y + h * 0.55, 30)],
            c,
            inside=self.ribs(x, y - 10, half, h, c, 0.4),
        )
        self.box(x, y + h - 6, half * 1.2, 12, 'bark')

    def roof_dome(self, x, y, half, h, c):
        r = min(half * 0.8, h * 1.1)
        self.box(x, y + h - 2, 7, 22, 'gold', 3)
        landmarks.dome(self, *self.at(x, y + 6), r, h, c, min(14, r * 0.2), line=deep(c))
        self.roof_flat(x, y, half, h, 'white')

    def roof_onion(self, x, y, half, h, c):
        landmarks.onion(self, *self.at(x, y + 2), min(half * 2.1, h * 1.05), h, c, puff=min(11, half * 0.25))
        self.roof_flat(x, y, half - 3, h, 'white')

    def roof_spire(self, x, y, half, h, c):
        self.twin(x, [(half + 8, y - 3), (half * 0.42, y + h * 0.36, 24), (0, y + h, 2)], c)
        self.ball(x, y + h, 6, 'gold')

    def roof_battlement(self, x, y, half, h, c):
        for px in spread(max(2, int(half / 14)), half * 2 + 18, x):
            self.box(px, y + 4, 16, 22, c, 4)
        self.box(x, y - 8, half * 2 + 12, 18, c, 4)

    def roof_curved(self, x, y, half, h, c):
        """The scrolled gable of the baroque."""
        edge = [
            (half + 4, y - 4),
            (half + 4, y + h * 0.28, 12),
            (half * 0.5, y + h * 0.36, 18),
            (half * 0.42, y + h * 0.88, 26),
            (0, y + h * 1.06, 30),
        ]
        self.twin(x, [(p[0] + 5, p[1] + 6, *p[2:]) for p in edge], 'white')
        self.twin(x, edge, c)
        self.ball(x, y + h * 0.5, min(13, half * 0.2), 'white')
        self.flat(self.round(x, y + h * 0.5, min(9, half * 0.14)), 'glass')

    # Finery

    def flag(self, x, y, c='tomato', h=46):
        self.rod([(x, y), (x, y + h)], 'stone', 4)
        self.shape([(x, y + h), (x + 34, y + h - 10), (x, y + h - 22)], c, 3)

    def lantern(self, x, y, c='tomato', r=11):
        self.rod([(x, y - r - 9), (x, y + r + 9)], 'gold', 3)
        self.ball(x, y, r, c, r * 1.1)
        self.lamp(self.round(x, y, r * 0.45, r * 0.75), 12)

    def bunting(self, x0, x1, y, colours=('rose', 'honey', 'sea', 'leaf', 'plum'), sag=16):
        self.rod([(x0, y), ((x0 + x1) / 2, y - sag), (x1, y)], 'white', 2.5, curved=True)
        for i, px in enumerate(spread(int(abs(x1 - x0) / 22), x1 - x0, (x0 + x1) / 2)):
            top = y - sag * (1 - ((px - x0) / (x1 - x0) * 2 - 1) ** 2)
            self.flat(self.corners([(px - 9, top), (px + 9, top), (px, top - 20)], 2), colours[i % len(colours)])

    def shrubs(self, y, *places, c='tree', r=22):
        for x in places:
            self.ball(x, y + r * 0.7, r, c)

    def pond(self, x, y, rx, ry):
        self.ball(x, y, rx + 10, 'stone', ry + 9)
        self.clay(self.round(x, y + 2, rx, ry), 'sea', 6, highlight=0.2)

    def beams(self, x, y, w, h, count, c='bark'):
        """Half-timbering."""
        edges = [x - w / 2 + w * i / count for i in range(count + 1)]
        for px in edges:
            self.rod([(px, y), (px, y + h)], c, 6)
        for low, high in (edges[0], edges[1]), (edges[-1], edges[-2]):
            self.rod([(low, y), (high, y + h)], c, 5)
        for py in y, y + h:
            self.rod([(edges[0], py), (edges[-1], py)], c, 7)

    def wheels(self, r, *places):
        for x in places:
            self.ball(x, r, r, 'dark')
            self.flat(self.round(x, r, r * 0.45), 'steel')


def sight(w, h, shown=None):
    """The site of something that is opened with keys."""
    site = Site(w, h, foot=24)
    site.spots['w'] = shown or min(w * 0.94, 540, 560 * w / h) // 1
    return site
