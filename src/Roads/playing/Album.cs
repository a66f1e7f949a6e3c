/*
 * Saves numbered pictures of a road being played and gathers remarks on how its panels look.
 * Station lets the game settle, inspects the panels and saves one picture, while Strip puts
 * several moments on one sheet. NextFile gives no path unless there are both a window and a
 * folder; the waiting and inspecting go on without it, but nothing is drawn or numbered.
 */
using SkiaSharp;

namespace Lanternvale.Roads;

/// <summary>The pictures of one road. The same frames pass with and without them, and only what is saved is drawn.</summary>
internal sealed class Album(Trip trip, Window? window, string? folder)
{
    private const float LookAround = 0.6f;
    private const int StripColumns = 3, StripShrink = 2;

    private int _number;

    public HashSet<string> Remarks { get; } = [];

    /// <summary>Told at each station, before the picture.</summary>
    public Action? Reached { get; set; }

    public void Station(string name)
    {
        Reached?.Invoke();
        trip.Wait(LookAround);
        trip.Settle();
        if (Screen.Panels.FirstOrDefault(static panel => Touchable.LiveIn(panel).Count > 0) is { } top) Remarks.UnionWith(Legibility.FlawsIn(top));
        Remarks.UnionWith(Screen.Panels.SelectMany(Masks.PiercedIn));
        Save(name);
    }

    public void Strip(string name, float seconds, int pictures)
    {
        var file = NextFile(name);
        var (width, height) = (App.Graphics.Width / StripShrink, App.Graphics.Height / StripShrink);
        // Seven pictures give three columns and (7 - 1) / 3 + 1 = 3 rows, the last one partly
        // empty.
        using var sheet = file == null ? null : SKSurface.Create(new SKImageInfo(width * Math.Min(pictures, StripColumns), height * ((pictures - 1) / StripColumns + 1)));
        for (var i = 0; i < pictures; i++)
        {
            trip.Wait(seconds / pictures);
            if (sheet == null) continue;
            // The sheet's own file holds each frame for a moment: it is read back at once, and the
            // whole sheet overwrites it at the end.
            Draw(file!);
            using var picture = SKImage.FromEncodedData(File.ReadAllBytes(file!));
            sheet.Canvas.DrawImage(picture, SKRect.Create(i % StripColumns * width, i / StripColumns * height, width, height),
                new SKSamplingOptions(SKFilterMode.Linear));
        }
        using var whole = sheet?.Snapshot();
        if (whole != null) File.WriteAllBytes(file!, whole.Encode().ToArray());
    }

    public void Save(string name)
    {
        if (NextFile(name) is { } file) Draw(file);
    }

    private string? NextFile(string name) =>
        window == null || folder == null ? null : Path.Combine(Directory.CreateDirectory(folder).FullName, $"{++_number:00}-{name}.png");

    private void Draw(string file)
    {
        window!.Save(file);
        foreach (var renderer in Renderer.Live) renderer.IsSeen = true; // or whoever is outside this picture would stand frozen in the next
    }
}
