using Lanternvale.ContentBuilder.Markup;

namespace Lanternvale.ContentBuilder.Art;

/// <summary>Each sprite is drawn once and kept under its key, so that one new icon does not have a whole atlas drawn again.</summary>
internal static class KeptDrawings
{
    private static readonly string Folder = Directory.CreateDirectory(Path.Combine(Content.Project, "build", "drawn")).FullName;

    public static string Painter { get; } = Code.Of("tools/ContentBuilder/Art");

    public static Drawing Get(SpriteSource source, string key, Element definitions)
    {
        var kept = Path.Combine(Folder, key);
        if (File.Exists(kept)) return Drawing.FromBytes(source, File.ReadAllBytes(kept));
        var drawing = Drawing.Render(source, definitions, AtlasesKind.Scale);
        var unfinished = $"{kept}.{Guid.NewGuid():N}"; // another build may be drawing the same
        File.WriteAllBytes(unfinished, drawing.ToBytes());
        File.Move(unfinished, kept, overwrite: true);
        return drawing;
    }
}
