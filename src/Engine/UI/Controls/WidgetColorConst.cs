namespace Lanternvale.Engine.UI;

/// <summary>Colours that the whole interface shares.</summary>
public static class WidgetColorConst
{
    public static readonly Color
        Common = Color.Bytes(244, 221, 189),
        Yellow = Color.Bytes(255, 219, 73),
        Gray = Color.Bytes(175, 175, 175);
}
