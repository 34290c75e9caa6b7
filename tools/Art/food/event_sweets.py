"""What the cafés and cake shops of the event streets have in common: blossoms, latte art, icing, small enamelled machines."""

import math

from clay.food import Food, ramp
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.cookshop import drawn
from food.new_york import PORCELAIN
from food.station import lock
from food.ware import embed
from kitchen.parts import glass

PINK = ('#FFE0EA', '#FF9FC0', '#D85A8C')
PETAL = ('#FFF4F8', '#FFC2D6', '#F27CA6')
MINT = ('#D6FBEA', '#78D8BA', '#2E8C7C')
MILK = ('#FFFFFF', '#FFF8EE', '#E0CDB8')
ICING = ('#FFFFFF', '#FFF4F8', '#E2C2D2')
GOLD = ('#FFF2B0', '#F4C04A', '#B07820')
BERRY = ('#FF9AB4', '#E8386A', '#96143E')
COCOA = ('#A8705A', '#6A3A2C', '#34181A')
BISCUIT = ('#FFE2AC', '#EBB468', '#B0742E')
DOUGH = ('#FFF9E8', '#FBE8C4', '#DCBC8C')
SILVER = ('#FFFFFF', '#D6DDEA', '#8390AC')


def petals(x, y, r, k=0.7, turn=0, count=5, notch=0.16):
    """The outline of a blossom, as it lies."""
    points = []
    for i in range(count * 10):
        t = 2 * math.pi * i / (count * 10)
        lobe = abs(math.cos(count * t / 2))
        s = r * (0.64 + 0.36 * lobe**0.7 - notch * max(0, lobe - 0.94) / 0.06)
        u, v = math.cos(t + math.radians(turn)) * s, math.sin(t + math.radians(turn)) * s
        points.append((x + u, y + v * k))
    return blob(points)


def blossom(a, x, y, r, c=PETAL, k=0.8, turn=-90):
    """A cherry blossom."""
    a.flat(petals(x + 1.5, y + r * 0.16, r, k, turn), SHADE, 0.3, r * 0.1)
    a.clay(petals(x, y, r, k, turn), c, soft=r * 0.26, shade=0.6, light=0.7)
    for i in range(5):
        t = math.radians(turn + 36 + i * 72)
        u, v = x + math.cos(t) * r * 0.36, y + math.sin(t) * r * 0.36 * k
        a.line(f'M{n(x)} {n(y)}L{n(u)} {n(v)}', '#E0407A', r * 0.06, 0.8)
        a.flat(el(u, v, r * 0.08), '#FFD24A')
    return a.flat(el(x, y, r * 0.12, r * 0.1), '#E0407A')


def heart(x, y, s, k=0.7):
    return f'M{n(x)} {n(y + s * k)}C{n(x - s * 1.5)} {n(y + s * 0.1 * k)} {n(x - s * 0.95)} {n(y - s * 0.95 * k)} {n(x)} {n(y - s * 0.3 * k)}C{n(x + s * 0.95)} {n(y - s * 0.95 * k)} {n(x + s * 1.5)} {n(y + s * 0.1 * k)} {n(x)} {n(y + s * k)}Z'


def surface(a, x, y, rx, ry, c, ring=True):
    """A drink seen from above in its cup."""
    a.clay(el(x, y, rx, ry), c, soft=ry * 0.34, shade=0.7, light=0.55, rim=0.05)
    if ring:
        a.line(el(x, y, rx * 0.93, ry * 0.9), ramp(c)[0], ry * 0.12, 0.6, 0.6)
    return a


def latte(a, x, y, s, c=MILK, k=0.42):
    """A leaf of foam with a heart at its end."""
    for i, q in enumerate((1, 0.8, 0.6)):
        a.line(
            f'M{n(x - s * q)} {n(y - s * (0.1 + i * 0.36) * k)}Q{n(x)} {n(y + s * (0.9 - i * 0.36) * k)} {n(x + s * q)} {n(y - s * (0.1 + i * 0.36) * k)}',
            c[0],
            s * 0.2,
            0.96,
        )
    a.line(f'M{n(x)} {n(y + s * 0.6 * k)}V{n(y - s * 1.1 * k)}', c[0], s * 0.12, 0.95)
    return a.clay(heart(x, y - s * 0.86 * k, s * 0.4, k * 1.5), c, soft=s * 0.08)


def swap(a, art, *layers):
    for layer in layers:
        embed(a, art, *layer)


