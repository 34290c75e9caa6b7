"""What a cook keeps at the end of the table: a snow globe of the city, the recipe book, flowers, a toy, a radio. All stand on (0, 0)."""

import math

from clay.numbers import tenths as n
from clay.outlines import el, poly, rr, tub
from clay.ramps import SHADE
from food.cookshop import CEDAR, CHINA, GREENS, WALNUT, drawn
from food.shapes import leaf, scatter
from food.ware import sights, within
from kitchen.parts import glass

SNOW = ('#FFFFFF', '#EEF4FF', '#B8C6E6')
PAGE = ('#FFFFFF', '#FFF6E2', '#DCC6A4')
POT = ('#F6B48C', '#D27A50', '#8A412C')
BLOOM = {
    'rose': ('#FFC2D6', '#F0608E', '#B42C60'),
    'honey': ('#FFF0A0', '#FFC02E', '#D87A10'),
    'white': ('#FFFFFF', '#F4F0FC', '#BDB0DA'),
    'lilac': ('#E8D2FF', '#A878E0', '#643AA0'),
    'tomato': ('#FFB09A', '#F0503C', '#A62230'),
    'sea': ('#D0F2FF', '#5CB8EA', '#2468A4'),
}


def globe(a, x, landmark, r=56, wide=78):
    """The city in a glass ball, as every harbour shop sells it."""
    y = -28 - r * 0.9
    ball = el(x, y, r)
    a.drop(x + 3, -2, r * 0.96, 10, 0.38, 5)
    a.flat(ball, '#BFE6FA')
    a.flat(el(x - r * 0.1, y - r * 0.2, r * 0.8), '#E8F8FF', 0.8, 9)

    def scene():
        sights(a, (f'landmark/{landmark}', x, y + r * 0.66, wide))
        a.clay(
            f'M{n(x - r)} {n(y + r * 0.6)}Q{n(x - r * 0.3)} {n(y + r * 0.38)} {n(x + r * 0.2)} {n(y + r * 0.6)}T{n(x + r)} {n(y + r * 0.5)}V{n(y + r + 4)}H{n(x - r)}Z',
            SNOW,
            soft=7,
        )
        for u, v in scatter(x, y - r * 0.1, r * 0.8, r * 0.7, 20, 5):
            a.flat(el(u, v, 2.1), '#FFFFFF', 0.95)

    within(a, ball, scene)
    glass(a, ball, 7, 0.04)
    a.shine(f'M{n(x - r * 0.76)} {n(y - r * 0.1)}Q{n(x - r * 0.66)} {n(y - r * 0.62)} {n(x - r * 0.2)} {n(y - r * 0.78)}', 6, 0.9, 1)
    a.vol(poly([(x - r * 0.74, -34), (x + r * 0.74, -34), (x + r * 0.96, 0), (x - r * 0.96, 0)], 9), 'paint', edge=6)
    a.vol(rr(x - r * 0.8, -38, r * 1.6, 13, 6), 'trim', edge=3)
    a.vol(rr(x - 17, -19, 34, 13, 5), 'honey', edge=2)


def crock(a, x):
    """Wooden spoons, a slice and a whisk in an enamel pot."""
    a.drop(x + 3, -2, 46, 9, 0.38, 5)
    a.hole(el(x, -60, 42, 13), 'iron', edge=6)
    for dx, top, turn in ((-16, -120, -13), (20, -112, 15)):
        a.group(f'rotate({turn} {n(x + dx)} -40)')
        a.pipe(f'M{n(x + dx)} -30V{top + 22}', 'wood', 8)
        if dx < 0:
            a.vol(el(x + dx, top + 10, 13, 18), 'wood', edge=4)
            a.hole(el(x + dx, top + 11, 8, 12), 'wood', edge=4, opacity=0.3)
        else:
            a.vol(rr(x + dx - 12, top - 6, 24, 34, 8), 'wood', edge=4)
            [a.line(f'M{n(x + dx + u)} {top + 4}v14', '#7C4526', 3, 0.7) for u in (-5, 1, 7)]
        a.end()
    for q in (-1, -0.4, 0.4, 1):
        a.pipe(f'M{n(x + 2)} -64C{n(x + 2 + q * 22)} -84 {n(x + 2 + q * 17)} -124 {n(x + 2)} -124', 'steel', 3.4)
    a.pipe(f'M{n(x + 2)} -40V-66', 'steel', 9)
    a.vol(
        tub(x, -60, 42, 37, 58, 13, 14),
        'paint',
        edge=9,
        flat=0.6,
        inner=lambda a: (
            a.line(f'M{n(x - 50)} -34Q{n(x)} -16 {n(x + 50)} -34', '#FFFFFF', 8, 0.9),
            a.line(f'M{n(x - 50)} -22Q{n(x)} -4 {n(x + 50)} -22', '#FFFFFF', 3, 0.8),
        ),
        highlight=[(x - 28, -36, 4, 14, 4, 0.6)],
    )
    a.line(f'M{n(x - 42)} -60A42 13 0 0 0 {n(x + 42)} -60', '#FFFFFF', 5, 0.85, 0.6)


