"""Containers for what the player taps. (0, 0) is the foot, w the width; fill(a, x, y, rx, ry) draws the food into the opening.
`paint` is the restaurant's colour, `trim` the upgrade level."""
from event.inlay import Inlays, Light
from food.shapes import *


def embed(a, art, x=0, y=0, k=1, turn=0, flip=False):
    """Puts another drawing into this one, its own (0, 0) at (x, y)."""
    a.emb = getattr(a, 'emb', 0) + 1; p = f'e{a.emb}'
    fix = lambda t: re.sub(r'(id="|url\(#)([a-z]\d+|e\d+[a-z]\d+)', lambda m: m[1] + p + m[2], t)
    a.defs += [fix(t) for t in art.defs]
    s = f'scale({n2(-k if flip else k)} {n2(k)})'
    a.add(f'<g transform="translate({n(x)} {n(y)}) rotate({n(turn)}) {s}">'); a.body += [fix(t) for t in art.body]; return a.add('</g>')


def sights(a, *things, light=Light()):
    """Drawings of the maps, as (name, x, foot, width); "~" mirrors one."""
    a.inlays = getattr(a, 'inlays', None) or Inlays()
    for name, x, y, w in things: a.add(a.inlays.use(name.lstrip('~'), x, y, w, light, flip=name[0] == '~'))


def within(a, outline, draw):
    """What draw() draws is cut off outside the outline."""
    clip = a.id('c'); a.defs.append(f'<clipPath id="{clip}"><path d="{outline}"/></clipPath>')
    a.add(f'<g clip-path="url(#{clip})">'); draw(); a.add('</g>')


def ground(a, w, k=1): a.drop(3, -w * .05, w * .5 * k, w * .12, .36, w * .035)


def crate(a, w, fill, boards=2):
    d, f = w * .4, w * .25; t = -f - d
    ground(a, w)
    a.vol(rr(-w / 2 + 4, t, w - 8, d + f - 4, w * .05), ('#D69A5B', '#A5682F', '#6B3A20'), e=w * .035)
    a.hole(rr(-w / 2 + 14, t + 11, w - 28, d + f * .5, w * .04), ('#A5682F', '#7C4526', '#4E2817'), e=w * .06)
    fill(a, 0, t + d * .62, w * .41, d * .42)
    h = f / boards
    for i in range(boards):
        q = rr(-w / 2, -f + i * h, w, h - 2, h * .28); a.cast(q, 0, 1.5, 2.4, .3); a.vol(q, 'wood', e=h * .22, flat=.6); a.line(f'M{n(-w*.42)} {n(-f+i*h+h*.42)}Q0 {n(-f+i*h+h*.62)} {n(w*.42)} {n(-f+i*h+h*.4)}', '#7C4526', 2.4, .3, .6)
    for s in (-1, 1):
        x = s * (w / 2 - w * .055); q = rr(x - w * .06, -f - 4, w * .12, f + 6, w * .03); a.cast(q, 1, 1.5, 2.4, .3); a.vol(q, 'trim', e=w * .024, flat=.6)
        a.ball(x, -f + h * .4, w * .016, 'trim'); a.ball(x, -h * .45, w * .016, 'trim')


def chest(a, w, fill, ice=True, seed=1):
    """Enamel box, with crushed ice for what comes from the sea."""
    d, f = w * .44, w * .22; t = -f - d
    ground(a, w)
    a.vol(rr(-w / 2, t, w, d + f, w * .1), 'trim', e=w * .04, flat=.45)
    a.hole(rr(-w / 2 + w * .055, t + w * .05, w * .89, d + f * .4, w * .07), ('#BFE6F5', '#6FAFD6', '#2269A8') if ice else ('#9A8DBC', '#655888', '#3B3060'), e=w * .06)
    if ice:
        R = hsh(seed, w)
        for i, (x, y) in enumerate(scatter(0, t + d * .56, w * .4, d * .4, 34, seed)): cube(a, x, y, w * R.uniform(.085, .12), 'ice', R.uniform(0, 90))
    fill(a, 0, t + d * .58, w * .4, d * .4)
    q = f'M{n(-w/2)} {n(-f)}Q0 {n(-f+w*.05)} {n(w/2)} {n(-f)}V{n(-w*.11)}Q{n(w/2)} 0 {n(w/2-w*.12)} 0H{n(-w/2+w*.12)}Q{n(-w/2)} 0 {n(-w/2)} {n(-w*.11)}Z'
    a.cast(q, 0, -3, 4, .3); a.vol(q, 'paint', e=w * .04, flat=.5)
    a.vol(rr(-w * .15, -f * .62, w * .3, w * .075, w * .035), 'trim', e=w * .016)


