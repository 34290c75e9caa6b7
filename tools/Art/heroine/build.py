"""Vez in parts, and her poses: heroine [start of a name ...]"""

import json
import sys

from clay.files import ART, each, write
from clay.numbers import tenths as f
from clay.people import Art, tight
from heroine.vez import (
    NAVY,
    POSE,
    RED,
    VH,
    VI,
    v_arm_lower,
    v_arm_upper,
    v_body,
    v_braid,
    v_brows,
    v_cap,
    v_cap_winter,
    v_eyes,
    v_hair_back,
    v_hair_front,
    v_hand,
    v_head,
    v_legs,
    v_mouth,
    v_neck,
    v_spoon,
)
from people.outfit import W

D = str(ART / "heroine")
parts = {}


def P(n, fn, *x):
    a = Art()
    fn(a, *x)
    parts[n] = a


for n, fn in dict(head=v_head, neck=v_neck, legs=v_legs, body=v_body, braid=v_braid, cap=v_cap, spoon=v_spoon).items():
    P(n, fn)
P("cap-winter", v_cap_winter)
P("hair-back", v_hair_back)
P("hair-front", v_hair_front)
P("arm-upper", v_arm_upper)
P("arm-lower", v_arm_lower)
for h in ("rest", "open", "point", "thumb"):
    P("hand-" + h, v_hand, h)
for m in ("neutral", "happy", "wink", "think", "sad", "surprised", "determined", "blink"):
    P("eyes-" + m, v_eyes, m)
for m in ("neutral", "happy", "think", "sad", "surprised", "determined"):
    P("brows-" + m, v_brows, m)
for m in ("smile", "open", "cheer", "think", "sad", "o", "talk"):
    P("mouth-" + m, v_mouth, m)
names = [n for n in parts if len(sys.argv) < 2 or any(n.startswith(x) for x in sys.argv[1:])]
X0, Y0, W0, H0 = -260, -560, 520, 740


def save(n):
    x, y, w, h = tight(f"{D}/{n}.svg", parts[n].svg(X0, Y0, W0, H0), X0, Y0, W0)
    write(
        f"{D}/{n}.svg", parts[n].svg(x, y, w, h).replace(f'width="{f(w)}" height="{f(h)}">', f'width="{f(w * 2)}" height="{f(h * 2)}">', 1)
    )


