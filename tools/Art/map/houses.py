"""Houses and shops: nine forms, twenty-four colourings."""

import os

from clay.map import SHADE, blob, oval, poly, rect
from map.base import MAP, House
from map.drawings import SLOTS, recoloured

# roof = tomato, wall = cream, accent = sea
ROOF, WALL, ACC = 'tomato', 'cream', 'sea'


def cottage():
    s = House(230, 230)
    s.shadow(122, 214, 100, 12)
    s.clay(rect(158, 34, 28, 70, 6), 'brick', 6)
    s.clay(rect(153, 28, 38, 14, 6), 'stone', 4)
    s.clay(poly([(36, 100), (115, 40), (194, 100), (194, 212, 9), (36, 212, 9)], 10), WALL, 11)
    s.flat(poly([(36, 92), (115, 34), (194, 92), (194, 122), (115, 64), (36, 122)], 10), SHADE, 0.2, 5)
    s.door(56, 142, 38, 70, ACC)
    s.window(126, 140, 44, 36)
    s.flowerbox(120, 184, 56)
    s.window(102, 78, 26, 28, arch=True, sill=False)
    roof = poly([(115, 14, 16), (218, 96, 13), (203, 121, 11), (115, 55, 14), (27, 121, 11), (12, 96, 13)], 12)
    s.clay(roof, ROOF, 9)
    return s


def gable():
    """tall northern town house with a stepped gable"""
    s = House(180, 300)
    s.shadow(98, 284, 78, 11)
    s.clay(
        poly(
            [
                (22, 96),
                (38, 96),
                (38, 70),
                (56, 70),
                (56, 44),
                (74, 44),
                (74, 22),
                (106, 22),
                (106, 44),
                (124, 44),
                (124, 70),
                (142, 70),
                (142, 96),
                (158, 96),
                (158, 282),
                (22, 282),
            ],
            6,
        ),
        ROOF,
        9,
    )
    for x, y, w in [(18, 90, 26), (34, 64, 26), (52, 38, 26), (70, 14, 40), (102, 38, 26), (120, 64, 26), (136, 90, 26)]:
        s.clay(rect(x, y, w, 11, 5), 'white', 4)
    s.window(76, 62, 28, 34, arch=True)
    for y in (124, 180):
        for x in (42, 78, 114):
            s.window(x, y, 24, 34, bars=True)
    s.door(44, 234, 32, 48, ACC)
    s.window(98, 232, 42, 30)
    s.flowerbox(92, 268, 54, 'honey')
    return s


def stucco():
    """low southern house: stucco, tiled roof, arches and a balcony"""
    s = House(260, 230)
    s.shadow(138, 214, 116, 12)
    s.clay(rect(150, 30, 76, 100, 8), WALL, 9)
    s.clay(poly([(138, 34), (152, 8), (224, 8), (238, 34), (234, 44), (142, 44)], 8), ROOF, 7, inside=lambda: s.tiles(134, 240, 16, 44))
    s.window(174, 58, 28, 24, arch=True, sill=False, bars=False)
    s.clay(rect(26, 92, 204, 120, 10), WALL, 11)
    s.flat(rect(26, 110, 204, 24, 8), SHADE, 0.2, 6)
    s.clay(
        poly([(10, 112), (30, 84), (226, 84), (246, 112), (242, 126), (14, 126)], 10), ROOF, 9, inside=lambda: s.tiles(6, 250, 92, 126, 18)
    )
    for x in (46, 92):
        s.window(x, 140, 30, 44, arch=True)
    s.door(150, 140, 46, 72, ACC)
    s.flowerbox(38, 194, 92)
    return s


def mansard():
    """city house with a slate attic and dormers"""
    s = House(210, 300)
    s.shadow(112, 284, 92, 12)
    s.clay(rect(52, 16, 20, 40, 5), 'brick', 5)
    s.clay(rect(140, 16, 20, 40, 5), 'brick', 5)
    s.clay(rect(24, 96, 162, 188, 7), WALL, 10)
    s.flat(rect(24, 102, 162, 20, 6), SHADE, 0.22, 5)
    s.clay(poly([(42, 40, 16), (168, 40, 16), (190, 104, 8), (20, 104, 8)], 10), ROOF, 9)
    for x in (52, 92, 132):
        s.clay(rect(x - 6, 56, 38, 44, (19, 19, 4, 4)), 'white', 5)
        g = rect(x + 2, 64, 22, 32, (11, 11, 3, 3))
        s.clay(g, 'glass', 3, highlight=0)
        s.lamp(g)
    s.clay(rect(14, 98, 182, 13, 6), 'white', 5)
    for y in (130, 184):
        for x in (44, 91, 138):
            s.window(x, y, 26, 36, sill=False)
            s.line(blob([(x - 5, y + 40), (x + 13, y + 42), (x + 31, y + 40)], closed=False), '#46304F', 3.5, 0.6)
    s.clay(rect(18, 232, 174, 9, 4), 'white', 4)
    s.door(88, 246, 34, 38, ACC, step=False)
    s.window(40, 248, 32, 24, sill=False)
    s.window(138, 248, 32, 24, sill=False)
    return s


