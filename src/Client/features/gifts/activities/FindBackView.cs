namespace com.game.module.Activities;

/// <summary>Buys back the rewards of missed days: whole for diamonds, or four fifths of them for bound ones.</summary>
[InTemplate(ExperienceView.Template, "findback")]
public sealed partial class FindBackView : BaseView<FindBackView>
{
    private const byte Whole = 1, FourFifths = 11, UnnamedOffer = 100;
    private const uint Diamonds = 900001, BoundDiamonds = 900002;

    [Child("scroll/Grid")] private RowList grid;
    [Child] private SceneObject takeAll;
    [Child("takeAll/findall80")] private Button findall_80;
    [Child("takeAll/findall100")] private Button findall_100;
    [Child("takeAll/costall80")] private Label costall_80;
    [Child("takeAll/costall100")] private Label costall_100;
    [Child] private SceneObject AllRewards;
    [Child("AllRewards/All/AllGrid/{0}", 12)] private ItemContainer[] AllGridChilds;
    [Child("AllRewards/cost/itembg/type")] private ItemContainer moneytype;
    [Child("AllRewards/cost/tip")] private Label tip;
    [Child("AllRewards/cost/findok")] private Button btn_findok;
    [Child("AllRewards/btn_close")] private Button btn_back;

    private byte money = Whole;

    public override int panelID => UIGuideConst.UI_GUILD_FINDBACK;

    private static ExperienceMode Mode => ExperienceMode.Instance;
    private static ExperienceControl Control => ExperienceControl.Instance;

    /// <summary>The rewards of all offers, with like goods added up; bound and unbound stay apart.</summary>
    public static List<PGoodsSimple> Sum(IEnumerable<PRewardFind> offers) =>
    [
        .. offers.SelectMany(static offer => offer.reward).GroupBy(static goods => (goods.id, goods.bind))
            .Select(static like => Rewards.One(like.Key.id, (uint)like.Sum(static goods => goods.count), like.Key.bind)),
    ];

    protected override void Init()
    {
        findall_80.onClick = _ => AskToTakeAll(FourFifths);
        findall_100.onClick = _ => AskToTakeAll(Whole);
        btn_back.onClick = _ => AllRewards.SetActive(false);
        btn_findok.onClick = _ =>
        {
            Control.RewardFindOneKeyAll(money);
            AllRewards.SetActive(false);
        };
    }

    /// <summary>The prices of taking all are asked for with every new list.</summary>
    public override void RegisterUpdateHandler() =>
        WhileOpen.Listen(Mode, Control.RewardFindOneKeyInfoMsgs, ExperienceMode.UPDATE_RewardFindAllInfoMsgs, ExperienceMode.UPDATE_RewardFindOneInfoMsgs);

    protected override void AskServer() => Control.RewardFindInfoMsgs();

    protected override void HandleAfterOpenView() => AllRewards.SetActive(false);

    protected override void Fill()
    {
        ShowOffers();
        if (AllRewards.ActiveSelf) ShowAll();
    }

    private static uint PriceOfAll(byte money) => Mode.costInfo.FindLast(price => price.key == money)?.val ?? 0;

    private void ShowOffers()
    {
        costall_80.Text = $"{PriceOfAll(FourFifths)}";
        costall_100.Text = $"{PriceOfAll(Whole)}";
        takeAll.SetActive(Mode.isshowFindBackTips);
        grid.Show(Mode.list ?? [], static (row, offer) =>
        {
            row.Text("title", offer.id == UnnamedOffer ? Word("FindBackView_200") : $"[5b3818]{BaseDataMgr.instance.Find<SysFindBackVo>(offer.id)?.name}[-]");
            row.Text("day", $"[9d7354]{Word("FindBackView_100", offer.days)}[-]");
            row.Get<RewardStrip>("reward").Show(offer.reward);
            row.Text("cost80", offer.diamBind);
            row.Text("cost100", offer.diam);
            row.OnClick("find80", () => Control.RewardFindSingle(offer.id, FourFifths));
            row.OnClick("find100", () => Control.RewardFindSingle(offer.id, Whole));
        });
        grid.ScrollToStartIfNew();
    }

    private void AskToTakeAll(byte kind)
    {
        money = kind;
        AllRewards.SetActive(true);
        ShowAll();
    }

    private void ShowAll()
    {
        var all = Sum(Mode.list ?? []);
        foreach (var (i, slot) in AllGridChilds.Index())
        {
            slot.SetActive(i < all.Count);
            if (i < all.Count) slot.Show(all[i].id, money == Whole ? all[i].count : (uint)(0.8 * (float)all[i].count), all[i].bind);
        }
        moneytype.Show(money == Whole ? Diamonds : BoundDiamonds, PriceOfAll(money));
        tip.Object.SetActive(money == FourFifths);
    }
}
