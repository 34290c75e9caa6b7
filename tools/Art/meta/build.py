"""Backdrops and toys of events, guild and offers; names of scripts limit it to these."""

import importlib
import sys

import toy
from clay.files import write_rows

SCRIPTS = "common season seasons golden_hat heraldry guild fruit_run rainbow_rush wheel slots green_house burger stock calendar_house tasks offers packs tutorial emblems hub mail hall puzzle challenge".split()

for script in sys.argv[1:] or SCRIPTS:
    importlib.import_module(script)
write_rows(toy.OUT / "meta.json", dict(sorted(toy.INFO.items())))
