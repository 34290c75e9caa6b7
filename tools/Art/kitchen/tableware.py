import random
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


def plate_square():
    W, H = 250, 170
    a = Art(W, H)
    a.shadow(W / 2, 92, 112, 60, .32, 9)
    d = f'M38 14H{W-38}Q{W-22} 14 {W-19} 30L{W-8} 112Q{W-8} 136 {W-32} 136H32Q8 136 8 112L19 30Q22 14 38 14Z'
    a.vol(d, ('#FFFFFF', '#E2DAF2', '#A597C6'), e=7, flat=.7)
    t = f'M40 12H{W-40}Q{W-25} 12 {W-23} 26L{W-13} 102Q{W-13} 124 {W-35} 124H35Q13 124 13 102L23 26Q25 12 40 12Z'
    a.vol(t, 'milk', e=7, flat=.6, dark=.3)
    i = f'M54 26H{W-54}Q{W-42} 26 {W-40} 36L{W-33} 92Q{W-33} 108 {W-50} 108H50Q33 108 33 92L40 36Q42 26 54 26Z'
    a.line(i, '#7C88A2', 7, .9); a.line(i, '#C2CBDA', 5); a.line(i, '#F1F4F9', 2)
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


def mug():
    W, H = 190, 170
    cx = 82
    a = Art(W, H)
    a.shadow(cx + 4, 146, 60, 12, .32)
    h = 'M136 62C184 54 182 122 130 116'; a.line(h, '#3a1d4d', 18, .2, 4); a.pipe(h, 'paint', 17)
    a.vol(tub(cx, 40, 66, 52, 96, 22, 26), 'paint', e=13, flat=.6, hi=[(cx - 44, 86, 7, 24, 2, .45)])
    a.vol(ring(cx, 40, 66, 22, 7, 5), ('#FFFFFF', '#FBE8C8', '#E8C79A'), e=3, rule='evenodd')
    a.hole(el(cx, 41, 59, 17), ('#FFFFFF', '#E2DAF2', '#A597C6'), e=10, o=.4)
    l = Art(W, H)
    l.vol(el(cx, 45, 56, 14), 'fill', e=5, bounce=0); l.line(f'M{cx-30} 43Q{cx-6} 36 {cx+20} 43T{cx+38} 46', '#FFC06E', 5, .8, 1)
    return {'mug': a, 'mug-filling': l}


def paper_cup():
    W, H = 140, 200
    cx = 70
    a = Art(W, H)
    a.shadow(cx, 174, 40, 11, .32)
    d = can(cx, 44, 52, 128, 14, 38)
    def inner(a):
        for i in range(-2, 3): a.flat(f'M{cx+i*22-6} 30H{cx+i*22+6}L{cx+i*16+4} 200H{cx+i*16-4}Z', '#FBE8C8', .95)
    a.vol(d, 'paint', e=11, flat=.55, inner=inner)
    a.vol(rr(cx - 58, 30, 116, 24, 11), 'milk', e=6); a.vol(rr(cx - 44, 18, 88, 20, 9), 'milk', e=5)
    a.pipe(f'M{cx+12} 22L{cx+24} -6', 'rose', 10)
    return {'paper-cup': a}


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


def boat():
    """Paper tray with checks for snacks."""
    W, H = 250, 140
    a = Art(W, H)
    a.shadow(W / 2, 112, 96, 15, .32)
    a.vol(f'M14 26H{W-14}L{W-44} 60H44Z', ('#FFFFFF', '#E2DAF2', '#A597C6'), e=7, flat=.8)
    f = Art(W, H)
    d = poly([(8, 34), (W - 8, 34), (W - 34, 114), (34, 114)], 14)
    def checks(a):
        for r in range(5):
            for i in range(13):
                if (r + i) % 2: a.flat(f'M{i*20-4} {30+r*18}h20v18h-20Z', '#F0523E', .9)
    f.vol(d, 'milk', e=9, flat=.5, inner=checks)
    return {'paper-boat': a, 'paper-boat-front': f}


