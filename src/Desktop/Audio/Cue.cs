using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>A sound that begins, pauses or goes on. The cues of one frame are carried out together.</summary>
readonly record struct Cue(PlayingSound Sound, bool Begins, bool Paused);
