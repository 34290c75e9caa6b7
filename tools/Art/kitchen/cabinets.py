import random
from kitchen.parts import *
D = {}


def mixer():
    W, H = 320, 360
    a = Art(W, H)
    a.shadow(W / 2, H - 24, 138, 17, .34)
    a.vol(rr(34, H - 76, W - 64, 46, 22), 'paint', e=11)
    a.vol(f'M206 {H-60}C200 210 196 150 214 108H276C288 170 284 230 272 {H-60}Z', 'paint', e=13, flat=.5)
    d = puff(44, 56, 236, 92, 44, 3); a.cast(d, 0, 8, 6, .3); a.vol(d, 'paint', e=15, flat=.55, hi=[(112, 78, 46, 9, -6, .5)])
    a.line('M64 104H262', '#F1F4F9', 7, .8); knob(a, 246, 210, 16, turn=30); a.ball(262, 80, 7, 'leaf')
    a.vol(ring(118, 222, 80, 25, 7, 5), 'trim', e=3, rule='evenodd'); a.hole(el(118, 223, 74, 21), 'iron', e=9)
    w = Art(W, H)
    w.vol(rr(98, 142, 40, 20, 8), 'trim', e=4); w.pipe('M118 156V182', 'trim', 10)
    for x in (-30, -14, 14, 30): w.line(f'M118 178C{118+x*1.3} 196 {118+x*1.2} 240 118 252', '#7C88A2', 6); w.line(f'M118 178C{118+x*1.3} 196 {118+x*1.2} 240 118 252', '#F1F4F9', 3)
    b = Art(W, H)
    b.add(f'<g clip-path="{b.clip(el(118, 222, 76, 22))}">'); b.vol(el(118, 228, 76, 22), 'whip', e=7, bounce=0)
    b.line('M66 226C80 212 156 212 168 226S110 240 90 232', '#FFFFFF', 4, .6, 1); b.add('</g>')
    f = Art(W, H)   # front of the bowl, over whisk and cream
    lip = f'M40 222A78 24 0 0 0 196 222L210 222V{H}H20V222Z'
    f.add(f'<g clip-path="{f.clip(lip)}">'); f.vol(basin(118, 222, 80, 74, 24, .56), 'trim', e=12, flat=.6, hi=[(66, 254, 7, 18, -14, .7)]); f.add('</g>')
    f.line('M39 224A79 24 0 0 0 197 224', '#F1F4F9', 6)
    return {'mixer': a, 'mixer-whisk': w, 'mixer-filling': b, 'mixer-bowl': f}


def cabinet():
    """Cold cabinet with three glass shelves: puddings, cakes, bottles."""
    W, H = 400, 400
    a = Art(W, H)
    a.shadow(W / 2, H - 20, 186, 17, .34)
    foot(a, 66, H - 34, 48); foot(a, W - 66, H - 34, 48)
    a.box(14, 14, W - 28, H - 40, 40, 'paint', r=40)
    f = rr(36, 72, W - 72, 268, 26); a.cast(f, 1, 4, 4, .3); a.vol(f, 'trim', e=9)
    a.hole(rr(50, 86, W - 100, 240, 18), ('#E2F4FA', '#A9CFE6', '#6E93BD'), e=16, o=.4)
    for y in (200, 318): a.line(f'M56 {y}H{W-56}', '#5D84AE', 9, .5, 2); a.line(f'M56 {y-3}H{W-56}', '#F4FBFE', 7)
    a.line(f'M64 95H{W-64}', '#FFFFFF', 9, .95, 3)
    d = Art(W, H)
    glass(d, rr(44, 80, W - 88, 252, 20), 9, .14, '#DDF3FB', [streak(90, 80, 42, 250, .4), streak(156, 80, 16, 250, .4)])
    handle_v(d, W - 66, 160, 92)
    return {'cold-cabinet': a, 'cold-cabinet-door': d}


def handle_v(a, x, y, h):
    d = rr(x, y, 17, h, 8); a.cast(d, 4, 5, 4, .35); a.vol(d, 'trim', e=6)


