namespace com.game.module.StarMaze;

/// <summary>The stargazer's offer for the stones of the maze.</summary>
[Guide(UIGuideConst.UI_STAR_MAZE_EXCHANGE)]
public sealed partial class StarExchangeView : WindowView<StarExchangeView>
{
    [Child] private Button btn_refresh;
    [Child] private Button btn_exchange;
    [Child] private Label lab_currStone;
    [Child("grid")] private RewardStrip itemList;

    public override string url => "UI/StarExchange/StarExchangeView.assetbundle";
    public override bool IsShowMoney => true;

    protected override void Init()
    {
        btn_refresh.onClick = _ => WhileOpen.Renew(btn_refresh, StarMazeControl.Instance.ReqRefreshExchange);
        btn_exchange.onClick = static _ => StarMazeControl.Instance.ReqExchange();
    }

    protected override void AskServer() => StarMazeControl.Instance.ReqExchangeList();

    protected override void Fill()
    {
        itemList.Show(StarMazeMode.Instance.exchangeGoodsList);
        lab_currStone.Text = $"[5B3818]{Word("StarExchangeView_100")}[-] [9D7354]{GoodsMode.Instance.getGoodsCountInBag(StarMazeMode.Stone)}[-]";
    }
}
