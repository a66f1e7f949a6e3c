using Lanternvale.ContentBuilder.Maps.Painting;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Maps;

/// <summary>Pictures of a map for the one who draws it.</summary>
public static class MapPicture
{
    private const int Small = 28;

    public static void SaveWhole(string file, string picture) => Save(Paint(Read(file), Small), picture);

    /// <summary>What a window of the game shows when the player stands on a cell.</summary>
    public static void SaveView(string file, string picture, int column, int row)
    {
        const int Fine = SceneMaker.PixelsPerUnit, Width = 11 * Fine, Height = 6 * Fine + Fine / 4;
        var (plan, painter) = Open(Read(file), Fine);
        var at = plan.Layout.CellAt(column, row);
        Save(painter.Paint(new("map", (int)(at.X * Fine) - Width / 2, (int)(at.Y * Eye.Sin * Fine) - Height / 2, Width, Height)), picture);
    }

    /// <summary>A whole map as a picture for panels.</summary>
    internal static Texture Paint(MapText text, int pixelsPerUnit)
    {
        var (plan, painter) = Open(text, pixelsPerUnit);
        return painter.Paint(new("picture", 0, 0, (int)(plan.Layout.Picture.X * pixelsPerUnit), (int)(plan.Layout.Picture.Y * pixelsPerUnit)));
    }

    private static (MapPlan, MapPainter) Open(MapText text, int pixelsPerUnit)
    {
        var plan = new MapPlan(text);
        return (plan, new(plan.Site.Clay, plan.Ground, Mood.Known[text.Mood], plan.Site.Lamps, pixelsPerUnit));
    }

    private static MapText Read(string file) => MapText.Read(File.ReadAllText(file), file);

    private static void Save(Texture painted, string picture) => File.WriteAllBytes(picture, PictureFile.EncodePng(painted));
}
