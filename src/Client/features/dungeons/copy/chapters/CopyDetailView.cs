namespace com.game.module.Copy;

/// <summary>One point before it is entered: what it asks, what it gives and who lives there. It lives in <see cref="CopyView"/>.</summary>
[InTemplate(CopyView.Template, "CopyDetailView")]
public sealed partial class CopyDetailView : BaseView<CopyDetailView>
{
    private const int
        MostRuns = 10,
        FirstGoods = 3,
        Drops = 4,
        Monsters = 5,
        Boss = 3;

    [Child] private Button btn_close;
    [Child("top/section/name")] private Label mapName;
    [Child("top/desc")] private Label desc;
    [Child("top/scene")] private Sprite scenery;
    [Child("Right/btn_fight")] private Button btnFight;
    [Child("Right/btn_UpdateGroup")] private Button btnGroup;
    [Child("Right/btn_saodang1")] private Button btnSweep;
    [Child("Right/btn_saodang2")] private Button btnSweepMany;
    [Child("Right/btn_resetCount")] private Button btnReset;
    [Child("Right/fightValue")] private Label power;
    [Child("Right/sd_count")] private Label entries;
    [Child("Right/sd_item/sd_itemCount")] private Label brooms;
    [Child("Right/sd_item/icon")] private Sprite broomIcon;
    [Child("Right/needVigor/num")] private Label vigour;
    [Child("Right/star")] private SceneObject stars;
    [Child("Left/itemGrid1")] private RewardStrip firstGoods;
    [Child("Left/itemGrid2")] private RewardStrip drops;
    [Child("Left/monsterGrid")] private RowList monsters;
    [Child("arrowBtn/left")] private Button btnLeft;
    [Child("arrowBtn/right")] private Button btnRight;

    private uint copyPointId;
    private SysMapVo copyMap = new();

    private static CopyPointMode Mode => CopyPointMode.Instance;

    private int maxFightNum => Math.Min(Mode.RunsLeftAt(copyMap), MostRuns);

    protected override void Init()
    {
        btn_close.onClick = _ => CloseCopyDetailView();
        btnFight.onClick = _ => FihtOnClick();
        btnGroup.onClick = _ => ChoosePets();
        btnSweep.onClick = _ => Sweep(1, btnSweep);
        btnSweepMany.onClick = _ => Sweep(maxFightNum, btnSweepMany);
        btnReset.onClick = _ => FastFightHelp.Instance.ResetCopyCount(Mode.GetPointInfo(copyPointId));
        btnLeft.onClick = _ => ShowPoint(Neighbour(-1));
        btnRight.onClick = _ => ShowPoint(Neighbour(1));
        broomIcon.SetItemIcon(Brooms.Item);
    }

    protected override void HandleAfterOpenView()
    {
        if (Take(Mode.selectedCopyPoint)) BeginLesson();
    }

    protected override void Fill()
    {
        if (copyPointId != 0) ShowCopyDetailView(true);
    }

    private void ShowPoint(uint point)
    {
        if (Take(point)) ShowCopyDetailView(false);
    }

    /// <returns>Whether there is such a point.</returns>
    private bool Take(uint point)
    {
        if (point == 0 || BaseDataMgr.instance.GetMapVo(point) is not { } map) return false;
        Mode.selectedCopyPoint = point;
        copyPointId = point;
        copyMap = map;
        btnLeft.SetActive(Neighbour(-1) != 0);
        btnRight.SetActive(Neighbour(1) != 0);
        return true;
    }

    /// <summary>0 at the end of the chapter.</summary>
    private uint Neighbour(int step)
    {
        var points = DungeonTree.Below(DungeonTree.Above(copyPointId));
        return Array.IndexOf(points, copyPointId) is >= 0 and var place ? points.ElementAtOrDefault(place + step) : 0;
    }

