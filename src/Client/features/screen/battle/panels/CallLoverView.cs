namespace com.game.module.Battle;

/// <summary>Calls the player's lover to a boss in the wild, once their closeness has earned that.</summary>
[InBattle(BattleNode.CallLover), InTemplate(BattleView.Template, "BattleView/CallLover")]
public sealed partial class CallLoverView : BattlePanel<CallLoverView>
{
    [Child("btn_call")] private Button btnCall;

    protected override bool IsItsMap => MapParser.Instance.MapVo?.type == MapTypeConst.WILD_BOSS_MAP && LoveMode.Instance.CanUseCallLover();

    protected override void Init() => btnCall.onClick = OnCallLoverClick;

    protected override void Fill() => showCallBtn();

    public void showCallBtn() => btnCall.SetActive(LoveMode.Instance.CanUseCallLover());

    public void OnCallLoverClick(SceneObject go) => LoveControl.Instance.CallLover();
}
