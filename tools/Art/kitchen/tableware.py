from clay.kitchen import Art
from clay.outlines import basin, blob, can, el, ring, rr, tub
from kitchen.parts import glass

D = {}
WICKER = ('#F3C98B', '#D69A4E', '#9A6128')


def plate(rx=112, ry=58):
    W, H = 2 * rx + 36, 2 * ry + 48
    cx, cy = W / 2, ry + 8
    a = Art(W, H)
    a.shadow(cx, cy + ry * 0.5, rx * 0.9, ry * 0.8, 0.34, 9)
    a.vol(tub(cx, cy, rx, rx * 0.66, 20, ry, 12), ('#FFFFFF', '#E2DAF2', '#A597C6'), edge=6, flat=0.8)
    a.vol(el(cx, cy, rx, ry), 'milk', edge=7, flat=0.7, dark=0.35)
    a.vol(ring(cx, cy, rx * 0.93, ry * 0.92, 7, 5), 'trim', edge=2, rule='evenodd', flat=0.9)
    a.vol(el(cx, cy + 1, rx * 0.68, ry * 0.66), ('#F4F0FB', '#FFFFFF', '#FFFFFF'), edge=0, flat=1)
    a.add(
        f'<g clip-path="{a.clip(el(cx, cy + 1, rx * 0.68, ry * 0.66))}"><path d="{el(cx, cy + 1, rx * 0.68, ry * 0.66)}" fill="none" stroke="#A597C6" stroke-width="11" opacity=".55" transform="translate(3 5)" filter="{a.blur(4, el(cx, cy + 1, rx * 0.68, ry * 0.66), 11)}"/></g>'
    )
    return a


def tray():
    W, H = 330, 200
    a = Art(W, H)
    a.shadow(W / 2, 112, 152, 70, 0.32, 10)
    d = f'M52 14H{W - 52}Q{W - 32} 14 {W - 28} 34L{W - 10} 138Q{W - 10} 166 {W - 38} 166H38Q10 166 10 138L28 34Q32 14 52 14Z'
    a.vol(d, 'paint', edge=10, flat=0.5)
    i = f'M62 28H{W - 62}Q{W - 46} 28 {W - 43} 42L{W - 29} 126Q{W - 29} 146 {W - 50} 146H50Q29 146 29 126L43 42Q46 28 62 28Z'
    a.hole(i, ('#FF8A71', '#F0523E', '#B92C3B'), edge=9, opacity=0.45)
    a.line(f'M56 134Q{W / 2} 140 {W - 56} 134', '#FFFFFF', 5, 0.25, 2)
    return a


def wood_plate():
    W, H = 280, 170
    a = Art(W, H)
    a.shadow(W / 2, 92, 126, 56, 0.32, 9)
    a.vol(tub(W / 2, 68, 128, 118, 22, 54, 14), 'wood', edge=8)
    t = el(W / 2, 68, 128, 56)
    a.vol(t, ('#F3C58C', '#DB9F61', '#A5682F'), edge=9, flat=0.5)
    a.add(f'<g clip-path="{a.clip(t)}">')
    for y, b in ((36, 6), (58, -6), (82, 7), (102, -4)):
        a.line(f'M0 {y}C80 {y + b} 180 {y - b} {W} {y + b * 0.5}', '#B9743E', 4, 0.35, 0.8)
    a.add('</g>')
    a.line(el(W / 2, 68, 108, 45), '#A5682F', 5, 0.4)
    a.line(el(W / 2, 70, 108, 45), '#FFE0B0', 3, 0.5)
    return a


