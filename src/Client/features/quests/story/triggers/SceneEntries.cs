/*
 * Triggers bound to a scene, and further down to a stage or a monster. ParseNode reads the base's
 * conditions first and then its own, and Equals likewise adds one comparison to the base's, so
 * kind, level and the ids down the chain must all agree. The classes without a body differ only in
 * their type, which is what tells one event from another.
 */
namespace com.game.module.Story;

public partial class ScriptBaseSceneEntry : ScriptBaseEntry
{
    public string? SceneId;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        SceneId = Condition(node, "sceneId");
    }

    /// <summary>
    /// The ids are compared exactly: a trigger without a sceneId answers only an event that has
    /// none either.
    /// </summary>
    public override bool Equals(ScriptBaseEntry other) => base.Equals(other) && other is ScriptBaseSceneEntry scene && scene.SceneId == SceneId;
}

public partial class ScriptEnterSceneEntry : ScriptBaseSceneEntry;

public partial class ScriptExitSceneEntry : ScriptBaseSceneEntry;

public partial class ScriptBaseStageEntry : ScriptBaseSceneEntry
{
    public string? StageId;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        StageId = Condition(node, "stageId");
    }

    public override bool Equals(ScriptBaseEntry other) => base.Equals(other) && other is ScriptBaseStageEntry stage && stage.StageId == StageId;
}

public partial class ScriptStartStageEntry : ScriptBaseStageEntry;

public partial class ScriptEndStageEntry : ScriptBaseStageEntry;

public partial class ScriptFightStageEntry : ScriptBaseStageEntry
{
    public string? MonsterId;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        MonsterId = Condition(node, "monsterId");
    }

    public override bool Equals(ScriptBaseEntry other) => base.Equals(other) && other is ScriptFightStageEntry fight && fight.MonsterId == MonsterId;
}

public partial class ScriptBorn : ScriptBaseSceneEntry
{
    public string? monsterId;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        // Only the first condition is looked at here, while sceneId comes from the last condition
        // that has one.
        monsterId = node.First(StoryConst.CONDITION_NAME)?.Attribute("monsterId");
    }

    public override bool Equals(ScriptBaseEntry other) => base.Equals(other) && other is ScriptBorn born && born.monsterId == monsterId;
}

/// <summary>A wedding plays wherever it is held, at any level.</summary>
public abstract partial class ScriptMarry : ScriptBaseSceneEntry
{
    /// <summary>
    /// Scene and level are left out, but the type still counts: a ScriptMarry1 trigger does not
    /// answer a ScriptMarry2 event.
    /// </summary>
    public override bool Equals(ScriptBaseEntry other) => IsOfMyKind(other);
}

public partial class ScriptMarry1 : ScriptMarry;

public partial class ScriptMarry2 : ScriptMarry;

public partial class ScriptMarry3 : ScriptMarry;
