from kitchen.parts import *
D = {}
WICKER = ('#F3C98B', '#D69A4E', '#9A6128')


def plate(rx=112, ry=58):
    W, H = 2 * rx + 36, 2 * ry + 48
    cx, cy = W / 2, ry + 8
    a = Art(W, H)
    a.shadow(cx, cy + ry * .5, rx * .9, ry * .8, .34, 9)
    a.vol(tub(cx, cy, rx, rx * .66, 20, ry, 12), ('#FFFFFF', '#E2DAF2', '#A597C6'), e=6, flat=.8)
    a.vol(el(cx, cy, rx, ry), 'milk', e=7, flat=.7, dark=.35)
    a.vol(ring(cx, cy, rx * .93, ry * .92, 7, 5), 'trim', e=2, rule='evenodd', flat=.9)
    a.vol(el(cx, cy + 1, rx * .68, ry * .66), ('#F4F0FB', '#FFFFFF', '#FFFFFF'), e=0, flat=1)
    a.add(f'<g clip-path="{a.clip(el(cx, cy+1, rx*.68, ry*.66))}"><path d="{el(cx, cy+1, rx*.68, ry*.66)}" fill="none" stroke="#A597C6" stroke-width="11" opacity=".55" transform="translate(3 5)" filter="{a.blur(4, el(cx, cy+1, rx*.68, ry*.66), 11)}"/></g>')
    return a


def tray():
    W, H = 330, 200
    a = Art(W, H)
    a.shadow(W / 2, 112, 152, 70, .32, 10)
    d = f'M52 14H{W-52}Q{W-32} 14 {W-28} 34L{W-10} 138Q{W-10} 166 {W-38} 166H38Q10 166 10 138L28 34Q32 14 52 14Z'
    a.vol(d, 'paint', e=10, flat=.5)
    i = f'M62 28H{W-62}Q{W-46} 28 {W-43} 42L{W-29} 126Q{W-29} 146 {W-50} 146H50Q29 146 29 126L43 42Q46 28 62 28Z'
    a.hole(i, ('#FF8A71', '#F0523E', '#B92C3B'), e=9, o=.45)
    a.line(f'M56 134Q{W/2} 140 {W-56} 134', '#FFFFFF', 5, .25, 2)
    return a


def wood_plate():
    W, H = 280, 170
    a = Art(W, H)
    a.shadow(W / 2, 92, 126, 56, .32, 9)
    a.vol(tub(W / 2, 68, 128, 118, 22, 54, 14), 'wood', e=8)
    t = el(W / 2, 68, 128, 56); a.vol(t, ('#F3C58C', '#DB9F61', '#A5682F'), e=9, flat=.5)
    a.add(f'<g clip-path="{a.clip(t)}">')
    for y, b in ((36, 6), (58, -6), (82, 7), (102, -4)): a.line(f'M0 {y}C80 {y+b} 180 {y-b} {W} {y+b*.5}', '#B9743E', 4, .35, .8)
    a.add('</g>')
    a.line(el(W / 2, 68, 108, 45), '#A5682F', 5, .4); a.line(el(W / 2, 70, 108, 45), '#FFE0B0', 3, .5)
    return a


def bowl(rx=100, ry=44, h=78, ramp='paint', foot=.5):
    """Back and front: the food stands between them."""
    W, H = 2 * rx + 28, h + 2 * ry + 20
    cx, cy = W / 2, ry + 8
    a = Art(W, H)
    a.shadow(cx, cy + h + 8, rx * .78, 16, .34)
    a.vol(basin(cx, cy, rx, h, ry, foot), ramp, e=13, flat=.6, hi=[(cx - rx * .68, cy + h * .42, 8, h * .24, -16, .5)])
    a.vol(ring(cx, cy, rx, ry, 8, 6), 'trim', e=4, rule='evenodd', flat=.8)
    a.hole(el(cx, cy + 1, rx - 7, ry - 5), ('#FFFFFF', '#E2DAF2', '#A597C6'), e=16, o=.4)
    f = Art(W, H)   # front wall again, to be drawn over the food
    d = f'M{cx-rx} {cy}A{rx} {ry} 0 0 0 {cx+rx} {cy}L{cx+rx+9} {cy}V{H}H{cx-rx-9}V{cy}Z'
    f.add(f'<g clip-path="{f.clip(d)}">')
    f.vol(basin(cx, cy, rx, h, ry, foot), ramp, e=13, flat=.6, hi=[(cx - rx * .68, cy + h * .42, 8, h * .24, -16, .5)])
    f.vol(ring(cx, cy, rx, ry, 8, 6), 'trim', e=4, rule='evenodd', flat=.8)
    f.add('</g>')
    l = Art(W, H)
    l.add(f'<g clip-path="{l.clip(el(cx, cy+1, rx-7, ry-5))}">')
    l.vol(el(cx, cy + 9, rx - 7, ry - 6), 'fill', e=8, flat=.5, bounce=0, hi=[(cx - rx * .4, cy - ry * .12, rx * .24, 4, -8, .6)]); l.add('</g>')
    return a, f, l


