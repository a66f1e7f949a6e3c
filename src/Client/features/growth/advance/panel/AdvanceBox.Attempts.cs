namespace com.game.module.Advance;

// One attempt, or one after another. The loop has no timer: each reply sends the next request.
public partial class AdvanceBox
{
    [Child] private Button btn_up, btn_upauto, btn_stop;
    [Child("btn_up/tips")] private SceneObject dot;
    [Child("ckb_danxuan_gou")] private Toggle buys;

    public bool IsRunning
    {
        get;
        private set
        {
            field = value;
            btn_stop.SetActive(value);
            btn_up.SetActive(!value);
            btn_upauto.SetActive(!value);
        }
    }

    protected bool BuysMissing => buys.Value;
    protected bool HasItems => Holdings.Holds(Stage?.Goods);

    public void Stop() => IsRunning = false;

    /// <summary>An attempt has been answered.</summary>
    public void GoOn()
    {
        if (Track.HasRisen) Stop();
        if (IsRunning && Stage != null) Step(Stage);
    }

    protected virtual void Once(TrackStage stage)
    {
        if (HasItems) Track.Requests.Advance(false);
        else if (!BuysMissing || OfferOf(stage.Item) == null) ShowSources(stage);
        else MallMode.Instance.ShowAutoBuyView(stage.Item, Track.Traits.Command, true, () => Track.Requests.Advance(true));
    }

    protected virtual void Start(TrackStage stage)
    {
        if (!HasItems && !BuysMissing)
        {
            ShowSources(stage);
            return;
        }
        IsRunning = true;
        GoOn();
    }

    protected virtual void Step(TrackStage stage)
    {
        if (HasItems) Track.Requests.Advance(false);
        else if (BuysMissing) ShowAutoBuyView(stage, () => Track.Requests.Advance(true));
        else Stop();
    }

    /// <summary>The player may tick the question off, and is then not asked again.</summary>
    protected void ShowAutoBuyView(TrackStage stage, ClickCallback buy)
    {
        if (!MallMode.Instance.AskForRun(stage.Item, Track.Traits.Command, buy, Stop)) ShowSources(stage);
    }

    protected void ShowSources(TrackStage stage)
    {
        Stop();
        GoodsGuideToGetView.Instance.OpenTheView(stage.Item);
    }

    protected static PLimitGoods? OfferOf(uint item) => MallMode.Instance.OfferOf(item);

    private void Wire()
    {
        btn_up.onClick = _ => WithStage(Once);
        btn_upauto.onClick = _ => WithStage(Start);
        btn_stop.onClick = _ => Stop();

        void WithStage(Action<TrackStage> act)
        {
            if (Stage != null) act(Stage);
        }
    }
}
