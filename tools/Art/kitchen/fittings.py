"""Lamps, shelves and other wall pieces; order bubble, patience gauge, cooking clock; steam, flames, sparks."""

from clay.kitchen import RAMP, Art
from clay.numbers import tenths as n
from clay.outlines import el, poly, puff, ring, rr
from clay.ramps import SHADE

D = {}


def flame(a, x, y, w, h):
    d = f'M{n(x)} {n(y)}C{n(x - w * 0.62)} {n(y)} {n(x - w * 0.6)} {n(y - h * 0.42)} {n(x - w * 0.28)} {n(y - h * 0.58)}C{n(x - w * 0.26)} {n(y - h * 0.42)} {n(x - w * 0.12)} {n(y - h * 0.42)} {n(x - w * 0.1)} {n(y - h * 0.5)}C{n(x - w * 0.1)} {n(y - h * 0.78)} {n(x + w * 0.02)} {n(y - h * 0.9)} {n(x + w * 0.1)} {n(y - h)}C{n(x + w * 0.1)} {n(y - h * 0.76)} {n(x + w * 0.56)} {n(y - h * 0.5)} {n(x + w * 0.5)} {n(y - h * 0.24)}C{n(x + w * 0.46)} {n(y - h * 0.06)} {n(x + w * 0.26)} {n(y)} {n(x)} {n(y)}Z'
    a.vol(d, ('#FFB23E', '#FF7A35', '#D23A2C'), edge=w * 0.16, flat=0.9, bounce=0)
    a.flat(
        f'M{n(x)} {n(y - h * 0.04)}C{n(x - w * 0.36)} {n(y - h * 0.05)} {n(x - w * 0.3)} {n(y - h * 0.34)} {n(x + w * 0.02)} {n(y - h * 0.6)}C{n(x + w * 0.04)} {n(y - h * 0.4)} {n(x + w * 0.36)} {n(y - h * 0.28)} {n(x + w * 0.28)} {n(y - h * 0.14)}C{n(x + w * 0.22)} {n(y - h * 0.05)} {n(x + w * 0.1)} {n(y - h * 0.04)} {n(x)} {n(y - h * 0.04)}Z',
        '#FFD95E',
        0.95,
        max(1, w * 0.03),
    )
    a.flat(el(x, y - h * 0.16, w * 0.15, h * 0.12), '#FFF8D8', 0.9, w * 0.05)


def lamp_dome():
    W, H = 220, 300
    cx = 110
    a = Art(W, H)
    a.line(f'M{cx} 0V150', '#5A4A6E', 7)
    a.vol(rr(cx - 17, 138, 34, 30, 10), 'trim', edge=5)
    d = f'M18 262C18 200 62 160 {cx} 160C158 160 202 200 202 262A92 22 0 0 1 18 262Z'
    a.vol(d, 'paint', edge=14, flat=0.55, highlight=[(64, 206, 13, 30, 38, 0.5)])
    a.vol(el(cx, 262, 92, 22), ('#FFFFFF', '#FFEFC2', '#F2C777'), edge=4, flat=0.4)
    a.vol(el(cx, 262, 40, 11), ('#FFFFFF', '#FFFDF0', '#FFE9A8'), edge=2)
    g = Art(520, 420)
    g.flat('M168 0H352L520 420H0Z', g.lin([(0, '#FFE9A8', 0.5), (1, '#FFE9A8', 0)], 0, 0, 0, 1), 1, 14)
    return {'lamp-dome': a, 'lamp-light': g}


def lamp_globe():
    W, H = 150, 280
    cx = 75
    a = Art(W, H)
    a.line(f'M{cx} 0V130', '#5A4A6E', 6)
    a.flat(el(cx, 204, 74), a.rad([(0, '#FFD878', 1), (0.7, '#FFE08C', 0.7), (1, '#FFE9A8', 0)]))
    a.ball(cx, 204, 58, ('#FFFFFF', '#FFE7A2', '#F2A94C'))
    a.flat(el(cx, 212, 34, 30), a.rad([(0, '#FFFFFF', 1), (0.5, '#FFFBE0', 0.8), (1, '#FFF3C0', 0)]))
    for d in (f'M{cx - 3} 146C{cx - 48} 168 {cx - 48} 240 {cx - 3} 260', f'M{cx + 3} 146C{cx + 48} 168 {cx + 48} 240 {cx + 3} 260'):
        a.line(d, '#C97F22', 5)
        a.line(d, '#FFD978', 2.4)
    a.vol(
        f'M{cx - 22} 124H{cx + 22}Q{cx + 44} 138 {cx + 40} 162Q{cx} 150 {cx - 40} 162Q{cx - 44} 138 {cx - 22} 124Z',
        'honey',
        edge=6,
        flat=0.7,
    )
    a.ball(cx, 257, 8, 'honey', 6)
    return {'lamp-globe': a}


