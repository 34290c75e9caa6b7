"""What the kitchens of Mexico have in common: clay ware, tortillas, chillies, avocados."""
from food.cookshop import *

WRAP = ('#FFF8DC', '#F8DFA4', '#CEA05C')
GUACAMOLE = ('#DDF58A', '#9ACD42', '#52902E')
AVOCADO = ('#FAFFC0', '#D4EC7A', '#8CBA44')
NUT = ('#E49A54', '#A85A26', '#622C16')
STONE = ('#A8A2B8', '#6E6684', '#3E3654')
TERRACOTTA = ('#FFAE7E', '#DC7040', '#963C26')
COBALT = ('#7FA8FF', '#2F5FD0', '#203488')
FIESTA = ('#FF4F96', '#FFC21E', '#2FC4B0', '#9A5CE8', '#FF7A2E')


def toasted(a, x, y, rx, ry, count):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, 3)): a.flat(el(u, v, 4 + i % 3 * 2, 3 + i % 2), '#B8742E', .5, 1.4)


def flat_wrap(a, x=0, y=0, r=128):
    disc(a, x, y + 4, r, 5, WRAP, k=.5, wob=.015, inside=lambda: toasted(a, x, y, r * .9, r * .42, 22))
    return a


def jalapeno(a, x, y, r=21):
    a.cast(el(x, y, r, r * .86), 1, 4, 3, .35); a.clay(el(x, y, r, r * .86), ('#6FD04E', '#238A34', '#14542A'), soft=4); a.flat(el(x, y, r * .64, r * .54), '#D8F29A')
    for turn in (30, 150, 270): t = math.radians(turn); a.flat(el(x + math.cos(t) * r * .32, y + math.sin(t) * r * .27, r * .18), '#4E9A38')
    return a


def half_avocado(a, x, y, turn, stone=True):
    a.group(f'translate({x} {y}) rotate({turn})'); pear = lambda k: blob([(u * k, v * k) for u, v in ((0, -40), (16, -26), (29, 10), (16, 33), (-16, 33), (-29, 10), (-16, -26))])
    piece(a, pear(1), ('#5C9A44', '#2C5E2E', '#183624'), 4); a.clay(pear(.85), AVOCADO, soft=6, rim=0)
    a.ball(0, 9, 13, NUT) if stone else a.flat(el(0, 9, 12), '#B4D25C', .9, 1); a.end()
    return a


def tomato(a, x, y, r=30):
    a.cast(el(x, y, r), 1, 4, 3, .35); a.clay(el(x, y, r, r * .9), RED, soft=r * .34).gloss(x - r * .42, y - r * .3, r * .24, r * .13, -40)
    for turn in range(0, 360, 72): leaf(a, x + 2, y - r * .56, r * .55, 6, turn, vein=False, shadow=False)
    return a


def cazuela(width, fill, colour=TERRACOTTA):
    a = filled(bowl, width, fill, c=colour, h=.42)
    for i in range(-3, 4): a.flat(el(i * width * .105, -width * (.13 + i * i * .011), 5), '#FFF3D8' if i % 2 else '#FFD23C')
    return a


def many(draw, spots): return lambda a, x, y, rx, ry: [draw(a, x + u * rx, y + v * ry) for u, v in spots]


HEAP = ((-.3, -.75), (.32, -.7), (-.62, -.05), (.62, 0), (0, .2))