def book(a, x, w=168):
    """The recipe book lies open."""
    h = w / 2
    a.drop(x + 3, -2, h * 0.98, 11, 0.36, 5)
    a.vol(poly([(x - h * 0.92, -58), (x + h * 0.92, -58), (x + h, 0), (x - h, 0)], 8), 'paint', edge=5)
    for s in (-1, 1):
        page = (
            f'M{n(x)} -58Q{n(x + s * h * 0.4)} -76 {n(x + s * h * 0.84)} -62L{n(x + s * h * 0.93)} -9Q{n(x + s * h * 0.46)} -24 {n(x)} -6Z'
        )
        a.cast(page, 0, 2, 2, 0.25)
        a.clay(page, PAGE, soft=7)
    for i in range(5):
        a.line(
            f'M{n(x + h * 0.16)} {-52 + i * 9}Q{n(x + h * 0.4)} {-61 + i * 9} {n(x + h * (0.74 if i % 2 else 0.6))} {-55 + i * 9}',
            '#9C84B4',
            2.8,
            0.65,
        )
    a.flat(el(x - h * 0.45, -39, h * 0.27, 15), '#F2D8B4', 0.8)
    a.ball(x - h * 0.45, -41, 14, 'tomato', 11)
    a.ball(x - h * 0.34, -36, 9, 'leaf', 7)
    a.ball(x - h * 0.56, -35, 8, 'honey', 6)
    a.vol(f'M{n(x - 3)} -60L{n(x + 8)} -61L{n(x + 12)} 9L{n(x + 4)} 2L{n(x - 4)} 10Z', 'tomato', edge=2)


def flowers(a, x, colour='rose', tall=120):
    """A pot of them."""
    a.drop(x + 3, -2, 40, 9, 0.38, 5)
    c = BLOOM[colour]
    spots = [(-34, 0.66), (32, 0.68), (-14, 0.9), (18, 0.94), (0, 0.64)]
    for i, (u, k) in enumerate(((-44, 0.5), (42, 0.52), (-24, 0.74), (30, 0.78), (2, 0.82))):
        leaf(a, x + u * 0.2, -54, 46 * (0.7 + k * 0.4), 20, math.degrees(math.atan2(-tall * k + 40, u * 1.3)), GREENS)
    for u, k in spots:
        px, py = x + u, -tall * k - 4
        a.flat(el(px + 1, py + 4, 15), SHADE, 0.28, 3)
        for t in range(0, 360, 60):
            a.ball(px + 10 * math.cos(math.radians(t + u)), py + 9 * math.sin(math.radians(t + u)), 8.4, c)
        a.ball(px, py, 6, 'honey' if colour != 'honey' else 'tomato')
    a.vol(poly([(x - 32, -48), (x + 32, -48), (x + 24, 0), (x - 24, 0)], 9), POT, edge=8)
    a.vol(rr(x - 38, -60, 76, 20, 8), POT, edge=5)
    a.line(f'M{n(x - 26)} -22H{n(x + 26)}', '#FFFFFF', 5, 0.6)


