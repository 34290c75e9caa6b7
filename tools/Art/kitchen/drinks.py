import random

from clay.kitchen import RAMP, Art
from clay.numbers import tenths as n
from clay.outlines import el, poly, puff, rr
from kitchen.parts import dial, foot, glass, knob

D = {}


def juice(places):
    """Glass tanks on a painted base, one tap for each cup place (156 apart)."""
    W, H = 44 + 156 * places, 390
    a, f, s = Art(W, H), Art(W, H), Art(W, H)
    a.shadow(W / 2, H - 22, W * 0.46, 17, 0.34)
    foot(a, 52, H - 38, 40)
    foot(a, W - 52, H - 38, 40)
    a.vol(rr(24, 178, W - 48, 170, 24), ('#B5ABD0', '#6F6391', '#3B3060'), edge=12, flat=0.5, light=0.4)
    a.flat(rr(40, 210, W - 80, 110, 18), '#2B2145', 0.3, 6)
    a.vol(rr(14, 148, W - 28, 62, 26), 'paint', edge=12)
    d = rr(14, 306, W - 28, 46, 20)
    a.cast(d, 0, -4, 6, 0.35)
    a.vol(d, 'paint', edge=10)
    a.vol(rr(30, 296, W - 60, 24, 12), 'trim', edge=6, flat=0.6)
    for i in range(places):
        cx = 22 + 78 + 156 * i
        tank = rr(cx - 62, 34, 124, 128, 30)
        a.flat(tank, '#EAF9FF', 0.55)
        a.hole(rr(cx - 56, 122, 112, 36, 18), ('#9FB4CC', '#6F86A8', '#4E6286'), edge=6, opacity=0.3)
        # juice
        c = f.clip(rr(cx - 55, 40, 110, 116, 25))
        f.add(f'<g clip-path="{c}">')
        f.vol(rr(cx - 55, 64, 110, 94, 16), 'fill', edge=11, flat=0.5)
        f.vol(el(cx, 66, 55, 10), ('#FFC06E', '#FFC06E', '#F58A33'), edge=2, dark=0.2, bounce=0)
        for x, y, r in ((-28, 104, 5), (18, 92, 4), (32, 126, 6), (-8, 134, 4)):
            f.flat(el(cx + x, y, r), '#fff', 0.35)
        f.add('</g>')
        g = rr(cx - 62, 34, 124, 128, 30)
        glass(f, g, 8, 0.08, '#EAF9FF', [rr(cx - 48, 50, 13, 92, 6)])
        lid = rr(cx - 66, 18, 132, 32, 16)
        f.cast(lid, 0, 4, 4, 0.25)
        f.vol(lid, 'trim', edge=8)
        f.ball(cx, 16, 12, 'paint', 10)
        # tap
        p = rr(cx - 22, 168, 44, 28, 11)
        f.cast(p, 1, 4, 3, 0.35)
        f.vol(p, 'trim', edge=6)
        f.vol(rr(cx - 10, 192, 20, 24, 7), 'trim', edge=5)
        f.vol(rr(cx - 14, 154, 28, 22, 9), 'iron', edge=5)
        s.line(f'M{cx} 220V294', '#C2551C', 10)
        s.line(f'M{cx} 220V294', '#F58A33', 8)
        s.line(f'M{cx - 2} 220V294', '#FFC06E', 3.5, 0.9)
    return {f'juice-machine-{places}': a, f'juice-machine-{places}-tank': f, f'juice-machine-{places}-stream': s}