def bowl(a, w, fill, c='paint', h=.5, foot=.46, front=False):
    """Round bowl; front: food that reaches below the rim is covered by the wall."""
    r = w / 2; ry = r * .42; H = w * h; y = -H - ry * foot * .4
    a.drop(2, -1, r * .7, r * .17, .38, w * .035)
    a.vol(basin(0, y, r, H, ry, foot), c, e=w * .06, flat=.6, hi=[(-r * .68, y + H * .42, w * .035, H * .22, -16, .5)])
    a.vol(ring(0, y, r, ry, w * .045, w * .032), 'trim', e=w * .02, rule='evenodd', flat=.8)
    a.hole(el(0, y + 1, r - w * .04, ry - w * .026), ('#E2DAF2', '#A597C6', '#655888'), e=w * .06, o=.5)
    i = a.id('c'); R, Q = r - w * .04, ry - w * .026
    a.defs.append(f'<clipPath id="{i}"><path d="M{n(-r*1.6)} {n(y-w*1.2)}H{n(r*1.6)}V{n(y)}H{n(R)}A{n(R)} {n(Q)} 0 0 1 {n(-R)} {n(y)}H{n(-r*1.6)}Z"/></clipPath>')
    a.add(f'<g clip-path="url(#{i})">'); fill(a, 0, y, R, Q); a.add('</g>')


def pot(a, w, fill, c='iron', handles=True):
    """Low pot with two handles, or one long one."""
    r = w * .42; ry = r * .4; H = w * .34; y = -H - ry * .62
    a.drop(2, -4, r * .95, r * .22, .4, w * .035)
    for s in ((-1, 1) if handles else ()): a.pipe(f'M{n(s*r*.96)} {n(y+H*.3)}C{n(s*r*1.3)} {n(y+H*.08)} {n(s*r*1.3)} {n(y+H*.66)} {n(s*r*.95)} {n(y+H*.6)}', 'trim', w * .05)
    a.vol(tub(0, y, r, r * .86, H, ry, H * .42), c, e=w * .055, flat=.6, hi=[(-r * .72, y + H * .5, w * .025, H * .22, 4, .5)])
    a.vol(ring(0, y, r, ry, w * .04, w * .03), 'trim', e=w * .018, rule='evenodd', flat=.8)
    R, Q = r - w * .035, ry - w * .024
    a.hole(el(0, y + 1, R, Q), 'iron', e=w * .05)
    i = a.id('c'); a.defs.append(f'<clipPath id="{i}"><path d="M{n(-w)} {n(y-w*1.2)}H{n(w)}V{n(y)}H{n(R)}A{n(R)} {n(Q)} 0 0 1 {n(-R)} {n(y)}H{n(-w)}Z"/></clipPath>')
    a.add(f'<g clip-path="url(#{i})">'); fill(a, 0, y, R, Q); a.add('</g>')


def board(a, w, fill):
    """Butcher's board with paper."""
    d = w * .5; h = w * .08; ground(a, w)
    p = [(-w * .47, -h - d), (w * .47, -h - d), (w * .5, -h), (-w * .5, -h)]
    a.vol(poly([(-w * .47, -h - d), (w * .47, -h - d), (w * .5, 0), (-w * .5, 0)], w * .07), 'wood', e=w * .03)
    a.vol(poly(p, w * .07), ('#F3C58C', '#DB9F61', '#A5682F'), e=w * .035, flat=.5)
    for s in (-1, 1): a.vol(rr(s * w * .45 - w * .035, -h - d * .72, w * .07, d * .44, w * .03), 'trim', e=w * .014)
    q = blob([(-w * .4, -h - d * .86), (-w * .2, -h - d * .93), (w * .16, -h - d * .9), (w * .38, -h - d * .95), (w * .36, -h - d * .5), (w * .41, -h - d * .1), (w * .1, -h - d * .04), (-w * .2, -h - d * .09), (-w * .42, -h - d * .05), (-w * .37, -h - d * .48)])
    a.flat(q, SHADE, .28, 3, ' transform="translate(2 4)"'); a.vol(q, 'paper', e=w * .03, flat=.5)
    fill(a, 0, -h - d * .46, w * .36, d * .36)


