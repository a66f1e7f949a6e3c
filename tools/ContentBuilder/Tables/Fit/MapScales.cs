using com.game.data;
using Lanternvale.ContentBuilder.Maps;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>A map at the scale of its row stays on the sheet of the large map. Who widens a map easily forgets that.</summary>
internal static class MapScales
{
    private const int SheetWidth = 694, SheetHeight = 350;

    public static IEnumerable<Problem> Check(AllTables tables, Sources content)
    {
        var layouts = content.Files("maps", "*.map").Select(file => MapText.Read(content.ReadText(file), file)).Where(static text => text.Picture == null)
            .ToDictionary(static text => (long)text.Number, static text => new Layout(text.Rows[0].Length, text.Rows.Length));
        foreach (var use in References.Named(tables, nameof(SysMapVo), "resource[0]"))
        {
            if (use.Row.Row is not SysMapVo { map_scale: [var x, var y, ..] } || !layouts.TryGetValue(use.Id, out var layout)) continue;
            var (width, height) = (layout.Picture.X * x / 10, layout.Picture.Y * y / 10);
            if (width > SheetWidth || height > SheetHeight)
                yield return use.Row.Problem(nameof(SysMapVo.map_scale), $"its picture is {width:0} by {height:0}, on a sheet of {SheetWidth} by {SheetHeight}");
        }
    }
}