def cola():
    W, H = 360, 380
    a = Art(W, H)
    a.shadow(W / 2, H - 22, 164, 17, 0.34)
    foot(a, 70, H - 38, 50)
    foot(a, W - 70, H - 38, 50)
    a.vol(rr(34, 170, W - 68, 176, 24), 'trim', edge=12, flat=0.5)
    a.hole(rr(52, 186, W - 104, 126, 18), ('#CFCBF0', '#A29CD4', '#6A62A4'), edge=14)
    a.box(16, 14, W - 32, 176, 40, 'paint', r=60)
    band = rr(42, 84, W - 84, 56, 28)
    a.cast(band, 1, 3, 3, 0.25)
    a.vol(band, 'cream', edge=8)
    for i in range(3):
        x = W / 2 - 78 + i * 78
        a.ball(x, 112, 17, ('plum', 'honey', 'leaf')[i])
        a.flat(el(x - 3, 108, 4), '#fff', 0.6)
        a.flat(el(x + 5, 116, 3), '#fff', 0.5)
        a.cast(rr(x - 15, 184, 30, 26, 9), 1, 4, 3, 0.3)
        a.vol(rr(x - 15, 180, 30, 28, 9), 'trim', edge=6)
        a.vol(rr(x - 7, 204, 14, 16, 5), 'iron', edge=3)
    d = rr(18, 304, W - 36, 48, 20)
    a.cast(d, 0, -4, 6, 0.35)
    a.vol(d, 'paint', edge=10)
    a.vol(rr(36, 294, W - 72, 24, 12), 'trim', edge=6, flat=0.6)
    s = Art(W, H)
    for i in range(3):
        x = W / 2 - 78 + i * 78
        s.line(f'M{x} 222V292', '#C2551C', 9)
        s.line(f'M{x} 222V292', '#F58A33', 7)
        s.line(f'M{x - 1.5} 222V292', '#FFC06E', 3, 0.9)
    return {'cola-machine': a, 'cola-machine-stream': s}


def coffee():
    W, H = 400, 380
    a = Art(W, H)
    a.shadow(W / 2, H - 24, 180, 18, 0.34)
    foot(a, 70, H - 40, 50)
    foot(a, W - 70, H - 40, 50)
    # back column, head and drip tray
    a.vol(rr(26, 150, W - 52, 190, 28), ('#B5ABD0', '#6F6391', '#3B3060'), edge=12, flat=0.5, light=0.4)
    a.flat(rr(44, 168, W - 88, 150, 18), '#2B2145', 0.35, 6)
    a.box(14, 26, W - 28, 160, 44, 'paint', r=38)
    d = rr(14, 292, W - 28, 58, 24)
    a.cast(d, 0, -4, 6, 0.35)
    a.vol(d, 'paint', edge=12)
    a.vol(rr(34, 282, W - 68, 26, 13), 'trim', edge=6, flat=0.6)
    for i in range(11):
        a.flat(rr(54 + i * 27, 290, 16, 8, 4), '#4A3F69', 0.8)
    dial(a, W / 2, 114, 30, 20)
    knob(a, 66, 114, 17, turn=-40)
    knob(a, W - 66, 114, 17, turn=20)
    a.ball(W / 2 - 62, 114, 8, 'leaf')
    a.ball(W / 2 + 62, 114, 8, 'honey')
    for x in (122, W - 122):
        a.vol(rr(x - 34, 176, 68, 28, 10), 'trim', edge=7)
        a.vol(rr(x - 26, 200, 52, 18, 8), 'trim', edge=5)
        a.pipe(f'M{x} 214v10', 'trim', 12)
    s = Art(W, H)
    for x in (122, W - 122):
        s.line(f'M{x} 226V286', '#472322', 9)
        s.line(f'M{x - 1.5} 226V286', '#A9694A', 4, 0.9)
    return {'coffee-machine': a, 'coffee-machine-stream': s}


def board():
    W, H = 330, 220
    a = Art(W, H)
    a.foot = (W / 2, 184)
    a.shadow(W / 2, 128, 152, 78, 0.3, 10)
    d = f'M46 20H{W - 46}Q{W - 24} 20 {W - 20} 42L{W - 8} 168Q{W - 8} 192 {W - 32} 192H32Q8 192 8 168L20 42Q24 20 46 20Z'
    a.vol(d, 'wood', edge=12, flat=0.5)
    top = f'M48 18H{W - 48}Q{W - 28} 18 {W - 26} 38L{W - 14} 152Q{W - 14} 172 {W - 36} 172H36Q14 172 14 152L26 38Q28 18 48 18Z'
    L, B, Dk = RAMP['wood']
    a.vol(top, ('#F3C58C', '#DB9F61', '#A5682F'), edge=10, flat=0.5)
    c = a.clip(top)
    a.add(f'<g clip-path="{c}">')
    for y, b in ((52, 8), (84, -7), (118, 9), (148, -5)):
        a.line(f'M0 {y}C90 {y + b} 200 {y - b} {W} {y + b * 0.5}', '#B9743E', 4, 0.35, 0.8)
    a.add('</g>')
    a.hole(rr(W / 2 - 30, 30, 60, 17, 8), 'wood', edge=5)
    k = Art(220, 74)
    k.cast(rr(8, 20, 130, 40, 12), 2, 6, 4, 0.3)
    k.vol(
        'M10 24Q8 14 22 14H132Q140 14 140 24V52Q140 60 130 60H70C36 58 14 46 10 24Z',
        'steel',
        edge=7,
        flat=0.7,
        highlight=[(70, 22, 46, 4, 0, 0.8)],
    )
    k.vol(rr(134, 12, 78, 26, 12), 'iron', edge=6)
    k.ball(158, 25, 4, 'steel')
    k.ball(188, 25, 4, 'steel')
    return {'cutting-board': a, 'knife': k}


