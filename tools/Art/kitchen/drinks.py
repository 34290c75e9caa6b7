import random
from kitchen.parts import *
from kitchen.hobs import soup, flame_ring
D = {}


def juice(places):
    """Glass tanks on a painted base, one tap for each cup place (156 apart)."""
    W, H = 44 + 156 * places, 390
    a, f, s = Art(W, H), Art(W, H), Art(W, H)
    a.shadow(W / 2, H - 22, W * .46, 17, .34)
    foot(a, 52, H - 38, 40); foot(a, W - 52, H - 38, 40)
    a.vol(rr(24, 178, W - 48, 170, 24), ('#B5ABD0', '#6F6391', '#3B3060'), e=12, flat=.5, lite=.4)
    a.flat(rr(40, 210, W - 80, 110, 18), '#2B2145', .3, 6)
    a.vol(rr(14, 148, W - 28, 62, 26), 'paint', e=12)
    d = rr(14, 306, W - 28, 46, 20); a.cast(d, 0, -4, 6, .35); a.vol(d, 'paint', e=10)
    a.vol(rr(30, 296, W - 60, 24, 12), 'trim', e=6, flat=.6)
    for i in range(places):
        cx = 22 + 78 + 156 * i
        tank = rr(cx - 62, 34, 124, 128, 30)
        a.flat(tank, '#EAF9FF', .55)
        a.hole(rr(cx - 56, 122, 112, 36, 18), ('#9FB4CC', '#6F86A8', '#4E6286'), e=6, o=.3)
        # juice
        c = f.clip(rr(cx - 55, 40, 110, 116, 25)); f.add(f'<g clip-path="{c}">')
        f.vol(rr(cx - 55, 64, 110, 94, 16), 'fill', e=11, flat=.5)
        f.vol(el(cx, 66, 55, 10), ('#FFC06E', '#FFC06E', '#F58A33'), e=2, dark=.2, bounce=0)
        for x, y, r in ((-28, 104, 5), (18, 92, 4), (32, 126, 6), (-8, 134, 4)): f.flat(el(cx + x, y, r), '#fff', .35)
        f.add('</g>')
        g = rr(cx - 62, 34, 124, 128, 30)
        glass(f, g, 8, .08, '#EAF9FF', [rr(cx - 48, 50, 13, 92, 6)])
        lid = rr(cx - 66, 18, 132, 32, 16); f.cast(lid, 0, 4, 4, .25); f.vol(lid, 'trim', e=8); f.ball(cx, 16, 12, 'paint', 10)
        # tap
        p = rr(cx - 22, 168, 44, 28, 11); f.cast(p, 1, 4, 3, .35); f.vol(p, 'trim', e=6)
        f.vol(rr(cx - 10, 192, 20, 24, 7), 'trim', e=5); f.vol(rr(cx - 14, 154, 28, 22, 9), 'iron', e=5)
        s.line(f'M{cx} 220V294', '#C2551C', 10); s.line(f'M{cx} 220V294', '#F58A33', 8); s.line(f'M{cx-2} 220V294', '#FFC06E', 3.5, .9)
    return {f'juice-machine-{places}': a, f'juice-machine-{places}-tank': f, f'juice-machine-{places}-stream': s}


def cola():
    W, H = 360, 380
    a = Art(W, H)
    a.shadow(W / 2, H - 22, 164, 17, .34)
    foot(a, 70, H - 38, 50); foot(a, W - 70, H - 38, 50)
    a.vol(rr(34, 170, W - 68, 176, 24), 'trim', e=12, flat=.5)
    a.hole(rr(52, 186, W - 104, 126, 18), 'iron', e=14)
    a.box(16, 14, W - 32, 176, 40, 'paint', r=60)
    band = rr(42, 84, W - 84, 56, 28); a.cast(band, 1, 3, 3, .25); a.vol(band, 'cream', e=8)
    for i in range(3):
        x = W / 2 - 78 + i * 78; a.ball(x, 112, 17, ('plum', 'honey', 'leaf')[i])
        a.flat(el(x - 3, 108, 4), '#fff', .6); a.flat(el(x + 5, 116, 3), '#fff', .5)
        a.cast(rr(x - 15, 184, 30, 26, 9), 1, 4, 3, .3); a.vol(rr(x - 15, 180, 30, 28, 9), 'trim', e=6)
        a.vol(rr(x - 7, 204, 14, 16, 5), 'iron', e=3)
    d = rr(18, 304, W - 36, 48, 20); a.cast(d, 0, -4, 6, .35); a.vol(d, 'paint', e=10)
    a.vol(rr(36, 294, W - 72, 24, 12), 'trim', e=6, flat=.6)
    s = Art(W, H)
    for i in range(3):
        x = W / 2 - 78 + i * 78
        s.line(f'M{x} 222V292', '#C2551C', 9); s.line(f'M{x} 222V292', '#F58A33', 7); s.line(f'M{x-1.5} 222V292', '#FFC06E', 3, .9)
    return {'cola-machine': a, 'cola-machine-stream': s}


