/*
 * Shows the reward strips of the weekly table and, if last week's result lists anyone, its first
 * player together with the winning camp. Fill draws the strips first, then reads CampMode's
 * lastWeekinfo and switches the winner's parts and go_none in opposite directions. ShowWinner
 * writes the texts and the head icon only when there is a first player.
 */
namespace com.game.module.Camp;

/// <summary>Who won last week, and what the winners get.</summary>
[InTemplate(CampView.Url, "info/privilege")]
public sealed partial class CampPrivilegeView : BaseView<CampPrivilegeView>
{
    [Child("camp")] private Label lab_camp;
    [Child("bg/label")] private Label lab_first;
    [Child("firstinfo/credit")] private Label lab_credit;
    [Child("firstinfo/name")] private Label lab_name;
    [Child("firstinfo/icon")] private SceneObject spr_Icon;
    [Child("noneCamp")] private SceneObject go_none;
    [Child("gift")] private RewardStrip allGifts;
    [Child("firstinfo/gift")] private RewardStrip firstGifts;
    [Child] private Button btn_store;

    protected override void Init() => btn_store.onClick = static _ => UIGuideConst.openByUIGuideID2(UIGuideConst.UI_GUILD_CAMP_FOOD);

    protected override void Fill()
    {
        // The pattern needs at least two rows, the first for allGifts and the second for
        // firstGifts; with fewer, both strips stay as they are.
        if (BaseDataMgr.instance.GetDataListByType<SysSideWeeklyVo>() is [var forAll, var forFirst, ..])
        {
            allGifts.Show(forAll.reward.Take(4));
            firstGifts.Show(forFirst.reward.Take(2));
        }
        var result = CampMode.Instance.lastWeekinfo;
        var first = result?.list.FirstOrDefault();
        // lab_first and lab_name are not switched, so both branches below have to write them.
        foreach (var part in (SceneObject[])[spr_Icon, lab_credit.Object, lab_camp.Object]) part.SetActive(first != null);
        go_none.SetActive(first == null);
        if (first == null)
        {
            lab_first.Text = Word("CampPrivilegeView_500");
            lab_name.Text = Word("CampPrivilegeView_600");
        }
        else ShowWinner(result!.winCamp == Camps.Sugar, first);
    }

    /// <summary>
    /// Any winCamp other than Sugar arrives here as false and is shown as Salt.
    /// </summary>
    private void ShowWinner(bool isSugar, PCampRole first)
    {
        lab_camp.EffectColor = Camps.OutlineOf(isSugar ? Camps.Sugar : Camps.Salt);
        lab_camp.Text = Word(isSugar ? "CampPrivilegeView_100" : "CampPrivilegeView_200");
        lab_first.Text = Word(isSugar ? "CampPrivilegeView_300" : "CampPrivilegeView_400");
        lab_credit.Text = $"{first.repu}";
        lab_name.Text = Verbatim(first.name);
        HeadSpriteIcon.On(spr_Icon).SetInfo(first.id, first.job, first.customIcon);
    }
}