def tower():
    """Cake stand: one tier (stack 104 apart, each higher tier at 0.8 size) and the top ring."""
    W, H = 300, 160
    a = Art(W, H)
    a.shadow(150, 116, 120, 20, .3)
    a.pipe('M150 60V146', 'trim', 18); a.vol(el(150, 140, 54, 14), 'trim', e=6)
    a.vol(tub(150, 52, 132, 110, 12, 44, 8), 'milk', e=6); a.vol(el(150, 52, 132, 44), 'milk', e=7, flat=.6, dark=.4)
    a.vol(ring(150, 52, 124, 40, 6, 4), 'trim', e=2, rule='evenodd')
    t = Art(70, 90); t.pipe('M35 30V88', 'trim', 12); t.pipe(el(35, 22, 18), 'trim', 10)
    return {'tier': a, 'tier-top': t}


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


def cream_bowl():
    """A bowl with a heap of cream, batter or mash (fill colours)."""
    W, H = 230, 210
    cx, cy, rx, ry = 115, 84, 100, 42
    a = Art(W, H)
    a.shadow(cx, H - 28, 76, 16, .34)
    a.vol(basin(cx, cy, rx, 88, ry, .5), 'trim', e=13, flat=.6, hi=[(cx - 66, cy + 42, 8, 22, -18, .6)])
    a.vol(ring(cx, cy, rx, ry, 9, 6), 'trim', e=4, rule='evenodd', flat=.8); a.hole(el(cx, cy + 1, rx - 8, ry - 5), ('#9A8DBC', '#655888', '#3B3060'), e=12)
    lip = f'M{cx-rx+8} -40H{cx+rx-8}V{cy}A{rx-8} {ry-5} 0 0 1 {cx-rx+8} {cy}Z'
    l = Art(W, H)
    l.add(f'<g clip-path="{l.clip(lip)}">')
    l.vol(el(cx, cy + 5, rx - 6, ry - 4), 'whip', e=8, flat=.5, bounce=0)
    swirl(l, cx, cy + 22, 74, 92)
    l.add('</g>')
    m = Art(W, H)     # batter, soup, sauce: a smooth surface that the spoon turns
    m.add(f'<g clip-path="{m.clip(el(cx, cy + 1, rx - 8, ry - 5))}">')
    m.vol(el(cx, cy + 7, rx - 8, ry - 5), 'whip', e=9, flat=.5, bounce=0)
    L, B, Dk = RAMP['whip']
    for q in (.74, .5, .26):
        p = f'M{n(cx-78*q)} {n(cy+8)}C{n(cx-78*q)} {n(cy+8-34*q)} {n(cx+78*q)} {n(cy+8-34*q)} {n(cx+78*q)} {n(cy+8)}S{n(cx-40*q)} {n(cy+8+40*q)} {n(cx-66*q)} {n(cy+8+14*q)}'
        m.line(p, Dk, 5, .45, 1.5); m.line(p.replace('M', 'M', 1), '#FFFFFF', 3, .55, 1)
    m.add('</g>')
    sp = Art(150, 170)
    sp.pipe('M34 128L128 18', 'wood', 17); sp.vol(el(34, 130, 30, 19), 'wood', e=5)
    return {'mixing-bowl': a, 'mixing-bowl-cream': l, 'mixing-bowl-batter': m, 'mixing-spoon': sp}


