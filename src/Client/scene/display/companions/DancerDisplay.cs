using com.world.bases.consts;

namespace com.world.bases;

/// <summary>The dancer who follows a player and casts along.</summary>
public partial class DancerDisplay : ActionDisplay
{
    private const string Recall = "999";

    /// <summary>The plate with her name and her master's.</summary>
    public SceneObject? GoName { get; set; }

    /// <summary>Who hit the master last, and whom the master hit.</summary>
    public ActionDisplay? attackMasterDisplay, masterAttackDisplay;

    public object? Me { get; set; }

    /// <summary>A dancer for a panel, which owns her.</summary>
    public static DancerDisplay? CreateDancer(DancerVo? vo)
    {
        if (vo == null) return null;
        vo.Type = DisplayType.DANCER_Mode;
        if (vo.SysAdvance is { } stage) DisplayCreater.DressMonster(vo, stage.dancer, stage.dancer_res);
        var display = new DancerDisplay();
        display.SetVo(vo, true);
        return display;
    }

    /// <summary>She walks with one controller; another one keeps her name.</summary>
    public override void AddScript(SceneObject go)
    {
        if (go.Get<BaseControler>() != null) return;
        var keeper = Control(go.Add<BaseControler>());
        keeper.GoName = GoName;
        var controler = Control(go.Add<ActionControler>());
        var ai = AddAi<DancerAiController>(controler);
        ai.dancerVo = Vo as DancerVo;
        ai.actionMgr = GoCloth?.Get<ActionMgr>();
        TakeBox(touchable: false);
        AddSkills(controler);
        HearClips(controler);
        AddMoves<MoveControllerBase>(controler);
    }

    public void ShowReliveEffect()
    {
        if (GoBase.Exists) EffectMgr.Instance.CreateMainFollowEffect(Recall, GoBase);
    }

    public void ClearDancerTarget() => attackMasterDisplay = masterAttackDisplay = null;

    /// <summary>Writes one name, and below it the other in brackets: white for others, green for the player's own dancer.</summary>
    public void SetGoName(SceneObject? goName, string DancerName, string PlayerName, bool isother)
    {
        goName?.Get<Label>("label")?.Text = PlayerName;
        goName?.Get<Label>("playerName")?.Text = $"{(isother ? ColorConst.WHITE : ColorConst.GREEN)}[{DancerName}]";
    }

    public override void Dispose()
    {
        Dispose(GoName);
        GoName = null;
        base.Dispose();
    }
}
