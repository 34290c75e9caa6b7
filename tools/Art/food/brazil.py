"""What the kitchens of Brazil have in common: the wave of the promenade, rocks over the bay, golden crumbs, feathers."""

from clay.food import Food, ramp
from clay.numbers import tenths as n
from clay.outlines import blob, el, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import drawn
from food.shapes import bead, dome, hsh, scatter
from kitchen.parts import glass

GREEN = ('#9AE67A', '#2FAE4F', '#126A3C')
YELLOW = ('#FFF08A', '#FFC922', '#C8820E')
BLUE = ('#8FB4FF', '#3566DC', '#1A2F8E')
CRUMB = ('#FFE9A8', '#F0BC54', '#B47A22')
TIN = ('#FFFFFF', '#D6DEEA', '#8592AC')
CLAY = ('#E8A37E', '#B8653F', '#6E3326')
DENDE = ('#FFC45A', '#F08A1E', '#A84A0C')
OIL = ('#FFF6A0', '#F6CC2E', '#BC8212')
PORCELAIN = ('#FFFFFF', '#F4F2EC', '#B0AAB8')


def promenade(a, x, y, w, h, waves=4, dark='#2E2A3E', light='#FFFFFF'):
    """The black and white waves of the beach, as a strip."""
    a.flat(rr(x, y, w, h, 4), light)
    step = w / waves
    for i in range(waves):
        u = x + i * step
        a.flat(
            f'M{n(u)} {n(y + h)}C{n(u + step * 0.2)} {n(y + h * 0.9)} {n(u + step * 0.2)} {n(y + h * 0.1)} {n(u + step * 0.5)} {n(y + h * 0.1)}C{n(u + step * 0.8)} {n(y + h * 0.1)} {n(u + step * 0.8)} {n(y + h * 0.9)} {n(u + step)} {n(y + h)}'
            f'C{n(u + step * 0.7)} {n(y + h)} {n(u + step * 0.72)} {n(y + h * 0.48)} {n(u + step * 0.5)} {n(y + h * 0.48)}C{n(u + step * 0.28)} {n(y + h * 0.48)} {n(u + step * 0.3)} {n(y + h)} {n(u)} {n(y + h)}Z',
            dark,
        )


def crumb_heap(a, x, y, rx, h, c=CRUMB, seed=2, count=70):
    dome(a, x, y, rx, h, c, 0.42)
    chance = hsh(seed)
    for i, (u, v) in enumerate(scatter(x, y - h * 0.42, rx * 0.84, h * 0.5, count, seed)):
        bead(
            a,
            u,
            v,
            chance.uniform(2.6, 5),
            chance.uniform(2, 3.6),
            (c, ('#FFF6D0', '#FFD980', '#C89030'), ('#F0B050', '#C87E2A', '#80480E'))[i % 3],
            highlight=0.3,
        )


def oil_pot(r=92, body='paint', tall=70, handles=True, pattern=None):
    """A pot on a gas ring; (0, 0) is where its food swims."""
    a = Food()
    a.drop(2, 122, r, 12, 0.36, 6)
    a.vol(tub(0, tall - 6, r * 0.88, r * 0.8, 126 - tall, 18, 12), 'steel' if body == 'iron' else 'iron', edge=8, flat=0.7)
    for side in (-1, 1) if handles else ():
        a.pipe(f'M{n(side * (r - 4))} 14C{n(side * (r + 26))} 8 {n(side * (r + 24))} 42 {n(side * (r - 8))} 38', 'trim', 10)
    a.vol(tub(0, 0, r, r * 0.88, tall, r * 0.42, 20), body, edge=12, flat=0.7, inner=pattern, highlight=[(-r * 0.76, 30, 6, 18, 4, 0.6)])
    a.vol(ring(0, 0, r + 2, r * 0.43, 9, 7), 'trim', edge=4, rule='evenodd')
    return a.hole(el(0, 1, r - 7, r * 0.36), 'iron', edge=8)


def surface(rx, ry, c, spots=0):
    def draw(a):
        a.clay(el(0, 4, rx, ry), c, soft=9)
        a.shine(f'M{n(-rx * 0.72)} 0Q{n(-rx * 0.6)} {n(-ry * 0.6)} {n(-rx * 0.2)} {n(-ry * 0.66)}', 5, 0.85)
        for x, y in scatter(0, 6, rx * 0.7, ry * 0.6, spots, 4):
            a.line(el(x, y, 9, 5), '#FFFBD0', 3, 0.9)

    return drawn(draw)


