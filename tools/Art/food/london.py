"""What London's four kitchens share. Ware and pans are drawn about the point where their food lies."""

from clay.food import Food, ramp
from clay.numbers import tenths as n
from clay.outlines import el, poly, rr
from food.shapes import leaf, specks
from food.ware import embed, jar, liquid
from kitchen.parts import glass

BRASS = ('#FFF0A8', '#F0B93C', '#A8701C')
NAVY = ('#5F7FC8', '#2F4A96', '#1B2860')
ENAMEL = ('#FFFFFF', '#FFF7E8', '#DCC8AE')
STEEL = ('#FFFFFF', '#CDD6E4', '#7D89A3')
MAHOGANY = ('#B8704A', '#84432C', '#4E2220')


def drawn(draw, *how, **more):
    a = Food(620, 900)
    draw(a, *how, **more)
    return a


def raised(art, by):
    a = Food()
    embed(a, art, 0, -by)
    return a


def piece(a, outline, colour, soft=8, **how):
    a.cast(outline, 2, 5, 3, 0.32)
    return a.clay(outline, colour, soft=soft, **how)


def part(a, outline, colour, edge=6, **how):
    a.cast(outline, 1, 5, 4, 0.36)
    return a.vol(outline, colour, edge=edge, **how)


def checks(a, colour, size=20, opacity=0.85):
    a.flat(
        ''.join(
            f'M{i * size} {n(j * size * 0.6)}h{size}v{n(size * 0.6)}h{-size}Z' for i in range(-7, 7) for j in range(-7, 7) if (i + j) % 2
        ),
        colour,
        opacity,
    )


def supply(ware, width, fill, **how):
    a = Food(520, 460)
    ware(a, width, fill, **how)
    return a


def heap(art, size, spots=((-0.42, -0.3), (0.42, -0.24), (0, 0.55)), down=8):
    return lambda a, x, y, rx, ry: [embed(a, art, x + u * rx, y + v * ry + down, size, u * 16) for u, v in spots]


def spoon(a, x, y):
    a.pipe(f'M{x + 12} {y + 2}L{x + 44} {y - 52}', STEEL, 9)
    a.ball(x + 46, y - 55, 8, STEEL)


def jam_jar(colour, fruit, width=170):
    a = Food()
    r, tall = width * 0.36, width * 0.62
    jar(a, width, lambda a, x, y, rx, h: a.clay(rr(-rx, y, 2 * rx, h + 30, 8), colour, soft=16))
    liquid(a, 0, -tall - 2, r * 0.95, r * 0.29, colour)
    part(a, el(0, -tall * 0.34, r * 0.66, tall * 0.28), 'paper', 4)
    fruit(a, 0, -tall * 0.34)
    spoon(a, 0, -tall)
    return a


def drink(name, outline, filling, before=None, behind=None, fizz=(0, -56, 22, 36)):
    """A glass, what fills it, and its near side."""
    vessel, inside, front = Food(), Food(), Food()
    vessel.drop(2, -1, 36, 8, 0.34, 4)
    if behind:
        behind(vessel)
    vessel.flat(outline, '#DDF3FB', 0.8)
    inside.clay(filling, 'fill', soft=9, rim=0.05, inside=lambda: fizz and specks(inside, *fizz, 11, '#FFFFFF', 2.1, opacity=0.75))
    glass(front, outline, 5, 0.05)
    if before:
        before(front)
    return {name: vessel, name + '-filling': inside, name + '-front': front}


def drip_tray(a, half, top):
    a.vol(rr(-half, top + 20, 2 * half, -top - 20, 16), 'paint', edge=9)
    a.vol(rr(-half + 6, top, 2 * half - 12, 36, 14), 'trim', edge=7)
    for x in range(-half + 30, half - 20, 20):
        a.flat(rr(x - 3, top + 9, 6, 17, 3), '#4A3F69', 0.45)


def rose(a, x, y, r, colour='rose'):
    leaf(a, x, y, r * 2, r * 0.8, 160, shadow=False)
    leaf(a, x, y, r * 2, r * 0.8, 20, shadow=False)
    a.ball(x, y, r, colour)
    a.line(
        f'M{n(x)} {n(y)}q{n(r * 0.4)} {n(-r * 0.3)} {n(r * 0.1)} {n(-r * 0.5)}q{n(-r * 0.8)} 0 {n(-r * 0.6)} {n(r * 0.7)}q{n(r * 0.5)} {n(r * 0.7)} {n(r * 1.1)} 0',
        ramp(colour)[2],
        max(1, r * 0.16),
        0.8,
    )


def crown(a, x, y, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    part(a, poly([(-24, 14), (-30, -14), (-13, -2), (0, -20), (13, -2), (30, -14), (24, 14)], 4), BRASS, 4)
    for u, v in ((-30, -16), (0, -23), (30, -16)):
        a.ball(u, v, 5, BRASS)
    a.end()
