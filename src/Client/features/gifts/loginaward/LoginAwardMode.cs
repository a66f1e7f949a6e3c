using static com.game.module.LoginAward.LoginAwardConst;

namespace com.game.module.LoginAward;

/// <summary>The daily sign-in, gift codes, and whether the gift for the download has been taken.</summary>
public sealed partial class LoginAwardMode : BaseMode<LoginAwardMode>
{
    public const int UPDATE_CODE_SUCCESS = 3, UPDATE_SIGN = 6, UPDATE_GETSIGNREAWARD = 7, UPDATE_SPLIT_REWARD = 8;

    /// <summary>Books of experience that the player is urged to read on entering, and from which level on.</summary>
    private static readonly (uint Item, int Level)[] Books = [(100042, 149), (100041, 130), (100040, 100), (100039, 60)];

    /// <summary>What the last code brought.</summary>
    public List<PGoodsSimple> MediaGiftGoodsList = [];
    public bool isOpenLogview, SplitStatus;
    public ushort SplitCode;

    /// <summary>These two are for scripts.</summary>
    public GiftLoginGiftStatusMsg_29_0? dayInfo { get; set; }
    public string GiftActivationCode { get; set; } = "";

    public GiftSignInfoMsg_29_3? signInfo { get; private set; }
    public SignState SignStatus => (SignState)(signInfo?.status ?? 0);

    /// <summary>1 once the payment has been made that brings today's reward again.</summary>
    public int isPay => signInfo?.isPay ?? 0;

    /// <summary>How many days of this group have been signed.</summary>
    public byte SignDay => GetCurGroupSignDay();

    public override bool ShowTips => SignStatus == SignState.CanGet || SignStatus == SignState.PayGet && isPay == 1;

    /// <summary>How many days lie before this group; none while today has no row.</summary>
    private int? DaysBefore => (BaseDataMgr.instance.Find<SysSignVo>(signInfo?.times ?? 0)?.time - 1) * SignDay_30;

    /// <param name="index">A day of this group, from 0.</param>
    public SysSignVo? RowOf(int index) => DaysBefore is { } before ? BaseDataMgr.instance.Find<SysSignVo>((uint)(before + index + 1)) : null;

    public byte GetCurGroupSignDay() => (byte)(signInfo?.times - DaysBefore - (SignStatus == SignState.CanGet ? 1 : 0) ?? 0);

    public void ApplyDayInfo() => Send(Module_29.write_29_0());
    public void ApplyActivationCode(ushort type, string cardCode) => Send(Module_29.write_29_2(type, cardCode));

    [At(RoleEntered.MonthlySignIn)]
    public void ApplySignInfo() => Send(Module_29.write_29_3());
    public void ApplyGetSignAward() => Send(Module_29.write_29_4());
    public void ApplyDownloadGift(uint id) => Send(Module_29.write_29_62(id));

    public void UpdateSignInfo(GiftSignInfoMsg_29_3 msg)
    {
        signInfo = msg;
        DataUpdate(UPDATE_SIGN);
    }

    public void UpdateGetReward(GiftGetSignRewardMsg_29_4 msg)
    {
        if (Refused(msg.code)) return;
        if (LoginAwardView.Existing is not { IsOpened: true }) MessageManager.Show(Word("LoginAwardMode_100"));
        DataUpdate(UPDATE_GETSIGNREAWARD);
    }

    public void UpdateActivationCode(GiftGetMsg_29_2 msg)
    {
        if (Refused(msg.code)) return;
        MediaGiftGoodsList = msg.goods;
        DataUpdate(UPDATE_CODE_SUCCESS);
    }

    public void UpdateSplitDownloadReward(GiftSpiltDownloadRewardMsg_29_62 msg)
    {
        SplitCode = msg.code;
        SplitStatus = msg.rewardState;
        DataUpdate(UPDATE_SPLIT_REWARD);
    }

    /// <summary>For scripts: shows a waiting sign-in, once.</summary>
    public void OpenLoginAwardView()
    {
        if (isOpenLogview || SignStatus != SignState.CanGet || !OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_SIGN, false)) return;
        isOpenLogview = true;
        ExperienceView.Instance.OpenView(ExperienceViewType.Award);
    }

    /// <summary>On entering the game: tells of an activity that is running, and of books that are still unread.</summary>
    [At(BarOpened.ActivityHint)]
    public void OpenActivityOpenHint()
    {
        if (!MapMode.Instance.IsFirstInToScene) return;
        if (ExperienceMode.Instance.ActivityDic.Values.FirstOrDefault() is { } running) ActivityOpenHintView.Instance.OpenTheView(running);
        GoodsMindUseView.Instance.Offer(Books.Where(static book => MeVo.instance.Level >= book.Level)
            .SelectMany(static book => GoodsMode.Instance.GetSameGoodsIdListByGoodsId(book.Item)));
    }
}

public sealed partial class LoginAwardControl : BaseControl<LoginAwardControl>
{
    private static LoginAwardMode Mode => LoginAwardMode.Instance;

    /// <summary>A place for scripts, when the main screen opens.</summary>
    public void checkOpenView() { }

    private void Fun_29_2(INetData data) => Mode.UpdateActivationCode(Awaited<GiftGetMsg_29_2>(data));

    private void Fun_29_3(INetData data) => Mode.UpdateSignInfo(data.Read<GiftSignInfoMsg_29_3>());

    private void Fun_29_4(INetData data) => Mode.UpdateGetReward(data.Read<GiftGetSignRewardMsg_29_4>());

    private void Fun_29_62(INetData data) => Mode.UpdateSplitDownloadReward(data.Read<GiftSpiltDownloadRewardMsg_29_62>());
}

internal sealed class SignInButton() : FeatureButton(BarButton.btn_qiandao)
{
    protected override void Open() => LoginAwardView.Instance.OpenView();

    [At(MainDot.SignIn)]
    private static bool IsDue() => LoginAwardMode.Instance.ShowTips;
}