def seething(rx, ry, count=34):
    a = Food()
    for i, (x, y) in enumerate(scatter(0, 4, rx, ry, count, 3)):
        bead(a, x, y, 6 + i * 7 % 6, 5 + i * 7 % 4, ('#FFFFF0', '#FFF0A0', '#E8BE3A'))
    return a


def feather(a, x, y, l, w, turn, c):
    L, B, D = ramp(c)
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    d = f'M0 0C{n(l * 0.2)} {n(-w * 0.8)} {n(l * 0.8)} {n(-w * 0.9)} {n(l)} {n(-w * 0.1)}C{n(l * 0.86)} {n(w * 0.7)} {n(l * 0.3)} {n(w * 0.7)} 0 0Z'
    a.flat(d, SHADE, 0.25, 2, ' transform="translate(1 3)"')
    a.add(f'<path d="{d}" fill="{a.lin([(0, D), (0.5, B), (1, L)], 0, 0, 1, 0.2)}"/>')
    a.line(f'M{n(l * 0.06)} 0Q{n(l * 0.5)} {n(-w * 0.2)} {n(l * 0.94)} {n(-w * 0.1)}', '#FFFFFF', max(1.6, l * 0.025), 0.7)
    for q in (0.35, 0.55, 0.75):
        a.line(f'M{n(l * q)} {n(-w * 0.14)}l{n(l * 0.1)} {n(-w * 0.4)}M{n(l * q)} {n(-w * 0.1)}l{n(l * 0.1)} {n(w * 0.4)}', L, 1.6, 0.5)
    return a.end()


def toucan(a, x, y, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    black = ('#5A5270', '#2A2438', '#120E1E')
    a.vol(blob([(-14, 62), (-4, 20), (14, 20), (8, 70)]), black, edge=5)
    a.vol(blob([(-26, -24), (0, -44), (28, -22), (32, 16), (10, 42), (-18, 30), (-30, 4)]), black, edge=9)
    a.vol(el(-12, -16, 17, 21), ('#FFFFFF', '#FFF6D0', '#E8C878'), edge=5)
    a.vol('M-24 -36C-60 -50 -98 -34 -104 -4C-80 -16 -50 -12 -26 -14Z', ('#FFE06A', '#FF9A1E', '#D0480E'), edge=6)
    a.flat('M-104 -4C-102 -18 -94 -30 -84 -36C-86 -24 -88 -16 -90 -10Z', '#2A2438')
    a.flat(el(-14, -26, 8), '#5AC8FF')
    a.flat(el(-14, -26, 4.4), '#171220')
    a.flat(el(-16, -28, 1.6), '#FFFFFF')
    return a.end()


def tumbler(name, half, tall, top=None, foot=None):
    """A straight glass with what the drinks need of it."""
    glass_ = f'M{-half} {-tall}L{n(-half * 0.84)} -8Q{n(-half * 0.82)} 0 {n(-half * 0.62)} 0H{n(half * 0.62)}Q{n(half * 0.82)} 0 {n(half * 0.84)} -8L{half} {-tall}Z'
    full = f'M{n(-half * 0.88)} {n(-tall * 0.86)}H{n(half * 0.88)}L{n(half * 0.74)} -14Q{n(half * 0.72)} -7 {n(half * 0.56)} -7H{n(-half * 0.56)}Q{n(-half * 0.72)} -7 {n(-half * 0.74)} -14Z'
    return {
        name: drawn(lambda a: (a.drop(2, -1, half * 0.9, 9, 0.34, 4), a.flat(glass_, '#E8F6FC', 0.8))),
        name + '-filling': drawn(lambda a: a.clay(full, 'fill', soft=11, rim=0.05)),
        name + '-front': drawn(
            lambda a: (
                glass(a, glass_, 5, 0.05),
                a.shine(f'M{n(-half * 0.74)} {n(-tall * 0.8)}L{n(-half * 0.64)} -22', 4, 0.85),
                foot and foot(a),
            )
        ),
    }