def swirl(a, cx, y, w, h, ramp='whip', tiers=3):
    """Piped cream: ridged rolls that get smaller, with a soft tip. (cx, y) bottom centre, w half width."""
    L, B, Dk = RAMP[ramp] if isinstance(ramp, str) else ramp
    yy = y
    for i, k in enumerate([.46, .38, .3][:tiers]):
        rw = w * (1 - i * .28); rh = h * k
        d = puff(cx - rw, yy - rh, 2 * rw, rh, rh * .5, rh * .06)
        if i: a.cast(d, 0, 5, 4, .28)
        def ridges(a, rw=rw, rh=rh, yy=yy):
            m = 7 - i
            for q in range(-1, m + 1):
                x = cx - rw + q * 2 * rw / m
                a.line(f'M{n(x)} {n(yy+3)}C{n(x+rw*.1)} {n(yy-rh*.4)} {n(x+rw*.22)} {n(yy-rh*.8)} {n(x+rw*.5)} {n(yy-rh-3)}', Dk, rh * .13, .42, rh * .05)
                a.line(f'M{n(x+rh*.17)} {n(yy+3)}C{n(x+rh*.17+rw*.1)} {n(yy-rh*.4)} {n(x+rh*.17+rw*.22)} {n(yy-rh*.8)} {n(x+rh*.17+rw*.5)} {n(yy-rh-3)}', '#FFFFFF', rh * .11, .5, rh * .05)
        a.vol(d, ramp, e=rh * .3, flat=.5, dark=.42, inner=ridges)
        yy -= rh * .74
    tw = w * .3; th = h * .26
    d = f'M{n(cx-tw)} {n(yy+2)}C{n(cx-tw)} {n(yy-th*.5)} {n(cx-tw*.3)} {n(yy-th*.6)} {n(cx)} {n(yy-th)}C{n(cx+tw*.4)} {n(yy-th*.6)} {n(cx+tw)} {n(yy-th*.5)} {n(cx+tw)} {n(yy+2)}Q{n(cx)} {n(yy+9)} {n(cx-tw)} {n(yy+2)}Z'
    a.cast(d, 0, 4, 3, .25); a.vol(d, ramp, e=th * .24, flat=.6)


def cupcake():
    W, H = 150, 124
    cx = 75
    def cup(a):
        d = f'M20 52L33 112Q34 119 42 119H108Q116 119 117 112L130 52Q{cx} 62 20 52Z'
        def pleats(a):
            for i in range(-4, 5): a.line(f'M{cx+i*14} 48L{cx+i*10.5} 124', '#B83A70', 5, .35, 1.4); a.line(f'M{cx+i*14-5} 48L{cx+i*10.5-4} 124', '#FFD9E4', 4, .6, 1)
        a.vol(d, 'rose', e=8, flat=.5, inner=pleats)
    r = Art(W, H); r.shadow(cx, 114, 48, 9, .3); cup(r)
    r.vol(el(cx, 52, 55, 15), ('#FFF6DC', '#FBE3AE', '#E3B873'), e=5, flat=.6, hi=[(cx - 22, 47, 14, 3, -5, .8)])
    b = Art(W, H); b.shadow(cx, 114, 48, 9, .3)
    d = f'M14 54C8 22 44 6 {cx} 6C106 6 142 22 136 54Q134 66 118 66H32Q16 66 14 54Z'
    cup(b); b.cast(rr(22, 50, 106, 16, 8), 0, 5, 3, .3); b.vol(d, 'toast', e=12, flat=.6, hi=[(48, 24, 18, 6, -20, .55)])
    for x, y in ((60, 34), (88, 26), (108, 44), (42, 48)): b.flat(el(x, y, 3.4, 2.4), '#B8692C', .45)
    c = Art(160, 104); swirl(c, 80, 98, 62, 88)
    g = Art(160, 76)    # glaze: sits on the dome, y of its lower edge = dome edge
    d = 'M20 50C14 18 50 4 80 4C110 4 146 18 140 50C140 62 128 64 124 54C120 46 112 48 110 58C108 72 92 74 90 60C88 50 78 50 76 58C74 68 60 68 58 56C56 46 46 46 44 54C40 66 20 64 20 50Z'
    g.cast(d, 0, 4, 3, .3); g.vol(d, 'choco', e=9, flat=.6, hi=[(54, 22, 20, 6, -20, .7), (104, 20, 7, 4, 20, .5)])
    k = Art(90, 60)     # rainbow crumbs
    R = random.Random(3)
    for i in range(13):
        x, y = 12 + R.random() * 66, 10 + R.random() * 40
        k.group(f'rotate({n(R.random()*180)} {n(x)} {n(y)})'); k.vol(rr(x - 7, y - 3, 14, 6, 3), ('sea', 'honey', 'leaf', 'milk', 'tomato')[i % 5], e=1.6, flat=.8, bounce=0); k.end()
    return {'cupcake-raw': r, 'cupcake': b, 'cupcake-cream': c, 'cupcake-glaze': g, 'cupcake-sprinkles': k}


