import functools
import json
import math
import os
import re

from clay.files import ART

KIT = str(ART / "customer")


def load():
    return json.load(open(KIT + "/rig.json")), {c["id"]: c for c in json.load(open(KIT + "/cast.json"))}


@functools.lru_cache(None)
def part(n, kit=KIT):
    t = open(f"{kit}/{n}.svg").read()
    return re.search(r"<svg[^>]*>(.*)</svg>", t, re.S).group(1)


import itertools

CN = itertools.count(1)


def paint(n, maps, rig, kit=KIT):
    """maps: mark name -> ramp"""
    t = part(n, kit)
    for m, ramp in maps.items():
        for i, c in enumerate(rig["marks"][m]):
            if i < len(ramp):
                t = t.replace(c, f"@{m}{i}@")
    for m, ramp in maps.items():
        for i, c in enumerate(ramp):
            t = t.replace(f"@{m}{i}@", c)
    k = f"p{next(CN)}_"
    t = re.sub(r'id="', f'id="{k}', t)
    return re.sub(r'url\(#', f'url(#{k}', t)


def cloth(rig, d):
    r = {}
    for k in "abc":
        v = d.get(k)
        if v in rig["cloths"]:
            r[k] = rig["cloths"][v]
    return r


def puppet(c, rig, mood="neutral", pose="rest", look=0, shadow=True, arms=None, eyes=None, mouth=None, brows=None, tilt=None):
    base = {"skin": rig["skins"][c["skin"]], "hair": rig["hairs"][c["hair"]["colour"]], "iris": rig["irises"][c["eyes"]["iris"]]}
    of = c["outfit"]
    oc = cloth(rig, of)
    ro = rig["outfits"][of["style"]]

    def Pt(n, extra=None):
        return paint(n, {**base, **(extra if extra is not None else oc)}, rig)

    sl = {k: oc.get(v, rig["marks"][v]) for k, v in zip("abc", ro["sleeve"])}
    b = rig["builds"][c["build"]]
    sx, sy = b["body"]
    hk = b["head"]
    ps = rig["poses"][pose] if arms is None else arms
    wear = c.get("wear", [])
    hat = next((w["part"][4:] for w in wear if w["part"].startswith("hat-")), None)
    hr = rig["hats"].get(hat, {})
    hair = hr.get("hair", True)
    line = hr.get("line")

    def arm(side):
        s = 1 if side == "R" else -1
        r1, r2, r3, h = ps[side]
        P = rig["pivots"]
        lo = Pt("arm-lower-" + ro["lower"], sl)
        if ro["lower"] == "wide" and s < 0:
            lo = f'<g transform="scale(-1 1)">{lo}</g>'
        return (
            f'<g transform="translate({s * P["shoulder"][0]} {P["shoulder"][1]}) rotate({-s * r1})"><g transform="translate(0 {P["elbow"][1]}) rotate({-s * r2})">'
            f'<g transform="translate(0 {P["wrist"][1]}) rotate({-s * r3}) scale({s} 1)">{Pt("hand-" + h)}</g>{lo}</g>{Pt("arm-upper-" + ro["upper"], sl)}</g>'
        )

    front = ps.get("front", "")
    ti = ps.get("tilt", 0) if tilt is None else tilt
    dr = ps.get("drop", 0)
    hx, hy = 0, -186 * sy + 186 + dr
    ht = f'translate({hx} {hy:.1f}) rotate({ti} 0 -186) translate(0 -186) scale({hk}) translate(0 186)'

    def clipped(x):
        if line is None:
            return x
        k = f"h{next(CN)}"
        return f'<clipPath id="{k}"><path d="M-260 {line}H260V60H-260Z"/></clipPath><g clip-path="url(#{k})">{x}</g>'

    o = []
    if hair and os.path.exists(f"{KIT}/hair-{c['hair']['style']}-back.svg"):
        o.append(f'<g transform="{ht}">{clipped(Pt("hair-" + c["hair"]["style"] + "-back", {}))}</g>')
    o.append(f'<g transform="scale({sx} {sy})">')
    o.append(Pt("neck"))
    o.append(Pt("outfit-" + of["style"]))
    for w in wear:
        if w["part"] in ("extra-pearls", "extra-scarf"):
            o.append(Pt(w["part"], cloth(rig, w)))
    for s in "LR":
        if s not in front:
            o.append(arm(s))
    o.append('</g>')
    m = rig["moods"][mood]
    sfx = "-lash" if c["eyes"]["set"] == "lash" else ""
    o.append(f'<g transform="{ht}">')
    o.append(Pt("head-" + c["head"]))
    L = look * 12
    fg = lambda x, k=1: f'<g transform="translate({L * k:.1f} 0)">{x}</g>' if look else x
    for x in c.get("marks", []):
        o.append(fg(Pt("skin-" + x)))
    W = lambda pre: [fg(Pt(w["part"], cloth(rig, w))) for w in wear if w["part"].startswith(pre)]
    o += W("face-beard")
    o.append(fg(Pt("nose-" + c["nose"]), 1.3))
    o.append(fg(Pt("mouth-" + (mouth or m[2]))))
    o += W("face-moustache")
    ex, ey = c["eyes"].get("size", [1, 1])
    o.append(f'<g transform="translate(0 -262) scale({ex} {ey}) translate(0 262)">{fg(Pt("eyes-" + (eyes or m[0]) + sfx))}</g>')
    o.append(fg(Pt("brows-" + (brows or m[1]) + ("-bold" if c["brows"] == "bold" else ""))))
    o += W("face-glasses") + W("face-monocle")
    if hair:
        o.append(fg(clipped(Pt("hair-" + c["hair"]["style"] + "-front", {})), 0.35))
    o += [
        Pt(w["part"], cloth(rig, w))
        for w in wear
        if w["part"].startswith("hat-") or (w["part"].startswith("extra-") and w["part"] not in ("extra-pearls", "extra-scarf"))
    ]
    o.append('</g>')
    if front:
        o.append(f'<g transform="scale({sx} {sy})">')
        o += [arm(s) for s in "LR" if s in front]
        o.append('</g>')
    return "".join(o)


