namespace com.game.module.Camp;

/// <summary>The yard with its lodgers. A click on its keeper collects what they have learnt.</summary>
[Guide(UIGuideConst.UI_CAMPBACKYARD)]
public sealed partial class CampBackyardView : WindowView<CampBackyardView>
{
    private const string Keeper = "160013";

    [Child("ui/topleft/btn_close")] private Button btn_close;
    [Child("ui/topleft/btn_close/backyardName")] private Label backyardName;
    [Child("ui/bottomleft/btn_choice")] private Button btn_choice;
    [Child("ui/bottomleft/btn_choice/num")] private Label lodged;
    [Child("ui/bottomleft/touxiang")] private UIWidgetContainer touxiang;
    [Child("ui/bottomleft/expqipao")] private UIWidgetContainer expqipao;
    [Child("pgoods/info/touxiangcenter")] private Sprite touxiangcenter;
    [Child("ScrollView/items")] private SceneObject items;

    private ElfShowItem[] elfShowItems = [];

    public override string url => "UI/CampBackyard/CampBackyardView.assetbundle";
    public override bool IsFullUI => true;
    public override int panelID => UIGuideConst.UI_CAMPBACKYARD;

    private static CampBackyardMode Mode => CampBackyardMode.Instance;
    private static CampBackyardControl Control => CampBackyardControl.Instance;

    public void ShowLodgers(bool isShown) => items.SetActive(isShown);

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, PlaceLodgers, CampBackyardMode.UPDATE_CODE_1);
        WhileOpen.Listen(Mode, ShowInfo, CampBackyardMode.UPDATE_CODE_2);
        WhileOpen.Listen(Mode, () => Array.ForEach(elfShowItems, static place => place.ShowOff()), CampBackyardMode.UPDATE_CODE_4);
        WhileOpen.Listen(GoodsMode.Instance, FollowSupplies, GoodsMode.UPDATE_GOODS);
    }

    protected override void Init()
    {
        elfShowItems = [.. items.Children.Zip(BaseDataMgr.instance.GetDataListByType<SysBackyardElfVo>(), static (place, row) => new ElfShowItem(place, row))];
        touxiang.Get<Sprite>()!.SpriteName = touxiangcenter.SpriteName = Keeper;
        expqipao.SetActive(false);
        btn_close.onClick = _ => CloseView();
        btn_choice.onClick = _ => Choose();
        touxiang.onClick = expqipao.onClick = static _ =>
        {
            if (Mode.ElfCampHouseInfoMsg.exp != 0) Control.RequestElfCampHouseRewardMsg();
        };
        InitTimes();
        InitSupplies();
    }

    protected override void AskServer()
    {
        Control.RequestElfCampHouseListMsg();
        Control.RequestElfCampHouseInfoMsg();
    }

    protected override void HandleAfterOpenView()
    {
        backyardName.Text = Verbatim(MeVo.instance.Name) + Word("CampBackyardView_500");
        supplies = CountSupplies();
    }

    private void PlaceLodgers()
    {
        var lodgers = Mode.elfCampHouseListMsg;
        foreach (var (index, place) in elfShowItems.Index())
        {
            place.parent.SetActive(index < lodgers.Count);
            if (index < lodgers.Count) place.SetChapterVo(lodgers[index].val); else place.Destory();
        }
        lodged.Text = $"{lodgers.Count}/{CampBackyardMode.MostLodgers}";
    }

    private void Choose()
    {
        if (ElfMode.Instance.m_ElfStoreList.Count == 0)
        {
            MessageManager.Show(Word("CampBackyardView_900"));
            return;
        }
        CampElfChoiceView.Instance.OpenView();
        ShowLodgers(!CampElfChoiceView.Instance.IsOpened);
    }
}
