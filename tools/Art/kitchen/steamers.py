import random
from kitchen.parts import *
from kitchen.hobs import soup, flame_ring
D = {}
BAMBOO = ('#F7D9A0', '#DDB06A', '#A87438')


def steamer():
    # tier: stack upwards every 62 units
    W, H = 300, 190
    cx, rx, ry = 150, 132, 58
    t = Art(W, H)
    t.shadow(cx, 140, 124, 34, .3, 10)
    t.vol(can(cx, 72, rx, 58, ry), BAMBOO, e=12, flat=.55)
    for y in (84, 116):
        t.line(f'M{cx-rx+2} {y}A{rx-2} {ry} 0 0 0 {cx+rx-2} {y}', '#A87438', 5, .55)
        t.line(f'M{cx-rx+2} {y+4}A{rx-2} {ry} 0 0 0 {cx+rx-2} {y+4}', '#FBE8C8', 3, .7)
    for s in (-1, 0, 1): t.line(f'M{cx+s*74} {72+ry-abs(s)*10+6}v44', '#A87438', 4, .3, 1)
    t.vol(ring(cx, 72, rx, ry, 14, 9), BAMBOO, e=5, rule='evenodd', flat=.7)
    i = el(cx, 73, rx - 13, ry - 8)
    t.vol(i, ('#E8C184', '#CC9B55', '#8A5A2B'), e=2, flat=.6, lite=0)
    c = t.clip(i); t.add(f'<g clip-path="{c}">')
    for k in range(-5, 6): t.line(f'M{cx+k*24} 12V134', '#8A5A2B', 4, .45); t.line(f'M{cx+k*24+4} 12V134', '#F7D9A0', 3, .45)
    t.add(f'<path d="{i}" fill="none" stroke="#3a1d4d" stroke-width="20" opacity=".5" transform="translate(4 7)" filter="{t.blur(7, i, 20)}"/>')
    t.add('</g>')
    lid = Art(W, H, 0, -20)
    lid.vol(can(cx, 72, rx + 4, 24, ry + 2), BAMBOO, e=9, flat=.55)
    d = f'M{cx-rx-4} 72C{cx-rx+14} 22 {cx-54} 10 {cx} 10C{cx+54} 10 {cx+rx-14} 22 {cx+rx+4} 72A{rx+4} {ry+2} 0 0 1 {cx-rx-4} 72Z'
    lid.vol(d, BAMBOO, e=14, flat=.55, hi=[(cx - 54, 38, 40, 10, -20, .5)])
    c = lid.clip(d); lid.add(f'<g clip-path="{c}">')
    for k in range(-6, 7): lid.line(f'M{cx+k*10} 8Q{cx+k*26} 50 {cx+k*34} 140', '#A87438', 3, .35)
    for k in range(3): lid.line(f'M{cx-rx} {54+k*26}A{rx} {ry} 0 0 0 {cx+rx} {54+k*26}', '#A87438', 3, .3)
    lid.add('</g>')
    lid.cast(el(cx, 14, 22, 12), 1, 8, 3, .35); lid.pipe(f'M{cx-16} 14C{cx-14} -8 {cx+14} -8 {cx+16} 14', 'trim', 12)
    b = Art(W, H + 20)
    b.shadow(cx, 176, 124, 22, .34)
    b.vol(tub(cx, 62, rx + 8, rx - 8, 104, ry, 30), 'paint', e=16, flat=.6)
    b.vol(ring(cx, 62, rx + 12, ry + 4, 16, 10), 'trim', e=6, rule='evenodd', flat=.7)
    b.hole(el(cx, 63, rx - 3, ry - 5), 'iron', e=18)
    c = b.clip(el(cx, 63, rx - 3, ry - 5)); b.add(f'<g clip-path="{c}">')
    b.vol(el(cx, 76, rx - 3, ry - 6), 'sea', e=8, flat=.5, bounce=0, hi=[(cx - 50, 56, 34, 6, -8, .7)]); b.add('</g>')
    return {'steamer-tier': t, 'steamer-lid': lid, 'steamer-base': b}


