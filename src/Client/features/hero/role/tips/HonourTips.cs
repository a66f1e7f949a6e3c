/*
 * Fills three panels that compare the player's present honour with the next: achievement title,
 * fame rank and tower medal. The inherited Fill calls Describe, which returns the text of both
 * steps and, on the way, sets the title label, badge or item that goes with them. A step without a
 * table row comes back as null, and the base class then prints the NoStep word.
 */
namespace com.game.module.Role;

public sealed class GotoTips_AchievementView : GotoTips<GotoTips_AchievementView>
{
    protected override int Destination => UIGuideConst.UI_GUIDE_ACHIEVEMENT;
    protected override string NoStep => "GotoTips_AchievementView_100";

    protected override (string?, string?) Describe() => (Step(MeVo.instance.AchieveLvl, "now"), Step(MeVo.instance.AchieveLvl + 1u, "next"));

    /// <summary>
    /// Runs once for each column: at AchieveLvl 3 it looks up rows 3 and 4. The title label is
    /// written even when the row is missing, so no stale text stays above the NoStep word.
    /// </summary>
    private string? Step(uint id, string step)
    {
        var title = BaseDataMgr.instance.Find<SysAchievementTitleVo>(id);
        Title<Label>(step).Text = title == null ? "" : ColorUtils.GetEquipColor(title.color, title.title_name);
        return title == null ? null : ByPoints("GotoTips_AchievementView_200", AchievementMode.Instance.MyPoint, title.achievement) + Bonus(title.att);
    }
}

public sealed class GotoTips_FameView : GotoTips<GotoTips_FameView>
{
    public override ViewLayer layerType => ViewLayer.TopLayer;

    protected override int Destination => UIGuideConst.UI_FAME;
    protected override string NoStep => "GotoTips_FameView_100";

    protected override (string?, string?) Describe() => (Step(MeVo.instance.FameTitleId, "now"), Step(MeVo.instance.FameTitleId + 1, "next"));

    private string? Step(int level, string step)
    {
        var rank = FameModel.Rank(level);
        // Runs before the null check, so the badge also learns that there is no rank.
        FameBadge.Show(Title<Sprite>(step), rank);
        return rank == null ? null : ByPoints("GotoTips_FameView_200", FameModel.Instance.MyPoint, rank.fame) + Bonus(rank.att);
    }
}

public sealed class GotoTips_MedalView : GotoTips<GotoTips_MedalView>
{
    protected override int Destination => UIGuideConst.UI_GUIDE_CLIMB_TOWER;
    protected override string NoStep => "GotoTips_MedalView_100";

    public void SetStar(int star)
    {
        // Places count from 0: with star 3, places 0, 1 and 2 get star02 and the rest star01.
        foreach (var (index, place) in FindChild("StarList")!.Children.Index()) place.Get<Sprite>()!.SpriteName = index < star ? "star02" : "star01";
    }

    protected override (string?, string?) Describe()
    {
        var data = BaseDataMgr.instance;
        var worn = data.Find<SysMedal>(MeVo.instance.medalID);
        // Medals are chained by their next field, so the successor is looked up there and not at
        // id + 1. With no medal worn, the first row of the table is the step ahead.
        var next = worn == null ? data.GetDataListByType<SysMedal>().FirstOrDefault() : data.Find<SysMedal>((uint)worn.next);
        ShowWorn(worn);
        Title<Label>("next").Text = next?.name ?? "";
        return (worn == null ? null : Reached(Header(worn)) + Bonus(worn.attr), next == null ? null : Header(next) + Bonus(next.attr));
    }

    private void ShowWorn(SysMedal? medal)
    {
        var slot = FindInChild<ItemContainer>("item")!;
        slot.SetActive(medal != null);
        FindChild("StarList")!.SetActive(medal != null);
        // The slot and the stars are already hidden here, so nothing below needs to run without a
        // medal.
        if (medal == null) return;
        FindInChild<Label>("title")!.Text = ColorUtils.GetEquipColor(medal.color, medal.name);
        SetStar(medal.star);
        slot.setTipsActive(false);
        slot.Show(medal.unikey);
    }

    private static string Header(SysMedal medal) =>
        Word("GotoTips_MedalView_200", ClimbTowerMode.Instance.GetFullName(BaseDataMgr.instance.GetTower((uint)medal.through)));
}
