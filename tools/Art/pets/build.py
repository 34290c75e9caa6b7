"""The pets in parts and whole."""

import json

from clay.files import ART, each, write
from clay.people import Art, tight
from people.ramps import CLOTHS, A
from pets.pet import EAR, PET, PMOOD, dye, lid_, p_eyes, p_mouth, pet_svg, ramp_

D = str(ART / "pet")
parts = {}


def P(n, fn, *x, pet=None):
    a = Art()
    fn(a, *x)
    parts[n] = (a, pet)


for m in ("open", "happy", "blink", "hearts", "sad", "angry", "surprised"):
    P("eyes-" + m, p_eyes, m)
for m in ("happy", "blink"):
    P(f"eyes-{m}-light", p_eyes, m, True)
for m in ("smile", "open", "sad"):
    P("mouth-" + m, p_mouth, m)
for k, p in PET.items():
    for n, fn in p["parts"].items():
        P(f"{k}-{n}", fn, pet=k)
X0, Y0, W0, H0 = -200, -360, 400, 440
names = list(parts)


def txt(n, *box):
    a, pet = parts[n]
    t = a.svg(*box)
    return dye(t, PET[pet]) if pet else t


def view(x, y, w, h):
    return f'viewBox="{x} {y} {w} {h}" width="{w}" height="{h}"'


drafts = {n: txt(n, X0, Y0, W0, H0) for n in names}
for k in PET:
    for name, m, kw in ((k, "idle", {}), (f"{k}-happy", "happy", dict(arm=30, ear=12, tail=-10, tilt=-4))):
        drafts[name] = pet_svg(k, m, **kw).replace(view(-160, -340, 320, 390), view(X0, Y0, W0, H0))


def save(n):
    write(f"{D}/{n}.svg", drafts[n].replace(view(X0, Y0, W0, H0), view(*tight(f"{D}/{n}.svg", drafts[n], X0, Y0, W0))))


each(save, drafts)
VAR = {"dog": {"a": "white", "e": "#6C3F2A"}}
rig = {
    "about": "Pet space: (0,0) is the ground between the feet, y grows downwards. The viewBox of every file is its place in this space. Parts named ear, wing and arm are drawn for the right of the picture; draw them a second time mirrored (scale -1 1). Eyes and mouths lie round their own (0,0): place them with the numbers below (x, y, scale), inside the head.",
    "moods": {k: list(v) for k, v in PMOOD.items()},
    "pets": {
        k: {
            "layers": p["order"],
            "pivots": {a: list(b) for a, b in p["pivots"].items()},
            "eyes": list(p["eyes"]),
            **({"mouth": list(p["mouth"])} if p["mouth"] else {}),
            **({"eyesLight": True} if k == "raccoon" else {}),
            "lid": lid_(p),
            "ramps": {q: ramp_(p["cloth"].get(q, EAR)) for q in ("abce" if k == "dog" else "abc")},
        }
        for k, p in PET.items()
    },
    "lidMark": A[1],
    "coats": {
        "cat": {"grey": CLOTHS["steel"], "black": CLOTHS["coal"], "white": CLOTHS["white"]},
        "dog": {"white": CLOTHS["white"], "chocolate": CLOTHS["wood"]},
        "parrot": {"green": CLOTHS["leaf"], "blue": CLOTHS["sea"]},
        "bunny": {"brown": CLOTHS["sand"], "grey": CLOTHS["steel"]},
    },
}
rig["clips"] = {
    "about": "as in the customers' rig.json; arm, wing, ear and fin lift with positive degrees (turn the right one by minus the value, the mirrored left one follows); head and tail turn clockwise; keep this order: specials first, the calm idle last",
    "hop": {
        "length": 0.9,
        "mood": "happy",
        "tracks": {
            "body.y": [[0, 0], [0.3, -34], [0.6, 0], [1, 0]],
            "body.sy": [[0, 1], [0.1, 0.9], [0.3, 1.06], [0.62, 0.93], [0.8, 1.02], [1, 1]],
            "arm": [[0, 0], [0.3, 50], [0.7, 0], [1, 0]],
            "ear": [[0, 0], [0.3, 22], [0.65, -6], [1, 0]],
            "tail": [[0, 0], [0.3, -16], [1, 0]],
        },
    },
    "play": {
        "length": 1.6,
        "mood": "happy",
        "tracks": {
            "head.rot": [[0, 0], [0.25, -8], [0.75, 8], [1, 0]],
            "tail": [[0, -12], [0.17, 10], [0.34, -12], [0.5, 10], [0.67, -12], [0.84, 10], [1, -12]],
            "arm": [[0, 0], [0.25, 30], [0.5, 6], [0.75, 30], [1, 0]],
        },
    },
    "nap": {
        "length": 3.2,
        "mood": "sleepy",
        "tracks": {
            "body.sy": [[0, 1], [0.5, 0.96], [1, 1]],
            "head.rot": [[0, 0], [0.3, 7], [0.85, 7], [1, 0]],
            "head.y": [[0, 0], [0.3, 5], [0.85, 5], [1, 0]],
        },
    },
    "love": {
        "length": 1.4,
        "mood": "love",
        "tracks": {
            "body.sy": [[0, 1], [0.2, 1.05], [0.4, 0.98], [0.6, 1.05], [0.8, 0.98], [1, 1]],
            "arm": [[0, 0], [0.2, 45], [0.8, 45], [1, 0]],
            "head.rot": [[0, 0], [0.5, 6], [1, 0]],
        },
    },
    "idle": {
        "length": 2.6,
        "mood": "idle",
        "tracks": {
            "body.sy": [[0, 1], [0.5, 1.02], [1, 1]],
            "head.rot": [[0, 0], [0.35, 3], [0.7, -3], [1, 0]],
            "tail": [[0, 0], [0.5, -9], [1, 0]],
            "ear": [[0, 0], [0.55, 0], [0.6, 9], [0.65, 0], [1, 0]],
        },
        "eyes": [[0.8, "blink"], [0.84, None]],
    },
}
json.dump(rig, open(D + "/rig.json", "w"), indent=1)
print(len(names))