def cloths(a, x, w=140):
    """Two folded towels and the bell of the house."""
    a.drop(x + 3, -2, w * 0.5, 10, 0.36, 5)
    for i, c in enumerate(('paper', 'paint')):
        q = rr(x - w / 2 + i * 5, -26 - i * 24, w - i * 10, 27, 12)
        a.cast(q, 0, 2, 2, 0.25)
        a.vol(
            q,
            c,
            edge=6,
            flat=0.6,
            inner=lambda a: [
                a.line(f'M{n(x + u)} -60V4', '#FFFFFF' if i else '#F1526B', 6, 0.55) for u in range(-int(w / 2) + 14, int(w / 2), 26)
            ],
        )
    a.drop(x + 2, -50, 28, 5, 0.3, 3)
    a.vol(
        f'M{n(x - 28)} -54Q{n(x - 27)} -88 {n(x)} -89Q{n(x + 27)} -88 {n(x + 28)} -54Z',
        'honey',
        edge=7,
        highlight=[(x - 13, -74, 4, 9, 24, 0.8)],
    )
    a.vol(rr(x - 33, -59, 66, 11, 5), 'trim', edge=3)
    a.ball(x, -92, 6, 'trim')


def cat(a, x):
    """It beckons the guests in."""
    a.drop(x + 3, -2, 42, 10, 0.38, 5)
    paw = f'M{n(x + 26)} -50Q{n(x + 50)} -70 {n(x + 44)} -102'
    for s in (-1, 1):
        a.vol(poly([(x + s * 34, -96), (x + s * 30, -132), (x + s * 6, -112)], 7), CHINA, edge=5)
        a.flat(poly([(x + s * 28, -102), (x + s * 27, -121), (x + s * 13, -110)], 5), '#FF9DB5')
    a.vol(f'M{n(x - 36)} -8Q{n(x - 42)} -62 {n(x)} -66Q{n(x + 42)} -62 {n(x + 36)} -8Q{n(x)} 6 {n(x - 36)} -8Z', CHINA, edge=9)
    a.pipe(paw, CHINA, 22)
    a.clay(el(x, -88, 42, 34), CHINA, soft=10)
    for s in (-1, 1):
        a.line(f'M{n(x + s * 24)} -90q{s * -7} -9 {s * -14} 0', '#40344F', 4)
        a.flat(el(x + s * 27, -78, 8, 5), '#FFB3C7', 0.9)
    a.flat(el(x, -81, 5, 3.6), '#F0526E')
    a.line(f'M{n(x - 7)} -74q3.5 5 7 0q3.5 5 7 0', '#40344F', 3)
    a.line(f'M{n(x - 30)} -58Q{n(x)} -46 {n(x + 30)} -58', '#E5402E', 8)
    a.ball(x, -48, 9, 'honey')


def elephant(a, x):
    """Carved and painted, with a cloth on its back."""
    skin = ('#B8C4F0', '#8494D0', '#4C589C')
    a.drop(x + 3, -2, 60, 10, 0.38, 5)
    a.pipe(f'M{n(x + 50)} -62q14 12 8 30', skin, 7)
    for dx in (-26, 0, 20, 42):
        a.vol(rr(x + dx - 11, -42, 22, 42, 9), skin, edge=6)
        a.flat(rr(x + dx - 8, -7, 16, 5, 2.5), '#FFFFFF', 0.8)
    a.vol(el(x + 12, -60, 46, 34), skin, edge=12)
    a.pipe(f'M{n(x - 46)} -74Q{n(x - 72)} -60 {n(x - 62)} -26Q{n(x - 58)} -14 {n(x - 72)} -16', skin, 17)
    a.vol(el(x - 32, -82, 30, 28), skin, edge=9)
    a.vol(f'M{n(x - 12)} -88h46q8 26 2 44q-26 9 -52 0q-6 -20 4 -44Z', 'tomato', edge=6)
    a.line(f'M{n(x - 14)} -50q24 9 50 0', '#FFD978', 5)
    [a.ball(x + u, -68, 5, 'honey') for u in (-2, 11, 24)]
    a.cast(el(x - 18, -78, 18, 24), 2, 3, 2, 0.3)
    a.vol(el(x - 18, -80, 18, 24), skin, edge=7)
    a.flat(el(x - 18, -77, 10, 15), '#FFB3C7', 0.7)
    a.ball(x - 46, -86, 4, 'iron')
    a.pipe(f'M{n(x - 50)} -64q-4 12 -14 12', 'milk', 6)


