namespace com.game.module.Copy;

// The cards, and what can be done with the chosen one.
public sealed partial class CopyPointView1
{
    private const int DropsShown = 3, DiamondPrices = 1;

    [Child("CopydetailViews/Grid")] private RowList cards;
    [Child("CopydetailViews")] private SceneObject cardWindow;
    [Child("ScrollArrowDetailView")] private UIArrowScrollMove arrows;
    [Child("panelTop/remain/times")] private Label times;
    [Child("panelTop/remain/task")] private Label whyLocked;
    [Child("panelTop/remain/btn_add")] private Button btnAdd;
    [Child("panelTop/remain/btn_fight")] private Button btnFight;
    [Child("panelTop/remain/btn_saodang1")] private Button btnSweep;
    [Child("panelTop/remain/btn_saodang2")] private Button btnSweepAll;
    [Child("panelTop/remain/saodangjuan")] private Label brooms;
    [Child("panelTop/remain/saodangjuanN")] private Label broomsForAll;

    private SysMapVo? ChosenMap => selectMapId == 0 ? null : BaseDataMgr.instance.GetMapVo(selectMapId);

    /// <summary>The entries that are left of the difficulty.</summary>
    private uint fubennum => Mode.EntriesOf(selectCopyType).Left;

    private int Nsaodang => ChosenMap is { } map ? Mode.RunsLeftAt(map) : 0;

    private void InitButtons()
    {
        arrows.autoHideBtn = false;
        arrows.Init(cardWindow, cards.Get<ItemAsynCreater>());
        btnFight.onClick = _ => DungeonEntry.FromList(selectMapId, warnsOnAnyMap: false);
        btnSweep.onClick = _ => Sweep(1, btnSweep);
        btnSweepAll.onClick = _ => Sweep(Nsaodang, btnSweepAll);
        btnAdd.onClick = _ => WhileOpen.Ask(GetAddWord(), () => Mode.AddCopyTimes((byte)(selectCopyType + 1)));
    }

    private void Sweep(int runs, Button button)
    {
        Mode.selectedCopyPoint = selectMapId;
        FastFightHelp.Instance.FastFightJudge(selectMapId, runs, button, false, fubennum);
    }

    private void ShowPoints()
    {
        var maps = (idList ?? []).Select(BaseDataMgr.instance.GetMapVo).OfType<SysMapVo>().ToList();
        cards.Show(maps, FillCard);
        var scrolled = cards.Get<ItemAsynCreater>()!.itemList;
        while (scrolled.Count < cards.Count) scrolled.Add(cards[scrolled.Count].Object);
        cards.Selected = maps.FindIndex(map => map.id == selectMapId);
        times.Text = Word(selectCopyType switch { CopyType.Hard => "CopyPointView_1900", CopyType.Elite => "CopyPointView_1800", _ => "CopyPointView_1700" }) + fubennum;
        ShowSelectMap();
    }

    private void FillCard(ListRow card, SysMapVo map)
    {
        var (id, isTooYoung) = ((uint)map.id, MeVo.instance.Level < map.lvl);
        var node = DungeonTree.Row(id);
        card.Icon("scene", node?.remark);
        card.Show("lock", !Mode.IsOpendCopy(id));
        card.Text("top/section/name", map.name);
        card.Text("Right/fightValue", ColorConst.Color2Text(Word("CopyDetailView_100")) + ColorConst.Color2Text($"{map.fight_capacity}"));
        StarRow.Show(card.FindChild("Right/star")!, Mode.GetStarNum(id));
        card.Show("Right/insLvl", isTooYoung);
        card.Text("Right/insLvl", LanguageManager.WithUnit($"{map.lvl}", "CopyPointView1_400"));
        card.Show("Right/sd_count", !isTooYoung);
        card.Text("Right/sd_count", Mode.EntriesLeftAt(map) is { } left ? $"{left}/{map.enter_count}" : Word("CopyDetailView_200"));
        card.Get<RewardStrip>("Left/itemGrid2").Show(Rewards.OfIds(CopyMode.GetGoodsRewards(id, DropsShown + 1).Take(DropsShown)));
        if (uint.TryParse(node?.icon, out var monster)) card.Get<MonsterContainer>("Left/monsterGrid/1").setMonster(monster, ViewLayer.TopUILabyer, true, true);
        foreach (var place in new[] { "", "Left/monsterGrid/1" }) card.OnClick(place, () => Choose(selectSectionId, id));
    }

    private void ShowSelectMap()
    {
        var (map, runs) = (ChosenMap, Nsaodang);
        var locked = map == null ? "" : WhyLocked(map);
        whyLocked.Text = locked ?? "";
        foreach (var offer in (Component[])[btnFight, btnSweep, btnSweepAll, brooms, broomsForAll]) offer.Object.SetActive(locked == null);
        brooms.Text = Word("CopyPointView_2500", Math.Min(runs, 1));
        broomsForAll.Text = Word("CopyPointView_2500", runs);
        btnSweepAll.label!.Text = Word("CopyPointView_2400", runs);
        btnFight.isEnabled = runs > 0 && Mode.lvEnough(selectMapId);
        btnSweep.isEnabled = btnSweepAll.isEnabled = btnFight.isEnabled && Mode.GetStarNum(selectMapId) >= AwardMode.BestGrade;
    }

    /// <summary>None for a point that is open.</summary>
    private string? WhyLocked(SysMapVo map)
    {
        var isOpen = Mode.IsOpendCopy(selectMapId);
        if (BaseDataMgr.instance.Find<SysTask>((uint)map.pre_taskid) is { } task)
            return isOpen ? null : Word("CopyPointView_1500", $"[FF0001]{task.name}[-]");
        if (isOpen && selectSectionId <= sectionIDMax || CopyPointMode.MapsBefore(selectMapId).FirstOrDefault() is not (not 0 and var before)) return null;
        return Mode.preMapFinished(selectMapId)
            ? LanguageManager.WithUnit($"{map.lvl}", "CopyPointView1_400")
            : Word("CopyPointView_2200") + BaseDataMgr.instance.GetMapVo(before)?.name + DifficultyOf(before) + Word("CopyPointView_2300");
    }

    /// <summary>The same place has the same name in all difficulties.</summary>
    private string DifficultyOf(uint copyId) => GetTypeByCopyId(copyId) is var type && type != selectCopyType ? $" ({Word($"Copy.{type}")})" : "";

    private string GetAddWord()
    {
        var bought = Mode.EntriesOf(selectCopyType).Bought;
        return Word("CopyPointView_2600", bought + 1) + GetMoney(PriceConst.COPY_NORMAL_ADD_TIMES, bought);
    }

    /// <summary>The price of one more, in words. The last price of the row holds for all further ones.</summary>
    private static string GetMoney(uint priceId, uint times)
    {
        if (BaseDataMgr.instance.GetSysPriceVos(priceId) is not { } row) return "";
        var prices = row.money == DiamondPrices ? row.diam : row.gold;
        var isLast = times >= prices.Length - 1;
        return (isLast ? prices.LastOrDefault() : prices[times])
            + Word(row.money != DiamondPrices ? "CopyPointView1_300" : isLast ? "CopyPointView1_100" : "CopyPointView1_200");
    }
}
