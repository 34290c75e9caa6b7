import random
from kitchen.parts import *
from kitchen.hobs import soup, flame_ring
from kitchen.ovens import coals
D = {}
BRICK = ('#F2A37C', '#D9734F', '#9C4233')


def pizza_oven():
    W, H = 460, 400
    cx = W / 2
    a = Art(W, H)
    a.shadow(cx, H - 20, 210, 18, .34)
    a.vol(rr(20, H - 92, W - 40, 66, 22), 'wood', e=12, flat=.5)
    a.vol(rr(12, H - 108, W - 24, 32, 16), 'trim', e=8)
    dome = f'M34 {H-102}C28 150 112 44 {cx} 44C{W-112} 44 {W-28} 150 {W-34} {H-102}Z'
    def bricks(a):
        for r in range(6):
            y = 92 + r * 42
            a.line(f'M0 {y+16}Q{cx} {y-22} {W} {y+16}', '#9C4233', 5, .32, 1); a.line(f'M0 {y+20}Q{cx} {y-18} {W} {y+20}', '#FFD0B0', 3, .35, 1)
            for i in range(8):
                x = 20 + i * 62 + (r % 2) * 31; yy = y + 16 - 19 * (1 - ((x - cx) / cx) ** 2)
                a.line(f'M{n(x)} {n(yy)}l{n((x-cx)*.03)} 42', '#9C4233', 5, .3, 1)
    a.vol(dome, BRICK, e=24, flat=.6, inner=bricks, hi=[(130, 112, 56, 18, -40, .4)])
    c = rr(cx - 34, 14, 68, 52, 14); a.vol(c, BRICK, e=9); a.vol(rr(cx - 42, 6, 84, 22, 11), 'trim', e=6)
    arch = f'M94 {H-104}V252C94 186 150 146 {cx} 146C{W-150} 146 {W-94} 186 {W-94} 252V{H-104}Z'
    a.cast(arch, 0, 2, 7, .35); a.vol(arch, 'trim', e=11)
    hole = f'M118 {H-106}V256C118 204 164 170 {cx} 170C{W-164} 170 {W-118} 204 {W-118} 256V{H-106}Z'
    a.hole(hole, 'iron', e=22)
    a.vol(f'M106 {H-110}H{W-106}L{W-88} {H-88}Q{W-88} {H-80} {W-100} {H-80}H100Q88 {H-80} 88 {H-88}Z', 'cream', e=6)
    g = Art(W, H)
    g.flat(hole, g.rad([(0, '#FFF3B0', .95), (.5, '#FFB23E', .82), (1, '#F0523D', .35)], .5, 1, .95))
    f = Art(W, H)
    for x, w, h in ((cx - 84, 40, 62), (cx - 48, 46, 88), (cx + 84, 40, 62), (cx + 50, 46, 88)): flame(f, x, H - 116, w, h)
    for s in (-1, 1): f.pipe(f'M{cx+s*104} {H-118}L{cx+s*36} {H-114}', 'wood', 18)
    return {'pizza-oven': a, 'pizza-oven-glow': g, 'pizza-oven-fire': f}


def flame(a, x, y, w, h):
    d = f'M{n(x)} {n(y)}C{n(x-w*.62)} {n(y)} {n(x-w*.6)} {n(y-h*.42)} {n(x-w*.28)} {n(y-h*.58)}C{n(x-w*.26)} {n(y-h*.42)} {n(x-w*.12)} {n(y-h*.42)} {n(x-w*.1)} {n(y-h*.5)}C{n(x-w*.1)} {n(y-h*.78)} {n(x+w*.02)} {n(y-h*.9)} {n(x+w*.1)} {n(y-h)}C{n(x+w*.1)} {n(y-h*.76)} {n(x+w*.56)} {n(y-h*.5)} {n(x+w*.5)} {n(y-h*.24)}C{n(x+w*.46)} {n(y-h*.06)} {n(x+w*.26)} {n(y)} {n(x)} {n(y)}Z'
    a.vol(d, ('#FFB23E', '#FF7A35', '#D23A2C'), e=w * .16, flat=.9, bounce=0)
    a.flat(f'M{n(x)} {n(y-h*.04)}C{n(x-w*.36)} {n(y-h*.05)} {n(x-w*.3)} {n(y-h*.34)} {n(x+w*.02)} {n(y-h*.6)}C{n(x+w*.04)} {n(y-h*.4)} {n(x+w*.36)} {n(y-h*.28)} {n(x+w*.28)} {n(y-h*.14)}C{n(x+w*.22)} {n(y-h*.05)} {n(x+w*.1)} {n(y-h*.04)} {n(x)} {n(y-h*.04)}Z', '#FFD95E', .95, max(1, w * .03))
    a.flat(el(x, y - h * .16, w * .15, h * .12), '#FFF8D8', .9, w * .05)