each(save, names)
poses = {
    k: {
        "bodyTilt": v["body"],
        "headTilt": v["head"],
        "headDrop": v.get("drop", 0),
        "L": list(v["L"]),
        "R": list(v["R"]),
        "front": v["front"],
        "eyes": v["eyes"],
        "brows": v["brows"],
        "mouth": v["mouth"],
        **({"held": v["held"]} if "held" in v else {}),
    }
    for k, v in POSE.items()
}
poses["cheer"]["heldTurn"] = 170
B1 = [[0, 1], [0.5, 1.015], [1, 1]]
CL = {
    "about": "as in the customers' rig.json; squash and turn the body round the ground pivot while the legs show; braid.rot turns the braid round its pivot, a little later than the head",
    "idle": {
        "length": 2.6,
        "loop": True,
        "pose": "idle",
        "tracks": {
            "body.sy": B1,
            "head.rot": [[0, -1.5], [0.5, 1.5], [1, -1.5]],
            "braid.rot": [[0, 2], [0.6, -2], [1, 2]],
            "R.upper": [[0, 0], [0.5, 4], [1, 0]],
        },
        "eyes": [[0.7, "blink"], [0.74, None]],
    },
    "daiji_2": {
        "length": 3.0,
        "loop": True,
        "pose": "think",
        "tracks": {
            "head.rot": [[0, 0], [0.3, 5], [0.7, -2], [1, 0]],
            "braid.rot": [[0, 0], [0.4, -3], [1, 0]],
            "R.hand": [[0, 0], [0.2, 10], [0.4, 0], [0.6, 10], [1, 0]],
        },
        "eyes": [[0.62, "blink"], [0.66, None]],
    },
    "daiji_3": {
        "length": 1.4,
        "loop": True,
        "pose": "cheer",
        "tracks": {
            "body.y": [[0, 0], [0.25, -22], [0.5, 0], [0.75, -22], [1, 0]],
            "body.sy": [[0, 0.95], [0.25, 1.04], [0.5, 0.95], [0.75, 1.04], [1, 0.95]],
            "braid.rot": [[0, -6], [0.25, 8], [0.5, -6], [0.75, 8], [1, -6]],
            "L.lower": [[0, -12], [0.5, 12], [1, -12]],
            "R.lower": [[0, 12], [0.5, -12], [1, 12]],
        },
    },
    "kuanglirenwu1": {
        "length": 1.0,
        "loop": True,
        "pose": "cheer",
        "tracks": {
            "body.y": [[0, 0], [0.5, -16], [1, 0]],
            "body.rot": [[0, -3], [0.5, 3], [1, -3]],
            "braid.rot": [[0, 6], [0.5, -6], [1, 6]],
        },
    },
    "xiedongxi": {
        "length": 1.2,
        "loop": True,
        "pose": "think",
        "tracks": {
            "R.upper": [[0, -30], [1, -30]],
            "R.lower": [[0, 70], [0.25, 80], [0.5, 70], [0.75, 80], [1, 70]],
            "head.rot": [[0, 4], [0.5, 7], [1, 4]],
        },
    },
    "xinshouyindao_chuxian2": {
        "length": 0.9,
        "loop": False,
        "pose": "wave",
        "tracks": {
            "body.sy": [[0, 0.9], [0.35, 1.05], [0.65, 0.98], [1, 1]],
            "R.lower": [[0, -40], [0.4, 14], [0.6, -12], [0.8, 12], [1, 0]],
            "braid.rot": [[0, -10], [0.4, 8], [1, 0]],
        },
    },
    "xinshouyindao2": {
        "length": 1.8,
        "loop": True,
        "pose": "point",
        "tracks": {
            "body.sy": B1,
            "head.rot": [[0, 0], [0.25, 4], [0.5, 0], [0.75, 3], [1, 0]],
            "R.lower": [[0, 0], [0.3, 6], [0.6, 0], [1, 0]],
            "braid.rot": [[0, 2], [0.5, -2], [1, 2]],
        },
        "eyes": [[0, "wink"], [0.3, "neutral"]],
        "mouths": [[0, "open"], [0.3, "talk"], [0.42, "smile"], [0.54, "talk"], [0.66, "open"], [0.8, "talk"]],
    },
    "shibai_xunhuan": {
        "length": 3.0,
        "loop": True,
        "pose": "sad",
        "tracks": {
            "body.sy": [[0, 0.985], [0.5, 1], [1, 0.985]],
            "head.rot": [[0, 0], [0.5, 4], [1, 0]],
            "braid.rot": [[0, 0], [0.6, -3], [1, 0]],
        },
        "eyes": [[0.5, "blink"], [0.54, None]],
    },
}
json.dump(
    {
        "about": "Puppet space as for the customers; the files are drawn at twice its size (1 unit of the viewBox = 2 canvas units).",
        "pivots": {
            "ground": [0, 146],
            "body": [0, 0],
            "head": [0, -180],
            "shoulder": [54, -143],
            "elbow": [0, 50],
            "wrist": [0, 42],
            "grip": [2, 14],
            "braid": [104, -214],
        },
        "layers": [
            "hair-back",
            "legs",
            "neck",
            "arms behind (elbow > -40)",
            "body",
            "arms beside",
            "head",
            "mouth",
            "eyes",
            "hair-front",
            "brows",
            "cap",
            "braid",
            "front arms",
        ],
        "marks": {"hair": list(VH), "jacket": list(W), "trim": list(NAVY), "apron": list(RED), "iris": list(VI)},
        "poses": poses,
        "clips": CL,
    },
    open(D + "/rig.json", "w"),
    indent=1,
)
print(len(names))