def tower():
    """slim apartment tower"""
    s = House(170, 350)
    s.shadow(94, 334, 74, 11)
    s.clay(rect(60, 20, 46, 40, 8), ACC, 6)
    s.line(blob([(83, 22), (83, 6)], closed=False), '#7D89A3', 4)
    s.clay(oval(83, 6, 5), 'tomato' if ROOF != 'tomato' else 'rose', 2)
    s.clay(rect(24, 44, 122, 290, 16), WALL, 11)
    s.clay(rect(18, 38, 134, 18, 8), ROOF, 5)
    for j in range(6):
        y = 72 + j * 38
        s.clay(rect(36, y, 98, 24, 8), 'glass', 4, highlight=0.2)
        for i in range(3):
            s.lamp(rect(40 + i * 31, y + 3, 27, 18, 5)) if (i + j * 2) % 5 != 1 else None
        for i in (1, 2):
            s.flat(rect(36 + i * 32.6 - 2, y, 4, 24, 1), WALL)
        s.flat(rect(30, y + 27, 110, 4, 2), '#3A1D4D', 0.12)
    s.clay(rect(24, 300, 122, 34, (4, 4, 8, 8)), ROOF, 6)
    s.door(70, 302, 30, 32, 'glass', arch=False, step=False)
    return s


def pagoda():
    """eastern house with swept roofs"""
    s = House(240, 250)
    s.shadow(128, 234, 102, 12)

    def roof(cx, y, w, h):
        s.flat(rect(cx - w * 0.42, y + h * 0.7, w * 0.84, 22, 6), SHADE, 0.22, 5)
        s.clay(
            blob(
                [
                    (cx - w * 0.30, y),
                    (cx, y - 3),
                    (cx + w * 0.30, y),
                    (cx + w * 0.37, y + h * 0.45),
                    (cx + w * 0.53, y + h * 0.62),
                    (cx + w * 0.50, y + h * 0.95),
                    (cx + w * 0.25, y + h * 0.98),
                    (cx, y + h * 1.0),
                    (cx - w * 0.25, y + h * 0.98),
                    (cx - w * 0.50, y + h * 0.95),
                    (cx - w * 0.53, y + h * 0.62),
                    (cx - w * 0.37, y + h * 0.45),
                ],
                0.85,
            ),
            ROOF,
            8,
        )
        for i in range(-3, 4):
            s.line(blob([(cx + i * w * 0.075, y + 6), (cx + i * w * 0.115, y + h * 0.84)], closed=False), '#7A1F33', 3, 0.18)
        s.clay(rect(cx - w * 0.31, y - 9, w * 0.62, 13, 6), 'dark', 4)

    s.clay(rect(70, 66, 100, 56, 5), WALL, 8)
    s.window(84, 84, 26, 22, 'wood', sill=False)
    s.window(130, 84, 26, 22, 'wood', sill=False)
    roof(120, 22, 158, 54)
    s.clay(rect(34, 138, 172, 96, 6), WALL, 10)
    for x in (38, 84, 146, 192):
        s.clay(rect(x - 2, 140, 11, 92, 3), 'bark', 3)
    s.window(54, 166, 26, 36, 'wood', sill=False)
    s.window(160, 166, 26, 36, 'wood', sill=False)
    s.door(100, 168, 40, 64, ACC, arch=False, frame='wood')
    roof(120, 104, 224, 56)
    for x in (22, 218):
        s.clay(oval(x, 176, 9, 11), 'honey', 4)
        s.lamp(oval(x, 176, 9, 11), 14)
    return s


def shop():
    """small shop with an awning and a full window; a dish picture fits on its round sign"""
    s = House(230, 250)
    s.shadow(122, 234, 102, 12)
    s.clay(rect(28, 76, 174, 158, 12), WALL, 11)
    s.clay(rect(18, 62, 194, 24, 11), ROOF, 7)
    s.clay(oval(115, 44, 40), ACC, 8)
    s.clay(oval(115, 44, 32), 'white', 5, highlight=0.2, lowlight=0.3)
    s.window(44, 154, 84, 54, 'white', 9)
    for x, c in [(60, 'rose'), (84, 'honey'), (108, 'leaf')]:
        s.clay(oval(x, 198, 11, 10), c, 4)
    s.door(148, 154, 38, 80, ACC, arch=False)
    s.awning(20, 104, 190, 34, ROOF, n=7)
    return s