    /// <param name="bData">Only the figures have changed.</param>
    public void ShowCopyDetailView(bool bData)
    {
        mapName.Text = copyMap.name;
        desc.Text = copyMap.desc;
        scenery.SpriteName = DungeonTree.Row(copyPointId)?.remark ?? "";
        power.Text = Fact("CopyDetailView_100", $"{copyMap.fight_capacity}");
        StarRow.Show(stars, Mode.GetStarNum(copyPointId));
        entries.Text = Fact("CopyDetailView.limitCount", Mode.EntriesLeftAt(copyMap) is { } left ? $"{left}/{copyMap.enter_count}" : Word("CopyDetailView_200"));
        UpdateNeedVigor();
        UpdateSDItemCount();
        firstGoods.Show(CopyMode.GetFirstGoodsRewards(copyPointId, FirstGoods).Chunk(2));
        drops.Show(Rewards.OfIds(CopyMode.GetGoodsRewards(copyPointId, Drops)));
        monsters.Show(HandleMonsterList(BaseDataMgr.instance.GetMapMonList(copyPointId, true), Monsters).Take(Monsters),
            static (row, monster) => row.Get<MonsterContainer>("head").setMonster(monster.unikey, ViewLayer.TopUILabyer, false, true));
        ShowButtonState();
        if (!bData) BeginLesson();

        static string Fact(string key, string value) => ColorConst.Color2Text(Word(key)) + ColorConst.Color1Text(value);
    }

    private void BeginLesson()
    {
        if (CopyPointView1.Instance.needGuide && gameObject!.ActiveInWorld && !GuideModel.Instance.IsShowGuide) GuideScriptManager.Instance.BeginScript(0);
    }

    /// <summary>The weakest first; bosses come last and are the last to be left out.</summary>
    public static List<SysMonsterVo> HandleMonsterList(IEnumerable<uint> ids, int count)
    {
        var met = ids.Select(BaseDataMgr.instance.getSysMonsterVo).OfType<SysMonsterVo>().Where(static one => !MonsterConst.IsFilteredMonster(one)).ToList();
        var bosses = met.FindAll(static one => one.quality == Boss);
        return [.. met.Except(bosses).OrderBy(static one => one.quality).Take(count - bosses.Count), .. bosses];
    }

    private void UpdateNeedVigor()
    {
        vigour.Text = $"{copyMap.withhold_vigour}";
        vigour.Color = MeVo.instance.vigour < copyMap.withhold_vigour ? ColorConst.RED_COLOR : ColorConst.Color1_color;
    }

    private void UpdateSDItemCount() => brooms.Text = $"{GoodsNames.Plain(Brooms.Item)}：{Brooms.Held}";

    private void ShowButtonState()
    {
        var runs = maxFightNum;
        btnSweepMany.label!.Text = runs < 1 ? Word("CopyDetailView.noFastFight") : Word("CopyDetailView.fastFight") + runs + Word("CopyDetailView.ci");
        btnSweep.isEnabled = btnSweepMany.isEnabled = runs > 0 && Mode.GetStarNum(copyPointId) >= AwardMode.BestGrade;
        var resets = BaseDataMgr.instance.GetSysPriceVos(PriceConst.ResetCopyCount)?.diam.Length;
        btnReset.SetActive(Mode.EntriesLeftAt(copyMap) == 0 && Mode.GetPointInfo(copyPointId)?.resetCount < resets
            && !CopyMode.isEliteCopy(copyMap) && !CopyMode.isHardCopy(copyMap));
    }

    private void Sweep(int runs, Button button) => FastFightHelp.Instance.FastFightJudge(copyPointId, runs, button, false, (uint)maxFightNum);

    /// <summary>This window would cover the formations, so it makes room for them.</summary>
    private void ChoosePets()
    {
        if (!TrumpView.Instance.CheckOpen()) return;
        var (point, isStillHere) = (copyPointId, Lifetimes.Map.Ticket());
        CopyView.Existing?.CloseView();
        TrumpListView.Instance.OpenToSelectPet(TRUMP_GROUP_TYPE.Temp, null);
        TrumpView.Instance.AfterCloseGuideDelegate = () =>
        {
            if (isStillHere()) CopyControl.Instance.OpenCopyDetailsView(point);
        };
    }

    private void FihtOnClick() => DungeonEntry.FromDetails(copyMap);

    public void CloseCopyDetailView()
    {
        if (CopyPointView.Existing is not { IsOpened: true })
        {
            CopyView.Instance.CloseView();
            return;
        }
        CloseView();
        CopyPointView1.Instance.UpdateStarAwards();
    }
}
