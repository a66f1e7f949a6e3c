namespace com.game.module.Guild;

/// <summary>Three prayers that turn money into devotion, a few times a day.</summary>
[Guide(UIGuideConst.UI_GUILD_QIFU)]
public sealed partial class GuildQifuView : GuildWindow<GuildQifuView>
{
    private const int MostRewards = 3;

    /// <summary>What is paid with diamonds is asked about first.</summary>
    private sealed record Prayer(byte Kind, string NameKey, string GainKey, string Money, string? Command = null, string QuestionKey = "");

    private static readonly Prayer[] Prayers =
    [
        new(1, "GuildView_200", "GuildView_300", "icon_yb_1"),
        new(2, "GuildView_400", "GuildView_500", "icon_bz_1", "SHENSHOU_QIFU", "GuildQifuView_100"),
        new(3, "GuildView_600", "GuildView_700", "icon_ls_1", "SHENSHOU_QIFU_3", "GuildQifuView_300"),
    ];

    [Child] private SceneObject info;
    [Child("info/btn_close")] private Button btnClose;
    [Child("info/tip")] private Label labCount;
    [Child("down/none")] private SceneObject unranked;
    [Child("down/Reward")] private SceneObject ranked;
    [Child("down/Reward/num")] private Label labRank;
    [Child("down/Reward/items")] private RewardStrip rewards;

    private readonly List<Button> buttons = [];

    public override string url => "UI/Guild/GuildQifu.assetbundle";

    public void UpdateInfo()
    {
        foreach (var button in buttons) button.isEnabled = Mode.prayTimes < Mode.maxPrayTimes;
        labCount.Text = $"[4e321e]{Word("GuildQifuView_200")}[-]{Mode.maxPrayTimes - Mode.prayTimes}/{Mode.maxPrayTimes}";
        unranked.SetActive(Mode.Pos == 0);
        ranked.SetActive(Mode.Pos != 0);
        labRank.Text = Word("GuildView_3800") + Mode.Pos + Word("GuildView_3900");
        var prize = BaseDataMgr.instance.GetDataListByType<SysGuildRankRewardVo>().ElementAtOrDefault(Mode.Pos - 1);
        rewards.Show(prize == null ? [] : Rewards.Of(prize.goods).Take(MostRewards));
    }

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        var prices = BaseDataMgr.instance.GetDataById<SysPriceVo>(GuildMode.MONEYID_QIFU_CONSUME)!.gold;
        var gains = BaseDataMgr.instance.GetDataById<SysPriceVo>(GuildMode.MONEYID_QIFU_GET)!.diam;
        foreach (var (i, prayer) in Prayers.Index()) Offer(prayer, info.Find($"{prayer.Kind}")!, prices[i], gains[i]);
    }

    protected override void Fill() => UpdateInfo();

    private void Offer(Prayer prayer, SceneObject card, uint price, uint gain)
    {
        var button = card.Get<Button>("btn_ok")!;
        buttons.Add(button);
        card.Get<ItemContainer>("item")!.Show(GoodsConst.GUILD_DEVOTE);
        card.Get<Label>("num")!.Text = $"{gain}";
        card.Get<Label>("name")!.Text = Word(prayer.NameKey);
        card.Get<Label>("contribute")!.Text = $"[4e321e]{Word(prayer.GainKey)}[-]{gain}";
        card.Get<Sprite>("icon1")!.SpriteName = prayer.Money;
        button.label!.Text = $"{price}";
        button.onClick = _ =>
        {
            if (prayer.Command == null) ConfirmPray();
            else WhileOpen.Choose(Word(prayer.QuestionKey, price), ConfirmPray, tick: prayer.Command);
        };

        void ConfirmPray() => Mode.Pray(prayer.Kind);
    }
}
