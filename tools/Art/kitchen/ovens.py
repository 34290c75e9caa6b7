import random

from clay.kitchen import Art
from clay.numbers import tenths as n
from clay.outlines import cut, el, puff, rr
from kitchen.parts import chamber, dial, foot, glass, handle, knob, lamp, streak

D = {}


def cake_oven(places=2):
    W, H = 84 + 156 * places, 330
    a = Art(W, H)
    a.shadow(W / 2, H - 22, W * 0.46, 17, 0.34)
    foot(a, 62, H - 38)
    foot(a, W - 62, H - 38)
    a.box(14, 14, W - 28, H - 40, 50, 'paint', r=42)
    f = rr(38, 116, W - 76, 168, 32)
    a.cast(f, 2, 5, 5, 0.35)
    a.vol(f, 'trim', edge=9)
    chamber(a, rr(52, 130, W - 104, 140, 22), 52, 130, W - 104, 140)
    for y in (248, 256):
        a.line(f'M62 {y}H{W - 62}', '#E4DCF4' if y == 248 else '#2B2145', 5 if y == 248 else 4, 0.9)
    for i in range(2 * places * 2):
        x = 72 + i * (W - 144) / (4 * places - 1)
        a.line(f'M{n(x)} 249L{n(x + (x - W / 2) * 0.03)} 262', '#8E84AE', 4, 0.8)
    knob(a, 66, 91, 14, turn=-40)
    if places > 1:
        knob(a, 104, 91, 14, turn=30)
        a.hole(rr(W / 2 - 44, 78, 88, 26, 13), 'iron', edge=6)
        for i in range(3):
            a.flat(el(W / 2 - 22 + i * 22, 91, 5), '#FFD978', 0.9)
    lamp(a, W - 62, 91, 8, 'leaf')
    g = Art(W, H)
    d = rr(52, 130, W - 104, 140, 22)
    g.flat(d, g.rad([(0, '#FFF3B0', 0.95), (0.55, '#FFB23E', 0.8), (1, '#F0523D', 0.5)], 0.5, 0.95, 0.85))
    g.line(f'M70 139H{W - 70}', '#FFF8EA', 7, 0.9, 3)
    door = Art(W, H)
    fr = rr(42, 120, W - 84, 160, 28)
    door.vol(fr + cut(62, 138, W - 124, 122, 18), 'trim', edge=8, rule='evenodd')
    glass(door, rr(62, 138, W - 124, 122, 18), 8, 0.16, '#DDF3FB', [streak(W * 0.3, 130, 30, 140), streak(W * 0.3 + 46, 130, 12, 140)])
    handle(door, W / 2 - 62, 262, 124, 'paint', 17)
    return {'cake-oven-%d' % places: a, 'cake-oven-%d-glow' % places: g, 'cake-oven-%d-door' % places: door}


def oven():
    W, H = 430, 370
    a = Art(W, H)
    a.shadow(W / 2, H - 22, W * 0.46, 18, 0.34)
    foot(a, 70, H - 38, 52)
    foot(a, W - 70, H - 38, 52)
    a.box(14, 14, W - 28, H - 42, 56, 'cream', r=46)
    # painted band that carries the knobs
    b = rr(26, 84, W - 52, 54, 22)
    a.cast(b, 0, 3, 3, 0.2)
    a.vol(b, 'paint', edge=9)
    for i, t in enumerate((-40, 20, -10)):
        knob(a, 62 + i * 46, 111, 16, turn=t)
    dial(a, W - 70, 111, 23)
    arch = f'M52 310V232C52 176 92 154 150 154H{W - 150}C{W - 92} 154 {W - 52} 176 {W - 52} 232V310Q{W - 52} 322 {W - 66} 322H66Q52 322 52 310Z'
    a.cast(arch, 2, 4, 4, 0.3)
    a.vol(arch, 'trim', edge=9)
    hole = f'M68 300V236C68 190 104 170 154 170H{W - 154}C{W - 104} 170 {W - 68} 190 {W - 68} 236V300Q{W - 68} 308 {W - 78} 308H78Q68 308 68 300Z'
    chamber(a, hole, 68, 170, W - 136, 138)
    a.line(f'M76 288H{W - 76}', '#E4DCF4', 6, 0.95)
    a.line(f'M76 296H{W - 76}', '#2B2145', 4, 0.8)
    g = Art(W, H)
    g.flat(hole, g.rad([(0, '#FFF3B0', 0.95), (0.5, '#FFB23E', 0.82), (1, '#F0523D', 0.5)], 0.5, 1, 0.85))
    door = Art(W, H)
    inner = f'M{W - 88} 294V240C{W - 88} 204 {W - 118} 188 {W - 158} 188H158C118 188 88 204 88 240V294Z'
    door.vol(arch + inner, 'trim', edge=8, rule='evenodd')
    glass(
        door,
        f'M88 294V240C88 204 118 188 158 188H{W - 158}C{W - 118} 188 {W - 88} 204 {W - 88} 240V294Z',
        8,
        0.16,
        '#DDF3FB',
        [streak(130, 180, 34, 120), streak(182, 180, 13, 120)],
    )
    handle(door, W / 2 - 76, 300, 152, 'paint', 18)
    return {'oven': a, 'oven-glow': g, 'oven-door': door}


