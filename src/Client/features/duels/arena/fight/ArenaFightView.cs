using static com.game.consts.MapTypeConst;

namespace com.game.module.Arena;

/// <summary>The opponent in the arena and in the hall of gods. The exit button surrenders.</summary>
[InBattle(BattleNode.Arena), InTemplate(BattleView.Template, "BattleView/" + BattleNodes.Rival)]
public sealed partial class ArenaFightView : RivalPanel<ArenaFightView>
{
    protected override bool IsItsMap => MapParser.Instance.MapId is ARENA_MAP or MAP_ID_SHEN_MO_DIAN;
    protected override PlayerVo Rival => IsArena ? ArenaMode.Instance.vsPlayerAttr : ShenMoDianMode.Instance.vsPlayerAttr;

    private static bool IsArena => MeVo.instance.mapId == ARENA_MAP;

    private Question? surrender;

    public void LoseOnClick(SceneObject? go)
    {
        surrender = WhileOpen.Ask(Word("ArenaFightView.surrenderEnsure"), ArenaControl.Instance.ChallengeFail,
            Word("ArenaFightView_100"), null, Word("ArenaFightView_200"));
        surrender.WhileAsked.StopTime();
    }

    /// <summary>The bell has answered it, and the result needs the time that it holds.</summary>
    internal void DropQuestion() => surrender?.Refuse();

    protected override void ExitOnClick(SceneObject? go) => LoseOnClick(go);

    protected override void HandleAfterOpenView()
    {
        if (IsArena) ArenaMode.Instance.IsBattleEnd = false;
        else ShenMoDianMode.Instance.IsBattleEnd = false;
        UpdateLeftTime();
        Refresh(ArenaMode.Instance.vsPlayerAttr); // the keeper of a floor keeps its wounds
        Refresh(MeVo.instance);
        base.HandleAfterOpenView();
    }

    private static void Refresh(PlayerVo fighter)
    {
        fighter.CurHp = fighter.Hp;
        fighter.CurMp = fighter.Mp;
    }
}
