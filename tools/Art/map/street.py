"""Street furniture, hills and lights."""

import math

from clay.map import Svg, blob, oval, raw, rect
from clay.numbers import tenths as f
from map.base import LIT, MAP, House
from map.plants import leafshape
from map.restaurants import parasol, planter


def lamp():
    s = House(60, 170)
    s.shadow(34, 158, 18, 5)
    s.clay(rect(27, 44, 7, 114, 3), 'dark', 3)
    s.clay(rect(19, 148, 23, 11, 4), 'dark', 3)
    s.clay(rect(17, 42, 27, 6, 3), 'dark', 2)
    g = oval(30.5, 27, 15, 16)
    s.clay(g, LIT, 5, highlight=0.6, lowlight=0.3)
    s.lamp(g, 20)
    s.clay(rect(21, 6, 19, 8, 4), 'dark', 3)
    return s


def bench():
    s = Svg(120, 70)
    s.shadow(64, 60, 50, 6)
    for x in (16, 92):
        s.clay(rect(x, 30, 9, 30, 3), 'dark', 3)
    for y in (12, 25):
        s.clay(rect(8, y, 104, 10, 5), 'wood', 4)
    s.clay(rect(4, 39, 112, 11, 5), 'wood', 4)
    return s


def hedge():
    s = Svg(190, 66)
    s.shadow(98, 56, 86, 6)
    s.clay(rect(8, 18, 174, 40, 18), 'tree', 9, highlight=0.5)
    for i, x in enumerate(range(24, 180, 24)):
        s.clay(oval(x, 30 + (i % 2) * 12, 6), ('rose', 'white', 'honey')[i % 3], 3)
    return s


def pot():
    s = Svg(60, 110)
    s.shadow(32, 100, 20, 5)
    planter(s, 12, 90, 36)
    return s


def table():
    s = Svg(140, 160)
    s.shadow(74, 146, 58, 7)
    parasol(s, 70, 128, 'tomato')
    return s


def cart(c, c2):
    """food cart; a dish picture fits over the counter"""
    s = House(190, 210)
    s.shadow(100, 194, 78, 9)
    for x in (30, 152):
        s.clay(rect(x, 62, 7, 92, 3), 'white', 3)
    s.clay(rect(18, 116, 154, 54, 12), c, 9)
    s.clay(rect(10, 106, 170, 17, 8), 'white', 5)
    for i, k in enumerate(['honey', 'rose', 'leaf', 'honey']):
        s.clay(oval(44 + i * 34, 100, 12, 9), k, 4)
    for x in (50, 140):
        s.clay(oval(x, 176, 20), 'dark', 5)
        s.clay(oval(x, 176, 9), 'steel', 3)
    s.awning(6, 30, 178, 30, c, n=7, sag=9)
    s.lamp(rect(40, 76, 110, 18, 8), 14)
    return s


def hill(name, c, top=None, k=1.0):
    s = Svg(620, 330)
    s.shadow(320, 300, 280, 18)

    def pats():
        for x, y, rx, ry in [(210, 110, 80, 26), (380, 150, 110, 30), (160, 210, 90, 28), (470, 230, 90, 26)]:
            s.flat(oval(x, y, rx, ry), s.ramp(c)[0], 0.35, 10)

    s.clay(
        blob([(40, 300), (70, 190), (170, 120), (250, 150), (330, 60), (440, 90), (520, 190), (590, 250), (600, 300), (320, 314)], 0.95),
        c,
        26,
        highlight=0.5,
        lowlight=0.4,
        inside=pats,
    )
    s.save(MAP + name)


def mountain(name, c, cap='white', foot='tree'):
    s = Svg(640, 470)
    s.shadow(330, 440, 290, 18)

    def inner():
        if cap:
            s.flat(
                blob(
                    [
                        (210, 190),
                        (236, 150),
                        (262, 184),
                        (300, 158),
                        (330, 200),
                        (372, 166),
                        (402, 206),
                        (440, 170),
                        (440, -20),
                        (210, -20),
                    ],
                    0.9,
                ),
                cap,
            )
        s.flat(blob([(-20, 520), (20, 380), (130, 350), (250, 386), (370, 350), (490, 390), (610, 360), (680, 520)], 1), foot)

    s.clay(
        blob(
            [(30, 440), (90, 320), (190, 250), (300, 36), (350, 40), (430, 190), (520, 300), (610, 430), (580, 448), (320, 454), (60, 448)],
            0.75,
        ),
        c,
        26,
        highlight=0.5,
        lowlight=0.5,
        inside=inner,
    )
    s.save(MAP + name)