def press():
    W, H = 340, 260
    a = Art(W, H)
    a.shadow(W / 2, H - 22, 146, 17, .34)
    foot(a, 66, H - 38, 44); foot(a, W - 66, H - 38, 44)
    a.vol(puff(20, 132, W - 40, 92, 32, 3), 'paint', e=13); a.vol(rr(20, 92, W - 40, 92, 30), 'trim', e=9, flat=.4)
    p = rr(38, 104, W - 76, 66, 20); a.hole(p, 'iron', e=9); a.add(f'<g clip-path="{a.clip(p)}">')
    for i in range(9): a.pipe(f'M{54+i*29} 100V176', ('#B5ABD0', '#6F6391', '#3B3060'), 10)
    a.add('</g>'); lamp(a, 62, 204, 7, 'leaf'); a.vol(rr(W / 2 - 36, 196, 72, 16, 8), 'trim', e=4)
    l = Art(W, H)
    d = f'M26 118Q22 58 70 52H{W-70}Q{W-22} 58 {W-26} 118Q{W-26} 134 {W-48} 134H48Q26 134 26 118Z'
    l.cast(d, 0, 8, 6, .3); l.vol(d, 'paint', e=15, flat=.55, hi=[(98, 74, 46, 9, -8, .5)]); l.line(f'M40 128H{W-40}', '#F1F4F9', 8, .9)
    k = rr(W / 2 - 66, 128, 132, 26, 13); l.cast(k, 0, 6, 4, .35); l.vol(k, 'iron', e=7)
    return {'sandwich-press': a, 'sandwich-press-lid': l}


def tank():
    W, H = 460, 320
    a = Art(W, H)
    a.shadow(W / 2, H - 20, 214, 17, .34)
    a.vol(puff(16, H - 86, W - 32, 62, 24, 2), 'paint', e=12)
    t = rr(30, 44, W - 60, 204, 24)
    a.flat(t, a.lin([(0, '#BFEFF7'), (.5, '#6FCFE6'), (1, '#3A9CCB')], 0, 0, 0, 1))
    a.add(f'<g clip-path="{a.clip(t)}">')
    a.vol(f'M0 226Q90 200 180 220T360 214T{W} 222V270H0Z', ('#FFF0C8', '#F5D596', '#CF9F5C'), e=8)
    for x, h, c in ((74, 84, 'leaf'), (96, 58, 'leaf'), (W - 84, 92, 'leaf')): a.pipe(f'M{x} 226C{x-18} {226-h*.3} {x+18} {226-h*.6} {x} {226-h}', c, 13)
    a.flat(f'M0 40H{W}V66Q{W*.75} 74 {W/2} 66T0 66Z', '#FFFFFF', .55); a.add('</g>')
    g = Art(W, H)
    glass(g, t, 11, .08, '#DDF3FB', [streak(80, 50, 38, 190, .4), streak(140, 50, 14, 190, .4)]); g.vol(rr(20, 30, W - 40, 28, 13), 'trim', e=7)
    b = Art(W, H); R = random.Random(2)
    for i in range(12):
        x, y, r = 300 + R.random() * 70, 84 + i * 11, 4 + R.random() * 6; b.flat(el(x, y, r), '#fff', .4); b.line(f'M{n(x-r*.6)} {n(y-r*.2)}A{n(r)} {n(r)} 0 0 1 {n(x+r*.2)} {n(y-r*.7)}', '#fff', 2, .9)
    return {'fish-tank': a, 'fish-tank-bubbles': b, 'fish-tank-glass': g}


def crepe():
    W, H = 330, 220
    cx = W / 2
    a = Art(W, H)
    a.shadow(cx, H - 22, 136, 18, .34)
    foot(a, 76, H - 38, 40); foot(a, W - 76, H - 38, 40)
    a.vol(can(cx, 92, 142, 42, 66, 130), 'paint', e=15); a.vol(el(cx, 92, 148, 70), 'trim', e=8, flat=.6)
    a.vol(el(cx, 90, 134, 61), ('#8B7DAE', '#56497A', '#33285A'), e=10, flat=.7, hi=[(cx - 54, 62, 44, 7, -12, .4)])
    knob(a, cx, 172, 13, turn=30)
    h = Art(W, H); h.flat(el(cx, 90, 134, 61), h.rad([(0, '#FFD978', .7), (.6, '#FF8A40', .45), (1, '#F0523D', .1)]))
    p = Art(W, H); p.cast(el(cx, 88, 116, 51), 0, 4, 3, .3); p.vol(el(cx, 86, 116, 51), ('#FFF0C8', '#F9D58E', '#DBA35A'), e=8, flat=.6)
    R = random.Random(5)
    for i in range(22): t = i * 2.399; q = math.sqrt(i / 22); p.flat(el(cx + math.cos(t) * 96 * q, 86 + math.sin(t) * 40 * q, 6 + R.random() * 9, 3 + R.random() * 4), '#C98A45', .35, 1)
    return {'crepe-plate': a, 'crepe-plate-heat': h, 'crepe-plate-crepe': p}


for f in (mixer, cabinet, press, tank, crepe): D.update(f())
