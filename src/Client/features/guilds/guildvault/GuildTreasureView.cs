/*
 * Draws the vault race from GuildTreasureMode and sends the player's requests through
 * GuildTreasureControl. AskServer starts the polling, and Fill redraws the whole window from what
 * the mode then holds: the sign-up or race part, both chains of checkpoints, the final boss and
 * the clock. Keepers are numbered from 1 towards the mode and the tables but lie from 0 in arrays
 * and lists, so each crossing between the two adds or takes one.
 */
using System.Globalization;
using static com.game.module.GuildVault.GuildTreasureMode;

namespace com.game.module.GuildVault;

/// <summary>Both guilds' ways to the vault, and before the race the signing up.</summary>
[Guide(UIGuideConst.UI_TREASURE)]
public sealed partial class GuildTreasureView : GuildWindow<GuildTreasureView>
{
    private const int AskEvery = 5;

    [Child] private Button btn_reward;
    [Child] private Button btn_hurt;
    [Child("qizs_our/btn_{0}", Checkpoints, From = 1)] private Button[] ours;
    [Child("qizs_enemy/btn_{0}", Checkpoints, From = 1)] private SceneObject[] theirs;
    [Child] private SceneObject sign;
    [Child("sign/btn_sign")] private Button btn_sign;
    [Child("sign/time")] private Label signTime;
    [Child] private SceneObject race;
    [Child("race/our")] private Label ourName;
    [Child("race/enemy")] private Label theirName;
    [Child("race/time")] private Label raceTime;
    [Child("race/entries/value")] private Label entries;
    [Child] private Button btn_boss;
    [Child("boss/hp")] private ProgressBar bossHp;
    [Child("boss/desc")] private Label bossDesc;
    [Child("boss/owner")] private Label bossOwner;

    public override string url => "UI/GuildTreasure/GuildTreasureView.assetbundle";
    public override int panelID => UIGuideConst.UI_TREASURE;

    private static new GuildTreasureMode Mode => GuildTreasureMode.Instance;
    private static GuildTreasureControl Control => GuildTreasureControl.Instance;
    private static bool IsRacing => Mode.m_state == Racing;

    /// <summary>
    /// While showingPay is set the call does nothing, so a caller cannot count on the window being
    /// open afterwards.
    /// </summary>
    public override void OpenView()
    {
        if (!MapControl.Instance.showingPay) base.OpenView();
    }

    /// <summary>A whole keeper's bar keeps the words that it has.</summary>
    internal static void ShowHealth(ProgressBar bar, PGuildVaultBoss keeper)
    {
        // With 300 of 1200 left the bar stands at 0.25 and reads "25.0%"; the invariant culture
        // keeps the point the same on every system.
        bar.Value = (float)((double)keeper.hp / keeper.hpFull);
        if (bar.Value != 1) bar.FindInChild<Label>("label")?.Text = string.Create(CultureInfo.InvariantCulture, $"{bar.Value * 100:N1}%");
    }

    protected override void Init()
    {
        btn_reward.onClick = static _ => GuildTreasureRewardPreviewView.Instance.OpenView();
        btn_hurt.onClick = static _ =>
        {
            // During the race message 126_3 is sent before the list opens; at other times the list
            // opens with what the mode already has.
            if (IsRacing) Control.Send_126_3();
            GuildTreasureRewardView.Instance.OpenView();
        };
        btn_sign.onClick = static _ => SignUp();
        btn_boss.onClick = static _ => ShowKeeper(FinalBoss);
        // Each pass has its own i, so every button keeps its own number: the first opens keeper 1.
        foreach (var (i, checkpoint) in ours.Index()) checkpoint.onClick = _ => ShowKeeper((uint)i + 1);
    }

    protected override void AskServer()
    {
        Control.Send_126_3();
        // With first: 0 the polling begins at once and does not wait out the first interval.
        WhileOpen.Every(AskEvery, Control.Send_126_1, first: 0);
    }

    /// <summary>Without the guild's record it is for the server to count.</summary>
    private static void SignUp()
    {
        // The local refusal needs a known member count below the minimum. If Own is null the
        // pattern fails and the request goes out.
        if (GuildMode.Instance.Own is { info.memberNum: < GuildTreasureMode.FewestMembers }) MessageManager.Show(Word("GuildTreasureView_300"));
        else Control.Send_126_2();
    }

