namespace com.game.module.Muse;

/// <summary>Last week's best three, of muses or of knights, above a strip of muses to look at.</summary>
[InTemplate(MuseView.Template, "starsLeagueView")]
public sealed partial class MuseStarsLeageView : MusePage<MuseStarsLeageView>
{
    public enum OpenType : byte { Muse = 1, Knight }

    private const int InStrip = 5;

    [Child] private Button btn_league, btn_popular, btn_refresh;
    [Child] private Label lab_popular;
    [Child("popular/{0}", 3)] private SceneObject[] places;
    [Child("more")] private RowList grid_more;

    public OpenType openType { get; private set; } = OpenType.Muse;

    public void UpdateLastWeekRank(List<PMuseRank> list)
    {
        if (!isInited) return;
        var titles = BaseDataMgr.instance.GetDataListByType<SysMuseReward>().First().title;
        places[0].Get<Sprite>("title")!.SpriteName = $"{titles[openType - OpenType.Muse]}";
        places[0].Get<Label>("none/desc")!.Text = Either("MuseStarLeagueView_300", "MuseStarLeagueView_400");
        foreach (var (index, place) in places.Index()) ShowPlace(place, list.ElementAtOrDefault(index));
    }

    public void UpdateMore(List<PMuseInfo> list)
    {
        if (!isInited) return;
        grid_more.Show(list.Take(InStrip), static (slot, muse) =>
        {
            slot.Text("player", Verbatim(muse.name));
            ShowFace(slot.FindChild("item")!, muse.id, muse.job, muse.customIcon);
            slot.OnClick("item/item", () => MuseCheckView.Instance.MyOpenView(muse, false));
        });
    }

    protected override void Init()
    {
        MuseRankView.Instance.HostIn(FindChild("museRankView")!);
        btn_league.onClick = _ => SwitchLeague();
        btn_popular.onClick = _ => Mode.RefreshRank((byte)openType, 1);
        btn_refresh.onClick = static _ => Mode.RefreshMuseList();
    }

    protected override void HandleAfterOpenView()
    {
        MuseView.Instance.UnlockLater();
        openType = OpenType.Muse;
        btn_league.label!.Text = Word("MuseStarsLeagueView_500");
        lab_popular.Text = Word("MuseStarsLeagueView_600");
        UpdateLastWeekRank([]);
        UpdateMore(Mode.museList);
    }

    protected override void HandleBeforeCloseView() => MuseRankView.Instance.CloseView();

    private string Either(string ofMuses, string ofKnights) => Word(openType == OpenType.Muse ? ofMuses : ofKnights);

    private void SwitchLeague()
    {
        openType = openType == OpenType.Muse ? OpenType.Knight : OpenType.Muse;
        Mode.RefreshLastWeekRank((byte)openType);
        btn_league.label!.Text = Either("MuseStarsLeagueView_100", "MuseStarsLeagueView_300");
        lab_popular.Text = Either("MuseStarsLeagueView_200", "MuseStarsLeagueView_400");
    }

    private void ShowPlace(SceneObject place, PMuseRank? winner)
    {
        place.Get<Label>("none")!.Text = Either("MuseStarLeagueView_100", "MuseStarLeagueView_200");
        place.Get<Label>("hav/popularity/popularity")!.Text = Either("MuseStarLeagueView_500", "MuseStarLeagueView_600");
        place.Find("none")!.SetActive(winner == null);
        place.Find("hav")!.SetActive(winner != null);
        place.Find("photo/photo")!.SetActive(winner != null);
        if (winner == null) return;
        place.Get<Label>("hav/player")!.Text = Verbatim(winner.name);
        place.Get<Label>("hav/popularity")!.Text = $"{winner.hot}";
        ShowFace(place.Find("photo/photo")!, winner.id, winner.job, winner.customIcon);
    }
}
