namespace com.game.module.Duel;

/// <summary>How a duel has ended, and ten seconds until the way back: the piece "duel-result".</summary>
public abstract partial class DuelResultView<T> : WindowView<T> where T : DuelResultView<T>, new()
{
    [Child("title")] private Label labTitle;
    [Child("jifen")] protected Label labJifen;
    [Child] protected RewardStrip grid;
    [Child("AutoGoCity")] private SceneObject autoGoCity;

    public override ViewType viewType => ViewType.BattleView;

    /// <summary>Its countdown must not take the player out of the next map.</summary>
    public override void RegisterUpdateHandler() => WhileOpen.Listen(MapMode.Instance, CloseView, MapMode.CHANGE_MAP);

    protected abstract void FightEnd();

    protected override void Init() => autoGoCity.GetOrAdd<BattleResultAutoGoCity>().callBack = FightEnd;

    protected void ShowTitle(int result) => BattlelResultView.ShowOutcome(labTitle, result);

    protected void ShowScore(bool isGain, uint score, string more = "") => labJifen.Text = $"[09C600]{(isGain ? '+' : '-')}{score}{more}";
}
