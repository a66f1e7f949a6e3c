namespace com.game.module.Community;

/// <summary>A role's home page: the profile, and beside it the moments, the hot feeds or the guest book.</summary>
public sealed partial class CommunityView : WindowView<CommunityView>
{
    public const string Template = "UI/Community/CommunityView.assetbundle";

    [Child("left/ckb_dongtai")] private Toggle ckb_dongtai;
    [Child("left/ckb_liuyan")] private Toggle ckb_liuyan;
    [Child("left/ckb_redian")] private Toggle ckb_redian;
    [Child("left/ckb_liuyan/hhhd")] private SceneObject hhhd_liuyan;
    [Child("left")] private Grid tabGrid;
    [Child("bq")] private SceneObject defEmotionPkg;

    private TabHost tabs = null!;
    private SceneObject? emotionPkgView;
    private TextInput? msgInput;
    private ulong roleId;
    private bool initOpenLiuyan;
    private uint initOpenMomentId;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_COMMUNITY;

    private bool IsOwn => roleId == MeVo.instance.Id;
    private static CommunityMode Mode => CommunityMode.Instance;
    private static CommunityControl Control => CommunityControl.Instance;

    /// <param name="initOpenLiuyan">Begins with the guest book.</param>
    public void OpenView(ulong roleId, bool initOpenLiuyan) => OpenAnew(roleId, initOpenLiuyan, 0);

    public void OpenView(ulong roleId, uint initOpenMomentId) => OpenAnew(roleId, false, initOpenMomentId);

    public static void SetBirthday(Label labAge, uint birthday) => labAge.Text = Profile.Age(birthday);

    public void OnDongTai()
    {
        if (isInited) ckb_dongtai.Value = true;
    }

    public void GetNextMessagePage() => Mode.GetNextMessagePage(roleId);

    public void initEmotions(SceneObject emotionPkgView) => Emoticons.Offer(emotionPkgView, EmotionOnClick);

    /// <param name="emotionPkg">The picker of another panel; none for the page's own.</param>
    public void OpenEmotions(TextInput input, SceneObject? emotionPkg)
    {
        msgInput = input;
        emotionPkgView = emotionPkg ?? defEmotionPkg;
        emotionPkgView.SetActive(true);
    }

    public override void Update() => hhhd_liuyan.SetActive(Mode.IsShowZoneMessageTip);

    protected override void Init()
    {
        CommunityDynamicsView.Join(FindChild("dongtai")!);
        CommunityLiuYanView.Join(FindChild("liuyan")!);
        CommunityTipsView.Join(FindChild("tips")!);
        CommunityReplyView.Join(FindChild("reply")!);
        CommunityInteractiveView.Join(FindChild("interactive")!);
        ckb_redian.Object.SetActive(IsOwn);
        tabs = new(WhileOpen, null, new(ckb_dongtai, new(OnDynamics)), new(ckb_redian, new(OnReDian)), new(ckb_liuyan, new(OnLiuYan)));
        initEmotions(defEmotionPkg);
        InitProfile();
    }

    protected override void HandleAfterOpenView()
    {
        CommunityDynamicsView.Instance.SetIsMy(IsOwn);
        tabs.Show(ckb_dongtai);
        Control.GetZoneMomentsInfo();
        WhileOpen.AskServer(() => Control.GetInfo(roleId));
        if (initOpenMomentId != 0) Control.GetZoneMomentsDetail(initOpenMomentId);
        initOpenMomentId = 0;
    }

    protected override void HandleBeforeCloseView()
    {
        CommunityDynamicsView.Existing?.CloseView();
        CommunityLiuYanView.Existing?.CloseView();
        CommunityTipsView.Existing?.CloseView();
        CommunityReplyView.Existing?.CloseView();
        CommunityInteractiveView.Existing?.CloseView();
        Mode.ClearData();
    }

    [Guide(UIGuideConst.UI_COMMUNITY)]
    private static void Lead() => Instance.OpenView(MeVo.instance.Id, false);

    /// <summary>A page that is open is thrown away first, with all that it has gathered.</summary>
    private static void OpenAnew(ulong roleId, bool atGuestBook, uint atMoment)
    {
        if (Instance.IsOpened) Instance.CloseView();
        Instance.roleId = roleId;
        Instance.initOpenLiuyan = atGuestBook;
        Instance.initOpenMomentId = atMoment;
        Instance.OpenView();
    }

    private static void ShowOnly(bool moments)
    {
        CommunityDynamicsView.Instance.IsShown = moments;
        CommunityLiuYanView.Instance.IsShown = !moments;
        CommunityTipsView.Instance.IsShown = CommunityReplyView.Instance.IsShown = false;
    }

    private static void OnDynamics()
    {
        ShowOnly(moments: true);
        CommunityDynamicsView.Instance.SetDef();
    }

    private static void OnReDian()
    {
        ShowOnly(moments: true);
        CommunityDynamicsView.Instance.SetHot();
    }

    private static void OnLiuYan()
    {
        Mode.IsShowZoneMessageTip = false;
        ShowOnly(moments: false);
    }

    private void EmotionOnClick(SceneObject button)
    {
        emotionPkgView?.SetActive(false);
        if (msgInput is not { } input) return;
        var text = $"{input.Text}/{button.Name}";
        if (input.MaxLength == 0 || text.Length <= input.MaxLength) input.Text = text;
    }
}
