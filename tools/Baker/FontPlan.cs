namespace Tobrellan.Baker;

/// <summary>Each face in a pack of its own: the game reads glyphs straight from the disk.</summary>
sealed class FontPlan : IPlan
{
    public IEnumerable<Job> Plan(Kitchen kitchen) => kitchen.Faces.Files.Select(face => new Job
    {
        Name = $"fonts/{face.Key}",
        Key = Kitchen.KeyOf(face.Key, face.Value, kitchen.Packages.VersionOf(face.Value)),
        Labels = kitchen.Labels.Of($"fonts/{face.Key}"),
        Make = pack => pack.Add($"fonts/{face.Key}.ttf", File.ReadAllBytes(kitchen.Faces.Place(face.Key)), pack: false),
    });
}
