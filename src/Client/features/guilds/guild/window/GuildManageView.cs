/*
 * Runs a panel where the guild's notice is written, the worship reward is collected, other guilds
 * are looked up and the guild is left. Init wires the buttons and hosts OtherGuildView inside the
 * panel, HandleAfterOpenView resets the notice and the admission labels, and Fill shows what
 * depends on rights and on GuildMode's data. The admission type and level live in two fields that
 * StepAdmission alone changes. Notices pass through SendNotice, which checks them before GuildMode
 * gets them.
 */
namespace com.game.module.Guild;

/// <summary>Notice, admission and leaving on one panel. No button leads here, and its admission settings stay in the panel.</summary>
public sealed partial class GuildManageView : GuildWindow<GuildManageView>
{
    /// <summary>It holds this panel and the one for the level; each shows its own half.</summary>
    public const string Template = "UI/Guild/GuildMemberManage.assetbundle";

    /// <summary>
    /// StepAdmission relies on these being consecutive, with ALL the lowest and FORBIDDEN the
    /// highest. The number is also part of the text key for the label.
    /// </summary>
    public const int ACCEPT_TYPE_ALL = 1, ACCEPT_TYPE_NEED_AUTH = 2, ACCEPT_TYPE_FORBIDDEN = 3;
    private const int LongestNotice = 20, LowestLevel = 20, HighestLevel = 100;

    [Child] private SceneObject manage;
    [Child("manage/btn_close")] private Button btnClose;
    [Child("manage/notice")] private TextInput notice;
    [Child("manage/btn_notice")] private Button btnNotice;
    [Child("manage/worship/time")] private Label labWorshipTime;
    [Child("manage/worship/reward")] private Label labWorshipReward;
    [Child("manage/worship/btn_reward")] private Button btnReward;
    [Child("manage/type/value")] private Label labType;
    [Child("manage/type/btn_left")] private Button btnTypeBack;
    [Child("manage/type/btn_right")] private Button btnTypeNext;
    [Child("manage/level/value")] private Label labLevel;
    [Child("manage/level/btn_left")] private Button btnLevelBack;
    [Child("manage/level/btn_right")] private Button btnLevelNext;
    [Child("manage/btn_setting")] private Button btnSetting;
    [Child("manage/btn_apply")] private Button btnApply;
    [Child("manage/btn_apply/hhhd")] private SceneObject applyDot;
    [Child("manage/btn_others")] private Button btnOthers;
    [Child("manage/btn_quit")] private Button btnQuit;
    [Child("manage/quit")] private SceneObject quitting;
    [Child("manage/quit/btn_ok")] private Button btnQuitOk;
    [Child("manage/quit/btn_cancel")] private Button btnQuitCancel;
    [Child("manage/quit/btn_return")] private Button btnQuitReturn;
    [Child("manage/zplb")] private SceneObject others;

    /// <summary>
    /// Both start at 0, outside their ranges, until the first StepAdmission(0, 0) on opening turns
    /// them into type 3 and level 20. Later openings keep what was chosen.
    /// </summary>
    private int curGuildType, curLevelLimit;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.TopUILabyer;

    protected override void Init()
    {
        manage.SetActive(true);
        // Places the list of other guilds in this panel's own area, so it must be done before
        // btnOthers can open it there.
        OtherGuildView.Instance.HostIn(others);
        btnClose.onClick = _ => CloseView();
        btnNotice.onClick = _ => SendNotice();
        btnReward.onClick = static _ => Mode.GetMobaiReward();
        btnOthers.onClick = static _ => OtherGuildView.Instance.OpenView();
        btnTypeBack.onClick = _ => StepAdmission(-1, 0);
        btnTypeNext.onClick = _ => StepAdmission(1, 0);
        btnLevelBack.onClick = _ => StepAdmission(0, -1);
        btnLevelNext.onClick = _ => StepAdmission(0, 1);
        btnSetting.onClick = _ =>
        {
            StepAdmission(0, 0);
            MessageManager.Show(Word(Mode.CheckPermission() ? "GuildManageView_100" : "GuildManageView_200"));
        };
        btnApply.onClick = static _ =>
        {
            if (!Mode.CheckPermission()) MessageManager.Show(Word("GuildManageView_800"));
        };
        btnQuit.onClick = _ => quitting.SetActive(true);
        // Both buttons share one handler, which only hides the question.
        btnQuitCancel.onClick = btnQuitReturn.onClick = _ => quitting.SetActive(false);
        btnQuitOk.onClick = _ =>
        {
            quitting.SetActive(false);
            Mode.LeaveGuild();
        };
    }

    protected override void HandleAfterOpenView()
    {
        // The panel starts without the list of other guilds, even if it was left open last time.
        OtherGuildView.Instance.CloseView();
        notice.Text = Mode.Own?.info.notice ?? "";
        // Steps by nothing: it only brings the two fields into range and writes their labels.
        StepAdmission(0, 0);
    }

    protected override void Fill()
    {
        btnNotice.isEnabled = btnSetting.isEnabled = Mode.CheckPermission();
        labWorshipTime.Text = Word("GuildManageView_300") + Mode.worshipedTime;
        labWorshipReward.Text = $"{Mode.worshipReward}";
        applyDot.SetActive(Mode.ShowApplyTips);
    }

    private void StepAdmission(int type, int level)
    {
        // The type goes round in a circle: 3 + 1 = 4 becomes 1, and 1 - 1 = 0 becomes 3.
        curGuildType = (curGuildType + type) switch { > ACCEPT_TYPE_FORBIDDEN => ACCEPT_TYPE_ALL, < ACCEPT_TYPE_ALL => ACCEPT_TYPE_FORBIDDEN, var next => next };
        // The level stops at its ends instead: 100 + 1 stays 100, and 20 - 1 stays 20.
        curLevelLimit = Math.Clamp(curLevelLimit + level, LowestLevel, HighestLevel);
        labType.Text = Word($"Guild.AceeptType{curGuildType}");
        labLevel.Text = $"{curLevelLimit}";
    }

    private void SendNotice()
    {
        var typed = notice.Text.Trim();
        // Line breaks are removed before measuring and sending, so "ab", a break and "cd" count as
        // four characters. The word filter still sees the text with its breaks.
        var line = typed.ReplaceLineEndings("");
        if (ChatView.ContainsFilter(typed)) MessageManager.Show(Word("GuildManageView_400"));
        else if (line.Length > LongestNotice) MessageManager.Show(Word("GuildManageView_500"));
        else if (Mode.CheckPermission()) Mode.ModifyGuildNotice(line);
        else MessageManager.Show(Word("GuildManageView_600"));
    }
}