def karst(name):
    """steep green limestone towers"""
    s = Svg(420, 400)
    s.shadow(220, 376, 180, 16)
    for x, w, t in [(60, 120, 150), (270, 110, 120), (150, 140, 40)]:

        def g():
            s.flat(
                blob(
                    [
                        (x - 20, t - 30),
                        (x + w + 20, t - 30),
                        (x + w + 10, t + 90),
                        (x + w * 0.7, t + 60),
                        (x + w * 0.5, t + 110),
                        (x + w * 0.25, t + 70),
                        (x - 10, t + 100),
                    ],
                    0.9,
                ),
                'tree',
            )

        s.clay(
            blob(
                [(x, 376), (x + 6, t + 90), (x + w * 0.3, t), (x + w * 0.7, t), (x + w - 6, t + 90), (x + w + 4, 376), (x + w / 2, 384)],
                0.8,
            ),
            'stone',
            16,
            inside=g,
        )
    for x, r in [(50, 28), (110, 22), (310, 26), (376, 26)]:
        s.clay(oval(x, 366, r, r * 0.8), 'tree', 9)
    s.save(MAP + name)


def islet(name):
    s = Svg(260, 230)
    s.flat(oval(132, 192, 120, 28), '#FFFFFF', 0.85, 2)
    s.clay(oval(130, 186, 106, 24), 'sand', 9)
    tx, ty = 146, 74
    s.clay(blob([(112, 180), (118, 130), (tx - 9, ty + 30), (tx, ty), (tx + 9, ty + 30), (136, 130), (134, 180)]), 'wood', 6)
    for a, ln, b in [(200, 64, 44), (340, 64, 44), (168, 78, 46), (12, 78, 46), (132, 70, 26), (48, 70, 26)]:
        s.clay(leafshape(tx, ty, a, ln, 18, b), 'tree', 7)
    s.clay(oval(182, 176, 20, 14), 'stone', 6)
    s.clay(oval(84, 178, 13, 10), 'tomato', 4)
    s.save(MAP + name)


def light_pool():
    s = Svg(400, 200)
    s.defs.append(
        '<radialGradient id="p"><stop offset="0" stop-color="#FFE9A8" stop-opacity=".8"/><stop offset=".45" stop-color="#FFC46B" stop-opacity=".36"/><stop offset="1" stop-color="#FF9A5C" stop-opacity="0"/></radialGradient>'
    )
    s.flat(oval(200, 100, 200, 100), 'url(#p)')
    s.save(MAP + 'light-pool.svg')


def firework(name, a, b):
    s = Svg(400, 400)
    s.defs.append(
        f'<radialGradient id="p"><stop offset="0" stop-color="{a}" stop-opacity=".55"/><stop offset="1" stop-color="{a}" stop-opacity="0"/></radialGradient>'
    )
    s.flat(oval(200, 200, 196), 'url(#p)')
    for i in range(18):
        t = i * math.tau / 18
        r0, r1 = (46, 150) if i % 2 else (30, 112)
        x = lambda r: 200 + math.cos(t) * r
        y = lambda r: 200 + math.sin(t) * r + r * r * 0.0006
        s.line(raw(f'M{f(x(r0))} {f(y(r0))}L{f(x(r1))} {f(y(r1))}', 0, 0, 1, 1), a if i % 2 else b, 6, 0.9)
        s.line(raw(f'M{f(x(r0 + 20))} {f(y(r0 + 20))}L{f(x(r1))} {f(y(r1))}', 0, 0, 1, 1), '#FFFFFF', 2.4, 0.9)
        s.flat(oval(x(r1 + 18), y(r1 + 18), 7), b if i % 2 else a)
        s.flat(oval(x(r1 + 17), y(r1 + 16), 3), '#FFFFFF')
    s.save(MAP + name)


if __name__ == '__main__':
    light_pool()
    firework('firework-1.svg', '#FF8FB8', '#FFD65C')
    firework('firework-2.svg', '#7FE3FF', '#C9A4FF')
    l = lamp()
    l.save(MAP + 'street-lamp.svg')
    l.save_lights(MAP + 'lights-street-lamp.svg')
    bench().save(MAP + 'street-bench.svg')
    hedge().save(MAP + 'street-hedge.svg')
    pot().save(MAP + 'street-planter.svg')
    table().save(MAP + 'street-table.svg')
    for i, (a, b) in enumerate([('tomato', 'white'), ('sea', 'white')]):
        c = cart(a, b)
        c.save(MAP + f'cart-{i + 1}.svg')
        c.save_lights(MAP + 'lights-cart.svg')
    hill('hill-green.svg', 'tree')
    hill('hill-dry.svg', ('#F6E2A0', '#DDBF74', '#A9834F'))
    mountain('mountain-snow.svg', ('#B9B4D8', '#8680B4', '#544C86'))
    mountain('mountain-rock.svg', 'brick', None, 'olive')
    karst('hill-karst.svg')
    islet('islet.svg')