def bowl(rx=100, ry=44, h=78, ramp='paint', foot=0.5):
    """Back and front: the food stands between them."""
    W, H = 2 * rx + 28, h + 2 * ry + 20
    cx, cy = W / 2, ry + 8
    a = Art(W, H)
    a.shadow(cx, cy + h + 8, rx * 0.78, 16, 0.34)
    a.vol(basin(cx, cy, rx, h, ry, foot), ramp, edge=13, flat=0.6, highlight=[(cx - rx * 0.68, cy + h * 0.42, 8, h * 0.24, -16, 0.5)])
    a.vol(ring(cx, cy, rx, ry, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(cx, cy + 1, rx - 7, ry - 5), ('#FFFFFF', '#E2DAF2', '#A597C6'), edge=16, opacity=0.4)
    f = Art(W, H)  # front wall again, to be drawn over the food
    d = f'M{cx - rx} {cy}A{rx} {ry} 0 0 0 {cx + rx} {cy}L{cx + rx + 9} {cy}V{H}H{cx - rx - 9}V{cy}Z'
    f.add(f'<g clip-path="{f.clip(d)}">')
    f.vol(basin(cx, cy, rx, h, ry, foot), ramp, edge=13, flat=0.6, highlight=[(cx - rx * 0.68, cy + h * 0.42, 8, h * 0.24, -16, 0.5)])
    f.vol(ring(cx, cy, rx, ry, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    f.add('</g>')
    l = Art(W, H)
    l.add(f'<g clip-path="{l.clip(el(cx, cy + 1, rx - 7, ry - 5))}">')
    l.vol(
        el(cx, cy + 9, rx - 7, ry - 6),
        'fill',
        edge=8,
        flat=0.5,
        bounce=0,
        highlight=[(cx - rx * 0.4, cy - ry * 0.12, rx * 0.24, 4, -8, 0.6)],
    )
    l.add('</g>')
    return a, f, l


def glass_cup(w=92, h=138, base=0.74, ry=15, name='glass'):
    W, H = w + 40, h + 50
    cx, y = W / 2, 22
    rx = w / 2
    a = Art(W, H)
    a.shadow(cx, y + h + 2, rx * base * 1.15, 12, 0.32)
    d = can(cx, y, rx, h, ry, rx * base)
    a.flat(d, '#EAF9FF', 0.45)
    a.vol(el(cx, y + h - 4, rx * base * 0.94, ry * base * 0.9), 'glass', edge=4)
    l = Art(W, H)
    top = y + h * 0.2
    rt = rx - (rx - rx * base) * 0.2 - 4
    rb = rx * base - 4
    l.vol(can(cx, top, rt, h * 0.8 - 12, ry * 0.8, rb), 'fill', edge=11, flat=0.5)
    l.vol(el(cx, top, rt, ry * 0.8), ('#FFC06E', '#FFC06E', '#F58A33'), edge=2, dark=0.2, bounce=0)
    f = Art(W, H)
    glass(
        f,
        d,
        4,
        0,
        '#DDF3FB',
        [f'M{cx - rx + 14} {y + 20}L{cx - rx * base + 10} {y + h - 12}H{cx - rx * base + 15}L{cx - rx + 22} {y + 22}Z'],
    )
    f.line(el(cx, y, rx - 2, ry), '#fff', 5, 0.9)
    f.line(el(cx, y + 2, rx - 2, ry), '#6FAFD6', 2, 0.5)
    return {name: a, name + '-filling': l, name + '-front': f}


def basket():
    W, H = 260, 170
    cx = 130

    def weave(a):
        for r in range(5):
            for i in range(14):
                x, y = 4 + i * 20 + (r % 2) * 10, 62 + r * 20
                a.vol(rr(x, y, 19, 16, 7), WICKER, edge=4, flat=0.8, bounce=0)

    a = Art(W, H)
    a.shadow(cx, 142, 100, 16, 0.34)
    b = tub(cx, 52, 118, 98, 86, 40, 30)
    a.vol(b, ('#D69A4E', '#9A6128', '#6B3F1A'), edge=12, inner=weave)
    a.hole(el(cx, 53, 110, 34), ('#D69A4E', '#9A6128', '#6B3F1A'), edge=14)
    cl = blob([(20, 60), (44, 40), (100, 28), (160, 28), (216, 40), (240, 62), (216, 84), (176, 78), (130, 94), (86, 78), (44, 86)])
    a.vol(cl, 'milk', edge=8, flat=0.6, dark=0.4)
    f = Art(W, H)
    f.add(f'<g clip-path="{f.clip(f"M0 52H12A118 40 0 0 0 248 52H{W}V{H}H0Z")}">')
    f.vol(b, ('#D69A4E', '#9A6128', '#6B3F1A'), edge=12, inner=weave)
    f.add('</g>')
    f.pipe('M12 54A118 40 0 0 0 248 54', WICKER, 15)
    return {'basket': a, 'basket-front': f}


def box():
    """Sunken ingredient box: fill it with five pictures, then draw the front over them."""
    W, H = 236, 190
    a = Art(W, H)
    a.shadow(W / 2, 112, 112, 66, 0.3, 9)
    a.vol(rr(8, 14, W - 16, 150, 34), 'trim', edge=10, flat=0.45)
    a.hole(rr(24, 28, W - 48, 112, 24), ('#9A8DBC', '#655888', '#3B3060'), edge=18)
    f = Art(W, H)
    d = f'M8 120Q8 112 18 114Q{W / 2} 128 {W - 18} 114Q{W - 8} 112 {W - 8} 120V138Q{W - 8} 172 {W - 42} 172H42Q8 172 8 138Z'
    f.cast(d, 0, -4, 5, 0.3)
    f.vol(d, 'paint', edge=11, flat=0.5)
    p = rr(W / 2 - 36, 138, 72, 20, 10)
    f.vol(p, 'cream', edge=4)
    return {'box': a, 'box-front': f}


def crate():
    W, H = 250, 190
    a = Art(W, H)
    a.shadow(W / 2, 120, 116, 62, 0.3, 9)
    a.vol(rr(10, 24, W - 20, 140, 16), ('#D69A5B', '#A5682F', '#6B3A20'), edge=10)
    a.hole(rr(24, 36, W - 48, 96, 12), ('#A5682F', '#7C4526', '#4E2817'), edge=16)
    f = Art(W, H)
    for y in (108, 142):
        d = rr(6, y, W - 12, 32, 9)
        f.cast(d, 0, 2, 3, 0.3)
        f.vol(d, 'wood', edge=7, flat=0.6)
        f.line(f'M26 {y + 12}Q{W / 2} {y + 20} {W - 30} {y + 11}', '#7C4526', 3, 0.3, 0.7)
    for x in (8, W - 38):
        d = rr(x, 102, 30, 78, 9)
        f.cast(d, 1, 2, 3, 0.3)
        f.vol(d, ('#F3C58C', '#DB9F61', '#A5682F'), edge=6, flat=0.6)
        f.ball(x + 15, 122, 4, 'steel')
        f.ball(x + 15, 158, 4, 'steel')
    return {'crate': a, 'crate-front': f}


def slot():
    """Mark on the table where a plate may stand; and a cover for a place that is not bought yet."""
    a = Art(230, 130)
    d = ring(115, 64, 106, 54, 8, 6)
    a.add(f'<path d="{d}" fill="#FFF8EA" fill-rule="evenodd" opacity=".5"/>')
    a.flat(el(115, 64, 98, 48), '#3a1d4d', 0.1)
    return {'slot': a}


D['plate'] = plate()
D['plate-small'] = plate(84, 44)
D['tray'] = tray()
D['plate-wood'] = wood_plate()
for nm, args in (('bowl', dict()), ('bowl-wide', dict(rx=120, ry=50, h=66, ramp='cream'))):
    b, f, l = bowl(**args)
    D[nm] = b
    D[nm + '-front'] = f
    D[nm + '-filling'] = l
for f in (glass_cup, basket, box, crate, slot):
    D.update(f())