def skewer():
    W, H = 600, 230
    a = Art(W, H)
    a.shadow(W / 2, H - 20, W * .46, 15, .34)
    foot(a, 70, H - 34, 50); foot(a, W - 70, H - 34, 50)
    a.vol(puff(14, 50, W - 28, H - 78, 32, 3), 'paint', e=13)
    a.vol(rr(14, 16, W - 28, 132, 34), 'trim', e=11, flat=.4)
    t = rr(36, 34, W - 72, 92, 22); a.hole(t, 'iron', e=14)
    a.add(f'<g clip-path="{a.clip(t)}">'); R = random.Random(4)
    for r in range(3):
        for q in range(15): a.ball(44 + q * 38 + (r % 2) * 18, 52 + r * 32 + R.random() * 6, 18 + R.random() * 4, ('#8B7DAE', '#56497A', '#2F2450'), 14)
    a.add('</g>')
    for i in range(9): a.flat(rr(62 + i * 56, 178, 30, 10, 5), '#B92C3B', .75)
    g = Art(W, H)
    g.flat(t, g.rad([(0, '#FFF3B0', .9), (1, '#F0523D', .6)], .5, .5, .6)); g.add(f'<g clip-path="{g.clip(t)}">')
    for r in range(3):
        for q in range(15): g.ball(44 + q * 38 + (r % 2) * 18, 52 + r * 32 + R.random() * 6, 17 + R.random() * 4, ('#FFF0A0', '#FF8F3A', '#D23A2C'), 13)
    g.flat(t, '#FFD978', .25); g.add('</g>')
    b = Art(W, H)
    for y in (30, 122): b.line(f'M30 {y+6}H{W-30}', '#2B2145', 12, .35, 3); b.pipe(f'M30 {y}H{W-30}', ('#B5ABD0', '#6F6391', '#3B3060'), 13)
    # one skewer, laid across the rails
    s = Art(84, 200)
    s.pipe('M42 8V192', 'wood', 9)
    for y, rp, h in ((40, 'toast', 34), (74, 'leaf', 22), (102, 'toast', 34), (136, 'tomato', 24)):
        d = puff(42 - 27, y - h / 2, 54, h, 13, 2); s.cast(d, 3, 5, 4, .35); s.vol(d, rp, e=7, flat=.7, bounce=0, hi=[(32, y - h * .22, 11, 3.5, -8, .5)])
    return {'skewer-grill': a, 'skewer-grill-glow': g, 'skewer-grill-rails': b, 'kebab': s}


def hot_pot():
    W, H = 400, 290
    cx, cy, rx, ry = 200, 96, 168, 78
    a = Art(W, H)
    a.shadow(cx, H - 26, 140, 20, .34)
    a.vol(can(cx, H - 84, 104, 44, 30, 118), ('#B5ABD0', '#6F6391', '#3B3060'), e=9)
    for s in (-1, 1):
        h = f'M{cx+s*158} {cy+20}C{cx+s*200} {cy+10} {cx+s*200} {cy+62} {cx+s*152} {cy+58}'
        a.line(h, '#3a1d4d', 19, .25, 4); a.pipe(h, 'trim', 19)
    a.vol(tub(cx, cy, rx, rx * .82, 108, ry, 40), 'paint', e=17, flat=.6, hi=[(66, 160, 10, 30, -10, .35)])
    a.vol(ring(cx, cy, rx + 4, ry + 3, 15, 10), 'trim', e=6, rule='evenodd', flat=.7)
    i = el(cx, cy + 1, rx - 11, ry - 7); a.hole(i, 'iron', e=18)
    f = Art(W, H)
    f.add(f'<g clip-path="{f.clip(i)}">')
    soup(f, cx, cy + 10, rx - 11, ry - 8, 'fill')
    s = f'M{cx} {cy-90}C{cx-96} {cy-40} {cx-70} {cy+14} {cx} {cy+12}C{cx+74} {cy+12} {cx+96} {cy+52} {cx} {cy+100}H{cx+260}V{cy-90}Z'
    f.vol(s, ('#FFF4DC', '#F6D9A4', '#D9A75F'), e=8, flat=.5, bounce=0, dark=.3)
    for x, y, rp, r in ((-96, 12, 'tomato', 11), (-64, 34, 'tomato', 8), (-122, -8, 'tomato', 8), (-58, -14, 'leaf', 9), (86, -18, 'leaf', 10), (116, 12, 'leaf', 8), (60, 2, 'honey', 8)):
        f.cast(el(cx + x, cy + 8 + y, r, r * .7), 1, 3, 2, .25); f.ball(cx + x, cy + 8 + y, r, rp, r * .72)
    f.pipe(f'M{cx} {cy-74}C{cx-96} {cy-36} {cx-70} {cy+14} {cx} {cy+12}C{cx+74} {cy+12} {cx+96} {cy+52} {cx} {cy+86}', 'trim', 13)
    f.add('</g>')
    fl = Art(W, H); flame_ring(fl, cx, H - 66, 92, 16, 13, 36, ('#FFF3B0', '#FFB23E', '#F0523D'))
    return {'hot-pot': a, 'hot-pot-filling': f, 'hot-pot-flame': fl}


