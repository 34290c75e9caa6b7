"""What the kitchens of Mexico have in common: clay ware, tortillas, chillies, avocados."""

import math

from clay.outlines import blob, el
from food.cookshop import RED, filled, piece
from food.shapes import disc, leaf, scatter
from food.ware import bowl

WRAP = ('#FFF8DC', '#F8DFA4', '#CEA05C')
GUACAMOLE = ('#DDF58A', '#9ACD42', '#52902E')
AVOCADO = ('#FAFFC0', '#D4EC7A', '#8CBA44')
NUT = ('#E49A54', '#A85A26', '#622C16')
STONE = ('#A8A2B8', '#6E6684', '#3E3654')
TERRACOTTA = ('#FFAE7E', '#DC7040', '#963C26')
COBALT = ('#7FA8FF', '#2F5FD0', '#203488')
FIESTA = ('#FF4F96', '#FFC21E', '#2FC4B0', '#9A5CE8', '#FF7A2E')


def toasted(a, x, y, rx, ry, count):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, 3)):
        a.flat(el(u, v, 4 + i % 3 * 2, 3 + i % 2), '#B8742E', 0.5, 1.4)


def flat_wrap(a, x=0, y=0, r=128):
    disc(a, x, y + 4, r, 5, WRAP, k=0.5, wob=0.015, inside=lambda: toasted(a, x, y, r * 0.9, r * 0.42, 22))
    return a


def jalapeno(a, x, y, r=21):
    a.cast(el(x, y, r, r * 0.86), 1, 4, 3, 0.35)
    a.clay(el(x, y, r, r * 0.86), ('#6FD04E', '#238A34', '#14542A'), soft=4)
    a.flat(el(x, y, r * 0.64, r * 0.54), '#D8F29A')
    for turn in (30, 150, 270):
        t = math.radians(turn)
        a.flat(el(x + math.cos(t) * r * 0.32, y + math.sin(t) * r * 0.27, r * 0.18), '#4E9A38')
    return a


def half_avocado(a, x, y, turn, stone=True):
    a.group(f'translate({x} {y}) rotate({turn})')
    pear = lambda k: blob([(u * k, v * k) for u, v in ((0, -40), (16, -26), (29, 10), (16, 33), (-16, 33), (-29, 10), (-16, -26))])
    piece(a, pear(1), ('#5C9A44', '#2C5E2E', '#183624'), 4)
    a.clay(pear(0.85), AVOCADO, soft=6, rim=0)
    a.ball(0, 9, 13, NUT) if stone else a.flat(el(0, 9, 12), '#B4D25C', 0.9, 1)
    a.end()
    return a


def tomato(a, x, y, r=30):
    a.cast(el(x, y, r), 1, 4, 3, 0.35)
    a.clay(el(x, y, r, r * 0.9), RED, soft=r * 0.34).gloss(x - r * 0.42, y - r * 0.3, r * 0.24, r * 0.13, -40)
    for turn in range(0, 360, 72):
        leaf(a, x + 2, y - r * 0.56, r * 0.55, 6, turn, vein=False, shadow=False)
    return a


def cazuela(width, fill, colour=TERRACOTTA):
    a = filled(bowl, width, fill, c=colour, h=0.42)
    for i in range(-3, 4):
        a.flat(el(i * width * 0.105, -width * (0.13 + i * i * 0.011), 5), '#FFF3D8' if i % 2 else '#FFD23C')
    return a


def many(draw, spots):
    return lambda a, x, y, rx, ry: [draw(a, x + u * rx, y + v * ry) for u, v in spots]


HEAP = ((-0.3, -0.75), (0.32, -0.7), (-0.62, -0.05), (0.62, 0), (0, 0.2))