def dolls(a, x):
    """The big one and the one that was in it."""
    for dx, k, c in ((-26, 1, 'tomato'), (36, 0.66, 'sea')):
        y = lambda v: n(-v * k)
        u = lambda v: n(x + dx + v * k)
        a.drop(x + dx + 3, -2, 36 * k, 8, 0.38, 4)
        a.vol(
            f'M{u(-30)} {y(2)}Q{u(-50)} {y(46)} {u(-27)} {y(78)}Q{u(-30)} {y(126)} {u(0)} {y(127)}Q{u(30)} {y(126)} {u(27)} {y(78)}Q{u(50)} {y(46)} {u(30)} {y(2)}Q{u(0)} {y(-6)} {u(-30)} {y(2)}Z',
            c,
            edge=10 * k,
            highlight=[(x + dx - 22 * k, -50 * k, 4 * k, 14 * k, 10, 0.6)],
        )
        a.flat(el(x + dx, -94 * k, 20 * k), '#FFE0C4')
        a.flat(
            f'M{u(-20)} {y(97)}Q{u(-14)} {y(116)} {u(0)} {y(112)}Q{u(14)} {y(116)} {u(20)} {y(97)}Q{u(8)} {y(106)} {u(0)} {y(104)}Q{u(-8)} {y(106)} {u(-20)} {y(97)}Z',
            '#7A4428',
        )
        for s in (-1, 1):
            a.flat(el(x + dx + s * 7 * k, -94 * k, 2.8 * k), '#40344F')
            a.flat(el(x + dx + s * 12 * k, -87 * k, 4 * k, 3 * k), '#FF9DB5')
        a.line(f'M{u(-4)} {y(84)}q{n(4 * k)} {n(4 * k)} {n(8 * k)} 0', '#D83A4C', 2.6 * k)
        a.flat(el(x + dx, -40 * k, 25 * k, 28 * k), '#FFF3D0')
        for t in range(0, 360, 60):
            a.ball(x + dx + 11 * k * math.cos(math.radians(t)), -42 * k + 11 * k * math.sin(math.radians(t)), 7 * k, 'rose')
        a.ball(x + dx, -42 * k, 7 * k, 'honey')


def radio(a, x):
    """Music for the cook."""
    a.drop(x + 3, -2, 62, 10, 0.38, 5)
    a.pipe(f'M{n(x + 40)} -74L{n(x + 58)} -128', 'steel', 4)
    a.ball(x + 58, -130, 5, 'steel')
    a.pipe(f'M{n(x - 36)} -74Q{n(x - 34)} -96 {n(x - 14)} -96H{n(x + 14)}Q{n(x + 34)} -96 {n(x + 36)} -74', 'trim', 7)
    a.vol(rr(x - 62, -80, 124, 78, 20), 'paint', edge=10)
    a.vol(rr(x - 52, -70, 104, 58, 13), 'cream', edge=4)
    a.ball(x - 22, -41, 24, 'iron')
    for r in (17, 10):
        a.line(el(x - 22, -41, r), '#C3CCDB', 3, 0.8)
    a.vol(rr(x + 9, -62, 36, 18, 5), 'glow', edge=3)
    a.line(f'M{n(x + 30)} -60v14', '#D83A4C', 3)
    [a.ball(x + u, -28, 8, 'trim') for u in (17, 38)]


def teapot(a, x):
    """Of painted china, on its saucer."""
    a.drop(x + 3, -2, 62, 10, 0.38, 5)
    a.vol(el(x, -6, 56, 9), CHINA, edge=4)
    a.pipe(f'M{n(x + 34)} -68Q{n(x + 78)} -72 {n(x + 62)} -38Q{n(x + 54)} -22 {n(x + 34)} -26', 'paint', 10)
    a.vol(
        f'M{n(x - 32)} -26Q{n(x - 58)} -32 {n(x - 62)} -74L{n(x - 74)} -80L{n(x - 48)} -86Q{n(x - 44)} -62 {n(x - 28)} -58Z',
        'paint',
        edge=6,
    )
    a.vol(el(x, -44, 45, 38), CHINA, edge=12, highlight=[(x - 22, -58, 6, 12, 30, 0.8)])
    a.vol(f'M{n(x - 26)} -76Q{n(x)} -100 {n(x + 26)} -76Q{n(x)} -68 {n(x - 26)} -76Z', 'paint', edge=5)
    a.ball(x, -97, 8, 'honey')
    for u, v, r, c in ((-12, -38, 9, 'rose'), (10, -46, 11, 'rose'), (20, -28, 7, 'honey')):
        a.ball(x + u, v, r, c)
        a.ball(x + u, v, r * 0.4, 'cream')
    for u, v, d in ((-2, -28, 60), (26, -44, -20)):
        leaf(a, x + u, v, 16, 8, d, GREENS, shadow=False)