def basket(a, w, fill, c=('#F3C98B', '#D69A4E', '#9A6128')):
    """Woven basket with a cloth."""
    r = w / 2; ry = r * .36; H = w * .37; y = -H - ry * .6; L, B, D = c
    a.drop(2, -4, r * .9, r * .2, .38, w * .035)
    b = tub(0, y, r * .98, r * .8, H, ry, H * .35)
    def weave(a):
        s = w * .078
        for q in range(6):
            for i in range(-8, 9):
                x, v = i * s + (q % 2) * s / 2, y + ry * .3 + q * s * .8; a.add(f'<path d="{rr(x-s*.47, v, s*.94, s*.68, s*.3)}" fill="{a.lin([(0, L), (.5, B), (1, D)], 0, 0, .5, 1)}"/>')
    a.vol(b, ('#9A6128', '#7A4A1E', '#54300F'), e=w * .045, inner=weave)
    a.hole(el(0, y, r * .92, ry * .9), c, e=w * .05)
    cl = blob([(-r * .96, y), (-r * .7, y - ry * .7), (0, y - ry * 1.02), (r * .7, y - ry * .7), (r * .96, y), (r * .74, y + ry * 1.16), (r * .4, y + ry * .92), (0, y + ry * 1.5), (-r * .42, y + ry * .94), (-r * .76, y + ry * 1.12)])
    a.flat(cl, SHADE, .3, 3, ' transform="translate(1 4)"'); a.vol(cl, 'paper', e=w * .035, flat=.5, inner=lambda a: [a.line(f'M{n(i*w*.12-w)} {n(y-ry*1.5)}l{n(w*.1)} {n(ry*4)}', '#F1526B', w * .025, .35) for i in range(16)])
    a.hole(el(0, y + 1, r * .78, ry * .72), ('#F6EBD8', '#D6BF9E', '#A98A66'), e=w * .04, o=.4)
    i = a.id('c'); R, Q = r * .8, ry * .76
    a.defs.append(f'<clipPath id="{i}"><path d="M{n(-w)} {n(y-w*1.2)}H{n(w)}V{n(y)}H{n(R)}A{n(R)} {n(Q)} 0 0 1 {n(-R)} {n(y)}H{n(-w)}Z"/></clipPath>')
    a.add(f'<g clip-path="url(#{i})">'); fill(a, 0, y, R, Q); a.add('</g>')
    for s in (-1, 1): a.pipe(f'M{n(s*r*.95)} {n(y+H*.2)}C{n(s*r*1.16)} {n(y+H*.1)} {n(s*r*1.14)} {n(y+H*.56)} {n(s*r*.9)} {n(y+H*.56)}', 'trim', w * .035)


def jar(a, w, fill, c='glass'):
    """Glass jar filled to the brim; the lid ring shows the level."""
    r = w * .36; H = w * .62; y = -H; ry = r * .34
    a.drop(2, -1, r * 1.0, r * .26, .38, w * .035)
    b = tub(0, y, r, r * .96, H, ry, H * .3)
    i = a.id('c'); a.defs.append(f'<clipPath id="{i}"><path d="{b}"/></clipPath>')
    a.flat(b, '#DDF3FB', .7); a.add(f'<g clip-path="url(#{i})">'); fill(a, 0, y, r, H); a.add('</g>')
    from kitchen.parts import glass
    glass(a, b, w * .05, .08, hi=[f'M{n(-r*.74)} {n(y+H*.2)}h{n(r*.16)}v{n(H*.62)}h{n(-r*.12)}Z'])
    a.vol(ring(0, y, r * 1.04, ry * 1.08, w * .05, w * .04), 'trim', e=w * .02, rule='evenodd', flat=.8)


def liquid(a, x, y, rx, ry, c, drop=.16, swirl=True):
    """Surface of a soup, sauce or batter in a bowl or pot."""
    L, B, D = ramp(c)
    a.clay(el(x, y + ry * drop, rx * .99, ry * .96), c, soft=ry * .34, shade=.6, light=.6, rim=.1)
    if swirl:
        for q in (.7, .42): a.line(f'M{n(x-rx*q)} {n(y+ry*drop)}C{n(x-rx*q)} {n(y+ry*(drop-q*.9))} {n(x+rx*q)} {n(y+ry*(drop-q*.9))} {n(x+rx*q)} {n(y+ry*drop)}S{n(x-rx*q*.4)} {n(y+ry*(drop+q*.9))} {n(x-rx*q*.8)} {n(y+ry*(drop+q*.42))}', '#FFFFFF', max(2, ry * .09), .42, .8)
    a.shine(f'M{n(x-rx*.74)} {n(y+ry*.02)}Q{n(x-rx*.5)} {n(y-ry*.5)} {n(x-rx*.06)} {n(y-ry*.58)}', max(2.4, ry * .12), .8, .8)



def whisk(a, l=190):
    """Wire whisk, its tip at (0, 0): it stirs in a small ellipse."""
    a.group('rotate(24)')
    for q in (-1, 1, -.5, .5, 0): a.pipe(f'M0 {n(-l*.5)}C{n(q*l*.24)} {n(-l*.4)} {n(q*l*.2)} {n(-l*.04)} 0 {n(-l*.02)}', ('#FFFFFF', '#CDD6E4', '#7D89A3'), l * .026)
    a.pipe(f'M0 {n(-l*.5)}V{n(-l*.56)}', 'steel', l * .075); a.pipe(f'M0 {n(-l*.6)}V{n(-l)}', 'wood', l * .085); a.end()
