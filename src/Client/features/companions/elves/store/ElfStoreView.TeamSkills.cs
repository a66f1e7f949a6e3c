using System.Numerics;

namespace com.game.module.Elf;

// The team skills that the chosen elf is needed for. Their sheet slides in over the list.
public sealed partial class ElfStoreView
{
    private const float SlideSeconds = 0.2f;
    private static readonly Vector3 Aside = new(-40, 0, 0);

    [Child("body/teams")] private SceneObject teamSheet;
    [Child("body/teams/list/grid")] private RowList teamSkills;
    [Child("body/btn_Left")] private Button btn_Left;
    [Child("body/btn_right")] private Button btn_right;

    private Vector3 sheetPlace;

    public void SetSkillItem(SceneObject obj, SysElfSkillVo vo)
    {
        var name = ElfSkillBlock.ShowTeam(obj, vo);
        name.Text = $"[u]{name.Text}[/u]";
        name.Object.GetOrAdd<UIWidgetContainer>().onClick = _ => ElfSkillTips.Instance.OpenView(vo.unikey, false, false);
    }

    /// <param name="roll">Out, over the list.</param>
    public void OnMovePanle(bool roll)
    {
        btn_Left.SetActive(roll);
        btn_right.SetActive(!roll);
        if (roll) CoverList(true);
        var slide = PositionTween.Begin(teamSheet, SlideSeconds, roll ? sheetPlace : sheetPlace + Aside);
        slide.OnFinished.Add(() => CoverList(btn_Left.Object.ActiveSelf), once: true);
    }

    private void InitTeamSkills()
    {
        sheetPlace = teamSheet.Transform.LocalPosition;
        teamSheet.Transform.LocalPosition += Aside;
        btn_right.onClick = _ => OnMovePanle(true);
        btn_Left.onClick = _ => OnMovePanle(false);
    }

    private void CoverList(bool isCovered)
    {
        teamSheet.SetActive(isCovered);
        storelist.Parent!.Find("storelist_bar")!.SetActive(!isCovered);
        storelist.SetActive(!isCovered);
    }

    private void ShowTeamSkills(SysElfVo? kind) =>
        teamSkills.Show(ElfMode.GetElfSkillByElfID(kind?.id ?? 0), (row, skill) => SetSkillItem(row.Object, skill));
}
