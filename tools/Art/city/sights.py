"""Sights that several cities build, each in its own way."""

import math

from city.works import deep, form, sight, spread

POINTED = 'onion', 'thai', 'spire', 'battlement'


def windows_of(roof):
    return dict(kind='paper', frame='bark') if roof in ('swept', 'thatch') else dict(kind='pointed' if roof in POINTED else 'arch')


@form
def palace(roof, wall, colour, wings='flat'):
    s = sight(580, 440)
    y = s.plinth(550)
    s.box(0, y, 490, 150, wall)
    s.roof(wings, 0, y + 150, 480, 'white' if wings == 'flat' else colour, 44)
    for side in -1, 1:
        s.panes(side * 132, y + 22, 84, 2, 2, h=40, step=62, **windows_of(roof))
        s.roof(roof, side * 212, s.box(side * 212, y, 80, 190, wall), 76, colour, 62)
        s.panes(side * 212, y + 30, 60, 1, 2, 28, 48, 76, **windows_of(roof))
    top = s.roof(roof, 0, s.box(0, y, 176, 226, wall), 172, colour, 92)
    s.columns(0, y + 104, 164, 4, 104, 'tomato' if roof == 'swept' else 'white')
    s.railing(0, y + 98, 176, 'gold')
    s.gate(0, y, 60, 80, 'wood', roof in POINTED, 'white')
    if roof in ('gable', 'hip', 'mansard', 'snow'):
        s.flag(0, top - 4)
    s.shrubs(8, -256, -110, 110, 256, c='snow' if wings == 'snow' else 'tree')
    return s


@form
def belfry(roof, wall, colour, wings='hip'):
    """A hall with a clock tower."""
    s = sight(500, 560)
    y = s.plinth(470)
    s.roof(wings, 0, s.box(0, y, 410, 150, wall), 400, colour, 64)
    for side in -1, 1:
        s.panes(side * 130, y + 92, 136, 3, h=38, **windows_of(roof))
        s.arcade(side * 130, y, 136, 3, 64, roof in POINTED)
    s.box(0, y, 108, 300, wall)
    s.roof('flat', 0, y + 296, 108, 'white')
    s.roof(roof, 0, s.box(0, y + 304, 80, 66, wall), 80, colour, 124 if roof in ('spire', 'onion') else 70)
    s.arcade(0, y + 314, 70, 2, 44)
    s.dial(0, y + 240, 40)
    s.panes(0, y + 120, 80, 2, w=18, h=54, **windows_of(roof))
    s.gate(0, y, 54, 84, 'wood', roof in POINTED, 'white')
    s.shrubs(8, -216, 216)
    return s


@form
def church(roof, wall, colour):
    """Two towers and a rose window."""
    s = sight(460, 540)
    y = s.plinth(430, steps=2)
    s.roof('curved' if roof in ('dome', 'onion') else 'gable', 0, s.box(0, y, 170, 230, wall), 150, wall, 80)
    for side in -1, 1:
        x = side * 126
        s.roof(roof, x, s.box(x, y, 104, 340, wall), 98, wall if roof == 'battlement' else colour, 118 if roof != 'dome' else 60)
        s.arcade(x, y + 244, 88, 2, 76, roof in POINTED)
        s.pane(x, y + 140, 30, 62, **windows_of(roof))
        s.gate(x, y, 48, 84, 'wood', roof in POINTED, 'white')
    for height in 112, 222:
        s.box(0, y + height, 368, 12, 'white')
    s.ball(0, y + 172, 46, 'white')
    s.ball(0, y + 172, 37, 'violet')
    for i in range(8):
        s.flat(s.round(23 * math.cos(i * math.tau / 8), y + 172 + 23 * math.sin(i * math.tau / 8), 7), ('honey', 'glass')[i % 2])
    s.lamp(s.round(0, y + 172, 13), 24)
    s.gate(0, y, 70, 98, 'wood', roof in POINTED, 'white')
    return s


@form
def basilica(wall, colour, roof='dome'):
    """A great dome on a ring of columns."""
    s = sight(520, 520)
    y = s.plinth(490, steps=2)
    s.box(0, y + 130, 210, 150, wall)
    s.columns(0, y + 196, 204, 8, 76, thick=14)
    s.roof(roof, 0, y + 276, 230, colour, 140)
    s.roof('flat', 0, s.box(0, y, 410, 140, wall), 410, 'white')
    for side in -1, 1:
        s.roof(roof, side * 170, s.box(side * 170, y + 146, 64, 62, wall), 66, colour, 50)
        s.gate(side * 170, y + 156, 24, 38)
        s.panes(side * 160, y + 40, 84, 2, h=60, kind='arch')
    s.columns(0, y, 220, 6, 124)
    s.roof('gable', 0, y + 126, 230, 'white', 64)
    s.gate(0, y, 30, 76, 'wood')
    return s


