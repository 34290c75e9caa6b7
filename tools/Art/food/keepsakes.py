"""What a cook keeps at the end of the table: a snow globe of the city, spoons in a crock, the recipe book, flowers, cloths. All stand on (0, 0)."""

import math

from clay.numbers import tenths as n
from clay.outlines import el, poly, rr, tub
from clay.ramps import SHADE
from food.cookshop import GREENS, drawn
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


def table_end(*things):
    """Several of them side by side, from the back to the front: table_end('globe -80 paris', 'book 62')."""
    kept = {'globe': globe, 'crock': crock, 'book': book, 'flowers': flowers, 'cloths': cloths}
    return drawn(lambda a: [kept[name](a, int(x), *more) for name, x, *more in map(str.split, things)], 640, 420)