def cactus(a, x):
    """It blooms."""
    green = ('#A8E890', '#4CB060', '#1F6E4C')
    a.drop(x + 3, -2, 40, 9, 0.38, 5)
    for s, y, top in ((-1, -76, -104), (1, -66, -90)):
        a.pipe(f'M{n(x + s * 12)} {y}H{n(x + s * 36)}V{top}', green, 19)
    a.vol(rr(x - 22, -130, 44, 96, 22), green, edge=9)
    [a.line(f'M{n(x + u)} -116V-60', '#E4FFC8', 3, 0.7) for u in (-9, 0, 9)]
    for t in range(0, 360, 72):
        a.ball(x + 9 * math.cos(math.radians(t - 90)), -130 + 7 * math.sin(math.radians(t - 90)), 7, 'rose')
    a.ball(x, -130, 5, 'honey')
    a.vol(poly([(x - 34, -48), (x + 34, -48), (x + 26, 0), (x - 26, 0)], 9), 'paint', edge=8)
    a.vol(rr(x - 40, -58, 80, 18, 8), 'paint', edge=5)
    a.line(f'M{n(x - 27)} -22l9 -8l9 8l9 -8l9 8l9 -8l9 8', '#FFF3D0', 5)


def maracas(a, x):
    """Two of them lean together."""
    a.drop(x + 3, -2, 58, 10, 0.38, 5)
    for s, c, other in ((1, 'sea', '#FFE084'), (-1, 'tomato', '#B8F0DC')):
        a.group(f'rotate({s * 24} {n(x - s * 18)} 0)')
        u = x - s * 18
        a.pipe(f'M{n(u)} -6V-66', 'wood', 12)
        a.vol(el(u, -94, 30, 36), c, edge=10, highlight=[(u - 12, -108, 5, 10, 20, 0.8)])
        a.line(f'M{n(u - 27)} -88l9 -9l9 9l9 -9l9 9l9 -9l9 9', other, 6)
        a.line(f'M{n(u - 20)} -71Q{n(u)} -64 {n(u + 20)} -71', other, 5)
        a.end()


def mills(a, x):
    """Pepper and salt."""
    for dx, k, c in ((-24, 1, WALNUT), (28, 0.78, CEDAR)):
        u = lambda v: n(x + dx + v * k)
        y = lambda v: n(-v * k)
        a.drop(x + dx + 3, -2, 30 * k, 8, 0.38, 4)
        a.vol(
            f'M{u(-25)} 0Q{u(-27)} {y(22)} {u(-14)} {y(40)}Q{u(-12)} {y(60)} {u(-22)} {y(78)}H{u(22)}Q{u(12)} {y(60)} {u(14)} {y(40)}Q{u(27)} {y(22)} {u(25)} 0Z',
            c,
            edge=8 * k,
            highlight=[(x + dx - 12 * k, -26 * k, 3 * k, 12 * k, 12, 0.6)],
        )
        a.vol(rr(x + dx - 23 * k, -86 * k, 46 * k, 10 * k, 5 * k), 'trim', edge=3)
        a.vol(f'M{u(-22)} {y(86)}Q{u(-26)} {y(118)} {u(0)} {y(119)}Q{u(26)} {y(118)} {u(22)} {y(86)}Z', c, edge=7 * k)
        a.ball(x + dx, -123 * k, 8 * k, 'trim')