def lamp_glow(d):
    return drawn(lambda a: a.flat(d, a.rad([(0, '#FFE08A', 0.85), (1, '#F07A2E', 0.3)], 0.5, 0.75, 0.75)))


def small_oven(a, paint, panel, r=30, top=None):
    """One place; the food lies at (0, 0) behind its door."""
    a.drop(2, 110, 96, 12, 0.38, 6)
    for x in (-74, 52):
        a.vol(rr(x, 94, 22, 18, 6), 'iron', edge=4)
    a.vol(rr(-98, -96, 196, 196, r + 12), paint, edge=13, flat=0.5, highlight=[(-74, -66, 11, 6, -36, 0.75)])
    if top:
        top(a)
    a.vol(rr(-84, -54, 168, 114, r), 'trim', edge=6)
    a.hole(rr(-74, -45, 148, 96, r - 6), ('#8A7080', '#54404E', '#2A1C28'), edge=9)
    a.line('M-66 38H66', '#D8C8D8', 3.4, 0.7)
    a.vol(rr(-78, 66, 156, 26, 11), panel, edge=4)
    for x in (-48, 48):
        a.vol(el(x, 79, 9), 'trim', edge=3)
        a.line(f'M{x} 73V79', '#FFFFFF', 2.6)
    a.flat(rr(-24, 72, 48, 14, 5), '#3A2E48')
    a.flat(rr(-20, 75, 40, 8, 3), '#8AF0C0', 0.9)
    return a


def small_door(r=24):
    a = Food()
    door = rr(-74, -45, 148, 96, r)
    glass(a, door, 8, 0.1)
    a.vol(rr(-52, 34, 104, 11, 5), 'trim', edge=3)
    a.shine('M-54 -20L-24 -34M-56 2L0 -32', 7, 0.4)
    return a


def closed(art, d=rr(-76, -48, 152, 104, 24), c=SILVER, at=(0, 0)):
    """The same machine, not bought yet."""
    a = Food(760, 900)
    embed(a, art)
    a.cast(d, 2, 5, 4, 0.4)
    a.vol(d, c, edge=11, flat=0.6, highlight=[(at[0] - 40, at[1] - 26, 20, 6, -14, 0.7)])
    lock(a, at[0], at[1], 0.84)
    return a


def plate(a, w, c=PORCELAIN, edge='trim', y=10, k=0.36):
    """A dessert plate; the food stands at (0, 0)."""
    r = w / 2
    a.drop(3, y + r * k * 0.5, r * 0.96, r * k * 0.8, 0.34, 6)
    a.vol(el(0, y + 5, r, r * k), edge, edge=6)
    a.vol(el(0, y, r * 0.97, r * k * 0.96), c, edge=6, flat=0.6)
    return a.hole(el(0, y + 1, r * 0.7, r * k * 0.64), c, edge=4, opacity=0.28)


def iced(a, d, icing, w=15, h=8, details=None):
    """A biscuit under icing of the same outline, which leaves its edge free."""
    a.group('translate(3 13)')
    a.line(d, SHADE, w, 0.34, 4)
    a.end()
    for q, c in ((h, '#A8642E'), (h * 0.6, '#C07A3A'), (h * 0.25, '#D8934C')):
        a.group(f'translate(0 {n(q)})')
        a.flat(d, c)
        a.line(d, c, w)
        a.end()
    a.flat(d, '#F4C07A')
    a.line(d, '#F4C07A', w)
    a.group('translate(-1 -1)')
    a.line(d, '#FFE0A8', w * 0.62, 0.9, 1.4)
    a.end()
    return a.clay(d, icing, soft=7, light=0.75, after=details)


def star(r, k=0.9, y=0):
    """The outline of one with soft points, as it lies."""
    return poly(
        [
            (
                math.cos(math.radians(i * 36 - 90)) * r * (1 if i % 2 == 0 else 0.52),
                y + math.sin(math.radians(i * 36 - 90)) * r * (1 if i % 2 == 0 else 0.52) * k,
            )
            for i in range(10)
        ],
        r * 0.16,
    )


def placed(draw, x, y, turn=0, k=1):
    return drawn(lambda a: (a.group(f'translate({x} {y}) rotate({turn}) scale({k})'), draw(a), a.end()))


def smoke():
    return drawn(
        lambda a: [
            a.flat(el(x, y, r, r * 0.86), c, 0.8, r * 0.16)
            for x, y, r, c in ((0, 0, 20, '#D8CCE4'), (-13, 5, 14, '#E8DEF0'), (14, 4, 15, '#E2D6EC'), (-4, -8, 14, '#FFFFFF'))
        ]
    )