def glass_cup(w=92, h=138, base=.74, ry=15, name='glass'):
    W, H = w + 40, h + 50
    cx, y = W / 2, 22
    rx = w / 2
    a = Art(W, H)
    a.shadow(cx, y + h + 2, rx * base * 1.15, 12, .32)
    d = can(cx, y, rx, h, ry, rx * base)
    a.flat(d, '#EAF9FF', .45); a.vol(el(cx, y + h - 4, rx * base * .94, ry * base * .9), 'glass', e=4)
    l = Art(W, H)
    top = y + h * .2; rt = rx - (rx - rx * base) * .2 - 4; rb = rx * base - 4
    l.vol(can(cx, top, rt, h * .8 - 12, ry * .8, rb), 'fill', e=11, flat=.5)
    l.vol(el(cx, top, rt, ry * .8), ('#FFC06E', '#FFC06E', '#F58A33'), e=2, dark=.2, bounce=0)
    f = Art(W, H)
    glass(f, d, 4, 0, '#DDF3FB', [f'M{cx-rx+14} {y+20}L{cx-rx*base+10} {y+h-12}H{cx-rx*base+15}L{cx-rx+22} {y+22}Z'])
    f.line(el(cx, y, rx - 2, ry), '#fff', 5, .9); f.line(el(cx, y + 2, rx - 2, ry), '#6FAFD6', 2, .5)
    return {name: a, name + '-filling': l, name + '-front': f}


def basket():
    W, H = 260, 170
    cx = 130
    def weave(a):
        for r in range(5):
            for i in range(14):
                x, y = 4 + i * 20 + (r % 2) * 10, 62 + r * 20
                a.vol(rr(x, y, 19, 16, 7), WICKER, e=4, flat=.8, bounce=0)
    a = Art(W, H)
    a.shadow(cx, 142, 100, 16, .34)
    b = tub(cx, 52, 118, 98, 86, 40, 30)
    a.vol(b, ('#D69A4E', '#9A6128', '#6B3F1A'), e=12, inner=weave)
    a.hole(el(cx, 53, 110, 34), ('#D69A4E', '#9A6128', '#6B3F1A'), e=14)
    cl = blob([(20, 60), (44, 40), (100, 28), (160, 28), (216, 40), (240, 62), (216, 84), (176, 78), (130, 94), (86, 78), (44, 86)])
    a.vol(cl, 'milk', e=8, flat=.6, dark=.4)
    f = Art(W, H)
    f.add(f'<g clip-path="{f.clip(f"M0 52H12A118 40 0 0 0 248 52H{W}V{H}H0Z")}">')
    f.vol(b, ('#D69A4E', '#9A6128', '#6B3F1A'), e=12, inner=weave); f.add('</g>')
    f.pipe(f'M12 54A118 40 0 0 0 248 54', WICKER, 15)
    return {'basket': a, 'basket-front': f}


def box():
    """Sunken ingredient box: fill it with five pictures, then draw the front over them."""
    W, H = 236, 190
    a = Art(W, H)
    a.shadow(W / 2, 112, 112, 66, .3, 9)
    a.vol(rr(8, 14, W - 16, 150, 34), 'trim', e=10, flat=.45)
    a.hole(rr(24, 28, W - 48, 112, 24), ('#9A8DBC', '#655888', '#3B3060'), e=18)
    f = Art(W, H)
    d = f'M8 120Q8 112 18 114Q{W/2} 128 {W-18} 114Q{W-8} 112 {W-8} 120V138Q{W-8} 172 {W-42} 172H42Q8 172 8 138Z'
    f.cast(d, 0, -4, 5, .3); f.vol(d, 'paint', e=11, flat=.5)
    p = rr(W / 2 - 36, 138, 72, 20, 10); f.vol(p, 'cream', e=4)
    return {'box': a, 'box-front': f}


def crate():
    W, H = 250, 190
    a = Art(W, H)
    a.shadow(W / 2, 120, 116, 62, .3, 9)
    a.vol(rr(10, 24, W - 20, 140, 16), ('#D69A5B', '#A5682F', '#6B3A20'), e=10); a.hole(rr(24, 36, W - 48, 96, 12), ('#A5682F', '#7C4526', '#4E2817'), e=16)
    f = Art(W, H)
    for y in (108, 142):
        d = rr(6, y, W - 12, 32, 9); f.cast(d, 0, 2, 3, .3); f.vol(d, 'wood', e=7, flat=.6); f.line(f'M26 {y+12}Q{W/2} {y+20} {W-30} {y+11}', '#7C4526', 3, .3, .7)
    for x in (8, W - 38):
        d = rr(x, 102, 30, 78, 9); f.cast(d, 1, 2, 3, .3); f.vol(d, ('#F3C58C', '#DB9F61', '#A5682F'), e=6, flat=.6); f.ball(x + 15, 122, 4, 'steel'); f.ball(x + 15, 158, 4, 'steel')
    return {'crate': a, 'crate-front': f}


def slot():
    """Mark on the table where a plate may stand; and a cover for a place that is not bought yet."""
    a = Art(230, 130)
    d = ring(115, 64, 106, 54, 8, 6)
    a.add(f'<path d="{d}" fill="#FFF8EA" fill-rule="evenodd" opacity=".5"/>'); a.flat(el(115, 64, 98, 48), '#3a1d4d', .1)
    return {'slot': a}


D['plate'] = plate(); D['plate-small'] = plate(84, 44); D['tray'] = tray(); D['plate-wood'] = wood_plate()
for nm, args in (('bowl', dict()), ('bowl-wide', dict(rx=120, ry=50, h=66, ramp='cream'))):
    b, f, l = bowl(**args); D[nm] = b; D[nm + '-front'] = f; D[nm + '-filling'] = l
for f in (glass_cup, basket, box, crate, slot): D.update(f())