def egg_cooker():
    W, H = 300, 250
    cx = 150
    a = Art(W, H)
    a.shadow(cx, H - 24, 120, 18, .34)
    foot(a, 84, H - 40, 40); foot(a, W - 84, H - 40, 40)
    a.vol(tub(cx, 108, 130, 114, 96, 64, 36), 'paint', e=15, flat=.55)
    a.vol(el(cx, 108, 130, 66), 'trim', e=8, flat=.55)
    for x, y in ((cx - 62, 102), (cx, 84), (cx + 62, 102), (cx, 130)): a.hole(el(cx + (x - cx), y, 31, 19), 'iron', e=8)
    lamp(a, cx - 30, 204, 8, 'leaf'); lamp(a, cx + 30, 204, 8, 'honey')
    e = Art(62, 66)
    e.cast(el(31, 46, 24, 13), 1, 5, 4, .4)
    d = 'M31 4C48 4 57 26 57 40C57 54 46 62 31 62C16 62 5 54 5 40C5 26 14 4 31 4Z'
    e.vol(d, ('#FFF4E4', '#F7D3AE', '#D99A70'), e=8, flat=.6, hi=[(23, 20, 8, 5, -30, .7)])
    lid = Art(W, H, 0, -20)
    glass(lid, f'M{cx-126} 106C{cx-124} 30 {cx-66} 6 {cx} 6C{cx+66} 6 {cx+124} 30 {cx+126} 106A126 62 0 0 1 {cx-126} 106Z', 12, .26, '#DDF3FB', [f'M{cx-96} 92C{cx-92} 50 {cx-64} 30 {cx-36} 24C{cx-62} 46 {cx-74} 66 {cx-76} 98Z'])
    lid.cast(el(cx, 4, 20, 12), 1, 7, 3, .3); lid.ball(cx, 2, 20, 'paint', 15)
    return {'egg-cooker': a, 'egg-cooker-egg': e, 'egg-cooker-lid': lid}


def popcorn():
    W, H = 320, 420
    cx = W / 2
    a = Art(W, H)
    a.shadow(cx, H - 22, 140, 17, .34)
    a.vol(rr(28, 116, W - 56, 200, 16), ('#8B7DAE', '#56497A', '#33285A'), e=12, flat=.5)
    a.flat(rr(40, 128, W - 80, 180, 12), a.rad([(0, '#FFE9B0', .75), (1, '#FFB23E', .12)], .5, .1, .9))
    a.pipe(f'M{cx} 116V150', 'trim', 14); k = tub(cx, 156, 50, 40, 42, 13, 14); a.cast(k, 1, 5, 5, .35); a.vol(k, 'trim', e=9); a.hole(el(cx, 157, 42, 9), 'iron', e=4)
    a.vol(puff(18, 302, W - 36, 92, 26, 3), 'paint', e=14)
    for i in range(5): a.vol(rr(44 + i * 48, 324, 26, 50, 12), 'cream', e=5)
    f = Art(W, H)
    R = random.Random(6)
    P = []
    for i in range(64):
        x = 46 + R.random() * (W - 92); top = 232 + abs(x - cx) * .32
        P.append((top + R.random() * (306 - top), x))
    f.flat(f'M36 312V276Q{cx} 206 {W-36} 276V312Z', '#E9A93A')
    for y, x in sorted(P): pop(f, x, y, 15 + R.random() * 4, R.random() * 6)
    g = Art(W, H)
    glass(g, rr(30, 108, W - 60, 208, 14), 8, .1, '#DDF3FB', [streak(62, 120, 26, 180, .25), streak(100, 120, 10, 180, .25)])
    for x in (22, W - 42): g.vol(rr(x, 100, 20, 220, 9), 'trim', e=5)
    roof = f'M10 104Q8 92 22 80L64 40Q74 30 90 30H{W-90}Q{W-74} 30 {W-64} 40L{W-22} 80Q{W-8} 92 {W-10} 104Q{W-12} 120 {W-30} 120H30Q12 120 10 104Z'
    g.cast(roof, 0, 6, 5, .3)
    def stripes(a):
        for i in range(-3, 4):
            if i % 2: a.flat(f'M{cx+i*30-15} 20H{cx+i*30+15}L{cx+i*46+23} 130H{cx+i*46-23}Z', '#FBE8C8')
    g.vol(roof, 'paint', e=13, inner=stripes); g.ball(cx, 24, 17, 'honey')
    return {'popcorn-machine': a, 'popcorn-machine-filling': f, 'popcorn-machine-glass': g}