def lantern(a, x):
    """A storm lantern, lit."""
    a.drop(x + 3, -2, 42, 9, 0.38, 5)
    a.flat(el(x, -60, 62), '#FFD978', 0.3, 14)
    a.pipe(f'M{n(x - 34)} -30Q{n(x - 50)} -136 {n(x)} -138Q{n(x + 50)} -136 {n(x + 34)} -30', 'trim', 5)
    ball = el(x, -60, 29, 34)
    a.flat(ball, '#FFF0C0')
    a.flat(f'M{n(x - 11)} -40Q{n(x - 15)} -60 {n(x)} -84Q{n(x + 15)} -60 {n(x + 11)} -40Z', '#FF9A34')
    a.flat(f'M{n(x - 5)} -40Q{n(x - 7)} -52 {n(x)} -66Q{n(x + 7)} -52 {n(x + 5)} -40Z', '#FFFBE0')
    glass(a, ball, 6, 0.05)
    a.vol(tub(x, -30, 35, 39, 28, 8, 8), 'paint', edge=7)
    a.vol(f'M{n(x - 26)} -88Q{n(x - 18)} -112 {n(x)} -113Q{n(x + 18)} -112 {n(x + 26)} -88Z', 'paint', edge=6)
    a.vol(rr(x - 29, -93, 58, 10, 5), 'trim', edge=3)


def ship(a, x):
    """Somebody built it on long evenings."""
    a.drop(x + 3, -2, 58, 9, 0.38, 5)
    a.pipe(f'M{n(x)} -40V-136', 'wood', 6)
    a.vol(f'M{n(x + 6)} -132Q{n(x + 58)} -92 {n(x + 50)} -52H{n(x + 6)}Z', CHINA, edge=7)
    a.vol(f'M{n(x - 6)} -120Q{n(x - 42)} -86 {n(x - 44)} -52H{n(x - 6)}Z', 'paint', edge=7)
    a.line(f'M{n(x + 12)} -76Q{n(x + 34)} -70 {n(x + 51)} -76', '#E5402E', 6, 0.9)
    a.vol(poly([(x, -142), (x + 26, -134), (x, -126)], 3), 'honey', edge=2)
    for s in (-1, 1):
        a.vol(rr(x + s * 26 - 5, -18, 10, 18, 3), CEDAR, edge=3)
    a.vol(f'M{n(x - 62)} -46H{n(x + 64)}Q{n(x + 54)} -14 {n(x + 34)} -13H{n(x - 34)}Q{n(x - 52)} -16 {n(x - 62)} -46Z', WALNUT, edge=8)
    a.line(f'M{n(x - 54)} -38H{n(x + 56)}', '#FFF3D0', 5)
    a.vol(rr(x - 46, -7, 92, 9, 4), CEDAR, edge=3)


def horse(a, x):
    """Carved and painted, a toy from long ago."""
    red = ('#FF9078', '#E0402E', '#96202A')
    a.drop(x + 3, -2, 54, 9, 0.38, 5)
    for dx in (-28, -12, 18, 34):
        a.vol(poly([(x + dx - 9, -50), (x + dx + 11, -50), (x + dx + 8, 0), (x + dx - 8, 0)], 4), red, edge=5)
    a.vol(
        f'M{n(x - 66)} -94Q{n(x - 60)} -116 {n(x - 34)} -124L{n(x - 28)} -136L{n(x - 20)} -122Q{n(x - 4)} -104 {n(x - 4)} -78Q{n(x + 26)} -82 {n(x + 44)} -72Q{n(x + 52)} -54 {n(x + 43)} -36H{n(x - 37)}Q{n(x - 42)} -60 {n(x - 36)} -84L{n(x - 54)} -80Q{n(x - 66)} -82 {n(x - 66)} -94Z',
        red,
        edge=10,
    )
    a.pipe(f'M{n(x + 44)} -68q18 8 13 34', 'honey', 9)
    a.line(f'M{n(x - 20)} -121Q{n(x)} -104 {n(x)} -80', '#FFD23E', 9)
    a.ball(x - 42, -107, 4, 'iron')
    a.line(f'M{n(x - 56)} -84L{n(x - 50)} -112M{n(x - 36)} -72Q{n(x - 20)} -64 {n(x - 4)} -74', '#FFFFFF', 5)
    a.vol(f'M{n(x - 4)} -80H{n(x + 28)}Q{n(x + 32)} -62 {n(x + 26)} -52H{n(x - 2)}Q{n(x - 8)} -64 {n(x - 4)} -80Z', 'sea', edge=5)
    [a.ball(x + u, -66, 5, c) for u, c in ((4, 'honey'), (17, 'cream'))]