def kiosk():
    """round corner café with a dome roof"""
    s = House(220, 250)
    s.shadow(118, 234, 96, 12)
    s.clay(rect(36, 110, 148, 124, 14), WALL, 12)
    s.window(50, 150, 38, 50, arch=True)
    s.window(132, 150, 38, 50, arch=True)
    s.door(92, 152, 36, 80, ACC)
    s.awning(24, 104, 172, 26, 'white', ROOF, n=8, sag=8)
    s.clay(blob([(30, 104), (44, 66), (78, 38), (110, 30), (142, 38), (176, 66), (190, 104), (110, 112)], 0.9), ROOF, 11)
    for x in (70, 110, 150):
        s.line(
            blob([(110 + (x - 110) * 0.35, 38), (110 + (x - 110) * 0.85, 66), (x + (x - 110) * 0.08, 100)], closed=False),
            '#7A1F33',
            3.5,
            0.2,
        )
    s.clay(rect(103, 12, 14, 24, 6), 'gold', 4)
    s.clay(oval(110, 12, 9), 'gold', 4)
    return s


def hut():
    """beach hut with a thatched roof"""
    s = House(220, 220)
    s.shadow(118, 204, 92, 12)
    for x in (48, 162):
        s.clay(rect(x, 170, 12, 34, 4), 'bark', 4)
    s.clay(rect(40, 104, 140, 78, 8), WALL, 9)
    for x in range(56, 176, 17):
        s.line(blob([(x, 110), (x, 178)], closed=False), '#7C4526', 2.5, 0.2)
    s.window(56, 126, 34, 30, 'wood', sill=False)
    s.door(118, 122, 38, 62, ACC, frame='wood', step=False)
    s.clay(rect(28, 178, 164, 12, 5), 'wood', 4)
    s.flat(rect(38, 104, 144, 20, 6), SHADE, 0.22, 5)
    edge = [
        (206, 106),
        (196, 120),
        (186, 108),
        (174, 122),
        (160, 110),
        (146, 124),
        (130, 112),
        (112, 125),
        (94, 112),
        (78, 124),
        (62, 110),
        (48, 122),
        (36, 108),
        (26, 120),
        (14, 106),
    ]
    pts = [(110, 12), (128, 20), (152, 54), (184, 88)] + edge + [(36, 88), (68, 54), (92, 20)]
    s.clay(blob(pts, 0.8), ROOF, 10)
    for a, b in [((104, 30), (60, 104)), ((110, 28), (96, 108)), ((114, 30), (130, 106)), ((120, 34), (166, 104))]:
        s.line(blob([a, b], closed=False), '#7A1F33', 3, 0.18)
    return s


FORMS = dict(cottage=cottage, gable=gable, stucco=stucco, mansard=mansard, tower=tower, pagoda=pagoda, shop=shop, kiosk=kiosk, hut=hut)
# name: form, roof, wall, accent
HOUSES = {
    'house-cottage-1': ('cottage', 'tomato', 'cream', 'sea'),
    'house-cottage-2': ('cottage', 'sea', 'white', 'honey'),
    'house-cottage-3': ('cottage', 'plum', 'pink', 'mint'),
    'house-gable-1': ('gable', 'tomato', 'cream', 'sea'),
    'house-gable-2': ('gable', 'honey', 'cream', 'leaf'),
    'house-gable-3': ('gable', 'sea', 'cream', 'tomato'),
    'house-stucco-1': ('stucco', 'tomato', 'cream', 'sea'),
    'house-stucco-2': ('stucco', 'brick', 'peach', 'leaf'),
    'house-stucco-3': ('stucco', 'tomato', 'sky', 'rose'),
    'house-mansard-1': ('mansard', 'lav', 'cream', 'sea'),
    'house-mansard-2': ('mansard', 'copper', 'cream', 'tomato'),
    'house-mansard-3': ('mansard', 'plum', 'pink', 'honey'),
    'house-tower-1': ('tower', 'sea', 'white', 'honey'),
    'house-tower-2': ('tower', 'rose', 'lav', 'sea'),
    'house-tower-3': ('tower', 'honey', 'mint', 'tomato'),
    'house-pagoda-1': ('pagoda', 'tomato', 'cream', 'sea'),
    'house-pagoda-2': ('pagoda', 'copper', 'cream', 'tomato'),
    'shop-awning-1': ('shop', 'tomato', 'cream', 'sea'),
    'shop-awning-2': ('shop', 'leaf', 'cream', 'honey'),
    'shop-awning-3': ('shop', 'rose', 'white', 'plum'),
    'shop-corner-1': ('kiosk', 'sea', 'cream', 'tomato'),
    'shop-corner-2': ('kiosk', 'rose', 'white', 'leaf'),
    'house-hut-1': ('hut', 'honey', 'wood', 'leaf'),
    'house-hut-2': ('hut', 'sand', 'peach', 'sea'),
}
if __name__ == '__main__':
    for form, draw in FORMS.items():
        house = draw()
        house.save(f'{MAP}form-{form}.svg')
        house.save_lights(f'{MAP}lights-{form}.svg')
    for name, (form, *ramps) in HOUSES.items():
        recoloured(f'form-{form}', dict(zip(SLOTS, ramps)), MAP, name)
    for form in FORMS:
        os.remove(f'{MAP}form-{form}.svg')