def pop(a, x, y, r, t):
    q = [(math.cos(t + i * 2.1) * r * .55, math.sin(t + i * 2.1) * r * .45) for i in range(3)]
    a.flat(el(x + 1, y + r * .6, r * .9, r * .5), '#A8621C', .3, 2)
    for i, (dx, dy) in enumerate(q): a.ball(x + dx, y + dy, r * .62, ('#FFFFFF', '#FFF3C9', '#F0BE5A'))
    a.ball(x, y - r * .1, r * .5, ('#FFFFFF', '#FFF8E0', '#F7D27A'))


def candy():
    W, H = 340, 320
    cx, cy = 170, 130
    a = Art(W, H)
    a.shadow(cx, H - 22, 136, 18, .34)
    foot(a, 84, H - 38, 44); foot(a, W - 84, H - 38, 44)
    a.vol(rr(46, 176, W - 92, 120, 36), 'paint', e=15)
    knob(a, 96, 244, 18, turn=30); lamp(a, W - 92, 244, 9, 'honey'); a.vol(rr(cx - 30, 234, 60, 20, 10), 'cream', e=5)
    a.vol(tub(cx, cy, 158, 120, 70, 62, 30), 'trim', e=13, flat=.6)
    a.vol(ring(cx, cy, 160, 64, 12, 8), 'trim', e=5, rule='evenodd', flat=.8)
    a.hole(el(cx, cy + 1, 148, 56), ('#DDE4EF', '#AEB9CD', '#7D89A3'), e=20, o=.45)
    a.vol(can(cx, cy - 8, 30, 26, 11), 'iron', e=6); a.ball(cx, cy - 12, 22, 'honey', 9)
    f = Art(W, H, 0, -30)
    f.add(f'<g clip-path="{f.clip(f"M{cx-148} -40H{cx+148}V{cy}A148 56 0 0 1 {cx-148} {cy}Z")}">')
    for i in range(16):
        t = i * 6.283 / 16; x, y = cx + math.cos(t) * 108, cy + 2 + math.sin(t) * 36
        f.flat(el(x, y, 40, 22), ('#FFB3C7', '#FFD0DE', '#F79DB8')[i % 3], .85, 5)
    for i in range(16):
        t = i * 6.283 / 16 + .2; x, y = cx + math.cos(t) * 108, cy - 2 + math.sin(t) * 36
        f.line(f'M{n(x-26)} {n(y+4)}Q{n(x)} {n(y-12)} {n(x+26)} {n(y+3)}', '#fff', 4, .6, 1.5)
    f.add('</g>')
    p = Art(150, 230)
    p.pipe('M75 120V222', 'cream', 12)
    R = random.Random(1)
    b = [(75, 16), (116, 30), (138, 70), (124, 118), (75, 142), (26, 118), (12, 70), (34, 30)]
    p.vol(blob(b), ('#FFD6E2', '#FFA9C2', '#E873A0'), e=22, flat=.6, hi=[(48, 46, 22, 12, -34, .6)])
    for d in ('M36 60Q66 38 108 56', 'M26 88Q72 66 126 86', 'M40 114Q78 96 112 112'): p.line(d, '#fff', 6, .4, 2.5)
    return {'cotton-candy': a, 'cotton-candy-filling': f, 'cotton-candy-cone': p}


