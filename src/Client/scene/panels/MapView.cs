using com.game.module.SystemSetting;
using com.world.bases;

namespace com.game.module.Map;

/// <summary>The large map, with a tab for the present map and one for the world.</summary>
public sealed partial class MapView : WindowView<MapView>
{
    private const int LinesFromLevel = 40;

    [Child("curMap/fenxianButton")] private Button btnFenXian;
    [Child("curMap/fenxianButton/Label")] private Label lblFenXian;
    [Child] private Toggle toggleCur, toggleWorld;

    public override string url => "UI/Map/MapView.assetbundle";
    public override ViewTraits traits => ViewTraits.NeverInTheWay;

    protected override void Init()
    {
        SubCurMapView.Instance.gameObject = FindChild("curMap");
        SubWorldMapView.Instance.gameObject = FindChild("worldMap");
        toggleCur.OnChange.Add(() => Switch(SubCurMapView.Instance, toggleCur.Value));
        toggleWorld.OnChange.Add(() => Switch(SubWorldMapView.Instance, toggleWorld.Value));
        btnFenXian.onClick = _ => ChooseLine();
        lblFenXian.Text = LanguageManager.GetWord("MapView_200");
    }

    private static void Switch(IPanel tab, bool isOn)
    {
        if (isOn) tab.OpenView(); else tab.CloseView();
    }

    private static void ChooseLine()
    {
        if (MeVo.instance.Level < LinesFromLevel) MessageManager.Show(LanguageManager.GetWord("MapView_100"));
        else FenXianView.Instance.OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(MapMode.Instance, CloseView, MapMode.CHANGE_MAP);
        SystemSettingMode.Instance.RequestMy_instance();
    }

    /// <summary>The server has told on which line the player is.</summary>
    public void UpdateMyInstance()
    {
        var mode = SystemSettingMode.Instance;
        if (IsOpened && isInited) lblFenXian.Text = LanguageManager.WithUnit($"{mode.getListNum(mode.My_instance)}", "MapView_300");
    }

    public override void CloseView()
    {
        FenXianView.Instance.CloseView();
        SubCurMapView.Instance.CloseView();
        SubWorldMapView.Instance.CloseView();
        base.CloseView();
    }

    /// <summary>The tabs begin anew with the next template.</summary>
    public override void Clear()
    {
        SubCurMapView.Instance.Clear();
        SubWorldMapView.Instance.Clear();
        base.Clear();
    }
}