def bottle():
    W, H = 110, 230
    cx = 55
    a = Art(W, H)
    a.shadow(cx, 208, 38, 11, .32)
    a.vol(f'M{cx-10} 14Q{cx} 4 {cx+10} 14L{cx+15} 58H{cx-15}Z', 'fill', e=5, flat=.7)
    a.vol(rr(cx - 32, 52, 64, 24, 9), 'fill', e=6, flat=.7)
    a.cast(rr(cx - 40, 74, 80, 20, 10), 0, 3, 2, .2)
    a.vol(puff(cx - 40, 74, 80, 132, 24, 2), 'fill', e=12, flat=.6, hi=[(cx - 24, 122, 6, 30, 2, .55)])
    l = rr(cx - 26, 110, 52, 60, 16); a.vol(l, 'cream', e=5)
    return {'bottle': a}


def slot():
    """Mark on the table where a plate may stand; and a cover for a place that is not bought yet."""
    a = Art(230, 130)
    d = ring(115, 64, 106, 54, 8, 6)
    a.add(f'<path d="{d}" fill="#FFF8EA" fill-rule="evenodd" opacity=".5"/>'); a.flat(el(115, 64, 98, 48), '#3a1d4d', .1)
    return {'slot': a}


D['plate'] = plate(); D['plate-small'] = plate(84, 44); D['plate-square'] = plate_square(); D['tray'] = tray(); D['plate-wood'] = wood_plate()
for nm, args in (('bowl', dict()), ('bowl-deep', dict(rx=96, ry=40, h=92, foot=.42, ramp='iron')), ('bowl-wide', dict(rx=120, ry=50, h=66, ramp='cream'))):
    b, f, l = bowl(**args); D[nm] = b; D[nm + '-front'] = f; D[nm + '-filling'] = l
def sprinkle_heap():
    """Crumbs for a topping box."""
    a = Art(180, 110); R = random.Random(8)
    a.vol(blob([(14, 74), (40, 34), (90, 18), (140, 32), (168, 74), (130, 100), (50, 100)]), ('#FFD3E0', '#F59AB8', '#B85A88'), e=12)
    for i in range(110):
        t = i * 2.399; q = math.sqrt((i + .5) / 110); x, y = 90 + math.cos(t) * 72 * q, 64 + math.sin(t) * 36 * q - 8 * (1 - q)
        c = RAMP[('sea', 'honey', 'leaf', 'milk', 'tomato', 'plum')[i % 6]]; u = R.random() * 3.14; dx, dy = math.cos(u) * 6, math.sin(u) * 5
        a.line(f'M{n(x-dx+1)} {n(y-dy+2)}L{n(x+dx+1)} {n(y+dy+2)}', c[2], 7); a.line(f'M{n(x-dx)} {n(y-dy)}L{n(x+dx)} {n(y+dy)}', c[1], 6.4); a.line(f'M{n(x-dx*.7-1)} {n(y-dy*.7-1.2)}L{n(x+dx*.5-1)} {n(y+dy*.5-1.2)}', c[0], 2, .8)
    return {'sprinkles': a}


for f in (sprinkle_heap, lambda: glass_cup(), lambda: glass_cup(96, 96, .86, 16, 'tumbler'), mug, paper_cup, basket, boat, tower, box, crate, cream_bowl, cupcake, bottle, slot): D.update(f())
