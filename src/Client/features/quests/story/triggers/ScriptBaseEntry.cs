using System.Globalization;

namespace com.game.module.Story;

/// <summary>A trigger of the table. An event is told by an object of the same class that carries only the event's data.</summary>
public partial class ScriptBaseEntry : IParseNode
{
    public string ScriptName = "";
    public string? comparator, value;

    /// <summary>It plays although it has been seen.</summary>
    public bool repeat;

    public virtual void ParseNode(XMLNode node)
    {
        ScriptName = node.Attribute("scriptName") ?? "";
        repeat = node.Flag("repeat");
        comparator = Condition(node, "comparator");
        value = Condition(node, "value");
    }

    /// <summary>Whether this trigger answers the event.</summary>
    public virtual bool Equals(ScriptBaseEntry other) => IsOfMyKind(other) && LevelMatch();

    public bool LevelMatch() => Holds((ulong)MeVo.instance.Level, comparator, value);

    protected bool IsOfMyKind(ScriptBaseEntry other) => GetType().IsInstanceOfType(other);

    protected static List<XMLNode> Conditions(XMLNode node) => node.GetNodeList(StoryConst.CONDITION_NAME) ?? [];

    /// <summary>Of the conditions that have this attribute the last one counts.</summary>
    protected static string? Condition(XMLNode node, string name) =>
        Conditions(node).Select(condition => condition.Attribute(name)).LastOrDefault(static text => text != null);

    /// <summary>The value of the last condition, whether it has one or not.</summary>
    protected static string? LastValue(XMLNode node) => Conditions(node).LastOrDefault()?.Attribute("value");

    /// <summary>Half a comparison always holds; one with something that is no number never does.</summary>
    protected static bool Holds(ulong have, string? comparator, string? value) =>
        string.IsNullOrEmpty(comparator) || string.IsNullOrEmpty(value)
            || Int128.TryParse(value, CultureInfo.InvariantCulture, out var bound) && comparator switch
        {
            ">" => have > bound,
            "<" => have < bound,
            ">=" => have >= bound,
            "<=" => have <= bound,
            "=" => have == bound,
            _ => false,
        };
}

public partial class ScriptLevelUpEntry : ScriptBaseEntry;

public partial class ScriptFirstPet : ScriptBaseEntry
{
    public override bool Equals(ScriptBaseEntry other) => IsOfMyKind(other);
}

public partial class ScriptBaseTaskEntry : ScriptBaseEntry
{
    public string? TaskId;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        TaskId = LastValue(node);
    }

    public override bool Equals(ScriptBaseEntry other) => base.Equals(other) && other is ScriptBaseTaskEntry task && task.TaskId == TaskId;
}

public partial class ScriptReveiveTaskEntry : ScriptBaseTaskEntry;

public partial class ScriptFinishTaskEntry : ScriptBaseTaskEntry;
