/*
 * Shows the fights, points and rewards at the end of a rift visit and leads the player out.
 * GuildRiftMode.UpdateResult opens it with the server's result, and the BattleResultAutoGoCity
 * component calls Leave.
 */
namespace com.game.module.GuildRift;

/// <summary>The end of a visit, and the way out of the rift.</summary>
public sealed partial class GuildRiftResultView : WindowView<GuildRiftResultView>
{
    [Child] private Label lab_1;
    [Child] private Label lab_3;
    [Child] private RewardStrip grid;
    [Child("AutoGoCity")] private SceneObject autoGoCity;

    private GuildRiftResultMsg_103_7 resultVo = new();
    private Action? closeCallBack;

    public override string url => "UI/GuildRift/GuildRiftResultView.assetbundle";

    /// <summary>Its way out is not that of the next map.</summary>
    public override void RegisterUpdateHandler() => WhileOpen.Listen(MapMode.Instance, CloseView, MapMode.CHANGE_MAP);

    /// <summary>
    /// The window makes no sense without a result, so the plain opening throws; the overload below
    /// goes through base.OpenView to get past it.
    /// </summary>
    public override void OpenView() => throw new InvalidOperationException(Word("BattlelResultView_100"));

    public void OpenView(GuildRiftResultMsg_103_7 result, Action? closeCallBack)
    {
        resultVo = result;
        this.closeCallBack = closeCallBack;
        base.OpenView();
    }

    protected override void Init() => autoGoCity.GetOrAdd<BattleResultAutoGoCity>().callBack = Leave;

    protected override void HandleAfterOpenView()
    {
        lab_1.Text = Word("GuildRiftResultView_100", resultVo.num, resultVo.max);
        lab_3.Text = Word("GuildRiftResultView_200", resultVo.score);
        grid.Show(resultVo.reward);
    }

    private void Leave()
    {
        // Runs while the player is still in the fight. A map change calls CloseView directly, so
        // in that case the callback is not invoked.
        closeCallBack?.Invoke();
        GuildControl.LeaveFight();
        CloseView();
    }
}