def blender():
    W, H = 240, 370
    cx = 120
    a = Art(W, H)
    a.shadow(cx, H - 24, 92, 16, .34)
    foot(a, cx - 52, H - 38, 36); foot(a, cx + 52, H - 38, 36)
    a.vol(f'M{cx-66} 232Q{cx} 222 {cx+66} 232L{cx+88} 320Q{cx+90} 346 {cx+62} 346H{cx-62}Q{cx-90} 346 {cx-88} 320Z', 'paint', e=14, flat=.55)
    knob(a, cx, 296, 21, turn=30); a.ball(cx - 52, 304, 7, 'leaf'); a.ball(cx + 52, 304, 7, 'honey')
    a.vol(rr(cx - 62, 216, 124, 26, 13), 'trim', e=7)
    f = Art(W, H)
    liq = f'M{cx-72} 108L{cx-56} 208Q{cx-54} 218 {cx-42} 218H{cx+42}Q{cx+54} 218 {cx+56} 208L{cx+72} 108Z'
    f.vol(liq, 'fill', e=12, flat=.5); f.vol(el(cx, 108, 72, 13), ('#FFC06E', '#FFC06E', '#F58A33'), e=3, dark=.2, bounce=0)
    for x, y, r in ((-30, 150, 6), (20, 136, 5), (34, 176, 6), (-10, 186, 5), (-36, 190, 4)): f.flat(el(cx + x, y, r), '#fff', .4)
    j = Art(W, H)
    jar = f'M{cx-84} 44L{cx-62} 212Q{cx-60} 224 {cx-46} 224H{cx+46}Q{cx+60} 224 {cx+62} 212L{cx+84} 44Z'
    h = f'M{cx+80} 78C{cx+122} 76 {cx+118} 168 {cx+70} 166'
    j.line(h, '#6FAFD6', 17, .8); j.line(h, '#BFE6F5', 13, .95); j.line(h, '#fff', 4, .8, 1)
    glass(j, jar, 9, .2, '#BFE6F5', [f'M{cx-64} 62L{cx-48} 196H{cx-34}L{cx-44} 62Z'])
    for y in (112, 146, 180): j.line(f'M{cx+22} {y}H{cx+46}', '#fff', 4, .8)
    lid = rr(cx - 92, 22, 184, 34, 16); j.cast(lid, 0, 4, 4, .25); j.vol(lid, 'iron', e=8); j.vol(rr(cx - 30, 4, 60, 26, 11), 'trim', e=6)
    return {'blender': a, 'blender-filling': f, 'blender-jar': j}


def soft_serve():
    W, H = 340, 420
    cx = W / 2
    a = Art(W, H)
    a.shadow(cx, H - 22, 152, 17, .34)
    foot(a, 66, H - 38, 48); foot(a, W - 66, H - 38, 48)
    a.vol(rr(40, 170, W - 80, 210, 22), 'trim', e=12, flat=.5)
    a.hole(rr(58, 200, W - 116, 140, 18), ('#8FA0BC', '#66779A', '#4A587A'), e=14, o=.4)
    a.box(16, 28, W - 32, 186, 44, 'paint', r=50)
    # sign: a clay cone
    a.cast(el(cx, 120, 48, 40), 1, 4, 4, .25); a.vol(el(cx, 120, 48, 40), 'cream', e=8)
    a.vol(poly([(cx - 16, 122), (cx + 16, 122), (cx, 152)], 5), 'toast', e=4); a.ball(cx, 112, 17, 'rose', 15)
    for x in (cx - 66, cx + 66):
        a.vol(rr(x - 24, 204, 48, 26, 10), 'trim', e=6); a.vol(rr(x - 13, 226, 26, 18, 7), 'trim', e=4)
        a.cast(rr(x - 8, 164, 16, 48, 8), 2, 6, 4, .4); a.vol(rr(x - 8, 160, 16, 48, 8), 'iron', e=4); a.ball(x, 160, 15, 'honey')
    d = rr(18, 338, W - 36, 48, 20); a.cast(d, 0, -4, 6, .35); a.vol(d, 'paint', e=10)
    a.vol(rr(36, 328, W - 72, 24, 12), 'trim', e=6, flat=.6)
    return {'soft-serve': a}


