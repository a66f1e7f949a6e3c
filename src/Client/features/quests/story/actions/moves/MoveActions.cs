using System.Collections;
using System.Numerics;
using com.world.path;
using com.world.bases.consts;

namespace com.game.module.Story;

/// <summary>An actor goes to a tile.</summary>
public abstract partial class TravelAction : LastingAction
{
    protected Vector3 tile;

    /// <summary>In thousandths of a unit a second.</summary>
    protected int speed;

    public string? CreateId { get; private set; }
    public float TargetX => tile.X;

    public override void ParseNode(XMLNode node)
    {
        CreateId = node.Attribute("id");
        tile = Tile(node, "target");
        block = node.Flag("block");
        speed = node.Value<int>("speed") is > 0 and var given ? given : Global.ROLE_RUN_SPEED;
    }
}

/// <summary>On foot, by the paths of the map. Of several who walk at once, the first who stands still ends the wait for all.</summary>
public partial class MoveAction : TravelAction
{
    public override bool CanInterrupt
    {
        get
        {
            if (block) return true;
            if (Story.GetActor(CreateId)?.Controller is not { Object.ActiveInWorld: true, ACTControler.State: not ActionState.IDLE })
                MapMode.InStoryMove = false;
            return !MapMode.InStoryMove;
        }
    }

    public override void Run()
    {
        MapMode.InStoryMove = true;
        if (Actor(CreateId)?.Controller is not ActionControler walker) return;
        walker.ChangeSpeed(speed);
        walker.ACTControler?.SetImmediately(ActionState.NAME_IDLE);
        AutoRoad.moveTo(walker, tile, isTile: true);
    }
}

/// <summary>In a straight line; in an arc when the clip is "jump". It goes on to its end whatever becomes of the story.</summary>
public partial class JumpAction : TravelAction
{
    private const float Gravity = -10, Near = 0.005f;

    private string? animation;
    private Vector3 targetPos;
    private SceneObject? goTitle;

    private bool IsArc => animation == ActionState.NAME_JUMP;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        animation = node.Attribute("animation");
        targetPos = Middle(node, "target");
    }

    public override void Run()
    {
        MapMode.InStoryMove = true;
        if (Actor(CreateId) is not { } actor) return;
        var hero = actor as MeDisplay;
        if (hero?.GoTitle is { IsDestroyed: false, ActiveSelf: true } title) (goTitle = title).SetActive(false);
        CoroutineManager.StartCoroutine(JumpMove(actor, hero is { GoMount.IsDestroyed: false } ? hero.GoMount : actor.GoCloth));
    }

    public override void Finish()
    {
        base.Finish();
        if (goTitle.Exists) goTitle.SetActive(true);
    }

    private IEnumerator JumpMove(BaseDisplay actor, SceneObject? goCloth)
    {
        var root = actor.GoBase.Transform;
        var actionMgr = actor.Controller!.ACTControler;
        var pace = speed * 0.001f;
        var map = MapParser.Instance.MapId;
        var half = Vector3.Distance(root.Position, targetPos) / 2 / pace;
        var height = 0f;
        var rise = (5 * half * half + 2) / half;
        var last = Clock.RealTime;
        StoryMode.isStoryJump = true;
        Play(actionMgr, animation);
        if (half > 0) root.LookAt(targetPos);
        while (IsOnStage() && Vector3.DistanceSquared(root.Position, targetPos) >= Near)
        {
            yield return null;
            if (!IsOnStage()) break;
            var passed = (float)(Clock.RealTime - last);
            last = Clock.RealTime;
            root.Position = root.Position.Towards(targetPos, passed * pace);
            rise += Gravity * passed;
            height = Math.Max(0, height + passed * (rise - Gravity * passed / 2));
            if (IsArc && goCloth.Exists) goCloth.Transform.LocalPosition = new(0, height, 0);
        }
        if (IsOnStage()) root.Position = targetPos;
        if (goCloth.Exists) goCloth.Transform.LocalPosition = Vector3.Zero;
        Play(actionMgr, ActionState.NAME_IDLE);
        StoryMode.isStoryJump = false;
        Finish();

        // the body of a monster that has gone is kept for the next one
        bool IsOnStage() =>
            actor.GoBase.Exists && MapParser.Instance.MapId == map && (actor is not MonsterDisplay || AppMap.Instance.GetMonster(actor.Key) == actor);
    }

    private void Play(ActionMgr? actionMgr, string? clip)
    {
        if (!actionMgr.Exists || string.IsNullOrEmpty(animation)) return;
        if (IsArc && actionMgr.MountAnimation.Exists) actionMgr.MountAnimation.Play(clip!);
        else actionMgr.SetImmediately(clip!);
    }
}
