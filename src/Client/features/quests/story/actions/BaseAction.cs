using System.Numerics;

namespace com.game.module.Story;

/// <summary>
/// One step of a story: read, run, asked at every update whether it is done, left, and cleared when the story ends. An action that lacks
/// what it needs says so in the log and is done; it never makes the story wait.
/// </summary>
public partial class BaseAction : IParseNode
{
    /// <summary>True means that the story does not wait for it.</summary>
    protected bool block;
    protected bool finished, isSkiped;

    /// <summary>It is done, and the story may step on.</summary>
    public virtual bool CanInterrupt => true;
    public virtual bool IsSkiped => isSkiped;

    /// <summary>It waits for a tap; and takes one now.</summary>
    public virtual bool MannualSwitch => false;
    public virtual bool CanMannualSwitch => false;

    protected static StoryMode Story => StoryMode.Instance;
    protected static StoryView View => StoryView.Instance;

    public virtual void ParseNode(XMLNode node) { }
    public virtual void Run() { }
    public virtual void Update() { }
    public virtual void Finish() => finished = true;
    public virtual void Stop() { }
    public virtual void skip() => isSkiped = true;

    /// <summary>The story leaves it. The last action hears this twice.</summary>
    public virtual void AfterPlayed() { }

    /// <summary>The story is over; also for actions that never ran.</summary>
    public virtual void Clear() { }

    protected Timer FinishAfter(float seconds) => Timers.After(seconds, Finish);

    /// <summary>Without the actor the action is finished. Only a hero without a pet is no fault of the script.</summary>
    protected BaseDisplay? Actor(string? id)
    {
        if (Story.GetActor(id) is { } actor) return actor;
        if (id == StoryConst.SELF_PET_ID) Finish();
        else GiveUp($"there is no actor \"{id}\"");
        return null;
    }

    protected void GiveUp(string why)
    {
        Log.Error($"Story, {GetType().Name}: {why}");
        Finish();
    }

    /// <summary>The middle of the tile that two attributes name, such as "targetX" and "targetY".</summary>
    protected static Vector3 Middle(XMLNode node, string name) => (Tile(node, name) + new Vector3(0.5f, 0, 0.5f)) * TileConstant.TILE_SIZE;

    protected static Vector3 Tile(XMLNode node, string name) => new(node.Number(name + "X"), 0, node.Number(name + "Y"));
}

/// <summary>An action that takes its time, and is done when it has finished.</summary>
public abstract partial class LastingAction : BaseAction
{
    /// <summary>A model that has not come by then never will.</summary>
    private const float Patience = 15;

    private Timer? impatience;

    public override bool CanInterrupt => block || finished;

    public override void Finish()
    {
        impatience?.Cancel();
        base.Finish();
    }

    public override void Clear() => impatience?.Cancel();

    protected void AwaitModel(string whose) => impatience = Timers.After(Patience, () => GiveUp($"the model of {whose} has not come"));
}