def lantern():
    W, H = 190, 290
    cx = 95
    a = Art(W, H)
    a.line(f'M{cx} 0V96', '#5A4A6E', 6)
    d = puff(16, 108, 158, 128, 60, 4)

    def ribs(a):
        a.flat(el(cx, 176, 60, 46), a.rad([(0, '#FFE9A8', 0.85), (1, '#FFE9A8', 0)]))
        for i in range(5):
            a.line(f'M10 {122 + i * 25}Q{cx} {132 + i * 25} 180 {122 + i * 25}', '#B92C3B', 4, 0.4, 0.8)

    a.vol(d, 'paint', edge=13, flat=0.5, inner=ribs)
    for y in (94, 226):
        a.vol(rr(cx - 44, y, 88, 22, 9), 'honey', edge=5)
    a.line(f'M{cx} 248V284', '#E08A12', 9)
    a.line(f'M{cx - 9} 256V280M{cx + 9} 256V280', '#FFB52E', 6)
    return {'lamp-lantern': a}


def shelf():
    W, H = 620, 76
    a = Art(W, H)
    a.cast(rr(10, 8, W - 20, 28, 12), 4, 16, 9, 0.25)
    for x in (86, W - 86):
        a.vol(f'M{x - 13} 30H{x + 13}V52Q{x + 13} 66 {x} 66Q{x - 13} 66 {x - 13} 52Z', 'bar', edge=5)
    a.vol(rr(8, 8, W - 16, 30, 12), 'bar', edge=7, flat=0.5)
    return {'shelf': a}


def bunting():
    W, H = 1366, 150
    a = Art(W, H)
    f = lambda x: 18 + 62 * (1 - ((x - W / 2) / (W / 2)) ** 2)
    a.line(f'M0 18Q{W / 2} 142 {W} 18', '#B08A6A', 6)
    for i in range(15):
        x = 20 + i * 90
        y, y2 = f(x), f(x + 62)
        rp = ('paint', 'honey', 'panel', 'sea', 'panel')[i % 5]
        a.vol(poly([(x, y), (x + 62, y2), (x + 31, (y + y2) / 2 + 66)], 9), rp, edge=7, flat=0.6, bounce=0)
    return {'bunting': a}


def mats():
    """Soft cloths that group plates or ingredients on the work table (keep their corners: nine-slice 60)."""
    out = {}
    for nm, W, H in (('mat', 740, 440), ('mat-wide', 1560, 236)):
        a = Art(W, H)
        d = rr(10, 8, W - 20, H - 26, 44)
        a.cast(d, 0, 7, 7, 0.2)
        a.vol(d, 'mat', edge=9, flat=0.35, dark=0.35, bounce=0)
        a.add(
            f'<path d="{rr(28, 26, W - 56, H - 62, 30)}" fill="none" stroke="{RAMP["mat"][0]}" stroke-width="6" stroke-dasharray="20 14" stroke-linecap="round" opacity=".9"/>'
        )
        out[nm] = a
    return out


def signs():
    """Boards without words: the game writes on them."""
    W, H = 420, 300
    a = Art(W, H)
    for x in (96, W - 96):
        a.line(f'M{W / 2} 14L{x} 112', '#8A5A3A', 9)
        a.line(f'M{W / 2 - 2} 13L{x - 2} 110', '#D8A878', 3)
    a.ball(W / 2, 16, 13, 'honey')
    d = rr(18, 96, W - 36, 168, 40)
    a.cast(d, 3, 11, 9, 0.3)
    a.vol(d, 'bar', edge=12, flat=0.5)
    i = rr(40, 116, W - 80, 128, 26)
    a.vol(i, 'paint', edge=9, flat=0.45, dark=0.5)
    for x in (34, W - 34):
        for y in (114, 246):
            a.ball(x + (4 if x < 99 else -4), y, 6, 'trim')
    return {'sign': a}


def cloche():
    """Covers a dish whose order is hidden; lifts off when the guest remembers."""
    W, H = 210, 170
    cx = 105
    a = Art(W, H)
    a.shadow(cx, 146, 84, 12, 0.3)
    a.vol(el(cx, 138, 96, 18), 'steel', edge=5, flat=0.8)
    d = f'M24 134C24 66 62 34 {cx} 34C148 34 186 66 186 134A81 14 0 0 1 24 134Z'
    a.vol(d, 'steel', edge=14, flat=0.7, highlight=[(66, 74, 13, 30, 34, 0.9)])
    a.cast(el(cx, 34, 16, 7), 0, 6, 3, 0.3)
    a.ball(cx, 26, 15, 'honey')
    k = Art(100, 90)
    p = 'M20 48L42 70L82 22'
    k.line(p, '#2A7F55', 26, 0.55, 4)
    k.line(p, '#FFFFFF', 28)
    k.line(p, '#4FB35A', 18)
    k.line('M21 46L42 67L80 22', '#9BE07A', 6, 0.8, 1)
    return {'cloche': a, 'order-tick': k}