def chopper():
    W, H = 340, 370
    cx = W / 2
    a = Art(W, H)
    a.shadow(cx, H - 22, 150, 17, 0.34)
    foot(a, 70, H - 38, 48)
    foot(a, W - 70, H - 38, 48)
    a.vol(puff(26, 214, W - 52, 130, 40, 4), 'paint', edge=15)
    a.vol(rr(40, 196, W - 80, 36, 18), 'trim', edge=9)
    dial(a, 96, 288, 25, 30)
    b = rr(cx - 22, 264, 112, 46, 23)
    a.cast(b, 1, 4, 4, 0.3)
    a.vol(b, 'leaf', edge=9)
    a.vol(poly([(cx + 24, 276), (cx + 48, 287), (cx + 24, 298)], 5), 'milk', edge=2)
    bl = Art(W, H)
    bl.pipe(f'M{cx} 204V120', 'trim', 16)
    for y, s in ((184, 1), (150, -1)):
        bl.vol(
            f'M{cx} {y - 7}C{cx + s * 40} {y - 20} {cx + s * 80} {y - 12} {cx + s * 92} {y + 4}C{cx + s * 60} {y + 2} {cx + s * 30} {y + 8} {cx} {y + 7}Z',
            'steel',
            edge=4,
            flat=0.9,
        )
        bl.vol(
            f'M{cx} {y - 7}C{cx - s * 40} {y - 14} {cx - s * 70} {y - 4} {cx - s * 84} {y + 12}C{cx - s * 56} {y + 6} {cx - s * 30} {y + 8} {cx} {y + 7}Z',
            'steel',
            edge=4,
            flat=0.9,
        )
    bl.ball(cx, 116, 15, 'tomato')
    j = Art(W, H)
    jar = f'M52 74L62 188Q64 206 84 206H{W - 84}Q{W - 64} 206 {W - 62} 188L{W - 52} 74Z'
    glass(j, jar, 11, 0.2, '#BFE6F5', ['M74 88L84 188H104L98 88Z'])
    lid = f'M44 76C48 44 96 26 {cx} 26C{W - 96} 26 {W - 48} 44 {W - 44} 76Q{W - 44} 90 {W - 60} 90H60Q44 90 44 76Z'
    j.cast(lid, 0, 5, 4, 0.2)
    j.vol(lid, 'paint', edge=12, highlight=[(112, 48, 42, 9, -10, 0.5)])
    j.ball(cx, 24, 20, 'trim', 16)
    f = Art(W, H)
    R = random.Random(9)
    for i in range(30):
        x, y = 76 + R.random() * (W - 152), 128 + R.random() * 64
        rp = ('leaf', ('#C9F09A', '#7CCB52', '#3F9648'), 'tomato', 'honey', 'leaf')[i % 5]
        f.group(f'rotate({n(R.random() * 180)} {n(x)} {n(y)})')
        f.vol(rr(x - 17, y - 9, 34, 18, 8), rp, edge=5, flat=0.8, bounce=0)
        f.end()
    return {'chopper': a, 'chopper-blade': bl, 'chopper-filling': f, 'chopper-jar': j}


for f in (lambda: juice(1), lambda: juice(2), lambda: juice(3), cola, coffee, board, chopper):
    D.update(f())
