"""Parts of the guests, with rig.json and cast.json: people [start of a name ...]"""

import sys

from clay.files import ART, each, write
from clay.people import Art, tight
from people import rig
from people.body import HEAD_LONG, HEAD_STRONG, arm_lower, arm_upper, elder, freckles, hand, head, neck, nose
from people.extra import H, X
from people.face import MOODS, brows, eyes, mouth
from people.hair import HB, HF
from people.outfit import O

parts = {}


def P(name, fn, *args, **k):
    a = Art()
    fn(a, *args, **k)
    parts[name] = a


P("neck", neck)
P("head-round", head)
P("head-long", head, HEAD_LONG)
P("head-strong", head, HEAD_STRONG)
for n in ("button", "round", "long", "wide"):
    P("nose-" + n, nose, n)
P("skin-elder", elder)
P("skin-freckles", freckles)
for m in MOODS + ["blink"]:
    P(f"eyes-{m}", eyes, m)
    P(f"eyes-{m}-lash", eyes, m, True)
    if m != "blink":
        P(f"brows-{m}", brows, m)
        P(f"brows-{m}-bold", brows, m, True)
for m in MOODS + ["eating-2", "talk"]:
    P(f"mouth-{m}", mouth, m)
for k in HF:
    P(f"hair-{k}-front", HF[k])
    if k in HB:
        P(f"hair-{k}-back", HB[k])
for k in O:
    P(f"outfit-{k}", O[k][0])
for k in ("long", "short", "puff", "bare"):
    P(f"arm-upper-{k}", arm_upper, k)
for k in ("long", "cuff", "wide", "bare"):
    P(f"arm-lower-{k}", arm_lower, k)
for k in ("rest", "open", "point", "thumb"):
    P(f"hand-{k}", hand, k)
for k in H:
    P("hat-" + k.strip("-"), H[k])
for k in X:
    P(
        "face-" + k.strip("-")
        if ("glasses" in k or k in ("monocle", "moustache", "moustache-curl", "beard", "beard-short"))
        else "extra-" + k.strip("-"),
        X[k],
    )
SPACE = (-260, -560, 520, 680)


def save(name):
    path = ART / f"customer/{name}.svg"
    write(path, parts[name].svg(*tight(path, parts[name].svg(*SPACE), *SPACE[:3])))


names = [n for n in parts if n.startswith(tuple(sys.argv[1:]) or "")]
each(save, names)
rig.save()
print(len(names), "parts")
