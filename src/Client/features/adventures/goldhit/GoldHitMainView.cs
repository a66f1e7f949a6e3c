using System.Numerics;

namespace com.game.module.GoldHit;

/// <summary>At the money tree: the time, and the gold counting up.</summary>
[InTemplate(GoldHitView.Template, "GoldHitMainView")]
public sealed partial class GoldHitMainView : BaseView<GoldHitMainView>
{
    private const string Coins = "11114";
    private const float SecondsACoin = 0.02f;
    private static readonly Vector3 BelowTheBlow = new(0, -0.3f, 0);

    [Child("Left/lefttime")] private Label leftTime;
    [Child("Left/gold_count")] private Label goldCount;
    [Child] private Button btn_close;

    /// <summary>How far the label has counted.</summary>
    private uint nStart;
    private int shownSeconds = -1;

    public override string url => "UI/GoldHit/GoldHit.assetbundle";
    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool IsCloseCantrol => false;

    private static GoldHitMode Mode => GoldHitMode.Instance;

    /// <summary>Where a pet has struck; until then, where the tree stands.</summary>
    private static Vector3 Struck => Mode.Monster != default ? Mode.Monster
        : AppMap.Instance.monsterList.Find(static tree => tree.Monster?.monsterId == Mode.goldNum.monid)?.GoBase.Transform.Position ?? default;

    public static string FormatTime(int time) => $"{time / 60:00}:{time % 60:00}";

    public void OpenSuccessPannel() => ShowResult(isWon: true, BattleView.Instance.GetLeftTime());

    public void OpenFailPannel(bool timeUp) => ShowResult(isWon: false, timeUp ? 0 : BattleView.Instance.GetLeftTime());

    protected override void Init() => btn_close.onClick = static _ => Mode.AppyBakctoMain();

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdateGold, GoldHitMode.UPDATE_GOLD_COUNT);
        nStart = 0;
        goldCount.Text = "0";
    }

    protected override void HandleBeforeCloseView() => GoldHitJieSuan.Existing?.CloseView();

    public override void Update()
    {
        var left = Math.Max(BattleView.Instance.GetLeftTime(), 0);
        if (left != shownSeconds)
        {
            shownSeconds = left;
            leftTime.Text = FormatTime(left);
        }
    }

    public void UpdateGold()
    {
        var gold = Mode.goldNum.gold;
        nStart = Mode.nGold - gold;
        EffectMgr.Instance.CreateSkillEffect(
            new() { URL = UrlUtils.GetSkillEffectUrl(Coins), BasePosition = Struck + BelowTheBlow, NeedCache = true }, false, false);
        if (gold > 0) WhileOpen.Every(SecondsACoin, AddGold);
        GoldFly(gold);
    }

    private void AddGold()
    {
        if (nStart < Mode.nGold) goldCount.Text = $"{++nStart}";
        else WhileOpen.Stop(AddGold);
    }

    private static void GoldFly(uint gold)
    {
        if (AppMap.Instance.me is { } hero)
            HeadInfoItemManager.Instance.ShowDropTextByTarget(hero, HeadInfoItemType.Gold, Word("GoldHitMainView_100") + gold, isMe: true);
    }

    private void ShowResult(bool isWon, int secondsLeft)
    {
        Mode.useTime = GoldHitMode.Seconds - Math.Clamp(secondsLeft, 0, GoldHitMode.Seconds);
        if (GoldHitJieSuan.Instance.gameObject != null) GoldHitJieSuan.Instance.Open(isWon);
    }
}