def freezer(places=3):
    W, H = 52 + 172 * places, 300
    a = Art(W, H)
    a.shadow(W / 2, H - 20, W * .47, 16, .34)
    a.vol(puff(14, 60, W - 28, H - 84, 36, 3), 'paint', e=14)
    for i in range(places): 
        x = 26 + 172 * i
        d = rr(x + 10, 214, 152, 44, 20); a.vol(d, ('#FF8A71', '#FF8A71', '#B92C3B'), e=7, dark=.35)
    a.vol(rr(14, 14, W - 28, 188, 40), 'trim', e=12, flat=.4)
    for i in range(places): a.hole(rr(34 + 172 * i - 4, 32, 160, 146, 28), ('#DDF3FB', '#A9CFE6', '#6E93BD'), e=12, o=.4)
    # one tub of ice cream: place it at (30 + 172 i, 32)
    t = Art(160, 146)
    t.vol(rr(6, 8, 148, 132, 26), 'steel', e=7, flat=.5)
    c = t.clip(rr(16, 18, 128, 112, 20)); t.add(f'<g clip-path="{c}">')
    t.vol(rr(16, 18, 128, 112, 20), 'fill', e=10, flat=.5)
    for y, o in ((44, 0), (74, 12), (104, -6)):
        t.line(f'M{10+o} {y+7}Q{50+o} {y-17} {80+o} {y+5}T{158+o} {y+3}', '#C2551C', 7, .35, 2.5); t.line(f'M{10+o} {y}Q{50+o} {y-24} {80+o} {y-2}T{158+o} {y-4}', '#FFC06E', 11, .85, 2)
    t.add('</g>')
    dr = Art(172, 180)
    p = rr(4, 4, 164, 168, 30)
    glass(dr, p, 9, .3, '#DDF3FB', [streak(34, 0, 30, 180, .3), streak(76, 0, 12, 180, .3)])
    dr.vol(p + cut(14, 14, 144, 148, 22), 'trim', e=5, rule='evenodd'); handle(dr, 54, 146, 64, 'iron', 15, 8)
    return {f'freezer-{places}': a, 'freezer-tub': t, 'freezer-door': dr}


def board():
    W, H = 330, 220
    a = Art(W, H)
    a.foot = (W / 2, 184)
    a.shadow(W / 2, 128, 152, 78, .3, 10)
    d = f'M46 20H{W-46}Q{W-24} 20 {W-20} 42L{W-8} 168Q{W-8} 192 {W-32} 192H32Q8 192 8 168L20 42Q24 20 46 20Z'
    a.vol(d, 'wood', e=12, flat=.5)
    top = f'M48 18H{W-48}Q{W-28} 18 {W-26} 38L{W-14} 152Q{W-14} 172 {W-36} 172H36Q14 172 14 152L26 38Q28 18 48 18Z'
    L, B, Dk = RAMP['wood']
    a.vol(top, ('#F3C58C', '#DB9F61', '#A5682F'), e=10, flat=.5)
    c = a.clip(top); a.add(f'<g clip-path="{c}">')
    for y, b in ((52, 8), (84, -7), (118, 9), (148, -5)): a.line(f'M0 {y}C90 {y+b} 200 {y-b} {W} {y+b*.5}', '#B9743E', 4, .35, .8)
    a.add('</g>')
    a.hole(rr(W / 2 - 30, 30, 60, 17, 8), 'wood', e=5)
    k = Art(220, 74)
    k.cast(rr(8, 20, 130, 40, 12), 2, 6, 4, .3)
    k.vol('M10 24Q8 14 22 14H132Q140 14 140 24V52Q140 60 130 60H70C36 58 14 46 10 24Z', 'steel', e=7, flat=.7, hi=[(70, 22, 46, 4, 0, .8)])
    k.vol(rr(134, 12, 78, 26, 12), 'iron', e=6); k.ball(158, 25, 4, 'steel'); k.ball(188, 25, 4, 'steel')
    return {'cutting-board': a, 'knife': k}