def conveyor():
    # 240 wide pieces that join; the slats layer slides by 48 and starts again
    a = Art(240, 170)
    a.flat('M0 146H240V160H0Z', '#3a1d4d', .25, 6)
    L, B, Dk = RAMP['paint']
    a.add(f'<rect x="0" y="92" width="240" height="58" fill="{a.lin([(0, L), (.25, B), (.75, B), (1, Dk)], 0, 0, 0, 1)}"/>')
    for x in (60, 180): knob(a, x, 124, 13, turn=0)
    L, B, Dk = RAMP['trim']
    a.add(f'<rect x="0" y="8" width="240" height="92" fill="{a.lin([(0, L), (.1, B), (.85, B), (1, Dk)], 0, 0, 0, 1)}"/>')
    a.add(f'<rect x="0" y="20" width="240" height="66" fill="{a.lin([(0, "#2B2145"), (.2, "#4A3F69"), (1, "#56497A")], 0, 0, 0, 1)}"/>')
    s = Art(240, 170)
    for i in range(5): s.line(f'M{i*48+12} 26V80', '#2B2145', 6, .5, 1.5); s.line(f'M{i*48+16} 26V80', '#B5ABD0', 5, .6)
    e = Art(70, 170)
    e.add(f'<path d="M70 146H14V158H70Z" fill="#3a1d4d" opacity=".25" filter="{e.blur(6, "M14 146H70V158H14Z")}"/>')
    e.vol('M80 92H10V116Q10 150 46 150H80Z', 'paint', e=10, bounce=0, dark=.3); e.vol('M80 8H44Q8 8 8 54Q8 100 44 100H80Z', 'trim', e=8, dark=.35, bounce=0)
    e.flat('M80 20H48Q20 20 20 53Q20 86 48 86H80Z', '#4A3F69')
    e.flat('M80 20H48Q20 20 20 53H30Q32 30 52 30H80Z', '#2B2145', .6, 3)
    return {'conveyor': a, 'conveyor-slats': s, 'conveyor-end': e}


def trash():
    W, H = 200, 240
    cx = 100
    a = Art(W, H)
    a.shadow(cx, H - 22, 74, 15, .34)
    a.vol(can(cx, 66, 82, 144, 26, 66), 'leaf', e=15, flat=.6)
    for x in (-44, 0, 44): a.vol(rr(cx + x * .92 - 9, 108, 18, 78, 9), ('#B9EC9C', '#4FB35A', '#2A7F55'), e=5, dark=.5)
    a.vol(ring(cx, 66, 86, 28, 11, 7), 'leaf', e=4, rule='evenodd'); a.hole(el(cx, 67, 75, 21), 'iron', e=10)
    l = Art(W, H, 0, -10)
    d = f'M{cx-90} 62C{cx-84} 26 {cx-44} 14 {cx} 14C{cx+44} 14 {cx+84} 26 {cx+90} 62A90 30 0 0 1 {cx-90} 62Z'
    l.cast(d, 0, 5, 4, .2); l.vol(d, 'leaf', e=12, flat=.55, hi=[(62, 34, 28, 7, -16, .5)])
    l.cast(el(cx, 16, 24, 9), 0, 7, 3, .3); l.vol(rr(cx - 26, 2, 52, 20, 10), 'trim', e=5)
    return {'bin': a, 'bin-lid': l}


def noodle_boiler():
    W, H = 400, 300
    a = Art(W, H)
    a.shadow(W / 2, H - 20, 184, 17, .34)
    foot(a, 66, H - 34, 48); foot(a, W - 66, H - 34, 48)
    a.vol(puff(14, 66, W - 28, H - 94, 38, 3), 'paint', e=14)
    a.vol(rr(14, 16, W - 28, 176, 44), 'trim', e=12, flat=.4)
    d = rr(36, 34, W - 72, 138, 32); a.hole(d, 'iron', e=14)
    a.add(f'<g clip-path="{a.clip(d)}">'); a.vol(rr(36, 58, W - 72, 130, 32), ('#E6F7FB', '#B5DDEA', '#6FAFD6'), e=12, flat=.5, hi=[(110, 78, 44, 7, -5, .8)]); a.add('</g>')
    knob(a, 70, 228, 17, turn=40); dial(a, W - 72, 228, 23, 20)
    b = Art(150, 250)
    b.pipe('M75 116L92 16', 'trim', 13); b.pipe('M88 40L94 8', 'iron', 22)
    t = tub(75, 128, 62, 44, 74, 27, 22); b.flat(t, '#7C88A2', .35)
    b.add(f'<g clip-path="{b.clip(t)}">')
    for i in range(8): b.line(f'M{12+i*18} 110L{30+i*13} 226', '#E4E8F1', 4.5, .9)
    for i in range(4): b.line(f'M8 {142+i*19}Q75 {172+i*19} 142 {142+i*19}', '#C2CBDA', 4.5, .9)
    b.add('</g>')
    b.pipe(el(75, 128, 62, 27), 'trim', 10)
    return {'noodle-boiler': a, 'noodle-boiler-basket': b}


for f in (pizza_oven, skewer, hot_pot, egg_cooker, popcorn, candy, conveyor, trash, noodle_boiler): D.update(f())