def clock(a, x):
    """It rings when the oven wants to be looked after."""
    a.drop(x + 3, -2, 46, 9, 0.38, 5)
    for s in (-1, 1):
        a.pipe(f'M{n(x + s * 28)} -20L{n(x + s * 38)} -3', 'trim', 9)
        a.vol(f'M{n(x + s * 12)} -106Q{n(x + s * 22)} -132 {n(x + s * 42)} -116Q{n(x + s * 52)} -104 {n(x + s * 44)} -88Z', 'honey', edge=6)
    a.pipe(f'M{n(x)} -100V-118', 'trim', 6)
    a.ball(x, -121, 7, 'trim')
    a.vol(el(x, -56, 48), 'paint', edge=9)
    a.vol(el(x, -56, 36), CHINA, edge=4)
    for t in range(0, 360, 30):
        a.flat(el(x + 29 * math.cos(math.radians(t)), -56 + 29 * math.sin(math.radians(t)), 3.4 if t % 90 == 0 else 2), '#5A4A80')
    a.line(f'M{n(x - 12)} -68L{n(x)} -56L{n(x + 8)} -77', '#40344F', 5.4)
    a.ball(x, -56, 5, 'tomato')


def drum(a, x):
    """With its sticks."""
    a.drop(x + 3, -2, 56, 10, 0.38, 5)
    a.vol(tub(x, -78, 52, 48, 74, 15, 14), 'paint', edge=10)
    zigzag = [(-46, -62), (-31, -14), (-15, -56), (0, -8), (15, -56), (31, -14), (46, -62)]
    a.line('M' + 'L'.join(f'{n(x + u)} {v}' for u, v in zigzag), '#FFFFFF', 5, 0.95)
    a.vol(tub(x, -84, 55, 54, 13, 16, 10), 'honey', edge=4)
    a.vol(el(x, -84, 51, 14), CHINA, edge=4)
    for s in (-1, 1):
        a.pipe(f'M{n(x - s * 34)} -84L{n(x + s * 30)} -116', 'wood', 7)
        a.ball(x + s * 32, -117, 9, 'cream')


def fan(a, x):
    """Of painted paper, open on its stand."""
    a.drop(x + 3, -2, 50, 9, 0.38, 5)
    ray = lambda t, r: f'{n(x + r * math.cos(math.radians(t)))} {n(-18 + r * math.sin(math.radians(t)))}'
    sheet = f'M{ray(-168, 34)}L{ray(-168, 86)}A86 86 0 0 1 {ray(-12, 86)}L{ray(-12, 34)}A34 34 0 0 0 {ray(-168, 34)}Z'
    for t in range(-168, -11, 13):
        a.line(f'M{n(x)} -18L{ray(t, 50)}', WALNUT[1], 5)

    def scene():
        [a.line(f'M{ray(t, 34)}L{ray(t, 88)}', '#A8325E', 2.4, 0.3) for t in range(-168, -11, 13)]
        a.line(f'M{ray(-168, 79)}A79 79 0 0 1 {ray(-12, 79)}', '#FFD978', 6)

    a.vol(sheet, 'rose', edge=7)
    within(a, sheet, scene)
    for t, r in ((-132, 58), (-98, 64), (-58, 54)):
        u, v = x + r * math.cos(math.radians(t)), -18 + r * math.sin(math.radians(t))
        [a.ball(u + 7 * math.cos(math.radians(q)), v + 7 * math.sin(math.radians(q)), 5.6, CHINA) for q in range(0, 360, 72)]
        a.ball(u, v, 4, 'honey')
    a.vol(rr(x - 40, -14, 80, 14, 6), WALNUT, edge=4)
    a.ball(x, -18, 7, 'honey')


