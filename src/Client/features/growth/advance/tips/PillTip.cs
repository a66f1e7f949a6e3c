namespace com.game.module.Advance;

/// <summary>The keys of a pill's tip: after the name, with the count in the bag, and for a counter that is full.</summary>
public sealed record PillWords(string Held, string Full)
{
    /// <summary>Once a pill of this kind has been taken, if the words are others then.</summary>
    public PillWords? Later { get; init; }
}

/// <summary>A pill of a track: how many have been taken of those that the stage allows, and what they give.</summary>
public abstract partial class PillTip<T> : BaseView<T> where T : PillTip<T>, new()
{
    [Child] private UIWidgetContainer mask;
    [Child] private Button close, use;
    [Child] private ItemContainer touxiang;
    [Child("touxiang/name")] private Label name;
    [Child("touxiang/zhi")] private ProgressBar slider;
    [Child("touxiang/zhi/txt")] private Label slidernum;
    [Child("attr/Grid")] private SceneObject grid;

    private uint goodscanuse, talentPill;

    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    protected uint goodsId { get; private set; }

    /// <summary>None for a kind that this tip does not serve.</summary>
    protected abstract IAdvanceTrack? Track { get; }
    protected abstract PillWords Words { get; }

    /// <summary>The count that the last pill was answered with.</summary>
    protected abstract uint? Reply { get; }
    protected abstract uint Taken { get; }

    private PillWords WordsNow => Reply != null && Words.Later is { } later ? later : Words;

    public bool IsFull() => Taken == goodscanuse;

    /// <summary>Fills it anew; this is no step of the frame.</summary>
    public new void Update()
    {
        if (gameObject == null || BaseDataMgr.instance.getGoodsVo(goodsId) is not { } pill) return;
        name.Text = pill.name.InQuality(pill.color) + Word(WordsNow.Held, Holdings.Count(goodsId));
        touxiang.Show((uint)pill.icon);
        slider.Value = (float)Taken / Math.Max(goodscanuse, 1);
        slidernum.Text = $"{Taken}/{goodscanuse}";
        var pairs = TrackSum.TalentPairs(talentPill);
        foreach (var (i, row) in grid.Children.Index())
        {
            row.SetActive(i < pairs.Length);
            if (i >= pairs.Length) continue;
            row.Get<Label>()!.Text = PlayerConst.getPropertyNameById((PropertyConst)pairs[i][0], false) + "：";
            (row.Get<Label>("basenum")!.Text, row.Get<Label>("addnum")!.Text) = Figures(pairs[i][1]);
        }
    }

    public void OnUseClick(SceneObject obj)
    {
        if (Holdings.Count(goodsId) < 1) GoodsGuideToGetView.Instance.OpenTheView(goodsId);
        else if (IsFull()) MessageManager.Show(Word(WordsNow.Full));
        else if (Track != null) Take(Track.Requests);
    }

    public void OnCloseClick(SceneObject obj) => CloseView();

    /// <summary>For one attribute: what the pills give in all, and what one more would.</summary>
    protected abstract (string Total, string More) Figures(int perPoint);

    protected abstract void Take(TrackRequests requests);

    /// <param name="nums">The pill, and how many the stage allows.</param>
    /// <param name="talent">The pill whose attributes the rows name.</param>
    protected void Open(int[] nums, int talent)
    {
        goodsId = (uint)nums[0];
        goodscanuse = (uint)nums[1];
        talentPill = (uint)talent;
        OpenView();
    }

    protected override void Init()
    {
        mask.onClick = close.onClick = OnCloseClick;
        use.onClick = OnUseClick;
    }

    protected override void Fill() => Update();
}

/// <summary>Each point of talent adds to four attributes.</summary>
public abstract class TalentTip<T> : PillTip<T> where T : TalentTip<T>, new()
{
    public override string url => "UI/Tips/WingTips/zizhitip.assetbundle";

    protected override uint? Reply => Track?.TalentReply;
    protected override uint Taken => Math.Max(Reply ?? 0, Track?.Now.Talent ?? 0);

    public void OpenView(int[] nums) => Open(nums, nums[0]);

    protected virtual string More(int perPoint) => $"[09c600]{perPoint}[-]";
    protected override (string, string) Figures(int perPoint) => ($"{(long)Taken * perPoint}", More(perPoint));
    protected override void Take(TrackRequests requests) => requests.Talent?.Invoke();
}

/// <summary>Each point of growth adds a share of all that talent gives.</summary>
public abstract class GrowthTip<T> : PillTip<T> where T : GrowthTip<T>, new()
{
    public override string url => "UI/Tips/WingTips/growuptip.assetbundle";

    protected override uint? Reply => Track?.GrowthReply;
    protected override uint Taken => Math.Max(Reply ?? 0, Track?.Now.Grow ?? 0);
    protected virtual uint Talent => Track?.Now.Talent ?? 0;

    /// <param name="goodszizhi">The talent pill.</param>
    public void OpenView(int[] nums, int goodszizhi) => Open(nums, goodszizhi);

    protected virtual string More(long amount, long percent) => $"[9D7354]{amount}  [09c600]({percent}%)[-][-]";

    protected override (string, string) Figures(int perPoint)
    {
        var rate = TrackSum.GrowthRate(goodsId);
        return ($"{(long)Talent * perPoint}+{Whole(TrackSum.Grown(rate, Taken, Talent, perPoint))}",
            More(Whole(TrackSum.Grown(rate, 1, Talent, perPoint)), Whole(rate / 100f)));

        static long Whole(float value) => (long)MathF.Round(value);
    }

    protected override void Take(TrackRequests requests) => requests.Growth?.Invoke();
}