def track(tr, n, t, d=0):
    k = tr.get(n)
    if not k:
        return d
    for (t0, v0), (t1, v1) in zip(k, k[1:]):
        if t0 <= t <= t1:
            u = (t - t0) / (t1 - t0) if t1 > t0 else 0
            u = 0.5 - 0.5 * math.cos(math.pi * u)
            return v0 + (v1 - v0) * u
    return k[-1][1]


def frame(c, rig, clip, t, look=None):
    """one picture of a clip, t = 0..1"""
    q = rig["clips"][clip]
    tr = q["tracks"]
    P = json.loads(json.dumps(rig["poses"][q["pose"]]))
    for s in "LR":
        for i, j in enumerate(("upper", "lower", "hand")):
            P[s][i] += track(tr, f"{s}.{j}", t)
    P["tilt"] = P.get("tilt", 0) + track(tr, "head.rot", t)
    P["drop"] = P.get("drop", 0) + track(tr, "head.y", t)
    sw = lambda key: next((v for a, v in reversed(q.get(key, [])) if t >= a), None)
    lk = track(tr, "look", t) if look is None else look
    g = puppet(c, rig, q["mood"], arms=P, look=lk, eyes=sw("eyes"), mouth=sw("mouths"))
    return f'<g transform="translate(0 {track(tr, "body.y", t):.2f}) rotate({track(tr, "body.rot", t):.2f}) scale({track(tr, "body.sx", t, 1):.3f} {track(tr, "body.sy", t, 1):.3f})">{g}</g>'


def doc(inner, x, y, w, h, k=1):
    return f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{x} {y} {w} {h}" width="{w * k}" height="{h * k}">{inner}</svg>'