def rice_cooker():
    W, H = 320, 300
    cx = W / 2
    a = Art(W, H)
    a.shadow(cx, H - 24, 128, 20, .34)
    foot(a, 84, H - 38); foot(a, W - 84, H - 38)
    a.vol(tub(cx, 104, 138, 120, 148, 60, 56), 'paint', e=18, flat=.55, hi=[(48, 190, 10, 34, 4, .35)])
    p = rr(cx - 56, 196, 112, 58, 26)
    a.cast(p, 1, 3, 3, .25); a.vol(p, 'cream', e=7)
    lamp(a, cx - 26, 225, 9, 'honey'); a.vol(rr(cx - 2, 216, 42, 18, 9), 'trim', e=4)
    a.vol(ring(cx, 104, 142, 62, 20, 12), 'trim', e=7, rule='evenodd', flat=.7)
    a.hole(el(cx, 105, 123, 51), 'iron', e=16)
    f = Art(W, H)
    c = f.clip(f'M{cx-123} 0H{cx+123}V105A123 51 0 0 1 {cx-123} 105Z'); f.add(f'<g clip-path="{c}">')
    heap = blob([(cx - 118, 112), (cx - 86, 84), (cx - 30, 66), (cx + 34, 68), (cx + 90, 86), (cx + 118, 112), (cx + 60, 152), (cx - 60, 152)])
    f.vol(heap, 'milk', e=16, flat=.5, dark=.5)
    R = random.Random(4)
    for i in range(46):
        t = i * 2.399; q = math.sqrt((i + .5) / 46)
        x, y = cx + math.cos(t) * 98 * q, 106 + math.sin(t) * 34 * q
        f.group(f'rotate({n(R.random()*180)} {n(x)} {n(y)})'); f.flat(rr(x - 9, y - 3.5, 18, 7, 3.5), '#B9ADD6', .45); f.flat(rr(x - 9, y - 5, 18, 7, 3.5), '#FFFFFF'); f.end()
    f.add('</g>')
    lid = Art(W, H + 30, 0, -30)
    d = f'M{cx-144} 106C{cx-138} 34 {cx-70} 8 {cx} 8C{cx+70} 8 {cx+138} 34 {cx+144} 106A144 62 0 0 1 {cx-144} 106Z'
    lid.vol(d, 'paint', e=18, flat=.55, hi=[(cx - 74, 52, 44, 13, -26, .55)])
    lid.line(f'M{cx-140} 112A142 60 0 0 0 {cx+140} 112', '#F1F4F9', 8, .95)
    k = rr(cx - 44, 20, 88, 30, 15); lid.cast(k, 1, 8, 4, .35); lid.vol(k, 'trim', e=7)
    lid.hole(el(cx + 66, 58, 14, 8), 'iron', e=4)
    return {'rice-cooker': a, 'rice-cooker-rice': f, 'rice-cooker-lid': lid}


def toaster():
    W, H = 320, 270
    a = Art(W, H)
    a.shadow(W / 2, H - 22, 138, 17, .34)
    foot(a, 72, H - 38); foot(a, W - 72, H - 38)
    a.vol(puff(18, 60, W - 36, H - 90, 60, 4), 'paint', e=16)
    a.vol(rr(30, 46, W - 60, 78, 38), 'trim', e=9, flat=.5)
    for y in (56, 88): a.hole(rr(62, y, W - 124, 20, 10), 'iron', e=7)
    for i in range(4): a.vol(rr(86 + i * 40, 152, 22, 58, 11), ('#FF8A71', '#FF8A71', '#B92C3B'), e=5, dark=.3)
    a.hole(rr(W - 44, 118, 14, 86, 7), 'iron', e=4)
    lamp(a, 56, 214, 7, 'honey')
    lv = Art(W, H)
    k = rr(W - 62, 120, 50, 26, 13); lv.cast(k, 2, 6, 4, .4); lv.vol(k, 'iron', e=7)
    g = Art(W, H)
    for y in (56, 88): g.flat(rr(62, y, W - 124, 20, 10), g.lin([(0, '#F0523D'), (.5, '#FFB23E'), (1, '#FFF3B0')], 0, 0, 0, 1), .95)
    g.flat(rr(62, 20, W - 124, 84, 20), g.lin([(0, '#FFB23E', 0), (1, '#FFB23E', .55)], 0, 0, 0, 1), 1, 5)
    return {'toaster': a, 'toaster-lever': lv, 'toaster-glow': g}


def waffle_iron():
    W, H = 320, 270
    cx = 160
    a = Art(W, H)
    a.shadow(cx, H - 24, 132, 20, .34)
    foot(a, 84, H - 40); foot(a, W - 84, H - 40)
    a.vol(tub(cx, 130, 142, 128, 88, 74, 34), 'paint', e=15, flat=.55)
    a.vol(el(cx, 130, 142, 76), 'trim', e=8, flat=.6)
    plate = el(cx, 131, 122, 62)
    a.hole(plate, 'iron', e=12)
    c = a.clip(plate); a.add(f'<g clip-path="{c}">')
    for i in range(-3, 4):
        for j in range(-3, 4):
            x, y = cx + i * 36 + 0, 131 + j * 19
            a.vol(rr(x - 13, y - 7, 26, 14, 5), ('#9A8DBC', '#655888', '#3B3060'), e=3, flat=.7, bounce=0)
    a.add('</g>')
    a.pipe(f'M{cx} 226V246', 'iron', 26); lamp(a, cx - 52, 218, 8, 'leaf'); lamp(a, cx + 52, 218, 8, 'tomato')
    lo = Art(W, H + 60, 0, -60)   # lid standing open behind the plate
    d = el(cx, 36, 136, 84)
    lo.vol(d, 'paint', e=14, flat=.5); lo.vol(el(cx, 42, 122, 72), 'trim', e=6, flat=.6)
    p2 = el(cx, 43, 110, 62); lo.hole(p2, 'iron', e=10)
    c = lo.clip(p2); lo.add(f'<g clip-path="{c}">')
    for i in range(-3, 4):
        for j in range(-3, 4): lo.vol(rr(cx + i * 34 - 12, 43 + j * 21 - 8, 24, 16, 5), ('#9A8DBC', '#655888', '#3B3060'), e=3, flat=.7, bounce=0)
    lo.add('</g>')
    lc = Art(W, H)
    d = f'M{cx-144} 132C{cx-140} 66 {cx-72} 40 {cx} 40C{cx+72} 40 {cx+140} 66 {cx+144} 132A144 76 0 0 1 {cx-144} 132Z'
    lc.vol(d, 'paint', e=17, flat=.55, hi=[(cx - 74, 84, 44, 12, -24, .55)])
    lc.line(f'M{cx-140} 138A142 74 0 0 0 {cx+140} 138', '#F1F4F9', 7, .95)
    k = rr(cx - 22, 178, 44, 52, 16); lc.cast(k, 1, 6, 4, .35); lc.vol(k, 'iron', e=7)
    return {'waffle-iron': a, 'waffle-iron-lid-open': lo, 'waffle-iron-lid': lc}


