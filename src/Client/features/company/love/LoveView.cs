using Proposal = com.game.Public.core.Tuple_Old<byte, string?, ulong, byte>;

namespace com.game.module.Love;

public enum LoveViewType { None, PersonalZone, LoveTask, PersonalZoneRecord, Marry, IntimateReward }

/// <summary>The lovers' window: the proposal or the rewards for closeness, the personal zone, the couple's tasks, and who has visited.</summary>
public sealed partial class LoveView : WindowView<LoveView>
{
    [Child("title")] private Label lab_title;
    [Child("tabs")] private Grid grid;
    [Child("tabs/tab_marry")] private Toggle tab_marry;
    [Child("tabs/tab_marry/label")] private Label lab_marry;
    [Child("tabs/tab_zone")] private Toggle tab_zone;
    [Child("tabs/tab_task")] private Toggle tab_task;
    [Child("tabs/tab_record")] private Toggle tab_record;

    /// <summary>Whose zone it shows, if not the player's own; to whom the proposal goes, or whose it is.</summary>
    private readonly Dictionary<LoveViewType, object?> dicParam = [];

    private LoveViewType loveViewType = LoveViewType.PersonalZone;
    private TabHost tabs = null!;

    public override string url => "UI/Love/LoveView.assetbundle";
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUIDE_MARRY_PROPOSE;

    public UIWidgetContainer GuideBtnTabZone => tab_zone;

    private Panel panel => gameObject!.Get<Panel>()!;
    private static LoveMode Mode => LoveMode.Instance;
    private static bool IsSingle => MeVo.instance.IsSingleDog;

    /// <summary>Lovers may marry too, but mostly they come for their rewards.</summary>
    private bool IsProposing => IsSingle || loveViewType == LoveViewType.Marry && !MeVo.instance.IsMarry;

    public override void OpenView() => OpenView(IsSingle ? LoveViewType.Marry : LoveViewType.IntimateReward, null);

    /// <param name="parm">A role's id for a zone; for a marriage the first four arguments of <see cref="MarryProposeView"/>.</param>
    public void OpenView(LoveViewType viewType, object? parm)
    {
        dicParam[viewType] = parm;
        loveViewType = viewType;
        base.OpenView();
    }

    [Guide(UIGuideConst.UI_GUIDE_MARRY_PROPOSE)]
    private static void LeadToProposal() => Instance.OpenView(LoveViewType.Marry, null);

    protected override void Init()
    {
        tabs = new(WhileOpen, lab_title,
            new Tab(tab_marry, new(OpenMarriage, CloseMarriage)) { Dot = static () => Mode.ShowRewardTips },
            new Tab(tab_zone, Page<PersonalZoneView>(OpenZone), "LoveView_100") { Dot = static () => Mode.ShowLoveHomeTips || Mode.ZoneMsgTip },
            new Tab(tab_task, Page<LoveMissionView>(), "LoveView_200") { Dot = static () => LoveMissionMode.Instance.ShowTips },
            new Tab(tab_record, Page<PersonalZoneRecordView>(), "LoveView_300"));
    }

    protected override void HandleAfterOpenView()
    {
        lab_marry.Text = Word(IsProposing ? "LoveView_700" : "LoveView_800");
        tab_task.Object.SetActive(!IsSingle);
        grid.Reposition();
        tabs.Show(loveViewType switch
        {
            LoveViewType.PersonalZone => tab_zone,
            LoveViewType.LoveTask when !IsSingle => tab_task,
            LoveViewType.PersonalZoneRecord => tab_record,
            _ => tab_marry,
        });
    }

    private TabPage Page<V>(Action? open = null) where V : LoveTab<V>, new() =>
        new(open ?? (() => LoveTab<V>.Instance.OpenView(panel)), static () => LoveTab<V>.Existing?.CloseView());

    private void OpenZone() => PersonalZoneView.Instance.OpenView(panel, dicParam.GetValueOrDefault(LoveViewType.PersonalZone) as ulong? ?? MeVo.instance.Id);

    private void OpenMarriage()
    {
        lab_title.Text = IsProposing ? Word("LoveView_600") : ""; // the rewards bring their own
        var proposal = dicParam.GetValueOrDefault(LoveViewType.Marry) as Proposal ?? new(MarryProposeView.Proposing, null, 0, 0);
        if (IsProposing) MarryProposeView.Instance.OpenView(proposal.item1, proposal.item2, proposal.item3, proposal.item4, panel);
        else LoveIntimateRewardView.Instance.OpenView(panel);
    }

    private static void CloseMarriage()
    {
        LoveIntimateRewardView.Existing?.CloseView();
        MarryProposeView.Existing?.CloseView();
    }
}
