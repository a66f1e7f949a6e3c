using com.world.bases.consts;

namespace com.world.bases;

// Which actions the body can do.
public partial class BaseDisplay
{
    private const string Beginner = "100001", OwnWay = "r", InPanels = "f";

    /// <summary>The body has the shape of somebody else.</summary>
    private bool HasOtherShape => Vo is { ChangedBody: true, ChangedTargetType: not 0 };

    private PWorkFightSpirit? Spirit => (Vo as PlayerVo)?.FightSpirit;

    private void TakeActions(SceneObject body)
    {
        if (Vo is not { ModelID.Length: > 0 }) return;
        var actions = body.GetOrAdd<ActionMgr>();
        Controller?.ACTControler = actions;
        actions.NeedActionReplace = Vo.NeedActionReplace && !HasOtherShape && !isSpirit;
        if (MapParser.Instance.MapVo is { } map)
        {
            var kind = Vo is { Type: DisplayType.NPC, NpcUseRoleMode: true } ? DisplayType.ROLE : Type;
            actions.CheckIsShowCityState(kind, map.type, false, HasOtherShape || Spirit != null ? 2 : 0);
        }
        if (!actions.InitAnimation(ActionsOf(Vo)) && StandIn() is { } others) actions.InitAnimation(others);
        if (Vo is MonsterVo { Type: DisplayType.MONSTER, MonsterVO: { } kind2 }) actions.isRAction = kind2.is_action_replace;
    }

    /// <summary>Players have a way of their own, and so have pets in panels.</summary>
    private string ActionsOf(DisplayVo vo)
    {
        if (HasOtherShape)
            return vo.ChangedTargetType == GameConst.CHANGE_TARGET_PET && BaseDataMgr.instance.GetSysTrump(vo.ChangeId) is { } pet ? $"{pet.model}" : Beginner;
        if (Spirit is { } spirit && BaseDataMgr.instance.GetDataById<SysFightAwakeVo>(spirit.lvl) is { } stage)
            return $"{stage.model}{(stage.route == 1 ? "" : OwnWay)}";
        return vo switch
        {
            MonsterVo => vo.ModelID!,
            { Type: DisplayType.ROLE or DisplayType.ROLE_MODE or DisplayType.FOLLOW } => vo.ModelID + OwnWay,
            { Type: DisplayType.PET_MODE } => vo.ModelID + InPanels,
            _ => vo.ModelID!,
        };
    }

    /// <summary>Whose actions an unknown body takes; some have none.</summary>
    private string? StandIn() => Type switch
    {
        DisplayType.ROLE or DisplayType.MONSTER or DisplayType.PET or DisplayType.GUARD => Beginner,
        DisplayType.ROLE_MODE => Vo is MonsterVo ? Beginner : Beginner + OwnWay,
        DisplayType.PET_MODE => Vo is MonsterVo ? Beginner : "111036" + InPanels,
        _ => null,
    };
}
