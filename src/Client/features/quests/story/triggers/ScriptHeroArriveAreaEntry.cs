/*
 * Answers when the hero's position lies within a rectangle given as text. A trigger gets its
 * corners from ParseNode, an event only carries Position, and Equals checks kind, level and scene
 * before the area.
 */
using System.Globalization;
using System.Numerics;

namespace com.game.module.Story;

/// <summary>The hero steps into a rectangle of tiles.</summary>
public partial class ScriptHeroArriveAreaEntry : ScriptBaseSceneEntry
{
    /// <summary>Of the event; only x and y count.</summary>
    public Vector3 Position;

    /// <summary>The area: "10,20|30,40".</summary>
    public new string? value;

    public float bottomLeftX, bottomLeftY, topRightX, topRightY;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        // This fills the field of this class; the base's field of the same name keeps its own
        // value, which LevelMatch goes on using.
        value = LastValue(node);
        ParseCoordinate();
    }

    public void ParseCoordinate()
    {
        var area = value ?? throw new FormatException($"the trigger of \"{ScriptName}\" has no area");
        if (StringUtils.GetValueListFromString(area, '|') is not [var first, var second, ..]) return;
        (bottomLeftX, bottomLeftY) = Corner(first);
        (topRightX, topRightY) = Corner(second);
    }

    /// <summary>
    /// The borders belong to the area. The first corner must be the lower one: "30,40|10,20" holds
    /// no position.
    /// </summary>
    public bool InArea(Vector3 position) => position.X >= bottomLeftX && position.X <= topRightX && position.Y >= bottomLeftY && position.Y <= topRightY;

    public override bool Equals(ScriptBaseEntry other) => base.Equals(other) && other is ScriptHeroArriveAreaEntry step && InArea(step.Position);

    private static (float X, float Y) Corner(string text) => StringUtils.GetValueListFromString(text, ',') is [var x, var y, ..]
        ? (float.Parse(x, CultureInfo.InvariantCulture), float.Parse(y, CultureInfo.InvariantCulture))
        : throw new FormatException($"\"{text}\" is no corner of an area");
}