def food_shadow():
    s = Art(190, 70)
    s.flat(el(95, 35, 88, 30), SHADE, 0.45, 9)
    return {'food-shadow': s}


def awning():
    W, H = 700, 150
    a = Art(W, H)
    a.cast(rr(14, 20, W - 28, 100, 30), 0, 16, 10, 0.25)
    n_ = 10
    w = (W - 20) / n_
    for i in range(n_):
        x = 10 + i * w
        t = lambda q: 40 + (q - 10) * (W - 80) / (W - 20)
        d = f'M{n(t(x))} 14H{n(t(x + w))}L{n(x + w)} 100C{n(x + w)} 128 {n(x + w * 0.8)} 138 {n(x + w / 2)} 138C{n(x + w * 0.2)} 138 {n(x)} 128 {n(x)} 100Z'
        a.vol(d, ('paint', 'panel')[i % 2], edge=8, flat=0.5, bounce=0, dark=0.35)
    a.vol(rr(34, 4, W - 68, 22, 10), 'trim', edge=5)
    return {'awning': a}


def curtain():
    W, H = 150, 400
    a = Art(W, H)
    d = f'M6 10H{W - 10}C{W - 16} 140 {W - 30} 220 34 262Q26 268 30 280C52 330 44 360 48 {H - 12}H6Z'

    def folds(a):
        for i in range(6):
            a.line(f'M{12 + i * 26} 0C{12 + i * 25} 130 {10 + i * 16} 210 {14 + i * 4} 262L{8 + i * 8} {H}', '#B92C3B', 9, 0.35, 3)
            a.line(f'M{22 + i * 26} 0C{22 + i * 25} 130 {18 + i * 16} 210 {18 + i * 4} 262L{14 + i * 8} {H}', '#FF8A71', 7, 0.6, 3)

    a.cast(d, 4, 5, 6, 0.2)
    a.vol(d, 'paint', edge=9, flat=0.45, inner=folds, bounce=0)
    k = 'M4 250Q24 244 42 256L38 276Q20 268 4 274Z'
    a.vol(k, 'honey', edge=4)
    return {'curtain': a}


# ---------------------------------------------------------------- order bubble and gauge
def bubble():
    out = {}
    for nm, H in (('bubble', 316), ('bubble-long', 440)):
        W = 226
        a = Art(W, H + 20)
        d = rr(10, 8, 206, H, 44)
        a.cast(d, 0, 9, 8, 0.3)
        a.flat(d, a.lin([(0, '#FFFFFF'), (0.6, '#FFFCF5'), (1, '#F6E8D8')], 0, 0, 0.3, 1))
        a.add(
            f'<g clip-path="{a.clip(d)}"><path d="{d}" fill="none" stroke="#D9B79A" stroke-width="12" opacity=".5" transform="translate(-2 -4)" filter="{a.blur(4, d, 12)}"/></g>'
        )
        out[nm] = a
        r = Art(W, H + 20)
        r.line(rr(15, 13, 196, H - 10, 40), '#F0523D', 10, 0.95)
        r.line(rr(21, 19, 184, H - 22, 34), '#FF8A70', 14, 0.5, 6)
        out[nm + '-warning'] = r
    t = Art(66, 62)
    p = 'M64 4C48 16 26 26 7 31Q0 35 7 39C28 46 48 50 64 54Z'
    t.cast(p, 0, 6, 4, 0.22)
    t.flat(p, t.lin([(0, '#FFFCF5'), (1, '#F6E8D8')], 0, 0, 0, 1))
    out['bubble-tail'] = t
    return out


def gauge():
    W, H = 62, 300
    a = Art(W, H)
    d = rr(7, 6, 48, 280, 24)
    a.cast(d, 0, 7, 6, 0.3)
    a.vol(d, 'milk', edge=7, flat=0.5, dark=0.5)
    a.hole(rr(15, 14, 32, 264, 16), ('#C9BCE0', '#A597C6', '#7F70A6'), edge=7, opacity=0.4)
    out = {'gauge': a}
    for nm, c in (('green', ('#C8FF5E', '#66C832', '#2A9A3C')), ('yellow', ('#FFEB7A', '#FFC21F', '#E08A12'))):
        f = Art(W, H)
        f.vol(rr(15, 14, 32, 264, 16), c, edge=7, flat=0.4, highlight=[(25, 146, 3.5, 108, 0, 0.65)])
        out['gauge-' + nm] = f
    return out


