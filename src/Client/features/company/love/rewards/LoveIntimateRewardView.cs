using static com.game.module.Love.LoveMode;

namespace com.game.module.Love;

/// <summary>The ladder of rewards that a couple climbs by growing closer.</summary>
public sealed partial class LoveIntimateRewardView : LoveTab<LoveIntimateRewardView>
{
    private const int Segments = 3;

    [Child("flower/Label")] private Label txtCurIntimate;
    [Child("flower/add")] private Button btnAdd;

    public override string url => "UI/Love/LoveIntimateRewardView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    private static LoveMode Mode => LoveMode.Instance;

    /// <summary>The window opens on this tab when the claimed rewards have arrived.</summary>
    public void RequestDataAndOpenView() =>
        Lifetimes.Map.Ask<LoveLoveIntimateMsg_77_12>(Module_77.write_77_12(), static _ => LoveView.Instance.OpenView(LoveViewType.IntimateReward, null));

    /// <summary>How many of a bar's segments are filled on the way from one rung to the next.</summary>
    public static int FilledSegments(long intimate, long from, long to) => (int)Math.Clamp(Segments * (intimate - from) / Math.Max(1, to - from), 0, Segments);

    protected override void Init()
    {
        Embed();
        btnAdd.onClick = static _ =>
        {
            LoveView.Existing?.CloseView();
            FlowerView.Instance.OpenView(MeVo.instance.loveId);
        };
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, (_, code, id) =>
    {
        if (code == UPDATE_INTIMATE_REWARD_SUCCED) OnClaimed((byte)id!);
    });

    protected override void Fill()
    {
        var intimate = Lover?.intimate ?? ReportStranger();
        txtCurIntimate.Text = Word("LoveIntimateRewardView_100", intimate);
        SysLoveRewardVo? next = null;
        foreach (var rung in Mode.Rungs)
        {
            var status = Mode.getRewardGetStatus(rung, intimate);
            if (status == GetStatus.cannotGet) next ??= rung;
            SetRewardItem(rung, status, isNext: next == rung);
            if (next != rung) FillBar(rung, next == null ? Segments : 0);
            else if (BaseDataMgr.instance.Find<SysLoveRewardVo>(rung.id - 1) is { } last) FillBar(rung, FilledSegments(intimate, last.intimate, rung.intimate));
        }
    }

    private void FillBar(SysLoveRewardVo before, int filled)
    {
        for (var segment = 1; segment <= Segments; segment++) FindChild($"progress/{before.id - 1}/{segment}/full")?.SetActive(segment <= filled);
    }

    private void SetRewardItem(SysLoveRewardVo rung, GetStatus status, bool isNext)
    {
        FindChild($"tags/{rung.id}")?.SetActive(rung.type == RewardItem && status == GetStatus.geted);
        FindChild($"info/{rung.id}")?.GetOrAdd<LoveRung>().Show(rung, status, isNext);
    }

    private void OnClaimed(byte id)
    {
        if (BaseDataMgr.instance.Find<SysLoveRewardVo>(id) is { type: RewardItem } rung && GoodsOf(rung) is [var item, var count])
            CommonNewItemsAlertView.Instance.Show([new() { id = item, count = count }]);
    }

    /// <summary>A lover should always be among the friends. The operators hear of it when not, and the closeness counts as none.</summary>
    private static uint ReportStranger()
    {
        var me = MeVo.instance;
        ClientLog.PushUploadLog(FriendMode.Instance.IsFriendListInit ? $"恋人({me.loveId})不是自己{me.Id}的好友" : "打开亲密度界面的时候好友列表没返回");
        return 0;
    }
}
