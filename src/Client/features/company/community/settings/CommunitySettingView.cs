namespace com.game.module.Community;

/// <summary>The player's birthday, sex and home.</summary>
public sealed partial class CommunitySettingView : WindowView<CommunitySettingView>
{
    private const int LikelyAge = 20, ProvinceLevel = 1;

    [Child] private Button btn_cancel, btn_save;
    [Child("birthday/year")] private Label labYear;
    [Child("birthday/month")] private Label labMonth;
    [Child("birthday/day")] private Label labDay;
    [Child("region/provincial")] private Label labProvincial;
    [Child("region/city")] private Label labCity;
    [Child("sex/boy")] private Toggle togBoy;
    [Child("sex/girl")] private Toggle togGirl;
    [Child("citybg")] private SceneObject objCityBg;
    [Child("citybg/close")] private UIWidgetContainer closeList;
    [Child("citybg/city/grid")] private RowList cityGrid;

    private SysCityVo? curProvincial, curCity;
    private uint year, month, day;

    public override string url => "UI/Community/CommunitySettingView.assetbundle";

    private static CommunityControl Control => CommunityControl.Instance;

    public void SetDataCallBack(uint year, uint month, uint day)
    {
        this.year = year;
        this.month = month;
        this.day = day;
        labYear.Text = $"{year}";
        labMonth.Text = $"{month}";
        labDay.Text = $"{day}";
    }

    public void SetProvincial(SysCityVo vo) => ShowRegion(vo, null);

    public void SetCity(SysCityVo vo) => ShowRegion(curProvincial, vo);

    protected override void Init()
    {
        btn_cancel.onClick = _ => CloseView();
        btn_save.onClick = _ => OnSave();
        closeList.onClick = _ => objCityBg.SetActive(false);
        labProvincial.Get<UIWidgetContainer>()!.onClick = _ => onProvincial();
        labCity.Get<UIWidgetContainer>()!.onClick = _ => onCity();
        foreach (var field in (Label[])[labYear, labMonth, labDay])
            field.Get<UIWidgetContainer>()!.onClick = _ => CommunityTimeSetView.Instance.OpenView(SetDataCallBack, year, month, day);
    }

    protected override void HandleAfterOpenView()
    {
        var profile = CommunityMode.Instance.Info ?? new();
        var (born, (province, town)) = (Profile.DateOf(profile.birthday), Profile.Split(profile.city));
        SetDataCallBack((uint)(profile.birthday == 0 ? Profile.Today.Year - LikelyAge : born.Year), (uint)born.Month, (uint)born.Day);
        (profile.sex == Profile.Male ? togBoy : togGirl).Value = true;
        ShowRegion(province, town);
    }

    private void ShowRegion(SysCityVo? province, SysCityVo? town)
    {
        curProvincial = province;
        curCity = town;
        labProvincial.Text = province?.name ?? Word("Community.ChooseLand");
        labCity.Text = town?.name ?? Word("Community.ChooseTown");
        objCityBg.SetActive(false);
    }

    private void onProvincial() => Offer(BaseDataMgr.instance.GetDataListByType<SysCityVo>().Where(static place => place.lvl == ProvinceLevel), SetProvincial);

    private void onCity()
    {
        if (curProvincial == null) MessageManager.Show(Word("CommunitySettingView_100"));
        else Offer(curProvincial.sub.Select(static id => BaseDataMgr.instance.Find<SysCityVo>(id)).OfType<SysCityVo>(), SetCity);
    }

    private void Offer(IEnumerable<SysCityVo> places, Action<SysCityVo> choose)
    {
        objCityBg.SetActive(true);
        cityGrid.Show(places, (row, place) =>
        {
            row.Text("label", place.name);
            row.OnClick(() => choose(place));
        });
        cityGrid.ScrollToStartIfNew();
    }

    private void OnSave()
    {
        var today = TimeUtil.GetServerDateTime();
        if ((year, month, day).CompareTo(((uint)today.Year, (uint)today.Month, (uint)today.Day)) > 0) MessageManager.Show(Word("CommunitySettingView_300"));
        else if (year < DateTime.UnixEpoch.Year || day > DateTime.DaysInMonth((int)year, (int)month))
            MessageManager.Show($"{year}年 {month}月 {day}日" + Word("CommunitySettingView_300"));
        else Save(new((int)year, (int)month, (int)day));
    }

    private void Save(DateTime birthday)
    {
        Control.Setbirthday((uint)(birthday - DateTime.UnixEpoch).TotalSeconds);
        Control.SetSex(togBoy.Value ? Profile.Male : Profile.Female);
        if (curProvincial != null) Control.SetCity(curProvincial.id * Profile.ProvinceFactor + (curCity?.id ?? 0) % Profile.ProvinceFactor);
        CloseView();
    }
}