# ---------------------------------------------------------------- round cooking clock
def clock():
    S = 112
    a = Art(S, S + 6)
    a.cast(el(56, 54, 48), 0, 6, 5, 0.35)
    a.vol(el(56, 54, 50), 'milk', edge=8, flat=0.6, dark=0.5)
    a.add(f'<path d="{ring(56, 54, 41, 41, 11)}" fill="#BDB0D9" fill-rule="evenodd"/>')
    a.vol(el(56, 54, 30), 'cream', edge=5, dark=0.3)
    out = {'clock': a}
    for nm, c in (('run', ('#B8F26A', '#58BF3F', '#2A8A4A')), ('burn', ('#FFB05A', '#F0523D', '#B92C3A'))):
        f = Art(S, S + 6)
        f.vol(ring(56, 54, 41, 41, 11), c, edge=3.5, rule='evenodd', flat=0.5, bounce=0)
        out['clock-' + nm] = f
    k = Art(S, S + 6)
    k.cast(el(56, 54, 46), 0, 6, 5, 0.35)
    k.vol(el(56, 54, 50), 'leaf', edge=9, flat=0.6, highlight=[(38, 28, 16, 6, -30, 0.6)])
    k.line('M35 57L50 72L79 40', '#2A7F55', 15, 0.5, 2)
    k.line('M35 54L50 69L79 37', '#FFFFFF', 13)
    out['clock-done'] = k
    w = Art(S, S + 6)
    w.cast(el(56, 54, 46), 0, 6, 5, 0.35)
    w.vol(el(56, 54, 50), 'tomato', edge=9, flat=0.6, highlight=[(38, 28, 16, 6, -30, 0.6)])
    w.line('M56 28V60', '#B92C3A', 15, 0.6, 2)
    w.line('M56 26V56', '#FFFFFF', 13)
    w.ball(56, 77, 8, 'milk')
    out['clock-warning'] = w
    return out


# ---------------------------------------------------------------- steam, smoke, flames, sparks
def puffs():
    out = {}

    def cloud(nm, c, pts, opacity=0.9):
        a = Art(150, 130)
        for x, y, r in pts:
            a.flat(el(x, y, r), a.rad([(0, c[0], opacity), (0.55, c[1], opacity * 0.85), (1, c[1], 0)], 0.42, 0.38, 0.58))
        out[nm] = a

    cloud('steam', ('#FFFFFF', '#FFFFFF'), ((46, 78, 38), (96, 82, 36), (72, 50, 40), (108, 56, 24)), 0.8)
    cloud('smoke', ('#8B7DAE', '#4A3F69'), ((46, 78, 38), (96, 82, 36), (72, 50, 40), (108, 56, 24)), 0.8)
    s = Art(70, 150)
    p = 'M34 146C4 112 64 92 34 60C14 38 40 22 34 4'
    s.line(p, '#FFFFFF', 20, 0.35, 6)
    s.line(p, '#FFFFFF', 10, 0.7, 3)
    out['steam-wisp'] = s
    f = Art(110, 140)
    f.flat(el(55, 92, 54, 46), f.rad([(0, '#FFB23E', 0.6), (1, '#FFB23E', 0)]))
    flame(f, 55, 130, 84, 118)
    out['flame'] = f
    k = Art(80, 80)
    k.flat(el(40, 40, 38), k.rad([(0, '#FFE27A', 0.85), (1, '#FFB23E', 0)]))
    k.flat('M40 6C43 30 50 37 74 40C50 43 43 50 40 74C37 50 30 43 6 40C30 37 37 30 40 6Z', '#FFFBE0')
    out['spark'] = k
    g = Art(300, 150)
    g.flat(el(150, 75, 148, 73), g.rad([(0, '#FFF3B0', 0.95), (0.5, '#FFD24A', 0.5), (1, '#FFB23E', 0)]))
    out['ready-glow'] = g
    b = Art(300, 160)
    b.flat(el(150, 80, 148, 78), b.rad([(0, '#8FE0F0', 0), (0.62, '#8FE0F0', 0.1), (0.82, '#8FE0F0', 0.85), (1, '#35A9D8', 0)]))
    out['no-burn-glow'] = b
    d = Art(40, 56)
    d.vol('M20 3C24 18 37 28 37 38C37 48 30 53 20 53C10 53 3 48 3 38C3 28 16 18 20 3Z', 'sea', edge=5, highlight=[(13, 34, 4, 7, 10, 0.8)])
    out['drop'] = d
    return out


for f in (signs, cloche, food_shadow, mats, lamp_dome, lamp_globe, lantern, shelf, bunting, awning, curtain, bubble, gauge, clock, puffs):
    D.update(f())
