from clay.kitchen import Art
from clay.outlines import basin, can, el, puff, ring, rr
from kitchen.parts import foot, knob, lamp

D = {}


def mixer():
    W, H = 320, 360
    a = Art(W, H)
    a.shadow(W / 2, H - 24, 138, 17, 0.34)
    a.vol(rr(34, H - 76, W - 64, 46, 22), 'paint', edge=11)
    a.vol(f'M206 {H - 60}C200 210 196 150 214 108H276C288 170 284 230 272 {H - 60}Z', 'paint', edge=13, flat=0.5)
    d = puff(44, 56, 236, 92, 44, 3)
    a.cast(d, 0, 8, 6, 0.3)
    a.vol(d, 'paint', edge=15, flat=0.55, highlight=[(112, 78, 46, 9, -6, 0.5)])
    a.line('M64 104H262', '#F1F4F9', 7, 0.8)
    knob(a, 246, 210, 16, turn=30)
    a.ball(262, 80, 7, 'leaf')
    a.vol(ring(118, 222, 80, 25, 7, 5), 'trim', edge=3, rule='evenodd')
    a.hole(el(118, 223, 74, 21), 'iron', edge=9)
    w = Art(W, H)
    w.vol(rr(98, 142, 40, 20, 8), 'trim', edge=4)
    w.pipe('M118 156V182', 'trim', 10)
    for x in (-30, -14, 14, 30):
        w.line(f'M118 178C{118 + x * 1.3} 196 {118 + x * 1.2} 240 118 252', '#7C88A2', 6)
        w.line(f'M118 178C{118 + x * 1.3} 196 {118 + x * 1.2} 240 118 252', '#F1F4F9', 3)
    b = Art(W, H)
    b.add(f'<g clip-path="{b.clip(el(118, 222, 76, 22))}">')
    b.vol(el(118, 228, 76, 22), 'whip', edge=7, bounce=0)
    b.line('M66 226C80 212 156 212 168 226S110 240 90 232', '#FFFFFF', 4, 0.6, 1)
    b.add('</g>')
    f = Art(W, H)  # front of the bowl, over whisk and cream
    lip = f'M40 222A78 24 0 0 0 196 222L210 222V{H}H20V222Z'
    f.add(f'<g clip-path="{f.clip(lip)}">')
    f.vol(basin(118, 222, 80, 74, 24, 0.56), 'trim', edge=12, flat=0.6, highlight=[(66, 254, 7, 18, -14, 0.7)])
    f.add('</g>')
    f.line('M39 224A79 24 0 0 0 197 224', '#F1F4F9', 6)
    return {'mixer': a, 'mixer-whisk': w, 'mixer-filling': b, 'mixer-bowl': f}


def press():
    W, H = 340, 260
    a = Art(W, H)
    a.shadow(W / 2, H - 22, 146, 17, 0.34)
    foot(a, 66, H - 38, 44)
    foot(a, W - 66, H - 38, 44)
    a.vol(puff(20, 132, W - 40, 92, 32, 3), 'paint', edge=13)
    a.vol(rr(20, 92, W - 40, 92, 30), 'trim', edge=9, flat=0.4)
    p = rr(38, 104, W - 76, 66, 20)
    a.hole(p, 'iron', edge=9)
    a.add(f'<g clip-path="{a.clip(p)}">')
    for i in range(9):
        a.pipe(f'M{54 + i * 29} 100V176', ('#B5ABD0', '#6F6391', '#3B3060'), 10)
    a.add('</g>')
    lamp(a, 62, 204, 7, 'leaf')
    a.vol(rr(W / 2 - 36, 196, 72, 16, 8), 'trim', edge=4)
    l = Art(W, H)
    d = f'M26 118Q22 58 70 52H{W - 70}Q{W - 22} 58 {W - 26} 118Q{W - 26} 134 {W - 48} 134H48Q26 134 26 118Z'
    l.cast(d, 0, 8, 6, 0.3)
    l.vol(d, 'paint', edge=15, flat=0.55, highlight=[(98, 74, 46, 9, -8, 0.5)])
    l.line(f'M40 128H{W - 40}', '#F1F4F9', 8, 0.9)
    k = rr(W / 2 - 66, 128, 132, 26, 13)
    l.cast(k, 0, 6, 4, 0.35)
    l.vol(k, 'iron', edge=7)
    return {'sandwich-press': a, 'sandwich-press-lid': l}


def trash():
    W, H = 200, 240
    cx = 100
    a = Art(W, H)
    a.shadow(cx, H - 22, 74, 15, 0.34)
    a.vol(can(cx, 66, 82, 144, 26, 66), 'leaf', edge=15, flat=0.6)
    for x in (-44, 0, 44):
        a.vol(rr(cx + x * 0.92 - 9, 108, 18, 78, 9), ('#B9EC9C', '#4FB35A', '#2A7F55'), edge=5, dark=0.5)
    a.vol(ring(cx, 66, 86, 28, 11, 7), 'leaf', edge=4, rule='evenodd')
    a.hole(el(cx, 67, 75, 21), 'iron', edge=10)
    l = Art(W, H, 0, -10)
    d = f'M{cx - 90} 62C{cx - 84} 26 {cx - 44} 14 {cx} 14C{cx + 44} 14 {cx + 84} 26 {cx + 90} 62A90 30 0 0 1 {cx - 90} 62Z'
    l.cast(d, 0, 5, 4, 0.2)
    l.vol(d, 'leaf', edge=12, flat=0.55, highlight=[(62, 34, 28, 7, -16, 0.5)])
    l.cast(el(cx, 16, 24, 9), 0, 7, 3, 0.3)
    l.vol(rr(cx - 26, 2, 52, 20, 10), 'trim', edge=5)
    return {'bin': a, 'bin-lid': l}


for f in (mixer, press, trash):
    D.update(f())
