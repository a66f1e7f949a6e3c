using static com.game.module.LoginAward.LoginAwardConst;

namespace com.game.module.LoginAward;

// For scripts: a pet that comes on the seventh day and grows with every further week. The page does not show it by itself.
public sealed partial class LoginAwardView
{
    private const int LevelsPerMilestone = 10, RowsInView = 3;

    [Child] private SceneObject bottom, chest;
    [Child("bottom/Grid/{0}", LoginAwardItem_4, From = 1)] private ListRow[] milestones;
    [Child] private ModelStage stage;

    private SysItemVo? sysPetItem;
    private TrumpVo? trumpModelVo;

    public void initData()
    {
        sysPetItem = Mode.RowOf(LoginAward_7 - 1) is { } row ? BaseDataMgr.instance.getGoodsVo(RewardOf(row).id) : null;
        trumpModelVo = StringUtils.GetArrayStringToInt(sysPetItem?.other ?? "") is [var id, ..] ? NewPet((uint)id) : null;
    }

    public void initBottomGrid()
    {
        if (sysPetItem == null || trumpModelVo is not { SysTrump.name: var name }) return;
        bottom.SetActive(true);
        for (var number = 1; number <= LoginAwardItem_4; number++)
        {
            var (milestone, grown) = (milestones[number - 1], NewPet(trumpModelVo.trumpId));
            milestone.Get<Sprite>("icon").SetItemIcon((uint)sysPetItem.icon);
            milestone.Icon("frame", UIUtils.getItemFrameNameByColor(number));
            milestone.Text("label", Word($"SingView.bottom{number}", name));
            TrumpMode.SetPTrumpInfo(grown.pTrump, number == 1 ? 1 : LevelsPerMilestone * number, number);
            TipsManager.Instance.regisetTipsByTrump(grown, milestone.Get<UIWidgetContainer>(""), PopupRule.A_AutoRule);
        }
    }

    public void setBottomGrid()
    {
        foreach (var (i, milestone) in milestones.Index())
            milestone.Show("taken", milestone.Get<Sprite>("icon").Grey = Mode.SignDay >= LoginAward_7 * (i + 1));
    }

    public void loadTrumpModel()
    {
        if (trumpModelVo is not { SysTrump: { } row } pet) return;
        chest.SetActive(false);
        stage.Object.SetActive(true);
        stage.Show(ready => Exhibits.Pet(pet.trumpId, ready), new(row.model_show / 100f * row.model_ratio[pet.resGrade], row.show_angle));
    }

    /// <summary>Brings today's row into view.</summary>
    public void SetScrollViewPos()
    {
        if (Mode.SignDay / LoginAward_7 >= RowsInView && signItemGrid.Count > 0) signItemGrid.ScrollTo(Math.Min(Mode.SignDay, signItemGrid.Count - 1));
    }

    public void setCurrentMonthDay() { }

    private static TrumpVo NewPet(uint id) => TrumpLogic.CreateTrumpVo(id, grade: 1, star: 0, transLvl: 0);
}
