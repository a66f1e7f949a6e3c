namespace com.game.module.marry;

/// <summary>A wedding as everybody else sees it: the couple, the way to bless them and the way in.</summary>
public sealed partial class MarryPrayView : WindowView<MarryPrayView>
{
    [Child] private Button btn_send;
    [Child] private Button btn_join;
    [Child] private Label desc;

    public override string url => "UI/Marry/MarryPray.assetbundle";

    private static MarryMode Mode => MarryMode.Instance;

    protected override void Init()
    {
        btn_send.onClick = static _ => MarryPrayChatView.Instance.OpenView();
        btn_join.onClick = static _ => MarryMode.GoToWedding();
    }

    protected override void Fill()
    {
        btn_join.isEnabled = Mode.AreDoorsOpen;
        if (Mode.MarryWeddingStateMsg is not { } wedding) return;
        desc.Text = Word("MarryPrayView_100", wedding.marrySeq);
        ShowPartner(1, wedding.aId, wedding.aName, wedding.aJob, wedding.aCustomIcon);
        ShowPartner(2, wedding.bId, wedding.bName, wedding.bJob, wedding.bCustomIcon);
    }

    private void ShowPartner(int place, ulong id, string name, byte job, string photo)
    {
        FindInChild<Label>($"name{place}")!.Text = MarryWords.Name(name);
        FindInChild<HeadSpriteIcon>($"head{place}")!.SetInfo(id, job, photo);
        FindInChild<UIWidgetContainer>($"head{place}")!.onClick = _ => OtherInfoView.Instance.OpenView(id);
    }
}

/// <summary>The three blessings that can be bought for a couple, and who has given which.</summary>
public sealed partial class MarryPrayChatView : WindowView<MarryPrayChatView>
{
    private const uint FirstGift = 400054, FirstPrice = 4503;

    [Child("chatList/grid")] private RowList grid;
    [Child("pray{0}", 3)] private SceneObject[] columns;
    [Child("pray{0}/btn_ok", 3)] private Button[] buttons;

    public override string url => "UI/Marry/MarryPrayChat.assetbundle";
    public override bool IsShowMoney => true;

    private static MarryMode Mode => MarryMode.Instance;

    protected override void Init()
    {
        for (var index = 0u; index < columns.Length; index++) ShowBlessing(index);
    }

    protected override void AskServer() => MarryControl.Instance.GetPrayInfo();

    private void ShowBlessing(uint index)
    {
        var (column, price) = (columns[index], MarryWords.Row(FirstPrice + index));
        var (money, amounts) = price?.gold is [_, ..] ? (StoreShopConst.MoneyType.Gold, price.gold) : (StoreShopConst.MoneyType.Diamond, price?.diam);
        column.Get<ItemContainer>("item")!.Show(FirstGift + index);
        column.Get<Label>("itName")!.ShowName(FirstGift + index);
        column.Get<Sprite>("cost/icon")!.SpriteName = StoreShopConst.getMoneyIconByMoneyType(money);
        column.Get<Label>("cost/num")!.Text = $"{amounts?.FirstOrDefault()}";
        buttons[index].onClick = _ => MarryControl.Instance.Pray((byte)(index + 1));
    }

    protected override void Fill()
    {
        grid.Show(Mode.MarryPrayList, static (row, prayer) =>
        {
            row.Text("time", ColorConst.OrangeText(TimeUtil.GetTimeHhmm(prayer.time)));
            row.Text("name", ColorConst.Color2Text(Verbatim(prayer.name)));
            row.Text("desc", ColorConst.Color2Text(Word("MarryPrayChatView_100")) + Mode.GetMarryPrayString(prayer.type));
            row.Stripe();
        });
        foreach (var button in buttons) button.isEnabled = !Mode.IsPray;
    }
}
