/*
 * Hosts the hunt's three tabs above a bar with the own guild's standing. Init builds the tabs,
 * which AskServer and HandleAfterOpenView then rely on, and each opening starts on the fight.
 * AskServer requests the round and the day, and keeps asking for the beast's health while the
 * window is open. The answers land in GuildSlayMode, from which Fill draws the bar, and the tabs
 * decide through ShowBottom whether it is seen.
 */
namespace com.game.module.GuildSlay;

/// <summary>The hunt's window: the fight, the guilds' ranking and the rewards.</summary>
public sealed partial class GuildSlayView : GuildWindow<GuildSlayView>
{
    public const string Template = "UI/GuildSlay/GuildSlayView.assetbundle";

    private const int AskHpEvery = 60;

    [Child("function/ckb_fight")] private Toggle ckb_fight;
    [Child("function/ckb_rank")] private Toggle ckb_rank;
    [Child("function/ckb_reward")] private Toggle ckb_reward;
    [Child] private SceneObject fight;
    [Child] private SceneObject rank;
    [Child] private SceneObject reward;
    [Child] private SceneObject bottom;
    [Child("bottom/name")] private Label labName;
    [Child("bottom/place")] private Label labRank;
    [Child("bottom/damage")] private Label labDamage;
    [Child("bottom/badge")] private SceneObject badge;
    [Child("bottom/btn_members")] private Button btn_members;

    private TabHost tabs = null!;
    private bool hasShownTab;

    /// <summary>When the beast's health is asked for again, also by a later opening.</summary>
    [OfPlayer] private static double nextUpdateTime;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_GUILD_SLAY;

    private static GuildSlayControl Control => GuildSlayControl.Instance;

    public void ShowBottom(bool isShow) => bottom.SetActive(isShow);

    protected override void Init()
    {
        btn_members.onClick = static _ => GuildSlayPersonalRankView.Instance.OpenView();
        tabs = new(WhileOpen, null,
            new(ckb_fight, Page<GuildSlayFightView>(fight)), new(ckb_rank, Page<GuildSlayRankView>(rank)), new(ckb_reward, Page<GuildSlayRewardView>(reward)));
    }

    protected override void AskServer()
    {
        Control.GetBattleInfo();
        Control.GetInfo();
        // The fight is the first tab, so the guild's standing is asked for only when a later one
        // is current.
        if (tabs.Current > 0) Control.GetMyRankInfo();
        // Waits out what is left of the last interval: with the next request due at 100 and the
        // clock at 70, the first comes after 30. A time already past gives 0. Opening the window
        // again and again therefore sends no extra requests.
        WhileOpen.Every(AskHpEvery, AskForHp, first: (float)Math.Max(0, nextUpdateTime - Clock.RealTime));
    }

    protected override void HandleAfterOpenView() => tabs.Show(ckb_fight);

    protected override void Fill()
    {
        labName.Text = Verbatim(MeVo.instance.guildName);
        // Before the standing has arrived, only the guild's name is written.
        if (GuildSlayMode.Instance.MyRank is not { } own) return;
        labRank.Text = $"{own.rank}";
        labDamage.Text = $"{own.damage}";
        GuildSlayMode.Instance.SetGuildBadge(badge, own.badge);
    }

    private static void AskForHp()
    {
        // Kept in a static field, so the interval outlives this window.
        nextUpdateTime = Clock.RealTime + AskHpEvery;
        Control.GetBossHp();
    }

    [Guide(UIGuideConst.UI_GUILD_SLAY)]
    private static void OpenForMembers()
    {
        // Without a guild there is only a message, and the window stays shut.
        if (MeVo.instance.guildId == 0)
        {
            MessageManager.Show(Word("ExperienceMode_100"));
            return;
        }
        Instance.OpenView();
        if (ExperienceView.Existing is { IsOpened: true } activities) activities.CloseView();
    }

    private TabPage Page<V>(SceneObject root) where V : BaseView<V>, new() => TabPage.Of<V>(root, page =>
    {
        if (hasShownTab) Control.GetMyRankInfo(); // at each change of tab; the window itself opens without it
        hasShownTab = true;
        page.OpenView();
    });
}