def brass(a, x):
    """An oil lamp of many festivals."""
    gold = ('#FFE690', '#EBAA2C', '#9C5E14')
    a.drop(x + 3, -2, 44, 9, 0.38, 5)
    a.vol(f'M{n(x - 38)} 0Q{n(x - 34)} -16 {n(x - 8)} -18V-56H{n(x + 8)}V-18Q{n(x + 34)} -16 {n(x + 38)} 0Z', gold, edge=6)
    a.ball(x, -36, 13, gold, 9)
    a.flat(el(x, -104, 36), '#FFD978', 0.4, 10)
    a.vol(f'M{n(x - 54)} -80Q{n(x)} -66 {n(x + 54)} -80Q{n(x + 38)} -46 {n(x)} -46Q{n(x - 38)} -46 {n(x - 54)} -80Z', gold, edge=7)
    a.vol(el(x, -78, 48, 9), 'oil', edge=2)
    for u, k in ((-28, 0.7), (0, 1), (28, 0.7)):
        a.flat(
            f'M{n(x + u - 10 * k)} -78Q{n(x + u - 13 * k)} {n(-78 - 22 * k)} {n(x + u)} {n(-78 - 52 * k)}Q{n(x + u + 13 * k)} {n(-78 - 22 * k)} {n(x + u + 10 * k)} -78Z',
            '#FF8A2E',
        )
        a.flat(el(x + u, -78 - 12 * k, 5 * k, 11 * k), '#FFF3B0')


def truck(a, x):
    """A toy with a load of logs."""
    a.drop(x + 3, -2, 74, 10, 0.38, 5)
    for u, v in ((14, -62), (40, -62), (27, -82)):
        a.vol(rr(x + u - 52, v - 12, 62, 24, 11), 'wood', edge=5)
        a.vol(el(x + u + 10, v, 11, 12), CEDAR, edge=3)
        a.line(el(x + u + 10, v, 5), '#AE7840', 2.6)
    a.vol(rr(x - 74, -84, 48, 64, 13), 'paint', edge=8)
    a.vol(rr(x - 66, -74, 27, 23, 7), 'glass', edge=4)
    a.vol(rr(x - 78, -50, 22, 30, 9), 'paint', edge=5)
    a.ball(x - 76, -36, 6, 'honey')
    a.vol(rr(x - 76, -28, 146, 13, 6), 'trim', edge=4)
    for u in (-48, 16, 48):
        a.ball(x + u, -15, 16, 'iron')
        a.ball(x + u, -15, 7, 'honey')


def can(a, x):
    """For the herbs at the window."""
    a.drop(x + 3, -2, 52, 9, 0.38, 5)
    a.pipe(f'M{n(x + 24)} -82Q{n(x + 72)} -86 {n(x + 56)} -38Q{n(x + 50)} -20 {n(x + 28)} -22', 'trim', 8)
    a.pipe(f'M{n(x - 26)} -24L{n(x - 62)} -84', 'paint', 13)
    a.vol(poly([(x - 84, -84), (x - 50, -100), (x - 46, -84), (x - 70, -72)], 6), 'trim', edge=4)
    a.hole(el(x, -78, 34, 10), 'iron', edge=5)
    a.vol(tub(x, -78, 36, 40, 76, 11, 12), 'paint', edge=9, highlight=[(x - 24, -44, 4, 16, 2, 0.6)])
    a.line(f'M{n(x - 36)} -78A36 11 0 0 0 {n(x + 36)} -78', '#FFFFFF', 5, 0.8)
    for t in range(0, 360, 60):
        a.ball(x + 4 + 11 * math.cos(math.radians(t)), -36 + 11 * math.sin(math.radians(t)), 7, CHINA)
    a.ball(x + 4, -36, 7, 'honey')


KEPT = {
    thing.__name__: thing
    for thing in (
        globe,
        crock,
        book,
        flowers,
        cloths,
        cat,
        elephant,
        dolls,
        radio,
        teapot,
        cactus,
        maracas,
        mills,
        lantern,
        ship,
        horse,
        clock,
        drum,
        fan,
        brass,
        truck,
        can,
    )
}


def table_end(*things):
    """Several of them side by side, from the back to the front: table_end('globe -80 paris', 'book 62')."""
    return drawn(lambda a: [KEPT[name](a, int(x), *more) for name, x, *more in map(str.split, things)], 640, 420)