    private static void ShowKeeper(uint number)
    {
        var isOpen = Mode.m_IsUnlock(number);
        // This must come before the index below: a number beyond the list, as before any keepers
        // have arrived, or one without a table row ends the click silently.
        if (number > Mode.myBossList.Count || BaseDataMgr.instance.Find<SysGuildVaultVo>(number) is not { } row) return;
        // An unlocked final boss that is not marked as this guild's brings a message instead of
        // the tips. While it is still locked the tips do open, and are told so by isOpen.
        if (number == FinalBoss && isOpen && Mode.myBox.isBoss != 1) MessageManager.Show(Word("GuildTreasureView_100"));
        else GuildTreasureBossTipsView.Instance.OpenView(row.reward, row.monster, row.map, Mode.myBossList[(int)number - 1], isOpen);
    }

    protected override void Fill()
    {
        sign.SetActive(!IsRacing);
        race.SetActive(IsRacing);
        // The button needs both the sign-up state and the permission, whereas the panel around it
        // stays for every state but the race.
        btn_sign.SetActive(Mode.m_state == SigningUp && GuildMode.Instance.CheckPermission());
        ourName.Text = $"{Verbatim(Mode.myBox.name)} : {Mode.Mycount}/9";
        theirName.Text = $"{Verbatim(Mode.youBox.name)} : {Mode.YouCount}/9";
        entries.Text = $"{Mode.m_count}";
        ShowChain([.. ours.Select(static checkpoint => checkpoint.Object)], Mode.myBossList, Mode.m_IsUnlock);
        ShowChain(theirs, Mode.youBossList, Mode.y_IsUnlock);
        ShowFinalBoss();
        WhileOpen.CountDown(ShowTime, Deadline.At(Mode.m_time));
    }

    /// <summary>
    /// The state is read at each call, so label and closing words follow it even if it changes
    /// during a countdown. At zero or below the words replace the time.
    /// </summary>
    private void ShowTime(int left) =>
        (IsRacing ? raceTime : signTime).Text = left > 0 ? TimeUtil.GetTimeHhmmss(left) : Word(IsRacing ? "GuildTreasureView_500" : "GuildTreasureView_600");

    /// <summary>The last of a list is the final boss, and no checkpoint.</summary>
    private static void ShowChain(SceneObject[] checkpoints, List<PGuildVaultBoss> keepers, Func<uint, bool> isUnlocked)
    {
        foreach (var (i, checkpoint) in checkpoints.Index())
        {
            // Null stands for a keeper not to be shown: no race, still locked, or no such
            // checkpoint. In a list of ten, indexes 0 to 8 can be checkpoints and index 9 is left
            // to ShowFinalBoss.
            var keeper = IsRacing && i < keepers.Count - 1 && isUnlocked((uint)i + 1) ? keepers[i] : null;
            var bar = checkpoint.Get<ProgressBar>("sli_lvl")!;
            // Three looks follow. Without a keeper there are the description and the background;
            // with hp above 0, the background and the bar; with hp 0, the occupation mark alone.
            checkpoint.Find("desc")!.SetActive(keeper == null);
            checkpoint.Find("background")!.SetActive(keeper is not { hp: 0 });
            checkpoint.Find("occupation")!.SetActive(keeper is { hp: 0 });
            bar.SetActive(keeper is { hp: > 0 });
            if (keeper != null) ShowHealth(bar, keeper);
        }
    }

    private void ShowFinalBoss()
    {
        // The player's own guild is looked at first, and null means that neither box is marked as
        // having the boss.
        var owner = Mode.myBox.isBoss == 1 ? Mode.myBox : Mode.youBox.isBoss == 1 ? Mode.youBox : null;
        // One guild through all its checkpoints is enough to replace the description with the
        // health bar, for whichever side is looking.
        var isReached = IsRacing && (Mode.Mycount == Checkpoints || Mode.YouCount == Checkpoints);
        bossOwner.Text = Verbatim(owner?.name);
        bossOwner.Object.SetActive(IsRacing && owner != null);
        bossHp.SetActive(isReached);
        bossDesc.Object.SetActive(!isReached);
        // A list too short to hold the final boss leaves the bar as it was.
        if (Mode.myBossList.ElementAtOrDefault(FinalBoss - 1) is { } last) ShowHealth(bossHp, last);
    }
}