@form
def castle(roof, wall, colour):
    s = sight(540, 520)
    y = s.plinth(510, 'granite')
    for x, w, h in (-70, 70, 330), (60, 120, 270):
        s.roof(roof, x, s.box(x, y, w, h, wall), w, colour, 120)
        s.panes(x, y + h - 130, w * 0.8, w // 50, 2, 18, 38, 64, 'arch')
    s.roof('battlement', 0, s.box(0, y, 380, 130, wall, inside=lambda: s.bands(0, y, 170, 380, 22, deep(wall))), 370, wall)
    for side in -1, 1:
        s.flag(side * 196, s.roof(roof, side * 196, s.box(side * 196, y, 84, 210, wall, 12), 88, colour, 100), 'honey', 36)
        s.panes(side * 196, y + 56, 60, 1, 2, 20, 40, 80, 'arch')
    s.gate(0, y, 84, 104, 'wood', frame='stone')
    s.shrubs(10, -116, 116)
    return s


@form
def temple(roof, wall, colour, tiers=2):
    s = sight(540, 250 + tiers * 110 + 50 * (roof == 'thai'))
    y, w = s.plinth(500, steps=2), 370
    for tier in range(tiers - 1, -1, -1):
        width, foot = w - tier * (250 // max(2, tiers)), y + tier * 112 + 30 * bool(tier)
        s.box(0, foot, width, 84 if tier else 120, wall)
        s.panes(
            0, foot + 26, width - 30, width // 70, w=34, h=40 if tier else 66, kind='paper', frame='tomato' if wall != 'tomato' else 'gold'
        )
        s.roof(
            'hip' if roof == 'thai' and tier < tiers - 1 else roof,
            0,
            foot + (84 if tier else 120),
            width,
            colour,
            84 if tier == tiers - 1 else 50,
        )
    for x in spread(6, 420):
        s.box(x, y, 17, 112, 'gold' if roof == 'thai' else 'tomato' if roof == 'swept' else 'bark')
    s.gate(0, y, 48, 86, 'gold')
    for x in -206, 206:
        s.lantern(x, y + 84, r=15)
    return s


@form
def archway(wall, top='flat', colour='white'):
    s = sight(440, 480)
    y = s.plinth(410)
    s.box(0, y, 310, 290, wall, inside=lambda: s.bands(0, y, 320, 310, 26, deep(wall)))
    s.gate(0, y, 124, 200, pointed=top in POINTED, frame='cream')
    s.flat(s.arched(8, y, 92, 172, top in POINTED), 'sky')
    for side in -1, 1:
        s.box(side * 112, y + 30, 50, 110, 'cream', 18)
        s.ball(side * 112, y + 186, 20, 'gold')
    s.box(0, y + 226, 332, 16, 'cream')
    for x in spread(8, 290):
        s.flat(s.round(x, y + 264, 9), 'gold')
        s.lamp(s.round(x, y + 264, 7))
    s.roof('flat', 0, y + 292, 326, 'cream')
    s.roof(top, 0, s.box(0, y + 300, 230, 34, wall), 220, colour, 70)
    s.shrubs(8, -184, 184)
    return s


@form
def gateway(colour, post='tomato'):
    """Three openings under swept roofs."""
    s = sight(520, 400)
    y = s.plinth(480)
    for x in -180, -76, 76, 180:
        s.box(x, y, 28, 240 if abs(x) < 100 else 170, post)
        s.box(x, y, 44, 36, 'granite')
    for x, height, w in (-136, 164, 130), (136, 164, 130), (0, 240, 200):
        s.box(x, y + height - 40, w + 10, 42, 'teal')
        s.box(x, y + height - 31, w * 0.5, 22, 'gold')
        s.roof('swept', x, y + height, w, colour, 62)
        s.lantern(x, y + height - 72, r=17)
    return s


@form
def bazaar(roof, colour):
    """Stalls before a hall."""
    s = sight(540, 380)
    y = s.plinth(510)
    s.box(0, y, 380, 180, 'cream')
    s.roof(roof, 0, y + 180, 380, colour, 92)
    s.bunting(-186, 186, y + 166)
    for x, c, ware in zip(spread(3, 470), ('tomato', 'teal', 'honey'), ('lime', 'tile', 'violet')):
        s.flat(s.square(x, y, 124, 100), 'dark')
        s.lamp(s.square(x, y + 66, 110, 20), 10)
        for i, px in enumerate(spread(5, 124, x)):
            s.ball(px, y + 46, 13, (ware, 'gold')[i % 2])
        s.box(x, y - 6, 136, 48, 'wood')
        s.shade(x, y + 92, 152, c, 36)
    return s


@form
def garden(roof, colour, bloom='pink'):
    """A pavilion by a pond."""
    s = sight(540, 400)
    s.ball(0, 52, 254, 'tree', 58)
    for x, y in (-190, 150), (196, 130), (130, 190):
        s.box(x, 70, 16, y - 60, 'bark')
        for dx, dy, r in (-26, 0, 38), (28, 4, 36), (0, 38, 40):
            s.ball(x + dx, y + dy, r, bloom)
    s.box(-30, 80, 200, 24, 'stone')
    s.columns(-30, 102, 176, 4, 106, 'tomato' if roof == 'swept' else 'white', 15)
    s.lantern(-30, 170, 'honey', 14)
    s.roof(roof, -30, 206, 176, colour, 92)
    s.pond(50, 36, 140, 28)
    for x in -30, 130:
        s.ball(x, 38, 18, 'leaf', 8)
        s.ball(x, 46, 9, 'pink')
    s.rod([(0, 14), (30, 52), (76, 62), (104, 56)], 'tomato' if roof == 'swept' else 'white', 16, curved=True)
    s.shrubs(20, -200, -160, c='rose')
    return s


@form
def stadium(colour):
    s = sight(580, 340)
    y = s.plinth(550)
    for x in -230, 230:
        s.box(x, y, 10, 250, 'steel')
        s.box(x, y + 236, 64, 40, 'white')
        s.lamp(s.square(x, y + 242, 52, 28), 16)
    s.box(0, y, 490, 140, 'white', 44)
    s.ball(0, y + 140, 250, colour, 78)
    s.ball(0, y + 138, 208, 'honey', 58)
    s.ball(0, y + 128, 156, 'leaf', 40)
    s.line(s.square(0, y + 106, 210, 44), '#FFFFFF', 3).line(s.round(0, y + 128, 26, 11), '#FFFFFF', 3)
    s.arcade(0, y, 440, 9, 52)
    return s


@form
def needle(colour, ground='tree'):
    """A television tower on its hill."""
    s = sight(400, 620, 370)
    s.twin(0, [(190, 0, 20), (110, 130, 70), (0, 160, 60)], ground)
    s.rod([(0, 470), (0, 586)], 'tomato', 8)
    s.taper(0, 130, 52, 26, 380, 'white')
    for y, w in (360, 100), (394, 128), (430, 96):
        s.box(0, y, w, 34, colour, 15)
        s.panes(0, y + 11, w - 20, w // 24, w=14, h=12, frame=None)
    s.box(0, 116, 140, 44, 'white', 14)
    s.panes(0, 128, 120, 4, h=18, frame=None)
    s.shrubs(10, -140, -80, 130, c='pink', r=30)
    s.shrubs(50, 60, -20, c='pine', r=28)
    return s


@form
def carousel(colour):
    s = sight(440, 420)
    y = s.plinth(400, 'wood')
    s.box(0, y, 80, 190, 'gold')
    for i, x in enumerate(spread(4, 350)):
        s.rod([(x, y), (x, y + 190)], 'gold', 7)
        horse(s, x, y + 26 + 22 * (i % 2), ('white', 'peach')[i % 2], 0.72)
    s.twin(
        0,
        [(196, y + 196), (70, y + 256, 60), (0, y + 330)],
        'white',
        inside=lambda: [s.flat(s.corners([(x - 22, y + 190), (x + 22, y + 190), (0, y + 336)], 1), colour) for x in spread(5, 440)],
    )
    s.shade(0, y + 176, 400, colour)
    for x in spread(11, 380):
        s.lamp(s.round(x, y + 200, 6))
    s.flag(0, y + 324, 'honey', 40)
    return s


def horse(s, x, y, c, k=1, stride=0):
    """Looking left."""

    def grown(points):
        return [(x + px * k, y + py * k) for px, py in points]

    for hip, way in (-26, 1), (-18, -1), (22, -1), (30, 1):
        s.rod(grown([(hip, 44), (hip + stride * way, 4)]), deep(c) if way < 0 else c, 9 * k)
    s.rod(grown([(36, 62), (52, 54), (52, 30)]), 'bark', 9 * k, curved=True)
    s.rod(grown([(-18, 66), (-26, 92), (-40, 104)]), 'bark', 13 * k, curved=True)
    s.shape(grown([(38, 36), (40, 70), (-20, 70), (-36, 104), (-68, 84), (-62, 72), (-44, 76), (-36, 36)]), c, 14 * k)
    s.flat(s.round(x - 46 * k, y + 89 * k, 3 * k), 'dark')
    s.box(x + 4 * k, y + 52 * k, 28 * k, 20 * k, 'tomato')


@form
def windmill(wall, sails='white'):
    s = sight(440, 520, 420)
    y = s.plinth(390, 'tree')
    s.roof('mansard', 0, s.box(0, y, 320, 90, wall), 310, 'slate', 40)
    s.roof('dome', 0, s.taper(0, y, 170, 104, 290, wall), 110, 'slate', 56)
    s.panes(0, y + 24, 440, 2, w=44, h=40)
    s.gate(0, y, 54, 80, 'wood', frame='gold')
    for dx, dy in (1, 1), (1, -1), (-1, 1), (-1, -1):
        s.shape(
            [
                (dx * 30, 330 + dy * 30),
                (dx * 136, 330 + dy * 136),
                (dx * 136 - dy * 36, 330 + dy * 136 + dx * 36),
                (dx * 30 - dy * 26, 330 + dy * 30 + dx * 26),
            ],
            sails,
            3,
        )
        s.rod([(0, 330), (dx * 140, 330 + dy * 140)], 'bark', 8)
        for k in 50, 80, 110, 136:
            s.lamp(s.round(dx * k, 330 + dy * k, 5))
    s.ball(0, 330, 17, 'gold')
    return s


@form
def falls(rock='granite', bloom='rose'):
    s = sight(520, 460)
    for x, w, h in (-130, 220, 300), (130, 220, 340), (0, 240, 390):
        s.taper(x, 30, w, w * 0.6, h, rock, 44)
        s.ball(x, h + 16, w * 0.33, 'tree', 26)
    s.pond(0, 36, 200, 34)
    for x, w, h in (0, 76, 356), (136, 34, 290):
        s.box(
            x,
            44,
            w,
            h,
            'sky',
            16,
            inside=lambda: [s.rod([(px, 70 + i * 31 % 60), (px, h - i * 47 % 70)], 'white', 5) for i, px in enumerate(spread(4, w, x))],
        )
        s.shrubs(30, x - w / 2, x + w / 2, x, c='white', r=w * 0.3 + 6)
    s.shrubs(10, -220, 220, r=34)
    s.shrubs(4, -180, 186, c=bloom)
    return s


@form
def tall_ship(hull):
    s = sight(540, 500)
    s.pond(0, 34, 244, 32)
    for x, h in (-120, 380), (0, 450), (120, 360):
        s.rod([(x, 90), (x, h)], 'bark', 9)
        for i in range(3):
            s.taper(x, 150 + i * (h - 170) / 3, 116 - i * 24, 96 - i * 24, (h - 190) / 3, 'cream', 14)
        s.flag(x, h - 24, h=40)
    s.rod([(180, 110), (258, 160)], 'bark', 8)
    s.shape([(-220, 150), (-150, 150), (-140, 116), (170, 116), (220, 136), (160, 34, 30), (-180, 34, 30)], hull)
    s.rod([(-196, 98), (186, 98)], 'gold', 7)
    s.panes(-10, 62, 300, 7, w=14, h=14, frame='gold')
    return s


@form
def steps(wall, tiers=4, top='flat'):
    """A pyramid of terraces."""
    s = sight(560, 190 + tiers * 56)
    for i in range(tiers):
        s.taper(0, i * 54, 520 - i * 400 / tiers, 480 - i * 400 / tiers, 58, wall, 9)
    y = tiers * 54
    s.taper(0, 0, 120, 64, y + 2, 'cream', inside=lambda: s.bands(0, 8, y, 120, 12, deep(wall), 3, 0.5))
    s.roof(top, 0, s.box(0, y, 130, 64, wall), 124, 'rust', 56)
    s.arcade(0, y + 2, 110, 3, 42)
    s.shrubs(0, -240, 240, r=28)
    return s