def grill(places):
    W, H = 56 + places * 196, 300
    a = Art(W, H)
    a.shadow(W / 2, H - 20, W * 0.47, 17, 0.34)
    foot(a, 60, H - 34, 48)
    foot(a, W - 60, H - 34, 48)
    # deep top: the grate lies in it
    top = rr(14, 20, W - 28, 200, 44)
    a.vol(puff(14, 60, W - 28, H - 88, 40, 3), 'paint', edge=14)
    a.vol(top, 'trim', edge=12, flat=0.35)
    a.line(f'M50 216H{W - 50}', '#3a1d4d', 8, 0.25, 4)
    for i in range(places):
        x = 32 + i * 196
        d = rr(x, 36, 188, 166, 30)
        a.hole(d, 'iron', edge=16)
        # coals
        c = a.clip(d)
        a.add(f'<g clip-path="{c}">')
        coals(a, x, 36, ('#8B7DAE', '#56497A', '#2F2450'), random.Random(7 + i))
        a.add('</g>')
        bars(a, x, 36)
    for i in range(places):
        knob(a, 32 + i * 196 + 94, 244, 17, turn=-40 + i * 35)
    out = {'grill-%d' % places: a}
    return out


def coals(a, x, y, ramp, R):
    for r in range(4):
        for q in range(5):
            rad = 19 + R.random() * 5
            a.ball(x + 18 + q * 38 + (r % 2) * 16 + R.random() * 6, y + 20 + r * 40 + R.random() * 8, rad, ramp, rad * 0.78)


def bars(a, x, y):
    c = a.clip(rr(x, y, 188, 166, 30))
    a.add(f'<g clip-path="{c}">')
    for j in range(5):
        bx = x + 18 + j * 38
        a.line(f'M{n(bx + 5)} {y - 4}V{y + 172}', '#2B2145', 10, 0.45, 3)
        a.pipe(f'M{n(bx)} {y - 6}V{y + 172}', ('#B5ABD0', '#6F6391', '#3B3060'), 12)
    a.add('</g>')


def grill_glow():
    """One place: 188 x 166, put at (32 + 196 i, 36) of the grill."""
    W, H = 188, 166
    d = rr(0, 0, W, H, 30)
    g = Art(W, H)
    g.flat(d, g.rad([(0, '#F2782F'), (0.6, '#C9442B'), (1, '#6B2440')], 0.5, 0.5, 0.72))
    c = g.clip(d)
    g.add(f'<g clip-path="{c}">')
    coals(g, 0, 0, ('#FFC766', '#EE7A33', '#B73A2C'), random.Random(3))
    g.flat(d, g.rad([(0, '#FFB23E', 0.55), (0.6, '#F5822F', 0.3), (1, '#6B2440', 0.45)], 0.5, 0.5, 0.74))
    g.add('</g>')
    bars(g, 0, 0)
    return {'grill-glow': g}


for f in (lambda: cake_oven(2), oven, lambda: grill(3), grill_glow):
    D.update(f())