def salad_bowl():
    W, H = 260, 190
    cx, cy, rx, ry = 130, 62, 116, 50
    a = Art(W, H)
    a.shadow(cx, H - 26, 84, 18, .32)
    a.vol(basin(cx, cy, rx, 96, ry, .46), 'wood', e=15, flat=.6, hi=[(58, 110, 9, 24, -18, .35)])
    a.vol(ring(cx, cy, rx, ry, 10, 7), ('#F3C58C', '#DB9F61', '#A5682F'), e=4, rule='evenodd', flat=.7)
    a.hole(el(cx, cy + 1, rx - 9, ry - 6), 'wood', e=20)
    f = Art(W, H)
    f.add(f'<g clip-path="{f.clip(f"M{cx-rx+9} -40H{cx+rx-9}V{cy}A{rx-9} {ry-6} 0 0 1 {cx-rx+9} {cy}Z")}">')
    R = random.Random(3)
    for i in range(13):
        t = i * 2.399; q = math.sqrt(i / 13)
        x, y = cx + math.cos(t) * 82 * q, cy + 8 + math.sin(t) * 28 * q - 10 * (1 - q)
        r = 30
        p = [(x + math.cos(u * .5236) * r * (1 + .09 * (-1) ** u), y + math.sin(u * .5236) * r * .74 * (1 + .09 * (-1) ** u)) for u in range(12)]
        f.cast(blob(p), 1, 5, 3, .25); f.vol(blob(p), ('leaf', ('#C9F09A', '#7CCB52', '#3F9648'))[i % 2], e=7, flat=.7, bounce=0)
        f.line(f'M{n(x-12)} {n(y+6)}Q{n(x)} {n(y-2)} {n(x+14)} {n(y-6)}', '#DDF7B8', 3, .6)
    for i, (x, y) in enumerate(((-50, -4), (26, -16), (54, 8), (-8, 14))):
        f.cast(el(cx + x, cy + y, 17, 14), 1, 4, 2, .3); f.ball(cx + x, cy + y, 17, 'tomato', 14)
    for x, y in ((-22, -12), (42, -4), (-60, 14), (8, 2)):
        f.vol(rr(cx + x - 12, cy + y - 5, 24, 12, 6), 'honey', e=4)
    f.add('</g>')
    return {'salad-bowl': a, 'salad-bowl-filling': f}


def chopper():
    W, H = 340, 370
    cx = W / 2
    a = Art(W, H)
    a.shadow(cx, H - 22, 150, 17, .34)
    foot(a, 70, H - 38, 48); foot(a, W - 70, H - 38, 48)
    a.vol(puff(26, 214, W - 52, 130, 40, 4), 'paint', e=15)
    a.vol(rr(40, 196, W - 80, 36, 18), 'trim', e=9)
    dial(a, 96, 288, 25, 30)
    b = rr(cx - 22, 264, 112, 46, 23); a.cast(b, 1, 4, 4, .3); a.vol(b, 'leaf', e=9); a.vol(poly([(cx + 24, 276), (cx + 48, 287), (cx + 24, 298)], 5), 'milk', e=2)
    bl = Art(W, H)
    bl.pipe(f'M{cx} 204V120', 'trim', 16)
    for y, s in ((184, 1), (150, -1)):
        bl.vol(f'M{cx} {y-7}C{cx+s*40} {y-20} {cx+s*80} {y-12} {cx+s*92} {y+4}C{cx+s*60} {y+2} {cx+s*30} {y+8} {cx} {y+7}Z', 'steel', e=4, flat=.9)
        bl.vol(f'M{cx} {y-7}C{cx-s*40} {y-14} {cx-s*70} {y-4} {cx-s*84} {y+12}C{cx-s*56} {y+6} {cx-s*30} {y+8} {cx} {y+7}Z', 'steel', e=4, flat=.9)
    bl.ball(cx, 116, 15, 'tomato')
    j = Art(W, H)
    jar = f'M52 74L62 188Q64 206 84 206H{W-84}Q{W-64} 206 {W-62} 188L{W-52} 74Z'
    glass(j, jar, 11, .2, '#BFE6F5', [f'M74 88L84 188H104L98 88Z'])
    lid = f'M44 76C48 44 96 26 {cx} 26C{W-96} 26 {W-48} 44 {W-44} 76Q{W-44} 90 {W-60} 90H60Q44 90 44 76Z'
    j.cast(lid, 0, 5, 4, .2); j.vol(lid, 'paint', e=12, hi=[(112, 48, 42, 9, -10, .5)]); j.ball(cx, 24, 20, 'trim', 16)
    f = Art(W, H)
    R = random.Random(9)
    for i in range(30):
        x, y = 76 + R.random() * (W - 152), 128 + R.random() * 64
        rp = ('leaf', ('#C9F09A', '#7CCB52', '#3F9648'), 'tomato', 'honey', 'leaf')[i % 5]
        f.group(f'rotate({n(R.random()*180)} {n(x)} {n(y)})'); f.vol(rr(x - 17, y - 9, 34, 18, 8), rp, e=5, flat=.8, bounce=0); f.end()
    return {'chopper': a, 'chopper-blade': bl, 'chopper-filling': f, 'chopper-jar': j}


for f in (lambda: juice(1), lambda: juice(2), lambda: juice(3), cola, blender, soft_serve, lambda: freezer(3), board, salad_bowl, chopper): D.update(f())
