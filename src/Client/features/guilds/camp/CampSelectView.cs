namespace com.game.module.Camp;

/// <summary>Sugar or salt. For whoever does not stir, chance decides.</summary>
[Guide(UIGuideConst.UI_GUILD_CAMP_SELECT)]
public sealed partial class CampSelectView : WindowView<CampSelectView>
{
    private const float Patience = 10;
    private const uint FactionsTrailer = 8;

    [Child("select/left")] private UIWidgetContainer m_left;
    [Child("select/right")] private UIWidgetContainer m_right;
    [Child("select/bg")] private SceneObject bg;
    [Child("select/bg/tangpai")] private SceneObject tangpai;
    [Child("select/bg/yanpai")] private SceneObject yanpai;
    [Child] private ItemContainer item;
    [Child] private Button btn_none;
    [Child] private Button btn_close;

    private byte i_camp;

    public override string url => "UI/Camp/CampSelectView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUILD_CAMP_SELECT;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(CampMode.Instance, SelectAfter, CampMode.UPDATE_CAMP_SELECT);

    protected override void Init()
    {
        btn_close.SetActive(Camps.Mine != Camps.None); // who has a side cannot get out by choosing one
        m_left.onClick = _ => Consider(Camps.Sugar);
        m_right.onClick = _ => Consider(Camps.Salt);
        foreach (var sign in (SceneObject[])[tangpai, yanpai])
        {
            sign.Get<Button>("btn_confirm")!.onClick = _ => CampControl.Instance.Send115_2(i_camp);
            sign.Get<Button>("btn_calloff")!.onClick = _ => UpdateCamp(Camps.None);
        }
        btn_none.onClick = _ =>
        {
            CampMode.Instance.isOperationMyself = true;
            CampControl.Instance.Send115_2(Camps.None);
        };
        if (BaseDataMgr.instance.Find<SysFunctionTrailerVo>(FactionsTrailer)?.reward is [var id, var count, ..]) item.Show(id, count);
        UpdateCamp(Camps.None);
    }

    protected override void HandleAfterOpenView()
    {
        AppMap.Hero?.StopWalk(true);
        TaskModel.Instance.isAutoTask = false;
        var mode = CampMode.Instance;
        Timers.After(Patience, () => SelectRandom(mode)); // also if the panel is closed meanwhile: nobody stays without a side
    }

    protected override void HandleBeforeCloseView() => TaskModel.Instance.isAutoTask = true;

    /// <summary>The answer may be lost. Who still has no side is asked again on coming back.</summary>
    public override void OnReConnect() => CloseView();

    /// <param name="asked">The mode of the player who was asked; another who has signed in since is left alone.</param>
    private static void SelectRandom(CampMode asked)
    {
        if (asked == CampMode.Existing && Camps.Mine == Camps.None && !asked.isOperationMyself) CampControl.Instance.Send115_2(Camps.None);
    }

    private void Consider(byte camp)
    {
        CampMode.Instance.isOperationMyself = true;
        UpdateCamp(i_camp = camp);
    }

    private void UpdateCamp(byte camp)
    {
        bg.SetActive(camp != Camps.None);
        item.SetActive(camp == Camps.None);
        if (camp == Camps.None) return;
        tangpai.SetActive(camp == Camps.Sugar);
        yanpai.SetActive(camp == Camps.Salt);
    }

    private void SelectAfter()
    {
        item.SetActive(false);
        bg.SetActive(true);
        btn_close.SetActive(true);
        if (Camps.Mine is not (Camps.Sugar or Camps.Salt)) return;
        UpdateCamp(Camps.Mine);
        m_left.onClick = _ => { };
        m_right.onClick = _ => { };
        btn_none.SetActive(false);
        var (sign, welcome) = Camps.Mine == Camps.Sugar ? (tangpai, "CampSelectView_100") : (yanpai, "CampSelectView_200");
        sign.Get<Label>("Label")!.Text = Word(welcome);
        sign.Find("btn_confirm")!.SetActive(false);
        sign.Find("btn_calloff")!.SetActive(false);
        WhileOpen.After(Patience, CloseView);
    }
}