def coffee():
    W, H = 400, 380
    a = Art(W, H)
    a.shadow(W / 2, H - 24, 180, 18, .34)
    foot(a, 70, H - 40, 50); foot(a, W - 70, H - 40, 50)
    # back column, head and drip tray
    a.vol(rr(26, 150, W - 52, 190, 28), ('#B5ABD0', '#6F6391', '#3B3060'), e=12, flat=.5, lite=.4)
    a.flat(rr(44, 168, W - 88, 150, 18), '#2B2145', .35, 6)
    a.box(14, 26, W - 28, 160, 44, 'paint', r=38)
    d = rr(14, 292, W - 28, 58, 24); a.cast(d, 0, -4, 6, .35); a.vol(d, 'paint', e=12)
    a.vol(rr(34, 282, W - 68, 26, 13), 'trim', e=6, flat=.6)
    for i in range(11): a.flat(rr(54 + i * 27, 290, 16, 8, 4), '#4A3F69', .8)
    dial(a, W / 2, 114, 30, 20)
    knob(a, 66, 114, 17, turn=-40); knob(a, W - 66, 114, 17, turn=20)
    a.ball(W / 2 - 62, 114, 8, 'leaf'); a.ball(W / 2 + 62, 114, 8, 'honey')
    for x in (122, W - 122):
        a.vol(rr(x - 34, 176, 68, 28, 10), 'trim', e=7); a.vol(rr(x - 26, 200, 52, 18, 8), 'trim', e=5)
        a.pipe(f'M{x} 214v10', 'trim', 12)
    s = Art(W, H)
    for x in (122, W - 122):
        s.line(f'M{x} 226V286', '#472322', 9); s.line(f'M{x-1.5} 226V286', '#A9694A', 4, .9)
    return {'coffee-machine': a, 'coffee-machine-stream': s}


def tea_urn():
    W, H = 300, 400
    cx = 150
    a = Art(W, H)
    a.shadow(cx, H - 26, 104, 18, .34)
    a.vol(rr(cx - 92, H - 62, 184, 32, 14), 'trim', e=7)
    a.vol(can(cx, H - 108, 44, 46, 12, 70), 'trim', e=8)
    for s in (-1, 1):
        h = f'M{cx+s*92} 150C{cx+s*146} 138 {cx+s*146} 216 {cx+s*88} 206'
        a.line(h, '#3a1d4d', 17, .25, 4); a.pipe(h, 'trim', 16)
    body = f'M{cx-86} 104C{cx-124} 160 {cx-104} 262 {cx-46} 296Q{cx} 312 {cx+46} 296C{cx+104} 262 {cx+124} 160 {cx+86} 104Q{cx} 124 {cx-86} 104Z'
    a.vol(body, 'paint', e=18, flat=.6, hi=[(cx - 66, 176, 12, 42, 8, .5)])
    a.vol(rr(cx - 94, 88, 188, 30, 15), 'trim', e=7)
    a.line(f'M{cx-96} 232Q{cx} 264 {cx+96} 232', '#F1F4F9', 6, .7)
    # tap
    a.cast(el(cx, 236, 26), 2, 6, 4, .35); a.ball(cx, 236, 25, 'trim')
    a.pipe(f'M{cx} 240V274', 'trim', 18); a.vol(rr(cx - 26, 208, 52, 15, 7), 'iron', e=4)
    lid = Art(W, H)
    lid.vol(f'M{cx-82} 92C{cx-74} 52 {cx-40} 40 {cx} 40C{cx+40} 40 {cx+74} 52 {cx+82} 92Q{cx} 108 {cx-82} 92Z', 'paint', e=13, flat=.6, hi=[(cx - 36, 60, 22, 8, -20, .5)])
    lid.ball(cx, 32, 18, 'trim')
    s = Art(W, H)
    s.line(f'M{cx} 282V350', '#C9781B', 9); s.line(f'M{cx-2} 282V350', '#FFE58A', 3.5, .9)
    return {'tea-urn': a, 'tea-urn-lid': lid, 'tea-urn-stream': s}


for f in (steamer, rice_cooker, toaster, waffle_iron, coffee, tea_urn): D.update(f())
