"""The hub: two rails of entry buttons over the city."""

from toy import plate

with plate("hub-rail", 250, 420, 124) as a:
    a.board(250, 420, "white", "#3B62C0", "#27408E", "#141E50", 100, 12)
